using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Faces;

/// <summary>What a face shows: the eyes, the brows and the mouth are chosen apart. Their drawings stand in features.txt.</summary>
internal sealed record Mood(Face Face, string Eyes, string Mouth, string Brow)
{
    /// <summary>The order on the sheets. Heroes have a sheet of their own with all sixteen; others have a row with the first four.</summary>
    public static readonly Mood[] All =
    [
        new(Face.Calm, "open", "closed", "calm"),
        new(Face.Glad, "glad", "laugh", "raised"),
        new(Face.Cross, "narrow", "firm", "firm"),
        new(Face.Surprised, "wide", "oh", "raised"),
        new(Face.Smiling, "open", "smile", "calm"),
        new(Face.Sad, "low", "sad", "sad"),
        new(Face.Angry, "narrow", "shout", "angry"),
        new(Face.EyesShut, "shut", "closed", "calm"),
        new(Face.Talking, "open", "talk", "calm"),
        new(Face.Doubtful, "aside", "firm", "doubt"),
        new(Face.Laughing, "glad", "shout", "calm"),
        new(Face.Frightened, "wide", "shout", "sad"),
        new(Face.Tired, "low", "talk", "calm"),
        new(Face.Crying, "tears", "sad", "sad"),
        new(Face.Determined, "open", "firm", "angry"),
        new(Face.Dreaming, "shut", "smile", "raised"),
    ];

    public static readonly Mood Asleep = new(Face.EyesShut, "shut", "oh", "calm");

    public static Mood Of(Face face) => All[(int)face];
}
