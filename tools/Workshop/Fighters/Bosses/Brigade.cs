/*
 * Draws four cooks from one shared build. Each public method calls Body with its own hide,
 * shoulder and belly widths, neck height and kerchief, then calls Head and adds a hat, with the
 * tool and arms fitted in before or after as the pose needs. Body ends with the origin at 0,Breath
 * and Head leaves it at the head, and callers rely on both. Nothing is kept between calls apart
 * from the read-only tones.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>The kitchen brigade: four trolls, and one verb each.</summary>
internal static class Brigade
{
    /// <summary>
    /// The hides hold six shades each. Head passes the first to Face as a colour, so keep the shade
    /// meant for that in first place.
    /// </summary>
    public static readonly Tone Slate = "stone0 night1 stone2 stone3 bone4 bone5", Lichen = "teal0 teal1 teal2 teal3 teal4 teal5",
        Clay = "earth0 earth1 earth2 earth3 earth4 earth5";

    /// <summary>All shoulders, under a cleaver like a door. It is for the radish.</summary>
    public static void Cleave(Sketch s)
    {
        int b = s.Breath;
        // The cleaver turns about a point on its handle. The handle reaches 6 below that, to about
        // the height of the fist drawn later at -46.
        s.At(-11, -52 + b, -24 + s.Lag * 3).Limb(Wood, "0,6 1.8; 0,-12 1.8").Metal(Steel, "-2,-10! -2,-36! 17,-36! 19,-23 17,-10!", round: 0.35f)
            .Seam(Steel, 5, "16,-35 18,-23 16,-11").Rows("k=stone1", "kk/kk", 1, -33);
        s.At(0, b).Limb(Slate, "14,-46 6; 22,-35 5; 27,-38 4", -0.15f).Fist(Slate, 28, -40, 0, 1.5f)
            .Locks(Green, "29,-49 27,-53 25,-55 1.4; 29,-49 31,-53 32,-55 1.4").Ball(Red, 29, -47, 2.6f, 2.6f);
        Body(s, Slate, 21, 17, -54, Red);
        // No At is needed here, because Body has just left the origin at 0,Breath. A call put in
        // between that moves it would shift this arm.
        s.Limb(Linen, "-16,-46 7; -22,-37 6").Limb(Slate, "-22,-33 5.2; -12,-42 4.2", 0.2f).Fist(Slate, -10, -46, -30, 1.6f);
        Head(s.At(8, -52 + b), Slate).Part(Linen, "-9,-8! -12,-15 -4,-19 7,-18 11,-14 8,-9!", "-4,-17 -4,-9 1.2 -1.4; 3,-17 3,-9 1.2 -1.4");
    }

    /// <summary>Long and lean, on guard like a fencer, with lunch on the blade.</summary>
    public static void Skewer(Sketch s)
    {
        int b = s.Breath;
        Body(s, Lichen, 12, 10, -60, Gold);
        // The spit's origin is beside the fist at 21,-38, so its sway pivots in the hand and the
        // food swings with it.
        s.At(22, -38 + b, 4 + s.Sway * 2).Limb(Steel, "0,30 1; 0,-44 1; 0,-52 .4", 0.3f).Ball(Red, 0, -40, 3.8f, 3.4f)
            .Part(Copper, "-4,-35! 4,-36! 4,-29! -4,-28!")
            .Ball(Green, 0, -25, 4.4f, 2.4f).Ball(Linen, 0, -19, 3.6f, 3.2f);
        s.At(0, b).Limb(Linen, "-7,-53 5; -8,-44 4.4").Limb(Lichen, "-7,-39 3.6; 6,-35 3.4; 18,-38 3.2").Fist(Lichen, 21, -38, 0, 1.3f);
        Head(s.At(4, -62 + b), Lichen).Part(Linen, "-7,-8! -9,-22 -11,-28 -2,-31 7,-29 6,-21 7,-9!", "-4,-29 -3,-9 1.2 -1.4; 2,-29 2,-9 1.2 -1.4");
    }

    /// <summary>As wide as high, with the stockpot for a hat and a mallet for the cutlets.</summary>
    public static void Bash(Sketch s)
    {
        int b = s.Breath;
        Body(s, Clay, 18, 22, -42, Blue);
        // The pot is written in head coordinates, which works because Head returns the sketch with
        // its origin unmoved.
        Head(s.At(6, -42 + b), Clay).Curl(Iron, "-10,-13 1; -15,-13 1; -11,-9 1")
            .Metal(Copper, "-12,-6! -10,-8! -10,-19! 9,-19! 9,-8! 12,-6!", "2,-16 5,-13 2 -1.6");
        // The mallet turns about the very point where the fist is drawn, -2,-17, so the grip holds
        // while it swings through 78, 72, 64 and 76.
        s.At(-2, -17 + b, 78 - s.Of(0, 6, 14, 2)).Limb(Wood, "0,8 1.8; 0,-20 1.8").Metal(Iron, "-11,-18! -11,-31! 10,-31! 10,-18!", round: 0.6f)
            .Marks("+-/--", "-8,-28 -8,-23 -3,-28 -3,-23 2,-28 2,-23 7,-28 7,-23");
        s.At(0, b).Limb(Linen, "-14,-35 7; -19,-28 6").Limb(Clay, "-19,-23 5.4; -7,-17 4.6").Fist(Clay, -2, -17, 0, 1.6f);
    }

    /// <summary>He never stops whisking, and has cream on his nose.</summary>
    public static void Whip(Sketch s)
    {
        // Together these take the whisking hand round a small loop: left, up, right, down.
        int b = s.Breath, x = s.Of(-3, 0, 3, 0), y = s.Of(0, -2, 0, 1);
        Body(s, Troll, 16, 16, -48, Pink);
        Head(s.At(5, -50 + b), Troll).Rows("w=bone6", ".ww/www", 10, -2).Part(Linen, "-8,-8! -8,-13! 8,-13! 8,-9!")
            .Puffs(Linen, "-8,-16 5; -1,-19 5.6; 7,-17 5", 0.15f);
        // The same x and y move forearm, whisk, fist and the peak of the cream, so they stay
        // together. The closing At drops the breathing, so the flying drops do not bob with him.
        s.At(0, b)
            .Limb(Troll, "14,-36 4.4; 26,-27 3.8; 27,-19 3.4", -0.2f)
            .Puffs(White, $"11,-26 4; {17 + x},-29 4.6; 23,-26 4", 0.35f)
            .Metal(Copper, "4,-26! 30,-26! 27,-17 17,-13 7,-17", round: 1)
            .Fist(Troll, 26, -18, 180, 1.3f)
            .Limb(Linen, "-12,-41 6; -15,-34 5.4").Limb(Troll, $"-14,-29 4.6; {-1 + x},{-32 + y} 4")
            .Then(3 + x, -33 + y, -68).Thread(Steel, 5, "0,3 -4,11 0,16 4,11 0,3; 0,3 0,16").Fist(Troll, 0, 0, 0, 1.4f)
            .At(0, 0).Strew("w=bone6", "ww/ww", s.Of("27,-36", "29,-40 9,-36", "31,-37", "24,-34"));
    }

    private static void Body(Sketch s, Tone hide, int shoulders, int belly, int neck, Tone kerchief)
    {
        // Far leg first, slightly higher and darker in lift, then the near one. Neither takes
        // Breath, so the feet stay planted while the torso moves. They stand half the belly's
        // width to either side: 8 and -8 for a belly of 17.
        foreach (var (x, y, lift) in new[] { (belly / 2, -2, -0.2f), (-belly / 2, 0, 0) })
            s.At(x, y).Limb(Grey, "0,-20 6.4; 1,-9 5.4", lift).Marks("+.+.+/.+.+.", "-3,-12 -3,-9")
                .Part(hide, "-6,-5 3,-6 10,-3 11,1! -6,1!", "4,-3 4,1 1 -1.4; 7.6,-3 7.6,1 1 -1.4", lift).Strew("w=bone5", "w", "2,0 6,0 9,0");
        // The waist follows from the neck, so a taller cook is also longer in the body: a neck of
        // -54 gives -30, and one of -42 gives -24.
        int waist = neck / 2 - 3;
        // Shoulders and kerchief are measured from neck, apron and hips from waist and belly. The
        // lower hem stays at -15 for every cook, to meet the legs.
        s.At(0, s.Breath)
            .Part(Linen, $"{-shoulders},{neck + 7} -6,{neck - 3} 8,{neck - 1} {shoulders - 2},{neck + 8} {belly + 1},{waist + 4} {belly - 3},-15 "
                + $"{-belly + 2},-15 {-belly},{waist + 2}", round: 1)
            .Strew("g=gold3", "gg/gg", $"3,{neck + 18} 10,{neck + 18} 3,{neck + 23} 11,{neck + 23}")
            .Part(White, $"{-belly + 6},{waist + 6}! 4,{waist + 8} {belly},{waist + 6}! {belly - 2},-9! 4,-8 {-belly + 7},-9!",
                "0,-20 -1,-8 1.6 -1.6; 8,-20 9,-8 1.6 -1.6")
            .Rows("r=rust3", "rr./.rr/..r", 3, -16).Part(kerchief, $"-5,{neck + 4} 13,{neck + 6} 9,{neck + 14} 5,{neck + 19}! 0,{neck + 12}");
    }

    /// <summary>
    /// The lower jaw is laid on after the face, and the tusks after the jaw, so that they stand out
    /// over the lip. Both ears add Lag to their tips and trail the head.
    /// </summary>
    private static Sketch Head(Sketch s, Tone hide) => s
        .Locks(hide, $"6,-3 13,-5 16,{-10 + s.Lag} 2.6", Edge.Hard)
        .Skin(hide, "-9,-4 -6,-10 2,-11 8,-8 10,-2 10,5 -8,6", "-2,-6 9,-6 1.6 1.4")
        .Face(hide, hide[0], "gold4", "bbb......bb/.bbbb...bb./.wwKK...wKK/.wwwK...wwK/..sss......", -4, -7)
        .Skin(hide, "-9,2 -2,5 11,4 13,7 10,12 0,13 -7,9").Seam(hide, 0, "-3,5 3,6 12,5")
        .Locks(Linen, "-1,7 -2,3 -3,0 1.7; 10,6 12,4 13,1 1.5", Edge.Hard)
        .Ball(hide, 6, 1, 4.6f, 3.2f, 0.25f, Edge.Soft).Locks(hide, $"-7,-1 -14,-2 -18,{-9 + s.Lag} 3.6", Edge.Hard);
}
