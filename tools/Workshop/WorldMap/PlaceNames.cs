/*
 * Puts place names on a copy of a painted map, in English from a glyph sheet or in Japanese with a
 * brush. InEnglish and InJapanese differ only in the function they hand to Lettered, which turns a
 * name into a small canvas, outlines it three times and centres it on its listed point. The
 * English names are also the keys to the Japanese texts, so a renamed place must be found there
 * too.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Lettering;
using Quillmere.Workshop.Texts;

namespace Quillmere.Workshop.WorldMap;

/// <summary>The mapmaker's hand: names in dark ink with a pale edge, so that they can be read over woods and rocks.</summary>
internal static class PlaceNames
{
    private const int ASCENT = 22, DESCENT = 8, EDGE = 4, BLANK = 7;
    private const string INK = "night1";

    /// <summary>The middle of each name, in pixels of the finished picture. The west keeps clear of the pillars' list.</summary>
    public static readonly (string Name, int X, int Y)[] MainLand =
    [
        ("Ambren", 540, 1420),
        ("Orchards", 266, 1140),
        ("Quarry", 570, 1030),
        ("Springs", 815, 1142),
        ("Castle Ardel", 849, 978),
        ("Blood Forest", 326, 974),
        ("Brenna's Shop", 300, 700),
        ("Pelluna", 290, 232),
        ("Norwick Plains", 1267, 1246),
        ("Holy Land", 922, 362),
        ("Velharth", 675, 114),
    ];

    public static readonly (string Name, int X, int Y)[] SnowLand = [("Ostrey", 540, 866)];

    private static readonly Dictionary<string, Glyph> _letters = GlyphSheet.Read(Resource.Text("Heading.face.txt"));

    public static Canvas InEnglish(Canvas map, (string Name, int X, int Y)[] places) => Lettered(map.Copy(), places, Write);

    public static Canvas InJapanese(Canvas map, (string Name, int X, int Y)[] places)
    {
        var japanese = TextRoom.Taken();
        return Lettered(map.Copy(), places, name => new Brush(2).Write(japanese[name], INK));
    }

    private static Canvas Lettered(Canvas map, (string Name, int X, int Y)[] places, Func<string, Canvas> write)
    {
        foreach (var (name, x, y) in places)
        {
            var word = write(name).Outline("bone6", corners: true).Outline("bone6").Outline("bone5");
            map.Draw(word, x - word.Width / 2, y - word.Height / 2);
        }
        return map;
    }

    private static Canvas Write(string name)
    {
        // The height is 22 + 8 + 2 * 4 = 38 rows whatever the letters, so a name is centred alike
        // with or without tails.
        var word = new Canvas(name.Sum(Advance) + 2 * EDGE, ASCENT + DESCENT + 2 * EDGE);
        int left = EDGE;
        foreach (char letter in name)
        {
            // A glyph's y of 0 lands on row 4 + 22 = 26, so whatever rises above that line has a
            // negative y.
            if (letter != ' ')
                foreach (var (x, y) in _letters[$"{letter}"].Filled())
                    word[left + x, EDGE + ASCENT + y] = INK;
            left += Advance(letter);
        }
        return word;
    }

    /// <summary>
    /// A space needs no glyph. Another character missing from the sheet throws, already while Write
    /// measures the name.
    /// </summary>
    private static int Advance(char letter) => letter == ' ' ? BLANK : _letters[$"{letter}"].Advance;
}
