/*
 * Puts the small controls of the menus into the AssetFolder: check box, arrows, slider, cursor,
 * dividers and scrollbar. Fill is the way in; it adds some pictures itself and leaves the dividers
 * to Rules and the scrollbar to Scrollbar. The static canvases are shared templates: _arrow serves
 * as the left arrow and, turned, as both scrollbar arrows.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>Check boxes, sliders, arrows, tabs and bars.</summary>
internal static class Controls
{
    private static readonly Canvas _box = Stamp.Draw(Metal.KEY + " n=water0 m=water1", """
        GGGGGGGGGGd
        Gkkkkkkkkkd
        Gknnnnnnnkd
        Gknnnnnnnkd
        Gknnnnnnnkd
        Gknnnnnnnkd
        Gknnnnnnmkd
        Gknnnnnmmkd
        Gknnnnmmmkd
        Gkkkkkkkkkd
        ddddddddddd
        """);

    private static readonly Canvas _tick = Stamp.Draw("a=sky6 b=sky5 c=sky3", """
        .......aa
        ......abb
        aa...abbc
        abb.abbc.
        .abbbbc..
        ..abbc...
        ...bc....
        """);

    private static readonly Canvas _arrow = Stamp.Draw(Metal.KEY, """
        .....kk.
        ....kGk.
        ...kGgk.
        ..kGggk.
        .kGgggk.
        kGggggk.
        .kggggk.
        ..kgggk.
        ...kgdk.
        ....kdk.
        .....kk.
        """);

    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Menus/Checkbox", _box.Enlarged(2));
        // The tick is 9 x 7. An empty row above and one below make it square, 18 x 18 once
        // doubled, against 22 x 22 for the box.
        assets.Picture("Menus/Check", new Canvas(9, 9).Draw(_tick, 0, 1).Enlarged(2));
        assets.Picture("Menus/LeftArrow", _arrow);
        assets.Picture("Menus/RightArrow", Stamp.Draw(Metal.KEY, """
            .kk.....
            .kGk....
            .kGgk...
            .kGggk..
            .kGgggk.
            .kGggggk
            .kggggk.
            .kgggk..
            .kgdk...
            .kdk....
            .kk.....
            """));
        assets.Picture("Picture/Slider Bar", Groove(80));
        // As high as the canvas of the groove, 8, whose rows 0 and 7 stay empty: the slider is one
        // pixel taller than the bar at either end.
        assets.Picture("Picture/Slider Bar Slider", Stamp.Draw(Metal.KEY, "kkk\nkGk\nGgd\nGgd\nGgd\nGgd\nkdk\nkkk"));
        assets.Picture("Menus/OptionCursor", Metal.Quill);
        Rules(assets);
        Scrollbar(assets);
    }

    private static Canvas Groove(int width)
    {
        var bar = new Canvas(width, 8);
        // Later calls paint over earlier ones, so the order counts: the gold body, its light and
        // dark edges, then the dark channel inside with two rows of water at its foot.
        bar.Rect(1, 1, width - 2, 6, "gold4").Row(1, 1, width - 2, "gold5").Row(1, 6, width - 2, "gold2");
        bar.Column(0, 2, 4, "gold5").Column(width - 1, 2, 4, "gold2");
        return bar.Rect(2, 2, width - 4, 4, "night0").Row(2, 4, width - 4, "water1").Row(2, 5, width - 4, "water2");
    }

    private static void Rules(AssetFolder assets)
    {
        assets.Picture("Menus/DividerLine_LeftCap", Metal.RuleLeft);
        // Each cap is 3 wide, so a rule of 7 has just one column of plain line, at x = 3.
        assets.Picture("Menus/DividerLine_Line", Metal.Rule(7).Cut(3, 0, 1, 5));
        assets.Picture("Menus/DividerLine_RightCap", Metal.RuleRight);
        assets.Picture("Menus/ItemMenu_DividerBar", Metal.Rule(306));
        assets.Picture("Menus/CraftingMenu_DividerBar", Metal.Rule(94).Cut(0, 1, 94, 3));
    }

    private static void Scrollbar(AssetFolder assets)
    {
        var head = new Canvas(9, 11).Draw(_arrow, 0, 0);
        // Swapping x and y brings the tip from column 0 to row 0. The bottom arrow reads these
        // rows in reverse, 7 - y.
        var up = new Canvas(11, 8).Map((x, y, _) => head[y, x]);
        assets.Picture("Menus/ScrollbarTopArrow", up.Enlarged(2));
        assets.Picture("Menus/ScrollbarBottomArrow", new Canvas(11, 8).Map((x, y, _) => up[x, 7 - y]).Enlarged(2));
        assets.Picture("Menus/ScrollbarBar", new Canvas(3, 60).Fill("gold2").Column(0, 0, 60, "gold4").Column(1, 0, 60, "night0").Enlarged(2));
        assets.Picture("Menus/ScrollbarMarker", Stamp.Draw(Metal.KEY, ".kkk.\nkGGgk\nkGggk\nkGggk\nkGggk\nkgddk\n.kkk.").Enlarged(2));
    }
}
