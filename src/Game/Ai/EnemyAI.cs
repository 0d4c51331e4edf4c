namespace Quillmere;

/// <summary>
/// The mind of an enemy. Left as it is, it uses one of its record's skills in half of its turns and a plain blow in the others.
/// Strategies change single decisions of that, scripts the whole turn.
/// </summary>
public abstract class EnemyAI
{
    private Channel? _channel;
    private GameEvent? _runningEvent;

    protected EnemyAI(EnemyBattler owner)
    {
        Owner = owner;
        if (MainData.PlayerData.ScoutedEnemies.Contains(owner.Id))
            ApplyScoutingDebuffs();
    }

    public EnemyBattler Owner { get; }

    public BattleScene Battle => Owner.Battle;

    public bool IsChanneling => _channel != null;

    /// <summary>A cue of the battle map that it has called is still playing. Its turn waits for that.</summary>
    public bool RunningEventCommands => _runningEvent is { InterpreterRunning: true, Active: true };

    /// <summary>Asked after <see cref="OnDie"/>.</summary>
    public virtual bool CanDie => true;

    /// <summary>It can't fall, but has lost all the same: the party's defeat is then the end of the fight, not of the game.</summary>
    public virtual bool Defeated => false;

    /// <summary>Whom it has to strike; none when that one is down or out of reach.</summary>
    public Battler? TauntSource => Owner.Find(static effect => effect is { IsTaunt: true, TauntSource: { IsDead: false, Targetable: true } })?.TauntSource;

    /// <summary>What the party has to expect of it at present.</summary>
    public IEnumerable<EnemySkill> Blows => IsHushed ? [Owner.AttackSkill] : Habits;

    /// <summary>All that it does when nobody keeps it from anything.</summary>
    protected virtual IEnumerable<EnemySkill> Habits => [Owner.AttackSkill, .. Owner.Skills.OfType<EnemySkill>()];

    protected virtual int RegularUseSkillChance => 50;

    protected bool StoryModeActive => Battle.StoryModeActive;

    /// <summary>It has only its plain blow. Nobody hushes a boss.</summary>
    protected bool IsHushed => Owner is { IsSilenced: true, AIType: not AIType.Boss };

    /// <summary>Whom it takes for its foes: a confused enemy has the sides mixed up, and a taunted one sees only one.</summary>
    private List<Battler> Foes => TauntSource is { } taunter ? [taunter] : IsConfused ? Battle.ValidEnemies : Battle.ValidPlayers;

    private List<Battler> Friends => IsConfused ? Battle.ValidPlayers : Battle.ValidEnemies;

    private bool IsConfused => Owner.Has(static effect => effect.StatusEffectType == StatusEffectType.Confused);

    public virtual void BeginTurn()
    {
    }

    public virtual void TakeTurn(bool isBonusTurn)
    {
        if (_channel is { } channel)
            UpdateChanneling(channel);
        else
            FindAndUseSkill();
    }

    /// <summary>After every damage, also after one that has felled it.</summary>
    public virtual void OnDamaged(Blow blow)
    {
    }

    public virtual void OnDie()
    {
    }

    public virtual void OnScouted() => ApplyScoutingDebuffs();

    /// <summary>The player would rather hear the story.</summary>
    public virtual void OnStoryMode() => Owner.Damage(Owner.BattlerStats.Hp);

    /// <summary>Once an update, whoever's turn it is.</summary>
    public virtual void Update()
    {
    }

    public virtual void Dispose()
    {
    }

    /// <summary>The other skill's targets are chosen when it is let go.</summary>
    public void BeginChanneling(int channelingTurnsGoal, bool canBeInterrupted, BattleSkill skillToUseWhenFinished)
    {
        _channel = new Channel(channelingTurnsGoal, canBeInterrupted, skillToUseWhenFinished);
        if (!Owner.IsDead)
            Owner.ChargeBar.BeginChanneling(channelingTurnsGoal);
    }

    public void InterruptChanneling()
    {
        if (_channel is not { CanBeInterrupted: true })
            return;
        Owner.Texts.ShowFloatingText(BattleText.Interrupted, SystemColor.Red, FloatingTextAnimation.StaticWithFade);
        StopChanneling();
    }

    public void StopChanneling()
    {
        _channel = null;
        Owner.ChargeBar.StopChanneling();
    }

    /// <summary>Whoever has taunted it, or anybody of the party. Confusion plays no part.</summary>
    public Battler? GetSingleTarget() => TauntSource ?? SelectEnemyTarget(null, Battle.ValidPlayers);

    protected static List<Battler> Alone(Battler? target) => target == null ? [] : [target];

    protected static bool IsHurt(Battler battler) => battler.BattlerStats.Hp < battler.BattlerStats.MaxHp;

    /// <summary>Everybody lacks an effect of no type.</summary>
    protected static bool Lacks(Battler battler, BattleSkill skill) =>
        skill.EffectType == StatusEffectType.None || !battler.Has(effect => effect.StatusEffectType == skill.EffectType);

    /// <summary>Any that fits; any at all when none does.</summary>
    protected static T? PickPreferring<T>(List<T> choices, Predicate<T> fits) where T : class =>
        Dice.Pick(choices.FindAll(fits) is { Count: > 0 } fitting ? fitting : choices);

    protected virtual void FindAndUseSkill()
    {
        var (usable, foes, friends) = (GetUsableSkills(), Foes, Friends);
        if (usable.Count > 0 && ShouldUseSkill(usable, foes, friends) && PickSkillToUse(usable, foes, friends) is { } skill)
            Owner.UseSkill(skill, GetTargetForSkill(skill));
        else if (SelectEnemyTarget(null, foes) is { } target)
            Owner.UseSkill(Owner.AttackSkill, [target], darkenScreen: false);
    }

    protected virtual bool ShouldUseSkill(List<BattleSkill> usableSkills, List<Battler> foes, List<Battler> friends) =>
        !Owner.IsSilenced && Dice.Chance(RegularUseSkillChance);

    protected virtual BattleSkill? PickSkillToUse(List<BattleSkill> usableSkills, List<Battler> foes, List<Battler> friends) => Dice.Pick(usableSkills);

    /// <param name="skill">None for the plain blow.</param>
    protected virtual Battler? SelectEnemyTarget(BattleSkill? skill, List<Battler> viableTargets) =>
        PickPreferring(viableTargets, target => skill is not { IsPrimarilyDebuff: true } || Lacks(target, skill));

    protected virtual Battler? SelectAllyTarget(BattleSkill skill, List<Battler> viableTargets) =>
        PickPreferring(viableTargets, target => skill.IsHeal ? IsHurt(target) : !skill.IsBuff || Lacks(target, skill));

    protected List<Battler> GetTargetForSkill(BattleSkill skill) => skill.Scope switch
    {
        SkillScope.Self => [Owner],
        SkillScope.SingleAlly => Alone(SelectAllyTarget(skill, Friends)),
        SkillScope.AllAllies => Friends,
        SkillScope.Everyone => [.. Friends, .. Foes],
        SkillScope.AllEnemies => Battle.ValidPlayers,
        _ => Alone(SelectEnemyTarget(skill, Foes)),
    };

    /// <summary>Plays a cue of the battle map at once. A map without it stays silent.</summary>
    protected void RunEvent(int eventId)
    {
        if (Battle.BattleMap.GetEvent(eventId) is not { } cue)
            return;
        _runningEvent = cue;
        cue.ForceRunInterpreter();
    }

    private void ApplyScoutingDebuffs() => ScoutingDebuffs.Apply(Owner);

    private List<BattleSkill> GetUsableSkills() =>
        IsHushed ? [] : Owner.Skills.FindAll(skill => skill.CooldownRemaining <= 0 && WouldHelp(skill));

    private bool WouldHelp(BattleSkill skill) =>
        skill.IsHeal ? Battle.Enemies.Any(static friend => !friend.IsDead && IsHurt(friend))
        : skill.IsBuff ? Battle.Enemies.Any(friend => !friend.IsDead && Lacks(friend, skill))
        : !skill.IsPrimarilyDebuff || Battle.ValidPlayers.Exists(foe => Lacks(foe, skill));

    private void UpdateChanneling(Channel channel)
    {
        bool isFull = channel.Advance();
        Owner.ChargeBar.UpdateChannelingProgress(channel.TurnsElapsed);
        if (isFull)
            FinishChanneling(channel);
    }

    private void FinishChanneling(Channel channel)
    {
        StopChanneling();
        Owner.UseSkill(channel.FollowUp, GetTargetForSkill(channel.FollowUp));
    }
}
