/*
 * Turns the caster's MP into charge for the ultimate bar. MpCost follows from the MP she has, Use
 * writes it down, and the payload frame turns the noted sum into steps. The augmentation may add
 * MP back, stacks of a blade or shield effect, or more charge for each step.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>She pours her MP into the party's ultimate bar, five at a time.</summary>
public sealed class MiraChannel(Battler owner, CharacterSkill skill) : PartySkill(owner, skill)
{
    private const int MP_A_STEP = 5, MOST_MP = 50;

    private static readonly EffectRecipe BLADE = Aetherial(AetherPowerUpEffectDescription, StatusEffectIcon_MiraAetherialBladeAtkUp) with { Power = 1.02f };
    private static readonly EffectRecipe SHIELD = Aetherial(AetherDefenseUpEffectDescription,
        StatusEffectIcon_MiraAetherialShieldDefenseUp) with { Defense = 1.02f };

    private int _mpSpent;

    /// <summary>
    /// Whole steps only, up to the limit: 47 MP cost 45, 63 cost 50, and 4 cost nothing.
    /// </summary>
    public override int MpCost => Math.Min(MOST_MP, (int)Caster.BattlerStats.Mp / MP_A_STEP * MP_A_STEP);

    public override void Use(IReadOnlyList<Battler> targets, int startDelayInFrames)
    {
        // Must be noted before the skill starts, because MpCost changes with her MP and would tell
        // another sum once they are paid.
        _mpSpent = MpCost;
        base.Use(targets, startDelayInFrames);
    }

    protected internal override void HandleMainPayloadFrame()
    {
        int steps = _mpSpent / MP_A_STEP;
        switch (Augmentation)
        {
            case (Elementalist, Left): Caster.RestoreMp(_mpSpent / 2); break;
            case (BattleMage, Left): Give(Caster, BLADE, stacks: steps); break;
            case (BattleMage, Right): Give(Caster, SHIELD, stacks: steps); break;
        }
        // Each step is worth 1, and 1 more for the upgrade and for the elementalist's right side:
        // 50 MP give 10, 20 or 30.
        Battle.UltManager.IncreaseCharge(steps * (1 + (IsUpgraded ? 1 : 0) + (Augmentation == (Elementalist, Right) ? 1 : 0)));
    }

    private static EffectRecipe Aetherial(string description, Rect icon) =>
        new(AetherPowerUpEffectName, description, icon, 2) { IsBeneficial = true, Stacks = true, SparesOwnTurn = true };
}
