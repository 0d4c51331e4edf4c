/*
 * Paints the town: ground first, then houses, the square and the streets. The regions say where
 * slope, square and streets lie, in tiles, and Paint combines them so that road, rim and cliff
 * keep out of each other's way. The events in Play and TheWatch use the same tiles as the things
 * put here, so the two must be changed together. MoreLights adds the glow of the tree, measured
 * from TREE_X and TREE_Y.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Maps.OstreyThings;

namespace Quillmere.Workshop.Maps;

/// <summary>A town under a slope, ready for a feast: tables out, lanterns hung, and a tree of them in the middle of the square.</summary>
internal sealed partial class Ostrey() : OstreyPage(MapIds.OSTREY, 60, 30)
{
    /// <summary>
    /// The scenes measure from here as well: the watchman stands one tile below, at 31,18, and
    /// SQUARE_Y is three below.
    /// </summary>
    private const int TREE_X = 31, TREE_Y = 17;

    private const string LANTERNLIGHT = "Ostrey Lanternlight";

    /// <summary>
    /// Whole numbers are tile edges and halves are middles, so the street from 23.5,12 starts at
    /// the middle of the hall door in column 23. Slope and streets run past the 60 by 30 map, to 63
    /// and 31 for example, so that they don't stop short at its edge.
    /// </summary>
    private static readonly Region
        SLOPE = Region.Area("-3,-3! 63,-3! 63,4! 54,3 46,2.4 40,3.6 33,2.6 26,1.6 17,2.2 9,3 -3,4.4!"),
        SQUARE = Region.Oval(31.5f, 18.6f, 10.6f, 5),
        STREETS = Region.Stroke(2.2f, "15,31 15,25 17,21 22,19") | Region.Stroke(2.2f, "40,18.4 47,17.6 54,18 61,18")
            | Region.Stroke(2, "5.5,13 7,15.4 13,15.6 18,16.4 23,17") | Region.Stroke(1.4f, "13.5,12 13.5,15") | Region.Stroke(2.4f, "23.5,12 24,16")
            | Region.Stroke(1.6f, "38.5,12 38,16") | Region.Stroke(1.4f, "45.5,13 45.5,17") | Region.Oval(52.5f, 21, 2, 1.6f);

    /// <summary>The tree lights the snow of the whole square. It lies under people's feet, or it would bleach them.</summary>
    public override IEnumerable<(string Name, Canvas Picture)> MoreLights(Evening evening) =>
        [(LANTERNLIGHT, evening.Square(TREE_X * Landscape.TILE + 8, (TREE_Y + 2) * Landscape.TILE + 6, 10 * Landscape.TILE))];

    protected override void Paint(Landscape land)
    {
        // Snow covers everything first and the rest goes on top. The road is cut away where snow
        // has blown over it and in an oval around the foot of the tree. The rim leaves out the
        // streets, widened by half a tile, or it would close the ways out of town.
        land.Lay(new Snow(), Region.Everywhere)
            .Lay(Snow.COUNTRY.Road, (STREETS | SQUARE) - Snow.Blown.Grown(-0.25f) - Region.Oval(31.5f, 19.8f, 6.4f, 2.9f))
            .Lay(new Ice(), Region.Oval(32, 25.7f, 4.6f, 1.5f))
            .Lay(Snow.COUNTRY.Cliff(44, isWild: true), SLOPE)
            .Rim(Snow.COUNTRY, (land.Edge(1.8f) | Region.Box(-2, 5, 64, 3.4f)) - STREETS.Grown(0.5f) - SLOPE.Grown(3.4f));
        Houses(land);

        // The square
        land.Put(PaperLanterns.Tree(), TREE_X - 5, TREE_Y)
            .Put(Board("tureen bowl loaf bowl buns mug"), "21,21")
            .Put(Board("gateau plates tart mug jug"), "38,21")
            .Put("snowy well", "19,18")
            .Put("snowy barrel", "26,13 27,13 42,13")
            .Put("snowy notice board", "34,13")
            .Put("snowy letterbox", "40,13");

        // The streets
        land.Put(PaperLanterns.Line(6), "12,26 8,17 40,17 54,16 20,24 37,24")
            .Put(PaperLanterns.Line(7), "15,15 47,16")
            .Put("drift", "1,14 9,19 18,25 21,26 41,25 50,21 32,10 30,9 49,9")
            .Put("post pillar", "52,20")
            .Put("snowy sign", "17,27 57,19")
            .Put("snowy logs", "8,13 49,13")
            .Put("snowy crate", "11,13")
            .Put("snowman", "11,21 26,25")
            .Put("sledge", "12,22 37,26")
            .Put("snowy pine", "3,19 35,10 56,25 20,28")
            .Put("young fir", "9,23 49,23 50,25 57,14 41,11");
        // Stays last, after everything that could hide a tile has been put.
        land.ShutHidingPlaces();
    }

    private static Thing Board(string dishes) => new Table(4, dishes) { Cloth = Material.Blood }.Alone();

    /// <summary>
    /// A door stands at the house's column plus its offset, and Play relies on the sum: 10 + 3 is
    /// the door to the stores at 13, 18 + 5 the feast hall at 23. Shifting a house or its door
    /// breaks the Door or Sign there.
    /// </summary>
    private static void Houses(Landscape land) => land
        .Put(Chalet(6, 1, Material.Water).Door(3).Window(1, flowers: false).Window(4.6, flowers: false).Chimney(4).Stand(), 2, 12)
        .Put(Chalet(7, 2, Material.Leaf, Material.Leather, storeys: 2).Door(3, "rust>gold").Put(Signs.Moon, 4, 18).Chimney(1)
            .Window(1, flowers: false).Window(5.4, flowers: false).Window(1, 42, flowers: false).Window(3, 42, flowers: false).Window(5.4, 42, flowers: false)
            .Stand(), 10, 12)
        .Put(new House(11, 3, roof: new SnowRoof(Material.Blood) { Height = 62, Hip = 12 }) { Wall = Walls.Boards(Material.Rust, 3) }
            .Wing(5, 57, Openings.Door, attic: Openings.Attic).Window(0.7, dye: "teal>gold").Window(2.2, dye: "teal>gold")
            .Window(7.8, dye: "teal>gold").Window(9.3, dye: "teal>gold").Chimney(9).Stand(), 18, 12)
        .Put("belfry", "37,12")
        .Put(Chalet(6, 4, Material.Water, Material.Gold).Wing(2, 45, Openings.Door, attic: Openings.Attic).Window(4.5, flowers: false).Stand(), 43, 12)
        .Put(Chalet(5, 5, Material.Rust).Door(1, "rust>leaf").Window(3, flowers: false).Chimney(3).Stand(), 51, 12)
        .Put(Chalet(6, 6, Material.Violet, Material.Leather).Door(4).Window(1.6, flowers: false).Chimney(1).Stand(), 3, 26)
        .Put(Chalet(5, 8, Material.Gold, Material.Rust).Door(1, "rust>water").Window(3, flowers: false).Chimney(2).Stand(), 43, 25);
}
