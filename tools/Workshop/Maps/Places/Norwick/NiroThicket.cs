/*
 * Draws the thicket, ground first and layer upon layer, then the things that stand on it. The
 * layers and the trees share one set of regions: trees fill what GLADES, HILL and STAIRS leave
 * over, so a path or pond that moves needs its glade moved too. Paint calls Vane() anew for each
 * point in VANES.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A sweet jungle round the last pond of a whole sea. From it a path winds through three glades to a hill.</summary>
internal sealed partial class NiroThicket() : MapPage(MapIds.NIRO_THICKET, 32, 30)
{
    /// <summary>
    /// PATH begins at row -2, above the map, so that it runs off the top edge near column 15; the
    /// narrow box in GLADES at 14,-1 keeps trees out of that gap.
    /// </summary>
    private static readonly Region
        POND = Region.Oval(18, 10.4f, 5.6f, 3.2f) | Region.Oval(22, 12, 3.4f, 2.2f),
        PATH = Region.Stroke(1.9f, "15,-2 14.6,3 10,6 7,11 6,16 6,22 9,25 20,25 25.5,25.4"),
        HILL = Region.Area("22,18.4 26,17 30,18.4 30.4,21.4 28,23! 23.4,23! 21.6,21.4"),
        STAIRS = Region.Box(25, 22, 2, 3),
        GLADES = Region.Oval(16, 9.6f, 12.6f, 6.2f) | Region.Box(14, -1, 2, 6) | Region.Box(5, 11, 2, 11) | Region.Oval(6, 23.6f, 3.6f, 3.2f)
            | Region.Box(6, 24, 18, 2) | Region.Oval(15.5f, 24.2f, 2.8f, 3) | Region.Oval(26, 25.2f, 4.4f, 2.4f) | Region.Box(22, 22, 8, 3) | HILL;

    protected override void Paint(Landscape land)
    {
        var jungle = Country.Jungle with { Sward = new("leaf3", "leaf4", "leaf2", Tufts.Clover) { Flowers = ["violet5", "rose5"] } };
        // Order counts here: gravel goes on the pond grown by 0.8, and the pool then covers all
        // but that rim, which is left as a shore.
        land.Lay(new Turf(jungle.Sward) { Wild = 0.9 }, Region.Everywhere)
            .Lay(new Track("earth4"), PATH)
            .Lay(new Track("bone5", Going.Gravel), POND.Grown(0.8f))
            .Lay(new Pool { Lip = Material.Moss, Water = Material.Teal, Shade = 4 }, POND)
            .Lay(new Turf(Country.Downs.Sward) { Wild = 0.8 }, HILL)
            .Lay(jungle.Cliff(20, STAIRS), HILL)
            .Rim(["palm", "green tree", "hanging tree"], ["fern", "bush", "bush", "lilac"], Region.Everywhere - GLADES - HILL.Grown(0.6f) - STAIRS);

        land.Put("giant lily", "11,10 26,9 12,14 21,5 9,4")
            .Put("palm", "24,6 4,9")
            .Put("lily", "15,9 17,12 20,9 23,12")
            .Put("reeds", "13,12 25,13 23,9")
            .Put("lit buoy", "19,10")
            .Put("rowing boat", "17,14")
            .Put("sign", "13,4")
            .Put("fern", "8,8 20,15 26,11")
            .Put("mushrooms", "4,25 17,22")
            .Put("bench", "27,19")
            .Put("cherry tree", "24,18")
            .Put("lit lamp", "26,19")
            .Put("rose bush", "23,20 29,19")
            .Put("tall grass", "24,21 28,22");
        foreach (var (x, y) in VANES)
            land.Put(Vane(), x, y);
        land.ShutHidingPlaces();
    }

    /// <summary>The Weather Office put these up, and forgot them.</summary>
    private static Thing Vane()
    {
        // The box takes x 5 to 16 and y 22 to 32, and the lamp at 11,26 lies inside it; if one
        // moves, the other must follow.
        var vane = new Canvas(24, 42).Rect(10, 8, 2, 30, "stone5").Rect(5, 22, 12, 11, "bone6").Row(5, 25, 12, "bone3").Row(5, 28, 12, "bone3")
            .Row(5, 31, 12, "bone3").Area("3,22! 11,17! 19,22!", "water4").Row(3, 8, 15, "gold5").Area("17,5! 22,8! 17,12!", "gold5")
            .Area("1,4! 7,8! 1,12!", "gold4").Rect(7, 36, 8, 3, "stone4");
        return Thing.Standing(vane.Outline().ShadeOval(13, 39, 8, 2)) with { Lamps = [(11, 26, 30)] };
    }
}
