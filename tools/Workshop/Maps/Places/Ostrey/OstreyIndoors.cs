/*
 * Paints three rooms on one map: the feast hall at the top left, the stores to the right of it and
 * the lumber room below. Paint covers everything with Nothing, lays the rooms and rugs over it,
 * and then furnishes room by room. Furniture is placed by tiles of the whole map, so moving a room
 * means moving its region, its way out and its things together.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The feast hall, the stores, and the lumber room behind them. Everything looks warm, and no stove is lit.</summary>
internal sealed partial class OstreyIndoors() : OstreyPage(80, 57, 35)
{
    private const int HIGH = 46;

    /// <summary>
    /// The hall and the lumber room are two boxes each, which share a row so that no seam shows:
    /// the hall's first box fills rows 4 to 10 and its second 10 to 12. The ways out lie in the row
    /// just below the floor: 13 for the hall, 11 for the stores, 32 for the lumber room.
    /// </summary>
    private static readonly Region
        HALL = Region.Box(4, 4, 19, 7) | Region.Box(7, 10, 13, 3),
        STORES = Region.Box(38, 5, 12, 6),
        LUMBER = Region.Box(19, 25, 14, 6) | Region.Box(22, 30, 8, 2);

    protected override void Paint(Landscape land)
    {
        // Nothing must come first, because the rooms are cut into it; rugs follow the floors they
        // lie on. What hangs on a wall goes above the first row of floor: the hall's floor starts
        // at row 4, so its windows and garlands are on row 3.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(Material.Leather), Wall = WallPapers.Logs(), High = HIGH }, HALL)
            .Lay(new Room { Floor = Floors.Boards(), Wall = WallPapers.Sprigs("sky5", "blood3"), High = HIGH }, STORES)
            .Lay(new Room { Floor = Floors.Strewn(Floors.Boards(Material.Stone), "stone6", 0.3), Wall = WallPapers.Planks(), High = HIGH }, LUMBER)
            .Lay(new Rug { Wool = Material.Blood, Trim = Material.Bone, Weave = Weave.Zigzag }, Region.Box(12.2f, 5.4f, 2.6f, 7.4f))
            .Lay(new Rug { Wool = Material.Water, Trim = Material.Night, Weave = Weave.Braided }, Region.Oval(19.5f, 6.7f, 2.2f, 1.5f))
            .Lay(new Rug { Wool = Material.Teal, Weave = Weave.Stripes }, Region.Box(41.6f, 8.2f, 4.8f, 2.2f))
            .Put(Doors.WayOut(3, light: Material.Sky), "12,13 43,11")
            .Put("way out", "25,32");

        // The hall
        land.Put(Hearths.Fireplace(3, "plates vase jug", isLit: false), "6,4")
            .Put(Hangings.Window(isNight: true, curtains: Material.Blood), "10,3 16,3 21,3")
            .Put(PaperLanterns.Garland(4), "4,3 8,3 15,3 19,3")
            .Put(Hangings.Tapestry(1, Material.Water, "pendant"), "18.5,3")
            .Put(Steps.Ladder(40) with { Plan = ["#"], Foot = (0, 48) }, "13,4")
            .Put(new Table(5, "roast tureen loaf gateau") { Cloth = Material.Bone, Laid = "plate", Seats = Sides.Long, Cushions = Material.Water }, "6,8")
            .Put(new Table(3, "jug tart mug") { Cloth = Material.Bone }, "16,11")
            .Put(Cabinets.Dresser(2, "plates|jug mug"), "4,4")
            .Put("boxes", "11,4")
            .Put("casks", "7,12")
            .Put("young fir", "22,4 22,10 4,10");

        // The stores
        land.Put(Cabinets.Shelf(3, "jar pickles honeypot|linen spools|bottle phial"), "38,5")
            .Put(Cabinets.Counter(4, "abacus - - wedge"), "38,7")
            .Put(Doors.Shut(), "43,4")
            .Put(Hearths.Fireplace(2, "teapot", isLit: false), "45,5")
            .Put(Seating.Bed(Material.Water), "48,6")
            .Put(Hangings.Hooks(1, "ham"), "41.4,3.7")
            .Put("sack", "38,10 39,10")
            .Put("cask", "40,10 49,8")
            .Put(Seating.Chair(Direction.Up), "46,7")
            .Put("sledge", "48,10");

        // The lumber room
        land.Put("stores", "19,25")
            .Put("wardrobe", "23,25")
            .Put(Hangings.Window(isNight: true), "26,24")
            .Put(PaperLanterns.Garland(5), "27,24")
            .Put("heap of sacks", "30,25")
            .Put("stool pile", "19,28")
            .Put("easel", "28,25")
            .Put(Seating.Pew(3), "21,28 28,28")
            .Put(Cabinets.Trunk(2), "19,30")
            .Put("dress dummy", "22,25")
            .Put("cobweb", "19,23")
            .Put("harp", "32,29")
            .Put("boxes", "22,31")
            .Put("snow pole", "25,25 29,31");
        // Comes after the furniture, which decides what is hidden.
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day };
    }
}
