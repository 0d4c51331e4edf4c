namespace Quillmere;

/// <summary>A wish for a sound, as maps, scripts and animations write it down.</summary>
public sealed class Sound
{
    /// <summary>A clip of the sound folder.</summary>
    public string name = "";

    public int volume = 100;

    /// <summary>Speed and pitch in percent.</summary>
    public int tempo = 100;

    /// <summary>0 left, 50 both, 100 right. What lies between plays on both sides, softer the further it is from 50.</summary>
    public int balance = 50;
}
