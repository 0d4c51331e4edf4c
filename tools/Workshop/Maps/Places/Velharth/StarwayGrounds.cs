/*
 * Three grounds for maps that hang in the sky: a hole that shows the stars, a road of glass, and
 * the rock below an island. Each goes over the picture pixel by pixel, asks the field how far
 * inside the region the pixel lies, and returns either a new ink or the old one. The field is
 * above zero inside and falls below it outside, which lets each ground paint past its own edge.
 * They therefore depend on what was laid before them.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Nothing to stand on, and nothing painted: the stars behind the map show through.</summary>
internal sealed class OpenSky : Ground
{
    /// <summary>In a dome it has a brass frame.</summary>
    public bool IsFramed { get; init; }

    public override float Rough => 0;
    public override Terrain? Terrain => Maps.Terrain.Solid;
    public override Gleam Gleam => Gleam.None;

    /// <summary>
    /// Inside, the ink is taken away, so whatever was painted there is lost. The frame lies outside
    /// the region, four units wide, and needs that much room; without it the surroundings stay as
    /// they were.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) => inside[x, y] switch
    {
        > 0 => Ink.None,
        > -1 when IsFramed => "gold2",
        > -3 when IsFramed => (x + y) % 9 == 0 ? "gold6" : "gold4",
        > -4 when IsFramed => "gold1",
        _ => old,
    });
}

/// <summary>Six-sided panes, a hand thick, with the dark below them.</summary>
internal sealed class GlassRoad : Ground
{
    private const int WIDE = 16, HIGH = 10, THICK = 6, CLEAR = 205;
    /// <summary>
    /// A name given twice comes up twice as often: violet4 and night4 each have two chances in
    /// seven.
    /// </summary>
    private static readonly Ink[] PANES = ["violet4", "violet4", "night4", "violet5", "night4", "sky4", "violet3"];

    public override float Rough => 0;
    public override Terrain? Terrain => Maps.Terrain.Plain;

    /// <summary>
    /// Finds the nearest and second nearest of the pane centres round a pixel. Odd rows are shifted
    /// by half a pane, which makes the cells six-sided. Where both centres are almost equally near
    /// there is a joint, light on the upper left of a pane and violet on the lower right. Only the
    /// body of the glass is see-through; joints and specks are opaque.
    /// </summary>
    public static Ink Pane(int x, int y)
    {
        double best = 9, second = 9;
        // Both start at 9, farther than the nearest centres can be, so the first ones tried
        // replace them.
        var (pane, across) = (0.0, 0.0);
        for (var row = y / HIGH - 1; row <= y / HIGH + 1; row++)
            for (var column = x / WIDE - 1; column <= x / WIDE + 1; column++)
            {
                double dx = (x + 0.5) / WIDE - column - (row & 1) * 0.5, dy = ((y + 0.5) / HIGH - row) * 0.87, away = double.Hypot(dx, dy);
                // A new nearest centre pushes the old one down to second place. The pane's number
                // comes from its column and row, so its pixels agree on one colour.
                if (away < best)
                    (second, best, pane, across) = (best, away, Noise.Hash(column, row, 4), dx + dy);
                else
                    second = Math.Min(second, away);
            }
        var glass = PANES[(int)(pane * PANES.Length)];
        return second - best < 0.09 ? across < 0 ? "sky6" : "violet5"
            : Noise.Hash(x, y, 2) < 0.006 ? "bone6"
            : (Math.Abs(across + 0.2) < 0.07 ? glass.Step(1) : glass).WithAlpha(CLEAR);
    }

    /// <summary>
    /// From the middle outwards: glass, a sky4 band, a pale rim. Outside, only pixels up to six
    /// rows below the region are painted, as the thickness of the pane; the sixth row is the
    /// lightest.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) => inside[x, y] switch
    {
        > 2.4f => Pane(x, y),
        > 1.2f => "sky4",
        > 0 => "bone6",
        _ => inside.RowsTo(x, y, -1, THICK) is var down and <= THICK ? new(Material.Sky, down == THICK ? 5 : x % 7 == 0 ? 4 : down < 3 ? 2 : 3) : old,
    });
}

/// <summary>The rock under an island that has nothing under it. It hangs deepest below the middle.</summary>
internal sealed class Keel : Ground
{
    private const int DEEPEST = 64;

    public override Gleam Gleam => Gleam.None;

    /// <summary>
    /// Within the island only the rim is drawn, and bare pixels are filled. Below it, each column
    /// of rock hangs down as far as its reach, and farther down the old picture stays.
    /// </summary>
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        if (inside.Has(x, y))
            return !inside.Has(x, y + 2) || !inside.Has(x - 1, y)
                || !inside.Has(x, y - 1) ? "stone6" : !inside.Has(x + 1, y) ? "stone3" : old.IsNone ? "stone5" : old;
        var down = inside.RowsTo(x, y, -1, DEEPEST);
        if (down > DEEPEST)
            return old;
        // Teeth are eleven pixels wide. The middle column loses nothing and the outer ones lose
        // 11, while each tooth gets up to 16 of its own.
        var tooth = Math.Abs(x % 11 - 5) * -2.2 + Noise.Hash(x / 11, seed) * 16;
        // The field is read 34 rows above the edge, where it is greater under the middle of the
        // island. A reading of 20 with a tooth of 8 gives 14 + 23 + 8 = 45 rows. The least is 14 -
        // 11 = 3, the most 64.
        var reach = Math.Min(DEEPEST, 14 + Math.Max(0, inside[x, y - down - 34]) * 1.15 + tooth);
        return down > reach ? old
            : down < 3 ? "night2"
            : new Ink(down + (x + y) % 2 * 4 > reach * 0.6 ? Material.Violet : Material.Stone, Math.Max(1, Rock.Shade(x, y) - (down > reach - 5 ? 1 : 0)));
    });
}
