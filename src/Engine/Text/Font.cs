using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>A typeface at any size. Sizes are in text units, two to a virtual pixel.</summary>
public sealed class Font(string name, SKTypeface typeface)
{
    private readonly Dictionary<(float Size, bool Soft), SKFont> _cuts = [];

    public string Name { get; } = name;

    /// <summary>How wide the whole text is on one line, in text units. The same at every display size.</summary>
    public float Measure(string text, float size) => text.Length == 0 ? 0 : Cut(size, false).MeasureText(text);

    internal SKFont Cut(float size, bool soft)
    {
        if (_cuts.TryGetValue((size, soft), out var cut))
            return cut;
        cut = new SKFont(typeface, size)
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
            Edging = soft ? SKFontEdging.Antialias : SKFontEdging.Alias,
        };
        _cuts.Add((size, soft), cut);
        return cut;
    }
}
