namespace Quillmere;

/// <summary>The game's lettering: typefaces for each purpose and language, the palette of texts and controls, and how wide a text will be.</summary>
public static class GameFont
{
    private const string FONTS_FOLDER = "Fonts/";
    private const int UNITS_PER_PIXEL = 2;

    private static readonly (GameFontType Type, string English, int EnglishSize, string Japanese, int JapaneseSize, bool Outline)[] ROLES =
    [
        (GameFontType.SmallMono, "SmallMono", 10, JAPANESE, 10, false),
        (GameFontType.MenuText, "Menu", 14, JAPANESE, 15, false),
        (GameFontType.MenuHeader, "Heading", 32, JAPANESE_BOLD, 20, false),
        (GameFontType.ChatText, "Chat", 18, JAPANESE, 24, false),
        (GameFontType.TitleScreen, "Heading", 32, JAPANESE_BOLD, 20, true),
        (GameFontType.FloatingText, "Floating", 21, JAPANESE, 15, false),
        (GameFontType.BattleRoundStartText, "Display", 40, JAPANESE_BOLD, 36, true),
        (GameFontType.LevelUpScreenText, "LevelUp", 32, JAPANESE_BOLD, 20, false),
        (GameFontType.VampireProphecyGarbledText, "Garbled", 14, "Garbled", 15, false),
        (GameFontType.BattleText, "Menu", 14, JAPANESE, 15, true),
        (GameFontType.OutlinedMenuText, "Menu", 14, JAPANESE, 15, true),
        (GameFontType.UltimateDamageText, "Ultimate", 32, "Ultimate", 32, true),
        (GameFontType.ListText, "Menu", 14, JAPANESE, 12, false),
    ];

    // The player's own system brings these two.
    private const string JAPANESE = "Japanese";
    private const string JAPANESE_BOLD = "Japanese Bold";

    private static readonly Dictionary<SystemColor, Color> COLORS = new()
    {
        [SystemColor.ColorDefault] = Color.FromBytes(201, 228, 255),
        [SystemColor.ColorLabel] = Color.FromBytes(201, 228, 255),
        [(SystemColor)2] = Color.FromBytes(243, 187, 129),
        [SystemColor.ColorDisabled] = Color.FromBytes(135, 135, 135),
        [SystemColor.ColorCritical] = Color.FromBytes(255, 229, 79),
        [SystemColor.ColorKnockout] = Color.FromBytes(173, 0, 0),
        [SystemColor.Purple] = Color.FromBytes(156, 130, 231),
        [SystemColor.AlreadyLearnedRecipe] = Color.FromBytes(15, 145, 12),
        [SystemColor.ColorHeal] = Color.FromBytes(74, 221, 0),
        [SystemColor.Blue] = Color.FromBytes(74, 150, 239),
        [SystemColor.Red] = Color.FromBytes(222, 121, 123),
        [SystemColor.ColorDebuff] = new(0.84f, 0, 0),
        [SystemColor.ColorMp] = new(0, 0.65f, 1),
        [SystemColor.DisabledAndHighlighted] = Color.FromBytes(102, 158, 165),
        [SystemColor.RageBarRed] = Color.FromBytes(173, 0, 0),
    };

    private static readonly Dictionary<HighlightColor, Color> HIGHLIGHT_COLORS = new()
    {
        [HighlightColor.Blue] = new(0, 0.84f, 0.92f),
        [HighlightColor.Green] = Color.FromBytes(0, 219, 21),
        [HighlightColor.Red] = new(1, 0, 0),
        [HighlightColor.Pink] = new(1, 0, 1),
    };

    private static Dictionary<Language, Dictionary<GameFontType, FontSettings>>? _fonts;

    public static IReadOnlyDictionary<Language, Dictionary<GameFontType, FontSettings>> Fonts => _fonts ??= Load();

    public static Color GetColor(SystemColor color) =>
        color == SystemColor.Highlight ? GetHighlightColor(CustomSettings.HighlightColor) : COLORS[color];

    public static Color GetHighlightColor(HighlightColor color) => HIGHLIGHT_COLORS[color];

    public static int MeasureStringWidth(string? text, bool localize) => MeasureStringWidth(text, GameFontType.MenuText, localize);

    /// <summary>In virtual pixels, always one more than the letters need: all layout counts on that.</summary>
    /// <param name="localize">Measures the translation instead.</param>
    public static int MeasureStringWidth(string? text, GameFontType font, bool localize)
    {
        string shown = localize ? Localization.Localize(text) : text ?? "";
        var settings = Fonts[CustomSettings.Language][font];
        return (int)(settings.Font.Measure(shown, settings.FontSize) / UNITS_PER_PIXEL) + 1;
    }

    internal static void StartOver() => _fonts = null;

    private static Dictionary<Language, Dictionary<GameFontType, FontSettings>> Load()
    {
        var english = new Dictionary<GameFontType, FontSettings>();
        var japanese = new Dictionary<GameFontType, FontSettings>();
        foreach (var role in ROLES)
        {
            var latin = Load(role.English);
            english.Add(role.Type, new FontSettings(latin, role.EnglishSize, role.Outline));
            // Both languages share the middle of their letters, so that a text fits its frame in either.
            var kanji = Load(role.Japanese);
            float room = latin.Middle(role.EnglishSize) - kanji.Middle(role.JapaneseSize) - TextBlock.JAPANESE_PADDING * UNITS_PER_PIXEL;
            japanese.Add(role.Type, new FontSettings(kanji, role.JapaneseSize, role.Outline, room));
        }
        return new() { [Language.English] = english, [Language.Japanese] = japanese };
    }

    private static Font Load(string name)
    {
        if (name == JAPANESE)
            return SystemFonts.Japanese;
        if (name == JAPANESE_BOLD)
            return SystemFonts.JapaneseBold;
        if (Resources.Font(FONTS_FOLDER + name) is { } font)
            return font;
        Logging.LogError("The typeface is missing: " + FONTS_FOLDER + name);
        return SystemFonts.Japanese;
    }
}
