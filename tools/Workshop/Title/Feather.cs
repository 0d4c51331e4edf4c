using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>The shape that the tower and the quill under the name share: barbs that leave a bent spine at a slant.</summary>
internal sealed class Feather(Vector2[] spine, double slant, Func<double, bool, double> reach)
{
    private readonly double _length = spine.Zip(spine.Skip(1), (a, b) => (double)(b - a).Length()).Sum();

    /// <summary>
    /// Side is the distance from the spine (positive on the side of the light), Root the place where the barb under
    /// this pixel grows, from 0 at the tip to 1 at the quill's end, Reach how far that barb goes.
    /// </summary>
    public readonly record struct Barb(double Side, double Root, double Reach)
    {
        public bool Lit => Side > 0;
        public double Out => Math.Abs(Side) / Reach;
    }

    /// <summary>A feather's outline as a part of its greatest width: a point at the tip, full for long, narrower at the quill.</summary>
    public static double Leaf(double root) =>
        Math.Sin(Math.Min(1, root / 0.58) * Math.PI / 2) * (root < 0.55 ? 1 : 1 - 0.6 * Math.Pow((root - 0.55) / 0.45, 1.6));

    public Barb? At(double x, double y)
    {
        int best = 0;
        double nearest = double.MaxValue;
        for (int i = 0; i < spine.Length; i++)
        {
            double far = (spine[i].X - x) * (spine[i].X - x) + (spine[i].Y - y) * (spine[i].Y - y);
            if (far < nearest)
                (nearest, best) = (far, i);
        }
        var way = spine[Math.Min(spine.Length - 1, best + 1)] - spine[Math.Max(0, best - 1)];
        if (best == 0 && way.X * (x - spine[0].X) + way.Y * (y - spine[0].Y) < 0)
            return null;
        double side = (way.X * (y - spine[best].Y) - way.Y * (x - spine[best].X)) / way.Length();
        double root = best / (double)spine.Length + Math.Abs(side) * slant / _length;
        double full = root < 1 ? reach(root, side > 0) : 0;
        return Math.Abs(side) < full ? new Barb(side, root, full) : null;
    }
}
