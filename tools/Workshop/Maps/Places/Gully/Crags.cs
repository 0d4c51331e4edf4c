/*
 * Paints a deep gorge and the rocks that rise out of it. Gorge fills its ground with a river, firs
 * and mist; Crag paints turf on its region and a rock face below the region's front edge. Gorge
 * has to be laid first, because the foot of a Crag's face gives back the ink that was there
 * before. Shapes come from noise over pixel coordinates and the seed, so the same seed paints the
 * same rocks.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A long way down: a river like a thread, firs like moss, and mist over both.</summary>
internal sealed class Gorge : Ground
{
    public override Terrain? Terrain => Maps.Terrain.Solid;
    public override Gleam Gleam => Gleam.None;

    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        land.Map((x, y, _) =>
        {
            // Sideways distance from the river's midline: under 3 is water, under 5 is bank. The
            // odd-pixel bonus of 0.04 dithers the border between the two night inks: a noise of
            // 0.40 gives night2 on even pixels, and 0.44, so night3, on odd ones.
            var fromTheRiver = Math.Abs(x - River(y));
            return fromTheRiver < 3 ? Noise.Hash(x / 2, y / 3, seed) < 0.2 ? "sky5" : "sky3"
                : fromTheRiver < 5 ? "water2"
                : Noise.At(x / 40.0, y / 26.0, seed) + (x + y) % 2 * 0.04 < 0.42 ? "night2" : "night3";
        });
        var dice = new Dice(seed);
        // Rows run from back to front, so a nearer fir covers the one behind it. Firs keep more
        // than 10 pixels from the midline, and the noise is the ground's own, so they gather on
        // its darker patches.
        for (var y = 0; y < land.Height; y += 5)
            for (var x = dice.Roll(0, 9); x < land.Width; x += dice.Roll(5, 16))
                if (Math.Abs(x - River(y)) > 10 && Noise.At(x / 40.0, y / 26.0, seed) < 0.46)
                    land.Row(x, y - 4, 1, "teal2").Rect(x - 1, y - 3, 3, 2, "teal2").Row(x - 2, y - 1, 5, "teal1").Row(x + 1, y - 2, 1, "teal1");
        // Mist comes last because it has to lie over river and firs alike. The noise is stretched
        // to 70 across and 13 down, which draws it out into flat banks.
        land.Map((x, y, old) => (Noise.Rough(x / 70.0, y / 13.0, seed + 2) + (x + y) % 2 * 0.03) switch
        {
            > 0.72 => "night5", > 0.62 => "night4", _ => old,
        });

        // Midline of the river at a given row. At row 0 both sines are zero and it lies at 47% of
        // the width; further down it strays by at most 28 pixels, 22 and 6 together.
        double River(int y) => land.Width * 0.47 + Math.Sin(y / 47.0) * 22 + Math.Sin(y / 19.0) * 6;
    }
}

/// <summary>Turf on a rock whose foot is lost in the gorge. Lay the farthest first: the nearer ones stand before its face.</summary>
/// <param name="beds">The rock's layers, from the top down.</param>
internal sealed class Crag(Sward sward, params Material[] beds) : Ground
{
    /// <summary>
    /// Thickness of one rock layer in pixels. With two materials the pattern repeats every 34 rows.
    /// </summary>
    private const int BED = 17;

    /// <summary>
    /// How many pixels the face reaches below the turf. Settle and Face both measure with it, so
    /// the blocked tiles follow the painted rock.
    /// </summary>
    public int High { get; init; } = 110;

    /// <summary>It is a ledge on a higher one, in whose shade its back lies.</summary>
    public bool IsLedge { get; init; }

    public override Terrain? Terrain => Maps.Terrain.Plain;

    /// <summary>Nobody stands half on its face.</summary>
    public override void Settle(Ways ways, Field inside)
    {
        base.Settle(ways, inside);
        // A pixel counts as face when it lies outside the turf but has turf above it within High
        // rows. A tile is blocked once such pixels cover the share in FACE_ON_A_TILE.
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
                if (Covers((i, j) => !inside.Has(i, j) && inside.RowsTo(i, j, -1, High) <= High, x, y, Terrace.FACE_ON_A_TILE))
                    ways.Block(x, y);
    }

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        new Turf(sward) { Wild = 0.7 }.Paint(land, inside, frame, seed);
        land.Map((x, y, old) => inside.Has(x, y) ? Top(inside, x, y, old) : Face(inside, x, y, old, seed));
    }

    /// <summary>
    /// The first match wins. On a ledge the shadow is tested before the light on the back rim, so
    /// the six rows at its back turn dark and that rim is not lit.
    /// </summary>
    private Ink Top(Field inside, int x, int y, Ink old) =>
        !inside.Has(x, y + 1) || !inside.Has(x - 1, y) ? sward.Light.Step(1)
        : !inside.Has(x + 1, y) ? sward.Dark
        : IsLedge && !inside.Has(x, y - 6) ? Light.Shadow[old]
        : !inside.Has(x, y - 1) ? sward.Light.Step(1) : old;

    private Ink Face(Field inside, int x, int y, Ink old, int seed)
    {
        // No side of a rock is plumb.
        x += (int)((Noise.At(y / 9.0, x / 60.0, seed) - 0.5) * 9 + (Noise.At(y / 3.0, x / 60.0, seed + 2) - 0.5) * 4);
        // Rows up to the turf, measured at the shifted x, which makes the sides waver. More than
        // High means there is none in reach, and the old ink stays except for a dark line close to
        // the edge.
        var down = inside.RowsTo(x, y, -1, High);
        if (down > High)
            return inside[x, y] > -1.3f ? new(beds[0], 1) : old;
        // Length of the grass fringe over the rock. It depends on the column and not on the row,
        // so blades hang straight, and the last row of each is a step darker.
        var hanging = (int)(Noise.At(x / 2.5, 0, seed) * 3 + Noise.At(x / 11.0, 0, seed + 1) * 4);
        if (down <= hanging)
            return sward.Dark.Step(down == hanging ? -1 : 0);
        // 0 at the turf and 1 at the foot, roughened by noise and dither. With High at 110 the
        // bands below change near rows 66, 86 and 102, and past the last the gorge shows through.
        var depth = down / (double)High + (Noise.At(x / 9.0, y / 30.0, seed) - 0.5) * 0.16 + (x + y) % 2 * 0.05;
        // Layers are counted from the map's rows, with 5 in place of the seed, so they run on from
        // one rock to the next. Row 40 without waver gives 40 / 17 = 2, and with two beds that is
        // the first again.
        var bedded = y + (int)(Noise.At(x / 34.0, y / 60.0, 5) * 12);
        // True where the edge five pixels to the right lies more than 4 rows higher, or is
        // missing. The limit of High + 9 keeps a miss more than 4 above down even at the foot of
        // the face.
        var turnsAway = inside.RowsTo(x + 5, y, -1, High + 9) - down > 4;
        var shade = Math.Max(1, Rock.Shade(x, y) - (turnsAway ? 1 : 0) - (bedded % BED == 0 || down <= hanging + 2 ? 1 : 0));
        return depth switch
        {
            > 0.93 => old,
            > 0.78 => new(Material.Night, shade > 2 ? 3 : 2),
            > 0.6 => new(Material.Night, Math.Clamp(shade, 1, 3)),
            _ => new(beds[bedded / BED % beds.Length], shade),
        };
    }
}
