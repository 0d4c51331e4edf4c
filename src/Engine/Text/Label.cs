/*
 * Draws a line of text from a shaped blob that is kept between frames. Changing font, size or text
 * only marks the blob as old, and the next Draw that gets past its early exits builds it anew, so
 * several changes cost one shaping. Colour, outline, room and scale are read at each Draw and need
 * no new blob.
 */
using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>One line of text. Its place is the upper left corner of the line.</summary>
public sealed class Label(string name = "", Node? parent = null) : Drawable(name, parent, isText: true)
{
    private const float OUTLINE_WIDTH = 2f;

    private static readonly SKPaint _letters = new() { IsAntialias = true };
    /// <summary>
    /// A stroke lies half inside the letter's edge, so twice the width leaves 2 units showing
    /// outside once the letters cover the rest.
    /// </summary>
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
    private bool _shapeIsOld = true;
    private float _ascent;

    public Font? Font
    {
        get => _font;
        set
        {
            // Or-ing keeps an earlier change marked when a later value is the same.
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

    /// <summary>Between the top of the line and the top of the typeface, in text units.</summary>
    public float RoomAbove { get; set; }

    /// <summary>How wide the whole text is on one line, in text units.</summary>
    public float PreferredWidth => _font == null ? 0 : _font.Measure(_text, _size);

    internal override void Draw(Painter painter)
    {
        if (_font == null || Color.A <= 0)
            return;
        if (_shapeIsOld)
            Shape();
        if (_shape == null)
            return;
        var canvas = painter.Canvas;
        var position = Position;
        var scale = Scale;
        // World y points up, canvas y down. Skia draws from the letters' own line: with room 3,
        // ascent 20 and scale 2 it lies 46 units below the top.
        var place = painter.OnWholePixel(
            position.X * Painter.UNITS_PER_WORLD_UNIT,
            -position.Y * Painter.UNITS_PER_WORLD_UNIT + (RoomAbove + _ascent) * scale.Y);
        bool scaled = scale.X != 1 || scale.Y != 1;
        if (scaled)
        {
            // Moving the origin first keeps the scale from shifting the place itself.
            canvas.Save();
            canvas.Translate(place.X, place.Y);
            canvas.Scale(scale.X, scale.Y);
            place = default;
        }
        if (Outline)
        {
            _outline.ColorF = new SKColorF(0, 0, 0, Math.Min(Color.A, 1));
            canvas.DrawText(_shape, place.X, place.Y, _outline);
        }
        _letters.ColorF = new SKColorF(Color.R, Color.G, Color.B, Math.Min(Color.A, 1));
        canvas.DrawText(_shape, place.X, place.Y, _letters);
        if (scaled)
            canvas.Restore();
    }

    private void Shape()
    {
        _shape?.Dispose();
        // Null when there is nothing to see; the cleared flag then spares later draws another try.
        _shape = _font!.Shape(_text, _size);
        _ascent = _font.Ascent(_size);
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
