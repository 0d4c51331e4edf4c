/*
 * Steers an enemy by one question: does some foe still lack the effect of a debuff it can use? The
 * chance, the pick and the target all rest on Lacks, so a debuff that is chosen also finds someone
 * to take it.
 */
namespace Quillmere;

/// <summary>It hands its ailments out to whoever hasn't got them yet.</summary>
public sealed class DisablerAI(EnemyBattler owner) : EnemyAI(owner)
{
    /// <summary>
    /// The 0 is for when only debuffs remain that every foe already has; PickSkillToUse would then
    /// find nothing.
    /// </summary>
    protected override bool ShouldUseSkill(List<BattleSkill> usableSkills, List<Battler> foes, List<Battler> friends) =>
        Dice.Chance(LiveDebuffs(usableSkills, foes).Count > 0 ? 90 : Others(usableSkills).Count > 0 ? 70 : 0);

    protected override BattleSkill? PickSkillToUse(List<BattleSkill> usableSkills, List<Battler> foes, List<Battler> friends) =>
        Dice.Pick(LiveDebuffs(usableSkills, foes)) ?? Dice.Pick(Others(usableSkills));

    /// <summary>
    /// Without a skill every target passes the test, so none is preferred.
    /// </summary>
    protected override Battler? SelectEnemyTarget(BattleSkill? skill, List<Battler> viableTargets) =>
        PickPreferring(viableTargets, target => skill == null || Lacks(target, skill));

    private static List<BattleSkill> LiveDebuffs(List<BattleSkill> skills, List<Battler> foes) =>
        skills.FindAll(skill => skill.IsPrimarilyDebuff && foes.Exists(foe => Lacks(foe, skill)));

    private static List<BattleSkill> Others(List<BattleSkill> skills) => skills.FindAll(static skill => !skill.IsPrimarilyDebuff);
}
