using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Worn paving of whole rounded stones, which sinks into earth and grass at the rim.</summary>
internal sealed class Cobbles : Ground
{
    private const double WIDE = 6.4, HIGH = 4.6;

    /// <summary>Stones of another colour now and then.</summary>
    public Material Second { get; init; } = Material.Stone;

    public Material Main { get; init; } = Material.Bone;

    public override float Rough => 2;

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        if (inside[x, y] < -4)
            return old;
        int row = (int)(y / HIGH), column = (int)(x / WIDE), stone = 0;
        double best = 9, second = 9, toX = 0, toY = 0, middleX = 0, middleY = 0;
        for (var j = row - 2; j <= row + 2; j++)
            for (var i = column - 2; i <= column + 2; i++)
            {
                double atX = (i + 0.5 + (j & 1) * 0.4 + (Noise.Hash(i, j, 1) - 0.5) * 0.4) * WIDE, atY = (j + 0.5 + (Noise.Hash(i, j, 2) - 0.5) * 0.3) * HIGH;
                double dx = (x + 0.5 - atX) / WIDE, dy = (y + 0.5 - atY) / HIGH, away = Math.Sqrt(dx * dx + dy * dy);
                if (away < best)
                    (second, best, toX, toY, stone, middleX, middleY) = (best, away, dx, dy, i * 977 + j, atX, atY);
                else if (away < second)
                    second = away;
            }
        // A stone belongs to the paving or it does not: the rim is made of whole stones.
        if (inside[(int)middleX, (int)middleY] + (Noise.Hash(stone, 3) - 0.5) * 5 < -0.5)
            return old;
        if (second - best < 0.16)
            return inside[x, y] > -1.5f ? "earth4" : old;
        var light = -0.7 * toX - 0.9 * toY;
        var shade = light > 0.4 && Noise.Hash(stone, 4) > 0.6 ? 6 : light > -0.3 ? 5 : 4;
        return new Ink(Noise.Hash(stone, 5) < 0.12 ? Second : shade == 5 && Noise.Hash(stone, 5) > 0.7 ? Material.Earth : Main, shade);
    });
}
