/*
 * Lays a ribbon of night sky with clouds, lamps and sparks straight onto the canvas it is given.
 * Draw works from the bottom up: the shade, the side clouds, the ribbon over their inner halves,
 * the clouds over its two ends, and last the lights. Steps supplies the places along the line for
 * both side clouds and lamps.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>The way over the clouds, from the spa to the archive: a piece of night, laid across the afternoon and hung with stars.</summary>
internal static class Starway
{
    private const float HALF = 9;

    private static readonly Vector2[] _way = Shape.Line("486,120 470,112 446,122 428,122 419,100 420,76 408,54 384,44 354,47");

    private static readonly Canvas
        _lamp = Stamp.Draw("a=bone6 b=gold6 c=gold4", "...c...\n...b...\n..bab..\ncbaaabc\n..bab..\n...b...\n...c..."),
        _spark = Stamp.Draw("a=bone6 b=violet5", "..b..\n..a..\nbaaab\n..a..\n..b..");

    public static void Draw(Canvas land)
    {
        // its shade on the land below
        land.Map((x, y, ink) => Shape.Distance(new(x - 6, y - 10), _way) < HALF - 1 ? Light.Shadow[ink] : ink);
        // Clouds sit 8 pixels to either side of the line, and the hash leaves some out, the same
        // ones on each run.
        foreach (var (at, across, number) in Steps(7))
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                if (Noise.Hash(number, side, 5) < 0.7)
                    Cloud(land, at + across * side * (HALF - 1), 3.2 + Noise.Hash(number, side, 3) * 3.4);
        land.Map((x, y, ink) =>
        {
            // The noise is added to the distance and so frays the edge: at 0.5 it adds 1.7, and
            // the ribbon ends 7.3 pixels out instead of 9.
            var far = Shape.Distance(new(x, y), _way) + (float)Noise.At(x / 6.0, y / 5.0, 7) * 3.4f;
            return far > HALF ? ink : Noise.Hash(x, y,
                6) > 0.985 ? "violet5" : far > HALF - 1.6f ? "violet3" : far > HALF - 3.4f ? "violet2" : far > 4 ? "night1" : "night2";
        });
        foreach (var end in (ReadOnlySpan<Vector2>)[_way[0], _way[^1]])
            foreach (var (x, y, size) in (ReadOnlySpan<(int, int, double)>)[(-8, 2, 4), (7, 1, 4.6), (0, 5, 5.6)])
                Cloud(land, end + new Vector2(x, y), size);
        foreach (var (at, across, number) in Steps(12))
        {
            land.Draw(_lamp, (int)at.X - 3, (int)at.Y - 3);
            // Turning the across direction once more points back along the way, so a spark lies 6
            // pixels before its lamp, half the spacing of 12, and 5 to alternate sides.
            var spark = at + across * (number % 2 == 0 ? 5 : -5) + new Vector2(-across.Y, across.X) * 6;
            land.Draw(_spark, (int)spark.X - 2, (int)spark.Y - 2);
        }
    }

    /// <summary>
    /// The ovals overlap in order: a shade set lower, the body, then a highlight shifted to the
    /// upper left.
    /// </summary>
    private static void Cloud(Canvas land, Vector2 at, double size) => land
        .Oval(at.X, at.Y + 1.8, size * 1.5 + 1, size * 0.8, "sky5").Oval(at.X, at.Y, size * 1.5, size * 0.8, "stone6")
        .Oval(at.X - 1, at.Y - 1, size, size * 0.6, "bone6");

    /// <summary>Places so far apart along the way, and the direction across it.</summary>
    private static IEnumerable<(Vector2 At, Vector2 Across, int Number)> Steps(float apart)
    {
        // Starting at half the spacing puts the first place about half a step from the beginning.
        var (walked, number) = (apart / 2, 0);
        for (var i = 1; i < _way.Length; i++)
        {
            var step = _way[i] - _way[i - 1];
            walked += step.Length();
            if (walked < apart)
                continue;
            // The surplus is carried over, so rounding to the line's points doesn't add up. A
            // segment yields one place at most, so its length must stay below the spacing.
            walked -= apart;
            yield return (_way[i], Vector2.Normalize(new(-step.Y, step.X)), number++);
        }
    }
}
