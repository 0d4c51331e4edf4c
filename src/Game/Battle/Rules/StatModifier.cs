using System.Text.Json.Serialization;

namespace Quillmere;

/// <summary>
/// Changes to the stats and rules of whoever bears it. A multiplier of 0 changes nothing.
/// The fields are what a save keeps of it.
/// </summary>
public class StatModifier
{
    /// <summary>Also its identity: effects of one name are stacks of one effect.</summary>
    public string Name = "";

    public string Description = "";
    public string[] DescriptionParameters = [];

    /// <summary>The icon's cell, counted from the TOP of the sheet.</summary>
    public Rect IconRect;

    // "Base" scales the bearer's own share of a stat, "Actual" the finished value with all gear.
    public int BasePowerChange;
    public float BasePowerMultiplier;
    public float ActualPowerMultiplier;
    public int BaseDefenseChange;
    public float BaseDefenseMultiplier;
    public float ActualDefenseMultiplier;
    public int BaseAgilityChange;
    public float BaseAgilityMultiplier;
    public float ActualAgilityMultiplier;
    public int BaseWisdomChange;
    public float BaseWisdomMultiplier;
    public float ActualWisdomMultiplier;
    public int BaseMaxHpChange;
    public float BaseMaxHpMultiplier;
    public float ActualMaxHpMultiplier;
    public int BaseMaxMpChange;
    public float BaseMaxMpMultiplier;
    public float ActualMaxMpMultiplier;
    public int BasePhysicalDamageChange;
    public float BasePhysicalDamageMultiplier;
    public float ActualPhysicalDamageMultiplier;
    public int BaseMagicalDamageChange;
    public float BaseMagicalDamageMultiplier;
    public float ActualMagicalDamageMultiplier;
    public int BaseCriticalHitRateChange;
    public float BaseCriticalHitRateMultiplier;
    public float ActualCriticalHitRateMultiplier;
    public int BaseCriticalHitMultiplierChange;
    public float BaseCriticalHitMultiplierMultiplier;
    public float ActualCriticalHitMultiplierMultiplier;
    public int BasePhysicalDefenseChange;
    public float BasePhysicalDefenseMultiplier;
    public float ActualPhysicalDefenseMultiplier;
    public int BaseMagicalDefenseChange;
    public float BaseMagicalDefenseMultiplier;
    public float ActualMagicalDefenseMultiplier;
    public int BaseBlockRateChange;
    public float BaseBlockRateMultiplier;
    public float ActualBlockRateMultiplier;
    public int BaseBlockStrengthChange;
    public float BaseBlockStrengthMultiplier;
    public float ActualBlockStrengthMultiplier;
    public int BaseDodgeRateChange;
    public float BaseDodgeRateMultiplier;
    public float ActualDodgeRateMultiplier;
    public int BaseSpeedChange;
    public float BaseSpeedMultiplier;
    public float ActualSpeedMultiplier;
    public int BaseMpRegenChange;
    public float BaseMpRegenMultiplier;
    public float ActualMpRegenMultiplier;

    public float IncomingDamageMultiplier;

    /// <summary>Hits after which it ends; 0 for never.</summary>
    public int ExpireOnHitCount;

    public bool CounterAttack;
    public bool ExpireOnBlock;
    public bool ExpireOnReflect;
    public bool ExpireOnCounterAttack;
    public float GoldMultiplier;
    public float ExperienceMultplier;
    public float DropRateBoost;
    public int IncomingCriticalHitRateBoost;
    public float IncomingHealMultiplier;
    public bool ReflectSpells;
    public int ReflectSpellCharges;
    public bool ExpireWhenNoReflectChargesLeft;
    public bool DontReflectSpellsAtCaster;
    public float LifeTapPercentage;
    public float ManaTapPercentage;

    /// <summary>The bearer gets it when the effect goes while the fight lasts, whatever ends it. So it is with MP.</summary>
    public int OnExpireInstantHpAmount;

    public int OnExpireInstantMpAmount;

    public bool IsStackable;
    public int MaxNumberOfStackingStatModifiersToApplyOnHit;

    /// <summary>What the bearer gains with every hit it survives.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public StatModifier? StatModifierToApplyOnHit;

    public int UltBarFillPerTurn;
    public bool BattleMageMarkOfEarth;
    public bool BattleMageMarkOfLightning;
    public bool BattleMageMarkOfFire;
    public bool BattleMageMarkOfIce;
    public bool CannotAct;
    public bool CannotUseSkills;
    public bool IsTaunt;
    public bool CanBePassedOnTaunt;
    public bool Invulnerability;
    public bool ExpireOnHolyBlastCast;
    public bool Reraise;
    public bool KillOnExpiration;

    // What follows has a meaning only while a battle lasts, and is never saved.

    /// <summary>It stays on a party member who falls.</summary>
    public bool PersistsBeyondDeath { get; set; }

    /// <summary>Is told whose spell was thrown back.</summary>
    public Action<Battler>? ActionToPerformOnReflection { get; set; }

    /// <summary>What takes its place on a bearer who still stands.</summary>
    public StatusEffect? StatModifierToApplyOnExpire { get; set; }

    /// <summary>At the start of each of the bearer's turns.</summary>
    public Action<Battler, StatusEffect>? ActionToInvokePerTurn { get; set; }

    public Battler? TauntSource { get; set; }

    /// <summary>Who has put it there.</summary>
    public Battler? Source { get; set; }

    /// <summary>The order of the next round hangs on it.</summary>
    public bool AffectsSpeed => ActualSpeedMultiplier != 0 || BaseSpeedChange != 0 || BaseSpeedMultiplier != 0
        || ActualAgilityMultiplier != 0 || BaseAgilityChange != 0 || BaseAgilityMultiplier != 0;
}
