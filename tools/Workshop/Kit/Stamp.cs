namespace Quillmere.Workshop.Kit;

/// <summary>
/// Small things are drawn by hand: rows of characters, and a key that says which ink each character is.
/// A key reads "o=night0 w=bone6". '.' and blanks are empty, '~' is a ground shadow.
/// </summary>
public static class Stamp
{
    public static Canvas Draw(string key, string rows) => Draw(Key(key), rows);

    public static Canvas Draw(IReadOnlyDictionary<char, Ink> key, string rows)
    {
        string[] lines = Rows(rows);
        var stamp = new Canvas(lines.Max(line => line.Length), lines.Length);
        for (int y = 0; y < lines.Length; y++)
            for (int x = 0; x < lines[y].Length; x++)
                if (lines[y][x] is not ('.' or ' '))
                    stamp[x, y] = key.TryGetValue(lines[y][x], out var ink)
                        ? ink
                        : throw new FormatException($"No ink for '{lines[y][x]}' in row {y}:\n{rows}");
        return stamp;
    }

    public static Dictionary<char, Ink> Key(string key)
    {
        var inks = new Dictionary<char, Ink> { ['~'] = Ink.Shadow };
        foreach (string entry in key.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            inks[entry[0]] = entry[2..];
        return inks;
    }

    /// <summary>The rows without the line breaks round them.</summary>
    public static string[] Rows(string rows) => rows.ReplaceLineEndings("\n").Trim('\n').Split('\n');
}
