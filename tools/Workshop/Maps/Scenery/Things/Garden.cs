/*
 * Draws garden pictures as bare canvases, partly as fixed stamps, partly put together by methods.
 * The flower patterns are plain text and get their colours only in Flower; Bed then sets them in
 * rows on the earth, as Cabbages does with its one stamp. Washing hangs the four laundry stamps,
 * which share one colour key, on a sagging line. The order of its steps matters, since outline,
 * line and shade each depend on what is already painted.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Flowers, beds, washing, animals: small stamps, all drawn by hand.</summary>
internal static class Garden
{
    /// <summary>
    /// 'a' and 'b' stay open until Flower fills them in, so one pattern serves several kinds; the
    /// greens and the yellow are fixed there.
    /// </summary>
    const string Tulip = """
        a.a
        aba
        bbb
        .g.
        gG.
        .G.
        """;
    /// <summary>
    /// It has no 'b', so the dark colour given to Flower doesn't show.
    /// </summary>
    const string Daisy = """
        .a.
        aya
        .a.
        .g.
        Gg.
        """;
    const string Spike = """
        .a.
        .b.
        aba
        bab
        .g.
        Gg.
        """;

    static Canvas Flower(string rows, string light, string dark) => Stamp.Draw($"a={light} b={dark} y=gold4 g=leaf2 G=leaf3", rows);

    /// <summary>A dug bed with a row of flowers behind and one in front, <paramref name="tiles"/> tiles long.</summary>
    public static Canvas Bed(int tiles, int seed)
    {
        int w = tiles * 16;
        var c = new Canvas(w, 16);
        var r = new Dice(seed);
        for (int y = 5; y < 15; y++)
            for (int x = 1; x < w - 1; x++)
            {
                // Leaves out the four corner pixels, to round the bed.
                if ((x is 1 || x == w - 2) && y is 5 or 14) continue;
                // The furrow climbs one row for every five columns, so it doesn't look ruled.
                c[x, y] = y is 5 ? "earth1" : y == 14 ? "earth1" : (y + x / 5) % 3 == 0 ? "earth1" : "earth2";
            }
        Canvas[] kinds = [Flower(Tulip, "blood4", "blood3"), Flower(Tulip, "gold5", "gold4"), Flower(Daisy, "bone6", "bone5"), Flower(Spike, "violet4", "violet3"), Flower(Tulip, "rose5", "rose4"), Flower(Daisy, "gold5", "gold5")];
        // The second row starts two pixels further right, to stand in the gaps of the first, and
        // is drawn later because it is nearer.
        for (int row = 0; row < 2; row++)
            for (int x = 2 + row * 2; x < w - 4; x += 4)
            {
                // Two neighbours share a kind, as x / 8 changes every second step: with seed 0 the
                // back row has kind 0 at 2 and 6, and kind 1 at 10 and 14. The seed should be zero
                // or more, or the index can turn negative.
                var k = kinds[(x / 8 + row * 2 + seed) % kinds.Length];
                c.Draw(k, x, 1 + row * 5 + r.Roll(0, 1));
            }
        return c;
    }

    public static readonly Canvas Cabbage = Stamp.Draw("k=leaf1 a=leaf2 b=leaf3 c=leaf4 d=leaf5", """
        ..kkkkk..
        .kbccbbk.
        kbcddcbbk
        kcdcbdcak
        kbcdccbak
        kabccbaak
        .kaabaak.
        ..kkkkk..
        """);

    /// <summary>Cabbages in tilled earth.</summary>
    public static Canvas Cabbages(int tiles)
    {
        int w = tiles * 16;
        var c = new Canvas(w, 16);
        for (int y = 2; y < 15; y++) for (int x = 0; x < w; x++) c[x, y] = y is 2 or 14 ? "earth1" : y % 4 == 0 ? "earth1" : y % 4 == 1 ? "earth3" : "earth2";
        // The stamp is 9 wide, so x < w - 8 keeps the last one inside. Two tiles get cabbages at
        // 1, 12 and 23, in rows 4, 5 and 4.
        for (int x = 1; x < w - 8; x += 11) c.Draw(Cabbage, x, 4 + x / 11 % 2);
        return c;
    }

    const string Cloth = "a=bone6 b=bone5 c=stone5 r=blood4 s=blood3 R=blood5 w=water4 v=water3 W=water5 g=gold5 h=gold4 p=rose5 q=rose4 k=earth2";

    static readonly Canvas sheet = Stamp.Draw(Cloth, """
        kaaaaaaaaaaaaabk
        aaaabaaaabaaaabb
        aaaabaaaabaaaabb
        aaaabaaaabaaaabc
        aaabbaaaabaaabbc
        aaabaaaabbaaabbc
        aaabaaaabaaaabbc
        aabbaaaabaaabbcc
        aabaaaabbaaabbcc
        aabaaaabaaaabbcc
        .bbbbaabbbbabbc.
        ......bb...bb...
        """);
    /// <summary>
    /// The key has no 'V', so the capitals are replaced before the stamp is read.
    /// </summary>
    static readonly Canvas shirt = Stamp.Draw(Cloth, """
        ..kWwwwwwwk..
        .WwwwwwwwwwV.
        WwwwwwwwwwwvV
        WwwwwwwwwvwvV
        wwvWwwwwvvvwv
        wv.Wwwwwvv.vv
        ...Wwwwwvv...
        ...Wwwwwvv...
        ...Wwwwwvv...
        ...wwvwwvv...
        """.Replace('V', 'v'));
    static readonly Canvas trousers = Stamp.Draw(Cloth, """
        kRrrrrrsk
        Rrrrrrrss
        Rrrrsrrss
        Rrrs.rrss
        Rrrs.rrss
        Rrrs.rrss
        Rrrs.rrss
        rrss.rsss
        """);
    static readonly Canvas sock = Stamp.Draw(Cloth, """
        kgk
        ggh
        ppq
        ggh
        ggggh
        .hhh.
        """);

    /// <summary>Washing on a line between two posts, 6 x 3 tiles.</summary>
    public static Canvas Washing()
    {
        var c = new Canvas(96, 48);
        foreach (int x in new[] { 4, 82 })
        {
            for (int y = 6; y < 41; y++) { c[x, y] = "earth4"; c[x + 1, y] = "earth3"; c[x + 2, y] = "earth2"; }
            for (int i = -3; i < 6; i++) { c[x + i, 8] = "earth4"; c[x + i, 9] = "earth2"; }
        }
        // Height of the line at x: 10 at the posts, 13 halfway at x = 45.
        int Sag(int x) => 10 + (int)Math.Round(3 * Math.Sin(Math.PI * (x - 6) / 78.0));
        // Shifts each column by its own sag, which Draw could not do: the sheet's left edge hangs
        // at 11, its right edge at 12. Empty pixels are skipped so as not to wipe out what is
        // there.
        void Hang(Canvas s, int x)
        {
            for (int i = 0; i < s.Width; i++)
                for (int j = 0; j < s.Height; j++) if (!s[i, j].IsNone) c[x + i, Sag(x + i) + j] = s[i, j];
        }
        Hang(sheet, 12); Hang(shirt, 31); Hang(sock, 47); Hang(sock, 53); Hang(trousers, 60); Hang(sock, 73);
        // Before the line is drawn, or the line would get an outline too.
        c.Outline(1, 0);
        // Only where no cloth covers it, so the laundry hangs in front.
        for (int x = 7; x < 82; x++) if (!c[x, Sag(x)].IsSolid || c[x, Sag(x) + 1].IsNone) c[x, Sag(x)] = "bone2";
        // the washing's shade lies on the grass, flattened and moved to the right
        var cloth = c.Copy();
        // Reads the copy, as the picture itself is being shaded. Every second row is taken, 5
        // pixels to the left: the shade at (20, 40) comes from (15, 18). The last part adds the
        // shade at the posts' feet.
        return c.Shade((x, y) => y is >= 37 and < 46 && ((y - 37) * 2 + 12 is var j && x > 12 && x < 90 && cloth[x - 5, j].IsSolid && j > 13 || y is 40 or 41 && (x is > 6 and < 13 || x is > 84 and < 92)));
    }

    /// <summary>A ginger cat sitting, tail hanging down.</summary>
    public static readonly Canvas Cat = Stamp.Draw("k=rust1 a=rust4 b=rust3 c=rust5 w=bone6 e=leaf3 n=rose4 d=rust2", """
        .k...k......
        kak.kak.....
        kcakabk.....
        kaaaaabk....
        kaeaeabk....
        kwwnwabkk...
        .kwwaabbbk..
        .kwaaadabbk.
        .kwaabadabk.
        .kwaababdbk.
        .kwakwabbbkk
        ..kkkkkkkkbk
        .........kak
        .........kbk
        ........kdk.
        ........kk..
        """);

    /// <summary>
    /// The hens in Harbour come from the beasts sheet, not from here, so a change to this one won't
    /// reach them.
    /// </summary>
    public static readonly Canvas Hen = Stamp.Draw("k=earth1 a=bone6 b=bone5 c=bone4 r=blood4 y=gold4 e=bone0", """
        ..rr......
        .karr...k.
        .keak..kak
        yyaakkkaak
        .raaaaaabk
        ..kaabbabk
        ..kaaccbk.
        ...kbbbk..
        ....y.y~~.
        ....yy.yy.
        """);
}
