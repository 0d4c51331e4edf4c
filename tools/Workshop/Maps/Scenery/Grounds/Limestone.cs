/*
 * Paints a quarried floor at two levels and then strews chips over it. Paint fills the area
 * through Cut, which asks IsHigh about the pixel and its neighbours to choose top, face, shade or
 * low floor. The marks come second, because they are laid on the floor inks that Cut has put down.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>White rock, cut into blocks and carried off: the floor is left at two heights, a hand apart, and full of chips.</summary>
internal sealed class Limestone : Ground
{
    private const int HIGH = 29, CELL = 24, STEP = 3;
    private const string KEY = "a=bone6 b=bone4 c=stone4 e=leaf3 f=moss4 w=bone5";

    private static readonly Canvas[] _marks =
    [
        Stamp.Draw(KEY, ".ww.\nwwwb\n.bb."),
        Stamp.Draw(KEY, ".ww...\nwwb.w.\n.b..bb"),
        Stamp.Draw(KEY, "....wb\nwwb.bb\n.bb..."),
        Stamp.Draw(KEY, "bbb.......\n...bbb.bbb"),
        Stamp.Draw(KEY, "f..f.\nef.fe\n.eee."),
    ];

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        land.Map((x, y, old) => inside[x, y] switch { <= 0 => old, < 1.5f => "bone4", _ => Cut(x, y, seed) });
        var dice = new Dice(seed);
        // One pass for each floor ink from Cut, low and then high. Both share the dice, so an
        // extra roll shifts the marks after it.
        foreach (Ink on in (ReadOnlySpan<Ink>)["bone5", "bone6"])
            for (var y = 0; y < land.Height; y += CELL)
                for (var x = 0; x < land.Width; x += CELL)
                    if (dice.Chance(Noise.At(x / 70.0, y / 60.0, seed + 6) * 0.8 - 0.1))
                        Mark(land, dice.Pick<Canvas>(_marks), x + dice.Roll(0, CELL - 8), y + dice.Roll(0, CELL - 4), on, dice.Chance(0.5));
    }

    private static Ink Cut(int x, int y, int seed)
    {
        if (IsHigh(x, y, seed))
            return "bone6";
        // Next to a higher block: its face, and the shade it throws to the right.
        for (var up = 1; up <= STEP; up++)
            if (IsHigh(x, y - up, seed))
                return up == STEP ? "bone4" : "stone5";
        // One look two pixels to the left is enough for the shade, as blocks are at least 26 wide.
        return IsHigh(x - 2, y, seed) ? "bone4" : "bone5";
    }

    private static bool IsHigh(int x, int y, int seed)
    {
        var row = (int)Math.Floor((y + 6 * Noise.Hash(x / 400, 1, seed)) / (double)HIGH);
        int wide = 26 + (int)(Noise.Hash(row, 4, seed) * 30), column = (int)Math.Floor((x + Noise.Hash(row, 5, seed) * 60) / wide);
        // Sampled by block and not by pixel, so a whole block is high or low. Smooth noise makes
        // neighbours tend to agree, and the hash breaks that up.
        return Noise.At(column * wide / 60.0 + Noise.Hash(column, row, seed) * 0.35, row * HIGH / 50.0, seed + 3) > 0.53;
    }
}
