/*
 * Paints the bakery, a map of 19 by 15 tiles, and passes its id and size to MapPage. Paint lays an
 * empty ground, lays one room over it, and then puts the furniture by tile coordinates that Play
 * relies on.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Everything is fresh at four.</summary>
internal sealed partial class AmbrenBakery() : MapPage(MapIds.BAKERY, 19, 15)
{
    private const int HIGH = 40;

    protected override void Paint(Landscape land)
    {
        var floor = Floors.Strewn(Floors.Tiles("bone5", "rust3"), "bone6", 0.3);
        // The room takes columns 2 to 16 and rows 4 to 11. The way out at 8,12 therefore lies just
        // below the floor, in the row where Play registers its exit steps.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = floor, Wall = WallPapers.Glazed(Material.Sky), High = HIGH }, Region.Box(2, 4, 15, 8))
            .Put("way out", "8,12")
            .Put("oven", "3,5")
            .Put("bread rack", "7,4 9,4 11,4")
            .Put("window", "14,3")
            .Put("heap of sacks", "15,5")
            .Put("sack", "13,4")
            .Put("logs", "6,5")
            .Put(new Table(2, "bowl buns") { Wood = Material.Earth }.Alone(), "3,8")
            .Put(Cabinets.Counter(9, "bread buns pie - - cake bread tart money"), "6,8")
            .Put(Cabinets.Counter(1, "tart", deep: 2), "14,10")
            .Put(Cabinets.Counter(3, "honeypot jar buns honeypot"), "2,11")
            .Put("cask", "16,11")
            .Put("house plant", "7,11");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day };
    }
}
