namespace Quillmere;

/// <summary>Whom the player steers. She walks; water, flight, clips, looks and what she touches are her parts.</summary>
public sealed class GamePlayer : GameCharacter
{
    internal const int WALKING_SPEED = 4, SLOW_SPEED = 3;

    // Staged scenes: one walks and acts, and nothing else.
    private static readonly HashSet<int> MAPS_WITHOUT_MENUS =
    [
        MapIds.LETTER_1, MapIds.LETTER_2, MapIds.LETTER_3, MapIds.LETTER_4, MapIds.LETTER_5,
        MapIds.LETTER_6, MapIds.LETTER_7, MapIds.LETTER_8, MapIds.THE_PASS_THEN, MapIds.REPLY,
    ];

    // Digits of the number pad.
    private static readonly Dictionary<int, Direction> DIRECTIONS = new()
    {
        [2] = Direction.Down, [4] = Direction.Left, [6] = Direction.Right, [8] = Direction.Up,
    };

    private readonly TileTouch _touch;
    private bool _isStuck;
    private int _temporaryThroughTilesRemaining;
    private bool _debugOverrideThrough;

    // A door has turned her round. The key that led her in would lead her out again.
    private int _spentKey;

    public GamePlayer(GameMap gameMap, GameScreen screen) : base(gameMap, screen)
    {
        Water = new Swimming(this);
        Flight = new Flight(this);
        Acting = new PlayerActing(this);
        Looks = new PlayerLooks(this);
        _touch = new TileTouch(this);
        MoveSpeed = WALKING_SPEED;
        EventLayer = EventLayer.SameAsCharacters;
        // The player before her may have ended in the middle of a dive.
        Acting.StopClip();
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

    public bool IsSwimming => Water.IsSwimming;

    public bool IsWading => Water.IsWading;

    public bool IsWadingInBlood => Water.IsWadingInBlood;

    public bool IsFlying => Flight.IsFlying;

    public bool CanFly => Flight.CanFly;

    /// <summary>How far from the middle of her tile she drifts.</summary>
    public int FlyingOffsetX => Flight.FlyingOffsetX;

    public int FlyingOffsetY => Flight.FlyingOffsetY;

    /// <summary>A clip is shown in place of the figure.</summary>
    public bool AnimationActive => Acting.AnimationActive;

    /// <summary>Sub-units by which the view trails behind, while she dives or climbs out of the water.</summary>
    public int AnimationOffset => Acting.AnimationOffset;

    public bool IsCrawling => Looks.IsCrawling;

    public bool BlinkingEnabled { get => Looks.BlinkingEnabled; set => Looks.BlinkingEnabled = value; }

    /// <summary>A script wants her to stay on her belly, or on her feet.</summary>
    public bool IsCrawlingLocked { get => Looks.IsCrawlingLocked; set => Looks.IsCrawlingLocked = value; }

    public bool IsRunning => Looks.IsRunning;

    public bool EpilogueActive => Looks.EpilogueActive;

    public bool CanCrawl => Looks.CanCrawl;

    public bool CanTriggerEvents => _touch.CanTriggerEvents;

    public override int RealX => base.RealX + FlyingOffsetX;

    public override int RealY => base.RealY + FlyingOffsetY;

    public override int ScreenY => base.ScreenY - Flight.Height / SUB_UNITS_PER_PIXEL;

    /// <summary>No script changes the looks of who flies.</summary>
    public override string SpriteName
    {
        get => base.SpriteName;
        set
        {
            if (!IsFlying || value == Looks.DefaultSpriteName)
                base.SpriteName = value;
        }
    }

    public override int SpriteIndex
    {
        get => base.SpriteIndex;
        set
        {
            if (!IsFlying || value == Looks.DefaultSpriteIndex)
                base.SpriteIndex = value;
        }
    }

    internal override bool IsAnimated => IsFlying || base.IsAnimated;

    internal Swimming Water { get; }

    internal Flight Flight { get; }

    internal PlayerActing Acting { get; }

    internal PlayerLooks Looks { get; }

    /// <summary>Above an event that weighs as much.</summary>
    protected override int ZWeightOffset => 1;

    private static bool CanSwim => !MainData.PlayerData.SwimmingDisabled;

    private static bool CanWade => !MainData.PlayerData.WadingDisabled;

    internal FootingTest Ground => new(GameMap, CanSwim, CanWade);

    // Scripts go first, and so do new levels.
    private bool HasToWait => GameMap.Interpreter.IsRunning || GameMap.IsAnyEventStarting || SceneMap.Instance is { IsAboutToLevelUp: true };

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
        if (GameInput.Instance.CardinalDirection != _spentKey)
            _spentKey = 0;
        Looks.UpdateBlinking();
        if (AnimationActive)
        {
            Acting.Update();
            return;
        }
        if (Flight.UpdateFlightPhases() || _touch.TouchesSomethingOnArrival())
            return;
        IsMovingDueToPlayerInput &= IsMoving;
        if (!HasToWait && !IsJumping && !TransitionManager.IsTransitionPending && !MoveRouteOverridden && !GameMessage.MessagePending)
            ListenToPlayer();
        UpdateSprite();
        if (!IsMoving && !HasActiveMoveRoute && !HasToWait && !GameMessage.Visible && GameInput.Instance.IsTriggered(GameButton.Action))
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
            return Water.ChangeInto(footing, direction);
        Water.ForgetPushes();
        if (IsMovingDueToPlayerInput)
            _isStuck = IsStuck();
        return false;
    }

    public PlayerLocationSaveData GetSaveData()
    {
        var data = new PlayerLocationSaveData();
        this.PopulateSaveData(data);
        Water.Save(data);
        Flight.Save(data);
        data.IsCrawlingLocked = IsCrawlingLocked;
        data.HasTouchedTile = _touch.HasTouchedThis;
        data.IsHidden = !Visible && !AnimationActive && GameMap.Interpreter.IsRunning;
        data.MapId = GameMap.MapId;
        Acting.EndAnimationIn(data);
        return data;
    }

    public void SetupAfterLoad()
    {
        var data = MainData.SaveData.PlayerLocation;
        this.LoadSaveData(data);
        Water.Load(data);
        Flight.Load(data);
        IsCrawlingLocked = data.IsCrawlingLocked;
        Refresh();
        if (IsSwimming)
            Water.SetSwimmingProperties();
        else if (IsWading || IsWadingInBlood)
            Water.SetWadingProperties(IsWadingInBlood);
        else if (IsFlying)
            Flight.SetFlyingProperties();
        else if (IsCrawling)
            BeginCrawling();
        else
            Visible = !data.IsHidden;
        UpdateZValue();
        if (data.HasTouchedTile)
            _touch.Touch();
    }

    /// <param name="skipAnimation">She is in the water at once, where she stands.</param>
    public void BeginSwimming(Direction direction, bool skipAnimation) => Water.BeginSwimming(direction, skipAnimation);

    public void EndSwimming(Direction direction, bool skipExitWaterAnimation) => Water.EndSwimming(direction, skipExitWaterAnimation);

    public void ForceFlyAndSkipAnimation() => Flight.ForceFlyAndSkipAnimation();

    public void BeginAnimation(PlayerAnimation animation) => Acting.BeginAnimation(animation);

    /// <summary>The clip has come to its end: the figure is there again, in what it has got itself into.</summary>
    public void EndAnimation() => Acting.EndAnimation();

    public void BeginCrawling() => Looks.BeginCrawling();

    public void EndCrawling() => Looks.EndCrawling();

    /// <summary>Someone there minds being bumped into.</summary>
    public override bool CheckEventTriggerTouch(int x, int y) => _touch.CheckEventTriggerTouch(x, y);

    /// <summary>A battle doesn't wait for it.</summary>
    public void AbortAnimation() => EndAnimation();

    public override void CancelMoveRoute()
    {
        _touch.OnRouteEnd();
        base.CancelMoveRoute();
    }

    /// <summary>Where an older save has left her may be closed today, or shut off from everywhere else.</summary>
    /// <param name="avoidsBosses">See <see cref="WayOut"/>.</param>
    internal void LeaveLockedPlace(bool avoidsBosses)
    {
        if (IsFlying || new WayOut(this, avoidsBosses).NearestOpenPlace() is not var (x, y))
            return;
        if (IsSwimming)
            Water.SetEndSwimmingProperties();
        else if (IsWading || IsWadingInBlood)
            Water.EndWading();
        MoveTo(x, y);
    }

    /// <summary>She arrives somewhere, and looks where she is meant to look.</summary>
    internal void ArriveAt(int x, int y, Direction direction)
    {
        if (direction != Direction)
            _spentKey = GameInput.Instance.CardinalDirection;
        MoveTo(x, y);
        Direction = SpriteDirection = direction;
    }

    internal override int GetSteppingSpeed() => IsSwimming ? 16 : IsFlying ? 34 : base.GetSteppingSpeed();

    internal void BecomeWalker(int speed)
    {
        Water.ForgetPushes();
        AnimationType = GameEventAnimationType.StandingAnimation;
        MoveSpeed = speed;
        Visible = true;
        Looks.ShowDefaultGraphic();
    }

    private void Act()
    {
        var circles = SceneMap.Instance?.Spriteset?.FlyingCircles;
        if (IsFlying && circles?.Find(static circle => circle.IsGlowing) is { } target)
            Flight.LandOnCircle(target);
        else if (!IsFlying && CanFly && circles?.Exists(circle => circle.X == X && circle.Y == Y) == true)
            Flight.BeginFlying();
        else
            _touch.CheckActionEvent();
    }

    private void ListenToPlayer()
    {
        var input = GameInput.Instance;
        if (!IsMoving)
        {
            if (IsFlying)
                Flight.UpdateAirshipMovement();
            else if (_spentKey == 0 && DIRECTIONS.TryGetValue(input.CardinalDirection, out var direction))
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
