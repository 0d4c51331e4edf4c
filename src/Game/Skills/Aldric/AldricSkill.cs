/*
 * Gives Aldric's skills their shared base: the berserker's animation overrides, handed on only if
 * the owner has that specialization when the skill is constructed, and the taunt recipe that
 * several skills apply.
 */
namespace Quillmere;

/// <param name="berserker">How it looks with two axes and no gate.</param>
public abstract class AldricSkill(Battler owner, CharacterSkill skill, AnimationOverrides berserker)
    : PartySkill(owner, skill, owner.BattlerStats.SpecializationClass == CharacterSpecializationClass.Berserker ? berserker : default)
{
    /// <summary>
    /// Also copies the effect's source into TauntSource, so the source must be set before Also
    /// runs.
    /// </summary>
    protected static readonly EffectRecipe TAUNTED =
        new(StatusEffectText.TauntEffectName, StatusEffectText.TauntEffectDescription, StatusIcons.StatusEffectIcon_AldricTaunt, 3)
        {
            Also = static effect => (effect.IsTaunt, effect.TauntSource) = (true, effect.Source),
        };
}
