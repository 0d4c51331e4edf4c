/*
 * Paints four small pictures for each of three gauges, alike but for their height, and files them
 * under Menus; the right cap is copied from the left, which must be finished first.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>Gauges: two caps, a ground and a fill of one column each. The game tints the fill, so that is plain.</summary>
internal static class Bars
{
    public static void Fill(AssetFolder assets)
    {
        Bar(assets, "ShortBar", 7);
        Bar(assets, "TallBar", 8);
        Bar(assets, "UltBar", 7);
    }

    private static void Bar(AssetFolder assets, string name, int height)
    {
        Canvas left = new(3, height), right = new(3, height), ground = new(1, height), fill = new(1, height);
        left.Column(0, 2, height - 4, "night0").Column(1, 1, height - 2, "gold4").Column(2, 2, height - 4, "night0");
        left[1, 0] = left[1, height - 1] = left[2, 0] = left[2, height - 1] = "night0";
        left[2, 1] = "gold5";
        left[1, 1] = "gold5";
        left[2, height - 2] = left[1, height - 2] = "gold2";
        // Column 0 takes the left cap's column 2 and the other way round; then the middle is
        // darkened to gold2, away from the light.
        right.Map((x, y, _) => left[2 - x, y]).Column(1, 2, height - 4, "gold2");
        ground.Column(0, 0, height, "night0");
        ground[0, 1] = "gold4";
        ground[0, height - 2] = "gold2";
        ground[0, height - 3] = "water1";
        // At height 7 this paints rows 2, 3 and 4 as plain6, plain5 and plain4. The two rows above
        // and below stay empty for the rim.
        for (int y = 2; y < height - 2; y++)
            fill[0, y] = y == 2 ? "plain6" : y == height - 3 ? "plain4" : "plain5";
        assets.Picture($"Menus/{name}_LeftCap", left);
        assets.Picture($"Menus/{name}_RightCap", right);
        assets.Picture($"Menus/{name}_Background", ground);
        assets.Picture($"Menus/{name}_Fill", fill);
    }
}
