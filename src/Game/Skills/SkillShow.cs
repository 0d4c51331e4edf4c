namespace Quillmere;

/// <summary>Animations that stand in for those of a skill's record. 0 leaves the record's.</summary>
public readonly record struct AnimationOverrides(int Casting = 0, int Main = 0, int PerTarget = 0);

/// <summary>What one stage of a skill plays, and at which of its frames the effect lands. A clip has no frames.</summary>
/// <param name="PayloadFrame">0: when everything has played.</param>
public readonly record struct SkillShow(Animation? Cells, BattleAnimations Clip, int PayloadFrame)
{
    /// <summary>An augmentation's animation goes before the class's, and that before the record's.</summary>
    internal static SkillShow Main(CharacterSkill skill, int overrideId) => Of(
        skill.ActiveAugmentation?.MainAnimationIdOverride > 0 || overrideId <= 0 ? skill.MainAnimationId : overrideId,
        skill.IsClipMainAnimationAnimation, skill.MainAnimationPayloadFrame);

    /// <inheritdoc cref="Main"/>
    internal static SkillShow PerTarget(CharacterSkill skill, int overrideId) => Of(
        skill.ActiveAugmentation?.PerTargetAnimationIdOverride > 0 || overrideId <= 0 ? skill.PerTargetAnimationId : overrideId,
        skill.IsClipPerTargetAnimation, skill.PerTargetAnimationPayloadFrame);

    /// <inheritdoc cref="Main"/>
    internal static int Casting(CharacterSkill skill, int overrideId) =>
        skill.ActiveAugmentation?.CastingAnimationIdOverride > 0 || overrideId <= 0 ? skill.CastingAnimationId : overrideId;

    internal static SkillShow Of(int id, bool isClip, int payloadFrame) => isClip
        ? new(null, (BattleAnimations)id, payloadFrame)
        : new(AnimationRecords.Find(id), BattleAnimations.None, payloadFrame);

    internal bool LandsAt(IAnimation animation) => PayloadFrame > 0 && animation.Frame == PayloadFrame;
}
