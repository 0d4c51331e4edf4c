/*
 * Gives the heroes' plain attacks a common form. The constructor makes up a skill record from two
 * animations and a damage type, and the payload frame then hits the first target with Potency. A
 * subclass chooses the animations and the type, and may change PlainPotency, the payload or what
 * follows the attack.
 */
namespace Quillmere;

/// <summary>A hero's plain attack. It has no record: the hero leaves its place with one animation, and strikes with another.</summary>
public abstract class PlayerAttack(int stepsOut, Effect attack, PlayerBattler owner, DamageType damageType)
    : BattleSkill(owner, new CharacterSkill(new Skill
    {
        CastingAnimationId = stepsOut,
        PerTargetAnimationId = attack.Id,
        PerTargetAnimationPayloadFrame = attack.Lands,
        DamageType = damageType,
        HideCasterDuringCastingAnimation = true,
        HideCasterAfterCastingAnimation = true,
        FinishCastingAnimationBeforeStartingMainAnimation = true,
        CannotBeDodged = true,
    }))
{
    // Keeps the owner as a PlayerBattler, so that subclasses reach its Actor without a cast.
    public PlayerBattler Player { get; } = owner;

    // The relic's point goes on top of PlainPotency: 10 becomes 11. Override PlainPotency and not
    // this, or the point is lost.
    public override int Potency => PlainPotency + (MainData.PlayerData.HasRelicTalon ? 1 : 0);

    protected virtual int PlainPotency => 10;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // With no target left the frame passes without a hit. Enchantments must be allowed here by
        // name to leave their debuffs.
        if (FirstTarget is { } target)
            DamageTarget(target, canApplyEnchantmentDebuffs: true);
    }
}

public sealed class AldricAttack(PlayerBattler owner) : PlayerAttack(Effects.ALDRIC_STEPS_OUT, Effects.AldricsAttack, owner, DamageType.Physical);

public sealed class BerserkerAttack(PlayerBattler owner) : PlayerAttack(Effects.BERSERKER_STEPS_OUT, Effects.AxeAttack, owner, DamageType.Physical);

public sealed class MiraAttack(PlayerBattler owner) : PlayerAttack(Effects.MIRA_STEPS_OUT, Effects.MirasAttack, owner, DamageType.Magic);

/// <summary>
/// The type is settled when the attack is made; a later change of specialization needs a new
/// attack.
/// </summary>
public sealed class DuvoAttack(PlayerBattler owner) : PlayerAttack(Effects.DUVO_STEPS_OUT, Effects.DuvosAttack, owner,
    owner.Actor.SpecializationClass == CharacterSpecializationClass.Valkyrie ? DamageType.Unaspected : DamageType.Physical);

/// <summary>He gets his breath back while he strikes.</summary>
public sealed class CorinAttack(PlayerBattler owner) : PlayerAttack(Effects.CORIN_STEPS_OUT, Effects.CorinsAttack, owner, DamageType.Magic)
{
    protected override void SkillUseFinished()
    {
        base.SkillUseFinished();
        // Half of his maximum, cut to a whole number: 45 MaxMp restore 22.
        Caster.RestoreMp((int)(Caster.BattlerStats.MaxMp * 0.5));
    }
}
