namespace Quillmere;

/// <summary>When an effect counts down. Only those that tick at the start of a turn can hurt or heal.</summary>
public enum StatusEffectExpirationTime
{
    /// <summary>As <see cref="EndOfTurn"/>.</summary>
    None = 0,
    StartOfTurn = 1,
    EndOfTurn = 2,

    /// <summary>Hurts or heals at the start, counts down at the end.</summary>
    Both = 3,
}

/// <summary>A modifier that lasts some of its bearer's turns. Most are made by an <see cref="EffectRecipe"/>.</summary>
public class StatusEffect : StatModifier
{
    /// <summary>More turns than any battle has.</summary>
    public const int WHOLE_BATTLE = 999;

    public StatusEffect(string name, string description, Rect iconRect, int duration, bool persistsBeyondBattle = false, string[]? descriptionParameters = null)
    {
        Name = name;
        Description = description;
        IconRect = iconRect;
        Duration = duration;
        PersistsBeyondBattle = persistsBeyondBattle;
        DescriptionParameters = descriptionParameters ?? [];
        IconSprite = StatusEffectIconFactory.CreateIconSprite(iconRect);
    }

    public bool PersistsBeyondBattle { get; set; }

    public Cell? IconSprite { get; }

    /// <summary>It works without an icon and comes without a word.</summary>
    public bool DontShowInStatusEffectsList { get; set; }

    public int Duration { get; set; }

    public int TurnsActive { get; set; }

    public int TurnsRemaining => Duration - TurnsActive;

    public int DamagePerTurn { get; set; }

    public int HealPerTurn { get; set; }

    /// <summary>Comes at the start of the round.</summary>
    public int MpPerTurn { get; set; }

    public virtual bool IsBeneficial { get; set; }

    /// <summary>What a cleansing takes away: it harms, and is no injury.</summary>
    public bool IsAilment => !IsBeneficial && !PersistsBeyondBattle;

    public StatusEffectType StatusEffectType { get; set; }

    public StatusEffectExpirationTime StatusEffectExpirationTime { get; set; }

    /// <summary>For what one gives oneself: the turn in which that happens doesn't count.</summary>
    public bool SkipTickingThisTurn { get; set; }

    /// <summary>An effect for the rest of the battle, under the name and icon of a plain modifier, and with its power and agility.</summary>
    internal static StatusEffect Lasting(StatModifier model, bool persistsBeyondBattle) =>
        new(model.Name, model.Description, model.IconRect, WHOLE_BATTLE, persistsBeyondBattle, model.DescriptionParameters)
        {
            ActualAgilityMultiplier = model.ActualAgilityMultiplier,
            ActualPowerMultiplier = model.ActualPowerMultiplier,
        };

    /// <returns>True when it has run out.</returns>
    internal bool Tick()
    {
        if (!SkipTickingThisTurn)
            return ++TurnsActive >= Duration;
        SkipTickingThisTurn = false;
        return false;
    }
}
