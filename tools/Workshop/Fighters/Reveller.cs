/*
 * Dresses the shared Rig as townspeople. A Reveller holds only tones, a few switches and a Crown;
 * Draw scales the pose, lets Rig place the joints, and builds legs, coat, head and arms around
 * them. Crown relies on the model still being placed on the head, so it has to come straight after
 * the face. Put draws a figure in a cell of its own and copies that into a larger picture by the
 * soles.
 */
using System.Numerics;
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>Somebody of Ostrey, built like the heroes so that they can stand beside them. The colours are those of their figures on the map.</summary>
/// <param name="Crown">Hair and hat, drawn on the head after the face.</param>
internal sealed record Reveller(Tone Coat, Tone Scarf, Tone Hair, Action<Model, Tone> Crown)
{
    /// <summary>
    /// The ground lies on row 120 of the 128, which leaves eight rows below it for boots and
    /// anything that hangs lower.
    /// </summary>
    public const int CELL = 128, SOLES = 120;

    /// <summary>
    /// Shortens the joints and the limbs but not the head or the thickness of the limbs, so a child
    /// has a large head on a small body.
    /// </summary>
    private const float CHILD = 0.6f;

    /// <summary>
    /// These must stay above the revellers: static fields are filled from top to bottom, and Ane's
    /// hair is read while she is being made.
    /// </summary>
    private static readonly Tone _eye = "night0 earth1 earth2 bone6 bone6 bone6", _flaxen = "bone1 bone2 bone3 bone4 bone5 bone6";

    /// <summary>
    /// Written for a grown figure; Draw shrinks it for children. The elbows bend opposite ways.
    /// </summary>
    public static readonly Pose Stand = new()
    {
        Hip = V(1, -27), Neck = V(0, -42), Hand = V(-6, -20), OffHand = V(5, -20), OffElbow = -1, Foot = V(3, 0), OffFoot = V(-3, 0),
        Wind = 0, IsUnarmed = true,
    };

    /// <summary>
    /// Points in a crown are pixels from the neck, with up as negative, and don't shrink for
    /// children. Nightcap returns nothing, so it can only end a chain.
    /// </summary>
    public static readonly Reveller
        Renzo = new(Linen, Violet, Soot, (head, hair) => Moustache(Fringe(head, hair).Locks(hair, "1,-17 2,-22 7,-21 2"), hair)
            .Detail("w=bone6", "ww....w\n.......\n...w...", -4, -19))
        { Skin = Skins.Tanned },
        Ane = new(Blue, Linen, _flaxen, (head, hair) => Fringe(head, hair).Locks(hair, "5,-8 8,0 6,11 2.4").Ball(Red, 4.6f, -8, 3.2f, 3.6f))
        { IsSkirted = true },
        Liv = new(Red, Linen, Gold, (head, hair) => Fringe(head, hair).Part(Red, "-7,-15! -2,-21 6,-20 13,-16! 10,-6 6,1! 2,0! 3,-8 1,-14", "hood"))
        { IsSkirted = true, IsChild = true },
        Pekka = new(Teal, Gold, Orange, (head, hair) => Nightcap(Fringe(head, hair), Gold)) { IsChild = true },
        Reeve = new(Violet, Gold, White, (head, hair) => Fringe(head, hair).Ball(hair, 6, -20, 4, 3.6f)) { IsSkirted = true },
        Fiddler = new(Orange, Green, Wood, (head, hair) => Moustache(Fringe(head, hair), hair)
            .Part(Black, "-6,-28! 6,-28! 6,-15! -6,-15!", "hat").Part(Red, "-6,-19! 6,-19! 6,-16! -6,-16!", "band")
            .Part(Black, "-10,-16! 10,-16! 10,-14! -10,-14!", "brim")),
        Grandfather = new(Blue, Red, White, (head, hair) => Nightcap(head.Part(hair, "-7,-4! 3,-6! 2,3 -4,8! -7,2", "beard"), Red)),
        Grandmother = new(Pink, Linen, White, (head, hair) => Fringe(head, hair).Ball(hair, 7, -8, 4, 4)) { IsSkirted = true },
        Suitor = new(Gold, Teal, Boots, (head, hair) => Fringe(head, hair).Ball(Teal, 4.6f, -8, 3.2f, 3.6f)) { Skin = Skins.Brown },
        Sweetheart = new(Teal, Gold, Orange, (head, hair) => Fringe(head, hair).Locks(hair, "5,-14 10,-4 8,9 4")) { IsSkirted = true };

    private Tone Skin { get; init; } = Skins.Fair;

    private bool IsSkirted { get; init; }

    private bool IsChild { get; init; }

    public Canvas Draw(Model model, Pose pose, Vector2 ground)
    {
        var (size, w) = (IsChild ? CHILD : 1, pose.Wind);
        // Only the joints are scaled; tilts, wind and the shift of the whole figure stay as they
        // are. A child's neck goes from -42 to -25.2.
        var rig = new Rig(model, pose with
        {
            Hip = pose.Hip * size, Neck = pose.Neck * size, Hand = pose.Hand * size, OffHand = pose.OffHand * size,
            Foot = pose.Foot * size, OffFoot = pose.OffFoot * size,
        }, ground);
        // The lengths shrink with the joints, or a child's knees and elbows would fold up to fit
        // long limbs between near joints. Both halves of the sleeve share a tone, which makes Rig
        // put them into one group.
        Limbwear legs = new(Black, Boots, Boots, 2.9f, 2.3f, 1.9f, 12 * size, 11.5f * size), arms = new(Coat, Coat, Coat, 2.5f, 2.2f, 2, 9 * size, 8.5f * size);
        rig.Leg(false, -2, legs);
        rig.Leg(true, 2, legs);
        // Measured down from the neck. A skirt of 36 under a neck at 42 ends about 6 pixels above
        // the ground, and a child's 21.6 under 25.2 about 4.
        var (hem, flare) = IsSkirted ? (36 * size, 10 + w * 0.6f) : (23 * size, 6.6f);
        // Figures look to the left, so wind pushes out the right corner and lifts it. With a skirt
        // and a wind of 2 the flare is 11.2, and that corner lies at 13.2,35 instead of 10,36.
        model.At(rig.Chest)
            .Part(Coat, $"-5,2 0,0 5,2 5,{14 * size} {flare + w},{hem - w * 0.5f}! 0,{hem + 1} {-flare},{hem}! -5,{14 * size}", "coat",
                folds: $"2,{16 * size} {4 + w},{hem} 2 -2; -3,{16 * size} -4,{hem} 1.6 -2")
            .Stroke(Linen, 4, $"{-flare},{hem - 1} 0,{hem} {flare + w},{hem - 1 - w * 0.5f}", "coat")
            .Part(Scarf, $"-5,-1 5,-1 5,3 -1,4 -1,{12 * size}! -4.6,{12 * size}! -5,4", "scarf");
        // The group "face" has to exist before Rig draws eyes and mouth on it.
        model.At(rig.Head)
            .Part(Hair, "-5,-17 2,-19 7,-16.6 8.6,-11 7,-4 4.4,-2! 1,-6 -2,-12", "hair", 1, bands: Form.Hair)
            .Part(Skin, "-6.2,-13 -6.9,-9 -6.4,-5 -4.4,-1.4 -1.8,0 2,-1.6 4.2,-6 4,-14 -2,-16", "face", 1, bands: Form.Skin);
        rig.Face(_eye, Skin, -2, -8.8f);
        Crown(model, Hair);
        // Rig pulls a hand that lies beyond the length of the sleeve back into reach, so a pose
        // may set it too far out.
        rig.Arm(true, -3, 4, arms, Skin);
        rig.Arm(false, 4, 4, arms, Skin);
        return rig.Finish();
    }

    /// <summary>A hero or a reveller, with the soles on a row of a larger picture.</summary>
    public static Canvas Put(Canvas picture, Func<Model, Pose, Vector2, Canvas> who, Pose pose, int x, int floor, bool looksRight = false) =>
        picture.Draw(who(new Model(CELL, CELL, mirrored: looksRight), pose, V(CELL / 2, SOLES)), x - CELL / 2, floor - SOLES);

    private static Model Fringe(Model head, Tone hair) => head.Locks(hair, "2,-17 -7,-18 -7.6,-11 2.2; 3,-17.6 -2,-17 -2,-12 2.8; 4,-17 5,-12 3.4,-7 2.4");

    private static Model Moustache(Model head, Tone hair) => head.Stroke(hair, 2, "-6,-4.6 -1,-4.6", "face");

    /// <summary>
    /// The brim comes after the cap to cover its lower edge, and the tassel hangs behind the head,
    /// to the right.
    /// </summary>
    private static void Nightcap(Model head, Tone wool) => head.Part(wool, "-7,-14! -3,-22 6,-23 14,-15! 8,-16 8,-12!", "cap")
        .Part(Linen, "-8,-16! 8,-14.6! 8,-11.6! -8,-13!", "brim").Ball(Linen, 14, -13, 2.4f, 2.4f);
}
