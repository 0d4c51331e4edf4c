/*
 * Paints washing-day scenery pixel by pixel and offers it as named entries, each a function from a
 * seed to a Thing. The curtains come from Cloth, which answers for one pixel at a time: Curtain
 * collects its answers on a canvas, Hangings asks it directly for a room's wall, and Line hangs
 * several Curtains from a sagging rope. The tub, the soap and the window are fixed pictures that
 * take no seed.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Curtains, and whatever it takes to wash, dry and hang them.</summary>
internal static class Laundry
{
    private const int SAG = 5, PEG = 3;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("line of curtains", seed => Line(6, seed)),
        Stock.As("long line of curtains", seed => Line(9, seed)),
        Stock.As("washtub", _ => Tub()),
        Stock.As("soap", _ => Soap()),
        Stock.As("glaring window", _ => Window()),
    ];

    private static readonly Material[] DYES =
    [
        Material.Rose, Material.Gold, Material.Teal, Material.Blood, Material.Violet, Material.Water, Material.Rust, Material.Leaf,
    ];

    /// <summary>One curtain: folds, a hem, and what somebody's grandmother thought was pretty.</summary>
    public static Canvas Curtain(int wide, int high, int seed) => new Canvas(wide, high + 2).Map((x, y, _) => Cloth(x, y, high, seed));

    /// <summary>Walls of other people's curtains, for rooms.</summary>
    public static Ink Hangings(int x, int up)
    {
        const int PAIR = 46, HIGH = 32;
        // Curtains hang in pairs 46 wide, parted at cut, which Hash puts between 17 and 28. Adding
        // PAIR first keeps place from going negative for x down to -46. At x = 50, pair is 2 and
        // place is 4, so the pixel belongs to the left curtain, with seed 4; the right one has
        // seed 5.
        int pair = (x + PAIR) / PAIR, place = (x + PAIR) % PAIR, cut = 17 + (int)(Noise.Hash(pair, 9) * 12), seed = pair * 2 + (place < cut ? 0 : 1);
        var cloth = place == cut || place == 0 || up > HIGH - 2
            ? Ink.None
            : Cloth(place < cut ? place : place - cut, HIGH - up, HIGH - 2 - (int)(Noise.Hash(seed, 5) * 4), seed);
        return cloth.IsNone ? up > HIGH - 2 ? "gold3" : "night1" : up > HIGH - 6 ? cloth.Step(-1) : cloth;
    }

    private static Ink Cloth(int x, int y, int high, int seed)
    {
        // Five and eight share no divisor, so eight seeds in a row get eight different dyes, and
        // the second colour, three places on, always differs from the first. Seed 1 gives Water
        // with Rose.
        var (dye, second) = (DYES[seed * 5 % DYES.Length], DYES[(seed * 5 + 3) % DYES.Length]);
        var fold = (x + Noise.At(seed * 9, y / 9.0, 3) * 2) / 5.5 % 1;
        // A fold below 0.5 ends on row high and the rest two rows earlier, which scallops the hem;
        // this is why Curtain adds rows to its canvas.
        if (y >= high + (fold < 0.5 ? 1 : -1))
            return Ink.None;
        var light = fold switch { < 0.2 => 1, < 0.62 => 0, < 0.85 => -1, _ => -2 };
        var cloth = (seed % 4) switch
        {
            0 => x / 5 % 2 == 0 ? dye : Material.Bone,
            1 => x % 8 == 3 && y % 9 is 3 or 4 or 5 || y % 9 == 4 && x % 8 is 2 or 4 ? Material.Gold : dye,
            2 => y % 10 < 2 ? second : dye,
            _ => dye,
        };
        // Two rows of trim above the hem. Bone and gold start one shade lighter than the other
        // dyes, and the shade stays between 2 and 6.
        return y > high - 5 && y <= high - 3 ? new(second, 5 + light) : new(cloth, (cloth is Material.Bone or Material.Gold ? 5 : 4) + light);
    }

    /// <summary>Strung from wall to wall, wet. One walks in between, and comes out smelling of soap.</summary>
    private static Thing Line(int tiles, int seed)
    {
        const int HIGH = 30;
        int wide = tiles * Landscape.TILE, number = seed * 3;
        var line = new Canvas(wide + 6, HIGH + SAG + 18);
        for (var x = 5; x < wide - 20; number++)
        {
            // The loop stops 20 short of the far end, so at least 17 pixels are left here and the
            // cap never makes a curtain narrower than that.
            var width = 17 + (int)(Noise.Hash(number, 4) * 14);
            var curtain = Curtain(Math.Min(width, wide - x - 4), HIGH - (int)(Noise.Hash(number, 5) * 7), number);
            for (var i = 0; i < curtain.Width; i++)
                for (var y = 0; y < curtain.Height; y++)
                    if (curtain.Has(i, y))
                        line[x + i, Rope(x + i) + y + 1] = curtain[i, y];
            for (var peg = x + 1; peg < x + curtain.Width; peg += Math.Max(6, curtain.Width - 4))
                line.Column(peg, Rope(peg) - 1, PEG, "earth5").Column(peg + 1, Rope(peg) - 1, PEG, "earth3");
            x += curtain.Width + 3 + (int)(Noise.Hash(number, 6) * 6);
        }
        line.Outline();
        // The rope comes after the outline and fills only empty pixels, so it gets no border and
        // stays behind the pegs.
        for (var x = 0; x < wide; x++)
            if (!line.Has(x, Rope(x)))
                line[x, Rope(x)] = "bone4";
        var hung = line.Copy();
        // Row 20 crosses every curtain, as the rope hangs no lower than row 8 and the shortest
        // cloth reaches past row 25, so the shadow keeps the gaps between them.
        line.Shade((x, y) => y >= HIGH + SAG + 2 && y < HIGH + SAG + 8 && hung.Has(x - 4, 20));
        return new(line) { Plan = [new string('#', tiles)], Foot = (0, HIGH + SAG + 6) };

        int Rope(int x) => 3 + (int)Math.Round(SAG * Math.Sin(Math.PI * x / wide));
    }

    private static Thing Tub()
    {
        var tub = new Canvas(38, 30);
        tub.Oval(17, 13, 15, 6, "earth5").Oval(17, 13, 13, 4.6, "sky5");
        // Staves go only below the front curve of the rim, less one row so that no gap opens,
        // which keeps the water uncovered.
        for (var y = 13; y < 24; y++)
            for (var x = 2; x < 32; x++)
                if (Math.Abs(x - 16.5) < 15 - (y - 13) * 0.25 && y - 13 > 6 * Math.Sqrt(Math.Max(0, 1 - Math.Pow((x - 16.5) / 15, 2))) - 1)
                    tub[x, y] = y is 17 or 18 ? "stone4" : new Ink(Material.Earth, x % 6 == 0 ? 2 : x < 12 ? 4 : 3);
        // Foam, and one bubble that got away
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, double)>)[(9, 11, 4), (14, 9, 5), (20, 10, 4.4), (25, 12, 3.4), (17, 12, 4)])
            tub.Oval(x, y, r, r * 0.8, "sky6").Oval(x + 1, y + 1, r - 1.6, r * 0.8 - 1.4, "bone6");
        return Thing.Standing(tub.Outline().Draw(Stamp.Draw("a=sky6 b=sky5", ".aa.\na..b\na..b\n.bb."), 28, 0).ShadeOval(20, 25, 16, 3), 2);
    }

    private static Thing Soap()
    {
        var soap = new Canvas(26, 20);
        foreach (var (x, y, dye) in (ReadOnlySpan<(int, int, Material)>)[(1, 9, Material.Leaf), (12, 9, Material.Rose), (6, 3, Material.Gold)])
            soap.Rect(x, y, 10, 3, new(dye, 5)).Rect(x, y + 3, 10, 4, new(dye, 4)).Column(x + 9, y + 3, 4, new(dye, 3)).Row(x + 3, y + 5, 4, new(dye, 3));
        return Thing.Standing(soap.Outline().ShadeOval(13, 17, 11, 2.4));
    }

    /// <summary>Tall, clean, and with nothing at all before it but an empty rail.</summary>
    private static Thing Window()
    {
        var window = new Canvas(42, 32).Rect(4, 4, 34, 27, "earth4").Frame(4, 4, 34, 27, "earth1").Column(5, 5, 25, "earth5");
        foreach (var (x, y, w, h) in (ReadOnlySpan<(int, int, int, int)>)[(7, 7, 13, 9), (22, 7, 13, 9), (7, 18, 13, 10), (22, 18, 13, 10)])
            window.Rect(x, y, w, h, "gold6")
                .Rect(x, y, w, 3, "bone6")
                .Line(x + 2, y + h - 2, x + 7, y + 2, "bone6")
                .Line(x + 3, y + h - 2, x + 8, y + 2, "bone6");
        window.Rect(1, 1, 40, 2, "gold4").Row(1, 1, 40, "gold5").Rect(0, 0, 3, 4, "gold5").Rect(39, 0, 3, 4, "gold4");
        for (var x = 5; x < 38; x += 7)
            window[x, 3] = window[x, 4] = "gold3";
        window.Rect(3, 29, 36, 2, "earth5").Row(3, 31, 36, "earth1");
        // Night is made from the finished day picture by recolouring gold6 and bone6, which only
        // the panes use; anything else painted in those inks would go dark as well.
        var dark = window.Copy().Map((_, _, ink) => ink == "gold6" ? "night1" : ink == "bone6" ? "night2" : ink);
        return new(window) { Plan = ["."], Foot = (5, 32), IsFlat = true, Shines = true, AtNight = dark };
    }
}
