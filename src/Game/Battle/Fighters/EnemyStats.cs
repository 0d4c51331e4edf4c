/*
 * Works out an enemy's stats once, when it is made. The order matters: the level decides the
 * strength, that and the difficulty the maximum HP, and only then can HP and MP be filled.
 */
namespace Quillmere;

/// <summary>An enemy's strength in one battle: its record's, or what fits the party, at the player's difficulty.</summary>
public sealed class EnemyStats : CharacterStats
{
    public EnemyStats(EnemyInfo info)
    {
        Level = info.DynamicallyScale ? LevelAgainstParty(info) : info.Level;
        (BasePower, BaseDefense, int maxHp, Experience) =
            info.DynamicallyScale ? info.StrengthAt(Level) : (info.BasePower, info.BaseDefense, info.MaxHp, info.Experience);
        (BaseAgility, BaseWisdom) = (info.BaseAgility, info.BaseWisdom);
        BaseMaxHpOffset = (int)(maxHp * DamageCalculator.DifficultyFactor);
        // Rounding down may leave nothing, and an enemy needs at least some HP.
        if (MaxHp <= 0)
            BaseMaxHpOffset = 1;
        Hp = MaxHp;
        Mp = MaxMp;
    }

    public int Experience { get; }

    public int Level { get; }

    protected internal override bool IncludeRelics => false;

    protected internal override double BaseMaxMpOffset => 0;

    private static int LevelAgainstParty(EnemyInfo info)
    {
        int level = MainData.PlayerData.Party.Select(static member => member.Level).DefaultIfEmpty().Max();
        // Limits of 5 and 20 turn a party's highest level 3 into 5 and 25 into 20. An empty party
        // counts as 0.
        level = level >= info.DynamicScalingMaxLevel ? info.DynamicScalingMaxLevel : Math.Max(level, info.DynamicScalingMinLevel);
        return Math.Min(level, EnemyInfo.ANTICIPATED_PLAYER_STAT_TABLE.Length - 1);
    }
}
