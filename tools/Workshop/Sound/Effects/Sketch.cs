namespace Quillmere.Workshop.Sound;

/// <summary>A sound put together by hand: strokes, players, air, water and voices, each at its moment.</summary>
sealed partial class Sketch(double seconds, int seed, bool loops = false)
{
    const double PLAYERS = -20;

    /// <summary>Decibels taken off the top: what is heard a hundred times, or for an hour, must not hiss.</summary>
    const double SOFTER = -3, MUCH_SOFTER = -6;

    readonly Random _chance = new(seed);

    public Tape Tape { get; private set; } = Tape.OfSeconds(seconds, loops);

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
                sounding.Add(new(at + i * pace, length, pitch.Midi, force, Voice: i, Seed: _chance.Next(9999)));
        Tape played = Orchestra.Called(player).Record(sounding, Tape.Length, loops);
        Tape.Mix(played, gain * Math.Pow(10, (PLAYERS - Loudness.Peak(played, 1)) / 20));
        return this;
    }

    /// <summary>The same again and again, never quite alike: strokes of a saw, coins, steps.</summary>
    public Sketch Each(double at, int times, double pace, Action<Sketch, double, int> what, double unrest = 0.08)
    {
        for (int i = 0; i < times; i++)
            what(this, at + pace * (i + unrest * (_chance.NextDouble() - 0.5)), i);
        return this;
    }

    /// <summary>Turns round what is there so far: a stroke becomes a breath that is drawn in.</summary>
    public Sketch Backwards()
    {
        Array.Reverse(Tape.Left);
        Array.Reverse(Tape.Right);
        return this;
    }

    /// <summary>Puts the sound into a room and sets its loudest tenth of a second.</summary>
    public Tape Finish(double lufs, double room, double roomSeconds = 0.6)
    {
        Enter(room, roomSeconds, SOFTER);
        Tape finished = Master.Limit(Tape, Math.Pow(10, (lufs - Loudness.Peak(Tape, 1)) / 20));
        finished.FadeOut(0.3 * finished.Length / Tape.RATE);
        return finished;
    }

    /// <summary>The same for a place that sounds on and on: its mean loudness counts.</summary>
    public Tape FinishPlace(double lufs, double room, double roomSeconds)
    {
        Enter(room, roomSeconds, MUCH_SOFTER);
        return Master.Limit(Tape, Math.Pow(10, (lufs - Loudness.Of(Tape)) / 20));
    }

    void Enter(double room, double roomSeconds, double top)
    {
        Room walls = new(roomSeconds);
        Tape.Mix(Tape.Through(walls.Next), room);
        Filter left = Filter.HighShelf(4000, top), right = Filter.HighShelf(4000, top);
        Tape = Tape.Through((a, b) => ((float)left.Next(a), (float)right.Next(b)));
    }

    /// <summary>A value on its way along a few points, as the ear measures pitch.</summary>
    static double Along(double[] points, double way)
    {
        double at = Math.Clamp(way, 0, 1) * (points.Length - 1);
        int from = Math.Min((int)at, points.Length - 2);
        return points.Length == 1 ? points[0] : points[from] * Math.Pow(points[from + 1] / points[from], at - from);
    }

    static double Hill(double way, double peak) => way < peak ? way / peak : (1 - way) / (1 - peak);
}
