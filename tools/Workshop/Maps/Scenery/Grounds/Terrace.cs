using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Land that lies higher than what is round it. Its top stays as it was painted; to the south a face hangs below the edge,
/// to the east it throws its shade. Nobody steps off it except by stairs.
/// </summary>
internal class Terrace : Ground
{
    /// <summary>Rows of the face.</summary>
    public int High { get; init; } = 20;

    /// <summary>The ink of the face: column, rows below the edge, height.</summary>
    public required Func<int, int, int, Ink> Face { get; init; }

    /// <summary>The edge where it catches the light.</summary>
    public Ink Rim { get; init; } = "bone6";

    /// <summary>Where one gets up and down.</summary>
    public Region? Ramps { get; init; }

    /// <summary>What the stairs there are made of; without it the edge is only a slope.</summary>
    public Material? Stairs { get; init; }

    public float Frayed { get; init; } = 2;

    public override float Rough => Frayed;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        var before = land.Copy();
        land.Map((x, y, old) =>
        {
            if (inside.Has(x, y))
                return Top(inside, x, y, old);
            var down = Down(inside, x, y, High + 4);
            return down <= High + 1 && Stairs is { } stone && Ramp(x, y) is var ramp and > 0 ? Step(stone, down, ramp)
                : down <= High ? Face(x, down, High)
                : down <= High + 4 || inside.Has(x - 3, y) || inside.Has(x - 5, y - 3) ? Light.Shadow[before[x, y]]
                : inside.Has(x + 1, y) ? Light.Shadow[Light.Shadow[before[x, y]]]
                : old;
        });
    }

    public override int? FootOf(Field inside, int x, int y) => inside.Has(x, y) || Down(inside, x, y, High) is var down && down > High ? null : y + High - down;

    public override void Settle(Ways ways, Field inside)
    {
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
            {
                // Where the edge crosses a tile, nobody wades in what lies under the rock.
                var isWet = ways.IsDeep(x, y) && !inside.Has(x * Landscape.TILE + Landscape.TILE / 2, (y + 1) * Landscape.TILE - 1);
                if (!IsRamp(x, y) && Covers((i, j) => (isWet || !inside.Has(i, j)) && Down(inside, i, j, High) <= High, x, y))
                    ways.Block(x, y);
                foreach (var side in (ReadOnlySpan<Direction>)[Direction.Right, Direction.Down])
                {
                    var (dx, dy) = side.Step();
                    if (Covers(inside.Has, x, y) != Covers(inside.Has, x + dx, y + dy) && !IsRamp(x, y) && !IsRamp(x + dx, y + dy))
                        ways.Close(x, y, side);
                }
            }
    }

    /// <summary>It goes on to a wall, so it has no edge there.</summary>
    public bool IsAgainstWall { get; init; }

    protected virtual Ink Top(Field inside, int x, int y, Ink old) =>
        !inside.Has(x, y + 1) ? Rim : !inside.Has(x, y + 2) ? Rim.Step(-1) : IsAgainstWall ? old : !inside.Has(x - 1, y) || !inside.Has(x, y - 1) ? Rim.Step(-1) : !inside.Has(x + 1, y) ? Rim.Step(-2) : old;

    /// <summary>How many pixels inside a ramp.</summary>
    private float Ramp(int x, int y) => (Ramps?.DepthAt((x + 0.5f) / Landscape.TILE, (y + 0.5f) / Landscape.TILE) ?? -1) * Landscape.TILE;

    private Ink Step(Material stone, int down, float ramp) =>
        down > High ? new(stone, 1) : ramp < 1 ? new(stone, 1) : ramp < 3 ? new(stone, 5) : ramp < 4 ? new(stone, 2) : new(stone, (down % 5) switch { 1 => 6, 0 => 2, _ => down > High - 5 ? 3 : 4 });

    private bool IsRamp(int x, int y) => Ramps?.DepthAt(x + 0.5f, y + 0.5f) > 0;

    /// <summary>How many rows above this place the edge is.</summary>
    private static int Down(Field inside, int x, int y, int most)
    {
        for (var up = 1; up <= most; up++)
            if (y - up >= 0 && inside.Has(x, y - up))
                return up;
        return most + 1;
    }
}

/// <summary>What the faces of terraces are made of.</summary>
internal static class Faces
{
    /// <summary>Squared stones in courses, damp at the foot.</summary>
    public static Func<int, int, int, Ink> Masonry(Material stone = Material.Stone) => (x, down, high) =>
    {
        const int COURSE = 6, LONG = 11;
        int row = (down - 1) / COURSE, along = x + row * 5, place = along % LONG, deep = (down - 1) % COURSE;
        var shade = Noise.Hash(along / LONG, row, 3) switch { < 0.2 => 2, > 0.75 => 4, _ => 3 };
        if (down >= high - 1)
            return new(stone, 0);
        if (down > high - 5 && Noise.Hash(x / 3, down / 2, 9) < 0.4)
            return new(Material.Leaf, 2);
        return new(stone, deep == COURSE - 1 || place == LONG - 1 ? 1 : deep == 0 || place == 0 ? shade + 1 : shade);
    };

    /// <summary>A cut bank: roots and stones in dark earth.</summary>
    public static Ink Bank(int x, int down, int high) =>
        down == 1 ? "earth1" : down >= high - 1 ? "earth0" : Noise.Hash(x / 3, down / 3, 4) switch { < 0.12 => "bone3", < 0.35 => "earth3", _ => Noise.Hash(x / 2, down / 4, 5) < 0.3 ? "earth1" : "earth2" };

    /// <summary>White rock, drilled and split off in upright slabs. It lies in its own shade: blue, but where light grazes an edge.</summary>
    public static Ink Split(int x, int down, int high)
    {
        const int DRILL = 6;
        var (slab, place, wide) = Slab(x);
        if (down >= high - 1)
            return down == high ? "stone1" : "stone2";
        // The beds of the rock go on from slab to slab.
        int bed = (down + (int)(Noise.At(x / 26.0, down / 40.0, 4) * 7)) % 19;
        if (place < 4)
            return bed == 0 ? "earth5" : place < 3 - slab % 2 ? "bone6" : "bone5";
        var isFar = down > high * 2 / 3 + 3 * Noise.Hash(x / 7, 3) || place > wide * 0.72 + 6 * Noise.Hash(slab, down / 5, 7);
        var isDrilled = Noise.Hash(slab, 6) < 0.6 && place % DRILL == 0 && down < 10 + Noise.Hash(slab, place, 5) * high * 0.6;
        if (bed == 0 || bed == 1 && !isFar)
            return bed == 1 ? "bone6" : isFar ? "earth3" : "earth4";
        return new(Noise.Hash(slab, 2) < 0.25 && !isFar ? Material.Bone : Material.Stone, place >= wide - 1 ? 2 : 5 - (isFar ? 1 : 0) - (isDrilled ? 1 : 0));
    }

    public static Ink SplitInTheShade(int x, int down, int high) => Light.Shadow[Split(x, down, high)];

    /// <summary>Slabs between 26 and 58 pixels wide.</summary>
    public static (int Number, int Place, int Wide) Slab(int x)
    {
        const int GROUP = 84;
        int group = (x + GROUP) / GROUP, place = (x + GROUP) % GROUP, cut = 26 + (int)(Noise.Hash(group, 12) * 32);
        return place < cut ? (group * 2, place, cut) : (group * 2 + 1, place - cut, GROUP - cut);
    }

    /// <summary>Piles, with the dark between them.</summary>
    public static Ink Piles(int x, int down, int high) => (x % 16) switch
    {
        2 => "earth4", 3 or 4 => "earth3", 5 => "earth1",
        _ => down < 3 ? "earth1" : down < 9 ? "earth0" : Ink.None,
    };
}
