using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Three doors of Ambren and what is behind them, and the place under the inn that nobody has a door to. They lie so far apart
/// that one never sees the next.
/// </summary>
internal sealed partial class AmbrenIndoors() : MapPage(11, 19, 68)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere);
        Inn(land);
        Bakery(land);
        Tailor(land);
        UnderTheInn(land);
    }

    private static void Inn(Landscape land)
    {
        land.Lay(new Room { Floor = Floors.Boards(Material.Leather), Wall = WallPapers.Stripes(Material.Rose, Material.Bone) }, Region.Box(1, 4, 17, 8) | Region.Box(8, 11, 3, 2))
            .Lay(new Rug { Wool = Material.Violet }, Region.Box(7.5f, 8.5f, 4, 2.6f));
        land.Put("woollen curtain", "2,4 6,4").Put("violet bed", "2,5").Put("blue bed", "6,5").Put("rose bed", "10,5").Put("fireplace", "14,4").Put("portrait", "13,3");
        land.Fence(Furniture.Counter(Material.Leather), "1,9 4,9 4,11").Put("larder", "1,8").Put("cup", "2,9", lift: 9).Put("flower pot", "4,10", lift: 9);
        land.Put("laid table", "13,9").Put("stool", "15,9").Put("pot plant", "17,11 5,5").Put("mat", "8.4,12").Put("barrel", "17,7").Put("small table", "13,6");
    }

    private static void Bakery(Landscape land)
    {
        land.Lay(new Room { Floor = Floors.Chequers("bone5", "rust4"), Wall = WallPapers.Plaster(Material.Bone, 6) }, Region.Box(2, 24, 15, 8) | Region.Box(8, 31, 3, 2));
        land.Put("oven", "3,25").Put("bread rack", "7,24 9,24 11,24").Put("window", "14,23").Put("sacks", "13,25 15,25").Put("barrel", "16,26");
        land.Fence(Furniture.Counter(), "6,28 14,28 14,30").Put("bread", "7,28 9,28 11,28 13,28", lift: 9).Put("scales", "14,29", lift: 9);
        land.Put("table", "3,28").Put("basket", "16,30 2,31").Put("pot plant", "7,31").Put("mat", "8.4,32").Put("logs", "2,27");
    }

    private static void Tailor(Landscape land)
    {
        land.Lay(new Room { Floor = Floors.Boards(Material.Earth), Wall = WallPapers.Stripes(Material.Teal, Material.Sky) }, Region.Box(3, 43, 13, 7) | Region.Box(7, 49, 3, 2))
            .Lay(new Rug { Wool = Material.Teal }, Region.Box(6.5f, 46, 4, 2.6f));
        land.Put("cloth shelf", "3,43 5,43").Put("wardrobe", "13,43").Put("window", "8,42 11,42").Put("dress dummy", "11,44 14,47").Put("sewing table", "7,44").Put("cloth roll", "3,48 13,49").Put("chair from behind", "8,45").Put("mat", "7.4,50").Put("basket", "5,47").Put("pot plant", "15,49");
    }

    private static void UnderTheInn(Landscape land)
    {
        land.Lay(new Room { Floor = Floors.Trodden, Wall = WallPapers.Planks(Material.Earth, 2), High = 12 }, Region.Box(1, 60, 16, 5) | Region.Box(4, 64, 2, 2));
        land.Put("hammock", "10,61").Put("barrel", "15,60").Put("small table", "13,62").Put("anchor", "8,60").Put("rope", "2,61").Put("crate", "16,63").Put("cobweb", "1,60 16,60").Put("pebbles", "3,63 7,63").Put("buoy", "12,64").Put("net", "2,63");
    }
}
