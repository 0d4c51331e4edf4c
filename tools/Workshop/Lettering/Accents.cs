/*
 * Composes accented letters by copying a drawn letter and a drawn mark onto one new grid. Add goes
 * through the table of marks, looks up both parts in the dictionary by name and lets Join place
 * them. The results go into that same dictionary, so it has to hold the drawn parts before Add is
 * called.
 */
namespace Quillmere.Workshop.Lettering;

/// Puts drawn marks on drawn letters, for every accented Latin letter whose parts exist.
public static class Accents
{
    private const char CEDILLA = '\u0327', OGONEK = '\u0328';

    // A mark, and the letters that carry it after those that they are made of.
    private static readonly Dictionary<char, string> MARKED = new()
    {
        ['\u0300'] = "AÀ EÈ IÌ OÒ UÙ aà eè iì oò uù",
        ['\u0301'] = "AÁ EÉ IÍ OÓ UÚ YÝ aá eé ií oó uú yý CĆ cć LĹ lĺ NŃ nń RŔ rŕ SŚ sś ZŹ zź",
        ['\u0302'] = "AÂ EÊ IÎ OÔ UÛ aâ eê iî oô uû CĈ cĉ GĜ gĝ HĤ hĥ JĴ jĵ SŜ sŝ WŴ wŵ YŶ yŷ",
        ['\u0303'] = "AÃ NÑ OÕ aã nñ oõ IĨ iĩ UŨ uũ",
        ['\u0304'] = "AĀ aā EĒ eē IĪ iī OŌ oō UŪ uū",
        ['\u0306'] = "AĂ aă EĔ eĕ GĞ gğ IĬ iĭ OŎ oŏ UŬ uŭ",
        ['\u0307'] = "CĊ cċ EĖ eė GĠ gġ Iİ ZŻ zż",
        ['\u0308'] = "AÄ EË IÏ OÖ UÜ aä eë iï oö uü yÿ YŸ",
        ['\u030A'] = "AÅ aå UŮ uů",
        ['\u030B'] = "OŐ oő UŰ uű",
        ['\u030C'] = "CČ cč DĎ dď EĚ eě LĽ lľ NŇ nň RŘ rř SŠ sš TŤ tť ZŽ zž",
        [CEDILLA] = "CÇ cç GĢ gģ KĶ kķ LĻ lļ NŅ nņ RŖ rŗ SŞ sş TŢ tţ",
        [OGONEK] = "AĄ aą EĘ eę IĮ iį UŲ uų",
    };

    public static void Add(Dictionary<string, Glyph> glyphs)
    {
        foreach (var (sign, letters) in MARKED)
        {
            // Marks are filed under names such as "U+0301"; without the drawing, the letters of
            // that mark are skipped.
            if (!glyphs.TryGetValue($"U+{(int)sign:X4}", out var mark))
                continue;
            bool below = sign is CEDILLA or OGONEK;
            foreach (string pair in letters.Split(' '))
            {
                // A mark on top replaces the dot, so "ií" starts from "dotlessi", while "iį" keeps
                // the plain i.
                string stem = !below && pair[0] is 'i' or 'j' ? "dotless" + pair[0] : pair[..1];
                // A letter drawn by hand wins over a composed one.
                if (!glyphs.ContainsKey(pair[1..]) && glyphs.TryGetValue(stem, out var body))
                    glyphs.Add(pair[1..], Join(body, mark, below, atRight: sign == OGONEK));
            }
        }
    }

    private static Glyph Join(Glyph body, Glyph mark, bool below, bool atRight)
    {
        var ink = mark.Filled().ToList();
        // Rows count downwards, so the largest Y is the foot. Min and Max throw when nothing is
        // filled.
        int left = ink.Min(p => p.X), right = ink.Max(p => p.X), foot = ink.Max(p => p.Y);
        var (bodyLeft, bodyRight) = (body.Filled().Min(p => p.X), body.Filled().Max(p => p.X));
        int shiftX = atRight ? bodyRight - right : (int)Math.Floor((bodyLeft + bodyRight - left - right) / 2.0);
        // The foot lands two rows above the highest filled row, which leaves one row empty: a
        // letter that begins at row -8 gets its mark down to row -10. Marks below stay on the rows
        // they were drawn on.
        int shiftY = below ? 0 : body.Filled().Min(p => p.Y) - 2 - foot;
        // Columns by which the mark would stick out on the left; everything moves right by that
        // much, as a grid has no negative columns.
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
