/*
 * Draws the kitchens: bare ground, then the room, its fittings, and the steam and light on top.
 * The places must agree with the events in Play, which put people and dishes on the same tiles.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Copper, steam, and four verbs round one soup.</summary>
internal sealed partial class Kitchens() : MapPage(MapIds.KITCHENS, 28, 18)
{
    private const int HIGH = 52;

    /// <summary>
    /// A dash keeps a tile of a counter bare. The bench at 4,9 ends in one at 7,9, where the roast
    /// is served, and the bench at 20,9 begins with one for the herring.
    /// </summary>
    protected override void Paint(Landscape land)
    {
        var kitchen = new Room
        {
            Floor = Floors.Tiles("bone4", "teal3"),
            Wall = WallPapers.Glazed(Material.Teal),
            High = HIGH,
            Chambers = [(Region.Box(10, 0, 8, 11), Floors.Flags(Material.Leather, 3), WallPapers.Bricks(Material.Rust))],
        };
        // The second box makes the room narrower at the front. The way out at 13,16 covers the two
        // tiles that Play watches.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(kitchen, Region.Box(2, 5, 24, 9) | Region.Box(2, 13, 20, 3))
            .Put(Doors.WayOut(2), "13,16");
        // The fires
        land.Put("great copper", "12,8").Put("rack of coppers", "11.5,4 15.5,4 21,4")
            .Put(Hearths.Range(4, "pot pan pot teapot"), "2,5").Put("oven", "7,5").Put(Hearths.Fireplace(3, "jar jug"), "17,5")
            .Put(Cabinets.Shelf(3, "jar pickles|wedge honeypot|jar"), "23,5").Put(Cabinets.Counter(3, "plates bowl plates"), "20,5");
        // A bench for each verb
        land.Put(Cabinets.Counter(4, "ham tools onions -"), "4,9").Put(Cabinets.Counter(4, "- herring herbs oil-lamp"), "20,9")
            .Put(Cabinets.Counter(3, "oil-lamp loaf buns"), "5,12").Put(Cabinets.Counter(3, "bowl tart oil-lamp"), "20,12");
        // Stores, and the washing-up
        land.Put("heap of sacks", "2,13").Put("bin of apples", "24,13").Put("cask", "2,9 25,9").Put("casks", "6,15").Put("washtub", "20,15")
            .Put(new Table(2, "plates plates"), "17,15").Put("menu board", "11,15").Put("logs", "10,5").Put("basket", "9,15 2,10");
        // The solid things are all down by now. The steam below is placed by hand over the copper,
        // the range, the washtub and a counter, so it has to move with them.
        land.ShutHidingPlaces();
        // The good steam
        land.Put(Vapour.Steam(4, 38), "13.5,8", lift: 45)
            .Put(Vapour.Steam(1, 18), "2.1,5 3,5 4,5 4.9,5", lift: 26)
            .Put(Vapour.Steam(2, 16), "20.5,15", lift: 20)
            .Put(Vapour.Steam(1, 14), "20,12", lift: 22);
        land.Lamps = new() { Gloom = Gloom.Shade, Flames = [(13.5, 13, 1)] };
    }
}
