/*
 * Strikes each target and then adds one extra by augmentation: health or mana for a paladin, a
 * weaker defense for the target or for himself as a berserker. Without an augmentation only the
 * damage remains.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>One heavy blow.</summary>
public sealed class PowerAttackSkill(Battler owner, CharacterSkill skill)
    : AldricSkill(owner, skill, berserker: new(Casting: Effects.BERSERKER_STEPS_OUT, PerTarget: Effects.AxeSlam.Id))
{
    private static readonly EffectRecipe SUNDERED =
        new(SunderArmorEffectName, SunderArmorEffectDescription, StatusEffectIcon_AldricPowerAttackSunderArmor, 2) { Defense = 0.75f, SparesThisRound = true };

    private static readonly EffectRecipe GUARD_DOWN =
        new(GuardDownEffectName, GuardDownEffectDescription, StatusEffectIcon_AldricPowerAttackGuardDown, 1) { Defense = 0.8f, SparesOwnTurn = true };

    protected internal override void HandlePerTargetPayloadFrame()
    {
        foreach (var target in Targets)
        {
            // The damage must come first, since the paladin's extras are shares of it.
            int dealt = DamageTarget(target).Amount;
            switch (Augmentation)
            {
                // A quarter of the damage, rounded down: 199 dealt heals 49. The mana case works
                // alike with a tenth, so 200 gives 20.
                case (Paladin, Left): Caster.Heal((int)(dealt * 0.25f)); break;
                case (Paladin, Right): Caster.RestoreMp((int)(dealt * 0.1f)); break;
                case (Berserker, Left): ReplaceEffect(target, SUNDERED); break;
                case (Berserker, Right): Give(Caster, GUARD_DOWN); break;
            }
        }
    }
}
