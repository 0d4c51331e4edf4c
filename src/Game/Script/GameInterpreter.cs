namespace Quillmere;

/// <summary>
/// Runs one script: a list of commands, one after the other, until one has to wait. A command answers true when it is
/// done and false when it wants to run again in the next update. What each command does stands in <see cref="CommandTable"/>.
/// </summary>
public sealed class GameInterpreter
{
    internal const int UPDATES_PER_TENTH = 6;

    // What a script without any wait gets done in one update.
    private const int MOST_STEPS = 10000;

    // Scripts that call themselves would never come back.
    private const int DEEPEST_CALL = 50;

    // In tenths of a second. Whoever asks for more has mistaken a number.
    private const int LONGEST_WAIT = 6000;

    private readonly int _depth;
    private readonly List<GameCharacter> _newMoveRoutes = [];
    private readonly CustomCommandProcessor _customCommandProcessor;
    private int _currentMapId;
    private int _eventId;
    private int _waitCount;
    private bool _waitingForPan;
    private bool _waitingForAnimationToComplete;
    private bool _triggeredByDecisionKey;
    private bool _updating;
    private bool _clearChild;
    private bool _onlySetsTheStage;
    private int _commonEventId;
    private EventPage? _page;
    private Trigger _eventTrigger;
    private GameInterpreter? _child;

    /// <param name="isMainInterpreter">It runs the scripts that hold the player.</param>
    public GameInterpreter(GameScreen screen, int depth, bool isMainInterpreter)
    {
        Screen = screen;
        _depth = depth;
        IsMainInterpreter = isMainInterpreter;
        _customCommandProcessor = new CustomCommandProcessor(screen);
        Speech = new ScriptSpeech(this, Lines);
        Keys = new ScriptKeys(this);
        Transfer = new ScriptTransfer(this, Lines);
    }

    private enum Callee { CommonEvent = 0, Event = 1, EventInVariables = 2 }

    public bool IsMainInterpreter { get; set; }

    /// <summary>It goes on while a menu or a battle waits to be opened.</summary>
    public bool GoesBeforeMenus { get; set; }

    public bool IsRunning => Lines.Count > 0;

    /// <summary>The last update came to the end of the list.</summary>
    public bool DoneExecuting { get; private set; }

    /// <summary>Whose page it runs.</summary>
    public GameEvent? GameEventRunning { get; private set; }

    /// <summary>Where its last transfer led.</summary>
    public int LoadingMapId { get; internal set; }

    /// <summary>People on the map go on moving beside it.</summary>
    public bool DoesNotHaltEvents => _commonEventId > 0 && _eventTrigger == Trigger.Autorun;

    /// <summary>What its commands change.</summary>
    internal GameScreen Screen { get; }

    internal ScriptLines Lines { get; } = new();

    internal ScriptSpeech Speech { get; }

    internal ScriptKeys Keys { get; }

    internal ScriptTransfer Transfer { get; }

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

    /// <param name="mode">0: the whole party. 1: the actor with this id. 2: the actor whose id this variable holds.</param>
    /// <returns>None when there is no such actor.</returns>
    internal static GameActor[]? GetActors(int mode, int id) => mode switch
    {
        0 => MainData.PlayerData.Party,
        1 => Database.Actors.Find(id) == null ? null : [MainData.PlayerData.GetActor(id)],
        2 => GetActors(1, MainData.GetVariable(id)),
        _ => null,
    };

    /// <param name="tenths">Of a second.</param>
    internal static int Duration(int tenths) =>
        tenths is >= 0 and <= LONGEST_WAIT ? tenths : throw new ScriptException($"nothing takes {tenths} tenths of a second");

    /// <summary>In a battle, one of the battle map.</summary>
    internal static GameEvent? EventAtHand(int id) => BattleScene.Current is { } battle ? battle.BattleMap.GetEvent(id) : GameMap.Instance!.GetEvent(id);

    /// <summary>Starts the page of a map event.</summary>
    public void Setup(GameEvent ev, int mapId)
    {
        Transfer.PrepareAutosaveFor(ev);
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
        Transfer.ForgetAutosave();
        _commonEventId = ev.Id;
        _eventTrigger = ev.Trigger;
        Setup(ev.List, callerId, GameMap.Instance!.MapId, startedByDecisionKey: false);
    }

    public void Setup(IEnumerable<EventCommand> commands, int eventId, int mapId, bool startedByDecisionKey)
    {
        Clear();
        _currentMapId = mapId;
        _eventId = eventId;
        Lines.Load(commands);
        _triggeredByDecisionKey = startedByDecisionKey;
        if (IsOutermost)
            GameMessage.FaceName = "";
    }

    /// <summary>Stops the script and forgets it.</summary>
    public void Clear()
    {
        _currentMapId = _eventId = _waitCount = 0;
        _triggeredByDecisionKey = _waitingForPan = _waitingForAnimationToComplete = false;
        DoneExecuting = false;
        Speech.Clear();
        Keys.Clear();
        Transfer.ForgetFade();
        _customCommandProcessor.Forget();
        // A script may end the very one that called it.
        if (_child is { _updating: true })
            _clearChild = true;
        else
            _child = null;
        Lines.Clear();
    }

    public void UpdateCommandList(EventCommand[] commands) => Lines.Load(commands);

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
            if (Lines.IsAtEnd)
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

    /// <summary>Somebody goes on speaking, or has been asked something.</summary>
    public bool NextCommandIsMessage() => Lines.NextIs(EventCode.ShowText) || Lines.NextIs(EventCode.ShowChoiceOption);

    /// <summary>Before the picture comes: as far as the script only puts people and light in their places.</summary>
    internal void SetTheStage()
    {
        _onlySetsTheStage = true;
        try
        {
            Update();
        }
        finally
        {
            _onlySetsTheStage = false;
        }
    }

    /// <summary>The scripts that are under way, the one that called the others first.</summary>
    public RunningEventSaveData[] GetSaveData()
    {
        List<RunningEventSaveData> chain = [];
        for (var interpreter = this; interpreter is { IsRunning: true }; interpreter = interpreter._child)
            chain.Add(new RunningEventSaveData
            {
                Commands = interpreter.Lines.ToArray(),
                CurrentCommandIndex = interpreter.Speech.LineToSave,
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
        Lines.Load(saved.Commands, saved.CurrentCommandIndex);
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

    /// <param name="duration">In tenths of a second. None at all still takes one update.</param>
    internal void SetupWait(int duration) => _waitCount = Duration(duration) == 0 ? 1 : duration * UPDATES_PER_TENTH;

    internal void WaitForPan(bool wait) => _waitingForPan = wait;

    internal bool CommandShowAnimation(EventCommand command)
    {
        var map = GameMap.Instance!;
        if (!_waitingForAnimationToComplete)
        {
            var animation = Database.Animations.Find(command[0]) ?? throw new ScriptException($"there is no animation {command[0]}");
            int target = command[1] == CharacterEventIds.ThisEvent ? _eventId : command[1];
            // There the battle waits for it, and not the script.
            if (BattleScene.Current is { } battle)
            {
                battle.RunAnimation(battle.BattleMap.Play(animation, command[3] > 0 ? null : target));
                return true;
            }
            _waitingForAnimationToComplete = command[2] > 0;
            map.ShowAnimation(command[0], target, screenScope: command[3] > 0);
        }
        _waitingForAnimationToComplete &= map.IsBattleAnimationWaiting();
        return !_waitingForAnimationToComplete;
    }

    internal bool CommandComment(EventCommand command)
    {
        var sender = _eventId > 0 && GameScene.CurrentSceneType == GameSceneType.World ? GameMap.Instance!.GetEvent(_eventId) : null;
        return _customCommandProcessor.ProcessCommand(sender, _eventId, command.CommandText);
    }

    internal bool CommandEraseEvent()
    {
        if (_eventId == 0)
            return true;
        (GameEventRunning ?? EventAtHand(_eventId))?.SetActive(false);
        if (IsMainInterpreter)
            return true;
        Lines.Index++;
        return false;
    }

    // The script goes on when the other one has ended.
    internal void CommandCallEvent(EventCommand command)
    {
        if (_depth >= DEEPEST_CALL)
            throw new ScriptException("scripts call each other without end");
        var child = new GameInterpreter(Screen, _depth + 1, IsMainInterpreter);
        switch ((Callee)command[0])
        {
            case Callee.CommonEvent:
                var callee = GameMap.Instance!.CommonEvents.Find(ev => ev.Id == command[1]);
                child.Setup(callee ?? throw new ScriptException($"there is no common event {command[1]}"), _eventId);
                break;
            case Callee.Event:
                child.SetupPage(GetCharacter(command[1]) as GameEvent, command[2]);
                break;
            case Callee.EventInVariables:
                child.SetupPage(GetCharacter(MainData.GetVariable(command[1])) as GameEvent, MainData.GetVariable(command[2]));
                break;
            default:
                throw new ScriptException($"there is no way {command[0]} to call a script");
        }
        _clearChild = false;
        _child = child;
    }

    /// <param name="page">From 1, whether it is in force or not.</param>
    private void SetupPage(GameEvent? ev, int page)
    {
        _page = ev?.GetPage(page - 1) ?? throw new ScriptException($"there is no such event with a page {page}");
        Setup(_page.EventCommands, ev.Id, GameMap.Instance!.MapId, startedByDecisionKey: false);
    }

    private void RunUntilItWaits()
    {
        bool isBattle = GameScene.CurrentSceneType == GameSceneType.Battle;
        for (int steps = 0; steps < MOST_STEPS; steps++)
            if (!Step(isBattle))
                return;
    }

    /// <returns>True when the script may take another step at once.</returns>
    private bool Step(bool isBattle)
    {
        if (!isBattle && GameMap.Instance!.MapId != _currentMapId)
            _eventId = 0;
        if (_child is { } child)
        {
            if (_onlySetsTheStage)
                child.SetTheStage();
            else
                child.Update();
            if (child.IsRunning && !_clearChild)
                return false;
            _child = null;
            _clearChild = false;
        }
        if (_onlySetsTheStage && (_waitCount > 0 || (!Lines.IsAtEnd && !StageCommands.Include(Lines.Current))))
            return false;
        if (MustWait())
            return false;
        if (!Speech.HasAsked && !isBattle)
            GameMap.Instance!.RecheckTriggers();
        int line = Lines.Index;
        try
        {
            return ExecuteCommand();
        }
        catch (Exception problem)
        {
            GoPast(line, problem);
            return false;
        }
    }

    private bool ExecuteCommand()
    {
        if (Speech.HasAsked)
        {
            Speech.ContinuationChoices();
            return true;
        }
        if (!IsRunning)
            return false;
        if (Lines.IsAtEnd)
            CommandEnd();
        else if (!CommandTable.Execute(this, Lines.Current))
            return false;
        Lines.Index++;
        return true;
    }

    private bool MustWait()
    {
        if (Speech.MustWait)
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
        Lines.Clear();
        if (IsOutermost && _eventId > 0 && GameScene.CurrentSceneType == GameSceneType.World)
            GameMap.Instance!.GetEvent(_eventId)?.StopTalkToHero();
    }

    /// <summary>One bad line must not hold the game. It costs the script the rest of this update, so that it can't slow the game down either.</summary>
    private void GoPast(int line, Exception problem)
    {
        if (problem is ScriptException)
            Report(line, problem.Message);
        else
            Report(line, problem.ToString(), Logging.MessageType.Error);
        Lines.Index = Math.Max(line, Lines.Index) + 1;
    }

    private void Report(int line, string problem, Logging.MessageType type = Logging.MessageType.Warning) =>
        ScriptFaults.Report($"Map {_currentMapId}, {ScriptName}, line {line + 1}", problem, type);
}
