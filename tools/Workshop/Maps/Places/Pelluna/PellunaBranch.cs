/*
 * Paints the inside of a post office that shares its floor with a lamp shop. Paint lays emptiness
 * everywhere, then one room made of two overlapping boxes, and then the furniture: the post on the
 * left, the chandler from x 14, where the chamber changes floor and wallpaper. The closing calls
 * shut off tiles on the furnished map and set its gloom.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A branch of the post. It has let half its floor to the chandler, who has never been so busy.</summary>
internal sealed partial class PellunaBranch() : MapPage(MapIds.PELLUNA_BRANCH, 24, 15)
{
    private const int HIGH = 52;

    protected override void Paint(Landscape land)
    {
        var shop = new Room
        {
            Floor = Floors.Tiles("leather4", "water3"),
            Wall = WallPapers.Plaster(Material.Rose),
            High = HIGH,
            Chambers = [(Region.Box(14, 0, 10, 15), Floors.Boards(), WallPapers.Planks(Material.Water))],
        };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(shop, Region.Box(2, 5, 20, 6) | Region.Box(6, 10, 16, 3))
            .Lay(new Rug { Wool = Material.Water, Weave = Weave.Stripes }, Region.Box(9.5f, 7.6f, 4, 4.6f))
            .Put(Doors.WayOut(2, light: Material.Night), "11,13");
        // The post
        land.Put("pigeonhole wall", "2,5").Put(Cabinets.Counter(6, "oil-lamp letters - stamper packet cards"), "2,7").Put("brown parcel", "7,6 7,5")
            .Put("night window", "6,4").Put("sconce", "8,4 12,4").Put(Seating.Pew(3), "2,10").Put("letterbox", "6,12").Put("house plant", "8,5")
            .Put(Cabinets.Desk(2, "ink oil-lamp"), "8,12");
        // The chandler
        land.Put("rack of lamps", "15.5,4 19,4").Put(Cabinets.Counter(6, "oil-lamp candlestick - taper oil-lamp oil-lamp"), "16,7")
            .Put(Cabinets.Shelf(2, "oil-lamp|taper candlestick|jar"), "20,5").Put("cask", "16,6 16,5").Put("floor lamp", "14,5 21,10")
            .Put(new Table(3, "oil-lamp taper oil-lamp"), "15,12").Put("boxes", "18,10").Put("rope", "15,9");
        land.ShutHidingPlaces();
        // The span is the counter's own, one row above it: six tiles from x 2 end at 7, and the
        // other counter's six from 16 end at 21. Move a counter and these numbers must follow.
        land.ShutBehindCounter(2, 7, 6, keeper: 4);
        land.ShutBehindCounter(16, 21, 6, keeper: 18);
        land.Lamps = new() { Gloom = Gloom.Shade };
    }
}
