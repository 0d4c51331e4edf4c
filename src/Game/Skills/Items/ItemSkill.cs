/*
 * Plays an item as a battle skill and calls the given effect for its targets. The constructor
 * builds a skill record from the item, with the animation either over the whole screen or on the
 * targets. BattleAnimationIsScreenScope decides both where the animation goes and which payload
 * frame calls TakeEffect, so the two choices must agree.
 */
namespace Quillmere;

/// <summary>One use of a medicine: the hero's pose, the item's animation, and at its frame the effect.</summary>
public sealed class ItemSkill(Battler caster, EquippableItem item, int castingAnimationId, Action<Battler>? effect)
    : BattleSkill(caster, new CharacterSkill(RecordOf(item, castingAnimationId)))
{
    protected internal override void HandleMainPayloadFrame()
    {
        base.HandleMainPayloadFrame();
        if (item.BattleAnimationIsScreenScope)
            TakeEffect();
    }

    protected internal override void HandlePerTargetPayloadFrame()
    {
        base.HandlePerTargetPayloadFrame();
        if (!item.BattleAnimationIsScreenScope)
            TakeEffect();
    }

    /// <summary>
    /// Static because it runs for the base constructor, before there is an instance to use.
    /// </summary>
    private static Skill RecordOf(EquippableItem item, int castingAnimationId)
    {
        var record = new Skill
        {
            Name = item.Name,
            DamageType = DamageType.Magic,
            CastingAnimationId = castingAnimationId,
            FinishCastingAnimationBeforeStartingMainAnimation = true,
            HideCasterDuringCastingAnimation = true,
            CanBeReflected = false,
        };
        if (item.BattleAnimationIsScreenScope)
            (record.MainAnimationId, record.MainAnimationPayloadFrame) = (item.BattleAnimationId, item.BattleAnimationPayloadFrame);
        else
            (record.PerTargetAnimationId, record.PerTargetAnimationPayloadFrame) = (item.BattleAnimationId, item.BattleAnimationPayloadFrame);
        return record;
    }

    private void TakeEffect()
    {
        // Goes through a copy, so an effect that changes Targets can't disturb the loop.
        foreach (var target in Targets.ToArray())
            effect?.Invoke(target);
    }
}
