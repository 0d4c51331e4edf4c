/*
 * Puts a mark on the first target that raises the damage it takes, with an extra effect chosen by
 * the augmentation. Both last equally long, as they share one number of turns.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>He names one enemy, and everybody hits it harder.</summary>
public sealed class MarkSkill(Battler owner, CharacterSkill skill) : AldricSkill(owner, skill, berserker: new(Casting: Effects.BERSERKER_CASTS))
{
    /// <summary>
    /// Has no DamageTaken of its own, since the factor depends on the augmentation and is filled in
    /// at each cast.
    /// </summary>
    private static readonly EffectRecipe MARKED = new(MarkEffectName, MarkEffectDescription, StatusEffectIcon_AldricMark) { SparesThisRound = true };

    private static readonly EffectRecipe LIFE_TAP = new(LifeTapEffectName, LifeTapEffectDescription, StatusEffectIcon_AldricMarkLifeTap)
    {
        SparesThisRound = true,
        Also = static effect => effect.LifeTapPercentage = 0.1f,
    };

    private static readonly EffectRecipe MANA_TAP = new(ManaTapEffectName, ManaTapEffectDescription, StatusEffectIcon_AldricMarkManaTap)
    {
        SparesThisRound = true,
        Also = static effect => effect.ManaTapPercentage = 0.02f,
    };

    /// <summary>
    /// Goes to the caster, not to the marked enemy, and stacks, so it is handed out with Give where
    /// the others use ReplaceEffect.
    /// </summary>
    private static readonly EffectRecipe BLOOD_FEUD = new(BloodFeudEffectName, BloodFeudEffectDescription, StatusEffectIcon_AldricMarkRageUp)
    {
        IsBeneficial = true,
        Stacks = true,
        SparesOwnTurn = true,
        Also = static effect => effect.MpPerTurn = 5,
    };

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // Without a target nothing is given at all, not even BLOOD_FEUD to the caster.
        if (FirstTarget is not { } target)
            return;
        int turns = IsUpgraded ? 4 : 3;
        // (Berserker, Left) has no case here because its share is the stronger mark below.
        switch (Augmentation)
        {
            case (Paladin, Left): ReplaceEffect(target, LIFE_TAP.For(turns)); break;
            case (Paladin, Right): ReplaceEffect(target, MANA_TAP.For(turns)); break;
            case (Berserker, Right): Give(Caster, BLOOD_FEUD.For(turns)); break;
        }
        // Gives 1.15, or 1.15 + 0.05 = 1.2 for (Berserker, Left). "with" changes a copy, so the
        // shared recipe stays as it is.
        ReplaceEffect(target, MARKED.For(turns) with { DamageTaken = 1.15f + (Augmentation == (Berserker, Left) ? 0.05f : 0) });
    }
}
