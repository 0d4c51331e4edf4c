/*
 * Draws a flying pillar box for one step of its movement; Named hands Draw to Sketch.Of as a
 * creature's look. Draw lays down both wings first, then the body with the prisoner behind bars,
 * and last the raised hand with its stamp. Envelope draws one feather at whatever origin and turn
 * the caller has just set with At. Later strokes cover earlier ones, so the order of the calls
 * decides what lies in front.
 */
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>No stamp, no sky.</summary>
internal static class Inspector
{
    /// <summary>A pillar box with a cap, a glass and wings of confiscated envelopes. A sparrow without a stamp sits under arrest in his belly.</summary>
    public static void Draw(Sketch s)
    {
        // One value for each step. The two blade widths, 19 and 8, make the flat disc under him
        // seem to spin.
        int b = s.Of(0, -1, -2, -1), flap = s.Of(0, 9, 16, 7), blade = s.Of(19, 8, 19, 8);
        // Flap is added here and subtracted in the other wing, so both beat together. At flap 16
        // these three feathers stand at 34, 56 and 78 degrees instead of 18, 40 and 62.
        for (int feather = 0; feather < 3; feather++)
            Envelope(s.At(10, -74 + b, 18 + feather * 22 + flap), 40 - feather * 4, -0.3f);
        for (int feather = 0; feather < 5; feather++)
            Envelope(s.At(-12, -70 + b, -108 + feather * 21 - flap), 34 + feather * 3, 0.2f);
        // The bars come after the sparrow, or he would sit in front of them. Then moves the origin
        // to the hanging sheet, so whatever follows it is measured from there.
        s.At(0, b).Limb(Iron, "0,-24 2; 0,-10 1.6").Ball(Steel, 0, -10, blade, 2, 0.2f).Ball(Gold, 0, -9, 3, 3.4f)
            .Thread(White, 4, "-22,-6 -12,-4; 12,-4 22,-6")
            .Metal(Gold, "-14,-32! 14,-32! 8,-22 -8,-22")
            .Limb(Iron, $"14,-62 2.6; 27,-52 2.2; 37,{-62 + s.Breath * 5} 2", 0.2f).Ball(Gold, 27, -52, 3.4f, 3.4f)
            .Metal(Red, "-17,-32! -17,-84! 17,-84! 17,-32! 0,-29", round: 0.95f).Strew("g=gold5", "g", "-14,-64 -14,-56 -14,-48 -14,-40")
            .Part(Soot, "-19,-30! -19,-36! 0,-33 19,-36! 19,-30! 0,-27", lift: 0.3f)
            .Part(Gold, "-6,-39! -6,-53 3,-58 12,-53 12,-39!", round: 0.4f).Flat(Soot, "-4,-41! -4,-52 3,-56 10,-52 10,-41!", -0.3f)
            .Ball(Wood, 2, -45 - s.Lag, 4, 3.4f, 0.3f).Ball(Wood, 5, -49 - s.Lag, 2.6f, 2.4f, 0.3f).Rows("k=night0 g=gold5", "k.gg", 5, -50 - s.Lag)
            .Thread(Gold, 3, "-1,-55 -1,-41; 3,-56 3,-41; 8,-54 8,-41")
            .Part(Gold, "-6,-68! 14,-68! 14,-62! -6,-62!", round: 0.4f).Rows("k=night0", "kkkkkkkkkkkkkkkk/kkkkkkkkkkkkkkkk", -4, -66)
            .Locks(Iron, "5,-70 -2,-72 -9,-68 2; 5,-70 12,-72 19,-68 2", Kit.Edge.Hard)
            .Ball(Gold, -3, -77, 3.6f, 3.6f).Ball(Soot, -3, -77, 2, 2).Ball(Gold, 11, -78, 8, 8).Ball(Glass, 11, -78, 6, 6, 0.2f)
            .Ball(Soot, 12 + s.Sway, -78, 2.6f, 3)
            .Rows("w=bone6", "ww/w.", 8, -82)
            .Part(Navy, "-17,-87! -22,-96 -2,-101 21,-100 17,-87!", "-18,-94 18,-95 1.4 -1.4", 0.15f).Part(Gold, "-18,-84! -18,-88! 18,-89! 18,-85!")
            .Part(Soot, "0,-86! 18,-87! 28,-83! 14,-83", lift: 0.3f).Rows("g=gold5 G=gold3", "gg.g.gg/.ggggg./..GgG..", 3, -96)
            .Limb(Iron, "-16,-58 2.6; -27,-46 2.2; -24,-36 2", 0.2f).Ball(Gold, -17, -59, 5, 5).Ball(Gold, -27, -46, 3.2f, 3.2f)
            .Then(-26, -30, 10).Flat(Wood, "-7,-8! 7,-8! 7,10! -7,10!").Flat(Linen, "-5,-5! 5,-5! 5,8! -5,8!", 0.4f)
            .Strew("r=blood3", "r.r/.r./r.r", "-3,-3 -3,3");
        // The raised arm ends at -62 with the same b and Breath * 5, so the hand stays two pixels
        // from it. Change both together.
        s.At(40, -60 + b + s.Breath * 5, -8).Ball(Wood, 0, -9, 5, 4.6f).Limb(Wood, "0,-6 2.2; 0,8 3").Fist(Steel, -1, 0, 0, 1.3f)
            .Part(Wood, "-12,8! 12,8! 13,16! -13,16!", round: 0.5f).Flat(Red, "-12,16! 12,16! 12,20! -12,20!")
            .Rows("w=bone6", "w..w.ww./ww.w.w.w/w.ww.w.w/w..w..ww", -4, 10);
    }

    private static void Envelope(Sketch s, int length, float lift)
    {
        // The root lies at the origin and the tip at -length. For length 40 the fold runs from -36
        // at the edges to -30 in the middle.
        s.Flat(White, $"-2,0! -6,{-length}! 6,{-length}! 2,0!", lift).Seam(White, 1, $"-5,{-length + 4} 0,{-length + 10}! 5,{-length + 4}");
        // Four stripes, each three wide, fill the tip from -6 to 6: red, blue, red, blue.
        for (int stripe = 0; stripe < 4; stripe++)
            s.Patch(stripe % 2 == 0 ? Red : Blue,
                $"{stripe * 3 - 6},{-length}! {stripe * 3 - 3},{-length}! {stripe * 3 - 3},{3 - length}! {stripe * 3 - 6},{3 - length}!");
    }
}
