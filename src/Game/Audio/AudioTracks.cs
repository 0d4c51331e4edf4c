namespace Quillmere;

/// <summary>Which clips are ambient loops and which are music; everything else is a sound effect.</summary>
public static class AudioTracks
{
    private static readonly string[] AMBIENT_TRACK_NAMES =
    [
        "ambience_cave",
        "ambience_forest",
        "ambience_night",
        "ambience_rain",
        "ambience_shore",
        "ambience_town",
        "ambience_tropicalforest",
        "ambience_tundra town",
        "ambience_tundra",
    ];

    private static HashSet<string>? _musicTrackNames;

    /// <summary>Every clip of the music folder is a track, and nothing else is.</summary>
    public static IReadOnlySet<string> MusicTrackNames =>
        _musicTrackNames ??= [.. Resources.NamesIn(AudioInterface.MUSIC_FOLDER, ".ogg")];

    public static bool IsAmbientTrack(string soundClipName) => Array.IndexOf(AMBIENT_TRACK_NAMES, soundClipName) >= 0;

    public static bool IsMusicTrack(string soundClipName) => MusicTrackNames.Contains(soundClipName);

    internal static void StartOver() => _musicTrackNames = null;
}
