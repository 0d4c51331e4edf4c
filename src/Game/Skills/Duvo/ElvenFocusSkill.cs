/*
 * Puts one FOCUS effect on the caster, whoever the targets are: a bonus to power and defence, and
 * one extra by augmentation. CanUse bars another use while the effect is there.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.CommonEffects;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>She gathers herself, for the rest of the battle.</summary>
public sealed class ElvenFocusSkill(Battler owner, CharacterSkill skill) : DuvoSkill(owner, skill)
{
    private const int LEAST_BONUS = 10, MOST_BONUS = 50, ULT_PER_ROUND = 2, MOST_PROVOCATIONS = 5;

    private static readonly EffectRecipe FOCUS =
        new(ElvenFocusEffectName, ElvenFocusEffectDescription, StatusEffectIcon_DuvoElvenFocus) { Type = StatusEffectType.ElvenFocus, IsBeneficial = true };

    private static readonly EffectRecipe PROVOKED =
        DAMAGE_UP.Showing(StatusEffectIcon_DuvoElvenFocusStackingIntBuffOnHit) with { Damage = 1.1f, Stacks = true };

    /// <summary>
    /// Finds the effect by name, so the copy made in the payload has to keep the name of FOCUS.
    /// </summary>
    public override bool CanUse => !Caster.Has(FOCUS.Name);

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // A Power of 100 gives 15 + 10 = 25, or 30 once upgraded; an upgraded 200 reaches the cap
        // of 50.
        int bonus = Math.Min(MOST_BONUS, (int)(Caster.BattlerStats.Power * (IsUpgraded ? 0.2f : 0.15f)) + LEAST_BONUS);
        ReplaceEffect(Caster, FOCUS with
        {
            Speed = Augmentation == (Ranger, Left) ? 1.5f : 0,
            Damage = Augmentation == (Ranger, Right) ? 1.1f : 0,
            Also = focus =>
            {
                focus.BasePowerChange = focus.BaseDefenseChange = bonus;
                // Made during the use because it needs the caster, which the static recipe doesn't
                // know.
                focus.StatModifierToApplyOnHit = Augmentation == (Valkyrie, Left) ? PROVOKED.Make(Caster, Caster) : null;
                focus.MaxNumberOfStackingStatModifiersToApplyOnHit = Augmentation == (Valkyrie, Left) ? MOST_PROVOCATIONS : 0;
                focus.UltBarFillPerTurn = Augmentation == (Valkyrie, Right) ? ULT_PER_ROUND : 0;
            },
        });
        // The same bonus goes straight onto the current HP, without a heal calculation.
        Caster.BattlerStats.Hp += bonus;
    }
}
