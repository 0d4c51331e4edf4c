/*
 * Heals each target, takes off the effects that Cures accepts, and then adds what a ranger's
 * augmentation brings. One class serves two skill ids, which differ here in a single case within
 * Cures.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>First aid, and the cleansing that it grows into: it heals, draws out poison, and once upgraded whatever else harms.</summary>
public sealed class CleanseSkill(Battler owner, CharacterSkill skill) : DuvoSkill(owner, skill)
{
    private static readonly EffectRecipe SALVE =
        new EffectRecipe(HealingSalveEffectName, HealingSalveEffectDescription, StatusEffectIcon_DuvoCleanseRegen, 2) { Stacks = true, SparesOwnTurn = true }
            .Healing(static (duvo, patient) => DamageCalculator.CalculateHeal(duvo, patient, potency: 3, useHighestDamageStat: true));

    private static readonly EffectRecipe HEARTENED = new(PhysicalDamageUpEffectName,
        PhysicalDamageUpEffectDescription, StatusEffectIcon_DuvoCleanseStackingAtkBuff)
    {
        Stacks = true,
        IsBeneficial = true,
        Also = static effect => effect.ActualPhysicalDamageMultiplier = 1.05f,
    };

    public override bool UseHighestDamageStat => true;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        foreach (var target in Targets)
        {
            // The right valkyrie gives up the heal but still cures.
            if (Augmentation != (Valkyrie, Right))
                HealTarget(target);
            // The cure precedes the salve, so it can't remove the one given now.
            int cured = target.RemoveStatusEffects(Cures);
            switch (Augmentation)
            {
                case (Ranger, Left): Give(target, SALVE); break;
                // The stacks go to the caster, one for each effect taken off this target: three
                // cured give three.
                case (Ranger, Right): Give(Caster, HEARTENED, stacks: cured); break;
            }
        }
    }

    /// <summary>
    /// The order of the arms matters. Poison goes even without the upgrade, and other benefits
    /// stay. What outlasts the battle yields to the left valkyrie alone, upgraded or not. The rest
    /// needs the upgrade, and first aid still leaves what persists beyond death.
    /// </summary>
    private bool Cures(StatusEffect effect) => effect switch
    {
        { StatusEffectType: StatusEffectType.Poison } => true,
        { IsBeneficial: true } => false,
        { PersistsBeyondBattle: true } => Augmentation == (Valkyrie, Left),
        _ => IsUpgraded && !(effect.PersistsBeyondDeath && Id == SkillIds.DuvoFirstAid),
    };
}
