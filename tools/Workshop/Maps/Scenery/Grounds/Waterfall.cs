using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Water on its way from one pool to another. Laid last, on a strip from the middle of the upper to the middle of the lower: it runs
/// over what is flat, falls down whatever faces it meets, and foams at their feet.
/// </summary>
internal sealed class Waterfall : Ground
{
    private const int FOAM = 7, ROUND = 12;

    public Material Water { get; init; } = Material.Sky;

    /// <summary>That of the pools.</summary>
    public int Shade { get; init; } = 4;

    public override bool Flows => true;

    public override float Rough => 1.2f;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        var depth = inside[x, y];
        if (depth < -5)
            return old;
        var fallen = frame * ROUND / Landscape.WATER_FRAMES;
        if (inside.Rise(x, y) > 0)
            return depth <= -1.5f ? old : depth <= 0 ? old.Step(-2) : Falling(x, y - fallen, isOnTheLip: inside.Rise(x, y - 3) == 0);
        var below = 1;
        while (below <= FOAM && inside.Rise(x, y - below) == 0)
            below++;
        var isWet = old.Material == Water;
        if (below <= FOAM && depth > (isWet ? -4 : 0) && Noise.At(x / 2.5, y / 2.0, seed + frame) * FOAM * 1.6 > below - Math.Min(0, depth))
            return below < 4 ? "stone6" : new Ink(Water, 6);
        if (depth <= 0)
            return depth > -1.5f && !isWet ? old.Step(-2) : old;
        return new(Water, Shade + (Streak(x, y - fallen) > 0.8 ? 1 : depth < 1.5f && !isWet ? -1 : 0));
    });

    public override void Settle(Ways ways, Field inside)
    {
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
                if (Covers(inside.Has, x, y) && ways[x, y] == Maps.Terrain.Plain && ways.IsStanding(x, y))
                    ways.Wet(x, y);
    }

    private Ink Falling(int x, int y, bool isOnTheLip) =>
        new(Water, Shade + (Streak(x, y) + (isOnTheLip ? 0.45 : 0)) switch { < 0.22 => -1, < 0.55 => 0, < 0.85 => 1, _ => 2 });

    /// <summary>Repeats downwards, so that the frames go round.</summary>
    private static double Streak(int x, int y) =>
        Noise.At(x / 1.7, 0, 1) * 0.7 + (y + ROUND * 4 + (int)(Noise.Hash(x, 2) * ROUND)) % ROUND * 0.3 / (ROUND - 1);
}
