namespace Quillmere.Workshop.Sound;

/// <summary>Air, paper, fire, wood and water.</summary>
sealed partial class Sketch
{
    const double WARM_UP_SECONDS = 1;

    /// <summary>
    /// Noise in a band that moves along a few frequencies. It is loudest at a part of its time; its grain goes from
    /// smooth (0) to torn (1); it may cross the stage.
    /// </summary>
    public Sketch Air(double at, double seconds, double[] hertz, double gain, double width = 0.8,
        double peak = 0.2, double grain = 0, double from = 0, double to = 0)
    {
        int count = (int)(seconds * Tape.RATE);
        float[] left = new float[count], right = new float[count];
        double low = 0, band = 0, softLow = 0, softBand = 0, torn = 1, tear = 1;
        for (int i = 0; i < count; i++)
        {
            double way = (double)i / count;
            double turn = 2 * Math.Sin(Math.PI * Math.Min(Along(hertz, way), 7000) / Tape.RATE);
            if (i % 70 == 0)
                tear = 1 - grain + grain * 3.2 * Math.Pow(_chance.NextDouble(), 5);
            torn += (tear - torn) * 0.04;
            low += turn * band;
            band += turn * (_chance.NextDouble() * 2 - 1 - low - width * band);
            // Once through the band is a hiss; twice is air.
            softLow += turn * softBand;
            softBand += turn * (band * width - softLow - width * softBand);
            double hill = Hill(way, peak), value = gain * 1.6 * hill * hill * torn * softBand * width, place = from + (to - from) * way;
            (left[i], right[i]) = ((float)(value * (1 - place)), (float)(value * (1 + place)));
        }
        Tape.Add(at, left, -1, 0.707);
        Tape.Add(at, right, 1, 0.707);
        return this;
    }

    /// <summary>
    /// Wind, leaves or distant water that never end: on a looping tape every swell comes back where it began.
    /// Swells are counted over the whole loop; a second, quicker one keeps them from being noticed.
    /// </summary>
    public Sketch Bed(double hertz, double width, double gain, int swells, double depth, double wander = 0.3)
    {
        foreach (float[] channel in new[] { Tape.Left, Tape.Right })
        {
            double[] noise = [.. Enumerable.Range(0, channel.Length).Select(_ => _chance.NextDouble() * 2 - 1)];
            double low = 0, band = 0, start = _chance.NextDouble(), second = _chance.NextDouble();
            for (int i = -(int)(WARM_UP_SECONDS * Tape.RATE); i < channel.Length; i++)
            {
                int at = (i + channel.Length) % channel.Length;
                double way = (double)at / channel.Length;
                double swell = 0.65 * Math.Sin(2 * Math.PI * (swells * way + start)) + 0.35 * Math.Sin(2 * Math.PI * ((swells * 2 + 1) * way + second));
                double turn = 2 * Math.Sin(Math.PI * hertz * Math.Pow(2, wander * swell) / Tape.RATE);
                low += turn * band;
                band += turn * (noise[at] - low - width * band);
                if (i >= 0)
                    channel[i] += (float)(gain * band * width * Math.Pow(10, depth * (swell - 0.5) / 20));
            }
        }
        return this;
    }

    /// <summary>Many tiny cracks: embers, gravel, straw, seeds, frost. They are thickest at the start, or evenly spread.</summary>
    public Sketch Crackle(double at, double seconds, int count, double from, double to, double gain, bool even = false)
    {
        for (int crack = 0; crack < count; crack++)
        {
            Filter band = Filter.Band(from * Math.Pow(to / from, _chance.NextDouble()), 2.5);
            double strength = gain * 6 * Math.Pow(_chance.NextDouble(), 2.5) + gain * 0.3, fall = (0.0006 + 0.003 * _chance.NextDouble()) * Tape.RATE;
            float[] sound = new float[(int)(fall * 7) + 60];
            for (int i = 0; i < sound.Length; i++)
                sound[i] = (float)(strength * Math.Min(1, i / 12.0) * Math.Exp(-i / fall) * band.Next(_chance.NextDouble() * 2 - 1));
            Tape.Add(at + seconds * Math.Pow(_chance.NextDouble(), even ? 1 : 1.8), sound, 1.4 * (_chance.NextDouble() - 0.5));
        }
        return this;
    }

    /// <summary>A bubble: a short tone that rises as it closes. Water is made of them.</summary>
    public Sketch Drops(double at, double seconds, int count, double from, double to, double gain, bool even = false)
    {
        for (int drop = 0; drop < count; drop++)
        {
            double hertz = from * Math.Pow(to / from, _chance.NextDouble()), ring = 0.012 + 14 / hertz, phase = 0;
            float[] sound = new float[(int)(ring * 5 * Tape.RATE)];
            double strength = gain * Math.Sqrt(from / hertz) * (0.3 + _chance.NextDouble());
            for (int i = 0; i < sound.Length; i++)
            {
                double time = (double)i / Tape.RATE;
                phase += 2 * Math.PI * hertz * (1 + 0.3 * time / ring) / Tape.RATE;
                sound[i] = (float)(strength * Math.Min(1, i / 40.0) * Math.Exp(-time / ring) * Math.Sin(phase));
            }
            Tape.Add(at + seconds * Math.Pow(_chance.NextDouble(), even ? 1 : 1.6), sound, _chance.NextDouble() - 0.5);
        }
        return this;
    }

    /// <summary>Wood that sticks and slips, slower and slower or faster and faster.</summary>
    public Sketch Creak(double at, double seconds, double from, double to, double gain, float[] wood)
    {
        Tape slips = Tape.OfSeconds(seconds + 0.2);
        for (double time = 0; time < seconds;)
        {
            double way = time / seconds;
            slips.Add(time, [(float)(gain * Math.Sin(Math.PI * way) * (0.5 + _chance.NextDouble()))]);
            time += (0.85 + 0.3 * _chance.NextDouble()) / (from * Math.Pow(to / from, way));
        }
        Filter soft = Filter.HighCut(1500), softer = Filter.HighCut(1900);
        Tape.Add(at, [.. Fourier.Convolve(slips, wood).Left.Select(value => (float)softer.Next(soft.Next(value)))]);
        return this;
    }
}
