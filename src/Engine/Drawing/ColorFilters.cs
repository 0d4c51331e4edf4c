using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>
/// Turns looks into colour filters and keeps them, for a filter costs more to make than to use.
/// Neutral looks need none; plain darkening takes the cheap multiply instead of a full matrix.
/// </summary>
internal sealed class ColorFilters : IDisposable
{
    private const int MOST_KEPT = 1024;
    private const float RED_WEIGHT = 0.299f, GREEN_WEIGHT = 0.587f, BLUE_WEIGHT = 0.114f;

    private readonly Dictionary<Recipe, SKColorFilter> _kept = [];
    private readonly float[] _matrix = new float[20];

    private readonly record struct Recipe(int R, int G, int B, int Saturation, int Hue);

    internal SKColorFilter? For(in Look look)
    {
        var (factor, saturation, hue) = Effect(look);
        var recipe = new Recipe(Steps(factor.R), Steps(factor.G), Steps(factor.B), Steps(saturation), Steps(hue));
        if (recipe == new Recipe(Steps(1), Steps(1), Steps(1), Steps(1), 0))
            return null;
        if (_kept.TryGetValue(recipe, out var filter))
            return filter;
        if (_kept.Count >= MOST_KEPT)
            Dispose();
        bool onlyDarker = saturation == 1 && hue == 0 && factor is { R: <= 1, G: <= 1, B: <= 1 };
        filter = onlyDarker
            ? SKColorFilter.CreateBlendMode(new SKColor((byte)(factor.R * 255 + 0.5f), (byte)(factor.G * 255 + 0.5f), (byte)(factor.B * 255 + 0.5f)),
                SKBlendMode.Modulate)
            : SKColorFilter.CreateColorMatrix(FillMatrix(factor, saturation, hue));
        _kept.Add(recipe, filter);
        return filter;
    }

    /// <summary>What the look makes of one single colour.</summary>
    internal Color Apply(Color color, in Look look)
    {
        var (factor, saturation, hue) = Effect(look);
        var m = FillMatrix(factor, saturation, hue);
        return new Color(
            m[0] * color.R + m[1] * color.G + m[2] * color.B,
            m[5] * color.R + m[6] * color.G + m[7] * color.B,
            m[10] * color.R + m[11] * color.G + m[12] * color.B,
            color.A * look.Alpha);
    }

    public void Dispose()
    {
        foreach (var filter in _kept.Values)
            filter.Dispose();
        _kept.Clear();
    }

    private static (Color Factor, float Saturation, float Hue) Effect(in Look look) => look.Material.Shading switch
    {
        Shading.Tinted => (new Color(look.Tint.R * 2, look.Tint.G * 2, look.Tint.B * 2), look.Saturation, look.Hue),
        Shading.Grey => (look.Color, 0, 0),
        _ => (look.Color, 1, 0),
    };

    // Half a step of a byte is finer than anyone can see, and keeps long fades from filling the store.
    private static int Steps(float value) => (int)(value * 512 + 0.5f);

    private float[] FillMatrix(Color factor, float saturation, float hue)
    {
        // Turning the hue is a rotation about the grey axis.
        float cos = MathF.Cos(hue * MathF.Tau), sin = MathF.Sin(hue * MathF.Tau);
        float even = (1 - cos) / 3, twist = sin * 0.57735027f;
        float same = cos + even, next = even - twist, last = even + twist;
        Span<float> turned = [same, next, last, last, same, next, next, last, same];
        Span<float> weights = [RED_WEIGHT, GREEN_WEIGHT, BLUE_WEIGHT];
        Span<float> factors = [factor.R, factor.G, factor.B];
        for (int column = 0; column < 3; column++)
        {
            float grey = 0;
            for (int row = 0; row < 3; row++)
                grey += weights[row] * turned[row * 3 + column];
            for (int row = 0; row < 3; row++)
                _matrix[row * 5 + column] = factors[row] * (grey + (turned[row * 3 + column] - grey) * saturation);
        }
        _matrix[18] = 1;
        return _matrix;
    }
}
