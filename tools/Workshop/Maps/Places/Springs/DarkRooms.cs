using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Sleeping rooms in the bath house. It is very bright in here.</summary>
internal sealed partial class DarkRooms() : MapPage(23, 28, 18)
{
    /// <summary>Two curtains belong before each.</summary>
    private static readonly int[] WINDOWS = [2, 6, 12, 19, 23];

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(Material.Earth, 4), Wall = WallPapers.Stripes(Material.Rose, Material.Bone) },
                Region.Box(1, 4, 8, 5) | Region.Box(10, 4, 7, 5) | Region.Box(18, 4, 9, 5) | Region.Box(4, 8, 2, 4) | Region.Box(13, 8, 2, 4) | Region.Box(22, 8, 2, 4) | Region.Box(1, 11, 26, 5) | Region.Box(13, 15, 3, 2))
            .Lay(new Rug { Wool = Material.Rose }, Region.Box(11.4f, 12.5f, 6, 2.7f));
        foreach (var x in WINDOWS)
            land.Put("glaring window", $"{x},3");
        // Three rooms, a bed for everybody, and one wardrobe
        land.Put("rose bed", "1,6 7,6").Put("blue bed", "18,6 25,6").Put("green bed", "21,6").Put("wardrobe", "14,5").Put("violet bed", "10,6").Put("nightstand", "4,4 20,4 24,4").Put("slippers", "3,7 20,7.2 24,6.8").Put("pot plant", "16,8");
        // The counter, and a bench for people who would rather make something than lie awake
        land.Fence(Furniture.Counter(Material.Leather), "1,13 5,13").Put("scales", "1,13", lift: 9).Put("towels", "3,13", lift: 9).Put("larder", "1,11").Put("workbench", "20,12").Put("drawers", "25,11").Put("bench", "8,15 18,15").Put("pot plant", "10,11 26,15 1,15").Put("mat", "13.4,16").Put("notice board", "7,12").Put("umbrella stand", "17,11");
        land.Lamps = new()
        {
            Sunny = WINDOWS.Select(x => Region.Area($"{x - 0.2f},3.6! {x + 2.4f},3.6! {x + 4.4f},9.4! {x + 0.8f},9.4!")).Aggregate(static (a, b) => a | b)
                | Region.Area("4.4,8.6! 6,8.6! 8.6,16! 5.4,16!") | Region.Area("13,8.6! 15,8.6! 17.6,16! 14,16!") | Region.Area("22,8.6! 24,8.6! 26.6,16! 23,16!"),
        };
    }
}
