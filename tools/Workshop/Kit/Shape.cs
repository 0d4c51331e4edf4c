using System.Globalization;
using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>Outlines and lines: written as text, or grown from a few points.</summary>
public static class Shape
{
    public static Vector2 V(double x, double y) => new((float)x, (float)y);

    /// <summary>A smooth closed outline. "x,y x,y! ...": a point with ! is a sharp corner, all others are rounded.</summary>
    public static Vector2[] Curve(string text) => Smooth(Parse(text), closed: true);

    /// <summary>A smooth line from the first point to the last, written like a curve.</summary>
    public static Vector2[] Line(string text) => Smooth(Parse(text), closed: false);

    /// <summary>A smooth line through points, with the same number of steps between each two.</summary>
    public static Vector2[] Line(int steps, params ReadOnlySpan<Vector2> points) =>
        Smooth([.. points.ToArray().Select(point => (point, false))], closed: false, steps);

    /// <summary>A limb: ra wide at its start, rb at its end, bulging in between by the belly.</summary>
    public static Vector2[] Limb(Vector2 a, Vector2 b, float ra, float rb, float belly = 0)
    {
        const int ALONG = 6, ROUND = 8;
        var way = b - a;
        float length = MathF.Max(0.01f, way.Length());
        way = way.Length() < 0.01f ? Vector2.UnitY : way / length;
        var side = new Vector2(-way.Y, way.X);
        var outline = new List<Vector2>();
        for (int i = 0; i <= ALONG; i++)
            outline.Add(Flank(i / (float)ALONG, 1));
        for (int i = 1; i < ROUND; i++)
            outline.Add(b + (side * MathF.Cos(i * MathF.PI / ROUND) + way * MathF.Sin(i * MathF.PI / ROUND)) * rb);
        for (int i = ALONG; i >= 0; i--)
            outline.Add(Flank(i / (float)ALONG, -1));
        for (int i = 1; i < ROUND; i++)
            outline.Add(a - (side * MathF.Cos(i * MathF.PI / ROUND) + way * MathF.Sin(i * MathF.PI / ROUND)) * ra);
        return [.. outline];

        Vector2 Flank(float t, int which) => a + way * length * t + side * which * (ra + (rb - ra) * t + belly * MathF.Sin(t * MathF.PI));
    }

    /// <summary>A lock of hair, a leaf, a tongue of flame: broad at the root, bent over the middle, pointed at the tip.</summary>
    public static Vector2[] Lock(Vector2 root, Vector2 middle, Vector2 tip, float width, float full = 0.35f)
    {
        const int STEPS = 10;
        var outline = new Vector2[2 * (STEPS + 1)];
        for (int i = 0; i <= STEPS; i++)
        {
            float t = i / (float)STEPS;
            var point = (1 - t) * (1 - t) * root + 2 * t * (1 - t) * middle + t * t * tip;
            var way = Vector2.Normalize(2 * (1 - t) * (middle - root) + 2 * t * (tip - middle) + new Vector2(0.0001f, 0));
            float half = width * (t < full ? 0.72f + 0.28f * MathF.Sin(t / full * MathF.PI / 2) : MathF.Pow(1 - (t - full) / (1 - full), 0.75f));
            outline[i] = point + new Vector2(-way.Y, way.X) * half;
            outline[^(i + 1)] = point - new Vector2(-way.Y, way.X) * half;
        }
        return outline;
    }

    /// <summary>An ellipse, turned by an angle in radians.</summary>
    public static Vector2[] Oval(Vector2 centre, float rx, float ry, float turn = 0)
    {
        var outline = new Vector2[28];
        for (int i = 0; i < outline.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / outline.Length);
            outline[i] = centre + Vector2.Transform(new(rx * cos, ry * sin), Matrix3x2.CreateRotation(turn));
        }
        return outline;
    }

    /// <summary>Where the elbow or knee is when two bones reach from a to b. Pulls b closer when it is out of reach.</summary>
    public static Vector2 Joint(Vector2 a, ref Vector2 b, float upper, float lower, float side)
    {
        const float SPARE = 0.05f;
        var way = b - a;
        float length = way.Length();
        way = length < 0.01f ? Vector2.UnitY : way / length;
        length = Math.Clamp(length, MathF.Abs(upper - lower) + SPARE, upper + lower - SPARE);
        b = a + way * length;
        float along = (upper * upper - lower * lower + length * length) / (2 * length);
        return a + way * along + new Vector2(-way.Y, way.X) * (MathF.Sqrt(MathF.Max(0, upper * upper - along * along)) * side);
    }

    /// <summary>How far a point lies from a line.</summary>
    public static float Distance(Vector2 point, ReadOnlySpan<Vector2> line)
    {
        float best = float.MaxValue;
        for (int i = 0; i + 1 < line.Length; i++)
        {
            var way = line[i + 1] - line[i];
            float t = Math.Clamp(Vector2.Dot(point - line[i], way) / MathF.Max(0.0001f, way.LengthSquared()), 0, 1);
            best = MathF.Min(best, (point - line[i] - way * t).LengthSquared());
        }
        return MathF.Sqrt(best);
    }

    /// <summary>Where a level line cuts an outline, from left to right: inside lies between each pair.</summary>
    public static void Cut(ReadOnlySpan<Vector2> outline, float y, List<float> cuts)
    {
        cuts.Clear();
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length];
            if (a.Y <= y != b.Y <= y)
                cuts.Add(a.X + (y - a.Y) / (b.Y - a.Y) * (b.X - a.X));
        }
        cuts.Sort();
    }

    private static (Vector2 Point, bool Corner)[] Parse(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word =>
    {
        var (comma, end) = (word.IndexOf(','), word.EndsWith('!') ? word.Length - 1 : word.Length);
        return (new Vector2(float.Parse(word.AsSpan(0, comma), CultureInfo.InvariantCulture),
            float.Parse(word.AsSpan(comma + 1, end - comma - 1), CultureInfo.InvariantCulture)), end < word.Length);
    })];

    private static Vector2[] Smooth((Vector2 Point, bool Corner)[] points, bool closed, int steps = 0)
    {
        var line = new List<Vector2>();
        for (int i = 0; i < (closed ? points.Length : points.Length - 1); i++)
        {
            var (from, to) = (points[i], points[(i + 1) % points.Length]);
            var before = closed || i > 0 ? points[(i - 1 + points.Length) % points.Length].Point : from.Point;
            var after = closed || i + 2 < points.Length ? points[(i + 2) % points.Length].Point : to.Point;
            var way = to.Point - from.Point;
            var leave = from.Corner ? way * 0.6f : (to.Point - before) * 0.5f;
            var arrive = to.Corner ? way * 0.6f : (after - from.Point) * 0.5f;
            int count = from.Corner && to.Corner ? 1 : steps > 0 ? steps : Math.Clamp((int)(way.Length() * 1.5f), 3, 24);
            for (int s = 0; s < count; s++)
                line.Add(Hermite(from.Point, leave, to.Point, arrive, s / (float)count));
        }
        if (!closed)
            line.Add(points[^1].Point);
        return [.. line];
    }

    private static Vector2 Hermite(Vector2 from, Vector2 leave, Vector2 to, Vector2 arrive, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * from + (t3 - 2 * t2 + t) * leave + (-2 * t3 + 3 * t2) * to + (t3 - t2) * arrive;
    }
}
