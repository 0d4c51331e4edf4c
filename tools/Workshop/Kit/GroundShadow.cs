namespace Quillmere.Workshop.Kit;

/// <summary>Shadows on the ground. Cast them after the outline: they only fill what is still empty, so they never add up.</summary>
public static class GroundShadow
{
    public static Canvas Shade(this Canvas canvas, Func<int, int, bool> where) =>
        canvas.Map((x, y, ink) => ink.IsNone && where(x, y) ? Ink.Shadow : ink);

    /// <summary>The flat oval under something round.</summary>
    public static Canvas ShadeOval(this Canvas canvas, double x, double y, double rx, double ry) =>
        canvas.Shade((i, j) => Math.Pow((i + 0.5 - x) / rx, 2) + Math.Pow((j + 0.5 - y) / ry, 2) <= 1);

    /// <summary>The slanting shade to the right of a wall that stands on <paramref name="foot"/>, and the thin line before it.</summary>
    /// <param name="round">So many pixels of its far corner are rounded: that of a tower.</param>
    public static Canvas ShadeWall(this Canvas canvas, int left, int right, int top, int foot, int length, int round = 0) =>
        canvas.Shade((x, y) => x > right && y > top + (x - right) * 1.3
                && double.Hypot(Math.Max(0, x - right - length + round), Math.Max(0, y - foot - 2 + round)) <= round
            || x > left + 2 && x <= right && y > foot && y <= foot + 2);
}
