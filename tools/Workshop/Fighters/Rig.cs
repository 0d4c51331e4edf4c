using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>What a limb wears: tones and half widths from its root to its end, and how long it is.</summary>
internal sealed record Limbwear(Tone Upper, Tone Lower, Tone End, float A, float B, float C, float UpperLength, float LowerLength);

/// <summary>The joints of somebody in a pose, and the parts that everybody is built from.</summary>
internal sealed class Rig
{
    private static readonly Tone _lips = "rust0 rust1 rust2 rust3 leather4 bone6";

    private static readonly string _bottle = " cc \n gg \ngrrg\nrRrr\nrrrd\n dd ";
    private static readonly Dictionary<char, (Tone, int)> _bottleInks = new()
    {
        ['c'] = ("earth3", 0), ['g'] = ("water5", 0), ['r'] = ("blood3", 0), ['R'] = ("blood5", 0), ['d'] = ("blood2", 0),
    };

    private readonly Pose _pose;
    private readonly Vector2 _hip;
    private readonly Bone _root;

    /// <param name="ground">The spot between the feet.</param>
    public Rig(Model model, Pose pose, Vector2 ground)
    {
        (Model, _pose) = (model, pose);
        _root = new(ground + pose.At, pose.Fall);
        _hip = _root.Place(pose.Hip);
        var neck = _root.Place(pose.Neck);
        (Hand, OffHand) = (_root.Place(pose.Hand), _root.Place(pose.OffHand));
        Chest = new(neck, Bone.Along(_hip, neck).Turn - 180);
        Head = new(neck, pose.Head + pose.Fall);
    }

    public Model Model { get; }

    /// <summary>Hangs from the neck; y runs down to the hips.</summary>
    public Bone Chest { get; }

    /// <summary>Stands on the neck; the crown is at about -19.</summary>
    public Bone Head { get; }

    public Vector2 Hand { get; private set; }
    public Vector2 OffHand { get; private set; }
    public Vector2 Knee { get; private set; }
    public Vector2 OffKnee { get; private set; }

    /// <summary>A leg with a boot. The near one is closer to us.</summary>
    public void Leg(bool near, float hipX, Limbwear wear, float cuff = 0)
    {
        var hip = _hip + V(hipX, 1);
        var ankle = _root.Place((near ? _pose.Foot : _pose.OffFoot) + V(1, -3));
        var knee = Joint(hip, ref ankle, wear.UpperLength, wear.LowerLength, near ? _pose.Knee : _pose.OffKnee);
        (Knee, OffKnee) = near ? (knee, OffKnee) : (Knee, knee);
        var (lift, group) = near ? (0f, "leg") : (-0.22f, "offleg");
        Model.Add(new Form { Tone = wear.Upper, Lift = lift, Group = group, Outline = Limb(hip, knee, wear.A, wear.B) })
            .Add(new Form { Tone = wear.Lower, Lift = lift, Group = group + "boot", Outline = Limb(knee, ankle, wear.B + 0.3f, wear.C, 0.3f) })
            .At(new Bone(ankle, _pose.Fall)).Part(wear.Lower, "2.8,-2 3,3! -4.6,3! -5.6,1.6 -3,-.8 -1.5,-2.5", group + "boot", 1, lift + 0.06f);
        if (cuff > 0)
            Model.At(Bone.Along(knee, ankle))
                .Part(wear.End, $"{-wear.B - 0.9f},0.2! {wear.B + 0.9f},0.2! {wear.B + 0.7f},{cuff} {-wear.B - 0.7f},{cuff}", group + "cuff", 1, lift + 0.1f);
    }

    /// <summary>Pulls a hand that was set too far away back into reach.</summary>
    public void Reach(bool near, float x, float y, Limbwear wear)
    {
        var end = near ? Hand : OffHand;
        Joint(Chest.Place(x, y), ref end, wear.UpperLength, wear.LowerLength, 1);
        (Hand, OffHand) = near ? (end, OffHand) : (Hand, end);
    }

    /// <summary>An arm with its hand, from a shoulder on the chest.</summary>
    public void Arm(bool near, float x, float y, Limbwear wear, Tone skin)
    {
        Reach(near, x, y, wear);
        var (shoulder, end) = (Chest.Place(x, y), near ? Hand : OffHand);
        var elbow = Joint(shoulder, ref end, wear.UpperLength, wear.LowerLength, near ? _pose.Elbow : _pose.OffElbow);
        var (lift, group) = near ? (0.05f, "arm") : (-0.12f, "offarm");
        Model.Add(new Form { Tone = wear.Upper, Lift = lift, Group = group, Outline = Limb(shoulder, elbow, wear.A, wear.B) })
            .Add(new Form
            {
                Tone = wear.Lower, Lift = lift, Group = wear.Upper == wear.Lower ? group : group + "low", Outline = Limb(elbow, end, wear.B, wear.C),
            })
            .Add(new Form
            {
                Tone = skin, Lift = lift + 0.1f, Bands = Form.Skin, Group = group + "hand", Edge = Edge.Soft,
                Outline = Oval(end + Vector2.Normalize(end - elbow) * 1.3f, 2.2f, 2.1f),
            });
    }

    /// <summary>Eyes and mouth on the group "face".</summary>
    /// <param name="x">The upper left corner of the near eye.</param>
    public void Face(Tone eye, Tone skin, float x = -2, float y = -8.6f)
    {
        var key = new Dictionary<char, (Tone, int)>
        {
            ['K'] = (eye, 0), ['i'] = (eye, 1), ['I'] = (eye, 2), ['w'] = (eye, 3), ['s'] = (skin, 2),
            ['d'] = (skin, 1), ['m'] = (_lips, 1), ['r'] = (_lips, 3), ['b'] = (_lips, 4),
        };
        var (near, far, lips) = _pose.Face switch
        {
            "shout" => ("KK\nKw\nIw", "K\nK\nI", "mm\nrm"),
            "hurt" => ("K  \n K \nKKK", "K\n \nK", "mm"),
            "shut" => ("   \n   \nKKK", " \n \nK", "ss"),
            "glad" => ("   \n K \nK K", " \nK\n ", "mm\n m"),
            "cross" => ("K  \nKKw\n Iw", " \nK\nI", "mm"),
            _ => ("KK\nKw\nIw", "K\nK\nI", "ss"),
        };
        Model.At(Head).Detail(key, near, x, y, "face").Detail(key, far, x - 4, y, "face").Detail(key, lips, x - 2, y + 5, "face");
    }

    public Canvas Finish()
    {
        if (_pose.Potion)
            Model.At(new Bone(OffHand)).Detail(_bottleInks, _bottle, -2, -7);
        return Model.Finish();
    }
}
