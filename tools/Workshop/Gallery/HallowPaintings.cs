/*
 * Paints eight pictures in code and frames them for a room. Picture lays a primed canvas and hands
 * it to the painter that All lists under that number; Small calls Picture, cuts out the piece at
 * Detail and sets it in a gold frame. The painters return nothing, because the drawing calls
 * change the canvas itself. They work from back to front: the background recolours the whole
 * canvas and so must come first, then later shapes cover earlier ones. No picture is kept, so
 * every call paints anew.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Gallery;

/// <summary>The eight small paintings of House Hallow. Each shows what its caption says, and has a colour to be known by from afar.</summary>
internal static class HallowPaintings
{
    /// <summary>
    /// The painters use fixed coordinates made for 24 x 30, so a new size means moving their shapes
    /// too. Small cuts 16 x 20, which stays on the canvas only while a Detail has X up to 8 (24 -
    /// 16) and Y up to 10 (30 - 20).
    /// </summary>
    public const int FIRST_ITEM = 19, WIDE = 24, HIGH = 30;

    /// <summary>In the order of their items. The detail is the upper left corner of what is seen on a wall or an easel.</summary>
    public static readonly (string Name, Action<Canvas> Paint, (int X, int Y) Detail)[] All =
    [
        ("4Lights", FourLights, (4, 4)), ("Refract", Refraction, (6, 5)), ("Night", Night, (6, 4)), ("Godlike", Godlike, (4, 5)),
        ("Artifacts", Rings, (4, 5)), ("Candles", Candles, (4, 6)), ("Prophecy", Prophecy, (3, 8)), ("Withered", Withered, (4, 7)),
    ];

    public static Canvas Primed() => new Canvas(WIDE, HIGH).Map((x, y, _) => Noise.Hash(x, y, 3) > 0.8 ? "bone4" : "bone5");

    /// <summary>
    /// The number is a place in All, counted from 0 to 7; any other throws.
    /// </summary>
    public static Canvas Picture(int number)
    {
        var canvas = Primed();
        All[number].Paint(canvas);
        return canvas;
    }

    /// <summary>As it hangs in a room: its middle, in a thin frame.</summary>
    public static Canvas Small(int number) => new Canvas(20, 24)
        .Rect(1, 1, 18, 22, "gold3")
        .Row(1, 1, 18, "gold5")
        .Column(1, 1, 22, "gold5")
        .Draw(Picture(number).Cut(All[number].Detail.X, All[number].Detail.Y, 16, 20), 2, 2)
        .Outline();

    /// <summary>
    /// Splits the height into one band for each ink, from the top down, with noise to make the
    /// edges wavy. With three inks, 30 rows and a noise of 0.5, row 8 gives (8 + 2) * 3 / 32 =
    /// 0.94, still the first ink, and row 9 gives 1.03, the second. Near the bottom the result can
    /// reach the number of inks, so Min holds it at the last. Dividing x by more than y stretches
    /// the waves sideways.
    /// </summary>
    private static Canvas Sky(Canvas canvas, params Ink[] fromAbove) => canvas.Map((x, y, _) =>
        fromAbove[Math.Min(fromAbove.Length - 1, (int)((y + Noise.At(x / 5.0, y / 2.0, 7) * 4) * fromAbove.Length / (canvas.Height + 2)))]);

    private static void FourLights(Canvas canvas)
    {
        // 16 wide and 19 high, drawn at 4,4, so it ends on row 22 and the sill follows on row 23.
        // The Detail at 4,4 therefore shows just the window and the upper row of the sill.
        const string WINDOW = """
            kkkkkkkkkkkkkkkk
            kGGGGGGkkGGGGGGk
            kGGrrGGkkGGbbGGk
            kGrrrrGkkGbbbbGk
            kgrssrgkkgbssbgk
            kgrssrgkkwgbbgwk
            kggllrgkkwwwwwwk
            kgllllgkkwgwwgwk
            kgllllgkkwwwwwwk
            kkkkkkkkkkkkkkkk
            kGGGvGGkkGGGGGGk
            kGGvvGGkkGGbbGGk
            kvvvvvvkkGbbbbGk
            kgpsspgkkgbssbgk
            kgpsspgkkggssggk
            kggvvggkkggttggk
            kgvvvvgkkgttttgk
            kgvvvvgkkgttttgk
            kkkkkkkkkkkkkkkk
            """;
        // A wall of stones: each course is four rows with its joint on the last, and upright
        // joints stand six apart. The whole-number division y / 4 moves them by three per course:
        // x = 0, 6, 12 in the first, 3, 9, 15 in the second.
        canvas.Map((x, y, _) => y % 4 == 3 || (x + y / 4 * 3) % 6 == 0 ? "night1" : "night2")
            .Draw(Stamp.Draw("k=night0 G=gold6 g=gold5 r=rust3 l=leaf2 s=skin4 b=earth2 w=earth1 v=violet2 p=violet4 t=teal2", WINDOW), 4, 4)
            .Row(2, 23, 20, "stone4")
            .Row(3, 24, 18, "night0");
    }

    private static void Refraction(Canvas canvas)
    {
        Sky(canvas, "water2", "water2", "water1");
        // The second triangle covers the right half of the first, which gives the prism a lit and
        // a shaded side. The white beam ends at its left flank.
        canvas.Area("12,7! 19,21! 5,21!", "sky3")
            .Area("12,7! 19,21! 12,21!", "sky4")
            .Line(12, 7, 5, 21, "sky6")
            .Line(0, 18, 8, 14, "bone6")
            .Line(0, 19, 8, 15, "bone5");
        Ink[] rainbow = ["blood4", "gold5", "leaf4", "water4", "violet4"];
        // The rays start at x = 16, just outside the right flank. Their starts move down one row
        // for every two colours (14, 14, 15, 15, 16) but their ends three rows for each (13, 16,
        // 19, 22, 25), so they fan out. Each is drawn twice, one row apart, to be thicker.
        for (int i = 0; i < rainbow.Length; i++)
            canvas.Line(16, 14 + i / 2, 23, 13 + i * 3, rainbow[i]).Line(16, 15 + i / 2, 23, 14 + i * 3, rainbow[i]);
    }

    private static void Night(Canvas canvas)
    {
        Sky(canvas, "night1", "night1", "water1", "water2", "water3").Oval(15, 9, 4.4, 4.4, "gold5").Oval(14.4, 8.6, 3.4, 3.4, "gold6");
        foreach (var (x, y) in ((int, int)[])[(3, 4), (7, 10), (21, 3), (22, 14), (2, 14), (9, 5)])
            canvas[x, y] = "bone6";
        // The silhouette ends on row 23, where the top of the wide oval begins (30 - 7), so the
        // two join into one dark ground.
        canvas.Draw(Stamp.Draw("k=night0", """
            ......kk......
            .kk..kkkk.....
            kkkk.kkkk..kk.
            kkkk..kk..kkkk
            .kk..kkkk..kk.
            kkkk.kkkk.kkkk
            kkkkkkkkkkkkkk
            kkkkkkkkkkkkkk
            """), 6, 16).Oval(12, 30, 18, 7, "night0");
    }

    private static void Godlike(Canvas canvas)
    {
        Sky(canvas, "rust4", "gold4", "gold4", "rust4");
        // Seven rays whose ends lie evenly about x = 12, from -6 to 30. They come before the
        // ovals, which cover the place where they meet.
        for (int ray = -2; ray <= 10; ray += 2)
            canvas.Line(12, 13, ray * 3, 0, "gold5");
        // The halo is painted while the argument is worked out, so it lies behind the sofa. The
        // family is 16 x 14 and drawn at 4,11: its last row is 24, the sofa's lowest, with the
        // floor beginning at 25.
        OnTheSofa(canvas.Oval(12, 13, 9, 8, "gold5").Oval(12, 13, 7, 6, "gold6"), "h=earth1 s=skin5 e=night0 a=violet2 b=bone6 c=water2", """
            ......hhhh......
            .....hhhhhh.....
            hhhh.hssssh.hhhh
            hssh.hesseh.hssh
            esse..ssss..esse
            ssss...ss...ssss
            .ss..bbbbbb..ss.
            aaaa.bbbbbb.cccc
            aaaa.sbbbbs.cccc
            saas.bbbbbb.sccs
            aaaa.bbbbbb.cccc
            aaaa.bbbbbb.cccc
            aaaa.bbbbbb.cccc
            e..e.bbbbbb.e..e
            """);
    }

    private static void Withered(Canvas canvas)
    {
        // The web in the corner ends at row 6. Detail starts at row 7, so only the full picture
        // shows it.
        Sky(canvas, "moss2", "moss3", "moss3", "moss2").Line(0, 6, 6, 0, "stone5").Line(0, 3, 3, 0, "stone5").Line(0, 0, 4, 4, "stone5");
        // The two empty rows keep this family at the same 14 rows as the other, so that both fit
        // the one place where OnTheSofa draws them.
        OnTheSofa(canvas, "h=stone6 s=stone4 e=night0 a=stone1 b=stone3 c=stone1", """
            ................
            ................
            .......hhh......
            ......hsssh.....
            .hhh..heseh.hhh.
            .sssh..sss.hsss.
            .eses...s..sese.
            ..ss...bbb..ss..
            .aa...bbbbb..cc.
            aaa...sbbbs..ccc
            saas..sbbbs.sccs
            .aa....bbb...cc.
            .aa....bbb...cc.
            .e.e..bbbbb.e.e.
            """);
    }

    /// <summary>The family sat for two of the paintings, some centuries apart.</summary>
    private static void OnTheSofa(Canvas canvas, string key, string family) => canvas
        .Rect(0, 25, WIDE, 5, "earth2")
        .Rect(2, 15, 20, 7, "blood3")
        .Row(3, 14, 18, "blood4")
        .Rect(1, 18, 22, 7, "blood3")
        .Row(1, 21, 22, "blood4")
        .Row(1, 24, 22, "blood1")
        .Rect(2, 25, 2, 2, "gold3")
        .Rect(20, 25, 2, 2, "gold3")
        .Draw(Stamp.Draw(key, family), 4, 11);

    private static void Rings(Canvas canvas)
    {
        Sky(canvas, "teal1", "teal2", "teal2").Oval(12.5, 16, 11, 11, "teal0").Oval(12, 15, 11, 11, "gold3").Oval(12, 15, 10, 10, "gold2");
        var ring = Stamp.Draw("a=gold6 b=gold5 k=gold1", ".aa.\nakkb\nakkb\n.bb.");
        // Sets eight rings clockwise from the top. The ring is 4 x 4, so a corner at 10,13 would
        // centre it on 12,15, the middle of the disc. Ring 0 lands at 10,6, ring 2 at 16,13.
        for (int i = 0; i < 8; i++)
            canvas.Draw(ring, 10 + (int)Math.Round(Math.Sin(i * Math.Tau / 8) * 6.4), 13 - (int)Math.Round(Math.Cos(i * Math.Tau / 8) * 6.6));
        canvas.Rect(11, 14, 2, 2, "blood4");
    }

    private static void Candles(Canvas canvas)
    {
        var diner = Stamp.Draw("h=stone4 s=bone5 e=night0 k=night0 w=bone6", ".hhhh.\n.ssss.\n.esse.\n.ssss.\nkkwwkk\nkkwwkk\nkkkkkk\nkkkkkk");
        // The diners end on row 21 and the table begins on 22, so they seem to sit behind it.
        Sky(canvas, "blood1", "blood2", "blood2").Draw(diner, 5, 14).Draw(diner, 13, 14).Rect(0, 22, WIDE, 8, "bone5").Row(0, 26, WIDE, "bone4");
        foreach (int x in (int[])[6, 14])
            canvas.Row(x, 23, 4, "stone4").Row(x, 24, 4, "stone3");
        // The middle candle stands in the two free columns between the diners and is two rows
        // taller. Each glow goes down before its own candle and flame, or it would hide them. The
        // holder reaches row 22, one row onto the table.
        foreach (var (x, top) in ((int, int)[])[(3, 13), (11, 11), (19, 13)])
            canvas.Oval(x + 1, top - 3, 3, 4, "blood3")
                .Rect(x, top, 2, 22 - top, "bone6")
                .Rect(x, top - 4, 2, 3, "gold5")
                .Column(x, top - 5, 3, "gold6")
                .Rect(x, 20, 2, 3, "gold4");
    }

    private static void Prophecy(Canvas canvas)
    {
        Sky(canvas, "violet1", "violet2", "violet3", "violet3").Area("0,30! 0,21 9,19 24,22! 24,30!", "stone5");
        foreach (var (x, y) in ((int, int)[])[(3, 3), (9, 6), (15, 2), (20, 7), (5, 10), (17, 10), (21, 15), (1, 15)])
            canvas[x, y] = "bone6";
        // A darker strip on row 25, right under the last row of the figures, keeps them from
        // floating above the hill.
        canvas.Row(5, 25, 12, "stone4").Row(0, 27, 2, "stone4").Row(3, 26, 2, "stone4");
        canvas.Draw(Stamp.Draw("k=earth1 b=leather4 c=leather3 w=bone6 r=rust3 s=skin5 l=leaf2", """
            ..ww.........
            .kwwkk.......
            kbbbbck..rrr.
            kbbbbbckrrrrr
            kbbbbbckrrss.
            kkkwkkkkrrss.
            kbbbbcckklll.
            kbbbccckllll.
            .kcccckllllls
            ..kkkk.llll..
            ......kk..k..
            .....k....kk.
            """), 4, 13);
    }
}
