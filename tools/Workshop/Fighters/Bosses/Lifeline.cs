using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>What the Abyss sends across the churchyard to drink for Nash: a drop of ink with a heart, and six siphons.</summary>
internal static class Lifeline
{
    /// <summary>The fight reckons the siphons' middle from these: (172 + width, 182 - height) on the screen.</summary>
    public const int WIDTH = 60, HEIGHT = 112;

    private const int SIPHON_WIDTH = 144, SIPHON_HEIGHT = 168;

    /// <summary>In pixels from the middle of the siphons' cell: the drop, and the hearts of the two, as the churchyard places them.</summary>
    private const int DROP_X = -10, DROP_Y = -14;

    private static readonly (int X, int Y) _mira = (24, 19), _duvo = (56, 61);

    public static readonly Creature Drop = Sketch.Of("Lifeline", WIDTH, HEIGHT, (10, -84), DrawDrop, 30) with { Body = new(22, 4, 36, 44) };

    /// <summary>It is never seen under its own name, but lends the six its face and the size of their cells.</summary>
    public static readonly Creature Siphon = Binding("Siphon", _mira, 1);

    public static IEnumerable<Creature> Bindings =>
        Enumerable.Range(1, 3).SelectMany(number => new[] { Binding($"MiraBinding{number}", _mira, number), Binding($"DuvoBinding{number}", _duvo, number) });

    private static void DrawDrop(Sketch s)
    {
        float beat = s.Of(1, 1.25f, 1.1f, 1);
        s.At(10, -84).Curl(Abyss, $"-8,8 4; -18,{16 + s.Sway} 3; -27,{12 - s.Sway} 2; -37,16 1")
            .Hair(Abyss, $"0,-21! 8,-13 16,-4 16,8 9,15 7,{22 + s.Lag}! 3,16 -2,17 -4,{26 + s.Breath * 2}! -8,15 -16,7 -15,-4 -7,-13")
            .Seam(Unsaid, 1, "-4,2 -10,-2 -12,3; 4,2 11,0 13,6; 0,-4 1,-14; -1,8 -4,14").Rows("w=violet5", "..ww/.w../w.../w...", -11, -7)
            .At(10, -82, 0, beat).Glow(Unsaid, "0,-3! 4,-6 7.6,-2 5,3 0,8! -5,3 -7.6,-2 -4,-6");
    }

    private static Creature Binding(string name, (int X, int Y) victim, int number)
    {
        const int MIDDLE = 4 - SIPHON_HEIGHT / 2, APART = 8;
        int y = victim.Y + (number - 1) * APART - 2, x = victim.X;
        return Sketch.Of(name, SIPHON_WIDTH, SIPHON_HEIGHT, (x + 1, MIDDLE + y - 1), s =>
        {
            // The gulp travels from the victim up to the drop.
            int bend = s.Sway + number * 4, gulp = (s.Step + number - 1) % Creature.STEPS;
            var (midX, midY) = (14 - bend, (DROP_Y + y) / 2 + 6 + number * 2);
            var (gulpX, gulpY) = gulp switch { 0 => (x, y + 2), 1 => (x - 12, y - 1), 2 => (midX, midY), _ => (DROP_X + 10 - number * 3, DROP_Y + 14) };
            s.At(0, MIDDLE)
                .Curl(Abyss, $"{DROP_X + 8 - number * 3},{DROP_Y + 8} 3; {midX},{midY} 2.2; {x - 12},{y - 1} 2.2; {x},{y + 2} 2.6; {x + 9},{y - 1} 2; "
                    + $"{x + 11},{y - 5} 1", 0.5f)
                .Seam(Unsaid, 2, $"{x - 10},{y - 1} {x},{y + 1} {x + 8},{y - 1}")
                .Then(gulpX, gulpY).Glow(Unsaid, "0,-3.4 3.4,0 0,3.4 -3.4,0");
        }, 24) with
        { Body = new(SIPHON_WIDTH / 2 + victim.X - 40, SIPHON_HEIGHT / 2 + 4, 28, 44) };
    }
}
