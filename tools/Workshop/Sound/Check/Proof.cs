/*
 * Walks through an arrangement beat by beat and prints the chord, the sounding notes and whatever
 * rubs. For each beat, Sounding gathers the notes in order of pitch, Rubs compares them with the
 * chord, and AreParallel compares the outer voices with the beat before. The totals follow, and
 * then Shape sums up each part that is not a drum. Drums are left out throughout.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>Reads a piece for whoever cannot hear it: what sounds together on each beat, where it rubs, how tunes move.</summary>
static class Proof
{
    static readonly string[] NAMES = ["c", "c#", "d", "eb", "e", "f", "f#", "g", "ab", "a", "bb", "b"];

    public static void Print(Arrangement piece, bool rubsOnly)
    {
        double bar = piece.Score.BarLength, beat = piece.Score.Pulse;
        int clashes = 0, passing = 0, beats = 0;
        (int Low, int High) before = default;
        foreach ((double start, Section section) in piece.Sections)
        {
            Console.WriteLine($"\n{section.Name}, from bar {start / bar + 1:0}");
            // The small margin keeps rounding in the added beats from counting the next section's
            // first beat twice.
            for (double time = start; time < start + section.Bars * bar - 1e-6; time += beat)
            {
                Chord chord = piece.ChordAt(time);
                (string Player, int Key)[] heard = Sounding(piece, time);
                List<string> rub = Rubs(heard, chord);
                (int Low, int High) now = heard.Length == 0 ? default : (heard[0].Key, heard[^1].Key);
                // Lowest and highest note going from 48 and 67 to 50 and 69 keep a gap of 19, an
                // octave and a fifth, and are reported.
                if (AreParallel(before, now))
                    rub.Add("outer voices in parallel");
                // Kept from one section to the next, so the step across the border is checked too.
                before = now;
                beats++;
                // Tells the kinds of rub apart by their text: a pair holds a colon, a foreign note
                // opens with a bracket. Parallel voices have neither and count in neither total,
                // so a change of wording in Rubs must be matched here.
                clashes += rub.Any(text => text.Contains(':')) ? 1 : 0;
                passing += rub.Count > 0 && rub.All(text => text[0] == '(') ? 1 : 0;
                if (rubsOnly && rub.Count == 0)
                    continue;
                // With four beats of length 1 in a bar, time 9 is printed as 3.2. The margin keeps
                // a time just under a bar line from falling into the bar before.
                string place = $"{(int)(time / bar + 1e-6) + 1}.{Math.Round(time % bar / beat) + 1}";
                string notes = string.Join(" ", heard.GroupBy(note => note.Key).Select(note => $"{Name(note.Key)}{(note.Count() > 1 ? "*" : "")}"));
                Console.WriteLine($"{place,6}  {chord.Name,-8} {notes,-52} {string.Join("; ", rub)}");
            }
        }
        Console.WriteLine($"\nOf {beats} beats {clashes} clash, {passing} have a note that only passes.");
        foreach (Part part in piece.Parts.Where(part => part.Instrument is not Drum))
            Console.WriteLine(Shape(part, bar));
    }

    /// <summary>
    /// Key 60 gives c4: 60 % 12 is 0, and 60 / 12 - 1 is 4.
    /// </summary>
    static string Name(int key) => NAMES[key % 12] + (key / 12 - 1);

    /// <summary>
    /// Takes notes that have begun, give or take 0.01, and still last more than 0.1. Where the
    /// instrument does not sustain, a note counts for less than 2 after its start, however long it
    /// is written. Print and Rubs both need the order by key.
    /// </summary>
    static (string Player, int Key)[] Sounding(Arrangement piece, double time) =>
    [
        .. piece.Parts.Where(part => part.Instrument is not Drum)
            .SelectMany(part =>
                part.Notes.Where(note => note.Start <= time + 0.01 && note.End > time + 0.1 && time - note.Start < (part.Instrument.Sustains ? 100 : 2))
                .Select(note => (part.Player, note.Key))).OrderBy(note => note.Key),
    ];

    /// <summary>Semitones and minor ninths that the chord does not explain, thick seconds in the bass, and notes foreign to the chord.</summary>
    static List<string> Rubs((string Player, int Key)[] heard, Chord chord)
    {
        List<string> rubs = [];
        for (int i = 0; i < heard.Length; i++)
            for (int j = i + 1; j < heard.Length; j++)
            {
                int gap = heard[j].Key - heard[i].Key;
                // A chord may excuse a gap of 13 or 25, but never a bare semitone.
                bool meant = chord.Holds(heard[i].Key) && chord.Holds(heard[j].Key) && gap != 1;
                // The second half applies whatever the chord: keys 48 and 50 rub because they lie
                // so low.
                if (gap % 12 == 1 && !meant || gap is 1 or 2 && heard[i].Key < 50)
                    rubs.Add($"{heard[i].Player} {Name(heard[i].Key)} : {heard[j].Player} {Name(heard[j].Key)}");
            }
        rubs.AddRange(heard.Where(note => !chord.Holds(note.Key)).Select(note => $"({note.Player} {Name(note.Key)})"));
        return rubs;
    }

    /// <summary>Tune and bass that move alike in fifths or octaves lose their independence.</summary>
    static bool AreParallel((int Low, int High) before, (int Low, int High) now) =>
        now.Low != before.Low && now.High - now.Low == before.High - before.Low && (now.High - now.Low) % 12 is 0 or 7;

    /// <summary>Range, steps, and the widest leap that has no rest to breathe in.</summary>
    static string Shape(Part part, double bar)
    {
        // Keeps the top note of each moment as the tune. Neighbours are paired below, so the
        // part's notes must come in order of time.
        Note[] tune = [.. part.Notes.GroupBy(note => Math.Round(note.Start, 3)).Select(chord => chord.MaxBy(note => note.Key)!)];
        (Note Note, int Leap)[] leaps = [.. tune.Zip(tune.Skip(1)).Where(pair => pair.Second.Start - pair.First.End < 0.01)
            .Select(pair => (pair.Second, Math.Abs(pair.Second.Key - pair.First.Key)))];
        (Note low, Note top) = (part.Notes.MinBy(note => note.Key)!, tune.MaxBy(note => note.Key)!);
        // Leaps of up to two semitones count as steps, repeated notes included; without any leaps
        // the result is 0.
        double steps = 100.0 * leaps.Count(leap => leap.Leap <= 2) / Math.Max(1, leaps.Length);
        string Place(Note note) => $"{Name(note.Key)} in bar {(int)(note.Start / bar + 1e-6) + 1}";
        string text = $"{part.Player,-10} {part.Notes.Count,4} notes, {Place(low)} to {Place(top)}, {steps:0} % steps";
        // Max would throw on an empty list, as when a rest follows every note.
        if (leaps.Length > 0)
            text += $", widest leap {leaps.Max(leap => leap.Leap)} to {Place(leaps.MaxBy(leap => leap.Leap).Note)}";
        return text + (low.Key < part.Instrument.Lowest || top.Key > part.Instrument.Highest ? " OUT OF RANGE" : "");
    }
}
