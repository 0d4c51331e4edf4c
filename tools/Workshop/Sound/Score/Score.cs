using System.Globalization;

namespace Quillmere.Workshop.Sound;

/// <summary>What a player has from a certain bar of a section on.</summary>
readonly record struct Row(int Bar, string Music);

/// <summary>A part of a piece: its chords and what every player has in it.</summary>
sealed record Section(string Name, int Bars, Dictionary<string, List<Row>> Rows);

/// <summary>
/// A piece as its text says it: a head of "word: value" rows, then sections. A section has a row of chords and rows of
/// players; rows of one player follow one another, so that four bars fit on a line as in a printed score.
/// </summary>
sealed class Score
{
    const string SHELF = "Scores/";

    readonly Dictionary<string, string> _head = new() { ["seed"] = "1", ["swing"] = "50", ["loops"] = "yes", ["room"] = "1.1", ["loud"] = "-16", ["mix"] = "" };

    public string Title { get; }
    public Key Key { get; }
    public bool Loops => _head["loops"] == "yes";
    public int Seed => int.Parse(_head["seed"]);
    public double Tempo => Number(_head["tempo"]);
    public double Swing => Number(_head["swing"]) / 100;
    public double RoomSeconds => Number(_head["room"]);

    /// <summary>In LUFS. Nights and letters are softer than days and fights.</summary>
    public double Loudness => Number(_head["loud"]);
    public double BarLength { get; }
    public double Beat { get; }
    public double Pulse => Beat < 1 ? 1.5 : 1;
    public IReadOnlyDictionary<string, double> Mix { get; }
    public IReadOnlyList<Section> Form { get; }
    public IReadOnlyDictionary<string, Theme> Themes { get; }

    Score(string title, string text, IReadOnlyDictionary<string, Theme> themes)
    {
        (Title, Themes) = (title, themes);
        Dictionary<string, Section> sections = ReadText(text);
        Key = Key.Read(_head["key"]);
        int[] meter = [.. _head["meter"].Split('/').Select(int.Parse)];
        (BarLength, Beat) = (4.0 * meter[0] / meter[1], 4.0 / meter[1]);
        Mix = _head["mix"].Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(pair => pair.Split(' ')).ToDictionary(pair => pair[0], pair => Number(pair[1]));
        Form = [.. _head["form"].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name => sections[name])];
    }

    public static IEnumerable<string> Names => typeof(Score).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(SHELF)).Select(name => name[SHELF.Length..^4]).Where(name => name != "themes").Order(StringComparer.Ordinal);

    public static Score Open(string title) => new(title, TextOf(title), ReadThemes(TextOf("themes")));

    public static string TextOf(string name)
    {
        using Stream stream = typeof(Score).Assembly.GetManifestResourceStream($"{SHELF}{name}.txt")
            ?? throw new FileNotFoundException($"There is no score '{name}'.");
        return new StreamReader(stream).ReadToEnd();
    }

    public static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Themes stand in a file of their own: "name, key, meter" and the notes below.</summary>
    static Dictionary<string, Theme> ReadThemes(string text)
    {
        Dictionary<string, Theme> themes = [];
        string[] head = [];
        string notes = "";
        foreach (string row in Rows(text).Append("end,,"))
        {
            if (row[0] == ' ')
            {
                notes += notes.Length == 0 ? row.Trim() : row.Trim().TrimStart('|');
                continue;
            }
            if (head.Length > 0)
            {
                int[] meter = [.. head[2].Split('/').Select(int.Parse)];
                double bar = 4.0 * meter[0] / meter[1];
                Line line = new Line(bar, 4.0 / meter[1], themes).Read(notes, 0);
                themes[head[0]] = new(Key.Read(head[1]), line.Bars * bar, line.Notes);
            }
            (head, notes) = (row.Split(',', StringSplitOptions.TrimEntries), "");
        }
        return themes;
    }

    static IEnumerable<string> Rows(string text) => text.Split('\n')
        .Select(row => row.Split("//")[0].TrimEnd()).Where(row => row.Length > 0);

    Dictionary<string, Section> ReadText(string text)
    {
        Dictionary<string, Section> sections = [];
        Section section = new("", 0, []);
        int bar = 0;
        foreach (string row in Rows(text).Append("end:"))
        {
            if (row[0] == ' ')
            {
                string[] parts = row.Trim().Split([' '], 2);
                string music = parts[1].Trim();
                if (parts[0] == "chords")
                    (bar, section) = (section.Bars, section with { Bars = section.Bars + music.Trim('|').Split('|').Length });
                if (!section.Rows.TryGetValue(parts[0], out List<Row>? rows))
                    section.Rows[parts[0]] = rows = [];
                rows.Add(new(bar, music));
                continue;
            }
            string[] pair = row.Split(':', 2, StringSplitOptions.TrimEntries);
            if (pair[1].Length > 0)
            {
                _head[pair[0]] = pair[1];
                continue;
            }
            sections[section.Name] = Complete(section, sections);
            (section, bar) = (new(pair[0], 0, []), 0);
        }
        return sections;
    }

    /// <summary>
    /// "like first" takes over the rows of another section; "player out" lets one of them rest. A section that writes its
    /// chords anew may give a player new rows under some of them only.
    /// </summary>
    static Section Complete(Section section, Dictionary<string, Section> sections)
    {
        if (!section.Rows.Remove("like", out List<Row>? model))
            return section;
        Section other = sections[model[0].Music];
        bool hasOwnChords = section.Rows.ContainsKey("chords");
        foreach ((string player, List<Row> rows) in other.Rows)
            if (!section.Rows.TryGetValue(player, out List<Row>? own))
                section.Rows[player] = rows;
            else if (own[0].Music == "out")
                section.Rows.Remove(player);
            else if (hasOwnChords)
                section.Rows[player] = [.. own.Concat(rows.Where(row => own.All(newer => newer.Bar != row.Bar))).OrderBy(row => row.Bar)];
        return section with { Bars = Math.Max(section.Bars, other.Bars) };
    }
}
