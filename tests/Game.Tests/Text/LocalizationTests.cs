/*
 * Tests the table that turns a source text into the text shown: one line each, with source,
 * English and Japanese parted by tabs. The first test replaces the table with CASES to try its odd
 * lines, and the others use the real one. Of these, one gathers fixed texts by reflection and
 * looks for them among the sources, and one changes the language while a text is on the screen.
 */
using System.Reflection;

namespace Quillmere.Tests;

public sealed class LocalizationTests
{
    private const string TABLE = "Data/Quillmere Localization";

    /// <summary>
    /// Each line has its own difficulty: a Windows line end after a column too many, an empty line,
    /// a source without translations, a source given twice, and placeholders that change places.
    /// </summary>
    private const string CASES =
        "Hi\tHello\tやあ\tleftover\r\n\r\nSilent\nTwice\tfirst\t一\nTwice\tsecond\nFight {0} with {1}\t{0} against {1}\t{1}と{0}\nWolf\tWolf\t狼\n";

    /// <summary>
    /// The later of two equal sources counts as a whole: "Twice" has no Japanese text, though its
    /// first line had one. In "{1}と{0}" Wolf is translated before it is filled in, which gives
    /// "3と狼". If a parameter is unknown, missing or null, the source is shown with its placeholders
    /// unfilled.
    /// </summary>
    [Theory]
    [InlineData("Hello", Language.English, "Hi")]
    [InlineData("やあ", Language.Japanese, "Hi")]
    [InlineData("Hi", Language.RawText, "Hi")]
    [InlineData("", Language.English, "Silent")]
    [InlineData("second", Language.English, "Twice")]
    [InlineData("", Language.Japanese, "Twice")]
    [InlineData("Nowhere", Language.English, "Nowhere")]
    [InlineData("12:30", Language.English, "12:30")]
    [InlineData("3と狼", Language.Japanese, "Fight {0} with {1}", "Wolf", "3")]
    [InlineData("Fight {0} with {1}", Language.English, "Fight {0} with {1}", "Bear", "3")]
    [InlineData("Fight {0} with {1}", Language.English, "Fight {0} with {1}", "3")]
    [InlineData("Fight {0} with {1}", Language.English, "Fight {0} with {1}", null, "3")]
    public void Texts_are_found_by_their_source(string shown, Language language, string source, params string?[] parameters)
    {
        using var game = GameRun.FromStart((TABLE + ".tsv", CASES));
        Assert.Equal(shown, Localization.Localize(source, false, language, parameters!));
    }

    [Fact]
    public void Every_fixed_text_has_a_translation()
    {
        using var game = GameRun.FromStart();
        var known = Resources.Text(TABLE)!.Split('\n').Select(line => line.Split('\t')[0]).ToHashSet();
        // Reflection shows a static class as both abstract and sealed, and a constant as a literal
        // field. A public string constant in a class whose name ends in "Text" is therefore
        // checked without being listed here.
        var texts = typeof(BattleText).Assembly.GetTypes()
            .Where(type => type is { IsAbstract: true, IsSealed: true } && type.Name.EndsWith("Text", StringComparison.Ordinal))
            .SelectMany(type => type.GetFields(BindingFlags.Public | BindingFlags.Static))
            .Where(field => field.IsLiteral && field.FieldType == typeof(string))
            .Select(field => (string)field.GetRawConstantValue()!)
            .Where(text => !Localization.TextIsNotLocalizable(text));
        Assert.Empty(texts.Except(known));
    }

    [Fact]
    public void A_new_language_is_seen_at_once_and_texts_keep_their_right_edge()
    {
        using var game = GameRun.FromTitle();
        // The place is a function of the width, so it has to be worked out again when the language
        // changes: a text 40 wide begins at 260, one 60 wide at 240.
        using var text = new TextBlock(width => 300 - width, 10, (int)ZLayer.AboveTransition, ButtonTooltipText.CraftItem);
        Localization.SetLanguage(CustomSettings.Language = Language.Japanese);
        Assert.Contains("つくる", game.Texts);
        Assert.Equal(300, text.X + text.TextWidth);
    }
}
