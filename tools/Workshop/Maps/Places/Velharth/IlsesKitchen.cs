/*
 * Paints Ilse's kitchen, a small tiled room with a table for two. Furnish does all the laying and
 * placing and can be called without a page, so another map can show the same room by day or by
 * night; Paint asks for the night and adds the gloom.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A table laid for two, and a lamp that was lit early, in case it got dark.</summary>
internal sealed partial class IlsesKitchen() : MapPage(MapIds.ILSES_KITCHEN, 20, 15)
{
    private const int HIGH = 44;

    /// <summary>The last letter was written here, and nothing has been moved since.</summary>
    public static void Furnish(Landscape land, bool isNight)
    {
        // Night changes the floor here, and further down the light in the doorway, the window and
        // what is on the table: a loaf and two plates instead of papers and ink.
        var kitchen = new Room { Floor = Floors.Tiles(isNight ? "earth4" : "earth3", "water3"), Wall = WallPapers.Glazed(Material.Water), High = HIGH };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(kitchen, Region.Box(4, 5, 12, 7))
            .Lay(new Rug { Wool = Material.Rust, Trim = Material.Bone, Weave = Weave.Braided }, Region.Oval(10, 8.9f, 3.6f, 1.9f))
            .Put(Doors.WayOut(2, light: isNight ? Material.Night : Material.Gold), "9,12");
        // The chairs at 9,7 and 10,7 belong to Ilse and Nash, whom the scripted half places on
        // those very tiles.
        land.Put("oven", "4,5")
            .Put(Hangings.Hooks(2, "pan ladle herbs"), "7,3.7")
            .Put(Hangings.Window(curtains: Material.Blood, isNight: isNight), "10,4")
            .Put("wall clock", "12,4")
            .Put(Cabinets.Dresser(3, "plates jug|teacup teapot jar"), "13,5")
            .Put(Cabinets.Counter(2, "bowl jug"), "4,9")
            .Put(Seating.Chair(Direction.Down) with { IsFlat = true }, "9,7 10,7")
            .Put(new Table(4, isNight ? "oil-lamp plate plate loaf" : "oil-lamp papers ink -") { Cloth = Material.Bone }, "8,8.3")
            .Put("sack", "4,11").Put("logs", "5,11").Put("slippers", "11,11").Put("easy chair", "15,8").Put("house plant", "15,11");
    }

    protected override void Paint(Landscape land)
    {
        Furnish(land, isNight: true);
        // The gloom is set here and not in Furnish, so whoever borrows the room chooses its light.
        land.Lamps = new() { Gloom = Gloom.Shade };
    }
}
