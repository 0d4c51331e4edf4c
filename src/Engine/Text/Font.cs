using System.Text;
using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>
/// A typeface at any size. Letters that it lacks are taken from the system's Japanese one, or lent to that one, and set on the same line.
/// Sizes are in text units, two to a virtual pixel.
/// </summary>
public sealed class Font
{
    // Ideographs fill a square whose lower edge lies a little below the line that other letters stand on.
    private const float IDEOGRAPH_ASCENT = 0.88f;

    // Beside capitals, an ideograph looks as large when its square is a quarter higher.
    private const float IDEOGRAPH_TO_CAPITAL = 1.25f;

    private readonly Lazy<SKTypeface> _typeface;
    private readonly Dictionary<float, SKFont> _cuts = [];
    private readonly bool _ofIdeographs;

    public Font(string name, SKTypeface typeface) : this(name, new Lazy<SKTypeface>(typeface), ofIdeographs: false)
    {
    }

    /// <param name="ofIdeographs">Its lines are as high as its letters, whatever the typeface says: each system brings another one.</param>
    internal Font(string name, Lazy<SKTypeface> typeface, bool ofIdeographs)
    {
        Name = name;
        _typeface = typeface;
        _ofIdeographs = ofIdeographs;
    }

    public string Name { get; }

    /// <summary>How wide the whole text is on one line, in text units. The same at every display size.</summary>
    public float Measure(string text, float size)
    {
        var cut = Cut(size);
        if (IsWholeIn(cut, text))
            return cut.MeasureText(text);
        float width = 0;
        foreach (var (part, partCut) in Parts(text, size))
            width += partCut.MeasureText(part);
        return width;
    }

    /// <summary>How far the middle of its large letters lies below the top of the line.</summary>
    public float Middle(float size) => _ofIdeographs ? size / 2 : Ascent(size) - Cut(size).Metrics.CapHeight / 2;

    /// <summary>How far the letters' own line lies below the top of the line.</summary>
    internal float Ascent(float size) => _ofIdeographs ? size * IDEOGRAPH_ASCENT : -Cut(size).Metrics.Ascent;

    /// <summary>The letters side by side, or none when there is nothing to see.</summary>
    internal SKTextBlob? Shape(string text, float size)
    {
        var cut = Cut(size);
        if (IsWholeIn(cut, text))
            return SKTextBlob.Create(text, cut);
        using var builder = new SKTextBlobBuilder();
        float x = 0;
        foreach (var (part, partCut) in Parts(text, size))
        {
            builder.AddRun(partCut.GetGlyphs(part), partCut, new SKPoint(x, 0));
            x += partCut.MeasureText(part);
        }
        return builder.Build();
    }

    private bool IsWholeIn(SKFont cut, string text) => cut.ContainsGlyphs(text) || (_ofIdeographs && SystemFonts.Letters == null);

    // Neighbours from the same typeface stay together.
    private List<(string Text, SKFont Cut)> Parts(string text, float size)
    {
        var own = Cut(size);
        var borrowed = _ofIdeographs ? SystemFonts.Letters!.Cut(size)
            : (_typeface.Value.IsBold ? SystemFonts.JapaneseBold : SystemFonts.Japanese).Cut(own.Metrics.CapHeight * IDEOGRAPH_TO_CAPITAL);
        var parts = new List<(string, SKFont)>();
        int start = 0, at = 0;
        SKFont? current = null;
        foreach (var letter in text.EnumerateRunes())
        {
            var cut = own.ContainsGlyph(letter.Value) ? own : borrowed;
            if (cut != current && current != null)
            {
                parts.Add((text[start..at], current));
                start = at;
            }
            current = cut;
            at += letter.Utf16SequenceLength;
        }
        if (current != null)
            parts.Add((text[start..], current));
        return parts;
    }

    private SKFont Cut(float size)
    {
        if (_cuts.TryGetValue(size, out var cut))
            return cut;
        cut = new SKFont(_typeface.Value, size)
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
            Edging = SKFontEdging.Antialias,
        };
        _cuts.Add(size, cut);
        return cut;
    }
}
