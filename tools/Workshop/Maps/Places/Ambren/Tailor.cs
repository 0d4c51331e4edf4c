/*
 * Draws the tailor's shop on a map of 19 by 15 cells. Paint lays the empty ground, the room and
 * the rug, and then puts the furniture on them in one chain. The way out at row 11 lies just below
 * the room, which covers rows 4 to 10, and it is there that Play has its three exit steps.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Summer coats, and not a button among them.</summary>
internal sealed partial class AmbrenTailor() : MapPage(MapIds.TAILOR, 19, 15)
{
    private const int HIGH = 40;

    protected override void Paint(Landscape land)
    {
        // Found once and put three times: as it is, and with its violet dyed to blood and to
        // water.
        var dummy = Stock.Find("dress dummy");
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Parquet(Material.Earth, 4), Wall = WallPapers.Sprigs("teal5", "rose3"), High = HIGH }, Region.Box(3, 4, 13, 7))
            .Lay(new Rug { Wool = Material.Teal, Weave = Weave.Braided, Trim = Material.Rose, Shade = 3 }, Region.Oval(9, 8.4f, 2.8f, 1.7f))
            .Put("way out", "7,11")
            .Put("cloth shelf", "3,4 5,4")
            .Put(Hangings.Window(curtains: Material.Rose), "8,3")
            .Put(Hangings.Hooks(3, "coat2 robe3 tunic1"), "10,3")
            .Put("wardrobe", "13,4")
            .Put(Cabinets.Drawers(1, "spools"), "15,4")
            .Put("sewing table", "7,5")
            .Put("chair from behind", "8,5.7")
            .Put(dummy, "11,5")
            .Put(dummy.Dyed("violet>blood"), "14,7")
            .Put(dummy.Dyed("violet>water"), "15,8")
            .Put(new Table(3, "linen spools papers curtain") { Runner = Material.Water }.Alone(), "3,9")
            .Put("cloth roll", "3,10")
            .Put(Seating.Sofa(2, Material.Rose), "12,10")
            .Put("house plant", "15,10");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day };
    }
}
