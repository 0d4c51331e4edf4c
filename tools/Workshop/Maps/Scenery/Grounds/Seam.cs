/*
 * Paints glowing ore and tints the ground about it. Inside the area Ore colours each pixel by its
 * heat; outside, the ink already there goes through NEAR or FAR by distance, so whatever should be
 * reddened must be painted before. A higher frame widens the glow and heats the ore together,
 * which makes it breathe.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Rock that glows from inside, and breathes. It reddens whatever is near: the rock round it, the floor below.</summary>
internal sealed class Seam : Ground
{
    /// <summary>
    /// Only bone, stone and earth take the glow; other inks come back unchanged. NEAR turns them to
    /// rust, FAR to rose, or to leather where they are light.
    /// </summary>
    private static readonly InkTable
        NEAR = new(ink => ink.Material is Material.Bone or Material.Stone or Material.Earth ? new(Material.Rust, Math.Min(5, ink.Shade)) : ink),
        FAR = new(ink => ink.Material is Material.Bone or Material.Stone or Material.Earth ? ink.As(ink.Shade > 4 ? Material.Leather : Material.Rose) : ink);

    /// <summary>How many pixels its light reaches.</summary>
    public double Reach { get; init; } = 26;

    public override float Rough => 3.4f;

    public override bool Flows => true;

    public override Gleam Gleam => Gleam.Ember;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        double reach = Reach + frame * 3;
        land.Map((x, y, old) =>
        {
            var depth = inside[x, y];
            if (depth > 0)
                return Ore(x, y, depth + frame * 0.8, seed);
            // The checker adds 0 or 2 pixels and the noise up to 4 either way, so the rings of
            // light have no hard edge. With a reach of 26, NEAR ends at 10.4 and FAR at 26.
            var away = -depth + (x + y) % 2 * 2 + (Noise.At(x / 7.0, y / 7.0, seed) - 0.5) * 8;
            return depth > -1.4f ? "blood1" : away < reach * 0.4 ? NEAR[old] : away < reach ? FAR[old] : old;
        });
    }

    /// <summary>Splinters of ore, the hotter the deeper in.</summary>
    private static Ink Ore(int x, int y, double depth, int seed)
    {
        const double WIDE = 8, HIGH = 5;
        // The beds of the ore run downhill.
        double u = x / WIDE, v = (y - x * 0.25) / HIGH, best = 9, second = 9, lit = 0;
        int row = (int)Math.Floor(v), column = (int)Math.Floor(u), splinter = 0;
        for (var j = row - 1; j <= row + 1; j++)
            for (var i = column - 1; i <= column + 1; i++)
            {
                // Each splinter's middle stays between 0.15 and 0.85 of its cell.
                double dx = u - i - 0.15 - Noise.Hash(i, j, seed) * 0.7,
                    dy = v - j - 0.15 - Noise.Hash(i, j, seed + 1) * 0.7,
                    away = Math.Sqrt(dx * dx + dy * dy);
                if (away < best)
                    (second, best, lit, splinter) = (best, away, -dx - dy, i * 31 + j);
                else if (away < second)
                    second = away;
            }
        // Depth, chance and the light from the upper left add up. At depth 4, with a hash of 0.5
        // and no light, it is 1.25 + 0.7 = 1.95, which is rust4. Each frame adds 0.25.
        var heat = depth / 3.2 + Noise.Hash(splinter, 5, seed) * 1.4 + lit * 0.5;
        // Joints are dark between cool splinters but glow where the heat passes 2.4.
        return second - best < 0.14 ? heat > 2.4 ? "rust4" : "blood2"
            : heat switch { < 0.9 => "blood3", < 1.7 => "rust3", < 2.5 => "rust4", < 3.3 => "gold5", _ => "gold6" };
    }
}
