/*
 * Draws one man at five points of his life, from the lesson to the garden gate. Lesson and Pier
 * build him from Scarf, Body, Knife and Head, working from the far side to the near one; HeldUp
 * and AtTheDoor have bodies of their own but share Knife and Head. A single age, 0 to 6, decides
 * hair, beard and brows in Head. The helpers draw on the sketch's current origin, so callers set
 * it with At first; Body is the exception and sets its own.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>The kindest postman in the land: a long grey coat, two letter knives, and today's loaf.</summary>
internal static class Nash
{
    /// <summary>His ages are counted from the lesson, and go on to 6 at the door.</summary>
    private const int IN_THE_CHURCHYARD = 2;

    /// <summary>He teaches: one knife on his shoulder, the other says "come on, then".</summary>
    public static void Lesson(Sketch s)
    {
        int b = s.Breath;
        // Scarf and far arm go first so that the body covers where they join it.
        Scarf(s.At(0, b), s.Sway, 0);
        s.At(0, b).Limb(Grey, "7,-55 3.8; 14,-45 3.2; 22,-46 3", -0.15f).Limb(Navy, "20,-46 3.4; 21,-46 3.4");
        // Knife hands back the sketch still turned to the blade, so a fist at 0, 0 closes round
        // the handle.
        Knife(s.At(25, -46 + b, 38 + s.Sway * 4)).Fist(Skins.Fair, 0, 0);
        Body(s, wind: s.Lag);
        Knife(s.At(-9, -56 + b, -62));
        Head(s.At(2, -69 + b), 0);
        // The near arm comes last, because its hand must lie over the knife on the shoulder.
        s.At(0, b).Limb(Grey, "-8,-55 4.2; -15,-44 3.6; -9,-52 3.2").Fist(Skins.Fair, -8, -56);
    }

    /// <summary>On the pier he does not want to win: both knives hang, and the sea wind has his coat.</summary>
    public static void Pier(Sketch s)
    {
        int b = s.Breath;
        Scarf(s.At(0, b), s.Sway * 2, -7);
        s.At(0, b).Limb(Grey, "7,-55 3.8; 13,-45 3.2; 18,-38 3", -0.15f);
        Knife(s.At(20, -35 + b, 124)).Fist(Skins.Fair, 0, 0);
        // The coat starts from a wind of 7 and the scarf is blown by -7; both push the cloth back
        // and up.
        Body(s, wind: 7 + s.Lag * 2);
        Head(s.At(3, -68 + b), 1);
        s.At(0, b).Limb(Grey, "-8,-55 4.2; -14,-45 3.6; -9,-36 3.2");
        Knife(s.At(-7, -33 + b, 118)).Fist(Skins.Fair, 0, 0);
    }

    /// <summary>In the churchyard he could not stand, if the Abyss did not hold him by the wrists like a puppet.</summary>
    public static void HeldUp(Sketch s)
    {
        // The body hangs 24 above its usual place. The arms of the Abyss use the same value where
        // they end, so they stay at his wrists.
        int w = s.Sway, up = -24 + s.Breath;
        s.Curl(Abyss, $"-22,-4 12; -40,-30 9; {-44 + w},-70 7; -38,-108 5; -25,-116 3.6; -27,{up - 72} 2.4", 0, Unsaid)
            .Curl(Abyss, $"16,-4 11; 40,-26 8; {48 - w},-66 6; 44,-104 4.6; 30,-114 3.4; 28,{up - 70} 2.4", -0.1f, Unsaid, -1)
            .Curl(Abyss, $"-6,-4 15; -14,-36 13; -16,-80 12; -10,-112 9; 2,-126 5; {13 + w},-125 2.6; {14 + w},-118 1", -0.1f)
            .Part(Abyss, "-54,0 -40,-8 -24,-14 0,-11 22,-14 38,-7 52,0 24,3 -26,3", "-30,-6 -10,-3 20,-6 2 -1.6")
            .Strew("v=violet4 V=violet6", ".vv./vVVv/.vv.", "-30,-8 24,-7 -12,-116");
        s.At(0, up).Limb(Grey, "7,-55 3.8; 19,-57 3.2; 27,-67 3", -0.15f).Limb(Grey, "-8,-55 4.2; -19,-58 3.6; -26,-68 3.2");
        Knife(s.At(29, up - 71, 166 + w * 3)).Fist(Skins.Fair, 0, 0);
        Knife(s.At(-28, up - 72, 194 - w * 3)).Fist(Skins.Fair, 0, 0);
        // These bands come after the fists so that they close over the wrists. The At here also
        // serves the Coat call below, which sets no origin.
        s.At(0, up).Limb(Abyss, "23,-68 1.8; 30,-65 1.8").Limb(Abyss, "-29,-66 1.8; -22,-69 1.8")
            .Part(Grey, $"-9,-58 7,-58 11,-38 {14 + w},-14! -{14 - w},-12! -12,-40", lift: -0.6f)
            .Limb(Black, "3,-36 4.4; 7,-20 3.4", -0.1f).Limb(Boots, $"7,-19 3.6; {3 + w},-5 2.6", -0.1f).Shoe(Boots, 2 + w, -1, 50)
            .Limb(Black, "-3,-36 4.6; -1,-19 3.6").Limb(Boots, $"-1,-18 3.8; {-7 + w},-5 2.8").Shoe(Boots, -9 + w, -1, 55);
        Coat(s, -8 + w);
        s.Curl(Abyss, "-14,-46 3; -2,-41 3; 11,-45 2.4", 0.2f).Curl(Navy, $"3,-57 2.6; 5,-48 2.8; {4 + w},-36 2.6");
        Head(s.At(5, up - 65), IN_THE_CHURCHYARD, isAsleep: true);
    }

    /// <summary>He bars the garden gate, and in five ages sinks down on it until only his hand moves.</summary>
    public static void AtTheDoor(Sketch s, int stage)
    {
        // The head sinks by the whole amount and the shoulders by half, in whole numbers: at stage
        // 3 that is 3 and 1, at stage 4 it is 6 and 3.
        int sunk = stage switch { 0 or 1 => 0, 2 => 1, 3 => 3, _ => 6 };
        s.At(0, 4).Part(Grey, $"-15,1! -14,{-8 + sunk / 2} -7,{-12 + sunk / 2} 6,{-12 + sunk / 2} 13,-7 14,1!", "-8,-9 -7,1 1.6 -1.6", 0.2f)
            .Part(Navy, $"-6,{-12 + sunk} 7,{-12 + sunk} 7,{-7 + sunk / 2} 1,-4 -5,-6", "-5,-8 0,-6 7,-9 1 -1", 0.2f).Limb(Navy, "-2,-6 2; -3,2 2.2", 0.2f);
        // Stage 4 sleeps through every step, stage 3 from step 2 on, so there he keeps nodding
        // off. The head is still until stage 2.
        Head(s.At(0, -14 + sunk + (stage < 2 ? 0 : s.Breath)), IN_THE_CHURCHYARD + stage, isAsleep: stage == 4 || stage == 3 && s.Step > 1);
        // The knives go one by one: two up to stage 1, one at stage 2, none from stage 3.
        if (stage < 2)
            Knife(s.At(-12, 1 + s.Lag, 0, 0.7f));
        if (stage < 3)
            Knife(s.At(12, 1 + s.Breath, 0, 0.7f));
        // Knife may have moved the origin, so it is set again. The right hand below relies on it
        // too.
        s.At(0, 4).Fist(Skins.Fair, -11, -3, 0, 0.9f);
        if (stage < 4)
            s.Fist(Skins.Fair, 11, -3, 0, 0.9f);
        else
            s.Palm(Skins.Fair, 8, -3 - s.Breath, s.Breath * -20, 0.75f);
    }

    private static void Body(Sketch s, int wind)
    {
        // The origin goes back to the ground so that the feet stand still; the coat then gets the
        // breath.
        s.At(0, 0).Part(Grey, $"-9,-56 7,-56 10,-38 11,-18! 0,-19 {-22 - wind},{-16 - wind}! -13,-38", lift: -0.6f)
            .Limb(Black, "3,-36 4.6; 10,-21 3.6", -0.1f).Limb(Boots, "10,-18 3.8; 11,-5 2.8", -0.1f).Shoe(Boots, 11, -2)
            .Limb(Black, "-3,-36 4.8; -7,-20 3.8").Limb(Boots, "-8,-17 4; -13,-4 3").Shoe(Boots, -13, 0);
        Coat(s.At(0, s.Breath), wind);
    }

    /// <summary>
    /// Wind moves the back corner of the hem: 7 takes it to (-32, -24), but -8 to (-17, -17), since
    /// Math.Max lets it rise and not drop.
    /// </summary>
    private static void Coat(Sketch s, int wind) => s
        .Part(Navy, "-6,-59 8,-59 9,-46 8,-34! -5,-34!", lift: -0.1f).Strew("g=gold5", "g", "4,-50 4,-46 4,-42")
        .Part(Leather, "-5,-38! 8,-38! 8,-34.6! -5,-34.6!").Rows("g=gold5 G=gold3", "ggg/g.G/GGG", 3, -38)
        .Part(Grey, $"5,-60 10,-57 11,-44 {17 - wind / 2},-20! {10 - wind / 2},-21! 7,-38", lift: -0.05f)
        .Part(Grey, $"-12,-56 -3,-60 1,-52 0,-40 -3,-28 {-7 - wind / 2},-15! {-15 - wind},{-18 - wind / 3} {-25 - wind},{-17 - Math.Max(0, wind)}! "
            + $"{-16 - wind / 2},-33 -11,-44", $"-6,-38 -9,-28 {-14 - wind},-17 2.2 -2.6; -10,-38 {-20 - wind},-19 1.6 -1.4")
        .Limb(Leather, "7,-57 1.2; -9,-38 1.3")
        .Limb(Crust, "-16,-36 3.2; -22,-46 3").Seam(Crust, 5, "-24,-44 -21,-46; -22,-40 -19,-42")
        .Part(Leather, "-20,-38! -6,-38! -5,-28 -8,-26 -18,-26 -21,-28").Part(Leather, "-21,-39! -5,-39! -6,-33 -13,-31 -20,-33", lift: 0.15f)
        .Rows("g=gold5 G=gold3", "gg/gG", -14, -33)
        .Part(Grey, "-11,-63! -4,-60 0,-50! -8,-55", lift: 0.2f)
        .Part(Navy, "-6,-62 2,-61 9,-62 9,-57 2,-54 -5,-56", "-5,-59 2,-57 9,-60 1.2 -1.2", 0.15f);

    /// <summary>
    /// Flap goes down in the middle and up at the tip, which makes a wave. Blown shifts the whole
    /// end.
    /// </summary>
    private static void Scarf(Sketch s, int flap, int blown) =>
        s.Part(Navy, $"-3,-62 -14,{-60 + blown / 2} -23,{-55 + blown + flap} {-33 + blown},{-54 + blown - flap}! {-30 + blown},{-50 + blown} "
            + $"{-33 + blown},{-47 + blown - flap}! -22,{-49 + blown + flap} -12,-54 -3,-56", lift: 0.15f);

    /// <summary>
    /// The grip is at the origin and the blade points up, so the turn given to At aims it; beyond
    /// 90 degrees it hangs.
    /// </summary>
    private static Sketch Knife(Sketch s) => s
        .Metal(Steel, "-2,-4! -2.4,-20 0,-31! 2.2,-20 2,-4!", round: 0.6f).Seam(Steel, 5, "-.6,-5 -.6,-26")
        .Limb(Gold, "-3.4,-4 1.1; 3.4,-4 1.1").Limb(Gold, "0,0 1.2; 0,5 1.7");

    private static void Head(Sketch s, int age, bool isAsleep = false)
    {
        // Ages may run past the last tone, which then serves for the rest.
        var hair = NashHair[Math.Min(age, NashHair.Length - 1)];
        // Both versions are three rows of ten, so the rows of nose and mouth below stay in place.
        string eyes = isAsleep ? "........../.K..K...K./..KK.....K" : ".KKKK...KK/.wwIK...wI/..sss...ss";
        s.Hair(hair, "-9,-4 -7,-10 0,-11.6 6,-10 4,0 -4,7 -8,4").Skin(Skins.Fair, LEAN)
            .Face(Skins.Fair, hair[age < 2 ? 1 : 2], "stone2", $"...bb...b./.bb......b/........../{eyes}/......s.../......ss../........../....mmm...");
        if (age >= 2)
            s.Marks("-./.-", "-1,3").Marks("----", "0,-7");
        // The beard grows longer with age, its point at 12, 15, then 18. It covers the mouth,
        // which is therefore drawn again.
        if (age >= 4)
            s.Hair(hair, $"-5,2 -1,5 4,4 8.4,4 7.6,{5 + age} 3,{age * 3}! -3,9", "1,6 2,13 1 -1").Rows("m=stone2", "mmm", 2, 6);
        else
            s.Marks("-.-.-/.-.-.", "0,7");
        if (age == 3)
            s.Locks(hair, "4,5 1,5 -2,8 1.5; 4,5 7,5 8,8 1.4");
        // From age 5 the front locks are gone and one at the back remains. The temple takes the
        // tone of age 4 as early as age 1.
        s.Ball(Skins.Fair, -6, 1, 1.8f, 2.4f, 0.2f, Edge.Soft)
            .Locks(hair, age < 5 ? "-2,-10 7,-13 10,-5 2.6; -3,-10 3,-10 3,-5 2.6; -2,-10 -3,-8 -2,-4 2.4; -3,-10 -9,-9 -11,-3 2.8" : "-3,-10 -9,-9 -11,-1 2.8")
            .Locks(age == 0 ? hair : NashHair[4], "-4,-7 -5,-4 -4,1 1.8");
    }
}
