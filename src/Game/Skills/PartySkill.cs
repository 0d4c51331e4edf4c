namespace Quillmere;

public enum AugmentationSide { None, Left, Right }

/// <summary>A skill that a hero has learned. It is the plain deed, and what the hero's class and augmentation add to it.</summary>
public abstract class PartySkill(Battler owner, CharacterSkill skill, AnimationOverrides overrides = default) : BattleSkill(owner, skill, overrides)
{
    public bool IsUpgraded => Skill.Upgraded;

    public CharacterSpecializationClass SpecializationClass => Caster.BattlerStats.SpecializationClass;

    protected AugmentationSide Side => SideOf(Skill);

    protected (CharacterSpecializationClass Class, AugmentationSide Side) Augmentation => (SpecializationClass, Side);

    internal static AugmentationSide SideOf(CharacterSkill skill) =>
        skill.LeftAugmentationStatus == SkillAugmentationStatus.Unlocked ? AugmentationSide.Left
        : skill.RightAugmentationStatus == SkillAugmentationStatus.Unlocked ? AugmentationSide.Right
        : AugmentationSide.None;

    protected void Give(Battler bearer, EffectRecipe effect, int stacks = 1) => effect.Apply(Caster, bearer, stacks);

    /// <summary>In the place of the first effect of its name.</summary>
    protected void ReplaceEffect(Battler bearer, EffectRecipe effect) => effect.Replace(Caster, bearer);
}
