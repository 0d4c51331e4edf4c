using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>Where typefaces lie on Linux that didn't come with the system. Skia itself looks into /usr/share/fonts alone.</summary>
public static class FontFolders
{
    public static string[] InstalledByHand { get; } =
    [
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "fonts"),
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".fonts"),
        "/usr/local/share/fonts",
    ];

    private static readonly string[] ENDINGS = [".ttf", ".otf", ".ttc", ".otc"];

    private static readonly EnumerationOptions EVERYWHERE = new() { RecurseSubdirectories = true, IgnoreInaccessible = true };

    /// <param name="preferred">Families that are taken before others, the nicest first.</param>
    /// <returns>What gives each style of a family whose typefaces suit, or none.</returns>
    public static Func<SKFontStyle, SKTypeface>? Find(string[] folders, Func<SKTypeface, bool> suits, string[] preferred)
    {
        var family = folders.Where(Directory.Exists)
            .SelectMany(static folder => Directory.EnumerateFiles(folder, "*", EVERYWHERE))
            .Where(static file => ENDINGS.Contains(Path.GetExtension(file).ToLowerInvariant()))
            .SelectMany(TypefacesIn).Where(suits)
            .GroupBy(static typeface => typeface.FamilyName)
            .MinBy(family => (uint)Array.IndexOf(preferred, family.Key));
        return family == null ? null : style => InWeight(family, style.Weight);
    }

    private static IEnumerable<SKTypeface> TypefacesIn(string file)
    {
        for (int i = 0; SKTypeface.FromFile(file, i) is { } typeface; i++)
            yield return typeface;
    }

    // One file can hold all weights, and then begins with the thinnest.
    private static SKTypeface InWeight(IEnumerable<SKTypeface> family, int weight)
    {
        var nearest = family.MinBy(typeface => Math.Abs(typeface.FontWeight - weight))!;
        return nearest.Clone([new SKFontVariationPositionCoordinate { Axis = SKFourByteTag.Parse("wght"), Value = weight }]) ?? nearest;
    }
}
