namespace Quillmere;

/// <summary>
/// Somebody in a battle, of the party or against it. Skills, items and scripts change it through here, and it shows what happens
/// to it. The amounts are the <see cref="DamageCalculator"/>'s business.
/// </summary>
public abstract class Battler : IColorable, ITurnTaker
{
    private const int TURN_ICON_SIZE = 18;
    private const float COMES_BACK_IN = 0.13f, FIRST_SEEN = 0.2f;

    private readonly BattlerEffects _effects;
    private readonly BattlerTurn _turn;
    private readonly AnimationList _effectAnimations = new();
    private readonly ColorAdjuster _return = new();
    private bool _isDazedAgain;

    /// <param name="middle">Where it stands.</param>
    protected Battler(CharacterStats stats, string name, Anchor middle, int z, Anchors anchors)
    {
        (BattlerStats, Name, (X, Y), Z, Anchors) = (stats, name, middle, z, anchors);
        BattlerNode = new Node(name);
        Texts = new BattlerTexts(this);
        _effects = new BattlerEffects(this);
        _turn = new BattlerTurn(this);
    }

    public BattleScene Battle { get; } = BattleScene.Instance;

    /// <summary>Of its actor, or of its kind of enemy.</summary>
    public abstract int Id { get; }

    public abstract int Level { get; }

    public string Name { get; set; }

    /// <summary>A party member's are its actor itself.</summary>
    public CharacterStats BattlerStats { get; }

    public List<BattleSkill> Skills { get; } = [];

    public int X { get; }

    public int Y { get; }

    public int Z { get; }

    public abstract int SpriteWidth { get; }

    public abstract int SpriteHeight { get; }

    public Anchors Anchors { get; set; }

    public Node BattlerNode { get; }

    public BattlerTexts Texts { get; }

    public Texture? TurnIcon { get; } = ResourceUtility.LoadTexture("Icons", "Turn Icons");

    public Rect TurnIconRect { get; set; }

    public abstract Color TurnIconColor { get; }

    public virtual bool Visible { get => BattlerNode.Active; set => BattlerNode.Active = value; }

    public abstract Color Color { get; set; }

    Color IColorable.RestingColor => Color.Neutral;

    public bool Targetable { get; set; } = true;

    public bool IncludeInTurnOrderWhenInvisible { get; set; } = true;

    public virtual bool ExcludeTurnNextRound { get; set; }

    public bool FirstStrike { get; protected init; }

    /// <summary>Its next turn comes after the others'.</summary>
    public bool Dazed { get; private set; }

    /// <summary>In the round after this one it comes after the others.</summary>
    public bool IsLastNextRound => Dazed && (_isDazedAgain || !IsStillToAct);

    public bool IsDefending { get; private set; }

    /// <summary>The next round brings a berserker's first rage in place of MP.</summary>
    public bool SkipNextRegen { get; set; }

    /// <summary>Its last turn has ended.</summary>
    public bool IsDone => _turn.IsDone;

    public bool Waiting => _turn.Waiting;

    public bool WaitedLastTurn => _turn.WaitedLastTurn;

    /// <summary>It has a turn in this round that it hasn't begun.</summary>
    public bool IsStillToAct => _turn.IsToCome;

    public List<Action> OnDieEvents { get; } = [];

    /// <summary>In the order in which they came, an entry for each stack.</summary>
    public IReadOnlyList<StatusEffect> StatusEffects => _effects.Entries;

    public IReadOnlyList<StatusEffectDisplay> StatusEffectDisplays => _effects.Displays;

    public bool IsDead => BattlerStats.Hp <= 0;

    /// <summary>It has left the field for good. A skill may still be on its way to it, or from it.</summary>
    public bool IsGone => !BattlerNode.Exists;

    public bool CanAct => !IsDead && !Has(static effect => effect.CannotAct);

    public bool IsSilenced => Has(static effect => effect.CannotUseSkills);

    public bool HasReraise => Has(static effect => effect.Reraise);

    public bool HasElvenFocus => Has(static effect => effect.StatusEffectType == StatusEffectType.ElvenFocus);

    public bool ReflectMagic => Has(static effect => effect.ReflectSpells);

    public bool DontReflectSpellsAtCaster => Has(static effect => effect is { ReflectSpells: true, DontReflectSpellsAtCaster: true });

    public Action<Battler>? ActionToPerformOnReflection => Find(static effect => effect.ActionToPerformOnReflection != null)?.ActionToPerformOnReflection;

    public int TurnsStunned =>
        StatusEffects.Where(static effect => effect.CannotAct).Select(static effect => Math.Max(1, effect.TurnsRemaining)).DefaultIfEmpty().Max();

    public bool HasActiveEffectAnimations => _effectAnimations.IsPlaying;

    /// <summary>The pose that it comes back to.</summary>
    public virtual BattlerAnimationType DefaultAnimation => BattlerAnimationType.IdleStance;

    public virtual void Damage(Blow blow)
    {
        if (blow.Amount == 0)
        {
            DodgeAttack();
            return;
        }
        if (!blow.IgnoresInvulnerability && Has(static effect => effect.Invulnerability))
            blow = blow with { Amount = 0 };
        BattlerStats.Hp = HpAfter(blow.Amount);
        if (blow.IsCritical)
            ApplyEffectAnimation(Effects.Critical);
        Texts.ShowDamage(blow);
        if (blow.IsBlocked)
            ApplyEffectAnimation(Effects.Blocked);
        Battle.Chronicle?.Damaged(this, blow.Amount);
        if (IsDead)
            Die();
        else if (!blow.IsNoHit)
            _effects.TakeHit(blow);
    }

    /// <summary>Shows the whole amount, also when less was missing.</summary>
    public void Heal(int amount, bool canRevive = false)
    {
        bool wasDead = IsDead;
        if (wasDead && !canRevive)
            return;
        BattlerStats.Hp += amount;
        if (wasDead && !IsDead)
            Revive();
        Texts.ShowFloatingNumber($"{amount}", SystemColor.ColorHeal);
        Battle.Chronicle?.Healed(this, amount);
    }

    public void RestoreMp(int amount)
    {
        if (IsDead)
            return;
        BattlerStats.Mp += amount;
        if (BattlerStats.SpecializationClass == CharacterSpecializationClass.Berserker)
            Texts.ShowFloatingNumber(Localization.Localize(BattleText.RageGenerated, $"{amount}"), SystemColor.RageBarRed, doNotLocalize: true);
        else
            Texts.ShowFloatingNumber($"{amount}", SystemColor.ColorMp);
    }

    public virtual void Die()
    {
        BattlerStats.Hp = 0;
        foreach (var consequence in OnDieEvents.ToArray())
            consequence();
        if (!HasReraise)
            Battle.TurnQueue.QueueAnimation(TurnAnimationType.SlideDownAndFadeOut, this);
    }

    public void DodgeAttack()
    {
        if (IsDead)
            return;
        ApplyEffectAnimation(Effects.Dodged);
        Texts.ShowInsteadOfNumber(BattleText.Dodge);
    }

    public void Resist() => Texts.ShowFloatingText(BattleText.Resisted, SystemColor.ColorDefault, FloatingTextAnimation.StaticWithFade);

    public void ReflectSpell()
    {
        _effects.SpendReflection();
        ApplyEffectAnimation(Effects.Returned);
    }

    public StatusEffect? Find(Predicate<StatusEffect> match) => _effects.Find(match);

    public StatusEffect? Find(string effectName) => Find(effect => effect.Name == effectName);

    public bool Has(Predicate<StatusEffect> match) => Find(match) != null;

    public bool Has(string effectName) => Find(effectName) != null;

    public int StacksOf(string effectName) => StatusEffects.Count(effect => effect.Name == effectName);

    public virtual void ApplyStatusEffect(StatusEffect effect, bool showFloatingText = true) => _effects.Apply(effect, showFloatingText);

    /// <param name="removeAllStacks">Of the icon. Of the entries only one goes.</param>
    public virtual void RemoveStatusEffect(StatusEffect? effect, bool removeAllStacks = false, bool dontShowFloatingText = false)
    {
        if (effect != null)
            _effects.Remove(effect, removeAllStacks, dontShowFloatingText);
    }

    /// <returns>How many there were.</returns>
    public int RemoveStatusEffects(Func<StatusEffect, bool> match, bool removeAllStacks = false, bool dontShowFloatingText = false)
    {
        StatusEffect[] effects = [.. StatusEffects.Where(match)];
        foreach (var effect in effects)
            RemoveStatusEffect(effect, removeAllStacks, dontShowFloatingText);
        return effects.Length;
    }

    /// <summary>Makes room for a new effect of this name.</summary>
    public void RemoveQuietly(string effectName) => RemoveStatusEffect(Find(effectName), removeAllStacks: true, dontShowFloatingText: true);

    public virtual void BeginRound() => _turn.BeginRound();

    public void BeginTurn()
    {
        (Dazed, _isDazedAgain) = (_isDazedAgain, false);
        if (IsDefending)
        {
            IsDefending = false;
            SetAnimation(DefaultAnimation);
        }
        _turn.Begin();
    }

    /// <summary>In this round its effects will count down once more.</summary>
    public bool HasYetToTick(StatusEffectExpirationTime when) => _turn.HasYetToTick(when);

    /// <summary>For those who never have a turn of their own.</summary>
    public void BeginTurnButOnlyTickDebuffs() => _turn.TickHpMpDebuffs();

    /// <summary>Its skill plays on, whatever the battle waits for.</summary>
    public void UpdateTurnParallel() => _turn.UpdateSkill();

    public void UpdateTurn() => _turn.Update();

    public void UseSkill(BattleSkill skill, IEnumerable<Battler> targets, bool darkenScreen = true)
    {
        if (darkenScreen)
            Battle.DarkenScreenForSkill();
        _turn.SkillInUse = skill;
        if (!skill.Skill.HideCasterDuringCastingAnimation && !skill.HasCastingAnimation)
            SetAnimation(BattlerAnimationType.SkillUse);
        Battler[] chosen = [.. targets];
        Battle.Chronicle?.Used(skill, chosen);
        skill.Use(chosen, startDelayInFrames: darkenScreen ? 1 : 0);
        Texts.ShowSkillUseText(skill.Name);
        BattlerStats.Mp -= skill.MpCost;
        if (skill.Skill.Cooldown > 0)
            skill.CooldownRemaining = skill.Skill.Cooldown + 1;
        if (skill.IsUltimate)
            Battle.UltManager.SpendUlt();
    }

    public void Defend()
    {
        IsDefending = true;
        SetAnimation(DefaultAnimation);
    }

    /// <summary>It acts again at the end of the round.</summary>
    public void Wait()
    {
        _turn.Wait();
        Battle.TurnQueue.QueueAnimation(TurnAnimationType.MoveToEndOfCurrentRound, this);
    }

    /// <summary>Whoever waits for a late turn already is late for the one after it, too.</summary>
    public void Daze()
    {
        _isDazedAgain = Dazed && IsStillToAct;
        Dazed = true;
        Battle.TurnQueue.QueueAnimation(IsLastNextRound ? TurnAnimationType.MoveToEndOfNextRound : TurnAnimationType.MoveToEndOfCurrentRound, this);
    }

    /// <summary>Enemies have only one pose.</summary>
    public virtual void SetAnimation(BattlerAnimationType animType)
    {
    }

    /// <summary>From the side of a foe, where it was last seen fading.</summary>
    public void ComeBack()
    {
        _return.CurrentColor = Color = Color.Neutral.WithAlpha(FIRST_SEEN);
        _return.SetColor(Color.Neutral, COMES_BACK_IN);
    }

    /// <summary>Plays once, in front of it: on its middle, if no other place is given.</summary>
    public void ApplyEffectAnimation(Effect effect, Anchor? at = null)
    {
        var (x, y) = at ?? new Anchor(X, Y);
        if (!IsGone && AnimationRecords.Find(effect.Id) is { } record)
            _effectAnimations.Add(new BattleAnimation(GameScreen.BattleScreen, record, x, y, Z + 1,
                BattlerNode, fastAnimations: CustomSettings.FastBattleAnimations));
    }

    public virtual void UpdateAnimations()
    {
        Texts.Update();
        _effectAnimations.Update();
        if (!_return.IsChangingColor)
            return;
        _return.Update();
        Color = _return.CurrentColor;
    }

    public virtual void Dispose()
    {
        _effectAnimations.Dispose();
        Texts.Dispose();
        _effects.DisposeDisplays();
        BattlerNode.Destroy();
    }

    /// <summary>The battle ends in the middle of its turn.</summary>
    internal void AbortSkill() => _turn.SkillInUse?.Abort();

    protected internal abstract void BeginTakingTurn();

    /// <summary>Until it calls <see cref="FinishTakingTurn"/>; not while its skill plays.</summary>
    protected internal abstract void UpdateTakingTurn();

    protected void FinishTakingTurn() => _turn.Finish();

    protected virtual int HpAfter(int damage) => BattlerStats.Hp - damage;

    /// <summary>Counted from the upper left of the sheet.</summary>
    public Rect TurnIconAt(int column, int row)
    {
        var area = new Rect(column * TURN_ICON_SIZE, row * TURN_ICON_SIZE, TURN_ICON_SIZE, TURN_ICON_SIZE);
        return TurnIcon?.FromTop(area) ?? area;
    }

    private void Revive()
    {
        Battle.TurnQueue.AddBattler(this);
        CommonEffects.PROTECTION.Apply(this, this);
        SetAnimation(DefaultAnimation);
    }
}
