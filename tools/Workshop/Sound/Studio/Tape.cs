namespace Quillmere.Workshop.Sound;

/// <summary>
/// Stereo sound of a fixed length. On a looping tape whatever rings past the end is heard again at the beginning, and
/// filters start in the state that they will have at the end: the seam is a place like any other.
/// </summary>
sealed class Tape(int length, bool loops)
{
    public const int RATE = 44100;
    const double WARM_UP_SECONDS = 5;

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];
    public int Length => length;
    public bool Loops => loops;

    public static Tape OfSeconds(double seconds, bool loops = false) => new((int)Math.Round(seconds * RATE), loops);

    /// <summary>Adds a sound at a place between -1 (left) and 1 (right), equally loud everywhere.</summary>
    public void Add(double seconds, float[] sound, double place = 0, double gain = 1)
    {
        double angle = (place + 1) * Math.PI / 4;
        float left = (float)(gain * Math.Cos(angle) * Math.Sqrt(2)), right = (float)(gain * Math.Sin(angle) * Math.Sqrt(2));
        int at = (int)Math.Round(seconds * RATE);
        for (int i = 0; i < sound.Length; i++)
        {
            int to = at + i;
            if (loops)
                to = (to % length + length) % length;
            else if (to < 0 || to >= length)
                continue;
            Left[to] += left * sound[i];
            Right[to] += right * sound[i];
        }
    }

    /// <summary>Sends the tape through something that remembers: a filter, a room, a limiter.</summary>
    public Tape Through(Func<float, float, (float Left, float Right)> device)
    {
        Tape result = new(length, loops);
        for (int i = loops ? -Math.Min(length, (int)(WARM_UP_SECONDS * RATE)) : 0; i < length; i++)
        {
            int from = i < 0 ? i + length : i;
            (float left, float right) = device(Left[from], Right[from]);
            if (i >= 0)
                (result.Left[i], result.Right[i]) = (left, right);
        }
        return result;
    }

    public void Mix(Tape other, double gain = 1)
    {
        for (int i = 0; i < length; i++)
        {
            Left[i] += (float)(other.Left[i] * gain);
            Right[i] += (float)(other.Right[i] * gain);
        }
    }

    /// <summary>A looping tape, cut a moment before its first beat, where little sounds: packing blurs the very ends of a file.</summary>
    public Tape CutEarlier(double seconds)
    {
        Tape result = new(length, loops);
        int shift = (int)(seconds * RATE);
        for (int i = 0; i < length; i++)
            (result.Left[(i + shift) % length], result.Right[(i + shift) % length]) = (Left[i], Right[i]);
        return result;
    }

    /// <summary>The same sound slower or faster, so that a player who changes its tempo by this factor hears it as it was made.</summary>
    public Tape ForTempo(double tempo)
    {
        Filter left = Filter.HighCut(RATE * 0.45 * Math.Min(1, tempo)), right = Filter.HighCut(RATE * 0.45 * Math.Min(1, tempo));
        Tape soft = tempo < 1 ? Through((a, b) => ((float)left.Next(a), (float)right.Next(b))) : this, result = new((int)(length * tempo), loops);
        for (int i = 0; i < result.Length; i++)
        {
            double from = i / tempo;
            int at = Math.Min((int)from, length - 2);
            float way = (float)(from - at);
            result.Left[i] = soft.Left[at] + (soft.Left[at + 1] - soft.Left[at]) * way;
            result.Right[i] = soft.Right[at] + (soft.Right[at + 1] - soft.Right[at]) * way;
        }
        return result;
    }

    /// <summary>Fades the last moments, for pieces and effects that end.</summary>
    public void FadeOut(double seconds)
    {
        int count = Math.Min(length, (int)(seconds * RATE));
        for (int i = 0; i < count; i++)
        {
            float gain = (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / count));
            Left[length - 1 - i] *= gain;
            Right[length - 1 - i] *= gain;
        }
    }
}
