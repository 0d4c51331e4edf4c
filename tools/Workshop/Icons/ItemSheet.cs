/*
 * Builds the item sheet from item-sheet.txt and keeps each icon with its cell under a name. Read
 * runs once, when the class is first used: it has Drawings paint every icon, checks that each cell
 * is free, and lets Postmarks add lights. After that Cell and Icon only look names up, and Draw
 * copies all icons onto one canvas.
 */
using System.Text.RegularExpressions;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Icons;

/// <summary>The sheet of item icons. Records name their cell by column and row; here it can be found by name.</summary>
public static partial class ItemSheet
{
    private const int COLUMNS = 16, ROWS = 22;

    /// <summary>
    /// Must stay above _cells: static fields are filled in the order they are written, and Read
    /// already paints with _drawings.
    /// </summary>
    private static readonly Drawings _drawings = new("icons-gear.txt", "icons-nature.txt", "icons-things.txt", "icons-paintings.txt");
    private static readonly Dictionary<string, (int Column, int Row, Canvas Icon)> _cells = Read(Resource.Text("item-sheet.txt"));

    /// <summary>"bow2" or "goose-down": the names of item-sheet.txt.</summary>
    public static (int Column, int Row) Cell(string name) => (_cells[name].Column, _cells[name].Row);

    /// <summary>
    /// Hands out the stored canvas itself. Whoever draws on it changes the sheet too, so take a
    /// copy first.
    /// </summary>
    internal static Canvas Icon(string name) => _cells[name].Icon;

    internal static Canvas Draw()
    {
        var sheet = new Canvas(COLUMNS * Drawings.WIDTH, ROWS * Drawings.HEIGHT);
        foreach (var (column, row, icon) in _cells.Values)
            sheet.Draw(icon, column * Drawings.WIDTH, row * Drawings.HEIGHT);
        return sheet;
    }

    [GeneratedRegex(@"^(\d+),(\d+) (\S+) = (\S+) (.+)$")]
    private static partial Regex Line();

    private static Dictionary<string, (int, int, Canvas)> Read(string text)
    {
        var cells = new Dictionary<string, (int, int, Canvas)>();
        var taken = new HashSet<(int, int)>();
        foreach (string line in text.Split('\n'))
        {
            // Lines of any other form, such as blank ones, are passed over without an error.
            if (Line().Match(line) is not { Success: true, Groups: var parts })
                continue;
            // Each set of materials between slashes is one more version of the same drawing. "0,2
            // bow = bow Leaf/Blood" would give bow1 at 0,2 and bow2 at 1,2; with a single set the
            // name stays plain "bow".
            string[] sets = parts[5].Value.Split('/', StringSplitOptions.TrimEntries);
            for (int i = 0; i < sets.Length; i++)
            {
                var (column, row) = (int.Parse(parts[1].Value) + i, int.Parse(parts[2].Value));
                // Versions run to the right and don't wrap: three sets from column 14 would reach
                // 16 and throw.
                if (column >= COLUMNS || row >= ROWS || !taken.Add((column, row)))
                    throw new FormatException($"Item sheet: no room at {column},{row} for \"{line}\".");
                var icon = _drawings.Paint(parts[4].Value, [.. sets[i].Split(' ').Select(Enum.Parse<Material>)]);
                cells.Add(parts[3].Value + (sets.Length > 1 ? $"{i + 1}" : ""), (column, row, icon));
            }
        }
        // Has to wait for the whole text, as it looks up six finished icons by name.
        Postmarks(cells);
        return cells;
    }

    /// <summary>Duvo's postmark gets one more light with each of its six steps.</summary>
    private static void Postmarks(Dictionary<string, (int Column, int Row, Canvas Icon)> cells)
    {
        (int X, int Y)[] lights = [(7, 3), (10, 4), (10, 6), (8, 7), (5, 6), (5, 4)];
        for (int step = 1; step <= lights.Length; step++)
        {
            // The six steps are spread over two names: step 3 is postmark3, step 4 is
            // postmark-more1, which gets the first four lights.
            var icon = cells[step <= 3 ? $"postmark{step}" : $"postmark-more{step - 3}"].Icon;
            foreach (var (x, y) in lights[..step])
                icon[x, y] = "sky6";
        }
    }
}
