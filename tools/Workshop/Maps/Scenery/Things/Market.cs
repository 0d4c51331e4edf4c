/*
 * Paints larger pieces of scenery and offers them by name, each as a function from a seed to a
 * Thing. A piece is built from back to front on one Canvas, because later strokes cover earlier
 * ones, and gets its outline and ground shadow last. Wide pieces then give their own Plan and
 * Foot, while the smaller ones leave those to Thing.Standing. Only the door looks at its seed.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What a castle keeps when its walls are sold: a stage, a scaffold, doors that lead nowhere.</summary>
internal static class Market
{
    private const int TILE = Landscape.TILE;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("theatre", _ => Theatre()),
        Stock.As("stone stall", _ => StoneStall()),
        Stock.As("lonely door", seed => LonelyDoor(seed)),
        Stock.As("bathtub", _ => Bathtub()),
        Stock.As("stairs to nowhere", _ => StairsToNowhere()),
        Stock.As("weather vane", _ => Thing.Standing(Vane().Outline().ShadeOval(10, 45, 4, 2))),
    ];

    /// <summary>Six tiles of boards, a curtain, and a painted evening that nobody has ever compared with the real one.</summary>
    private static Thing Theatre()
    {
        // WIDE and the Plan rows below must both stand for seven tiles. BOARDS is the row of the
        // stage floor and FOOT the first row below its front.
        const int WIDE = 7 * TILE, BOARDS = 66, FOOT = 84;
        var stage = new Canvas(WIDE + 8, FOOT + 6);
        stage.Rect(10, 14, WIDE - 20, BOARDS - 14, "night1");
        string[] sky = ["night2", "violet2", "violet3", "rose3", "rose4", "rust4", "gold5"];
        // Each band is 12 rows deep but the next begins about 5 rows lower, so they overlap and
        // the wavy edges leave no holes between colours.
        for (var band = 0; band < sky.Length; band++)
            for (var x = 12; x < WIDE - 12; x++)
                stage.Column(x, 16 + band * 5 + (int)(Noise.At(x * 0.14, band) * 4), 12, sky[band]);
        for (var x = 12; x < WIDE - 12; x++)
            stage.Column(x, 51 - (int)(Noise.At(x * 0.09, 9) * 8), 16, "night1");
        foreach (var (x, y) in new[] { (26, 19), (44, 22), (60, 18), (76, 24), (88, 19) })
            stage.Draw(Stamp.Draw("g=gold6 G=gold4", ".g.\ngGg\n.g."), x, y);
        // A violet disc laid off-centre over the pale one leaves a crescent, and the cord ends at
        // row 21, just above it.
        stage.Oval(68, 27, 5, 5, "bone6").Oval(70, 25.4, 4.4, 4.4, "violet2").Column(68, 14, 8, "bone4");
        for (var x = 4; x < WIDE - 4; x++)
        {
            var board = x % 7;
            stage.Column(x, BOARDS, 7, board == 0 ? "earth2" : "earth4").Column(x, BOARDS + 7, FOOT - BOARDS - 7, board == 0 ? "earth1" : "earth3");
            stage[x, BOARDS] = "earth5";
            stage[x, BOARDS + 7] = "earth5";
            stage[x, BOARDS + 8] = "earth1";
        }
        // The test left > 50 tells the right curtain from the left, so WIDE must stay above 74.
        // The sine trims the inner edge by up to 4 pixels, most near row 39 and hardly at all at
        // the top and bottom. Adding y / 18 moves the folds one column every 18 rows.
        foreach (var left in (ReadOnlySpan<int>)[5, WIDE - 24])
            for (var x = 0; x < 19; x++)
                for (var y = 10; y < BOARDS - (x % 6 == 0 ? 1 : 0); y++)
                    if (left > 50 ? x > 4 * Math.Sin((y - 10) / 56.0 * 3) : x < 19 - 4 * Math.Sin((y - 10) / 56.0 * 3))
                        stage[left + x, y] = new(Material.Blood, (x + y / 18) % 6 switch { 0 => 1, 1 or 5 => 2, 3 => 4, _ => 3 });
        stage.Rect(2, 2, WIDE - 4, 9, "blood3").Row(2, 2, WIDE - 4, "blood5").Rect(2, 0, WIDE - 4, 2, "gold4").Row(2, 0, WIDE - 4, "gold6");
        // Both switches must give the same length, 2, 4 or 5, or the gold fringe would part from
        // the scalloped cloth.
        for (var x = 2; x < WIDE - 2; x++)
            stage.Column(x, 11, (x % 14) switch { < 2 or > 11 => 2, < 4 or > 9 => 4, _ => 5 }, "blood3")
                .Column(x, 11 + ((x % 14) switch { < 2 or > 11 => 2, < 4 or > 9 => 4, _ => 5 }), 1, "gold5");
        foreach (var x in (ReadOnlySpan<int>)[16, 38, 60, 82])
            stage.Rect(x, BOARDS + 3, 6, 4, "gold4").Row(x, BOARDS + 3, 6, "gold6").Rect(x + 1, BOARDS + 1, 4, 2, "gold6");
        return new(stage.Outline().ShadeWall(3, WIDE - 5, 40, FOOT, 14)) { Plan = ["#######", "#######"], Foot = (0, FOOT + 2) };
    }

    /// <summary>Wall, by the pound.</summary>
    private static Thing StoneStall()
    {
        var stall = new Canvas(52, 46);
        Walls.Boards()(stall, 2, 26, 44, 14, 3);
        stall.Rect(1, 22, 46, 5, "earth4").Row(1, 22, 46, "earth6").Row(1, 26, 46, "earth1");
        var dice = new Dice(8);
        for (var x = 3; x < 42; x += 9)
        {
            int high = dice.Roll(5, 10), shade = dice.Roll(3, 4);
            // A stone 8 high covers rows 15 to 22, so it overlaps the counter's first row and
            // seems to rest on it. Stones are 8 wide and 9 apart, leaving one column between them.
            stall.Rect(x, 23 - high, 8, high, new(Material.Stone, shade))
                .Row(x, 23 - high, 8, "stone6")
                .Column(x + 7, 24 - high, high - 1, "stone2")
                .Column(x, 23 - high, high, "stone5");
        }
        stall.Draw(Stamp.Draw("a=bone6 b=bone4 k=night1 r=blood3", "aaaaaaaaaaa\nakkakkakrab\nakaaakakarb\nakkakkakkab\nbbbbbbbbbbb"), 18, 30);
        return new(stall.Outline().ShadeWall(2, 45, 24, 40, 10)) { Plan = ["###"], Foot = (0, 42) };
    }

    /// <summary>The wall round it was sold. It still sticks.</summary>
    private static Thing LonelyDoor(int seed)
    {
        var door = new Canvas(24, 36);
        // Odd seeds turn the rust inks teal; even ones pass no palette and keep the door's own
        // colours.
        door.Draw(Openings.Door, 2, 4, through: seed % 2 == 0 ? null : Palette.Swap("rust>teal"));
        return Thing.Standing(door.Outline().ShadeOval(14, 31, 10, 2)) with { Lids = [0] };
    }

    private static Thing Bathtub()
    {
        var tub = new Canvas(34, 30);
        // The water is painted after the body, whose rectangle starts at row 13 and would
        // otherwise hide the front half of it.
        tub.Oval(16, 13, 14, 6, "bone6")
            .Rect(2, 13, 28, 6, "bone6")
            .Oval(16, 19, 14, 6, "bone5")
            .Rect(24, 13, 6, 7, "bone4")
            .Oval(16, 13, 12, 4.4, "water3")
            .Row(8, 12, 9, "water5")
            .Row(15, 14, 8, "water5");
        foreach (var (x, y, r) in new[] { (8, 11, 2.6), (12, 10, 3.2), (16, 11, 2.4), (21, 12, 2.8) })
            tub.Oval(x, y, r, r, "sky6").Oval(x + 0.5, y + 0.7, r * 0.6, r * 0.5, "water5");
        tub.Rect(5, 23, 4, 3, "gold4").Rect(23, 23, 4, 3, "gold3").Rect(27, 4, 3, 8, "gold4").Column(27, 4, 8, "gold6").Rect(23, 4, 5, 2, "gold5");
        return Thing.Standing(tub.Outline().ShadeOval(18, 25, 13, 3), 2);
    }

    /// <summary>They led to the great hall. The view has improved.</summary>
    private static Thing StairsToNowhere()
    {
        var stairs = new Canvas(62, 60);
        for (var step = 0; step < 7; step++)
        {
            // All steps end at row 52 while their tops climb 6 rows at a time: step 0 is 7 high
            // and step 6 is 43. The last one is 11 wide instead of 7, as a landing.
            int x = 2 + step * 7, high = 7 + step * 6;
            Walls.Stones(Material.Stone, 5)(stairs, x, 52 - high, step == 6 ? 11 : 7, high, step);
            stairs.Rect(x - 1, 50 - high, step == 6 ? 13 : 8, 3, "stone5").Row(x - 1, 50 - high, step == 6 ? 13 : 8, "stone6");
        }
        return new(stairs.Outline().ShadeWall(2, 54, 20, 52, 14)) { Plan = ["####"], Foot = (0, 54) };
    }

    private static Canvas Vane() => Stamp.Draw("k=stone2 a=stone4 g=gold5 G=gold3 r=blood4", """
        ....gg..............
        ..ggGgg.............
        .gGggggg......gg....
        ..g.ggggg....ggg....
        .....ggggggggggG....
        ......ggggggggG.....
        .......gGGGGG.......
        .........ak.........
        .........ak.........
        .r.......ak.......r.
        rrrkkkkkkakkkkkkkrrr
        .r.......ak.......r.
        .........ak.........
        .........ak.........
        .........ak.........
        .........ak.........
        .........ak.........
        .........ak.........
        .........ak.........
        .........ak.........
        .........ak.........
        .........ak.........
        .........ak.........
        ........aakk........
        .......aaakkk.......
        """);
}
