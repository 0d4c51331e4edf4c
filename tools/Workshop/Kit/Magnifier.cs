/*
 * Cuts a part out of a picture file, lays it over a chequered ground and writes it enlarged, each
 * source pixel becoming a hard block of zoom by zoom pixels. Look returns an exit code: 1 for a
 * wrong number of words, 0 once the result is written.
 */
using SkiaSharp;

namespace Quillmere.Workshop.Kit;

/// <summary>Enlarges a part of a finished picture, to judge single pixels. What is see-through lies on a chequered ground.</summary>
public static class Magnifier
{
    public static int Look(ReadOnlySpan<string> args)
    {
        if (args.Length is not (3 or 7))
        {
            Console.Error.WriteLine("look FILE [x y w h] zoom out.png");
            return 1;
        }
        using var picture = SKBitmap.Decode(args[0]) ?? throw new FileNotFoundException($"{args[0]} is no picture.");
        // Zoom and target are counted from the end, so both forms share them; without x y w h the
        // part is the whole picture.
        int zoom = int.Parse(args[^2]), left = 0, top = 0, width = picture.Width, height = picture.Height;
        if (args.Length == 7)
            (left, top, width, height) = (int.Parse(args[1]), int.Parse(args[2]), int.Parse(args[3]), int.Parse(args[4]));
        (width, height) = (Math.Min(width, picture.Width - left), Math.Min(height, picture.Height - top));

        using var large = new SKBitmap(width * zoom, height * zoom);
        using (var canvas = new SKCanvas(large))
        {
            using var paint = new SKPaint();
            const int SQUARE = 8;
            for (int y = 0; y < height * zoom; y += SQUARE)
                for (int x = 0; x < width * zoom; x += SQUARE)
                {
                    // Both x and y are multiples of SQUARE, so the sum counts squares: (8, 0)
                    // gives 1 and stone3, (8, 8) gives 2 and stone2.
                    paint.Color = Palette.Colour((x + y) / SQUARE % 2 == 0 ? "stone2" : "stone3");
                    canvas.DrawRect(x, y, SQUARE, SQUARE, paint);
                }
            using var image = SKImage.FromBitmap(picture);
            canvas.DrawImage(image, SKRect.Create(left, top, width, height),
                SKRect.Create(width * zoom, height * zoom), new SKSamplingOptions(SKFilterMode.Nearest));
        }
        large.Save(args[^1]);
        return 0;
    }
}
