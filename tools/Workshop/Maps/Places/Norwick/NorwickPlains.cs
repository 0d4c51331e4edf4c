/*
 * Paints the ground of the plain and sets the fixed things on it. The regions at the top are
 * shapes in tiles, and Paint lays them one over another from the grass up, then puts the harbour,
 * the village and the sea bed on them. Later layers cover earlier ones, so their order is part of
 * the picture. Signs, doors and the tripwire in the other halves of the class use the same tile
 * numbers and do not follow when something is moved here.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A quay with a lighthouse, and below it the bed of a sea that went to have a look at something. Buoys still mark the channel to the village.
/// </summary>
internal sealed partial class NorwickPlains() : MapPage(MapIds.NORWICK, 52, 34)
{
    /// <summary>
    /// Several shapes run past the map, to -3, 54 or 36, so that no end of them shows at the
    /// border. CHANNEL leaves by the east, north and south exits and QUAY by the west one. STAIRS
    /// covers columns 9 to 11 and rows 21 to 23, on which the tripwire depends. The salt nodes all
    /// lie within SALT.
    /// </summary>
    private static readonly Region
        COAST = Region.Area("-3,-3! 20,-3! 19,4 16.6,9 16.4,15 15,20 13,22! 7,22! 4,23.6 -3,24!"),
        STAIRS = Region.Box(9, 21, 3, 3),
        QUAY = Region.Stroke(2.2f, "-2,21 4,20.4 8,19.4 10.5,20.4") | Region.Box(7, 18.6f, 7, 3.4f) | Region.Stroke(1.5f, "10,19 8.6,14 9.5,8.6"),
        CHANNEL = Region.Stroke(2.4f, "10.5,23 11,27 17,27.6 23,24 27,19.6 35,18.4 44,19.2 54,19") | Region.Stroke(2, "27,19.6 24.6,13 26,6 26,-2")
            | Region.Stroke(2, "24,23.6 27,28 27,36"),
        VILLAGE = Region.Oval(38, 13.4f, 9, 3.6f),
        SALT = Region.Area("35,26 42,23.4 49,24 52,29 48,33 37,32.6");

    protected override void Paint(Landscape land)
    {
        var plain = SeaBedThings.PLAIN;
        // The waves recolour the turf beneath them, so they come straight after it and before
        // everything that should stay free of them. The second set of tide marks lies 1.6 tiles
        // further in than the first. QUAY is cut to COAST because its strokes reach beyond it. The
        // boards run from column 29 to 47, just the width of the three houses. Both rims leave out
        // the roads with a little to spare, which keeps the ways to the exits open.
        land.Lay(new Turf(plain.Sward) { Wild = 0.7 }, Region.Everywhere)
            .Lay(new GrassWaves(), Region.Everywhere)
            .Lay(new Silt(), SALT)
            .Lay(new TideMarks(), SALT)
            .Lay(new TideMarks(), SALT.Grown(-1.6f))
            .Lay(new Track("bone5", Going.Gravel), VILLAGE)
            .Lay(plain.Road, CHANNEL)
            .Lay(new Turf(Country.Coast.Sward with { Plain = "moss3", Light = "moss4", Dark = "leaf3" }) { Wild = 0.8 }, COAST)
            .Lay(Country.Coast.Road, QUAY & COAST)
            .Lay((Country.Coast with { Rock = Material.Stone }).Cliff(26, STAIRS), COAST)
            .Lay(new Track("earth4", Going.Boards), Region.Box(29, 11, 18, 1.6f) | Region.Box(36, 11, 2, 6.4f))
            .Rim(Country.Coast, (land.Edge(2) & COAST.Grown(-0.6f)) - QUAY.Grown(0.4f))
            .Rim(plain, land.Edge(1.5f) - COAST.Grown(1) - CHANNEL.Grown(0.3f));

        // The old harbour
        land.Put("post pillar", "9,7")
            .Put("lighthouse", "12,14")
            .Put("bollard", "7,21 13,21 14,18")
            .Put("lit lamp", "7,16 11,9")
            .Put("sign", "3,19")
            .Put("notice board", "11,17")
            .Put("fish stall", "3,17")
            .Put("bench", "5,13")
            .Put("pine", "4,9 14,6")
            .Put("lilac", "6,6 3,13 12,5");

        // The village stands on legs, because of the tide.
        land.Put(OnLegs(5, 61, new TileRoof(Material.Teal) { Height = 40 }, Material.Water).Door(2, "rust>gold").Window(3.6).Chimney(1).OnStilts(), 29, 10)
            .Put(OnLegs(6, 62, new TileRoof() { Height = 42 }, Material.Rose).Door(2.5, "rust>teal").Window(0.9).Window(4.3).OnStilts(), 35, 10)
            .Put(OnLegs(5, 63, new Thatch { Height = 38 }, Material.Teal).Door(2).Window(3.6).Chimney(4).OnStilts(), 42, 10)
            .Put("casks", "31,15")
            .Put("net", "40,14 44,15")
            .Put("rowing boat", "41,16")
            .Put("barrel", "30,13 46,13")
            .Put("lit lamp", "35,13 39,13")
            .Put("washing", "46,16");

        // The sea bed
        land.Put("lit buoy", "7,26 15,25 20,28 21,21 29,22 28,16 23,8 45,21")
            .Put("great anchor", "19,17")
            .Put(SeaBedThings.Whelk(), "19,11")
            .Put(SeaBedThings.Whale(), "31,24")
            .Put("ship's ribs", "13,31")
            .Put("boat on stilts", "44,28")
            .Put("white boulder", "37,27 39,30 49,28 43,30")
            .Put("anchor", "41,28")
            .Put("dry coral", "3,28 4,30 23,30 24,27 18,21 31,29 32,31 49,22 22,4 47,6 41,21")
            .Put("sea lavender", "6,30 22,14 30,27 49,14 17,23")
            .Put("sign", "27,4 29,30 48,17");
        // Stays last, so that it works on the finished landscape. Put new things in above it.
        land.ShutHidingPlaces();
    }

    /// <summary>
    /// Gives the three village houses their common board walls. It does not raise them: each caller
    /// adds OnStilts itself, after its doors, windows and chimney. The width is in tiles, so a
    /// house of 5 put at column 29 ends at 33.
    /// </summary>
    private static House OnLegs(int wide, int seed, Roof roof, Material paint) => new(wide, seed, roof: roof) { Wall = Walls.Boards(paint, 4) };
}
