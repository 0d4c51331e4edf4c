/*
 * Measures the texts listed in PLACES in both languages and reports those too wide for their
 * place. Each row has a name for the message, the room in virtual pixels and the sources of its
 * texts. The test localizes each source and has WidestText measure the result, which estimates
 * Japanese letters so that the outcome doesn't depend on the typefaces of the machine. A text that
 * isn't listed isn't checked, so a new one that can't wrap needs an entry.
 */
namespace Quillmere.Tests;

/// <summary>These texts don't wrap. Each has to fit the place that its screen keeps for it, whatever the language.</summary>
public sealed class RoomForTextTests
{
    /// <summary>
    /// The static initializer need not wait for a game. Lines can be spread on the spot because it
    /// only builds names, but QuestLog has to stay an iterator that nobody has read yet. Each
    /// language enumerates it afresh.
    /// </summary>
    private static readonly (string Place, int Room, IEnumerable<string> Texts)[] PLACES =
    [
        ("a line across the screen", 304,
        [
            .. Lines("TouchInstructionsPage#", 3), .. Lines("StoryDifficultyDescriptionLine#", 3), .. Lines("NormalDifficultyDescriptionLine#", 3),
            .. Lines("HardDifficultyDescriptionLine#", 3), .. Lines("ExpertDifficultyDescriptionLine#", 3),
        ]),
        ("a line of a question", 224,
        [
            .. Lines("PlaythroughLimitLine#", 3), .. Lines("LegacyVersionNotificationLine#", 4), .. Lines("LaunchLegacyConfirmationLine#", 4),
            "Delete the selected playthrough?", "Are you sure?  This cannot be undone!", "You are absolutely sure?",
            "Failed to save game.", "Failed to load save file.", "Failed to save the settings.",
        ]),
        ("a tab of the settings", 56, ["GeneralMenuLabel", "InputMenuLabel", "ControlsMenuLabel", "AudioMenuLabel", "VideoMenuLabel"]),
        ("a setting", 95,
        [
            "Language:", "Difficulty Mode:", "Show Tutorials:", "Flash Intensity:", "Colorblind Mode:", "Highlight Color:", "Display Buttons:",
            "Master Volume:", "Music Volume:", "Ambient Volume:", "Sound Effects Volume:",
        ]),
        ("a setting of the picture", 115, ["Fullscreen:", "Aspect Ratio:", "Weather On:", "Pixel Perfect:", "Fast Battle Animations:"]),
        ("a note on the chat", 185, [SettingsMenuText.ChatConnecting, SettingsMenuText.ChatMissing]),
        ("a command beside its button", 76,
            ["Action", "Cancel", "Crawl", "More Info", "Menu", "Map", "Page Left", "Page Right", "Left", "Up", "Right", "Down"]),
        ("a label before a member's level", 25, ["Level:"]),
        ("a label before the bar of experience", 25, ["Exp:"]),
        ("a row of a playthrough", 65, ["Level:", "Elapsed Time:", "Latest Save:"]),
        ("a card of a class", 134,
        [
            .. Lines("RangerLine#Placeholder", 6), .. Lines("ValkyrieLine#Placeholder", 6), .. Lines("PaladinLine#Placeholder", 6),
            .. Lines("BerserkerLine#Placeholder", 6), .. Lines("ClericLine#Placeholder", 6), .. Lines("OccultistLine#Placeholder", 6),
            .. Lines("ElementalistLine#Placeholder", 6), .. Lines("BattleMageLine#Placeholder", 6),
        ]),
        ("a line of the slab", 296,
        [
            .. Lines("VampProphecyPart1Line#", 3), .. Lines("VampProphecyPart2Line#", 3), .. Lines("VampProphecyPart3Line#", 3),
            .. Lines("VampProphecyPart4Line#", 3), .. Lines("VampProphecyPart5Line#", 3), .. Lines("VampProphecyPart6Line#", 3),
        ]),
        ("a line of the quest log", 204, QuestLog()),
    ];

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void Every_text_fits_its_place(Language language)
    {
        using var game = GameRun.FromTitle();
        // Has to come before the query: Localize takes the current language, while Measure is told
        // which fonts to use. If the two differed, texts would be measured with the fonts of the
        // other language.
        Localization.SetLanguage(CustomSettings.Language = language);
        // The misfits are collected before the assertion fails, so one run names them all. A text
        // exactly as wide as its room fits: letters that measure 446 at font size come to 446 / 2
        // + 1 = 224 and fit a line of a question, while 448 gives 225 and is reported.
        Assert.Empty(
            from place in PLACES
            from text in place.Texts
            let shown = Localization.Localize(text)
            let width = WidestText.Measure(shown, GameFontType.MenuText, language)
            where width > place.Room
            select $"{shown} ({width} px, {place.Place} has {place.Room})");
    }

    // Read when it is asked for: the game has its records only then.
    private static IEnumerable<string> QuestLog()
    {
        // A part contributes its description and the lines of all its passages, whether or not a
        // player would see them together.
        foreach (var part in Database.Quests.SelectMany(static quest => quest.QuestParts))
            foreach (string line in part.DescriptionLines.Concat(part.Passages.SelectMany(static passage => passage.Lines)))
                yield return line;
    }

    /// <summary>
    /// Puts 1 to count in place of the sign: "RangerLine#Placeholder" with 6 gives
    /// "RangerLine1Placeholder" to "RangerLine6Placeholder". The count has to match the table. If
    /// it is too low, the last lines go unmeasured; if too high, a name without an entry comes back
    /// from Localize as it is and is measured itself.
    /// </summary>
    private static IEnumerable<string> Lines(string name, int count) =>
        Enumerable.Range(1, count).Select(number => name.Replace("#", $"{number}"));
}
