using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// What is lit outdoors from the first evening on. Lamps and windows shine over everything; the ground round them lies under
/// people's feet in its own colours. The hour tints neither.
/// </summary>
internal sealed class Evening(Placed[] lit, Canvas seen, Gleam[] surface)
{
    /// <summary>So many pixels round a lamp its glass may reach.</summary>
    private const int PANE = 8;

    /// <summary>A lamp's light on the ground is wider than the air that glows round it, and seen from the side.</summary>
    private const double AIR = 0.62, FLAT = 0.6;

    private static readonly (double Part, int Alpha)[]
        AIR_RINGS = [(0.3, 84), (0.55, 52), (0.8, 30), (1, 14)],
        GROUND_RINGS = [(0.36, 225), (0.6, 165), (0.82, 100), (1, 45)];

    /// <summary>Grass and stone are warm near a flame.</summary>
    private static readonly InkTable WARM = new(ink => ink.Material switch
    {
        Material.Leaf => ink.As(Material.Moss),
        Material.Teal => ink.As(Material.Leaf),
        Material.Stone or Material.Night => ink.As(Material.Earth),
        _ => ink,
    });

    /// <summary>Snow among many lanterns.</summary>
    private static readonly InkTable GOLDEN = new(ink => ink.Material switch
    {
        Material.Stone when ink.Shade == 6 => "gold6",
        Material.Stone or Material.Water => ink.As(Material.Skin),
        _ => WARM[ink],
    });

    /// <returns>None where there are no lamps.</returns>
    public static Evening? Of(Landscape land, IEnumerable<Placed> things)
    {
        Placed[] lit = [.. things.Where(placed => placed.Thing.Lights.Length > 0)];
        return lit.Length == 0 ? null : new(lit, land.Render(hasSun: false).Whole, land.Surfaces());
    }

    /// <summary>The lamps themselves, and the air round them.</summary>
    public Canvas Shining()
    {
        var lights = new Canvas(seen.Width, seen.Height);
        foreach (var placed in lit)
            foreach (var (x, y, radius) in placed.Thing.Lights)
                Glow(lights, placed.Across(x), placed.Y + y, radius * AIR);
        foreach (var placed in lit)
            foreach (var (x, y, _) in placed.Thing.Lights)
                Panes(lights, placed, x, y);
        return lights;
    }

    /// <summary>The ground in lamplight, and the water that mirrors it: whoever swims there is nearer than both.</summary>
    public Canvas Ground()
    {
        var ground = Embers(new Canvas(seen.Width, seen.Height));
        foreach (var placed in lit)
            foreach (var (x, y, radius) in placed.Thing.Lights)
            {
                // A high window lights nothing but the air.
                if (placed.Foot - placed.Y - y < radius * 1.5)
                    Pool(ground, placed.Across(x), placed.Foot + (placed.Thing.Plan[0].Length > 2 ? 4 : -4), radius * 1.15);
                Mirror(ground, placed.Across(x), placed.Y + y, placed.Thing.IsFlat ? placed.Y + y + PANE : placed.Foot - 3, radius);
            }
        return ground;
    }

    /// <summary>They keep the colours of the day, and so does the rock beside them, the less the farther.</summary>
    private Canvas Embers(Canvas ground)
    {
        const int REACH = 26, BRIGHTEST = 170;
        if (!surface.Contains(Gleam.Ember))
            return ground;
        var away = Array.ConvertAll(surface, static one => one == Gleam.Ember ? 0f : REACH);
        Spread(Enumerable.Range(0, away.Length), -1);
        Spread(Enumerable.Range(0, away.Length).Reverse(), 1);
        return ground.Map((x, y, none) => (away[y * seen.Width + x], SurfaceAt(x, y)) switch
        {
            (_, Gleam.Ember) => seen[x, y].WithAlpha(240),
            ( < REACH and var far, Gleam.Ground) => seen[x, y].WithAlpha((int)(BRIGHTEST * (1 - far / REACH)) / 12 * 12),
            _ => none,
        });

        void Spread(IEnumerable<int> pixels, int from)
        {
            foreach (var i in pixels)
                foreach (var (neighbour, step) in (ReadOnlySpan<(int, float)>)[(i + from, 1), (i + from * seen.Width, 1), (i + from * (seen.Width + 1), 1.4f), (i + from * (seen.Width - 1), 1.4f)])
                    if ((uint)neighbour < (uint)away.Length)
                        away[i] = Math.Min(away[i], away[neighbour] + step);
        }
    }

    /// <summary>What a whole tree of lanterns lights. Rings as few as a lamp's would show at this size.</summary>
    public Canvas Square(int middleX, int middleY, int radius)
    {
        const int RINGS = 14, BRIGHTEST = 215;
        var soft = Enumerable.Range(1, RINGS).Select(ring => ring / (double)RINGS)
            .Select(part => (part, (int)(BRIGHTEST * (1 - part * part * (3 - 2 * part)) + 8))).ToArray();
        var ground = new Canvas(seen.Width, seen.Height);
        Rings(ground, middleX, middleY, radius, radius * FLAT, soft, (x, y, alpha) => SurfaceAt(x, y) == Gleam.Ground ? GOLDEN[seen[x, y]].WithAlpha(alpha) : Ink.None);
        return ground;
    }

    private void Glow(Canvas lights, int middleX, int middleY, double radius) => Rings(lights, middleX, middleY, radius, radius, AIR_RINGS, (x, y, alpha) =>
        SurfaceAt(x, y) == Gleam.None ? Ink.None : new Ink(Material.Gold, alpha > 40 ? 5 : 4).WithAlpha(alpha));

    private void Pool(Canvas ground, int middleX, int middleY, double radius) => Rings(ground, middleX, middleY, radius, radius * FLAT, GROUND_RINGS, (x, y, alpha) =>
        SurfaceAt(x, y) == Gleam.Ground ? WARM[seen[x, y]].WithAlpha(alpha) : Ink.None);

    private static void Rings(Canvas canvas, int middleX, int middleY, double wide, double high, (double Part, int Alpha)[] rings, Func<int, int, int, Ink> ink) =>
        canvas.Map(middleX - (int)wide, middleY - (int)high, 2 * (int)wide + 1, 2 * (int)high + 1, (x, y, old) =>
        {
            var away = double.Hypot((x - middleX) / wide, (y - middleY) / high) + ((x + y) & 1) * 0.05;
            var ring = Array.FindIndex(rings, ring => away <= ring.Part);
            return ring >= 0 && rings[ring].Alpha > old.Alpha && ink(x, y, rings[ring].Alpha) is { IsNone: false } lit ? lit : old;
        });

    /// <summary>A broken golden line on the water, as long as the lamp is high.</summary>
    private void Mirror(Canvas ground, int x, int lampY, int footY, int radius)
    {
        var first = footY;
        while (first < footY + radius && SurfaceAt(x, first) != Gleam.Water)
            first++;
        var length = Math.Min(Math.Max(first - lampY + PANE, 2 * PANE), radius);
        for (var row = 0; row < length && first < footY + radius; row += 2)
        {
            var half = 1 + (int)(Noise.Hash(x, first + row, 3) * 3 * (1 - row / (double)length) + 0.6);
            var wobble = (int)Math.Round(Math.Sin(row * 0.9 + x) * 1.4);
            for (var i = x + wobble - half; i <= x + wobble + half; i++)
                if (SurfaceAt(i, first + row) == Gleam.Water)
                    ground[i, first + row] = new Ink(Material.Gold, row < length / 2 ? 6 : 5).WithAlpha(230 - 150 * row / length);
        }
    }

    private Gleam SurfaceAt(int x, int y) => seen.Holds(x, y) ? surface[y * seen.Width + x] : Gleam.None;

    /// <summary>Glass that mirrors the sky by day turns golden, and flames keep their colour. A window behind a tree stays dark.</summary>
    private void Panes(Canvas lights, Placed placed, int lampX, int lampY)
    {
        var picture = placed.Thing.Frame(0, hasSun: false);
        for (var y = lampY - PANE; y <= lampY + PANE; y++)
            for (var x = lampX - PANE; x <= lampX + PANE; x++)
            {
                var ink = picture[x, y];
                if (!ink.IsSolid || seen[placed.Across(x), placed.Y + y] != ink)
                    continue;
                if (ink.Material == Material.Sky && ink.Shade >= 3)
                    lights[placed.Across(x), placed.Y + y] = ink.Shade switch { 3 => "rust4", 4 => "gold5", _ => "gold6" };
                else if (ink.Material == Material.Gold && ink.Shade >= 5 && (placed.Thing.Shines || ink != placed.Thing.Picture[x, y]))
                    lights[placed.Across(x), placed.Y + y] = ink;
            }
    }
}

/// <summary>What becomes of lamplight where it falls: nothing shines in the sky or in an abyss, water mirrors it, and what stands about only glows. Embers shine by themselves.</summary>
internal enum Gleam : byte { None, Water, Ground, Thing, Ember }
