using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A carpet with fringes and a small pattern.</summary>
internal sealed class Rug : Ground
{
    public Material Wool { get; init; } = Material.Blood;

    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        var depth = inside[x, y];
        return depth <= 0 ? old : depth < 2 ? (x + y) % 2 == 0 ? "gold4" : "gold3" : depth < 4 ? new Ink(Wool, 2) : depth < 5 ? "gold4"
            : Math.Abs(x % 10 - 5) + Math.Abs(y % 10 - 5) == 4 ? new Ink(Wool, 4) : (x % 10, y % 10) is (5, 5) ? "gold5" : new Ink(Wool, 3);
    });
}

/// <summary>This side is ours.</summary>
internal sealed class ChalkLine : Ground
{
    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed) =>
        land.Map((x, y, old) => inside.Has(x, y) && Noise.Hash(x, y / 2, 4) > 0.12 ? "bone6" : old);
}
