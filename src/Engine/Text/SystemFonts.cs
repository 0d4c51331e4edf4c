using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>Typefaces that the player's system has. Looked for when the first text needs one.</summary>
public static class SystemFonts
{
    private const char KANJI = '語';

    // What Windows, macOS and the Linux distributions bring along, plain and readable when small; the nicest first.
    private static readonly string[] JAPANESE_FAMILIES =
    [
        "Yu Gothic UI", "Meiryo", "Hiragino Sans", "Hiragino Kaku Gothic ProN", "Noto Sans CJK JP", "Noto Sans JP",
        "Source Han Sans JP", "IPAPGothic", "IPAGothic", "TakaoPGothic", "VL PGothic", "MS PGothic",
    ];

    private static readonly Lazy<string?> _japaneseFamily = new(FindJapanese);

    public static Font Japanese { get; } = new("Japanese", JapaneseTypeface(SKFontStyle.Normal), ofIdeographs: true);

    public static Font JapaneseBold { get; } = new("Japanese Bold", JapaneseTypeface(SKFontStyle.Bold), ofIdeographs: true);

    /// <summary>Lists the system's typefaces, which takes a while and must happen before the first text. May run beside other work.</summary>
    public static void Search() => _ = SKFontManager.Default.FontFamilyCount;

    private static Lazy<SKTypeface> JapaneseTypeface(SKFontStyle style) => new(() =>
        _japaneseFamily.Value is { } family ? SKFontManager.Default.MatchFamily(family, style) : SKTypeface.Default);

    private static string? FindJapanese()
    {
        var manager = SKFontManager.Default;
        foreach (string family in JAPANESE_FAMILIES.Concat(manager.FontFamilies))
            if (manager.MatchFamily(family, SKFontStyle.Normal) is { } typeface && HasKanji(typeface))
                return family;
        Log.Warning("This system has no Japanese typeface, so Japanese texts can't be read. " + Advice());
        return null;
    }

    private static bool HasKanji(SKTypeface typeface)
    {
        using var font = new SKFont(typeface);
        return font.ContainsGlyph(KANJI);
    }

    private static string Advice() =>
        OperatingSystem.IsWindows() ? "Add \"Japanese Supplemental Fonts\" under Settings, Optional features."
        : OperatingSystem.IsMacOS() ? "Restore \"Hiragino Sans\" in Font Book."
        : "Install the package fonts-noto-cjk, google-noto-sans-cjk-fonts or noto-fonts-cjk.";
}
