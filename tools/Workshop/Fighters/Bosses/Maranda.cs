using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>Mira's teacher, who keeps the clouds in jars, for nobody ever froze at four in the afternoon.</summary>
internal static class Maranda
{
    private static readonly Tone _storm = "night0 night1 night2 night3 night4 night5", _bolt = "gold3 gold4 gold5 gold6 bone6 bone6";

    /// <summary>Quilted to the chin against a winter that she has never seen. Her staff is a barometer, nailed to "fair".</summary>
    public static void Herself(Sketch s)
    {
        int b = s.Breath, w = s.Sway;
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
        s.At(1, -63 + b).Puffs(White, "-8,-2 4.6; -7,-8 5; 0,-10 5; 6,-8 4", -0.1f).Puffs(White, "-6,-14 3.6; -1,-15 3.4", 0.1f).Skin(Skins.Brown, LEAN)
            .Face(Skins.Brown, "stone5", "sky3", "bbb......b/...bb...b./.KKKK...KK/.wwIK...wI/ggggggggggg/.ggg..S.gg/......SS../..s......./...mmmm...", y: -4)
            .Puffs(White, "-5,-7 3.2; 0,-9 2.8; 5,-9 2.4", 0.15f).Ball(Red, -7, 1, 3, 3.6f);
    }

    /// <summary>All the weather at once. Spectacles and scarf are what is left of her.</summary>
    public static void Storm(Sketch s)
    {
        int b = s.Breath, w = s.Sway, fall = s.Step * 3;
        for (int x = -30; x <= 32; x += 9)
            s.Thread(Sky, 4, $"{x},{-30 + (fall + x * x) % 12} {x - 2},{-24 + (fall + x * x) % 12}");
        for (int ring = 0; ring < 5; ring++)
            s.Ball(_storm, (ring % 2 * 2 - 1) * w * 2 + 4 - ring, -2 - ring * 6, 4 + ring * 3.6f, 3.6f + ring * 0.4f, -0.1f);
        s.At(s.Step < 2 ? 36 : -36, -38, s.Step % 2 * 10).Glow(_bolt, "-2,0! 5,0! 1,11! 6,11! -4,34! -1,17! -6,17!");
        s.At(0, b).Puffs(_storm, "24,-58 10; 35,-52 8; 38,-42 6", -0.25f).Puffs(_storm, "-14,-42 13; 10,-42 14; 0,-52 18", -0.15f)
            .Puffs(_storm, "-22,-58 11; -34,-52 9; -38,-42 6.4", 0.05f)
            .Locks(_storm, "-41,-39 -44,-34 -42,-29 2; -37,-38 -37,-32 -35,-28 2; 40,-39 43,-34 41,-30 2")
            .Part(Gold, $"-14,-52 2,-48 18,-53 17,-45 2,-40 -12,-43 -24,{-36 + w} -33,{-26 - w}! -33,{-35 - w}! -24,{-43 + w}", "-12,-48 2,-44 17,-49 1.2 -1.4")
            .Puffs(White, "-20,-70 7; -14,-79 8; 18,-77 7; 22,-68 5", -0.25f).Puffs(White, "-4,-82 8; 8,-82 7.4", 0)
            .Part(_storm, "-12,-72 2,-77 17,-72 18,-60 12,-50 3,-47 -8,-53", lift: 0.15f, round: 0.7f)
            .Glow(_bolt, "-7,-69! 2,-65! 0,-62 -5,-63").Glow(_bolt, "16,-69! 8,-65! 10,-62 15,-63")
            .Thread(Gold, 4, "-9,-62 19,-62; -8,-62 -3,-58 2,-62; 8,-62 12,-58 17,-62").Part(Soot, $"0,-53 5,-56 10,-53 5,{-50 + s.Lag}")
            .Puffs(White, "-10,-75 5; -2,-77 4.6", 0.15f).Puffs(White, "7,-77 4.4; 14,-75 3.6", 0.05f);
    }

    public static void Summer(Sketch s) => Jar(s, Orange, Red, inside => inside.Then(0, 0, s.Step * 11)
        .Glow(Fire, "0,-8! 2,-4! 6,-6! 4,-2! 8,0! 4,2! 6,6! 2,4! 0,8! -2,4! -6,6! -4,2! -8,0! -4,-2! -6,-6! -2,-4!"));

    public static void Thunder(Sketch s) => Jar(s, Violet, Gold, inside => inside.Then(s.Sway * 2, 0)
        .Patch(_bolt, "-1,-2! 4,-2! 1,2! 4,2! -3,9! -1,4! -4,4!", s.Step % 2 * 0.5f).Then(-s.Sway * 2, 0).Puffs(_storm, "-5,-3 3; 0,-4 3.6; 5,-3 3", 0.3f));

    public static void Landslides(Sketch s) => Jar(s, Boots, Green, inside => inside.Part(Wood, "-9,-5! -3,-1 3,5 9,6! 6,8 -7,8 -9,4")
        .Ball(Grey, -4 + s.Step * 3, -5 + s.Step * 2.6f, 2.8f, 2.6f, 0.3f).Rows("g=leaf4 G=leaf2", ".g./ggG/gGG", -8, -7));

    /// <summary>The one that she fears has two lids.</summary>
    public static void Winter(Sketch s) => Jar(s, Blue, Steel, inside => inside.Patch(Snow, "-9,5! -3,3 4,5 9,4! 6,8 -7,8")
        .Rows("w=bone6", "...w.../.w.w.w./..www../www.www/..www../.w.w.w./...w...", -3, -6 + s.Lag)
        .Strew("w=sky6", "w", $"-7,{s.Step * 2 - 5} 6,{(s.Step + 2) % 4 * 2 - 5}"));

    private static void Jar(Sketch s, Tone air, Tone lid, Action<Sketch> weather)
    {
        int rattle = s.Step % 2;
        s.At(0, -9).Flat(Glass, "-7,-12! 7,-12! 7,-10 11,-7 11,8 8,11 -8,11 -11,8 -11,-7 -7,-10", 0.3f)
            .Patch(air, "-6,-9 6,-9 9.6,-6 9.6,7 7,9.4 -7,9.4 -9.6,7 -9.6,-6", -0.3f);
        weather(s);
        s.At(0, -9).Rows("w=sky6", ".w/w./w./w./../w.", -9, -7).Then(0, -13 - rattle, s.Sway * 5)
            .Part(lid, "-8,1! -8,-2.6! 8,-2.6! 8,1!", lift: 0.2f, round: 0.6f)
            .At(0, -9).Thread(Linen, 3, "7,-11 12,-8").Rows("w=bone6 k=night2", "www/wkw/www/wkw/www", 11, -8);
    }
}
