using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A steep harbour town that has just invented the lamp. Nobody wants to go to bed.</summary>
internal sealed partial class Pelluna() : MapPage(107, 44, 32)
{
    private static readonly Region
        SEA = Region.Area("33,-2! 46,-2! 46,34! 31,34! 31,27! 33,26! 33,19! 34,18! 34,10! 33,9!"),
        QUAY = Region.Area("-2,-2! 33,-2! 33,9! 34,10! 34,18! 33,19! 33,26! 31,27! 31,34! -2,34!"),
        MIDDLE = Region.Area("-2,-2! 27,-2! 27,10! 25,11! 25,20! 22,21! -2,21!"), TOP = Region.Area("-2,-2! 19,-2! 19,10! -2,10!"),
        STAIRS = Region.Box(9, 9, 3, 4) | Region.Box(26, 5, 3, 3) | Region.Box(14, 20, 3, 4) | Region.Box(24, 14, 3, 3),
        STREETS = Region.Stroke(2.4f, "10.5,-2 10.5,10 10.5,15 15.4,17 15.4,25 13,34") | Region.Stroke(2.2f, "15,17 24,15.6 31,15.4 32,22") | Region.Stroke(2, "15,25 24,25.4 32,24") | Region.Area("27,10.4! 32.6,9.6! 33.6,10.6! 33.4,18! 32.6,19! 32.6,25.6! 27,26!") | Region.Oval(14, 8, 2, 1);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.4 }, Region.Everywhere).Lay(new Cobbles(), STREETS).Lay(new Water(), SEA).Lay(new Terrace { Face = Faces.Masonry(), Frayed = 0 }, QUAY)
            .Lay(new Terrace { Face = Faces.Masonry(Material.Rose), High = 26, Ramps = STAIRS, Stairs = Material.Stone, Frayed = 0 }, MIDDLE).Lay(new Terrace { Face = Faces.Masonry(Material.Rose), High = 26, Ramps = STAIRS, Stairs = Material.Stone, Frayed = 0 }, TOP)
            .Lay(new Planks { Shore = QUAY }, Region.Box(32, 21, 11, 3));
        land.Put(TableOfSix, 16, 19).Put(Post, 1, 8).Put(Chandler, 1, 18).Put(Inn, 2, 28).Put(Narrow(71, Material.Rose, Material.Teal), 13, 6).Put(Narrow(72, Material.Gold, Material.Rust), 7, 18).Put(Narrow(73, Material.Sky, Material.Rust), 18, 28).Put(Narrow(74, Material.Leaf, Material.Violet), 23, 29).Put(Narrow(75, Material.Rose, Material.Rust), 20, 8);
        land.Put("post pillar", "13,7").Put("lit lamp", "12,3 9,8 14,11 12,16 17,15 26,12 31,12 31,18 28,24 17,24 12,25 21,24 11,30 32,20 35,21 39,21 42,21").Put("bollard", "32,13 32,16 31,25 30,29").Put("crane", "28,20").Put("boat", "35,13 36,28").Put("rowing boat", "38,18 40,25").Put("tall buoy", "41,8 37,5").Put("net", "29,22 30,27").Put("barrel", "30,11 27,22").Put("crate", "29,11 31,22 27,28").Put("rope", "30,24 33,22").Put("anchor", "28,27")
            .Put("cellar hatch", "29,12").Put("fish stall", "27,18").Put("bench", "30,14 13,26 20,26").Put("menu board", "15,19").Put("letterbox", "12,9").Put("flower bed", "9,24 17,27 5,19").Put("notice board", "12,19").Put("washing", "5,23");
        // Where the rope hangs, one can dive off the pier.
        land.Put("rope", "37,23").Ways.Open(36, 23);
        land.Put("rose bush", "0,10 16,12 21,23 0,25").Put("lilac", "8,24 25,4 22,13").Put("poplar", "17,3 0,5 22,3 24,8").Put("green tree", "0,31 27,32 29,3").Put("bush", "8,3 17,9 9,21 1,23 22,18 9,31 16,31");
    }

    private static Thing TableOfSix => new House(9, 70, storeys: 2, roof: new TileRoof(Material.Rose, Material.Blood) { Height = 48 }) { Wall = Walls.Plaster(Material.Gold, 5) }
        .Wing(4, 53, Openings.Door, attic: Openings.Attic, dye: "rust>blood").Window(0.8, dye: "sky>gold teal>blood").Window(7.4, dye: "sky>gold teal>blood").Window(0.8, 42, "sky>gold teal>blood").Window(7.4, 42, "sky>gold teal>blood").Put(Signs.Cup, 6, 16).Chimney(1).Chimney(7).Stand();

    private static Thing Post => new House(7, 76, roof: new TileRoof(Material.Water, Material.Sky) { Height = 46 }) { Wall = Walls.Plaster(Material.Rose, 5) }.Door(3, "rust>water").Window(1, dye: "sky>gold").Window(5.4, dye: "sky>gold").Put(Signs.Horn, 4.1, 15).Chimney(5).Stand();

    private static Thing Chandler => new House(5, 77, roof: new TileRoof(Material.Teal) { Height = 40 }) { Wall = Walls.Boards(Material.Water, 4) }.Door(3, "rust>gold").Window(1, dye: "sky>gold").Chimney(1).Stand();

    private static Thing Inn => new House(7, 78, storeys: 2, roof: new TileRoof(Material.Violet, Material.Night) { Height = 42 }).Door(3, "rust>violet").Window(1).Window(5.4).Window(1, 42).Window(5.4, 42).Put(Signs.Moon, 4.1, 18).Stand();

    private static Thing Narrow(int seed, Material paint, Material tiles) =>
        new House(4, seed, storeys: 2, roof: new TileRoof(tiles) { Height = 36 }) { Wall = Walls.Plaster(paint, 5) }.Door(seed % 2 == 0 ? 1 : 2, "rust>teal").Window(seed % 2 == 0 ? 2.6 : 0.4, dye: "sky>gold").Window(1.5, 42, "sky>gold").Stand();
}

/// <summary>A branch of the post, a chandler, and an inn that used to sell the dark.</summary>
internal sealed partial class PellunaIndoors() : MapPage(108, 32, 24)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(Material.Leather), Wall = WallPapers.Plaster(Material.Rose, 5) }, Region.Box(1, 4, 14, 6) | Region.Box(6, 9, 3, 2)).Lay(new Room { Floor = Floors.Boards(Material.Earth, 3), Wall = WallPapers.Planks(Material.Water, 3) }, Region.Box(18, 4, 13, 6) | Region.Box(23, 9, 3, 2))
            .Lay(new Room { Floor = Floors.Boards(Material.Leather, 3), Wall = WallPapers.Stripes(Material.Violet, Material.Rose) }, Region.Box(4, 15, 18, 6) | Region.Box(11, 20, 3, 2)).Lay(new Rug { Wool = Material.Violet }, Region.Box(10.4f, 17, 5, 2.4f));
        land.Put("pigeonhole wall", "1,4 4,4").Put("postcards", "8,3 10,3").Put("wall map", "12,3");
        land.Fence(Furniture.Counter(Material.Leather), "1,7 7,7 7,6").Put("stamp window", "4,7", lift: 9).Put("scales", "2,7", lift: 9).Put("letterbox", "10,5").Put("bench", "10,8").Put("sorting table", "11,6").Put("pot plant", "14,9 9,5").Put("mat", "6.4,10").Put("parcels", "13,4");
        land.Put("lantern", "19,4 21,4 23,4 25,4 27,4 20,8 28,8").Put("candle", "18,6 29,6 24,5 26,5").Fence(Furniture.Counter(), "20,6 27,6").Put("rope", "30,8").Put("barrel", "30,5 18,9").Put("anchor", "29,9").Put("crate", "19,9").Put("net", "21,9").Put("mat", "23.4,10");
        land.Put("woollen curtain", "5,15 9,15 16,15").Put("violet bed", "5,16").Put("blue bed", "9,16").Put("rose bed", "16,16").Fence(Furniture.Counter(Material.Leather), "19,18 19,20").Put("stool pile", "13,15").Put("cobweb", "4,15 21,15").Put("floor lamp", "14,18").Put("small table", "7,19").Put("mat", "11.4,21").Put("pot plant", "4,20");
        land.Lamps = new() { Flames = [(5, 6, 1.3), (12, 7, 1.3), (20, 5, 1.4), (24, 5, 1.4), (28, 7, 1.3), (14, 18, 1.3), (7, 18, 0.8)], Darkest = 3 };
    }
}

/// <summary>It lets no guest go, because nobody has ever said whether it was good.</summary>
internal sealed partial class TableOfSix() : MapPage(109, 26, 20)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Room { Floor = Floors.Marble("rose4", "rose3"), Wall = WallPapers.Damask(46, Material.Blood), High = 46 }, Region.Box(2, 6, 22, 10) | Region.Box(11, 15, 4, 3)).Lay(new Rug(), Region.Box(11.5f, 8, 3, 10));
        land.Put("round table", "3,9 7,12 3,14 8,8 16,8 20,10 16,12 20,14").Put("dusk window", "4,5 8,5 17,5 21,5").Put("large portrait", "6,5 19,5").Put("menu board", "15,15").Put("candelabra", "2,7 23,7 10,15").Put("pot plant", "2,15 23,15").Put("banner", "10,5 15,5").Put("grandfather clock", "11,6").Put("chair", "5,9 9,12 5,14 10,8 18,8 19,12");
        land.Lamps = new() { Flames = [(4, 9, 1.1), (8, 12, 1.1), (4, 14, 1), (9, 8, 1.1), (17, 8, 1.1), (21, 10, 1.1), (17, 12, 1.1), (21, 14, 1), (13, 10, 1.2)], Darkest = 3 };
    }
}

/// <summary>Copper, steam, and six opinions.</summary>
internal sealed partial class Kitchens() : MapPage(110, 28, 22)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Room { Floor = Floors.Chequers("bone5", "stone3"), Wall = WallPapers.Bricks(Material.Rust) }, Region.Box(2, 5, 24, 13) | Region.Box(12, 17, 4, 3));
        land.Put("oven", "3,6 9,6 17,6 23,6").Put("stove", "6,6 12,6 20,6").Put("copper pots", "14,4 3,12").Put("kitchen table", "5,10 12,10 19,10 5,14 12,14 19,14").Put("larder", "14,6").Put("barrel", "2,9 2,10 25,9").Put("sacks", "24,12").Put("crate", "2,16 3,17").Put("dumplings", "9,12 17,16 23,16").Put("menu board", "10,17").Put("logs", "25,16 25,17").Put("basket", "9,16 23,10");
        land.Lamps = new() { Flames = [(4, 7, 1.2), (10, 7, 1.2), (18, 7, 1.2), (24, 7, 1.2), (7, 8, 1), (13, 8, 1), (21, 8, 1), (8, 13, 1.1), (14, 13, 1.2), (20, 13, 1.1), (14, 18, 1)], Darkest = 3 };
    }
}

/// <summary>A post office at high tide.</summary>
internal sealed partial class DrownedSortingHall() : MapPage(111, 36, 30)
{
    private const int HIGH = 60;

    private static readonly Region HALL = Region.Box(2, 6, 32, 20) | Region.Box(16, 25, 4, 3), ISLANDS = Region.Box(2, 6, 32, 3) | Region.Box(2, 12, 8, 3) | Region.Box(14, 11, 9, 5) | Region.Box(27, 12, 7, 3) | Region.Box(2, 18, 9, 3) | Region.Box(25, 18, 9, 3) | Region.Box(13, 22, 10, 6) | Region.Box(17, 15, 3, 8);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Room { Floor = Floors.Flags(), Wall = WallPapers.Castle(HIGH, Material.Teal), High = HIGH, Frame = Material.Teal }, HALL)
            .Lay(new Pool { Lip = Material.Stone, Water = Material.Teal, Shade = 3 }, (HALL & Region.Box(2, 9, 32, 17)) - ISLANDS);
        land.Put("pigeonhole wall", "2,6 5,6 8,6 11,6 22,6 25,6 28,6 31,6").Put("pale pigeonhole wall", "2,12 6,12 14,11 20,11 27,12 30,12 2,18 7,18 26,18 30,18").Put("desk", "17,13").Put("sorting table", "14,14").Put("parcels", "21,15 9,20 26,20").Put("heap of parcels", "14,24 19,24").Put("ladder up", "18,26").Put("rowing boat", "11,16 23,22").Put("tall buoy", "12,20").Put("lantern", "16,8 20,8 10,13 26,14 16,21 20,21 12,23 23,23").Put("banner", "15,5 20,5").Put("tall window", "17.5,4").Put("bench", "15,20 20,17");
        land.Lamps = new() { Flames = [(16, 8, 1.2), (20, 8, 1.2), (10, 13, 1), (26, 14, 1), (18, 14, 1.3), (16, 21, 1), (20, 21, 1), (13, 24, 1.1), (22, 24, 1.1)], Glows = [(5, 10, 50, Material.Teal), (30, 16, 50, Material.Teal), (6, 23, 50, Material.Teal), (30, 24, 50, Material.Teal)], Darkest = 4 };
    }
}
