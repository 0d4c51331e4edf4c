/*
 * Draws Ardel's own furniture in code, from paper piles to weather instruments, and the scarf as a
 * ground. All ties the names that the maps use in Put to functions which take a seed and return a
 * Thing; where the seed is ignored, each copy looks the same. Yarn is called directly, because it
 * needs a path and not a seed. Face and OnADial are shared by the clock and the barometer.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What only Castle Ardel has: forms, what debtors do with their time, and instruments for weather that never comes.</summary>
internal static class ArdelThings
{
    /// <summary>
    /// The seed also sets size in places: a stack of forms is asked for at height 12 with seed 0
    /// and at 16 with seed 2.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("stack of forms", seed => Forms(1, 12 + seed * 2, seed)),
        Stock.As("heap of forms", seed => Forms(2, 24, seed)),
        Stock.As("mountain of forms", seed => Forms(4, 56, seed)),
        Stock.As("hall clock's face", _ => Thing.Hanging(Face(15, Material.Gold).Outline(), 16)),
        Stock.As("number seven", _ => Thing.Hanging(Seven, 14)),
        Stock.As("cell doorway", _ => CellDoorway()),
        Stock.As("barometer", _ => Thing.Hanging(Barometer(), 10)),
        Stock.As("tally marks", Tallies),
        Stock.As("weather chart", _ => Chart()),
        Stock.As("plank bed", _ => PlankBed()),
        Stock.As("sewer grate", _ => Grate()),
        Stock.As("heap of gold", seed => Gold(seed)),
        Stock.As("rain gauge", Gauge),
        Stock.As("telescope", _ => Telescope()),
        Stock.As("model of the sky", _ => Orrery()),
    ];

    /// <summary>The end of the ball that rolled away with the key. It is put on the map's corner, and runs through these places.</summary>
    public static Thing Yarn(string places)
    {
        // Tiles become pixels counted from the map's corner, so the path must not go below zero.
        // An empty path makes Max throw; a single point gives a canvas with no line on it.
        var points = Places.All(places).Select(place => (X: (int)(place.X * Landscape.TILE), Y: (int)(place.Y * Landscape.TILE))).ToArray();
        // The extra row in the height is for the dark line, which runs one pixel below the light
        // one.
        var yarn = new Canvas(points.Max(point => point.X) + 1, points.Max(point => point.Y) + 2);
        // The whole dark line is drawn before the light one. Done piece by piece, the shadow of a
        // later piece would cut across the thread where it crosses itself.
        foreach (var (down, ink) in (ReadOnlySpan<(int, Ink)>)[(1, "violet2"), (0, "violet5")])
            foreach (var (from, to) in points.Zip(points[1..]))
                yarn.Line(from.X, from.Y + down, to.X, to.Y + down, ink);
        return Thing.Lying(yarn) with { Shines = true };
    }

    /// <summary>
    /// The numeral is 7 by 9 pixels, so 5,5 centres it on a plate of 17 by 19.
    /// </summary>
    private static Canvas Seven => new Canvas(17, 19).Rect(1, 1, 15, 17, "gold4").Row(1, 1, 15, "gold6").Rect(2, 2, 13, 15, "leaf1")
        .Draw(Stamp.Draw("a=bone6", "aaaaaaa\naaaaaaa\n.....aa\n....aa.\n....aa.\n...aa..\n...aa..\n..aa...\n..aa..."), 5, 5).Outline();

    /// <summary>Its door is a prop, so that it can open.</summary>
    private static Thing CellDoorway() =>
        new(new Canvas(Landscape.TILE + 4, 38).Rect(0, 0, 20, 4, "stone3").Row(0, 0, 20, "stone5").Rect(0, 4, 2, 32, "stone4").Rect(18, 4, 2, 32, "stone2"))
        {
            Plan = ["."],
            Foot = (2, 38),
        };

    /// <summary>Piles of paper, highest in the middle, none of them straight.</summary>
    private static Thing Forms(int tiles, int high, int seed)
    {
        const int SHEET = 12;
        var forms = new Canvas(tiles * Landscape.TILE + 5, high + 16);
        // One tile gives one pile, two give three and four give six.
        var piles = Math.Max(1, tiles * 3 / 2);
        // False sorts before true, so the odd piles are drawn first and the even ones in front of
        // them: 1, 3, 5, 0, 2, 4.
        foreach (var i in Enumerable.Range(0, piles).OrderBy(i => i % 2 == 0))
        {
            var pile = new Canvas(forms.Width, forms.Height);
            // Spreads the piles evenly from left to right; the Max avoids a division by zero when
            // there is only one. Odd piles stand three pixels higher up, and so farther back.
            int x = 2 + i * (tiles * Landscape.TILE - SHEET - 4) / Math.Max(1, piles - 1), y = forms.Height - 4 - i % 2 * 3;
            // The sine makes the middle highest, and the front piles get 0.7 of it so that they
            // don't hide those behind. In a mountain of height 56, pile 2 rises 38 pixels and pile
            // 3 rises 54.
            var top = y - (int)(high * Math.Sin(Math.PI * (i + 0.7) / (piles + 0.4)) * (i % 2 == 0 ? 0.7 : 1));
            for (; y > top; y--)
            {
                // The cast cuts toward zero, so most rows stay put: 0.5 gives 0, 0.95 gives 1 and
                // 0.05 gives -1. Only each third row may shift, and the clamp keeps the paper on
                // the canvas.
                x = Math.Clamp(x + (int)(Noise.Hash(i, y / 3, seed) * 2.6 - 1.3) * (y % 3 == 0 ? 1 : 0), 1, forms.Width - SHEET - 3);
                Ink edge = Noise.Hash(i, y, seed + 1) switch { < 0.06 => "blood4", < 0.12 => "sky4", _ => y % 2 == 0 ? "bone5" : "bone4" };
                pile.Row(x, y, SHEET, edge).Row(x + SHEET - 3, y, 3, edge.Step(-1));
            }
            // The loop leaves x and y at the top of the pile, wherever it has drifted, and the
            // uppermost sheet is laid there.
            pile.Rect(x, y - 5, SHEET, 6, "bone6").Row(x + 2, y - 4, 7, "stone4").Row(x + 2, y - 2, 4, "stone4").Rect(x + 8, y - 2, 2, 2, "blood4");
            // Each pile is outlined before it joins the others, which keeps a line between piles
            // that overlap.
            forms.Draw(pile.Outline(2, 1), 0, 0);
        }
        return new(forms.ShadeOval(forms.Width / 2.0, forms.Height - 4, forms.Width / 2.0, 3)) { Plan = Thing.Solid(tiles), Foot = (0, forms.Height - 1) };
    }

    /// <summary>From rain to fair, with a thermometer in its neck, so that nobody takes it for a clock.</summary>
    private static Canvas Barometer()
    {
        const int RADIUS = 10, MIDDLE = RADIUS + 1, NECK = 9, SCALE = 125, FAIR = 70;
        // Degrees count from the top, positive to the right. The rim keeps its ink beyond 6.6
        // pixels; within that, all is repainted, hour marks included. The coloured band lies from
        // 3.6 to 6.6 out, changes at -35 and 35 degrees, and is left blank past 125 on either
        // side.
        var face = Face(RADIUS, Material.Leather).Map((x, y, ink) =>
        {
            double across = x - MIDDLE, down = y - MIDDLE, away = double.Hypot(across, down), degrees = Math.Atan2(across, -down) * 180 / Math.PI;
            return away > RADIUS - 3.4 ? ink
                : away < RADIUS - 6.4 || Math.Abs(degrees) > SCALE ? "bone6"
                : degrees < -FAIR / 2.0 ? "water4" : degrees < FAIR / 2.0 ? "sky5" : "gold5";
        });
        // At 70 degrees and 6 pixels out the tip lands on 16,8, inside the gold part of the band.
        var (tipX, tipY) = OnADial(MIDDLE, FAIR, RADIUS - 4);
        // The neck is drawn before the face, which covers its lower end. All that belongs to the
        // dial is moved down by NECK.
        return new Canvas(2 * MIDDLE, 2 * MIDDLE + NECK)
            .Rect(MIDDLE - 3, 1, 6, NECK + 3, "leather5").Column(MIDDLE + 2, 1, NECK + 3, "leather3")
            .Rect(MIDDLE - 1, 3, 2, NECK - 2, "bone6").Rect(MIDDLE - 1, 6, 2, NECK - 5, "blood4")
            .Draw(face, 0, NECK)
            .Line(MIDDLE, MIDDLE + NECK, tipX, tipY + NECK, "blood3")
            .Rect(MIDDLE - 1, MIDDLE + NECK - 1, 2, 2, "night2")
            .Outline();
    }

    private static Canvas Face(int radius, Material rim)
    {
        // One pixel more than the radius, so that callers can outline the result.
        var middle = radius + 1;
        var dial = new Canvas(2 * middle, 2 * middle)
            .Oval(middle, middle, radius, radius, new(rim, 3))
            .Oval(middle - 0.6, middle - 0.6, radius - 1, radius - 1, new(rim, 5))
            .Oval(middle, middle, radius - 2.6, radius - 2.6, new(rim, 2))
            .Oval(middle, middle, radius - 3.4, radius - 3.4, "bone6");
        // Twelve marks, one for each hour. On the hall clock, with radius 15 and middle 16, the
        // first is at 16,6.
        for (var mark = 0; mark < 360; mark += 30)
        {
            var (x, y) = OnADial(middle, mark, radius - 5);
            dial[x, y] = "stone2";
        }
        return dial;
    }

    /// <summary>
    /// Zero is at the top and degrees run clockwise. The cosine is subtracted because y grows
    /// downward, and the casts drop the fraction.
    /// </summary>
    private static (int X, int Y) OnADial(int middle, int degrees, int far) =>
        ((int)(middle + Math.Sin(degrees * Math.PI / 180) * far), (int)(middle - Math.Cos(degrees * Math.PI / 180) * far));

    private static Thing Tallies(int seed)
    {
        var wall = new Canvas(30, 22);
        // Eight bundles of five in rows of three, three and two. The noise lowers a bundle by 0 or
        // 1, so the lowest stroke ends on row 19 of 22.
        for (var i = 0; i < 8; i++)
        {
            int x = i % 3 * 10, y = i / 3 * 7 + (int)(Noise.Hash(i, seed) * 2);
            wall.Column(x + 1, y, 5, "bone5")
                .Column(x + 3, y, 5, "bone5")
                .Column(x + 5, y, 5, "bone5")
                .Column(x + 7, y, 5, "bone5")
                .Line(x, y + 4, x + 8, y, "bone6");
        }
        return Thing.Hanging(wall, 12);
    }

    /// <summary>In chalk: the sun on its way down, a moon, and a cloud for afterwards.</summary>
    private static Thing Chart()
    {
        var chart = new Canvas(46, 26).Rect(1, 1, 44, 24, "earth3").Rect(2, 2, 42, 22, "teal1").Row(4, 19, 38, "bone5").Outline();
        // The sun's path falls ever faster: y is 7 at x 8, 9 at x 18 and 17 at x 28, just above
        // the line at 19.
        for (var x = 8; x < 30; x += 2)
            chart[x, 7 + (x - 8) * (x - 8) / 40] = "bone6";
        // The crescent is a full disc with a second one over it in the board's own teal1; if the
        // board changes its ink, this must too.
        chart.Oval(8, 8, 3.4, 3.4, "gold5").Oval(29, 18, 3, 2, "rust4").Oval(37, 8, 4, 4, "bone6").Oval(39, 7, 3.4, 3.4, "teal1");
        return Thing.Hanging(chart.Row(6, 21, 9, "bone4").Row(18, 21, 14, "bone4").Row(27, 6, 1, "gold6").Row(31, 11, 1, "gold6"), 8);
    }

    private static Thing PlankBed()
    {
        var bed = new Joinery(2, 12, 5, Material.Earth).Body();
        // Map paints into the bed's own picture, so its result need not be kept. The blanket takes
        // all beyond x 12, with lighter folds, and the rest is straw in tufts three pixels wide.
        bed.Picture.Map(2, bed.Top + 1, 28, 11, (x, y, _) =>
            x > 12 ? new Ink(Material.Water, x == 13 || x % 6 == 0 ? 3 : 2) : Noise.Hash(x / 3, y, 2) < 0.3 ? "gold3" : "gold4")
            .Rect(3, bed.Top + 2, 6, 8, "bone5").Column(8, bed.Top + 2, 8, "bone4");
        return bed.Stand();
    }

    private static Thing Grate()
    {
        var grate = Doors.Arch(2);
        // Only the arch's night0 darkness turns into bars, so the stonework around it stays as it
        // was.
        grate.Picture.Map((x, y, ink) => ink == (Ink)"night0" && (x % 5 == 2 || y % 9 == 5) ? "teal2" : ink);
        return grate with { Plan = [".."] };
    }

    private static Thing Gold(int seed)
    {
        // Light falls from the left: pixels before 15 go up a step and those after 22 go down one.
        // The noise adds its own step for coins three pixels wide, set off by one on alternate
        // rows, so a pixel can move by two in all.
        var gold = new Canvas(36, 26).Area("1,21! 7,13 16,3 24,12 31,21! 16,23", "gold4").Map((x, y, ink) =>
            ink.IsNone ? ink : ink.Step((x < 15 ? 1 : x > 22 ? -1 : 0) + Noise.Hash((x + y % 2) / 3, y, seed) switch { < 0.2 => -1, > 0.85 => 1, _ => 0 }));
        return Thing.Standing(gold.Outline().ShadeOval(20, 22, 15, 3), 2);
    }

    /// <summary>A funnel on a tall glass, which has filled with dust.</summary>
    private static Thing Gauge(int seed)
    {
        // Dust is measured up from the bottom of the glass at 26, so seed 3 gives 10 rows from y
        // 16. The glass is 18 high, which seed 7 fills.
        var dust = 4 + seed * 2;
        var gauge = new Canvas(18, 32).Rect(4, 8, 8, 18, "sky5").Column(5, 8, 18, "sky6").Rect(4, 26 - dust, 8, dust, "bone4").Column(11, 8, 18, "sky3")
            .Area("1,2! 15,2! 10,8! 6,8!", "rust4").Row(1, 1, 14, "rust5").Row(3, 2, 10, "rust2").Rect(2, 26, 12, 3, "leather3").Row(2, 26, 12, "leather4");
        for (var y = 11; y < 25; y += 3)
            gauge.Row(8, y, 3, "night2");
        return Thing.Standing(gauge.Outline().ShadeOval(10, 29, 7, 2));
    }

    private static Thing Telescope()
    {
        var telescope = new Canvas(46, 46);
        // The legs come first, so that the tube and the round joint cover the place where they
        // meet.
        foreach (var foot in (ReadOnlySpan<int>)[7, 19, 29])
            telescope.Line(18, 22, foot, 42, "leather4").Line(19, 22, foot + 1, 42, "leather2");
        telescope.Area("3,26! 12,19! 15,23! 5,29!", "gold3").Area("10,19! 26,8! 30,14! 14,25!", "water2").Area("24,8! 35,1! 41,10! 29,16!", "gold4")
            .Line(11, 19, 25, 9, "water4").Line(25, 8, 35, 2, "gold6").Line(35, 2, 40, 9, "sky6").Oval(19, 22, 3, 3, "gold5");
        return new(telescope.Outline().ShadeOval(21, 42, 15, 3)) { Plan = ["##"], Foot = (3, 45) };
    }

    /// <summary>Brass rings round a sun. Somebody has tied the moon to it with string.</summary>
    private static Thing Orrery()
    {
        var model = new Canvas(40, 48)
            .Rect(17, 30, 3, 10, "gold3")
            .Oval(18.5, 41, 10, 3.4, "leather2")
            .Oval(18.5, 40, 10, 2.6, "leather4")
            .Oval(18.5, 18, 5.4, 5.4, "rust4")
            .Oval(17.5, 17, 4, 4, "gold6");
        // The first test draws the upright ring, lit at the upper left. The second draws a flat,
        // tilted ring; above y 18 it fills only empty pixels, below that it covers what is there,
        // so it passes behind at the top and in front at the bottom.
        model.Map((x, y, ink) => Math.Abs(double.Hypot(x - 18, y - 17.5) - 15) < 0.9 ? x + y < 36 ? "gold5" : "gold4"
            : Math.Abs(double.Hypot((x - 18) / 15.0, (y - 18 + (x - 18) * 0.3) / 6.0) - 1) < 0.11 && (ink.IsNone || y > 18) ? "gold5" : ink);
        return Thing.Standing(model.Oval(30, 13, 3, 3, "water4").Oval(7, 24, 2.4, 2.4, "stone6").Outline().ShadeOval(22, 43, 12, 3), 2);
    }
}

/// <summary>The warder's knitting, in whatever wool there was.</summary>
internal sealed class Scarf : Ground
{
    private static readonly Material[] WOOL = [Material.Blood, Material.Gold, Material.Teal, Material.Rose, Material.Water];

    public override float Rough => 0;

    /// <summary>
    /// The wool depends on x alone, in stripes seven pixels wide, and the frame is not used, so the
    /// scarf never flickers. Its lowest pixels are dark, those above are step 4 or, where x and y
    /// are both odd, 3 for the stitches. The pixel just below the scarf darkens the old ground by
    /// two as a shadow.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
        inside.Has(x, y) ? new(WOOL[(int)(Noise.Hash(x / 7, seed) * WOOL.Length)], inside.Has(x, y + 1) ? 4 - x % 2 * (y % 2) : 2)
            : inside.Has(x, y - 1) ? old.Step(-2)
            : old);
}
