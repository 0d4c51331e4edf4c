using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Half a castle. The other half was sold, and is now gardens, a bath with a view, and several doors.</summary>
internal sealed partial class Castle() : MapPage(37, 60, 36)
{
    private static readonly Region
        YARD = Region.Area("3,14! 34,14! 35,17 35,21 33,25 27,27 18,28 10,27 4,24 3,19") | Region.Oval(16.5f, 15.4f, 5, 2),
        ROADS = Region.Stroke(2.6f, "30.5,38 30.4,32 30,26 32,21 36,18 38.6,12 39,-2") | Region.Stroke(2, "33,20 40,20.4 47,20.6 52,19.8 54.4,18.8")
            | Region.Oval(54.6f, 18.5f, 2, 1.4f)
            | Region.Stroke(1.8f, "47,20 47.4,13") | Region.Stroke(1.6f, "13,27 13,31.4 20,32 30,31.4") | Region.Stroke(1.4f, "51.5,17 51.6,20"),
        MOAT = Region.Area("-2,15! 1.4,16 2,20 1.6,26 3,30 7,33.6 12,34.4 17,36 19,38! -2,38!"),
        BATH = Region.Box(41, 24, 5, 4), BEDROOM = Region.Box(46, 24, 6, 4), GREAT_HALL = Region.Box(41, 28, 11, 5), GARDEN = Region.Box(53, 23, 7, 5);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.55 }, Region.Everywhere)
            .Lay(new Earth(), ROADS)
            .Lay(new Cobbles(), YARD)
            .Lay(new Flagstone(), BATH | BEDROOM | GREAT_HALL)
            .Lay(new Plot(), Region.Box(51, 6, 6, 4) | Region.Box(36, 25, 4, 5) | Region.Box(53, 30, 6, 2))
            .Lay(new Plot { Crop = Plot.Pumpkins }, Region.Box(53, 32, 6, 2))
            .Lay(new Water(), MOAT);
        Keep(land);
        SoldRooms(land);

        land.Put("theatre", "7,25")
            .Put("post pillar", "54,17")
            .Put("notice board", "24,16")
            .Put("stone stall", "19,20")
            .Put("fruit stall", "25,20")
            .Put("fish stall", "17,24")
            .Put("cabbage stall", "29,24");
        land.Put(HareExpress, 41, 18).Put(Cottage, 50, 16).Put(StoneHouse, 16, 30).Put(Pigsty, 22, 30);
        land.Put("letterbox", "40,18").Put("lamp post", "12,15 21,15 29,18 3,26 30,27").Put("bench", "8,27 11,27 4,20").Put("barrel", "21,24 33,22")
            .Put("crate", "22,18 28,20 34,20").Put("sacks", "27,16").Put("basket", "24,23 28,26").Put("sign", "32,33 37,9 38,19 48,18").Put("giant foot", "15,19");

        land.Put("green tree", "2,8 7,7 35,10 42,8 57,12 34,31 58,21 25,35").Put("linden", "33,5 43,4 58,4 5,33 36,33")
            .Put("pine", "0,5 4,4 7,3 12,4 15,3 20,4 26,5 29,3 32,9 42,2 49,4 55,3 59,8 35,2").Put("poplar", "36,5 41,12 35,13 49,11 57,16");
        land.Put("bush", "1,12 30,8 33,12 45,16 40,22 52,21 12,33 28,29 33,28 34,35")
            .Put("white bush", "6,10 28,10 44,12 56,20 15,34")
            .Put("lilac", "36,22 49,17")
            .Put("flower bed", "45,18 49,15 3,15").Put("tall grass", "3,10 31,6 43,5 52,12 56,13 33,9 21,34 27,33 38,32 58,28 40,6");
        land.Put("reeds", "2,22 4,30 8,33 14,35")
            .Put("lily", "0,20 1,28 4,33 9,35")
            .Put("duck", "1,24 6,35")
            .Put("rock", "24,33 35,26")
            .Put("stump", "31,11 57,10")
            .Put("milestone", "32,30 40,16");
        land.ShutHidingPlaces();
    }

    private static void Keep(Landscape land)
    {
        var banner = Castles.Banner(Material.Blood, "..ww..\n.wGGw.\nwGggGw\nwGggGw\n.wGGw.\n..ww..");
        land.Put(Castles.Wall(6, 62, 4, parts: [(banner, 2.6, 16)]), 4, 13)
            .Put(Hall(banner), 10, 13)
            .Put(Castles.Wall(11, 62, 5, sold: 8, parts: [(banner, 1, 16)]), 25, 13);
        land.Put(Castles.Tower(5, 96, 1, spire: Material.Water), 1, 14)
            .Put(Castles.Tower(4, 122, 2, spire: Material.Water), 8, 14)
            .Put(Castles.Tower(4, 122, 3, banner: banner), 22, 14);
        land.Put(Castles.Tower(4, 150, 6, spire: Material.Sky, door: Openings.Door, windows: 4), 45, 13);
        // The way down to the cells
        land.Put("cellar hatch", "5,16").Put("sign", "7,16");
        land.Put("white block", "31,14 34,13").Put("stack of blocks", "30,18");
    }

    /// <summary>The walls are gone. The people who lived between them are not.</summary>
    private static void SoldRooms(Landscape land)
    {
        land.Fence(Fences.DryWall, "41,23 52,23").Fence(Fences.DryWall, "41,24 41,32").Fence(Fences.DryWall, "46,24 46,25").Fence(Fences.DryWall, "42,28 44,28")
            .Fence(Fences.DryWall, "52,24 52,25").Fence(Fences.DryWall, "52,29 52,32");
        land.Put("lonely door", "45,28 52,27 46,32")
            .Put("bathtub", "43,26")
            .Put("towels", "45,25")
            .Put("violet bed", "48,26")
            .Put("drawers", "50,24")
            .Put("floor lamp", "47,24")
            .Put("stairs to nowhere", "42,31").Put("long table", "48,31");
        land.Fence(Fences.Picket, "53,28 59,28")
            .Fence(Fences.Picket, "53,22 53,24")
            .Fence(Fences.Picket, "57,22 59,22")
            .Put("apple tree", "59,25")
            .Put("flower bed", "55,26")
            .Put("rose bush", "54,25")
            .Put("bench", "54,27").Put("hive", "58,27");
    }

    private static Thing Hall(Canvas banner) => new House(13, 6, storeys: 3, roof: new TileRoof(Material.Water, Material.Stone) { Height = 54 })
    {
        Wall = Walls.Stones(Material.Stone, 7),
        IsTimbered = false,
    }
        .Put(Castles.Portal(46, 46, isOpen: true), 6, 0)
        .Put(Castles.RoseWindow(27), 6, 54)
        .Put(banner, 2.9, 20)
        .Put(banner, 9.1, 20)
        .Put(Openings.Attic, 4, 58)
        .Put(Openings.Attic, 8, 58)
        .Stand();

    private static Thing HareExpress =>
        new House(5, 7, roof: new TileRoof(Material.Sky, Material.Water) { Height = 40 }) { Wall = Walls.Boards(Material.Sky, 4) }.Door(2, "rust>rust")
        .Window(4, dye: "teal>rust").Stand();

    private static Thing Cottage => new House(4, 8, roof: new Thatch { Height = 40 }).Door(1).Window(3).Roses(0, 26).Stand();

    /// <summary>Built of castle, by people who like castles.</summary>
    private static Thing StoneHouse =>
        new House(5, 12, roof: new TileRoof(Material.Rust) { Height = 40 }) { Wall = Walls.Stones(Material.Stone, 6), IsTimbered = false }.Door(1, "rust>leaf")
        .Window(3, dye: "teal>leaf").Chimney(4).Stand();

    /// <summary>The pigs have the rose window of the north chapel.</summary>
    private static Thing Pigsty =>
        new House(5, 13, roof: new Thatch { Height = 34 }) { Wall = Walls.Stones(Material.Stone, 6), IsTimbered = false }.Put(Castles.RoseWindow(21), 1.2, 6)
        .Put(Openings.Crawlway, 3.4, -2).Stand();
}
