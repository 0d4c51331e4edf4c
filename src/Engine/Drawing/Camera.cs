using System.Numerics;
using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>Looks straight at the world. It shows <see cref="Height"/> world units from top to bottom and as many across as fit.</summary>
public sealed class Camera : Node
{
    private readonly Painter _painter = new();

    public Camera(string name) : base(name) => Main ??= this;

    /// <summary>The one whose picture the window shows: the first that was made.</summary>
    public static Camera? Main { get; private set; }

    public float Height { get; set; } = 15f;

    public Color Background { get; set; } = Color.Black;

    /// <summary>Where on the display the picture stands, in display pixels from the top left. Outside it the display is black.</summary>
    public Rect PixelArea { get; set; }

    /// <summary>What it shows, in world units from the lower left corner.</summary>
    public Rect View
    {
        get
        {
            float width = PixelArea.Height > 0 ? Height * PixelArea.Width / PixelArea.Height : 0;
            return new Rect(Position.X - width / 2, Position.Y - Height / 2, width, Height);
        }
    }

    /// <summary>Where in the world a finger points.</summary>
    public Vector2 WorldAt(Touch touch)
    {
        if (PixelArea.Height <= 0)
            return new Vector2(Position.X, Position.Y);
        float unit = Height / PixelArea.Height;
        float pixelsFromTop = Display.Height - touch.Y - PixelArea.Y;
        return new Vector2(View.X + (touch.X - PixelArea.X) * unit, View.Top - pixelsFromTop * unit);
    }

    /// <summary>Paints the world into the pixel area.</summary>
    public void Draw(SKCanvas canvas, bool onGraphicsCard = false)
    {
        canvas.Clear(SKColors.Black);
        if (PixelArea is { Width: > 0, Height: > 0 })
            Paint(canvas, onGraphicsCard, new SKRect(PixelArea.X, PixelArea.Y, PixelArea.Right, PixelArea.Top));
    }

    /// <summary>One picture of the world on solid black, at a size of its own.</summary>
    public SKImage Photograph(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var background = Background;
        Background = Color.Black;
        Paint(surface.Canvas, false, new SKRect(0, 0, width, height));
        Background = background;
        return surface.Snapshot();
    }

    /// <summary>A picture so small that it is drawn at twice the size and shrunk: no thin line gets lost.</summary>
    public Texture Miniature(int width, int height)
    {
        using var large = Photograph(2 * width, 2 * height);
        using var small = new SKBitmap(large.Info.WithSize(width, height));
        large.ScalePixels(small.PeekPixels(), new SKSamplingOptions(SKFilterMode.Linear));
        small.SetImmutable();
        return new Texture("Miniature", SKImage.FromBitmap(small));
    }

    private void Paint(SKCanvas canvas, bool onGraphicsCard, SKRect target)
    {
        var centre = Position;
        _painter.Begin(canvas, onGraphicsCard, new Vector2(centre.X, centre.Y), new Vector2(Height * target.Width / target.Height, Height), target);
        canvas.Clear(new SKColorF(Background.R, Background.G, Background.B, Background.A));
        DrawList.Draw(_painter);
        _painter.End();
    }

    private protected override void OnDestroyed()
    {
        _painter.Dispose();
        if (Main == this)
            Main = null;
    }
}
