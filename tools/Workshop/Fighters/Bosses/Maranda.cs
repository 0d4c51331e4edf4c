/*
 * Draws a teacher in her quilted coat, the storm that she turns into, and four jars of weather.
 * Named registers Herself with Storm as the changed look, and each jar as a creature of its own.
 * The jar methods differ in colours and contents and leave the rest to Jar, which calls them back
 * between glass and lid. The sketch keeps the origin last set, so a callback draws from the middle
 * of the jar without setting it.
 */
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>Mira's teacher, who keeps the clouds in jars, for nobody ever froze at four in the afternoon.</summary>
internal static class Maranda
{
    /// <summary>
    /// Six colours to a tone; bone6 stands twice to fill the sixth place. Storm and Thunder share
    /// both tones.
    /// </summary>
    private static readonly Tone _storm = "night0 night1 night2 night3 night4 night5", _bolt = "gold3 gold4 gold5 gold6 bone6 bone6";

    /// <summary>Quilted to the chin against a winter that she has never seen. Her staff is a barometer, nailed to "fair".</summary>
    public static void Herself(Sketch s)
    {
        int b = s.Breath, w = s.Sway;
        // Staff, shoes and skirt come before At(0, b) and keep to the ground, while arms, scarf
        // and lantern move with her breath. The needle flickers between 25 and 26.
        s.Limb(Wood, "22,0 1.3; 22,-62 1.5").Ball(Gold, 22, -68, 7.4f, 7.4f).Ball(Linen, 22, -68, 5.2f, 5.2f, 0.4f)
            .Seam(Red, 2, $"22,-68 {25 + s.Step % 2},-71")
            .Rows("k=stone2", "k...k", 19, -66).Shoe(Boots, 5, 0, 0, 0.9f)
            .Part(Sky, $"-8,-52 8,-52 11,-30 {16 + s.Lag},-5! 0,-2 {-21 + s.Lag},-5! -12,-30",
                "-11,-36 0,-34 10,-36 1.2 -1.4; -14,-26 0,-23 12,-26 1.2 -1.4; -17,-16 0,-13 14,-16 1.2 -1.4; 4,-48 6,-3 1.2 -1.6", -0.1f)
            .Puffs(White, "-19,-4 3; -13,-3 3.2; -7,-2 3.2; -1,-2 3.2; 5,-2 3.2; 11,-3 3.2; 15,-4 2.6", 0.1f)
            .At(0, b).Limb(Sky, "7,-48 4; 13,-41 3.6; 18,-44 3.2", -0.2f).Fist(Red, 22, -45)
            .Part(Gold, $"-5,-54 -14,-50 {-22 + w},-38 {-25 + w},-26! {-18 + w},-26! -15,-38 -6,-47").Seam(Red, 2, "-24,-32 -16,-31; -22,-38 -14,-36")
            .Hair(Glass, "-1,-40! 7,-40! 9,-36 9,-28 -3,-28 -3,-36").Puffs(White, "1,-33 2; 5,-34 2.4", 0.3f).Limb(Wood, "0,-41 1.4; 6,-41 1.4")
            .Limb(Sky, "-8,-48 4.4; -11,-37 4; -4,-31 3.2").Puffs(White, "-5,-31 3.4", 0.1f).Fist(Red, -1, -29)
            .Part(Gold, "-9,-57 1,-55 10,-57 10,-50 1,-46 -9,-49", "-8,-53 1,-50 10,-53 1.2 -1.4", 0.1f);
        // At starts afresh instead of adding to the last origin, so b has to be put in again to
        // keep the head on the shoulders.
        s.At(1, -63 + b).Puffs(White, "-8,-2 4.6; -7,-8 5; 0,-10 5; 6,-8 4", -0.1f).Puffs(White, "-6,-14 3.6; -1,-15 3.4", 0.1f).Skin(Skins.Brown, LEAN)
            .Face(Skins.Brown, "stone5", "sky3", "bbb......b/...bb...b./.KKKK...KK/.wwIK...wI/ggggggggggg/.ggg..S.gg/......SS../..s......./...mmmm...", y: -4)
            .Puffs(White, "-5,-7 3.2; 0,-9 2.8; 5,-9 2.4", 0.15f).Ball(Red, -7, 1, 3, 3.6f);
    }

    /// <summary>All the weather at once. Spectacles and scarf are what is left of her.</summary>
    public static void Storm(Sketch s)
    {
        int b = s.Breath, w = s.Sway, fall = s.Step * 3;
        // The square of x scatters the drops, and % 14 brings them back to the top. At x = -40 the
        // offset is 8, then 11, then 14 % 14 = 0.
        for (int x = -40; x <= 42; x += 6)
            s.Thread(Sky, 3, $"{x},{-34 + (fall + x * x / 4) % 14} {x - 2},{-27 + (fall + x * x / 4) % 14}");
        // Sway counts once, twice, then three times towards the tip, so the funnel swings like a
        // tail from a top that stays still.
        s.Part(_storm, $"-24,-44 24,-44 16,-28 {7 + w},-17 {5 + w * 2},-7 {-6 + w * 3},2! {-3 + w * 2},-8 {-9 + w},-18 -19,-29", lift: -0.1f);
        // The bands lie 8 apart and sink 2 a step. After four steps they have gone one whole gap,
        // so the return to the first step shows no jump.
        for (int y = -34 + s.Step * 2; y < -4; y += 8)
            s.Seam(Snow, 2, $"-22,{y - 3} -6,{y + 2} 8,{y + 1} 22,{y - 5}");
        // Two steps to the right of her, then two to the left; odd steps tilt the bolt by 10
        // degrees.
        s.At(s.Step < 2 ? 36 : -34, -40, s.Step % 2 * 10).Glow(_bolt, "-2,0! 5,0! 1,11! 6,11! -4,38! -1,17! -6,17!");
        s.At(0, b).Puffs(_storm, "28,-62 10; 38,-52 8; -28,-64 10; -38,-52 8", -0.45f)
            .Puffs(_storm, "-36,-44 8; -26,-50 10", -0.05f).Puffs(_storm, "37,-43 7; 27,-48 9", -0.2f)
            .Puffs(_storm, "-22,-39 7; -11,-39 9", -0.15f).Puffs(_storm, "20,-38 7; 6,-37 9", -0.25f)
            .Part(Gold, $"-12,-50 4,-44 19,-50 18,-42 4,-36 -11,-41 -24,{-36 + w} -38,{-24 - w}! -41,{-32 - w}! -25,{-43 + w}", "-11,-46 4,-40 18,-46 1.2 -1.4")
            .Seam(Red, 2, "-33,-39 -29,-29; -27,-42 -24,-34")
            .Puffs(White, "-20,-64 6; -21,-73 7; -13,-81 7", -0.2f).Puffs(White, "22,-70 5; 18,-79 6.4", -0.3f).Puffs(White, "-3,-84 6.6; 8,-84 6.4", 0)
            .Skin(Ghost, "-11,-73 3,-79 17,-73 18,-62 15,-50 9,-41 4,-40 -4,-46 -11,-58", "-6,-57 -1,-53 -1,-46 1.6 -1.6; 15,-57 12,-50 1.4 -1.4")
            .Flat(Soot, "-8,-70! 3,-66! 2,-61 -6,-61", -0.5f).Flat(Soot, "17,-70! 8,-66! 9,-61 16,-61", -0.5f)
            .Patch(_bolt, "-4,-66! 1,-65! 0,-62! -3,-62!", 0.6f).Patch(_bolt, "14,-66! 10,-65! 11,-62! 14,-62!", 0.6f)
            .Thread(Gold, 4, "-11,-61 20,-61; -7,-61 -2,-57 3,-61; 9,-61 13,-57 18,-61").Skin(Ghost, "5,-64! 10,-55! 4,-54!")
            .Flat(Soot, $"1,-50 6,-52 11,-50 10,{-45 + s.Lag} 6,{-43 + s.Lag} 2,{-45 + s.Lag}", -0.5f).Rows("w=bone6", "w.w.w.w", 3, -51)
            .Puffs(White, "-10,-74 4.6; -3,-77 4.4", 0.15f).Puffs(White, "6,-78 4; 14,-76 3.6", 0.05f).Ball(Red, -13, -61, 4, 5.4f);
    }

    /// <summary>
    /// Eight rays stand about 45 degrees apart. The turn goes 0, 11, 22, 33, and the next would be
    /// 44, so falling back to 0 looks like turning on.
    /// </summary>
    public static void Summer(Sketch s) => Jar(s, Orange, Red, inside => inside.Then(0, 0, s.Step * 11)
        .Glow(Fire, "0,-8! 2,-4! 6,-6! 4,-2! 8,0! 4,2! 6,6! 2,4! 0,8! -2,4! -6,6! -4,2! -8,0! -4,-2! -6,-6! -2,-4!"));

    /// <summary>
    /// The second Then takes back the first, so the bolt swings while the cloud stays in the middle
    /// and covers its top.
    /// </summary>
    public static void Thunder(Sketch s) => Jar(s, Violet, Gold, inside => inside.Then(s.Sway * 2, 0)
        .Patch(_bolt, "-1,-2! 4,-2! 1,2! 4,2! -3,9! -1,4! -4,4!", s.Step % 2 * 0.5f).Then(-s.Sway * 2, 0).Puffs(_storm, "-5,-3 3; 0,-4 3.6; 5,-3 3", 0.3f));

    /// <summary>
    /// The boulder rolls down the slope from (-4, -5) to (5, 2.8) in four steps.
    /// </summary>
    public static void Landslides(Sketch s) => Jar(s, Boots, Green, inside => inside.Part(Wood, "-9,-5! -3,-1 3,5 9,6! 6,8 -7,8 -9,4")
        .Ball(Grey, -4 + s.Step * 3, -5 + s.Step * 2.6f, 2.8f, 2.6f, 0.3f).Rows("g=leaf4 G=leaf2", ".g./ggG/gGG", -8, -7));

    /// <summary>The one that she fears has two lids.</summary>
    public static void Winter(Sketch s) => Jar(s, Blue, Steel, inside => inside.Patch(Snow, "-9,5! -3,3 4,5 9,4! 6,8 -7,8")
        .Rows("w=bone6", "...w.../.w.w.w./..www../www.www/..www../.w.w.w./...w...", -3, -6 + s.Lag)
        .Strew("w=sky6", "w", $"-7,{s.Step * 2 - 5} 6,{(s.Step + 2) % 4 * 2 - 5}"));

    private static void Jar(Sketch s, Tone air, Tone lid, Action<Sketch> weather)
    {
        int rattle = s.Step % 2;
        // The air is cut smaller than the glass, 9.6 against 11 to each side, which leaves a rim.
        s.At(0, -9).Flat(Glass, "-7,-12! 7,-12! 7,-10 11,-7 11,8 8,11 -8,11 -11,8 -11,-7 -7,-10", 0.3f)
            .Patch(air, "-6,-9 6,-9 9.6,-6 9.6,7 7,9.4 -7,9.4 -9.6,7 -9.6,-6", -0.3f);
        // The weather must come after the air, which would cover it, and before the lid.
        weather(s);
        // A callback may leave the origin shifted or turned, as Summer does, so it is set anew.
        // The lid hops a pixel on odd steps; the second At keeps the label out of that.
        s.At(0, -9).Rows("w=sky6", ".w/w./w./w./../w.", -9, -7).Then(0, -13 - rattle, s.Sway * 5)
            .Part(lid, "-8,1! -8,-2.6! 8,-2.6! 8,1!", lift: 0.2f, round: 0.6f)
            .At(0, -9).Thread(Linen, 3, "7,-11 12,-8").Rows("w=bone6 k=night2", "www/wkw/www/wkw/www", 11, -8);
    }
}
