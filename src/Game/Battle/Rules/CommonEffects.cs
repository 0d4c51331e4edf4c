/*
 * Holds shared templates from which EffectRecipe.Make builds a new effect for each use. Several
 * carry only a name, an icon and a length, and do nothing until the giver adds an amount or a
 * factor with Dealing, Healing or a with-expression, which yields a copy and leaves the shared one
 * as it was. Where no number of turns is given, the effect lasts the whole battle unless For
 * shortens it.
 */
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>Effects that many give. Each giver adds how long, how much, and perhaps an icon of its own.</summary>
public static class CommonEffects
{
    /// <summary>Cures know it by its type, so whatever is called Poison begins here.</summary>
    public static readonly EffectRecipe POISON = new(PoisonEffectName, PoisonEffectDescription, Poison, 3) { Type = StatusEffectType.Poison };
    /// <summary>
    /// Dealing adds the harm and also moves the tick to the start of the turn.
    /// </summary>
    public static readonly EffectRecipe BURNING = new(BurningEffectName, BurningEffectDescription, Fire, 2) { Type = StatusEffectType.Burn, Stacks = true };
    public static readonly EffectRecipe BLEEDING = new(BleedingEffectName, BleedingEffectDescription, Blood, 2) { Stacks = true };
    public static readonly EffectRecipe DEGEN = new(DegenEffectName, DegenEffectDescription, HPdegen, 3);
    public static readonly EffectRecipe SOUL_DRAIN = new(SoulDrainEffectName, SoulDrainEffectDescription, HPdegen, 3);

    /// <summary>
    /// Make copies the 0.9 to both physical and magical damage.
    /// </summary>
    public static readonly EffectRecipe CHILLED =
        new(ChilledEffectName, ChilledEffectDescription, Ice, 2) { Type = StatusEffectType.Frozen, Damage = 0.9f, Stacks = true };

    /// <summary>
    /// It has no turns of its own, so the single hit is what ends it.
    /// </summary>
    public static readonly EffectRecipe SHOCKED = new(ShockedEffectName, ShockedEffectDescription, Bolt) { DamageTaken = 1.15f, Hits = 1, Stacks = true };
    public static readonly EffectRecipe SLOW = new(SlowEffectName, SlowEffectDescription, AGIdown, 3);
    public static readonly EffectRecipe DAMAGE_DOWN = new(DamageDownEffectName, DamageDownEffectDescription, ATKdown, 2);
    public static readonly EffectRecipe DEFENSE_DOWN = new(DefenseDownEffectName, DefenseDownEffectDescription, DEFdown, 3);
    public static readonly EffectRecipe DAMAGE_UP = new(DamageUpEffectName, DamageUpEffectDescription, ATKup) { IsBeneficial = true };
    public static readonly EffectRecipe DEFENSE_UP = new(DefenseUpEffectName, DefenseUpEffectDescription, DEFup, 3) { IsBeneficial = true };
    /// <summary>
    /// Not yet marked as beneficial: Healing sets that together with the amount, and without it the
    /// effect would count as an ailment.
    /// </summary>
    public static readonly EffectRecipe REGEN = new(RegenEffectName, RegenEffectDescription, HPregen, 2);

    /// <summary>
    /// The recipe has no property for this flag, so Also sets it on the finished effect. One tick
    /// ends the stun, as TurnsActive then equals the duration of 1.
    /// </summary>
    public static readonly EffectRecipe STUN = new(StunEffectName, StunEffectDescription, Stun, 1) { Also = static effect => effect.CannotAct = true };

    public static readonly EffectRecipe SILENCE =
        new(SilenceEffectName, SilenceEffectDescription, Silence, 3) { Also = static effect => effect.CannotUseSkills = true };

    public static readonly EffectRecipe RERAISE =
        new(ReraiseEffectName, ReraiseEffectDescription, Resurrect) { IsBeneficial = true, Also = static effect => effect.Reraise = true };

    /// <summary>Whoever has just got up again is spared for a moment.</summary>
    public static readonly EffectRecipe PROTECTION = new(ProtectionEffectName, ProtectionEffectDescription, StatusEffectIcon_PostReviveTemporaryDamageShield, 1)
    {
        DamageTaken = 0.25f,
        Hits = 2,
        IsBeneficial = true,
        Ticks = StatusEffectExpirationTime.StartOfTurn,
    };
}
