namespace Quillmere.Workshop.Sound;

/// <summary>How a wooden box answers: a few named resonances, then a crowd of small ones, each a dying sine.</summary>
static class Body
{
    public readonly record struct Resonance(double Hertz, double Seconds, double Gain);

    public static float[] Of(int seed, double direct, Resonance[] named, double woodFrom, double woodTo, int woodCount, double woodGain)
    {
        Random chance = new(seed);
        double[] answer = new double[Tape.RATE / 5];
        answer[0] = direct;
        foreach (Resonance resonance in named)
            Ring(answer, resonance, 0);
        for (int i = 0; i < woodCount; i++)
        {
            double height = (i + chance.NextDouble()) / woodCount;
            double hertz = woodFrom * Math.Pow(woodTo / woodFrom, height);
            Resonance small = new(hertz, 0.09 * Math.Pow(hertz / 200, -0.8), woodGain * (0.4 + chance.NextDouble()) * (1 - 0.6 * height));
            Ring(answer, small, chance.NextDouble() * 2 - 1);
        }
        return [.. answer.Select((value, i) => (float)(value * Math.Min(1, (answer.Length - i) / 500.0)))];
    }

    static void Ring(double[] answer, Resonance resonance, double phase)
    {
        double turn = 2 * Math.PI * resonance.Hertz / Tape.RATE, fall = 6.9 / (resonance.Seconds * Tape.RATE);
        // Cosines, as at the place where the string stands: between two resonances there is then a dip, but never a hole.
        // What rings longer also gathers more, so the gain follows the fall.
        double gain = resonance.Gain * 2 * fall;
        for (int i = 0; i < answer.Length; i++)
            answer[i] += gain * Math.Exp(-fall * i) * Math.Cos(turn * i + phase);
    }
}
