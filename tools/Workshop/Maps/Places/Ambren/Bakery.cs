namespace Quillmere.Workshop.Maps;

/// <summary>Everything is fresh at four.</summary>
internal sealed partial class AmbrenBakery() : MapPage(17, 19, 15)
{
    protected override void Paint(Landscape land)
    {
        var room = new Room { Floor = Floors.Chequers("bone5", "rust4"), Wall = WallPapers.Plaster(Kit.Material.Bone, 6) };
        land.Lay(new Nothing(), Region.Everywhere).Lay(room, Region.Box(2, 4, 15, 8) | Region.Box(8, 11, 3, 2));
        land.Put("oven", "3,5").Put("bread rack", "7,4 9,4 11,4").Put("window", "14,3").Put("sacks", "13,5 15,5").Put("barrel", "16,6");
        land.Fence(Furniture.Counter(), "6,8 14,8 14,10").Put("bread", "7,8 11,8 13,8", lift: 9).Put("scales", "14,9", lift: 9);
        land.Put("table", "3,8").Put("basket", "16,10 2,11").Put("pot plant", "7,11").Put("mat", "8.4,12").Put("logs", "2,7");
    }
}
