namespace Quillmere;

/// <summary>A skill of an enemy: a record that says how it looks, and payloads that say what it does.</summary>
public class EnemySkill : BattleSkill
{
    public EnemySkill(EnemyBattler caster, SkillIds skillId) : this(caster, new CharacterSkill(skillId).Skill)
    {
    }

    public EnemySkill(EnemyBattler caster, Skill skill)
        : base(caster, new CharacterSkill(skill), new AnimationOverrides(Casting: skill.CastingAnimationId > 0 ? 0 : Effects.Casting.Id)) =>
        EnemyCaster = caster;

    public EnemyBattler EnemyCaster { get; }

    public Payload? MainPayloadAction { get; init; }

    public Payload? PerTargetPayloadAction { get; init; }

    /// <summary>When everything has played.</summary>
    public Payload? LastPayload { get; init; }

    /// <summary>Round its upper right corner.</summary>
    protected internal override Anchor CasterAnchor => base.CasterAnchor.Moved(Caster.SpriteWidth / 2, -Caster.SpriteHeight / 2);

    /// <returns>The weakest and the strongest that it can do to this target; none if it is no blow.</returns>
    public (int Least, int Most)? Reckon(Battler target) => (PerTargetPayloadAction ?? MainPayloadAction)?.Reckon?.Invoke(this, target);

    protected internal override void HandleMainPayloadFrame() => MainPayloadAction?.Land(this);

    protected internal override void HandlePerTargetPayloadFrame() => PerTargetPayloadAction?.Land(this);

    protected override void SkillUseFinished()
    {
        LastPayload?.Land(this);
        base.SkillUseFinished();
    }
}
