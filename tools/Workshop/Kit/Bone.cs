using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>A place, a turn (degrees, clockwise) and a size. Parts are drawn upright around 0,0 and hung on a bone.</summary>
public readonly record struct Bone(Vector2 At, float Turn = 0, float Size = 1)
{
    public Vector2 Place(Vector2 point)
    {
        var (sin, cos) = MathF.SinCos(Turn * MathF.PI / 180);
        return At + new Vector2(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos) * Size;
    }

    public Vector2 Place(float x, float y) => Place(new Vector2(x, y));

    public Vector2[] Place(Vector2[] line) => Array.ConvertAll(line, Place);

    public Vector2[] Curve(string text) => Place(Shape.Curve(text));

    public Vector2[] Line(string text) => Place(Shape.Line(text));

    public Bone Child(float x, float y, float turn = 0) => new(Place(x, y), Turn + turn, Size);

    /// <summary>A bone lying from a to b: its y axis runs along the limb.</summary>
    public static Bone Along(Vector2 a, Vector2 b) => new(a, MathF.Atan2(b.Y - a.Y, b.X - a.X) * 180 / MathF.PI - 90);
}
