namespace Quillmere;

/// <summary>
/// The mind of an enemy. Left as it is, it uses one of its record's skills in half of its turns and a plain blow in the others.
/// Strategies change single decisions of that, scripts the whole turn.
/// </summary>
public abstract class EnemyAI
{
    private Channel? _channel;

    protected EnemyAI(EnemyBattler owner)
    {
        Owner = owner;
        if (MainData.PlayerData.ScoutedEnemies.Contains(owner.Id))
            ApplyScoutingDebuffs();
    }

    public EnemyBattler Owner { get; }

    public BattleScene Battle => Owner.Battle;

    public bool IsChanneling => _channel != null;

    /// <summary>Turns that what it charges needs.</summary>
    public int ChannelingTurnsGoal => _channel?.TurnsGoal ?? 0;

    public virtual bool CanChannelingBeInterrupted => _channel is { CanBeInterrupted: true };

    /// <summary>The last cue of the battle map that it has called.</summary>
    public GameEvent? RunningEvent { get; private set; }

    /// <summary>That cue is still playing. Its turn waits for that.</summary>
    public bool RunningEventCommands => RunningEvent is { InterpreterRunning: true, Active: true };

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

    /// <summary>All see how far it has charged.</summary>
    protected virtual bool ShowChannelingBar => true;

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

    /// <summary>For a stun that breaks what it charges. Others only cost it the turn.</summary>
    public virtual void OnStunned() => InterruptChanneling();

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

    /// <param name="target">Whom the other skill is for; the charge ends when that one falls. Without one, targets are chosen when it is let go.</param>
    public void BeginChanneling(int channelingTurnsGoal, bool canBeInterrupted, BattleSkill skillToUseWhenFinished, Battler? target = null)
    {
        _channel = new Channel(channelingTurnsGoal, canBeInterrupted, skillToUseWhenFinished, target);
        if (ShowChannelingBar && !Owner.IsDead)
            Owner.ChargeBar.BeginChanneling(channelingTurnsGoal);
    }

    public void InterruptChanneling()
    {
        if (!CanChannelingBeInterrupted)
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

    protected static bool Lacks(Battler battler, BattleSkill skill) => Lacks(battler, skill.EffectType);

    protected static List<Battler> GetTargetsWithoutEffect(List<Battler> viableTargets, StatusEffectType effectType) =>
        viableTargets.FindAll(target => Lacks(target, effectType));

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
        RunningEvent = cue;
        cue.ForceRunInterpreter();
    }

    // Everybody lacks an effect of no type.
    private static bool Lacks(Battler battler, StatusEffectType effectType) =>
        effectType == StatusEffectType.None || !battler.Has(effect => effect.StatusEffectType == effectType);

    private void ApplyScoutingDebuffs() => ScoutingDebuffs.Apply(Owner);

    private List<BattleSkill> GetUsableSkills() =>
        IsHushed ? [] : Owner.Skills.FindAll(skill => skill.CooldownRemaining <= 0 && WouldHelp(skill));

    private bool WouldHelp(BattleSkill skill) =>
        skill.IsHeal ? Battle.Enemies.Any(static friend => !friend.IsDead && IsHurt(friend))
        : skill.IsBuff ? Battle.Enemies.Any(friend => !friend.IsDead && Lacks(friend, skill))
        : !skill.IsPrimarilyDebuff || Battle.ValidPlayers.Exists(foe => Lacks(foe, skill));

    private void UpdateChanneling(Channel channel)
    {
        if (channel.Target is { IsDead: true })
        {
            InterruptChanneling();
            // Also what nobody could break: it would charge for ever.
            StopChanneling();
            return;
        }
        bool isFull = channel.Advance();
        Owner.ChargeBar.UpdateChannelingProgress(channel.TurnsElapsed);
        if (isFull)
            FinishChanneling(channel);
    }

    private void FinishChanneling(Channel channel)
    {
        StopChanneling();
        Owner.UseSkill(channel.FollowUp, channel.Target is { } target ? [target] : GetTargetForSkill(channel.FollowUp));
    }
}
