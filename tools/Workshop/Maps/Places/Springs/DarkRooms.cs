/*
 * Paints a page of 28 by 18 tiles: three bedrooms side by side, a hall below them, and a doorway
 * strip from each bedroom down to the hall. The regions hold the plan, and Paint lays floors and
 * walls over it first, then sets a window for each entry of WINDOWS, then the furniture. Furniture
 * goes by plain tile numbers, so moving a region means moving its strings too.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Sleeping rooms in the bath house. It is very bright in here.</summary>
internal sealed partial class DarkRooms() : MapPage(MapIds.DARK_ROOMS, 28, 18)
{
    /// <summary>Two curtains belong before each.</summary>
    private static readonly int[] WINDOWS = [2, 6, 12, 19, 23];

    /// <summary>
    /// Boxes are left, top, width, height. ROSE ends at column 8 and VIOLET starts at 10, which
    /// leaves column 9 for a wall. DOORWAYS start on row 7, the last of the rooms, and end on row
    /// 11, the first of the hall, so no gap is left between.
    /// </summary>
    private static readonly Region
        ROSE = Region.Box(1, 4, 8, 4),
        VIOLET = Region.Box(10, 4, 7, 4),
        BLUE = Region.Box(18, 4, 9, 4),
        DOORWAYS = Region.Box(4, 7, 2, 5) | Region.Box(13, 7, 2, 5) | Region.Box(22, 7, 2, 5),
        HALL = Region.Box(1, 11, 26, 5);

    protected override void Paint(Landscape land)
    {
        // ROSE and DOORWAYS have no entry among the Chambers, so this Floor and Wall are theirs.
        var house = new Room
        {
            Floor = Floors.Boards(),
            Wall = WallPapers.Stripes(Material.Rose, Material.Bone),
            Chambers =
            [
                (HALL, Floors.Tiles("bone5", "teal3"), WallPapers.Glazed(Material.Teal)),
                (VIOLET, null, WallPapers.Sprigs("night5", "violet3")),
                (BLUE, null, WallPapers.Stripes(Material.Sky, Material.Bone)),
            ],
        };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(house, ROSE | VIOLET | BLUE | DOORWAYS | HALL)
            .Lay(new Rug { Wool = Material.Rose, Weave = Weave.Flowers, Shade = 3 }, Region.Box(11.2f, 12.2f, 6.6f, 3.2f))
            .Put("way out", "13,16");
        // Columns 2 and 6 light ROSE, 12 VIOLET, 19 and 23 BLUE, on row 3, just above the rooms.
        foreach (var x in WINDOWS)
            land.Put(Stock.Find("glaring window") with { Beam = (32, 58), Shines = true }, x, 3);

        // Three rooms, a bed for everybody, and one wardrobe
        land.Put("rose bed", "1,6 7,6")
            .Put("violet bed", "10,6")
            .Put("blue bed", "18,6 25,6")
            .Put("green bed", "21,6")
            .Put("wardrobe", "14,5")
            .Put(Cabinets.Drawers(1, "jug"), "4,4 20,4")
            .Put(Cabinets.Drawers(1, "volumes"), "24,4")
            .Put("slippers", "3,7 20,7 24,6.8")
            .Put("house plant", "16,7");

        // The counter, and a bench for people who would rather make something than lie awake
        land.Put(Cabinets.Shelf(2, "linen", boards: 2), "1,11")
            .Put(Cabinets.Counter(5, "linen book - hourglass linen"), "1,13")
            .Put("notice board", "7,12")
            .Put("landscape", "10,10.3 18.4,10.3")
            .Put("house plant", "12,11 26,15 1,15")
            .Put("umbrella stand", "17,11")
            .Put(new Table(3, "tools phial bowl spools") { Wood = Material.Earth }.Alone(), "20,12")
            .Put(Cabinets.Dresser(2, "teacup teapot"), "25,11")
            .Put(Seating.Sofa(3, Material.Teal), "7,15 19,15");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day };
    }
}
