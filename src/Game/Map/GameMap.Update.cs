namespace Quillmere;

public sealed partial class GameMap
{
    private readonly List<GameEvent> _startingEvents = [];
    private readonly List<GameCommonEvent> _runningCommonEvents = [];
    private readonly List<GameCharacter> _pendingMoveRoutes = [];
    private readonly List<GameCharacter> _zSortingList = [];
    private bool _anyAutorunCommonEventsRunning;

    // Those whose page may change with what happens. Most people are always the same.
    private GameEvent[] _changeableEvents = [];

    /// <summary>Event pages are looked at again before the next command or frame.</summary>
    public bool RecheckEventTriggers { get; set; }

    public bool RecheckCommonEventTriggers { get; set; }

    /// <summary>A script that holds the player is about to run.</summary>
    public bool IsAnyEventStarting => _startingEvents.Count > 0 || _anyAutorunCommonEventsRunning;

    private List<GameCommonEvent> AutorunCommonEvents => field ??= CommonEvents.FindAll(static ev => ev.Trigger == Trigger.Autorun);

    /// <param name="parallelUpdate">Only what runs beside the game: brings a new map into shape before it is seen.</param>
    public void Update(bool parallelUpdate)
    {
        Credits.Update();
        if (TransitionManager.IsTransitioning)
        {
            _screen.Update();
            return;
        }
        RecheckTriggers();
        _keyDisplay?.Update();
        UpdateAnimations();
        // A script that ends takes itself out of the list.
        for (int i = 0; i < _runningCommonEvents.Count; i++)
            _runningCommonEvents[i].UpdateParallel();
        ForEachEvent(parallelUpdate ? static ev => ev.UpdateParallel(true) : static ev => ev.UpdateParallel(false));
        if (!parallelUpdate)
            UpdatePlay();
        UpdateEventZValues();
    }

    /// <summary>Finds each event's page and each common event's turn anew, if something has changed that they may hang on.</summary>
    public void RecheckTriggers()
    {
        // A script that is leading the player away must not end before it has brought her there.
        if (MapId <= 0 || SceneMap.Instance is { PlayerTeleporting: true })
            return;
        if (RecheckEventTriggers)
        {
            foreach (var ev in _changeableEvents)
                ev.Refresh(false);
            RecheckEventTriggers = false;
        }
        if (RecheckCommonEventTriggers)
        {
            foreach (var commonEvent in CommonEvents)
                commonEvent.Refresh();
            RecheckCommonEventTriggers = false;
        }
    }

    /// <summary>Gives everyone on the map a sorting order: who stands lower is drawn later.</summary>
    public void UpdateEventZValues()
    {
        SortAgain(_zSortingList);
        for (int i = 0; i < _zSortingList.Count; i++)
        {
            var character = _zSortingList[i];
            character.Z = i + SortingOrderOf(character.EventLayer);
        }
    }

    /// <summary>Of the first who stands on this layer.</summary>
    internal static int SortingOrderOf(EventLayer layer) => (int)(layer switch
    {
        EventLayer.BelowCharacters => ZLayer.EventsBelowPlayer,
        EventLayer.SameAsCharacters => ZLayer.Player,
        _ => ZLayer.EventsAbovePlayer,
    });

    public void RegisterEventStarting(GameEvent ev) => _startingEvents.Add(ev);

    public void UnregisterEventStarting(GameEvent ev) => _startingEvents.Remove(ev);

    public void RegisterCommonEventRunning(GameCommonEvent ev) => _runningCommonEvents.Add(ev);

    public void UnregisterCommonEventRunning(GameCommonEvent ev) => _runningCommonEvents.Remove(ev);

    /// <summary>Someone follows a script's route.</summary>
    public void AddPendingMove(GameCharacter character) => _pendingMoveRoutes.Add(character);

    public void RemovePendingMove(GameCharacter character) => _pendingMoveRoutes.Remove(character);

    /// <summary>Routes that go round and round don't count, nor do those of events that are gone.</summary>
    public bool IsAnyMovePending()
    {
        foreach (var character in _pendingMoveRoutes)
            if (!character.MoveRouteRepeated && character is not GameEvent { IsThere: false })
                return true;
        return false;
    }

    public void RemoveAllPendingMoves()
    {
        foreach (var character in _pendingMoveRoutes)
            character.CancelMoveRoute();
        _pendingMoveRoutes.Clear();
    }

    // The order matters: a page that has just become autorun starts in this update.
    private void UpdatePlay()
    {
        Polls?.Update();
        _timer.Update();
        ForEachEvent(static ev => ev.CheckEventTriggers());
        bool wasRunning = Interpreter.IsRunning;
        Interpreter.Update();
        if (wasRunning && Interpreter.DoneExecuting)
            SceneMap.Instance?.MainEventDoneExecuting();
        MainData.GamePlayer.Update();
        ForEachEvent(static ev => ev.Update());
        _screen.Update();
        _anyAutorunCommonEventsRunning = false;
        foreach (var commonEvent in AutorunCommonEvents)
        {
            commonEvent.Update();
            _anyAutorunCommonEventsRunning |= commonEvent.InterpreterRunning;
        }
        RecheckTriggers();
    }

    // Hardly anyone has changed places since the last update, so one look at each is enough.
    private static void SortAgain(List<GameCharacter> characters)
    {
        for (int i = 1; i < characters.Count; i++)
        {
            var character = characters[i];
            int place = i;
            for (; place > 0 && characters[place - 1].ZWeight > character.ZWeight; place--)
                characters[place] = characters[place - 1];
            if (place < i)
                characters[place] = character;
        }
    }

    // A script may lead to another map in the middle of this.
    private void ForEachEvent(Action<GameEvent> action)
    {
        var events = Events;
        for (int i = 0; i < events.Length && events == Events; i++)
            action(events[i]);
    }

    private void ForgetWhoWasWaiting()
    {
        _startingEvents.Clear();
        _pendingMoveRoutes.Clear();
    }

    private void SortCharacters()
    {
        _zSortingList.Clear();
        _zSortingList.AddRange(Events);
        MainData.GamePlayer.UpdateZValue();
        _zSortingList.Add(MainData.GamePlayer);
    }
}
