/*
 * Strikes the targets first, then goes round the party, where the two paladin sides heal or
 * restore MP whether or not a blow landed.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;

namespace Quillmere;

/// <summary>Once round, through all enemies.</summary>
public sealed class WhirlwindSkill(Battler owner, CharacterSkill skill)
    : AldricSkill(owner, skill, berserker: new(Casting: Effects.BERSERKER_STEPS_OUT, Main: Effects.AxeWhirl.Id))
{
    private const int HEAL_POTENCY = 5, MP_POTENCY = 2;

    private static readonly EffectRecipe CUT = CommonEffects.BLEEDING.For(3).Dealing(DamageType.Physical, potency: 5, canCrit: true) with { Stacks = false };

    protected internal override void HandleMainPayloadFrame()
    {
        // The blow comes before the cut because its result decides: a dodged strike leaves no
        // bleeding.
        foreach (var target in Targets)
            if (!DamageTarget(target).IsDodged && Augmentation == (Berserker, Left))
                Give(target, CUT);
        // The paladin gifts come once a use, however many enemies were struck.
        foreach (var friend in Battle.Players)
            switch (Augmentation)
            {
                case (Paladin, Left): HealTarget(friend, overridePotency: HEAL_POTENCY, useHighestDamageStat: true); break;
                case (Paladin, Right): RestoreMp(friend, MP_POTENCY); break;
            }
    }
}
