/*
 * Paints flat things onto the ground: a rug in one of several weaves, and a chalk line. Paint
 * first finds the box around the rug's shape and which way is long, then decides pixel by pixel
 * between shadow, braid, fringe, border and pattern. The first of these that applies wins, so
 * their order is part of the design. Edge and Pattern measure from the middle of that box, which
 * keeps both halves alike.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Lattice comes first and so has the value 0, which makes it the weave of a rug that names none.
/// </summary>
internal enum Weave { Lattice, Medallion, Stripes, Zigzag, Flowers, Plain, Braided }

/// <summary>A carpet with a border, and fringes at its short ends. Laid on a box or an oval; the pattern is centred on it.</summary>
internal sealed class Rug : Ground
{
    private const int FRINGE = 2, BORDER = 7;

    public Material Wool { get; init; } = Material.Blood;

    /// <summary>Of the border and the pattern.</summary>
    public Material Trim { get; init; } = Material.Gold;

    public Weave Weave { get; init; }

    /// <summary>Of the field; 2 is deep and grand, 4 bright.</summary>
    public int Shade { get; init; } = 2;

    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        // The box starts inside out, so the first pixel of the shape sets all four sides.
        int left = land.Width, top = land.Height, right = 0, bottom = 0;
        for (var y = 0; y < land.Height; y++)
            for (var x = 0; x < land.Width; x++)
                if (inside.Has(x, y))
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x), Math.Max(bottom, y));
        // A square rug counts as lying, not upright.
        var isUpright = bottom - top > right - left;
        // One row more than the rug is tall, to make room for the shadow beneath it.
        land.Map(left, top, right - left + 1, bottom - top + 2, (x, y, old) =>
        {
            if (!inside.Has(x, y))
                return inside.Has(x, y - 1) && !isUpright ? old.Step(-1) : old;
            var depth = Depth(inside, x, y);
            // A braided rug leaves here, before fringe and border. It uses the field's own value
            // as depth, so its rings follow the shape and not square corners.
            if (Weave == Weave.Braided)
                return Braid((int)inside[x, y], x + y);
            // The fringe is measured from the box, two pixels at either short end. Every other
            // line is a thread and the ground shows between them. On an oval only the tips come
            // this close.
            if (Math.Min(isUpright ? y - top : x - left, isUpright ? bottom - y : right - x) < FRINGE)
                return (isUpright ? x : y) % 2 == 0 ? "bone5" : old;
            int across = Math.Abs(x - (left + right) / 2), down = Math.Abs(y - (top + bottom) / 2);
            // An upright rug swaps its two distances and halves, so that the pattern turns with
            // it.
            return depth < BORDER ? Edge(depth, across + down)
                : isUpright ? Pattern(down, across, (bottom - top) / 2, (right - left) / 2) : Pattern(across, down, (right - left) / 2, (bottom - top) / 2);
        });
    }

    /// <summary>Pixels from the edge, with square corners.</summary>
    private static int Depth(Field inside, int x, int y)
    {
        var depth = 0;
        // The count stops at BORDER, so 7 means "7 or more" and the middle costs no further steps.
        while (depth < BORDER && inside.Has(x - depth - 1, y) && inside.Has(x + depth + 1, y) && inside.Has(x, y - depth - 1) && inside.Has(x, y + depth + 1))
            depth++;
        return depth;
    }

    /// <summary>
    /// Rings are three pixels wide, and of every three the second is Trim. With Shade 2, depth 4
    /// and along 9, the ring is 4 / 3 = 1, hence Trim, and the shade is 2 + 1 + 1 = 4, the last 1
    /// being a stitch.
    /// </summary>
    private Ink Braid(int depth, int along) =>
        new(depth / 3 % 3 == 1 ? Trim : Wool, depth == 0 ? Shade - 1 : Shade + depth / 3 % 2 + (depth % 3 == 1 && along % 3 == 0 ? 1 : 0));

    private Ink Edge(int depth, int along) => depth switch
    {
        2 or 6 => new(Trim, Shade + 1),
        4 when along % 4 < 2 && Weave != Weave.Plain => new(Trim, Shade + 2),
        _ => new(Wool, Shade - 1),
    };

    /// <param name="along">From the middle, the long way.</param>
    private Ink Pattern(int along, int across, int halfLong, int halfWide)
    {
        Ink field = new(Wool, Shade), light = field.Step(1), trim = new(Trim, Shade + 1);
        // The distance to the nearest multiple of 12: 0, 3, 6 and 9 give 0, 3, 6 and 3. Motifs
        // thus repeat every 12 pixels and mirror themselves.
        int u = Math.Abs((along + 6) % 12 - 6), v = Math.Abs((across + 6) % 12 - 6);
        return Weave switch
        {
            Weave.Lattice => u + v == 6 ? light : u + v == 0 ? trim.Step(1) : field,
            Weave.Stripes => (along / 3 % 6) switch { 0 => trim, 2 or 4 => light, _ => field },
            Weave.Zigzag => ((along + v) / 2 % 8) switch { 0 => trim, 3 or 5 => light, _ => field },
            Weave.Flowers =>
                (u, v) switch { (0, 0) => trim.Step(2), ( < 3, < 3) when u + v < 3 => u == v ? light : trim, (6, 6) or (5, 6) or (6, 5) => light, _ => field },
            Weave.Medallion => (int)(12 * (along / (halfLong * 0.75) + across / Math.Max(1.0, halfWide - BORDER))) switch
            {
                0 or 1 => trim.Step(1),
                4 or 10 => trim,
                5 or 6 or 7 => (along + across) % 4 < 2 ? light : field,
                2 or 3 or 8 or 9 => field.Step(-1),
                > 19 => light,
                _ => (u % 6, v % 6) == (0, 0) ? light : field,
            },
            _ => field,
        };
    }
}

/// <summary>This side is ours.</summary>
internal sealed class ChalkLine : Ground
{
    public override float Rough => 0;

    /// <summary>
    /// Halving y gives two rows the same hash, so gaps in the chalk are at least two pixels tall.
    /// Neither frame nor seed enters, so the gaps stay where they are.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) =>
        land.Map((x, y, old) => inside.Has(x, y) && Noise.Hash(x, y / 2, 4) > 0.12 ? "bone6" : old);
}
