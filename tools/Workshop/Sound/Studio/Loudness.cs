/*
 * Measures energy in steps of a tenth of a second after two weighting filters, and joins
 * neighbouring steps into overlapping blocks. Of averages the blocks that pass a gate; Peak takes
 * the loudest.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>Loudness as the ear judges it (ITU-R BS.1770): weighted, gated, in LUFS.</summary>
static class Loudness
{
    const int STEP = Tape.RATE / 10;

    public static double Of(Tape tape)
    {
        double[] blocks = Blocks(tape, 4);
        // The first mean leaves out near silence, and the gate then lies 10 below it: a mean of
        // -20 gives a gate of -30.
        double gate = Math.Max(-70, Mean(blocks, -70) - 10);
        return Mean(blocks, gate);
    }

    /// <summary>The loudest stretch of so many tenths of a second.</summary>
    public static double Peak(Tape tape, int tenths) => Blocks(tape, tenths).DefaultIfEmpty(-100).Max();

    public static double[] Blocks(Tape tape, int tenths)
    {
        double[] energy = new double[(tape.Length + STEP - 1) / STEP];
        foreach (float[] channel in new[] { tape.Left, tape.Right })
        {
            Filter head = Filter.HighShelf(1681.97, 4.0, 0.7072), low = Filter.LowCut(38.135, 0.5003);
            for (int i = 0; i < channel.Length; i++)
            {
                double value = low.Next(head.Next(channel[i]));
                energy[i / STEP] += value * value / STEP;
            }
        }
        return [.. Enumerable.Range(0, Math.Max(1, energy.Length - tenths + 1))
            .Select(i => Decibels(energy.Skip(i).Take(tenths).Sum() / tenths) - 0.691)];
    }

    static double Mean(double[] blocks, double gate)
    {
        // Loudness has to be averaged as energy, so this undoes the decibels and the offset of
        // Blocks.
        double[] heard = [.. blocks.Where(block => block > gate).Select(block => Math.Pow(10, (block + 0.691) / 10))];
        return heard.Length == 0 ? -100 : Decibels(heard.Average()) - 0.691;
    }

    /// <summary>
    /// The tiny addend makes silence -120 dB instead of minus infinity.
    /// </summary>
    public static double Decibels(double energy) => 10 * Math.Log10(energy + 1e-12);
}
