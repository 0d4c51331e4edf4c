/*
 * Builds the picture of an indoor forge on a grid of 22 by 15 tiles. Paint works from the ground
 * up: empty space, then the room, the rug and the door, then furniture by tile, and last the
 * lamps. The later steps rest on the earlier ones, so a new floor belongs near the top and a new
 * thing above ShutHidingPlaces.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A forge under a hole in the roof. The stars come in.</summary>
internal sealed partial class BrennasWorkshop() : MapPage(MapIds.WORKSHOP, 22, 15)
{
    private const int HIGH = 62;

    protected override void Paint(Landscape land)
    {
        var smithy = new Room
        {
            Floor = Floors.Boards(),
            Wall = WallPapers.Planks(Material.Leather),
            High = HIGH,
            Chambers = [(Region.Box(0, 0, 8, 15), Floors.Flags(), WallPapers.Bricks(Material.Rust, 2))],
        };
        // Box takes a corner and a size, so the room covers columns 2 to 19 in rows 5 to 10, and
        // columns 2 to 16 in rows 10 to 12. Both boxes hold row 10, which joins them without a
        // wall between.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(smithy, Region.Box(2, 5, 18, 6) | Region.Box(2, 10, 15, 3))
            .Lay(new Rug { Wool = Material.Water, Trim = Material.Sky, Weave = Weave.Braided, Shade = 3 }, Region.Oval(11, 7.6f, 2.4f, 1.5f))
            .Put(Doors.WayOut(2, light: Material.Night), "10,13");
        // The fire
        land.Put(Hearths.Fireplace(4, "tools pot tools"), "2,5").Put("Brenna's anvil", "4,8").Put("great bellows", "2,7").Put("cask", "2,9").Put("logs", "2,10")
            .Put(Hangings.Hooks(2, "tools chain keys"), "6,4").Put("grindstone", "7,5").Put(Cabinets.Counter(3, "tools oil-lamp spools"), "5,12");
        // Under the hole
        land.Put("hole in the roof", "10.5,4").Put("ladder", "13,5").Put("milk churn", "8,5");
        // What she keeps
        land.Put(Hangings.Board(6, "- - - - - -"), "14,4").Put("wall map", "18.4,2.8").Put("postcards", "15,2.6")
            .Put(Seating.Bed(Material.Rust, 3), "17,7").Put("brown parcels", "18,10").Put("row of parcels", "13,12")
            .Put(new Table(2, "teapot oil-lamp") { Seats = Sides.West, Cushions = null }, "15,9")
            .Put("slippers", "17,8").Put("stray letters", "11,10");
        land.Put("barrel", "2,12 3,12");
        land.ShutHidingPlaces();
        // Flames have tile positions of their own and don't follow the furniture. The one at 10.5
        // shares its column with the hole in the roof, so move both together.
        land.Lamps = new() { Gloom = Gloom.Dusk, Flames = [(4, 7, 1.3), (16, 5, 0.9), (10.5, 7.4, 0.8)] };
    }
}
