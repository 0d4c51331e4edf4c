using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What is lit outdoors from the first evening on, as a picture that lies over everything and that the hour does not tint.</summary>
internal static class Evening
{
    /// <summary>So many pixels round a lamp its glass may reach.</summary>
    private const int PANE = 8;

    private static readonly (double Part, Ink Ink)[] RINGS = [(0.3, Gold(5, 92)), (0.55, Gold(5, 62)), (0.8, Gold(4, 42)), (1, Gold(4, 20))];

    /// <param name="seen">The finished map: a window behind a tree stays dark.</param>
    /// <returns>None where there are no lamps.</returns>
    public static Canvas? Lights(IEnumerable<Placed> things, Func<Canvas> seen)
    {
        Placed[] lit = [.. things.Where(placed => placed.Thing.Lamps.Length > 0)];
        if (lit.Length == 0)
            return null;
        var map = seen();
        var lights = new Canvas(map.Width, map.Height);
        foreach (var placed in lit)
            foreach (var (x, y, radius) in placed.Thing.Lamps)
            {
                Halo(lights, placed.Across(x), placed.Y + y, radius * 0.7, radius * 0.7);
                // What a lamp or a low window throws on the ground before it.
                if (placed.Foot - placed.Y - y < radius * 1.5)
                    Halo(lights, placed.Across(x), placed.Foot + (radius < 2 * Landscape.TILE ? 5 : -4), radius, radius * 0.55, firstRing: 1);
            }
        foreach (var placed in lit)
            foreach (var (x, y, _) in placed.Thing.Lamps)
                Panes(lights, map, placed, x, y);
        return lights;
    }

    private static void Halo(Canvas lights, int middleX, int middleY, double wide, double high, int firstRing = 0) =>
        lights.Map(middleX - (int)wide, middleY - (int)high, 2 * (int)wide + 1, 2 * (int)high + 1, (x, y, old) =>
        {
            var away = double.Hypot((x - middleX) / wide, (y - middleY) / high) + ((x + y) & 1) * 0.05;
            var ring = Array.FindIndex(RINGS, firstRing, ring => away <= ring.Part);
            return ring >= 0 && RINGS[ring].Ink.Alpha > old.Alpha ? RINGS[ring].Ink : old;
        });

    /// <summary>Glass that mirrors the sky by day turns golden, and flames keep their colour.</summary>
    private static void Panes(Canvas lights, Canvas map, Placed placed, int lampX, int lampY)
    {
        for (var y = lampY - PANE; y <= lampY + PANE; y++)
            for (var x = lampX - PANE; x <= lampX + PANE; x++)
            {
                var ink = placed.Thing.Picture[x, y];
                if (!ink.IsSolid || map[placed.Across(x), placed.Y + y] != ink)
                    continue;
                if (ink.Material == Material.Sky && ink.Shade >= 3)
                    lights[placed.Across(x), placed.Y + y] = ink.Shade switch { 3 => "rust4", 4 => "gold5", _ => "gold6" };
                else if (ink.Material == Material.Gold && ink.Shade >= 5 && placed.Thing.Shines)
                    lights[placed.Across(x), placed.Y + y] = ink;
            }
    }

    private static Ink Gold(int shade, int alpha) => new Ink(Material.Gold, shade).WithAlpha(alpha);
}
