namespace Quillmere.Workshop.Faces;

/// <summary>What a face shows: the eyes, the brows and the mouth are chosen apart. Their drawings stand in features.txt.</summary>
public sealed record Mood(string Name, string Eyes, string Mouth, string Brow)
{
    /// <summary>The order on the sheets. Heroes have a sheet of their own with all sixteen; others have a row with the first four.</summary>
    public static readonly Mood[] All =
    [
        new("calm", "open", "closed", "calm"),
        new("glad", "glad", "laugh", "raised"),
        new("cross", "narrow", "firm", "firm"),
        new("surprised", "wide", "oh", "raised"),
        new("smiling", "open", "smile", "calm"),
        new("sad", "low", "sad", "sad"),
        new("angry", "narrow", "shout", "angry"),
        new("eyes shut", "shut", "closed", "calm"),
        new("talking", "open", "talk", "calm"),
        new("doubtful", "aside", "firm", "doubt"),
        new("laughing", "glad", "shout", "calm"),
        new("frightened", "wide", "shout", "sad"),
        new("tired", "low", "talk", "calm"),
        new("crying", "tears", "sad", "sad"),
        new("determined", "open", "firm", "angry"),
        new("dreaming", "shut", "smile", "raised"),
    ];

    public static Mood Named(string name) => All.First(mood => mood.Name == name);
}
