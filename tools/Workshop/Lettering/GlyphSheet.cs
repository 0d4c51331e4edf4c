namespace Quillmere.Workshop.Lettering;

/// Reads letters that are drawn side by side as rows of '#' and '.'.
/// A block starts with "= a b c:1"; the number after a colon is the gap after that letter (else 2),
/// and a second one moves the letter: "j:2:-2" lets the tail of the j hang under the letter before it.
/// The row that starts with '_' is the first one below the baseline.
public static class GlyphSheet
{
    private const int GAP = 2;

    public static Dictionary<string, Glyph> Read(string text)
    {
        var glyphs = new Dictionary<string, Glyph>();
        string[] lines = text.ReplaceLineEndings("\n").Split('\n');
        for (int i = 0; i < lines.Length; i++)
        {
            if (!lines[i].StartsWith("= "))
                continue;
            string[] names = lines[i][2..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var rows = new List<string[]>();
            int baseline = -1;
            for (i++; i < lines.Length && lines[i].Length > 0; i++)
            {
                if (lines[i][0] == '_')
                    baseline = rows.Count;
                rows.Add(lines[i][1..].Split(' ', StringSplitOptions.RemoveEmptyEntries));
            }
            if (baseline < 0)
                baseline = rows.Count;
            for (int n = 0; n < names.Length; n++)
            {
                var (name, after, left) = Split(names[n]);
                glyphs.Add(name, Cut(rows, n, baseline, after, left, name));
            }
        }
        return glyphs;
    }

    private static (string Name, int Gap, int Left) Split(string header)
    {
        string[] parts = header[1..].Split(':'); // the letter itself may be a colon
        return (header[0] + parts[0], parts.Length > 1 ? int.Parse(parts[1]) : GAP, parts.Length > 2 ? int.Parse(parts[2]) : 0);
    }

    private static Glyph Cut(List<string[]> rows, int column, int baseline, int gap, int left, string name)
    {
        int width = rows[0][column].Length;
        var glyph = new Glyph(width, -baseline, rows.Count - baseline) { Advance = width + gap + left, Left = left };
        for (int y = 0; y < rows.Count; y++)
        {
            if (rows[y].Length <= column || rows[y][column].Length != width)
                throw new FormatException($"Letter {name}: row {y} is not {width} wide.");
            for (int x = 0; x < width; x++)
                glyph[x, y - baseline] = rows[y][column][x] == '#';
        }
        return glyph;
    }
}
