namespace Quillmere;

/// <summary>The poses of a party member in battle. Its file writes its names in small letters.</summary>
public sealed class BattlerAnimation : IRecord
{
    public int ID;
    public string name = "";
    public int speed;
    public BattlerAnimationExtension[] base_data = [];
    public BattlerAnimationExtension[] weapon_data = [];

    int IRecord.Id => ID;
}

public sealed class BattlerAnimationExtension
{
    public int ID;
    public string name = "";

    /// <summary>The sheet.</summary>
    public string battler_name = "";

    public int battler_index;
    public int animation_type;
    public int animation_id = 1;
}
