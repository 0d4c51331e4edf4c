namespace Quillmere;

/// <summary>The player chooses a language. Where nobody could read it, all stays as it is, and the player learns what to install.</summary>
internal static class LanguageChoice
{
    private const string JAPANESE_IN_LATIN = "Japanese (Nihongo)";

    private static readonly string[] NO_TYPEFACE = ["This system has no Japanese typeface.", .. SystemFonts.Advice, "Then start the game again."];

    internal static (Language Value, string Name)[] All => [(Language.English, NameOf(Language.English)), (Language.Japanese, NameOf(Language.Japanese))];

    /// <summary>What the choice says: a name that can be read.</summary>
    internal static string NameOf(Language language) => CanBeRead(language) ? language.ToString() : JAPANESE_IN_LATIN;

    /// <returns>False when it can't be read here.</returns>
    internal static bool Choose(Language language)
    {
        if (CanBeRead(language))
            CustomSettings.SelectLanguage(language);
        else
            PlayerSettings.QueueErrorModal(NO_TYPEFACE, null);
        return CanBeRead(language);
    }

    /// <summary>The settings may come from another machine, or the typeface is gone. Then the title asks again.</summary>
    internal static void ForgetWhatCannotBeRead()
    {
        if (CanBeRead(CustomSettings.Language))
            return;
        CustomSettings.Language = Language.English;
        CustomSettings.HasSelectedLanguage = false;
    }

    private static bool CanBeRead(Language language) => language != Language.Japanese || SystemFonts.HasJapanese;
}
