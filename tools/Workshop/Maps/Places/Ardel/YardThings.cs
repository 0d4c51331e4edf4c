/*
 * Draws the props of the castle yard pixel by pixel and offers them in All, each under the name by
 * which it is stocked. The makers build up a Canvas from back to front and wrap it in a Thing,
 * some with a Plan of the tiles it stands on and a Foot to place it by. Tag is shared, so the
 * price looks the same on the stick, the boots and the tower. The two public canvases can also be
 * drawn outside the stock.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The yard of a castle in which everything has its price.</summary>
internal static class YardThings
{
    private const int TILE = Landscape.TILE;

    /// <summary>
    /// Each maker is handed a number. Only Bunting uses it, to vary its colours; the others ignore
    /// it and look the same each time.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("founder's feet", _ => Feet()),
        Stock.As("half a tower", _ => HalfATower()),
        Stock.As("bunting", Bunting),
        Stock.As("price on a stick", _ => Thing.Standing(new Canvas(15, 24).Rect(6, 2, 2, 20, "earth4").Column(7, 2, 20, "earth2").Outline().Draw(Tag, 1, 0))),
        Stock.As("pig", _ => Thing.Standing(Pig)),
    ];

    /// <summary>On whatever is for sale.</summary>
    public static Canvas Tag => Stamp.Draw("k=earth1 a=bone6 b=bone4 r=blood3 g=gold5 G=gold3", """
        ......k......
        .....kbk.....
        ....kakak....
        ...kaaaaak...
        ..kaaaaaabk..
        ..kaaGGGabk..
        ..kaGgggGbk..
        ..kaGgGgGbk..
        ..kaGgggGbk..
        ..kaaGGGabk..
        ..kaaaaaabk..
        ..karrarrbk..
        ..kbbbbbbbk..
        ..kkkkkkkkk..
        """);

    /// <summary>In the portal of the north chapel, looking out.</summary>
    public static Canvas PigInThePortal => Castles.Portal(28, 25, isOpen: true).Draw(Stamp.Draw("k=rose1 a=rose6 b=rose5 c=rose4 e=night0", """
        .kk......kk.
        kcbk.kk.kbck
        kcbakaakabck
        .kbaaaaaabk.
        .kaeaaaaeak.
        kbaaccccaabk
        kbackcckcabk
        kbbaccccabbk
        .kbbbbbbbbk.
        .kcbk..kbck.
        """), 8, 14);

    /// <summary>
    /// Each letter is looked up in the key string, and the dots, which have no entry there, stay
    /// empty. The rows are 20 characters wide, and an edit has to keep them so. Being a property,
    /// it is drawn anew whenever it is read.
    /// </summary>
    private static Canvas Pig => Stamp.Draw("k=rose1 a=rose6 b=rose5 c=rose4 e=night0 m=earth3", """
        ....kk..kkkkkkk.....
        ...kcbkkaaaaaaakk.kk
        ..kbcbaaaaaaaaabbkck
        .kaaaaaaaabbbbbbbck.
        kkaeaaabbbbbmmbbbck.
        kcbaaabbbbbmmmmbbck.
        kcbbbbbbbbbbmmbbcck.
        .kkcbbbbbbbbbbbcck..
        ...kccbccccccbcck...
        ....kcbkkkkkkcbk....
        ....kmmk....kmmk....
        .....kk......kk.....
        """);

    /// <summary>Two boots on a round plinth, sawn off at different heights.</summary>
    private static Thing Feet()
    {
        var feet = new Canvas(90, 72);
        // The lower, broader drum comes first and the narrower one is drawn over it. The upper
        // starts at 45 and is 8 high, so it ends at 53, just where the top of the lower one lies.
        // The boots follow, one beginning at 12 and the other at 4, which gives the uneven cut.
        Drum(38, 54, 10, 6);
        Drum(30, 45, 8, 8);
        feet.Rect(33, 53, 15, 6, "gold4").Row(33, 53, 15, "gold6").Row(35, 55, 11, "gold2").Row(37, 57, 7, "gold2");
        feet.Draw(Boot(12, splay: -1), 13, 0).Draw(Boot(4, splay: 1), 36, 0).Draw(Tag, 51, 15);
        return new(feet.Outline().ShadeOval(48, 63, 38, 8)) { Plan = [".###.", "#####", "#####"], Foot = (0, 70) };

        void Drum(int radius, int top, int deep, int high)
        {
            // Drawn on a canvas of its own, because the Map below recolours each pixel it finds
            // and would otherwise shade what is already on the plinth.
            var drum = new Canvas(feet.Width, feet.Height);
            // Stacks ovals from the lowest upwards, and together they make the side of the drum.
            for (var down = high; down > 0; down--)
                drum.Oval(40, top + down, radius, deep, "stone3");
            // Shades the side only, as the top is drawn afterwards. With a radius of 38 the pixels
            // left of 21 go one step up and those right of 59 one step down, and each 13th column,
            // 4, 17, 30 and so on, goes a step lower to make a groove. Empty pixels are passed
            // through.
            drum.Map((x, _, ink) => ink.IsNone ? ink : ink.Step((x < 40 - radius / 2 ? 1 : x > 40 + radius / 2 ? -1 : 0) - (x % 13 == 4 ? 1 : 0)));
            feet.Draw(drum.Oval(40, top, radius, deep, "stone6").Oval(40.6, top - 0.4, radius - 1.4, deep - 1, "stone5"), 0, 0);
        }
    }

    private static Canvas Boot(int top, int splay)
    {
        // The sole stays where it is and only the cut moves, so a larger top means a shorter boot.
        // A splay of -1 puts the toe at 12, a splay of 1 at 20.
        var boot = new Canvas(32, 52);
        boot.Area(Shape.Curve($"7,{top + 3}! 25,{top + 3}! 23,26 22,33 24,42! 8,42! 10,33 9,26"), (x, _) => x < 13 ? "bone6" : x < 20 ? "bone5" : "stone4");
        var toe = 16 + 4 * splay;
        boot.Oval(toe, 44, 10.5, 6, "stone3").Oval(toe, 42, 10.5, 6.4, "stone4").Oval(toe - 1, 41, 9, 5.4, "bone5").Oval(toe - 3, 40, 4.6, 2.6, "bone6");
        boot.Rect(9, 31, 15, 3, "stone3").Rect(14, 30, 5, 5, "gold4").Row(14, 30, 5, "gold6").Rect(16, 32, 1, 2, "gold2");
        boot.Line(11, 25, 16, 27, "bone4").Line(15, 22, 21, 24, "stone3");
        return boot.Oval(16, top + 3, 9, 3.4, "stone4").Oval(16, top + 2.6, 7.6, 2.4, "stone6").Line(12, top + 3, 19, top + 1, "stone5").Outline("stone1");
    }

    /// <summary>Taken down in steps, so that one looks into it.</summary>
    private static Thing HalfATower()
    {
        const int COURSE = 7, RISE = 21;
        var whole = Castles.Tower(4, 110, 9, windows: 3);
        var ruin = Castles.TakenDown(whole, Material.Stone, 4, static along =>
        {
            // The division drops its remainder before the multiplication, and that makes steps
            // instead of a slope: 0 to 11 gives 66, 12 to 23 gives 73. The second height is lowest
            // in number at 31, where it is 80 - 21 = 59 against a front of 80, and closes in by
            // one course for each 11 pixels to either side.
            int front = 66 + along / 12 * COURSE;
            return (front, front - RISE + Math.Abs(along - 31) / 11 * COURSE);
        });
        return Castles.Broken(whole, ruin.Draw(Tag, whole.Foot.X + 8, 88), high: 28);
    }

    /// <summary>Over a way, from pole to pole.</summary>
    private static Thing Bunting(int seed)
    {
        // Six tiles in all, with the poles five tiles apart, so that each stands in an end tile.
        // That is what the Plan says too, with four open tiles between.
        const int TILES = 6, LEFT = 7, SPAN = (TILES - 1) * TILE, HIGH = 50;
        Material[] cloths = [Material.Blood, Material.Gold, Material.Water, Material.Bone];
        var bunting = new Canvas(TILES * TILE + 4, HIGH + 4);
        foreach (var x in (ReadOnlySpan<int>)[LEFT, LEFT + SPAN])
            bunting.Rect(x, 3, 2, HIGH - 4, "earth4").Column(x + 1, 3, HIGH - 4, "earth2").Rect(x - 1, 1, 4, 3, "gold5");
        // Done before the string and the flags are drawn, so that only the poles get an outline.
        bunting.Outline();
        for (var x = 2; x < SPAN; x++)
        {
            // The string hangs along half a sine wave, from 6 near the poles to 13 in the middle.
            // Each flag takes 8 columns, 0 to 6 for cloth and 7 for the gap. For the first two
            // columns the remainder is negative, and the test below leaves them bare.
            var (y, flag) = (6 + (int)Math.Round(7 * Math.Sin(x * Math.PI / SPAN)), (x - 4) % 8);
            bunting[LEFT + x, y] = "earth1";
            // The lengths run 2, 4, 6, 8, 6, 4, 2, which makes a pennant, with its last three
            // columns a shade darker. Seed shifts the row of cloths: 0 begins with Blood, 1 with
            // Gold.
            if (flag is >= 0 and < 7 && x < SPAN - 4)
                bunting.Column(LEFT + x, y + 1, 8 - 2 * Math.Abs(flag - 3), new(cloths[((x - 4) / 8 + seed) % cloths.Length], flag < 4 ? 4 : 3));
        }
        return new(bunting.ShadeOval(LEFT + 3, HIGH - 1, 5, 2).ShadeOval(LEFT + SPAN + 3, HIGH - 1, 5, 2)) { Plan = ["#....#"], Foot = (0, HIGH + 2) };
    }
}
