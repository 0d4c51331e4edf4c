using System.Text;

namespace Quillmere.Workshop.Lettering;

/// Puts drawn marks on drawn letters, for every accented Latin letter whose parts exist.
public static class Accents
{
    private const char CEDILLA = '\u0327', OGONEK = '\u0328';

    public static void Add(Dictionary<string, Glyph> glyphs)
    {
        for (int code = 0x00C0; code <= 0x017F; code++)
        {
            string letter = ((char)code).ToString();
            string parts = letter.Normalize(NormalizationForm.FormD);
            if (glyphs.ContainsKey(letter) || parts.Length != 2)
                continue;
            bool below = parts[1] is CEDILLA or OGONEK;
            string stem = !below && parts[0] is 'i' or 'j' ? "dotless" + parts[0] : parts[..1];
            if (glyphs.TryGetValue(stem, out var body) && glyphs.TryGetValue("U+" + ((int)parts[1]).ToString("X4"), out var mark))
                glyphs.Add(letter, Join(body, mark, below, parts[1] == OGONEK));
        }
    }

    private static Glyph Join(Glyph body, Glyph mark, bool below, bool atRight)
    {
        var ink = mark.Filled().ToList();
        int left = ink.Min(p => p.X), right = ink.Max(p => p.X), foot = ink.Max(p => p.Y);
        var (bodyLeft, bodyRight) = (body.Filled().Min(p => p.X), body.Filled().Max(p => p.X));
        int shiftX = atRight ? bodyRight - right : (int)Math.Floor((bodyLeft + bodyRight - left - right) / 2.0);
        int shiftY = below ? 0 : body.Filled().Min(p => p.Y) - 2 - foot;
        int overhang = Math.Max(0, -(left + shiftX));
        int width = Math.Max(body.Width, right + shiftX + 1) + overhang;
        int top = Math.Min(body.Top, mark.Top + shiftY);
        // A mark that is wider than its letter keeps the neighbours off.
        int room = width - overhang - body.Width;
        var joined = new Glyph(width, top, Math.Max(body.Bottom, mark.Bottom + shiftY)) { Advance = body.Advance + overhang + room, Left = body.Left };
        foreach (var (x, y) in body.Filled())
            joined[x + overhang, y] = true;
        foreach (var (x, y) in ink)
            joined[x + shiftX + overhang, y + shiftY] = true;
        return joined;
    }
}
