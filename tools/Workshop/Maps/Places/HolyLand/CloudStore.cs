/*
 * Lays out one indoor map, a single long room with a living corner across its far end. Paint works
 * from the ground up: emptiness over the whole grid, the room on top of it, rugs on the floor,
 * then doors and furniture by column and row. The regions and the furniture share one grid, so a
 * change to the outline of STORE means checking the places written out in Paint.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A century of weather on shelves. At the far end somebody has made herself a corner with a stove, and sits in it wrapped up.</summary>
internal sealed partial class CloudStore() : MapPage(MapIds.CLOUD_STORE, COLUMNS, ROWS)
{
    public const int COLUMNS = 27, ROWS = 28;

    private const int HIGH = 54;

    /// <summary>
    /// CORNER runs from column 3 to 24, the full width of STORE, and from row 4 to 11. It gives
    /// that end a parquet floor of its own inside the same room, with no wall between.
    /// </summary>
    private static readonly Region
        STORE = Region.Area("3,9 5,6 9,5! 18,5! 22,6 24,9 24,21 22,24 17,25! 10,25! 5,24 3,21"),
        CORNER = Region.Box(3, 4, 21, 7);

    protected override void Paint(Landscape land)
    {
        var store = new Room
        {
            Floor = Floors.Flags(Material.Violet, 3),
            Wall = WallPapers.Glazed(Material.Sky, Material.Violet),
            High = HIGH,
            Frame = Material.Gold,
            Chambers = [(CORNER, Floors.Parquet(), null)],
        };
        // The order is the stacking order: a rug laid before the store would be covered by its
        // floor. The long rug spans rows 11 to 25, so it starts where CORNER ends and runs to the
        // way out at row 25.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(store, STORE)
            .Lay(new Rug { Wool = Material.Water, Trim = Material.Sky, Weave = Weave.Lattice, Shade = 3 }, Region.Box(12.2f, 11, 2.6f, 14))
            .Lay(new Rug { Wool = Material.Blood, Trim = Material.Rose, Weave = Weave.Braided, Shade = 1 }, Region.Oval(13.5f, 8.4f, 3.8f, 2))
            .Put(Doors.WayOut(3, Material.Gold, Material.Sky), "12,25")
            .Put("stairs down", "19,23");

        // Maranda's corner
        land.Put(Hearths.Fireplace(3, "teapot jar"), "12,5")
            .Put(Hangings.ArchedWindow(isNight: true), "10,4 16,4")
            .Put("easy chair", "16,6")
            .Put(Cabinets.Desk(2, "papers ink oil-lamp"), "9,6")
            .Put("logs", "15,5")
            .Put(Jars.Great(Bottled.Snow), "6,7")
            .Put(Jars.Great(Bottled.Thunder), "19,7")
            .Put(Jars.Great(Bottled.Fog), "4,10")
            .Put(Jars.Great(Bottled.Sunset), "21,10");

        // The years, oldest by the door
        land.Put("rack of weather", "4,14 19,14 4,19 19,19")
            .Put(Jars.Great(Bottled.Rain), "9,14 16,19")
            .Put(Jars.Great(Bottled.Rainbow), "16,14")
            .Put(Jars.Great(Bottled.Snow), "9,19")
            .Put("library ladder", "8,14")
            .Put("boxes", "6,23")
            .Put("sign", "11,23");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Dusk, Flames = [(13, 9, 1.2), (13, 22, 1)] };
    }
}
