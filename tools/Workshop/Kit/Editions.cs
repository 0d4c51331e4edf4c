namespace Quillmere.Workshop.Kit;

/// <summary>A picture with words in it is drawn once for each language, and the game shows the one that the player reads.</summary>
public static class Editions
{
    private static readonly Language[] LANGUAGES = [Language.English, Language.Japanese];

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Of(string name, Func<Language, Canvas> draw) =>
        LANGUAGES.Select(language => (ResourceUtility.EditionName(name, language), (Func<Canvas>)(() => draw(language))));

    public static IEnumerable<(string Name, Canvas Picture)> Drawn(string name, Func<Language, Canvas> draw) =>
        Of(name, draw).Select(edition => (edition.Name, edition.Draw()));

    public static string Pick(this Language language, string english, string japanese) => language == Language.Japanese ? japanese : english;
}
