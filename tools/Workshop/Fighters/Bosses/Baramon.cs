/*
 * Draws one large figure in four stages of hurt, 0 to 3, and wraps it as a Creature. Stage looks
 * up the cell, size and position, and hands Sketch.Of a callback to Draw, which paints from the
 * shadow forward and ends with Envelope. Draw places parts at x and y plus an offset times size,
 * so the figure scales as one. Arm leaves the origin at the hand, so whatever follows it must set
 * the origin again.
 */
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Fighters;

/// <summary>
/// The Unsaid: all the ink of the mere, with a sealed envelope for a face. He hugs himself at first; the more he is hurt, the
/// larger he grows and the further he reaches, until the seal breaks.
/// </summary>
internal static class Baramon
{
    /// <summary>The cells share their left edge, so he stands a little further left in each, to stay clear of the party's window.</summary>
    private static readonly (int Cell, float Size, int X, int Y)[] _stages =
    [
        (96, 0.68f, 6, 0), (128, 0.9f, -2, 0), (160, 1.02f, -18, -3), (160, 1.04f, -18, -3),
    ];

    /// <summary>
    /// hurt indexes the table directly, so anything outside 0 to 3 throws.
    /// </summary>
    public static Creature Stage(int hurt)
    {
        // The point handed to Sketch.Of is the envelope's centre without its breathing, the same
        // 12 and -94 that Draw uses. At stage 1 it is 8.8,-84.6. Move the face and both places
        // must change.
        var (cell, size, x, y) = _stages[hurt];
        return Sketch.Of("Baramon", cell, cell, (x + 12 * size, y - 94 * size), s => Draw(s, hurt, size, x, y), 30 * size) with { Beat = 260 };
    }

    public static void Draw(Sketch s, int hurt, float size, int x, int y)
    {
        int b = s.Breath * 2, w = s.Sway * 2;
        // The pool and the raised arms behind him are placed without b, so they stay still while
        // the body breathes.
        s.At(x, y, 0, size).Part(Abyss, "-52,-3 -34,-11 0,-13 36,-10 52,-3 24,2 -28,2", "-36,-5 -10,-2 30,-5 2 -1.6");
        // A hand's position is given apart from the joints, so both carry the same w; change one
        // alone and the hand comes off its arm.
        if (hurt > 1)
            Arm(s, $"-26,-84 8; -44,-98 6; {-46 + w},-114 4", -46 + w, -116, -85).At(x, y, 0, size)
                .Curl(Abyss, $"-30,-8 7; -48,-24 5; {-52 - w},-44 3; {-46 - w},-52 1", 0, Unsaid);
        if (hurt > 0)
            Arm(s, $"24,-84 8; 42,-88 6; {46 - w},-104 4", 46 - w, -106, -80);
        // The fan always spans -84 to 46 before the sway, however many quills there are, because
        // the last index equals the divisor. At stage 0 the five stand at -84, -52, -19, 13 and
        // 46, with lengths alternating between 38 and 43.
        for (int quill = 0; quill < 5 + hurt; quill++)
            Quill(s.At(x + 6 * size, y + b - 88 * size, -84 + quill * 130 / (4 + hurt) + s.Sway * 2, size), 38 + quill % 2 * 5);
        s.At(x, y + b, 0, size)
            .Hair(Abyss, "-34,-8! -22,-26 -26,-50 -40,-76 -32,-98 -12,-108 4,-117 24,-112 33,-96 38,-76 28,-50 22,-26 36,-8! 0,-4",
                "-16,-60 -12,-30 -20,-8 4 -4; 4,-50 4,-8 4 -4; 18,-52 14,-28 22,-8 3 -3; -26,-88 -10,-92 -4,-76 3 -3");
        Writing(s, hurt);
        // The slice shows 2, 3, 4 and then all 6 letters; hurt / 3 adds the extra one at the last
        // stage. Their positions scale with him, but no size is passed on.
        foreach (var (atX, atY, turn) in new[] { (-24, -92, -20), (-14, -22, 14), (24, -14, -12), (-38, -6, 8), (16, -44, 24),
            (-8, -106, 30) }[..(2 + hurt + hurt / 3)])
            s.At(x + atX * size, y + b + atY * size, turn).Flat(Linen, "-5,-3! 5,-3! 5,4! -5,4!", 0.2f).Seam(Linen, 1, "-5,-3 0,1! 5,-3");
        s.At(x, y + b, 0, size);
        if (hurt < 2)
            Arm(s, "32,-78 8; 32,-50 7; 10,-42 5", 8, -42, 170).At(x, y + b, 0, size);
        else
            Arm(s, "32,-78 8; 42,-56 7; 44,-40 4.6", 44, -38, 70).At(x, y + b, 0, size);
        // Until the last stage this arm lies across his chest. Then it swings aside, and the
        // glowing crack is drawn before it, since arguments are evaluated before Arm runs.
        if (hurt < 3)
            Arm(s, "-31,-80 10; -32,-52 8; 4,-62 5", 6, -63, -20);
        else
            Arm(s.Glow(Unsaid, "4,-80! 3,-69! 11,-62! 6,-55! 12,-44! 5,-38! 5,-20! -3,-36! 0,-43! -9,-53! -3,-60! -6,-68!"),
                "-31,-80 10; -42,-54 8; -24,-38 5", -22, -37,
                10);
        // The tilt goes 8, 2, -2, -6 over the stages.
        Envelope(s.At(x + 12 * size, y + b - 94 * size, hurt == 0 ? 8 : -4 * hurt + 6, size), hurt);
    }

    /// <summary>Lines that were begun and struck out run through him.</summary>
    private static void Writing(Sketch s, int hurt)
    {
        for (int line = 0; line < 5; line++)
        {
            // The remainder keeps each line's start within ten units, so the writing shifts by 2
            // per Step and wraps. At Step 0 the lines begin at -18, -11, -14, -17 and -10.
            int y = -44 + line * 7, x = -18 + (line * 7 + s.Step * 2) % 10;
            s.Seam(Unsaid, hurt < 2 ? 1 : 2, $"{x},{y} {x + 2},{y - 3} {x + 3},{y} {x + 6},{y - 2} {x + 8},{y} {x + 12},{y - 1}; "
                + $"{x + 16},{y} {x + 18},{y - 3} {x + 20},{y} {x + 26},{y - 1}");
        }
    }

    /// <summary>His mane is every pen that was put down again.</summary>
    private static void Quill(Sketch s, int length) => s
        .Part(Abyss, $"-2,-14! -6,{-length + 14} -3,{-length + 5} 2,{-length}! 3,{-length + 8} 6,{-length + 13}! 3,{-length + 16}! 5,-20 2,-14!", lift: 0.1f)
        .Seam(Unsaid, 2, $"0,-14 -1,{-length + 14} 1,{-length + 4}");

    /// <summary>His fingers end in nibs, and drip.</summary>
    private static Sketch Arm(Sketch s, string joints, int x, int y, int turn)
    {
        // Then moves the origin to the wrist, so the fingers below are written once for every arm
        // and turn with the hand.
        s.Curl(Abyss, joints, 0.25f).Then(x, y, turn);
        // Lag is added to fingertip and nib alike, so they trail the hand without coming apart.
        foreach (var (knuckle, tipX, tipY) in new[] { ("5,-7", 9, -10), ("11,-4", 16, -4), ("12,1", 17, 3), ("9,5", 12, 9) })
            s.Curl(Abyss, $"1,0 3; {knuckle} 2; {tipX},{tipY + s.Lag} 1.6", 0.45f)
                .Locks(Gold, $"{tipX},{tipY + s.Lag} {tipX + 3},{tipY + 1 + s.Lag} {tipX + 7},{tipY + 3 + s.Lag} 1.9", Kit.Edge.Hard);
        return s;
    }

    /// <summary>The ink has stopped running.</summary>
    private static void AtPeace(Sketch s) => s
        .Patch(Abyss, "-14,-1! -9,-6.4 -4,-1! -9,-3.6", -0.6f).Patch(Abyss, "14,-1! 9,-6.4 4,-1! 9,-3.6", -0.6f)
        .Ball(Pink, -11.6f, 3.4f, 3, 1.8f, 0.3f, Kit.Edge.None).Ball(Pink, 11.6f, 3.4f, 3, 1.8f, 0.3f, Kit.Edge.None);

    public static void Envelope(Sketch s, int hurt)
    {
        // How far the ink runs from the eyes: 9 at stage 0 and 21 at stage 3, plus 2 per Step. A
        // sleeper's closed eyes do not use it.
        int tear = 9 + hurt * 4 + s.Step * 2;
        if (hurt == 3)
            s.Flat(Linen, "-17,-12! 0,-27! 17,-12!", -0.2f).Part(Wine, "-5,-24! 0,-29 5,-24! 1,-22!");
        s.Flat(Linen, "-17,-12! 17,-12! 17,12! 13,14! 10,12! -6,12! -10,15! -13,12! -17,12!", 0.3f).Seam(Linen, 2, "-17,12 -6,4; 17,12 6,4")
            .Seam(Linen, hurt < 3 ? 1 : 2, "-17,-12 0,8! 17,-12");
        if (s.Model.Sleeps)
            AtPeace(s);
        else
            s.Patch(Abyss, $"-14,-2! -4,-8! -3,-3 -6,0 -7,{tear}! -9,0", -0.6f).Patch(Abyss, $"14,-2! 4,-8! 3,-3 7,0 9,{tear - 4}! 10,0", -0.6f)
                .Patch(Unsaid, "-7,-4.4! -5,-4.4! -5,-2.4! -7,-2.4!", 0.8f).Patch(Unsaid, "5.4,-4.4! 7.4,-4.4! 7.4,-2.4! 5.4,-2.4!", 0.8f);
        // At stage 3 a mouth takes the seal's place. Before that the seal carries a short mark,
        // which changes shade at stage 1 and becomes a crack down its whole length at stage 2.
        if (hurt == 3)
            s.Patch(Abyss, $"-6,5! -4,1! -2,4! 0,0! 2,4! 4,1! 6,5! 5,15 0,{21 + s.Lag} -5,15", -0.8f).Thread(Unsaid, 4, "-2,9 0,7 1,10 3,8; -2,13 0,11 2,13");
        else
            s.Part(Wine, "-3,11! -6,22! -3,20! -1,22! 0,12! 3,21! 4,18! 7,19! 3,10!", lift: 0.2f, round: 0.4f)
                .Part(Wine, "0,4 4,5! 5,9 3,13! 0,13 -4,13! -5,9 -4,5!", lift: 0.1f, round: 0.35f).Seam(Red, 4, "-2,7 2,7 2,11 -2,11 -2,7")
                .Seam(Unsaid, hurt == 0 ? 0 : 5, hurt < 2 ? "0,4 0,6" : "0,4 1,7! -1,10! 1,13");
    }
}
