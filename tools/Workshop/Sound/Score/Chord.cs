/*
 * Reads chord symbols into a root and a bass, as pitch classes from 0 to 11, and tones as
 * semitones above the root. Raised moves root and bass together and leaves the tones alone, so one
 * table of kinds serves all roots. Holds tests a key by its distance above the root, which Above
 * reduces to one octave.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>A chord symbol such as Am7, G/B or Ebmaj7: its notes as distances from the root.</summary>
sealed record Chord(string Name, int Root, int[] Tones, int Bass)
{
    /// <summary>
    /// Read hands these arrays out as they are, so chords of one kind share them and must not
    /// change them.
    /// </summary>
    static readonly Dictionary<string, int[]> KINDS = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 10, 7],
        ["m7"] = [0, 3, 10, 7],
        ["maj7"] = [0, 4, 11, 7],
        ["add9"] = [0, 4, 2, 7],
        ["madd9"] = [0, 3, 2, 7],
        ["69"] = [0, 4, 9, 2],
        ["9"] = [0, 4, 10, 2],
        ["m9"] = [0, 3, 10, 2],
        ["maj9"] = [0, 4, 11, 2],
        ["7b9"] = [0, 4, 10, 1],
        ["sus"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["7sus"] = [0, 5, 10, 7],
        ["9sus"] = [0, 5, 10, 2],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 10, 6],
        ["+"] = [0, 4, 8],
        ["5"] = [0, 7],
    };

    /// <summary>The notes that give the chord its colour; the first is the third (or what stands for it).</summary>
    public IEnumerable<int> Colours => Tones.Skip(1).Where(tone => tone != 7);

    /// <summary>
    /// The bass counts too, since in D/C it is not among the tones.
    /// </summary>
    public bool Holds(int midi) => Tones.Contains(Above(midi, Root)) || midi % 12 == Bass;

    /// <summary>
    /// Adding 12 keeps a downward raise from going negative: C lowered by 3 gives (0 - 3 + 12) % 12
    /// = 9.
    /// </summary>
    public Chord Raised(int semitones) => semitones == 0 ? this
        : this with { Name = $"{Name}+{semitones}", Root = (Root + semitones + 12) % 12, Bass = (Bass + semitones + 12) % 12 };

    public static int Above(int midi, int root) => (midi - root + 144) % 12;

    public static Chord Read(string name)
    {
        int slash = name.IndexOf('/');
        string upper = slash < 0 ? name : name[..slash];
        // An accidental belongs to the root: "Bb7" splits into "Bb" and "7".
        int letters = upper.Length > 1 && upper[1] is 'b' or '#' ? 2 : 1;
        if (upper.Length <= 1)
            letters = upper.Length;
        if (!KINDS.TryGetValue(upper[letters..], out int[]? tones))
            throw new FormatException($"Chord '{name}' is unknown.");
        int root = ClassOf(upper[..letters], name);
        return new(name, root, tones, slash < 0 ? root : ClassOf(name[(slash + 1)..], name));
    }

    static int ClassOf(string letters, string chord) =>
        Pitch.TryRead(letters.ToLowerInvariant(), new(28, 0), out Pitch pitch)
            ? (pitch.Midi + 12) % 12
            : throw new FormatException($"Chord '{chord}' has no root.");
}
