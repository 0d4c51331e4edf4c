namespace Quillmere;

public abstract partial class GameCharacter
{
    // The row width for draw order when there is no map.
    private const int ROW_WITHOUT_MAP = 27 * TILE;

    /// <summary>The figure's column on the screen, in virtual pixels: the middle of its tile.</summary>
    public virtual int ScreenX => RealX / SUB_UNITS_PER_PIXEL - GameScreen.ScreenX / SUB_UNITS_PER_PIXEL + 8;

    /// <summary>The row on the screen on which it stands. A jump lifts it.</summary>
    public virtual int ScreenY => RealY / SUB_UNITS_PER_PIXEL - GameScreen.ScreenY / SUB_UNITS_PER_PIXEL + 16 - JumpHeight;

    /// <summary>Where it is between its tiles, in sub-units of the map.</summary>
    public virtual int RealX => Between(X, JumpDistanceLeft.X, Direction.Step().X);

    public virtual int RealY => Between(Y, JumpDistanceLeft.Y, Direction.Step().Y);

    public int DistanceXfromPlayer => X - MainData.GamePlayer.X;

    public int DistanceYfromPlayer => Y - MainData.GamePlayer.Y;

    private int JumpHeight
    {
        get
        {
            if (!IsJumping)
                return 0;
            int rest = RemainingStep > 128 ? 256 - RemainingStep : RemainingStep;
            return rest < 40 ? 2 * (rest / 8) : rest < 104 ? rest / 8 + 4 : 16;
        }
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
        X = x;
        Y = y;
        int place = 0;
        var others = GameMap.GetEventsAtTile(x, y);
        others.Sort(static (a, b) => a.ZPositionWithinTile.CompareTo(b.ZPositionWithinTile));
        foreach (var other in others)
            other.ZPositionWithinTile = place++;
        ZPositionWithinTile = place;
        if (MainData.GamePlayer is { } player && player.IsInPosition(x, y))
            player.ZPositionWithinTile = place + 1;
    }

    public virtual bool IsInPosition(int x, int y) => x == X && y == Y;

    public void UpdateMovingStatus() => IsMoving = IsJumping || RemainingStep > 0;

    /// <summary>Weighs it anew: by rows, then columns, then its place on the tile.</summary>
    public void UpdateZValue()
    {
        var (x, y) = RemainingStep > 0 ? Direction.Step() : default;
        int row = GameMap.Map is { } map ? map.Width * TILE : ROW_WITHOUT_MAP;
        ZWeight = x * RemainingStep + X * TILE + (int)(-y * RemainingStep / (float)TILE * row) + (long)Y * row
            + ZPositionWithinTile + ZWeightOffset + 1;
    }

    private int Between(int tile, int jumpLeft, int step)
    {
        int place = tile * TILE;
        if (IsMoving && step > 0)
        {
            place -= RemainingStep;
            place += place % SUB_UNITS_PER_PIXEL;
        }
        else if (IsMoving && step < 0)
            place = (place + RemainingStep) / SUB_UNITS_PER_PIXEL * SUB_UNITS_PER_PIXEL;
        return place - jumpLeft;
    }
}
