namespace Quillmere.Workshop.Sound;

/// <summary>A note with its spelling. Step counts white keys from the lowest C, so c4 is 28.</summary>
readonly record struct Pitch(int Step, int Sharps)
{
    const string LETTERS = "cdefgab";
    static readonly int[] WHITE_KEYS = [0, 2, 4, 5, 7, 9, 11];

    public int Midi => 12 + Step / 7 * 12 + WHITE_KEYS[Step % 7] + Sharps;

    public Pitch Raised(int semitones) => this with { Sharps = Sharps + semitones };

    public override string ToString() =>
        LETTERS[Step % 7] + (Sharps < 0 ? new string('b', -Sharps) : new string('#', Sharps)) + Step / 7;

    /// <summary>Reads "f#4" or "bb"; without an octave it is the nearest such note to the one before.</summary>
    public static bool TryRead(string word, Pitch before, out Pitch pitch)
    {
        pitch = before;
        int letter = word.Length == 0 ? -1 : LETTERS.IndexOf(word[0]);
        if (letter < 0)
            return false;
        string signs = word[1..].TrimEnd("0123456789".ToCharArray());
        string octave = word[(1 + signs.Length)..];
        if (signs.Any(sign => sign is not ('#' or 'b')))
            return false;
        int sharps = signs.Count(sign => sign == '#') - signs.Count(sign => sign == 'b');
        int up = ((letter - before.Step) % 7 + 10) % 7 - 3;
        pitch = new(octave.Length > 0 ? int.Parse(octave) * 7 + letter : before.Step + up, sharps);
        return true;
    }
}

/// <summary>A scale on its first note. Tunes move between keys by degree, so a major tune can turn minor.</summary>
sealed record Key(Pitch Tonic, int[] Scale)
{
    static readonly Dictionary<string, int[]> SCALES = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["harmonic"] = [0, 2, 3, 5, 7, 8, 11],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["lydian"] = [0, 2, 4, 6, 7, 9, 11],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
    };

    static readonly Pitch MIDDLE = new(31, 0);

    public static Key Read(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length != 2 || !SCALES.TryGetValue(words[1], out int[]? scale)
            || !Pitch.TryRead(words[0].ToLowerInvariant(), MIDDLE, out Pitch tonic))
            throw new FormatException($"'{text}' is no key; write for example 'Eb major'.");
        return new(tonic, scale);
    }

    public Pitch Degree(int degree)
    {
        int octave = Math.DivRem(degree + 70, 7, out int inScale) - 10;
        Pitch white = new(Tonic.Step + degree, 0);
        return white with { Sharps = Tonic.Midi + octave * 12 + Scale[inScale] - white.Midi };
    }

    public Pitch Move(Pitch pitch, Key target)
    {
        int degree = pitch.Step - Tonic.Step;
        Pitch moved = target.Degree(degree);
        return moved with { Sharps = moved.Sharps + pitch.Midi - Degree(degree).Midi };
    }
}
