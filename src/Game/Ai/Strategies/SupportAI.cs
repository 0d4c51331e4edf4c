/*
 * Filters the usable skills by what the friends need at this moment. NeededHeals and NeededBuffs
 * decide both how likely a skill is and which one is drawn, with Others as the fallback of both,
 * so the two steps must keep using the same filters.
 */
namespace Quillmere;

/// <summary>It looks after its friends, and fights only when they need nothing.</summary>
public sealed class SupportAI(EnemyBattler owner) : EnemyAI(owner)
{
    /// <summary>
    /// The first arm that fits counts, so 80 means buffs without heals. The last gives 0 when
    /// PickSkillToUse would come back empty.
    /// </summary>
    protected override bool ShouldUseSkill(List<BattleSkill> usableSkills, List<Battler> foes, List<Battler> friends) =>
        Dice.Chance((NeededHeals(usableSkills, friends).Count, NeededBuffs(usableSkills, friends).Count) switch
        {
            ( > 0, > 0) => 90,
            (_, > 0) => 80,
            ( > 0, _) => 70,
            _ => Others(usableSkills).Count > 0 ? 30 : 0,
        });

    /// <summary>
    /// Heals and buffs share one draw; a skill flagged as both would be in it twice.
    /// </summary>
    protected override BattleSkill? PickSkillToUse(List<BattleSkill> usableSkills, List<Battler> foes, List<Battler> friends) =>
        Dice.Pick([.. NeededHeals(usableSkills, friends), .. NeededBuffs(usableSkills, friends)]) ?? Dice.Pick(Others(usableSkills));

    protected override Battler? SelectAllyTarget(BattleSkill skill, List<Battler> viableTargets) =>
        PickPreferring(viableTargets, target => skill.IsHeal ? IsHurt(target) : Lacks(target, skill));

    private static List<BattleSkill> NeededHeals(List<BattleSkill> skills, List<Battler> friends) =>
        skills.FindAll(skill => skill.IsHeal && friends.Exists(IsHurt));

    private static List<BattleSkill> NeededBuffs(List<BattleSkill> skills, List<Battler> friends) =>
        skills.FindAll(skill => skill.IsBuff && friends.Exists(friend => Lacks(friend, skill)));

    private static List<BattleSkill> Others(List<BattleSkill> skills) => skills.FindAll(static skill => !skill.IsHeal && !skill.IsBuff);
}
