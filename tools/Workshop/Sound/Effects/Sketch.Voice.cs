namespace Quillmere.Workshop.Sound;

/// <summary>Whatever has a throat, a beak or a ghost.</summary>
sealed partial class Sketch
{
    const int BLOCK = 64;

    /// <summary>Resonances of a mouth: three frequencies and how strongly they answer.</summary>
    static readonly Dictionary<char, double[]> MOUTHS = new()
    {
        ['a'] = [800, 1200, 2800, 1, 0.7, 0.2],
        ['e'] = [450, 1900, 2650, 1, 0.5, 0.25],
        ['i'] = [290, 2250, 3000, 1, 0.35, 0.2],
        ['o'] = [480, 850, 2700, 1, 0.6, 0.08],
        ['u'] = [320, 720, 2500, 1, 0.35, 0.04],
        ['m'] = [240, 1000, 2300, 0.4, 0.06, 0.02],
    };

    /// <summary>A tone that glides along a few frequencies: birds, magic, everything that sings without a mouth.</summary>
    public Sketch Glide(double at, double seconds, double[] hertz, double gain, double peak = 0.2,
        double vibrato = 0, double speed = 6, double second = 0, double place = 0)
    {
        float[] sound = new float[(int)(seconds * Tape.RATE)];
        double phase = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double way = (double)i / sound.Length, wave = vibrato * Math.Sin(2 * Math.PI * speed * i / Tape.RATE);
            phase += 2 * Math.PI * Along(hertz, way) * Math.Pow(2, wave / 1200) / Tape.RATE;
            double hill = Hill(way, peak);
            sound[i] = (float)(gain * 0.3 * hill * Math.Sqrt(hill) * (Math.Sin(phase) + second * Math.Sin(2 * phase + 1)));
        }
        Tape.Add(at, sound, place);
        return this;
    }

    /// <summary>
    /// A voice that goes through vowels such as "aom". Size 1 is a person, more is smaller; a rough voice growls,
    /// a breathy one yawns.
    /// </summary>
    public Sketch Voice(double at, double seconds, string mouth, double[] hertz, double gain,
        double size = 1, double rough = 0, double breath = 0.1, double peak = 0.25, double place = 0)
    {
        float[] sound = new float[(int)(seconds * Tape.RATE)];
        double[] low = new double[3], band = new double[3], turn = new double[3], strength = new double[3];
        double phase = 0, period = 1, soft = 0, strain = 1;
        for (int i = 0; i < sound.Length; i++)
        {
            double way = (double)i / sound.Length;
            if (i % BLOCK == 0)
                Shape(mouth, way, size, turn, strength);
            phase += Along(hertz, way) * period / Tape.RATE;
            if (phase >= 1)
            {
                phase -= 1;
                period = 1 + (0.02 + 0.25 * rough) * (_chance.NextDouble() - 0.5);
                strain = 1 - rough * _chance.NextDouble();
            }
            // The cords open slowly and close at once; what is left of the saw's edge goes in the softening.
            double cords = strain * (phase < 0.6 ? phase / 0.6 - 0.5 : 0.5 - (phase - 0.6) / 0.4 * 1.0);
            soft += (cords - soft) * 0.25;
            double source = soft * (1 - breath) + breath * (_chance.NextDouble() - 0.5) * (0.6 + 0.4 * soft), sum = 0;
            for (int k = 0; k < 3; k++)
            {
                double width = 0.3 - 0.06 * k;
                low[k] += turn[k] * band[k];
                band[k] += turn[k] * (source - low[k] - width * band[k]);
                sum += strength[k] * band[k] * width;
            }
            sound[i] = (float)(gain * Math.Sqrt(Math.Max(0, Hill(way, peak))) * sum * 2);
        }
        Filter rumble = Filter.LowCut(90);
        Tape.Add(at, [.. sound.Select(value => (float)rumble.Next(value))], place);
        return this;
    }

    static void Shape(string mouth, double way, double size, double[] turn, double[] strength)
    {
        double at = way * (mouth.Length - 1);
        int from = Math.Min((int)at, Math.Max(0, mouth.Length - 2));
        double[] one = MOUTHS[mouth[from]], next = MOUTHS[mouth[Math.Min(from + 1, mouth.Length - 1)]];
        for (int k = 0; k < 3; k++)
        {
            double hertz = size * (one[k] + (next[k] - one[k]) * (at - from));
            turn[k] = 2 * Math.Sin(Math.PI * Math.Min(hertz, 7000) / Tape.RATE);
            strength[k] = one[k + 3] + (next[k + 3] - one[k + 3]) * (at - from);
        }
    }
}
