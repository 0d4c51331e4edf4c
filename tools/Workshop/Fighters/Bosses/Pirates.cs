/*
 * Paints three pirates, one public method for each, and each call draws a single step of the
 * animation onto the Sketch it is given. Legs are placed without movement, while bodies and heads
 * add the sway or the breath, so the feet stay put. At counts from the ground each time, so a
 * block that should move with the body must add the same offsets again. Within a figure the far
 * limbs come first, then the trunk, then what is held in front.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>They wait for the tide, in a meadow.</summary>
internal static class Pirates
{
    /// <summary>
    /// Six inks, picked by position, as Face does with the skin. In the sandy tone each ink's
    /// number equals its position; the beard repeats rust0, so from there on it runs one number
    /// behind.
    /// </summary>
    private static readonly Tone _beard = "rust0 rust0 rust1 rust2 rust3 rust4", _sandy = "earth0 leather1 earth2 leather3 gold4 gold5";

    /// <summary>He shoulders the anchor and sways as if there were a sea. His wooden leg has been ashore so long that it has leaves.</summary>
    public static void Brand(Sketch s)
    {
        // Together these carry the body through 0,0, then 1,1, then 0,1, then -1,0: a small loop,
        // like standing on a deck.
        int w = s.Sway, b = s.Breath;
        // Comes first, to lie behind him. It takes the sway but not the breath, so the shoulder
        // sinks a pixel beneath it.
        s.At(-16 + w, -70, -66).Limb(Iron, "0,22 2.4; 0,-28 2.8", 0.2f)
            .Metal(Iron, "-19,-14! -20,-26! -16,-24 -9,-32 0,-36! 9,-32 16,-24 20,-26! 19,-14! 11,-19! 13,-21 7,-27 0,-29 -7,-27 -13,-21 -11,-19!")
            .Strew("w=bone6 g=gold5", ".w./wgw/.w.", "-8,-33 -14,-27");
        // The legs stay at 0,0 so that the soles don't slide. Only the coat's back corner and the
        // leaf tips move. The wooden leg is the far one and has to precede the black one.
        s.At(0, 0).Part(Wine, $"-16,-60 16,-60 24,-22! -4,-22 {-30 - w},-16! -20,-40", lift: -0.6f)
            .Limb(Black, "7,-38 7; 15,-24 5.6", -0.1f).Limb(Wood, "15,-19 4; 14,-13 2; 12,-2 1.6").Limb(Gold, "11,-20 1.3; 19,-21 1.3")
            .Locks(Green, $"14,-10 19,-11 {23 + w},-17 2.4; 12,-6 7,-7 {3 + w},-13 2.6", Edge.Hard)
            .Limb(Black, "-7,-38 7.4; -12,-22 5.6").Limb(Boots, "-13,-17 5; -15,-6 4").Shoe(Boots, -15, 0, 0, 1.35f)
            .Part(Boots, "-20,-23! -5,-21! -7,-14! -19,-15!", lift: 0.3f);
        // Then hangs the cutlass from the moving body, so it sways and breathes along. Fist puts
        // the bone back afterwards, so the guard is still measured from the hilt and closes over
        // the fingers. At size 1.3 the fist is above KNUCKLES_FROM and gets its knuckle lines.
        s.At(w, b).Limb(Wine, "14,-66 6; 25,-56 5; 32,-60 4.4", -0.1f).Limb(Gold, "31,-59 5; 32,-60 5")
            .Then(37, -63, 14).Metal(Steel, "-2,-4! -3,-20 -1,-32 6,-40! 5,-28 3.4,-16 2,-4!", round: 0.6f).Fist(Skins.Tanned, 0, 0, 0, 1.3f)
            .Curl(Gold, "-4,-5 1.3; 4,-5 1.4; 6,1 1.3; 1,6 1.2");
        // The hem takes -2w inside a block that moves by +w, so it swings by -w on the ground, in
        // time with the coat's back drawn earlier: at w = 1 they reach -32 and -31. The gold braid
        // repeats the same -2w to stay two pixels inside the edge, and must come straight after
        // the coat to land on it.
        s.At(w, b).Part(Linen, "-8,-72 12,-72 19,-58 19,-44 8,-36 -8,-38", "2,-56 8,-46 1.6 -1.4; 12,-58 15,-46 1.6 -1.4")
            .Part(Teal, "-10,-46! 4,-43 19,-47! 18,-38 4,-34 -10,-37!", "-8,-42 4,-39 18,-43 1.2 -1.2", 0.15f)
            .Rows("g=gold5 G=gold3", "gggggg/g....G/g....G/g....G/gGGGGG", 6, -42)
            .Part(Wine, "12,-73 19,-67 22,-50 27,-23! 20,-24! 17,-48", lift: 0.05f)
            .Part(Leather, "-6,-72! -2,-73! 19,-42! 15,-40!").Part(Leather, "10,-42! 25,-44! 29,-28 26,-24 14,-22 10,-26", lift: 0.1f)
            .Part(Leather, "9,-43! 26,-45! 28,-36 19,-31 10,-34", lift: 0.25f).Strew("g=gold5 G=gold3", "gg/gG", "18,-33")
            .Part(Wine, $"-19,-68 -6,-75 0,-66 0,-48 -4,-34 -8,-19! -19,-21 {-31 - w * 2},-17! -22,-38 -19,-52",
                "-10,-42 -17,-21 2.4 -2.8; -16,-42 -25,-20 2 -2", 0.15f)
            .Seam(Gold, 4, $"-2,-68 -1.4,-48 -5.4,-34 -9,-21! -19,-23 {-29 - w * 2},-19").Strew("g=gold5 G=gold3", "gg/gG", "-6,-60 -6,-54 -6,-48")
            .Limb(Wine, "-15,-66 6.4; -22,-52 5.4; -10,-58 4.6", 0.15f).Limb(Gold, "-11,-57 5; -10,-58 5").Fist(Skins.Tanned, -5, -63, -30, 1.3f)
            .Part(Gold, "-23,-68 -16,-74 -8,-72 -10,-67! -22,-63!", "-20,-68 -20,-62 .8 -1; -16,-69 -16,-63 .8 -1; -12,-70 -12,-64 .8 -1");
        // Face has to follow Skin, as features go on the last part. The beard then covers the jaw,
        // and the teeth go on top of it. The plumes come before the hat, which hides their roots.
        // The beard's tip adds w to a head that already has it, so it swings two pixels where the
        // head moves one.
        s.At(5 + w, -81 + b).Hair(_beard, "-12,-4 -6,-10 6,-10 6,6 -6,11 -13,8").Skin(Skins.Tanned, ROUND)
            .Face(Skins.Tanned, "rust1", "leaf2", "........bbb/KKKKKKKKbKK/.KKKKK..wwI/.KKKKK...wI/..KKK......", -3, -4)
            .Hair(_beard, $"-8,0! -3,4 4,3 10,2! 12,10 9,18 {5 + w},24! 1,19 -3,21! -8,12", "-2,9 -2,19 1.4 -1.6; 4,11 5,22 1.4 -1.6; 8,8 9,16 1.2 -1.2")
            .Rows("k=rust0 w=bone6", "kwwwwk/.kkkk.", 2, 7).Locks(_beard, "5,4 0,4 -5,8 2.2; 5,4 10,4 14,7 2")
            .Ball(Skins.Tanned, 5.4f, 1.6f, 2.4f, 2, 0.2f, Edge.Soft)
            .Ball(Gold, -9, 4, 2, 2.4f).Locks(Linen, $"-4,-15 -16,-26 {-27 + w},-18 4; -4,-15 -12,-28 {-19 + w},-27 2.6", Edge.Hard)
            .Part(Black, "-22,-3! -14,-9 -8,-17 1,-20 10,-17 15,-10 23,-5! 12,-5 1,-7 -10,-4", casts: 2)
            .Seam(Gold, 4, "-21,-4 -13,-8 -7,-16 1,-18.6 9,-16 14,-9 22,-6")
            .Rows("w=bone6", ".www./w.w.w/wwwww/.w.w.", -1, -14);
    }

    /// <summary>Carries the rum, and has been testing it.</summary>
    public static void Gull(Sketch s)
    {
        int w = s.Sway;
        // The far foot is set at -1 and the near one at 1, which gives the stance some depth.
        s.Limb(Black, "2,-24 4; 7,-14 3.4", -0.1f).Limb(Skins.Tanned, "7,-11 2.2; 4,-4 1.8").Shoe(Skins.Tanned, 4, -1, 0, 0.8f)
            .Limb(Black, "-3,-24 4.2; -3,-13 3.6").Limb(Skins.Tanned, "-4,-10 2.3; -9,-3 1.8").Shoe(Skins.Tanned, -9, 1, 0, 0.8f);
        // The whole trunk turns about the hip by -4 to 4, with barrel and mug hung on it. The
        // stripes must be drawn before the belt, while the shirt is still the last part. The
        // second fist comes after the mug, so that the fingers lie over it.
        s.At(0, -23, w * 4).Part(Wood, "-20,-28! -8,-30! -5,-18 -7,-4! -19,-3! -22,-15", "-16,-28 -17,-15 -15,-3 1 -1; -11,-29 -11,-3 1 -1")
            .Seam(Iron, 2, "-21,-24 -6,-25; -21,-8 -6,-9").Rows("k=earth0", "k.k/.k./k.k", -19, -18)
            .Limb(Linen, "5,-17 2.8; 11,-13 2.4", -0.1f).Limb(Skins.Tanned, "12,-13 2; 16,-20 1.8")
            .Part(Linen, "-6,-20 5,-20 7,-10 6,1! -7,1! -7,-10", lift: 0.15f).Seam(Blue, 3, "-8,-16 8,-16; -8,-12 8,-12; -8,-8 8,-8; -8,-4 8,-4")
            .Part(Red, "-7,-2! 7,-2! 7,2! -7,2!").Limb(Linen, "-5,-17 3; -8,-11 2.6").Limb(Skins.Tanned, "-8,-9 2; -2,-6 1.8")
            .Fist(Skins.Tanned, 0, -6, 0, 0.8f)
            .Part(Steel, "13,-29! 21,-29! 20,-20! 14,-20!").Puffs(Linen, $"15,-30 2.2; 19,-31 2.4; {21 + w},-28 1.4", 0.3f)
            .Fist(Skins.Tanned, 14, -22, 0, 0.8f);
        // At drops the turn of the trunk, so the head stays upright and only shifts sideways. The
        // kerchief's loose end goes under the cap, and its tip rises and falls with w.
        s.At(1 + w, -50).Hair(_sandy, "-9,-4 0,-10 7,-7 8,5 -3,8 -10,7").Skin(Skins.Tanned, YOUNG)
            .Face(Skins.Tanned, "earth2", "water2", ".KKKK...KK/.wwIK...wI/........../rrr...rr.r/...m..rr../....mmm...", y: -2)
            .Locks(_sandy, "-4,-7 -7,-2 -5,6 2.4").Locks(Red, $"-7,-5 -13,-6 -16,{w} 2.4", Edge.Hard).Part(Red, "-9,-2! -7,-9 0,-12 7,-9 9,-4! 1,-6");
    }

    /// <summary>Holds the bomb at arm's length and a finger in his ear. The fuse has been burning since noon.</summary>
    public static void Bomber(Sketch s)
    {
        int b = s.Breath;
        // Drawn before the breath is applied, so the knees and boots hold still while the trunk
        // sinks.
        s.Limb(Wood, "0,-22 5; 8,-15 4", -0.2f).Limb(Boots, "8,-12 3; 9,-4 2.6").Shoe(Boots, 9, -1)
            .Limb(Wood, "-6,-22 5; -9,-13 4").Limb(Boots, "-10,-10 3; -12,-3 2.6").Shoe(Boots, -12, 1);
        // The far arm goes behind the chest, and the palm comes after the bomb to hold it. Palm
        // puts the bone back, so the spark is again measured from the body and sits two pixels
        // above the fuse's end. It turns by 0, 22, 44 and 66; with four equal points, one more 22
        // nearly brings it back to the start, so the loop shows no jump.
        s.At(0, b).Limb(Skins.Brown, "2,-36 3.4; 9,-29 2.8; 14,-29 2.4")
            .Part(Skins.Brown, "-13,-38 -4,-42 4,-38 6,-28 4,-19! -11,-19!").Part(Black, "-14,-38 -6,-42 -3,-32 -5,-20! -13,-20!", lift: 0.15f)
            .Part(Teal, "-12,-23! 5,-23! 5,-18! -12,-18!", lift: 0.2f)
            .Curl(Linen, "16,-46 .9; 17,-50 .9; 14,-53 .9").Limb(Iron, "15,-44 2.4; 15,-45 2.4").Ball(Soot, 14, -37, 8, 8, 0.1f)
            .Rows("w=night5", ".ww/w../w..", 9, -42)
            .Palm(Skins.Brown, 12, -28).Then(14, -55, s.Step * 22).Glow(Fire, "0,-5! 1.4,-1.4! 5,0! 1.4,1.4! 0,5! -1.4,1.4! -5,0! -1.4,-1.4!");
        // The near forearm belongs to the head's block and comes last, so the hand covers the ear
        // and sinks with it. At 0.85 the fist is too small for knuckle lines.
        s.At(-6, -48 + b).Skin(Skins.Brown, ROUND)
            .Face(Skins.Brown, "night0", "earth1", "KKKKKKKKKKK/.www...KKKK/.wwK...KKKK/.www....KK./......S..../.........../..KwwwwwK../...KKKKK...", y: -3)
            .Locks(Teal, "-7,-6 -12,-11 -15,-7 2.2", Edge.Hard).Part(Teal, "-9,-2! -8,-9 0,-12 7,-9 9,-4! 1,-5", lift: 0.2f)
            .Limb(Skins.Brown, "-6,12 3.4; -14,11 2.8; -11,4 2.2").Fist(Skins.Brown, -9, 2, 0, 0.85f);
    }
}
