/*
 * Paints the low shore, with old land above and dried mud below. The static regions give the
 * shapes, and Paint combines them by union, intersection and difference, so that one road can
 * change its surface where the land ends. Layers come first, each over the ones before, then the
 * things standing on them, with the lamps at the very end.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The mere ended here once. Now it is an hour's walk to the water, and reeds like quills write nothing in the air.</summary>
internal sealed partial class LowShore() : MapPage(MapIds.LOW_SHORE, 36, 26)
{
    /// <summary>
    /// LAND and ROAD run past the edges of the 36 by 26 map, so their ends don't show. The road
    /// leaves at the bottom near column 28 and at the top near column 12, where Play has its exits.
    /// SLIPWAY, columns 22 to 24 and rows 14 to 19, covers the place where the road crosses the
    /// lower edge of the land; if either shape moves, it has to follow.
    /// </summary>
    private static readonly Region
        LAND = Region.Area("-2,-2! 31.6,-2! 31.8,4 29.6,10 27.4,14.4 25.4,17! 21.6,17! 19.6,18.2 16,19.2 10,17 4,18.2 -2,16.6!"),
        ROAD = Region.Stroke(2.2f, "29,28 28,22 23.8,19.4 23.4,15.6 17,11.6 13,6 12,-2"),
        PUDDLES = Region.Oval(9, 23.2f, 3.2f, 1.2f) | Region.Oval(32.6f, 19.6f, 2.4f, 1.2f),

        // Here the road goes down into the mud.
        SLIPWAY = Region.Box(22, 14, 3, 6);

    protected override void Paint(Landscape land)
    {
        // Mud lies everywhere, with tide marks reaching 2.2 and 4.6 tiles out from the land.
        // Subtracting LAND.Grown(-2.3f) from LAND leaves a strip along the shore for the long
        // grass. ROAD & LAND is an earth track; what is left of the road beyond LAND, joined with
        // TO_THE_MERE, is boards over the mud. The terrace then gives the land its bank, with
        // SLIPWAY as the way down, and the rim leaves the road free.
        land.Lay(new Silt { Cracked = 0.75 }, Region.Everywhere)
            .Lay(new TideMarks(), LAND.Grown(2.2f))
            .Lay(new TideMarks(), LAND.Grown(4.6f))
            .Lay(new Turf(new("bone3", "bone3", "moss3", Tufts.Stones)), PUDDLES.Grown(0.7f))
            .Lay(new Water { IsShallow = true }, PUDDLES)
            .Lay(new Turf(Country.Lakeside.Sward) { Wild = 0.7 }, LAND)
            .Lay(new Turf(Country.Downs.Sward with { Tufts = Tufts.LongGrass }) { Wild = 0.9 }, LAND - LAND.Grown(-2.3f))
            .Lay(new Track("earth5"), ROAD & LAND)
            .Lay(new Track("earth4", Going.Boards), (ROAD.Grown(-0.2f) | TO_THE_MERE) - LAND)
            .Lay(new Terrace { Face = Faces.Bank, High = 13, Rim = "moss5", Ramps = SLIPWAY, Stairs = Material.Earth, IsOvergrown = true }, LAND)
            .Lay(new Planks { Shore = LAND }, Region.Box(2, 16, 2, 7))
            .Rim(Country.Lakeside, (land.Edge(1.6f) & LAND.Grown(-1.6f)) - ROAD.Grown(0.6f));

        // What the water left
        land.Put("great quills", "0,20 0.6,22 5,20.2 12,19.6 13.4,20.2 20,24.8 21.4,25.2 27,18 28.6,16.6 34,8 35,10 33.6,2 34.6,23 35,25 5,25.2 0,25")
            .Put("paw prints", "26.2,22 24.2,21.4 22.2,21.2 20.2,21 18.4,21.2")
            .Put("rowing boat", "13,24")
            .Put("net", "16,23.6")
            .Put("buoy", "24,24 33,12")
            .Put("anchor", "31,24")
            .Put("depth post", "17,25 35,17");

        // Ankle-high: one walks through them.
        foreach (var (tuft, places) in new[] { ("quills", "4.6,22 11,24.6 21,20.4 31,13 32,8 19,24"), ("reeds", "6,24 12.6,23 30,19 34,18 23,24") })
            foreach (var (x, y) in places.Split(' ').Select(Places.Parse))
                land.Put(Stock.Find(tuft) with { Plan = ["."] }, x, y);

        // The old shore
        land.Put("milestone", "14,3")
            .Put("sign", "17,9 20,15.6")
            .Put("bench", "17,16.4")
            .Put("bollard", "1,16 4,16.6")
            .Put("rope", "5,16")
            .Put("linden", "7,11 24,9")
            .Put("poplar", "8,4 17,3 19,5")
            .Put("green tree", "3,6 27,4 22,4")
            .Put("bush", "11,13 17,7 28,9")
            .Put("rose bush", "14,15 26,11")
            .Put("tall grass", "9,15 12,16 15,17 25,13 29,6 20,8 11,8");
        land.ShutHidingPlaces();

        // Lamps for whoever walked back over the mud after work. That was the reason given.
        land.Put("lamp post", "21,14 16,8 11,3")
            .Put("depth post", "26,23 27,19");
    }
}
