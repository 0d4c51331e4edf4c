/*
 * Draws the borders of menu tabs, plain and highlighted, and the gem that marks the chosen one.
 * Fill goes through three kinds of tab, each with its own size, and calls Border twice for each,
 * changing only the two inks.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>Tabs stand open below, where they meet their window. The chosen one is bright and carries a gem.</summary>
internal static class Tabs
{
    public static void Fill(AssetFolder assets)
    {
        foreach (var (family, size, width, height) in new[] { ("ItemMenu", "", 40, 20), ("ItemMenu", "_Small", 21, 22), ("ShopMenu", "", 24, 22) })
        {
            assets.Picture($"Menus/{family}_TabBorder{size}", Border(width, height, "gold3", "gold1"));
            assets.Picture($"Menus/{family}_HighlightedTabBorder{size}", Border(width, height, "gold5", "gold2"));
            // The gem is 7 wide, so it starts at (40 - 7) / 2 = 16 on the widest tab; doubling
            // follows, giving 80 x 14.
            assets.Picture($"Menus/{family}_HighlightedTabIcon{size}",
                new Canvas(width, Metal.Gem.Height).Draw(Metal.Gem, (width - Metal.Gem.Width) / 2, 0).Enlarged(2));
        }
        assets.Picture("Menus/Tabs_BorderPixel", new Canvas(1, 1).Fill("gold3"));
        assets.Picture("Menus/Tabs_HighlightBorderPixel", new Canvas(1, 1).Fill("gold5"));
        // the game centres a quarter of this picture's width on the tab
        assets.Picture("Menus/Tabs_SelectedIcon", new Canvas(2 * Metal.Gem.Width, Metal.Gem.Height).Draw(Metal.Gem, 0, 0).Enlarged(2));
    }

    private static Canvas Border(int width, int height, Ink light, Ink dark)
    {
        var tab = new Canvas(width, height);
        tab.Row(3, 0, width - 6, light).Row(3, 1, width - 6, dark);
        // The sides run to the last row and no row closes them. In both pairs the light column is
        // on the left.
        tab.Column(0, 3, height - 3, light).Column(1, 3, height - 3, dark);
        tab.Column(width - 2, 3, height - 3, light).Column(width - 1, 3, height - 3, dark);
        // Three pixels at each side step the corner from the top row, which starts at x = 3, to
        // the column, which starts at y = 3.
        foreach (var (x, inner) in new[] { (1, 2), (width - 2, width - 3) })
        {
            tab[x, 2] = light;
            tab[inner, 1] = light;
            tab[inner, 2] = dark;
        }
        return tab;
    }
}
