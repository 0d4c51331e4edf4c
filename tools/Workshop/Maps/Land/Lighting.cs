using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Flames in the dark: rings of equal light with a one-pixel chequered seam between them. Upright things are lit where they
/// stand, so that no pillar is cut by a ring. Far from flames, glowing things colour what is round them.
/// </summary>
internal sealed record Lighting
{
    /// <summary>Dry wood and paper turn golden where the sun falls on them.</summary>
    private static readonly InkTable SUNLIT =
        new(ink => ink.Material is Material.Bone or Material.Earth && ink.Shade is > 2 and < 6 ? ink.Step(1) : ink);

    private static readonly double[] RINGS = [17, 36, 66, 88, 128];

    /// <summary>For built rooms: so dark it is, and their windows, hearths, torches and candles light them by themselves.</summary>
    public Gloom? Gloom { get; init; }

    /// <summary>A flame on the floor, in tiles; 1 is a lantern in the hand.</summary>
    public (double X, double Y, double Strength)[] Flames { get; init; } = [];

    public (double X, double Y, double Radius, Material Hue)[] Glows { get; init; } = [];

    /// <summary>Daylight falls through the roof here.</summary>
    public (double X, double Y)[] Shafts { get; init; } = [];

    /// <summary>Rooms by day: the sun comes in here, and the rest lies in the shade.</summary>
    public Region? Sunny { get; init; }

    /// <summary>How dark it gets: 5 is a cave, 4 a cellar, 3 a room at dusk.</summary>
    public int Darkest { get; init; } = 5;

    /// <summary>A room that was bright all over now has its lamps to thank for what light there is.</summary>
    public Lighting WithoutTheSun() => this with { Sunny = null, Gloom = Gloom is null or Maps.Gloom.Day ? Maps.Gloom.Shade : Gloom };

    /// <param name="foot">The row on which whatever is seen here stands.</param>
    public InkTable At(int x, int y, int foot)
    {
        var grain = (x + y) & 1;
        if (Sunny is { } sunny)
            return sunny.DepthAt((x + 0.5f) / Landscape.TILE, (foot + 0.5f) / Landscape.TILE) * Landscape.TILE > grain ? SUNLIT : Light.Shadow;
        var flicker = grain * 3 + (2 * Noise.At(x / 12.0, foot / 12.0, 8) - 1) * 3.5 + (2 * Noise.At(x / 5.0, foot / 5.0, 9) - 1) * 1.5;
        var away = double.MaxValue;
        foreach (var (flameX, flameY, strength) in Flames)
        {
            double dx = x - Pixel(flameX), dy = (foot - Pixel(flameY)) * 1.25;
            away = Math.Min(away, (Math.Sqrt(dx * dx + dy * dy) + flicker) / strength + (1 - strength) * 40);
        }
        if (foot != y)
            away -= 8;
        var ring = 0;
        while (ring < Darkest && away >= RINGS[ring])
            ring++;
        if (ring < 4)
            return Light.Lantern[ring];
        foreach (var (shaftX, shaftY) in Shafts)
        {
            double dx = x - Pixel(shaftX), dy = (foot - Pixel(shaftY)) * 1.9, patch = Math.Sqrt(dx * dx + dy * dy) + grain, up = Pixel(shaftY) - y;
            if (patch < 17)
                return Light.Shaft[patch < 12 ? 0 : 1];
            if (up > 0 && Math.Abs(dx + up * 0.35) < 16 - up * 0.05 - grain)
                return Light.Shaft[2];
        }
        return GlowAt(x, foot, grain) ?? Light.Lantern[ring];
    }

    public InkTable? GlowAt(int x, int foot, int grain)
    {
        foreach (var (glowX, glowY, radius, hue) in Glows)
        {
            double dx = x - Pixel(glowX), dy = (foot - Pixel(glowY)) * 1.4, near = Math.Sqrt(dx * dx + dy * dy) + grain * 2;
            if (near < radius)
                return Light.Glow(hue)[near < radius * 0.6 ? 0 : 1];
        }
        return null;
    }

    private static double Pixel(double tile) => (tile + 0.5) * Landscape.TILE;
}
