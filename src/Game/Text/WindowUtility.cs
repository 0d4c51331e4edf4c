namespace Quillmere;

/// <summary>Lays texts out for windows that draw them line by line. All texts are translated already.</summary>
public static class WindowUtility
{
    /// <summary>Exactly so many characters: filled up with blanks, or cut off on the same side.</summary>
    /// <param name="leftAlignLabel">Blanks and cuts are on the right, otherwise on the left.</param>
    public static string PadString(string text, int length, bool leftAlignLabel) =>
        leftAlignLabel ? text.PadRight(length)[..length] : text.PadLeft(length)[^length..];

    /// <summary>Breaks a text between words. A word that is too wide stands alone on its line.</summary>
    /// <param name="width">In virtual pixels.</param>
    /// <param name="fixedLineAmount">The fewest lines; empty ones fill up.</param>
    public static string[] SplitStringIntoLines(string? text, GameFontType font, int width, int fixedLineAmount)
    {
        List<string> lines = [];
        string line = "";
        int lineWidth = 0, spaceWidth = GameFont.MeasureStringWidth(" ", font, false);
        foreach (string word in string.IsNullOrWhiteSpace(text) ? [] : text.Split(' '))
        {
            int wordWidth = GameFont.MeasureStringWidth(word, font, false);
            if (lineWidth > 0 && lineWidth + wordWidth > width)
            {
                lines.Add(line);
                line = "";
                lineWidth = 0;
            }
            line += word + " ";
            lineWidth += spaceWidth + wordWidth;
        }
        if (lineWidth > 0)
            lines.Add(line[..^1]);
        while (lines.Count < fixedLineAmount)
            lines.Add("");
        return [.. lines];
    }
}
