/*
 * Paints two grounds for the wet city, pixel by pixel. Both ask the field how far inside its edge
 * a pixel lies, with numbers below zero outside, and choose an ink from that. Flood moves with the
 * frame, while Kerb looks the same in each.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A street under a foot of water: the paving wavers, and it rains on it.</summary>
internal sealed class Flood : Ground
{
    /// <summary>
    /// The water is divided into squares of 26 pixels, each with at most one raindrop.
    /// </summary>
    private const int CELL = 26;

    public bool IsRainedOn { get; init; } = true;

    /// <summary>How light it is.</summary>
    public int Shade { get; init; } = 4;

    public override bool Flows => true;
    public override Terrain? Terrain => Maps.Terrain.Shallows;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        // The ground just outside, up to two pixels away, is darkened by a step as a wet rim.
        if (!inside.Has(x, y))
            return inside[x, y] > -2 ? old.Step(-1) : old;
        // Paving in rows of 8 and stones of 16, each second row shifted by half a stone. The last
        // term moves bands of three rows by one pixel, and the frame makes them wander. In frame 0
        // the joint at y 12 is at x 8, and at y 9 it is at x 7.
        int row = y / 8, along = x + row % 2 * 8 + (y + frame) / 3 % 2, cellX = x / CELL, cellY = y / CELL;
        // The hash gives squares different starting ages, so that the drops don't all fall
        // together. The ring is 2, 4.4 or 6.8 pixels wide from its middle for ages 0, 1 and 2, and
        // pressed flat by the factor 2.2.
        var age = (frame + (int)(Noise.Hash(cellX, cellY, seed) * 9)) % 3;
        var ring = double.Hypot(x % CELL - 8 - Noise.Hash(cellX, cellY, 1) * 10, (y % CELL - 5 - Noise.Hash(cellX, cellY, 2) * 16) * 2.2) - 2 - age * 2.4;
        var isDeeper = Noise.At(x / 60.0, y / 34.0, seed) + (x + y) % 2 * 0.03 < 0.42;
        var isJoint = (y % 8 == 0 || along % 16 == 0) && Noise.At(x / 9.0, y / 7.0, 5) > 0.4;
        // The first that fits wins: bright rim, then ring, then joint. About half the squares have
        // a drop, and its ring pales at age 2.
        return new(isDeeper ? Material.Sky : Material.Teal, Shade + (inside[x, y] < 1.5f ? 2
            : IsRainedOn && Math.Abs(ring) < 0.7 && Noise.Hash(cellX, cellY, 3) < 0.5 ? age == 2 ? 1 : 2
            : isJoint ? -1 : 0));
    });
}

/// <summary>Paving that stands one step out of the water.</summary>
internal sealed class Kerb : Ground
{
    private const int STEP = 6;

    public Func<int, int, Ink> Floor { get; init; } = Floors.Flags(Material.Bone, 5);
    public Material Stone { get; init; } = Material.Stone;

    public override float Rough => 0;
    public override Terrain? Terrain => Maps.Terrain.Plain;

    /// <summary>
    /// Inside come floor, a dark groove and the stone edge. Below the edge the rows are counted: up
    /// to 4 are the kerb's face, 5 and 6 the dark line at the water, and 7 a broken gleam, six
    /// pixels in nine.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) => inside[x, y] switch
    {
        > 4 => Floor(x, y),
        > 3 => new(Stone, 3),
        > 0 => new(Stone, (x + y) % 13 == 0 ? 4 : inside.Has(x, y + 1) && inside.Has(x - 1, y) ? 5 : 6),
        _ => inside.RowsTo(x, y, -1, STEP + 1) switch
        {
            < STEP - 1 => new(Stone, x % 13 == 0 ? 2 : 3),
            <= STEP => "teal1",
            STEP + 1 when x % 9 > 2 => "teal5",
            _ => inside[x, y] > -1.2f ? "teal1" : old,
        },
    });
}
