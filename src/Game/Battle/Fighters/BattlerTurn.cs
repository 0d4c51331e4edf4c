/*
 * Leads a battler through its turn, one step per Update: Begin makes it due, or finishes at once
 * if it can't act; then it takes its turn until Finish is called, a delay runs out, and IsDone is
 * set. BeginRound has to come before the round's first Begin, since it clears the two marks that
 * keep a tick from coming twice. While SkillInUse is set, the steps stand still and UpdateSkill
 * carries the action on. A battler that waits ends its turn without the end tick and stays in the
 * queue.
 */
namespace Quillmere;

/// <summary>
/// A battler's share of a round: the MP that comes with it, its effects' two ticks, and the steps of its turn.
/// Each tick comes once a round, also for who waits and has two turns.
/// </summary>
internal sealed class BattlerTurn(Battler owner)
{
    /// <summary>
    /// The MP given once in place of a round's whole regeneration when the owner is to skip it.
    /// </summary>
    private const int FIRST_RAGE = 35;

    private Step _step;
    private float _postTurnDelayTimeRemaining;
    private bool _hasTickedAtStart, _hasTickedAtEnd;

    private enum Step { Idle, Due, Taking, Finishing }

    public bool IsDone { get; private set; }

    public bool Waiting { get; private set; }

    public bool WaitedLastTurn { get; private set; }

    /// <summary>In this round, and not begun.</summary>
    public bool IsToCome => IsInThisRound && (Waiting || !_hasTickedAtStart);

    /// <summary>It acts, or its action is still playing.</summary>
    public BattleSkill? SkillInUse { get; set; }

    private bool IsInThisRound => owner.Battle.TurnQueue.CurrentRoundContainsBattler(owner);

    /// <summary>
    /// Both is answered with the mark for the end, because such effects age there.
    /// </summary>
    public bool HasYetToTick(StatusEffectExpirationTime when) =>
        IsInThisRound && !(when == StatusEffectExpirationTime.StartOfTurn ? _hasTickedAtStart : _hasTickedAtEnd);

    public void BeginRound()
    {
        _hasTickedAtStart = _hasTickedAtEnd = false;
        if (!owner.IsDead)
            RegenMp();
    }

    public void Begin()
    {
        IsDone = false;
        (WaitedLastTurn, Waiting) = (Waiting, false);
        // An action may change the list.
        foreach (var effect in owner.StatusEffects.ToArray())
            effect.ActionToInvokePerTurn?.Invoke(owner, effect);
        // Already done if the battler waited earlier in this round. The tick may kill, so whether
        // it can act is asked only afterwards.
        if (!_hasTickedAtStart)
            TickHpMpDebuffs();
        if (owner.CanAct)
        {
            _step = Step.Due;
            return;
        }
        if (!owner.IsDead)
            owner.Texts.ShowInsteadOfNumber(BattleText.Stunned);
        Finish();
    }

    public void TickHpMpDebuffs()
    {
        _hasTickedAtStart = true;
        int gain = 0;
        List<StatusEffect> expired = [];
        foreach (var effect in owner.StatusEffects)
        {
            // An effect of both times heals or harms here, but its duration is counted down at the
            // end of the turn.
            if (effect.StatusEffectExpirationTime is StatusEffectExpirationTime.StartOfTurn or StatusEffectExpirationTime.Both)
                gain += effect.HealPerTurn - effect.DamagePerTurn;
            if (effect.StatusEffectExpirationTime == StatusEffectExpirationTime.StartOfTurn && effect.Tick())
                expired.Add(effect);
        }
        // Death by expiry replaces everything else: the other expired effects stay entered, and
        // the gain isn't applied.
        if (expired.Exists(static effect => effect.KillOnExpiration))
        {
            owner.Damage(owner.BattlerStats.MaxHp);
            return;
        }
        foreach (var effect in expired)
            owner.RemoveStatusEffect(effect);
        // One sum for all effects. Healing 30 against two wounds of 20 each gives a single blow of
        // 10, and an exact balance shows nothing.
        if (gain > 0)
            owner.Heal(gain);
        else if (gain < 0)
            owner.Damage(new Blow(-gain) { IsNoHit = true });
    }

    public void UpdateSkill()
    {
        if (SkillInUse is not { } skill)
            return;
        skill.Update();
        if (skill.IsCasting)
            return;
        // Update moves on again from its next call, so a turn can't end while its action is still
        // playing.
        SkillInUse = null;
        owner.SetAnimation(owner.DefaultAnimation);
        if (skill.Skill.HideCasterAfterCastingAnimation)
            owner.ComeBack();
        owner.Battle.LightenScreenAfterSkill();
    }

    public void Update()
    {
        if (SkillInUse != null)
            return;
        switch (_step)
        {
            // Struck back, or fallen by its own hand, with a bonus still to come.
            case Step.Due or Step.Taking when owner.IsDead:
                Finish();
                break;
            case Step.Due:
                _step = Step.Taking;
                owner.BeginTakingTurn();
                break;
            case Step.Taking:
                owner.UpdateTakingTurn();
                break;
            case Step.Finishing when _postTurnDelayTimeRemaining > 0:
                _postTurnDelayTimeRemaining -= GameTime.DeltaTime;
                break;
            case Step.Finishing:
                EndTurn();
                break;
        }
    }

    /// <summary>
    /// A mark only; the turn must still be brought to its end with Finish. The next Begin turns it
    /// into WaitedLastTurn.
    /// </summary>
    public void Wait() => Waiting = true;

    public void Finish() => (_step, _postTurnDelayTimeRemaining) = (Step.Finishing, BattleScene.DELAY_AFTER_TURN);

    private void RegenMp()
    {
        if (owner.SkipNextRegen)
        {
            owner.SkipNextRegen = false;
            owner.ApplyEffectAnimation(Effects.FirePotion);
            owner.RestoreMp(FIRST_RAGE);
            return;
        }
        // The fraction is dropped: a regeneration of 4.8 gives 4.
        owner.BattlerStats.Mp += (int)owner.BattlerStats.MpRegen;
        if (owner.StatusEffects.Sum(static effect => effect.MpPerTurn) is not 0 and var more)
            owner.RestoreMp(more);
    }

    private void EndTurn()
    {
        // The dead and the waiting skip both the end tick and the removal from the queue's
        // display.
        if (!owner.IsDead && !Waiting)
        {
            if (!_hasTickedAtEnd)
                TickNonDamagingDebuffs();
            owner.Battle.TurnQueue.QueueAnimation(TurnAnimationType.SlideLeftAndRemove, owner);
        }
        (_step, IsDone) = (Step.Idle, true);
    }

    private void TickNonDamagingDebuffs()
    {
        _hasTickedAtEnd = true;
        // The condition itself ages the effect it is asked about. Effects of the start of a turn
        // fail the first test and so don't age twice.
        owner.RemoveStatusEffects(static effect => effect.StatusEffectExpirationTime != StatusEffectExpirationTime.StartOfTurn && effect.Tick());
    }
}
