/*
 * Paints the cave of the wax lake: nothing everywhere, then rock, then wax, then a few things and
 * the lights.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A red lake in the shape of what it is called. A spit of rock leads into it, to whoever keeps it warm.</summary>
internal sealed partial class WaxHeart() : MapPage(MapIds.WAX_HEART, 27, 22)
{
    /// <summary>
    /// The two thin boxes of LAKE reach up to y 1.4, above the cave's edge, and make the falls on
    /// the wall. SPIT is cut out of the lake when it is laid, which leaves rock to walk on from the
    /// entrance to the wurm at 12,11.
    /// </summary>
    private static readonly Region
        CAVE = Region.Area("1.6,9 4,4.6 9,3.6 13.5,4.4 18,3.6 23,4.6 25.4,9 24,15 19,19.4 13.5,20.4 8,19.4 3,15"),
        LAKE = Region.Area("13.5,7.4! 16,5 20.4,5.2 22.4,8.6 20,13 13.5,17.6! 7,13 4.6,8.6 6.6,5.2 11,5")
            | Region.Box(8, 1.4f, 1.8f, 5) | Region.Box(17.2f, 1.4f, 1.8f, 5),
        SPIT = Region.Oval(13.5f, 11.4f, 3.4f, 2) | Region.Box(12, 11, 3, 8);

    protected override void Paint(Landscape land)
    {
        // The extra box of cavern carries the floor down to the exit steps at row 21, x 12 to 14.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Cavern { Stone = Material.Earth }, CAVE | Region.Box(12, 19, 3, 4))
            .Lay(new MoltenWax(), LAKE - SPIT)
            .Put("tallow column", "10,18 16,18 6,16 20,16 3,12 23,12 13,5")
            .Put(new Table(2, "teapot teacup teacup") { Cloth = Material.Bone }.Alone(), "17,17")
            .Put("spilt seal", "13,15 8,17 12.4,19 21,14");
        land.ShutHidingPlaces();
        land.Lamps = new() { Darkest = 4, Flames = [(9, 8, 1.4), (17, 8, 1.4), (13, 13, 1.3), (16, 18, 0.8), (5, 15, 0.7)] };
    }
}
