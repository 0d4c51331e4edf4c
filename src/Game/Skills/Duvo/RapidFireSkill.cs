/*
 * Shoots three arrows, or four once upgraded, each a strike with its own payload. Use sets the
 * counter, the payload lands one arrow, and SelectTargetForMultipleStrike counts it off and names
 * who gets the next.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.CommonEffects;

namespace Quillmere;

/// <summary>Several arrows that share one potency. When their target falls, the rest look for another.</summary>
public sealed class RapidFireSkill(Battler owner, CharacterSkill skill) : DuvoSkill(owner, skill)
{
    private const float MP_POTENCY = 0.25f;

    private static readonly EffectRecipe PINNED = DAMAGE_DOWN with { Damage = 0.98f, Stacks = true };
    private static readonly EffectRecipe PRICKED = BLEEDING.Dealing(DamageType.Physical, potency: 2, canCrit: true);

    private int _strikesRemaining;

    protected internal override bool StrikesMultipleTimes => true;

    private int Arrows => IsUpgraded ? 4 : 3;

    public override void Use(IReadOnlyList<Battler> targets, int startDelayInFrames)
    {
        // Set before the base class starts the playback, and at each use, since the last one ran
        // the counter down.
        _strikesRemaining = Arrows;
        base.Use(targets, startDelayInFrames);
    }

    protected internal override void HandlePerTargetPayloadFrame()
    {
        if (FirstTarget is not { } target)
            return;
        // Whole division drops the rest: a Potency of 20 over 3 arrows is 6 each.
        DamageTarget(target, Potency / Arrows);
        switch (Augmentation)
        {
            case (Ranger, Left) when !target.IsDead: Give(target, PINNED); break;
            case (Ranger, Right) when !target.IsDead: Give(target, PRICKED); break;
            // Comes with each arrow, not once a use.
            case (Valkyrie, Right):
                foreach (var friend in Battle.Players)
                    RestoreMp(friend, MP_POTENCY);
                break;
        }
    }

    /// <summary>
    /// Counts down first, so three arrows get two more targets and then null. With no enemy left
    /// the random pick is null as well, which ends the volley early.
    /// </summary>
    protected internal override Battler? SelectTargetForMultipleStrike() =>
        --_strikesRemaining <= 0 ? null : FirstTarget is { IsDead: false } same ? same : GetRandomEnemy();
}
