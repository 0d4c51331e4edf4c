using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>How dark a room is away from its windows and flames.</summary>
internal enum Gloom { Day, Shade, Dusk, Night }

/// <summary>
/// Light in built rooms. Unlike a lantern in a cave it leaves everything its own colour, falls on floors in pools and on walls
/// in halos, and spares the tops of walls, so that one can always tell which is which.
/// </summary>
internal sealed class RoomLight(Lighting lighting, IEnumerable<Placed> things)
{
    private const int TILE = Landscape.TILE, PLAIN = 1;

    /// <summary>A sunbeam moves so far to the right for each row that it comes forward.</summary>
    private const double SLANT = 0.45;

    /// <summary>From full light to the darkest corner.</summary>
    private static readonly InkTable[] STEPS =
    [
        new(ink => ink.Shade is 0 or 6 ? ink : new(Warm(ink), ink.Shade + 1)),
        new(ink => ink),
        new(ink => new(ink.Material == Material.Bone && ink.Shade > 4 ? Material.Earth : ink.Material, ink.Shade - (ink.Shade > 1 ? 1 : 0))),
        new(ink => new(Cool(ink.Material), ink.Shade - (ink.Shade > 4 ? 2 : 1))),
        new(ink => new(Cold(ink.Material), ink.Shade > 1 ? Math.Max(1, ink.Shade - 2) : 0)),
    ];

    /// <summary>The first steps again, where a flame is all the light there is: grey floors turn warm. Walls keep their stone.</summary>
    private static readonly InkTable[] FIRELIT =
        [.. Enumerable.Range(0, 3)
            .Select(step => new InkTable(ink => STEPS[step][ink.Material is Material.Stone or Material.Bone ? ink.As(Material.Earth) : ink]))];

    /// <summary>Walls are the first to sink into the dark.</summary>
    private static readonly InkTable DARK_WALL = STEPS[3].Then(new(ink => ink.Shade > 1 ? ink.Step(-1) : ink));

    private static readonly double[] RINGS = [22, 48, 72, 98];

    private readonly (double X, double Y, double Foot, double Strength)[] _flames =
    [
        .. lighting.Flames.Select(flame => ((flame.X + 0.5) * TILE, (flame.Y - 0.5) * TILE, (flame.Y + 0.5) * TILE, flame.Strength)),
        .. things.Where(placed => placed.Thing.Flame > 0 && lighting.Gloom != null).Select(placed =>
            (placed.X + placed.Thing.Picture.Width / 2.0, placed.Y + placed.Thing.Picture.Height * 0.4, placed.Foot + 4.0, placed.Thing.Flame)),
    ];

    private readonly (double Middle, int Foot, int Wide, int Long)[] _beams =
    [
        .. things.Where(placed => placed.Thing.Beam.Wide > 0 && lighting.Gloom != null)
            .Select(placed => (placed.X + placed.Thing.Picture.Width / 2.0, placed.Foot, placed.Thing.Beam.Wide, placed.Thing.Beam.Long)),
    ];

    private readonly int _darkest =
        lighting.Gloom is { } gloom ? PLAIN + (int)gloom : lighting.Sunny != null ? PLAIN + 1 : Math.Min(lighting.Darkest, STEPS.Length) - 1;

    /// <param name="foot">The row on which whatever is seen here stands.</param>
    public InkTable At(int x, int y, int foot, Surface surface)
    {
        if (surface == Surface.WallTop)
            return STEPS[Math.Clamp(_darkest - 1, PLAIN, PLAIN + 1)];
        var grain = (x + y) & 1;
        if (surface != Surface.Wall && IsSunny(x, foot, grain, surface))
            return STEPS[surface == Surface.Thing ? PLAIN : 0];
        var step = Math.Min(_darkest, StepOfFlames(x, y, foot, grain, surface));
        if (step > PLAIN + 1 && lighting.GlowAt(x, foot, grain) is { } glow)
            return glow;
        if (surface == Surface.Floor && _darkest >= FIRELIT.Length && step < FIRELIT.Length)
            return FIRELIT[step];
        if (surface == Surface.Wall && step == FIRELIT.Length)
            return DARK_WALL;
        // Furniture stands out from the floor: it is neither bleached nor swallowed.
        return STEPS[surface == Surface.Thing ? Math.Max(PLAIN, step - 1) : step];
    }

    private bool IsSunny(int x, int foot, int grain, Surface surface)
    {
        if (lighting.Sunny?.DepthAt((x + 0.5f) / TILE, (foot + 0.5f) / TILE) * TILE > grain)
            return true;
        foreach (var (middle, wall, wide, length) in _beams)
        {
            int forward = foot - wall - 5;
            var across = Math.Abs(x - middle - 3 - forward * SLANT);
            var isUnderABar = surface == Surface.Floor && (across < 1 || Math.Abs(forward - length / 2) < 1);
            if (forward >= 0 && forward + grain * 3 < length && across < wide / 2.0 + forward * 0.06 && !isUnderABar)
                return true;
        }
        return false;
    }

    private int StepOfFlames(int x, int y, int foot, int grain, Surface surface)
    {
        var away = double.MaxValue;
        foreach (var (flameX, flameY, flameFoot, strength) in _flames)
        {
            double across = x - flameX, forward = (foot - flameFoot) * 1.3, up = surface == Surface.Wall ? (y - flameY) * 1.1 : 0;
            away = Math.Min(away, (Math.Sqrt(across * across + forward * forward + up * up) * (surface == Surface.Wall ? 1.25 : 1) + grain * 3) / strength);
        }
        var step = 0;
        while (step < RINGS.Length && away >= RINGS[step])
            step++;
        return step;
    }

    private static Material Warm(Ink ink) => ink.Material switch
    {
        Material.Stone => Material.Bone,
        Material.Night => Material.Violet,
        var material => material,
    };

    private static Material Cool(Material material) => material switch
    {
        Material.Stone => Material.Night,
        Material.Bone => Material.Stone,
        Material.Earth or Material.Skin => Material.Leather,
        Material.Gold => Material.Earth,
        Material.Rust or Material.Blood => Material.Rose,
        Material.Moss => Material.Leaf,
        _ => material,
    };

    private static Material Cold(Material material) => material switch
    {
        Material.Stone or Material.Bone or Material.Violet => Material.Night,
        Material.Earth or Material.Leather or Material.Skin or Material.Rust or Material.Blood or Material.Rose => Material.Violet,
        Material.Gold => Material.Earth,
        Material.Leaf or Material.Moss => Material.Teal,
        Material.Sky or Material.Teal => Material.Water,
        _ => material,
    };
}

/// <summary>What light falls on.</summary>
internal enum Surface : byte { Floor, Wall, WallTop, Thing }
