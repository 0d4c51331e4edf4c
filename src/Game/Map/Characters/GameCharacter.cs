namespace Quillmere;

/// <summary>
/// Whoever stands or walks on a map: the player and the events. A step changes <see cref="X"/> and <see cref="Y"/> at
/// once; <see cref="RemainingStep"/> tells how far the figure still has to go. A tile is 256 sub-units wide.
/// Steps, routes and jumps have files of their own.
/// </summary>
public abstract partial class GameCharacter : IColorable
{
    public const int TILE = 256;
    public const int SUB_UNITS_PER_PIXEL = 16;

    private bool _initialUpdate = true;

    protected GameCharacter(GameMap gameMap, GameScreen screen)
    {
        GameMap = gameMap;
        GameScreen = screen;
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

    public int X { get; set; }

    public int Y { get; set; }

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

    protected virtual bool IsAnimated => WalkAnimation && AnimationType != GameEventAnimationType.FixedGraphic;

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
    public virtual void UpdateSprite()
    {
        if (AnimationType == GameEventAnimationType.FixedGraphic)
            _initialUpdate = false;
        Advance();
        if (AnimeCount >= GetSteppingSpeed() || _initialUpdate)
            ShowNextFrame();
        _initialUpdate = false;
    }

    /// <summary>Updates between two walking frames.</summary>
    protected virtual int GetSteppingSpeed()
    {
        if (IsSpinning)
            return MoveSpeed < 4 ? 48 / (MoveSpeed + 1) : 24 / (MoveSpeed - 1);
        if (IsMoving)
            return MoveSpeed < 4 ? 60 / (MoveSpeed + 4) : 30 / (MoveSpeed + 1);
        return MoveSpeed < 2 ? 16 : 60 / (MoveSpeed + 3);
    }

    private void Advance()
    {
        if (IsJumping)
        {
            UpdateJump();
            if (IsSpinning)
                AnimeCount++;
        }
        else if (IsMoving)
        {
            RemainingStep -= Math.Min(1 << (MoveSpeed + 1), RemainingStep);
            UpdateMovingStatus();
            if (IsSpinning || IsAnimated)
                AnimeCount++;
        }
        else
        {
            StopCount++;
            if (IsAnimated && (IsContinuous || IsSpinning || SpritePattern != 1))
                AnimeCount++;
        }
    }

    // The legs go 1, 2, 1, 0.
    private void ShowNextFrame()
    {
        AnimeCount = 0;
        int side = PreviousSpritePattern == 0 ? 2 : 0;
        if (IsSpinning)
            SpriteDirection = (Direction)(((int)SpriteDirection + 1) % 4);
        else if ((!IsContinuous && IsStopping) || SpritePattern == side)
        {
            SpritePattern = 1;
            PreviousSpritePattern = side;
        }
        else
            SpritePattern = side;
    }

    private void Show<T>(ref T stored, T value)
    {
        stored = value;
        Sprite?.Update();
    }
}
