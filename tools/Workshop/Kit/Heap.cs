using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>One round lump of a heap; Z is how far it bulges towards us.</summary>
public readonly record struct Ball(double X, double Y, double R, double Z = 0);

/// <summary>Balls heaped on each other: tree crowns, bushes and clouds. The foremost ball at a place gives the surface.</summary>
public sealed class Heap(params Ball[] balls)
{
    public double Left { get; } = balls.Min(ball => ball.X - ball.R);
    public double Right { get; } = balls.Max(ball => ball.X + ball.R);
    public double Top { get; } = balls.Min(ball => ball.Y - ball.R);
    public double Bottom { get; } = balls.Max(ball => ball.Y + ball.R);

    /// <summary>Light on the surface, from -1 to 1, or null beside the heap. All balls may swell a little at a place.</summary>
    public double? LightAt(double x, double y, double swell = 0)
    {
        double front = double.MinValue;
        double? light = null;
        foreach (var ball in balls)
        {
            double r = ball.R + swell, dx = (x - ball.X) / r, dy = (y - ball.Y) / r, rest = 1 - dx * dx - dy * dy;
            if (r <= 0 || rest < 0 || ball.Z + Math.Sqrt(rest) * ball.R < front)
                continue;
            front = ball.Z + Math.Sqrt(rest) * ball.R;
            light = Lit(dx, dy, Math.Sqrt(rest));
        }
        return light;
    }

    /// <summary>Light at the same place if the heap were a single ball.</summary>
    public double LightOfWhole(double x, double y)
    {
        double dx = (2 * x - Left - Right) / (Right - Left), dy = (2 * y - Top - Bottom) / (Bottom - Top);
        return Lit(dx, dy, Math.Sqrt(Math.Max(0, 1 - dx * dx - dy * dy)));
    }

    private static double Lit(double x, double y, double z) => Vector3.Dot(new((float)x, (float)y, (float)z), Light.Sun);
}
