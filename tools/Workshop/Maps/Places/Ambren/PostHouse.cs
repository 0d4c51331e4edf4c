using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Where everything that is written in Ambren waits for somebody to carry it.</summary>
internal sealed partial class PostHouse() : MapPage(10, 26, 20)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(), Wall = WallPapers.Stripes(Material.Gold, Material.Bone) }, Region.Box(2, 5, 22, 13) | Region.Box(12, 17, 3, 2))
            .Lay(new Rug { Wool = Material.Blood }, Region.Box(11.5f, 12.6f, 4, 4.4f));
        land.Put("pigeonholes", "2,5 4,5 6,5 8,5 10,5").Put("library ladder", "7,6").Put("window", "13,4 18,4").Put("wall map", "15.6,4").Put("stairs up", "21,5").Put("bookshelf", "15,5").Put("drawers", "12,5").Put("sacks", "17,5");
        land.Fence(Furniture.Counter(), "2,10 16,10").Fence(Furniture.Counter(), "19,10 23,10");
        land.Put("scales", "4,10", lift: 9).Put("small parcel", "8,10 11,10", lift: 9).Put("stamp window", "13,10", lift: 8).Put("flower pot", "21,10", lift: 9);
        land.Put("sorting table", "4,8").Put("heap of parcels", "9,8").Put("parcels", "20,8").Put("stool", "8,8").Put("wooden post", "2,13 9,13 16,13 23,13");
        land.Put("pot plant", "3,17 23,17").Put("bench", "4,13 19,13").Put("umbrella stand", "10,17").Put("mat", "12.3,18").Put("letterbox", "17,17").Put("notice board", "6,13").Put("stairs down", "21,16").Put("desk", "5,16").Put("chair", "4,16").Put("basket", "9,16");
    }
}
