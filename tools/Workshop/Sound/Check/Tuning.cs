/*
 * Prints one row per instrument that is not a Drum, with the pitch error in cents and a peak
 * loudness for test notes on rising keys. Print records each note by itself, and Cents compares
 * the recording with the frequency that Sounding.HertzOf gives for its key.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>Is every instrument in tune and equally loud from low to high?</summary>
static class Tuning
{
    public static void Print(string only = "")
    {
        foreach ((string name, Instrument instrument) in Orchestra.Players.Where(player => player.Value is not Drum && player.Key.Contains(only)))
        {
            Console.Write($"{name,-10}");
            // Keys rise in fours, so Highest is printed just when its distance from Lowest is a
            // multiple of four: 40 to 50 gives 40, 44 and 48.
            for (int key = instrument.Lowest; key <= instrument.Highest; key += 4)
            {
                Tape tape = instrument.Record([new(0.1, 0.9, key, 0.66, Seed: key)], (int)(Tape.RATE * 1.6), false);
                Console.Write($" {key}:{Cents(tape, key),3:0}c{Loudness.Peak(tape, 4),4:0}");
            }
            Console.WriteLine();
        }
    }

    /// <summary>Distance of the sounding pitch from the written one, by the phase that the ground note gains.</summary>
    static double Cents(Tape tape, int key)
    {
        double hertz = Sounding.HertzOf(key);
        (double Sine, double Cosine) Listen(double second)
        {
            (double sine, double cosine) = (0, 0);
            int count = (int)(0.25 * Tape.RATE), from = (int)(second * Tape.RATE);
            for (int i = 0; i < count; i++)
            {
                // The angle counts from the start of the tape and not of the window, so a note in
                // tune shows the same phase at each listening and a drift means mistuning. The
                // window fades to zero at both ends, which keeps neighbouring overtones out of the
                // sum.
                double window = 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / count), angle = 2 * Math.PI * hertz * (from + i) / Tape.RATE;
                double value = (tape.Left[from + i] + tape.Right[from + i]) * window;
                sine += value * Math.Sin(angle);
                cosine += value * Math.Cos(angle);
            }
            return (sine, cosine);
        }
        double turn = 0;
        (double Sine, double Cosine) last = Listen(0.25);
        // The last window starts at 0.57 s and lasts 0.25 s, so the tape must hold at least 0.82
        // s. Hops stay short because Atan2 sees no more than half a turn: an error beyond 25 Hz
        // would wrap round within 0.02 s.
        for (int i = 1; i <= 16; i++)
        {
            (double sine, double cosine) = Listen(0.25 + i * 0.02);
            turn += Math.Atan2(cosine * last.Sine - sine * last.Cosine, sine * last.Sine + cosine * last.Cosine);
            last = (sine, cosine);
        }
        // The two minus signs cancel, so a positive turn means sharp. 0.32 is the 16 hops of 0.02
        // s. A tone of 441 Hz against 440 gains 0.32 of a turn, which makes the ratio 1.00227 and
        // the answer about 3.9 cents.
        return 1200 * Math.Log2(1 + -turn / (2 * Math.PI * hertz * 0.32) * -1);
    }
}
