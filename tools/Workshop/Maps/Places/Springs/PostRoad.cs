/*
 * Paints the ground and scenery of a road 27 tiles wide and 92 long. Swards are colour sets for
 * grass, regions are shapes in tiles, and Paint lays ground by region in layers, later ones over
 * earlier ones. Then it puts down bridge, milestones and signs and calls one helper for each
 * stretch, from the town in the south to the chalk in the north. Lanterns for the dark come last.
 * Many things are drawn in RoadThings and found here by name.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>One road, ninety tiles of it, with milestones that have forgotten their numbers and a gate that has lost its wall.</summary>
internal sealed partial class PostRoad() : MapPage(MapIds.POST_ROAD, WIDE, 92)
{
    private const int WIDE = 27;

    private static readonly Sward
        CHALK = new("moss5", "moss5", "moss4", Tufts.Stones) { Tips = "bone6", Flowers = ["violet4", "bone6"] },
        FOREST = new("leaf3", "moss3", "leaf2", Tufts.Leaves) { Tips = "moss4", Flowers = ["bone6"] },
        CORN = new("gold4", "gold5", "moss4", Tufts.LongGrass) { Flowers = ["blood4", "water4"] },
        PASTURE = new("moss4", "moss5", "leaf4") { Flowers = ["bone6", "gold5"] },
        SHADE = new("leaf3", "leaf3", "leaf2", Tufts.Clover) { Tips = "leaf4", Flowers = ["violet4", "violet5"] };

    /// <summary>
    /// Static fields are filled in the order they are written, so LAY_BY has to stand before
    /// CORNFIELD, which subtracts it. Shapes run past the page, to -2 or 94, so that their ends
    /// aren't seen. The second stroke of ROAD starts at 6.6,32, a point of the first, and so the
    /// branch to the east joins it.
    /// </summary>
    private static readonly Region
        ROAD = Region.Stroke(2.4f, "10,94 10,86 8,80 8.8,75 9.5,70 12,65 12.2,61 9.6,56 9.4,50 10,44 7,38 6.6,32 10,27 12.6,22 11.6,15 9.6,9 10,-2")
            | Region.Stroke(2.2f, "6.6,32 12,31.4 17,30.4 23,31 29,30.2"),
        BROOK = Region.Stroke(2.6f, "-2,72.4 4,71.4 10,71 16,72.6 22,72 29,70.6"),
        DRY_BAY = Region.Area("-2,78! 3,78 6,81.4 5.8,87 3.4,90.4 -2,92!"),
        CLIFF = Region.Area("-2,-2! 29,-2! 29,10.6! 22,11 15,11.6 13,12.8! 8,12.6! 5,11 -2,12!"),
        // Everybody has walked round the gate.
        WAY_ROUND = Region.Stroke(1.3f, "9.6,54 13,51.6 13.8,48.6 12.6,45.6 10,43.4"),
        LAY_BY = Region.Area("12.4,31! 20.6,30.4! 20.4,37.6 18,38.4 14,38.3 12.2,36"),
        CORNFIELD = Region.Area("13,33! 29,32.6! 29,43! 20,43.6 14,42.8 11.8,39") - LAY_BY.Grown(0.3f),
        WOOD = Region.Area("-2,13! 29,12! 29,27.6! 22,28 14,26.6 9,28.4 4,29 -2,28.6!"),
        TREES = Region.Box(-2, 15.4f, 8, 11.2f) | Region.Box(6, 18, 3, 8.6f) | Region.Box(15.6f, 15.4f, 13, 1) | Region.Box(25.6f, 15.4f, 4, 11.2f),
        CLEARING = Region.Oval(20, 21, 5.6f, 4),
        // The shadows of four o'clock: violets have moved in, and will not hear of noon.
        UNMOVED = Region.Stroke(1.5f, "20.4,20.9 22,21.6 23.8,22.4") | Region.Oval(3.6f, 75.8f, 2.9f, 0.9f) | Region.Oval(26, 76.8f, 2.9f, 0.9f),
        COPSE = Region.Area("-2,56! 6,55.4 8.6,58 9,63 7.6,67.4 2,69 -2,69!") | Region.Area("14.6,55.6! 29,55! 29,69! 20,69 14.6,67 13.8,61"),
        CAMP = Region.Oval(17, 65, 4.6f, 2.8f);

    protected override void Paint(Landscape land)
    {
        // The meadow covers everything and therefore goes first; each turf then replaces it within
        // its own region. Subtracting CLEARING and CAMP leaves plain meadow there.
        land.Lay(new Meadow { Wild = 0.62 }, Region.Everywhere)
            .Lay(new Turf(CHALK), Region.Box(-2, -2, 31, 15))
            .Lay(new Turf(FOREST) { Wild = 0.8 }, WOOD - CLEARING)
            .Lay(new Turf(CORN) { Wild = 0.9 }, CORNFIELD)
            .Lay(new Turf(PASTURE) { Wild = 0.4 }, Region.Box(-2, 43.6f, 31, 10.8f) - CORNFIELD)
            .Lay(new Turf(FOREST) { Wild = 0.7 }, COPSE - CAMP)
            .Lay(new Silt(), DRY_BAY);
        // The brook is laid after the road and cuts it, which is why a bridge follows at 8,72. The
        // ramp is a box over columns 9 to 11 and rows 10 to 14, where the road climbs the cliff;
        // if the road is moved there, the ramp must go along.
        land.Lay(new Turf(SHADE) { Wild = 1 }, UNMOVED)
            .Lay(new Earth(), ROAD | WAY_ROUND | LAY_BY)
            .Lay(new Water(), BROOK)
            .Lay(new Terrace { Face = Rock.Face(Material.Bone), High = 20, Rim = "leaf5", Ramps = Region.Box(9, 10, 3, 5), Stairs = Material.Earth }, CLIFF)
            .Lay(new Plot { Crop = Plot.Pumpkins }, Region.Box(13, 78, 5, 4))
            .Lay(new Plot(), Region.Box(19, 78, 6, 4));
        // Play puts a sign on each of these tiles, with the same numbers.
        land.Put(Bridges.Along(4), 8, 72)
            .Put("milestone", "11,84 7,68 14,58 7,47 9,35 14,24 10,18 7,5")
            .Put("sign", "8,87 12,29");
        ByTheTown(land);
        TheCamp(land);
        TheWall(land);
        TheCoach(land);
        TheDial(land);
        TheChalk(land);
        land.ShutHidingPlaces();
        // The lanterns hang on what the helpers put down: the fruit trees, cherries and lindens at
        // lift 22, and the tree in the planted boat at 38.
        land.AfterDark(night => night.Put("paper lantern", "21,86 25,85 18,84 2,46 25,47 2,75 24,76", lift: 22).Put("paper lantern", "2,85", lift: 38));
    }

    private static void ByTheTown(Landscape land) => land
        .Put("planted boat", "0,85")
        .Put("quills", "4,81 2,90 5,88")
        .Put("reeds", "5,79 0,80")
        .Put("buoy", "5,84")
        .Put("rope", "3,87")
        .Put("pedlar's cart", "12,88")
        .Put("parasol", "17,89")
        .Put("crate", "16,87 11,87 23,88")
        .Put("barrel", "17,87")
        .Put("scarecrow", "12,80")
        .Put("apple tree", "21,86 25,85 23,90")
        .Put("pear tree", "18,84 26,89")
        .Put("ladder", "22,86")
        .Put("basket", "24,87 20,87")
        .Put("wheelbarrow", "19,82")
        .Put(Stock.Find("washing").Dyed("water>bone+1 blood>bone+1 gold>bone+1"), "13,76")
        .Put("washtub", "21,76")
        .Put("bush", "6,90 5,76")
        .Put("linden", "2,75 24,76")
        .Put("reeds", "4,70.4 15,73.4 17,71 22,70.6 26,72.4")
        .Put("lily", "5,71 15,72.4")
        .Put("water stone", "23,71.4");

    /// <summary>They have been getting ready for the dark.</summary>
    private static void TheCamp(Landscape land) => land
        .Put("great woodpile", "18,62")
        .Put("tent", "14,64")
        .Put("unlit bonfire", "17,67")
        .Put("log seat", "15,69 20,69")
        .Put("logs", "25,64 22,64")
        .Put("pot on a fire", "22,67")
        .Put("stump", "5,63 24,66 20,65")
        .Put("pine", "26,62 26,68")
        .Grow(["green tree", "pine", "pine", "poplar"], COPSE - CAMP - Region.Box(13, 58, 15, 14) - Region.Box(5.6f, 57, 4, 7), 2.6)
        .Put("fern", "8,66 6,58 14,60");

    /// <summary>It has been sold from under its gate.</summary>
    private static void TheWall(Landscape land)
    {
        // "and" binds tighter than "or", so footings lie in columns 0 to 6, 11, 12, 16 to 19, 25
        // and 26. The gaps are for the gate at 8, for WAY_ROUND near 13.8, and for the end of the
        // wall from 20 on. The column is also the seed, so neighbours differ.
        for (var x = 0; x < WIDE; x++)
            if (x is < 7 or > 15 and < 20 or 11 or 12 or > 24)
                land.Put(Stock.Find("footing", x), x, 49);
        // The two fences leave columns 5 to 14 open, where the road passes and WAY_ROUND turns
        // off.
        land.Put("end of the wall", "20,50")
            .Put("sentry box", "15,47")
            .Put("stone blocks", "2,51")
            .Put("wheelbarrow", "5,50")
            .Put("bench", "18,52")
            .Put("rose bush", "17,47 25,51")
            .Put("cherry tree", "2,46 25,47")
            .Fence(Fences.Rail, "0,54 5,54")
            .Fence(Fences.Rail, "14,54 26,54");
    }

    /// <summary>An avenue, for passengers who look out of the window.</summary>
    private static void TheCoach(Landscape land) => land
        .Put("five o'clock coach", "13,37")
        .Put("sacks", "12,35")
        .Put("poplar", "3,33 3,37 2,41 10,41 15,29 19,28.6 23,28.6")
        .Put("golden grass", "22,35 24,37 21,39 18,41 25,41 23,42 16,41 26,34 20,37")
        .Put("scarecrow", "23,39")
        .Put("basket", "21,41")
        .Put("white bush", "1,40 1,35");

    /// <summary>Four is the only hour that has been worn smooth.</summary>
    private static void TheDial(Landscape land)
    {
        const int HOURS = 12;
        for (var hour = 0; hour < HOURS; hour++)
        {
            // Hour 0 is at the top and the rest go clockwise, as y grows downwards. The ring is
            // flattened, 4.4 wide and 2.8 high from its middle at 19.5,20.5. Hour 3 falls on
            // 23.9,20.5 and hour 4 on about 23.3,21.9, which is where the violets and the first
            // stroke of UNMOVED lead. Hour 4 alone gets seed 0, and with it the other look of
            // HourStone.
            var (sin, cos) = Math.SinCos(hour * Math.Tau / HOURS);
            land.Put(Stock.Find("hour stone", hour == 4 ? 0 : 1), 19.5 + sin * 4.4, 20.5 - cos * 2.8);
        }
        // Trees grow only in TREES, strips along the edges of the wood, so that the dial stays in
        // the open.
        land.Put("standing stone", "19,20").Put("violets", "20.4,20.6 21,21.3 21.6,20.9 22.2,21.7 22.9,21.4 23.3,22")
            .Grow(["green tree", "linden", "pine", "pine", "green tree"], TREES, 2.7)
            .Put("fern", "9,24 15,18 8,19 15,26 24,26 19,26")
            .Put("rock", "13,27 24,27")
            .Put("stump", "8,22");
    }

    /// <summary>
    /// The block's place, 14,6, is also where its landmark tiles in Play begin.
    /// </summary>
    private static void TheChalk(Landscape land) => land
        .Put("block on rollers", "14,6")
        .Put("stone blocks", "21,4")
        .Put("white boulder", "2,9 4,3 24,8 21,9")
        .Put("boulder", "14,13 3,13")
        .Put("pine", "1,5 26,3 25,5")
        .Put("lilac", "5,7 6,2 18,2")
        .Put("rose bush", "2,2");
}
