/*
 * Paints the two farms and the brook on a map 42 wide and 36 high. Paint lays the ground first,
 * from the regions below, then puts houses, trees and odds and ends on it by their coordinates,
 * and ends with Lamps, which adds the lights and what hangs there after dark. The three house
 * properties build what Paint sets down. Many places are tied to each other by number alone: roads
 * to doors, lanterns to the trees and crates that carry them, so whatever moves has to be looked
 * up in both.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Two farms that don't speak, a brook between them, and in the brook the twelve trees that it is all about.</summary>
internal sealed partial class Orchards() : MapPage(MapIds.ORCHARDS, 42, 36)
{
    /// <summary>
    /// Strokes are drawn through their points and joined with |. Brook and roads start or end
    /// beyond the map, at -2, 38 or 43, so that they run off its edge instead of stopping short of
    /// it. The main road breaks off at 23,26 and goes on from 19.5,26, which leaves the brook
    /// between for the bridge. The short strokes at 35.5 and 5.5 lead up to the farm doors.
    /// </summary>
    private static readonly Region
        BROOK = Region.Stroke(2.6f, "19,-2 19.4,4 20.5,9 17.2,13 16.4,17 18,21.5 21,24 21.5,28 20.4,33 20.8,38")
            | Region.Stroke(2.2f, "20.5,9 24.4,12 25.8,16 24.6,20.4 21,24"),
        FORD = Region.Oval(16.6f, 17.5f, 2.4f, 1.9f),
        ROADS = Region.Stroke(2.3f, "43,17.6 36,17.8 31.5,18.6 29.6,22 27.5,25.6 23,26")
            | Region.Stroke(2.2f, "19.5,26 14,25.8 9,24.6 5.6,21 5.4,17") | Region.Stroke(1.8f, "27,25.6 25.2,28 25,32.4 26.6,34.6 30.5,34.8")
            | Region.Stroke(2, "31.5,18.6 31.4,12 30.4,6 30.2,-2") | Region.Stroke(1.6f, "9.4,24.6 10,18 9.5,12 9.5,8")
            | Region.Oval(9.5f, 8.4f, 2, 1.3f) | Region.Stroke(1.5f, "35.5,15.4 35.5,18") | Region.Stroke(1.5f, "5.5,15.4 5.5,19");

    protected override void Paint(Landscape land)
    {
        // The order counts, as these regions overlap: the meadow goes under everything, the brook
        // over the roads, and the ford last, since it lies across the brook and would otherwise be
        // deep water again.
        land.Lay(new Meadow { Wild = 0.42 }, Region.Everywhere)
            .Lay(new Meadow { Wild = 1.1 }, Region.Area("33,-2! 44,-2! 44,16! 38,15 34,10") | Region.Area("31,20 44,19.5! 44,38! 33,38! 32,30"))
            .Lay(new Stripes(), Region.Box(11.5f, 9, 4.6f, 15))
            .Lay(new Earth(), ROADS)
            .Lay(new Water(), BROOK)
            .Lay(new Water { IsShallow = true }, FORD);
        // Fills the gap between the two ends of the main road, at the same height, 26.
        land.Put(Bridges.Across(5), 19, 26);

        // A dog has been in something
        land.Put("paw prints", "29.8,1 30,3.6 30.2,6.2 30.6,8.8 31,11.4 31,14 31,16.6 30.4,19 29.4,21");

        // The twelve
        land.Put("apple tree", "18.6,13 21,12.6 23.2,13.4 18.4,15.4 21.2,15.2 23.6,15.8 18.8,17.8 21.4,17.6 23.4,18.2 20,20 22.2,20.2 21,22");

        // West: Pells, in rows
        land.Put(PellFarm, 2, 15);
        // Lamps hangs lanterns in the trees at 1,20, 7,27 and 12,31 by repeating their
        // coordinates. A tree moved here leaves its lantern hanging in the air.
        land.Put("apple tree", "1,20 0,24 3,28 7,27 12,31 1,34 5,34 9,35").Put("pear tree", "16,31 14,35");
        // The crates at 7,16 and 8,16 are stands as well: a hand lantern and a pumpkin lamp are
        // put on them after dark.
        land.Put("apple tree", "1,4 4,4 1,7 4,7")
            .Put("long flower bed", "10,14 10,16")
            .Put("hive", "1,17 2,18")
            .Put("washing", "10,21")
            .Put("letterbox", "8,19")
            .Put("crate", "7,16 8,16 6,24")
            .Put("ladder", "1,25 6,28")
            .Put("wheelbarrow", "2,21")
            .Put("basket", "5,29 11,32 14,31");
        // Two gaps are left on purpose to walk through: from 8 to 11 along the top, where the road
        // goes north at 9.5, and from 14 to 19 down the side, level with the ford.
        land.Fence(Fences.Picket, "0,11 8,11")
            .Fence(Fences.Picket, "11,11 15,11 15,14")
            .Fence(Fences.Picket, "15,19 15,22")
            .Put("post pillar", "9,7")
            .Put("poplar", "7,4 12,4 14,4 16,6")
            .Put("bush", "13,7 6,9");

        // East: Quinces, as it comes
        land.Put(QuinceFarm, 33, 15);
        // Five of these carry lanterns at night: the pears at 34,23, 38,24 and 41,27, and the
        // apples at 37,3.4 and 40,9.
        land.Put("pear tree", "35,4 38,7 41,4 34,23 38,24 41,27 41,32")
            .Put("apple tree", "37,3.4 40,9 36,26 41,22 38,35")
            .Put("cherry tree", "34,7 39,21")
            .Put("linden", "27,9");
        land.Put("white bush", "33,10 36,8 40,14.4 33,26 36,22")
            .Put("rose bush", "32,8 38,20 33,30")
            .Put("lilac", "38,28 28,14")
            .Put("tall grass", "34,9 35,10 39,11 41,12 34,25 35,25 38,26 40,24 37,30 38,32 34,32 40,29 33,21 36,32 41,30 39,5")
            .Put("stump", "35,32 33,5")
            .Put("barrel", "39,16 40,15")
            .Put("ladder", "35,5")
            .Put("basket", "37,27 40,32")
            .Put("hive", "32,12");

        // The cider house, on both sides of the quarrel
        land.Put(CiderHouse, 27, 33)
            .Put("great cask", "33,33")
            .Put("barrel", "36,33")
            .Put("crate", "28,34 23,32")
            .Put("letterbox", "28,23")
            .Put("sign", "33,19 27,27 11,10 29,17")
            .Put("bench", "12,24 37,30");
        land.Put("reeds", "18,3 21.4,6 15.4,20 25.6,13 22.6,27.6 19,31 22.4,33")
            .Put("water stone", "19,6 20.6,30 25,18")
            .Put("lily", "19.4,2 17,14 21,32")
            .Put("rock", "22,3 17,24")
            .Put("green tree", "23,5 26,4")
            .Put("rose bush", "15,3 17,34 23,30")
            .Put("tall grass", "22,8 23,9 26,21 27,20 23,34 17,9 16,10");
        // Comes when the things of the day are all in place; the lights follow.
        land.ShutHidingPlaces();
        Lamps(land);
    }

    /// <summary>Each farm has a lamp at its own end of the bridge. In the trees between them somebody has hung lanterns, and both say it was the others.</summary>
    private static void Lamps(Landscape land) => land
        .Put("lamp post", "17,27 24,27 8,9 33,16")
        .AfterDark(night => night
            .Put("paper lantern", "18.6,13 23.2,13.4 21.2,15.2 18.8,17.8 23.4,18.2 20,20 22.2,20.2 21,22", lift: 20)
            .Put("paper lantern", "7,27 12,31 1,20 34,23 38,24 41,27 37,3.4 40,9", lift: 22)
            .Put("hand lantern", "7,16 28,34", lift: 8)
            .Put("hand lantern", "39,16", lift: 11)
            .Put("pumpkin lamp", "8,16", lift: 8)
            .Put("pumpkin lamp", "40,15", lift: 11));

    /// <summary>
    /// The door is counted from the left wall, and the road has to meet it. The house stands at x 2
    /// and the door at 3, which makes column 5, and the road comes up its middle at 5.5.
    /// </summary>
    private static Thing PellFarm => new House(7, 11, roof: new TileRoof()) { Posts = [2.4, 4.6] }
        .Door(3).Window(1).Window(5).Put(Signs.Apple, 3.8, 15).Chimney(5).Stand();

    /// <summary>
    /// Here 33 + 2 = 35, and the road comes up at 35.5.
    /// </summary>
    private static Thing QuinceFarm => new House(6, 12, roof: new Thatch()) { Posts = [3.8], Wall = Walls.Plaster(Material.Gold) }
        .Door(2, "rust>leaf").Window(4.2, dye: "teal>rust").Roses(0.1, 30, "gold").Roses(5.6, 34, "blood").Chimney(1.4).Stand();

    /// <summary>
    /// The door falls at 27 + 3 = 30, where the road from the south bank ends at 30.5.
    /// </summary>
    private static Thing CiderHouse =>
        new House(6, 14, roof: new TileRoof(Material.Earth, Material.Leather) { Height = 44 }) { Wall = Walls.Boards(), IsTimbered = false }
        .Door(3, "rust>earth").Window(1, flowers: false).Window(5, flowers: false, dye: "teal>blood").Put(Signs.Cup, 3.9, 15).Stand();
}
