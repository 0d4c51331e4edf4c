/*
 * Heals each target with a potency that shrinks as their number grows, then adds what the
 * augmentation brings. The heals must come first, since the left occultist turns part of their sum
 * into damage.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>A cure for one, or a thinner one for several.</summary>
public sealed class HealSkill(Battler owner, CharacterSkill skill) : CorinSpell(owner, skill)
{
    private static readonly EffectRecipe SAPPED = new(SapEffectName, SapEffectDescription, StatusEffectIcon_CorinHealSapDamageDebuff, 2) { Damage = 0.95f };

    /// <summary>
    /// HolyBlastSkill looks for this mark and takes the effect off the caster after its blast.
    /// </summary>
    private static readonly EffectRecipe OVERFLOW = new(PowerOverflowEffectName,
        PowerOverflowEffectDescription, StatusEffectIcon_CorinHealOverflowStackingIntBuff)
    {
        Power = 1.05f,
        IsBeneficial = true,
        Also = static effect => effect.ExpireOnHolyBlastCast = true,
    };

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // The switch binds tighter than the multiplication: a Potency of 20 gives 20 for one
        // target, 15 each for two.
        int potency = (int)(Potency * Targets.Count switch { 1 => 1, 2 => 0.75f, 3 => 0.55f, _ => 0.35f });
        int healed = Targets.Sum(target => HealTarget(target, overridePotency: potency));
        switch (Augmentation)
        {
            // A tenth of the sum, cut to a whole number: 57 healed deals 5.
            case (Occultist, Left) when GetRandomEnemy() is { } enemy:
                DamageTarget(enemy, overridePotency: 0, specificDamageAmount: (int)(healed * 0.1f));
                break;
            case (Occultist, Right) when GetRandomEnemy() is { } enemy: Give(enemy, SAPPED); break;
            case (Healer, Right): Give(Caster, OVERFLOW); break;
        }
    }
}
