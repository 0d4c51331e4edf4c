namespace Quillmere;

/// <summary>Everything that a save keeps, as one tree of plain records.</summary>
public sealed class SaveFile
{
    /// <summary>Game seconds played.</summary>
    public float SecondsElapsed { get; set; }

    public PlayerData PlayerData = new();
}
