/*
 * Draws the things found on the bed of the mere. All lists them by name, each with a function that
 * takes a seed: the wreck, nib, post and slot ignore it, while bottle, arch and crystal vary with
 * it. MoonInTheInk and InTheMud are not on the list and are asked for directly. The larger
 * drawings are built from back to front, so the order of their layers matters.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What has lain at the bottom of a lake of ink.</summary>
internal static class MereThings
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("wreck of the mail boat", _ => Wreck()),
        Stock.As("sunken nib", _ => Nib()),
        Stock.As("ink bottle", Bottle),
        Stock.As("broken arch", Arch),
        Stock.As("lantern post", _ => Post()),
        Stock.As("great letter slot", _ => Slot()),
        Stock.As("violet crystal", Crystal),
    ];

    private static readonly Handwriting _hand = new(1.7, 2.8);

    /// <summary>
    /// A moon broken by ripples: rows shift by -2, 2 and 0 pixels in turn, and one row in four is
    /// left out.
    /// </summary>
    public static Thing MoonInTheInk => Thing.Lying(new Canvas(28, 20).Map((x, y, _) =>
        double.Hypot((x - 14 + (y * 5 % 3 - 1) * 2) / 11.0, (y - 10) / 8.0) is var away and < 1 && y % 4 != 3 ? away < 0.7 ? "bone6" : "night5" : Ink.None));

    /// <summary>A word that sank, and left its shape.</summary>
    public static Thing InTheMud(string word)
    {
        var written = _hand.Write(word, "night1");
        var groove = new Canvas(written.Width + 2, written.Height + 2).Draw(written, 1, 1);
        // Map overwrites groove as it goes, and the rules below look at neighbouring pixels, so
        // they need an untouched copy.
        var plain = groove.Copy();
        // Light falls from the upper left: the rim below and to the right of a letter is bright,
        // and the top and left edges inside it are darkest. Where the noise is low, mud has filled
        // the letter. The word's length seeds the noise, so words of equal length share their
        // patches.
        return Thing.Lying(groove.Map((x, y, _) =>
            plain.Has(x, y) ? Noise.Rough(x / 9.0, y / 6.0, word.Length) < 0.42 ? "bone3" : plain.Has(x, y - 1) && plain.Has(x - 1, y) ? "bone2" : "bone1"
            : plain.Has(x, y - 1) || plain.Has(x - 1, y) ? "bone6"
            : plain.Has(x, y + 1) ? "bone2" : Ink.None));
    }

    /// <summary>She lies on her keel with her bow in the air, and the post has run out of her side.</summary>
    private static Thing Wreck()
    {
        const int FOOT = 92;
        var wreck = new Canvas(136, FOOT + 10);
        for (var thick = 0; thick < 4; thick++)
            wreck.Line(62 + thick, 58, 80 + thick, 3, new(Material.Earth, 4 - thick / 2 * 2));
        // Laid over the mast. The folds recolour only bone5 pixels, which leaves the mast as it is
        // where the sail is torn.
        wreck.Area("56,12! 102,24! 97,40! 91,34! 86,46! 78,36! 70,42! 66,31! 52,36!", "bone5")
            .Map((x, y, ink) => ink == "bone5" ? (x + y / 3) % 9 < 2 ? "bone4" : (x + y / 3) % 9 == 4 ? "bone6" : ink : ink)
            .Draw(Signs.Horn.Cut(3, 4, 7, 6), 72, 22)
            .Line(52, 10, 106, 24, "earth3").Line(52, 11, 106, 25, "earth1").Line(80, 5, 8, 30, "bone2");
        // The far side of the hull comes first, and the near planking then covers its lower part.
        wreck.Area(Shape.Curve("4,30! 34,38 80,50 122,66! 112,72! 72,64 30,50"), (x, y) => (y - x / 3) % 4 == 0 ? "earth2" : "earth4");
        wreck.Area(Shape.Curve("3,31! 30,48 72,61 124,68! 122,92! 44,92! 20,72"), Plank);
        wreck.Area("70,74! 78,69! 84,73! 95,71! 99,82! 96,92! 68,92! 72,83!", "night0");
        foreach (var rib in (ReadOnlySpan<int>)[77, 85, 93])
            wreck.Rect(rib, 73, 2, 19, "earth3").Column(rib, 73, 19, "earth4");
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(34, 60), (52, 66), (110, 78)])
            wreck.Oval(x, y, 3.6, 3.6, "gold4").Oval(x, y, 2, 2, "night0");
        var dice = new Dice(4);
        for (var letter = 0; letter < 16; letter++)
            wreck.Draw(Stamp.Draw("a=bone6 b=bone4 r=blood4", "aaaaaa\nabraba\nbbbbbb"), dice.Roll(66, 96), dice.Roll(86, 95));
        return new(wreck.Outline().ShadeOval(84, FOOT, 50, 7)) { Plan = [".#######", ".#######"], Foot = (0, FOOT + 4) };

        static Ink Plank(int x, int y)
        {
            // Depth below the curved top edge of the hull. The edge is at 31 for x = 3 and at 53
            // for x = 43, so there y = 63 gives 10, a multiple of 5 and therefore a dark seam. Max
            // keeps the root from a negative number left of 3.
            var down = y - (31 + 44 * Math.Sqrt(Math.Max(0, x - 3) / 160.0));
            return y > FOOT - 7 + Noise.At(x / 4.0, 0, 2) * 6 ? "moss2"
                : down is > 3 and < 8 ? "blood3"
                : new Ink(Material.Leather, (int)down % 5 == 0 ? 1 : (down < 20 ? 4 : 3) - (Noise.Hash(x / 11, (int)down / 5) < 0.25 ? 1 : 0));
        }
    }

    /// <summary>Of the pen that the mere is called after.</summary>
    private static Thing Nib()
    {
        const int MIDDLE = 24, FOOT = 84;
        // Bands of gold by column make the nib look rounded. Below row 72, along a ragged edge,
        // teal takes over.
        var nib = new Canvas(64, FOOT + 8).Area(Shape.Curve("24,1! 29,20 38,36 44,46! 38,58 37,84! 11,84! 10,58 4,46! 10,36 19,20"), (x, y) =>
            y > FOOT - 12 + Noise.At(x / 3.0, 0, 1) * 9 ? new(Material.Teal, x < MIDDLE ? 3 : 2)
            : new Ink(Material.Gold, x < 12 ? 5 : x < 17 ? 6 : x < MIDDLE ? 5 : x < 33 ? 4 : 3));
        nib.Column(MIDDLE, 5, 38, "gold1").Oval(MIDDLE + 0.5, 45, 3.6, 4.4, "night0");
        foreach (var y in (ReadOnlySpan<int>)[60, 65])
            nib.Line(12, y, MIDDLE, y + 3, "gold3").Line(MIDDLE, y + 3, 36, y, "gold2");
        return new(nib.Outline().ShadeOval(MIDDLE + 9, FOOT, 24, 5)) { Plan = ["##"], Foot = (MIDDLE - 16, FOOT + 3) };
    }

    private static Thing Bottle(int seed)
    {
        var glass = seed % 3 == 0 ? Material.Teal : seed % 3 == 1 ? Material.Water : Material.Violet;
        var bottle = new Canvas(28, 30)
            .Area(Shape.Curve("9,5! 15,5! 15,9! 21,12 21,25! 3,25! 3,12 9,9!"), (x, _) => new(glass, x is 5 or 6 ? 6 : x < 15 ? 4 : 3))
            .Rect(8, 3, 8, 2, new(glass, 5)).Rect(8, 15, 10, 7, "bone6").Row(10, 17, 6, "bone3").Row(10, 19, 4, "bone3");
        return Thing.Standing(bottle.Outline().ShadeOval(15, 25, 12, 3));
    }

    /// <summary>Of the bridge that went to Head Office.</summary>
    private static Thing Arch(int seed)
    {
        const int FOOT = 52;
        var arch = new Canvas(64, FOOT + 8).Map(1, 1, 48, FOOT, (x, y, _) =>
        {
            // The broken top goes down in steps of 5, the height of a course, so whole stones are
            // missing. With seed 0, x = 40 gives 10 / 4 = 2 steps and a top of 16; a larger seed
            // leaves more of the right side standing.
            int top = 6 + (x < 14 ? (14 - x) / 5 * 5 : x > 30 + seed ? (x - 30 - seed) / 4 * 5 : 0), course = y / 5;
            // Above row 36 this is the distance to a centre, which makes the round of the arch.
            // Below it the vertical part is 0, which makes the sides straight.
            var opening = double.Hypot(x - 24.5, Math.Min(0, y - 36));
            return y < top || opening < 11 ? Ink.None
                : y < top + 3 ? y == top ? "moss4" : "stone6"
                : opening < 15 && y < 37 ? (int)(Math.Atan2(y - 36, x - 24.5) * 14) % 4 == 0 ? "stone3" : "stone5"
                : y % 5 == 0 || (x + course * 5) % 10 == 0 ? "stone2"
                : new Ink(y > 40 + Noise.At(x / 3.0, 0, seed) * 8 ? Material.Night : Material.Stone,
                    Noise.Hash((x + course * 5) / 10, course, seed) < 0.3 ? 3 : 4);
        });
        return new(arch.Outline().ShadeOval(32, FOOT, 28, 4)) { Plan = ["#o#"], Foot = (1, FOOT + 4) };
    }

    /// <summary>Its hook waits for a lantern.</summary>
    private static Thing Post() => new(new Canvas(20, 34)
        .Rect(2, 2, 3, 28, "earth3").Column(2, 2, 28, "earth5").Rect(2, 3, 9, 2, "earth4").Column(8, 5, 3, "stone4").Rect(1, 19, 5, 4, "bone6")
        .Outline().ShadeOval(7, 30, 7, 2)) { Plan = ["#"], Foot = (0, 33) };

    /// <summary>Brass, as long as a cart, and let into the rock.</summary>
    private static Thing Slot() => Thing.Lying(new Canvas(64, 32)
        .Rect(1, 3, 62, 26, "gold4").Frame(1, 3, 62, 26, "gold5").Row(1, 28, 62, "gold2").Column(62, 3, 26, "gold3")
        .Rect(7, 9, 50, 14, "gold1").Rect(8, 11, 48, 11, "bone6").Row(8, 11, 48, "bone4").Row(7, 23, 50, "gold6")
        .Rect(3, 5, 2, 2, "gold2").Rect(58, 5, 2, 2, "gold2").Rect(3, 24, 2, 2, "gold2").Rect(58, 24, 2, 2, "gold2").Outline()) with { Shines = true };

    /// <summary>Ink that has stood for too long.</summary>
    private static Thing Crystal(int seed)
    {
        var (cluster, dice) = (new Canvas(30, 34), new Dice(seed + 2));
        // The tall one comes first, so that the two beside it stand in front, and each is outlined
        // on its own canvas to keep its edge where they overlap. The side ones lean outwards by 3:
        // with x = 8 and a height of 14, the foot is at 8,30 and the tip at 5,16, and the line
        // between the light and dark faces joins the two.
        foreach (var (x, high) in (ReadOnlySpan<(int, int)>)[(14, dice.Roll(22, 28)), (8, dice.Roll(12, 18)), (20, dice.Roll(9, 15))])
            cluster.Draw(new Canvas(30, 34).Area(
                Shape.Curve($"{x + (x - 14) / 2},{30 - high}! {x + 4 + (x - 14) / 2},{35 - high}! {x + 3},30! {x - 3},30! {x - 4 + (x - 14) / 2},{35 - high}!"),
                (i, j) => new(Material.Violet, i < x + (x - 14) * (30 - j) / (2 * high) ? j < 37 - high ? 6 : 5 : 3)).Outline(), 0, 0);
        return Thing.Standing(cluster.ShadeOval(17, 30, 11, 3), shines: true);
    }
}
