namespace Quillmere;

/// <summary>A hero's plain attack. It has no record: the hero leaves its place with one animation, and strikes with another.</summary>
public abstract class PlayerAttack(int preAttackAnimationId, int attackAnimationId, int payloadFrame, PlayerBattler owner, DamageType damageType)
    : BattleSkill(owner, new CharacterSkill(new Skill
    {
        CastingAnimationId = preAttackAnimationId,
        PerTargetAnimationId = attackAnimationId,
        PerTargetAnimationPayloadFrame = payloadFrame,
        DamageType = damageType,
        HideCasterDuringCastingAnimation = true,
        HideCasterAfterCastingAnimation = true,
        FinishCastingAnimationBeforeStartingMainAnimation = true,
        CannotBeDodged = true,
    }))
{
    public PlayerBattler Player { get; } = owner;

    public override int Potency => PlainPotency + (MainData.PlayerData.HasRelicTalon ? 1 : 0);

    protected virtual int PlainPotency => 10;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        if (FirstTarget is { } target)
            DamageTarget(target, canApplyEnchantmentDebuffs: true);
    }
}

public sealed class AldricAttack(PlayerBattler owner) : PlayerAttack(51, 46, payloadFrame: 40, owner, DamageType.Physical);

public sealed class BerserkerAttack(PlayerBattler owner) : PlayerAttack(513, 508, payloadFrame: 34, owner, DamageType.Physical);

public sealed class MiraAttack(PlayerBattler owner) : PlayerAttack(74, 70, payloadFrame: 49, owner, DamageType.Magic);

public sealed class DuvoAttack(PlayerBattler owner) : PlayerAttack(21, 16, payloadFrame: 51, owner,
    owner.Actor.SpecializationClass == CharacterSpecializationClass.Valkyrie ? DamageType.Unaspected : DamageType.Physical);

/// <summary>He gets his breath back while he strikes.</summary>
public sealed class CorinAttack(PlayerBattler owner) : PlayerAttack(102, 98, payloadFrame: 47, owner, DamageType.Magic)
{
    protected override void SkillUseFinished()
    {
        base.SkillUseFinished();
        Caster.RestoreMp((int)(Caster.BattlerStats.MaxMp * 0.5));
    }
}
