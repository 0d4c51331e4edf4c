using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>
/// The Unsaid: all the ink of the mere, with a sealed envelope for a face. He hugs himself at first; the more he is hurt, the
/// larger he grows and the further he reaches, until the seal breaks.
/// </summary>
internal static class Baramon
{
    /// <summary>The cells share their left edge, so he stands a little further left in each, to stay clear of the party's window.</summary>
    private static readonly (int Cell, float Size, int X, int Y)[] _stages = [(96, 0.7f, 6, 0), (128, 0.9f, 0, 0), (160, 1.08f, -10, -3), (160, 1.1f, -10, -3)];

    public static Creature Stage(int hurt)
    {
        var (cell, size, x, y) = _stages[hurt];
        return Sketch.Of("Baramon", cell, cell, (x + 12 * size, y - 94 * size), s => Draw(s, hurt, size, x, y), 30 * size) with { Beat = 260 };
    }

    private static void Draw(Sketch s, int hurt, float size, int x, int y)
    {
        int b = s.Breath * 2, w = s.Sway * 2;
        s.At(x, y, 0, size).Part(Abyss, "-52,-3 -34,-11 0,-13 36,-10 52,-3 24,2 -28,2", "-36,-5 -10,-2 30,-5 2 -1.6");
        if (hurt > 1)
            Arm(s, $"-26,-84 8; -44,-98 6; {-46 + w},-114 4", -46 + w, -116, -85).At(x, y, 0, size)
                .Curl(Abyss, $"-30,-8 7; -48,-24 5; {-52 - w},-44 3; {-46 - w},-52 1", 0, Unsaid);
        if (hurt > 0)
            Arm(s, $"24,-84 8; 42,-88 6; {46 - w},-104 4", 46 - w, -106, -80);
        s.At(x, y + b, 0, size).Locks(Abyss, $"-16,-100 -30,-112 {-24 + w},-127 8; -2,-108 -12,-120 {-4 - w},-131 8; 12,-108 10,-118 {18 + w},-126 6")
            .Hair(Abyss, "-34,-8! -22,-26 -26,-50 -40,-76 -32,-98 -12,-108 4,-117 24,-112 33,-96 38,-76 28,-50 22,-26 36,-8! 0,-4",
                "-16,-60 -12,-30 -20,-8 4 -4; 4,-50 4,-8 4 -4; 18,-52 14,-28 22,-8 3 -3; -26,-88 -10,-92 -4,-76 3 -3");
        Writing(s, hurt);
        foreach (var (atX, atY, turn) in new[] { (-24, -92, -20), (-14, -22, 14), (24, -14, -12), (-38, -6, 8), (16, -44, 24),
            (-8, -106, 30) }[..(2 + hurt + hurt / 3)])
            s.At(x + atX * size, y + b + atY * size, turn).Flat(Linen, "-5,-3! 5,-3! 5,4! -5,4!", 0.2f).Seam(Linen, 1, "-5,-3 0,1! 5,-3");
        s.At(x, y + b, 0, size);
        if (hurt < 2)
            Arm(s, "32,-78 8; 30,-56 7; 0,-56 5", -2, -56, 195).At(x, y + b, 0, size);
        else
            Arm(s, "32,-78 8; 42,-56 7; 44,-40 4.6", 44, -38, 70).At(x, y + b, 0, size);
        if (hurt < 3)
            Arm(s, "-31,-80 10; -32,-52 8; 4,-62 5", 6, -63, -20);
        else
            Arm(s.Glow(Unsaid, "2,-72! 8,-60! 18,-58! 9,-52! 10,-36! 1,-48! -10,-42! -5,-54! -14,-62! -3,-61!"), "-31,-80 10; -42,-54 8; -24,-38 5", -22, -37,
                10);
        Envelope(s.At(x + 12 * size, y + b - 94 * size, hurt == 0 ? 8 : -4 * hurt + 6, size), hurt);
    }

    /// <summary>Lines that were begun and struck out run through him.</summary>
    private static void Writing(Sketch s, int hurt)
    {
        for (int line = 0; line < 5; line++)
        {
            int y = -44 + line * 7, x = -18 + (line * 7 + s.Step * 2) % 10;
            s.Seam(Unsaid, hurt < 2 ? 1 : 2, $"{x},{y} {x + 2},{y - 3} {x + 3},{y} {x + 6},{y - 2} {x + 8},{y} {x + 12},{y - 1}; "
                + $"{x + 16},{y} {x + 18},{y - 3} {x + 20},{y} {x + 26},{y - 1}");
        }
    }

    private static Sketch Arm(Sketch s, string joints, int x, int y, int turn) => s
        .Curl(Abyss, joints, 0.25f).Then(x, y, turn)
        .Curl(White, "2,-3 2; 6,-8 1.6; 11,-9 .9").Curl(White, $"4,-2 2; 12,-4 1.6; 18,{-2 + s.Lag} .9").Curl(White, $"4,0 2; 13,1 1.6; 19,{4 + s.Lag} .9")
        .Curl(White, $"3,3 2; 10,5 1.5; 14,{9 + s.Lag} .9").Puffs(White, "2,0 4.6", 0.1f);

    public static void Envelope(Sketch s, int hurt)
    {
        int tear = 6 + hurt * 3 + s.Step;
        if (hurt == 3)
            s.Flat(Linen, "-17,-12! 0,-28! 17,-12!", -0.2f).Part(Red, "-5,-25! 0,-30 5,-25! 1,-23!");
        s.Flat(Linen, "-17,-12! 17,-12! 17,12! -17,12!", 0.3f).Seam(Linen, 2, "-17,12 -5,3; 17,12 5,3").Seam(Linen, 1, "-17,-12 0,6! 17,-12")
            .Patch(Abyss, "-12,-3! -4,-8! -3,-3 -7,0", -0.4f).Patch(Abyss, "13,-3! 5,-8! 4,-3 8,0", -0.4f)
            .Patch(Unsaid, "-7,-4.6! -4.6,-4.6! -4.6,-2! -7,-2!", 0.6f).Patch(Unsaid, "6,-4.6! 8.4,-4.6! 8.4,-2! 6,-2!", 0.6f)
            .Thread(Abyss, 3, $"-9,-1 -9,{tear}; 10,-1 10,{tear - 3}");
        if (hurt == 3)
            s.Part(Abyss, $"-7,3! -3,1! 0,3! 4,1! 7,3! 6,14 0,{19 + s.Lag} -6,14").Glow(Unsaid, "-3,6 3,6 3,13 0,16 -3,13");
        else
            s.Puffs(Red, "0,6 5; -3,9 2.4; 4,8 2.4").Seam(Red, 1, "-2,4 2,4 2,8 -2,8 -2,4")
                .Seam(Unsaid, hurt == 0 ? 0 : 5, hurt < 2 ? "0,1 0,3" : "0,1 1,4! -1,7! 1,11");
    }
}
