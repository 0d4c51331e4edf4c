using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>A picture, drawn with hard pixels at any size. Its pixels may be let go while nobody sees it, and come back by themselves.</summary>
public sealed class Texture : IDisposable
{
    private static readonly SKPngEncoderOptions QUICK_PNG = new(SKPngEncoderFilterFlags.Up, zLibLevel: 1);

    /// <summary>One white pixel, for plain areas of any colour.</summary>
    public static readonly Texture White = OnePixel(SKColors.White);

    private readonly Func<SKImage>? _reload;
    private SKImage? _image;

    public Texture(string name, SKImage image, Func<SKImage>? reload = null)
    {
        Name = name;
        Width = image.Width;
        Height = image.Height;
        _image = image;
        _reload = reload;
        Whole = new Cell(this, new Rect(0, 0, Width, Height));
        OnlyColor = Width == 1 && Height == 1 ? FirstPixel(image) : null;
    }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>The whole picture as one cell, held by its lower left corner.</summary>
    public Cell Whole { get; }

    internal SKImage? Image
    {
        get
        {
            SeenAt = Clock.Now;
            return _image ??= _reload?.Invoke();
        }
    }

    /// <summary>When it was last painted, by the engine's clock.</summary>
    internal double SeenAt { get; private set; } = Clock.Now;

    /// <summary>The colour of a one-pixel texture, which is stretched so often that it is painted as a plain area.</summary>
    internal Color? OnlyColor { get; }

    public static Texture FromPng(string name, ReadOnlySpan<byte> png) => new(name, Decode(name, png));

    public static Texture FromFile(string name, string file) =>
        new(name, Decode(name, File.ReadAllBytes(file)), () => Decode(name, File.ReadAllBytes(file)));

    /// <summary>Turns an area that is counted from the picture's top into one that is counted from its bottom, and back.</summary>
    public Rect FromTop(Rect area) => area with { Y = Height - area.Y - area.Height };

    /// <summary>Packed quickly rather than as small as can be.</summary>
    public byte[] ToPng()
    {
        using var pixels = Image?.PeekPixels() ?? throw new ObjectDisposedException(Name);
        using var png = pixels.Encode(QUICK_PNG);
        return png!.ToArray();
    }

    /// <summary>Lets the pixels go until someone looks again.</summary>
    internal void LetGo()
    {
        if (_reload != null)
            Dispose();
    }

    /// <summary>For textures made in memory: gone for good.</summary>
    public void Dispose()
    {
        _image?.Dispose();
        _image = null;
    }

    private static Texture OnePixel(SKColor color)
    {
        using var pixel = new SKBitmap(1, 1);
        pixel.Erase(color);
        return new Texture("Pixel", SKImage.FromBitmap(pixel));
    }

    private static SKImage Decode(string name, ReadOnlySpan<byte> png)
    {
        using var encoded = (png.IsEmpty ? null : SKImage.FromEncodedData(png)) ?? throw new InvalidDataException($"\"{name}\" is not a picture.");
        return encoded.ToRasterImage(true);
    }

    private static Color FirstPixel(SKImage image)
    {
        using var pixels = image.PeekPixels();
        var pixel = pixels.GetPixelColor(0, 0);
        return Color.FromBytes(pixel.Red, pixel.Green, pixel.Blue, pixel.Alpha);
    }
}
