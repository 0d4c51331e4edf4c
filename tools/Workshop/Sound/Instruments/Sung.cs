using System.Numerics;

namespace Quillmere.Workshop.Sound;

/// <summary>Strengths of the partials for a low and a high note; above the last one they fall with the slope.</summary>
sealed record Spectrum(double[] Low, double[] High, double Slope, double Ceiling, double Bite = 0.3)
{
    public double Strength(int partial, double height, double hertz, double force)
    {
        double strength = At(Low, partial) * (1 - height) + At(High, partial) * height;
        double bright = Math.Pow(force / 0.66, Bite * Math.Min(partial - 1, 8));
        double roof = hertz / Ceiling;
        return strength * bright / Math.Sqrt(1 + roof * roof * roof * roof);
    }

    double At(double[] table, int partial) =>
        partial <= table.Length ? table[partial - 1] : table[^1] * Math.Pow((double)table.Length / partial, Slope);
}

/// <summary>
/// What sounds as long as breath, bow or bellows last. A phrase is one long tone whose pitch and strength move:
/// tied notes glide, tongued ones breathe in between, vibrato waits until a note has settled.
/// </summary>
sealed record Sung : Instrument
{
    const int BLOCK = 64;
    const double BLOCK_SECONDS = (double)BLOCK / Tape.RATE, PAUSE = 0.12;

    static readonly double[] RAMP = [.. Enumerable.Range(1, BLOCK).Select(i => (double)i)];

    public required Spectrum Spectrum { get; init; }
    public double Attack { get; init; } = 0.05;
    public double Release { get; init; } = 0.09;
    public double Slur { get; init; } = 0.03;

    /// <summary>Vibrato in cents, its speed, and the seconds before it comes.</summary>
    public double Vibrato { get; init; } = 14;
    public double VibratoHertz { get; init; } = 5.1;
    public double VibratoAfter { get; init; } = 0.25;

    /// <summary>How much the strength goes along with the vibrato. Flutes do little else.</summary>
    public double Throb { get; init; } = 0.03;

    /// <summary>Unrest of the pitch, in cents: a bow never draws two equal waves.</summary>
    public double Rough { get; init; } = 15;

    /// <summary>Breath beside the tone, and at the start of a tongued note.</summary>
    public double Breath { get; init; }
    public double Chiff { get; init; }
    public double Scoop { get; init; }

    /// <summary>Players (or reeds) for each note, their distance in cents, in seconds and across the stage.</summary>
    public int Players { get; init; } = 1;
    public double Cents { get; init; }
    public double Loose { get; init; }
    public double Width { get; init; }

    /// <summary>Goes from note to note without a new start, as a pad does.</summary>
    public bool Legato { get; init; }

    public override bool Sustains => true;

    protected override void Play(IReadOnlyList<Sounding> notes, Tape tape)
    {
        var parts = notes.GroupBy(note => note.Voice).SelectMany(voice => Phrases([.. voice]))
            .SelectMany(phrase => Enumerable.Range(0, Players).Select(player => (phrase, player)));
        foreach ((double start, float[] sound, double place) in parts.AsParallel().AsOrdered().Select(part => Sing(part.phrase, part.player)))
            tape.Add(start, sound, place, 0.25 / Math.Sqrt(Players));
    }

    static IEnumerable<List<Sounding>> Phrases(Sounding[] notes)
    {
        List<Sounding> phrase = [];
        foreach (Sounding note in notes)
        {
            if (phrase.Count > 0 && note.Start - phrase[^1].End > PAUSE)
            {
                yield return phrase;
                phrase = [];
            }
            phrase.Add(note);
        }
        if (phrase.Count > 0)
            yield return phrase;
    }

    (double Start, float[] Sound, double Place) Sing(List<Sounding> phrase, int player)
    {
        Random chance = new(phrase[0].Seed * 31 + player);
        double seat = Players == 1 ? 0 : 2.0 * player / (Players - 1) - 1;
        double late = Loose * chance.NextDouble(), cents = Cents * (seat + (Loose > 0 ? (chance.NextDouble() - 0.5) : 0));
        Course course = Plan(phrase, cents / 100, chance);
        float[] sound = Sound(course, phrase.Average(note => note.Key), chance);
        // The ear hears a note begin when it is half there, so a slow instrument has to begin early.
        return (phrase[0].Start + late - Attack * 0.35, sound, seat * Width);
    }

    /// <summary>Pitch, strength and breath of a phrase, block by block.</summary>
    sealed record Course(double[] Key, double[] Force, double[] Breath);

    Course Plan(List<Sounding> phrase, double detune, Random chance)
    {
        double start = phrase[0].Start;
        int count = (int)((phrase[^1].End - start + Release * 2.5 + 0.05) / BLOCK_SECONDS) + 2;
        Course course = new(new double[count], new double[count], new double[count]);
        double pulse = chance.NextDouble(), drift = 0, flutter = 0, depth = 0, force = 0, settled = 0, key = phrase[0].Key;
        int at = 0;
        bool tied = false;
        for (int block = 0; block < count; block++)
        {
            double time = start + block * BLOCK_SECONDS;
            while (at + 1 < phrase.Count && time >= phrase[at + 1].Start)
            {
                tied = IsTied(phrase[at + 1]);
                at++;
            }
            Sounding note = phrase[at];
            Sounding? next = at + 1 < phrase.Count ? phrase[at + 1] : null;
            double since = time - note.Start, left = note.End - time;

            double target = left > 0 ? note.Force * (Legato ? 1 : Shape(since / note.Length, note.Length)) : 0;
            double rise = Math.Min(Attack, note.Length * 0.22) / 3, fall = Release / 3;
            if (next != null && !IsTied(next) && next.Start - time < Math.Min(0.03, note.Length * 0.2))
                (target, fall) = (target * 0.25, 0.012);
            flutter += (chance.NextDouble() - 0.5) * 0.12 - flutter * 0.15;
            force += (target - force) * Step(target > force ? rise : fall);
            settled += (force - settled) * Step(force > settled ? rise : fall);

            double goal = note.Key;
            if (next != null && next.Touch.HasFlag(Touch.Slide))
                goal += (next.Key - note.Key) * Smooth(1 - left / Math.Min(0.5, note.Length * 0.7));
            key += (goal - key) * Step(tied || next?.Touch.HasFlag(Touch.Slide) == true ? Math.Min(Slur, note.Length * 0.05) / 2 : 0.003);
            double scoop = tied ? 0 : -Scoop * Math.Exp(-since / 0.035);

            depth += (Math.Clamp((since - VibratoAfter) / 0.5, tied ? 0.35 : 0, 1) - depth) * Step(0.12);
            pulse += BLOCK_SECONDS * VibratoHertz * (1 + 0.25 * drift);
            drift += (chance.NextDouble() - 0.5) * 0.12 - drift * 0.01;
            double wave = Math.Sin(2 * Math.PI * pulse) * depth;
            course.Key[block] = key + detune + (wave * Vibrato + scoop + drift * 7 + flutter * Rough) / 100;
            course.Force[block] = settled * (1 + Throb * wave + 0.05 * drift + 0.12 * flutter);
            course.Breath[block] = Breath * Math.Sqrt(settled) + (tied ? 0 : Chiff * note.Force * Math.Exp(-since / 0.03));
        }
        return course;
    }

    static double Step(double seconds) => 1 - Math.Exp(-BLOCK_SECONDS / seconds);

    static double Smooth(double x) => x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x);

    /// <summary>Short notes begin with weight and let go; long ones swell and then rest.</summary>
    static double Shape(double x, double seconds)
    {
        double brief = Math.Clamp((1.3 - seconds) / 0.9, 0, 1);
        return brief * (1.05 - 0.22 * x) + (1 - brief) * (0.92 + 0.13 * Math.Sin(Math.PI * Math.Min(1, x * 1.15)) - 0.1 * x * x);
    }

    static bool IsTied(Sounding next) => (next.Touch & (Touch.Tied | Touch.Slide)) != 0;

    float[] Sound(Course course, double middle, Random chance)
    {
        int partials = Math.Clamp((int)(Math.Min(11000, Spectrum.Ceiling * 2.2) / Sounding.HertzOf(middle)), 2, 44);
        double height = Math.Clamp((middle - Lowest) / (Highest - Lowest), 0, 1);
        double[] strength = new double[partials + 1], step = new double[partials + 1], wander = new double[partials + 1];
        float[] sound = new float[course.Key.Length * BLOCK];
        double[] sines = new double[BLOCK], twices = new double[BLOCK], tone = new double[BLOCK];
        double phase = chance.NextDouble(), air = 0, level = 0;
        for (int block = 0; block < course.Key.Length; block++)
        {
            double force = course.Force[block], hertz = Sounding.HertzOf(course.Key[block]);
            double power = 0;
            for (int k = 1; k <= partials; k++)
            {
                wander[k] += (chance.NextDouble() - 0.5) * 0.09 - wander[k] * 0.03;
                step[k] = Spectrum.Strength(k, height, hertz * k, Math.Max(force, 0.05)) * (1 + wander[k] * 0.5);
                power += step[k] * step[k];
            }
            double gain = Sounding.GainOf(force) / Math.Sqrt(power + 1e-9);
            for (int k = 1; k <= partials; k++)
                step[k] = (step[k] * gain - strength[k]) / BLOCK;
            double airStep = (course.Breath[block] * Sounding.GainOf(Math.Max(force, 0.3)) - level) / BLOCK, turn = hertz / Tape.RATE;
            phase = Turn(phase, turn, sines, twices);
            AddPartials(sines, twices, strength, step, tone);
            for (int i = 0; i < BLOCK; i++)
            {
                level += airStep;
                double noise = chance.NextDouble() - 0.5, sine = sines[i];
                air += (noise - air) * 0.06;
                sound[block * BLOCK + i] = (float)(tone[i] + level * (noise * 0.2 + air * sine * (1.5 + twices[i] * 2)));
            }
        }
        return sound;
    }

    /// <summary>The ground wave of a block, and twice its cosine, from which every partial follows.</summary>
    static double Turn(double phase, double turn, double[] sines, double[] twices)
    {
        (double sine, double cosine) = Math.SinCos(2 * Math.PI * (phase + turn));
        (double turnSine, double turnCosine) = Math.SinCos(2 * Math.PI * turn);
        for (int i = 0; i < BLOCK; i++)
        {
            (sines[i], twices[i]) = (sine, 2 * cosine);
            (sine, cosine) = (sine * turnCosine + cosine * turnSine, cosine * turnCosine - sine * turnSine);
        }
        phase += turn * BLOCK;
        return phase - Math.Floor(phase);
    }

    /// <summary>Most of the studio's time goes by here, so several samples are done at once.</summary>
    static void AddPartials(double[] sines, double[] twices, double[] strength, double[] step, double[] tone)
    {
        for (int i = 0; i < BLOCK; i += Vector<double>.Count)
        {
            Vector<double> before = Vector<double>.Zero, now = new(sines, i), twice = new(twices, i), sum = Vector<double>.Zero, way = new(RAMP, i);
            for (int k = 1; k < strength.Length; k++)
            {
                sum += (new Vector<double>(strength[k]) + way * step[k]) * now;
                (before, now) = (now, twice * now - before);
            }
            sum.CopyTo(tone, i);
        }
        for (int k = 1; k < strength.Length; k++)
            strength[k] += step[k] * BLOCK;
    }
}
