using System.Diagnostics;

namespace Quillmere;

/// <summary>
/// Turns the English source text, which is also its key in the table, into the player's language.
/// Screens keep source texts and ask when they draw, so that a new language is seen at once.
/// </summary>
public static class Localization
{
    private const string TABLE = "Data/Quillmere Localization";
    private const string TESTERS_TABLE = "Quillmere Localization.txt";
    private const string TESTERS_SPREADSHEET = "localization.xlsx";
    private const string TESTERS_EXPORTER = "LocalizationExporter";
    private const string NEVER_TRANSLATED = "0123456789 .:/-+%()>?";

    // For each key the texts by language number; column 1 of the table is the key itself.
    private static readonly Dictionary<string, string[]> _translations = [];

    private static Language _language = Language.English;

    // Language testers edit the table beside the program.
    internal static string LocalizationFilePath => IOWrapper.CombinePaths(AppContext.BaseDirectory, TESTERS_TABLE);

    /// <summary>Reads the table and takes the language from the player's settings.</summary>
    public static void Initialize()
    {
        _translations.Clear();
        string table = "";
        if (!PlatformSettings.LqaHotkeysEnabled)
            table = ResourceUtility.Load<string>(TABLE) ?? "";
        else if (IOWrapper.FileExists(LocalizationFilePath))
            table = IOWrapper.GetFileContents(LocalizationFilePath);
        else
        {
            Logging.LogError("Localization file is missing!  Expected location: " + LocalizationFilePath);
            return;
        }
        foreach (string line in table.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
            AddRow(line.Split('\t'));
        SetLanguage(CustomSettings.Language);
    }

    /// <summary>For a player who has to be told something although the game doesn't start.</summary>
    public static string LocalizeBeforeStart(string text)
    {
        CustomSettings.Language = SettingsFile.LoadConfigFile()?.Language ?? PlatformSettings.DefaultLanguage;
        Initialize();
        return Localize(text);
    }

    public static void SetLanguage(Language language)
    {
        _language = language;
        TextBlock.RefreshAllText();
        ButtonTooltip.RefreshAllTooltips();
        ChatWindow.RefreshAllInstances();
    }

    public static string Localize(string? originalText, params string[]? parameters) => Localize(originalText, false, _language, parameters);

    public static string Localize(string? originalText, bool localizeNumbers, params string[]? parameters) =>
        Localize(originalText, localizeNumbers, _language, parameters);

    /// <summary>The translation with its {0} filled in. Whatever is missing from the table leaves the source text as it is.</summary>
    /// <param name="localizeNumbers">Looks up even texts that are only numbers and signs.</param>
    public static string Localize(string? originalText, bool localizeNumbers, Language specificLanguage, params string[]? parameters)
    {
        if (string.IsNullOrEmpty(originalText))
            return "";
        if (!localizeNumbers && TextIsNotLocalizable(originalText))
            return originalText;
        if (Find(originalText, specificLanguage) is { } translation
            && (parameters is not { Length: > 0 } || TryFill(ref translation, specificLanguage, parameters)))
            return translation;
        if (PlatformSettings.BetaEnabled)
            Logging.LogError("Failed to localize string: " + originalText);
        return originalText;
    }

    /// <summary>Numbers, times and the like are the same in every language.</summary>
    public static bool TextIsNotLocalizable(string text) => text.Length > 0 && !text.AsSpan().ContainsAnyExcept(NEVER_TRANSLATED);

    /// <summary>Makes the testers' table anew from their spreadsheet and reads it.</summary>
    public static void ReimportLocalizationFile()
    {
        if (!PlayerSettings.LqaEnabled)
            return;
        string spreadsheet = IOWrapper.CombinePaths(AppContext.BaseDirectory, TESTERS_SPREADSHEET);
        try
        {
            string exporter = IOWrapper.CombinePaths(AppContext.BaseDirectory, TESTERS_EXPORTER);
            using var process = Process.Start(exporter, ["/file", spreadsheet, "/o", LocalizationFilePath]);
            process.WaitForExit();
        }
        catch (Exception problem)
        {
            throw new IOException("Failed to copy, read, or delete temporary localization file: " + spreadsheet
                + ".  Reason: " + problem.Message + "\r\n Inner: " + problem.InnerException?.Message, problem);
        }
        Initialize();
    }

    internal static void StartOver()
    {
        _translations.Clear();
        _language = Language.English;
    }

    // A missing column is an empty text, and a later row replaces an earlier one.
    private static void AddRow(string[] columns)
    {
        var texts = new string[(int)Language.Japanese + 1];
        for (int language = (int)Language.English; language < texts.Length; language++)
            texts[language] = language <= columns.Length ? columns[language - 1] : "";
        _translations[columns[0]] = texts;
    }

    private static string? Find(string text, Language language) =>
        _translations.TryGetValue(text, out string[]? texts) && (int)language < texts.Length ? texts[(int)language] : null;

    private static bool TryFill(ref string format, Language language, string?[] parameters)
    {
        object[] shown = new object[parameters.Length];
        for (int i = 0; i < parameters.Length; i++)
        {
            if (parameters[i] is not { } parameter)
                return false;
            if (TextIsNotLocalizable(parameter))
                shown[i] = parameter;
            else if (Find(parameter, language) is { } translation)
                shown[i] = translation;
            else
                return false;
        }
        try
        {
            format = string.Format(format, shown);
            return true;
        }
        catch (FormatException)
        {
            return false;
        }
    }
}
