using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>A picture, drawn with hard pixels at any size. Its pixels may be let go while nobody sees it, and come back by themselves.</summary>
public sealed class Texture : IDisposable
{
    private static readonly SKPngEncoderOptions QUICK_PNG = new(SKPngEncoderFilterFlags.Up, zLibLevel: 1);

    /// <summary>One white pixel, for plain areas of any colour.</summary>
    public static readonly Texture White = OnePixel(SKColors.White);

    /// <summary>In pixels: so finely a large picture is searched for empty parts.</summary>
    private const int BLOCK = 16;

    private const int LARGE = 512 * 256;

    private readonly Func<SKImage>? _reload;
    private SKImage? _image;
    private SKRectI[]? _filled;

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

    /// <summary>
    /// What there is to paint, from the top. Of a large picture of lamps in the night most is empty, and a blend that changes nothing takes as
    /// long as one that does.
    /// </summary>
    internal ReadOnlySpan<SKRectI> Filled => _filled ??= FindFilled();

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

    private SKRectI[] FindFilled()
    {
        var whole = SKRectI.Create(Width, Height);
        if (Width * Height < LARGE || Image is not { } image)
            return [whole];
        using var pixels = image.PeekPixels();
        if (pixels == null || pixels.AlphaType == SKAlphaType.Opaque || pixels.BytesPerPixel != 4)
            return [whole];
        var colours = pixels.GetPixelSpan<uint>();
        var found = new List<SKRectI>();
        for (int top = 0; top < Height; top += BLOCK)
            for (int left = 0, begin = -1; left <= Width; left += BLOCK)
            {
                bool isFilled = left < Width && IsFilled(colours, pixels.RowBytes / 4, left, top);
                if (isFilled && begin < 0)
                    begin = left;
                if (!isFilled && begin >= 0)
                {
                    found.Add(new SKRectI(begin, top, Math.Min(left, Width), Math.Min(top + BLOCK, Height)));
                    begin = -1;
                }
                if (left < Width && left + BLOCK > Width && begin >= 0)
                {
                    found.Add(new SKRectI(begin, top, Width, Math.Min(top + BLOCK, Height)));
                    break;
                }
            }
        return [.. found];
    }

    private bool IsFilled(ReadOnlySpan<uint> colours, int row, int left, int top)
    {
        int wide = Math.Min(BLOCK, Width - left), bottom = Math.Min(top + BLOCK, Height);
        for (int y = top; y < bottom; y++)
            if (colours.Slice(y * row + left, wide).ContainsAnyExcept(0u))
                return true;
        return false;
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
