/*
 * Draws a single party guest in three passes, from the ground up. Balloon, suitcase and legs come
 * first and take no Breath, so they stay grounded; body and head then each set an origin that
 * includes it. The order matters at the end, where Then moves the origin to the hat.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>Somebody's friend. Nobody knows whose.</summary>
internal static class Guest
{
    /// <summary>He has the last of the cake, toots, and has brought a suitcase.</summary>
    public static void Draw(Sketch s)
    {
        int b = s.Breath, w = s.Sway;
        // The string's upper end and the balloon share w, and the string stops at -62, just at the
        // balloon's lower edge (-70 plus 8.4), so they sway as one. One shoe taps by Lag.
        s.Thread(Linen, 4, $"-24,-22 -27,-44 {-25 + w},-62").Ball(Red, -25 + w, -70, 7, 8.4f)
            .Part(Leather, "-35,-19! -13,-19! -13,-1! -35,-1!", round: 0.4f).Seam(Boots, 1, "-31,-19 -31,-1; -17,-19 -17,-1")
            .Rows("w=bone6 b=water4", "www../www../..bbb/..bbb", -28, -13).Curl(Boots, "-28,-19 1; -24,-23 1; -20,-19 1")
            .Limb(Violet, "4,-26 5; 11,-15 3.4; 16,-6 2.4").Shoe(Red, 17, -2, -20 - s.Lag * 16, 1.15f).Limb(Violet, "-4,-26 5.4; -5,-14 3.6; -6,-4 2.6", 0.15f)
            .Shoe(Red, -6, 1, 0, 1.15f);
        // Hand, plate, slice and cherry are stacked by fixed heights in the body's coordinates, so
        // the cake breathes with him.
        s.At(0, b).Limb(Sky, "7,-48 3.8; 17,-39 3.2; 24,-41 2.8", -0.2f).Palm(Skins.Rosy, 26, -42).Limb(White, "21,-45 1; 36,-45 1", 0.3f)
            .Flat(Pink, "23,-46! 23,-54! 35,-50! 35,-46!").Seam(Linen, 4, "23,-53 35,-50; 23,-49 35,-48").Ball(Red, 26, -56, 2, 2)
            .Part(Linen, "-8,-52 6,-53 14,-40 14,-29 2,-23 -10,-27", lift: 0.1f, round: 1).Strew("k=night1", "k", "8,-42 9,-37 9,-32")
            .Part(Sky, "-12,-49 -3,-54 2,-44 1,-30 -6,-19! -16,-22! -13,-36").Marks("--/--", "-10,-46 -4,-44 -8,-39 -3,-35 -11,-31 -7,-26")
            .Limb(Sky, "-9,-48 4; -18,-39 3.4; -12,-32 2.8").Fist(Skins.Rosy, -9, -31).Part(Gold, "-1,-55! 4,-52! 10,-55! 10,-48! 4,-51! -1,-48!");
        // The second and fourth shapes of the party blower are the same, so it rolls out and back:
        // it reaches 13, 19, 28 and 19. The hat comes last, as its tilt would carry over to later
        // strokes.
        s.At(1, -62 + b).Puffs(Orange, "-8,-3 4; -8,2 3; 7,-7 3").Skin(Skins.Rosy, ROUND).Rows("r=rose4", "rrr/rrr", -3, 3)
            .Part(Soot, "-8,-5! 2,-4 11,-6! 9,1 5,0 0,2 -5,0", lift: 0.3f).Rows("w=bone6 k=night0", "wwk...wk/.ww...ww", -1, -2)
            .Curl(Gold, s.Of("6,6 1; 11,6 1.6; 13,3 1.8; 10,3 1.4", "6,6 1; 16,5 1.6; 19,2 1.8; 16,1 1.4", "6,6 1; 16,4 1.6; 28,-1 1.8",
                "6,6 1; 16,5 1.6; 19,2 1.8; 16,1 1.4"))
            .Then(-2, -8, -16).Part(Pink, "-6,0! 0,-16! 6,0!").Seam(Gold, 4, "-5,-3 4,-6; -3,-8 2,-11").Puffs(Linen, "0,-16 2.2", 0.3f);
    }
}
