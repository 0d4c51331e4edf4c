/*
 * Draws the oaks, their boughs and the road below, and opens the tiles that bear weight. BOUGHS
 * and OAKS feed both the picture and the ways, and the play reads BOUGHS for its falls, so a
 * change there reaches all of them; the jumps in TIPS are written out apart and have to be kept in
 * step. Oaks paints the whole wood on one canvas, calling Bough for each branch, and Paint puts it
 * over the ground.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The short cut: five oaks that nearly touch, and under them the road round the Hollow.</summary>
internal sealed partial class CoachRoad() : CoachPage(MapIds.COACH_ROAD, 68, 15)
{
    /// <summary>The rows of the boughs, and the column where she comes up.</summary>
    public const int HIGH = 4, LOW = 7, START = 4;

    private const int TILE = Landscape.TILE, DEAD_WOOD = 3;

    /// <summary>
    /// The first tree is the way up from the ground, and the last carries no bough. The four
    /// between them join the two rows, which is why [1..^1] picks them for rungs and ways.
    /// </summary>
    private static readonly int[] OAKS = [START, 13, 22, 31, 40, 53];

    /// <summary>A dead one is grey and bare at its far end.</summary>
    private static readonly (int From, int To, int Row, bool IsDead)[] BOUGHS =
    [
        (2, 7, LOW, false),
        (10, 17, LOW, true), (11, 16, HIGH, false),
        (19, 25, HIGH, false), (20, 25, LOW, false),
        (28, 35, LOW, true), (29, 34, HIGH, false),
        (37, 44, HIGH, false), (38, 44, LOW, false),
    ];

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Show(() => Depths(land.Columns * TILE, land.Rows * TILE))
            .Lay(RedWoodThings.WOOD.Ground, Region.Box(-2, 9.6f, 72, 8))
            .Lay(RedWoodThings.Drift, Region.Box(-2, 9.6f, 72, 1.3f))
            .Lay(RedWoodThings.WOOD.Road, Region.Stroke(2.6f, "-2,13.2 70,13.2"))
            .Put(new Thing(Oaks(land.Columns * TILE)) { Plan = ["."], Foot = (0, TILE), IsFlat = true }, 0, 0)
            .Put("lit lamp", "9,10 27,10 47,10")
            .Put(RedWoodThings.Toadstools(), "17,10 36,10 1,10 57,10 65,10");
        // Where the coach used to wait for those who had changed their minds
        land.Put("lit lamp", "60,10")
            .Put("bench", "49,10")
            .Put("grandfather clock", "51,10")
            .Put("red bush", "46,10 55,10 62,10")
            .Put(RedWoodThings.Web(), "58,10 63,10");
        // The column To is included. The tiles between two boughs are not opened, 8 and 9 in the
        // first gap, so that it takes a jump to cross.
        foreach (var (from, to, row, _) in BOUGHS)
            for (var x = from; x <= to; x++)
                land.Ways.Open(x, row);
        // Stops short of LOW, because the boughs have already opened that row at these four
        // trunks.
        foreach (var x in OAKS[1..^1])
            for (var y = HIGH; y < LOW; y++)
                land.Ways.Open(x, y);
    }

    /// <summary>Far trunks against what is left of the day.</summary>
    private static Canvas Depths(int wide, int high) => new Canvas(wide, high).Map((x, y, _) =>
        Noise.At((x + Math.Sin(y * 0.04 + x * 0.02) * 3) / 9, 0, 2) > 0.6 ? "violet0"
        : (y + (x + y) % 2 * 6 + Noise.At(x / 30.0, y / 20.0, 3) * 24) switch { > 150 => "rose2", > 110 => "violet2", _ => "violet1" });

    private static Canvas Oaks(int wide)
    {
        var wood = new Canvas(wide, 11 * TILE);
        foreach (var x in OAKS)
            wood.Trunk(x * TILE + 8, 0, 11 * TILE - 4, 14);
        // For a living bough the dead part begins at the picture's right edge, far beyond its own
        // end, so none of it turns grey.
        foreach (var (from, to, row, isDead) in BOUGHS)
            Bough(wood, from * TILE, (to + 1) * TILE, row * TILE + 9, isDead ? (to + 1 - DEAD_WOOD) * TILE : wide);
        foreach (var x in OAKS[1..^1])
            wood.Rungs(x * TILE + 8, HIGH * TILE + 8, LOW * TILE + 10);
        wood.Rungs(START * TILE + 8, LOW * TILE + 14, 11 * TILE - 6);
        for (var x = -10; x < wide + 30; x += 34)
            wood.Crown(x, new Ball(x, 4 + Noise.Hash(x, 1) * 12, 25));
        return wood.Outline();
    }

    private static void Bough(Canvas wood, int left, int right, int top, int deadFrom)
    {
        for (var x = left; x < right; x++)
        {
            // Five pixels thick at the tips and one more for every six further in, up to twelve:
            // 12 pixels from an end it is 7, and from 42 on it is 12.
            var thick = Math.Min(12, 5 + Math.Min(x - left, right - x) / 6);
            var (material, lighter) = x + Noise.Hash(x, 2) * 6 >= deadFrom ? (Material.Stone, 1) : (Material.Earth, 0);
            // Light above and dark below. At a thickness of 12, rows 0 and 1 take shade 5, rows 2
            // to 7 take 4, 8 and 9 take 3, 10 and 11 take 2, each one darker where the noise is
            // low. Dead wood gets dark cracks besides.
            for (var y = 0; y < thick; y++)
                wood[x, top + y + (int)(Math.Sin(x * 0.11) * 1.2)] = lighter == 1 && (x + y / 2) % 13 == 0 ? "night0"
                    : new Ink(material, (y < 2 ? 5 : y < thick - 4 ? 4 : y < thick - 2 ? 3 : 2) - (Noise.At(x / 8.0, y / 1.5, 5) < 0.3 ? 1 : 0));
        }
        foreach (var x in right > deadFrom ? [left + 8] : new[] { left + 8, right - 14 })
            wood.Crown(x, new Ball(x, top + 16, 7), new Ball(x + 7, top + 14, 5));
    }
}
