using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Parcels that nobody came for, in streets and squares, down to the oldest ones, which are not asleep.</summary>
internal sealed partial class ParcelCellar() : MapPage(12, 28, 22)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Flags(), Wall = WallPapers.Bricks(), Frame = Material.Stone, High = 30 },
                Region.Box(2, 4, 11, 7) | Region.Box(12, 7, 4, 2) | Region.Box(15, 4, 11, 8) | Region.Box(5, 10, 2, 4) | Region.Box(2, 14, 12, 6) | Region.Box(13, 16, 5, 2) | Region.Box(17, 15, 9, 5) | Region.Box(3, 19, 3, 2));
        land.Put("ladder up", "4,5").Put("pigeonholes", "7,4 9,4 16,4").Put("stairs up", "22,4");
        land.Put("heap of parcels", "8,7 9,9 17,6 2,16 9,15 19,19").Put("parcels", "2,8 12,5 24,7 15,9 22,11 7,19 12,18 24,18 17,17").Put("wooden post", "6,8 20,9 8,17").Put("barrel", "24,5 25,5 3,14").Put("crate", "15,11 2,19 25,15").Put("sacks", "17,11 10,19").Put("cobweb", "2,4 15,4 17,15");
        land.Put("lantern", "6,5 13,7 21,5 5,15 20,16", lift: 0);
        land.Lamps = new() { Darkest = 4, Flames = [(6, 5, 0.9), (13, 7, 0.7), (21, 5, 0.9), (5, 15, 0.85), (20, 16, 0.6)], Glows = [(24, 18, 22, Material.Violet)] };
    }
}
