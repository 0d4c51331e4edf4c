/*
 * Draws four separate characters as chains of calls on a Sketch: a runner with a clock, a man who
 * swells, a folded account and a fluttering debt. The four drawing methods do not call one
 * another; they share only the read-only tables at the top. Movement comes from values read off
 * the sketch, such as Breath, Sway and the choice made by Of. At sets the origin for the strokes
 * after it and Then moves on from there, so the order of calls decides where a stroke lands.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>Castle Ardel: the express, the bailiff and his paper.</summary>
internal static class Ardel
{
    private static readonly Tone _ginger = "rust0 rust1 leather2 leather3 gold4 gold5";

    /// <summary>
    /// Debt indexes this by lateness, so the order carries meaning and late must be 0 to 3. A face
    /// may use only the letters k and w, because Debt gives colours to no others.
    /// </summary>
    private static readonly (Tone Paper, string Face)[] _debts =
    [
        (Linen, "kk...kk/kk...kk/......./..kkk.."), ("gold1 gold3 gold4 gold5 gold6 gold6", "k.....k/kk...kk/......./..kkk../.k...k."),
        (Pink, "kk...kk/.kk.kk./.kk.kk./......./.kkkkk."), (Red, "k.....k/.kk.kk./.wk.kw./......./.kkkkk./.kwwwk."),
    ];

    /// <summary>She runs on the spot and times the fight. One regulation ear has been broken, and taped.</summary>
    public static void Tilly(Sketch s)
    {
        // The two alternate against each other: while the body is up at -2, flop is 0, and when it
        // drops to 0, flop is 2. Ears and hair therefore lag behind the bounce.
        int up = s.Of(-2, 0, -2, 0), flop = s.Of(0, 2, 0, 2);
        (int, int, int, int, int) high = (13, -34, 6, -20, 35), down = (1, -18, -4, -5, 10), back = (-3, -19, -16, -15, 80), fore = (9, -21, 7, -6, 0);
        // The clock's hand starts at its centre, 31,-55, and points up, right, down and left in
        // turn, a quarter of the dial per pose.
        s.At(0, up).Locks(Orange, $"2,-54 -10,{-60 + flop} -24,{-54 - flop} 3.4; 2,-53 -10,-52 -19,{-46 - flop} 2.6", Edge.Hard)
            .Limb(Blue, "9,-50 3.2; 17,-43 2.8", -0.1f).Limb(Skins.Fair, "18,-43 2.2; 26,-48 2")
            .Ball(Gold, 31, -55, 5.6f, 5.6f).Ball(Linen, 31, -55, 3.8f, 3.8f, 0.4f).Seam(Black, 0, "31,-55 " + s.Of("31,-58", "34,-55", "31,-52", "28,-55"))
            .Limb(Gold, "31,-62 1.3; 31,-61 1.3").Fist(Skins.Fair, 28, -49);
        // A leg runs through down, back, high and fore, then starts again.
        Leg(s.Of(down, back, high, fore), -0.15f);
        // The same cycle two places on, so one knee is high while the other leg is down. Change
        // the order in both lists together, or the legs fall out of step.
        Leg(s.Of(high, fore, down, back), 0);
        // Leg leaves the origin at the foot, so it has to be put back before the body is drawn.
        s.At(0, up).Part(Navy, "-8,-38 6,-37 8,-30 0,-27 -8,-29").Puffs(Linen, "-11,-35 3.4; -12,-33 2.6; -9,-32 2.4", 0.2f)
            .Part(Blue, "-3,-53 6,-55 11,-50 10,-43 6,-35! -8,-36! -6,-45", "4,-52 3,-36 1 -1").Strew("g=gold5", "g", "6,-48 5,-44 4,-40")
            .Part(Leather, "-8,-38! 7,-37! 6,-34! -8,-35!").Part(Orange, "-1,-56 10,-56 10,-52 6,-48! 0,-52", lift: 0.15f);
        // The taped ear is two pieces: an upright stump, and a tip bent sideways whose point drops
        // from -18 to -16 with flop. The gold rows cover the joint.
        s.At(6, -64 + up).Part(Linen, $"1,-8 0,-17 {-1 - flop},-24! 4,-22 6,-15 5,-8", lift: -0.1f)
            .Part(Linen, $"{-1 - flop},-25! 5,-24 13,{-18 + flop}! 4,-19").Rows("t=gold4", "tttt/tttt", 1, -18)
            .Part(Linen, $"-6,-7 -11,-16 {-13 - flop},-28! -5,-22 -1,-9").Patch(Pink, $"-4.6,-9 -9,-16 {-11 - flop},-24! -6,-19 -3,-11")
            .Locks(_ginger, $"-7,-4 -17,{-11 + flop} -24,{0 - flop} 4.4; -7,-3 -14,-3 -18,{5 - flop} 3", Edge.Hard)
            .Hair(_ginger, "-9,-3 -7,-10 0,-11.6 7,-9 4,0 -4,6 -8,4").Skin(Skins.Fair, YOUNG)
            .Face(Skins.Fair, "leather2", "leaf2", "........../.KKKK...KK/.wwIK...wI/..wII...wI/........../.s.s..s..s/...m....../....mwwm../.....mm...", y: -3)
            .Locks(_ginger, "-2,-9 8,-11 9,-3 2.4; -2,-9 3,-8 3,-3 2.4; -3,-9 -6,-4 -4,4 2.4")
            .Part(Blue, "-8,-6! -5,-11 2,-12 8,-9! 8,-7 1,-9 -5,-7");
        s.At(-11, -42 + up, -12).Flat(Wood, "-9,-6! 7,-6! 7,6! -9,6!", 0.25f).Seam(Red, 2, "-9,0 7,0; -3,-6 -3,6").Rows("w=bone6", "www/www", -8, 2)
            .At(0, up).Limb(Blue, "-1,-51 3.4; -7,-44 3").Limb(Skins.Fair, "-7,-42 2.3; -3,-36 2").Fist(Skins.Fair, -2, -35, 0, 0.85f);

        // Everything is worked out from the hip at -1,-32 and the pose's knee and ankle. The navy
        // leg of the shorts ends halfway down the thigh, and the sock starts a quarter of the way
        // from knee to ankle: for high, 6,-33 and 11,-30 after integer division.
        void Leg((int KneeX, int KneeY, int X, int Y, int Turn) leg, float lift) => s.At(0, up)
            .Limb(Skins.Fair, $"-1,-32 4; {leg.KneeX},{leg.KneeY} 2.9", lift).Limb(Navy, $"-1,-32 4.6; {(leg.KneeX - 1) / 2},{(leg.KneeY - 32) / 2} 4", lift)
            .Limb(Linen, $"{(leg.KneeX * 3 + leg.X) / 4},{(leg.KneeY * 3 + leg.Y) / 4} 3; {leg.X},{leg.Y} 2.1", lift)
            .Then(leg.X, leg.Y, leg.Turn).Shoe(Red, 0, 5).Seam(Linen, 4, "-4,5.4 9,5.4").Locks(Linen, "-3,1 -7,0 -10,-4 1.8");
    }

    /// <summary>A small man on a large desk. With every promise torn up he swells, until his shoes leave it and the buttons fly.</summary>
    public static void Arger(Sketch s, int swollen)
    {
        // Half the width, top and bottom of the body. Values other than 0, 1 and 2 take the last
        // shape, but only 3 also throws buttons.
        var (half, neck, hem) = swollen switch { 0 => (9f, -22, -3), 1 => (12f, -30, -4), 2 => (13.4f, -36, -6), _ => (14.4f, -38, -5) };
        // From stage 2 the feet lift from 2 to -1 and the shoes kick. One turns by kick and the
        // other by 60 - kick, so they swing oppositely around 30.
        int b = s.Breath, middle = (neck + hem) / 2 + 2, kick = swollen > 1 ? s.Sway * 14 + 30 : 0, feet = swollen > 1 ? -1 : 2;
        var skin = swollen < 3 ? Skins.Rosy : Pink;
        // The coat opens as he grows: the front panel's middle runs from 2 to 5 at stage 0, and
        // from -2.8 to 11 at stage 3. Arms and collar hang from neck, so they rise with the body.
        s.Limb(Linen, $"4,{hem - 2} 2; 4,{feet - 3} 1.6").Shoe(Soot, 4, feet, kick, 0.7f).Limb(Linen, $"-4,{hem - 2} 2; -4,{feet - 3} 1.6")
            .Shoe(Soot, -4, feet, swollen > 1 ? 60 - kick : 0, 0.7f)
            .Part(Wine,
                $"{-half * 0.6f},{neck} {half * 0.6f},{neck} {half},{middle} {half * 0.8f},{hem - 2} 0,{hem + 1} {-half * 0.8f},{hem - 2} {-half},{middle}",
                lift: 0.12f, round: 1)
            .Part(swollen == 0 ? Gold : Linen, $"3,{neck + 2}! {5 + swollen * 2},{middle} 3,{hem}! {2 - swollen * 1.6f},{middle}", round: 0.6f)
            .Seam(Gold, 2, $"-3,{middle - 5} 11,{middle - 5}; -3,{middle} 12,{middle}; -3,{middle + 5} 11,{middle + 5}")
            .Limb(Wine, $"{-half * 0.55f},{neck + 5} 3; {-half + 2},{neck + 11} 2.6; {-half + 5},{neck + 14} 2.2", 0.2f)
            .Fist(skin, -half + 6, neck + 15, 0, 0.7f)
            .Limb(Gold, $"12,{neck + 11 - b} .9; 12,{neck - 1 - b} .9").Ball(Gold, 12, neck - 2 - b, 2.4f, 2.4f).Fist(skin, 11.6f, neck + 8 - b, 0, 0.7f)
            .Puffs(Linen, $"-7,{neck} 2.6; -3,{neck + 2} 2.6; 1,{neck + 3} 2.6; 5,{neck + 2} 2.6; 8,{neck} 2.2", 0.2f);
        s.At(0, neck - 7 + b).Skin(skin, $"-7,-6 0,-8 7,-6 {8.6f + swollen * 0.6f},2 7,7 1,8.4 -5,7 {-8 - swollen * 0.6f},2")
            .Face(skin, "night1", "earth1", ".bb....ggg./..bbb.gbb.g/..wK..gwK.g/......g...g/rr.....ggg.", -4, -5)
            .Locks(Black, "3,2 -1,5 -6,1 1.9; 3,2 7,5 11,0 1.8", Edge.Hard).Ball(Pink, 3, 1, 1.8f, 1.5f, 0.2f, Edge.Soft)
            .Part(Black, "-9,-6 -9,-11 -2,-14 6,-13 9,-9 8,-6", "-6,-11 5,-11 1.4 -1").Part(Gold, "-9,-4! -9,-7! 0,-8.4 9,-7! 9,-5! 0,-6");
        if (swollen == 3)
            s.Strew("w=bone6", ".w/ww", s.Of("-12,-2 11,-7", "-13,-5 12,-10", "-14,-8 13,-12", "-11,0 10,-5"));
    }

    /// <summary>One long account, folded like a concertina, that bows and keeps writing on itself.</summary>
    public static void HeadClerk(Sketch s)
    {
        const int FOLDS = 6;
        int b = s.Breath;
        s.Part(Linen, "-4,-4! -14,-3 -19,-7 -16,-11 -13,-8 -17,0 -6,2! 8,1!", lift: -0.1f);
        // Folds stack upwards, 6 apart but 7 tall, so neighbours overlap by 1. Only the upper
        // three take Breath, which makes him bow from the middle while his foot stays put.
        for (int fold = 0; fold < FOLDS; fold++)
        {
            // The lean flips with each fold: fold 0 runs from -10 at the bottom to -6 at the top,
            // and fold 1 from -6 back to -10, so the edges meet in a zigzag.
            int low = fold % 2 * 4 - 2, high = -low;
            s.At(fold * 0.5f, -fold * 6 + (fold > 2 ? b : 0))
                .Flat(Linen, $"{low - 8},1! {high - 8},-6! {high + 7},-6! {low + 7},1!", fold % 2 == 0 ? -0.35f : 0.4f)
                .Seam(fold == 1 ? Red : Black, 3, "-5,-2.6 0,-2.6; 2,-2.6 4,-2.6");
        }
        // The head's height is fixed to suit six folds, whose top edge comes to -36. Changing
        // FOLDS means moving this too.
        s.At(3, -46 + b).Limb(Black, $"6,12 1.2; 12,17 1.2; {14 + s.Sway},10 1").Locks(White, $"{13 + s.Sway},13 15,4 {16 + s.Sway},-4 2.6", Edge.Hard)
            .Flat(Linen, "-8,-9! 8,-9! 8,9! -8,9!", 0.3f)
            .Face(Linen, "night1", "night0", "ggggg.gggg/gKKKgggKKg/g.wKg.gwKg/ggggg.gggg/........../...KKKK...", -3, -2)
            .Limb(Linen, "-8,-10 2.8; 8,-10 2.8").Part(Green, "-9,-7! 8,-7! 14,-2! 2,-4 -9,-5!", round: 0.4f)
            .Part(Black, "-4,7! 1,9! 6,7! 6,13! 1,11! -4,13!").Limb(Black, "-7,12 1.3; -13,18 1.3; -7,23 1.1");
    }

    /// <summary>Debts flutter about in collar and tie: the later, the crosser, and the more they have torn already.</summary>
    public static void Debt(Sketch s, int late)
    {
        var (paper, face) = _debts[late];
        // The notch in the top edge deepens by 2 per stage, from nothing at 0 to 6 at stage 3.
        int w = s.Sway, tear = late * 2;
        s.At(0, -13 - s.Breath, w * 3)
            .Limb(Black, $"-7,1 .9; -11,{-3 + w * 2} .9").Limb(Black, $"7,1 .9; 11,{-3 - w * 2} .9")
            .Part(paper, $"-8,-11! -3,-11! -2,{-11 + tear}! 0,-11! 4,-11! 8,-7! 7,2 {8 + w},11! 4,9! 1,12! -3,9! {-7 + w},12! -8,1", lift: 0.25f, round: 0.35f)
            .Seam(Black, 3, "-6,7 -3,7; 4,7 6,7").Flat(paper, "4,-11! 8,-7! 4,-7!", -0.4f).Rows("k=night0 w=bone6", face, -3, -5)
            .Rows("w=bone6 k=night1 K=night2", "wwkww/.wKw./..k../.kKk./.kKk./..k..", -2, 3);
    }
}
