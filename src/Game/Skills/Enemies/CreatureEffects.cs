/*
 * Holds the status effect recipes that the enemy skill catalogue puts on targets, allies and
 * casters. Many are copies of a base in CommonEffects, altered by Dealing, For or a with
 * expression, so what a line leaves out comes from its base. Others are built from a name, a
 * description and an icon, and state their own traits. Static fields are set from top to bottom,
 * so a recipe must stand below the one it copies: VENOM before SPITTLE, EGGED_ON before CROUCHING
 * and GOBBIE_POWER.
 */
using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>What the skills of the catalogue leave on friend and foe.</summary>
internal static class CreatureEffects
{
    // What hurts every turn
    public static readonly EffectRecipe VENOM = POISON.Dealing(15, 19);
    /// <summary>
    /// Takes its 15 to 19 from VENOM and changes only the stacking, so retuning VENOM retunes this
    /// too.
    /// </summary>
    public static readonly EffectRecipe SPITTLE = VENOM with { Stacks = true };
    public static readonly EffectRecipe POLLEN = POISON.Dealing(12, 17) with { Stacks = true };
    public static readonly EffectRecipe GASH = BLEEDING.Dealing(15, 24);

    /// <summary>
    /// The damage is reckoned from caster and bearer at potency 3, without crit or dodge. A result
    /// of 0 is raised to 1, so the fire always costs something.
    /// </summary>
    public static readonly EffectRecipe EMBERS = BURNING.Dealing(static (sprite, bearer) =>
        Math.Max(1, DamageCalculator.CalculateDamage(sprite, bearer, Magic, potency: 3, cannotCrit: true, cannotBeDodged: true).Amount))
        with { Type = StatusEffectType.None };

    // What weakens
    public static readonly EffectRecipe STARED_AT = DAMAGE_DOWN.For(3) with { Damage = 0.7f, Type = StatusEffectType.Weaken };
    public static readonly EffectRecipe COWED = DAMAGE_DOWN.For(3) with { Damage = 0.85f, Type = StatusEffectType.Weaken };
    /// <summary>
    /// Sets no Type and so keeps that of DAMAGE_DOWN, while the two above become Weaken.
    /// </summary>
    public static readonly EffectRecipe BAD_KNEE = DAMAGE_DOWN.For(8) with { Damage = 0.85f, Stacks = true };
    public static readonly EffectRecipe ETCHED = DEFENSE_DOWN with { Defense = 0.5f, Type = StatusEffectType.Marked };
    public static readonly EffectRecipe SPRAYED = SLOW with { Speed = 0.75f, Stacks = true };
    public static readonly EffectRecipe BOGGED = SLOW with { Speed = 0.5f, Type = StatusEffectType.Slow };

    public static readonly EffectRecipe MAIMED =
        new(MaimedEffectName, MaimedEffectDescription, StatusEffectIcon_KoboldMaimDamageAndAgiDown, 3) { Power = 0.85f, Agility = 0.85f, Stacks = true };

    public static readonly EffectRecipe HAUNTED = new(HauntedEffectName, HauntedEffectDescription, StatusEffectIcon_DiansGullyHauntDefenseDown, 3)
    {
        Defense = 0.85f,
        Stacks = true,
        Type = StatusEffectType.DefenseDown,
    };

    /// <summary>
    /// A dodge rate of 20% times 0.001 is 0.02%: next to nothing, yet not zero.
    /// </summary>
    public static readonly EffectRecipe ROOTED = new(DodgeRateDownEffectName, DodgeRateDownEffectDescription, StatusEffectIcon_HolyLandEarthSpriteDodgeDown, 3)
    {
        Type = StatusEffectType.DodgeDown,
        Also = static effect => effect.ActualDodgeRateMultiplier = 0.001f,
    };

    /// <summary>
    /// No length is given here. If the bearer dies while the caster is still channeling, the
    /// catalogue's TieRitualToVictim breaks the ritual off.
    /// </summary>
    public static readonly EffectRecipe SACRIFICING =
        new(SacrificeEffectName, SacrificeEffectDescription, StatusEffectIcon_ArgerMarkOfSacrifice) { Also = static effect => effect.CannotAct = true };

    // What strengthens
    public static readonly EffectRecipe EGGED_ON = DAMAGE_UP.For(10) with { Type = StatusEffectType.AttackUp };
    /// <summary>
    /// Keeps the AttackUp type of EGGED_ON, but cuts its length from 10 to 3.
    /// </summary>
    public static readonly EffectRecipe CROUCHING = EGGED_ON.For(3) with { Damage = 1.5f, Stacks = true };
    public static readonly EffectRecipe BRISTLING = DEFENSE_UP.For(2) with { Defense = 1.4f, Stacks = true };
    public static readonly EffectRecipe HARDENED = DEFENSE_UP with { Defense = 1.5f };

    public static readonly EffectRecipe EMPOWERED = new(EmpowerEffectName, EmpowerEffectDescription, StatusEffectIcon_WaterCaveGangStatsUp, 5)
    {
        Power = 1.05f,
        Defense = 1.05f,
        Stacks = true,
        IsBeneficial = true,
    };

    /// <summary>
    /// Length, icon and type stay those of EGGED_ON; the 1.25 is set on the effect itself and names
    /// physical damage alone.
    /// </summary>
    public static readonly EffectRecipe GOBBIE_POWER = EGGED_ON with
    {
        Name = GobbiePowerEffectName,
        Description = GobbiePowerEffectDescription,
        Also = static effect => effect.ActualPhysicalDamageMultiplier = 1.25f,
    };

    public static readonly EffectRecipe ENFIRED = new(EnfireEffectName, EnfireEffectDescription, StatusEffectIcon_FireSpriteEnfireBuff, 1)
    {
        Power = 1.5f,
        IsBeneficial = true,
        SparesOwnTurn = true,
        Type = StatusEffectType.AttackUp,
    };
}
