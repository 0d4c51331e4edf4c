using SkiaSharp;

namespace Quillmere.Workshop.Kit;

/// <summary>
/// A broad pen held at one angle. Dragged along plain lines it gives them thick and thin parts, as the hand does;
/// that is where the large letters of the title and the logos come from.
/// </summary>
public sealed class QuillPen(double width, double degrees, double ink = 0.7)
{
    private const int FINE = 8;

    /// <summary>The way of the pen for each letter, and the gap after it.</summary>
    private static readonly Dictionary<char, (int Gap, string Path)> _letters = Resource.Text("strokes.txt").Split('\n')
        .Where(line => line.Length > 0 && !line.StartsWith("--"))
        .Select(line => line.Split(' ', 3))
        .Where(words => words[0].Length == 1)
        .ToDictionary(words => words[0][0], words => (int.Parse(words[1]), words[2]));

    /// <summary>Writes a word as a flat shape, cut to its edges at the left and right.</summary>
    /// <param name="height">Room above the baseline, and a third of it below.</param>
    /// <param name="gaps">Corrections of the gaps between the letters.</param>
    public Canvas Write(string word, double zoom, int height, Ink colour, params ReadOnlySpan<double> gaps)
    {
        const int MARGIN = 8;
        var sheet = new Canvas((int)(word.Length * 22 * zoom) + 2 * MARGIN, height + height / 3);
        var (left, end) = ((double)MARGIN, 0);
        for (int i = 0; i < word.Length; i++)
        {
            if (word[i] == ' ')
            {
                left += 6 * zoom;
                continue;
            }
            var (gap, path) = _letters[word[i]];
            bool[,] cells = Cover(path, zoom, sheet.Width, sheet.Height, Math.Round(left), height);
            int right = 0;
            sheet.Map((x, y, old) =>
            {
                if (!cells[x, y])
                    return old;
                right = y < height ? Math.Max(right, x) : right;
                end = Math.Max(end, x);
                return colour;
            });
            left = right + (gap + (i < gaps.Length ? gaps[i] : 0)) * zoom;
        }
        int start = Enumerable.Range(0, sheet.Width).First(x => Enumerable.Range(0, sheet.Height).Any(y => sheet.Has(x, y)));
        return sheet.Cut(start, 0, end + 1 - start, sheet.Height);
    }

    /// <summary>Which cells of a grid the ink of one letter covers at least by half.</summary>
    private bool[,] Cover(string path, double zoom, int columns, int rows, double left, double baseline)
    {
        using var lines = SKPath.ParseSvgPathData(path) ?? throw new FormatException($"Not a path: {path}");
        using var sheet = new SKBitmap(new SKImageInfo(columns * FINE, rows * FINE, SKColorType.Gray8, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Black);
        canvas.Scale(FINE);
        canvas.Translate((float)left, (float)baseline);
        canvas.Scale((float)zoom);
        using var paint = new SKPaint { Color = SKColors.White, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = (float)ink, StrokeJoin = SKStrokeJoin.Round };
        Drag(canvas, lines, paint);

        bool[,] cells = new bool[columns, rows];
        var pixels = sheet.GetPixelSpan();
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < columns; x++)
            {
                int covered = 0;
                for (int j = y * FINE; j < (y + 1) * FINE; j++)
                    for (int i = x * FINE; i < (x + 1) * FINE; i++)
                        covered += pixels[j * sheet.RowBytes + i] > 127 ? 1 : 0;
                cells[x, y] = covered * 2 >= FINE * FINE;
            }
        return cells;
    }

    private void Drag(SKCanvas canvas, SKPath lines, SKPaint paint)
    {
        const float STEP = 0.2f;
        var (sin, cos) = Math.SinCos(degrees * Math.PI / 180);
        var nib = new SKPoint((float)(width / 2 * cos), (float)(-width / 2 * sin));
        using var measure = new SKPathMeasure(lines);
        do
        {
            SKPoint? last = null;
            for (float along = 0f; along < measure.Length + STEP; along += STEP)
            {
                if (!measure.GetPosition(Math.Min(along, measure.Length), out var at))
                    break;
                if (last is { } from)
                {
                    using var smear = new SKPathBuilder();
                    smear.AddPoly([from - nib, from + nib, at + nib, at - nib], true);
                    using var patch = smear.Detach();
                    canvas.DrawPath(patch, paint);
                }
                last = at;
            }
        }
        while (measure.NextContour());
    }
}
