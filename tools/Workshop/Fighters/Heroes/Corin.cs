/*
 * Draws the singer in a single battle pose, with his lute. HeroSheet calls Draw for each picture
 * it needs, with a fresh Model and one of the Poses below or a blend of two. Draw builds a Rig,
 * lays coat tails, legs, body and head from back to front, and then sorts the two arms and the
 * lute. That last order hangs on the pose's Drawn, which decides whether the free arm goes under
 * the instrument or over it.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>The wedding singer: slender, fair, a feather, evening dress, and a lute.</summary>
internal static class Corin
{
    /// <summary>
    /// _shirt also colours the strings and pegs of the lute, and _hose the tie and waist, so a new
    /// shade for the clothes changes those too.
    /// </summary>
    private static readonly Tone _skin = "skin1 leather2 leather4 leather5 leather6 leather6",
        _hair = "gold1 gold2 gold3 gold4 gold5 gold6",
        _coat = "teal0 teal1 teal2 teal3 teal4 teal5",
        _shirt = "bone1 bone2 bone3 bone5 bone6 bone6",
        _hose = "night0 night1 night1 night2 night3 night4",
        _shoes = "leather0 leather1 leather2 leather3 leather4 leather5",
        _gold = "gold0 gold2 gold3 gold4 gold5 gold6",
        _wood = "earth0 earth1 earth2 earth3 earth4 earth5", _plume = "rust0 rust1 rust2 rust3 rust4 rust5", _eye = "night0 water2 water3 bone6 bone6 bone6",
        _board = "earth1 gold3 gold4 gold5 gold5 gold6";

    private static readonly Limbwear _legs = new(_hose, _hose, _shoes, 2.9f, 2.3f, 1.9f, 12.5f, 12),
        _arms = new(_coat, _coat, _shirt, 2.5f, 2.2f, 2.3f, 8.5f, 8);

    /// <summary>
    /// This pose also supplies his icon: HeroSheets.Faces cuts 18 x 18 pixels around a point 50
    /// above the ground, so neck and head have to stay near it.
    /// </summary>
    private static readonly Pose _stand = new()
    {
        Hip = V(2, -26), Neck = V(1, -42), Hand = V(-16, -37), OffHand = V(5, -27), OffElbow = -1, Foot = V(7, 0), OffFoot = V(-5, -2), Wind = 3,
    };

    /// <summary>
    /// Drawn here marks a pose whose OffHand has left the strings, as in Ready, where it goes up to
    /// 18,-46. Stand, Strike, Guard and Victory do not set it, and there the hand lies over the
    /// lute. Whoever adds a pose has to choose, or the arm ends up on the wrong side of the
    /// instrument.
    /// </summary>
    public static readonly HeroPoses Poses = new()
    {
        Stand = _stand,
        Ready = _stand with { Hip = V(3, -25), Neck = V(4, -41), Hand = V(-12, -40), OffHand = V(18, -46), Gear = 12, Wind = 2, Drawn = true },
        Strike = _stand with
        {
            Hip = V(1, -24), Neck = V(-3, -40), Hand = V(-21, -31), Gear = -18, OffHand = V(2, -21),
            Foot = V(11, 0), OffFoot = V(-9, -2), Face = "shout", Wind = 5,
        },
        Cast = _stand with { Neck = V(2, -43), Hand = V(-14, -39), Gear = 6, OffHand = V(14, -52), Face = "shut", Wind = 6, Drawn = true },
        Hurt = _stand with
        {
            Hip = V(4, -24), Neck = V(9, -38), Hand = V(-8, -38), OffHand = V(17, -27), Foot = V(11, 0),
            OffFoot = V(-3, -2), Head = 14, Face = "hurt", Gear = 22,
            Wind = -3, Drawn = true,
        },
        Guard = _stand with { Hip = V(4, -21), Neck = V(5, -36), Hand = V(-10, -38), Gear = 44, OffHand = V(-1, -24), Face = "shut", Wind = 1 },
        Item = _stand with { OffHand = V(15, -50), Drawn = true, Potion = true },
        Victory = _stand with
        {
            Hip = V(0, -27), Neck = V(1, -43), Foot = V(4, 0), OffFoot = V(-3, -2), Hand = V(-15, -42), Gear = 10, Head = -8, Face = "glad",
        },
        Asleep = _stand with
        {
            Fall = 84, At = V(-25, -4), Hip = V(1, -25), Neck = V(0, -41), Hand = V(-9, -33), Gear = 136,
            OffHand = V(4, -24), Foot = V(3, 0), OffFoot = V(-4, -4),
            Face = "shut", Wind = 0, Drawn = true,
        },
    };

    public static Canvas Draw(Model model, Pose pose, Vector2 ground)
    {
        var rig = new Rig(model, pose, ground);
        var (chest, head, w) = (rig.Chest, rig.Head, pose.Wind);

        // Takes the same numbers as the Arm call for this arm further down, and comes before the
        // lute reads rig.Hand.
        rig.Reach(true, -3, 4, _arms);
        // The tails are drawn before the legs and the front of the coat after them, so that the
        // legs step out between the two.
        model.At(chest).Part(_coat, $"-4,12 4,12 {8 + w},20 {10 + w * 2},31! {6 + w * 1.4f},30 {3 + w},33! -1,30 -5,31! -5,18",
            "tails", 0.7f, -0.2f, folds: $"3,14 {5 + w * 0.6f},22 {6 + w * 1.4f},33 2.2 -2.6");
        rig.Leg(false, -2, _legs);
        rig.Leg(true, 2, _legs);
        // The gold trim ends at 7.6 + w and the coat's corner lies at 8 + w: both move by the full
        // wind, so the trim stays on the edge. Change one and the other must follow.
        model.At(chest).Part(_shirt, "-4.6,2 0,0 4,2 4,9 4,18! -5,18! -4,11 -5,7", "shirt")
            .Part(_coat, $"1,0 5,2 5.4,7 4,13 {7 + w * 0.5f},22 {8 + w},30! 3,28 1,23 .6,14 -.6,7", "coat", folds: $"3,13 4,20 {5 + w * 0.6f},30 1.8 -2")
            .Stroke(_gold, 3, $"1,2 -.2,8 1,14 1.6,23 3.4,28 {7.6f + w},29", "coat")
            .Part(_hose, "-4.8,15! 1,15! 1,18.4! -5,18.4!", "waist", 0.4f, edge: Edge.Soft, casts: 0);

        // The long lock behind the neck comes first, hair and face cover its root, and the fringe
        // follows after the eyes.
        model.At(head)
            .Locks(_hair, $"5,-10 {9 + w * 0.6f},-4 {6 + w * 1.6f},8 3.2", Edge.Hard)
            .Part(_hair, "-3,-17 2,-19 7,-16.6 9,-11 8,-4 4.4,.6! 1,-6 -2,-12", "hair", 1, bands: Form.Hair)
            .Part(_skin, "-6.2,-13 -6.9,-9 -6.4,-5 -4.4,-1.4 -1.8,0 2,-1.6 4.2,-6 4,-14 -2,-16", "face", 1, bands: Form.Skin);
        rig.Face(_eye, _skin, -2, -8.8f);
        model.Locks(_hair, "4,-16 6,-9 2.4,0 2.6; 2,-17 -8,-18 -8.6,-8 2.2; 3,-17.6 -4,-17 -3.4,-10 2.8")
            .Locks(_plume, $"4,-14 {8 + w * 0.4f},-22 {15 + w},-22 2.2", Edge.Hard)
            .At(chest).Part(_hose, "-4.4,1.4! -1.4,2.4 1.6,1.2! 1.6,4! -1.4,3.2 -4.4,4.4!", "tie", 0.9f);

        // With the hand off the strings, this arm goes in before the lute and is covered by it.
        if (pose.Drawn)
            rig.Arm(false, 4, 4, _arms, _skin);
        // Lute turns the hand's bone by a further -56, and Gear is added to that: Guard's 44
        // leaves -12, almost upright, and Asleep's 136 gives 80. The hand holds the neck, with the
        // bowl reaching 27.6 beyond it.
        if (!pose.IsUnarmed)
            Lute(model, new(rig.Hand, pose.Gear));
        rig.Arm(true, -3, 4, _arms, _skin);
        // Otherwise this arm comes last of all, so that the playing hand lies on the strings.
        if (!pose.Drawn)
            rig.Arm(false, 4, 4, _arms, _skin);
        return rig.Finish();
    }

    /// <summary>Held by the neck: a pear of pale wood in a dark bowl, with a rose, a bridge and a head that bends back.</summary>
    private static void Lute(Model model, Bone hand) => model.At(hand.Child(0, 0, -56))
        .Part(_wood, "-1.8,-4! 1.6,-5! 6,-10! 3,-12!", "head", 0.7f).Ball(_shirt, 0.6f, -9, 0.9f, 0.9f).Ball(_shirt, 5.4f, -6.6f, 0.9f, 0.9f)
        .Part(_wood, "0,6 4.6,10 8.6,18 7,25 0,27.6 -7,25 -8.6,18 -4.6,10", "bowl", 0.9f, -0.1f, casts: 2)
        .Part(_board, "0,7.4 3.4,11 6.8,18 5.4,23.6 0,25.8 -5.4,23.6 -6.8,18 -3.4,11", "board", 0.2f, 0.15f, Edge.None, 0)
        .Part(_wood, "-1.7,-5! 1.7,-5! 1.9,11! -1.9,11!", "neck", 0.5f, -0.2f, Edge.Soft, 0).Ball("earth0 earth0 earth0 earth0 earth1 earth1", 0, 15.4f, 2, 2)
        .Stroke(_wood, 1, "-3,22 3,22", "board").Stroke(_shirt, 4, "0,-4 0,12", bare: true);
}
