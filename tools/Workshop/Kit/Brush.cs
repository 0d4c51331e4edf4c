using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>Writes Japanese, which none of the workshop's typefaces has. A letter is some strokes on a square of twelve by twelve.</summary>
/// <param name="zoom">At 1 a letter is 13 pixels high.</param>
public sealed class Brush(float zoom)
{
    public const int EDGE = 6;

    private const float SQUARE = 12, ADVANCE = 14.5f, GAP = 3, PAUSE = 5.5f;
    private const string SMALL = "、。・っィェォッュ";

    private static readonly ILookup<char, Vector2[]> _letters = Resource.Text("brush.txt").Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .SelectMany(row => row[2..].Split(" / "), (row, stroke) => (Letter: row[0], Stroke: Shape.Line(IsKana(row[0]) ? stroke : stroke.Replace(" ", "! "))))
        .ToLookup(one => one.Letter, one => one.Stroke);

    /// <summary>Of a letter, without the <see cref="EDGE"/> that is left all round the words.</summary>
    public int Height => (int)(SQUARE * zoom) + 1;

    public Canvas Write(string words, Ink ink)
    {
        var line = new Canvas(words.Sum(Advance) + 2 * EDGE, (int)(ADVANCE * zoom) + 2 * EDGE);
        var corner = new Vector2(EDGE);
        // A broader brush would fill the signs in that have many strokes.
        int wide = Math.Max(1, (int)(zoom * 1.35f));
        foreach (char letter in words)
        {
            if (!_letters.Contains(letter))
                throw new KeyNotFoundException($"The brush has no strokes for {letter} in {words}.");
            var indent = new Vector2(SMALL.Contains(letter) ? Across(letter).Min() : 0, 0);
            foreach (var stroke in _letters[letter])
                foreach (var (from, to) in stroke.Zip(stroke.Skip(1)))
                    Stroke(line, corner + (from - indent) * zoom, corner + (to - indent) * zoom, wide, ink);
            corner.X += Advance(letter);
        }
        return line;
    }

    /// <summary>Kana flow round their points; the other signs have corners there.</summary>
    private static bool IsKana(char letter) => letter is <= 'ー' or '？';

    private static IEnumerable<float> Across(char letter) => _letters[letter].SelectMany(stroke => stroke, (_, point) => point.X);

    private int Advance(char letter) => (int)(zoom * (SMALL.Contains(letter) ? Across(letter).Max() - Across(letter).Min() + (letter is '、' or '。' ? PAUSE : GAP) : ADVANCE));

    private static void Stroke(Canvas line, Vector2 from, Vector2 to, int wide, Ink ink)
    {
        for (int y = 0; y < wide; y++)
            for (int x = 0; x < wide; x++)
                line.Line((int)from.X + x, (int)from.Y + y, (int)to.X + x, (int)to.Y + y, ink);
    }
}
