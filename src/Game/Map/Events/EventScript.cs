/*
 * Decides when an event's script starts and which interpreter runs it. Take sets the trigger from
 * the page, and Start only marks the event as Starting and registers it with the map. UpdateLogic
 * or SetTheStage then gives the script to the map's interpreter once that is free. Parallel,
 * forced and loaded scripts run on the event's own interpreter instead, which UpdateParallel
 * drives.
 */
namespace Quillmere;

/// <summary>When an event's script starts, and the interpreter of one that runs beside the game.</summary>
internal sealed class EventScript(GameEvent ev, bool interpreterDisabled)
{
    private GameInterpreter? _interpreter;
    private Trigger _trigger = Trigger.None;
    private float _timeAtLastAutorunCheck = -1;
    private int _autorunDelay;
    private bool _halting;
    private bool _currentlyUpdating;

    internal bool Starting { get; private set; }

    internal bool WasStartedByDecisionKey { get; private set; }

    internal float TouchTriggerCooldownSeconds { get; set; }

    internal bool InterpreterRunning => _interpreter is { IsRunning: true };

    internal bool IsTouchTrigger => _trigger is Trigger.PlayerTouch or Trigger.EventTouch;

    internal bool AutorunInBattle => _trigger == Trigger.ParallelProcess;

    internal bool AutorunBeforeBattleFadeIn => _trigger == Trigger.Autorun;

    /// <summary>Nobody wanders off while his own script runs.</summary>
    internal bool HoldsStill { get; private set; }

    internal bool CanBeTriggeredBy(Trigger trigger) =>
        !interpreterDisabled && trigger == _trigger && (!IsTouchTrigger || TouchTriggerCooldownSeconds <= 0);

    internal void Start(Trigger trigger)
    {
        // A second start before ClearStarting would register the event twice, though it is
        // unregistered once.
        if (Starting || ev.List.Count == 0 || !ev.Active || interpreterDisabled)
            return;
        Starting = true;
        WasStartedByDecisionKey = trigger == Trigger.ActionButton;
        ev.GameMap.RegisterEventStarting(ev);
    }

    internal void ClearStarting()
    {
        Starting = false;
        WasStartedByDecisionKey = false;
        ev.GameMap.UnregisterEventStarting(ev);
    }

    internal void SetAutorunDelay() => _autorunDelay = 1;

    internal void CheckEventTriggers()
    {
        if (interpreterDisabled)
            return;
        if (_trigger == Trigger.EventTouch)
            CheckEventTriggerTouch(ev.X, ev.Y);
        CheckAutorun();
    }

    /// <summary>Before the picture comes: the scene begins, if it is one that begins by itself.</summary>
    internal void SetTheStage()
    {
        if (interpreterDisabled)
            return;
        CheckAutorun();
        if (!TakesTheInterpreter())
            return;
        ev.GameMap.Interpreter.SetTheStage();
        HoldsStill = true;
    }

    /// <summary>
    /// The player must stand on the tile x, y. When that is the event's own tile, as in
    /// CheckEventTriggers, only an event on another layer than the characters' can start.
    /// </summary>
    internal bool CheckEventTriggerTouch(int x, int y)
    {
        var player = MainData.GamePlayer;
        if (interpreterDisabled || ev.GameMap.Interpreter.IsRunning || ev.GameMap.IsAtPeace || _trigger != Trigger.EventTouch || ev.IsJumping
            || (player.IsInPosition(ev.X, ev.Y) && ev.EventLayer == EventLayer.SameAsCharacters)
            || !player.IsInPosition(x, y) || player.HasActiveMoveRoute)
            return false;
        if (!player.CanTriggerEvents)
            return player.AnimationActive;
        Start(Trigger.EventTouch);
        return true;
    }

    internal void UpdateParallel(bool parallelUpdate)
    {
        if (TouchTriggerCooldownSeconds > 0)
            TouchTriggerCooldownSeconds -= GameTime.DeltaTime;
        // Stamps the frames in which the page isn't autorun. If it becomes autorun later in a
        // frame stamped 12.5, CheckAutorun finds the same time and waits; the next frame leaves
        // the stamp alone, so the times differ and it starts.
        if (_trigger != Trigger.Autorun)
            _timeAtLastAutorunCheck = GameTime.Time;
        // Testing a step may update whoever is in the way.
        if (!ev.IsThere || _currentlyUpdating)
            return;
        _currentlyUpdating = true;
        try
        {
            // What was forced to run, runs once.
            if (_interpreter is { } interpreter && (interpreter.IsRunning || !interpreterDisabled))
            {
                if (!interpreter.IsRunning)
                    interpreter.Setup(ev, ev.MapId);
                interpreter.Update();
            }
            if (parallelUpdate)
                ev.UpdateZValue();
            ev.UpdateMovement();
        }
        finally
        {
            // Must be cleared even when a script throws, or UpdateParallel would pass over the
            // event from then on.
            _currentlyUpdating = false;
        }
    }

    internal void UpdateLogic()
    {
        if (!ev.IsThere)
            return;
        ev.UpdateSprite();
        if (TakesTheInterpreter())
        {
            ev.GameMap.Interpreter.Update();
            HoldsStill = true;
        }
        // Comes last, so that a script that starts and ends within the Update above lets the event
        // go in this same pass.
        if (_halting)
            HoldsStill = _halting = false;
    }

    /// <summary>
    /// Runs the script at once on the event's own interpreter, even when interpreterDisabled is
    /// set; UpdateParallel carries on with what is left.
    /// </summary>
    internal void ForceRunInterpreter()
    {
        _interpreter ??= new GameInterpreter(ev.GameScreen, 0, isMainInterpreter: true);
        _interpreter.IsMainInterpreter = true;
        _interpreter.Setup(ev, ev.MapId);
        _interpreter.Update();
        HoldsStill = true;
    }

    /// <summary>Its script has ended: after this update it moves again.</summary>
    internal void Halt() => _halting = true;

    /// <param name="page">None: nothing starts it.</param>
    internal void Take(EventPage? page)
    {
        // A parallel page keeps an interpreter that is there already, so a script under way isn't
        // begun afresh.
        _trigger = page?.Trigger ?? Trigger.None;
        if (page == null)
            _interpreter = null;
        else if (page.Trigger == Trigger.ParallelProcess)
            _interpreter ??= new GameInterpreter(ev.GameScreen, 0, isMainInterpreter: false);
    }

    internal void Stop() => _interpreter?.Clear();

    /// <summary>
    /// Stop leaves the interpreter in place for another Setup; after Drop there is none until Take,
    /// Load or ForceRunInterpreter makes one.
    /// </summary>
    internal void Drop()
    {
        Stop();
        _interpreter = null;
    }

    internal RunningEventSaveData[] GetSaveData() => _interpreter?.GetSaveData() ?? [];

    internal void Load(RunningEventSaveData[] saved, int mapId)
    {
        if (saved.Length == 0)
            return;
        _interpreter = new GameInterpreter(ev.GameScreen, 0, isMainInterpreter: false);
        _interpreter.SetupFromSave(saved, mapId, 0);
    }

    private void CheckAutorun()
    {
        // While its own script runs on the map's interpreter, the event isn't started again, nor
        // is the delay counted down.
        if (_trigger != Trigger.Autorun || ev.GameMap.Interpreter.GameEventRunning == ev)
            return;
        if (_autorunDelay > 0)
            _autorunDelay--;
        // A page that has become autorun in this very frame waits for the next one.
        else if (GameTime.Time != _timeAtLastAutorunCheck)
            Start(Trigger.Autorun);
    }

    /// <summary>The map's, when it is free and this event waits for it.</summary>
    private bool TakesTheInterpreter()
    {
        var interpreter = ev.GameMap.Interpreter;
        // If one of these fails, Starting stays set and a later update asks again. Of several
        // waiting events the first in turn takes the interpreter, and IsRunning holds off the
        // rest.
        if (!Starting || interpreter.IsRunning || GameScene.CurrentSceneType != GameSceneType.World || SceneMap.Instance is not { PlayerTeleporting: false } scene)
            return false;
        scene.RememberTheWayBack(ev);
        interpreter.Setup(ev, ev.MapId);
        return true;
    }
}
