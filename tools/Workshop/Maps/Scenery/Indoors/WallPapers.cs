/*
 * Builds wall patterns as functions that turn a column and a height above the floor into an ink;
 * nothing is drawn or stored here. Plaster, Stripes, Sprigs and Damask hand their pattern to
 * Panelled, which asks it for an ink above the panelling and paints wood below. Timbered borrows
 * its footing from Bricks, while the others cover the full height themselves. Patterns repeat by
 * remainders, so columns and heights must not be negative, and irregularities come from Noise.Hash
 * on the position.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The faces of walls in rooms: an ink for a column and so many rows above the floor. The room adds skirting and shade.</summary>
internal static class WallPapers
{
    /// <summary>
    /// The top row of the panelling: rows 0 to 14 are wood, and 15 is the first to show the pattern
    /// above. Patterns still count from the floor, so their lowest rows are simply hidden.
    /// </summary>
    private const int DADO = 14;

    /// <summary>
    /// Dividing x by 3 gives three neighbouring columns the same hash, so a fleck is three wide,
    /// one high and one shade darker.
    /// </summary>
    public static Func<int, int, Ink> Plaster(Material paint = Material.Bone, int shade = 5, Material panel = Material.Earth) =>
        Panelled((x, up) => new(paint, Noise.Hash(x / 3, up, 5) < 0.02 ? shade - 1 : shade), panel);

    /// <summary>
    /// Of twelve columns, 0 to 5 are light and the rest dark; 8 and 9 are a shade brighter, a sheen
    /// in the middle of the dark stripe.
    /// </summary>
    public static Func<int, int, Ink> Stripes(Material light, Material dark, Material panel = Material.Earth) =>
        Panelled((x, _) => (x % 12) switch { < 6 => new(light, 5), 8 or 9 => new(dark, 5), _ => new(dark, 4) }, panel);

    /// <summary>Paper with small flowers.</summary>
    public static Func<int, int, Ink> Sprigs(Ink paper, Ink flower, Material panel = Material.Earth) => Panelled((x, up) =>
        ((x + up / 8 % 2 * 5) % 10, up % 8) switch { (4, 5) or (3 or 5, 4) => flower, (4, 4) => flower.Step(1), (4, 2 or 3) => paper.Step(-1), _ => paper },
            panel);

    /// <summary>Silk with a pattern of lilies, under a gilt cornice.</summary>
    public static Func<int, int, Ink> Damask(int high, Material silk = Material.Violet, Material panel = Material.Earth) => Panelled((x, up) =>
    {
        // The cornice takes the rows from high - 5 up and must be tested before the lilies, which
        // would otherwise run on through it.
        if (up > high - 6)
            return up == high - 5 ? "gold2" : x % 4 == 0 ? "gold3" : "gold5";
        // Distance from the nearest lily's axis, 0 to 8. Axes stand 16 columns apart and shift by
        // 8 in each band of 12 rows: at x = 8 in the lowest band, at x = 0 in the next.
        int left = Math.Abs((x + up / 12 % 2 * 8) % 16 - 8);
        var isLily = (up % 12) switch { 2 or 9 => left < 1, 3 or 4 or 8 => left < 2, 5 => left is 0 or 3, 6 => left is 0 or 2 or 3, 7 => left < 3, _ => false };
        return new(silk, isLily ? 3 : 2);
    }, panel);

    /// <summary>Plaster between posts and braces, on a footing of stone.</summary>
    public static Func<int, int, Ink> Timbered(int high, Material paint = Material.Bone, Material wood = Material.Earth)
    {
        const int BAY = 48, FOOTING = 11;
        var stones = Bricks();
        return (x, up) =>
        {
            // Measures how far a point lies below a line that climbs from both posts at 45
            // degrees. With high = 48, the band 9 to 11 covers rows 32 to 34 at left = 4 and rows
            // 39 to 41 at left = 11, where it meets the beam.
            int left = x % BAY, brace = Math.Min(left - 3, BAY - left) + high - 6 - up;
            // The order decides what lies in front: footing, sill and beam, posts, braces,
            // plaster. Plaster darkens beside a post, under the beam and just below a brace.
            return up < FOOTING ? stones(x, up)
                : up < FOOTING + 3 || up > high - 7 ? new(wood, up == FOOTING + 2 ? 3 : up == FOOTING || up == high - 6 ? 1 : 2)
                : left < 4 ? new(wood, left switch { 0 => 3, 3 => 1, _ => 2 })
                : brace is >= 9 and < 12 ? new(wood, brace == 11 ? 1 : 2)
                : new(paint, left == 4 || up == high - 7 || brace == 12 || Noise.Hash(x / 3, up, 5) < 0.02 ? 4 : 5);
        };
    }

    /// <summary>
    /// Planks are seven wide, with a lit first column and a dark seam last; flecks are one column
    /// wide and six rows high, like grain.
    /// </summary>
    public static Func<int, int, Ink> Planks(Material wood = Material.Earth, int shade = 3) => (x, up) =>
        new(wood, x % 7 == 6 ? shade - 2 : x % 7 == 0 ? shade + 1 : Noise.Hash(x, up / 6, 3) < 0.08 ? shade - 1 : shade);

    /// <summary>Round logs, one on the other.</summary>
    public static Func<int, int, Ink> Logs(Material wood = Material.Earth) => (x, up) =>
        new(wood, (up % 7) switch { 4 => 1, 5 => 2, 2 => 4, _ => Noise.Hash(x / 6, up, 2) < 0.1 ? 2 : 3 });

    /// <summary>The side of a ship from within: strakes, and a rib every two tiles.</summary>
    public static Func<int, int, Ink> Hull(Material wood = Material.Leather) => (x, up) => (x % 32) switch
    {
        0 => new(wood, 4),
        2 when up % 10 == 7 => new(Material.Gold, 4),
        < 5 => new(wood, 3),
        5 => new(wood, 0),
        < 8 => new(wood, 1),
        _ => new(wood, up % 6 == 0 ? 1 : 2),
    };

    /// <summary>Glazed tiles up to the shoulder, plaster above.</summary>
    public static Func<int, int, Ink> Glazed(Material glaze, Material paint = Material.Bone) => (x, up) => up switch
    {
        > 24 => new(paint, 5),
        24 or 21 => new(glaze, 2),
        22 or 23 => x % 4 < 2 ? new(glaze, 3) : new(paint, 6),
        _ => new(glaze, x % 6 == 0 || up % 6 == 3 ? 3 : x % 6 == 1 && up % 6 == 2 ? 6 : Noise.Hash(x / 6, (up + 2) / 6, 1) < 0.25 ? 5 : 4),
    };

    /// <summary>Squared stones on a plinth, with a pier every four tiles.</summary>
    public static Func<int, int, Ink> Castle(int high, Material stone = Material.Stone, int shade = 3) => (x, up) =>
    {
        // Odd courses shift by half a stone. The 4 added to x makes the wall begin inside a pier,
        // which then returns at columns 60 to 69.
        int row = up / 6, along = x + row % 2 * 6, pier = (x + 4) % 64;
        // Tested before the piers, so both ledges run across them.
        if (up is >= 9 and <= 11 || up == high - 6)
            return new(stone, up == 9 ? shade - 2 : shade + 1);
        if (pier < 10)
            return new(stone, pier switch { 0 => shade + 1, 7 => shade - 1, > 7 => shade - 2, _ => up % 12 == 0 ? shade - 1 : shade });
        // Hashing the stone's number, not the pixel, gives each stone one tone; the plinth below
        // row 9 is darker throughout.
        var tone = Noise.Hash(along / 12, row, 3) < 0.25 || up < 9 ? shade - 1 : shade;
        return new(stone, up % 6 == 0 || along % 12 == 11 ? shade - 2 : up % 6 == 5 && along % 12 < 7 ? tone + 1 : tone);
    };

    public static Func<int, int, Ink> Bricks(Material stone = Material.Stone, int shade = 3) => (x, up) =>
    {
        // Courses are five rows high and stones ten wide, so the upright joint falls at x = 9 in
        // even courses and x = 4 in odd ones.
        int row = up / 5, along = x + row % 2 * 5;
        var tone = Noise.Hash(along / 10, row, 3) < 0.3 ? shade - 1 : shade;
        return new(stone, up % 5 == 0 || along % 10 == 9 ? shade - 2 : up % 5 == 4 ? tone + 1 : tone);
    };

    /// <summary>Living rock, as the pick left it.</summary>
    public static Func<int, int, Ink> Hewn(Material stone, int darker = 1) => (x, up) => new(stone, Math.Max(1, Rock.Shade(x, 200 - up) - darker));

    /// <summary>Any wall over wooden panels.</summary>
    public static Func<int, int, Ink> Panelled(Func<int, int, Ink> above, Material wood) => (x, up) => up switch
    {
        > DADO => above(x, up),
        DADO => new(wood, 4),
        DADO - 1 => new(wood, 1),
        _ => new(wood, (x % 16, up) switch { ( < 3, _) or (_, DADO - 2 or 5) => 3, (3, _) or (_, DADO - 3) => 1, _ => 2 }),
    };
}
