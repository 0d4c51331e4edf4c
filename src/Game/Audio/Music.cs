namespace Quillmere;

/// <summary>A wish for music, as maps, scripts and saves write it down.</summary>
public sealed class Music
{
    /// <summary>A clip of the music folder; "(OFF)" for silence.</summary>
    public string name = "";

    /// <summary>In milliseconds.</summary>
    public int fadein;

    public int volume = 100;

    /// <summary>Speed and pitch in percent.</summary>
    public int tempo = 100;

    public int balance = 50;
}
