/*
 * Gives each player among the targets more defence, and a second boon if EXTRAS has one for the
 * augmentation. Targets may hold both sides, so the loop tells them apart by type: whoever is not
 * a player gets nothing, unless the right occultist lowers his defence. CorinSpell handles the
 * cost and the occultist's strike, which waits here for the end of the casting if there is an
 * animation.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>He sets the party's tempo: it is harder to hurt, and with an augmentation something more.</summary>
public sealed class TimeManipulationSkill(Battler owner, CharacterSkill skill) : CorinSpell(owner, skill)
{
    private static readonly EffectRecipe STEADY = Boon(CorinDefenseUpEffectName,
        CorinDefenseUpEffectDescription, StatusEffectIcon_MimicDefenseUp) with { Defense = 1.15f, SparesThisRound = true };

    private static readonly EffectRecipe OUT_OF_STEP = new(CorinDefenseDownEffectName,
        CorinDefenseDownEffectDescription, StatusEffectIcon_DiansGullyHauntDefenseDown) { Defense = 0.85f, SparesThisRound = true };

    /// <summary>
    /// The right occultist has no entry, because his extra is the penalty on enemies. An
    /// augmentation that is missing here leaves a player with STEADY alone. The recipes carry no
    /// length; the payload sets it.
    /// </summary>
    private static readonly Dictionary<(CharacterSpecializationClass, AugmentationSide), EffectRecipe> EXTRAS = new()
    {
        [(Occultist, Left)] = Boon(CorinCriticalRateUpEffectName, CorinCriticalRateUpEffectDescription, StatusEffectIcon_PotionCritRate)
            with { Also = static effect => effect.BaseCriticalHitRateChange = 10 },
        [(Healer, Left)] = Boon(CorinSpeedUpEffectName, CorinSpeedUpEffectDescription, StatusEffectIcon_CorinHaste)
            with { Speed = 2, SparesThisRound = true, Also = static effect => effect.BaseSpeedChange = 30 },
        [(Healer, Right)] = Boon(CorinDodgeRateUpEffectName, CorinDodgeRateUpEffectDescription, StatusEffectIcon_DodgeRateUp)
            with { SparesThisRound = true, Also = static effect => effect.BaseDodgeRateChange = 10 },
    };

    // Without a casting animation there is no end of the casting to wait for.
    protected override bool IsHeardLate => HasCastingAnimation;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // One length for boons and penalty alike, so that they are given for the same number of
        // turns.
        int turns = IsUpgraded ? 3 : 2;
        foreach (var target in Targets)
            if (target is PlayerBattler)
            {
                Give(target, STEADY.For(turns));
                if (EXTRAS.TryGetValue(Augmentation, out var extra))
                    Give(target, extra.For(turns));
            }
            else if (Augmentation == (Occultist, Right))
                Give(target, OUT_OF_STEP.For(turns));
    }

    /// <summary>
    /// Holds what the boons share, and the callers add their numbers with a copy. OUT_OF_STEP is
    /// built without it, being no benefit.
    /// </summary>
    private static EffectRecipe Boon(string name, string description, Rect icon) => new(name, description, icon) { IsBeneficial = true, SparesOwnTurn = true };
}
