/*
 * Draws two members of a household: a servant with bat-like coat tails and a covered dish, and a
 * pedlar whose open coat is hung with vials. Crisp uses Wing for both tails; Ziam stands alone and
 * builds his wares in a loop. Both draw what is behind first, keep the legs at a still origin, and
 * then add Breath to the parts above. Parts that hang together repeat the same Sway term in their
 * coordinates.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>The staff of House Hallow.</summary>
internal static class Hallows
{
    /// <summary>Heels together, coat tails spread like a bat's wings. He lifts the cover: dinner is one pea.</summary>
    public static void Crisp(Sketch s)
    {
        // The lid's angles rise and return, so the cover opens, stands widest at -26 and closes
        // again.
        int b = s.Breath, w = s.Sway * 2, lid = s.Of(0, -14, -26, -14);
        // The ribs end within a unit or so of the outline's points and carry the same w. Move a
        // point in one string and its partner must follow.
        Wing(s.At(2, -52), $"0,-6! 14,-4 34,{2 + w}! 31,12 33,{26 + w}! 24,25 19,{38 + w}! 11,30 2,34!", $"4,-2 32,{25 + w}; 3,0 19,{37 + w}", -0.3f);
        Wing(s.At(-4, -54), $"2,-8! -14,-22 -44,{-30 + w}! -41,-16 -49,{0 + w}! -38,4 -40,{24 + w}! -27,22 -21,{43 + w}! -11,32 2,38!",
            $"-2,-6 -22,-10 -48,{w}; -2,-4 -20,4 -39,{23 + w}; -2,0 -12,16 -21,{42 + w}", 0);
        // This edge is drawn in the near wing's coordinates, which Wing has left in place, and
        // follows that wing's upper outline out to its tip.
        s.Limb(Black, $"0,-7 2.4; -14,-22 2; -44,{-30 + w} 1", 0.1f);
        s.At(0, 0).Limb(Grey, "2,-46 4; 4,-25 2.8; 2,-6 2.2", -0.25f).Shoe(Soot, 3, -1, 0, 1.1f)
            .Limb(Grey, "-4,-46 4.4; -2,-24 3; -3,-5 2.3", -0.1f).Seam(Black, 2, "-4,-46 -2,-24 -3,-5").Shoe(Soot, -3, 1, 0, 1.1f)
            .Part(Linen, "-6.4,-6! 0,-6! 2,-2! -7,-2!");
        s.At(0, b).Limb(Black, "11,-73 3.2; 22,-63 2.6; 31,-70 2.2", -0.1f).Palm(White, 32, -73, -10)
            .Part(Black, "-6,-76 3,-80 13,-76 12,-64 6,-50 6,-42! -8,-44! -6,-56 -9,-68", lift: 0.1f)
            .Part(Wine, "3,-66 12,-68 7,-50 7,-43! 3,-46! 0,-43! 1,-54").Strew("g=gold5", "g", "5,-58 4,-54 4,-50")
            .Part(White, "2,-79! 12,-78! 11,-68 6,-60! 3,-68", lift: 0.3f, round: 0.5f).Part(Black, "-1,-80! 3,-77 5,-60! -2,-71! 0,-73!", lift: 0.3f)
            .Part(Soot, "4,-78! 8,-76! 12,-78! 12,-73! 8,-75! 4,-73!")
            .Limb(Black, "-5,-73 3.6; -9,-60 3; 4,-57 2.4", 0.1f).Fist(White, 7, -57, 0, 0.9f)
            .Part(Linen, $"-5,-61! 1,-60! {2 + s.Lag},-42! {-5 + s.Lag},-44!", "-2,-58 -1,-43 1 -1", 0.2f, 0.5f).Seam(Red, 2, "-5,-47 2,-45");
        // Then puts the origin on the dome's left rim, so the lid turns there as on a hinge. The
        // pea is drawn before it, so that the closed lid can cover it.
        s.At(36, -77 + b).Metal(Steel, "-14,-1! 14,-1! 11,2! -11,2!").Rows("g=leaf4 G=leaf2 w=leaf6", ".gg./gwgG/.GG.", 2, -4)
            .Then(-11, -1, lid).Metal(Steel, "0,0! 2,-8 11,-13 20,-8 22,0!", round: 1).Ball(Gold, 11, -14.6f, 2, 2);
        s.At(7, -90 + b).Hair(Black, "-8,-4 -7,-11 0,-13.6 7,-11 4,0 -3,6 -7,3")
            .Skin(Pale, "-6,-9 0,-11 7,-9 8,-3 8,3 6.4,9 3.6,12 -1,9 -5,3")
            .Face(Pale, "night1", "blood3",
                "bbb......b/..bbb...b./........../.KKKK...KK/.wwII...wI/..ss....../.s......../.s......../..s......./...KKKKK../...w...w..")
            .Patch(Pale, "5,-2! 11.4,3! 5,4!", 0.3f).Thread(Pale, 1, "5,4 9,4").Locks(Pale, "-4,2 -8,-1 -11,-6 2.2", Edge.Hard)
            .Hair(Black, "-7,-3! -8,-9 -2,-13.6 6,-12 8.4,-8! 5,-9 3,-6! 0,-9 -4,-7", "-6,-9 0,-12 6,-11 1 -1");
    }

    /// <summary>Bent under his own still, he holds up the potion; the lining of his coat is the shop, and everything has a price.</summary>
    public static void Ziam(Sketch s)
    {
        int b = s.Breath, w = s.Sway;
        // The steam climbs 2 and swells by half a unit per Step: at Step 2 the larger puff is at
        // -37 with a radius of 3.
        s.At(-9, -76 + b, 6, 0.85f).Curl(Copper, "0,-18 2; 2,-30 1.8; 12,-33 1.6; 17,-27 1.4")
            .Metal(Copper, "-13,10 -15,-3 -9,-13 -4,-16 -4,-21! 4,-21! 4,-16 10,-12 14,-2 12,10 0,14", "-14,-3 0,0 14,-3 1.2 -1.2", 1)
            .Strew("g=gold5", "g", "-11,-5 -6,-4 -1,-3").Puffs(Moss, $"{18 + w},{-33 - s.Step * 2} {2 + s.Step * 0.5f}; {21 + w},{-34 - s.Step * 2} 2", 0.4f);
        s.At(0, 0).Limb(Black, "6,-24 3; 12,-14 2.4; 9,-4 2").Shoe(Violet, 9, -1).Curl(Violet, "16,-2 1.6; 21,-4 1.2; 20,-8 .8")
            .Limb(Black, "-4,-24 3; -2,-13 2.4; -7,-3 2").Shoe(Violet, -7, 1).Curl(Violet, "0,0 1.6; 5,-2 1.2; 4,-6 .8");
        // The wine lining repeats the teal coat's outline a few units further in, leaving a
        // border, and both sway by w. The leather seams across it are the shelves for the vials
        // below.
        s.At(0, b).Part(Teal, "8,-62 18,-62 28,-70 33,-64! 28,-52 22,-44! 12,-48", "14,-56 28,-62 2 -2", -0.05f)
            .Part(Teal, $"-14,-62 -2,-69 12,-63 16,-48 15,-32 {21 + w},-13! 8,-15 -2,-11! -14,-14 {-24 + w},-10! -17,-36",
                "8,-44 9,-28 13,-14 2.4 -2.6; -2,-40 -2,-13 2 -2", 0.1f)
            .Seam(Gold, 4, $"10,-56 11,-34 {16 + w},-15").Limb(Leather, "-10,-64 1.4; 2,-52 1.4; 13,-40 1.4")
            .Part(Teal, $"-4,-63! -24,-66 -43,-79! {-49 + w},-54 {-50 + w},-28! -41,-29 {-35 + w},-17! -26,-21 -16,-11! -3,-17!", lift: 0.1f)
            .Part(Wine, $"-5,-57! -24,-61 -41,-72! {-46 + w},-52 {-47 + w},-32! -39,-33 {-34 + w},-22! -25,-25 -16,-16! -5,-20!",
                "-8,-54 -16,-17 2.4 -2; -22,-58 -34,-23 2.4 -2; -36,-66 -46,-33 2 -1.6", -0.05f, 0.6f)
            .Seam(Leather, 3, "-46,-58 -26,-49 -5,-46; -47,-43 -26,-35 -5,-32");
        // The loop adds 3, 4 and 5 to these names, so a new dye needs those three shades.
        string[] dyes = ["blood", "sky", "gold", "violet", "leaf"];
        // Five vials go on the upper shelf and four on the lower.
        for (int vial = 0; vial < 9; vial++)
        {
            // Stepping by two through five names visits each before repeating: blood, gold, leaf,
            // sky, violet, then blood again. Neighbours thus differ in colour.
            string dye = dyes[vial * 2 % dyes.Length];
            // Every third vial is a round flask. vial % 5 moves along the shelf and vial / 5 picks
            // the row, 15 lower and 2 to the right. The middle term takes 2 off from the fourth
            // place on, where the shelf flattens: the upper row stands at -62, -58, -54, -52 and
            // -48.
            s.Rows($"c=earth4 g=sky5 a={dye}5 b={dye}4 d={dye}3", vial % 3 == 0 ? "..c../..g../.ggg./gabbd/babbd/bbbdd/.ddd." : ".cc/.gg/.ab/.ab/.bd/.bd/.dd",
                -43 + vial % 5 * 8 + vial / 5 * 2, -62 + vial % 5 * 4 - vial % 5 / 3 * 2 + vial / 5 * 15);
        }
        s.Limb(Teal, "-4,-61 4.8; -23,-63 3.6; -37,-74 4", 0.2f).Fist(Pale, -42, -79, -140)
            .Thread(Linen, 3, $"-45,-77 {-48 + w},-71").Rows("w=bone6 k=blood2", ".ww./wkkw/wwww/wkkw/wwww", -50 + w, -71);
        // The flask turns with w, and the liquid's surface tilts inside it by the same w: at 1 its
        // ends lie at -1 and -3.
        s.At(37, -77 + b, w * 6).Fist(Pale, -3, 9, -40, 1.1f)
            .Hair(Glass, "-2.6,-18! 2.6,-18! 2.6,-10 9,-4 9,4 0,9 -9,4 -9,-4 -2.6,-10")
            .Glow("blood1 blood2 blood3 blood4 blood5 blood6", $"-8,{-2 + w}! 8,{-2 - w}! 7,4 0,7.6 -7,4")
            .Limb(Glass, "-3,-18 1.2; 3,-18 1.2", 0.3f).Rows("w=bone6", ".w/w./w.", -6, -6)
            .Strew("r=blood4 w=blood6", ".r./rwr/.r.", s.Of("-1,-23 2,-8", "1,-25 -1,-13", "-2,-28 0,-21", "2,-30 -1,-24"));
        // Hair behind the head goes on before the skin; the beard, brows and forelock follow the
        // face so they can overlap it.
        s.At(11, -70 + b).Puffs(Moss, "-10,3 5; -12,-4 5; 10,-5 4; 11,2 3.4", -0.2f).Puffs(Moss, "-8,-10 5; -1,-12 5; 6,-10 4.6; -7,-2 5").Skin(Pale, LEAN)
            .Face(Pale, "moss1", "leaf2",
                "bbb......bb/.ggggg.gggg/.gKKKgggKKg/.gwwIg.gwIg/.ggggg.gggg/.........../......ss.../..m......../...mwmmwm../....mmmm...")
            .Locks(Moss, $"3,8 4,13 {9 + w},17 2.6", Edge.Hard).Puffs(Moss, "-6,-6 3.4; -7,0 2.6", 0.1f).Puffs(Moss, "-1,-9 3.4", 0.2f)
            .Puffs(Moss, "5,-9 3", 0.1f);
    }

    /// <summary>
    /// Leaves the origin where the caller put it, which Crisp needs for the near wing's edge.
    /// </summary>
    private static void Wing(Sketch s, string outline, string ribs, float lift) => s.Part(Wine, outline, lift: lift - 0.1f, round: 0.6f).Seam(Black, 1, ribs);
}
