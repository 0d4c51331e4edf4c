/*
 * Picks the class that carries out a skill from its id, and the basic attack from a player's base
 * class and specialization. Player skills come from the switch below, enemy skills from
 * EnemySkillCatalogue, and an id that neither knows ends in the same InvalidDataException. The
 * player skills and attacks are built anew at each call, because a skill keeps its targets,
 * cooldown and running use in itself.
 */
using static Quillmere.CharacterBaseClass;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.SkillIds;

namespace Quillmere;

/// <summary>Turns the numbers of the data into skills that work. Every battler gets its own.</summary>
public static class BattleSkillFactory
{
    /// <summary>
    /// A base skill and the one it grows into can share a class, as DuvoFirstAid and DuvoCleanse
    /// do. MiraChannel needs its prefix because the class of that name would hide the imported id.
    /// </summary>
    public static BattleSkill GetSkill(PlayerBattler owner, CharacterSkill skill) => skill.SkillId switch
    {
        DuvoScout => new ScoutSkill(owner, skill),
        DuvoBasePowerShot or DuvoChargedShot => new ChargedShotSkill(owner, skill),
        DuvoBaseRapidFire or DuvoEnhancedRapidFire => new RapidFireSkill(owner, skill),
        DuvoFirstAid or DuvoCleanse => new CleanseSkill(owner, skill),
        DuvoElvenFocus => new ElvenFocusSkill(owner, skill),
        DuvoUlt => new DuvoUltSkill(owner, skill),

        AldricTaunt => new ShieldBashSkill(owner, skill),
        AldricPowerAttack => new PowerAttackSkill(owner, skill),
        AldricWhirlwind => new WhirlwindSkill(owner, skill),
        AldricReflect => new ReflectSkill(owner, skill),
        AldricMark => new MarkSkill(owner, skill),
        AldricUlt => new AldricUltSkill(owner, skill),

        MiraFire => new FireSkill(owner, skill),
        MiraEarth => new EarthSkill(owner, skill),
        MiraLightning => new LightningSkill(owner, skill),
        MiraIce => new IceSkill(owner, skill),
        SkillIds.MiraChannel => new MiraChannel(owner, skill),
        MiraUlt => new MiraUltSkill(owner, skill),

        CorinHolyBlast => new HolyBlastSkill(owner, skill),
        CorinHeal => new HealSkill(owner, skill),
        CorinRevive => new ReviveSkill(owner, skill),
        CorinRegen => new RegenSkill(owner, skill),
        CorinHasteSlow => new TimeManipulationSkill(owner, skill),
        CorinUlt => new CorinUltSkill(owner, skill),

        _ => throw NotFound(skill.SkillId),
    };

    public static BattleSkill GetSkill(EnemyBattler owner, SkillIds skillId) => EnemySkillCatalogue.Make(owner, skillId) ?? throw NotFound(skillId);

    /// <summary>
    /// The first matching arm wins: a Warrior who is a Berserker gets BerserkerAttack, any other
    /// Warrior AldricAttack. Whoever is no Warrior, Mage or Bard ends at DuvoAttack, so no pair
    /// throws here.
    /// </summary>
    public static PlayerAttack GetAttack(PlayerBattler owner) => (owner.Actor.BaseClass, owner.Actor.SpecializationClass) switch
    {
        (Warrior, Berserker) => new BerserkerAttack(owner),
        (Warrior, _) => new AldricAttack(owner),
        (Mage, BattleMage) => new BattleMageAttack(owner),
        (Mage, _) => new MiraAttack(owner),
        (Bard, _) => new CorinAttack(owner),
        _ => new DuvoAttack(owner),
    };

    /// <summary>
    /// Returns the exception instead of throwing it, so that a switch arm and a ?? can both throw
    /// it in place.
    /// </summary>
    private static InvalidDataException NotFound(SkillIds skillId) => new($"Skill not found: {skillId}");
}
