/*
 * Tests whether texts are translated and fit their space. The other checks come in through
 * CheckText for a single text or CheckLines for whole paragraphs, which calls CheckText line by
 * line. CheckPauses looks at the Japanese line ends alone.
 */
namespace Quillmere.Tests;

internal sealed partial class DataSetCheck
{
    /// <summary>
    /// The first column holds the text as the records have it, and it must match exactly, including
    /// case and blanks.
    /// </summary>
    private readonly HashSet<string> _translated = [.. Resources.Text("Data/Quillmere Localization")!.Split('\n').Select(row => row.Split('\t')[0])];

    private void CheckLines(string what, int width, params ReadOnlySpan<string[]> paragraphs) => CheckLines(what, width, GameFontType.MenuText, paragraphs);

    private void CheckLines(string what, int width, GameFontType font, params ReadOnlySpan<string[]> paragraphs)
    {
        foreach (string[] lines in paragraphs)
            foreach (string line in lines)
                CheckText(what, line, width, mayBeEmpty: true, font);
    }

    /// <summary>Japanese has no blanks to break at: a line ends where a reader would pause.</summary>
    private void CheckPauses(string what, string[] lines)
    {
        // The last line may end as it likes. An empty line before it is reported, since it has no
        // mark at its end.
        foreach (string shown in lines.SkipLast(1).Select(static line => Localization.Localize(line, false, Language.Japanese)))
            Demand(shown is [.., '。' or '、' or '！' or '？' or '：' or '」'], $"{what}: \"{shown}\" breaks inside a phrase");
    }

    /// <summary>It has a translation, and fits in every language.</summary>
    private void CheckText(string what, string text, int width = int.MaxValue, bool mayBeEmpty = false, GameFontType font = GameFontType.MenuText)
    {
        // An empty text has nothing to translate or measure, so it ends here whether it is allowed
        // or not.
        if (text.Length == 0)
        {
            Demand(mayBeEmpty, $"{what} has an empty text");
            return;
        }
        Demand(_translated.Contains(text) || Localization.TextIsNotLocalizable(text), $"{what}: \"{text}\" has no row in the table of texts");
        // Measured in both languages, as a translation may be wider than the English. Without a
        // given width the limit is int.MaxValue.
        foreach (var language in (ReadOnlySpan<Language>)[Language.English, Language.Japanese])
        {
            string shown = Localization.Localize(text, false, language);
            int needed = WidestText.Measure(shown, font, language);
            Demand(needed <= width, $"{what}: \"{shown}\" is {needed} pixels wide, and {width} are free");
        }
    }
}
