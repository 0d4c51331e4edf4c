using static Quillmere.TurnAnimationType;

namespace Quillmere;

/// <summary>
/// Who acts next: the rest of this round, and a forecast of the one after it. The orders change with the bar that shows them:
/// a battler has left the round when its icon has finished sliding.
/// </summary>
public sealed class TurnOrderQueue(IEnumerable<Battler> allBattlers) : IDisposable
{
    private readonly List<Battler> _allBattlers = [.. allBattlers];
    private readonly List<Battler> _currentRound = [], _nextRound = [];
    private readonly TurnOrderBar _bar = new();
    private readonly List<TurnIconAnimator> _slides = [];
    private readonly List<PendingTurnQueueAnimation> _followUps = [];
    private List<PendingTurnQueueAnimation> _requests = [];

    public IReadOnlyList<Battler> CurrentRound => _currentRound;

    public IReadOnlyList<Battler> NextRound => _nextRound;

    public Battler? CurrentTurn => IsCurrentRoundOver ? null : _currentRound[0];

    public int TurnsLeftInRound => _currentRound.Count;

    public bool IsCurrentRoundOver => _currentRound.Count == 0;

    public bool IsAnimating => _slides.Count > 0;

    public bool EnableCurrentTurnFloatingAnimation { get; set; }

    public bool Visible { get => _bar.Visible; set => _bar.Visible = value; }

    public void Initialize()
    {
        _currentRound.AddRange(GetBattlersInSpeedOrder(forNextRound: false));
        RefreshDisplay();
        EnableCurrentTurnFloatingAnimation = true;
    }

    public bool CurrentRoundContainsBattler(Battler battler) => _currentRound.Contains(battler);

    public IEnumerable<Battler> GetBattlersInSpeedOrder(bool forNextRound) => _allBattlers
        .Where(battler => !battler.IsDead && (battler.Visible || battler.IncludeInTurnOrderWhenInvisible) && !(forNextRound && battler.ExcludeTurnNextRound))
        .OrderByDescending(static battler => battler.FirstStrike)
        .ThenBy(static battler => battler.IsLastNextRound)
        .ThenByDescending(static battler => battler.BattlerStats.Speed)
        .ThenBy(static battler => battler.Name, StringComparer.Ordinal);

    public void RepopulateNextRound()
    {
        var fading = _nextRound.Index().Where(place => IsFading(place.Item)).ToArray();
        _nextRound.Clear();
        _nextRound.AddRange(GetBattlersInSpeedOrder(forNextRound: true));
        // Whoever has just fallen keeps their place until they have faded out of it.
        foreach (var (place, fallen) in fading)
            if (!_nextRound.Contains(fallen))
                _nextRound.Insert(Math.Min(place, _nextRound.Count), fallen);
        _bar.ShowNextRound(_nextRound, _currentRound);
        ShowSlides();
    }

    public void RefreshDisplay()
    {
        ShowCurrentRound();
        RepopulateNextRound();
    }

    /// <summary>Whoever is called, revived or set free acts first in the next round.</summary>
    public void AddBattler(Battler battler)
    {
        if (!_allBattlers.Contains(battler))
            _allBattlers.Add(battler);
        // Whoever gets up while their face still fades is given a new one.
        _bar.GetNextRoundIconForBattler(battler)?.Dispose();
        RepopulateNextRound();
    }

    /// <summary>Of several wishes for one battler only the weightiest is kept.</summary>
    public void QueueAnimation(TurnAnimationType turnAnimationType, Battler battler)
    {
        int pending = _requests.FindIndex(request => request.Battler == battler && IsForNextRound(request.TurnAnimationType) == IsForNextRound(turnAnimationType));
        if (pending >= 0)
        {
            if (Outweighs(turnAnimationType, _requests[pending].TurnAnimationType))
                _requests[pending] = new(turnAnimationType, battler);
            return;
        }
        _requests = [.. _requests.Append(new(turnAnimationType, battler)).OrderBy(static request => request.TurnAnimationType)];
        UpdateAnimationQueue();
    }

    /// <summary>The forecast slides over and becomes the round, just as it was shown.</summary>
    /// <returns>False when nobody would act in it.</returns>
    public bool EndRound()
    {
        if (_nextRound.Count == 0)
            RepopulateNextRound();
        foreach (var icon in _bar.NextRoundIcons)
            Slide(None, icon, null, BeginNextRoundAfterLastSlide);
        _bar.RestartFloating();
        return _nextRound.Count > 0;
    }

    public void HighlightBattler(Battler battler) => _bar.HighlightBattler(battler);

    public void UnhighlightAll() => _bar.UnhighlightAll();

    public void SetAspectRatio() => _bar.SetAspectRatio();

    public void Update()
    {
        bool anyHasEnded = false;
        // One by one: what happens at the end of a slide asks which others are still under way.
        for (int i = 0; i < _slides.Count; i++)
        {
            _slides[i].Update();
            if (!_slides[i].IsDone)
                continue;
            _slides.RemoveAt(i--);
            anyHasEnded = true;
        }
        if (anyHasEnded)
            UpdateAnimationQueue();
        if (EnableCurrentTurnFloatingAnimation)
            _bar.UpdateFloatingIcon();
    }

    public void Dispose() => _bar.Dispose();

    // A turn that is over stays over, even if its battler was dazed in it.
    private static bool Outweighs(TurnAnimationType wish, TurnAnimationType other) => (wish, other) switch
    {
        (SlideLeftAndRemove, MoveToEndOfCurrentRound) => true,
        (MoveToEndOfCurrentRound, SlideLeftAndRemove) => false,
        _ => wish < other,
    };

    // Who leaves this round may still have to go to the end of the next.
    private static bool IsForNextRound(TurnAnimationType type) => type == MoveToEndOfNextRound;

    private static bool GoesLeft(TurnAnimationType type) => type >= SlideLeftAndRemove;

    private void UpdateAnimationQueue()
    {
        bool rowGoesLeft = _slides.Exists(static slide => GoesLeft(slide.TurnAnimationType));
        for (int i = 0; i < _requests.Count; i++)
        {
            var (type, battler) = _requests[i];
            if (IsAnimating && type != SlideDownAndFadeOut && !(rowGoesLeft && GoesLeft(type)))
                continue;
            _requests.RemoveAt(i--);
            RunAnimation(type, battler);
        }
        if (_followUps.Count == 0)
            return;
        _requests.AddRange(_followUps);
        _followUps.Clear();
        UpdateAnimationQueue();
    }

    private void RunAnimation(TurnAnimationType type, Battler battler)
    {
        var icon = _bar.GetCurrentRoundIconForBattler(battler);
        switch (type)
        {
            case SlideDownAndFadeOut:
                FadeOut(battler, icon);
                FadeOut(battler, _bar.GetNextRoundIconForBattler(battler));
                break;
            case MoveToEndOfCurrentRound or SlideLeftAndRemove when icon != null:
                Leave(battler, icon, type);
                break;
            case MoveToEndOfNextRound:
                RepopulateNextRound();
                break;
            case SlideLeftToFillGapsCurrentRound:
                CloseGapInCurrentRound(battler);
                break;
            case SlideLeftToFillGapsNextRound:
                CloseGapInNextRound(battler);
                break;
        }
    }

    // The others close up when it is over, and not before.
    private void FadeOut(Battler battler, TurnOrderIcon? icon)
    {
        if (icon == null)
            return;
        Slide(SlideDownAndFadeOut, icon, battler, () =>
        {
            // The face in the other round may take longer.
            if (IsFading(battler))
                return;
            _currentRound.Remove(battler);
            _nextRound.Remove(battler);
            if (!IsSliding(SlideDownAndFadeOut, butNot: battler))
                RefreshDisplay();
        });
    }

    private void Leave(Battler battler, TurnOrderIcon icon, TurnAnimationType type)
    {
        bool comesAgain = type == MoveToEndOfCurrentRound;
        Slide(type, icon, battler, () =>
        {
            if (_currentRound.Remove(battler) && comesAgain)
                _currentRound.Add(battler);
            if (!IsSliding(SlideLeftToFillGapsCurrentRound))
                ShowCurrentRound();
        });
        // Behind whoever goes to the end nobody is left to close up.
        if (!comesAgain)
            _followUps.Add(new(SlideLeftToFillGapsCurrentRound, battler));
    }

    private void CloseGapInCurrentRound(Battler battler)
    {
        foreach (var behind in _currentRound.SkipWhile(other => other != battler))
            if (!behind.IsDead && _bar.GetCurrentRoundIconForBattler(behind) is { } icon)
                Slide(SlideLeftToFillGapsCurrentRound, icon, battler, () =>
                {
                    if (!IsSliding(SlideLeftAndRemove) && !IsSliding(SlideLeftToFillGapsCurrentRound, butNot: battler))
                        ShowCurrentRound();
                });
    }

    private void CloseGapInNextRound(Battler battler)
    {
        foreach (var behind in _nextRound.SkipWhile(other => other != battler))
            if (_bar.GetNextRoundIconForBattler(behind) is { } icon)
                Slide(SlideLeftToFillGapsNextRound, icon, battler, () =>
                {
                    if (!IsSliding(SlideLeftToFillGapsNextRound, butNot: battler))
                        RepopulateNextRound();
                });
    }

    private void BeginNextRoundAfterLastSlide()
    {
        if (_slides.Count(static slide => slide.TurnAnimationType == None) > 1)
            return;
        _currentRound.Clear();
        _currentRound.AddRange(_nextRound);
        _nextRound.Clear();
        _bar.BeginNextRound();
        RefreshDisplay();
    }

    private void ShowCurrentRound()
    {
        _bar.ShowCurrentRound(_currentRound);
        ShowSlides();
    }

    // A row that is laid out anew puts all its icons down, also those that are on their way.
    private void ShowSlides() => _slides.ForEach(static slide => slide.ShowIcon());

    private void Slide(TurnAnimationType type, TurnOrderIcon icon, Battler? battler, Action whenDone) => _slides.Add(_bar.Slide(type, icon, battler, whenDone));

    private bool IsSliding(TurnAnimationType type, Battler? butNot = null) =>
        _slides.Exists(slide => slide.TurnAnimationType == type && slide.Battler != butNot);

    private bool IsFading(Battler battler) =>
        _slides.Exists(slide => slide is { TurnAnimationType: SlideDownAndFadeOut, IsDone: false } && slide.Battler == battler);

    private readonly record struct PendingTurnQueueAnimation(TurnAnimationType TurnAnimationType, Battler Battler);
}
