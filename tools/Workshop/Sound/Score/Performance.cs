namespace Quillmere.Workshop.Sound;

/// <summary>People play it: a tempo that breathes, swung eighths, weight on strong beats, hands that are never quite together.</summary>
sealed class Performance
{
    const double LEADER = -20, PHRASE_SWELL = 0.2, REST_AFTER_END = 2.5, BEFORE_FIRST_BEAT = 0.06;

    readonly Arrangement _piece;
    readonly List<(double Beat, double Second, double Tempo)> _clock = [];

    public Performance(Arrangement piece)
    {
        _piece = piece;
        double beat = 0, second = 0, tempo = piece.Score.Tempo;
        foreach ((double start, double next) in piece.Tempi.OrderBy(change => change.Start))
        {
            second += (start - beat) * 60 / tempo;
            (beat, tempo) = (start, next);
            _clock.Add((beat, second, tempo));
        }
        if (_clock.Count == 0 || _clock[0].Beat > 0)
            _clock.Insert(0, (0, 0, piece.Score.Tempo));
    }

    public double Seconds(double beat)
    {
        (double from, double second, double tempo) = _clock.FindLast(change => change.Beat <= Math.Max(0, beat) + 1e-6);
        return second + (beat - from) * 60 / tempo;
    }

    /// <summary>Plays and mixes the piece; a listener may ask for each part's own tape.</summary>
    public Tape Play(Action<string, Tape>? listen = null)
    {
        Score score = _piece.Score;
        double seconds = Seconds(_piece.Length) + (score.Loops ? 0 : REST_AFTER_END);
        Tape dry = Tape.OfSeconds(seconds, score.Loops), walls = Tape.OfSeconds(seconds, score.Loops);
        foreach ((Part part, Tape placed) in _piece.Parts.AsParallel().AsOrdered().Select(part => (part, Record(part, dry.Length))))
        {
            dry.Mix(placed, 1 - 0.45 * part.Instrument.Distance);
            walls.Mix(placed, 0.32 + 0.5 * part.Instrument.Distance);
            listen?.Invoke(part.Player, placed);
        }
        Room room = new(score.RoomSeconds);
        dry.Mix(walls.Through(room.Next));
        Tape master = Master.Finish(dry, score.Loudness);
        if (score.Loops)
            return master.CutEarlier(BEFORE_FIRST_BEAT);
        master.FadeOut(1.2);
        return master;
    }

    /// <summary>One player alone, on his seat and as loud as the mix wants him.</summary>
    Tape Record(Part part, int samples)
    {
        Score score = _piece.Score;
        Tape tape = part.Instrument.Record(Humanise(part), samples, score.Loops);
        // The mix is a measured one: it says how far under the leader a player stays where he plays his loudest.
        double level = LEADER + score.Mix.GetValueOrDefault(part.Player, part.Instrument.Level);
        double gain = Math.Pow(10, (level - Loudness.Of(tape)) / 20);
        Seat seat = new(part.Instrument.Place, part.Instrument.Distance);
        return tape.Through((left, right) => seat.Hear(left * gain, right * gain));
    }

    List<Sounding> Humanise(Part part)
    {
        Score score = _piece.Score;
        int seed = part.Player.Aggregate(score.Seed * 7919, (sum, letter) => sum * 31 + letter);
        Random chance = new(seed);
        double middle = part.Notes.Average(note => note.Key), drift = 0;
        Dictionary<int, Note> before = [];
        List<Sounding> notes = [];
        foreach (var together in part.Notes.GroupBy(note => Math.Round(note.Start, 4)))
        {
            drift = drift * 0.9 + Normal(chance) * 0.0025;
            double finger = 0, weight = 0.94 + 0.037 * Strength(together.Key);
            foreach (Note note in together.OrderBy(note => note.Key))
            {
                double start = Seconds(Swung(note.Start)) + drift + Normal(chance) * 0.0025 + finger;
                double length = Seconds(Swung(note.End)) - Seconds(Swung(note.Start)) - finger;
                if (note.Touch.HasFlag(Touch.Short))
                    length = Math.Min(length * 0.5, 0.22);
                double force = note.Force * weight * (1 + 0.035 * Normal(chance)) * (note.Touch.HasFlag(Touch.Accent) ? 1.22 : 1);
                if (note.Key > 0)
                    force *= 1 + Math.Clamp((note.Key - middle) * 0.006, -0.06, 0.08);
                if (part.Instrument is Sung { Legato: false })
                    force *= 1 + PHRASE_SWELL * (Math.Sin(Math.PI * PlaceInPhrase(note.Start)) - 0.5);
                Touch touch = note.Touch | (before.TryGetValue(note.Voice, out Note? last) && IsTied(part, last, note) ? Touch.Tied : 0);
                before[note.Voice] = note;
                notes.Add(new(start, length, note.Key, force, touch, note.Voice, note.Stroke, chance.Next(1 << 20)));
                if (part.Instrument is Plucked)
                    finger += 0.007 + 0.006 * chance.NextDouble();
            }
        }
        return notes;
    }

    /// <summary>Breath and bow grow towards the middle of four bars and sink again.</summary>
    double PlaceInPhrase(double beat) => beat / (4 * _piece.Score.BarLength) % 1;

    double Swung(double beat)
    {
        double whole = Math.Floor(beat + 1e-6), part = beat - whole;
        double swing = _piece.Score.Swing;
        return whole + (part < 0.5 ? part * swing / 0.5 : swing + (part - 0.5) * (1 - swing) / 0.5);
    }

    /// <summary>The old rule of bow and tongue: from a strong beat to a weaker one notes are tied, on the next strong one they start anew.</summary>
    bool IsTied(Part part, Note last, Note note) =>
        note.Start - last.End < 1e-6 && note.Key != last.Key && Math.Abs(note.Key - last.Key) <= 7
        && !last.Touch.HasFlag(Touch.Short) && !note.Touch.HasFlag(Touch.Accent)
        && (part.Instrument is Sung { Legato: true } || Strength(last.Start) > Strength(note.Start));

    /// <summary>3 for the first beat, 2 for the middle of an even bar, 1 for other beats, 0 between them.</summary>
    int Strength(double beat)
    {
        double pulses = beat % _piece.Score.BarLength / _piece.Score.Pulse, inBar = _piece.Score.BarLength / _piece.Score.Pulse;
        return pulses < 0.01 ? 3 : Math.Abs(pulses - Math.Round(pulses)) > 0.01 ? 0 : inBar == 4 && Math.Abs(pulses - 2) < 0.01 ? 2 : 1;
    }

    static double Normal(Random chance) =>
        Math.Sqrt(-2 * Math.Log(1 - chance.NextDouble())) * Math.Cos(2 * Math.PI * chance.NextDouble());

    /// <summary>Where a player sits: level, a touch of delay at the far ear, and air that swallows high notes.</summary>
    sealed class Seat(double place, double distance)
    {
        readonly float[] _late = new float[16];
        readonly Filter _airLeft = Filter.HighCut(16000 - 9000 * distance, 0.6), _airRight = Filter.HighCut(16000 - 9000 * distance, 0.6);
        readonly double _left = Math.Cos((place + 1) * Math.PI / 4) * Math.Sqrt(2), _right = Math.Sin((place + 1) * Math.PI / 4) * Math.Sqrt(2);
        readonly int _delay = (int)Math.Round(Math.Abs(place) * 12);
        int _at;

        public (float Left, float Right) Hear(double left, double right)
        {
            _at = (_at + 1) & 15;
            _late[_at] = (float)(place > 0 ? left : right);
            double far = _late[(_at - _delay) & 15];
            (left, right) = place > 0 ? (far, right) : (left, far);
            return ((float)(_airLeft.Next(left) * _left), (float)(_airRight.Next(right) * _right));
        }
    }
}
