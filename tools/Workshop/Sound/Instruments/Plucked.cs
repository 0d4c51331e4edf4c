/*
 * Makes each note by itself and lays it on the tape at its start. Pluck has Finger shape one
 * pulse, sends it through two slightly detuned calls of AddString that add into the same buffer,
 * then sets the loudness and fades the end. The note's seed feeds the random draws, so a note
 * repeats exactly.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>
/// A plucked string: a pulse runs round a delay of one period and loses its high notes first (Karplus and Strong).
/// Two strings a hair apart stand for the two directions in which one string swings.
/// </summary>
sealed record Plucked : Instrument
{
    /// <summary>Seconds until the ground note of a3 is gone, and partials around 4 kHz.</summary>
    public double Ring { get; init; } = 4;
    public double HighRing { get; init; } = 0.5;

    /// <summary>How sharp the finger is at a3, in hertz, and where it plucks, as a part of the string.</summary>
    public double Edge { get; init; } = 1800;
    public double Point { get; init; } = 0.17;

    public double Nail { get; init; } = 0.02;
    public double Muffle { get; init; } = 0.05;

    protected override void Play(IReadOnlyList<Sounding> notes, Tape tape)
    {
        foreach (Sounding note in notes)
            tape.Add(note.Start, Pluck(note));
    }

    float[] Pluck(Sounding note)
    {
        Random chance = new(note.Seed);
        double ring = Ring * Math.Pow(note.Hertz / 220, -0.55);
        // After the hold come six muffle times, which leave about a four-hundredth: with Muffle
        // 0.05, a note of 0.5 s takes 0.8 s. A string that dies sooner ends the sound earlier.
        int held = (int)(note.Length * Tape.RATE), count = (int)(Math.Min(note.Length + Muffle * 6, ring * 1.1) * Tape.RATE);
        double[] finger = Finger(note, chance);
        float[] sound = new float[count];
        AddString(sound, finger, note.Hertz * 1.0002, ring, 0.62);
        AddString(sound, finger, note.Hertz * 0.9998, ring * 0.4, 0.38);

        // Loudness is measured over the first sixth of a second and evened out, so pitch, pluck
        // point and softness do not upset the balance.
        double energy = sound.Take(Tape.RATE / 6).Sum(value => (double)value * value) / (Tape.RATE / 6);
        double gain = 0.12 * note.Gain / Math.Sqrt(energy + 1e-9);
        for (int i = 0; i < count; i++)
        {
            double muffled = i < held ? 1 : Math.Exp((held - i) / (Muffle * Tape.RATE));
            sound[i] *= (float)(gain * muffled * Math.Min(1, (count - i) / 400.0));
        }
        return sound;
    }

    double[] Finger(Sounding note, Random chance)
    {
        double period = Tape.RATE / note.Hertz, point = Point * (0.94 + 0.12 * chance.NextDouble()) * period;
        double soft = Math.Exp(-2 * Math.PI * Edge * Math.Pow(note.Hertz / 220, 0.45) * Math.Pow(note.Force / 0.66, 0.9) / Tape.RATE);
        double[] finger = new double[(int)(period + 400)];
        double first = 0, second = 0, scratch = 0;
        for (int i = 0; i < finger.Length; i++)
        {
            first = (i == 0 ? 1 : 0) * (1 - soft) + first * soft;
            second = first * (1 - soft) + second * soft;
            double noise = i < period ? Nail * (chance.NextDouble() - 0.5) : 0;
            scratch = noise * (1 - soft) + scratch * soft;
            // Must add, not assign: earlier rounds have already left the inverted copy here. That
            // copy comes back from the plucked point and cancels partials; at a quarter of the
            // string, the fourth vanishes.
            finger[i] += second + scratch;
            int later = i + (int)point;
            double part = point - (int)point;
            if (later + 1 < finger.Length)
            {
                finger[later] -= second * (1 - part);
                finger[later + 1] -= second * part;
            }
        }
        return finger;
    }

    void AddString(float[] sound, double[] finger, double hertz, double ring, double gain)
    {
        double period = Tape.RATE / hertz;
        // Above 1000 Hz the mark moves up with the note, and its ring shrinks to match: at 1500 Hz
        // it is 6000 Hz, and 0.5 s becomes 0.33 s.
        double high = Math.Max(4000, hertz * 4);
        Damping damping = new(hertz, Damping.GainFor(period, ring), high, Damping.GainFor(period, Math.Min(HighRing, ring * 0.9) * 4000 / high));
        double delay = period - damping.Delay(hertz);
        double[] line = new double[(int)(delay - 0.5)];
        // A line holds whole samples only, so an allpass supplies the rest, 0.5 to 1.5 samples: a
        // delay of 100.3 gives 99 and 1.3. Without it high notes would be out of tune.
        double rest = delay - line.Length, turn = (1 - rest) / (1 + rest), lastIn = 0, lastOut = 0;
        for (int i = 0, at = 0; i < sound.Length; i++)
        {
            double lost = damping.Next(line[at]);
            double tuned = turn * (lost - lastOut) + lastIn;
            (lastIn, lastOut) = (lost, tuned);
            line[at] = tuned + (i < finger.Length ? finger[i] : 0);
            sound[i] += (float)(gain * line[at]);
            if (++at == line.Length)
                at = 0;
        }
    }
}
