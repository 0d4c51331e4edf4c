using System.Text;
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;

namespace Quillmere.Workshop.Texts;

/// <summary>
/// Writes the table of everything that players read, from the sheets beside this file and from the tables of the data
/// room. A row of a sheet is the English text, a tab, and the Japanese one. Where the game asks by a name, the name stands
/// before both. "# " begins a heading.
/// </summary>
public static class TextRoom
{
    private const string SHEETS = "Texts/";
    private const string HEADING = "# ";

    public static void Fill(AssetFolder assets)
    {
        var rows = RowsOutsideTheMaps();
        foreach (var (english, japanese) in MapRoom.Texts(assets))
            Add(rows, "The map room", $"{english}\t{japanese}");
        assets.Write("Data/Quillmere Localization.tsv", Encoding.UTF8.GetBytes(string.Concat(rows.Values)));
    }

    /// <summary>The keys that menus and records have taken, with their Japanese. A line of talk may happen to have the same words.</summary>
    public static Dictionary<string, string> Taken() => RowsOutsideTheMaps().ToDictionary(row => row.Key, row => row.Value.TrimEnd('\n').Split('\t')[^1]);

    /// <summary>How the sheets word what the game itself has named.</summary>
    public static (string English, string Japanese) WordsFor(string name) =>
        RowsOfSheets().First(row => row.Line.StartsWith(name + '\t', StringComparison.Ordinal)).Line.Split('\t') is var columns ? (columns[^2], columns[^1]) : default;

    private static IEnumerable<(string Sheet, string Line)> RowsOfSheets() =>
        from sheet in typeof(TextRoom).Assembly.GetManifestResourceNames()
        where sheet.StartsWith(SHEETS, StringComparison.Ordinal)
        from line in Resource.Text(sheet).Split('\n')
        where line.Length > 0 && !line.StartsWith(HEADING, StringComparison.Ordinal)
        select (sheet, line);

    private static SortedDictionary<string, string> RowsOutsideTheMaps()
    {
        var rows = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var (sheet, line) in RowsOfSheets())
            Add(rows, sheet, line);
        foreach (var (english, japanese) in DataRoom.Texts)
            Add(rows, "The data room", $"{english}\t{japanese}");
        return rows;
    }

    private static void Add(SortedDictionary<string, string> rows, string sheet, string line)
    {
        if (line.Contains('\n'))
            throw new InvalidDataException($"{sheet}: a line break would cut this row in two: {line}");
        string[] columns = line.Split('\t');
        if (columns.Length is not (2 or 3))
            throw new InvalidDataException($"{sheet}: a row has two or three columns, not {columns.Length}: {line}");
        var (key, english, japanese) = (columns[0], columns[^2], columns[^1]);
        if (english.Contains("{0}") != japanese.Contains("{0}"))
            throw new InvalidDataException($"{sheet}: one language lost its {{0}}: {line}");
        string row = $"{key}\t{english}\t{japanese}\n";
        if (!rows.TryAdd(key, row) && rows[key] != row)
            throw new InvalidDataException($"{sheet}: \"{key}\" is translated in two ways.");
    }
}
