/*
 * Paints a road by how deep each pixel lies in the field, where values of zero and less are
 * outside. Paint darkens the ground just beyond the edge, then shades the rim, and leaves the
 * middle to Marks. Marks answers with a number of shades to step from the plain ink, and asks
 * Pebble or Sett where there are stones.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What a road is made of.</summary>
internal enum Going { Trodden, Ruts, Gravel, Setts, Boards }

/// <summary>A road in any colour, sunk a little into whatever it crosses. People stand out on it, so its marks are one shade off.</summary>
internal sealed class Track(Ink plain, Going going = Going.Trodden) : Ground
{
    public override float Rough => going is Going.Boards or Going.Ruts ? 1 : base.Rough;

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        var depth = inside[x, y];
        if (depth <= -1.6f)
            return old;
        var towardsTheLight = inside[x - 1, y - 2];
        // The rim whose neighbour towards the light is outside drops two shades. The worn edge
        // after it ends at depth 2.2 where the noise is 0.5, and wavers around that.
        return depth <= 0 ? towardsTheLight < depth ? old.Step(-1) : old
            : plain.Step(towardsTheLight <= 0 ? -2 : depth < 2.2 + 2 * (Noise.At(x / 3.0, y / 3.0, seed) - 0.5) ? -1 : Marks(x, y, depth, seed));
    });

    /// <summary>
    /// Ruts outside the guarded strip fall through to the last arm and look like trodden earth.
    /// </summary>
    private int Marks(int x, int y, float depth, int seed) => going switch
    {
        Going.Ruts when depth is > 7 and < 9.4f && Noise.At(x / 9.0, y / 9.0, seed) > 0.3 => -1,
        Going.Gravel => Pebble(x, y, Noise.At(x / 22.0, y / 16.0, seed) * 0.5 - 0.08),
        Going.Setts => Sett(x, y, seed),
        Going.Boards => y % 5 == 0 ? -2 : y % 5 == 1 && Noise.Hash(x / 9, y, seed) < 0.5 ? 1 : Noise.Hash(y / 5, seed) < 0.25 ? -1 : 0,
        _ => Noise.Hash(x / 5, y, seed) < 0.012 ? -1 : Pebble(x, y, 0.025),
    };

    private static int Pebble(int x, int y, double share)
    {
        var along = x + y / 4 * 3;
        return Noise.Hash(along / 5, y / 4, 3) > share ? 0 : (along % 5, y % 4) switch { (1 or 2, 1) => 1, (3, 1) or (1 or 2, 2) => -1, _ => 0 };
    }

    /// <summary>Old paving, which the dust has half covered.</summary>
    private static int Sett(int x, int y, int seed)
    {
        int row = y / 6, along = x + (int)(Noise.Hash(row, 2) * 9), left = along % 9, top = y % 6;
        // The whole-number division by 9 gives every pixel of a stone the same answer, so no stone
        // is half covered.
        if (Noise.At(along / 9 / 2.5, row / 3.0, seed) + Noise.Hash(along / 9, row, 4) * 0.3 < 0.45)
            return 0;
        return top == 5 || left == 8 || left == 7 && top == 4 ? -1 : top == 0 && left is > 0 and < 5 ? 1 : 0;
    }
}
