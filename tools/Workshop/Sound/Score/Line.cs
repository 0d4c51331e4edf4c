using System.Text.RegularExpressions;

namespace Quillmere.Workshop.Sound;

[Flags]
enum Touch { Plain = 0, Short = 1, Accent = 2, Slide = 4, Tied = 8 }

/// <summary>Something written in a line: notes by name, voices of the held chord by number, or a drum stroke. Times are in quarter notes.</summary>
sealed record Written(double Start, double Length, Pitch[] Notes, string Voices, string Stroke, Touch Touch);

/// <summary>A dynamic mark. A moving one glides to the next.</summary>
readonly record struct Mark(double At, double Level, bool Moves);

/// <summary>
/// One player's line of a section. A bar is shared equally among its words; [ ] shares a word's time again,
/// "-" holds on, "." rests, "%" repeats the bar before, "..." goes on with it until the player has something else,
/// "...2" goes on with the last two.
/// </summary>
sealed partial class Line
{
    static readonly Dictionary<string, double> LEVELS = new()
    {
        ["pp"] = 0.3,
        ["p"] = 0.42,
        ["mp"] = 0.54,
        ["mf"] = 0.66,
        ["f"] = 0.8,
        ["ff"] = 0.95,
    };

    readonly double _barLength, _beat;
    readonly IReadOnlyDictionary<string, Theme> _themes;
    Pitch _before = new(31, 0);
    int _pattern;

    public List<Written> Notes { get; } = [];
    public List<Mark> Marks { get; } = [];
    public int Bars { get; private set; }

    public Line(double barLength, double beat, IReadOnlyDictionary<string, Theme> themes) =>
        (_barLength, _beat, _themes) = (barLength, beat, themes);

    /// <summary>Reads a row that begins in a certain bar. Words before its first bar line are an upbeat of one beat each.</summary>
    public Line Read(string row, int bar)
    {
        Fill(bar);
        _pattern = 0;
        string[] bars = row.Split('|');
        List<string> upbeat = Words(bars[0]);
        double length = Count(upbeat, 0) * _beat;
        ReadWords(upbeat, 0, Bars * _barLength - length, length);
        foreach (string text in bars.Skip(1).SkipLast(string.IsNullOrWhiteSpace(bars[^1]) ? 1 : 0))
            ReadBar(text.Trim());
        return this;
    }

    /// <summary>Rests up to a bar, or goes on with the last one if the row ended in "...".</summary>
    public void Fill(int bars)
    {
        while (Bars < bars)
            if (_pattern > 0)
                RepeatBar(_pattern);
            else
                Bars++;
    }

    [GeneratedRegex(@"\([^)]*\)|[\[\]]|[^\s\[\]()]+")]
    private static partial Regex Word();

    static List<string> Words(string text) => [.. Word().Matches(text).Select(match => match.Value)];

    void ReadBar(string text)
    {
        if (text.StartsWith('@'))
            ReadTheme(text[1..]);
        else if (text == "%")
            RepeatBar(1);
        else if (text.StartsWith("..."))
            _pattern = text.Length == 3 ? 1 : int.Parse(text[3..]);
        else
        {
            ReadWords(Words(text), 0, Bars * _barLength, _barLength);
            Bars++;
        }
    }

    void RepeatBar(int pattern)
    {
        double from = (Bars - pattern) * _barLength, length = pattern * _barLength;
        Notes.AddRange([.. Notes.Where(note => note.Start >= from - 1e-6 && note.Start < from + _barLength - 1e-6)
            .Select(note => note with { Start = note.Start + length })]);
        Bars++;
    }

    /// <summary>"@ma.question", or in other dress: "@ma.question in d minor, up, slow".</summary>
    void ReadTheme(string text)
    {
        string name = text.Split(' ', ',')[0];
        if (!_themes.TryGetValue(name, out Theme? theme))
            throw new FormatException($"There is no theme '{name}'.");
        theme = theme.Dressed(text[name.Length..]);
        double start = Bars * _barLength;
        Notes.AddRange(theme.Notes.Select(note => note with { Start = note.Start + start }));
        Bars += (int)Math.Round(theme.Length / _barLength);
        _before = Notes[^1].Notes[^1];
    }

    int ReadWords(List<string> words, int at, double start, double length)
    {
        double share = length / Math.Max(1, Count(words, at));
        for (; at < words.Count && words[at] != "]"; at++)
        {
            string word = words[at];
            if (word[0] == '(')
            {
                ReadMark(word.Trim('(', ')'), start);
                continue;
            }
            if (word == "[")
                at = ReadWords(words, at + 1, start, share);
            else if (word == "-")
                Hold(start, share);
            else if (word != ".")
                Notes.Add(ReadNote(word, start, share));
            start += share;
        }
        return at;
    }

    static int Count(List<string> words, int from)
    {
        int depth = 0, count = 0;
        for (int i = from; i < words.Count && depth >= 0; i++)
        {
            if (words[i] == "]")
                depth--;
            else if (depth == 0 && words[i][0] != '(')
                count++;
            if (words[i] == "[")
                depth++;
        }
        return count;
    }

    void Hold(double start, double share)
    {
        int last = Notes.Count - 1;
        if (last >= 0 && Math.Abs(Notes[last].Start + Notes[last].Length - start) < 1e-6)
            Notes[last] = Notes[last] with { Length = Notes[last].Length + share };
    }

    void ReadMark(string mark, double at)
    {
        string name = mark.TrimEnd('<', '>');
        if (!LEVELS.TryGetValue(name, out double level))
            throw new FormatException($"'({mark})' is no dynamic mark.");
        Marks.Add(new(at, level, name != mark));
    }

    Written ReadNote(string word, double start, double length)
    {
        Touch touch = (word.Contains('\'') ? Touch.Short : 0) | (word.Contains('!') ? Touch.Accent : 0) | (word[0] == '~' ? Touch.Slide : 0);
        string name = word.Trim('~', '\'', '!');
        if (name.All(char.IsAsciiDigit))
            return new(start, length, [], name, "", touch);
        List<Pitch> notes = [];
        foreach (string part in name.Split('+'))
        {
            if (!Pitch.TryRead(part, _before, out Pitch pitch))
                return new(start, length, [], "", name, touch);
            notes.Add(_before = pitch);
        }
        return new(start, length, [.. notes], "", "", touch);
    }
}
