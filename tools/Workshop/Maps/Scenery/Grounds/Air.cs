/*
 * Paints sky and clouds on a canvas of their own, then copies them to the land only inside the
 * field, so its border cuts clouds cleanly. The frame is not used: the picture stands still.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Nothing to stand on: the sky below, and on it a sea of clouds, seen from above.</summary>
internal sealed class Air : Ground
{
    private const int APART = 46;

    private static readonly Ink[] CLOUD = ["sky4", "sky5", "sky6", "stone6", "bone6"];

    public override Terrain? Terrain => Maps.Terrain.Solid;
    public override Gleam Gleam => Gleam.None;

    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        var sky = new Canvas(land.Width, land.Height);
        // The checkerboard adds 9 to every other pixel, which mixes the two blues over nine rows;
        // noise makes that band waver.
        sky.Map((x, y, _) => y + (x + y) % 2 * 9 + Noise.At(x / 30.0, y / 12.0, seed) * 30 < land.Height * 0.45 ? "sky4" : "sky5");
        var dice = new Dice(seed);
        // Starts and ends beyond the border so that clouds reach in from outside; y % 3 shifts the
        // rows against each other.
        for (var y = APART / 2; y < land.Height + APART; y += APART / 2)
            for (var x = -APART / 2 + y % 3 * 15; x < land.Width + APART; x += APART + dice.Roll(0, 30))
            {
                if (dice.Chance(0.3))
                    continue;
                var size = 10 + dice.Roll(0, 9);
                // Five balls, largest in the middle: size 10 gives 12.5, then 10.3 and 8.1
                // outwards.
                Ball[] heap = [.. Enumerable.Range(-2, 5)
                    .Select(i => new Ball(x + i * size * 0.9, y + Math.Abs(i) * 3 - dice.Roll(0, 5), size * (1.25 - 0.22 * Math.Abs(i)), i))];
                new Clouds(seed + x * 3 + y) { Grain = size * 0.7 }.Draw(sky, CLOUD, 0.66, y + size / 2, heap);
            }
        land.Map((x, y, old) => inside.Has(x, y) ? sky[x, y] : old);
    }
}
