using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>One press, two families, and a chalk line across everything, the cat included.</summary>
internal sealed partial class CiderHouse() : MapPage(16, 26, 18)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(), Wall = WallPapers.Planks(Material.Earth, 4) }, Region.Box(2, 4, 22, 11) | Region.Box(12, 14, 3, 2))
            .Lay(new ChalkLine(), Region.Box(12.9f, 4, 0.25f, 10));
        land.Put("great barrel", "3,4 6,4 17,4 20,4").Put("cider press", "12,6").Put("window", "9.5,3 15.6,3");
        land.Put(Furniture.Table(3, "pie", "cheese"), 9, 10).Put(Furniture.Table(4, "soup", "apple", "bread"), 13, 10).Put("stool", "8,10 17,10").Put("wooden post", "6,9 20,9");
        land.Put("barrel", "2,8 2,9 23,8").Put("crate", "3,12 4,12 22,12 23,11 2,14").Put("basket", "6,13 20,13").Put("sacks", "22,14").Put("mat", "12.4,15").Put("blue apron", "2,6").Put("straw hat", "22.4,6");
    }
}
