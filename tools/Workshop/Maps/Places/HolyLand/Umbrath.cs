/*
 * Paints a hill page 44 tiles wide and 40 high and sets out the things on it. The static regions
 * hold the shapes of hills, crags, road and water in tile coordinates, and Paint alone reads them.
 * It lays grounds from the widest to the narrowest, since a later ground covers an earlier one,
 * then grows plants, then puts single things at given tiles. The things are asked for by name, so
 * each string must match a name in the stock, such as those UmbrathThings lists.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Three bare hills, one on the other. On the top one, stones with ears stand round a crack, and it thunders out of that.</summary>
internal sealed partial class Umbrath() : MapPage(MapIds.UMBRATH, 44, 40)
{
    /// <summary>
    /// A copy of the highland country with its own sward and road. The cliffs are still Highland's,
    /// so a change there shows here too.
    /// </summary>
    private static readonly Country HILLS = Country.Highland with
    {
        Sward = new("moss4", "moss5", "moss3", Tufts.Stones) { Flowers = ["violet5", "bone6"] },
        Road = new Track("bone5", Going.Gravel),
    };

    /// <summary>
    /// Hills and crags run past the page, from -3 to 47, so that their outer edges fall out of
    /// sight. Several shapes depend on one another: ROAD climbs at x 34 and x 10, just where the
    /// two STAIRS boxes cross the lower edges of FIRST_HILL and SECOND_HILL, and goes out at x 22
    /// through the gap left in CRAGS between 20.4 and 23.6. Move one and the others must follow.
    /// </summary>
    private static readonly Region
        FIRST_HILL = Region.Area("-3,-3! 47,-3! 47,27! 40,28.6 34,29.4 27,27.4 20,28.4 13,27 6,28.6 -3,26!"),
        SECOND_HILL = Region.Area("-3,-3! 47,-3! 47,15! 39,17 31,16 24,18 17,17.4 10,18.4 5,17.4 -3,18!"),
        CRAGS = Region.Area("-3,-3! 20.4,-3! 20.4,3! 16,4.4 11,3.6 6,5.6 2.6,9 -3,10!") | Region.Area("23.6,-3! 47,-3! 47,9! 41,7.4 36,4.4 29,4.4 23.6,3!"),
        STAIRS = Region.Box(33, 27, 2, 5) | Region.Box(9, 16, 2, 5),
        ROAD = Region.Stroke(2, "21,42 21,37 24,34.6 31,34.4 34,32 34,26 31,23.6 24,23 16,23.6 11,22.6 10,20 10,15 13,13.6 18,13.4 22,11 22,-2"),
        YARD = Region.Oval(11, 35, 4.6f, 1.5f) | Region.Stroke(1.3f, "12,35 17,36 21,37"),
        RING = Region.Oval(22, 10.6f, 7.6f, 4.2f),
        CRACK = Region.Area("24,9.6! 27,8.4 31,9! 35,8 40,10.4! 35,10.6 32,12.4! 28,11"),
        TARN = Region.Oval(23, 25.4f, 4.4f, 1.3f) | Region.Oval(5.4f, 23.6f, 3, 1.8f),
        CRATER = Region.Oval(39, 22.6f, 3.4f, 2.4f),
        HEATH = Region.Oval(31, 37, 5, 1.6f) | Region.Oval(17, 31.6f, 6, 1.2f) | Region.Oval(27, 20.6f, 7, 1.1f) | Region.Oval(6, 13, 3, 3)
            | Region.Oval(35, 14, 5, 1.3f) | Region.Oval(14, 25.6f, 3, 0.9f) | Region.Oval(39, 34, 2.4f, 2);

    /// <summary>
    /// CRACK and CRATER are first laid grown, as gravel, so that a margin of it is left round them
    /// when the narrower ground goes on top. Heather is kept 0.6 off the road, and the box cut out
    /// of the crags keeps their planting away from the pass.
    /// </summary>
    protected override void Paint(Landscape land)
    {
        // Greenest at the foot, and barer with every flight of steps.
        land.Lay(new Turf(new("leaf4", "moss4", "leaf3", Tufts.Clover) { Flowers = ["bone6", "gold5"] }), Region.Everywhere)
            .Lay(HILLS.Ground, FIRST_HILL)
            .Lay(new Turf(new("moss5", "bone5", "moss4", Tufts.LongGrass) { Flowers = ["violet4"] }), SECOND_HILL)
            .Lay(new Turf(new("stone4", "stone5", "moss4", Tufts.Stones)), CRAGS)
            .Lay(new Turf(new("moss3", "violet3", "moss3", Tufts.Clover) { Flowers = ["violet5", "rose5"] }), HEATH)
            .Lay(new Flagstone { Stone = Material.Stone, Joint = "moss3" }, RING)
            .Lay(new Track("stone4", Going.Gravel), CRACK.Grown(0.8f) | CRATER.Grown(0.5f))
            .Lay(new Silt(), TARN)
            .Lay(new Track("stone3", Going.Gravel), CRATER)
            .Lay(HILLS.Road, ROAD | YARD)
            .Lay(HILLS.Cliff(30, STAIRS), FIRST_HILL)
            .Lay(HILLS.Cliff(30, STAIRS), SECOND_HILL)
            .Lay(HILLS.Cliff(34, isWild: true), CRAGS)
            .Lay(new Chasm(), CRACK)
            .Grow(["hill heather"], HEATH.Grown(0.3f) - ROAD.Grown(0.6f), 0.8)
            .Grow(["pine", "hill heather", "pine", "boulder", "hill heather"], CRAGS.Grown(-1) - Region.Box(17, 0, 10, 6), 1.9)
            .Rim(["pine"], ["gorse", "gorse", "bush", "boulder", "gorse"], land.Edge(1.5f) - ROAD.Grown(0.4f) - CRAGS);

        // The goatherd's
        land.Put(Bothy, 8, 33)
            .Fence(Fences.DryWall, "6,33 2,33 2,37 6,37")
            .Put("milk churn", "14,33 14.8,33.4")
            .Put("rain gauge", "15,35")
            .Put("logs", "7,34")
            .Put("basket", "3,34")
            .Put("wheelbarrow", "9,37")
            .Put("pine", "5,32 24,31 40,31")
            .Put("gorse", "26,32 37,31 18,33")
            .Put("sign", "23,37");

        // The way up
        land.Put("storm lantern", "19,36 32,32 35,25 20,21 12,21 8,15 14,11")
            .Put("fallen star", "38,22")
            .Put("struck tree", "28,32 16,21 4,21 37,14 7,10")
            .Put("rowing boat", "22,26")
            .Put("reeds", "18.6,26 27,25.4 26,26.4 8,24.6 3,25")
            .Put("gorse", "11,26 36,26.6 30,20 16,16")
            .Put("boulder", "38,36 26,37 29,26 13,15 30,14 12,7 34,6")
            .Put("pebbles", "25,33 18,25 36,24 15,14 41,25");

        // The ring
        land.Put("listening stone", "15,9 17,7 19,6 24.4,6 27,7 17,12 27,13 20,15 24,15")
            .Put("storm lantern", "20,13 24,8")
            .Put("tall grass", "18,27 27,25 8,25 3,26 36,37 17,37 25,31 41,31 12,10 29,15 33,20 6,20");
        // Comes once everything is in place, so new Put calls belong above it.
        land.ShutHidingPlaces();
    }

    /// <summary>
    /// Builds a new house at each read.
    /// </summary>
    private static Thing Bothy => new House(6, 200, roof: new Thatch { Height = 34 }) { Wall = Walls.Stones(), IsTimbered = false }
        .Door(3.5).Window(1.5, flowers: false).Chimney(4.6).Stand();
}
