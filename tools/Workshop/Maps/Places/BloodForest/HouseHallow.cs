using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Grand, dusty, and laid for guests.</summary>
internal sealed partial class HouseHallow() : MapPage(245, 44, 32)
{
    private const int HIGH = 46;

    protected override void Paint(Landscape land)
    {
        var room = new Room { Floor = Floors.Marble("violet3", "violet2"), Wall = WallPapers.Damask(HIGH), High = HIGH };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(room, Region.Box(3, 6, 24, 12) | Region.Box(12, 17, 6, 12) | Region.Box(30, 6, 12, 10) | Region.Box(26, 11, 5, 2) | Region.Box(30, 21, 12, 7) | Region.Box(17, 24, 14, 2) | Region.Box(2, 22, 8, 6) | Region.Box(9, 24, 4, 2))
            .Lay(new Rug(), Region.Box(13.5f, 14, 3, 15)).Lay(new Rug { Wool = Material.Violet }, Region.Box(33, 10, 6, 4)).Lay(new Rug(), Region.Box(33, 24, 5, 3));
        // The dining hall
        land.Put("banquet", "8,12").Put("dusk window", "5,5 9,5 19,5 23,5").Put("large portrait", "7,5 12,5 14,5 16,5 21,5").Put("candelabra", "4,7 25,7 4,16 25,16").Put("grandfather clock", "11,6").Put("chair from behind", "9,14 11,14 14,14 17,14 20,14").Put("pot plant", "3,17 26,17");
        // Music, in a room where nobody has danced
        land.Put("piano", "32,10").Put("harp", "39,8").Put("armchair", "35,13 37,14").Put("dusk window", "33,5 37,5").Put("large portrait", "35,5 40,5").Put("candelabra", "31,7 41,12").Put("bookshelf", "30,15").Put("floor lamp", "41,15");
        // The kitchen of a house that eats nothing
        land.Put("stove", "31,21").Put("larder", "33,21 35,21").Put("table", "38,24").Put("barrel", "41,21 41,22").Put("stairs down", "39,27").Put("sacks", "37,21").Put("candle", "36,25");
        land.Put("wardrobe", "3,22").Put("coffin", "6,22 8,22").Put("umbrella stand", "9,27").Put("umbrella heap", "3,27").Put("armchair", "5,25");
        land.Lamps = new() { Flames = [(4, 7, 1.1), (25, 7, 1.1), (4, 16, 1), (25, 16, 1), (11, 11, 1.2), (19, 11, 1.2), (15, 20, 0.9), (15, 27, 0.9), (31, 7, 1.1), (41, 12, 1.1), (36, 25, 1), (32, 22, 0.9), (5, 26, 0.9)], Darkest = 3 };
    }
}

/// <summary>Three easels and a slab that nobody likes to read.</summary>
internal sealed partial class Gallery() : MapPage(246, 28, 18)
{
    private const int HIGH = 46;

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Room { Floor = Floors.Boards(Material.Earth, 3), Wall = WallPapers.Damask(HIGH, Material.Night), High = HIGH }, Region.Box(3, 6, 22, 8) | Region.Box(12, 13, 3, 3)).Lay(new Rug(), Region.Box(11.5f, 8, 4, 8));
        land.Put("slab", "12,6").Put("easel", "7,9 13,11 19,9").Put("large portrait", "4,5 6,5 8,5 10,5 16,5 18,5 20,5 22,5").Put("candelabra", "3,7 24,7 10,7 16,7").Put("armchair", "4,12 22,12").Put("umbrella stand", "24,13").Put("cobweb", "3,6 24,6").Put("pot plant", "3,13");
        land.Lamps = new() { Flames = [(3, 7, 1), (24, 7, 1), (10, 7, 1), (16, 7, 1)], Darkest = 4 };
    }
}

/// <summary>Coffins make good wardrobes.</summary>
internal sealed partial class HallowCellars() : MapPage(247, 28, 24)
{
    private const int HIGH = 34;

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Room { Floor = Floors.Flags(Material.Night), Wall = WallPapers.Castle(HIGH, Material.Night), High = HIGH, Frame = Material.Night }, Region.Box(3, 6, 9, 6) | Region.Box(5, 11, 3, 6) | Region.Box(3, 16, 22, 5) | Region.Box(16, 6, 9, 6) | Region.Box(19, 11, 3, 6))
            .Lay(new Pool { Lip = Material.Night, Water = Material.Blood, Shade = 2, IsBloody = true }, Region.Oval(12, 18.6f, 2.6f, 1.2f));
        land.Put("stairs up", "4,8").Put("coffin", "7,6 9,6 11,6 11,9 3,17 9,16 15,16").Put("wine rack", "16,16 22,16").Put("barrel", "24,17 24,19").Put("great cask", "5,20").Put("cobweb", "3,16 24,6").Put("torch", "8.5,5 6.4,15 20,15 12,15");
        land.Put("still", "18,8").Put("larder", "16,6 22,6").Put("candle", "21,7 17,10").Put("bookshelf", "24,10").Put("bones", "17,20").Put("small mushrooms", "3,20 23,20").Put("chest", "24,8");
        land.Lamps = new() { Flames = [(8.5, 6.4, 1.1), (6.4, 16.4, 1), (20, 16.4, 1), (12, 16.4, 1), (21, 7, 1.1), (17, 10, 0.8)], Glows = [(19, 8, 40, Material.Moss), (3, 20, 26, Material.Teal)], Darkest = 4 };
    }
}
