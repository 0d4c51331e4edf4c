/*
 * Paints the gully as six rocks in a gorge with bridges between them. Paint lays the gorge, then
 * the rocks from the back of the map to the front, then the track, and puts bridges and
 * furnishings on top. The order carries the depth: each layer covers what was laid before it.
 * ROCKS and WAY are in tiles and have to agree with each other, with the bridges and with the
 * places used in Play.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Rope bridges from rock to rock, wind, and a hen farm for people who like a challenge.</summary>
internal sealed partial class DiansGully() : MapPage(MapIds.GULLY, 34, 48)
{
    /// <summary>From the farthest to the nearest.</summary>
    private static readonly Region[] ROCKS =
    [
        Region.Area("2,-2! 16,-2! 15.4,2 12.6,4.2 9,4.6 5,4.4 2.6,2.4"),
        Region.Area("19,9 21,5.6 25,3.6 31,4 33.4,8 32.6,13 28,15.2 24,15 20,15.4 18.6,12.6"),
        Region.Area("2,12 4.6,9.8 9,9.6 13,9.8 14.8,12 13.6,15.4 10,17 6,16.4 3,15"),
        Region.Area("18.4,25 19.6,21.8 23,21 29,20.4 33,22.6 33.4,28 31,32.4 25,33.2 20,32 18.2,29"),
        Region.Area("1,27 3,24.2 7,23.4 11.6,24.6 13.6,27 13.2,30.4 11,32.6 7,32.4 2.6,31.4"),
        Region.Area("4,41 6.4,38.4 10,38 15,38.8 20,38.2 25,39.4 26.6,43 24,46.4 21,50! 8,50! 5.6,45.4"),
    ];

    /// <summary>
    /// The track in pieces, broken where a bridge takes over: one stroke ends at 10,39 and the next
    /// begins at 10,31.6. The first and the last run past the map, to rows 50 and -2, so that the
    /// track meets the border at full width.
    /// </summary>
    private static readonly Region
        WAY = Region.Stroke(2, "15,50 15,45 12,42.6 10,41 10,39") | Region.Stroke(2, "10,31.6 9.4,29 12.4,28")
            | Region.Stroke(2, "19.4,28 22,27 22,22.4") | Region.Stroke(2, "22,14.4 22,12.6 19.8,12") | Region.Stroke(1.6f, "22,12.4 26,11.4 27.5,8.6")
            | Region.Stroke(2, "13.6,12 10,12.6 9,10.6") | Region.Stroke(2, "9,3.6 9,-2");

    protected override void Paint(Landscape land)
    {
        // Has to come before the rocks, whose faces fade into whatever ink they find at their
        // foot.
        land.Lay(new Gorge(), Region.Everywhere);
        // ROCKS starts with the northern rock and ends with the southern one, so the turf of a
        // nearer rock covers the face of the one behind. Put a new rock in by its place on the map
        // and not at the end. The sward is a changed copy; Country.Highland keeps its own colours.
        foreach (var rock in ROCKS)
            land.Lay(new Crag(Country.Highland.Sward with { Plain = "moss4", Dark = "moss3" }, Material.Leather, Material.Earth), rock);
        // The track goes over the turf, so it follows the rocks. RopeAlong counts up the map from
        // its tile, so nine from 9,39 ends at row 31; RopeAcross counts to the right, so eight
        // from 12,28 ends at column 19. Both ends must rest on a rock: here the rocks stop near
        // row 32.6 and column 13.6 and start again near 38 and 18.2.
        land.Lay(new Track("bone4", Going.Gravel), WAY | Region.Oval(27, 28, 4.4f, 2.6f))
            .Put(Bridges.RopeAlong(9), "9,39 21,22").Put(Bridges.RopeAlong(8), "8,10")
            .Put(Bridges.RopeAcross(8), "12,28").Put(Bridges.RopeAcross(7), "13,12")
            .Put("pennants", "8,39 11,39 12,26 20,23 23,14 13,10 7,3 13,3").Put("lamp post", "13,44 8,30 23,23 20,10 11,14 11,1")
            .Put("great feather", "12,41 17,44 6,28 24,30 28,29 24,12 7,13");
        // Whoever is afraid of bridges lives on the first rock
        land.Put("tent", "20,41").Put("pot on a fire", "19,43").Put("log seat", "21,44").Put("sign", "13,40").Put("great nest", "6,41.4")
            .Put("pine", "24,42").Put("bush", "8,45 10,47 18,47 22,46 17,39").Put("boulder", "7,43").Put("tall grass", "15,40 12,46 23,44")
            .Put("letterbox", "19,41").Put("cabbage bed", "18,45").Put("hive", "25,43");
        // The hawks' rock
        land.Put("pine", "3,26 5,25").Put("red boulder", "8,25").Put("bush", "2,29 10,25").Put("tall grass", "6,31 4,28 11,30").Put("stump", "6,27");
        // The farm
        land.Put("hen mill", "25,24").Put(GullyThings.FlatRoofed(4, Material.Rust), 28, 25)
            .Put("great eggs", "29,28").Put("well", "26,31").Put("heap of sacks", "23,25").Put("basket", "28,31").Put("scarecrow", "31,29")
            .Fence(Fences.Rail, "20,30 20,31 24,31").Put("tall grass", "19,25 32,27");
        // The way into the garden
        land.Put("gully cave", "24,8").Put("sign", "25,10").Put("great nest", "25,14.4").Put("pine", "32,9 22,7").Put("rose bush", "29,9")
            .Put("tall grass", "30,12 21,9").Put(Statues.Of(People.Townsfolk.PasserBy(3), People.Facing.Left), "30,10");
        // The last two
        land.Put("pine", "4,12").Put("bush", "6,10 12,15").Put("tall grass", "7,15 11,10").Put("boulder", "5,15")
            .Put("great nest", "5,3.4").Put("sign", "12,2").Put("pine", "14,1 4,1").Put("bush", "6,0 7,0 10,0 12,0");
        // Called when everything has been put down. Add new things above this line.
        land.ShutHidingPlaces();
    }
}
