/*
 * Lays a staggered pattern of jittered slabs over the ground, one pixel at a time. Paint finds the
 * nearest and second nearest slab middle for a pixel; the gap between the two distances tells
 * joint from slab, and the offset from the nearest middle gives the light. Everything comes from
 * hashes of the cell numbers, so each pixel of a slab reaches the same answer without any shared
 * state.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Large pale slabs with grass in their joints.</summary>
internal sealed class Flagstone : Ground
{
    private const double WIDE = 13, HIGH = 8.5;

    public Material Stone { get; init; } = Material.Bone;
    public Ink Joint { get; init; } = "leaf3";

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        // Five pixels of slack let a slab whose middle lies inside hang whole over the edge.
        if (inside[x, y] < -5)
            return old;
        int row = (int)Math.Floor(y / HIGH), column = (int)Math.Floor(x / WIDE), slab = 0;
        double best = 9, second = 9, toX = 0, toY = 0, middleX = 0, middleY = 0;
        for (var j = row - 1; j <= row + 1; j++)
            for (var i = column - 1; i <= column + 1; i++)
            {
                double atX = (i + 0.5 + (j & 1) * 0.45 + (Noise.Hash(i, j, 1) - 0.5) * 0.35) * WIDE,
                    atY = (j + 0.5 + (Noise.Hash(i, j, 2) - 0.5) * 0.25) * HIGH;
                double dx = (x + 0.5 - atX) / WIDE,
                    dy = (y + 0.5 - atY) / HIGH,
                    away = Math.Max(Math.Abs(dx) * 1.05, Math.Abs(dy)) + Math.Sqrt(dx * dx + dy * dy) * 0.4;
                if (away < best)
                    (second, best, toX, toY, slab, middleX, middleY) = (best, away, dx, dy, i * 977 + j, atX, atY);
                else if (away < second)
                    second = away;
            }
        // Judged at the slab's middle, so a slab stays or goes as one piece. The hash shifts the
        // limit by up to 3 pixels, which leaves a ragged border.
        if (inside[(int)middleX, (int)middleY] + (Noise.Hash(slab, 3) - 0.5) * 6 < -0.5)
            return old;
        if (second - best < 0.13)
            return inside[x, y] > -1.5f ? Noise.Hash(x / 3, y / 3, 9) < 0.35 ? Joint : new Ink(Stone, 3) : old;
        var light = -0.7 * toX - 0.9 * toY;
        return new(Stone, light > 0.42 ? 6 : Noise.Hash(slab, 4) < 0.3 || light < -0.4 ? 4 : 5);
    });
}
