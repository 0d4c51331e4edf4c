/*
 * Draws the gatekeeper in a single battle pose, either with sword and gate or with two axes.
 * HeroSheet hands Draw or Berserker a fresh Model, a Pose and a point on the ground; both pass
 * them to one private method, which builds a Rig and lays the parts from back to front. Weapons
 * hang on bones at the hands, so a pose moves them through its hands and its Gear and OffGear.
 * Both outfits are drawn from the same Poses, so a number changed there shows in both.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>The gatekeeper: broad, moustached, steel over a red surcoat, and the gate. Or two axes, once he has set it down.</summary>
internal static class Aldric
{
    /// <summary>
    /// A tone is written as six colour names and becomes a Tone by conversion from the string. The
    /// tones stand before _legs and _arms because static fields are set in the order in which they
    /// are written.
    /// </summary>
    private static readonly Tone _skin = "skin1 skin2 skin3 leather4 leather5 leather6",
        _hair = "earth0 earth0 earth1 earth2 earth3 earth4",
        _steel = "stone0 stone1 stone2 stone3 stone5 stone6",
        _red = "rust0 rust1 blood2 rust2 rust3 rust4",
        _cape = "rust0 blood1 blood1 blood2 rust2 rust3",
        _mail = "stone0 stone0 stone1 stone2 stone3 stone4",
        _leather = "leather0 earth1 leather1 leather2 leather3 leather4",
        _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _wood = "earth0 earth1 earth2 earth3 earth4 earth5", _eye = "earth0 earth1 earth2 bone6 bone6 bone6";

    private static readonly Limbwear _legs = new(_mail, _steel, _steel, 4.4f, 3.4f, 2.6f, 12.5f, 12),
        _arms = new(_mail, _steel, _steel, 3.6f, 2.8f, 2.6f, 9, 9);

    /// <summary>
    /// Points are measured from the ground, with y negative upwards, so the neck is 43 above it;
    /// blows go towards negative x. HeroSheets.Faces cuts his icon from this pose around a point 51
    /// above the ground, so a moved neck shifts the face in the icon.
    /// </summary>
    private static readonly Pose _stand = new()
    {
        Hip = V(3, -25), Neck = V(1, -43), Hand = V(-13, -28), OffHand = V(22, -38), OffElbow = -1,
        Foot = V(12, 0), OffFoot = V(-9, -2), OffGear = 34, Wind = 3,
    };

    /// <summary>
    /// A pose names only what differs from _stand: Guard keeps the feet but lowers the hip from -25
    /// to -20, which bends the knees. Strike carries OffHand from x 22 to -24 and turns OffElbow
    /// round with it. In Asleep, a Fall above 0 also makes HeroSheet widen the shadow from 18 to 32
    /// and keep the wind out of the breathing.
    /// </summary>
    public static readonly HeroPoses Poses = new()
    {
        Stand = _stand,
        Ready = _stand with { Hip = V(5, -24), Neck = V(6, -41), OffHand = V(22, -48), OffGear = 50, Hand = V(-11, -30), Wind = 1 },
        Strike = _stand with
        {
            Hip = V(-2, -23), Neck = V(-8, -40), Hand = V(8, -26), Elbow = -1, OffHand = V(-24, -32),
            OffElbow = 1, OffGear = -104, Foot = V(14, 0), OffFoot = V(-15, -2), Face = "shout", Wind = 6,
        },
        Cast = _stand with { Neck = V(2, -44), OffHand = V(14, -52), OffGear = 0, Hand = V(-12, -30), Face = "shut", Wind = 5 },
        Hurt = _stand with
        {
            Hip = V(5, -22), Neck = V(9, -38), Hand = V(-6, -34), OffHand = V(20, -24), OffGear = 110,
            Foot = V(14, 0), OffFoot = V(-6, -2), Head = 12, Face = "hurt", Wind = -3,
        },
        Guard = _stand with { Hip = V(4, -20), Neck = V(2, -36), Hand = V(-11, -33), OffHand = V(18, -30), OffGear = 40, Wind = 1 },
        Item = _stand with { OffHand = V(17, -52), Potion = true },
        Victory = _stand with
        {
            Hip = V(1, -26), Neck = V(0, -44), Foot = V(7, 0), OffFoot = V(-6, -2), OffHand = V(16, -51), OffGear = 8, Hand = V(-11, -28), Face = "glad",
        },
        Asleep = _stand with
        {
            Fall = 84, At = V(-26, -5), Hip = V(1, -25), Neck = V(0, -42), Hand = V(-9, -28),
            OffHand = V(12, -26), OffGear = 60, Foot = V(4, 0), OffFoot = V(-5, -4), Face = "shut", Wind = 0,
        },
    };

    public static Canvas Draw(Model model, Pose pose, Vector2 ground) => Draw(model, pose, ground, free: false);

    public static Canvas Berserker(Model model, Pose pose, Vector2 ground) => Draw(model, pose, ground, free: true);

    private static Canvas Draw(Model model, Pose pose, Vector2 ground, bool free)
    {
        var rig = new Rig(model, pose, ground);
        var (chest, head, w) = (rig.Chest, rig.Head, pose.Wind);

        // Wind moves a point further the lower it hangs, so the cape swings from the shoulders. At
        // 3 its outer edge runs through x 15, 19 and 23; at -3, as in Hurt, through 9, 7 and 5.
        model.At(chest)
            .Part(_cape, $"-2,2 6,1 11,5 {12 + w},15 {13 + w * 2},25 {14 + w * 3},31! {10 + w * 2.2f},30.5 {7 + w * 1.6f},34! {4 + w},31 0,33! 0,15", "cape",
            folds: $"8,5 {9 + w},17 {11 + w * 2.5f},34 2.6 -3; 4,8 {5 + w * 0.6f},20 {5 + w * 1.3f},34 2.4 -3");
        rig.Reach(false, 7, 5, _arms);
        // The sword arm belongs behind the body while its hand is further back than the neck.
        // Stand has 22 against 1, so the arm is drawn now; Strike has -24 against -8, so it waits
        // until the head is done.
        bool isBehind = pose.OffHand.X > pose.Neck.X;
        if (isBehind)
            Armed();
        rig.Leg(false, -3, _legs);
        rig.Leg(true, 3, _legs);
        // The knee plates read both knees from the rig, so they follow the two Leg calls; the
        // skirt comes later and lies over them.
        model.At(new Bone(rig.OffKnee)).Ball(_steel, -0.4f, 0, 3.4f, 3, 0, Form.Metal).At(new Bone(rig.Knee)).Ball(_steel, -0.4f, 0, 3.4f, 3, 0, Form.Metal);
        // Skirt, body, belt, in that order: the body ends at 17, the skirt begins at 15, and the
        // belt from 15.5 to 18.4 hides the seam.
        model.At(chest).Part(_red, $"-7,15 7,15 {9 + w * 0.3f},27! {4 + w * 0.3f},25.5 1,28! -3,25.6 -8,27! -8,20",
            "skirt", 0.7f, folds: "3,17 4,28 2 -2; -3,17 -3.5,28 2 -2")
            .Part(_steel, "-8,3 0,0 8,3 8.6,9 6.4,17! -6.4,17! -9,9", "body", 0.9f, bands: Form.Metal, folds: "-2.5,3 -3,10 -2,17 1.2 .9")
            .Part(_leather, "-7,15.5! 7,15.5! 7,18.4! -7,18.4!", "belt", 0.4f).Part(_gold, "-3.4,15! .4,15! .4,18.8! -3.4,18.8!", "buckle");

        model.At(head).Part(_hair, "-4,-16 2,-19 7,-16.5 9,-11 8,-4 5,-2 1,-6 -2,-12", "hair", 1, bands: Form.Hair)
            .Part(_skin, "-6.6,-13 -7.4,-9 -7.2,-4 -5.6,-.8 -1.5,.4 3,-1 5,-6 4,-14 -2,-16", "face", 1, bands: Form.Skin);
        rig.Face(_eye, _skin, -2, -10);
        // No new At here: moustache and locks still use the head's bone set above, until At(chest)
        // for the collar.
        model.Part(_hair, "-8.4,-3.4! -6,-5.8 -3.4,-5.2 -1,-5.8 2.4,-3.6! 0,-2.6 -3.2,-3.4 -6,-2.6", "moustache", 1, bands: Form.Hair)
            .Locks(_hair, "4,-16 5,-11 3.6,-7 2; 3,-17 -4,-19 -8.4,-12 2.6; 4,-17.4 -2,-17 -4,-11.6 2.6")
            .At(chest).Part(_red, "-6,2 -3,-.6 4,-.6 9,2.4 6,5 -1,4 -5,4.6", "collar", 0.9f);
        if (!isBehind)
            Armed();
        Plate(model, chest.Place(8.6f, 5.4f));
        // The axe goes in before the arm, so that the hand closes over its handle, and leans 30
        // less than Gear. The gate goes in after arm and shoulder plate, so that it covers them.
        if (free)
            Axe(model, new(rig.Hand, pose.Gear - 30));
        rig.Arm(true, -6, 6, _arms, _steel);
        Plate(model, chest.Place(-7.2f, 5.4f));
        if (!free)
            Gate(model, new(rig.Hand + V(-2, 1), pose.Gear));
        return rig.Finish();

        void Armed()
        {
            // A potion leaves this hand without a weapon, whichever outfit he wears. The arm is
            // drawn in every case, and after the weapon, so that it covers the grip.
            if (!pose.Potion && free)
                Axe(model, new(rig.OffHand, pose.OffGear));
            else if (!pose.Potion && !pose.IsUnarmed)
                model.At(new Bone(rig.OffHand, pose.OffGear))
                    .Part(_steel, "-2.4,-4! -2.2,-25! 0,-30! 2.2,-25! 2.4,-4!", "blade", 1, bands: [-2, -0.1f, 0.55f, 0.62f])
                    .Part(_gold, "-4.6,-5.2! 4.6,-5.2! 4.2,-3! 1,-2.6! 1,4.4! -1,4.4! -1,-2.6! -4.2,-3!", "hilt", 1);
            rig.Arm(false, 7, 5, _arms, _steel);
        }
    }

    /// <summary>
    /// The gold ball takes offsets from the bone, but the outline given to Add is worked out from
    /// the point itself. The steel is smaller and sits higher, so most of the gold rim shows below.
    /// </summary>
    private static void Plate(Model model, Vector2 at) =>
        model.At(new Bone(at))
            .Ball(_gold, 0, 0.5f, 5, 4.5f, -0.2f)
            .Add(new Form { Tone = _steel, Bands = Form.Metal, Edge = Edge.None, Outline = Oval(at - V(0.2f, 0.5f), 4.5f, 3.8f, -0.2f) });

    /// <summary>Boards, three bands, and a knocker that he polishes.</summary>
    private static void Gate(Model model, Bone hand)
    {
        // The hand's bone is the middle of the gate. The steel reaches 7.4 to each side and the
        // boards 5.6, which leaves a frame of 1.8.
        model.At(hand).Part(_steel, "-7.4,-10! -6,-13.4 0,-15 6,-13.4 7.4,-10! 7.4,13! -7.4,13!", "gate", 0.5f, casts: 2, bands: Form.Metal)
            .Part(_wood, "-5.6,-9! -4.6,-11.6 0,-13 4.6,-11.6 5.6,-9! 5.6,11.4! -5.6,11.4!", "boards", 0.4f,
                0.15f, Edge.None, 0, folds: "-2,-12 -2,12 1.2 -1.8; 2,-12 2,12 1.2 -1.8");
        // A band spans y - 1 to y + 1, so they lie at -8 to -6 and 6 to 8. The number in the name
        // keeps the two parts apart.
        foreach (int y in (int[])[-7, 7])
            model.Part(_steel, $"-6.6,{y - 1}! 6.6,{y - 1}! 6.6,{y + 1}! -6.6,{y + 1}!", $"band{y}", 0.6f, 0.1f, Edge.Soft, 0, Form.Metal);
        model.Ball(_gold, 0, 0.6f, 2.6f, 3).Ball(_wood, 0, 0.8f, 1.1f, 1.3f);
    }

    /// <summary>
    /// The blade lies on the negative side of the handle, towards the foe when the axe is upright.
    /// The socket comes last and covers the joint of blade and wood.
    /// </summary>
    private static void Axe(Model model, Bone hand) => model.At(hand).Part(_wood, "-1.1,8! -1.1,-20! 1.1,-20! 1.1,8!", "handle", 0.9f)
        .Part(_steel, "-1,-19! -5,-21.6 -9.4,-23! -10.4,-16 -9,-9! -5,-11 -1,-13!", "axe", 0.7f, 0.05f, bands: Form.Metal)
        .Part(_gold, "-1.8,-20! 1.8,-20! 1.8,-12! -1.8,-12!", "socket", 0.9f);
}
