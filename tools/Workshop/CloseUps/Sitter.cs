using System.Numerics;
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;
using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.CloseUps;

/// <summary>
/// Somebody from the hat to the hips, looking to the left: the head of the portrait, in the clothes of the fight and the map.
/// Places are counted from the portrait's corner.
/// </summary>
/// <param name="Trunk">From the collar down.</param>
internal sealed record Sitter(Head Head, Sleeve Sleeve, Action<Sketch> Trunk)
{
    /// <summary>Elbow and wrist of an arm that has nothing to do.</summary>
    public const string FAR_ARM_DOWN = "1,78 3,100", NEAR_ARM_DOWN = "46,78 43,100";

    private const int WIDE = 168, HIGH = 172, LEFT = 60, TOP = 22;
    private const string HAND = "-1,-3 2,-3.6 4,-7 6.4,-7.4! 6.4,-3.4 11,-3 13,0 11.4,3 4,4 -1,3", FINGERS = "8,-1 13,-1; 8,1.2 12,1.2";

    /// <summary>What lies over both arms: a cloak, a cape, plates.</summary>
    public Action<Sketch>? Over { get; init; }

    /// <summary>What is seen behind them: a gate, a mane.</summary>
    public Action<Sketch>? Behind { get; init; }

    /// <summary>How much farther than usual it is from the neck to the shoulder.</summary>
    public int Broad { get; init; }

    /// <param name="farArm">Elbow and wrist of the arm on the side that they look to.</param>
    /// <param name="holds">Drawn between the body and the hands.</param>
    public Canvas Draw(Face face, string farArm = FAR_ARM_DOWN, string nearArm = NEAR_ARM_DOWN, Action<Sketch>? holds = null) =>
        Draw(Mood.Of(face), farArm, nearArm, holds);

    public Canvas Draw(Mood mood, string farArm = FAR_ARM_DOWN, string nearArm = NEAR_ARM_DOWN, Action<Sketch>? holds = null)
    {
        var model = new Model(WIDE, HIGH).At(LEFT, TOP);
        var s = new Sketch(model, new(LEFT, TOP), 0).At(0, 0);
        Behind?.Invoke(s);
        s.At(0, 0);
        return Head(model, mood, _ =>
        {
            Trunk(s);
            var (far, near) = (Joints(farArm, -Broad), Joints(nearArm, Broad));
            Sleeve.Draw(s, new(5 - Broad, 52), far);
            Sleeve.Draw(s, new(43 + Broad, 52), near);
            Over?.Invoke(s);
            holds?.Invoke(s);
            Hand(Hand(s, far), near);
            return model;
        }).Finish();
    }

    /// <summary>Into a view, the middle of the face at x and the top of the head at y.</summary>
    public static Canvas Put(Canvas view, Canvas sitter, int x, int y, bool looksRight = false) => sitter.Top is 0 || sitter.Top + y < TOP
        ? throw new InvalidDataException($"In a close-up, the head at {x},{y} is cut off at the top.")
        : view.Draw(sitter, x - WIDE / 2, y - TOP, looksRight);

    private static Vector2[] Joints(string arm, int outwards)
    {
        var (elbow, wrist) = (Shape.Line(arm)[0], Shape.Line(arm)[^1]);
        bool hangs = wrist.Y > elbow.Y + 14;
        return [elbow + new Vector2(outwards, 0), hangs ? wrist + new Vector2(outwards, 0) : wrist];
    }

    private Sketch Hand(Sketch s, Vector2[] arm)
    {
        var way = Vector2.Normalize(arm[1] - arm[0]);
        // The thumb stays on top, whichever way the arm points.
        string Turned(string points) => way.X >= 0 ? points : points.Replace(",-", "^").Replace(",", ",-").Replace('^', ',');
        return s.At(arm[1].X + way.X * 2, arm[1].Y + way.Y * 2, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI)
            .Skin(Sleeve.Hand, Turned(HAND)).Seam(Sleeve.Hand, 2, Turned(FINGERS)).At(0, 0);
    }
}

/// <summary>An arm from the shoulder to the wrist.</summary>
/// <param name="Below">Covers the forearm, if something else does.</param>
/// <param name="Cuff">The last of it, before the hand.</param>
internal sealed record Sleeve(Tone Cloth, Tone Hand, Tone? Below = null, Tone? Cuff = null, float Wide = 6)
{
    public void Draw(Sketch s, Vector2 shoulder, Vector2[] arm)
    {
        var (elbow, wrist) = (arm[0], arm[1]);
        var (bend, way) = (Vector2.Lerp(shoulder, elbow, 0.94f), Vector2.Normalize(wrist - elbow));
        if (Below == null)
            s.Limb(Cloth, $"{At(shoulder)} {Wide}; {At(elbow)} {Wide * 0.86f}; {At(wrist)} {Wide * 0.7f}");
        else
            s.Limb(Cloth, $"{At(shoulder)} {Wide}; {At(bend)} {Wide * 0.9f}").Limb(Below, $"{At(elbow)} {Wide * 0.8f}; {At(wrist)} {Wide * 0.62f}", 0.05f);
        if (Cuff != null)
            s.Limb(Cuff, $"{At(wrist - way * 3.4f)} {Wide * 0.8f}; {At(wrist)} {Wide * 0.84f}", 0.1f);
    }

    private static string At(Vector2 place) => $"{place.X},{place.Y}";
}
