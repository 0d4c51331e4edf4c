using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>How a form is set off from what lies behind it.</summary>
public enum Edge { None, Soft, Hard }

/// <summary>
/// One part of a figure: an outline that is blown up like a cushion, with ridges and grooves pressed into it,
/// and then lit. The light is cut into the few steps of the tone.
/// </summary>
public sealed class Form
{
    /// <summary>Light values at which the next lighter step begins: shade, base, light, shine.</summary>
    public static readonly float[] Cloth = [-0.12f, 0.34f, 0.84f, 2], Skin = [-0.25f, 0.22f, 0.86f, 2],
        Metal = [0.05f, 0.38f, 0.72f, 0.93f], Hair = [-0.05f, 0.36f, 0.78f, 0.97f], Flame = [0.22f, 0.42f, 0.62f, 0.84f];

    /// <summary>Samples per pixel, each way. A pixel counts from half cover: clean steps and no blur.</summary>
    private const int SAMPLES = 4;

    private readonly List<(Vector2[] Line, float Width, float Height)> _folds = [];

    public required Tone Tone { get; init; }
    public required Vector2[] Outline { get; init; }

    /// <summary>Further outlines that melt into the first: tongues of one flame, toes of one foot.</summary>
    public Vector2[][] Also { get; init; } = [];

    /// <summary>Shines by itself: the steps follow its thickness, from a dark rim to a white heart.</summary>
    public bool Glows { get; init; }

    /// <summary>1 is round as a ball, 0.3 nearly flat.</summary>
    public float Round { get; init; } = 1;

    /// <summary>Light added everywhere, or taken away from parts on the far side.</summary>
    public float Lift { get; init; }

    public Edge Edge { get; init; } = Edge.Hard;

    /// <summary>How many pixels of shadow this part throws on the parts behind it.</summary>
    public int Casts { get; init; } = 1;

    /// <summary>Parts of one group have no line between them.</summary>
    public string Group { get; init; } = "";

    public float[] Bands { get; init; } = Cloth;

    /// <summary>Presses a groove (height below 0) or a ridge (above 0) into the form.</summary>
    public Form Fold(Vector2[] line, float width, float height)
    {
        _folds.Add((line, width, height));
        return this;
    }

    /// <summary>Calls paint(x, y, level) for every pixel of the form.</summary>
    /// <param name="placed">Where a point of the form comes to lie.</param>
    public void Rasterise(Converter<Vector2, Vector2> placed, float zoom, Action<int, int, int> paint)
    {
        Vector2[] Scaled(Vector2[] line) => Array.ConvertAll(line, placed);
        Vector2[][] outlines = [Scaled(Outline), .. Also.Select(Scaled)];
        Vector2 low = outlines[0][0], high = low;
        foreach (var outline in outlines)
            foreach (var point in outline)
                (low, high) = (Vector2.Min(low, point), Vector2.Max(high, point));
        int left = (int)MathF.Floor(low.X) - 1, top = (int)MathF.Floor(low.Y) - 1;
        var cushion = new Cushion(((int)MathF.Ceiling(high.X) + 1 - left) * SAMPLES, ((int)MathF.Ceiling(high.Y) + 1 - top) * SAMPLES, SAMPLES);
        foreach (var outline in outlines)
            cushion.Include(outline, left, top);
        cushion.Inflate();
        foreach (var (line, width, height) in _folds)
            cushion.Press(Scaled(line), left, top, width * zoom, height * zoom);

        float thickest = Glows ? cushion.Highest : 1;
        for (int y = 0; y < cushion.Height / SAMPLES; y++)
            for (int x = 0; x < cushion.Width / SAMPLES; x++)
            {
                int covered = 0;
                float light = 0f;
                for (int j = y * SAMPLES; j < (y + 1) * SAMPLES; j++)
                    for (int i = x * SAMPLES; i < (x + 1) * SAMPLES; i++)
                        if (cushion.Covers(i, j))
                        {
                            covered++;
                            light += Glows ? cushion[i, j] / thickest : Vector3.Dot(cushion.Normal(i, j, Round), Light.Sun);
                        }
                if (covered * 2 >= SAMPLES * SAMPLES)
                    paint(left + x, top + y, Level(light / covered + Lift));
            }
    }

    private int Level(float light)
    {
        int level = 1;
        foreach (float band in Bands)
            if (light > band)
                level++;
        return level;
    }
}
