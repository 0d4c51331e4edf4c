namespace Quillmere.Workshop.Kit;

/// <summary>A picture with words in it is drawn once for each language, and the game shows the one that the player reads.</summary>
public static class Editions
{
    private static readonly Language[] LANGUAGES = [Language.English, Language.Japanese];

    private static Language _painted = Language.English;
    private static bool _hasWords;

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Of(string name, Func<Language, Canvas> draw) =>
        LANGUAGES.Select(language => (ResourceUtility.EditionName(name, language), (Func<Canvas>)(() => draw(language))));

    public static IEnumerable<(string Name, Canvas Picture)> Drawn(string name, Func<Language, Canvas> draw) =>
        Of(name, draw).Select(edition => (edition.Name, edition.Draw()));

    /// <summary>Paints something large, and again for each further language if it turned out to have a <see cref="Word"/> on it.</summary>
    public static void Paint(Action<Language> paint)
    {
        _hasWords = false;
        foreach (var language in LANGUAGES)
            if (language == LANGUAGES[0] || _hasWords)
            {
                _painted = language;
                paint(language);
            }
        _painted = LANGUAGES[0];
    }

    /// <summary>What stands on a sign or a drawer, in the language that is being painted. Things from stock are made once, and can't ask.</summary>
    public static string Word(string english, string japanese)
    {
        _hasWords = true;
        return _painted.Pick(english, japanese);
    }

    public static T Pick<T>(this Language language, T english, T japanese) => language == Language.Japanese ? japanese : english;
}
