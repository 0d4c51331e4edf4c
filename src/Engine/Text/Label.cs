using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>One line of text. Its place is the upper left corner of the line.</summary>
public sealed class Label(string name = "", Node? parent = null) : Drawable(name, parent, isText: true)
{
    private const float OUTLINE_WIDTH = 2f;

    private static readonly SKPaint _letters = new() { IsAntialias = true };
    private static readonly SKPaint _outline = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = OUTLINE_WIDTH * 2,
        StrokeJoin = SKStrokeJoin.Miter,
    };

    private Font? _font;
    private float _size;
    private string _text = "";
    private SKTextBlob? _shape;
    private bool _shapeIsSoft;
    private bool _shapeIsOld = true;
    private float _ascent;

    public Font? Font
    {
        get => _font;
        set
        {
            _shapeIsOld |= _font != value;
            _font = value;
        }
    }

    /// <summary>In text units, two to a virtual pixel.</summary>
    public float Size
    {
        get => _size;
        set
        {
            _shapeIsOld |= _size != value;
            _size = value;
        }
    }

    public string Text
    {
        get => _text;
        set
        {
            _shapeIsOld |= _text != value;
            _text = value;
        }
    }

    public Color Color { get; set; } = Color.White;

    public bool Outline { get; set; }

    /// <summary>How wide the whole text is on one line, in text units.</summary>
    public float PreferredWidth => _font == null ? 0 : _font.Measure(_text, _size);

    internal override void Draw(Painter painter)
    {
        if (_font == null || Color.A <= 0)
            return;
        if (_shapeIsOld || _shapeIsSoft != painter.SoftText)
            Shape(painter.SoftText);
        if (_shape == null)
            return;
        var canvas = painter.Canvas;
        var position = Position;
        var scale = Scale;
        float x = position.X * Painter.UNITS_PER_WORLD_UNIT, y = -position.Y * Painter.UNITS_PER_WORLD_UNIT;
        bool scaled = scale.X != 1 || scale.Y != 1;
        if (scaled)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(scale.X, scale.Y);
            x = y = 0;
        }
        float baseline = y + _ascent;
        if (Outline)
        {
            _outline.ColorF = new SKColorF(0, 0, 0, Math.Min(Color.A, 1));
            canvas.DrawText(_shape, x, baseline, _outline);
        }
        _letters.ColorF = new SKColorF(Color.R, Color.G, Color.B, Math.Min(Color.A, 1));
        canvas.DrawText(_shape, x, baseline, _letters);
        if (scaled)
            canvas.Restore();
    }

    private void Shape(bool soft)
    {
        _shape?.Dispose();
        var cut = _font!.Cut(_size, soft);
        _shape = _text.Length == 0 ? null : SKTextBlob.Create(_text, cut);
        _ascent = -cut.Metrics.Ascent;
        _shapeIsSoft = soft;
        _shapeIsOld = false;
    }

    private protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _shape?.Dispose();
        _shape = null;
        _shapeIsOld = true;
    }
}
