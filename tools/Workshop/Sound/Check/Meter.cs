/*
 * Turns a tape into figures that can be read instead of heard. Print gathers them into one report
 * and picks long or short measuring windows by the tape's length. Sides, TruePeak and Seam can
 * also be called alone, as the review of finished files does. The methods only read the tape and
 * share nothing but the band edges, so their order does not matter.
 */
using System.Numerics;

namespace Quillmere.Workshop.Sound;

/// <summary>Measures finished sound: loudness, peaks, the balance of the bands, clicks and the seam of a loop.</summary>
static class Meter
{
    /// <summary>
    /// Edges in hertz: ten edges make nine bands, and Print names each band by its lower edge.
    /// </summary>
    static readonly int[] BANDS = [30, 60, 120, 250, 500, 1000, 2000, 4000, 8000, 16000];

    public static void Print(string name, Tape tape)
    {
        // Over five seconds, the loudest stretch is sought in windows of 3 s; shorter tapes use
        // 0.1 s and also get the fine course below.
        int tenths = tape.Length > 5 * Tape.RATE ? 30 : 1;
        Console.WriteLine($"{name}: {(double)tape.Length / Tape.RATE:0.0} s, {Loudness.Of(tape):0.0} LUFS, "
            + $"loudest {tenths / 10.0} s {Loudness.Peak(tape, tenths):0.0}, true peak {TruePeak(tape):0.0} dB");
        Console.WriteLine("  bands " + string.Join("  ", BANDS.SkipLast(1).Zip(Balance(tape), (hertz, level) => $"{hertz}:{level:0}")));
        (double lean, double alike) = Sides(tape);
        Console.WriteLine($"  right over left {lean:0.0} dB, alike {alike:0.00}");
        if (tenths == 1)
            Console.WriteLine("  each 0.1 s, dB@Hz " + string.Join(" ", Course(tape)));
        else
            Console.WriteLine("  each 5 s " + string.Join(" ", Loudness.Blocks(tape, 50).Where((_, i) => i % 50 == 0).Select(level => $"{level:0}")));
        Console.WriteLine($"  clicks {string.Join(", ", Clicks(tape).Select(at => $"{at:0.00} s"))}{(tape.Loops ? $"; seam {Seam(tape):0.0}" : "")}");
    }

    /// <summary>Right over left in decibels, and how alike the sides are: 1 is mono, 0 wide, and under 0 a single speaker loses sound.</summary>
    public static (double Lean, double Alike) Sides(Tape tape)
    {
        double left = 0, right = 0, both = 0;
        for (int i = 0; i < tape.Length; i++)
        {
            left += tape.Left[i] * tape.Left[i];
            right += tape.Right[i] * tape.Right[i];
            both += tape.Left[i] * tape.Right[i];
        }
        // The small term keeps silence at 0 instead of dividing zero by zero. Equal sides give 1,
        // and a right side that is the left turned upside down gives -1.
        return (Loudness.Decibels(right) - Loudness.Decibels(left), both / Math.Sqrt(left * right + 1e-12));
    }

    /// <summary>Loudness and brightness (how often the wave crosses zero) from moment to moment: the shape of an effect.</summary>
    static IEnumerable<string> Course(Tape tape)
    {
        const int STEP = Tape.RATE / 10;
        double[] levels = Loudness.Blocks(tape, 1);
        for (int i = 0; i < levels.Length; i++)
        {
            int crossings = 0;
            // Starts one sample into the step, because each sample is compared with the one before
            // it.
            for (int at = i * STEP + 1; at < Math.Min(tape.Length, (i + 1) * STEP); at++)
                crossings += tape.Left[at] >= 0 != tape.Left[at - 1] >= 0 ? 1 : 0;
            // A wave crosses zero twice in each cycle, so crossings in a tenth of a second times 5
            // are hertz: 88 crossings make 440.
            yield return levels[i] < -60 ? "-" : $"{levels[i]:0}@{crossings * 5}";
        }
    }

    /// <summary>
    /// Finds peaks that lie between samples by rebuilding the wave at quarter steps with a windowed
    /// sinc. Silence comes out as -180 dB because of the small term in the logarithm.
    /// </summary>
    public static double TruePeak(Tape tape)
    {
        double peak = 0;
        foreach (float[] channel in new[] { tape.Left, tape.Right })
            for (int i = 8; i < channel.Length - 9; i++)
            {
                // Passes over samples under 60 % of the peak so far, which spares most of the
                // costly sums in the loops below.
                if (Math.Abs(channel[i]) < peak * 0.6)
                    continue;
                for (int part = 0; part < 4; part++)
                {
                    double sum = 0;
                    for (int k = -7; k <= 8; k++)
                    {
                        // Distance from sample i + k to the point i + part / 4; for part 0 the sum
                        // is the sample itself.
                        double x = k - part / 4.0;
                        double sinc = Math.Abs(x) < 1e-9 ? 1 : Math.Sin(Math.PI * x) / (Math.PI * x);
                        sum += channel[i + k] * sinc * (0.5 + 0.5 * Math.Cos(Math.PI * x / 9));
                    }
                    peak = Math.Max(peak, Math.Abs(sum));
                }
            }
        return 20 * Math.Log10(peak + 1e-9);
    }

    /// <summary>
    /// Adds up the power spectra of blocks that follow each other, then gives each band's share of
    /// the total in decibels: a band with half the power reads -3.
    /// </summary>
    static double[] Balance(Tape tape)
    {
        const int SIZE = 8192;
        double[] power = new double[SIZE / 2];
        for (int from = 0; from < tape.Length; from += SIZE)
        {
            // Fades each block in and out so that its cut edges do not smear over the bands, and
            // fills the last block with zeros to the full size.
            Complex[] block = [.. Enumerable.Range(0, Math.Min(SIZE, tape.Length - from)).Select(i =>
                new Complex((tape.Left[from + i] + tape.Right[from + i]) * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / SIZE)), 0)),
                    .. new Complex[Math.Max(0, from + SIZE - tape.Length)]];
            Fourier.Transform(block);
            for (int i = 0; i < power.Length; i++)
                power[i] += block[i].Magnitude * block[i].Magnitude;
        }
        double total = power.Sum();
        // Bin n stands for n * RATE / SIZE hertz, so an edge in hertz is turned round to find its
        // bin.
        return [.. BANDS.Zip(BANDS.Skip(1), (from, to) => Loudness.Decibels(
            power.Skip(from * SIZE / Tape.RATE).Take((to - from) * SIZE / Tape.RATE).Sum() / total))];
    }

    /// <summary>A click is a moment whose bend is far sharper than everything around it.</summary>
    static IEnumerable<double> Clicks(Tape tape)
    {
        const int STEP = 64;
        double[] bends = new double[tape.Length / STEP];
        for (int i = 3; i < bends.Length * STEP; i++)
        {
            // The third difference is zero on any straight line or parabola, so smooth waves
            // nearly vanish, while a sudden step of 0.1 gives 0.2.
            double bend = tape.Left[i] - 3 * tape.Left[i - 1] + 3 * tape.Left[i - 2] - tape.Left[i - 3];
            bends[i / STEP] = Math.Max(bends[i / STEP], Math.Abs(bend));
        }
        for (int i = 12; i < bends.Length - 12; i++)
        {
            // Compares with blocks 3 to 12 away on both sides. The nearest two are left out, so a
            // click that spills over a border does not hide itself.
            double around = bends.Skip(i - 12).Take(10).Concat(bends.Skip(i + 3).Take(10)).Max();
            if (bends[i] > 0.004 && bends[i] > 6 * around)
                yield return (double)i * STEP / Tape.RATE;
        }
    }

    /// <summary>The bend across the seam beside the sharpest one near it; above 1 one may hear it.</summary>
    public static double Seam(Tape tape)
    {
        double Bend(int i)
        {
            // Wraps round the end: for i = 0, one step back is the last sample of the tape.
            float At(int back) => tape.Left[(i - back + tape.Length) % tape.Length];
            return Math.Abs(At(0) - 3 * At(1) + 3 * At(2) - At(3));
        }
        // Only the bends at samples 0, 1 and 2 reach back across the seam; the ones they are
        // measured against lie wholly on one side of it.
        double seam = Enumerable.Range(0, 3).Max(Bend);
        return seam / (Enumerable.Range(3, 1500).Concat(Enumerable.Range(tape.Length - 1500, 1500)).Max(Bend) + 1e-7);
    }
}
