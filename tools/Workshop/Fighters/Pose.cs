using System.Numerics;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>
/// Where a fighter's joints are, in pixels from the ground below, looking to the left. A new pose is "Stand with { … }":
/// only what moves is written down.
/// </summary>
internal sealed record Pose
{
    public Vector2 Hip { get; init; } = V(0, -23);
    public Vector2 Neck { get; init; } = V(-1, -39);

    /// <summary>The near hand, and the far one.</summary>
    public Vector2 Hand { get; init; } = V(-12, -30);
    public Vector2 OffHand { get; init; } = V(6, -26);

    public Vector2 Foot { get; init; } = V(6, 0);
    public Vector2 OffFoot { get; init; } = V(-7, -1);

    /// <summary>Which way they bend: 1 or -1.</summary>
    public float Elbow { get; init; } = 1;
    public float OffElbow { get; init; } = 1;
    public float Knee { get; init; } = 1;
    public float OffKnee { get; init; } = 1;

    /// <summary>Tilt in degrees.</summary>
    public float Head { get; init; }

    /// <summary>Turn of what the hands hold.</summary>
    public float Gear { get; init; }
    public float OffGear { get; init; }

    /// <summary>How far cloak and hair blow back.</summary>
    public float Wind { get; init; } = 2;

    public string Face { get; init; } = "calm";

    /// <summary>The bow is drawn, the umbrella is open.</summary>
    public bool Drawn { get; init; }

    /// <summary>Bow, sword, umbrella and lute are put away.</summary>
    public bool IsUnarmed { get; init; }

    /// <summary>The far hand holds up a bottle.</summary>
    public bool Potion { get; init; }

    /// <summary>Turns the whole figure: at 90 it lies on its back.</summary>
    public float Fall { get; init; }

    /// <summary>Moves the whole figure.</summary>
    public Vector2 At { get; init; }

    /// <summary>In between two poses, for everything that can be between.</summary>
    public static Pose Between(Pose from, Pose to, float part)
    {
        Vector2 Mid(Func<Pose, Vector2> joint) => Vector2.Lerp(joint(from), joint(to), part);
        float Half(Func<Pose, float> value) => value(from) + (value(to) - value(from)) * part;
        return (part < 0.5f ? from : to) with
        {
            Hip = Mid(pose => pose.Hip), Neck = Mid(pose => pose.Neck), Hand = Mid(pose => pose.Hand), OffHand = Mid(pose => pose.OffHand),
            Foot = Mid(pose => pose.Foot), OffFoot = Mid(pose => pose.OffFoot), At = Mid(pose => pose.At),
            Head = Half(pose => pose.Head), Gear = Half(pose => pose.Gear), OffGear = Half(pose => pose.OffGear),
            Wind = Half(pose => pose.Wind), Fall = Half(pose => pose.Fall),
        };
    }
}
