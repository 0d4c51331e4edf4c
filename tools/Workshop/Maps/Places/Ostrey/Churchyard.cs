/*
 * Paints the churchyard's ground and sets its things on it: snow round a swept middle, paved
 * paths, the chapel and the rows of graves. Paint works from the bottom up, so later layers cover
 * earlier ones, and the things follow.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Two hundred small stones in the only ground of the valley that has no snow on it.</summary>
internal sealed partial class Churchyard() : OstreyPage(MapIds.CHURCHYARD, 29, 25)
{
    /// <summary>
    /// Row 14 is left out, as the path across the yard runs at 14.4.
    /// </summary>
    private static readonly int[] ROWS = [8, 10, 12, 16, 18, 20];

    private static readonly Region
        SWEPT = Region.Box(3.8f, 7.8f, 21.4f, 13.2f).Grown(0.3f) | Region.Oval(21.5f, 6.6f, 3.6f, 1.6f),
        PATHS = Region.Stroke(2, "-1,14.4 6,14.4 14.5,14.4 24,14.4") | Region.Stroke(2.4f, "14.5,7 14.5,14 14.5,26");

    protected override void Paint(Landscape land)
    {
        land.Lay(new Swept(), Region.Everywhere)
            .Lay(new Snow(), Region.Everywhere - SWEPT)
            .Lay(new Track("stone5", Going.Setts), PATHS - Region.Box(0, 22, 29, 5))
            .Rim(Snow.COUNTRY, (land.Edge(2) | Region.Box(-2, -2, 33, 6.4f)) - PATHS.Grown(0.3f) - Region.Box(10, 3, 9, 5) | Region.Box(12, 23.4f, 5, 3))
            .Put(Chapel, 11, 6);
        // The right half asks with row + 40, so that it differs from the left: row 8 passes 8 and
        // 48.
        foreach (var row in ROWS)
            land.Put(OstreyThings.Graves(8, row), 5, row).Put(OstreyThings.Graves(8, row + 40), 16, row);

        // The last eight, and one more
        land.Put(OstreyThings.Graves(4, 1), 19, 6)
            .Put("new stone", "24,6")
            .Put("worn brooms", "10,6 9,6")
            .Put("lamp post", "12,15 16,15 13,8 15,8")
            .Put("drift", "3,9 3,11 3,18 3,20 6,22 10,22 19,22 23,22 26,19 26,10")
            .Put("bench", "25,14");
        // Comes last, when all the things are in place.
        land.ShutHidingPlaces();
    }

    private static Thing Chapel => new House(7, 9, roof: new SnowRoof(Material.Night) { Height = 54, Hip = 14 }) { Wall = Walls.Stones(), IsTimbered = false }
        .Wing(3, 49, Openings.Door, attic: Openings.Attic, dye: "rust>water").Window(0.6, flowers: false).Window(5.4, flowers: false).Stand();
}
