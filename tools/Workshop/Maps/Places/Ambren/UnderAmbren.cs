using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Knee-high, all of it: a lodger's cabin under the inn, and behind it the ring road of a cat with six addresses.</summary>
internal sealed partial class UnderAmbren() : MapPage(MapIds.UNDER_AMBREN, 27, 35)
{
    private static readonly Region
        CABIN = Region.Box(6, 26, 15, 4),
        RING = Region.Box(3, 14, 21, 2) | Region.Box(3, 3, 2, 13) | Region.Box(3, 3, 21, 2) | Region.Box(22, 3, 2, 13),
        NICHES = Region.Box(4, 8, 4, 3) | Region.Box(19, 8, 4, 3) | Region.Box(13, 15, 1, 3),
        NURSERY = Region.Box(10, 8, 7, 4) | Region.Box(13, 11, 1, 4);

    protected override void Paint(Landscape land)
    {
        var underfloor = new Room
        {
            Floor = Floors.Strewn(Floors.Trodden, "bone4", 0.35),
            Wall = WallPapers.Bricks(),
            Frame = Material.Stone,
            High = 20,
            Chambers =
            [
                (CABIN, Floors.Boards(Material.Earth, 3), WallPapers.Hull()),
                (NURSERY, Floors.Strewn(Floors.Trodden, "gold5", 0.8), WallPapers.Bricks(Material.Rust)),
            ],
        };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(underfloor, CABIN | RING | NICHES | NURSERY)
            .Lay(new Rug { Wool = Material.Rose, Trim = Material.Bone, Weave = Weave.Braided, Shade = 3 }, Region.Oval(13.5f, 9.9f, 2.6f, 1.6f))
            .Lay(new Rug { Wool = Material.Water, Trim = Material.Bone, Weave = Weave.Stripes, Shade = 3 }, Region.Box(13.4f, 27.2f, 5.4f, 2.4f))
            .Put(Doors.WayOut(2, Material.Stone), "8,30");

        // The cabin, as much like a ship as the lodger could make it
        land.Put("cask", "19,26 6,26")
            .Put(Hangings.Hooks(3, "herring onions herring"), "7.4,25.6")
            .Put("anchor", "11,26")
            .Put(new Table(2, "oil-lamp bottle cards").Alone(), "17,27")
            .Put("box", "20,29")
            .Put("rope", "6,27")
            .Put("net", "6,29")
            .Put("buoy", "16,29");

        // What six houses have lost through their floors, and the light that falls after it
        land.Put("cobweb", "3,3 23,3 22,8")
            .Put("pebbles", "9,15 3,12 22,6")
            .Put("stray letters", "17,3.4")
            .Put("small mushrooms", "7,10 16,3 23,15")
            .Put("cloth roll", "10,8")
            .Put("slippers", "15,11 10,3")
            .Put("basket", "16,8")
            .Put("bones", "19,10");
        land.Lamps = new()
        {
            Gloom = Gloom.Dusk,
            Flames = [(9, 14, 0.7), (6, 9, 0.7), (8, 3, 0.7), (18, 3, 0.7), (20, 9, 0.7), (17, 14, 0.7), (13, 9, 1), (9, 29, 1)],
        };
    }
}
