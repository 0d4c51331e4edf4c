using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>Typefaces that the player's system has. Looked for when the first text needs one.</summary>
public static class SystemFonts
{
    private const char KANJI = '語';

    // What Windows, macOS and the Linux distributions bring along, plain and readable when small; the nicest first. Kana are as
    // wide as kanji in all of them: their proportional sisters (Yu Gothic UI, IPAPGothic) would give each player other widths.
    private static readonly string[] JAPANESE_FAMILIES =
    [
        "Meiryo", "Yu Gothic", "Hiragino Sans", "Hiragino Kaku Gothic ProN", "Noto Sans CJK JP", "Noto Sans JP", "Source Han Sans",
        "Source Han Sans JP", "BIZ UDGothic", "IPAexGothic", "IPAGothic", "TakaoGothic", "VL Gothic", "MS Gothic",
    ];

    private static readonly Lazy<Func<SKFontStyle, SKTypeface>?> _japanese = new(FindJapanese);

    private static bool? _hasJapanese;

    public static Font Japanese { get; } = new("Japanese", JapaneseTypeface(SKFontStyle.Normal), ofIdeographs: true);

    public static Font JapaneseBold { get; } = new("Japanese Bold", JapaneseTypeface(SKFontStyle.Bold), ofIdeographs: true);

    /// <summary>Whether Japanese texts can be read. May be claimed, as by tests that only look at the words.</summary>
    public static bool HasJapanese
    {
        get => _hasJapanese ?? _japanese.Value != null;
        set => _hasJapanese = value;
    }

    /// <summary>How to get a Japanese typeface on this system, in short lines.</summary>
    public static string[] Advice { get; } =
        OperatingSystem.IsWindows() ? ["Add \"Japanese Supplemental Fonts\"", "under Settings, Optional features."]
        : OperatingSystem.IsMacOS() ? ["Restore \"Hiragino Sans\" in Font Book."]
        : ["Install the package fonts-noto-cjk,", "google-noto-sans-cjk-fonts", "or noto-fonts-cjk."];

    /// <summary>Lends them the letters that they lack: some have neither digits nor Latin ones.</summary>
    public static Font? Letters { get; set; }

    /// <summary>Lists the system's typefaces, which takes a while and must happen before the first text. May run beside other work.</summary>
    public static void Search() => _ = SKFontManager.Default.FontFamilyCount;

    private static Lazy<SKTypeface> JapaneseTypeface(SKFontStyle style) => new(() => _japanese.Value?.Invoke(style) ?? SKTypeface.Default);

    private static Func<SKFontStyle, SKTypeface>? FindJapanese()
    {
        var manager = SKFontManager.Default;
        if (FindIn(JAPANESE_FAMILIES) is { } preferred)
            return preferred;
        if (OperatingSystem.IsLinux() && FontFolders.Find(FontFolders.InstalledByHand, HasKanji, JAPANESE_FAMILIES) is { } installedByHand)
            return installedByHand;
        if (FindIn(manager.FontFamilies) is { } any)
            return any;
        Log.Warning("This system has no Japanese typeface, so Japanese texts can't be read. " + string.Join(' ', Advice));
        return null;

        Func<SKFontStyle, SKTypeface>? FindIn(IEnumerable<string> families) =>
            families.FirstOrDefault(family => manager.MatchFamily(family, SKFontStyle.Normal) is { } typeface && HasKanji(typeface)) is { } found
                ? style => manager.MatchFamily(found, style)
                : null;
    }

    private static bool HasKanji(SKTypeface typeface)
    {
        using var font = new SKFont(typeface);
        return font.ContainsGlyph(KANJI);
    }
}
