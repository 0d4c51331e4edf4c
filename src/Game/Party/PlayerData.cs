namespace Quillmere;

/// <summary>What the player has: the party, its money and its things.</summary>
public sealed class PlayerData
{
    public int Gold;
}
