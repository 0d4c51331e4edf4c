/*
 * Derives each language's font settings from one table of roles, and keeps them once built.
 * FontsOf makes a language's set on first request, through English or Japanese, which both fetch
 * typefaces with Load. Text measuring uses the same sets, so measured and drawn text agree on
 * typeface and size. Colours come from two fixed tables, apart from the highlight, which follows
 * the player's setting.
 */
namespace Quillmere;

/// <summary>The game's lettering: typefaces for each purpose and language, the palette of texts and controls, and how wide a text will be.</summary>
public static class GameFont
{
    private const string FONTS_FOLDER = "Fonts/";
    /// <summary>
    /// Font sizes and measures are in text units, layout in virtual pixels; this converts between
    /// them.
    /// </summary>
    private const int UNITS_PER_PIXEL = 2;

    private readonly record struct Role(GameFontType Type, string English, int EnglishSize, string Japanese, int JapaneseSize, bool Outline);

    /// <summary>
    /// Each GameFontType needs exactly one row: a second would make ToDictionary throw, and a
    /// missing one would fail at the first lookup of that type.
    /// </summary>
    private static readonly Role[] ROLES =
    [
        new(GameFontType.SmallMono, "SmallMono", 10, JAPANESE, 10, false),
        new(GameFontType.MenuText, "Menu", 14, JAPANESE, 15, false),
        new(GameFontType.MenuHeader, "Heading", 32, JAPANESE_BOLD, 20, false),
        new(GameFontType.ChatText, "Chat", 18, JAPANESE, 24, false),
        new(GameFontType.TitleScreen, "Heading", 32, JAPANESE_BOLD, 20, true),
        new(GameFontType.FloatingText, "Floating", 21, JAPANESE, 15, false),
        new(GameFontType.BattleRoundStartText, "Display", 40, JAPANESE_BOLD, 36, true),
        new(GameFontType.LevelUpScreenText, "LevelUp", 32, JAPANESE_BOLD, 20, false),
        new(GameFontType.VampireProphecyGarbledText, "Garbled", 14, "Garbled", 15, false),
        new(GameFontType.BattleText, "Menu", 14, JAPANESE, 15, true),
        new(GameFontType.OutlinedMenuText, "Menu", 14, JAPANESE, 15, true),
        new(GameFontType.UltimateDamageText, "Ultimate", 32, "Ultimate", 32, true),
        new(GameFontType.ListText, "Menu", 14, JAPANESE, 12, false),
    ];

    // The player's own system brings these two.
    private const string JAPANESE = "Japanese";
    /// <summary>
    /// Load compares against these two names and takes the typeface from SystemFonts, not from the
    /// fonts folder.
    /// </summary>
    private const string JAPANESE_BOLD = "Japanese Bold";

    // To the few that have no digits.
    private const string LETTERS_FOR_JAPANESE = "Menu";

    /// <summary>
    /// Highlight has no entry, because GetColor answers it from the player's choice. Any other
    /// colour without an entry throws when asked for.
    /// </summary>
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

    private static readonly Dictionary<Language, Dictionary<GameFontType, FontSettings>> _fonts = [];

    /// <summary>The lettering of a language, for each purpose.</summary>
    public static Dictionary<GameFontType, FontSettings> FontsOf(Language language)
    {
        // Only Japanese has its own column; every other value of Language, None and RawText
        // included, gets the English lettering.
        if (!_fonts.TryGetValue(language, out var fonts))
            _fonts.Add(language, fonts = ROLES.ToDictionary(static role => role.Type, role => language == Language.Japanese ? Japanese(role) : English(role)));
        // This is the kept dictionary itself, so a change made by a caller would reach all later
        // ones.
        return fonts;
    }

    public static Color GetColor(SystemColor color) =>
        color == SystemColor.Highlight ? GetHighlightColor(CustomSettings.HighlightColor) : COLORS[color];

    public static Color GetHighlightColor(HighlightColor color) => HIGHLIGHT_COLORS[color];

    public static int MeasureStringWidth(string? text, bool localize) => MeasureStringWidth(text, GameFontType.MenuText, localize);

    /// <summary>In virtual pixels, always one more than the letters need: all layout counts on that.</summary>
    /// <param name="localize">Measures the translation instead.</param>
    public static int MeasureStringWidth(string? text, GameFontType font, bool localize)
    {
        string shown = localize ? Localization.Localize(text) : text ?? "";
        var settings = FontsOf(CustomSettings.Language)[font];
        // The fraction is cut off before one is added: 45 units are 22.5 pixels, which gives 23. A
        // measure of 0 still gives 1.
        return (int)(settings.Font.Measure(shown, settings.FontSize) / UNITS_PER_PIXEL) + 1;
    }

    /// <summary>
    /// Drops the kept sets, so the next request loads typefaces again; building the Japanese set
    /// also sets Letters again.
    /// </summary>
    internal static void StartOver()
    {
        _fonts.Clear();
        SystemFonts.Letters = null;
    }

    private static FontSettings English(Role role) => new(Load(role.English), role.EnglishSize, role.Outline);

    // Both languages share the middle of their letters, so that a text fits its frame in either.
    private static FontSettings Japanese(Role role)
    {
        SystemFonts.Letters = Load(LETTERS_FOR_JAPANESE);
        var kanji = Load(role.Japanese);
        // Shifts the Japanese line by the distance between the two middles, less the padding,
        // which is converted from pixels to units. With middles at 10 and 7 and a padding of 1 the
        // room would be 10 - 7 - 2 = 1. It can be negative. The English typeface is therefore
        // loaded for Japanese too.
        float room = Load(role.English).Middle(role.EnglishSize) - kanji.Middle(role.JapaneseSize) - TextBlock.JAPANESE_PADDING * UNITS_PER_PIXEL;
        return new FontSettings(kanji, role.JapaneseSize, role.Outline, room);
    }

    /// <summary>
    /// A typeface missing from the folder is logged and replaced by the system's Japanese one, so
    /// the text keeps its role's size and outline.
    /// </summary>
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
