namespace Quillmere;

/// <summary>Whose turn it is on the map: which scripts run or wait to, who is on a route, and when pages are looked at again.</summary>
internal sealed class EventTurns(GameMap map, GameScreen screen)
{
    /// <summary>In seconds. It takes that long to walk out of the next one's reach.</summary>
    private const float PEACE = 2;

    private readonly List<GameEvent> _startingEvents = [];
    private readonly List<GameCommonEvent> _runningCommonEvents = [];
    private readonly List<GameCharacter> _pendingMoveRoutes = [];
    private bool _anyAutorunCommonEventsRunning;
    private float _peaceLeft;

    // A script was under way in the dark, and may have ended there: the first frame that is seen counts it as its own.
    private bool _wasRunningUnseen;

    // Those whose page may change with what happens. Most people are always the same.
    private GameEvent[] _changeableEvents = [];

    internal bool RecheckEventTriggers { get; set; }

    internal bool RecheckCommonEventTriggers { get; set; }

    /// <summary>A fight or a scene has only just ended, or a saved game goes on, and nobody runs into the player.</summary>
    internal bool IsAtPeace => _peaceLeft > 0 || _wasRunningUnseen;

    internal bool IsAnyEventStarting => _startingEvents.Count > 0 || _anyAutorunCommonEventsRunning;

    internal IEnumerable<GameCommonEvent> RunningCommonEvents => _runningCommonEvents;

    private List<GameCommonEvent> AutorunCommonEvents => field ??= map.CommonEvents.FindAll(static ev => ev.Trigger == Trigger.Autorun);

    internal void RecheckTriggers()
    {
        // A script that is leading the player away must not end before it has brought her there.
        if (map.MapId <= 0 || SceneMap.Instance is { PlayerTeleporting: true })
            return;
        if (RecheckEventTriggers)
        {
            foreach (var ev in _changeableEvents)
                ev.Refresh(false);
            RecheckEventTriggers = false;
        }
        if (RecheckCommonEventTriggers)
        {
            foreach (var commonEvent in map.CommonEvents)
                commonEvent.Refresh();
            RecheckCommonEventTriggers = false;
        }
    }

    internal void RegisterEventStarting(GameEvent ev) => _startingEvents.Add(ev);

    internal void UnregisterEventStarting(GameEvent ev) => _startingEvents.Remove(ev);

    internal void RegisterCommonEventRunning(GameCommonEvent ev) => _runningCommonEvents.Add(ev);

    internal void UnregisterCommonEventRunning(GameCommonEvent ev) => _runningCommonEvents.Remove(ev);

    internal void AddPendingMove(GameCharacter character) => _pendingMoveRoutes.Add(character);

    internal void RemovePendingMove(GameCharacter character) => _pendingMoveRoutes.Remove(character);

    internal bool IsAnyMovePending()
    {
        foreach (var character in _pendingMoveRoutes)
            if (!character.MoveRouteRepeated && character is not GameEvent { IsThere: false })
                return true;
        return false;
    }

    internal void RemoveAllPendingMoves()
    {
        foreach (var character in _pendingMoveRoutes)
            character.CancelMoveRoute();
        _pendingMoveRoutes.Clear();
    }

    internal void Watch(GameEvent[] events) => _changeableEvents = Array.FindAll(events, static ev => ev.HasConditions);

    internal void UpdateParallel(bool parallelUpdate)
    {
        // A script that ends takes itself out of the list. Hints would speak in the dark.
        bool isDark = TransitionManager.IsTransitioning;
        for (int i = 0; i < _runningCommonEvents.Count && !isDark; i++)
            _runningCommonEvents[i].UpdateParallel();
        ForEachEvent(parallelUpdate ? static ev => ev.UpdateParallel(true) : static ev => ev.UpdateParallel(false));
    }

    /// <summary>
    /// After a fight or on another map, before the picture comes: a scene puts everybody in their places now, and they don't appear or
    /// vanish before one's eyes. It speaks and acts when the light is back.
    /// </summary>
    internal void SetTheStage()
    {
        RecheckTriggers();
        _wasRunningUnseen = map.Interpreter.IsRunning;
        map.Interpreter.SetTheStage();
        ForEachEvent(static ev => ev.SetTheStage());
        RecheckTriggers();
        ForEachEvent(static ev => ev.UpdateZValue());
        MainData.GamePlayer.UpdateZValue();
        map.UpdateEventZValues();
    }

    // The order matters: a page that has just become autorun starts in this update.
    internal void UpdatePlay()
    {
        ForEachEvent(static ev => ev.CheckEventTriggers());
        bool wasRunning = map.Interpreter.IsRunning || _wasRunningUnseen;
        _wasRunningUnseen = false;
        map.Interpreter.Update();
        if (_peaceLeft > 0)
            _peaceLeft -= GameTime.DeltaTime;
        if (wasRunning && map.Interpreter.DoneExecuting)
        {
            _peaceLeft = PEACE;
            SceneMap.Instance?.MainEventDoneExecuting();
        }
        MainData.GamePlayer.Update();
        ForEachEvent(static ev => ev.Update());
        screen.Update();
        _anyAutorunCommonEventsRunning = false;
        foreach (var commonEvent in AutorunCommonEvents)
        {
            commonEvent.Update();
            _anyAutorunCommonEventsRunning |= commonEvent.InterpreterRunning;
        }
        RecheckTriggers();
    }

    internal void StartAnew()
    {
        _peaceLeft = PEACE;
        _startingEvents.Clear();
        _pendingMoveRoutes.Clear();
    }

    // A script may lead to another map in the middle of this.
    private void ForEachEvent(Action<GameEvent> action)
    {
        var events = map.Events;
        for (int i = 0; i < events.Length && events == map.Events; i++)
            action(events[i]);
    }
}
