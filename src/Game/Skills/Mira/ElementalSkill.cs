using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.MirasWeather;

namespace Quillmere;

/// <summary>One of Mira's four spells. Its potency is shared among its targets, and each of them is left with some of its weather.</summary>
/// <param name="mark">What a battle mage leaves besides, for her next plain attack to set off. An enemy bears only her latest.</param>
public abstract class ElementalSkill(Battler owner, CharacterSkill skill, EffectRecipe mark) : PartySkill(owner, skill)
{
    protected bool IsStrong => Augmentation == (Elementalist, Right);

    protected internal override void HandlePerTargetPayloadFrame()
    {
        foreach (var target in Targets)
            if (!DamageTarget(target, (int)MathF.Ceiling((float)Potency / Targets.Count)).IsDodged)
                Weather(target);
    }

    protected abstract void Weather(Battler target);

    protected void Mark(Battler target)
    {
        if (Augmentation is not (BattleMage, Left or Right))
            return;
        target.RemoveStatusEffects(effect => IsMark(effect) && effect.Name != mark.Name, removeAllStacks: true, dontShowFloatingText: true);
        if (!target.Has(mark.Name))
            Give(target, mark);
    }
}

public sealed class FireSkill(Battler owner, CharacterSkill skill) : ElementalSkill(owner, skill, MARK_OF_FIRE)
{
    protected override void Weather(Battler target)
    {
        Give(target, Burning(IsStrong));
        Mark(target);
    }
}

public sealed class EarthSkill(Battler owner, CharacterSkill skill) : ElementalSkill(owner, skill, MARK_OF_EARTH)
{
    protected override void Weather(Battler target)
    {
        if (target.IsDead)
            return;
        if (IsStrong)
            Give(target, MIRED);
        Mark(target);
        DazeTarget(target);
    }
}

public sealed class LightningSkill(Battler owner, CharacterSkill skill) : ElementalSkill(owner, skill, MARK_OF_LIGHT)
{
    protected override void Weather(Battler target)
    {
        Give(target, CommonEffects.SHOCKED, Shocks(IsStrong));
        Mark(target);
    }
}

public sealed class IceSkill(Battler owner, CharacterSkill skill) : ElementalSkill(owner, skill, MARK_OF_ICE)
{
    protected override void Weather(Battler target)
    {
        ReplaceEffect(target, Chilled(IsStrong));
        Mark(target);
    }
}
