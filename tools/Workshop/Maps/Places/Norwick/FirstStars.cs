/*
 * Draws the evening sky in layers: two full scenes, Dusk and Night, and stars on empty canvases to
 * lie over them. Pictures pairs each name with a function, so a picture is drawn only when that
 * function is called. Both scenes paint a sky and cover its foot with Land, which adds the anchor,
 * the ship, the buoys and, in front, the grass. Star is the brush behind the single stars, the
 * twinkling sets and the head of the falling one.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Title;
using static Quillmere.Workshop.Maps.RainView;

namespace Quillmere.Workshop.Maps;

/// <summary>The sky over the bed of the sea, as it comes out: pictures as wide as the widest screen, one over the other.</summary>
internal static class FirstStars
{
    public const string DUSK = "Norwick Sky", NIGHT = "All the Stars", ONE = "First Star", TWO = "Second Star", FALLING = "Falling Star";

    private const int HORIZON = 122, SHIP = 338;

    public static (string Name, Func<Canvas> Draw)[] Pictures =>
    [
        (DUSK, Dusk),
        (NIGHT, Night),
        (ONE, () => Star(new(WIDE, HIGH), 222, 34, 7)),
        (TWO, () => Star(new(WIDE, HIGH), 140, 24, 5)),
        (FALLING, Falling),
        (Twinkle(0), () => Bright(3)),
        (Twinkle(1), () => Bright(4)),
    ];

    /// <summary>Two sets of bright ones, which take turns.</summary>
    public static string Twinkle(int set) => $"Twinkling Stars {set}";

    /// <summary>
    /// The sky is painted to HORIZON + 4 because the upper edge of the land wavers a little below
    /// HORIZON; ending sooner could leave a gap between them.
    /// </summary>
    private static Canvas Dusk() => Sky
        .Paint(WIDE, HIGH, HORIZON + 4, [(0, "rust5"), (9, "rust4"), (17, "rose3"), (28, "rose2"), (42, "violet2"), (60, "violet1"), (84, "night1")], 0)
        .Draw(Land("rose2", "violet2"), 0, 0);

    private static Canvas Night()
    {
        var sky = Sky.Paint(WIDE, HIGH, HORIZON + 4, [(0, "rose3"), (8, "rose2"), (15, "violet2"), (26, "violet1"), (44, "night1"), (78, "night0")], 0);
        // The middle of the Starway is where across is 0: at row 96 on the left edge and row 48 at
        // x 200, so it climbs to the right. Stars stop after row 113, short of the horizon.
        return sky.Map(0, 0, WIDE, HORIZON - 8, (x, y, ink) =>
        {
            // The Starway runs across it, where they stand as thick as dust. Dark clouds lie along its middle.
            var across = y - 96 + x * 0.24;
            var lane = 1 - Math.Exp(-Math.Pow((across - 3) / 7, 2)) * Math.Clamp(Noise.Rough(x / 17.0, y / 6.0, 2) * 3 - 1.2, 0, 0.8);
            var thick = Math.Exp(-Math.Pow(across / 25, 2)) * (0.25 + Noise.Rough(x / 26.0, y / 12.0, 4)) * lane;
            // A pixel becomes a star when its hash is small against the divisor. At the top, the
            // limit is 0.014 * 1.1 = 0.0154 away from the band and about 0.128 where thick is 0.8.
            // Adding y / 170 makes stars rarer and dimmer downward: from row 68 on it is 0.4 or
            // more, so none there is bone6.
            var chance = Noise.Hash(x, y, 6) / (0.014 + thick * thick * 0.16) + y / 170.0;
            return chance < 0.4 ? "bone6" : chance < 0.7 ? "sky5" : chance < 1.1 ? "violet4" : (thick + (x + y) % 2 * 0.06) switch
            {
                > 0.84 => "night4",
                > 0.66 => "violet3",
                > 0.46 => "violet2",
                > 0.26 when y < HORIZON - 26 => "violet1",
                _ => ink,
            };
        }).Draw(Land("violet2", "night3"), 0, 0);
    }

    /// <summary>Swells of grass out to the horizon, the great anchor, and the buoys that lead to the ship.</summary>
    /// <param name="far">The light on the farthest swells.</param>
    /// <param name="near">The light on the nearest blades.</param>
    private static Canvas Land(Ink far, Ink near)
    {
        // Light patches widen toward the viewer, since x is divided by 6 at the horizon and by 84
        // at row 200, and the rising limit makes them rarer. The terms with (x + y) % 2 mix
        // neighbouring colours in a checkerboard where two bands meet.
        var land = new Canvas(WIDE, HIGH).Map((x, y, _) => y < HORIZON + Noise.At(x / 40.0, 0, 1) * 3 ? Ink.None
            : Noise.At(x / (6.0 + y - HORIZON), y / 1.6, 5) > 0.56 + (y - HORIZON) / 130.0 ? far
            : y + (x + y) % 2 * 3 < HORIZON + 14 ? "violet1"
            : y + (x + y) % 2 * 8 < 200 ? "night1"
            : "night0");
        var anchor = Stock.Find("great anchor").Picture;
        // A solid pixel with no solid one two rows above it lies on an upper edge and takes the
        // far light; the rest becomes a dark shape.
        land.Draw(anchor.Copy().Map((x, y, ink) => !ink.IsSolid ? Ink.None : anchor.Has(x, y - 2) ? "night0" : far), 16, HORIZON + 16 - anchor.Height);
        Ship(land);
        foreach (var (x, y, size) in (ReadOnlySpan<(int, int, int)>)[(306, 127, 2), (372, 132, 3), (404, 146, 6)])
            Buoy(land, x, y, size);
        Blades(land, near);
        return land;
    }

    private static void Ship(Canvas land)
    {
        land.Area($"{SHIP - 21},111! {SHIP - 11},115! {SHIP + 16},115! {SHIP + 24},111! {SHIP + 15},125! {SHIP - 16},125!", "night0")
            .Line(SHIP + 31, 107, SHIP + 12, 94, "night0").Line(SHIP + 31, 107, SHIP + 20, 114, "night0");
        // Whatever the height of the mast, its lower sail ends at the same row: top + 10 plus 102
        // - top is 112.
        foreach (var (x, top) in (ReadOnlySpan<(int, int)>)[(SHIP - 11, 95), (SHIP, 88), (SHIP + 11, 93)])
            land.Column(x, top, 28, "night0").Rect(x - 3, top + 3, 7, 6, "night0").Rect(x - 4, top + 10, 9, 109 - top - 7, "night0");
        for (var port = -12; port < 14; port += 5)
            land.Rect(SHIP + port, 118, 2, 2, "gold5");
    }

    private static void Buoy(Canvas land, int x, int y, int size) => land
        .Oval(x + 0.5, y - size * 3, size * 1.6, size * 1.6, "rust3").Oval(x + 0.5, y - size * 3, size, size, "gold5")
        .Oval(x + 0.5, y - size * 3, size * 0.5, size * 0.5, "gold6").Column(x, y - size * 2, size * 2, "night0")
        .Oval(x + 0.5, y, size * 1.2, size * 1.1, "blood1").Row(x - size, y - 1, 2 * size + 1, "rose2");

    /// <summary>Taller the nearer they are, all leaning with the wind, and some with sea lavender on top.</summary>
    private static void Blades(Canvas land, Ink light)
    {
        // The seed is fixed and no roll depends on the light, so Dusk and Night get the same
        // blades in the same places, and the grass doesn't jump when one picture replaces the
        // other.
        var dice = new Dice(4);
        // Starting at HORIZON + 20 keeps the shortest blade at 1 pixel, as 12 * 0.14 is 1.68. The
        // rows run on past the lower edge, because blades rooted there still reach into the
        // picture.
        for (var y = HORIZON + 20; y < HIGH + 24; y += 2 + (y - HORIZON) / 16)
            for (var x = dice.Roll(-8, 0); x < WIDE; x += dice.Roll(3, 16))
            {
                var tall = (int)((y - HORIZON - 8) * dice.Between(0.14, 0.3));
                var (tipX, tipY, bend) = (x + tall / 3 + dice.Roll(-1, 2), y - tall, y - tall / 2);
                Ink stalk = y < 196 ? "night2" : "night1";
                land.Line(x, y, x + 1, bend, stalk).Line(x + 1, bend, tipX, tipY, dice.Next() < 0.4 ? light : stalk).Line(x, y, x - tall / 4, bend, stalk);
                if (y > FLOOR + 8 && dice.Next() < 0.06)
                    land.Oval(tipX, tipY, 1 + tall / 9.0, 1 + tall / 12.0, "violet3").Row(tipX - 1, tipY - 1, 2, "violet5");
            }
    }

    private static Canvas Bright(int seed)
    {
        var (stars, dice) = (new Canvas(WIDE, HIGH), new Dice(seed));
        for (var i = 0; i < 26; i++)
            Star(stars, dice.Roll(6, WIDE - 6), dice.Roll(5, 72), dice.Roll(1, 4));
        return stars;
    }

    private static Canvas Falling()
    {
        var sky = new Canvas(WIDE, HIGH);
        // The trail rises one row every three columns and passes the top edge from step 45 on.
        // behind / 8 is a whole number, so it fades in steps of 28, from 255 down to 31.
        for (var behind = 0; behind < 66; behind++)
            sky.Column(330 + behind, 14 - behind / 3, behind < 24 ? 2 : 1, ((Ink)"sky6").WithAlpha(255 - behind / 8 * 28));
        return Star(sky, 330, 14, 5);
    }

    /// <summary>
    /// Draws onto the canvas it is given and returns it, so many stars can share one. reach / 2 * 2
    /// + 1 is always odd, which keeps the bright middle centred: a reach of 4 or 5 gives 5.
    /// </summary>
    private static Canvas Star(Canvas sky, int x, int y, int reach) => sky.Row(x - reach, y, 2 * reach + 1, "sky4").Column(x, y - reach, 2 * reach + 1, "sky4")
        .Oval(x + 0.5, y + 0.5, reach * 0.4, reach * 0.4, "sky6")
        .Row(x - reach / 2, y, reach / 2 * 2 + 1, "bone6")
        .Column(x, y - reach / 2, reach / 2 * 2 + 1, "bone6");
}
