/*
 * Paints a set of single clouds and puts each into the asset folder as its own picture. Fill walks
 * a table of names and sizes, Paint sets up a canvas and a cloud brush for each entry, and Heap
 * supplies the balls that the brush draws, taking its chances from a seeded Dice.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Weather;

/// <summary>Clouds that drift by one at a time: from a tuft to a whole mountain.</summary>
internal static class SingleClouds
{
    private static readonly (string Name, int Width, int Height)[] _clouds =
    [
        ("Cloud1", 62, 24), ("Cloud2", 96, 34), ("Cloud3", 44, 16), ("Cloud5", 128, 44), ("Cloud6", 74, 30), ("Cloud7", 110, 30), ("Cloud8", 36, 14),
        ("Cloud9", 150, 52), ("Cloud11", 84, 40), ("Cloud14", 56, 20), ("Cloud15", 118, 40), ("Cloud16", 70, 22), ("Cloud17", 100, 46), ("Cloud18", 48, 22),
    ];

    internal static void Fill(AssetFolder assets)
    {
        // The seed is the place in the table, so an entry put in anywhere but at the end gives the
        // clouds after it another shape.
        for (int i = 0; i < _clouds.Length; i++)
            assets.Picture("Clouds/" + _clouds[i].Name, Paint(_clouds[i].Width, _clouds[i].Height, i + 1));
    }

    private static Canvas Paint(int width, int height, int seed)
    {
        var cloud = new Canvas(width, height);
        new Kit.Clouds(seed) { Grain = Math.Max(6, height / 3.2) }
            .Draw(cloud, ["water4", "water5", "sky6", "bone6", "bone6"], 0.62, height - 3, [.. Heap(width, height, new Dice(seed))]);
        return cloud;
    }

    /// <summary>High where its one or two peaks are, low at both ends.</summary>
    internal static IEnumerable<Ball> Heap(int width, int height, Dice dice, int left = 0, int top = 0)
    {
        double peak = dice.Between(0.3, 0.7), second = (peak + dice.Between(0.3, 0.5)) % 1;
        for (double x = height * 0.25; x < width;)
        {
            double at = x / width;
            double tall = Math.Max(Math.Exp(-Math.Pow((at - peak) * 4.2, 2)), 0.62 * Math.Exp(-Math.Pow((at - second) * 6, 2)));
            double r = height * (0.13 + 0.2 * tall) * dice.Between(0.85, 1.1);
            // This cap keeps a ball within the left and right edges. Cloud1 is 62 by 24 and its
            // first x is 6, so r is at most 6 - 1.92 - 1 = 3.08.
            r = Math.Min(r, Math.Min(x, width - x) - height * 0.08 - 1);
            if (r < 1.5)
            {
                // No ball fits here, but x must still move on or the loop would never end.
                x += 2;
                continue;
            }
            yield return new(left + x, top + height - 3 - r * 0.7 - tall * height * 0.36, r);
            if (tall > 0.5)
                yield return new(left + x, top + height - 3 - r * 0.8, r, 6);
            x += r * dice.Between(0.8, 1.2) + 1;
        }
    }
}
