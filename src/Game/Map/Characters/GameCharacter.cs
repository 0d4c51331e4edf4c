namespace Quillmere;

/// <summary>
/// Whoever stands or walks on a map: the player and the events. A step changes <see cref="X"/> and <see cref="Y"/> at
/// once; <see cref="RemainingStep"/> tells how far the figure still has to go. A tile is 256 sub-units wide.
/// </summary>
public abstract class GameCharacter : IColorable
{
    public const int TILE = 256;
    public const int SUB_UNITS_PER_PIXEL = 16;

    internal const int FASTEST = 6, MOST_FREQUENT = 8;

    private const int PATIENCE = 20;

    // The row width for draw order when there is no map.
    private const int ROW_WITHOUT_MAP = 27 * TILE;

    private readonly Gait _gait;

    // The tiles that the step or leap under way leads over: none for a hop on the spot. Its direction may change meanwhile.
    private (int X, int Y) _way;

    protected GameCharacter(GameMap gameMap, GameScreen screen)
    {
        GameMap = gameMap;
        GameScreen = screen;
        _gait = new Gait(this);
        Jump = new CharacterJump(this);
        Route = new RouteFollower(this);
    }

    /// <summary>The event's id; 0 for the player.</summary>
    public int Id { get; protected init; }

    /// <summary>Birds may leave the map.</summary>
    public bool CanMoveOutsideMapBounds { get; protected set; }

    public GameMap GameMap { get; }

    public GameScreen GameScreen { get; }

    /// <summary>What draws the figure. It enters itself here.</summary>
    public GameSprite? Sprite { get; set; }

    public virtual Color Color
    {
        get;
        set
        {
            field = value;
            Sprite?.Color = value;
        }
    } = Color.Neutral;

    /// <summary>The sheet that the figure is cut from. Empty: it shows a tile, or nothing.</summary>
    public virtual string SpriteName
    {
        get;
        set => Show(ref field, value);
    } = "";

    /// <summary>Which of the sheet's eight figures.</summary>
    public virtual int SpriteIndex
    {
        get;
        set => Show(ref field, value);
    }

    /// <summary>Where it goes. It may look elsewhere: <see cref="SpriteDirection"/>.</summary>
    public virtual Direction Direction
    {
        get;
        set => Show(ref field, value);
    } = Direction.Down;

    /// <summary>One of the four straight ones.</summary>
    public virtual Direction SpriteDirection
    {
        get;
        set => Show(ref field, value);
    } = Direction.Down;

    /// <summary>The upper tile that it shows in place of a figure, when above 0.</summary>
    public virtual int TileId
    {
        get;
        set => Show(ref field, value);
    }

    /// <summary>The walking frame, 0 to 2. It stands in 1.</summary>
    public virtual int SpritePattern
    {
        get;
        set => Show(ref field, value);
    } = 1;

    /// <summary>0 or 2: the side that the walk swings to next.</summary>
    public int PreviousSpritePattern { get; set; }

    /// <summary>1 to 8: how often it moves by itself and how quickly it follows a route.</summary>
    public virtual int MoveFrequency
    {
        get;
        set
        {
            field = value;
            if (DefaultMoveRouteMoveFrequency == -1)
                DefaultMoveRouteMoveFrequency = value;
        }
    }

    public int X { get; private set; }

    public int Y { get; private set; }

    public int MapId { get; set; }

    /// <summary>The figure doesn't turn when it steps.</summary>
    public bool DirectionFix { get; set; }

    public EventLayer EventLayer { get; set; }

    public bool IsOverlapForbidden { get; set; }

    /// <summary>1 to 6.</summary>
    public int MoveSpeed { get; set; }

    /// <summary>Steps ignore walls and people.</summary>
    public virtual bool Through { get; set; }

    /// <summary>Written to saves; nothing depends on it.</summary>
    public int AnimationId { get; set; }

    public GameEventAnimationType AnimationType { get; set; }

    /// <summary>Updates since the walking frame changed.</summary>
    public int AnimeCount { get; set; }

    public bool WalkAnimation { get; set; } = true;

    public bool IsMoving { get; set; }

    public bool IsJumping { get; set; }

    public virtual bool IsStopping => !IsMoving && !IsJumping;

    /// <summary>Its place in the pile of those who share its tile.</summary>
    public int ZPositionWithinTile { get; set; }

    /// <summary>The sorting order that the map gives it.</summary>
    public int Z { get; set; }

    /// <summary>Whoever weighs more is drawn over the others.</summary>
    public long ZWeight { get; private set; }

    public virtual bool Visible
    {
        get;
        set
        {
            field = value;
            Sprite?.UpdateVisibility();
        }
    } = true;

    /// <summary>From 0 to 255. More is kept, and shown as 255.</summary>
    public virtual int Opacity
    {
        get;
        set
        {
            field = value;
            Sprite?.Opacity = Math.Clamp(value, 0, 255);
        }
    } = 255;

    public bool IsSpinning => AnimationType == GameEventAnimationType.Spin;

    /// <summary>It moves on the spot too.</summary>
    public bool IsContinuous => AnimationType is GameEventAnimationType.WalkingAnimation or GameEventAnimationType.DirectionFixedAnimated;

    public bool IsDirectionFixed => AnimationType is GameEventAnimationType.DirectionFixedInanimate
        or GameEventAnimationType.DirectionFixedAnimated or GameEventAnimationType.FixedGraphic;

    /// <summary>Sub-units to go until the figure stands on its tile.</summary>
    public int RemainingStep { get; set; }

    /// <summary>The last thing that its route or its own will told it to do couldn't be done.</summary>
    public bool LastMoveFailed { get; set; }

    /// <summary>The last step was blocked.</summary>
    public bool MoveFailed { get; set; }

    public MoveType MoveType { get; set; }

    /// <summary>Updates until it goes on with its route.</summary>
    public int WaitCount { get; set; }

    /// <summary>Written to saves; nothing depends on it.</summary>
    public int MoveCount { get; set; }

    /// <summary>Updates that it has stood since its last step or turn.</summary>
    public int StopCount { get; set; }

    /// <summary>Updates that it stands before its next step.</summary>
    public int MaxStopCount { get; set; }

    /// <summary>What the event's page tells it to do, when its movement is its own.</summary>
    public MoveRoute? DefaultMoveRoute { get; set; }

    public int DefaultMoveRouteIndex { get; set; }

    /// <summary>The frequency to go back to after a script's route. -1: none is known yet.</summary>
    public int DefaultMoveRouteMoveFrequency { get; set; } = -1;

    /// <summary>What a script has told it to do.</summary>
    public MoveRoute? MoveRoute { get; set; }

    public int MoveRouteIndex { get; set; }

    /// <summary>The script's route goes before its own.</summary>
    public bool MoveRouteOverridden { get; set; }

    public bool MoveRouteRepeated { get; set; }

    /// <summary>The figure's column on the screen, in virtual pixels: the middle of its tile.</summary>
    public virtual int ScreenX => RealX / SUB_UNITS_PER_PIXEL - GameScreen.ScreenX / SUB_UNITS_PER_PIXEL + 8;

    /// <summary>The row on the screen on which it stands. A jump lifts it.</summary>
    public virtual int ScreenY => RealY / SUB_UNITS_PER_PIXEL - GameScreen.ScreenY / SUB_UNITS_PER_PIXEL + 16 - Jump.Height;

    /// <summary>Where it is between its tiles, in sub-units of the map.</summary>
    public virtual int RealX => Between(X, _way.X);

    public virtual int RealY => Between(Y, _way.Y);

    public int DistanceXfromPlayer => X - MainData.GamePlayer.X;

    public int DistanceYfromPlayer => Y - MainData.GamePlayer.Y;

    internal bool HopsOnTheSpot => IsJumping && _way == default;

    internal CharacterJump Jump { get; }

    internal RouteFollower Route { get; }

    internal virtual bool IsAnimated => WalkAnimation && AnimationType != GameEventAnimationType.FixedGraphic;

    protected virtual int ZWeightOffset => 0;

    /// <summary>Once an update.</summary>
    public void Update()
    {
        UpdateLogic();
        UpdateZValue();
    }

    public virtual void UpdateLogic()
    {
        if (WaitCount == 0 && StopCount >= MaxStopCount)
        {
            if (MoveRouteOverridden)
                UpdateMoveRoute();
            else
                UpdateSelfMovement();
        }
        if (WaitCount > 0)
            WaitCount--;
    }

    /// <summary>The step that it takes of its own accord.</summary>
    public virtual void UpdateSelfMovement() { }

    /// <param name="duration">In tenths of a second.</param>
    public void Flash(Color color, int duration) => Sprite?.Flash(color, duration);

    public void SetGraphic(string name, int index, int? pattern = null, Direction? direction = null)
    {
        SpriteName = name;
        SpriteIndex = index;
        if (pattern is { } frame)
            SpritePattern = frame;
        if (direction is { } facing)
            SpriteDirection = facing;
        TileId = 0;
        Sprite?.Update();
    }

    /// <summary>Takes the figure a bit further on its way and moves its legs.</summary>
    public void UpdateSprite() => _gait.Update();

    /// <summary>Sends it on a script's route. One without commands ends the route that it is on.</summary>
    public void SetMoveRouteOverride(MoveRoute moveRoute, int moveFrequency) => Route.Override(moveRoute, moveFrequency);

    public void UpdateMoveRoute() => Route.Update();

    public virtual void CancelMoveRoute()
    {
        MoveRouteOverridden = false;
        MoveFrequency = DefaultMoveRouteMoveFrequency;
    }

    /// <summary>Puts it on a tile, standing.</summary>
    public virtual void MoveTo(int x, int y)
    {
        SetPosition(x, y);
        RemainingStep = 0;
        IsMoving = IsJumping;
    }

    /// <summary>Gives it a tile, on top of those who are there. The player stays above all of them.</summary>
    public virtual void SetPosition(int x, int y)
    {
        TakeTile(x, y);
        int place = 0;
        var others = GameMap.GetEventsAtTile(x, y);
        others.Sort(static (a, b) => a.ZPositionWithinTile.CompareTo(b.ZPositionWithinTile));
        foreach (var other in others)
            other.ZPositionWithinTile = place++;
        ZPositionWithinTile = place;
        if (MainData.GamePlayer is { } player && player.IsInPosition(x, y))
            player.ZPositionWithinTile = place + 1;
    }

    /// <summary>The tile alone, whatever its place among those who are there.</summary>
    internal void TakeTile(int x, int y)
    {
        if (this is GameEvent ev)
            GameMap.Places.Move(ev, x, y);
        (X, Y) = (x, y);
    }

    public virtual bool IsInPosition(int x, int y) => x == X && y == Y;

    public void UpdateMovingStatus() => IsMoving = IsJumping || RemainingStep > 0;

    /// <summary>Weighs it anew: by rows, then columns, then its place on the tile.</summary>
    public void UpdateZValue()
    {
        int row = GameMap.Map is { } map ? map.Width * TILE : ROW_WITHOUT_MAP;
        // On the way it belongs to the left one of its two columns: whoever steps out from behind somebody, or back there, stays behind.
        int column = RemainingStep > 0 ? Math.Min(X, X - _way.X) : X;
        ZWeight = column * TILE + (int)(-_way.Y * RemainingStep / (float)TILE * row) + (long)Y * row
            + ZPositionWithinTile + ZWeightOffset + 1;
    }

    /// <summary>One tile, if the way is free. Who is bumped into may mind, whether it is or not.</summary>
    public void Move(Direction direction, MoveOption option = MoveOption.Normal)
    {
        var (x, y) = direction.Step();
        if (!IsJumping)
            MoveFailed = !MakeWay(X, Y, direction, option == MoveOption.ThroughIfCantMove || Through);
        if (!MoveFailed || option == MoveOption.Normal || IsJumping)
        {
            Direction = direction;
            if (!IsDirectionFixed && !IsSpinning && !DirectionFix)
                SpriteDirection = direction.Facing();
            if (IsJumping)
            {
                Jump.Lengthen(x, y);
                return;
            }
        }
        if (CheckEventTriggerTouch(X + x, Y + y) || MoveFailed)
            return;
        SetPosition(X + x, Y + y);
        StopCount = 0;
        BeginStep(x, y);
    }

    /// <summary>Whether a step is allowed. A slanting one goes round one of its two corners.</summary>
    public virtual bool MakeWay(int x, int y, Direction direction, bool through)
    {
        if (!direction.IsDiagonal())
            return GameMap.MakeWay(x, y, direction, this, through);
        var (dx, dy) = direction.Step();
        var vertical = dy > 0 ? Direction.Down : Direction.Up;
        var horizontal = dx > 0 ? Direction.Right : Direction.Left;
        return (MakeWay(x, y, vertical, through) && MakeWay(x, y + dy, horizontal, through))
            || (MakeWay(x, y, horizontal, through) && MakeWay(x + dx, y, vertical, through));
    }

    /// <summary>Whether a jump may end there.</summary>
    public bool IsLandable(int x, int y)
    {
        if (!GameMap.IsValid(x, y))
            return false;
        if (Through)
            return true;
        var player = MainData.GamePlayer;
        bool wouldHitPlayer = EventLayer == EventLayer.SameAsCharacters && this != player && SpriteName.Length > 0
            && !player.Through && player.IsInPosition(x, y);
        return !wouldHitPlayer && GameMap.IsLandable(x, y, this);
    }

    /// <summary>Something there minds being touched.</summary>
    /// <returns>True when a script begins, which ends the step.</returns>
    public abstract bool CheckEventTriggerTouch(int x, int y);

    public void Turn(Direction direction)
    {
        Direction = direction;
        SpriteDirection = direction;
        MoveFailed = false;
        StopCount = 0;
        MaxStopCount = PauseAfter(8);
    }

    public void Wait() => WaitCount += PATIENCE;

    /// <summary>How long it stands after a step (9) or a turn (8).</summary>
    internal int PauseAfter(int slowest) => MoveFrequency <= 7 ? 1 << (slowest - MoveFrequency) : 0;

    /// <summary>It has its new tile already, and sets out for it.</summary>
    internal void BeginStep(int x, int y)
    {
        _way = (x, y);
        RemainingStep = TILE;
        IsMoving = true;
        MaxStopCount = PauseAfter(9);
    }

    /// <summary>A save knows only where it was going, and how far that still was.</summary>
    internal void GoOn(int remainingStep) => (_way, RemainingStep) = (Direction.Step(), remainingStep);

    /// <summary>Updates between two walking frames.</summary>
    internal virtual int GetSteppingSpeed()
    {
        if (IsSpinning)
            return MoveSpeed < 4 ? 48 / (MoveSpeed + 1) : 24 / (MoveSpeed - 1);
        if (IsMoving)
            return MoveSpeed < 4 ? 60 / (MoveSpeed + 4) : 30 / (MoveSpeed + 1);
        return MoveSpeed < 2 ? 16 : 60 / (MoveSpeed + 3);
    }

    private void Show<T>(ref T stored, T value)
    {
        stored = value;
        Sprite?.Update();
    }

    private int Between(int tile, int way)
    {
        int place = tile * TILE - way * RemainingStep;
        return way > 0 ? place + place % SUB_UNITS_PER_PIXEL : place / SUB_UNITS_PER_PIXEL * SUB_UNITS_PER_PIXEL;
    }
}
