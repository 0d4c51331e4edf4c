/*
 * Changes a tune by a comma-separated list of wishes. Dressed applies them from left to right,
 * each to the result of the one before, and since each step builds new records, the theme that
 * pieces share stays as it was read.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>A tune that any piece may take up, in another key or mode, another octave, slower or upside down.</summary>
sealed record Theme(Key Key, double Length, IReadOnlyList<Written> Notes)
{
    public Theme Dressed(string wishes)
    {
        Theme theme = this;
        foreach (string wish in wishes.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            theme = wish switch
            {
                "up" => theme.Each(pitch => pitch with { Step = pitch.Step + 7 }),
                "down" => theme.Each(pitch => pitch with { Step = pitch.Step - 7 }),
                "slow" => theme.Paced(2),
                "quick" => theme.Paced(0.5),
                "mirrored" => theme.Mirrored(),
                _ when wish.StartsWith("in ") => theme.In(Key.Read(wish[3..])),
                _ => throw new FormatException($"A theme cannot be played '{wish}'."),
            };
        return theme;
    }

    Theme In(Key key) => Each(pitch => Key.Move(pitch, key)) with { Key = key };

    Theme Mirrored()
    {
        // The first written note is the axis. With the tonic on step 28 and the axis on 30, step
        // 32 becomes degree 2 * 30 - 32 - 28 = 0, so step 28. Degree takes its sharps from the
        // scale, so accidentals are lost.
        int axis = Notes[0].Notes[0].Step;
        return Each(pitch => Key.Degree(2 * axis - pitch.Step - Key.Tonic.Step));
    }

    Theme Paced(double factor) => this with
    {
        Length = Length * factor,
        Notes = [.. Notes.Select(note => note with { Start = note.Start * factor, Length = note.Length * factor })],
    };

    Theme Each(Func<Pitch, Pitch> change) => this with
    {
        Notes = [.. Notes.Select(note => note with { Notes = [.. note.Notes.Select(change)] })],
    };
}
