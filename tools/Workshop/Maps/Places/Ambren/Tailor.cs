using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Summer coats, and not a button among them.</summary>
internal sealed partial class AmbrenTailor() : MapPage(19, 19, 15)
{
    protected override void Paint(Landscape land)
    {
        var room = new Room { Floor = Floors.Boards(Material.Earth), Wall = WallPapers.Stripes(Material.Teal, Material.Sky) };
        land.Lay(new Nothing(), Region.Everywhere).Lay(room, Region.Box(3, 4, 13, 7) | Region.Box(7, 10, 3, 2))
            .Lay(new Rug { Wool = Material.Teal }, Region.Box(6.5f, 7, 4, 2.6f));
        land.Put("cloth shelf", "3,4 5,4").Put("wardrobe", "13,4").Put("window", "8,3 11,3").Put("dress dummy", "11,5 14,8")
            .Put("sewing table", "7,5").Put("chair from behind", "8,6");
        land.Put("cloth roll", "3,9 13,10").Put("mat", "7.4,11").Put("basket", "5,8").Put("pot plant", "15,10");
    }
}
