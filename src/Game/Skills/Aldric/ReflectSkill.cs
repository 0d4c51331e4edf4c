/*
 * Puts a reflecting effect on the caster whose charges and reaction depend on the augmentation.
 * Casting only applies the effect, and Polish equips it. The reactions, Give, TakeIn and
 * StrikeBack, are stored as callbacks and run later, when something is reflected.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>He is not at home to the next attack.</summary>
public sealed class ReflectSkill(Battler owner, CharacterSkill skill) : AldricSkill(owner, skill, berserker: new(Casting: Effects.BERSERKER_ROARS))
{
    private const int COUNTER_POTENCY = 30;

    private static readonly EffectRecipe REFLECT = new(ReflectEffectName, ReflectEffectDescription, StatusEffectIcon_AldricReflect) { IsBeneficial = true };

    private static readonly EffectRecipe DIVERGENCE =
        new(ReflectDefenseUpEffectName, ReflectDefenseUpEffectDescription, StatusEffectIcon_AldricReflectDefenseUp, 4)
        {
            Defense = 1.15f,
            IsBeneficial = true,
            Stacks = true,
            SparesThisRound = true,
        };

    /// <summary>
    /// Polish needs the caster and his augmentation, so it is joined to a copy at each cast and
    /// can't sit in the static recipe.
    /// </summary>
    protected internal override void HandlePerTargetPayloadFrame() => ReplaceEffect(Caster, REFLECT with { Also = Polish });

    private void Polish(StatusEffect mirror)
    {
        mirror.ReflectSpells = mirror.ExpireWhenNoReflectChargesLeft = true;
        // The second charge is all that (Berserker, Right) gains; it has no case in the switch
        // below.
        mirror.ReflectSpellCharges = Augmentation == (Berserker, Right) ? 2 : 1;
        // True for a paladin with either side chosen, and false for a berserker or without an
        // augmentation.
        mirror.DontReflectSpellsAtCaster = Augmentation is (Paladin, Left or Right);
        switch (Augmentation)
        {
            case (Paladin, Left): mirror.ActionToPerformOnReflection = _ => Give(Caster, DIVERGENCE); break;
            case (Paladin, Right): mirror.ActionToPerformOnReflection = TakeIn; break;
            case (Berserker, Left): mirror.ActionToPerformOnReflection = StrikeBack; break;
        }
    }

    /// <summary>
    /// The attacker is not used, but the parameter is needed to fit the callback.
    /// </summary>
    private void TakeIn(Battler attacker)
    {
        Caster.Heal(Dice.Range(200, 250));
        Caster.RestoreMp(Dice.Range(30, 50));
    }

    private void StrikeBack(Battler attacker)
    {
        attacker.Damage(DamageCalculator.CalculateDamage(Caster, attacker, DamageType.Physical, COUNTER_POTENCY, cannotBeBlocked: true, cannotBeDodged: true).Amount);
        // Asked after the damage, because the counterblow may have killed the attacker.
        if (!attacker.IsDead)
            DazeTarget(attacker);
    }
}
