namespace Quillmere.Tests;

/// <summary>
/// How wide a text is for the player who sees it widest. Each system brings another Japanese typeface, and the machine that
/// runs the tests perhaps none.
/// </summary>
internal static class WidestText
{
    /// <summary>In virtual pixels, always one more than the letters need, as the game counts.</summary>
    internal static int Measure(string shown, GameFontType type, Language language)
    {
        var settings = GameFont.FontsOf(language)[type];
        float width = settings.Font == SystemFonts.Japanese || settings.Font == SystemFonts.JapaneseBold
            ? shown.Sum(WidthInJapanese) * settings.FontSize
            : settings.Font.Measure(shown, settings.FontSize);
        return (int)(width / 2) + 1;
    }

    // Kana, kanji and their marks fill a square. No typeface that the game looks for has wider digits and Latin letters than these.
    private static float WidthInJapanese(char letter) => letter switch
    {
        >= '\u2000' or 'M' or 'W' or 'm' or 'w' or '%' => 1,
        >= 'A' and <= 'Z' => 0.8f,
        _ => 0.65f,
    };
}
