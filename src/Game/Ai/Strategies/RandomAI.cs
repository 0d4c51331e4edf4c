namespace Quillmere;

/// <summary>It has no plan.</summary>
public sealed class RandomAI(EnemyBattler owner) : EnemyAI(owner);

/// <summary>It has no plan either, but never a plain blow while it has anything else.</summary>
public sealed class HolyLandSpiritAI(EnemyBattler owner) : EnemyAI(owner)
{
    protected override int RegularUseSkillChance => 100;
}
