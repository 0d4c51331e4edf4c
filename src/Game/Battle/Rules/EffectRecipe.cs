namespace Quillmere;

/// <summary>
/// Describes a status effect, and makes a new one for each use. Recipes are shared and never change; <c>with</c> makes a variant.
/// Factors left at 0 change nothing.
/// </summary>
/// <param name="Icon">One of <see cref="StatusIcons"/>.</param>
/// <param name="Turns">Of its bearer.</param>
public sealed record EffectRecipe(string Name, string Description, Rect Icon, int Turns = StatusEffect.WHOLE_BATTLE)
{
    /// <summary>What fills the description's {0}.</summary>
    public string[]? Parameters { get; init; }

    public StatusEffectType Type { get; init; }

    public StatusEffectExpirationTime Ticks { get; init; } = StatusEffectExpirationTime.EndOfTurn;

    /// <summary>Several of its name share one icon.</summary>
    public bool Stacks { get; init; }

    public bool IsBeneficial { get; init; }

    /// <summary>Given to oneself, it doesn't count the turn in which that happens.</summary>
    public bool SparesOwnTurn { get; init; }

    /// <summary>It works between its bearer's turns, so one that is still to come in this round doesn't count.</summary>
    public bool SparesThisRound { get; init; }

    public float Power { get; init; }

    public float Agility { get; init; }

    public float Speed { get; init; }

    /// <summary>Physical and magical.</summary>
    public float Damage { get; init; }

    /// <summary>Physical and magical.</summary>
    public float Defense { get; init; }

    public float DamageTaken { get; init; }

    /// <summary>So many hits end it.</summary>
    public int Hits { get; init; }

    /// <summary>Sets what few effects have.</summary>
    public Action<StatusEffect>? Also { get; init; }

    /// <summary>Worked out once, from who gives it and who gets it.</summary>
    private Func<Battler, Battler, int>? DamagePerTurn { get; init; }

    private Func<Battler, Battler, int>? HealPerTurn { get; init; }

    public EffectRecipe For(int turns) => this with { Turns = turns };

    public EffectRecipe Showing(Rect icon) => this with { Icon = icon };

    /// <summary>Hurts at the start of each of its bearer's turns.</summary>
    public EffectRecipe Dealing(Func<Battler, Battler, int> amount) => this with { DamagePerTurn = amount, Ticks = StatusEffectExpirationTime.StartOfTurn };

    public EffectRecipe Dealing(int amount) => Dealing((_, _) => amount);

    public EffectRecipe Dealing(int least, int most) => Dealing((_, _) => Dice.Range(least, most + 1));

    /// <summary>As much as a blow that can't be dodged.</summary>
    public EffectRecipe Dealing(DamageType type, int potency, bool canCrit = false, bool canBeBlocked = false) =>
        Dealing((source, bearer) => DamageCalculator.CalculateDamage(source, bearer, type, potency, !canCrit, !canBeBlocked, cannotBeDodged: true).Amount);

    /// <summary>Heals at the start of each of its bearer's turns.</summary>
    public EffectRecipe Healing(Func<Battler, Battler, int> amount) =>
        this with { HealPerTurn = amount, IsBeneficial = true, Ticks = StatusEffectExpirationTime.StartOfTurn };

    public EffectRecipe Healing(int amount) => Healing((_, _) => amount);

    public StatusEffect Make(Battler source, Battler bearer)
    {
        var effect = new StatusEffect(Name, Description, Icon, Turns, persistsBeyondBattle: false, Parameters)
        {
            Source = source,
            StatusEffectType = Type,
            StatusEffectExpirationTime = Ticks,
            IsStackable = Stacks,
            IsBeneficial = IsBeneficial,
            SkipTickingThisTurn = (SparesThisRound || (SparesOwnTurn && source == bearer)) && bearer.HasYetToTick(Ticks),
            ActualPowerMultiplier = Power,
            ActualAgilityMultiplier = Agility,
            ActualSpeedMultiplier = Speed,
            ActualPhysicalDamageMultiplier = Damage,
            ActualMagicalDamageMultiplier = Damage,
            ActualPhysicalDefenseMultiplier = Defense,
            ActualMagicalDefenseMultiplier = Defense,
            IncomingDamageMultiplier = DamageTaken,
            ExpireOnHitCount = Hits,
            DamagePerTurn = DamagePerTurn?.Invoke(source, bearer) ?? 0,
            HealPerTurn = HealPerTurn?.Invoke(source, bearer) ?? 0,
        };
        Also?.Invoke(effect);
        return effect;
    }

    /// <summary>Each stack is an effect of its own; only the first is announced.</summary>
    public void Apply(Battler source, Battler bearer, int stacks = 1)
    {
        for (int i = 0; i < stacks; i++)
            bearer.ApplyStatusEffect(Make(source, bearer), showFloatingText: i == 0);
    }

    /// <summary>In the place of the first effect of its name.</summary>
    public void Replace(Battler source, Battler bearer)
    {
        bearer.RemoveQuietly(Name);
        Apply(source, bearer);
    }
}
