namespace Quillmere.Workshop.Data;

/// <summary>
/// Collects what the tables say. They say everything twice, "Goose Down|ガチョウの羽"; records carry the English text,
/// and the Japanese one goes into the table of translations.
/// </summary>
internal sealed class Phrasebook
{
    private const char LANGUAGES = '|';

    private readonly SortedDictionary<string, string> _japanese = new(StringComparer.Ordinal);

    /// <summary>English texts and their translations.</summary>
    public IReadOnlyDictionary<string, string> Texts => _japanese;

    /// <returns>The English text.</returns>
    public string Text(string both)
    {
        if (both.Length == 0)
            return "";
        if (both.Split(LANGUAGES) is not [var english, var japanese])
            throw new FormatException($"A text has two languages, parted by one \"{LANGUAGES}\": {both}");
        if (!_japanese.TryAdd(english, japanese) && _japanese[english] != japanese)
            throw new FormatException($"\"{english}\" is translated in two ways: {_japanese[english]}, {japanese}");
        return english;
    }

    /// <summary>For words that mean something else elsewhere: the game asks for them by this name.</summary>
    /// <returns>The name.</returns>
    public string Text(string name, string both) => Text($"{name}{LANGUAGES}{both.Replace(LANGUAGES, '\t')}");

    /// <summary>Lines that stand below each other. Nothing wraps in the game, so each is a text of its own.</summary>
    public string[] Lines(string lines) => lines.Length == 0 ? [] : [.. lines.Split('\n').Select(Text)];
}
