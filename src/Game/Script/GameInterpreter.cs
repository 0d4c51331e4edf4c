namespace Quillmere;

/// <summary>
/// Runs one script: a list of commands, one after the other, until one has to wait. A command answers true when it is
/// done and false when it wants to run again in the next update. What each command does stands in GameInterpreter.Commands.cs.
/// </summary>
public sealed partial class GameInterpreter
{
    public const string STOP_AUDIO_CLIP_NAME = Music.OFF;

    // What a script without any wait gets done in one update.
    private const int MOST_STEPS = 10000;
    private const int UPDATES_PER_TENTH = 6;

    private readonly GameScreen _screen;
    private readonly int _depth;
    private readonly List<GameCharacter> _newMoveRoutes = [];
    private List<EventCommand> _list = [];
    private int _index;
    private int _currentMapId;
    private int _eventId;
    private int _waitCount;
    private bool _waitMessages;
    private bool _waitingForPan;
    private bool _triggeredByDecisionKey;
    private bool _updating;
    private bool _clearChild;
    private bool _isCommonEvent;
    private EventPage? _page;
    private Trigger _eventTrigger;
    private GameInterpreter? _child;
    private Func<EventCommand?, bool>? _continuation;

    /// <param name="isMainInterpreter">It runs the scripts that hold the player.</param>
    public GameInterpreter(GameScreen screen, int depth, bool isMainInterpreter)
    {
        _screen = screen;
        _depth = depth;
        IsMainInterpreter = isMainInterpreter;
    }

    public bool IsMainInterpreter { get; set; }

    public bool IsRunning => _list.Count > 0;

    /// <summary>The last update came to the end of the list.</summary>
    public bool DoneExecuting { get; private set; }

    /// <summary>Whose page it runs.</summary>
    public GameEvent? GameEventRunning { get; private set; }

    /// <summary>People on the map go on moving beside it.</summary>
    public bool DoesNotHaltEvents => _isCommonEvent && _eventTrigger == Trigger.Autorun;

    private bool IsOutermost => IsMainInterpreter && _depth == 0;

    /// <summary>Starts the page of a map event.</summary>
    public void Setup(GameEvent ev, int mapId)
    {
        PrepareAutosaveFor(ev);
        _isCommonEvent = false;
        GameEventRunning = ev;
        Setup(ev.List, ev.Id, mapId, ev.WasStartedByDecisionKey);
        _page = ev.GetActivePage();
        _eventTrigger = _page?.Trigger ?? Trigger.None;
        ev.SetAutorunDelay();
        ev.ClearStarting();
    }

    /// <param name="callerId">The event on whose behalf it runs; 0 for none.</param>
    public void Setup(GameCommonEvent ev, int callerId)
    {
        ForgetAutosave();
        _isCommonEvent = true;
        _eventTrigger = ev.Trigger;
        Setup(ev.List, callerId, GameMap.Instance!.MapId, startedByDecisionKey: false);
    }

    public void Setup(IEnumerable<EventCommand> commands, int eventId, int mapId, bool startedByDecisionKey)
    {
        Clear();
        _currentMapId = mapId;
        _eventId = eventId;
        _list.AddRange(commands);
        _triggeredByDecisionKey = startedByDecisionKey;
        _index = 0;
        if (IsOutermost)
            GameMessage.FaceName = "";
    }

    /// <summary>Stops the script and forgets it.</summary>
    public void Clear()
    {
        _currentMapId = _eventId = _waitCount = 0;
        _triggeredByDecisionKey = _waitMessages = _waitingForPan = false;
        DoneExecuting = false;
        _continuation = null;
        // A script may end the very one that called it.
        if (_child is { _updating: true })
            _clearChild = true;
        else
            _child = null;
        _list = [];
    }

    public void UpdateCommandList(EventCommand[] commands)
    {
        _list = [.. commands];
        _index = 0;
    }

    /// <summary>Once an update: as far as the script gets.</summary>
    public void Update()
    {
        // A transfer updates the map, and with it the script that asked for it.
        if (_updating)
            return;
        _updating = true;
        try
        {
            bool isBattle = GameScene.CurrentSceneType == GameSceneType.Battle;
            for (int steps = 0; steps < MOST_STEPS && Step(isBattle); steps++) { }
            foreach (var character in _newMoveRoutes)
                character.UpdateMoveRoute();
            _newMoveRoutes.Clear();
            if (_index >= _list.Count)
            {
                GameEventRunning = null;
                DoneExecuting = true;
            }
        }
        finally
        {
            _updating = false;
        }
    }

    /// <summary>The scripts that are under way, the one that called the others first.</summary>
    public RunningEventSaveData[] GetSaveData()
    {
        List<RunningEventSaveData> chain = [];
        for (var interpreter = this; interpreter is { IsRunning: true }; interpreter = interpreter._child)
            chain.Add(new RunningEventSaveData
            {
                Commands = [.. interpreter._list],
                CurrentCommandIndex = interpreter._index,
                EventId = _eventId,
                TriggeredByActionKey = _triggeredByDecisionKey,
            });
        return [.. chain];
    }

    /// <returns>False when the chain has no such link.</returns>
    public bool SetupFromSave(RunningEventSaveData[] save, int mapId, int listIndex)
    {
        if (listIndex >= save.Length)
            return false;
        var saved = save[listIndex];
        _eventId = saved.EventId;
        if (_eventId != 0)
            _currentMapId = mapId;
        _list.AddRange(saved.Commands);
        _index = saved.CurrentCommandIndex;
        _triggeredByDecisionKey = saved.TriggeredByActionKey;
        var child = new GameInterpreter(_screen, 0, isMainInterpreter: false);
        _child = child.SetupFromSave(save, mapId, listIndex + 1) ? child : null;
        return true;
    }

    /// <returns>True when the script may take another step at once.</returns>
    private bool Step(bool isBattle)
    {
        if (!isBattle && GameMap.Instance!.MapId != _currentMapId)
            _eventId = 0;
        if (_child is { } child)
        {
            child.Update();
            if (child.IsRunning && !_clearChild)
                return false;
            _child = null;
            _clearChild = false;
        }
        if (MustWait())
            return false;
        if (_continuation != null)
            return _continuation(_index < _list.Count ? _list[_index] : null);
        if (!isBattle && SceneMap.Instance is not { PlayerTeleporting: true })
            GameMap.Instance!.RecheckTriggers();
        if (_list.Count == 0 || !ExecuteCommand())
            return false;
        _index++;
        return true;
    }

    private bool MustWait()
    {
        if (IsMainInterpreter ? GameMessage.MessagePending : _waitMessages && (GameMessage.Visible || GameMessage.MessagePending))
            return true;
        if (_waitingForPan && (_waitingForPan = _screen.PanActive))
            return true;
        if (_screen.WaitingForShake)
            return true;
        if (_waitCount > 0)
        {
            _waitCount--;
            return true;
        }
        return GameTemp.HasQueuedMenu || GameTemp.ResetPending;
    }

    private void CommandEnd()
    {
        if (IsOutermost)
            GameMessage.FaceName = "";
        _list = [];
        if (IsOutermost && _eventId > 0 && GameScene.CurrentSceneType == GameSceneType.World)
            GameMap.Instance!.GetEvent(_eventId)?.StopTalkToHero();
    }

    /// <param name="duration">In tenths of a second. None at all still takes one update.</param>
    private void SetupWait(int duration) => _waitCount = duration == 0 ? 1 : duration * UPDATES_PER_TENTH;
}
