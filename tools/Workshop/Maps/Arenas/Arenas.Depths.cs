/*
 * Paints the backdrops of fights below the ground. Each method makes a new Stage with a seed of
 * its own and builds it from back to front in one chain: wall, floor, then the things that stand
 * or hang before them. The order of the calls is the order of the layers, for what comes later
 * covers what is there. None of these places takes an hour, so each looks the same whenever one
 * comes.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// Below the ground.
internal static partial class Arenas
{
    /// <summary>
    /// Six inks to a tone, with numbers that do not fall from left to right. CAVE_FLOOR and MASONRY
    /// hold the same six but can be changed apart. ROCK and CAVE_FLOOR also serve the caves and
    /// drains among the other arenas.
    /// </summary>
    private static readonly Tone
        ROCK = "night0 night1 stone1 stone2 stone3 stone4", CAVE_FLOOR = "night0 night1 stone1 stone2 bone3 bone4",
        MASONRY = "night0 night1 stone1 stone2 bone3 bone4",
        SHELF = "night0 earth0 earth1 earth2 earth3 earth4";

    /// <summary>
    /// The light lies to the right of the middle: both pools, the glow and the lantern share x 226
    /// and have to be moved together. The glow comes before the lantern, which so stands in front
    /// of its own light.
    /// </summary>
    private static Stage Cellar() => new Stage(11, 100) { Dusk = 1.2 }.Pool(226, 150, 230, 94, 2.8).Pool(226, 70, 170, 76, 2)
        .Wall(new(MASONRY, 24, 12) { Mixed = 1.3 }).Moulding(SHELF, 12, 9)
        .Pave(new(CAVE_FLOOR, 52, 46) { Loose = 0.3, Seam = 1.4, Mixed = 1.1 }).Shelves(SHELF, 20, 34, 104, 62, 3, shelf => shelf.Parcel())
        .Shelves(SHELF, 300, 34, 116, 62, 3, shelf => shelf.Parcel())
        .Put(Sets.Parcel, "150,108 280,112 264,106", 12).Put(Sets.Barrel, "28,128 404,130", 9).Put(Sets.Parcel, "398,176 52,182 30,190", 12).Glow(226, 108, 96)
        .Put(Sets.Lantern, "226,112", 6);

    /// <summary>
    /// Each sky-blue glow is laid before its crystals: the one at x 358 between those at 340 and
    /// 378, the one at 20 behind the large one in front. The dripstones have rows at or near 0, so
    /// that they hang from the upper edge.
    /// </summary>
    private static Stage Cave() => new Stage(13, 98) { Dusk = 1.1 }.Pool(216, 150, 230, 94, 2.8).Pool(216, 50, 120, 70, 1.4)
        .Wall(new(ROCK, 30, 38) { Loose = 1, Seam = 1.2, Mixed = 1.4, Raised = 1.3 })
        .Pave(new(CAVE_FLOOR, 70, 60) { Loose = 1, Seam = 0.9, Mixed = 0.9, Raised = 0.6 }).Puddle("night0 water0 water1 teal2 teal3 sky5", 110, 112, 60, 7)
        .Put(Sets.Rock, "404,190 66,130", 11).Pebbles(CAVE_FLOOR, 40)
        .Put(Sets.Dripstone, "40,0 84,-8 150,-16 290,-14 352,-4 398,4", 0).Glow(Material.Sky, 358, 104, 70).Glow(Material.Sky, 20, 184, 50)
        .Put(Sets.Crystal, "340,112 378,118", 10)
        .Put(Sets.Crystal, "20,190", 10, 1.2f).Fireflies("120,70 300,64 332,84 60,90", "sky6");

    /// <summary>The true town lies in the ice.</summary>
    public static Stage Ice() => new Stage(30, 98) { Dusk = 1.2 }.Pool(216, 150, 230, 94, 2.9).Pool(216, 50, 160, 80, 2.2)
        .House(60, 70, 34, "water1 water2 water2 water3 water3 sky4", "water0 water1 water1 water2 water2 water3", isLit: false, hasSnow: false).Frost()
        .Pave(new(FROZEN, 80, 60) { Loose = 1, Seam = 0.8, Mixed = 0.8, Raised = 0.6, Rough = 0.6 })
        .Put(Sets.Icicle, "30,0 70,-10 120,-18 300,-16 344,-6 392,2 414,-8", 0)
        .Put(Sets.Crystal, "36,118 60,112 372,114 402,122", 10).Put(Sets.Crystal, "18,196 416,200", 10, 1.5f).Put(Sets.Lantern, "222,112", 6);

    /// <summary>Warm sealing wax, falling since the first letter.</summary>
    public static Stage Wax() => new Stage(33, 98) { Dusk = 1.1 }.Pool(216, 150, 230, 94, 2.9).Pool(216, 40, 200, 80, 2.2)
        .Wall(new("night0 blood0 blood1 rust1 rust2 rust3", 30, 40) { Loose = 1, Seam = 1.2, Mixed = 1.3, Raised = 1.3 }).WaxFall(70, 46).WaxFall(330, 58)
        .WaxFall(214, 22)
        .Pave(new("night0 blood0 rust1 rust2 rust3 rust4", 70, 60) { Loose = 1, Seam = 1, Mixed = 0.9, Raised = 0.6 }).Puddle(HOT_WAX, 92, 110, 76, 8)
        .Puddle(HOT_WAX, 358, 106, 80, 6).Put(Sets.Seal, "30,130 150,108 266,108 404,134", 9).Put(Sets.Seal, "20,196 412,198", 10, 1.5f)
        .Fireflies("120,84 180,70 286,80 260,50", "gold6");

    private static readonly Tone FROZEN = "water0 water1 water2 water3 sky4 sky5", HOT_WAX = "blood0 blood2 rust3 rust4 gold5 gold6";
}
