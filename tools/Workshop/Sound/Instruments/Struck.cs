namespace Quillmere.Workshop.Sound;

/// <summary>One way in which a struck thing swings: its pitch over the ground note, strength and seconds.</summary>
readonly record struct Mode(double Ratio, double Gain, double Seconds);

/// <summary>Noise of a stroke: a band, its strength, the seconds in which it comes and goes.</summary>
readonly record struct Hiss(double Hertz, double Q, double Gain, double Rise, double Fall);

/// <summary>A stroke: modes that ring, noise that does not, and the small fall in pitch of a skin that was hit hard.</summary>
sealed record Blow(double Hertz, Mode[] Modes, Hiss[] Noises, double Drop = 0)
{
    public float[] Sound(double hertz, double force, Random chance, double ringing = 1)
    {
        double seconds = Modes.Select(mode => mode.Seconds * ringing).Concat(Noises.Select(hiss => hiss.Rise + hiss.Fall * 1.2)).Max();
        float[] sound = new float[(int)(seconds * Tape.RATE)];
        foreach (Mode mode in Modes)
            AddMode(sound, mode with { Seconds = mode.Seconds * ringing }, hertz, force, chance);
        foreach (Hiss hiss in Noises)
            AddHiss(sound, hiss, force, chance);
        for (int i = 0; i < Math.Min(500, sound.Length); i++)
            sound[^(i + 1)] *= i / 500f;
        return sound;
    }

    void AddMode(float[] sound, Mode mode, double hertz, double force, Random chance)
    {
        double pitch = hertz * mode.Ratio;
        if (pitch > 15000)
            return;
        // A harder stroke wakes the high modes.
        double gain = mode.Gain * Sounding.GainOf(force) * Math.Pow(force / 0.66, 0.5 * Math.Log2(Math.Max(1, mode.Ratio))) * (0.9 + 0.2 * chance.NextDouble());
        double fall = 6.9 / (mode.Seconds * Tape.RATE), phase = 0;
        int count = Math.Min(sound.Length, (int)(mode.Seconds * Tape.RATE));
        for (int i = 0; i < count; i++)
        {
            phase += 2 * Math.PI * pitch * (1 + Drop * force * Math.Exp(-i / (0.03 * Tape.RATE))) / Tape.RATE;
            sound[i] += (float)(gain * Math.Min(1, i / 30.0) * Math.Exp(-fall * i) * Math.Sin(phase));
        }
    }

    static void AddHiss(float[] sound, Hiss hiss, double force, Random chance)
    {
        Filter band = Filter.Band(hiss.Hertz * (0.8 + 0.3 * force), hiss.Q);
        double gain = hiss.Gain * Sounding.GainOf(force);
        for (int i = 0; i < sound.Length; i++)
        {
            double time = (double)i / Tape.RATE;
            double strength = time < hiss.Rise ? time / hiss.Rise : Math.Exp(-6.9 * (time - hiss.Rise) / hiss.Fall);
            sound[i] += (float)(gain * strength * strength * band.Next(chance.NextDouble() * 2 - 1));
        }
    }
}

/// <summary>Bars, bells and kettledrums: struck things with a pitch.</summary>
sealed record Struck : Instrument
{
    public required Blow Blow { get; init; }

    /// <summary>How much shorter it rings an octave higher.</summary>
    public double Shorter { get; init; } = 0.7;

    /// <summary>Seconds in which felt silences a note that is let go; 0 if nothing does.</summary>
    public double Damper { get; init; }

    protected override void Play(IReadOnlyList<Sounding> notes, Tape tape)
    {
        foreach (Sounding note in notes)
        {
            float[] sound = Blow.Sound(note.Hertz, note.Force, new(note.Seed), Math.Pow(Shorter, Math.Log2(note.Hertz / Blow.Hertz)));
            if (Damper > 0)
                sound = Damped(sound, (int)(note.Length * Tape.RATE));
            tape.Add(note.Start, sound, 0, 0.3);
        }
    }

    float[] Damped(float[] sound, int held)
    {
        int count = Math.Min(sound.Length, held + (int)(Damper * 7 * Tape.RATE));
        for (int i = held; i < count; i++)
            sound[i] *= (float)Math.Exp((held - i) / (Damper * Tape.RATE));
        return sound[..count];
    }
}

/// <summary>Things with a few strokes, each by its name.</summary>
sealed record Drum : Instrument
{
    public required IReadOnlyDictionary<string, Blow> Strokes { get; init; }

    protected override void Play(IReadOnlyList<Sounding> notes, Tape tape)
    {
        foreach (Sounding note in notes)
        {
            Blow blow = Strokes[note.Stroke];
            Random chance = new(note.Seed);
            tape.Add(note.Start, blow.Sound(blow.Hertz * (0.985 + 0.03 * chance.NextDouble()), note.Force, chance), 0, 0.3);
        }
    }
}
