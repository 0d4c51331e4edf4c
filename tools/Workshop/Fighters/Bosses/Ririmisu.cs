/*
 * Paints five cooks, their aunt and a walking dumpling, one step of animation for each call. A
 * cook is made in a fixed order: Cook lays down tail, legs, trunk and head and leaves the sketch
 * hung at the head, the caller chains the hat to that, then places the dish with At, and Arm
 * closes the hand over it. Cook and Arm must be given the same neck height, or the sleeve leaves
 * the shoulder. The aunt shares only the tail, and the dumpling is drawn on its own.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>Five cooks and an aunt, a hundred years hungry for praise. Each holds out a course and watches your face.</summary>
internal static class Ririmisu
{
    /// <summary>
    /// Each face is seven rows of ten, so eyes and mouth stay in place when one is exchanged for
    /// another. The letters are those of Sketch.Face.
    /// </summary>
    private const string
        HOPEFUL = ".KKKK...KK/.wwIK...wI/.wIIK...II/..ww....../........../...mwmmw../....mmm...",
        PROUD = "........../bbbb....bb/.KKKK...KK/..wIK...wI/........../.......m../...mwmm...",
        WILD = "bb.......b/.bbbb...b./.wwIw...wI/..www...ww/........../..mwmmmwm./...mmmmm..",
        ANXIOUS = "...bb...b./.bb......b/.wwww...ww/.wwKw...wK/..ww....../........../....mwm...",
        BLISSFUL = "........../..KK....K./.K..K..K.K/........../rr.......r/...mwmmw../....mmm...";

    /// <summary>The eldest tastes from the ladle, under the highest hat.</summary>
    public static void Riri(Sketch s)
    {
        // The hat is in head coordinates: the head hangs at neck - 7, here -40, so a top at -27
        // reaches -67 above the ground.
        Cook(s, 6, -33, Red, PROUD).Part(White, "-5,-8! -6,-20 -8,-25 0,-27 8,-25 6,-19 6,-8!", "-2,-25 -2,-9 1 -1.2; 3,-25 3,-9 1 -1.2");
        s.At(0, s.Breath).Limb(Steel, "4,-17 .9; 14,-32 .9", 0.3f).Metal(Steel, "11,-35! 21,-35! 19,-30 13,-30")
            .Thread(Linen, 4, $"16,-37 {15 + s.Sway},-41 17,-45");
        // Comes after the ladle, so that the fist covers the handle, which passes 6,-20.
        Arm(s, -33, 6, -21);
    }

    /// <summary>Grates until you say "when", and a good while longer.</summary>
    public static void Miri(Sketch s)
    {
        Cook(s, 7, -27, Gold, WILD).Part(Gold, "-7,-7! -12,-11 -6,-16 5,-16 9,-12 7,-8!", "-2,-15 -2,-8 1 -1.2");
        // The crumbs have their own pair of places for each step. The gold wedge slides by twice
        // the sway: 0, 2, 0, -2.
        s.At(16, -21 + s.Breath, 6).Curl(Iron, "-2,-10 .9; 0,-14 .9; 3,-10 .9").Metal(Steel, "-3,-10! 4,-10! 6,9! -5,9!", round: 0.5f)
            .Marks("-.-.-/...../.-.-./...../-.-.-/...../.-.-./...../-.-.-", "-2,-7")
            .Strew("g=gold5", "g/g", s.Of("0,11 3,15", "-1,13 2,17", "1,12 -2,16", "3,11 0,14"))
            .Then(-3, s.Sway * 2).Flat(Gold, "-8,0! 2,-5! 2,4! -8,4!", 0.5f).Marks("-..-/..../.-..", "-3,-1");
        // Repeats the wedge's slide, so the hand goes up and down with it.
        Arm(s, -27, 5, -19 + s.Sway * 2);
    }

    /// <summary>Everything is better on fire.</summary>
    public static void Misu(Sketch s)
    {
        // Doubled, so it is 0, 2, 0 or -2, and the halving for the third flame leaves no
        // remainder.
        int w = s.Sway * 2;
        // The smoke is drawn before the hat, which hides where it starts.
        Cook(s, 6, -29, Teal, WILD).Locks(Soot, $"-3,-8 -6,-14 -3,-19 2.6; 1,-8 0,-15 {4 + s.Sway},-21 2.8; 4,-8 6,-12 8,-15 2")
            .Part(Teal, "-8,-4! -7,-9! 8,-9! 8,-5!", lift: 0.4f);
        // The middle tip moves against the outer two: at w = 2 they stand at -2, 0 and 7, at w =
        // -2 at -6, 4 and 5. The pan comes last and covers the foot of the fire. Its handle ends
        // at 3,-18 before the breath, where the fist will be.
        s.At(15, -21 + s.Breath).Glow(Fire, $"-6,0 -6,-8 {-4 + w},-14! -1,-9 {2 - w},-21! 4,-10 {6 + w / 2},-13! 6,0").Limb(Wood, "-12,3 1.1; -6,1 1.1")
            .Metal(Iron, "-7,-1! 7,-1! 5,3! -5,3!");
        Arm(s, -29, 4, -18);
    }

    /// <summary>The pastry cook. The cake has been about to fall for years.</summary>
    public static void Sumi(Sketch s)
    {
        Cook(s, 9, -26, Pink, ANXIOUS).Puffs(Pink, "-5,-10 4; 0,-12 4.6; 5,-10 3.6", 0.15f);
        s.At(14, -20 + s.Breath).Limb(Steel, "-7,0 1; 7,0 1", 0.3f);
        // Each tier hangs from the one below, so the lean adds up: with a sway of 1 the tiers turn
        // by 0, 3, 6 and 9. A tier is six high, the same as the step to the next. The cream line
        // is as wide as the lowest tier, but a seam stays on its part, so it fits the narrow ones
        // too.
        foreach (var (half, tone) in new[] { (6, Pink), (5, Copper), (4, Pink), (3, Linen) })
            s.Part(tone, $"{-half},-1! {-half},-7! {half},-7! {half},-1!", lift: 0.15f, round: 0.5f).Seam(Linen, 4, "-6,-6 6,-6").Then(0, -6, s.Sway * 3);
        // The bone now stands on top of the fourth tier, so the cherry leans furthest, by 12.
        s.Ball(Red, 0, -3, 2, 2);
        // Arm starts again from the ground, so the cake's lean does not reach the hand.
        Arm(s, -26, 9, -17);
    }

    /// <summary>The youngest hugs the fish course, which is larger.</summary>
    public static void Rimi(Sketch s)
    {
        // The tip of the cap follows Lag, one step after the breath.
        Cook(s, 6, -24, Blue, BLISSFUL).Part(Blue, $"-7,-7! -9,-14 {-16 + s.Lag},-15! -8,-20 2,-18 7,-13 7,-8!", "-8,-14 0,-16 1 -1.2");
        // The tail fin comes first, so the body covers its root. Both its points shift by the same
        // amount, which makes it beat from side to side.
        s.At(13, -20 + s.Breath, 14).Part(Sky, $"0,10! {5 + s.Sway * 2},19! 0,17 {-5 + s.Sway * 2},19!").Hair(Sky, "0,-18 5,-11 6,0 1,13 -4,3 -5,-10")
            .Marks("-.-/.-.", "-2,-4 0,1 -1,5").Seam(Sky, 1, "-4,-8 0,-6 5,-8").Rows("w=bone6 k=night0", "ww/wk", 0, -13);
        // The hand reaches out to 12 and is drawn last, so the arm lies across the fish.
        Arm(s, -24, 12, -15);
    }

    /// <summary>She brings the soup. There is an icicle on the tureen.</summary>
    public static void Aunt(Sketch s)
    {
        int b = s.Breath;
        // Tail leaves the sketch hung at its own tip, so the next parts need a new At.
        Tail(s.At(-9, -4));
        // The shoes come before the skirt, which covers their tops. From the At in mid-chain
        // everything breathes, so the tureen, its lid, the icicle and the hand sink together while
        // the hem stays still.
        s.At(0, 0).Shoe(Soot, 7, 0, 0, 0.8f).Shoe(Soot, -5, 1, 0, 0.8f)
            .Part(Green, "-10,-34 10,-34 17,-18 19,-3! 0,-1 -19,-3! -17,-18", "-9,-24 -12,-3 2 -2.4; -2,-22 -3,-2 2 -2")
            .Part(Linen, "1,-30! 12,-30! 17,-8 9,-5 0,-7", "8,-24 9,-6 1.4 -1.4").Rows("r=blood3", "r.r/rrr/.r.", 5, -14)
            .At(0, b).Part(Green, "-11,-42 0,-47 11,-42 13,-32 0,-27 -11,-31", lift: 0.1f)
            .Metal(White, "6,-37! 26,-37! 24,-29 19,-26! 13,-26! 8,-29").Seam(Blue, 3, "7,-34 25,-34").Metal(White, "7,-38! 11,-42 21,-42 25,-38!")
            .Ball(Gold, 16, -44, 1.8f, 1.8f)
            .Locks(Snow, "24,-36 24,-30 24,-22 1.6; 21,-28 21,-25 21,-21 1.2", Edge.Hard)
            .Limb(Green, "-8,-41 4.6; -9,-35 4").Limb(Imp, "-8,-31 3; 4,-30 2.6").Fist(Imp, 7, -31);
        // One horn goes behind the hair and the other before it, which sets them on two sides of
        // the head. The fringe waits until the face is drawn, to fall over it.
        s.At(2, -54 + b).Locks(Linen, "5,-8 11,-12 10,-20 2.4", Edge.Hard).Puffs(Violet, "-7,1 5.4; -6,-6 6; 3,-7 6; -3,-14 4.6", 0.2f)
            .Locks(Linen, "-6,-8 -13,-12 -12,-21 2.8", Edge.Hard).Skin(Imp, ROUND).Face(Imp, "violet1", "night0", HOPEFUL, y: -2)
            .Locks(Violet, "1,-9 -7,-9 -7,3 3.2; 0,-9 7,-10 9,-3 2.6").Part(Red, "-3,-13! 1,-11! 5,-13! 5,-8! 1,-10! -3,-8!", lift: 0.2f);
    }

    /// <summary>It would rather not be eaten.</summary>
    public static void Dumpling(Sketch s)
    {
        // The feet take +w and -w: at 3 they are furthest apart, at -3 they have crossed.
        int w = s.Of(3, 0, -3, 0);
        // The body rises a pixel on steps 1 and 3, when w is 0 and the legs pass under it. The
        // drop of sweat falls back and down by one pixel on the last two steps.
        s.Limb(Imp, $"1,-4 1; {2 + w},0 1; {4 + w},0 1").Limb(Imp, $"-2,-4 1; {-3 - w},0 1; {-1 - w},0 1")
            .At(0, -3 - s.Step % 2).Part(Linen, "-9,-4 -6,-11 -2,-14 -3,-17! 0,-15.6 3,-17! 2,-14 7,-10 9,-4 5,0 -5,0",
                "-1,-14 -5,-9 1 -1.4; 1,-14 3,-10 1 -1.2", 0.2f, 1)
            .Face(Linen, "night0", "night0", ".K...K./.K...K./r..m..r/...m...", 0, -8).Rows("t=water5", "t/t", -9 - s.Lag, -14 + s.Lag);
    }

    /// <summary>Leaves the sketch at the head, for the hat.</summary>
    private static Sketch Cook(Sketch s, int half, int neck, Tone kerchief, string face)
    {
        // The tail's root lies three to the left of its bone, so it starts one pixel inside the
        // back, whatever the girth.
        Tail(s.At(-half + 4, 0));
        s.At(0, 0).Limb(Grey, "2,-15 3.2; 6,-9 2.4; 4,-4 1.6", -0.2f).Shoe(Soot, 4, -1, 0, 0.7f).Limb(Grey, "-3,-15 3.4; -2,-8 2.4; -5,-3 1.6")
            .Shoe(Soot, -5, 1, 0, 0.7f);
        // What is returned is the same sketch, still hung at the head. Chain the hat to it before
        // any At, which would move the bone away. For neck -33 the buttons sit at -26 and -23.
        return s.At(0, s.Breath).Part(Linen, $"-5,{neck} 5,{neck} {half},-19 {half + 1},-11! {-half - 1},-11! {-half},-19", "1,-18 1,-11 1 -1", 0.1f)
            .Strew("k=night1", "k..k", $"1,{neck + 7} 1,{neck + 10}").Part(kerchief, $"{-half},-16! {half + 1},-16! {half + 1},-13! {-half},-13!", lift: 0.2f)
            .Part(kerchief, $"-5,{neck - 1} 6,{neck - 1} 3,{neck + 6}! -3,{neck + 3}", lift: 0.2f)
            .Then(0, neck - 7).Locks(Linen, "6,-5 11,-7 11,-13 1.9", Edge.Hard).Skin(Imp, YOUNG).Face(Imp, "violet0", "night0", face, y: -3)
            .Locks(Violet, "-3,-8 -8,-5 -7,2 2.6").Locks(Imp, "-6,2 -10,1 -13,-2 2", Edge.Hard).Locks(Linen, "-6,-5 -12,-7 -12,-14 2.2", Edge.Hard);
    }

    /// <summary>
    /// The elbow and wrist are worked out from the hand: for neck -33 and a hand at 6,-21 the
    /// joints are -4,-28, then -3,-20, then 3,-20. It adds the breath itself, so a dish must do the
    /// same to stay in the hand.
    /// </summary>
    private static void Arm(Sketch s, int neck, int x, int y) =>
        s.At(0, s.Breath).Limb(Linen, $"-4,{neck + 5} 2.8; -3,{y + 1} 2.4; {x - 3},{y + 1} 2.2", 0.1f).Fist(Imp, x, y, 0, 0.8f);

    /// <summary>
    /// The barb uses the same sway as the last joint, so it stays on the tip.
    /// </summary>
    private static void Tail(Sketch s) =>
        s.Curl(Imp, $"-3,-13 1.4; -11,-10 1.2; -15,-15 1; {-14 + s.Sway},-21 .9").Then(-14 + s.Sway, -22).Part(Imp, "0,-5! 3,1! -3,1!");
}
