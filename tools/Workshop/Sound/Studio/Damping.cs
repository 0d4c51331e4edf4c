namespace Quillmere.Workshop.Sound;

/// <summary>A soft low-pass with a chosen gain at two frequencies: how strings and rooms lose their high notes first.</summary>
struct Damping
{
    readonly double _feed, _keep;
    double _last;

    public Damping(double lowHertz, double lowGain, double highHertz, double highGain)
    {
        double wanted = Math.Min(highGain / lowGain, 0.9999), from = 0, to = 0.9999;
        for (int i = 0; i < 40; i++)
        {
            _keep = (from + to) / 2;
            if (Gain(highHertz) / Gain(lowHertz) > wanted)
                from = _keep;
            else
                to = _keep;
        }
        _feed = (1 - _keep) * lowGain / Gain(lowHertz);
    }

    /// <summary>The filter's delay at a frequency, in samples: a string has to be shorter by so much.</summary>
    public readonly double Delay(double hertz)
    {
        double w = 2 * Math.PI * hertz / Tape.RATE;
        return Math.Atan2(_keep * Math.Sin(w), 1 - _keep * Math.Cos(w)) / w;
    }

    public double Next(double input) => _last = _feed * input + _keep * _last;

    readonly double Gain(double hertz)
    {
        double w = 2 * Math.PI * hertz / Tape.RATE;
        return (1 - _keep) / Math.Sqrt(1 - 2 * _keep * Math.Cos(w) + _keep * _keep);
    }

    /// <summary>Gain of one round of so many samples if the sound is to fall by 60 dB within the seconds.</summary>
    public static double GainFor(double samples, double seconds) => Math.Pow(10, -3 * samples / (Tape.RATE * seconds));
}
