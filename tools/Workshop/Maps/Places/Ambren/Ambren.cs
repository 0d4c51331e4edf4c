/*
 * Builds the outdoor town page in a single pass of Paint: ground first, then steps and houses,
 * then furniture, trees and gardens, and last what appears after dark. Places are given in tiles
 * as x,y, and one string may hold several. The ground draws on three shared regions, while each
 * house is a property that builds a new House whenever it is read. The doors, the path ends in
 * ROADS and the arrival tiles in AmbrenIndoors are separate numbers that have to agree.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A harbour town whose sea has gone: a square with a clock, and cabbages where ships used to lie.</summary>
internal sealed partial class Ambren() : MapPage(MapIds.AMBREN, 46, 36)
{
    /// <summary>
    /// QUAY is used as meadow, as terrace and as the shore of the planks, so changing it moves all
    /// three. Its lower edge lies at 24 near both sides and at 23 between x 13 and 39. The short
    /// strokes in ROADS meet the doors at the middle of a tile: the inn stands at x 7 with its door
    /// at 4, so its path runs down x 11.5. The outlines go past the 46 by 36 page, which keeps
    /// their outer ends out of view.
    /// </summary>
    private static readonly Region
        QUAY = Region.Area("-2,-2! 48,-2! 48,24! 40,24! 39,23! 13,23! 12,24! -2,24!"),
        SQUARE = Region.Oval(24.5f, 17.6f, 8, 4.4f) | Region.Box(13.5f, 20.4f, 25, 3.6f),
        ROADS = Region.Stroke(2.4f, "-1,17.5 6,17.8 14,17.4 24,17.5 33,17.6 41,18 43,20.5") | Region.Stroke(2.2f, "27,-1 27,6 27.4,11 27.2,16")
            | Region.Stroke(1.5f, "4.5,7 6,8.6 6.4,12 6.3,17") | Region.Stroke(1.3f, "11.5,14 11.5,17")
            | Region.Stroke(1.3f, "18.5,13.5 18.5,17") | Region.Stroke(1.3f, "3.5,14.5 3.5,17")
            | Region.Stroke(1.4f, "34.5,14.5 34.5,17") | Region.Stroke(1.2f, "41,14.6 41,18") | Region.Oval(4.5f, 6.3f, 2, 1.3f);

    protected override void Paint(Landscape land)
    {
        // The order counts: silt goes under everything, and earth and cobbles have to follow the
        // quay's meadow or the grass would lie over them.
        land.Lay(new Silt(), Region.Everywhere)
            .Lay(new Meadow { Wild = 0.9 }, Region.Area("-2,33.6 6,34.6 14,34 23,35 32,34.2 41,34.6 48,33.4! 48,38! -2,38!"))
            .Lay(new Meadow(), QUAY)
            .Lay(new Earth(), ROADS)
            .Lay(new Cobbles(), SQUARE)
            .Lay(new Terrace { Face = Faces.Masonry(), Frayed = 0 }, QUAY)
            .Lay(new Plot(), Region.Box(29.5f, 26, 3.5f, 7) | Region.Box(13, 26, 6, 3) | Region.Box(1, 26, 4, 3) | Region.Box(40, 27, 5, 3))
            .Lay(new Plot { Crop = Plot.Pumpkins }, Region.Box(35, 32, 8, 2) | Region.Box(2, 31, 4, 2))
            .Lay(new Planks { Shore = QUAY }, Region.Box(23, 22, 3, 10) | Region.Box(20, 29, 9, 3));
        // Each flight sits on the quay's lower edge and so repeats its height: 23 at x 36, but 24
        // at x 9, where the edge is a row lower.
        land.Put(Steps.Stone(2, 20), 36, 23).Put(Steps.Stone(2, 20), 9, 24);

        // The doors come out at x 3, 11, 18 and 34. AmbrenIndoors sends the player back to the
        // first three columns, one row below the y given here, so a house can't be moved without
        // changing its Go and its path.
        land.Put(Tailor, 0, 14).Put(Inn, 7, 14).Put(Bakery, 16, 13).Put(PostHouse, 29, 14);
        land.Put("clock tower", "23,16")
            .Put("lighthouse", "41,22")
            .Put("post pillar", "4,5")
            .Put("cellar hatch", "41,14")
            .Put("well", "31,18")
            .Put("cabbage stall", "15,21")
            .Put("crane", "34,21")
            .Put("brown parcels", "33,19").Put("heap of sacks", "35,18");
        // The loop after this blocks x 34 to 38 in rows 27 and 28, just above the hull's own row;
        // tile 7, for example, gives 34 + 2 and 27 + 1. Those numbers don't follow the boat if it
        // is moved.
        land.Put("boat on stilts", "34,29").Put("boat", "7,29 14,32");
        // Whoever stood behind the hull would not be seen.
        for (var tile = 0; tile < 10; tile++)
            land.Ways.Block(34 + tile % 5, 27 + tile / 5);
        Trees(land);

        // The street
        land.Put("letterbox", "36,15 20,14")
            .Put("lamp post", "18,17 30,16 7,19 40,20 25,9 20,31 28,31")
            .Put("bench", "20,19 27,20")
            .Put("notice board", "30,20")
            .Put("flower bed", "30,15 37,15")
            .Put("flower pot", "10,15 12,15")
            .Put("barrel", "13,15 14,15 39,15").Put("sacks", "22,14").Put("bush", "6,13.4 15,13 28,13.6").Put("rose bush", "40,12.4").Put("sign", "25,10 2,16");
        // The quay
        land.Put("bollard", "15,22.4 19,22.4 28,22.4 31,22.4")
            .Put("crate", "14,21.6 13,21.2")
            .Put("anchor", "38,21")
            .Put("rope", "21,22.2")
            .Put("net", "37,22");
        // Gardens
        land.Fence(Fences.Picket, "0,19 3,19")
            .Fence(Fences.Picket, "6,19 12,19 12,21")
            .Put("washing", "1,22")
            .Put("hive", "9,21 11,21")
            .Put("flower bed", "7,20 9,20")
            .Put("white bush", "0,21")
            .Put("wheelbarrow", "1,23")
            .Put("lilac", "44,16 44,19");
        // The harbour floor
        land.Put("buoy", "12,26 38,25.6 27.6,27")
            .Put("rock", "20,27 45,25 6,33")
            .Put("net", "31,25 16,30")
            .Put("reeds", "1,34 11,34 24,34.4 37,34 44,33.6")
            .Put("tall grass", "4,34 14,35 20,35 30,35 41,35 7,35")
            .Put("scarecrow", "5,28 33,31")
            .Put("basket", "19,27 39,30");
        land.ShutHidingPlaces();
        // The lights repeat places used by day. Each paper lantern shares its tile with a linden
        // or a green tree from Trees, the hand lanterns stand at two of the barrels, and the
        // pumpkin lamps lie inside the two pumpkin plots. Move one and the other has to follow.
        land.AfterDark(night => night
            .Put("paper lantern", "17,6 20,7 35,6 43,9 31,7", lift: 24)
            .Put("pumpkin lamp", "36,32 39,33 42,32 3,31 5,32")
            .Put("hand lantern", "13,15 39,15", lift: 12));
    }

    private static void Trees(Landscape land)
    {
        land.Put("linden", "0,5 35,6 43,9")
            .Put("poplar", "8,4 10,4 12,4 14,4 41,3 43,3")
            .Put("green tree", "17,6 20,7 31,7 39,8")
            .Put("pine", "6,2 23,3 24,2 30,3 38,3 45,6")
            .Put("bush", "2,8 16,8 22,9 25,5 29,4");
        land.Put("tall grass", "11,6 12,6 21,4 29,9 33,8 38,6 42,12 43,13 44,12").Put("stump", "13,7 41,12").Put("rock", "24,7");
    }

    /// <summary>
    /// The crawlway at 2 comes out at x 9 in the town, the column where the way out from under the
    /// inn arrives.
    /// </summary>
    private static Thing Inn => new House(8, 3, storeys: 2, roof: new TileRoof(Material.Teal, Material.Leaf) { Height = 46 }) { Posts = [2.6, 5.4] }
        .Door(4, "rust>gold")
        .Window(1)
        .Window(6)
        .Window(1, 42, flowers: false)
        .Window(4, 42, flowers: false)
        .Window(6.5, 42)
        .Put(Signs.Moon, 5, 18)
        .Put(Openings.Crawlway, 2, -2)
        .Chimney(1.5)
        .Stand();

    private static Thing Bakery => new House(7, 1) { Posts = [3.6] }
        .Wing(2, 45, Openings.Door, attic: Openings.Attic).Put(Signs.Bread, 2.8, 15).Window(4.6).Chimney(5).Stand();

    /// <summary>
    /// The door is in the wing at 5, so with the house at x 29 it meets the path at 34.5.
    /// </summary>
    private static Thing PostHouse => new House(11, 4, roof: new TileRoof(Material.Water, Material.Sky) { Height = 62, Painted = (Harbour.Postage(), 116, 11) })
    {
        Wall = Walls.Plaster(Material.Gold, 5),
    }
        .Wing(5, 57, Openings.Door, attic: Openings.Attic).Window(1.2).Window(8.8).Put(Signs.Horn, 6.2, 15).Chimney(1).Stand();

    private static Thing Tailor =>
        new House(6, 2, roof: new Thatch()) { Posts = [2, 4.2] }.Door(3).Window(0.8).Put(Signs.Scissors, 3.9, 14).Roses(5.2).Chimney(4).Stand();
}
