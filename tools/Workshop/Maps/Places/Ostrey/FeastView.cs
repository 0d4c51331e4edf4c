/*
 * Draws the square on the feast evening, in layers with clear pixels where the layer behind shows
 * through. Square draws houses, tree and lanterns once, then recolours each pixel by its distance
 * to the burning lanterns, so one routine makes the dark town and the stages of the lighting.
 * Ringing and Curtains draw steps of moving pictures, while Mountains puts the slope over a sky.
 * Pictures pairs names with drawing functions, and the evening's scenes ask for pictures through
 * the same naming methods. Whole flattens town and mountains into one backdrop.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Ostrey's one evening as it is seen from the square: pictures as wide as the widest screen, one over the other.</summary>
internal static class FeastView
{
    public const string STARS = "Feast Stars", DUSK = "Feast Dusk", SLOPE = "Feast Slope", PRINT = "Feast Print";
    /// <summary>
    /// WAVES counts the steps of the lighting, but there are WAVES + 1 town pictures because wave 0
    /// is the dark town. REACH must therefore keep WAVES + 1 entries.
    /// </summary>
    public const int WIDE = RainView.WIDE, HIGH = RainView.HIGH, MIDDLE = WIDE / 2, FLOOR = RainView.FLOOR, WAVES = 5, SWINGS = 4, SHIMMERS = 2;

    /// <summary>The low lantern, from which all the others catch.</summary>
    public const int WICK_X = MIDDLE + 9, WICK_Y = 108;

    private const int STREET = 126, TREE_TOP = 4, BELFRY = 322, CAGE = 62;

    /// <summary>How far the light has run with each wave.</summary>
    private static readonly int[] REACH = [0, 14, 62, 120, 190, 400];

    /// <summary>
    /// From the brightest ring outward. The last two inks are also the unlit ground, which Ground
    /// picks by drift and depth and not by ring.
    /// </summary>
    private static readonly Ink[] LIT_SNOW = ["gold6", "earth5", "leather4", "night3", "night2", "night1"];

    private static readonly Material[] PAPERS = [Material.Gold, Material.Rust, Material.Gold, Material.Rose];

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Pictures =>
    [
        (STARS, Stars), (DUSK, Dusk), (SLOPE, Slope), (PRINT, () => RainView.Alone(Print())),
        .. Enumerable.Range(0, WAVES + 1).Select(wave => (Town(wave), (Func<Canvas>)(() => Square(REACH[wave])))),
        .. Enumerable.Range(0, SWINGS).Select(swing => (Bell(swing), (Func<Canvas>)(() => Ringing(swing)))),
        .. Enumerable.Range(0, SHIMMERS).Select(shimmer => (NorthernLights(shimmer), (Func<Canvas>)(() => Curtains(shimmer)))),
    ];

    public static string Town(int wave) => $"Feast Town {wave}";

    public static string Bell(int swing) => $"Feast Bell {swing}";

    public static string NorthernLights(int shimmer) => $"Feast Northern Lights {shimmer}";

    /// <summary>All of it, to stand behind a close-up.</summary>
    public static Canvas Whole(bool isLit)
    {
        // Reach 0 lights nothing, since a lantern burns when its distance is below the reach. The
        // last reach is the finished feast.
        var square = Square(isLit ? REACH[^1] : 0);
        // A stamp has nothing behind it for a glow to lie on.
        return Mountains(isLit).Map((x, y, far) => square[x, y].IsSolid ? square[x, y]
            : square[x, y].Alpha > 90 ? "earth3" : square[x, y].Alpha > 50 && (x + y) % 2 == 0 ? "earth2" : far);
    }

    /// <summary>
    /// The slope is clear above its peaks, so the chosen sky shows there.
    /// </summary>
    public static Canvas Mountains(bool isNight = false) => (isNight ? Stars() : Dusk()).Draw(Slope(), 0, 0);

    private static Canvas Stars()
    {
        var sky = Title.Sky.Paint(WIDE, HIGH, 170, [(0, "water2"), (44, "water1"), (108, "water0")], 330);
        // The chance of a speck falls with the distance from a slanting, wavering line. The
        // threshold starts at 0.16 on the line and is down to nothing 20.8 pixels away, because
        // 20.8 / 130 is 0.16.
        return sky.Map((x, y, ink) => Noise.Hash(x, y, 3) < 0.16 - Math.Abs(y - 120 + x * 0.3 + Noise.At(x / 30.0, y / 30.0, 2) * 24) / 130
            ? Noise.Hash(x, y, 4) < 0.14 ? "sky5" : "water2"
            : ink);
    }

    /// <summary>A left foot and a right.</summary>
    public static Canvas Print() => Stamp.Draw("a=night1 b=night2 w=bone6", """
        .aaaaa.aa..........
        abbbbbabba.........
        .wwwww.ww..........
        ..........aaaaa.aa.
        .........abbbbbabba
        ..........wwwww.ww.
        """);

    /// <summary>As it looks where no lantern reaches.</summary>
    public static Ink Unlit(Ink ink) => Light.Lantern[^1][ink] is { Shade: > 2 } cold ? cold.Step(-1) : Light.Lantern[^1][ink];

    private static Canvas Dusk() => Title.Sky.Paint(WIDE, HIGH, 110, [(0, "rose4"), (38, "rose3"), (56, "violet2"), (76, "night2"), (96, "night1")], 12);

    public static Canvas Curtains(int shimmer) => new Canvas(WIDE, HIGH).Map((x, y, _) =>
    {
        var best = Ink.None;
        // The second curtain is worked out last, so it replaces the first where both cover a
        // pixel.
        foreach (var (hem, fall, tall) in (ReadOnlySpan<(int, double, int)>)[(30, 0.03, 30), (84, -0.1, 52)])
        {
            // Height above the wavy hem, negative below it. The shimmer shifts both waves, which
            // makes the pictures differ while the hem stays roughly in place.
            var up = hem + x * fall + Math.Sin(x / 37.0 + hem + shimmer * 0.5) * 11 + Math.Sin(x / 13.0 + shimmer) * 3 - y;
            // Part is the height as a share of the curtain's own length at this column, so just 0
            // up to 1 is painted. Alpha then drops in steps of 36, from 230 at the hem to 50 at
            // the top.
            var part = up / (tall * (0.45 + Noise.At(x / 2.5, shimmer * 5, hem) * 0.5 + Noise.At(x / 40.0, shimmer, hem) * 0.4));
            if (part is >= 0 and < 1)
                best = ((Ink)(part < 0.07 ? "leaf6" : part < 0.25 ? "leaf5" : part < 0.5 ? "teal4" : part < 0.75 ? "sky3" : "violet3"))
                    .WithAlpha(230 - (int)(part * 6) * 36);
        }
        return best;
    });

    /// <summary>The mountain, with the bare place from which the snow came down.</summary>
    private static Canvas Slope() => new Canvas(WIDE, HIGH).Map(0, 0, WIDE, FLOOR, (x, y, _) =>
    {
        var firs = 108 - Noise.At(x / 50.0, 0, 7) * 22 + Math.Abs(x % 7 - 3) * 3 - Noise.Hash(x / 7, 0, 2) * 6;
        if (y > firs)
            return "water0";
        // Front to back: the first peak that covers the pixel returns its ink, so a new peak must
        // be listed before those it should hide.
        foreach (var (peak, top) in (ReadOnlySpan<(int, int)>)[(96, 30), (392, 52), (-6, 54), (278, 62)])
        {
            var below = y - top - Math.Abs(x - peak) * 0.56 + (Noise.Rough(x / 15.0, 0, peak + 9) - 0.5) * 12;
            if (below < 0)
                continue;
            // The ridge line between the light and the lee side wavers with height and leans to
            // the right further down.
            var isLee = x - peak > (Noise.At(0, y / 6.0, top) - 0.5) * 18 + (y - top) * 0.2;
            // Just the first peak has the scar. It widens and drifts right going down: at y 70 its
            // middle is x 122 and it reaches less than 17 to either side.
            var isScar = peak == 96 && y > 50 + Noise.At(x / 5.0, 0, 1) * 5 && Math.Abs(x - 112 - (y - 50) * 0.5) < 11 + (y - 50) * 0.3;
            // On the lee side y is subtracted, so the bands of rock lean the other way. In the
            // scar the threshold drops from 0.72 to 0.3, and far more rock shows.
            var isRock = Noise.At((x + (isLee ? -y : y)) / 5.0, y / 13.0, 4) > (isScar ? 0.3 : 0.72);
            return new Ink(Material.Night, isScar || isRock ? isLee || isRock ? 1 : 2 : isLee ? 2 : below < 2 ? 4 : 3);
        }
        return Ink.None;
    });

    private static Canvas Square(int reach)
    {
        var (things, lamps) = (new Canvas(WIDE, HIGH), new List<(int X, int Y, int Glow)>());
        // Later drawing covers earlier: street, trunk, strings, then the fir, and the low lantern
        // last so that the branches don't hide it. Hang and Fir are handed the list of lamps,
        // which has to be full before the burning ones are picked from it.
        Street(things);
        things.Rect(MIDDLE - 4, 96, 9, 46, "earth1").Rect(MIDDLE - 3, 96, 5, 45, "earth3").Column(MIDDLE - 2, 96, 45, "earth4");
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            foreach (var (from, to, sag) in (ReadOnlySpan<(int, int, int)>)[(20, 22, 26), (52, 66, 16)])
                PaperLanterns.Hang(things, lamps, MIDDLE, TREE_TOP + from, MIDDLE + side * MIDDLE, to, sag, apart: 19);
        things.Draw(PaperLanterns.Fir(new(WIDE, HIGH), lamps, MIDDLE, hoops: 6), 0, 0);
        PaperLanterns.Hang(things, lamps, WICK_X - 8, WICK_Y - 6, WICK_X + 8, WICK_Y - 6, sag: 1);

        // Light spreads from the low lantern, so the distance to it decides which lamps burn and
        // how far windows and walls have turned warm.
        double Away(int x, int y) => double.Hypot(x - WICK_X, y - WICK_Y);
        (int X, int Y, int Glow)[] burning = [.. lamps.Where(lamp => Away(lamp.X, lamp.Y) < reach)];
        return things.Map((x, y, ink) =>
        {
            // The nearest burning lamp, with its X + Y to choose its paper. Every other pixel
            // counts as one further off, which frays the edges of the glow. With no lamp burning
            // the distance is WIDE, too far for the tests of nearness below.
            var (near, lamp) = burning.Select(one => (double.Hypot(x - one.X, y - one.Y) + (x + y) % 2, one.X + one.Y)).DefaultIfEmpty((WIDE, 0)).Min();
            // Sky ink is what lights up, and it is tested first so that the shading below doesn't
            // darken it. Panes in the street are sky4 and sky5: once the light has come within 10
            // pixels past them they turn gold5 and gold6.
            if (ink is { IsNone: false, Material: Material.Sky } && (near < 7 || y > 84 && Away(x, y) < reach - 10))
                return ink.Shade == 5 ? "gold6" : new Ink(near < 7 ? PAPERS[lamp % PAPERS.Length] : Material.Gold, ink.Shade + 1);
            // Tried from brightest to darkest. The top rows join the brightest case once the reach
            // is above 62, that is from wave 3 on.
            if (!ink.IsNone)
                return near < 9 || y < TREE_TOP + 2 && reach > REACH[2] ? Light.Lantern[2][ink]
                    : near < 14 || y > 104 && Away(x, y) < reach * 0.6 ? Light.Lantern[3][ink]
                    : Unlit(ink);
            // Above the street an empty pixel stays clear but for a glow of alpha 96, 52 or 22.
            // Whole tells these apart by its limits of 90 and 50, so the two places must change
            // together.
            return y >= STREET ? Ground(x, y, reach) : ((Ink)"gold5").WithAlpha(near < 7 ? 96 : near < 10 ? 52 : near < 14 ? 22 : 0);
        });
    }

    /// <summary>Snow that nobody has trodden on, and the light lying on it in rings.</summary>
    private static Ink Ground(int x, int y, int reach)
    {
        var drift = Noise.At(x / 34.0, y / 4.0, 6);
        // Distances up and down are stretched, by 3.4 above y 168 and 2.5 below, so the rings lie
        // flat as ovals. Drift and the checkerboard roughen their edges.
        var far = double.Hypot(x - MIDDLE, (y - 168) * (y < 168 ? 3.4 : 2.5)) + (drift - 0.5) * 46 + (x + y) % 2 * 7;
        // Below a reach of 62 no ring is drawn at all. Above it the rings move out until the reach
        // counts as 230: then the brightest runs to a distance of 86.5, and the dark begins at
        // 218.5.
        var ring = reach < REACH[2] ? LIT_SNOW.Length : (int)Math.Max(0, (far - Math.Min(reach, 230) * 0.75 + 130) / 44);
        if (ring >= LIT_SNOW.Length - 2)
            return y + drift * 30 + (x + y) % 2 * 6 > 232 ? LIT_SNOW[^1] : drift > 0.72 ? "night3" : LIT_SNOW[^2];
        return Noise.Hash(x, y, 8) < 0.006 ? "bone6" : LIT_SNOW[ring];
    }

    /// <summary>Gables, the belfry, and the rest of the two hundred.</summary>
    private static void Street(Canvas view)
    {
        // The fixed seed gives the same crowd in each town picture, so nobody changes place when
        // one wave dissolves into the next. One more roll or pick shifts the people drawn after
        // it.
        var dice = new Dice(6);
        foreach (var (x, half, high, walls) in (ReadOnlySpan<(int, int, int, Material)>)
        [
            (14, 20, 22, Material.Earth), (60, 19, 28, Material.Leather), (122, 32, 22, Material.Rust), (176, 16, 18, Material.Earth),
            (268, 21, 20, Material.Gold), (364, 20, 24, Material.Earth), (412, 20, 19, Material.Rust),
        ])
        {
            // The first house is 22 high and 20 to each side, so its eaves are at 126 - 22 = 104
            // and its ridge at 104 - 15 = 89.
            int eaves = STREET - high, ridge = eaves - half * 3 / 4;
            view.Rect(x + half / 2, ridge - 1, 5, 14, "stone3").Rect(x + half / 2 - 1, ridge - 3, 7, 2, "stone6")
                .Area(Shape.Curve($"{x - half},{STREET}! {x - half},{eaves}! {x},{ridge}! {x + half},{eaves}! {x + half},{STREET}!"),
                    (i, _) => new(walls, i % 4 == 0 ? 2 : 3));
            foreach (var (lift, ink) in (ReadOnlySpan<(int, string)>)[(0, "earth1"), (2, "stone5"), (4, "stone6")])
                view.Area($"{x - half - 5},{eaves + 5 - lift}! {x - half - 4},{eaves + 1 - lift}! {x},{ridge - 2 - lift}! {x + half + 4},{eaves + 1 - lift}! "
                    + $"{x + half + 5},{eaves + 5 - lift}! {x},{ridge + 2 - lift}!", ink);
            // One window every 12 pixels, stopping while a frame still fits in the wall: the house
            // at 60 gets them at 46, 58 and 70.
            for (var at = x - half + 5; at < x + half - 8; at += 12)
                Window(at, eaves + 5);
            Window(x - 3, eaves - 7);
        }
        // The cage is left without its bell, which Ringing hangs from the same point, CAGE - 9.
        // The stonework starts at a fixed 96, where the boards under the cage end, so moving CAGE
        // alone pulls the two apart.
        view.Rect(BELFRY - 12, 96, 24, STREET - 96, "stone4").Rect(BELFRY + 6, 96, 6, STREET - 96, "stone3").Rect(BELFRY - 10, CAGE + 12, 20, 22, "earth3")
            .Line(BELFRY - 9, 95, BELFRY + 8, CAGE + 14, "earth1").Line(BELFRY + 8, 95, BELFRY - 9, CAGE + 14, "earth1")
            .Rect(BELFRY - 11, CAGE - 12, 2, 46, "earth2").Rect(BELFRY + 9, CAGE - 12, 2, 46, "earth2").Rect(BELFRY - 13, CAGE + 11, 26, 2, "stone6")
            .Area($"{BELFRY},{CAGE - 34}! {BELFRY + 16},{CAGE - 9}! {BELFRY - 16},{CAGE - 9}!", "blood2")
            .Area($"{BELFRY},{CAGE - 35}! {BELFRY + 14},{CAGE - 12}! {BELFRY - 14},{CAGE - 12}!", "stone5")
            .Area($"{BELFRY},{CAGE - 35}! {BELFRY + 1},{CAGE - 12}! {BELFRY - 14},{CAGE - 12}!", "stone6").Column(BELFRY, CAGE - 9, 20, "gold4");
        // The far row goes first, so the near one stands in front of it.
        foreach (var foot in (ReadOnlySpan<int>)[STREET + 3, STREET + 7])
            for (var x = dice.Roll(0, 4); x < WIDE; x += dice.Roll(7, 12))
            {
                var (top, wool) = (foot - dice.Roll(11, 16), dice.Pick(Material.Blood, Material.Teal, Material.Violet, Material.Water, Material.Leaf));
                // The canvas ends at the feet and cuts off the lower part of the coat, which gives
                // people of different heights a flat hem.
                var one = new Canvas(11, foot - top + 3).Oval(5.5, 16, 4, 10, new(wool, 3)).Row(3, 6, 5, "bone5")
                    .Oval(5.5, 4, 2.6, 2.6, dice.Pick<Ink>("skin5", "skin5", "skin4")).Row(4, 1, 3, new(wool, 4)).Row(3, 2, 5, new(wool, 4));
                view.Draw(one.Outline(), x - 5, top - 3);
            }

        void Window(int x, int y) => view.Rect(x - 1, y - 1, 9, 9, "earth1").Rect(x, y, 7, 7, "sky4").Rect(x + 1, y + 1, 5, 4, "sky5")
            .Column(x + 3, y, 7, "earth1").Row(x, y + 3, 7, "earth1");
    }

    /// <summary>The bell lies under the snow. This is the one they remember, and its sound goes out in rings.</summary>
    private static Canvas Ringing(int swing)
    {
        const int APART = 72;
        // Steps 0 and 2 are the two ends of the swing; 1 and 3 hang straight between them.
        var bell = new Sketch(new(WIDE, HIGH), default, 0).At(BELFRY, CAGE - 9, swing switch { 0 => 32, 2 => -32, _ => 0 })
            .Ball(Wardrobe.Iron, 0, 19, 2, 2).Metal(Wardrobe.Gold, "0,0 5,2 6,9 7,14 10,18! -10,18! -7,14 -6,9 -5,2");
        var watchman = Menagerie.Of("Night Watchman").Picture(0.3f, swing);
        return bell.Model.Finish().Draw(watchman, BELFRY + 8, CAGE - 16 + swing % 2 * 3, flip: true).Map((x, y, ink) =>
        {
            var far = double.Hypot(x - BELFRY, y - CAGE);
            // Rings lie 72 apart and move out 18 with each step, so step 3 leads back into step 0
            // without a jump. At step 1 a bright ring lies between 16 and 18 pixels from the bell,
            // with a fainter trail inside it. Adding APART first keeps the remainder from going
            // negative.
            var behind = (far + APART - swing * APART / SWINGS) % APART;
            return !ink.IsNone || far < 14 ? ink : ((Ink)"gold6").WithAlpha((int)((behind > APART - 2 ? 190 : behind > APART - 7 ? 60 : 0) * (1 - far / 330)));
        });
    }
}
