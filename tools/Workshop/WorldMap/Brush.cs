using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>Writes Japanese, which none of the workshop's typefaces has. A letter is some strokes on a square of twelve by twelve.</summary>
internal static class Brush
{
    private const int SCALE = 2, ADVANCE = 29, EDGE = 6;

    private static readonly ILookup<char, Vector2[]> _letters = Resource.Text("PlaceNames.strokes.txt").Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .SelectMany(row => row[2..].Split(" / "), (row, stroke) => (Letter: row[0], Stroke: Shape.Line(stroke)))
        .ToLookup(one => one.Letter, one => one.Stroke);

    public static Canvas Write(string name, Ink ink)
    {
        var word = new Canvas(name.Length * ADVANCE + 2 * EDGE, ADVANCE + 2 * EDGE);
        foreach (var (place, letter) in name.Index())
        {
            if (!_letters.Contains(letter))
                throw new KeyNotFoundException($"The brush has no strokes for {letter} in {name}.");
            var corner = new Vector2(EDGE + place * ADVANCE, EDGE);
            // A broad brush would fill the signs in that have many strokes.
            int wide = letter <= 'ー' ? 3 : 2;
            foreach (var stroke in _letters[letter])
                foreach (var (from, to) in stroke.Zip(stroke.Skip(1)))
                    Stroke(word, corner + from * SCALE, corner + to * SCALE, wide, ink);
        }
        return word;
    }

    private static void Stroke(Canvas word, Vector2 from, Vector2 to, int wide, Ink ink)
    {
        for (int y = 0; y < wide; y++)
            for (int x = 0; x < wide; x++)
                word.Line((int)from.X + x, (int)from.Y + y, (int)to.X + x, (int)to.Y + y, ink);
    }
}
