/*
 * Describes one battle group as plain data: its enemies by id, the rules of the fight and the
 * extra rewards.
 */
namespace Quillmere;

/// <summary>Enemies that are met together.</summary>
public sealed class Troop : IRecord
{
    public int Id;
    public string Name = "";
    public bool DisallowEscape;
    public bool ReduceEnemiesBasedOnPartySize;
    public int ExpectedPartySize;
    public bool SetSwitchOnVictory;
    public int SwitchToSetOnVictory;
    public bool NoGameOverOnDefeated;

    /// <summary>The map the battle is fought on.</summary>
    public int MapId;

    public TroopEnemy[] Enemies = [];
    public int BonusGold;
    public int BonusExperience;
    public LootTableItem[] BonusLoot = [];

    /// <summary>
    /// Implemented explicitly because the field already has the name Id; Json writes only the
    /// field.
    /// </summary>
    int IRecord.Id => Id;
}

public sealed class TroopEnemy
{
    public int EnemyId;
}
