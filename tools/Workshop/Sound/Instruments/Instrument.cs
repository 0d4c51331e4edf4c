namespace Quillmere.Workshop.Sound;

/// <summary>A note as it will sound: in seconds, with a player's small liberties. Force is 0.66 for mezzo-forte.</summary>
sealed record Sounding(double Start, double Length, double Key, double Force, Touch Touch = Touch.Plain, int Voice = 0, string Stroke = "", int Seed = 0)
{
    public double End => Start + Length;
    public double Hertz => HertzOf(Key);
    public double Gain => GainOf(Force);

    public static double HertzOf(double key) => 440 * Math.Pow(2, (key - 69) / 12);

    /// <summary>From pp to ff are about 17 dB.</summary>
    public static double GainOf(double force) => Math.Pow(force / 0.66, 1.7);
}

abstract record Instrument
{
    /// <summary>How it holds chords.</summary>
    public Hand Hand { get; init; } = new(55, 74, 4);

    /// <summary>Seat from -1 (left) to 1 (right), and from 0 (near) to 1 (at the wall).</summary>
    public double Place { get; init; }
    public double Distance { get; init; } = 0.4;

    /// <summary>Usual loudness in decibels under the leading voice. The score's mix may say something else.</summary>
    public double Level { get; init; }

    /// <summary>Wood around the sound; none if it has its own.</summary>
    public float[]? Body { get; init; }

    /// <summary>Notes of chords ring on until the chord changes.</summary>
    public bool Rings { get; init; }

    /// <summary>Notes last as long as they are held: common notes of two chords are one.</summary>
    public virtual bool Sustains => false;

    /// <summary>Range used to set its loudness, and for checks.</summary>
    public int Lowest { get; init; } = 48;
    public int Highest { get; init; } = 84;

    protected abstract void Play(IReadOnlyList<Sounding> notes, Tape tape);

    public Tape Record(IReadOnlyList<Sounding> notes, int samples, bool loops)
    {
        Tape tape = new(samples, loops);
        Play(notes, tape);
        return Body == null ? tape : Fourier.Convolve(tape, Body);
    }
}
