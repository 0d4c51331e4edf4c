/*
 * Paints the layers of the first rain: starry sky, clouds in three sizes, veils of rain, a
 * moonbow, and the terrace dry and wet. Pictures lists them by name with functions that paint on
 * demand. The wet terrace is built from the dry one plus reflections of the same Stars, GreatCloud
 * and Parapet, so what lies in the puddles agrees with what stands above. The row and column
 * constants tie the layers together; moving the moon, a lamp or the horizon in one painter alone
 * would break that. Bank and Mirrored are the shared tools, for clouds and for wet ground.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Title;

namespace Quillmere.Workshop.Maps;

/// <summary>The first rain as it is seen from the square, with the whole country below: pictures as wide as the widest screen, one over the other.</summary>
internal static class RainView
{
    public const string STARS = "Rain Stars", VEILS = "Rain Veils", BOW = "Rain Bow", DRY = "Rain Terrace Dry", WET = "Rain Terrace Wet";
    public const string SMALL_CLOUD = "Rain Small Cloud", DROP = "Rain Drop", SPLASH = "Rain Splash";
    /// <summary>
    /// Sizes run from 0 to CLOUDS - 1. GreatCloud names size 2 outright, so another size needs its
    /// own banks there.
    /// </summary>
    public const int WIDE = View.WIDTH, HIGH = View.HEIGHT, CLOUDS = 3;

    /// <summary>Where people stand: just above the window in which they talk.</summary>
    public const int FLOOR = 153;

    /// <summary>
    /// Rows from top to bottom: horizon, top of the parapet, first row of paving. FLOOR lies 12
    /// rows into the paving.
    /// </summary>
    private const int HORIZON = 108, WALL = 126, PAVING = 141, MOON_X = 318, MOON_Y = 44;

    /// <summary>
    /// Read by Parapet for the lanterns, by Terrace for the light on the stone and by WetTerrace
    /// for the glints.
    /// </summary>
    private static readonly int[] LAMPS = [72, 356];

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Pictures =>
    [
        (STARS, Stars), (VEILS, Veils), (BOW, Bow), (DRY, Terrace), (WET, WetTerrace), (SMALL_CLOUD, SmallCloud), (DROP, Drop), (SPLASH, Splash),
        .. Enumerable.Range(0, CLOUDS).Select(size => (Cloud(size), (Func<Canvas>)(() => GreatCloud(size)))),
    ];

    public static string Cloud(int size) => $"Rain Cloud {size}";

    /// <summary>Scripts count from the corner of the narrowest screen.</summary>
    public static int Across(int x) => x - WIDE / 2 + 160;

    /// <summary>What lies upside down in wet ground, so many rows below its edge. Ripples push it sideways and cut it up.</summary>
    public static Ink Mirrored(Canvas picture, int edge, int x, int y)
    {
        // Rows below the edge; y must not lie above it. The first row shows the one right above
        // the edge, the next the one above that.
        var down = y - edge;
        // The ripple grows from 0.4 pixels at the edge to 2.4 from 40 rows down.
        var sway = (int)Math.Round(Math.Sin(y * 1.1 + x / 40.0) * Math.Min(2.4, 0.4 + down / 20.0));
        // Holes become more frequent with depth: the noise must pass 0.86 at the edge but 0.76 at
        // 26 rows. The column and the upper row are held inside the picture.
        return Noise.At(x / 11.0, y, 5) > 0.86 - down / 260.0 ? Ink.None : picture[Math.Clamp(x + sway, 0, WIDE - 1), Math.Max(0, edge - 1 - down)];
    }

    /// <summary>Billows in rows, moonlit from above and ever darker towards a level base, which frays.</summary>
    /// <param name="shade">Of its top row.</param>
    public static void Bank(Canvas sky, int left, int wide, int floor, int high, int shade, int seed)
    {
        const int ROW = 15;
        // This canvas ends at the floor, which cuts the lowest billows off flat. Painted straight
        // onto the sky they would bulge below the base.
        var (dice, bank) = (new Dice(seed), new Canvas(WIDE, floor));
        var rows = Math.Max(1, high / ROW);
        for (var row = 0; row < rows; row++)
        {
            // Half the width of this row. The power below 1 makes the heap broaden quickly: of
            // four rows the top one has about 0.38 of the full width, the last one all of it.
            var (half, billows) = (wide / 2.0 * Math.Pow((row + 1.0) / rows, 0.7), new List<Ball>());
            // The step follows the billow just added, by 1 to 1.6 of its radius. Ovals are 1.35
            // radii wide to each side, so neighbours overlap.
            for (var x = 10 - half; x < half - 6; x += billows[^1].R * dice.Between(1, 1.6))
            {
                // Billows shrink from 1.1 times the rolled size in the middle to less than half of
                // it at the ends.
                var size = dice.Between(9, 19) * (1.1 - 0.65 * Math.Pow(x / half, 2));
                // The last row sits on the floor and earlier ones 15 higher each, but less so
                // towards the ends, which rounds the heap.
                billows.Add(new(left + wide / 2 + x, floor - (rows - 1 - row) * ROW * (1 - 0.4 * Math.Pow(x / half, 2)) - dice.Between(0, 4), size));
            }
            // Whole division: with four rows, nothing is taken off the upper two and 1 off the
            // lower two.
            var body = shade - (2 * row + 1) / rows;
            // First the row's billows one shade lighter, then the same ones 3.5 lower in the body
            // shade. What remains uncovered is a lit upper rim, and since the passes are not
            // mixed, no rim shows inside the row.
            foreach (var (sunk, lighter) in (ReadOnlySpan<(double, int)>)[(0, 1), (3.5, 0)])
                foreach (var billow in billows)
                    bank.Oval(billow.X - sunk / 2, billow.Y + sunk, billow.R * 1.35, billow.R, new(Material.Night, body + lighter));
        }
        sky.Draw(bank, 0, 0);
        // Loose strokes around the base, painted on the sky itself because they may lie below the
        // floor.
        for (var stroke = 0; stroke < wide / 12; stroke++)
            sky.Row(left + dice.Roll(0, wide - 30), floor + dice.Roll(-3, 2), dice.Roll(14, 44), new(Material.Night, Math.Max(1, shade - dice.Roll(1, 2))));
    }

    private static Canvas Stars()
    {
        var sky = Sky.Paint(WIDE, HIGH, HORIZON + 6, [(0, "water3"), (16, "water2"), (42, "water1"), (92, "water0")], 190);
        // Two rings of glow, the disc and three spots on it.
        return sky.Oval(MOON_X, MOON_Y, 19, 19, "water2").Oval(MOON_X, MOON_Y, 15, 15, "water3").Oval(MOON_X, MOON_Y, 12, 12, "bone6")
            .Oval(MOON_X + 4, MOON_Y + 3, 3, 2.5, "bone5").Oval(MOON_X - 3, MOON_Y - 4, 2, 2, "bone5").Oval(MOON_X - 2, MOON_Y + 6, 1.5, 1.5, "bone5");
    }

    /// <summary>A hundred years in a jar have left it creased. It unfolds over the whole sky, all but the moon.</summary>
    private static Canvas GreatCloud(int size)
    {
        var sky = new Canvas(WIDE, HIGH);
        // The farthest banks go first and the first cloud near the end, so each size keeps the
        // smaller one's heart and grows around it.
        if (size == 2)
        {
            Bank(sky, -120, 400, 40, 60, 2, 1);
            Bank(sky, 40, 500, 22, 30, 2, 2);
            Bank(sky, 334, 190, 68, 60, 3, 3);
            Bank(sky, -90, 230, 66, 45, 3, 4);
        }
        if (size >= 1)
            Bank(sky, 84, 218, 60, 45, 4, 5);
        // Alone it is shade 4; once bigger banks lie behind it, it takes 3 to stand out from them.
        Bank(sky, 140, 108, 64, 30, size == 0 ? 4 : 3, 6);
        if (size == 2)
            Bank(sky, 270, 100, 64, 15, 4, 7);
        // The edge test needs the clouds as they were, because Map changes the sky while it runs.
        var plain = sky.Copy();
        return sky.Map((x, y, ink) =>
        {
            var far = double.Hypot(x - MOON_X, y - MOON_Y);
            // Looks two pixels towards the moon. If nothing is there, this pixel lies on an edge
            // that faces the light.
            var isLining = !plain.Has(x + (int)Math.Round((MOON_X - x) / far * 2), y + (int)Math.Round((MOON_Y - y) / far * 2));
            // The lining stops 56 pixels from the moon and more than 12 rows above its middle, and
            // is brighter within 36.
            return ink.IsNone || !isLining || far > 56 || y < MOON_Y - 12 ? ink : far < 36 ? "night5" : "night4";
        });
    }

    /// <summary>It hangs from the cloud down to the hills, slanting as the drops do.</summary>
    private static Canvas Veils() => new Canvas(WIDE, HIGH).Map(0, 56, WIDE, WALL - 56, (x, y, _) =>
    {
        // Equal values run one column left for every four rows down, which gives the slant.
        var slant = x + y / 4;
        // Broad curtains, about 34 columns to a swell, plus fine streaks one column wide.
        var thick = Noise.At(slant / 34.0, 0, 9) * 0.75 + Noise.At(slant, y / 22.0, 3) * 0.4;
        return ((Ink)"night4").WithAlpha(thick > 0.78 ? 120 : thick > 0.62 ? 76 : thick > 0.46 ? 36 : 0);
    });

    /// <summary>The moon's own rainbow, pale, and paler towards its feet.</summary>
    private static Canvas Bow()
    {
        Ink[] bands = ["violet5", "water5", "leaf5", "gold6", "blood5"];
        // Five bands of 3 pixels between radius 152 and 167, violet innermost. From row 60 down
        // the alpha falls by 18 every 8 rows: at row 100 it is 190 - 90 = 100.
        return new Canvas(WIDE, HIGH).Map((x, y, _) => (double.Hypot(x - 206, y - 192) - 152) / 3 is >= 0 and < 5 and var band
            ? bands[(int)band].WithAlpha(190 - Math.Max(0, y - 60) / 8 * 18)
            : Ink.None);
    }

    private static Canvas Terrace()
    {
        var view = Country().Draw(Parapet(), 0, 0);
        // The paving covers whatever the country and the parapet left below row 141.
        return view.Map(0, PAVING, WIDE, HIGH - PAVING, (x, y, _) =>
        {
            // Distance to the nearer lamp with columns counting less, so the pools are 3.4 times
            // as wide as high. The chequer of 0 and 2 roughens their rings.
            var light = LAMPS.Min(lamp => double.Hypot((x - lamp) / 3.4, y - PAVING - 8)) + (x + y) % 2 * 2;
            Ink stone = light < 8 ? "earth4" : light < 14 ? "bone3" : light < 22 ? "stone2" : y + (x + y) % 2 * 4 > 204 ? "night1" : "night2";
            return IsJoint(x, y) || y < PAVING + 2 ? stone.Step(-1) : stone;
        });
    }

    private static Canvas WetTerrace()
    {
        // The parapet is painted once more by itself, since its reflection needs the empty places
        // that the finished view has filled with country.
        var (view, parapet) = (Terrace(), Parapet());
        var sky = Stars().Draw(GreatCloud(CLOUDS - 1), 0, 0);
        view.Map(0, PAVING, WIDE, HIGH - PAVING, (x, y, _) =>
        {
            // Noise stretched along the row and new in each row, which breaks reflections into
            // short level glints.
            var glitter = Noise.At(x / 7.0, y, 8);
            // Cases run from brightest to dimmest and the first one wins. A lamp's glint is 9 wide
            // at the wall, widens with each 7 rows, and is gold at heart with rust at its border.
            if (LAMPS.Min(lamp => Math.Abs(x - lamp)) / (9 + (y - PAVING) / 7.0) is var lamp && lamp < glitter * 1.3 - 0.15)
                return lamp < glitter - 0.45 ? "gold6" : lamp < glitter - 0.2 ? "gold5" : "rust4";
            // The moon's path is narrower and appears where the glitter passes one half.
            if (Math.Abs(x - MOON_X) / (5 + (y - PAVING) / 5.0) < glitter * 2 - 1)
                return "sky6";
            if (IsJoint(x, y))
                return glitter > 0.6 ? "water3" : "water0";
            // Ink that is not solid, such as the glow round a lantern, falls through to the sky.
            if (Mirrored(parapet, PAVING, x, y) is { IsSolid: true } thing)
                return thing.Step(-1);
            // Sky rows are read upwards from the horizon: paving row 161 shows row 108 - 20 = 88.
            var above = sky[x + (int)(Math.Sin(y * 1.1) * 3), Math.Max(0, HORIZON - (y - PAVING))];
            // Clouds stay Night but darker, and shade 1 or 2; the rest of the sky comes down to
            // two water shades.
            return above.Material == Material.Night ? new Ink(Material.Night, Math.Clamp(above.Shade - 1, 1, 2)) : above.Shade > 2 ? "water2" : "water1";
        });
        // Along the top of the wall, night4 marks the bare rail, so the lamp pillars are left as
        // they are.
        return view.Map(0, WALL, WIDE, 1, (x, y, ink) => ink == "night4" && Noise.At(x / 6.0, y, 2) > 0.4 ? "sky6" : ink);
    }

    private static bool IsJoint(int x, int y)
    {
        // A pixel is a joint if the flag to its right or below it is another one, which makes
        // joints one pixel wide.
        return Flag(x, y) != Flag(x + 1, y) || Flag(x, y) != Flag(x, y + 1);

        static (int, int) Flag(int x, int y)
        {
            // Must be above 0 for the logarithm. The callers start at PAVING, which gives 33.
            double near = y - HORIZON;
            // Courses grow towards the viewer, each about 15 percent deeper than the last: one
            // starts near 35.6 rows below the horizon, the next near 41.0.
            var row = (int)(7 * Math.Log(near));
            // A flag is near / 1.5 wide, 22 pixels at the wall, and odd courses shift by half a
            // flag. Floor is needed since columns left of the middle are negative; a cast would
            // round both sides to 0 and make one flag twice as wide.
            return (row, (int)Math.Floor((x - WIDE / 2) / near * 1.5 + row % 2 * 0.5));
        }
    }

    /// <summary>Hills behind hills, the Quill on the farthest, and a few windows of everybody who is going to get wet.</summary>
    private static Canvas Country()
    {
        // The seed is fixed because the dry and the wet terrace both paint this country, and their
        // windows must agree.
        var (land, dice) = (new Canvas(WIDE, HIGH), new Dice(14));
        // Painted before the hills, which then cover its foot.
        land.Area("247,106! 246,92 248,84 253,79! 253,88 250,96 250,106!", "water1");
        (int Foot, int High, double Wide, Ink Ink)[] ranges = [(HORIZON + 2, 16, 52, "water2"), (120, 14, 40, "water1"), (132, 14, 30, "water0")];
        // From the farthest range to the nearest, each over the last. The foot also serves as the
        // seed, so the ridges differ.
        foreach (var (foot, high, wide, ink) in ranges)
            land.Map(0, 0, WIDE, PAVING, (x, y, old) => y > foot - Noise.Rough(x / wide, 0, foot) * high ? ink : old);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(30, 117), (98, 119), (190, 116), (246, 120), (300, 116), (392, 118)])
            for (var window = 0; window < 7; window++)
                land[x + dice.Roll(-9, 9), y + dice.Roll(-2, 2)] = dice.Pick<Ink>("gold5", "gold6", "rust4");
        return land;
    }

    private static Canvas Parapet()
    {
        var wall = new Canvas(WIDE, HIGH);
        // The palms go first, so the wall hides the lower part of their trunks.
        Palm(wall, 30, 18, 62);
        Palm(wall, 396, 410, 70);
        // A baluster every 9 columns; the rails painted next cover both its ends.
        for (var x = 2; x < WIDE; x += 9)
            wall.Rect(x + 1, WALL, 2, 12, "night2").Oval(x + 2, WALL + 8.5, 2.6, 3, "night2").Column(x + 3, WALL + 7, 3, "night3");
        wall.Rect(0, WALL, WIDE, 3, "night2").Row(0, WALL, WIDE, "night4").Rect(0, PAVING - 3, WIDE, 3, "night2").Row(0, PAVING - 3, WIDE, "night3");
        foreach (var x in LAMPS)
        {
            wall.Rect(x - 6, WALL - 3, 13, PAVING - WALL + 3, "bone3").Rect(x + 4, WALL - 3, 3, PAVING - WALL + 3, "night2")
                .Rect(x - 8, WALL - 5, 17, 3, "earth5")
                .Rect(x - 1, 92, 3, WALL - 97, "night0").Column(x, 93, 16, "gold3").Rect(x - 3, WALL - 8, 7, 3, "night0")
                .Oval(x + 0.5, 84, 8, 9, "rust4").Oval(x + 0.5, 84, 6.6, 8, "gold5").Oval(x + 0.5, 84, 4, 6.4, "gold6")
                .Rect(x - 4, 74, 9, 2, "night0").Rect(x - 1, 71, 3, 3, "night0").Rect(x - 3, 92, 7, 2, "night0");
            // The glow fills empty pixels alone, so lantern and pole stay crisp. It fades in steps
            // of four pixels: 2 from the middle the alpha is 20 / 4 * 26 = 130, at 10 it is 78.
            wall.Map(x - 22, 62, 45, 45, (i, j, ink) => ink.IsNone ? ((Ink)"gold5").WithAlpha((int)(22 - double.Hypot(i - x, j - 84)) / 4 * 26) : ink);
        }
        return wall;
    }

    private static void Palm(Canvas view, int foot, int x, int y)
    {
        view.Area($"{foot - 4},{PAVING}! {foot - 4},{y + 40} {x - 2},{y}! {x + 2},{y}! {foot + 2},{y + 40} {foot + 4},{PAVING}!", "night0");
        // Eight fronds, each given by how far it reaches sideways and how strongly it rises,
        // traced in 51 points.
        foreach (var (reach, rise) in (ReadOnlySpan<(int, int)>)[(-40, 8), (-30, 26), (-8, 32), (16, 32), (36, 22), (44, 6), (26, -6), (-24, -8)])
            for (var step = 0; step <= 50; step++)
            {
                var along = step / 50.0;
                // The frond climbs, then bends over. Reach 36 with rise 22 is 10 rows above the
                // crown halfway and 5 at the tip; reach -40 with rise 8 ends 6 rows below it.
                int atX = x + (int)(reach * along), atY = y - (int)(rise * along * 1.6 - along * along * (14 + rise * 0.7));
                // Leaflets hang from the rib and lean to the tip, longest at the middle with 9
                // rows. Every third column has a short one, which leaves the frond feathered.
                view.Line(atX, atY, atX + Math.Sign(reach) * 2, atY + (atX % 3 == 0 ? 2 : (int)(2 + 7 * Math.Sin(along * Math.PI))), "teal0");
                view[atX, atY] = "teal2";
            }
    }

    private static Canvas SmallCloud() => Alone(new Canvas(34, 24).Draw(Jars.Cloud(32, 22, Material.Stone), 1, 1)
        .Column(13, 11, 2, "night1").Column(20, 11, 2, "night1").Row(16, 14, 2, "rose3").Row(10, 14, 2, "rose5").Row(22, 14, 2, "rose5").Outline(3, 2));

    /// <summary>
    /// The tail is two strokes, alpha 70 and then 150, so it thickens towards the bead.
    /// </summary>
    private static Canvas Drop() => Alone(new Canvas(15, 34).Oval(7.5, 26, 7.5, 8, ((Ink)"sky5").WithAlpha(60))
        .Column(7, 0, 9, ((Ink)"sky6").WithAlpha(70)).Column(7, 9, 10, ((Ink)"sky6").WithAlpha(150))
        .Area("7.5,18! 11,26 10,29.4 7.5,30.4 5,29.4 4,26", "sky5").Rect(5, 25, 2, 3, "bone6").Row(7, 29, 3, "water4"));

    private static Canvas Splash() => Alone(Stamp.Draw("a=bone6 b=sky5", """
        ..........a..........
        ...aa.....a.....aa...
        ...ab...........ba...
        .......a..b..a.......
        aa.....b..b..b.....aa
        ab..b...b...b...b..ba
        .....bb.b.a.b.bb.....
        .......bbaaabb.......
        """));

    /// <summary>
    /// Sets a small thing in the middle of a canvas as wide as the view but no taller than itself.
    /// Its middle column then matches that of the full pictures, and Across serves for both.
    /// </summary>
    public static Canvas Alone(Canvas thing) => new Canvas(WIDE, thing.Height).Draw(thing, (WIDE - thing.Width) / 2, 0);
}
