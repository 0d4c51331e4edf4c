/*
 * Plays one use of a skill as a row of stages: BeginUse starts the casting, Update moves
 * everything on once a frame until it returns true, and End disposes of what is left. The casting
 * leads to the main stage and that to the target stage, while the flags record which steps have
 * been taken. Each hook runs at its payload frame, and DeployWhatIsLeft runs those still due once
 * nothing plays. skill.Targets is shared with the skill: it is sorted here, and replaced for each
 * further strike.
 */
namespace Quillmere;

/// <summary>
/// One use of a skill, from stage to stage: the caster casts, something plays over the screen, something plays on each target.
/// The skill's two hooks are called at their frames, or, where there is no such frame, when everything has played.
/// </summary>
/// <param name="startDelayInFrames">Updates before it begins.</param>
/// <param name="wait">Seconds between the start of the casting and the rest.</param>
internal sealed class SkillPlayback(BattleSkill skill, int startDelayInFrames, float wait)
{
    private const int Z = (int)ZLayer.BattleAnimations;
    private const int MILLISECONDS_BETWEEN_CLIPS = 67;
    private const int SCREEN_WIDTH = 320;

    /// <summary>
    /// _spent holds the target animations that have set off a strike. A further strike clears
    /// _perTargetPayloadDeployed, and an animation still standing on its payload frame could
    /// otherwise set off another.
    /// </summary>
    private readonly List<IAnimation> _onTargets = [], _spent = [];
    private BattleAnimation? _casting;
    private IAnimation? _main;
    private bool _hasCast, _hasBegunMainStage, _hasAskedMirrors, _mainPayloadDeployed, _perTargetPayloadDeployed;

    private Battler Caster => skill.Caster;

    private bool CastsToTheEnd => skill.Skill.FinishCastingAnimationBeforeStartingMainAnimation;

    /// <summary>
    /// The casting doesn't count, so a use can be over while it still runs. End disposes of it
    /// then.
    /// </summary>
    private bool IsPlaying => _main != null || _onTargets.Count > 0;

    /// <summary>
    /// Returns at once while the delay lasts, and Update calls it again after each decrement. With
    /// a delay of 2, the first Update leaves 1 and the second reaches 0 and begins the casting.
    /// </summary>
    public void BeginUse()
    {
        if (startDelayInFrames > 0)
            return;
        if (skill.Skill.HideCasterDuringCastingAnimation)
            Caster.Visible = false;
        if (skill.CastingAnimation is { } record)
            _casting = Play(record, skill.CasterAnchor, Caster.Z, [Caster]);
        else if (Caster.Visible)
            Caster.SetAnimation(BattlerAnimationType.SkillUse);
        skill.BeginCastingAnimation();
        if (!CastsToTheEnd && wait <= 0)
            BeginMainStage();
    }

    /// <returns>True when it is over.</returns>
    public bool Update()
    {
        if (startDelayInFrames > 0)
        {
            startDelayInFrames--;
            BeginUse();
            return false;
        }
        bool wasCasting = _casting != null;
        UpdateCasting();
        // The casting was updated above, so it goes on during the wait. Once wait is 0 or less,
        // the first test fails and nothing more is subtracted.
        if (wait > 0 && (wait -= GameTime.DeltaTime) > 0)
            return false;
        if (!_hasBegunMainStage)
        {
            if (CastsToTheEnd && _casting != null)
                return false;
            BeginMainStage();
            // The casting ended in this very update, so the main animation gets its first update
            // in the next one.
            if (CastsToTheEnd && wasCasting)
                return false;
        }
        UpdateMain();
        UpdateTargets();
        return !IsPlaying && DeployWhatIsLeft();
    }

    /// <summary>
    /// Runs no hook that is still due. The casting and main fields keep their disposed animations,
    /// so Update must not follow.
    /// </summary>
    public void End()
    {
        _casting?.Dispose();
        _main?.Dispose();
        EndTargetStage();
    }

    private BattleAnimation Play(Animation record, Anchor at, int z, IEnumerable<IColorable> flashed, int place = 0)
    {
        // The caster may have an edition of its own. If no record is found for that, the given one
        // plays.
        record = AnimationRecords.Find(Effects.EditionFor(Caster, record.Id)) ?? record;
        return new(GameScreen.BattleScreen, record, at.X, at.Y, z, targetSprites: flashed, zOffset: place, muteAudio: place > 0,
            fastAnimations: CustomSettings.FastBattleAnimations);
    }

    private void UpdateCasting()
    {
        _casting?.Update();
        if (_casting is { IsDone: true } || (_casting == null && CastsToTheEnd))
            EndCasting();
    }

    private void EndCasting()
    {
        // When the skill casts to the end, UpdateCasting comes here on every update after the
        // casting is gone. The flag keeps PostCastingAnimation to one call.
        if (_hasCast)
            return;
        _hasCast = true;
        if (skill.HidesCaster)
            Caster.Visible = !skill.Skill.HideCasterAfterCastingAnimation;
        _casting?.Dispose();
        _casting = null;
        skill.PostCastingAnimation();
    }

    private void BeginMainStage()
    {
        _hasBegunMainStage = true;
        // Clips can't wait to see whom they are for.
        if (skill.PerTargetShow.Clip != BattleAnimations.None)
            AskMirrors();
        // With neither cells nor a clip the target stage begins at once, and the main hook waits
        // for DeployWhatIsLeft, after the targets' animations.
        if (skill.MainShow.Cells is { } record)
            _main = Play(record, record.Scope == AnimationScope.Screen ? new Anchor(GameScreen.MiddleX, GameScreen.MiddleY) : default, Z, skill.Targets);
        else if (skill.MainShow.Clip != BattleAnimations.None)
            _main = new ClipBattleAnimation(skill.MainShow.Clip, Vector2.Zero, SCREEN_WIDTH, GameScreen.Height, 0);
        else
            BeginTargetStage();
    }

    private void UpdateMain()
    {
        if (_main is not { } main)
            return;
        main.Update();
        // With a payload frame of 12, the hook runs at frame 12 and the targets' animations start
        // beside the rest of the main one. With 0, or a frame that is never met, they start when
        // it is done.
        if (!_mainPayloadDeployed && skill.MainShow.LandsAt(main))
        {
            DeployMainPayload();
            BeginTargetStage();
        }
        if (!main.IsDone)
            return;
        main.Dispose();
        _main = null;
        if (!_mainPayloadDeployed)
            BeginTargetStage();
    }

    private void BeginTargetStage()
    {
        AskMirrors();
        CreatePerTargetAnimations();
    }

    /// <summary>
    /// Sorts the targets from the top of the screen down, and the place in that order sets depth
    /// and delay: the third clip gets 2 * 67 = 134 ms. Animations from records sound only for place
    /// 0. If the caster is a target while still casting, the casting animation is flashed instead
    /// of the battler.
    /// </summary>
    private void CreatePerTargetAnimations()
    {
        var show = skill.PerTargetShow;
        skill.Targets = [.. skill.Targets.OrderBy(static target => target.Y)];
        foreach (var (place, target) in skill.Targets.Index())
            if (show.Clip != BattleAnimations.None)
                _onTargets.Add(new ClipBattleAnimation(show.Clip, new Vector2(target.X, target.Y), target.SpriteWidth, target.SpriteHeight,
                    MILLISECONDS_BETWEEN_CLIPS * place));
            else if (show.Cells is { } record)
                _onTargets.Add(Play(record, target.Anchors.At(record.PerTargetPosition), Z, [target == Caster && _casting != null ? _casting : target], place));
    }

    // A strike lands when the animation that is furthest behind gets there.
    private void UpdateTargets()
    {
        IAnimation? last = null;
        foreach (var animation in _onTargets)
        {
            animation.Update();
            if (animation.IsDone)
                animation.Visible = false;
            if (last == null || animation.Frame < last.Frame)
                last = animation;
        }
        // This stands after the loop because a further strike adds to _onTargets, and a list may
        // not change during its foreach.
        if (last != null && !_perTargetPayloadDeployed && skill.PerTargetShow.LandsAt(last) && !_spent.Contains(last))
        {
            _spent.Add(last);
            DeployPerTargetPayload();
        }
        if (_onTargets.TrueForAll(static animation => animation.IsDone))
            EndTargetStage();
    }

    private void EndTargetStage()
    {
        foreach (var animation in _onTargets)
            animation.Dispose();
        _onTargets.Clear();
    }

    /// <returns>False when that has led to another strike.</returns>
    private bool DeployWhatIsLeft()
    {
        // Reached only when nothing plays. The main hook goes first if both are due.
        if (!_mainPayloadDeployed)
            DeployMainPayload();
        if (!_perTargetPayloadDeployed)
            DeployPerTargetPayload();
        return _perTargetPayloadDeployed;
    }

    // Once a use, before anything of it has landed.
    private void AskMirrors()
    {
        if (!_hasAskedMirrors)
            skill.HandleSpellReflection();
        _hasAskedMirrors = true;
    }

    private void DeployMainPayload()
    {
        AskMirrors();
        _mainPayloadDeployed = true;
        skill.HandleMainPayloadFrame();
    }

    /// <summary>
    /// For a skill that strikes repeatedly, picks the next target and clears the flag again, so
    /// that the new animation can land too. Without target animations, one strike lands per update
    /// through DeployWhatIsLeft. It ends when no target is found: the list is then empty and the
    /// flag stays set.
    /// </summary>
    private void DeployPerTargetPayload()
    {
        _perTargetPayloadDeployed = true;
        skill.HandlePerTargetPayloadFrame();
        if (!skill.StrikesMultipleTimes || skill.Targets.Count == 0)
            return;
        skill.Targets = skill.SelectTargetForMultipleStrike() is { } next ? [next] : [];
        // The earlier strikes play on beside the next.
        _perTargetPayloadDeployed = skill.Targets.Count == 0;
        CreatePerTargetAnimations();
    }
}
