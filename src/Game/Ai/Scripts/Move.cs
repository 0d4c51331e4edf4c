namespace Quillmere;

/// <summary>A skill that a script knows and no data file does. Moves are shared and never change; each enemy makes its own skill of one.</summary>
public sealed record Move(string Name, Effect Shows, SkillScope Scope, Payload Payload)
{
    /// <summary>Stands for the enemy's plain blow.</summary>
    public static readonly Move ATTACK = new("", default, SkillScope.SingleEnemy, Payloads.Hit) { DarkensScreen = false };

    public bool CanBeReflected { get; init; } = true;

    public bool DarkensScreen { get; init; } = true;

    /// <summary>Rounds in which it rests after a use. It counts only for moves that their script has learned.</summary>
    public int Cooldown { get; init; }

    /// <summary>None: the usual.</summary>
    public Effect CastingAnimation { get; init; }

    /// <summary>So many turns of charging, with a bar for all to see, and then the other move.</summary>
    public static Move Charge(int turns, Move then, bool canBeInterrupted = true, string name = StatusEffectText.ChargeUpSkillName) =>
        new(name, Effects.ChargeUp, SkillScope.SingleEnemy, Payloads.Charge(turns, canBeInterrupted, then.For)) { CanBeReflected = false };

    internal EnemySkill For(EnemyBattler owner)
    {
        if (ReferenceEquals(this, ATTACK))
            return owner.AttackSkill;
        var record = new Skill
        {
            Name = Name,
            Scope = Scope,
            CanBeReflected = CanBeReflected,
            Cooldown = Cooldown,
            CannotCrit = true,
            CastingAnimationId = CastingAnimation.Id,
            FinishCastingAnimationBeforeStartingMainAnimation = true,
            MainAnimationId = Shows.Main.Id,
            MainAnimationPayloadFrame = Shows.Main.Lands,
            PerTargetAnimationId = Shows.PerTarget.Id,
            PerTargetAnimationPayloadFrame = Shows.PerTarget.Lands,
        };
        return Shows.Wide && Shows.PerTarget == default
            ? new EnemySkill(owner, record) { MainPayloadAction = Payload }
            : new EnemySkill(owner, record) { PerTargetPayloadAction = Payload };
    }
}
