namespace Quillmere.Workshop.Kit;

/// <summary>Whole sentences from one pen. Each letter is drawn once, for the pen is slow. Japanese is left to the <see cref="Brush"/>.</summary>
/// <param name="zoom">At 1 a capital is 18 pixels high.</param>
/// <param name="nib">How broad the pen is.</param>
public sealed class Handwriting(double zoom, double nib)
{
    private const int TALLEST = 22, BLANK = 8;
    private const double BRUSH_TO_PEN = 1.5;

    private readonly QuillPen _pen = new(nib, 34, 0.75 / Math.Min(zoom, 1));
    private readonly Dictionary<char, Canvas> _letters = [];

    /// <summary>The row of a written line on which its letters stand.</summary>
    public int Baseline => (int)(TALLEST * zoom);

    public Canvas Write(string words, Ink ink) => words.All(char.IsAscii) ? WithThePen(words, ink) : WithTheBrush(words, ink);

    private Canvas WithTheBrush(string words, Ink ink)
    {
        var brush = new Brush((float)Math.Max(1, Math.Round(zoom * BRUSH_TO_PEN * 4) / 4));
        var written = brush.Write(words, ink);
        return new Canvas(written.Width - 2 * Brush.EDGE, Baseline + Baseline / 3)
            .Draw(written, -Brush.EDGE, Math.Max(0, Baseline - brush.Height) - Brush.EDGE);
    }

    private Canvas WithThePen(string words, Ink ink)
    {
        var gap = Math.Max(1, (int)(1.5 * zoom));
        var line = new Canvas(words.Sum(letter => Letter(letter).Width + gap), Baseline + Baseline / 3);
        var left = 0;
        foreach (var letter in words.Select(Letter))
        {
            line.Draw(letter, left, 0);
            left += letter.Width + gap;
        }
        return line.Map((_, _, old) => old.IsNone ? old : ink);
    }

    private Canvas Letter(char letter) => _letters.TryGetValue(letter, out var known) ? known
        : _letters[letter] = letter == ' ' ? new((int)(BLANK * zoom) - 1, 1) : _pen.Write($"{letter}", zoom, Baseline, "night0");
}
