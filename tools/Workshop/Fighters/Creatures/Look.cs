using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>How somebody is built and dressed. What is special about them is drawn by the functions that it is given.</summary>
internal sealed record Look
{
    public Tone Skin { get; init; } = "skin1 leather2 leather4 leather5 leather6 leather6";
    public Tone Eye { get; init; } = "night0 earth1 earth2 bone6 bone6 bone6";
    public Tone Hair { get; init; } = "earth0 earth0 earth1 earth2 earth3 earth4";
    public required Tone Top { get; init; }
    public Tone Trim { get; init; } = "gold0 gold2 gold3 gold4 gold5 gold6";
    public Tone Legs { get; init; } = "night0 night0 night1 night2 night3 night4";
    public Tone Boots { get; init; } = "leather0 leather1 leather2 leather3 leather4 leather5";

    /// <summary>How far the coat reaches below the neck.</summary>
    public float Hem { get; init; } = 26;

    /// <summary>How much broader than slender.</summary>
    public float Stout { get; init; }

    /// <summary>Before everything else: capes, packs, wings.</summary>
    public Action<Rig>? Behind { get; init; }

    /// <summary>Over the coat: aprons, sashes, papers.</summary>
    public Action<Rig>? Over { get; init; }

    /// <summary>Hair, hats and spectacles, over the face.</summary>
    public Action<Rig>? Crown { get; init; }

    /// <summary>What the near and the far hand hold.</summary>
    public Action<Rig>? Near { get; init; }
    public Action<Rig>? Far { get; init; }

    public Model Draw(Model model, Pose pose, Vector2 ground)
    {
        var rig = new Rig(model, pose, ground);
        var (s, w) = (Stout, pose.Wind);
        Limbwear legs = new(Legs, Boots, Boots, 3 + s * 0.3f, 2.4f + s * 0.2f, 1.8f, 12.5f, 12), arms = new(Top, Top, Trim, 2.7f + s * 0.2f, 2.4f + s * 0.1f, 2.2f, 8.8f, 8.4f);

        Behind?.Invoke(rig);
        rig.Reach(true, -3.4f - s * 0.6f, 5, arms);
        rig.Reach(false, 4 + s * 0.6f, 5, arms);
        Far?.Invoke(rig);
        rig.Arm(false, 4 + s * 0.6f, 5, arms, Skin);
        rig.Leg(false, -2 - s * 0.3f, legs);
        rig.Leg(true, 2 + s * 0.3f, legs);
        model.At(rig.Chest).Part(Top, $"{-4.6f - s * 0.5f},2 0,0 {4.6f + s * 0.5f},2 {5.4f + s},8 {4.4f + s * 1.5f},14 {6.4f + s * 1.2f + w * 0.3f},{Hem}! {1 + s * 0.2f},{Hem + 1.6f} {-6.4f - s * 1.2f},{Hem}! {-4.8f - s * 1.6f},14 {-5.8f - s},8", "coat", 0.85f,
            folds: $"-1,3 -2,12 -2,{Hem + 1} 1.3 -1.2; 3,15 4.4,{Hem} 1.8 -1.8");
        Over?.Invoke(rig);
        model.At(rig.Head).Part(Hair, "-3,-17 2,-19 7,-16.6 9,-11 8,-4 4.6,-1! 1,-6 -2,-12", "hair", 1, bands: Form.Hair)
            .Part(Skin, "-6.4,-13 -7,-9 -6.6,-4.6 -4.6,-1.4 -1.6,0 2.4,-1.4 4.6,-6 4,-14 -2,-16", "face", 1, bands: Form.Skin);
        rig.Face(Eye, Skin);
        model.At(rig.Head);
        Crown?.Invoke(rig);
        model.At(rig.Chest).Part(Trim, "-4.8,2.6 -2.8,-.4 3,-.4 5.6,1.8 4,4 -.4,3 -3,4.4", "collar", 0.9f);
        Near?.Invoke(rig);
        rig.Arm(true, -3.4f - s * 0.6f, 5, arms, Skin);
        return model;
    }

    /// <summary>Somebody who waits for a fight, breathing.</summary>
    public static Pose Waits(int step) => Breathes(new()
    {
        Hip = V(2, -25), Neck = V(0, -41), Hand = V(-13, -27), Elbow = -1, OffHand = V(12, -27), OffElbow = -1, Foot = V(8, 0), OffFoot = V(-7, -2), Wind = 2,
    }, step);

    public static Pose Breathes(Pose pose, int step)
    {
        float deep = Meadow.Breath(step);
        return pose with { Neck = pose.Neck + V(0, deep), Hand = pose.Hand + V(0, deep * 0.8f), OffHand = pose.OffHand + V(0, deep * 0.8f), Wind = pose.Wind + deep };
    }
}
