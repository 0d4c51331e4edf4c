using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.MirasWeather;

namespace Quillmere;

/// <summary>All her weather at once; or, augmented to the left, one strike after the other.</summary>
public sealed class MiraUltSkill(Battler owner, CharacterSkill skill) : PartySkill(owner, skill)
{
    // An elementalist's fall where they like, and all look as the skill does.
    private static readonly Strike[] STORM = [new(30), new(30), new(30), new(30), new(30)];

    // A battle mage takes turns between an element and her umbrella.
    private static readonly Strike[] DANCE =
    [
        new(23, Animation: 77, Lands: 35), new(15, Animation: 542, Lands: 45),
        new(23, Animation: 79, Lands: 25), new(15, Animation: 542, Lands: 40),
        new(23, Animation: 78, Lands: 19), new(15, Animation: 542, Lands: 40),
        new(23, Animation: 80, Lands: 39), new(15, Animation: 542, Lands: 40),
    ];

    private int _strike;

    /// <summary>Its record has the sum of all strikes.</summary>
    public override int Potency => StrikesMultipleTimes && IsCasting ? Strikes[_strike].Potency : base.Potency;

    protected internal override bool StrikesMultipleTimes => Strikes.Length > 0;

    protected internal override SkillShow PerTargetShow => StrikesMultipleTimes && Strikes[_strike] is { Animation: > 0 } strike
        ? SkillShow.Of(strike.Animation, isClip: false, strike.Lands)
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
        target.Daze();
    }

    private readonly record struct Strike(int Potency, int Animation = 0, int Lands = 0);
}
