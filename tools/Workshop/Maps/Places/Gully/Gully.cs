/*
 * Paints two maps: the gully with its five rocks in the air, and a cavern garden where a tea party
 * has turned to stone. Both Paint methods lay grounds first, widest at the bottom, and put things
 * on them afterwards. In the gully the union ROCKS shapes the meadow, the paths and the cliff
 * together, so a change to one rock reaches all three. The bridges and the events in Play have
 * tile numbers of their own and must be moved by hand.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Rope bridges, wind, and a hen farm for people who like a challenge.</summary>
internal sealed partial class DiansGully() : MapPage(53, 32, 44)
{
    /// <summary>
    /// ROCKS stands last because static fields are filled in the order they are written, and it
    /// needs the other five. SOUTH and NORTH reach past the map, to rows 46 and -2, so no cliff
    /// edge shows at the border.
    /// </summary>
    private static readonly Region
        SOUTH = Region.Area("7,35! 12,33.4 20,33.6 25,35 25.6,39 23,42 22.4,46! 8.6,46! 8,42 5.4,38"), WEST = Region.Area("1.4,22 4,19.6 9,19.4 12.4,21.4 12.6,25.6 10,28.4 4.6,28.6 1.6,26"),
        FARM = Region.Area("17.6,18 21,15.4 27.4,15.6 30.6,18.6 30.4,24 27,26.4 21,26.4 17.8,23.4"), EAST = Region.Area("18,5 22,3.2 28,3.6 30.4,6 29.6,9.4 25,10.8 20,10.4 17.8,8"), NORTH = Region.Area("3.4,-2! 16,-2! 15.6,4 13.6,8 9,9.6 4.6,8.4 2.4,4"),
        ROCKS = SOUTH | WEST | FARM | EAST | NORTH;

    protected override void Paint(Landscape land)
    {
        // Paths are cut to the rocks drawn in by half a tile, so a stroke that runs too far still
        // leaves a rim of grass. The terrace comes last and uses the same region as the meadow,
        // which puts rim and face exactly on its edge.
        land.Lay(new Air(), Region.Everywhere).Lay(new Meadow { Wild = 0.7 }, ROCKS)
            .Lay(new Earth(), (Region.Stroke(2, "15,46 15,40 11,36") | Region.Stroke(2, "11,27 7,24 8,20") | Region.Oval(24, 20.6f, 4, 2.4f) | Region.Stroke(2, "9,9 9,3 9,-2")) & ROCKS.Grown(-0.5f))
            .Lay(new Terrace { Face = Rock.Face(Material.Stone), High = 62, Rim = "leaf5", Frayed = 3 }, ROCKS);
        // Each bridge has to span a gap between two rocks. Thirteen up from 7,20 ends at row 8,
        // from the top of WEST near 19.4 to the foot of NORTH near 9.6; seven across from 12,24
        // ends at column 18, inside FARM.
        land.Put(Bridges.RopeAlong(8), 9, 35).Put(Bridges.RopeAcross(7), 12, 24).Put(Bridges.RopeAlong(7), 23, 16).Put(Bridges.RopeAcross(5), 14, 7).Put(Bridges.RopeAlong(13), 7, 20);
        // The hen house. Two low openings, at 1 and 3, leave room for the window between them.
        land.Put(new House(5, 57, roof: new Thatch { Height = 36 }) { Wall = Walls.Boards(Material.Rust, 4) }.Put(Openings.Crawlway, 1, -2).Put(Openings.Crawlway, 3, -2).Window(2, 16, flowers: false).Stand(), 24, 19);
        land.Fence(Fences.Rail, "19,19 19,21").Put("hive", "29,20").Put("sacks", "21,18").Put("basket", "23,22 27,23").Put("well", "28,22").Put("sign", "12,37 25,9 12,3").Put("bench", "18,36").Put("lit lamp", "13,34 11,22 20,17 20,6 12,6");
        land.Put("pine", "7,38 23,37 3,24 28,8 5,5 14,1").Put("boulder", "20,40 5,21 26,6").Put("bush", "18,34 21,36 10,38 4,27 22,9 5,7 12,1").Put("tall grass", "13,41 19,38 8,27 11,20 25,24 20,9 27,5 7,6 11,8").Put("rock", "17,42 3,26 19,22");
        land.Put("bank of cloud", "1,32 28,31 15,30 2,14 26,13 13,14 29,42 1,42");
    }
}

/// <summary>People sat down here for tea, and have been very patient.</summary>
internal sealed partial class StatueGarden() : MapPage(54, 24, 20)
{
    protected override void Paint(Landscape land)
    {
        // Cavern, meadow and flagstones are ovals round nearly the same middle, each smaller than
        // the last, so laying them in another order would bury the inner ones. The box at columns
        // 10 to 13 and rows 15 to 17 is the way in, where Play has its steps.
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Cavern(), Region.Oval(12, 10.6f, 9.4f, 5.6f) | Region.Box(10, 15, 4, 3)).Lay(new Meadow { Wild = 0.9 }, Region.Oval(12, 10.4f, 6.4f, 3.4f))
            .Lay(new Flagstone(), Region.Oval(12, 10.4f, 3.6f, 1.6f)).Lay(new Pool { Lip = Material.Stone, Water = Material.Teal, Shade = 4 }, Region.Oval(18, 12, 2, 1.2f));
        land.Put("small table", "11,10 13,10").Put("statue", "10,9 14,11 12,12 9,11 15,9 6,9 17,8 5,12 8,13 16,14").Put("stone elf", "12,8").Put("bench", "7,11").Put("armchair", "4,10").Put("rose bush", "8,8 16,12").Put("white bush", "5,8 19,9").Put("tall grass", "9,13 14,8 7,10 17,10").Put("mushrooms", "3,12 20,11").Put("crystals", "20,8 4,7");
        // Lights follow the furniture above by hand: the flame hangs between the tables at 11,10
        // and 13,10, two glows sit on the crystals at 20,8 and 4,7, and the third on the mushrooms
        // at 3,12.
        land.Lamps = new() { Flames = [(12, 10, 1.4)], Glows = [(20, 8, 40, Material.Sky), (4, 7, 40, Material.Sky), (3, 12, 30, Material.Teal)], Shafts = [(12, 10), (7, 10), (16.4, 11)], Darkest = 5 };
    }
}
