/*
 * Paints the forest's ground, the house and the things in the wood. The static regions give the
 * map its shape, and Paint lays them from the bottom up, so that roads cover the ground and the
 * pool covers the leaves, before it puts the house and the props on top. Manor builds the house,
 * with its parts measured from its own left edge.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Leaves so thick that it is always dusk, and a house that has been at home to nobody for a hundred years.</summary>
internal sealed partial class BloodForest() : CoachPage(MapIds.BLOOD_FOREST, 38, 40)
{
    /// <summary>
    /// Read twice in Paint, for the pools of light and for the lamps themselves, so a lamp moved
    /// here takes its light along.
    /// </summary>
    private const string LAMPS = "15,13 22,13 13,18 24,18 20,26 15,32 20,37 31,17 3,18 34,8";
    private const string LIT_GLASS = "teal>violet sky>gold";

    /// <summary>
    /// Static fields are filled in the order in which they stand: CLEARING reads COURT and ROADS
    /// and has to stay below them. The roads run beyond the map, as to 18,42 with only 40 rows, so
    /// that they don't end short of the exits.
    /// </summary>
    private static readonly Region
        ROADS = Region.Stroke(2.4f, "18,42 18,35 17,30 18.4,25 19,20 19,16") | Region.Stroke(2.6f, "-2,21 10,20.8 19,20.8 29,20.8")
            | Region.Stroke(2.2f, "28,20.8 32.4,19 33.2,11 33,-2"),
        PATHS = Region.Stroke(1.3f, "18,36 14,37.6 11.5,37.6") | Region.Stroke(1.2f, "17,29 12,28.6 7,30.6") | Region.Stroke(1.2f, "18,33 22,33 25,32"),
        COURT = Region.Box(8, 11, 22, 6.6f),
        POND = Region.Oval(28, 31, 5.4f, 3.2f) | Region.Oval(25, 33.6f, 2.8f, 1.8f),
        CLEARING = Region.Area("1,18! 31,17.5! 36,15 36.4,22 35,27 35.4,33 30,37 22,38 9,39 8,35 3,33 2.4,27 5,23.6 1,22.6!") | COURT | ROADS.Grown(0.5f)
            | Region.Oval(34, 7, 2.6f, 3);

    protected override void Paint(Landscape land)
    {
        var wood = RedWoodThings.WOOD;
        // The drift reaches beyond the pond and is left as a rim once the pool lies over it. The
        // oval cut from the pool leaves dry ground for the parasol at 29,30. The last box, x 7 to
        // 31 and y 5 to 13, keeps the rim of trees off the house and its towers.
        land.Lay(wood.Ground, Region.Everywhere)
            .Lay(RedWoodThings.Drift, Region.Oval(11, 26, 4.6f, 2) | Region.Oval(24, 26, 3.4f, 1.6f) | Region.Oval(6, 32, 4, 2) | POND.Grown(1))
            .Lay(new Track("earth3"), PATHS)
            .Lay(wood.Road, ROADS)
            .Lay(new Track("stone3", Going.Setts), COURT)
            .Lay(new Rug { Weave = Weave.Plain, Shade = 3 }, Region.Box(18, 11, 2, 7))
            .Lay(new LampPools(), LampPools.Round(LAMPS))
            .Lay(RedWoodThings.RedPool, POND - Region.Oval(29.5f, 30.8f, 2.2f, 1.1f))
            .Rim(wood, Region.Everywhere - CLEARING - Region.Box(7, 5, 24, 8));

        // The house
        land.Put(Manor, 9, 11)
            .Put(Castles.Tower(4, 96, 41, Material.Stone, spire: Material.Violet, windows: 3), 7, 12)
            .Put(Castles.Tower(4, 96, 42, Material.Stone, spire: Material.Violet, windows: 3), 27, 12)
            .Put(RedWoodThings.Railings(10), "7,17 21,17")
            .Put(RedWoodThings.Pier(), "17,17 20,17")
            .Put("statue", "12,13 25,13")
            .Put("red bush", "13,12 14,12 23,12 24,12")
            .Put("bench", "10,15 26,15");

        // The wood
        land.Put(RedWoodThings.Oak(1, hasLadder: true), "5,18")
            .Put(RedWoodThings.Web(), "4,28 28,30 33,23")
            .Put(RedWoodThings.Toadstools(), "9,27 13,31 22,28 34,27 7,33 23,36 35,6")
            .Put("red tree", "11,34 26,27 10,26")
            .Put("lit lamp", LAMPS)
            .Put("post pillar", "11,36")
            .Put("sign", "20,32 11,27 6,22 31,22")
            .Put("stump", "21,29 9,31")
            .Put("small mushrooms", "14,27 24,24 8,25 30,36 15,35")
            .Put("red bush", "14,23 23,23 27,23 9,23 14,33")
            .Put("red grass", "14,24 22,24 29,24 21,35 13,34 6,26 32,26");
        land.Ink = RedWoodThings.DUSK;
        land.ShutHidingPlaces();
    }

    private static Thing Manor
    {
        get
        {
            // The front mirrors itself about 9.5: windows at 3.4 and 15.6 or 6 and 13, chimneys at
            // 3 and 16, roses at 4.7 and 14.3 all add up to 19. With the house put at column 9,
            // the portal comes to 18.5, between the doors at 18 and 19.
            var house = new House(20, 40, storeys: 2, roof: new TileRoof(Material.Violet, Material.Night) { Height = 56 })
            {
                Wall = Walls.Stones(Material.Stone, 7),
                IsTimbered = false,
            }.Wing(9.5, 61, Castles.Portal(28, 32, isOpen: false), Castles.RoseWindow(19), Openings.Attic, LIT_GLASS);
            foreach (var at in (ReadOnlySpan<double>)[3.4, 6, 13, 15.6])
                house.Window(at, dye: LIT_GLASS, flowers: false).Window(at, 42, LIT_GLASS, flowers: false);
            return house.Chimney(3).Chimney(16).Roses(4.7, 56, "blood").Roses(14.3, 44, "blood").Stand();
        }
    }
}
