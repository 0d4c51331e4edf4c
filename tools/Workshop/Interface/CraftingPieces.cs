/*
 * Builds the pictures of the recipe tree and the quest icons and hands them to the AssetFolder.
 * Fill is the way in and the only method that stores pictures; the private methods each return a
 * fresh canvas at low resolution, which Fill doubles where needed. Slot is the common ground of
 * the ingredient, category and result frames, and Product adds rings and stones to it.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>Frames, numerals and lines of the recipe tree, and the signs beside quests and gear.</summary>
internal static class CraftingPieces
{
    /// <summary>
    /// TIERS may not exceed the number of entries in _numerals, which the loop in Fill indexes by
    /// tier.
    /// </summary>
    private const int TIERS = 4, STROKE = 8;

    private static readonly string[] _numerals = ["I", "II", "III", "IV"];

    private static readonly Canvas _one = Stamp.Draw("#=gold4", """
        ######
        .####.
        ..##..
        ..##..
        ..##..
        ..##..
        ..##..
        ..##..
        ..##..
        ..##..
        ..##..
        ..##..
        ..##..
        .####.
        ######
        """);

    private static readonly Canvas _five = Stamp.Draw("#=gold4", """
        #####....#####
        .####.....###.
        ..###.....##..
        ..####....##..
        ...###...##...
        ...###...##...
        ...####..##...
        ....###.##....
        ....###.##....
        ....######....
        .....####.....
        .....####.....
        .....####.....
        ......##......
        ......##......
        """);

    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Menus/Crafting_IngredientBorder", Slot(20, 17, "gold4", "gold2").Enlarged(2));
        // The question mark is 6 x 7 and stands in the middle of the slot: (20 - 6) / 2 = 7 and
        // (17 - 7) / 2 = 5.
        assets.Picture("Menus/Crafting_IngredientHidden",
            Slot(20, 17, "stone3", "stone2").Draw(Stamp.Draw("a=stone4 k=water0", ".aaaa.\naa..aa\n....aa\n...aa.\n..aa..\n......\n..aa.."), 7, 5));
        assets.Picture("Menus/Crafting_RecipeResultBorder", Product().Enlarged(2));
        // The tier counts from 0 but the picture's name from 1. The widths grow with the numeral:
        // 16, 24, 32 and 40.
        for (int tier = 0; tier < TIERS; tier++)
            assets.Picture($"Menus/Crafting_Tier{tier + 1}", Numeral(_numerals[tier], STROKE * (tier + 2)));
        assets.Picture("Menus/CraftingMenuLine", new Canvas(1, 1).Fill("gold4"));
        assets.Picture("Menus/CraftingMenuSubmatsLineSingleMat", Branch(12).Enlarged(2));
        assets.Picture("Menus/CraftingMenuSubmatsLineDoubleMat", Branch(3, 12).Enlarged(2));
        assets.Picture("Menus/CraftingMenu_EnchantLink", Stamp.Draw(Metal.KEY, ".kkk.\nkGggk\nkgkdk\nkgkdk\nkGggk\nkgkdk\nkgkdk\nkGgdk\n.kkk."));
        assets.Picture("Menus/Crafting_CategoryBorder", Slot(22, 22, "gold3", "gold1").Enlarged(2));
        // It lies over its icon.
        assets.Picture("Menus/Crafting_CategorySelectedBorder", Slot(22, 22, "gold5", "gold2").Map(2, 2, 18, 18, (_, _, _) => default).Enlarged(2));
        assets.Picture("Menus/UpgradeArrow",
            Stamp.Draw("k=night0 a=leaf6 b=leaf5 c=leaf4", "...kk...\nkkkkak..\nkaaabbk.\nkbbbbbck\nkbccccck\nkkkkcck.\n...kck..\n...kk..."));
        assets.Picture("Menus/QuestIcons", Quests());
    }

    /// <summary>
    /// The edges start one pixel in and end one pixel early, so the four corner pixels stay empty
    /// and the slot looks rounded.
    /// </summary>
    private static Canvas Slot(int width, int height, Ink light, Ink dark) => new Canvas(width, height).Rect(1, 1, width - 2, height - 2, "water0")
        .Row(1, 0, width - 2, light).Column(0, 1, height - 2, light).Row(1, height - 1, width - 2, dark).Column(width - 1, 1, height - 2, dark)
        .Row(2, height - 2, width - 4, "water1");

    /// <summary>What all the lines lead to: a deep frame with a stone at its head and foot.</summary>
    private static Canvas Product()
    {
        // The slot is 32 x 29 and covers rows 6 to 34. The rings, 9 high, cover rows 0 to 8 and 32
        // to 40, so each overlaps it by three rows and has to be drawn after it.
        const int WIDE = 36, HIGH = 41, EDGE = 7;
        var frame = new Canvas(WIDE, HIGH)
            .Draw(Slot(WIDE - 4, HIGH - 2 * EDGE + 2, "gold5", "gold2"), 2, EDGE - 1)
            .Frame(4, EDGE + 1, WIDE - 8, HIGH - 2 * EDGE - 2, "gold3");
        foreach (int y in (int[])[0, HIGH - Metal.Ring.Height])
        {
            int left = (WIDE - Metal.Ring.Width) / 2;
            // The stone is 7 x 7 and fills the hole of the 9 x 9 ring exactly when set one pixel
            // in from its corner.
            frame.Rect(left + 1, y + 1, 7, 7, "night0").Draw(Relief.Cast(Metal.Ring, Material.Gold), left, y).Draw(Metal.Stone, left + 1, y + 1);
        }
        return frame;
    }

    private static Canvas Numeral(string text, int width)
    {
        // Every letter but V gets the shape of I, which is enough for the numerals up to IV.
        var glyphs = text.Select(letter => letter == 'V' ? _five : _one).ToArray();
        var shape = new Canvas(width, 24);
        // Each glyph counts one column of gap, and the + 1 takes back the gap after the last. For
        // "IV" that is 7 + 15 = 22, so left is (40 - 22 + 1) / 2 = 9, rounded down.
        int left = (width - glyphs.Sum(glyph => glyph.Width + 1) + 1) / 2;
        foreach (var glyph in glyphs)
        {
            shape.Draw(glyph, left, 4);
            left += glyph.Width + 1;
        }
        return Relief.Cast(shape, Material.Gold).Outline("night0");
    }

    /// <summary>Lines that run below the names of materials and meet in front of what is made of them.</summary>
    private static Canvas Branch(params int[] rows)
    {
        const int LONG = 46, MEET = 8, BEND = 41;
        var lines = new Canvas(LONG, 20);
        foreach (int row in rows)
        {
            // Each line runs to the bend and then up or down to row MEET. Row 12 gives a column
            // over rows 8 to 12, row 3 one over rows 3 to 8; Min finds the upper end in either
            // case.
            lines.Row(0, row, BEND, "gold3");
            lines.Column(BEND, Math.Min(row, MEET), Math.Abs(row - MEET) + 1, "gold3");
        }
        return lines.Row(BEND, MEET, LONG - BEND, "gold4");
    }

    /// <summary>Main story, side quest, done, one of the four.</summary>
    private static Canvas Quests()
    {
        const int CELL = 15;
        var icons = new Canvas(4 * CELL, CELL);
        // The index is the cell in the strip. The third cell takes no icon from ItemSheet but a
        // green tick stamped here, 11 x 9 and centred in its 15 x 15; the others are cut to the
        // cell's width so that none runs into its neighbour.
        string[] signs = ["letter2", "letter1", "", "red-seal"];
        for (int i = 0; i < signs.Length; i++)
            if (signs[i] == "")
                icons.Draw(Stamp.Draw("k=night0 a=leaf6 b=leaf5 c=leaf3",
                    "........kkk\n.......kaak\n......kaabk\nkkk..kaabk.\nkabkkaabk..\nkaabaabk...\n.kaabbk....\n..kbck.....\n...kk......"), i * CELL + 2, 3);
            else
                icons.Draw(ItemSheet.Icon(signs[i]).Cut(0, 0, CELL, Drawings.HEIGHT), i * CELL, 2);
        return icons;
    }
}
