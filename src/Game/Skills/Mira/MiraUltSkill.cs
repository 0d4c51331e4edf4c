using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.MirasWeather;

namespace Quillmere;

/// <summary>All her weather at once; or, augmented to the left, one strike after the other.</summary>
public sealed class MiraUltSkill(Battler owner, CharacterSkill skill) : PartySkill(owner, skill)
{
    // An elementalist's fall where they like, and all look as the skill does.
    private static readonly Strike[] STORM = [new(30), new(30), new(30), new(30), new(30)];

    // A battle mage takes turns between an element and her umbrella. As one lands the next begins, so hers land late: she has to get back first.
    private static readonly Strike[] DANCE =
    [
        new(23, Effects.Ice), new(15, Effects.UmbrellaAttack with { Lands = 45 }),
        new(23, Effects.Fire), new(15, Effects.UmbrellaAttack with { Lands = 40 }),
        new(23, Effects.Lightning), new(15, Effects.UmbrellaAttack with { Lands = 40 }),
        new(23, Effects.Rocks), new(15, Effects.UmbrellaAttack with { Lands = 40 }),
    ];

    private int _strike;

    /// <summary>Its record has the sum of all strikes.</summary>
    public override int Potency => StrikesMultipleTimes && IsCasting ? Strikes[_strike].Potency : base.Potency;

    protected internal override bool StrikesMultipleTimes => Strikes.Length > 0;

    protected internal override SkillShow PerTargetShow => StrikesMultipleTimes && Strikes[_strike] is { Shows.Id: > 0 } strike
        ? SkillShow.Of(strike.Shows.Id, isClip: false, strike.Shows.Lands)
        : base.PerTargetShow;

    private Strike[] Strikes => Augmentation switch
    {
        (Elementalist, Left) => STORM,
        (BattleMage, Left) => DANCE,
        _ => [],
    };

    public override void Use(IReadOnlyList<Battler> targets, int startDelayInFrames)
    {
        _strike = 0;
        base.Use(Strikes != STORM ? targets : GetRandomEnemy() is { } first ? [first] : [], startDelayInFrames);
    }

    protected internal override void HandlePerTargetPayloadFrame()
    {
        foreach (var target in Targets)
        {
            DamageTarget(target);
            if (Augmentation is (Elementalist or BattleMage, Right) && !target.IsDead)
                LeaveAllWeathers(target, isStrong: SpecializationClass == Elementalist);
        }
    }

    protected internal override Battler? SelectTargetForMultipleStrike()
    {
        if (_strike == Strikes.Length - 1)
            return null;
        _strike++;
        return Strikes == STORM ? GetRandomEnemy() : FirstTarget is { IsDead: false } same ? same : null;
    }

    private void LeaveAllWeathers(Battler target, bool isStrong)
    {
        Give(target, CommonEffects.SHOCKED, Shocks(isStrong));
        ReplaceEffect(target, Chilled(isStrong) with { Stacks = false });
        Give(target, Burning(isStrong, canCrit: true));
        if (isStrong)
            Give(target, MIRED);
        DazeTarget(target);
    }

    private readonly record struct Strike(int Potency, Effect Shows = default);
}
