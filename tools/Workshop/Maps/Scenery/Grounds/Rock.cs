/*
 * Shades rock walls and builds caves out of them. Rock.Shade gives the light at one place on a
 * wall from hashes and noise alone; Rock.Face wraps it for others to call, and Cavern uses it
 * directly. Cavern measures how far the floor lies below each pixel of rock, and that distance
 * decides between wall, upper edge and dark mass. Settle then makes the floor the only place to
 * walk.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// The faces of rock: big upright buttresses first, lit on their left shoulder, then the broken faces of the stone on them;
/// one light for each face, and cracks only where two meet at an angle.
/// </summary>
internal static class Rock
{
    private const double WIDE = 12, HIGH = 9.5;

    /// <summary>For terraces and cliffs.</summary>
    public static Func<int, int, int, Ink> Face(Material stone) => (x, down, high) =>
        new(stone, down >= high ? 0 : down == high - 1 ? 1 : Math.Max(1, Shade(x, down) - (down <= 2 ? 1 : 0)));

    /// <summary>Shade of a place on a wall of rock, from 1 to 5.</summary>
    public static int Shade(int x, int y)
    {
        double best = 99, second = 99, toX = 0, toY = 0;
        int face = 0, other = 0, column = (int)Math.Floor(x / WIDE), row = (int)Math.Floor(y / HIGH);
        // Two columns are searched to either side but only one row, because stagger and jitter can
        // push a middle up to 0.8 of a cell sideways and only 0.3 up or down.
        for (var j = row - 1; j <= row + 1; j++)
            for (var i = column - 2; i <= column + 2; i++)
            {
                double dx = (x - (i + 0.5 + (j & 1) * 0.5 + (Noise.Hash(i, j, 1) - 0.5) * 0.6) * WIDE) / WIDE,
                    dy = (y - (j + 0.5 + (Noise.Hash(i, j, 2) - 0.5) * 0.6) * HIGH) / HIGH,
                    away = dx * dx + dy * dy;
                // The right side is read before anything is assigned, so the old best and its face
                // move down to second place intact.
                if (away < best)
                    (second, other, best, toX, toY, face) = (best, face, away, dx, dy, i * 31 + j);
                else if (away < second)
                    (second, other) = (away, i * 31 + j);
            }
        // Buttresses are about a tile wide, and none like the next.
        var along = x + (Noise.At(0, y / 7.0, 12) - 0.5) * 5;
        // The borders lie at multiples of 16, each moved right by 0 to 5 pixels. A place left of
        // its own border belongs to the buttress before: at 34, with the border at 36, it falls to
        // the one that starts near 16.
        int buttress = (int)Math.Floor(along / 16),
            from = buttress * 16 + (int)(Noise.Hash(buttress, 3) * 6),
            to = (buttress + 1) * 16 + (int)(Noise.Hash(buttress + 1, 3) * 6);
        if (along < from)
            (from, to) = ((buttress - 1) * 16 + (int)(Noise.Hash(buttress - 1, 3) * 6), from);
        // Runs from 0 at the left border to 1 at the right. A buttress is 11 to 21 pixels wide, so
        // this never divides by zero.
        var across = (along - from) / (to - from);
        // Brightest just past the left border, then falling to the right. In the middle of a stone
        // with a neutral hash, 0.2 across gives 0.23 and shade 4, while 0.8 gives -0.34 and shade
        // 2.
        var light = (across < 0.12 ? 0.1 : 0.42 - across * 0.95) + (-0.55 * toX - 0.8 * toY) * 0.75 + (Noise.Hash(face, 5) - 0.5) * 0.35;
        var shade = light > 0.46 ? 5 : light > 0.12 ? 4 : light > -0.3 ? 3 : 2;
        // Little difference between the two distances means a joint. Only some pairs of faces show
        // it as a crack, except near the right border, where all do.
        if (Math.Sqrt(second) - Math.Sqrt(best) < 0.1 && (Noise.Hash(face, other) < 0.55 || across > 0.9))
            shade = Math.Max(1, shade - 2);
        return across > 0.93 ? Math.Min(shade, 1 + (y & 1)) : shade;
    }
}

/// <summary>A cave: its floor, and the rock round it, with a wall two tiles high behind.</summary>
internal sealed class Cavern : Ground
{
    private const int HIGH = 30, CELL = 20;
    private const string KEY = "a=stone4 b=stone2 c=stone5 d=stone1";

    private static readonly Canvas[] _marks =
    [
        Stamp.Draw(KEY, "bb........\n..bb...b..\n....bbb...\n....b..bb.\n...b.....b"),
        Stamp.Draw(KEY, ".ca......\ncaab..ca.\n.bb...bb.\n...ca....\n...bb...."),
        Stamp.Draw(KEY, "...aaaaaaa..\n.aaaaaaaaaab\naaaaaaaaaabb\naaaaaaaabbb.\n.bbbbbbbb..."),
        Stamp.Draw(KEY, "a..b..a...b.\nb.a...b.a...\n..b.a...b..a\na...b.a....b"),
        Stamp.Draw(KEY, ".bbbbb.\nbbbbbbb\n.aaaaa."),
    ];

    public Material Stone { get; init; } = Material.Stone;

    public override float Rough => 3;

    /// <summary>
    /// The floor row the wall stands on: from row 10 with floor at row 25 it is 25. With no floor
    /// near, the answer is a row far below the map. Floor itself has none.
    /// </summary>
    public override int? FootOf(Field inside, int x, int y) =>
        inside.Has(x, y) ? null : Above(inside, x, y) is var up && up <= HIGH + 8 ? y + up : inside.Height * 3;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        // Painted in plain stone on a canvas of its own and changed to Stone only at the end, so
        // the inks written out here and in KEY all follow the chosen material.
        var cave = new Canvas(land.Width, land.Height).Map((x, y, _) =>
        {
            if (inside.Has(x, y))
                return Foot(inside, x, y);
            var up = Above(inside, x, y);
            if (up <= HIGH)
                return new Ink(Material.Stone, up == 1 ? 0 : up == 2 ? 1 : Math.Max(1, Rock.Shade(x, HIGH - up) - (up > HIGH - 3 ? 2 : 0)));
            // Rows above the top of the wall. The light lip fades in bands, the third ending
            // unevenly: its limit is 5, 6 or 7 by column. From 8 on, only rock touching floor
            // above or beside it is lightened.
            var edge = up - HIGH;
            bool below = inside.Has(x, y - 1) || inside.Has(x, y - 2), beside = inside.Has(x - 2, y) || inside.Has(x + 2, y);
            return new Ink(Material.Stone, edge == 1 ? 5 : edge == 2 ? 4 : edge < 5 + x * 7 % 3 ? 3 : edge < 8 ? 2 : below ? 3 : beside ? 2 : 1);
        });
        var dice = new Dice(seed);
        for (var y = 0; y < land.Height; y += CELL)
            for (var x = 0; x < land.Width; x += CELL)
                if (dice.Chance(0.6))
                    Mark(cave, dice.Pick<Canvas>(_marks), x + dice.Roll(0, 8), y + dice.Roll(0, 14), "stone3", dice.Chance(0.5));
        land.Map((x, y, _) => cave[x, y].As(cave[x, y].Material == Material.Stone ? Stone : cave[x, y].Material));
    }

    public override void Settle(Ways ways, Field inside)
    {
        // Writes to the whole grid, so it also blocks tiles outside the cave that were open
        // before.
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
                if (Covers(inside.Has, x, y))
                    ways.Open(x, y);
                else
                    ways.Block(x, y);
    }

    /// <summary>Fallen stones and shade at the foot of the wall.</summary>
    private static Ink Foot(Field inside, int x, int y)
    {
        var down = inside.Below(x, y, 6);
        // One hash for four columns: three in ten groups hold a stone 3 high, two in ten one 2
        // high, the rest none. The fourth column stays free as a gap.
        var chance = Noise.Hash(x / 4, 77);
        int high = chance < 0.3 ? 3 : chance < 0.5 ? 2 : 0;
        return down > 5 ? "stone3" : high > 0 && down <= high
            && x % 4 < 3 ? down == high ? "stone2" : x % 4 == 2 ? "stone3" : down == 1 ? "stone5" : "stone4" : down <= 4 ? "stone2" : "stone3";
    }

    /// <summary>
    /// Looks down the map for the nearest floor. HIGH + 9 means none was found, and callers rely on
    /// its being greater than HIGH + 8.
    /// </summary>
    private static int Above(Field inside, int x, int y)
    {
        for (var down = 1; down <= HIGH + 8; down++)
            if (y + down < inside.Height && inside.Has(x, y + down))
                return down;
        return HIGH + 9;
    }
}
