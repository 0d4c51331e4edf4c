/*
 * Defines lasting wounds as stackable status effects that outlive the battle, with InjuryFactory
 * as the place that picks which one to make.
 */
namespace Quillmere;

/// <summary>What a fall leaves behind until the next good sleep.</summary>
public abstract class Injury : StatusEffect
{
    protected Injury(string name, string description, Rect iconRect) : base(name, description, iconRect, WHOLE_BATTLE, persistsBeyondBattle: true) =>
        IsStackable = true;

    /// <summary>
    /// Fixed at false, and assignments are ignored. IsAilment is still false because the effect
    /// persists, so a cleansing leaves it.
    /// </summary>
    public override bool IsBeneficial
    {
        get => false;
        set { }
    }
}

public sealed class ReducedStats : Injury
{
    public ReducedStats() : base(StatusEffectText.DeathInjuryName, StatusEffectText.DeathInjuryDescription, StatusIcons.Injury) =>
        ActualPowerMultiplier = ActualAgilityMultiplier = 0.95f;
}

public static class InjuryFactory
{
    /// <summary>Nobody bears more.</summary>
    public const int MOST_INJURIES = 5;

    public static StatusEffect GetInjury() => new ReducedStats();
}
