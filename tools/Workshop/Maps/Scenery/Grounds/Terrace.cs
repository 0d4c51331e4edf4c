using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Land that lies higher than what is round it. Its top stays as it was painted; to the south a face hangs below the edge,
/// its flanks show at both sides, and to the east it throws its shade. Nobody steps off it except by stairs.
/// </summary>
internal sealed class Terrace : Ground
{
    /// <summary>So many pixels of the rock show at the sides and behind.</summary>
    private const int FLANK = 5, BACK = 2, STEP = 5;

    /// <summary>Whoever stands before more of it seems to stand on the rock.</summary>
    internal const double FACE_ON_A_TILE = 0.33;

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

    /// <summary>It goes on to a wall, so it has no edge there.</summary>
    public bool IsAgainstWall { get; init; }

    /// <summary>Grass or snow hangs over the edge.</summary>
    public bool IsOvergrown { get; init; }

    /// <summary>Nobody gets onto it: the rim of a hollow.</summary>
    public bool IsWild { get; init; }

    public override float Rough => Frayed;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        var before = land.Copy();
        land.Map((x, y, old) =>
        {
            var down = inside.Has(x, y) ? 0 : Down(inside, x, y, High + 4);
            var isOnRamp = down <= High + 1 && Ramp(x, y) > 0;
            if (isOnRamp && Stairs is { } stone && (down > 0 || !inside.Has(x, y + STEP)))
                return Step(stone, x, y, down);
            if (down == 0)
                return isOnRamp ? old : Top(inside, x, y, old);
            if (isOnRamp)
                return down % STEP == 0 && Noise.Hash(x / 4, y, seed) < 0.7 ? old.Step(-1) : old;
            if (down > High)
                return Beside(inside, x, y, old, down);
            var hanging = IsOvergrown ? (int)(Noise.At(x / 2.5, 0, seed) * 3 + Noise.At(x / 11.0, 0, seed + 1) * 3) : -1;
            return down <= hanging ? before[x, y - down - 2].Step(down == hanging ? -2 : -1) : Turned(inside, x, y, down).Step(down == hanging + 1 ? -1 : 0);
        });
    }

    public override int? FootOf(Field inside, int x, int y) =>
        inside.Has(x, y) || Down(inside, x, y, High) is var down && down > High ? null : y + High - down;

    public override void Settle(Ways ways, Field inside)
    {
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
            {
                // Where the edge crosses a tile, nobody wades in what lies under the rock.
                var isWet = ways.IsDeep(x, y) && !inside.Has(x * Landscape.TILE + Landscape.TILE / 2, (y + 1) * Landscape.TILE - 1);
                if (!IsRamp(x, y) && Covers((i, j) => (IsWild || isWet || !inside.Has(i, j)) && Down(inside, i, j, High) <= High, x, y, FACE_ON_A_TILE))
                    ways.Block(x, y);
                foreach (var side in (ReadOnlySpan<Direction>)[Direction.Right, Direction.Down])
                {
                    var (dx, dy) = side.Step();
                    if (Covers(inside.Has, x, y) != Covers(inside.Has, x + dx, y + dy) && !IsRamp(x, y) && !IsRamp(x + dx, y + dy))
                        ways.Close(x, y, side);
                }
            }
    }

    private Ink Top(Field inside, int x, int y, Ink old) =>
        !inside.Has(x, y + 1) ? Rim
        : !inside.Has(x, y + 2) ? Rim.Step(-1)
        // A pool below frays in under this edge, and here it would be a strip of water on dry rock.
        : IsAgainstWall ? old.As(Rim.Material)
        : !inside.Has(x - 1, y) || !inside.Has(x, y - 1) ? Rim
        : !inside.Has(x + 1, y) ? Rim.Step(-1) : old;

    /// <summary>The face, darker where it turns away from the light, with a line where one piece of it stands before another.</summary>
    private Ink Turned(Field inside, int x, int y, int down)
    {
        const int BESIDE = 3;
        var face = Face(x, down, High);
        int left = Down(inside, x - BESIDE, y, High + 2 * BESIDE), right = Down(inside, x + BESIDE, y, High + 2 * BESIDE);
        if (!inside.Has(x - 1, y) && Down(inside, x - 1, y, High + 2 * BESIDE) > down + 2 * BESIDE || inside.Has(x - 1, y + BESIDE))
            return face.Step(-2);
        return right - left > BESIDE && face.Shade > 1 ? face.Step(-1) : face;
    }

    /// <summary>Neither top nor face: the flanks, the back, and the shade.</summary>
    private Ink Beside(Field inside, int x, int y, Ink old, int down)
    {
        if (!IsAgainstWall && Ramp(x, y) <= 0)
        {
            // A flank is the face seen edge on, so its pattern runs the other way.
            for (var away = 1; away <= Math.Min(FLANK, High / 3); away++)
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                    if (IsRock(inside, x + side * away, y - away))
                        return Flank(Face(y, 2 + away, High), isOutermost: away == Math.Min(FLANK, High / 3), isLit: side > 0, old);
            if (inside.RowsTo(x, y, 1, BACK) is var back and <= BACK)
                return Flank(Face(x, 3, High), isOutermost: back == BACK, isLit: false, old);
        }
        return down <= High + 4 || !IsAgainstWall && IsRock(inside, x - FLANK - 5, y - 6) ? Light.Shadow[old] : old;
    }

    private static Ink Flank(Ink face, bool isOutermost, bool isLit, Ink old) =>
        face.IsNone ? old : isOutermost ? new(face.Material, 1) : isLit || face.Shade < 2 ? face : face.Step(-1);

    private bool IsRock(Field inside, int x, int y) => inside.Has(x, y) || Down(inside, x, y, High - FLANK) <= High - FLANK;

    /// <summary>How many pixels inside a ramp.</summary>
    private float Ramp(int x, int y) => (Ramps?.DepthAt((x + 0.5f) / Landscape.TILE, (y + 0.5f) / Landscape.TILE) ?? -1) * Landscape.TILE;

    /// <summary>Level treads between two low walls, however the edge runs.</summary>
    private Ink Step(Material stone, int x, int y, int down) => new(stone,
        down > High || Ramp(x - 1, y) <= 0 || Ramp(x + 1, y) <= 0 ? 1
        : Ramp(x - 3, y) <= 0 || Ramp(x + 3, y) <= 0 ? 5
        : Ramp(x - 4, y) <= 0 || Ramp(x + 4, y) <= 0 ? 2
        : (y % STEP) switch { 0 => 5, 1 or 2 => 4, 3 => 2, _ => 3 } - (Ramp(x - 7, y) <= 0 ? 1 : 0));

    private bool IsRamp(int x, int y) => Ramps?.DepthAt(x + 0.5f, y + 0.5f) > 0;

    /// <summary>How many rows above this place the edge is.</summary>
    private static int Down(Field inside, int x, int y, int most) => inside.RowsTo(x, y, -1, most);
}
