using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// The scenery of a fight, painted like a stage: what lies far away first, then the floor, which comes towards us, then
/// whatever stands at its sides. The middle stays free, and darker than the people on it.
/// </summary>
internal sealed partial class Stage
{
    public const int WIDTH = 27 * Landscape.TILE, HEIGHT = 16 * Landscape.TILE, MIDDLE = WIDTH / 2;

    /// <summary>Parallel lines on the floor meet far above the picture, for nobody grows smaller who steps back.</summary>
    private const double VANISHING = -60, NEAR = 190, FLATNESS = 0.5;

    private readonly Dice _dice;
    private readonly List<(double X, double Y, double Rx, double Ry, double Strength)> _pools = [];

    /// <param name="floor">The row where the floor begins.</param>
    public Stage(int seed, int floor = 92)
    {
        (_dice, Seed, Floor) = (new Dice(seed), seed, floor);
        Picture = new Canvas(WIDTH, HEIGHT).Fill("night0");
    }

    public Canvas Picture { get; }
    public int Seed { get; }
    public int Floor { get; }

    /// <summary>How light it is where no light falls, from 0 to 5.</summary>
    public double Dusk { get; init; } = 1;

    /// <summary>Clouds, leaves and dirt make light uneven. Swept rooms have little of it.</summary>
    public double Uneven { get; init; } = 2;

    /// <summary>Trees throw long shadows to the lower right.</summary>
    public bool HasTreeShadows { get; init; }

    /// <summary>Light on the floor: from the sky, a window, a flame.</summary>
    public Stage Pool(double x, double y, double rx, double ry, double strength)
    {
        _pools.Add((x, y, rx, ry, strength));
        return this;
    }

    /// <summary>Anything else, painted by hand.</summary>
    public Stage Paint(Action<Canvas, Dice> paint)
    {
        paint(Picture, _dice);
        return this;
    }

    /// <summary>Steps of light on the floor or a wall.</summary>
    private double LightAt(double x, double y)
    {
        var light = Dusk;
        foreach (var (poolX, poolY, rx, ry, strength) in _pools)
        {
            double u = (x - poolX) / rx, v = (y - poolY) / ry;
            light = Math.Max(light, Dusk + strength * (1 - u * u - v * v));
        }
        light += (Noise.Rough(x * 0.018, y * 0.06, Seed + 4) - 0.5) * Uneven;
        if (HasTreeShadows && y > Floor)
        {
            var across = x - (y - Floor) * 1.5;
            if (Math.Sin(across * 0.062) + Math.Sin(across * 0.023 + Seed) > 0.95)
                light -= 0.9;
        }
        return light;
    }

    private int LevelAt(double x, double y) => Math.Clamp((int)LightAt(x, y), 0, Tone.STEPS - 1);

    /// <summary>How large things on the floor look in this row.</summary>
    private static double ScaleAt(double y) => (y - VANISHING) / (NEAR - VANISHING);

    /// <summary>A spot on the floor as seen from above.</summary>
    private static (double X, double Y) FromAbove(double x, double y) =>
        ((x - MIDDLE) / ScaleAt(y), (NEAR - VANISHING) / FLATNESS * Math.Log(y - VANISHING));
}
