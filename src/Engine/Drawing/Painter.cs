using System.Numerics;
using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>
/// Paints one frame. Its canvas counts in text units, 32 to a world unit with y down, so that pictures and
/// texts share one matrix and everything is drawn at the display's own resolution.
/// </summary>
internal sealed class Painter : IDisposable
{
    internal const float UNITS_PER_WORLD_UNIT = 32f;

    private const float UNITS_PER_TEXTURE_PIXEL = 2f;

    internal static readonly SKSamplingOptions HARD_PIXELS = new(SKFilterMode.Nearest);

    // In texture pixels. Less than this can't be seen even at the largest scale.
    private const float SLACK = 1 / 128f;

    private readonly SKPaint _paint = new() { IsAntialias = false };
    private readonly ColorFilters _filters = new();
    private readonly ColouredPictures _coloured = new();
    private readonly SKShader _downwardShade = SKShader.CreateLinearGradient(
        new SKPoint(0, 0), new SKPoint(0, 1), [new SKColor(0, 0, 0, 0), new SKColor(0, 0, 0, 90)], SKShaderTileMode.Clamp);

    private float _pixelsPerUnit;

    internal SKCanvas Canvas { get; private set; } = null!;

    /// <summary>What the camera sees, in units.</summary>
    internal SKRect View { get; private set; }

    /// <summary>True when the canvas belongs to a graphics card, where many tiles in one call are cheaper than many calls.</summary>
    internal bool OnGraphicsCard { get; private set; }

    /// <param name="target">Where the camera's picture stands on the canvas, in display pixels.</param>
    internal void Begin(SKCanvas canvas, bool onGraphicsCard, Vector2 centre, Vector2 sizeInWorldUnits, SKRect target)
    {
        _coloured.BeginFrame();
        Canvas = canvas;
        OnGraphicsCard = onGraphicsCard;
        _pixelsPerUnit = target.Height / (sizeInWorldUnits.Y * UNITS_PER_WORLD_UNIT);
        float left = (centre.X - sizeInWorldUnits.X / 2) * UNITS_PER_WORLD_UNIT;
        float top = -(centre.Y + sizeInWorldUnits.Y / 2) * UNITS_PER_WORLD_UNIT;
        View = new SKRect(left, top, left + target.Width / _pixelsPerUnit, top + target.Height / _pixelsPerUnit);
        canvas.Save();
        canvas.ClipRect(target);
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(_pixelsPerUnit);
        canvas.Translate(-left, -top);
    }

    internal void End()
    {
        Canvas.Restore();
        Canvas = null!;
    }

    /// <summary>The nearest place at which a display pixel begins. Letters set there have hard edges; between two pixels they would blur.</summary>
    internal SKPoint OnWholePixel(float x, float y) => new(
        MathF.Floor((x - View.Left) * _pixelsPerUnit + 0.5f) / _pixelsPerUnit + View.Left,
        MathF.Floor((y - View.Top) * _pixelsPerUnit + 0.5f) / _pixelsPerUnit + View.Top);

    internal void Picture(Cell cell, Vector3 position, Vector2 scale, float angle, in Look look)
    {
        float alpha = look.Alpha;
        if (alpha <= 0 || scale.X == 0 || scale.Y == 0)
            return;
        float width = cell.Width * UNITS_PER_TEXTURE_PIXEL * MathF.Abs(scale.X);
        float height = cell.Height * UNITS_PER_TEXTURE_PIXEL * MathF.Abs(scale.Y);
        float x = position.X * UNITS_PER_WORLD_UNIT;
        float y = -position.Y * UNITS_PER_WORLD_UNIT;
        float left = x - cell.Pivot.X * width;
        float top = y - (1 - cell.Pivot.Y) * height;
        bool turned = angle != 0 || scale.X < 0 || scale.Y < 0;
        if (!turned && !View.IntersectsWith(new SKRect(left, top, left + width, top + height)))
            return;
        if (turned)
        {
            Canvas.Save();
            Canvas.Translate(x, y);
            Canvas.RotateDegrees(-angle);
            Canvas.Scale(MathF.Sign(scale.X), MathF.Sign(scale.Y));
            Canvas.Translate(-x, -y);
        }
        var place = new SKRect(left, top, left + width, top + height);
        if (cell.Texture.OnlyColor is { } only)
            Fill(place, _filters.Apply(only, look), look.Material.Shading);
        else
            Image(cell, place, alpha, look);
        if (look.Material.Shading == Shading.Gradient)
            ShadeDownwards(place, alpha);
        if (turned)
            Canvas.Restore();
    }

    /// <summary>
    /// A piece of a texture without the outermost hair's breadth. Where a display pixel lies right on the edge of a
    /// picture, a graphics card would else show a line of the neighbour on the sheet.
    /// </summary>
    internal static SKRect Inside(float left, float top, float width, float height) =>
        new(left + SLACK, top + SLACK, left + width - SLACK, top + height - SLACK);

    /// <summary>A paint that colours pictures as the look says. Valid until the next call.</summary>
    internal SKPaint PaintFor(in Look look, float alpha)
    {
        _paint.Shader = null;
        _paint.ColorF = new SKColorF(1, 1, 1, Math.Min(alpha, 1));
        _paint.ColorFilter = _filters.For(look);
        _paint.BlendMode = look.Material.Shading == Shading.Additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        return _paint;
    }

    /// <summary>What to draw with the paint in place of a picture.</summary>
    internal SKImage Coloured(SKImage image, SKPaint paint) => _coloured.For(image, paint);

    private void Image(Cell cell, SKRect place, float alpha, in Look look)
    {
        if (cell.Texture.Image is not { } image)
            return;
        var paint = PaintFor(look, alpha);
        image = Coloured(image, paint);
        if (cell == cell.Texture.Whole && cell.Texture.Filled is var parts && parts.Length != 1)
        {
            Parts(image, parts, place, paint);
            return;
        }
        var area = cell.Texture.FromTop(cell.Area);
        var source = Inside(area.X, area.Y, area.Width, area.Height);
        Canvas.DrawImage(image, source, place, HARD_PIXELS, paint);
    }

    private void Parts(SKImage image, ReadOnlySpan<SKRectI> parts, SKRect place, SKPaint paint)
    {
        float across = place.Width / image.Width, down = place.Height / image.Height;
        foreach (var part in parts)
        {
            var there = new SKRect(place.Left + part.Left * across, place.Top + part.Top * down,
                place.Left + part.Right * across, place.Top + part.Bottom * down);
            if (View.IntersectsWith(there))
                Canvas.DrawImage(image, Inside(part.Left, part.Top, part.Width, part.Height), there, HARD_PIXELS, paint);
        }
    }

    private void Fill(SKRect place, Color color, Shading shading)
    {
        // Half a virtual pixel would fall between the pixels of a small window.
        float thinnest = 1 / _pixelsPerUnit;
        place.Right = Math.Max(place.Right, place.Left + thinnest);
        place.Bottom = Math.Max(place.Bottom, place.Top + thinnest);
        _paint.Shader = null;
        _paint.ColorFilter = null;
        _paint.BlendMode = shading == Shading.Additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        _paint.ColorF = new SKColorF(Math.Min(color.R, 1), Math.Min(color.G, 1), Math.Min(color.B, 1), Math.Min(color.A, 1));
        Canvas.DrawRect(place, _paint);
    }

    private void ShadeDownwards(SKRect place, float alpha)
    {
        _paint.ColorFilter = null;
        _paint.BlendMode = SKBlendMode.SrcOver;
        _paint.Shader = _downwardShade;
        _paint.ColorF = new SKColorF(1, 1, 1, Math.Min(alpha, 1));
        Canvas.Save();
        Canvas.Translate(place.Left, place.Top);
        Canvas.Scale(place.Width, place.Height);
        Canvas.DrawRect(0, 0, 1, 1, _paint);
        Canvas.Restore();
        _paint.Shader = null;
    }

    public void Dispose()
    {
        _paint.Dispose();
        _filters.Dispose();
        _coloured.Dispose();
        _downwardShade.Dispose();
    }
}
