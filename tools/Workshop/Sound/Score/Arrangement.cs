/*
 * Turns a score into timed parts, with times in quarter notes. The constructor walks the form
 * section by section, with Length as the start of the current one, and sets chords, tempi, written
 * lines and dynamic marks at their place in the whole piece. Then Play makes each player's notes:
 * the instrument's hand voices the chords, Held turns voice numbers into keys, ForceAt reads the
 * dynamics and Join settles overlaps. Play reads Chords and Length, so both must be complete
 * before it runs.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>A note of the whole piece, in quarter notes from its start.</summary>
sealed record Note(double Start, double Length, int Key, string Stroke, double Force, Touch Touch, int Voice)
{
    public double End => Start + Length;
}

sealed record Part(string Player, Instrument Instrument, IReadOnlyList<Note> Notes);

/// <summary>The score with its form unrolled and its chords put under the players' hands.</summary>
sealed class Arrangement
{
    public Score Score { get; }
    public double Length { get; private set; }
    public List<(double Start, Chord Chord)> Chords { get; } = [];
    public List<(double Start, double Tempo)> Tempi { get; } = [];
    public List<(double Start, Section Section)> Sections { get; } = [];
    public IReadOnlyList<Part> Parts { get; }

    public Arrangement(Score score)
    {
        Score = score;
        Dictionary<string, (List<Written> Notes, List<Mark> Marks)> lines = [];
        foreach (Section section in score.Form)
        {
            Sections.Add((Length, section));
            int raise = section.Rows.TryGetValue("raise", out List<Row>? semitones) ? int.Parse(semitones[0].Music) : 0;
            foreach ((string player, List<Row> rows) in section.Rows.Where(row => row.Key != "raise"))
                if (player == "chords")
                    AddWords(rows, (at, word) => Chords.Add((at, Chord.Read(word).Raised(raise))));
                else if (player == "tempo")
                    AddWords(rows, (at, word) => Tempi.Add((at, Score.Number(word))));
                else
                {
                    // The mark at -100 lies far before the start, so ForceAt finds a level even
                    // for an upbeat at a negative time; 0.66 is the level of mf.
                    if (!lines.ContainsKey(player))
                        lines[player] = ([], [new(-100, 0.66, false)]);
                    Line line = new(score.BarLength, score.Beat, score.Themes);
                    rows.ForEach(row => line.Read(row.Music, row.Bar));
                    line.Fill(section.Bars);
                    // Fill has already brought a short line up to the section's length, so this
                    // catches a line that is too long.
                    if (line.Bars != section.Bars)
                        throw new FormatException($"{score.Title}, {section.Name}: {player} has {line.Bars} bars, the chords have {section.Bars}.");
                    lines[player].Notes.AddRange(line.Notes.Select(note =>
                        note with { Start = note.Start + Length, Notes = [.. note.Notes.Select(pitch => pitch.Raised(raise))] }));
                    lines[player].Marks.AddRange(line.Marks.Select(mark => mark with { At = mark.At + Length }));
                }
            Length += section.Bars * score.BarLength;
        }
        Parts = [.. lines.Select(line => new Part(line.Key, Orchestra.Called(line.Key), Play(line.Key, line.Value.Notes, line.Value.Marks)))];
    }

    /// <summary>
    /// An upbeat before zero gets the chord at zero. Throws if no chord has begun by then.
    /// </summary>
    public Chord ChordAt(double time) => Chords.Last(chord => chord.Start <= Math.Max(0, time) + 1e-6).Chord;

    void AddWords(List<Row> rows, Action<double, string> add)
    {
        foreach ((int start, string music) in rows)
            foreach ((int bar, string text) in music.Trim('|').Split('|').Index())
            {
                // Words share the bar equally, and "-" or "%" uses up its share without adding
                // anything: in bar 2 of 4 quarters, the third of four words falls at (2 + 2/4) * 4
                // = 10.
                string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                foreach ((int i, string word) in words.Index())
                    if (word is not ("-" or "%"))
                        add(Length + (start + bar + (double)i / words.Length) * Score.BarLength, word);
            }
    }

    List<Note> Play(string player, List<Written> written, List<Mark> marks)
    {
        Instrument instrument = Orchestra.Called(player);
        List<(double Start, int[] Keys)> held = [];
        // Each chord is voiced from the keys of the one before, so order matters. Key 0 of each is
        // the bass.
        foreach ((double start, Chord chord) in Chords)
            held.Add((start, instrument.Hand.Hold(chord, held.Count == 0 ? null : held[^1].Keys)));

        List<Note> notes = [];
        foreach (Written line in written.OrderBy(line => line.Start))
        {
            double force = ForceAt(marks, line.Start);
            // Notes written together get voices 0, 1, 2 and so on, otherwise Join would cut them
            // against each other.
            for (int i = 0; i < line.Notes.Length; i++)
                notes.Add(new(line.Start, line.Length, line.Notes[i].Midi, "", force, line.Touch, i));
            if (line.Stroke.Length > 0)
                notes.Add(new(line.Start, line.Length, 0, line.Stroke, force, line.Touch, 0));
            // Each digit is a voice of its own: "13" sounds voices 1 and 3.
            foreach (char voice in line.Voices)
                notes.AddRange(Held(line, voice - '0', held, force, instrument));
        }
        return [.. notes.GroupBy(note => note.Voice).SelectMany(voice => Join([.. voice], instrument)).OrderBy(note => note.Start)];
    }

    static double ForceAt(List<Mark> marks, double time)
    {
        int at = marks.FindLastIndex(mark => mark.At <= time + 1e-6);
        if (!marks[at].Moves || at + 1 == marks.Count)
            return marks[at].Level;
        // The next mark lies later than time, so the divisor is above zero. From 0.42 at 0 to 0.8
        // at 8, time 4 gives 0.61.
        double way = (time - marks[at].At) / (marks[at + 1].At - marks[at].At);
        return marks[at].Level + (marks[at + 1].Level - marks[at].Level) * way;
    }

    /// <summary>One voice of the chord. Held through a change of chords it moves along; a ringing string rings until then.</summary>
    IEnumerable<Note> Held(Written line, int voice, List<(double Start, int[] Keys)> held, double force, Instrument instrument)
    {
        int at = held.FindLastIndex(chord => chord.Start <= line.Start + 1e-6);
        double time = line.Start, end = line.Start + line.Length;
        while (time < end - 1e-6)
        {
            double change = at + 1 < held.Count ? held[at + 1].Start : Length;
            if (voice >= held[at].Keys.Length)
                throw new FormatException($"The hand has no voice {voice}.");
            // A ringing string may sound past its written end, and one struck just before a change
            // gets up to half a quarter: written from 3.75 to 4.75 with a change at 4, it stops at
            // 4.25.
            double until = instrument.Rings && !line.Touch.HasFlag(Touch.Short) ? Math.Max(change, Math.Min(end, time + 0.5))
                : instrument.Sustains ? Math.Min(end, change) : end;
            yield return new(time, until - time, held[at].Keys[voice], "", force, line.Touch, voice);
            // Other instruments strike once, on the chord at the start. A bowed 2 to 10 over
            // chords at 0, 4 and 8 becomes 2 to 4, 4 to 8 and 8 to 10.
            if (!instrument.Sustains)
                yield break;
            time = until;
            at++;
        }
    }

    /// <summary>A voice has one note at a time. Sustained chords keep a common note instead of starting it again.</summary>
    static IEnumerable<Note> Join(List<Note> voice, Instrument instrument)
    {
        for (int i = 0; i < voice.Count; i++)
        {
            Note note = voice[i];
            while (instrument.Sustains && i + 1 < voice.Count && voice[i + 1].Start < note.End + 1e-6)
            {
                Note next = voice[i + 1];
                // The length is tested before joining, so 6 quarters may take in 4 more, but the
                // resulting 10 take in nothing further.
                bool same = instrument is Sung { Players: > 2 } && next.Key == note.Key && next.Touch == Touch.Plain && note.Length < 8;
                note = note with { Length = same ? next.End - note.Start : next.Start - note.Start };
                if (!same)
                    break;
                i++;
            }
            // When two different sustained notes of a voice start together, the earlier in the
            // list is cut to zero and dropped here.
            if (note.Length > 1e-6)
                yield return note;
        }
    }
}
