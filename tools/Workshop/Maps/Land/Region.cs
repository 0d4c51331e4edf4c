using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A piece of land, drawn with a broad brush: how deep a place lies inside it, negative outside. Everything is counted in
/// tiles, and nothing has to keep to their borders.
/// </summary>
internal sealed class Region(Func<float, float, float> depth)
{
    public static Region Everywhere { get; } = new(static (_, _) => 99);

    public float DepthAt(float x, float y) => depth(x, y);

    /// <summary>A stroke along a line, "x,y x,y …", so many tiles wide.</summary>
    public static Region Stroke(float width, string line)
    {
        var points = Shape.Line(line);
        return new((x, y) => width / 2 - Shape.Distance(new(x, y), points));
    }

    /// <summary>A closed outline, "x,y x,y! …": a point with ! is a corner.</summary>
    public static Region Area(string outline)
    {
        var points = Shape.Curve(outline);
        Vector2[] closed = [.. points, points[0]];
        return new((x, y) =>
        {
            var away = Shape.Distance(new(x, y), closed);
            return Holds(points, x, y) ? away : -away;
        });
    }

    public static Region Oval(float x, float y, float rx, float ry) => new((i, j) =>
    {
        float dx = (i - x) / rx, dy = (j - y) / ry;
        return (1 - MathF.Sqrt(dx * dx + dy * dy)) * MathF.Min(rx, ry);
    });

    public static Region Box(float left, float top, float width, float height) => new((x, y) =>
        MathF.Min(MathF.Min(x - left, left + width - x), MathF.Min(y - top, top + height - y)));

    /// <summary>Wherever a plan, one character a tile, shows one of these marks. Corners come out rounded.</summary>
    public static Region Plan(string[] plan, string marks)
    {
        return new((x, y) =>
        {
            float left = MathF.Floor(x - 0.5f), top = MathF.Floor(y - 0.5f), u = x - 0.5f - left, v = y - 0.5f - top;
            int column = (int)left, row = (int)top;
            return ((Is(column, row) * (1 - u) + Is(column + 1, row) * u) * (1 - v) + (Is(column, row + 1) * (1 - u) + Is(column + 1, row + 1) * u) * v) - 0.5f;
        });

        float Is(int column, int row) => marks.Contains(plan[Math.Clamp(row, 0, plan.Length - 1)][Math.Clamp(column, 0, plan[0].Length - 1)]) ? 1 : 0;
    }

    public static Region operator |(Region a, Region b) => new((x, y) => MathF.Max(a.DepthAt(x, y), b.DepthAt(x, y)));

    public static Region operator &(Region a, Region b) => new((x, y) => MathF.Min(a.DepthAt(x, y), b.DepthAt(x, y)));

    public static Region operator -(Region a, Region b) => new((x, y) => MathF.Min(a.DepthAt(x, y), -b.DepthAt(x, y)));

    /// <summary>Wider by so many tiles on every side.</summary>
    public Region Grown(float by) => new((x, y) => DepthAt(x, y) + by);

    private static bool Holds(Vector2[] outline, float x, float y)
    {
        var inside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            var (a, b) = (outline[i], outline[j]);
            if (a.Y > y != b.Y > y && x < (b.X - a.X) * (y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }
        return inside;
    }
}
