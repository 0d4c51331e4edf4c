/*
 * Paints the snowy map from a height function, a ground colour function and a planting rule. Paint
 * first samples HeightAt into a Relief, then stands the landmarks and bars the roads, because Grow
 * tests free room against both. Relief.Paint comes last, since it draws only what is standing by
 * then. Ice and the road lines shape the heights as well as the colours, so moving one moves its
 * valley too.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>The valley of Ostrey, behind the pass: a frozen stream, a town with its lanterns hung, and a slope that waits.</summary>
internal static class SnowLand
{
    private const int WIDTH = 560, HEIGHT = 540;

    /// <summary>
    /// Both ends lie outside the 540 rows, so the stream runs off the picture at top and bottom.
    /// </summary>
    private static readonly Vector2[] _stream = Shape.Line("388,-10 352,70 372,150 330,220 346,300 318,380 340,450 316,550");
    /// <summary>
    /// The second road begins at 268,396, where the first one ends; move both points together.
    /// </summary>
    private static readonly Vector2[][] _roads =
        [Shape.Line("214,560 223,494 214,466 226,446 224,430 226,410 250,402 268,396"), Shape.Line("268,396 310,388 352,372 372,354")];

    /// <summary>They come down from the north on both sides, and close behind the town.</summary>
    private static readonly Ridge[] _ridges =
    [
        new("24,-20 8,60 36,140 14,230", 42, 36, 3), new("92,-20 78,50 104,130 84,214", 42, 36, 5), new("160,-20 150,50 176,110 164,180", 42, 36, 7),
        new("226,-20 236,40 214,100 236,156", 40, 34, 9), new("292,-20 286,30 300,74 290,112", 36, 32, 11),
        new("446,-20 436,50 458,120 444,184", 40, 34, 13), new("512,-20 502,60 526,140 506,220", 42, 36, 15), new("570,-20 562,80 546,170 570,270", 42, 36, 17),
        new("8,270 30,340 6,420 24,500 4,570", 36, 34, 19), new("560,310 536,390 560,470 540,570", 36, 34, 21), new("60,470 74,520 64,580", 30, 30, 23),
            new("492,484 482,530 496,590", 30, 30, 25),
    ];

    public static Canvas Paint()
    {
        var relief = new Relief(WIDTH, HEIGHT, HeightAt);
        var growth = new Vegetation(relief, WIDTH, HEIGHT);
        foreach (var mark in Landmarks.SnowLand)
            growth.Stand(mark.Picture, mark.X, mark.Y, mark.Clear);
        growth.KeepOff(_roads, 6);
        growth.Grow(new Dice(9), Wild);
        return Landmarks.Border(relief.Paint((x, y) => Ground(relief, x, y)));
    }

    /// <summary>
    /// Below zero is ice, above it the distance to the bank. Where the noise is 0.5, the bank lies
    /// 5 + 4 = 9 pixels from the line.
    /// </summary>
    private static float Ice(int x, int y) => Shape.Distance(new(x, y), _stream) - 5 - (float)Noise.Rough(x / 14.0, y / 14.0, 3) * 8;

    private static double HeightAt(int x, int y)
    {
        // Land is flat on the ice and within 2 pixels of a road, and reaches full height 24
        // further out: 14 pixels from a road gives 12 / 24, half the height.
        double way = Math.Min(Ice(x, y), _roads.Min(road => Shape.Distance(new(x, y), road)) - 2);
        return (_ridges.Max(ridge => ridge.HeightAt(x, y)) + 5 * Noise.Rough(x / 50.0, y / 34.0, 23)) * Math.Clamp(way / 24.0, 0, 1);
    }

    private static Ink Ground(Relief relief, int x, int y)
    {
        // Roads are tested first, so they also cross ice and rock. The darker stone5 falls on x 15
        // to 19 of each 20.
        if (_roads.Min(road => Shape.Distance(new(x + 0.5f, y + 0.5f), road)) < 1.6f)
            return x / 5 % 4 == 3 ? "stone5" : "bone5";
        if (Ice(x, y) is < 0 and var ice)
            return ice > -1.6f ? "sky4" : Noise.At(x / 7.0, y / 2.0, 4) > 0.68 ? "sky6" : "sky5";
        if (relief.HeightAt(x, y) > 12 + Noise.At(x / 6.0, y / 6.0, 30) * 5)
            return relief.Rock(x, y, snowLine: 19);
        return relief.LightAt(x, y) switch { > 0 => "bone6", 0 => Noise.Rough(x / 36.0, y / 12.0, 8) < 0.42 ? "stone5" : "stone6", -1 => "night5",
            _ => "night4" };
    }

    /// <summary>
    /// Null leaves the spot bare. The dice are thrown only when the tests before them fail, so a
    /// changed condition also shifts the later throws.
    /// </summary>
    private static string? Wild(Relief relief, int x, int y, Dice dice) => Ice(x, y) < 4 || relief.HeightAt(x, y) > 13 ? null
        : Noise.Rough(x / 40.0, y / 30.0, 12) > 0.53 || relief.HeightAt(x, y) > 6 && dice.Chance(0.3) || dice.Chance(0.01) ? "snowy pine"
        : null;
}
