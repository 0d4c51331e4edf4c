using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>Typefaces that the player's system has.</summary>
public static class SystemFonts
{
    public static Font Latin { get; } = new("Latin", SKTypeface.Default);

    public static Font Japanese { get; } = new("Japanese", Match(SKFontStyle.Normal));

    public static Font JapaneseBold { get; } = new("Japanese Bold", Match(SKFontStyle.Bold));

    private static SKTypeface Match(SKFontStyle style) =>
        SKFontManager.Default.MatchCharacter(null, style, ["ja"], '語') ?? SKTypeface.Default;
}
