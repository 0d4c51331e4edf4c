namespace Quillmere;

/// <summary>What is seen of a move, and when it lands.</summary>
/// <param name="Lands">The frame. 0: when everything has played.</param>
public readonly record struct Sight(bool IsOverScreen, int Animation, int Lands)
{
    public static Sight Screen(int animation, int lands = 0) => new(true, animation, lands);

    public static Sight OnEach(int animation, int lands = 0) => new(false, animation, lands);
}

/// <summary>A skill that a script knows and no data file does. Moves are shared and never change; each enemy makes its own skill of one.</summary>
public sealed record Move(string Name, Sight Sight, SkillScope Scope, Payload Payload)
{
    private const int CHANNELING_ANIMATION = 619;

    /// <summary>Stands for the enemy's plain blow.</summary>
    public static readonly Move ATTACK = new("", default, SkillScope.SingleEnemy, Payloads.Hit) { DarkensScreen = false };

    public bool CanBeReflected { get; init; } = true;

    public bool DarkensScreen { get; init; } = true;

    /// <summary>Rounds in which it rests after a use. It counts only for moves that their script has learned.</summary>
    public int Cooldown { get; init; }

    /// <summary>0: the usual.</summary>
    public int CastingAnimation { get; init; }

    /// <summary>So many turns of charging, with a bar for all to see, and then the other move.</summary>
    public static Move Charge(int turns, Move then, bool canBeInterrupted = true, string name = StatusEffectText.ChargeUpSkillName) =>
        new(name, Sight.Screen(CHANNELING_ANIMATION), SkillScope.SingleEnemy, Payloads.Charge(turns, canBeInterrupted, then.For)) { CanBeReflected = false };

    internal BattleSkill For(EnemyBattler owner)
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
            CastingAnimationId = CastingAnimation,
            FinishCastingAnimationBeforeStartingMainAnimation = true,
        };
        if (Sight.IsOverScreen)
            (record.MainAnimationId, record.MainAnimationPayloadFrame) = (Sight.Animation, Sight.Lands);
        else
            (record.PerTargetAnimationId, record.PerTargetAnimationPayloadFrame) = (Sight.Animation, Sight.Lands);
        return Sight.IsOverScreen
            ? new EnemySkill(owner, record) { MainPayloadAction = Payload }
            : new EnemySkill(owner, record) { PerTargetPayloadAction = Payload };
    }
}
