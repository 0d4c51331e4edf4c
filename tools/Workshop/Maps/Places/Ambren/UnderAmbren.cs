using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Knee-high, all of it: a lodger's cabin under the inn, and behind it the ring road of a cat with six addresses.</summary>
internal sealed partial class UnderAmbren() : MapPage(13, 27, 30)
{
    private static readonly Region
        CABIN = Region.Box(6, 21, 15, 4) | Region.Box(8, 24, 2, 2),
        RING = Region.Box(3, 14, 21, 2) | Region.Box(3, 3, 2, 13) | Region.Box(3, 3, 21, 2) | Region.Box(22, 3, 2, 13),
        NICHES = Region.Box(4, 8, 4, 3) | Region.Box(19, 8, 4, 3) | Region.Box(13, 15, 1, 3),
        NURSERY = Region.Box(10, 8, 7, 4) | Region.Box(13, 11, 1, 4);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(Material.Earth, 3), Wall = WallPapers.Planks(Material.Earth, 2), High = 16 }, CABIN)
            .Lay(new Room { Floor = Floors.Trodden, Wall = WallPapers.Bricks(), Frame = Material.Stone, High = 16 }, RING | NICHES | NURSERY)
            .Lay(new Rug { Wool = Material.Rose }, Region.Box(11.2f, 8.6f, 4.6f, 2.6f));

        // The cabin
        land.Put("barrel", "19,21").Put("small table", "17,22").Put("anchor", "11,21").Put("rope", "6,22").Put("crate", "20,24")
            .Put("buoy", "16,24").Put("net", "6,24").Put("cobweb", "6,21 20,21");

        // What six houses have lost through their floors
        land.Put("cobweb", "3,3 23,3 10,8 22,8").Put("pebbles", "9,15 17,14 3,12 12,4 22,6").Put("small mushrooms", "7,10 16,3 23,15")
            .Put("cloth roll", "10,8").Put("slippers", "15,11 10,3").Put("basket", "16,8").Put("bones", "19,10");
    }
}
