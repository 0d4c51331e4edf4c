/*
 * Strikes each target, taunts it if the blow was not dodged, and adds an extra by augmentation.
 * Taunt also moves certain effects of the target from the party to the caster, and dazes the
 * target if the skill is upgraded.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>A knock with the gate, after which the enemy has eyes only for him.</summary>
public sealed class ShieldBashSkill(Battler owner, CharacterSkill skill)
    : AldricSkill(owner, skill, berserker: new(Casting: Effects.BERSERKER_STEPS_OUT, PerTarget: Effects.AxeBash.Id))
{
    private const int RAGE = 15;

    private static readonly EffectRecipe SURE_BLOCK = new(GuaranteedBlockEffectName, GuaranteedBlockEffectDescription, StatusEffectIcon_AldricGuaranteedBlock)
    {
        IsBeneficial = true,
        Also = static effect => (effect.BaseBlockRateChange, effect.ExpireOnBlock) = (100, true),
    };

    private static readonly EffectRecipe BLOCK_UP = new(BlockRateUpEffectName, BlockRateUpEffectDescription, StatusEffectIcon_AldricIncreasedBlockRate, 2)
    {
        IsBeneficial = true,
        Stacks = true,
        SparesOwnTurn = true,
        Also = static effect => effect.BaseBlockRateChange = 50,
    };

    /// <summary>
    /// Applied after the bash has dealt its damage, so it can't strengthen that same blow.
    /// </summary>
    private static readonly EffectRecipe STAGGERED =
        new(StaggerEffectName, StaggerEffectDescription, StatusEffectIcon_AldricAmplifyDamage) { DamageTaken = 1.25f, Hits = 1 };

    protected internal override void HandlePerTargetPayloadFrame()
    {
        foreach (var target in Targets)
        {
            bool hasLanded = !DamageTarget(target).IsDodged;
            if (hasLanded)
                Taunt(target);
            switch (Augmentation)
            {
                case (Paladin, Left): ReplaceEffect(Caster, SURE_BLOCK); break;
                case (Paladin, Right): Give(Caster, BLOCK_UP); break;
                case (Berserker, Left): Caster.RestoreMp(RAGE); break;
                // The one extra that needs a hit. The other three go to the caster and come even
                // when the blow is dodged.
                case (Berserker, Right) when hasLanded: ReplaceEffect(target, STAGGERED); break;
            }
        }
    }

    private void Taunt(Battler target)
    {
        ReplaceEffect(target, TAUNTED);
        // Only effects that this target caused and that allow it are moved. ToArray takes a
        // snapshot first, since removing effects while the query still runs over them could break
        // the loop.
        foreach (var friend in Battle.ValidPlayers)
            foreach (var burden in friend.StatusEffects.Where(effect => effect.CanBePassedOnTaunt && effect.Source == target).ToArray())
            {
                // Removed before it is applied, so the same effect object never hangs on two
                // battlers at once.
                friend.RemoveStatusEffect(burden);
                Caster.ApplyStatusEffect(burden);
            }
        if (IsUpgraded)
            DazeTarget(target);
    }
}
