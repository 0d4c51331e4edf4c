/*
 * Draws the marks for buttons and keys from text grids and keeps them in static canvases. Read
 * cuts the two letter sheets into glyphs, which Letter and Word look up, so a character missing
 * from its sheet throws KeyNotFoundException. Turned derives the other directions from a sign that
 * points up.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface.Buttons;

/// <summary>Letters and signs that stand on buttons and keys.</summary>
internal static class Signs
{
    /// <summary>
    /// The first row names the glyphs. In the rows below, split at single spaces, the cell with the
    /// same index belongs to that letter, so no row may have fewer cells than there are letters.
    /// </summary>
    private const string WIDE = """
        ABXY+-
        ..#.. ####. #...# #...# ..... .....
        .#.#. #...# .#.#. .#.#. ..#.. .....
        #...# ####. ..#.. ..#.. .###. .###.
        ##### #...# .#.#. ..#.. ..#.. .....
        #...# ####. #...# ..#.. ..... .....
        """;

    private const string NARROW = """
        LRZBT12Alt
        #.. ##. ### ##. ### .#. ##. .#. #.. .#.
        #.. #.# ..# #.# .#. ##. ..# #.# #.. ###
        #.. ##. .#. ##. .#. .#. .#. ### #.. .#.
        #.. #.# #.. #.# .#. .#. #.. #.# #.. .#.
        ### #.# ### ##. .#. ### ### #.# ##. .##
        """;

    public static readonly Canvas Cross = Sign("#...#\n.#.#.\n..#..\n.#.#.\n#...#"), Ring = Sign(".###.\n#...#\n#...#\n#...#\n.###."),
        Square = Sign("#####\n#...#\n#...#\n#...#\n#####"), Triangle = Sign("..#..\n..#..\n.#.#.\n.#.#.\n#####"),
        Lines = Sign("#####\n.....\n#####\n.....\n#####"), Panes = Sign("###..\n#.#..\n#####\n..#.#\n..###"),
        Play = Sign("#..\n##.\n###\n##.\n#.."), Bar = Sign("#####\n#...#\n#####"),
        Up = Sign("...#...\n..###..\n.#####.\n#######"), Enter = Sign("......#\n..#...#\n.##...#\n#######\n.##....\n..#....");

    private static readonly Dictionary<char, Canvas> _wide = Read(WIDE), _narrow = Read(NARROW);

    public static Canvas Letter(char letter) => _wide[letter];

    /// <summary>A word of small letters.</summary>
    public static Canvas Word(string word)
    {
        // A glyph is 3 wide and an empty column parts it from the next: "Alt" takes 4 * 3 - 1 = 11
        // columns, with its letters at 0, 4 and 8.
        var line = new Canvas(4 * word.Length - 1, 5);
        for (int i = 0; i < word.Length; i++)
            line.Draw(_narrow[word[i]], 4 * i, 0);
        return line;
    }

    /// <summary>The same sign, pointing down, left or right.</summary>
    public static Canvas Turned(Canvas up, string way)
    {
        // Left swaps the axes, so the top row becomes the left column and a 7 x 4 sign comes out 4
        // x 7. Right also counts the rows backwards. Any other way, "Up" included, returns the
        // very canvas passed in, not a copy.
        int w = up.Width, h = up.Height;
        return way switch
        {
            "Down" => new Canvas(w, h).Map((x, y, _) => up[x, h - 1 - y]),
            "Left" => new Canvas(h, w).Map((x, y, _) => up[y, x]),
            "Right" => new Canvas(h, w).Map((x, y, _) => up[y, h - 1 - x]),
            _ => up,
        };
    }

    private static Canvas Sign(string rows) => Stamp.Draw("#=stone6", rows);

    private static Dictionary<char, Canvas> Read(string sheet)
    {
        string[] rows = Stamp.Rows(sheet);
        var letters = new Dictionary<char, Canvas>();
        for (int i = 0; i < rows[0].Length; i++)
            letters.TryAdd(rows[0][i], Sign(string.Join('\n', rows[1..].Select(row => row.Split(' ')[i]))));
        return letters;
    }
}
