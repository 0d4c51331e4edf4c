namespace Quillmere.Workshop.Kit;

/// <summary>Handwriting that somebody will read slowly: written large and seen from afar, so that the quill swells and thins and its edges are soft.</summary>
/// <param name="zoom">As for <see cref="Handwriting"/>, which is what it looks like from afar.</param>
/// <param name="tails">What is left of long tails, where the next line is near. A comma needs all of its own.</param>
public sealed class FineHand(double zoom, double nib, double tails = 1)
{
    private const int AWAY = 4, COMMA = AWAY;

    private readonly Handwriting _large = new(zoom * AWAY, nib);

    /// <summary>The row of a written line on which its letters stand.</summary>
    public int Baseline => (_large.Baseline + AWAY - 1) / AWAY;

    public Canvas Write(string words, Ink ink)
    {
        var large = _large.Write(words, ink);
        return new Canvas((large.Width + AWAY - 1) / AWAY, Baseline + Baseline / 3).Map((x, y, _) => Covered(x, y) switch
        {
            > 0.6 => ink,
            > 0.4 => ink.WithAlpha(170),
            > 0.2 => ink.WithAlpha(85),
            _ => Ink.None,
        });

        double Covered(int x, int y)
        {
            int covered = 0;
            for (int j = 0; j < AWAY; j++)
                for (int i = 0; i < AWAY; i++)
                    covered += large[x * AWAY + i, _large.Baseline + Below((y - Baseline) * AWAY + j)].IsNone ? 0 : 1;
            return covered / (double)(AWAY * AWAY);
        }
    }

    private int Below(int baseline) => baseline > COMMA ? COMMA + (int)((baseline - COMMA) / tails) : baseline;
}
