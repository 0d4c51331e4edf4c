/*
 * Brings a finished tape to a wanted loudness without letting a sample pass the ceiling. Finish
 * filters once, then measures and limits in turn; Limit works out a smooth gain curve and applies
 * it to both channels alike, so the stereo image does not shift.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>The last step: removes rumble, sets the loudness, holds back the peaks.</summary>
static class Master
{
    const double CEILING = 0.76, AIR = 4;
    const int REACH = Tape.RATE / 50;

    public static Tape Finish(Tape tape, double lufs)
    {
        Filter left = Filter.LowCut(32), right = Filter.LowCut(32), airLeft = Filter.HighShelf(4000, AIR), airRight = Filter.HighShelf(4000, AIR);
        tape = tape.Through((a, b) => ((float)airLeft.Next(left.Next(a)), (float)airRight.Next(right.Next(b))));
        // Limiting takes away some loudness, so each round measures again and makes up what is
        // still missing.
        for (int round = 0; round < 4; round++)
            tape = Limit(tape, Math.Pow(10, (lufs - Loudness.Of(tape)) / 20));
        return tape;
    }

    /// <summary>The gain sinks and rises slowly around a peak, in time before it comes. Nothing is ever cut off.</summary>
    public static Tape Limit(Tape tape, double gain)
    {
        int length = tape.Length;
        int Place(int i) => tape.Loops ? (i % length + length) % length : Math.Clamp(i, 0, length - 1);
        double[] needed = new double[length];
        for (int i = 0; i < length; i++)
            needed[i] = Math.Min(1, CEILING / (1e-9 + gain * Math.Max(Math.Abs(tape.Left[i]), Math.Abs(tape.Right[i]))));

        // The least gain needed within REACH on either side. The list holds places whose needed
        // gain rises from first to last, so the first is the minimum of the window.
        double[] least = new double[length];
        LinkedList<int> low = [];
        for (int i = -REACH; i < length + REACH; i++)
        {
            while (low.Last != null && needed[Place(low.Last.Value)] >= needed[Place(i)])
                low.RemoveLast();
            low.AddLast(i);
            if (low.First!.Value < i - 2 * REACH)
                low.RemoveFirst();
            if (i >= REACH)
                least[i - REACH] = needed[Place(low.First!.Value)];
        }
        // A running mean over the least gains. Every window in it contains the sample itself, so
        // the mean is never above what that sample needs. The sum starts one term short because
        // the loop adds before it reads.
        double sum = 0;
        for (int i = -REACH; i < REACH; i++)
            sum += least[Place(i)];
        Tape result = new(length, tape.Loops);
        for (int i = 0; i < length; i++)
        {
            sum += least[Place(i + REACH)];
            float total = (float)(gain * sum / (2 * REACH + 1));
            sum -= least[Place(i - REACH)];
            (result.Left[i], result.Right[i]) = (tape.Left[i] * total, tape.Right[i] * total);
        }
        return result;
    }
}
