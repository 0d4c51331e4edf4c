/*
 * Draws the weather clerk in a single battle pose, in robe or in oilskins, with her umbrella.
 * HeroSheets pairs Draw with Poses and BattleMage with FencingPoses; each builds a Rig on the
 * fresh Model it is given and lays the parts from back to front. The two outfits share Face, Hat
 * and Umbrella, so she stays the same person in both. In her poses Drawn means that the umbrella
 * is open.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>The weather clerk: a hat against all forecasts, silver hair, a violet robe, an umbrella for a staff.</summary>
internal static class Mira
{
    private static readonly Tone _skin = "skin1 leather2 leather4 leather5 leather6 leather6",
        _hair = "night1 night2 night3 night4 night5 night6",
        _robe = "violet0 violet1 violet2 violet3 violet4 violet5",
        _hat = "night0 violet1 violet1 violet2 violet3 violet4",
        _sash = "rose0 rose1 rose2 rose3 rose4 rose5",
        _gold = "gold1 gold2 gold3 gold4 gold5 gold6",
        _boots = "night0 rose1 rose1 rose2 rose3 rose4",
        _wood = "earth0 earth1 earth2 earth3 earth4 earth5",
        _silk = "water0 water1 water2 water3 water4 water5",
        _eye = "night0 violet2 violet3 bone6 bone6 bone6";

    /// <summary>
    /// These are for the robe alone; BattleMage makes its own limbs.
    /// </summary>
    private static readonly Limbwear _legs = new(_boots, _boots, _boots, 2.8f, 2.2f, 1.6f, 10, 10), _arms = new(_robe, _robe, _skin, 2.4f, 2.8f, 3.4f, 7.5f, 7);

    /// <summary>
    /// The icon for the order of turns is cut from this pose around a point 43 above the ground,
    /// lower than for the other three, as her neck is only 33 high.
    /// </summary>
    private static readonly Pose _stand = new()
    {
        Hip = V(2, -20), Neck = V(0, -33), Hand = V(-12, -26), Elbow = -1, OffHand = V(10, -24),
        OffElbow = -1, Foot = V(6, 0), OffFoot = V(-2, -2), OffKnee = -1, Wind = 3,
    };

    /// <summary>
    /// Cast and Guard set Drawn and so open the umbrella, once held up and once tilted forward to
    /// -72. In Victory, At lifts her by 5, but HeroSheet's shadow stays on the ground, so she seems
    /// to jump.
    /// </summary>
    public static readonly HeroPoses Poses = new()
    {
        Stand = _stand,
        Ready = _stand with { Neck = V(2, -33), Hand = V(-6, -38), Gear = 34, OffHand = V(12, -30), Wind = 2 },
        Strike = _stand with
        {
            Hip = V(0, -19), Neck = V(-5, -32), Hand = V(-19, -28), Gear = -62, OffHand = V(8, -30),
            Foot = V(9, 0), OffFoot = V(-6, -2), Face = "shout", Wind = 5,
        },
        Cast = _stand with { Neck = V(1, -34), Hand = V(-10, -42), Gear = 6, OffHand = V(13, -34), Face = "shout", Wind = 6, Drawn = true },
        Hurt = _stand with
        {
            Hip = V(4, -18), Neck = V(7, -30), Hand = V(-5, -25), Gear = 18, OffHand = V(14, -22),
            Foot = V(10, 0), OffFoot = V(-2, -2), Head = 12, Face = "hurt", Wind = -2,
        },
        Guard = _stand with { Hip = V(3, -17), Neck = V(3, -29), Hand = V(-10, -26), Gear = -72, OffHand = V(11, -30), Face = "shut", Wind = 1, Drawn = true },
        Item = _stand with { OffHand = V(15, -41), Potion = true },
        Victory = _stand with
        {
            At = V(0, -5), Neck = V(0, -34), Foot = V(8, -4), OffFoot = V(-3, 0), Hand = V(-12, -44),
            Gear = -14, OffHand = V(13, -40), Face = "glad", Wind = 5,
        },
        Asleep = _stand with
        {
            Fall = 84, At = V(-20, -4), Hand = V(-7, -14), Gear = 78, OffHand = V(6, -20), Foot = V(2, 0), OffFoot = V(-2, -3), Face = "shut", Wind = 0,
        },
    };

    /// <summary>A battle mage holds her umbrella like a foil.</summary>
    private static readonly Pose _onGuard = _stand with
    {
        Hip = V(2, -19), Neck = V(0, -33), Hand = V(-13, -24), Gear = -52, OffHand = V(14, -36),
        Foot = V(10, 0), OffFoot = V(-8, -2), OffKnee = 1, Face = "cross",
    };

    /// <summary>
    /// Must stand below Poses and _onGuard, as static fields are set in the order in which they are
    /// written. Cast, Hurt, Guard, Item, Victory and Asleep are kept from Poses, and HeroSheet
    /// blends into some of them from _onGuard. Strike lays the umbrella level at -90: the picture's
    /// middle is 48, the hand is at -17 and the tip 30 further, which leaves 1 pixel to the left
    /// edge.
    /// </summary>
    public static readonly HeroPoses FencingPoses = Poses with
    {
        Stand = _onGuard,
        Ready = _onGuard with { Hip = V(5, -18), Neck = V(5, -32), Hand = V(-3, -24), Gear = -84, OffHand = V(18, -36), Wind = 1 },
        Strike = _onGuard with
        {
            Hip = V(0, -16), Neck = V(-5, -29), Hand = V(-17, -25), Gear = -90, OffHand = V(13, -27),
            Foot = V(15, 0), OffFoot = V(-13, -2), Face = "shout", Wind = 7,
        },
    };

    /// <summary>Dressed for the weather that she means to hit: oilskins and red boots. The hat stays, for one knows her by it.</summary>
    public static Canvas BattleMage(Model model, Pose pose, Vector2 ground)
    {
        var rig = new Rig(model, pose, ground);
        var (chest, head, w) = (rig.Chest, rig.Head, pose.Wind);
        // Made from tones that the robe uses elsewhere: _hat for the trousers, _sash for the
        // boots, _gold for the sleeves. A new shade there recolours this outfit too.
        Limbwear legs = new(_hat, _sash, _sash, 2.8f, 2.3f, 2.1f, 10, 10), arms = new(_gold, _skin, _skin, 2.8f, 2.1f, 1.7f, 7.5f, 7);

        rig.Reach(true, -3.5f, 4, arms);
        rig.Arm(false, 4, 4, arms, _skin);
        // Back hair and scarf ends go in before legs and oilskin, so that only what blows out
        // behind her is seen. The scarf's ends also rise with the wind: at 5 the middle point is
        // at y 1, at 0 it is at 4.
        model.At(head).Locks(_hair, $"6,-7 {12 + w},-6 {11 + w * 2},8 3.2", Edge.Hard)
            .At(chest).Locks(_robe, $"3,1 {10 + w},{4 - w * 0.6f} {14 + w * 2},{9 - w} 2.4", Edge.Hard);
        rig.Leg(false, -1.6f, legs, 2);
        rig.Leg(true, 1.6f, legs, 2);
        model.At(chest).Part(_gold, $"-4.4,2 0,0 4.4,2 4.8,7 4,11 {7 + w * 0.5f},16 {9 + w},21! 2,20 -1,16! -4,20.6 -8,20! -4.2,11 -5.2,7", "oilskin", 0.85f,
                bands: Form.Hair, folds: $"-1,3 -1,16 1.2 -1.6; 3,12 {5 + w * 0.6f},21 2 -2.2")
            .Part(_hat, "-4.4,9.6! 4.4,9.6! 4.4,12! -4.4,12!", "belt", 0.6f).Part(_robe, "-5,3 -3.4,-.8 3.6,-.8 5.4,3 0,4.4", "scarf", 0.9f, 0.1f);

        // Face is worked out first, as it is the argument, so the hat lands on top of the hair.
        Hat(Face(rig), w);
        // The umbrella goes in before the arm, so that the hand closes over the stick.
        Umbrella(model, new(rig.Hand, pose.Gear), pose.Drawn);
        rig.Arm(true, -3.5f, 4, arms, _skin);
        return rig.Finish();
    }

    public static Canvas Draw(Model model, Pose pose, Vector2 ground)
    {
        var rig = new Rig(model, pose, ground);
        var (chest, head, w) = (rig.Chest, rig.Head, pose.Wind);

        // Takes the same numbers as the Arm call at the end, and comes before the umbrella reads
        // rig.Hand. The other arm is drawn at once, behind the whole figure.
        rig.Reach(true, -3.5f, 4, _arms);
        rig.Arm(false, 4, 4, _arms, _skin);
        model.At(head).Locks(_hair, $"6,-8 {10 + w},-2 {7 + w * 2},12 3.4; 5,-7 {7 + w * 0.5f},2 {4 + w},13 3", Edge.Hard);
        rig.Leg(false, -1.6f, _legs);
        rig.Leg(true, 1.6f, _legs);
        // The gold hem repeats the robe's lower edge 1 to 1.4 higher, with the same shares of
        // wind: w at the back corner, w * 0.6 at the next point. Whoever reshapes the hem has to
        // move the stroke with it.
        model.At(chest).Part(_robe,
            $"-4,2 0,0 4,2 4.4,7 3.6,11 {8 + w * 0.5f},20 {11 + w},28! {5 + w * 0.6f},27 1,30! -4,27.4 -11,29! -8,19 -3.8,11 -4.8,7", "robe", 0.85f,
                folds: $"2,12 {3 + w * 0.4f},20 {5 + w * 0.8f},30 2.2 -2.6; -1,12 -3,20 -4,30 2.2 -2.4")
            .Stroke(_gold, 3, $"{10 + w},27 {5 + w * 0.6f},25.6 1,28.6 -4,26 -10.4,27.6", "robe")
            .Part(_sash, "-4,9.4! 4,9.4! 4,12.4! -4,12.4!", "sash", 0.6f).Locks(_sash, $"3,11 {6 + w * 0.5f},15 {6 + w},22 1.8");

        Hat(Face(rig), w)
            .At(chest).Part(_hat, "-6,4 -3.4,-.6 3,-.6 6.5,2 7,6 2,5 -2,6.4 -5,5.6", "collar", 0.9f, 0.2f).Ball(_gold, -2.6f, 2.6f, 1.4f, 1.4f);
        // An unarmed pose leaves the umbrella out here, but the arm is still drawn.
        if (!pose.IsUnarmed)
            Umbrella(model, new(rig.Hand, pose.Gear), pose.Drawn);
        rig.Arm(true, -3.5f, 4, _arms, _skin);
        return rig.Finish();
    }

    /// <summary>
    /// Expects a model whose bone is the head, which is how Face leaves it. Wind moves only the
    /// upper points: at 3 the tip lies at x 15, at -2 at 10, while crown and brim stay on the head.
    /// The brim comes last and lies over band and fringe.
    /// </summary>
    private static Model Hat(Model head, float wind) => head
        .Part(_hat, $"-7,-13 -5,-19 -1,-24 {4 + wind * 0.3f},-28.5 {9 + wind * 0.6f},-29 {12 + wind},-25! {8 + wind * 0.4f},-25.4 7,-21 8,-13",
            "hat", 0.9f, folds: "-1,-22 3,-22.6 7,-21 1.4 -1.4; 1,-27 4,-25 8,-25 1.2 -1")
        .Part(_gold, "-7,-14.6! 0,-16.4 8,-15.2! 8,-12.4! 0,-13.6 -7,-12!", "hatband", 0.5f, edge: Edge.Soft, casts: 0)
        .Part(_hat, "-15,-8! -11,-12.6 -4,-14 3,-14.2 10,-13.4 15.6,-8.4! 8,-10.4 1,-11.2 -7,-10.4", "brim", 0.8f, 0.1f, casts: 2);

    /// <summary>
    /// Gives back the model still on the head's bone, so that Hat can go on without a new At.
    /// </summary>
    private static Model Face(Rig rig)
    {
        rig.Model.At(rig.Head).Part(_skin, "-6.2,-13 -6.9,-9 -6.6,-5 -4.6,-2 -1.5,-.4 2,-1.6 4.6,-6 4,-14 -2,-15", "face", 1, bands: Form.Skin);
        rig.Face(_eye, _skin, -2, -8.4f);
        return rig.Model.Locks(_hair, "4,-13 6.5,-7 2.6,1 3; 2,-14 -8,-14 -7.8,-4 2.2; 3,-14 -4,-13 -4,-8 2.4; 4,-14 1.4,-11 0,-7.8 2.4");
    }

    /// <summary>
    /// The hand is the origin: the stick goes up to -24 and down to 15, where the crook begins. The
    /// metal tip is drawn last, from -30 to -24, over the silk.
    /// </summary>
    public static void Umbrella(Model model, Bone hand, bool open)
    {
        model.At(hand).Part(_wood, "-.9,-24! .9,-24! .9,15! -.9,15!", "stick", edge: Edge.Soft, casts: 0).Locks(_wood, "0,13 -1,20 -5.4,15 1.5");
        // Open, the silk spreads 17 to each side between -31 and -15; folded, it is at most 4 wide
        // each way and tied with a ribbon.
        if (open)
            model.Part(_silk, "-17,-15! -15,-23 -8,-29 0,-31 8,-29 15,-23 17,-15! 11.4,-18 5.6,-15! 0,-18 -5.6,-15! -11.4,-18",
                "canopy", 0.9f, 0.1f, casts: 2, folds: "0,-31 -5,-24 -5.6,-15 1.6 -2; 0,-31 5,-24 5.6,-15 1.6 -2");
        else
            model.Part(_silk, "-1,-24! 1,-24! 3.2,-16 4,-6! 2,-4 0,-6 -2,-4 -4,-6! -3.2,-16", "folded silk",
                0.9f, 0.1f, folds: "0,-24 -1,-14 -1.4,-4 1.2 -1.6; 0,-24 1.6,-14 2,-5 1.2 -1.6")
                .Part(_gold, "-3.8,-10! 3.8,-10! 3.8,-8.6! -3.8,-8.6!", "ribbon", 0.6f, edge: Edge.Soft, casts: 0);
        model.Part(_gold, "-.8,-30! .8,-30! .8,-24! -.8,-24!", "tip", edge: Edge.Soft, casts: 0);
    }
}
