namespace Quillmere;

/// <summary>
/// Runs one script: a list of commands, one after the other, until one has to wait. A command answers true when it is
/// done and false when it wants to run again in the next update. What each command does stands in GameInterpreter.Commands.cs.
/// </summary>
public sealed partial class GameInterpreter
{
    internal const int UPDATES_PER_TENTH = 6;

    // What a script without any wait gets done in one update.
    private const int MOST_STEPS = 10000;

    // In a loop, a command that does more than reckon counts as this many steps, or the game would stand still.
    private const int STEPS_OF_SLOW_COMMAND = 100;

    private readonly int _depth;
    private readonly List<GameCharacter> _newMoveRoutes = [];
    private readonly CustomCommandProcessor _customCommandProcessor;
    private List<EventCommand> _list = [];
    private int _index;
    private int _currentMapId;
    private int _eventId;
    private int _waitCount;
    private bool _waitMessages;
    private bool _waitingForPan;
    private bool _waitingForAnimationToComplete;
    private bool _triggeredByDecisionKey;
    private bool _updating;
    private bool _clearChild;
    private int _commonEventId;
    private int _messageIndex;
    private EventPage? _page;
    private Trigger _eventTrigger;
    private GameInterpreter? _child;

    // Runs in place of the next command, and moves the index itself.
    private Func<bool>? _continuation;

    /// <param name="isMainInterpreter">It runs the scripts that hold the player.</param>
    public GameInterpreter(GameScreen screen, int depth, bool isMainInterpreter)
    {
        Screen = screen;
        _depth = depth;
        IsMainInterpreter = isMainInterpreter;
        _customCommandProcessor = new CustomCommandProcessor(screen);
    }

    public bool IsMainInterpreter { get; set; }

    /// <summary>It goes on while a menu or a battle waits to be opened.</summary>
    public bool GoesBeforeMenus { get; set; }

    public bool IsRunning => _list.Count > 0;

    /// <summary>The last update came to the end of the list.</summary>
    public bool DoneExecuting { get; private set; }

    /// <summary>Whose page it runs.</summary>
    public GameEvent? GameEventRunning { get; private set; }

    /// <summary>People on the map go on moving beside it.</summary>
    public bool DoesNotHaltEvents => _commonEventId > 0 && _eventTrigger == Trigger.Autorun;

    /// <summary>What its commands change.</summary>
    internal GameScreen Screen { get; }

    /// <summary>The event on whose behalf it runs; 0 for none.</summary>
    internal int EventId => _eventId;

    internal bool WasStartedByActionButton => _triggeredByDecisionKey;

    private bool IsOutermost => IsMainInterpreter && _depth == 0;

    /// <summary>For the log.</summary>
    private string ScriptName => _commonEventId > 0 ? $"common event {_commonEventId}"
        : _page == null || GameMap.Instance!.GetEvent(_eventId) is not { } ev ? $"event {_eventId}"
        : $"event {_eventId}, page {Array.IndexOf(ev.Event.EventPages, _page) + 1}";

    /// <param name="mode">0: the value itself. 1: what the variable with this number holds.</param>
    internal static int ValueOrVariable(int mode, int value) => mode switch
    {
        0 => value,
        1 => MainData.GetVariable(value),
        _ => -1,
    };

    /// <param name="operation">1 takes the amount away.</param>
    /// <param name="operandType">Not 0: the variable with this number holds the amount.</param>
    internal static int OperateValue(int operation, int operandType, int operand)
    {
        int amount = operandType == 0 ? operand : MainData.GetVariable(operand);
        return operation == 1 ? -amount : amount;
    }

    /// <summary>Starts the page of a map event.</summary>
    public void Setup(GameEvent ev, int mapId)
    {
        PrepareAutosaveFor(ev);
        _commonEventId = 0;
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
        _commonEventId = ev.Id;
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
        _currentMapId = _eventId = _waitCount = _buttonTimer = 0;
        _triggeredByDecisionKey = _waitMessages = _waitingForPan = _waitingForAnimationToComplete = _fadingScreen = false;
        DoneExecuting = false;
        _continuation = null;
        _customCommandProcessor.Forget();
        // A script may end the very one that called it.
        if (_child is { _updating: true })
            _clearChild = true;
        else
            _child = null;
        _list.Clear();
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
            RunUntilItWaits();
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
                CurrentCommandIndex = interpreter.IsWaitingForAnswer ? interpreter._messageIndex : interpreter._index,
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
        var child = new GameInterpreter(Screen, 0, isMainInterpreter: false);
        _child = child.SetupFromSave(save, mapId, listIndex + 1) ? child : null;
        return true;
    }

    /// <param name="characterId">An event's id, or one of <see cref="CharacterEventIds"/>.</param>
    internal GameCharacter? GetCharacter(int characterId) =>
        characterId != CharacterEventIds.ThisEvent ? GameMap.Instance!.GetCharacter(characterId)
        : _eventId > 0 ? GameMap.Instance!.GetEvent(_eventId)
        : null;

    /// <summary>Its first step comes at the end of this update.</summary>
    internal void StartMoving(GameCharacter character) => _newMoveRoutes.Add(character);

    private static bool OnlyReckons(EventCode code) => code is EventCode.ControlSwitches or EventCode.ControlVariables
        or EventCode.ConditionalBranch or EventCode.ElseBranch or EventCode.EndBranch
        or EventCode.Loop or EventCode.BreakLoop or EventCode.EndLoop or EventCode.Label or EventCode.JumpToLabel;

    private void RunUntilItWaits()
    {
        bool isBattle = GameScene.CurrentSceneType == GameSceneType.Battle;
        bool hasGoneRound = false;
        for (int steps = 0; steps < MOST_STEPS;)
        {
            int line = _index;
            bool isSlow = hasGoneRound && line < _list.Count && !OnlyReckons((EventCode)_list[line].CommandCode);
            if (!Step(isBattle))
                return;
            hasGoneRound |= _index <= line;
            steps += isSlow ? STEPS_OF_SLOW_COMMAND : 1;
        }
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
        if (_continuation == null && !isBattle)
            GameMap.Instance!.RecheckTriggers();
        int line = _index;
        try
        {
            if (_continuation != null)
                return _continuation();
            if (_list.Count == 0 || !ExecuteCommand())
                return false;
            _index++;
            return true;
        }
        catch (Exception problem)
        {
            GoPast(line, problem);
            return false;
        }
    }

    private bool MustWait()
    {
        if (IsMainInterpreter ? GameMessage.MessagePending : _waitMessages && (GameMessage.Visible || GameMessage.MessagePending))
            return true;
        if (_waitingForPan && (_waitingForPan = Screen.PanActive))
            return true;
        if (Screen.WaitingForShake)
            return true;
        if (_waitCount > 0)
        {
            _waitCount--;
            return true;
        }
        return (GameTemp.HasQueuedMenu && !GoesBeforeMenus) || GameTemp.ResetPending;
    }

    private void CommandEnd()
    {
        if (IsOutermost)
            GameMessage.FaceName = "";
        _list.Clear();
        if (IsOutermost && _eventId > 0 && GameScene.CurrentSceneType == GameSceneType.World)
            GameMap.Instance!.GetEvent(_eventId)?.StopTalkToHero();
    }
}
