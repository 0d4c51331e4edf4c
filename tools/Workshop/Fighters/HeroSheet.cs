using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Pose;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>One hero in pictures of 96 x 96, a row of them for each deed. A row is drawn when it is first asked for.</summary>
internal sealed class HeroSheet(string name, Func<Model, Pose, Vector2, Canvas> draw, HeroPoses poses)
{
    /// <summary>A battle knows a hero by the middle of the picture. The feet are so far below it.</summary>
    public const int MIDDLE = 48, FEET = 36;

    private const int STEPS = 5;

    public string Name => name;

    public HeroPoses Poses => poses;

    /// <summary>Three depths of breath, and a blink.</summary>
    public Canvas[] Stand => field ??= Row(poses.Stand, Breathe(poses.Stand, 0.5f), Breathe(poses.Stand, 1), poses.Stand with { Face = "shut" });

    public Canvas[] Walk => field ??= Row([.. Enumerable.Range(0, STEPS).Select(step => Stride(poses.Stand, step))]);

    /// <summary>Winding up, ready, on the way, the blow, and back.</summary>
    public Canvas[] Strike => field ??= Row(
        Between(poses.Stand, poses.Ready, 0.5f), poses.Ready, Between(poses.Ready, poses.Strike, 0.6f), poses.Strike, Between(poses.Strike, poses.Stand, 0.6f));

    public Canvas[] Cast => field ??= Row(Between(poses.Stand, poses.Cast, 0.6f), poses.Cast, Breathe(poses.Cast, 1),
        poses.Cast with { Wind = poses.Cast.Wind + 3 }, Breathe(poses.Cast, 1) with { Wind = poses.Cast.Wind + 1 });

    public Canvas[] Item => field ??= Row(Between(poses.Stand, poses.Item, 0.5f), poses.Item, Breathe(poses.Item, 1));

    public Canvas[] Hurt => field ??= Row(poses.Hurt, Between(poses.Hurt, poses.Stand, 0.5f));

    public Canvas[] Guard => field ??= Row(poses.Guard, Breathe(poses.Guard, 1));

    public Canvas[] Victory => field ??= Row(poses.Victory, Breathe(poses.Victory, 1), Breathe(poses.Victory, 2));

    public Canvas[] Asleep => field ??= Row(poses.Asleep, Breathe(poses.Asleep, 0.5f), Breathe(poses.Asleep, 1));

    public Canvas Draw(Pose pose) => draw(new Model(2 * MIDDLE, 2 * MIDDLE), pose, V(MIDDLE, MIDDLE + FEET));

    /// <summary>With a shadow under the feet, or under all of whoever lies down.</summary>
    public Canvas Standing(Pose pose) => Draw(pose).ShadeOval(MIDDLE + 3, MIDDLE + FEET, pose.Fall > 0 ? 32 : 18, 4);

    private Canvas[] Row(params Pose[] row) => [.. row.Select(Standing)];

    /// <summary>Chest and hands sink a little; the wind turns.</summary>
    private static Pose Breathe(Pose pose, float deep) => pose with
    {
        Neck = pose.Neck + V(0, deep), Hand = pose.Hand + V(0, deep * 0.8f), OffHand = pose.OffHand + V(0, deep * 0.8f),
        Wind = pose.Wind + deep * (pose.Fall > 0 ? 0 : 0.8f),
    };

    private static Pose Stride(Pose pose, int step)
    {
        var (sin, cos) = MathF.SinCos(step * MathF.Tau / STEPS);
        return pose with
        {
            Foot = V(2 + cos * 9, MathF.Min(0, -sin * 5)), OffFoot = V(2 - cos * 9, MathF.Min(0, sin * 5) - 1),
            Hip = pose.Hip + V(-1, MathF.Abs(sin) * -1.4f), Neck = pose.Neck + V(-3, MathF.Abs(sin) * -1.4f),
            Hand = pose.Hand + V(-sin * 2, 0), OffHand = pose.OffHand + V(sin * 2, 0), Wind = pose.Wind + 2,
        };
    }
}
