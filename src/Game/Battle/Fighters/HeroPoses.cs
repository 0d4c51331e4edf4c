/*
 * Turns a pose into an animation's number, and that into an animation made once and kept. Show
 * hides the present animation and starts the new one; GetAnimationId chooses by the hero's
 * specialization, then by pose, then from the hero's own table. Animations are kept by number, not
 * by pose, so poses with the same number share one. All of them live until Dispose.
 */
using static Quillmere.BattlerAnimationType;

namespace Quillmere;

/// <summary>Which animation draws a party member in which pose, and which of them is shown. Each is made when it is first needed.</summary>
internal sealed class HeroPoses(PlayerBattler hero) : IDisposable
{
    private const int REFLECT_POSE = 53;

    // Who has changed his weapon with his class looks different in every pose.
    private static readonly Dictionary<BattlerAnimationType, (int Berserker, int BattleMage)> REARMED = new()
    {
        [SkillUse] = (537, 543),
        [Item] = (510, 544),
        [Victory] = (511, 545),
        [LeftHand] = (513, 546),
        [RightHand] = (513, 546),
        [IdleStance] = (514, 547),
        [Dead] = (509, 548),
        [Damage] = (535, 551),
        [Defending] = (534, 552),
        [PhaseIn] = (538, 553),
        [PhaseOut] = (513, 546),
        [Reflect] = (515, REFLECT_POSE),
    };

    private static readonly Dictionary<CharacterBaseClass, (int In, int Out)> PHASES = new()
    {
        [CharacterBaseClass.Archer] = (159, 21),
        [CharacterBaseClass.Bard] = (109, 102),
        [CharacterBaseClass.Mage] = (74, 74),
        [CharacterBaseClass.Warrior] = (59, 51),
    };

    /// <summary>
    /// Read once, when the hero's poses are made. Without a record the table is empty, and poses
    /// that depend on it get 0.
    /// </summary>
    private readonly BattlerAnimationExtension[] _animationSet = Database.BattlerAnimations.Find(hero.Actor.BattlerAnimationId)?.base_data ?? [];
    private readonly Dictionary<int, BattleAnimation> _cachedAnimations = [];
    private int _currentId;

    public BattleAnimation? Current { get; private set; }

    public BattlerAnimationType CurrentType { get; private set; }

    /// <returns>0 for a pose that the hero doesn't have.</returns>
    public int GetAnimationId(BattlerAnimationType pose)
    {
        // The first fitting line wins. A berserker at rest gets 514, but his attack isn't in the
        // table of the rearmed and falls through to his own attack animation. A pose whose number
        // lies beyond the hero's table gives 0, as does a phase for a base class that has none
        // listed.
        int id = (hero.Actor.SpecializationClass, pose) switch
        {
            (CharacterSpecializationClass.Berserker, _) when REARMED.TryGetValue(pose, out var ids) => ids.Berserker,
            (CharacterSpecializationClass.BattleMage, _) when REARMED.TryGetValue(pose, out var ids) => ids.BattleMage,
            (_, Attack) => hero.Actor.AttackAnimationId,
            (_, Reflect) => REFLECT_POSE,
            (_, PhaseIn) => PHASES.GetValueOrDefault(hero.Actor.BaseClass).In,
            (_, PhaseOut) => PHASES.GetValueOrDefault(hero.Actor.BaseClass).Out,
            _ => (int)pose < _animationSet.Length ? _animationSet[(int)pose].animation_id : 0,
        };
        return Effects.EditionFor(hero, id);
    }

    /// <summary>From its first frame. A pose that the hero doesn't have leaves the present one.</summary>
    public void Show(BattlerAnimationType pose)
    {
        int id = GetAnimationId(pose);
        // The number is compared too, so the same pose is drawn anew once its animation has
        // changed. If both are the same, the cache isn't asked, as that would reset the running
        // animation to its first frame.
        if ((pose, id) == (CurrentType, _currentId) || GetCachedAnimation(pose, id) is not { } animation)
            return;
        // Hidden first, shown after: two poses may share one animation, as both hands of the
        // rearmed do, and the other way round it would end up invisible.
        Current?.Visible = false;
        // Set at each showing, because a shared animation may loop in one pose and not in another.
        animation.Loop = IsLoopingAnimation(pose);
        animation.Visible = true;
        (Current, CurrentType, _currentId) = (animation, pose, id);
    }

    public void Dispose()
    {
        foreach (var animation in _cachedAnimations.Values)
            animation.Dispose();
    }

    private static bool CanAnimationBeSpedUp(BattlerAnimationType pose) => pose is not (IdleStance or Dead or BadStatus or Defending or Victory or Empowered);

    /// <summary>
    /// Defending repeats only if the hero is defending at the moment the pose is shown.
    /// </summary>
    private bool IsLoopingAnimation(BattlerAnimationType pose) => pose == Defending
        ? hero.IsDefending
        : pose is IdleStance or Dead or BadStatus or Victory or Frozen or Shocked or Stunned or Oiled or Empowered or Reflect;

    /// <returns>At its first frame.</returns>
    private BattleAnimation? GetCachedAnimation(BattlerAnimationType pose, int id)
    {
        // A number without a record yields null and isn't kept, which makes Show leave the present
        // pose alone.
        if (_cachedAnimations.TryGetValue(id, out var animation))
            animation.Reset();
        else if (AnimationRecords.Find(id) is { } record)
            animation = _cachedAnimations[id] = new BattleAnimation(GameScreen.BattleScreen, record, hero.X, hero.Y, hero.Z, hero.BattlerNode,
                fastAnimations: CanAnimationBeSpedUp(pose) && CustomSettings.FastBattleAnimations);
        return animation;
    }
}
