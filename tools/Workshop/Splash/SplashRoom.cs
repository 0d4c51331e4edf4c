using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Splash;

/// <summary>What the game shows before its title, and the pixel that all its overlays are stretched from.</summary>
public static class SplashRoom
{
    private const int WIDTH = 320, HEIGHT = 240;

    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Splash/KorvathSplash", Page(Raven.Draw(), 46, "Korvath", "night1").Enlarged(2));
        assets.Picture("Splash/HarrowSplash", Page(Hare.Draw(), 50, "Harrow", "earth1"));
        assets.Picture("Splash/Pixel", new Canvas(1, 1).Fill("plain6"));
    }

    /// <summary>An emblem with a name under it. The page itself stays see-through: the game lays it on white.</summary>
    private static Canvas Page(Canvas emblem, int top, string name, Ink ink)
    {
        var page = new Canvas(WIDTH, HEIGHT);
        page.Draw(emblem, (WIDTH - emblem.Width) / 2, top);
        var letters = new QuillPen(3, 32, 0.6).Write(name, 1.15, 30, ink);
        return page.Draw(letters, (WIDTH - letters.Width) / 2, 158);
    }
}
