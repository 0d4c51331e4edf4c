/*
 * Heals the first target at once and again by the same amount through a regen of two turns, or
 * three once upgraded. The left occultist gives up both for a boon of power that costs defence.
 * The right occultist adds a boon that grows, and the left healer restores MP now and each turn.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>A cure that comes again for some turns.</summary>
public sealed class RegenSkill(Battler owner, CharacterSkill skill) : CorinSpell(owner, skill)
{
    private static readonly EffectRecipe COSTLY_BOON = new(CostlyAbyssalBoonEffectName,
        CostlyAbyssalBoonEffectDescription, StatusEffectIcon_CorinRegenAbyssalStrength)
    {
        Power = 1.25f,
        IsBeneficial = true,
        SparesOwnTurn = true,
        Also = static effect => effect.ActualDefenseMultiplier = 0.9f,
    };

    /// <summary>
    /// Each stack gets its length and its power from GROWING_BOON, when that brings it.
    /// </summary>
    private static readonly EffectRecipe BOON = new(AbyssalBoonEffectName, AbyssalBoonEffectDescription, StatusEffectIcon_CorinRegenAbyssBoonStackingBuff)
    {
        IsBeneficial = true,
        Stacks = true,
        SparesOwnTurn = true,
    };

    // It does nothing itself, but brings another stack every turn.
    private static readonly EffectRecipe GROWING_BOON = BOON with
    {
        Also = static effect => effect.ActionToInvokePerTurn = static (bearer, carrier) =>
            (BOON.For(Math.Min(carrier.TurnsRemaining, carrier.Duration - 1)) with { Power = 1.05f }).Apply(bearer, bearer),
    };

    /// <summary>
    /// The MP per turn is missing here because it follows from the heal of the use.
    /// </summary>
    private static readonly EffectRecipe REFRESH = new(RefreshEffectName, RefreshEffectDescription, StatusEffectIcon_PotionRefreshI)
    {
        IsBeneficial = true,
        SparesThisRound = true,
        Ticks = StatusEffectExpirationTime.StartOfTurn,
    };

    public override bool UseHighestDamageStat => true;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // A reflection may have left nobody to act on.
        if (FirstTarget is not { } target)
            return;
        int turns = IsUpgraded ? 3 : 2;
        if (Augmentation == (Occultist, Left))
        {
            Give(target, COSTLY_BOON.For(turns));
            return;
        }
        // One calculation feeds everything below, so the regen repeats exactly the first heal. MP
        // is half of it in whole numbers: 41 HP gives 20 MP.
        int hp = DamageCalculator.CalculateHeal(Caster, target, Potency, UseHighestDamageStat), mp = hp / 2;
        target.Heal(hp);
        Give(target, CommonEffects.REGEN.For(turns).Healing(hp));
        switch (Augmentation)
        {
            // The carrier gets one turn more than the regen, and its stacks at most its Duration
            // less one. With a Duration of 3 it brings a stack for min(3, 2) = 2 turns while 3
            // remain, and for 1 turn when 1 remains, so no stack is given more turns than the
            // carrier has left.
            case (Occultist, Right): Give(target, GROWING_BOON.For(turns + 1)); break;
            // A heal of 1 halves to 0, and then there is neither MP nor a Refresh that would bring
            // nothing.
            case (Healer, Left) when mp > 0:
                target.RestoreMp(mp);
                Give(target, REFRESH.For(turns) with { Also = effect => effect.MpPerTurn = mp });
                break;
        }
    }
}
