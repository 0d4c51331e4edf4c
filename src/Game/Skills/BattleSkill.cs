namespace Quillmere;

/// <summary>
/// Anything that a battler does with its turn. It belongs to one battler for one battle. What it does never happens at once,
/// but in one of two hooks, when its animations get there: <see cref="HandleMainPayloadFrame"/> with what plays over the
/// screen, <see cref="HandlePerTargetPayloadFrame"/> with what plays on the targets.
/// </summary>
public abstract class BattleSkill
{
    private readonly SkillShow _perTargetShow;
    private float _delayBeforeMainOrTargetAnimations;
    private SkillPlayback? _use;

    protected BattleSkill(Battler caster, CharacterSkill skill, AnimationOverrides overrides = default)
    {
        (Caster, Skill) = (caster, skill);
        CooldownRemaining = skill.InitialCooldown + 1;
        _delayBeforeMainOrTargetAnimations = skill.MillisecondsToWaitAfterStartingCastingBeforeStartingOtherAnimations / 1000f;
        CastingAnimation = AnimationRecords.Find(SkillShow.Casting(skill, overrides.Casting));
        MainShow = SkillShow.Main(skill, overrides.Main);
        _perTargetShow = SkillShow.PerTarget(skill, overrides.PerTarget);
    }

    public Battler Caster { get; }

    /// <summary>Its record, with what its owner has bought for it.</summary>
    public CharacterSkill Skill { get; }

    /// <summary>Of the use under way. A reflection may leave nobody here, or the caster.</summary>
    public List<Battler> Targets { get; internal set; } = [];

    public bool IsCasting => _use != null;

    /// <summary>Rounds until an enemy may choose it again.</summary>
    public int CooldownRemaining { get; set; }

    public SkillIds Id => Skill.SkillId;

    public string Name => Skill.Name;

    public bool IsUltimate => Skill.IsUltimate;

    public int UltCost => Skill.UltCost;

    public bool IsHeal => Skill.IsHeal;

    public bool IsBuff => Skill.IsBuff;

    public bool IsPrimarilyDebuff => Skill.IsPrimarilyDebuff;

    public StatusEffectType EffectType => Skill.PrimaryStatusEffect;

    public bool HasCastingAnimation => CastingAnimation != null;

    public virtual bool CanUse => true;

    public virtual bool UseHighestDamageStat => false;

    public virtual int MpCost => Skill.MpCost;

    public virtual int Potency => Skill.Potency;

    public virtual SkillScope Scope => Skill.SkillScope;

    public virtual DamageType DamageType => Skill.DamageType;

    public virtual bool CannotCrit => Skill.CannotCrit;

    public BattleScene Battle => Caster.Battle;

    /// <summary>None when nobody is left to act on.</summary>
    public Battler? FirstTarget => Targets.Count > 0 ? Targets[0] : null;

    internal Animation? CastingAnimation { get; }

    internal SkillShow MainShow { get; }

    /// <summary>Its animations stand in for him.</summary>
    internal bool HidesCaster => Skill.HideCasterDuringCastingAnimation || Skill.HideCasterAfterCastingAnimation;

    protected internal virtual SkillShow PerTargetShow => _perTargetShow;

    /// <summary>Where its casting plays.</summary>
    protected internal virtual Anchor CasterAnchor => new(Caster.X, Caster.Y);

    /// <summary>After each strike <see cref="SelectTargetForMultipleStrike"/> is asked for the next.</summary>
    protected internal virtual bool StrikesMultipleTimes => false;

    public virtual void Use(IReadOnlyList<Battler> targets, int startDelayInFrames)
    {
        Targets = [.. targets];
        _use = new SkillPlayback(this, startDelayInFrames, _delayBeforeMainOrTargetAnimations);
        // Only the first use of a battle takes its time.
        _delayBeforeMainOrTargetAnimations = 0;
        _use.BeginUse();
    }

    public void Update()
    {
        if (_use?.Update() == true)
            SkillUseFinished();
    }

    /// <returns>The blow as it fell, unless it was dodged.</returns>
    public Blow DamageTarget(Battler target, int? overridePotency = null, int? specificDamageAmount = null, bool canApplyEnchantmentDebuffs = false) =>
        SkillHit.Land(this, target, overridePotency ?? Potency, specificDamageAmount, canApplyEnchantmentDebuffs);

    /// <returns>By how much.</returns>
    public int HealTarget(Battler target, bool canRevive = false, int? overridePotency = null, bool useHighestDamageStat = false)
    {
        int amount = DamageCalculator.CalculateHeal(Caster, target, overridePotency ?? Potency,
            useHighestDamageStat || UseHighestDamageStat, CannotCrit);
        target.Heal(amount, canRevive);
        return amount;
    }

    public void RestoreMp(Battler target, float? overridePotency = null) =>
        target.RestoreMp(DamageCalculator.CalculateRestoreMp(Caster, overridePotency ?? Potency));

    public void DazeTarget(Battler target) => target.Daze();

    /// <summary>One effect for all stacks: it ages as many times a turn.</summary>
    public void ApplyStatusEffect(Battler target, int stacks, StatusEffect statusEffect)
    {
        statusEffect.IsStackable = true;
        for (int i = 0; i < stacks; i++)
            target.ApplyStatusEffect(statusEffect, showFloatingText: i == 0);
    }

    /// <summary>None when none is left.</summary>
    public Battler? GetRandomEnemy() => Dice.Pick(Battle.ValidEnemies);

    /// <summary>Ends the use without its effects, and leaves nothing of it on the screen.</summary>
    internal void Abort()
    {
        _use?.End();
        _use = null;
        Targets = [];
    }

    /// <summary>Whoever reflects is spared; the last of them says whether the caster gets it instead.</summary>
    internal void HandleSpellReflection()
    {
        if (!Skill.CanBeReflected)
            return;
        bool comesBack = false;
        foreach (var mirror in Targets.FindAll(static target => target.ReflectMagic))
        {
            comesBack = !mirror.DontReflectSpellsAtCaster;
            mirror.ActionToPerformOnReflection?.Invoke(Caster);
            mirror.ReflectSpell();
            Targets.Remove(mirror);
        }
        if (comesBack)
            Targets.Add(Caster);
    }

    protected internal virtual void BeginCastingAnimation()
    {
    }

    protected internal virtual void PostCastingAnimation()
    {
    }

    /// <summary>Once a use.</summary>
    protected internal virtual void HandleMainPayloadFrame()
    {
    }

    /// <summary>Once a strike, for all its <see cref="Targets"/> together.</summary>
    protected internal virtual void HandlePerTargetPayloadFrame()
    {
    }

    /// <returns>None ends the strikes.</returns>
    protected internal virtual Battler? SelectTargetForMultipleStrike() => null;

    protected virtual void SkillUseFinished()
    {
        Abort();
        if (HidesCaster)
            Caster.Visible = true;
    }
}
