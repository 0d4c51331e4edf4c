/*
 * Turns a canvas of inks into PNG bytes and writes them to the asset folder or to a path. A canvas
 * first gets its colours and its enlargement in Encode; a bitmap has both already and is only
 * packed.
 */
using SkiaSharp;

namespace Quillmere.Workshop.Kit;

public static class Png
{
    private static readonly SKPngEncoderOptions _small = new(SKPngEncoderFilterFlags.NoFilters, 9);

    /// <summary>Puts a picture where the game looks for it: "System/system3" becomes Sprites/System/system3.png.</summary>
    public static void Picture(this AssetFolder assets, string name, Canvas picture) =>
        assets.Write($"Sprites/{name}.png", Encode(picture));

    public static byte[] Encode(Canvas picture, int scale = 1)
    {
        // Unpremul keeps the palette colour exact under a low alpha, such as that of a ground
        // shadow; premultiplied storage would round it.
        using var bitmap = new SKBitmap(new SKImageInfo(picture.Width * scale, picture.Height * scale, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        var pixels = new SKColor[bitmap.Width * bitmap.Height];
        // Whole division repeats each ink: at scale 3 the columns 0 to 2 read x 0, and 3 to 5 read
        // x 1.
        for (int y = 0; y < bitmap.Height; y++)
            for (int x = 0; x < bitmap.Width; x++)
                pixels[y * bitmap.Width + x] = Palette.Colour(picture[x / scale, y / scale]);
        bitmap.Pixels = pixels;
        return Encode(bitmap);
    }

    private static byte[] Encode(SKBitmap bitmap)
    {
        using var pixmap = bitmap.PeekPixels();
        using var data = pixmap.Encode(_small) ?? throw new InvalidOperationException("The picture could not be packed.");
        return data.ToArray();
    }

    /// <summary>For a look at something that is not finished: writes it anywhere, enlarged.</summary>
    public static void Save(this Canvas picture, string path, int scale = 1) => Save(path, Encode(picture, scale));

    /// <inheritdoc cref="Save(Canvas, string, int)"/>
    public static void Save(this SKBitmap bitmap, string path) => Save(path, Encode(bitmap));

    private static void Save(string path, byte[] file)
    {
        // The full path comes first because a bare "out.png" names no folder; a folder that exists
        // already is left as it is.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, file);
    }
}
