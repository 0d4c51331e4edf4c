/*
 * Paints the parts of a house front straight onto the caller's canvas and holds ready-made stamps
 * for windows, flower box and door. Plaster, Beam and Stones fill a rectangle first and put the
 * detail on top. Callers set the order, plaster before timber and stamps, since each call paints
 * over what is there.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Things that make a wall: plaster, timber, stones, windows, doors. All lit from the upper left.</summary>
internal static class Facade
{
    /// <summary>Whitewash with a few worn places; the last pixels to the right turn away from the light.</summary>
    public static void Plaster(Canvas c, int x, int y, int w, int h, int seed)
    {
        c.Rect(x, y, w, h, "bone6");
        c.Rect(x + w - 5, y, 5, h, "bone5");
        var r = new Dice(seed);
        // One worn place for each 260 pixels, rounded down: 82 x 37 gives 11. The ranges below run
        // from low to high only for walls at least 9 wide and 14 high.
        for (int i = 0; i < w * h / 260; i++)
        {
            int px = r.Roll(x + 1, x + w - 8), py = r.Roll(y + 6, y + h - 8), n = r.Roll(3, 6);
            c.Row(px, py, n, "bone5").Row(px + 1, py + 1, n - 2, "bone5");
            if (r.Chance(.5)) c.Row(px + 2, py - 1, n - 2, "bone5");
        }
    }

    public static void Beam(Canvas c, int x, int y, int w, int h)
    {
        c.Rect(x, y, w, h, "earth2");
        // The longer side tells the run: a lying beam is lit along its top, a post down its left
        // side; a square counts as lying.
        if (w >= h) c.Row(x, y, w, "earth3").Row(x, y + h - 1, w, "earth1");
        else c.Column(x, y, h, "earth3").Column(x + w - 1, y, h, "earth1");
    }

    public static void Brace(Canvas c, int x0, int y0, int x1, int y1)
    {
        // The lit line goes last, so it wins where the three overlap. They are set apart sideways
        // only, which suits steep braces.
        c.Line(x0 + 1, y0, x1 + 1, y1, "earth2").Line(x0 + 2, y0, x1 + 2, y1, "earth1").Line(x0, y0, x1, y1, "earth3");
    }

    /// <summary>Field stones in rough rows, each with a lit top and a dark foot.</summary>
    public static void Stones(Canvas c, int x, int y, int w, int h, int seed, string mat = "stone", int rowH = 4)
    {
        c.Rect(x, y, w, h, mat + "2");
        var r = new Dice(seed);
        for (int j = y; j < y + h; j += rowH)
            for (int i = x - r.Roll(0, 2); i < x + w;)
            {
                // n counts the joint, so a stone is n - 1 wide, and hh leaves a joint row below.
                // With h = 6 and rowH = 4 the second row gets min(3, 2) = 2 pixels and no joint.
                int n = r.Roll(4, 7), hh = Math.Min(rowH - 1, y + h - j), s = r.Chance(.3) ? 3 : 4;
                // Max and Min clip stones that begin left of x or run past the right end. Shades
                // go from s - 1 to s + 1, so mat needs shades 2 to 5.
                for (int a = Math.Max(i, x); a < Math.Min(i + n - 1, x + w); a++)
                    for (int b = 0; b < hh; b++)
                        c[a, j + b] = mat + (b == 0 && a < i + n - 2 ? s + 1 : a == i + n - 2 ? s - 1 : s);
                i += n;
            }
    }

    const string Win = "k=earth1 w=earth4 v=earth3 g=sky4 l=sky5 h=sky6 d=sky3 t=teal4 s=teal3 u=teal2 q=teal1";

    public static readonly Canvas Window = Stamp.Draw(Win, """
        qqqqqkkkkkkkkkkkkqqqqq
        qtttqkwwwwwwwwwvkqtttq
        qtsuqkwhlgkvhlgvkqtsuq
        qtttqkwhggkvlggvkqtttq
        qtsuqkwlggkvggdvkqtsuq
        qtttqkwkkkkkkkkvkqtttq
        qtsuqkwhlgkvhlgvkqtsuq
        qtttqkwlggkvlggvkqtttq
        qtsuqkwggdkvgddvkqtsuq
        qsuuqkvvvvvvvvvvkqsuuq
        qqqqqkkkkkkkkkkkkqqqqq
        """);

    /// <summary>A small window without shutters, for gables and attics.</summary>
    public static readonly Canvas Attic = Stamp.Draw(Win, """
        ..kkkkkk..
        .kwwwwvvk.
        kwhlkvlgvk
        kwlgkvggvk
        kwkkkkkkvk
        kwlgkvgdvk
        kvvvvvvvvk
        kkkkkkkkkk
        """);

    /// <summary>
    /// Both houses place it 2 right and 9 down from a Window and draw it later, so it overlaps the
    /// window's last two rows. Case counts in the keys: r and R are different colours.
    /// </summary>
    public static readonly Canvas FlowerBox = Stamp.Draw("k=earth1 w=earth3 v=earth2 a=leaf2 b=leaf3 r=blood4 p=rose5 y=gold5 o=bone6 R=blood3", """
        ...rr..oo..pp..rr.
        .prrR.yoo.ppybrrRo
        bppbabbyabpbabrabb
        abaabaabaababaabab
        kwwwwwwwwwwwwwwwvk
        kvvvvvvvvvvvvvvvvk
        .kkkkkkkkkkkkkkkk.
        """);

    /// <summary>A round-headed plank door with its stone step, 18 x 27.</summary>
    public static readonly Canvas Door = Stamp.Draw("k=earth1 w=earth4 v=earth3 u=earth2 a=rust3 b=rust2 c=rust1 i=stone2 j=stone4 y=gold5 s=stone5 t=stone4 m=stone3 n=stone2", """
        .....kkkkkkkk.....
        ...kkwwwwwwvvkk...
        ..kwwkkkkkkkkvvk..
        .kwwkaabaabaakvvk.
        .kwkaabaabaabakvk.
        kwwkaacaacaacbkvuk
        kwkaaacaacaacbbkuk
        kwkiiiiiiaacaabkuk
        kwkijjjjiaacaabkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacayybbkuk
        kwkaaacaacayibbkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacaacbbkuk
        kwkiiiiiiaacaabkuk
        kwkijjjjiaacaabkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacaacbbkuk
        kwkabacbacbacbbkuk
        kwkbbbcbbcbbcbbkuk
        kkkkkkkkkkkkkkkkkk
        .nsssssssssssstmn.
        nssttttttttttttmmn
        nmmmmmmmmmmmmmmmmn
        .nnnnnnnnnnnnnnnn.
        """);
}
