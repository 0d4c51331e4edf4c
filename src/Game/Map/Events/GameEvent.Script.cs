namespace Quillmere;

public sealed partial class GameEvent
{
    private readonly bool _interpreterDisabled;
    private GameInterpreter? _interpreter;
    private Trigger _trigger = Trigger.None;
    private float _timeAtLastAutorunCheck = -1;
    private int _autorunDelay;
    private bool _running;
    private bool _halting;
    private bool _forceRunInterpreter;
    private bool _currentlyUpdating;

    /// <summary>It waits for the map's interpreter.</summary>
    public bool Starting { get; private set; }

    public bool WasStartedByDecisionKey { get; private set; }

    /// <summary>While above 0, touching it does nothing.</summary>
    public float TouchTriggerCooldownSeconds { get; set; }

    public bool InterpreterRunning => _interpreter is { IsRunning: true };

    public bool IsTouchTrigger => _trigger is Trigger.PlayerTouch or Trigger.EventTouch;

    public bool AutorunInBattle => _trigger == Trigger.ParallelProcess;

    public bool AutorunBeforeBattleFadeIn => _trigger == Trigger.Autorun;

    private bool RunsScripts => !_interpreterDisabled || _forceRunInterpreter;

    public bool CanBeTriggeredBy(Trigger trigger) =>
        !_interpreterDisabled && trigger == _trigger && (!IsTouchTrigger || TouchTriggerCooldownSeconds <= 0);

    /// <summary>Asks for the map's interpreter. The first who finds it free gets it.</summary>
    public void Start(Trigger trigger)
    {
        if (Starting || List.Count == 0 || !Active || _interpreterDisabled)
            return;
        Starting = true;
        WasStartedByDecisionKey = trigger == Trigger.ActionButton;
        GameMap.RegisterEventStarting(this);
    }

    public void ClearStarting()
    {
        Starting = false;
        WasStartedByDecisionKey = false;
        GameMap.UnregisterEventStarting(this);
    }

    /// <summary>Its autorun page leaves one update to the others before it starts again.</summary>
    public void SetAutorunDelay() => _autorunDelay = 1;

    /// <summary>Looks at the player, and goes on afterwards where it was going.</summary>
    public void StartTalkToHero()
    {
        if (IsDirectionFixed || DirectionFix)
            return;
        var direction = Direction;
        TurnTowardPlayer();
        Direction = direction;
    }

    public void StopTalkToHero()
    {
        if (!IsDirectionFixed && !DirectionFix)
        {
            SpriteDirection = Direction;
            UpdateSelfMovement();
        }
        _halting = true;
    }

    /// <summary>Starts what starts by itself.</summary>
    public void CheckEventTriggers()
    {
        if (_interpreterDisabled)
            return;
        if (_trigger == Trigger.EventTouch)
            CheckEventTriggerTouch(X, Y);
        if (_trigger != Trigger.Autorun || GameMap.Interpreter.GameEventRunning == this)
            return;
        if (_autorunDelay > 0)
            _autorunDelay--;
        // A page that has become autorun in this very frame waits for the next one.
        else if (GameTime.Time != _timeAtLastAutorunCheck)
            Start(Trigger.Autorun);
    }

    public override bool CheckEventTriggerTouch(int x, int y)
    {
        var player = MainData.GamePlayer;
        if (_interpreterDisabled || GameMap.Interpreter.IsRunning || _trigger != Trigger.EventTouch || IsJumping
            || (player.IsInPosition(X, Y) && EventLayer == EventLayer.SameAsCharacters)
            || !player.IsInPosition(x, y) || player.HasActiveMoveRoute)
            return false;
        if (!player.CanTriggerEvents)
            return player.AnimationActive;
        Start(Trigger.EventTouch);
        return true;
    }

    /// <summary>What goes on beside everything else: its own script, and its movement.</summary>
    public void UpdateParallel(bool parallelUpdate)
    {
        if (TouchTriggerCooldownSeconds > 0)
            TouchTriggerCooldownSeconds -= GameTime.DeltaTime;
        if (_trigger != Trigger.Autorun)
            _timeAtLastAutorunCheck = GameTime.Time;
        // Testing a step may update whoever is in the way.
        if (!Active || _page == null || _currentlyUpdating)
            return;
        _currentlyUpdating = true;
        try
        {
            if (_interpreter is { } interpreter && RunsScripts)
            {
                if (!interpreter.IsRunning)
                    interpreter.Setup(this, MapId);
                interpreter.Update();
            }
            if (parallelUpdate)
                UpdateZValue();
            base.UpdateLogic();
        }
        finally
        {
            _currentlyUpdating = false;
        }
    }

    /// <summary>Moves the figure, and hands the script over when the map's interpreter is free.</summary>
    public override void UpdateLogic()
    {
        if (!Active || _page == null)
            return;
        UpdateSprite();
        var interpreter = GameMap.Interpreter;
        if (Starting && !interpreter.IsRunning && GameScene.CurrentSceneType == GameSceneType.World && SceneMap.Instance is { PlayerTeleporting: false })
        {
            interpreter.Setup(this, MapId);
            interpreter.Update();
            _running = true;
        }
        if (_halting)
            _running = _halting = false;
    }

    /// <summary>Runs its script now, on its own, though it never would by itself.</summary>
    public void ForceRunInterpreter()
    {
        _forceRunInterpreter = true;
        _interpreter ??= new GameInterpreter(GameScreen, 0, isMainInterpreter: true);
        _interpreter.IsMainInterpreter = true;
        _interpreter.Setup(this, MapId);
        _interpreter.Update();
        _running = true;
    }
}
