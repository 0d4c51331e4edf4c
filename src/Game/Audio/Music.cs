namespace Quillmere;

/// <summary>A wish for music, as maps, scripts and saves write it down.</summary>
public sealed class Music
{
    /// <summary>The name that stands for silence, in scripts too.</summary>
    public const string OFF = "(OFF)";

    /// <summary>A clip of the music folder, or <see cref="OFF"/>.</summary>
    public string name = "";

    /// <summary>In milliseconds.</summary>
    public int fadein;

    public int volume = 100;

    /// <summary>Speed and pitch in percent.</summary>
    public int tempo = 100;

    public int balance = 50;
}
