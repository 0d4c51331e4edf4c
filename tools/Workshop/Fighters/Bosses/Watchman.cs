/*
 * Draws the watchman from back to front: staff and lantern, the glow at his feet, coat and cape,
 * bell, the hand over it, and last the head with its hat. At sets a new origin for each group, and
 * the same b goes into every one, so the body rises and sinks as a whole. The sway w is added only
 * to loose things such as hems, scarf ends and the lantern.
 */
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>He saw the snow crack, and did not ring.</summary>
internal static class Watchman
{
    /// <summary>The slope still lies on his hat and shoulders. He holds the bell close, with the clapper tied up in his own scarf.</summary>
    public static void Draw(Sketch s)
    {
        // Heights count downwards, so a positive b lowers him: a Breath of 1 with no Lag gives 2.
        int b = s.Breath * 2 - s.Lag, w = s.Sway;
        // The crook ends at 47,-112 and the lantern hangs from 47,-111. Both take b, so they stay
        // joined.
        s.At(0, b).Curl(Wood, "38,-14 1.6; 36,-70 1.8; 35,-108 1.8; 41,-117 1.6; 47,-112 1.3")
            .At(47, -111 + b, w * 7).Thread(Iron, 3, "0,0 0,5").Glow(Ghost, "-5,9! 5,9! 6,21! -6,21!").Part(Iron, "-7,9! 0,3! 7,9!")
            .Limb(Iron, "-6,22 1.2; 6,22 1.2")
            .Thread(Iron, 1, "-2,10 -2,21; 2,10 2,21");
        // The raised fist at 36,-73 closes on the staff, which passes through 36,-70; move one and
        // the other must follow.
        s.At(0, b).Glow(Ghost, $"22,-36 19,-20 {8 + w},-9 {-8 + w * 2},-2 {-30 + w * 2},-1! {-14 + w},-8 {-30 - w},-9 {-52 - w},-6! -38,-16 -30,-34")
            .Strew("w=sky6", ".w./www/.w.", s.Of("-44,-22 20,-8", "-46,-26 18,-5", "-47,-30 14,-3", "-42,-18 22,-12"))
            .Part(Navy, $"-20,-78 16,-80 22,-56 24,-30! 18,-33 13,-22! 6,-30 -2,-19! -9,-29 {-20 + w},-19! -23,-31 {-38 + w},-25! -27,-52",
                "-14,-60 -21,-26 3 -3; -2,-54 -3,-24 2.6 -3; 12,-56 13,-26 2.4 -2.6")
            .Limb(Navy, "18,-74 6; 28,-64 5.4; 33,-70 4.6", -0.1f).Fist(Ghost, 36, -73, 0, 1.3f)
            .Part(Navy, $"-10,-96 10,-94 22,-84 27,-68! 16,-70 6,-64! -6,-68 -18,-62! -26,-66 {-37 + w},-63! -26,-86",
                "-14,-88 -20,-64 2.4 -2.6; 0,-84 0,-66 2 -2", 0.15f, casts: 2)
            .Part(Snow, "-30,-79! -25,-91 -12,-99 -4,-94 -8,-87! -13,-88 -16,-81! -21,-84 -24,-76! -27,-81", lift: 0.1f);
        s.At(9, -60 + b, -8).Limb(Wood, "0,-9 2.2; 0,0 1.8").Metal(Gold, "-13,21! -9,15 -8,5 0,0 8,5 9,15 13,21! 0,23", "-9,15 0,17 9,15 1 -1.2", 1)
            .Seam(Gold, 0, "3,22 4,17! 2,14! 4,10").Ball(Red, 0, 25, 4, 3.6f).Locks(Red, $"0,26 -4,32 {-3 + w},40 2.6; 1,26 5,30 {5 + w},36 2");
        // The bell moved the origin, so it is set back before this arm. Drawn after the bell, the
        // palm lies on it.
        s.At(0, b).Limb(Navy, "-19,-64 5.6; -13,-53 5.4; -2,-52 4.6", 0.1f).Palm(Ghost, 3, -51, 10, 1.3f);
        // The hat comes after the face because its brim covers the brow, and the snow after the
        // hat that it lies on.
        s.At(7, -94 + b).Part(Soot, "-12,-6 10,-8 12,6 2,13 -11,8").Skin(Ghost, LEAN)
            .Face(Ghost, "bone6", "sky6", "...bbb..bb./bbbb.....bb/.KKKK...KKK/.KKIK...KIK/.KKKK...KK./..ss......./..s...s..../..s...ss...", y: -4)
            .Locks(Snow, $"4,4 -2,6 {-3 + s.Lag},20 2.8; 5,4 10,6 {10 + s.Lag},18 2.4", Kit.Edge.Hard)
            .Part(Black, "-11,-9 -9,-21! 7,-22! 10,-9").Part(Black, "-25,-2! -14,-10 2,-11 14,-10 23,-4! 12,-5.6 0,-6 -12,-4", casts: 2, lift: 0.1f)
            .Part(Snow, "-12,-18! -8,-26 2,-28 9,-22! 4,-20 0,-17! -5,-20").Part(Snow, "-24,-3! -17,-11 -10,-12 -9,-8 -16,-6")
            .Locks(Snow, "-21,-3 -21,1 -21,6 1.2; -16,-4 -16,-1 -16,2 1.1; 19,-4 19,-1 19,4 1.1");
    }
}
