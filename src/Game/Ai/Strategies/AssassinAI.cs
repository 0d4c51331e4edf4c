namespace Quillmere;

/// <summary>It wants to hurt, and goes for whoever it thinks will have the least left.</summary>
public sealed class AssassinAI(EnemyBattler owner) : EnemyAI(owner)
{
    protected override bool ShouldUseSkill(List<BattleSkill> usableSkills, List<Battler> foes, List<Battler> friends) =>
        Dice.Chance(usableSkills.Exists(static skill => !skill.IsBuff && !skill.IsHeal) ? 80 : 20);

    protected override Battler? SelectEnemyTarget(BattleSkill? skill, List<Battler> viableTargets)
    {
        if (skill is { IsPrimarilyDebuff: true } && GetTargetsWithoutEffect(viableTargets, skill.EffectType) is { Count: > 0 } spared)
            viableTargets = spared;
        return viableTargets.MinBy(target => target.BattlerStats.Hp - GuessDamage(skill, target.BattlerStats));
    }

    // Its own rule of thumb; the real formula is beyond it.
    private int GuessDamage(BattleSkill? skill, CharacterStats target)
    {
        var own = Owner.BattlerStats;
        bool isPhysical = skill == null || skill.DamageType == DamageType.Physical;
        int attack = (int)(isPhysical ? own.PhysicalDamage : own.MagicalDamage), defense = isPhysical ? target.Defense : (int)target.MagicalDefense;
        return (int)((1 - Math.Clamp(defense - attack, 0, 100) / 100f) * (skill?.Potency ?? attack));
    }
}
