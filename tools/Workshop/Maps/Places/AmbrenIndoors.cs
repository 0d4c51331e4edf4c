/*
 * Draws four interiors on one map of 40 by 30 cells: an inn, a bakery, a tailor's and a low room
 * under the inn. Paint lays empty ground over the whole map, and then each method lays its own
 * room and furnishes it. The rooms don't overlap, so they share nothing but the map and its
 * coordinates.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Three doors of Ambren and what is behind them, and the place under the inn that nobody has a door to.</summary>
internal sealed partial class AmbrenIndoors() : MapPage(11, 40, 30)
{
    protected override void Paint(Landscape land)
    {
        // This has to come first, since it is laid everywhere and the rooms are laid over it.
        land.Lay(new Nothing(), Region.Everywhere);
        Inn(land);
        Bakery(land);
        Tailor(land);
        UnderTheInn(land);
    }

    private static void Inn(Landscape land)
    {
        // The second box is the doorway: columns 8 to 10, rows 11 and 12. It shares row 11 with
        // the main room, so the two join without a gap, and the mat lies in row 12.
        land.Lay(new Room { Floor = Floors.Boards(Material.Leather), Wall = WallPapers.Stripes(Material.Rose, Material.Bone) }, Region.Box(1, 4, 17, 8) | Region.Box(8, 11, 3, 2))
            .Lay(new Rug { Wool = Material.Violet }, Region.Box(7.5f, 8.5f, 4, 2.6f));
        land.Put("woollen curtain", "2,4 6,4").Put("violet bed", "2,5").Put("blue bed", "6,5").Put("rose bed", "10,5").Put("fireplace", "14,4").Put("portrait", "13,3");
        // The cup and the flower pot stand on cells of the counter, so they are lifted by 9 to sit
        // on its top and not at its foot.
        land.Fence(Furniture.Counter(Material.Leather), "1,9 4,9 4,11").Put("larder", "1,8").Put("cup", "2,9", lift: 9).Put("flower pot", "4,10", lift: 9);
        land.Put("laid table", "13,9").Put("stool", "15,9").Put("pot plant", "17,11 5,5").Put("mat", "8.4,12").Put("barrel", "17,7").Put("small table", "13,6");
    }

    private static void Bakery(Landscape land)
    {
        land.Lay(new Room { Floor = Floors.Chequers("bone5", "rust4"), Wall = WallPapers.Plaster(Material.Bone, 6) }, Region.Box(22, 4, 15, 8) | Region.Box(28, 11, 3, 2));
        land.Put("oven", "23,5").Put("bread rack", "27,4 29,4 31,4").Put("window", "34,3").Put("sacks", "33,5 35,5").Put("barrel", "36,6");
        // The counter turns the corner at 34,8. The loaves stand along its row 8 and the scales on
        // the part that runs down, with the same lift as at the inn.
        land.Fence(Furniture.Counter(), "26,8 34,8 34,10").Put("bread", "27,8 29,8 31,8 33,8", lift: 9).Put("scales", "34,9", lift: 9);
        land.Put("table", "23,8").Put("basket", "36,10 22,11").Put("pot plant", "27,11").Put("mat", "28.4,12").Put("logs", "22,7");
    }

    private static void Tailor(Landscape land)
    {
        // The doorway is built as at the inn, here in columns 5 to 7, and shares row 25 with the
        // room.
        land.Lay(new Room { Floor = Floors.Boards(Material.Earth), Wall = WallPapers.Stripes(Material.Teal, Material.Sky) }, Region.Box(1, 19, 13, 7) | Region.Box(5, 25, 3, 2))
            .Lay(new Rug { Wool = Material.Teal }, Region.Box(4.5f, 22, 4, 2.6f));
        land.Put("cloth shelf", "1,19 3,19").Put("wardrobe", "11,19").Put("window", "6,18 9,18").Put("dress dummy", "9,20 12,23").Put("sewing table", "5,20").Put("cloth roll", "1,24 11,25").Put("chair from behind", "6,21").Put("mat", "5.4,26").Put("basket", "3,23").Put("pot plant", "13,25");
    }

    private static void UnderTheInn(Landscape land)
    {
        // High is set to 12 to keep this room low. Its way out is two cells wide, at columns 22
        // and 23.
        land.Lay(new Room { Floor = Floors.Trodden, Wall = WallPapers.Planks(Material.Earth, 2), High = 12 }, Region.Box(19, 21, 16, 5) | Region.Box(22, 25, 2, 2));
        land.Put("hammock", "28,22").Put("barrel", "33,21").Put("small table", "31,23").Put("anchor", "26,21").Put("rope", "20,22").Put("crate", "34,24").Put("cobweb", "19,21 34,21").Put("pebbles", "21,24 25,24").Put("buoy", "30,25").Put("net", "20,24");
    }
}
