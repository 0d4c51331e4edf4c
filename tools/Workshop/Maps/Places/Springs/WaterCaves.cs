/*
 * Builds the look of the caves and says where one can walk. The regions are worked out once, from
 * outlines in tiles, and Paint then works from the ground up: rock, water and ledges, then the
 * things on them, then blocked and opened tiles, and the lamps last. The places where Play sets
 * its ladders, signs and people are matched to these by hand.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A lake under the Springs, ledges high over it, and on the far shore the largest laundry in the land.</summary>
internal sealed partial class WaterCaves() : MapPage(MapIds.WATER_CAVES, 36, 30)
{
    private const int LEDGE_HIGH = 34;

    /// <summary>
    /// Static fields are filled in the order they are written, so HALL has to stand before the
    /// ledges cut from it, and LAKE after everything it takes away. The lake is what is left of the
    /// hall. Shore and ledges are shrunk by 0.15 before they are taken off, so that the water
    /// reaches a little under their edges and leaves no seam.
    /// </summary>
    private static readonly Region
        HALL = Region.Area("2.4,7 5,5.6 9,6.4 14,5.4 19,6 23,5.2 27,5.8 31,5 34,7.6 34.2,12 33,16 28.6,17.6 25.4,18 24.6,21 4,21 2.2,17 2.8,12"),
        SHORE = Region.Area("1.6,16 4.4,18.8 10,19.6 16,18.8 21,19.6 25,18.4 26.4,22.6 24,26.8 17,28 9,27.4 4,25 2.2,21"),
        DEN = Region.Oval(30, 24.4f, 4.4f, 2.6f) | Region.Stroke(2.4f, "24,24.4 28,24.4"),
        WEST = HALL & Region.Area("-1,3! 13,3! 13,9.6! 10,10.2 6,9.6 3,10.4 -1,10!"),
        MIDDLE = HALL & Region.Area("14,3! 23,3! 23,9.6! 20,10.2 17,10 14,10.2!"),
        EAST = HALL & Region.Area("25,3! 36,3! 36,8.8! 31,9.2 28,8.4 25,9!"),
        ISLET = Region.Oval(20.6f, 14.8f, 2.7f, 1.4f),
        LAKE = HALL - (SHORE | WEST | MIDDLE | EAST).Grown(-0.15f) - ISLET;

    protected override void Paint(Landscape land)
    {
        // What is laid later covers what lies below, so the pool comes after the cavern floor and
        // the terraces after both.
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Cavern(), HALL | SHORE | DEN).Lay(new Pool(), LAKE);
        foreach (var ledge in (ReadOnlySpan<Region>)[WEST, MIDDLE, EAST])
            land.Lay(new Terrace { Face = Rock.Face(Material.Stone), High = LEDGE_HIGH, Rim = "stone5", IsAgainstWall = true, Frayed = 1.6f }, ledge);
        // Over the water
        land.Put("ladder up", "5,6")
            .Put("long ladder", "17,11")
            .Put("dripstone", "9,7 21,7 33,8 25,7")
            .Put("mushrooms", "10,7 16,7")
            .Put("small mushrooms", "2.6,9 22,8")
            .Put("chalk arrow", "12,7 12,8")
            .Put("barrel", "7,6")
            .Put("rope", "19,8")
            .Put("hammock", "31,6.6")
            .Put("ladder up", "28,5");
        land.Put("tall crystals", "19,14").Put("small mushrooms", "22.4,15");
        // The laundry
        land.Put("long line of curtains", "4,21.2 14,22.4")
            .Put("line of curtains", "8,25 17,25.6")
            .Put("washtub", "5,23 13,24")
            .Put("soap", "7,23.4")
            .Put("basket", "12,26 23,26")
            .Put("sacks", "22,20.4")
            .Put("barrel", "23,21 16,20")
            .Put("mushrooms", "3,19")
            .Put("dripstone", "25,21 6,26")
            .Put("crate", "10,26.4");
        // The den is joined to the shore by a stroke from x 24 to 28, so the lantern at 26.6,7.6
        // is the ledge's and the one at 28,23 the den's.
        land.Put("tall crystals", "33,25").Put("crate", "27,26").Put("sign", "31,26").Put("lantern", "4,24 12,20.6 23,22 8,8.6 18,8 28,23 26.6,7.6");
        // Whoever stood this far back would seem to walk on the wall.
        for (var x = 6; x < 25; x++)
            land.Ways.Block(x, 5);
        // Nor does one step onto a ladder out of the corner beside it, or lean out through the rock.
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(4, 6), (29, 5), (2, 7), (2, 8)])
            land.Ways.Block(x, y);
        // The shore is dry there.
        land.Ways.Open(20, 19);
        // Light is set apart from the things that seem to give it. Flames go with the lanterns,
        // the blue glows with the mushrooms (26 wide for large ones, 16 or 18 for small) and the
        // violet ones with the tall crystals. Whoever moves a thing has to move its light too.
        land.Lamps = new()
        {
            Flames = [(4, 24, 0.85), (12, 20.6, 1.05), (23, 22, 1), (8, 8.6, 0.9), (18, 8, 0.8), (28, 23, 0.85), (27, 7.6, 0.75)],
            Glows =
            [
                (10.4, 7, 26, Material.Sky), (16.4, 7, 26, Material.Sky), (3, 9, 16, Material.Sky), (22.4, 8, 16, Material.Sky),
                (22.8, 15, 18, Material.Sky), (3.4, 19, 26, Material.Sky), (19.2, 14, 30, Material.Violet), (33, 25, 28, Material.Violet),
            ],
            Shafts = [(21.4, 15)],
        };
        // Comes after the last thing is put down and the last tile blocked or opened, so that it
        // works on the finished map.
        land.ShutHidingPlaces();
    }
}
