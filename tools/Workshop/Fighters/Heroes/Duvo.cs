/*
 * Draws the archer in a single battle pose, with cloak, quiver and bow. HeroSheet calls Draw with
 * a fresh Model, a pose and the ground point; Draw builds a Rig and lays cloak, quiver, legs, body
 * and head from back to front before it comes to the arms. The pose's Drawn then ties the rest
 * together: it bends the bow, leads the string to the free hand, adds the arrow and brings that
 * arm to the front.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>The archer: a copper braid, a green cloak, a leather jerkin, a long bow.</summary>
internal static class Duvo
{
    /// <summary>
    /// Some tones serve twice: _shirt is also the bowstring and the arrow's shaft, _jerkin the
    /// forearms and the quiver.
    /// </summary>
    private static readonly Tone _skin = "skin1 leather2 leather4 leather5 leather6 leather6",
        _hair = "rust0 rust1 rust2 rust3 rust4 gold5",
        _cloak = "leaf0 leaf1 leaf2 leaf3 moss4 moss5",
        _tunic = "moss0 moss1 moss2 moss3 moss4 moss5",
        _jerkin = "leather0 leather1 leather2 leather3 leather4 leather5",
        _shirt = "bone1 bone2 bone3 bone4 bone5 bone6",
        _hose = "bone0 bone1 bone1 bone2 bone3 bone4",
        _boots = "leather0 earth1 leather2 earth3 earth4 earth5",
        _wood = "earth0 earth1 earth2 gold4 gold5 gold6",
        _gold = "gold1 gold2 gold3 gold4 gold5 gold6",
        _fletching = "rust1 rust2 rust3 bone5 bone6 bone6",
        _steel = "stone0 stone1 stone3 stone5 stone6 stone6", _eye = "leather0 leaf1 leaf3 bone6 bone6 bone6";

    private static readonly Limbwear _legs = new(_hose, _boots, _boots, 3.2f, 2.4f, 1.7f, 12, 11.5f),
        _arms = new(_shirt, _jerkin, _skin, 2.7f, 2.1f, 1.7f, 8.5f, 8.5f);

    /// <summary>
    /// HeroSheets.Faces cuts the icon for the order of turns from this pose, around a point 49
    /// above the ground. It is also the start of Ready, Cast and Item in HeroSheet's rows, so a
    /// change here runs through those as well.
    /// </summary>
    private static readonly Pose _stand = new()
    {
        Hip = V(2, -25), Neck = V(0, -41), Hand = V(-15, -26), Elbow = -1, OffHand = V(5, -25), OffElbow = -1,
        Foot = V(10, 0), OffFoot = V(-9, -2), Gear = 18, Wind = 4,
    };

    /// <summary>
    /// Only Ready and Strike set Drawn, and in both OffHand is where the string is pulled to. In
    /// Strike the hands are at -16,-39 and 6,-40, almost level, so the arrow flies nearly flat.
    /// Gear is the tilt of the bow, and 0 holds it upright.
    /// </summary>
    public static readonly HeroPoses Poses = new()
    {
        Stand = _stand,
        Ready = _stand with { Hand = V(-18, -29), OffHand = V(-2, -32), Gear = 3, Drawn = true },
        Strike = _stand with
        {
            Hip = V(2, -23), Neck = V(3, -39), Hand = V(-16, -39), OffHand = V(6, -40), OffElbow = 1,
            Foot = V(13, 0), OffFoot = V(-10, -2), Gear = 0, Face = "shout", Wind = 6, Drawn = true,
        },
        Cast = _stand with { Neck = V(1, -42), Hand = V(-16, -36), Gear = -4, OffHand = V(13, -55), Face = "shut", Wind = 7 },
        Hurt = _stand with
        {
            Hip = V(4, -22), Neck = V(8, -37), Hand = V(-7, -36), OffHand = V(16, -26), Foot = V(13, 0),
            OffFoot = V(-5, -2), Head = 14, Face = "hurt", Gear = -24, Wind = -3,
        },
        Guard = _stand with { Hip = V(3, -19), Neck = V(3, -34), Hand = V(-12, -30), Gear = 24, OffHand = V(-8, -26), Wind = 2 },
        Item = _stand with { Hand = V(-10, -22), Gear = 66, OffHand = V(14, -50), Potion = true },
        Victory = _stand with
        {
            Hip = V(0, -26), Neck = V(0, -42), Foot = V(5, 0), OffFoot = V(-4, -2), Hand = V(-15, -50),
            Gear = 16, OffHand = V(8, -26), Face = "glad", Wind = 3,
        },
        Asleep = _stand with
        {
            Fall = 84, At = V(-24, -4), Hip = V(1, -24), Neck = V(0, -40), Hand = V(-7, -26),
            OffHand = V(5, -24), Foot = V(3, 0), OffFoot = V(-4, -4), Gear = 80, Face = "shut", Wind = 0,
        },
    };

    public static Canvas Draw(Model model, Pose pose, Vector2 ground)
    {
        var rig = new Rig(model, pose, ground);
        var (chest, head, w) = (rig.Chest, rig.Head, pose.Wind);

        // the cloak: its dark inside behind the legs, then the part that blows back
        model.At(chest).Part(_cloak, "-5,8 6,8 9,30! 5,34.5 1,33! -2,35.5 -5.5,33! -6,20", "lining", 0.5f, -0.5f, folds: "1,14 2,35 2 -2.5")
            .Part(_cloak,
                $"0,0 5,0 9,5 {11 + w},15 {13 + w * 2},26 {15 + w * 3},34! {11 + w * 2.4f},33.5 {9 + w * 1.7f},37! "
                    + $"{6 + w * 1.2f},34 {4 + w * 0.6f},36! 4,22 2,10",
                "cloak",
                folds: $"7,4 {8 + w},17 {11.5f + w * 2.5f},36 2.4 -3; 5,8 {6 + w * 0.6f},22 {7 + w * 1.3f},38 2.2 -3");
        // The quiver hangs behind the shoulder, turned by 24. It goes in after the cloak and
        // before legs and jerkin, so it lies on the one and under the others.
        Quiver(model, chest.Child(8, 9, 24));
        rig.Leg(false, -2, _legs, 2.6f);
        rig.Leg(true, 2, _legs, 2.6f);
        // Skirt from 14, jerkin down to 17, and the belt from 14.4 to 16.5 across the place where
        // they overlap.
        model.At(chest).Part(_tunic, $"-4.6,14 4.6,14 {7 + w * 0.2f},23! {3 + w * 0.2f},21.4 0,24! -3,21.6 -6,22.4! -5.6,18",
            "skirt", 0.6f, folds: "2,16 3,24 1.8 -1; -3,16 -3,24 1.8 -1")
            .Part(_jerkin, "-5,2 0,0 5,2 5.6,7 3.8,12 4.6,17! -4.6,17! -3.8,12 -6.2,7", "body", 0.85f, folds: "-2,3 -2.5,9 -2,16 1.1 -.8")
            .Part(_gold, "-5,14.4! 5,14.4! 5,16.5! -5,16.5!", "belt", 0.3f, edge: Edge.Soft, casts: 0);

        model.At(head);
        // The braid is laid from its end upwards, so that each link overlaps the one below and the
        // hair then covers the root. Links shrink downwards, odd ones sit 0.8 further out, and
        // wind moves the lower ones more. With a wind of 4, link 5 lies at 12.6,13 and link 0
        // stays at 7,-3.
        for (int i = 5; i >= 0; i--)
            model.Ball(_hair, 7 + w * i * 0.24f + i % 2 * 0.8f, -3 + i * 3.2f, 3.1f - i * 0.24f, 2.5f - i * 0.12f, 0.5f);
        model.Part(_hair, "-3,-17 2,-19.6 7,-17 9.6,-11 8.6,-4 5,-.6! 2,-6 -2,-12", "hair", 1, bands: Form.Hair)
            .Part(_skin, "-6.4,-13 -7,-9 -6.6,-5 -4.6,-2 -1.5,-.4 2,-1.6 4.4,-6 4,-14 -2,-16", "face", 1, bands: Form.Skin);
        rig.Face(_eye, _skin);
        model.Locks(_hair, "4,-16 4.5,-8 1.6,-1 2.4; 2,-17.5 -8.5,-17 -8.2,-7 2.6; 3,-17.5 -5,-16 -4.6,-9 2.6; 3,-18 1,-14 -1,-10.5 2.5")
            .At(chest)
            .Part(_cloak, "-6.5,3 -4,-1.2 3,-1 7.5,1 9,6 4,6.5 -2,5 -5,5.4", "collar", 0.9f, folds: "-3,0 1,3 7,4 1.3 -1")
            .Ball(_gold, -4, 3.4f, 1.5f, 1.5f);

        // Both arms are reached for before the bow, since it reads both hands: one for the grip,
        // the other for the string.
        rig.Reach(true, -3, 5, _arms);
        rig.Reach(false, 4, 5, _arms);
        // An arm that does not pull goes under the bow. One that pulls is drawn at the very end,
        // over string and arrow.
        if (!pose.Drawn)
            rig.Arm(false, 4, 5, _arms, _skin);
        // The bow sits one pixel in front of the hand, while the arrow is aimed through the hand
        // itself. Without a pulling hand, pull is null and the string stays straight.
        if (!pose.IsUnarmed)
            Bow(model, new(rig.Hand + V(-1, 0), pose.Gear), rig.Hand, pose.Drawn ? rig.OffHand : null);
        rig.Arm(true, -3, 5, _arms, _skin);
        if (pose.Drawn)
            rig.Arm(false, 4, 5, _arms, _skin);
        return rig.Finish();
    }

    private static void Quiver(Model model, Bone back)
    {
        model.At(back);
        // The three feathers stand 2.2 apart, at -2.2, 0 and 2.2, and reach down to -8. The quiver
        // begins at -9 and is drawn over them, so their lower ends are hidden.
        for (int i = -1; i <= 1; i++)
            model.Part(_fletching, $"{i * 2.2f - 1.1f},-13! {i * 2.2f + 1.1f},-14! {i * 2.2f + 1.2f},-8! {i * 2.2f - 1.2f},-8!",
                $"feather{i}", edge: Edge.Soft);
        model.Part(_jerkin, "-3.4,-9! 3.4,-9! 2.6,8 0,9.4 -2.6,8", "quiver")
            .Part(_gold, "-3.6,-9.6! 3.6,-9.6! 3.5,-7.4! -3.5,-7.4!", "rim", edge: Edge.Soft, casts: 0);
    }

    /// <param name="pull">The hand that draws the string.</param>
    private static void Bow(Model model, Bone bow, Vector2 hand, Vector2? pull)
    {
        // Drawing brings each tip 2 back and 1 inwards: from 6,-17 and 6,17 to 8,-16 and 8,16. The
        // wood below uses the same bend, so string and tips stay together.
        int bend = pull == null ? 0 : 2;
        Vector2 tip = bow.Place(6 + bend, -17 + bend / 2), end = bow.Place(6 + bend, 17 - bend / 2);
        model.Line(_shirt, 4, pull is { } drawn ? [tip, drawn, end] : [tip, end], bare: true);
        model.At(bow).Part(_wood,
            $"{6.5f + bend},{-18 + bend / 2}! 3,-12 .4,-6 -1,0 .4,6 3,12 {6.5f + bend},{18 - bend / 2}! "
                + $"{5 + bend},{18 - bend / 2}! 1,12.5 -1.6,6 -3,0 -1.6,-6 1,-12.5 {5 + bend},{-18 + bend / 2}!",
            "bow", edge: Edge.Soft, casts: 0);
        // No pulling hand, no arrow.
        if (pull is not { } from)
            return;
        // The arrow points from the pulling hand through the one on the bow, so the two must lie
        // apart: a vector of length zero has no direction. The head runs from 7 to 9 past the hand
        // and overlaps the shaft, which ends at 8, so no gap shows.
        var way = Vector2.Normalize(hand - from);
        model.Line(_shirt, 3, [from, hand + way * 8]).Line(_steel, 4, [hand + way * 7, hand + way * 9]);
    }
}
