/*
 * Paints the outdoor map on which the cousins' doors stand: ground, cliff, pools, carpets, tombs
 * and a sunset seen through a gap in the leaves. Paint builds the carpet from DOORS, lays the
 * grounds from the bottom up, then puts down tombs and furniture, and sets the ink table near the
 * end. The nested Sunset is a ground of its own that draws the sky pixel by pixel.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Five cousins live here, each behind a door, up to their knees in what they call leaves. A carpet leads to every one.</summary>
internal sealed partial class RedHollow() : MapPage(MapIds.RED_HOLLOW, 30, 26)
{
    private const string LAMPS = "15,11 20,11 26,12 7,12 18,17";

    private static readonly Region
        FLOOR = Region.Area("2,9! 10,9! 11,6.6 18,5.6 25,6.6 27,11 32,12! 32,16! 27.6,16 27,21 22,23.6 12,24.4 5,23 2,19"),
        LOOKOUT = Region.Area("-2,-2! 10,-2! 10.4,5 9,8! -2,8!"),
        STAIRS = Region.Box(5, 7, 1, 3),
        SKY = Region.Oval(5, 1, 5.4f, 3.4f),
        POOLS = Region.Oval(23, 19.6f, 3.6f, 2.2f) | Region.Oval(9.6f, 17, 2.6f, 1.4f),
        SPRING = Region.Oval(13, 21.2f, 4.6f, 2.3f);

    protected override void Paint(Landscape land)
    {
        var wood = RedWoodThings.WOOD;
        var carpet = Region.Box(4.9f, 13, 27, 2) | Region.Box(4.9f, 10, 1.2f, 4);
        // A branch runs from below its door to y 14, one tile into the main carpet: for the door
        // at 12,9 it starts at 10 and is 4 long. The slice leaves out the door at 4,17, where 13 -
        // y would be -4, and the last door, whose branch is written out above.
        foreach (var (x, y) in DOORS[..3])
            carpet |= Region.Box(x - 0.1f, y + 1, 1.2f, 13 - y);
        // Order matters here. LampPools brightens whatever is already painted, so it follows the
        // ground and drifts, while carpets and pools laid after it stay unlit. The rim spares a
        // box around the lookout and stairs, which lie outside FLOOR.
        land.Lay(wood.Ground, Region.Everywhere)
            .Lay(RedWoodThings.Drift, POOLS.Grown(1.1f) | Region.Oval(4, 21, 3, 2) | Region.Oval(5, 6, 4, 1.4f))
            .Lay(wood.Cliff(30, STAIRS), LOOKOUT)
            .Lay(new LampPools(), LampPools.Round(LAMPS))
            .Lay(new Rug { Weave = Weave.Plain, Shade = 3 }, carpet)
            .Lay(RedWoodThings.RedPool, POOLS)
            .Lay(new Pool { Lip = Material.Violet, Bright = -1, Water = Material.Teal, Shade = 2 }, SPRING)
            .Rim(wood, Region.Everywhere - FLOOR - Region.Box(1, -2, 9, 12))
            .Lay(new Sunset(), Region.Box(0, -1, 11, 5.2f));

        Material[] roofs = [Material.Teal, Material.Violet, Material.Night, Material.Rose];
        // A tomb is three tiles wide with its door in the middle, hence x - 1. The roofs list
        // needs a colour for each of these four doors.
        foreach (var (i, (x, y)) in DOORS[..4].Index())
            land.Put(RedWoodThings.Tomb(roofs[i]), x - 1, y);
        land.Put("lit lamp", LAMPS)
            .Put("bench", "2,5")
            .Put(RedWoodThings.Toadstools(), "7,20 26,17 19,22 10,10 25,10")
            .Put("small mushrooms", "8,22 16,9 21,16 3,11")
            .Put("red grass", "12,15 24,16 6,19 20,23 14,10");

        // Their drawing room has no walls.
        land.Put(Seating.Sofa(2, Material.Violet), "14,17")
            .Put(HallowThings.TallClock(), "13,17")
            .Put(new Table(1, "teapot"), "16,17")
            .Put("harp", "21,16")
            .Put(HallowThings.Coffin(Material.Gold), "20,7");
        // Under this table leaf4 turns to blood2 and stone4 to stone3, while stone2, gold and teal
        // stay as they are.
        land.Ink = RedWoodThings.DUSK;
        land.ShutHidingPlaces();
    }

    /// <summary>The one gap in the leaves.</summary>
    private sealed class Sunset : Ground
    {
        private static readonly Ink[] BANDS = ["violet3", "rose3", "rose4", "rust4", "rust5", "gold5", "gold6"];

        public override Terrain? Terrain => Maps.Terrain.Solid;

        public override void Paint(Canvas land, Field inside, int frame, int seed)
        {
            // The tests run from front to back: outside the gap, then the dark ridge, then the
            // sun, then the sky, so the ridge hides the lower part of the sun. A sky band is about
            // nine pixels high, and the checkerboard term roughens its edge: at y 22 with noise
            // 0.5, even pixels give 26.5 / 9, band 2, and odd ones 28.5 / 9, band 3.
            land.Map((x, y, old) => !inside.Has(x, y) || SKY.DepthAt(x / 16f, y / 22f) < -0.4 ? old
                : y > 54 + 5 * Math.Sin(x * 0.05) + 2 * Math.Sin(x * 0.17) ? "violet1"
                : double.Hypot(x - 84, y - 52) < 13 ? "bone6"
                : BANDS[Math.Clamp((int)((y + (x + y) % 2 * 2 + Noise.At(x / 26.0, y / 3.0, seed) * 9) / 9), 0, BANDS.Length - 1)]);
            // The leaves come after the sky so that they overlap its edge.
            land.Crown(seed, new(0, 8, 24), new(-2, 44, 20), new(30, -8, 20), new(140, -6, 22), new(168, 16, 24), new(172, 48, 20));
        }
    }
}
