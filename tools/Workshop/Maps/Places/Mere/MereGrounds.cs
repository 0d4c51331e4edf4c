using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The hole in the lake bed. Far down, everything that was never said goes round and round in very small writing.</summary>
/// <param name="eyeX">Round this tile it turns.</param>
internal sealed class Abyss(double eyeX, double eyeY) : Ground
{
    private const int WALL = 46, LINE = 13;

    public override Terrain? Terrain => Maps.Terrain.Solid;

    public override float Rough => 4;

    /// <summary>Rock that loses itself in the dark.</summary>
    public static Ink Face(int x, int down, int high) =>
        (Rock.Shade(x, down) + 1 - (down + (x + down) % 2 * 2) * 5 / high) is var shade and > 0 ? new Ink(Material.Night, Math.Min(shade, 4)) : "night0";

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) => inside[x, y] switch
    {
        <= -2 => old,
        <= 0 => "bone6",
        _ when inside.Below(x, y, WALL) is var down and <= WALL => Face(x, down, WALL),
        < 3 => "night2",
        _ => Writing(x, y),
    });

    private Ink Writing(int x, int y)
    {
        double dx = x - eyeX * Landscape.TILE, dy = (y - eyeY * Landscape.TILE) * 1.5, away = double.Hypot(dx, dy), turn = Math.Atan2(dy, dx) / Math.Tau + 0.5;
        var wound = away + turn * LINE;
        var line = (int)(wound / LINE);
        var along = turn * (line + 1 - turn / 2) * LINE * 5.4;
        var stroke = wound % LINE - LINE / 2.0 + Math.Sin(along * 1.1) * 4.4 * Noise.At(along / 5, line, 3);
        if (Math.Abs(stroke) < 1.3 && Noise.At(along / 13, line * 3, 5) > 0.36)
            return new(Material.Violet, away < 60 ? 4 : away < 130 ? 3 : away < 230 ? 2 : 1);
        return away + (x + y) % 2 * 14 < 50 ? "violet1" : away + (x + y) % 2 * 14 < 150 ? "violet0" : "night0";
    }
}

/// <summary>The last of the ink, on its way down. One steps over it.</summary>
internal sealed class Trickle : Ground
{
    public override bool Flows => true;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) => inside[x, y] switch
    {
        <= -3 => old,
        <= 0 => old.Step(-1),
        _ when !inside.Has(x, y - 1) => "night0",
        > 1.5f when Noise.Hash((x - frame * 2) / 4, y, seed) < 0.07 => "night5",
        _ => inside.Has(x, y + 1) ? "night1" : "night3",
    });
}

/// <summary>A warm patch on the ledge. The map's own lamps would put out the writing in the Abyss.</summary>
internal sealed class Lamplight : Ground
{
    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) => old.Material != Material.Night || old.Shade < 2 ? old
        : (inside[x, y] + (x + y) % 2 * 2) switch
        {
            <= 0 => old,
            < 5 => (x + y) % 2 == 0 ? old : old.As(Material.Earth),
            < 12 => old.As(Material.Earth),
            _ => old.As(Material.Earth).Step(1),
        });
}

/// <summary>Blank paper, ruled by somebody who had hopes.</summary>
internal static class Notepaper
{
    public static readonly Ink WHITE = "bone6", RULE = "bone5";

    /// <summary>The lines give out before the edge, so that nobody sees where the sheet ends.</summary>
    public static Canvas Ruled(Canvas sheet, int first, int last, int apart) => sheet.Map((x, y, old) =>
        y >= first && y <= last && (y - first) % apart == 0 && Math.Min(x, sheet.Width - x) > 6 + Noise.Hash(x / 3, y) * 22 ? RULE : old);

    public static Canvas Blot(int size, int seed)
    {
        var (blot, dice) = (new Canvas(size * 5, size * 3 + 4), new Dice(seed));
        double x = blot.Width / 2.0, y = blot.Height / 2.0;
        for (var drop = 0; drop < 7; drop++)
            blot.Oval(x + dice.Between(-2, 2) * size, y + dice.Between(-1.2, 1.2) * size, dice.Between(0.8, 1.8), 1, "night1");
        for (var lobe = 0; lobe < 9; lobe++)
            blot.Oval(x + dice.Between(-0.9, 0.9) * size, y + dice.Between(-0.45, 0.45) * size, size * dice.Between(0.2, 0.45), size * 0.2, "night1");
        return blot.Oval(x, y, size * 0.85, size * 0.5, "night1").Row((int)x - size / 2, (int)(y - size * 0.3), size / 3, "night3");
    }
}
