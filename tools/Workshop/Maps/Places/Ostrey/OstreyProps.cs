/*
 * Draws the small things particular to Ostrey. Things lists the cells of the prop sheet by name,
 * with a function that draws each, and its order matters because Footprints and Broom are found by
 * their place as figures 0 and 1. Choir stands apart from the sheet: it makes one wide picture out
 * of the townspeople, which OstreyScenes shows during the fight.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>Footprints, handbells, and what Nash has left lying about.</summary>
internal sealed class OstreyProps() : PropBox(SHEET)
{
    public const string SHEET = "Props Ostrey", CHOIR = "Ostrey Sings";

    /// <summary>They come first and are whole figures: footprints point any way, and a broom moves.</summary>
    public static readonly Figure Footprints = new(SHEET, 0), Broom = new(SHEET, 1);

    /// <summary>
    /// A figure has three cells to a row. For footprints, cell / 3 % 2 picks the drawing by row:
    /// cells 0 to 2 point up, 3 to 5 lie across, 6 to 8 point up again. The broom uses cell % 3, so
    /// its three steps repeat in every row.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        .. Enumerable.Range(0, CELLS_A_FIGURE).Select(cell => ($"footprints {cell}", (Func<Canvas>)(() => Prints(isAcross: cell / 3 % 2 == 1)))),
        .. Enumerable.Range(0, CELLS_A_FIGURE).Select(cell => ($"broom {cell}", (Func<Canvas>)(() => Sweeping(cell % 3)))),
        .. Enumerable.Range(0, 3).Select(size => ($"handbell {size}", (Func<Canvas>)(() => Handbell(size)))),
        ("dropped broom", () => Low(Stamp.Draw("k=earth0 w=earth5 g=gold5 h=gold4 r=blood3", """
            .................kkkk
            ..............kkkgggk
            kkkkkkkkkkkkkkrghghhk
            kwwwwwwwwwwwwwrgggggk
            kkkkkkkkkkkkkkrhghghk
            ..............kkkhhhk
            .................kkkk
            """), 2)),
        .. Slices("black ground", BlackGround()),
        ("songbook", () => Low(ItemSheet.Icon("songbook"), 8)),
        .. Slices("wall of notes", WallOfNotes()),
    ];

    /// <summary>The town as it is seen from a fight: pale, shoulder to shoulder, and singing.</summary>
    public static Canvas Choir()
    {
        const int APART = 12;
        // The index runs on through all the sheets joined together, and the one equal to Renzo's
        // Number is left out.
        Person[] all = [.. OstreyFolk.Sheets.SelectMany(sheet => sheet.People).Where((_, i) => i != Cast.Renzo.Number)];
        var (choir, note) = (new Canvas(all.Length * APART + WIDE, 56), Stamp.Draw("a=gold6", "..aa\n..a.\n..a.\naaa.\naa.."));
        // Even singers are drawn first and odd ones after, eight pixels lower, so the front row
        // covers the back. Singer 3 stands at 36,24 with a note at 48,14. The % 11 scatters the
        // notes between rows 4 and 14.
        foreach (var (i, one) in all.Index().OrderBy(singer => singer.Index % 2))
            choir.Draw((one with { EyesShut = true }).Frame(Facing.Down, 1), i * APART, 16 + i % 2 * 8).Draw(note, i * APART + 12, 4 + i * 7 % 11);
        // Rows above 22 keep their colours, and with them the notes, which reach row 18 at most.
        // Below, solid ink turns to sky, one shade up, and thins out downwards: the clamp holds it
        // at 230 as far as row 41, row 42 has 224 and row 55 has 16.
        return choir.Map((_, y, ink) => !ink.IsSolid || y < 22 ? ink : new Ink(Material.Sky, ink.Shade + 1).WithAlpha(Math.Clamp((56 - y) * 16, 0, 230)));
    }

    private static Canvas Prints(bool isAcross) => Low(Stamp.Draw("a=night2 b=night3 w=bone6", isAcross
        ? ".aaaaa.........\nabbbbba........\n.bbbbb.........\n.wwww....aaaaa.\n........abbbbba\n.........bbbbb.\n.........wwww.."
        : ".a......\naba.....\nbbb.....\nbbb.....\n.bb.....\n.ww.....\n........\n......a.\n.....aba\n.....bbb\n.....bbb\n.....bb.\n.....ww."), 1);

    /// <summary>Held by whoever stands to the left of it.</summary>
    private static Canvas Sweeping(int step)
    {
        // The foot of the broom goes through 7, 10 and 13, while the two flecks of snow move along
        // with it and rise a pixel a step.
        var x = 7 + 3 * step;
        return new Canvas(WIDE, HIGH).Line(1, 16, x, 25, "earth5").Area($"{x - 1},23! {x + 2},23! {x + 7},30! {x - 2},30!", "gold5")
            .Row(x - 1, 25, 4, "blood4").Outline().Rect(x + 8, 27 - step, 2, 1, "bone6").Rect(x + 6, 24 - step, 1, 1, "bone6");
    }

    private static Canvas Handbell(int size)
    {
        var bell = new Canvas(18, 26).Rect(2, 2, 2, 23, "earth3").Rect(14, 2, 2, 23, "earth2").Rect(1, 1, 16, 2, "earth4").Rect(1, 23, 16, 2, "earth3");
        // Size 0 is the largest: 13 high, then 11, then 9. Half the width is 4, 4 and 3, because
        // size / 2 drops the remainder, so the first two differ in height alone.
        int high = 13 - 2 * size, half = 4 - size / 2;
        return Low(bell.Column(8, 3, 2, "blood3").Oval(9, 8, half - 0.5, 3, "gold4").Rect(9 - half, 8, 2 * half, high - 5, "gold4")
            .Column(10 - half, 7, high - 4, "gold6").Column(8 + half, 8, high - 5, "gold3").Row(8 - half, 3 + high, 2 * half + 2, "gold5")
            .Rect(8, 4 + high, 2, 2, "gold2").Outline());
    }

    /// <summary>What was never said comes up through the path.</summary>
    private static Canvas BlackGround() => new Canvas(3 * Landscape.TILE, HIGH).Map((x, y, _) =>
        (double.Hypot((x - 24) / 21.0, (y - 23) / 7.0) + (Noise.At(x / 3.0, y / 3.0, 2) - 0.5) * 0.5 - (y < 23 && x % 7 == 3 ? 1.1 : 0))
        switch { < 0.8 => "night0", < 1 => "violet2", _ => Ink.None });

    /// <summary>Hundreds of slips on strings, each with the red stamp.</summary>
    private static Canvas WallOfNotes()
    {
        var (wall, dice) = (new Canvas(3 * Landscape.TILE, HIGH), new Dice(4));
        var slip = Stamp.Draw("k=night1 a=bone6 b=bone5 n=night3 r=blood4", "kkkkkkkkk\nkaaaaaabk\nkannnarrk\nkaaaaarrk\nkannnnabk\nkbbbbbbbk\nkkkkkkkkk");
        // Slips are 9 by 7 but stand 7 and 5 apart, so they overlap and leave no bare wall between
        // them. y % 4 shifts the rows against each other: they start at -1, 0, -3 and -2 for y =
        // 2, 7, 12 and 17.
        for (var y = 2; y < HIGH - 6; y += 5)
            for (var x = -3 + y % 4; x < wall.Width; x += 7)
                wall.Draw(slip, x, y + dice.Roll(-1, 1), dice.Chance(0.3));
        // The two strings run from corner to corner of the 48 pixels and cross at 23.5,16.5, where
        // the seal sits.
        return wall.Line(0, 6, 47, 27, "blood3").Line(0, 27, 47, 6, "blood3").Oval(24, 17, 4, 4, "blood2").Oval(23.5, 16.5, 3, 3, "blood4");
    }
}
