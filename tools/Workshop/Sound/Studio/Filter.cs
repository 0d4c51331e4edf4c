/*
 * Shapes the tone of one channel, sample by sample. The factories turn a frequency, a width and
 * sometimes a gain into coefficients, and Next runs them over the sound. The two delayed values
 * carry over from call to call, so samples must come in order and each channel needs a filter of
 * its own.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>A second-order filter for one channel.</summary>
sealed class Filter
{
    readonly double _b0, _b1, _b2, _a1, _a2;
    double _z1, _z2;

    /// <summary>
    /// Dividing by a0 makes the first feedback coefficient 1, so Next has no division to do.
    /// </summary>
    Filter(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (_b0, _b1, _b2, _a1, _a2) = (b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);

    public double Next(double input)
    {
        double output = _b0 * input + _z1;
        // The order matters: both delayed values need the new output, and _z1 must take the old
        // _z2 before the next row replaces it.
        _z1 = _b1 * input - _a1 * output + _z2;
        _z2 = _b2 * input - _a2 * output;
        return output;
    }

    static (double Cos, double Alpha) Angle(double hertz, double q)
    {
        // Above half the rate the sine would turn negative and the feedback would grow without
        // end, so the frequency stops at 0.49 of the rate, 21609 Hz.
        double w = 2 * Math.PI * Math.Min(hertz, Tape.RATE * 0.49) / Tape.RATE;
        return (Math.Cos(w), Math.Sin(w) / (2 * q));
    }

    public static Filter LowCut(double hertz, double q = 0.707)
    {
        (double cos, double alpha) = Angle(hertz, q);
        return new((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter HighCut(double hertz, double q = 0.707)
    {
        (double cos, double alpha) = Angle(hertz, q);
        return new((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Lets a band through, with a gain of 1 at its centre.</summary>
    public static Filter Band(double hertz, double q)
    {
        (double cos, double alpha) = Angle(hertz, q);
        return new(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter Bell(double hertz, double q, double decibels)
    {
        (double cos, double alpha) = Angle(hertz, q);
        // Divided by 40, not 20, because the gain at the centre is a * a: 6 dB gives a = 1.41 and
        // a gain of about 2.
        double a = Math.Pow(10, decibels / 40);
        return new(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
    }

    public static Filter HighShelf(double hertz, double decibels, double q = 0.707)
    {
        (double cos, double alpha) = Angle(hertz, q);
        double a = Math.Pow(10, decibels / 40), root = 2 * Math.Sqrt(a) * alpha;
        return new(a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root),
            a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root);
    }
}
