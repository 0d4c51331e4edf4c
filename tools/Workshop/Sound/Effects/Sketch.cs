namespace Quillmere.Workshop.Sound;

/// <summary>A short sound put together by hand: strokes, players, sweeping air, drops and creaks, each at its moment.</summary>
sealed class Sketch(double seconds, int seed)
{
    const double PLAYERS = -20;

    readonly Random _chance = new(seed);

    public Tape Tape { get; private set; } = Tape.OfSeconds(seconds);

    public Sketch Strike(double at, Blow blow, double force = 0.66, double hertz = 0, double place = 0)
    {
        Tape.Add(at, blow.Sound(hertz > 0 ? hertz : blow.Hertz, force, _chance), place, 0.3);
        return this;
    }

    /// <summary>Notes for a player of the orchestra, written as "a4 d5", one every so many seconds.</summary>
    public Sketch Play(double at, string player, string notes, double pace, double length, double force = 0.66, double gain = 1)
    {
        List<Sounding> sounding = [];
        Pitch pitch = default;
        foreach ((int i, string note) in notes.Split(' ').Index())
            if (Pitch.TryRead(note, pitch, out pitch))
                sounding.Add(new(at + i * pace, length, pitch.Midi, force, Seed: _chance.Next(9999)));
        Tape played = Orchestra.Called(player).Record(sounding, Tape.Length, false);
        Tape.Mix(played, gain * Math.Pow(10, (PLAYERS - Loudness.Peak(played, 1)) / 20));
        return this;
    }

    /// <summary>Air or paper: noise in a band that moves, with a peak at a part of its time and a grain between smooth (0) and torn (1).</summary>
    public Sketch Sweep(double at, double seconds, double from, double to, double width, double peak, double gain, double grain = 0, double fromPlace = 0, double toPlace = 0)
    {
        int count = (int)(seconds * Tape.RATE);
        float[] left = new float[count], right = new float[count];
        double low = 0, band = 0, torn = 1;
        for (int i = 0; i < count; i++)
        {
            double way = (double)i / count;
            double turn = 2 * Math.Sin(Math.PI * from * Math.Pow(to / from, way) / Tape.RATE);
            if (i % 70 == 0)
                torn = 1 - grain + grain * 3.2 * Math.Pow(_chance.NextDouble(), 5);
            low += turn * band;
            band += turn * (_chance.NextDouble() * 2 - 1 - low - width * band);
            double hill = way < peak ? way / peak : (1 - way) / (1 - peak);
            double value = gain * hill * hill * torn * band * width, place = fromPlace + (toPlace - fromPlace) * way;
            (left[i], right[i]) = ((float)(value * (1 - place)), (float)(value * (1 + place)));
        }
        Tape.Add(at, left, -1, 0.707);
        Tape.Add(at, right, 1, 0.707);
        return this;
    }

    /// <summary>A bubble: a short tone that rises as it closes. Water is made of them.</summary>
    public Sketch Drops(double at, double seconds, int count, double from, double to, double gain)
    {
        for (int drop = 0; drop < count; drop++)
        {
            double hertz = from * Math.Pow(to / from, _chance.NextDouble()), ring = 0.012 + 14 / hertz, phase = 0;
            float[] sound = new float[(int)(ring * 5 * Tape.RATE)];
            double strength = gain * Math.Sqrt(from / hertz) * (0.3 + _chance.NextDouble());
            for (int i = 0; i < sound.Length; i++)
            {
                double time = (double)i / Tape.RATE;
                phase += 2 * Math.PI * hertz * (1 + 1.2 * time / ring * 0.25) / Tape.RATE;
                sound[i] = (float)(strength * Math.Min(1, i / 40.0) * Math.Exp(-time / ring) * Math.Sin(phase));
            }
            Tape.Add(at + seconds * Math.Pow(_chance.NextDouble(), 1.6), sound, _chance.NextDouble() - 0.5);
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

    /// <summary>Puts the sound into a room and sets its loudest tenth of a second.</summary>
    public Tape Finish(double lufs, double room)
    {
        Room walls = new(0.6);
        Tape.Mix(Tape.Through(walls.Next), room);
        Tape finished = Master.Limit(Tape, Math.Pow(10, (lufs - Loudness.Peak(Tape, 1)) / 20));
        finished.FadeOut(0.3 * finished.Length / Tape.RATE);
        return finished;
    }
}
