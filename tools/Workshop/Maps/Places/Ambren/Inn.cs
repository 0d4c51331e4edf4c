using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Darkness by the hour, behind woollen curtains.</summary>
internal sealed partial class AmbrenInn() : MapPage(11, 19, 15)
{
    protected override void Paint(Landscape land)
    {
        var room = new Room { Floor = Floors.Boards(Material.Leather), Wall = WallPapers.Stripes(Material.Rose, Material.Bone) };
        land.Lay(new Nothing(), Region.Everywhere).Lay(room, Region.Box(1, 4, 17, 8) | Region.Box(8, 11, 3, 2))
            .Lay(new Rug { Wool = Material.Violet }, Region.Box(7.5f, 8.5f, 4, 2.6f));
        land.Put("woollen curtain", "2,4 6,4").Put("violet bed", "2,5").Put("blue bed", "6,5").Put("rose bed", "10,5")
            .Put("fireplace", "14,4").Put("portrait", "13,3");
        land.Fence(Furniture.Counter(Material.Leather), "1,9 4,9 4,11").Put("larder", "1,8").Put("cup", "2,9", lift: 9).Put("flower pot", "4,10", lift: 9);
        land.Put("laid table", "13,9").Put("stool", "15,9").Put("pot plant", "17,11 5,5").Put("mat", "8.4,12").Put("barrel", "17,7").Put("small table", "13,6");
    }
}
