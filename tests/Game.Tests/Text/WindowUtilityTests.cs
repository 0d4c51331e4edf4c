/*
 * Checks the two helpers that fit text into windows: PadString, which gives a label an exact
 * length, and SplitStringIntoLines, which needs a game for its fonts.
 */
namespace Quillmere.Tests;

public sealed class WindowUtilityTests
{
    /// <summary>
    /// The flag names the side where the text is anchored: left keeps the beginning and pads behind
    /// it, right keeps the end and pads in front.
    /// </summary>
    [Theory]
    [InlineData("Power", 3, true, "Pow")]
    [InlineData("Power", 3, false, "wer")]
    [InlineData("HP", 4, true, "HP  ")]
    [InlineData("HP", 4, false, "  HP")]
    public void Labels_get_their_length(string text, int length, bool left, string padded) =>
        Assert.Equal(padded, WindowUtility.PadString(text, length, left));

    /// <summary>
    /// A word wider than the line stays whole, and the blank at a break stays on the upper line.
    /// Blanks alone give no line, and empty lines are added until there are as many as asked for.
    /// </summary>
    [Theory]
    [InlineData("", 100, 3, "", "", "")]
    [InlineData("  ", 100, 0)]
    [InlineData("Unbreakable", 10, 0, "Unbreakable")]
    [InlineData("The mail", 100, 2, "The mail", "")]
    [InlineData("The mail must go through", 50, 1, "The mail ", "must go ", "through")]
    [InlineData("a  b", 100, 1, "a  b")]
    public void Texts_break_between_words(string text, int width, int fewest, params string[] lines)
    {
        using var game = GameRun.FromStart();
        Assert.Equal(lines, WindowUtility.SplitStringIntoLines(text, GameFontType.MenuText, width, fewest));
    }
}
