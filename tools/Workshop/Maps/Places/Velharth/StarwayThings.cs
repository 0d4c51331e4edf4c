/*
 * Draws the things that belong to the Starway and the observatory, pixel by pixel in code. All
 * ties the names used by the maps' Put calls to the makers, and those makers that take a number
 * use it to vary the drawing. Constellation stands apart, because its caller passes the figure
 * itself. Star is shared by the dome and the lamp, and Tube by the dome and the great telescope.
 * Within each maker, later strokes cover earlier ones, so their order matters.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands along the Starway, and what a star witch needs.</summary>
internal static class StarwayThings
{
    /// <summary>
    /// The names are keys that the maps spell out in their Put calls, so a changed name must be
    /// changed there too.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("observatory", _ => Dome()),
        Stock.As("star lamp", _ => StarLamp()),
        Stock.As("star stone", StarStone),
        Stock.As("great telescope", _ => GreatTelescope()),
        Stock.As("star chart", Chart),
        Stock.As("brass zodiac", _ => Zodiac()),
    ];

    public static Canvas Star => Stamp.Draw("a=gold6 b=gold5", "...b...\n...a...\n..aaa..\nbaaaaab\n..aaa..\n...a...\n...b...");

    /// <summary>Stars with dotted lines between them: "x,y x,y …" in pixels.</summary>
    public static Thing Constellation(string stars)
    {
        var sky = new Canvas(112, 72);
        (int X, int Y)[] points = [.. Places.All(stars).Select(place => ((int)place.X, (int)place.Y))];
        foreach (var (from, to) in points.Zip(points.Skip(1)))
            sky.Line(from.X, from.Y, to.X, to.Y, "night4");
        // Takes out every third diagonal to make the lines dotted. It must come before the stars
        // are drawn, or they would get holes too.
        sky.Map((x, y, ink) => (x + y) % 3 == 0 ? Ink.None : ink);
        foreach (var (x, y) in points)
            sky.Row(x - 2, y, 5, "sky5").Column(x, y - 2, 5, "sky5").Rect(x - 1, y - 1, 3, 3, "bone6");
        return Thing.Lying(sky);
    }

    /// <summary>
    /// The stone drum is drawn first, then the dome, then the band that hides the seam between them
    /// at EAVES. The barrel comes after the dome, so that it sticks out through the slit.
    /// </summary>
    private static Thing Dome()
    {
        const int MIDDLE = 58, EAVES = 70, FOOT = 112;
        var house = new Canvas(132, FOOT + 6);
        Walls.Stones(Material.Bone, 5)(house, 6, EAVES, 104, FOOT - EAVES, 3);
        house.Map((x, y, ink) => x > 96 || y < EAVES + 7 ? ink.Step(-1) : ink).Map(0, 0, 116, EAVES, (x, y, ink) =>
        {
            // The half-width of the dome at this height, as a share of 53 pixels. At y 42, up is
            // 0.5 and half is 0.87, or about 46 pixels to each side.
            double across = (x - MIDDLE + 0.5) / 53, up = (EAVES - y) / 56.0, half = Math.Sqrt(Math.Max(0, 1 - up * up));
            // Besides leaving the outside alone, this keeps the next division from meeting a half
            // of zero and the arcsine within its range.
            if (Math.Abs(across) >= half)
                return ink;
            // The angle round the dome, so that ribs and slit crowd together towards the sides as
            // on a real curve.
            double turn = Math.Asin(across / half), light = 4.4 - across * 1.5 + up * 0.9 + (x + y) % 2 * 0.25;
            return turn is > 0.1 and < 0.5 && up > 0.12 ? Noise.Hash(x, y, 3) < 0.05 ? "bone6" : "night1"
                : new Ink(Material.Gold, (int)light - (Math.Abs((turn + 2) % 0.4 - 0.1) < 0.035 / half || y % 18 == 0 ? 2 : 0));
        });
        house.Rect(3, EAVES - 2, 110, 5, "teal4").Row(3, EAVES - 2, 110, "teal6").Row(3, EAVES + 2, 110, "teal2")
            .Draw(Star, MIDDLE - 4, 7)
            .Draw(Openings.Door, MIDDLE - 9, FOOT + 2 - Openings.Door.Height, through: Palette.Swap("rust>violet"));
        Tube(house, 76, 44, size: 0.7);
        // The columns 26 and 90 and the row 90 come again in Lamps below, so windows and light
        // must be moved together.
        foreach (var x in (ReadOnlySpan<int>)[26, 90])
            house.Oval(x, 90, 8, 8, "gold3").Oval(x, 90, 6, 6, "sky4").Oval(x - 1, 89, 3, 3, "sky5").Row(x - 6, 90, 12, "gold2").Column(x, 84, 12, "gold2");
        return new(house.Outline()) { Plan = Thing.Solid(7, 5), Foot = (2, FOOT + 2), Lids = [3], Lamps = [(26, 90, 26), (90, 90, 26)] };
    }

    /// <summary>A small one, that has fallen and been given work.</summary>
    private static Thing StarLamp()
    {
        var lamp = new Canvas(15, 32).Rect(6, 11, 3, 17, "stone4").Column(6, 11, 17, "stone6").Rect(4, 27, 7, 3, "stone4").Row(4, 27, 7, "stone6")
            .Oval(7.5, 7, 6, 6, "gold3").Oval(7.5, 7, 5, 5, "sky3").Draw(Star, 4, 3);
        return Thing.Lamp(lamp.Outline(), shines: true);
    }

    private static Thing StarStone(int seed)
    {
        // The top is at 2, 5 or 8 for seeds from zero up; seed 4 gives 5. The carving is measured
        // from it and so moves with the height of the stone.
        var top = 2 + seed % 3 * 3;
        var stone = new Canvas(24, 34).Area($"2,30! 3,{top + 8} 8,{top} 14,{top + 2} 17,{top + 12} 17,30!", "stone5")
            .Map((x, y, ink) => ink.Step(x < 6 ? 1 : x > 13 || Noise.Hash(x / 2, y / 3, seed) < 0.12 ? -1 : 0))
            .Line(7, top + 8, 11, top + 12, "violet3").Line(11, top + 12, 8, top + 18, "violet3")
            .Rect(6, top + 7, 2, 2, "gold6").Rect(11, top + 11, 2, 2, "gold6").Rect(7, top + 18, 2, 2, "gold6");
        return Thing.Standing(stone.Outline().ShadeOval(13, 30, 10, 3));
    }

    /// <summary>The telescope's barrel, pointing up and to the right from its pivot. It is seen from inside the dome and from outside.</summary>
    private static void Tube(Canvas picture, int pivotX, int pivotY, double size)
    {
        // Sections are in units of size, measured from the pivot. Neighbours touch or overlap so
        // that no gap shows, and the later one wins.
        foreach (var (from, to, radius, metal) in (ReadOnlySpan<(int, int, double, Material)>)
            [
                (-30, -16, 3, Material.Gold), (-18, 14, 8, Material.Water), (12, 18, 10.5, Material.Gold),
                (18, 52, 10, Material.Water), (50, 60, 13, Material.Gold),
            ])
            picture.Map((x, y, ink) =>
            {
                double right = (x - pivotX) / size, down = (y - pivotY) / size;
                double along = right * 0.6 - down * 0.8, round = (right * 0.8 + down * 0.6) / radius;
                return along < from || along > to || Math.Abs(round) > 1 ? ink
                    : along > 58 ? "sky6"
                    : new Ink(metal, (metal == Material.Gold ? 1 : 0) + round switch { < -0.75 => 3, < -0.35 => 5, < 0.2 => 3, < 0.7 => 2, _ => 1 });
            });
    }

    private static Thing GreatTelescope()
    {
        var telescope = new Canvas(92, 104)
            .Oval(32, 94, 30, 8, "leather2").Oval(32, 91, 30, 7, "leather4").Oval(32, 91, 22, 4.6, "gold3")
            .Area("20,92! 28,58! 38,58! 46,92!", "teal3").Line(20, 91, 28, 58, "teal5").Line(21, 91, 29, 58, "teal4");
        Tube(telescope, 33, 58, size: 1);
        // A cogwheel over the pivot: the sine of ten times the angle gives ten teeth. The sum x +
        // y is 95 at its centre, so the upper left half is lighter. It is drawn after the barrel
        // to cover it.
        telescope.Map((x, y, ink) => double.Hypot(x - 33, y - 62) is var away && away < 9 + Math.Sin(Math.Atan2(y - 62, x - 33) * 10) * 1.3
            ? new(Material.Gold, away < 2.5 ? 6 : away < 5 ? 2 : x + y < 95 ? 5 : 4) : ink);
        return new(telescope.Outline().ShadeOval(38, 97, 32, 6)) { Plan = Thing.Solid(4), Foot = (0, 103) };
    }

    private static Thing Chart(int seed)
    {
        var chart = new Canvas(28, 30).Rect(2, 2, 24, 25, "water1").Frame(3, 3, 22, 23, "water3").Rect(1, 1, 26, 2, "gold4").Rect(1, 27, 26, 2, "gold4");
        var (dice, x, y) = (new Dice(seed + 3), 7, 7);
        for (var star = 1; star < 5; star++)
        {
            int nextX = dice.Roll(6, 21), nextY = 6 + star * 4;
            // The star at the start is drawn again, because the new line has just run over it. The
            // rows are 10, 14, 18 and 22, so the figure stays inside the frame whatever is rolled.
            chart.Line(x, y, nextX, nextY, "water4").Rect(x, y, 2, 2, "gold6").Rect(nextX, nextY, 2, 2, "gold6");
            (x, y) = (nextX, nextY);
        }
        return Thing.Hanging(chart.Outline(), 10);
    }

    /// <summary>Let into the floor: twelve houses round a star with eight rays.</summary>
    private static Thing Zodiac() => Thing.Lying(new Canvas(160, 84).Map((x, y, ink) =>
    {
        // Distance is measured in shares of the oval, with 1 at the rim, and turn goes once round
        // from 0 to 12, one for each house.
        double away = double.Hypot((x - 79.5) / 79, (y - 41.5) / 41), turn = (Math.Atan2((y - 41.5) / 41, (x - 79.5) / 79) / Math.PI + 1) * 6;
        // Two thirds of turn gives eight rays. At turn 3 the remainder is 0, ray is 1 and the star
        // reaches 0.62; at turn 0.75 it is 0.5, ray is 0 and the star reaches only 0.16. The
        // colour changes at each tip, so a ray has a light and a dark side.
        var ray = Math.Abs(turn * 2 / 3 % 1 - 0.5) * 2;
        return away > 1 ? ink
            : away is > 0.96 or > 0.72 and < 0.75 ? "gold4"
            : away > 0.75 ? turn % 1 < 0.04 ? "gold4" : Noise.Hash(x, y, 1) < 0.03 ? "gold6" : (int)turn % 2 == 0 ? "water2" : "violet2"
            : away < 0.16 + 0.46 * ray * ray ? turn * 2 / 3 % 1 < 0.5 ? "gold5" : "gold3"
            : "water1";
    }));
}
