using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A post office at high tide. What is left of its floor leads round to the one table that is dry.</summary>
internal sealed partial class DrownedSortingHall() : MapPage(MapIds.SORTING_HALL, 36, 28)
{
    private const int HIGH = 66;

    private static readonly Region
        HALL = Region.Box(2, 6, 32, 16) | Region.Box(6, 21, 26, 5),
        DRY = Region.Box(1, 5, 9, 5) | Region.Box(5, 9, 3, 8) | Region.Box(1, 15, 10, 4) | Region.Box(8, 18, 3, 5) | Region.Box(5, 22, 22, 5)
            | Region.Box(24, 17, 3, 6) | Region.Box(24, 15, 11, 4) | Region.Box(14, 5, 12, 11) | Region.Box(29, 5, 6, 4) | Region.Box(22, 14, 5, 3);

    protected override void Paint(Landscape land)
    {
        var hall = new Room { Floor = Floors.Flags(Material.Bone, 4), Wall = WallPapers.Castle(HIGH, Material.Teal), High = HIGH, Frame = Material.Teal };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(hall, HALL)
            .Lay(new Pool { Water = Material.Teal, Shade = 4, IsBuilt = true }, HALL.Grown(-0.15f) - DRY)
            .Put(Pigeonholes.Table, Pigeonholes.LEFT, Pigeonholes.TOP + Pigeonholes.SIZE - 1)
            .Put(Doors.StairsUp(Material.Stone), "4,6");
        land.Put("pale pigeonhole wall", "7,6 14,6 23,6 31,6 2,15 28,15").Put("pigeonhole wall", "17,6 20,6 31,15")
            .Put(Hangings.ArchedWindow(44, glass: Material.Teal, isNight: true), "11.5,5 27,5")
            .Put(Cabinets.Desk(2, "oil-lamp stamper"), "15,9").Put(Cabinets.Counter(3, "letters oil-lamp packet"), "12,25 22,25")
            .Put("row of parcels", "17,25").Put("brown parcels", "6,25 32,18").Put("brown parcel", "2,7 25,9 2,18").Put("wrapped double bass", "14,14")
            .Put("stray letters", "6,8 15,23 24,13 8,16 26,17").Put("adrift letters", "3,11 10,12 13,18 19,20 28,11 30,22 3,20 11,8")
            .Put("rowing boat", "17,18").Put(Stores.Column(40, Material.Teal), "12,16 22,20 28,20")
            .Put("lit lamp", "8,9 10,16 9,24 20,22 26,16 24,8 15,12 29,8");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Shade, Flames = [(19.5, 11.5, 1.5), (4, 7, 0.9)] };
    }
}
