/*
 * Supplies the props of a snowbound village as pixel drawings. All pairs stock names with
 * functions that build a prop from a seed, so a map can put "drift" or "cairn" by name, while
 * Chalet and Graves are called directly with a size. Props drawn here are painted from the back
 * forwards, because later strokes cover earlier ones, and the picture is then wrapped in a Thing
 * that knows its footing. Frozen differs: it takes a finished Thing and recolours a copy.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands in the snow between the pass and the churchyard.</summary>
internal static class OstreyThings
{
    private const int TILE = Landscape.TILE;

    private static readonly string[] LEFT_OUTSIDE = ["rock", "barrel", "crate", "logs", "stump", "sign", "notice board", "letterbox", "well"];

    /// <summary>
    /// The snowy names reuse existing stock: Find fetches the plain thing for the seed, and Snow.On
    /// lays snow 3 deep on it, or 8 on the well. Entries that discard the seed give the same
    /// picture each time.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        .. LEFT_OUTSIDE.Select(name => Stock.As($"snowy {name}", seed => Snow.On(Stock.Find(name, seed), name is "well" ? 8 : 3))),
        Stock.As("drift", Drift),
        Stock.As("young fir", YoungFir),
        Stock.As("cairn", seed => Thing.Standing(Cairn(4, seed))),
        Stock.As("great cairn", _ => Thing.Standing(WithAScarf(Cairn(7, 2)))),
        Stock.As("belfry", _ => Belfry()),
        Stock.As("fallen bell", _ => FallenBell()),
        Stock.As("ice spikes", IceSpikes),
    ];

    /// <summary>Logs below, shingles and snow above.</summary>
    public static House Chalet(int wide, int seed, Material shingles, Material walls = Material.Earth, int storeys = 1) =>
        new(wide, seed, storeys, new SnowRoof(shingles) { Height = 44, Hip = seed % 2 * 6 + 5 }) { Wall = Walls.Boards(walls, 4) };

    /// <summary>Two to a tile, and no snow on any of them.</summary>
    public static Thing Graves(int tiles, int seed)
    {
        var (row, dice) = (new Canvas(tiles * TILE + 4, 20), new Dice(seed));
        for (var x = 1; x < tiles * TILE; x += TILE / 2)
        {
            // Both throws come from one seeded dice in a fixed order, so an extra throw here would
            // change the stones that follow.
            var (high, stone) = (dice.Pick(6, 9, 10, 11, 12), dice.Chance(0.2) ? Material.Bone : Material.Stone);
            // The foot stays on row 15 whatever the height: a stone 9 high fills rows 7 to 15.
            var top = 16 - high;
            row.Rect(x, top + 1, 6, high - 1, new(stone, 5)).Row(x + 1, top, 4, new(stone, 6))
                .Column(x, top + 1, high - 2, new(stone, 6)).Column(x + 5, top + 1, high - 1, new(stone, 4)).Row(x, 15, 6, new(stone, 4))
                .Row(x + 2, top + 3, 2, new(stone, 2)).Row(x + 2, top + 5, dice.Roll(1, 3), new(stone, 3));
        }
        return new(row.Outline().Shade((x, y) => y is 17 or 18 && x % 8 > 1)) { Plan = Thing.Solid(tiles), Foot = (0, 19) };
    }

    /// <summary>As it stands under the snow: all blue, behind panes of ice.</summary>
    public static Thing Frozen(Thing thing) => thing with
    {
        Lamps = [],
        Picture = thing.Picture.Copy().Map((x, y, ink) =>
        {
            if (!ink.IsSolid)
                return ink;
            // Roofs go up into the dark.
            var sunk = Math.Max(0, thing.Foot.Y - y - 36 + (x + y) % 2 * 3 + (int)(Noise.At(x / 9.0, 0, 3) * 8)) / 11;
            var pane = (x + y / 2 + (int)(Noise.At(x / 30.0, y / 30.0, 3) * 14)) % 37;
            // Takes off one shade for each 11 pixels beyond about 36 above the foot. At 80 above,
            // before noise and dither, that is (80 - 36) / 11 = 4, so an ink of shade 5 drops to
            // 1. Past three steps the lowest shade allowed falls from 1 to 0. The pane adds 1 back
            // along slanting stripes that repeat every 37 pixels.
            return new Ink(Material.Water, Math.Max(sunk > 3 ? 0 : 1, Math.Min(5, ink.Shade) - sunk) + (pane is < 4 or 7 ? 1 : 0));
        }),
    };

    private static Thing Drift(int seed)
    {
        // Widths go 11, 13, 15 and heights 7, 10, so seeds counted up from 0 give six shapes
        // before repeating.
        var (wide, high) = (11 + seed % 3 * 2, 7 + seed % 2 * 3);
        var heap = new Canvas(34, 18)
            .Oval(17, 15, wide, high, "water5")
            .Oval(16, 13.5, wide - 1, high - 1, "stone5")
            .Oval(14.5, 12, wide - 3, high - 2.5, "stone6");
        return Thing.Standing(heap.Rect(0, 17, 34, 1, Ink.None).Outline("stone4"));
    }

    private static Thing YoungFir(int seed)
    {
        var fir = new Canvas(26, 30).Rect(11, 23, 3, 4, "earth2");
        // Starts with the lowest tier so that those above overlap it. With seed 0 the tops fall on
        // rows 12, 7 and 2, with half widths of 9, 7 and 5.
        for (var tier = 2; tier >= 0; tier--)
        {
            int top = 2 + seed % 3 + tier * 5, half = 5 + tier * 2;
            fir.Area($"12.5,{top}! {13 + half},{top + 11}! {12 - half},{top + 11}!", "teal2")
                .Area($"12.5,{top}! {11 + half},{top + 8}! 13,{top + 7}! {13 - half},{top + 9}!", "stone6");
        }
        return Thing.Standing(fir.Outline("teal1").ShadeOval(15, 27, 9, 2));
    }

    private static Canvas Cairn(int courses, int seed)
    {
        var (cairn, dice) = (new Canvas(40, courses * 5 + 10), new Dice(seed));
        for (var course = 0; course < courses; course++)
        {
            // Stones shrink as they rise, 5 pixels a course. Four courses make a picture 30 high
            // with centres on rows 23, 18, 13 and 8 and half widths from 7.3 down to 3.7, so the
            // highlight, which takes off 2.4, still has 1.3 left on the top stone.
            double half = 2.5 + (courses - course) * 1.2, x = 20 + dice.Between(-1.5, 1.5), y = cairn.Height - 7 - course * 5;
            var stone = dice.Chance(0.3) ? Material.Bone : Material.Stone;
            cairn.Oval(x, y, half, 3.4, new(stone, 2))
                .Oval(x - 0.6, y - 0.8, half - 0.8, 2.4, new(stone, 3))
                .Oval(x - 1.6, y - 1.4, half - 2.4, 1.4, new(stone, 4));
        }
        return Snow.On(cairn.Outline(), 2).ShadeOval(24, cairn.Height - 4, courses * 1.2 + 5, 2.5);
    }

    /// <summary>
    /// Drawn after the snow, so the wool stays uncovered. The third stone from the top is centred
    /// on row 18 for any number of courses, so the height of the stamp holds; the sideways jitter
    /// depends on seed and count, and the stamp doesn't follow it.
    /// </summary>
    private static Canvas WithAScarf(Canvas cairn) => cairn.Draw(Stamp.Draw("a=blood4 b=blood3 k=blood1 w=bone6", """
        kaaaaaaaaak.....kk..
        kbbbbbbbaaakkkkkawk.
        .kkkkkkkbbaaaaaaawk.
        ........kbkbbbbbkk..
        ........kabkkkkk....
        .........kabk.......
        .........kwwk.......
        """), 15, 13);

    /// <summary>Stone, then boards, then a cage with nothing in it but a rope.</summary>
    private static Thing Belfry()
    {
        var tower = new Canvas(76, 146);
        Walls.Boards(Material.Earth, 4)(tower, 13, 62, 34, 34, 3);
        // The stones overlap the last two rows of boards, 94 and 95, and the snow ledge drawn next
        // covers the join.
        Walls.Stones()(tower, 8, 94, 44, 44, 5);
        tower.Rect(14, 36, 32, 26, "night1").Column(30, 36, 26, "gold4").Rect(10, 92, 40, 3, "stone6").Rect(11, 60, 38, 2, "stone6");
        foreach (var x in (ReadOnlySpan<int>)[12, 44])
            Walls.Beam(tower, x, 36, 4, 56);
        Walls.Beam(tower, 11, 62, 38, 4);
        Walls.Beam(tower, 16, 41, 28, 3);
        Walls.Brace(tower, 16, 90, 42, 67);
        Walls.Brace(tower, 42, 90, 16, 67);
        tower.Area("30,3! 56,39! 4,39!", "blood2").Row(5, 38, 50, "blood1")
            .Area("30,2! 53,34! 44,32 38,35 30,32!", "stone5").Area("30,2! 31,33! 22,35 14,32 7,35!", "stone6")
            .Draw(Openings.Door, 30 - Openings.Door.Width / 2, 141 - Openings.Door.Height, through: Palette.Swap("rust>water"));
        return new(tower.Outline().ShadeWall(7, 52, 112, 138, 16)) { Plan = Thing.Solid(3, 2), Foot = (6, 141), Lids = [1] };
    }

    private static Thing FallenBell()
    {
        const string BELL = "25,11 35,14 38,24 40,35 47,42! 25,46 3,42! 10,35 12,24 15,14";
        var bell = new Canvas(56, 52).Oval(25, 7, 6, 5, "gold2").Oval(25, 7.5, 3, 2.6, Ink.None).Area(BELL, "gold3");
        // Reshades just the gold3 of the body, by the distance from the middle set against the
        // bell's width on that row. At x 15, y 35 that is -10 / 15 = -0.67, which gives shade 4.
        // The three darker bands climb one row for each 8 pixels sideways, so they look curved.
        bell.Map((x, y, ink) => ink != "gold3" ? ink : new(Material.Gold,
            ((x - 25) / (8 + y * 0.2)) switch { < -0.85 => 3, < -0.6 => 4, < -0.35 => 5, < 0.2 => 4, < 0.75 => 3, _ => 2 }
            - (y + Math.Abs(x - 25) / 8 is 20 or 37 or 40 ? 1 : 0)));
        bell.Line(31, 44, 29, 35, "gold1").Line(29, 35, 32, 28, "gold1");
        return Thing.Standing(bell.Outline().ShadeOval(29, 46, 24, 4), wide: 3, shines: true) with { Flame = 1.3 };
    }

    private static Thing IceSpikes(int seed)
    {
        var (ice, dice) = (new Canvas(26, 34), new Dice(seed));
        foreach (var (x, tall) in (ReadOnlySpan<(int, int)>)[(13, 22), (7, 11), (18, 8)])
        {
            var tip = 30 - tall - dice.Roll(0, 6);
            ice.Area($"{x},{tip}! {x + 4},30! {x - 4},30!", "water4").Area($"{x},{tip}! {x},30! {x - 4},30!", "sky6");
        }
        return Thing.Standing(ice.Outline("water2"), shines: true);
    }
}
