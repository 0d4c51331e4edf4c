using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Lettering;

/// <summary>Sets the game's typefaces from their letter sheets.</summary>
public static class LetteringRoom
{
    // Menus put a heading 8 to 11 pixels above a rule, and a new level's names that much above their pictures. So the
    // letters of these two begin right at the top of the line, or a little over it.
    private static readonly Face[] Faces =
    [
        new("Menu", UnitsPerEm: 14, Ascent: 11, Descent: 3, CapHeight: 11, XHeight: 8, Weight: 500),
        new("Heading", UnitsPerEm: 32, Ascent: 16, Descent: 16, CapHeight: 19, XHeight: 13, Weight: 600),
        new("Chat", UnitsPerEm: 18, Ascent: 14, Descent: 4, CapHeight: 13, XHeight: 10, Weight: 500, Advance: 12),
        new("SmallMono", UnitsPerEm: 10, Ascent: 8, Descent: 2, CapHeight: 7, XHeight: 5, Weight: 400, Advance: 6),
        new("Floating", UnitsPerEm: 21, Ascent: 16, Descent: 5, CapHeight: 15, XHeight: 11, Weight: 700),
        new("LevelUp", UnitsPerEm: 32, Ascent: 20, Descent: 12, CapHeight: 19, XHeight: 13, Weight: 700, Advance: 16),
        new("Display", UnitsPerEm: 40, Ascent: 30, Descent: 10, CapHeight: 28, XHeight: 19, Weight: 900),
        new("Ultimate", UnitsPerEm: 32, Ascent: 26, Descent: 7, CapHeight: 24, XHeight: 17, Weight: 800),
        new("Garbled", UnitsPerEm: 14, Ascent: 11, Descent: 3, CapHeight: 11, XHeight: 8, Weight: 500),
    ];

    public static void Fill(AssetFolder assets)
    {
        foreach (var face in Faces)
        {
            var letters = GlyphSheet.Read(Resource.Text(face.Sheet));
            Accents.Add(letters);
            assets.Write($"Fonts/{face.Name}.ttf", new TrueTypeWriter(face, letters).Write());
        }
    }
}
