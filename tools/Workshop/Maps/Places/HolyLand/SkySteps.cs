/*
 * Paints the map of the islets. The static regions are built from top to bottom, so LAND has to
 * stay below the five islets it is joined from. Paint first lays the ground from LAND and PAVED,
 * then puts up the props, and marks the flying circles last. The events on the same tiles are in
 * Play, so a prop that moves may need its sign, door or chest moved as well.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Where the land ends in mid-air. Islets hang over the clouds, and at the end of a long rope hangs the Cloud Store.</summary>
internal sealed partial class SkySteps() : MapPage(MapIds.SKY_STEPS, 44, 30)
{
    /// <summary>
    /// Tiles that one flies from and lands on. PAVED has a patch under each, given by the middle of
    /// the tile: 23,7 has its oval round 23.5,7.5. A circle that moves needs its paving moved too.
    /// </summary>
    private const string CIRCLES = "34,16 23,7 21,23 8,25 10,13";

    /// <summary>
    /// HEADLAND runs on to x 50 although the map is 44 wide, so that its eastern edge, with the
    /// fraying and the rim, falls outside the picture and the land seems to go on.
    /// </summary>
    private static readonly Region
        HEADLAND = Region.Area("50,8! 50,21! 43,20.6 37,20.4 33,19 31.4,16 33,12.6 37,10.6 43,9.6"),
        STORE_ISLET = Region.Area("2,11 4,8 9,7.4 13,9 14,12.4 11,15 5,14.8"),
        ROOF_ISLET = Region.Area("20.4,6 23,3.6 28,3 32,4.6 31.6,7.6 27,9 22,8.8"),
        POST_ISLET = Region.Area("18,23 20,20.6 25,20 28.4,22 27.4,25 22,25.8"),
        FAR_ISLET = Region.Area("4,24.4 6,22 10,21.6 12.6,23.6 11,26.4 6,26.6"),
        LAND = Frayed(HEADLAND | STORE_ISLET | ROOF_ISLET | POST_ISLET | FAR_ISLET),
        PAVED = Region.Stroke(2, "46,17 40,17 35,16.5") | Region.Oval(34.5f, 16.5f, 2.2f, 1.8f) | Region.Stroke(1.4f, "7.5,11 8,13 10.5,13.5")
            | Region.Oval(23.5f, 7.5f, 1.3f, 1) | Region.Oval(21.5f, 23.5f, 1.3f, 1) | Region.Oval(8.5f, 25.4f, 1.3f, 0.9f);

    protected override void Paint(Landscape land)
    {
        // The order matters: the turf goes everywhere, the sky then covers what is not LAND, and
        // Underside comes last because its rock is painted over that sky.
        land.Lay(new Turf(new("gold5", "moss5", "gold4", Tufts.LongGrass) { Flowers = ["sky5", "bone6"] }), Region.Everywhere)
            .Lay(new Track("bone6", Going.Setts), PAVED)
            .Lay(new OpenSky(), Region.Everywhere - LAND)
            .Lay(new Underside(), LAND);

        // The airmail counter
        land.Put(Booth, 37, 13)
            .Put("great letter scales", "35,13")
            .Put("windsock", "33,14")
            .Put("spa lantern", "36,18 42,15")
            .Put("heap of sacks", "39,19")
            .Put("brown parcel", "38,19.4 40,14")
            .Put("bench", "38,14")
            .Put("sign", "41,18")
            .Put(HolyLandThings.Rope(560, 30, 46), "9.4,7.6")
            .Put("floating step", "29,15.6 26.4,14.2 24,15.4 21,13.6 18.4,14.4 15.4,12.6");

        // What came loose with the stairs
        land.Put("cloud store", "5,11")
            .Put("spa lantern", "12,12 4,13")
            .Put("box", "10,11")
            .Put("rain gauge", "6,14")
            .Put("flower pot", "5,12 9,12")
            .Put("weather vane", "21,7")
            .Put(Chalet, 26, 6)
            .Put("spa lantern", "22,5")
            .Put("letterbox", "25,21")
            .Put("brown parcels", "23,21")
            .Put("stray letters", "24,23 19.4,22")
            .Put("windsock", "27,23")
            .Put("spa lantern", "20,21 5,24")
            .Put("golden bush", "11,23 30,7 3,11")
            .Put("golden tree", "43,11 7,22")
            .Put("golden grass", "33,18 38,19 12,10 19,24 27,24 10,25 22,7.4 5,14")
            .Put("bank of cloud", "30,24.6 34,25.6 39,25.4 13,20 -1,19.4 2,29.6 25,29.6 15,4");
        // The circles are marked after the hiding places are shut, so that nothing done there can
        // overwrite their terrain.
        land.ShutHidingPlaces();
        foreach (var (x, y) in Places.All(CIRCLES))
            land.Ways[(int)x, (int)y] = Terrain.FlyingCircle;
    }

    /// <summary>
    /// Shifts the edge by noise: a noise of 0 takes 0.36 off the depth and a noise of 1 adds 0.54,
    /// so the coast wanders by about half a tile. The seed is fixed, and the coast comes out the
    /// same each time.
    /// </summary>
    private static Region Frayed(Region land) => new((x, y) => land.DepthAt(x, y) + (float)(Noise.At(x / 1.3, y / 1.1, 93) - 0.4) * 0.9f);

    private static Thing Booth => new House(5, 93, roof: new TileRoof(Material.Blood, Material.Rose) { Height = 28, Hip = 8 })
        .Window(1.4, dye: "teal>water").Window(3.6, dye: "teal>water").Stand();

    /// <summary>
    /// Stands at 26,6. The signs at 27,6 and 28,6 in Play are the note on its door and have to move
    /// with it.
    /// </summary>
    private static Thing Chalet => new House(4, 39, roof: new TileRoof(Material.Gold, Material.Rust) { Height = 28 }).Door(1.5).Window(3).Chimney(3).Stand();
}
