namespace Quillmere;

/// <summary>Whom the player steers. Water, flight, looks and what she touches have files of their own.</summary>
public sealed partial class GamePlayer : GameCharacter
{
    private const int WALKING_SPEED = 4, SLOW_SPEED = 3;

    // Staged scenes: one walks and acts, and nothing else.
    private static readonly HashSet<int> MAPS_WITHOUT_MENUS = [218, 286, 287, 288, 289, 293, 294, 295, 297, 337];

    // Digits of the number pad.
    private static readonly Dictionary<int, Direction> DIRECTIONS = new() { [2] = Direction.Down, [4] = Direction.Left, [6] = Direction.Right, [8] = Direction.Up };

    private bool _isStuck;
    private int _temporaryThroughTilesRemaining;
    private bool _debugOverrideThrough;

    public GamePlayer(GameMap gameMap, GameScreen screen) : base(gameMap, screen)
    {
        MoveSpeed = WALKING_SPEED;
        EventLayer = EventLayer.SameAsCharacters;
        // The player before her may have ended in the middle of a dive.
        _animatedSprite.Get<ClipAnimator>()?.Reset();
    }

    /// <summary>She takes this step because the player wants it.</summary>
    public bool IsMovingDueToPlayerInput { get; private set; }

    /// <summary>Nothing holds her.</summary>
    public bool IsMovable => IsStopping && !TransitionManager.IsTransitionPending && !MoveRouteOverridden && !GameMessage.MessagePending;

    /// <summary>A script leads her, not only turns her into something else.</summary>
    public bool HasActiveMoveRoute =>
        MoveRouteOverridden && MoveRoute is { } route && Array.Exists(route.MoveCommands, static command => command.MoveRouteCommand <= MoveRouteCommand.Jump);

    /// <summary>Hides her whatever scripts say.</summary>
    public bool ForceInvisible { get; set; }

    public override bool Visible
    {
        get => !ForceInvisible && base.Visible;
        set => base.Visible = value && !ForceInvisible;
    }

    /// <summary>Above an event that weighs as much.</summary>
    protected override int ZWeightOffset => 1;

    private FootingTest Ground => new(GameMap, !MainData.PlayerData.SwimmingDisabled, !MainData.PlayerData.WadingDisabled);

    private bool ScriptIsRunning => GameMap.Interpreter.IsRunning || GameMap.IsAnyEventStarting;

    /// <summary>Looks like the first of the party.</summary>
    public void Refresh()
    {
        if (MainData.PlayerData.Party is not [var leader, ..])
        {
            SpriteName = "";
            return;
        }
        SpriteName = leader.SpriteTextureName;
        SpriteIndex = leader.SpriteIndex;
    }

    public override void MoveTo(int x, int y)
    {
        base.MoveTo(x, y);
        GameScreen.ForceCenterOnPlayerOnNextFrame = true;
    }

    public override void SetPosition(int x, int y)
    {
        base.SetPosition(x, y);
        GameMap.ToggleGatheringNodeAnimationsNearPlayer(x, y);
    }

    public override void UpdateLogic()
    {
        base.UpdateLogic();
        UpdateBlinking();
        if (AnimationActive)
        {
            AnimationOffset = Math.Max(0, AnimationOffset - CAMERA_SPEED);
            UpdateAnimationPosition();
            return;
        }
        if (UpdateFlightPhases() || TouchesSomethingOnArrival())
            return;
        IsMovingDueToPlayerInput &= IsMoving;
        if (!ScriptIsRunning && !IsJumping && !TransitionManager.IsTransitionPending && !MoveRouteOverridden && !GameMessage.MessagePending)
            ListenToPlayer();
        UpdateSprite();
        if (!IsMoving && !HasActiveMoveRoute && !ScriptIsRunning && !GameMessage.Visible && GameInput.Instance.IsTriggered(GameButton.Action))
            Act();
    }

    public override bool MakeWay(int x, int y, Direction direction, bool through)
    {
        if (IsMovingDueToPlayerInput && _temporaryThroughTilesRemaining > 0 && !through)
        {
            through = true;
            _temporaryThroughTilesRemaining--;
        }
        var footing = Ground.Test(this, x, y, direction, through, IsSwimming);
        if (footing.Allowed)
            return ChangeInto(footing, direction);
        _beginSwimmingResistanceRemaining = BEGIN_SWIMMING_RESISTANCE;
        if (IsMovingDueToPlayerInput)
            _isStuck = IsStuck();
        return false;
    }

    public PlayerLocationSaveData GetSaveData()
    {
        var data = new PlayerLocationSaveData();
        PopulateSaveData(data);
        data.IsSwimming = IsSwimming;
        data.IsWading = IsWading;
        data.IsWadingInBlood = IsWadingInBlood;
        data.IsFlying = IsFlying;
        data.FlyingRemainingAscent = _remainingAscent;
        data.FlyingRemainingDescent = _remainingDescent;
        data.IsCrawlingLocked = IsCrawlingLocked;
        data.MapId = GameMap.MapId;
        EndAnimationIn(data);
        return data;
    }

    public void SetupAfterLoad()
    {
        var data = MainData.SaveData.PlayerLocation;
        LoadSaveData(data);
        IsSwimming = data.IsSwimming;
        IsWading = data.IsWading;
        IsWadingInBlood = data.IsWadingInBlood;
        IsFlying = data.IsFlying;
        _remainingAscent = data.FlyingRemainingAscent;
        _remainingDescent = data.FlyingRemainingDescent;
        IsCrawlingLocked = data.IsCrawlingLocked;
        Refresh();
        if (IsSwimming)
            SetSwimmingProperties();
        else if (IsWading || IsWadingInBlood)
            SetWadingProperties(IsWadingInBlood);
        else if (IsFlying)
            SetFlyingProperties();
        else if (IsCrawling)
            BeginCrawling();
        else
            Visible = true;
        UpdateZValue();
    }

    private void ListenToPlayer()
    {
        var input = GameInput.Instance;
        if (!IsMoving)
        {
            if (IsFlying)
                UpdateAirshipMovement();
            else if (DIRECTIONS.TryGetValue(input.CardinalDirection, out var direction))
                StepByInput(direction);
        }
        if (MAPS_WITHOUT_MENUS.Contains(MapId))
            return;
        var player = MainData.PlayerData;
        if (input.IsTriggered(GameButton.Menu))
            GameTemp.QueuedPartyMenu = true;
        else if (input.IsTriggered(GameButton.Map) && !player.MapDisabled)
            GameTemp.QueuedMap = true;
        if (input.IsTriggered(GameButton.DebugThrough) && PlayerSettings.ThroughButtonEnabled)
        {
            PlayerSettings.ThroughButtonEnabled = false;
            _debugOverrideThrough = !_debugOverrideThrough;
            Through = _debugOverrideThrough;
        }
        if (input.IsTriggered(GameButton.Crawl) && !player.ActionsDisabled && CanCrawl && !IsCrawlingLocked)
        {
            if (IsCrawling)
                EndCrawling();
            else
                BeginCrawling();
        }
        if (GameMessage.HasCustomSettingsSet)
            GameMessage.ClearCustomSettings();
    }

    private void StepByInput(Direction direction)
    {
        IsMovingDueToPlayerInput = true;
        Move(direction);
        if (_isStuck)
            FreeFromStuckSpot();
    }

    /// <summary>No side is open, and nobody is there who may walk on.</summary>
    private bool IsStuck()
    {
        foreach (var direction in (ReadOnlySpan<Direction>)[Direction.Left, Direction.Right, Direction.Down, Direction.Up])
            if (Ground.Test(this, X, Y, direction, through: false, swims: false) is { Allowed: true } or { BlockedByMovableEvent: true })
                return false;
        return true;
    }

    // A script may have put her into a wall. One step leads out through anything, to water if she swims.
    private void FreeFromStuckSpot()
    {
        _isStuck = false;
        _temporaryThroughTilesRemaining = 1;
        var direction = (IsSwimming ? OpenSide(mustBeWater: true) : null) ?? OpenSide(mustBeWater: false);
        if (direction == null)
            return;
        IsMovingDueToPlayerInput = true;
        Move(direction.Value);
    }

    private Direction? OpenSide(bool mustBeWater)
    {
        foreach (var direction in (ReadOnlySpan<Direction>)[Direction.Left, Direction.Right, Direction.Down, Direction.Up])
        {
            var (dx, dy) = direction.Step();
            if (Ground.IsTilePassable(X + dx, Y + dy, out int terrain) && (!mustBeWater || terrain == GameMap.TERRAIN_TAG_WATER))
                return direction;
        }
        return null;
    }
}
