namespace Quillmere;

public abstract partial class GameCharacter
{
    private const int PATIENCE = 20;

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
                _jumpPlusX += x;
                _jumpPlusY += y;
                return;
            }
        }
        if (CheckEventTriggerTouch(X + x, Y + y) || MoveFailed)
            return;
        SetPosition(X + x, Y + y);
        StopCount = 0;
        BeginStep();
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

    public void MoveRandom(MoveOption option = MoveOption.Normal) => Move(Directions.Random(), option);

    public void MoveForward(MoveOption option = MoveOption.Normal) => Move(Direction, option);

    public void MoveTowardsPlayer()
    {
        if (LastMoveFailed)
        {
            Move(Direction);
            if (!MoveFailed)
                return;
        }
        MoveAlong(-DistanceXfromPlayer, -DistanceYfromPlayer);
    }

    public void MoveAwayFromPlayer() => MoveAlong(DistanceXfromPlayer, DistanceYfromPlayer);

    public void Turn(Direction direction)
    {
        Direction = direction;
        SpriteDirection = direction;
        MoveFailed = false;
        StopCount = 0;
        MaxStopCount = PauseAfter(8);
    }

    public void Turn90DegreesRight() => TurnBy(1);

    public void Turn180Degrees() => TurnBy(2);

    public void Turn90DegreesLeft() => TurnBy(3);

    public void Turn90DegreesLeftOrRight() => TurnBy(Dice.Range(0, 2) == 1 ? 1 : 3);

    public void FaceRandomDirection() => Turn(Directions.Random());

    public void TurnTowardPlayer()
    {
        int x = DistanceXfromPlayer, y = DistanceYfromPlayer;
        Turn(Math.Abs(y) < Math.Abs(x) ? x <= 0 ? Direction.Right : Direction.Left : y > 0 ? Direction.Up : Direction.Down);
    }

    public void TurnAwayFromPlayer()
    {
        int x = DistanceXfromPlayer, y = DistanceYfromPlayer;
        Turn(Math.Abs(y) < Math.Abs(x) ? x > 0 ? Direction.Right : Direction.Left : y <= 0 ? Direction.Up : Direction.Down);
    }

    public void Wait() => WaitCount += PATIENCE;

    /// <summary>How long it stands after a step (9) or a turn (8).</summary>
    protected int PauseAfter(int slowest) => MoveFrequency <= 7 ? 1 << (slowest - MoveFrequency) : 0;

    private void BeginStep()
    {
        RemainingStep = TILE;
        IsMoving = true;
        MaxStopCount = PauseAfter(9);
    }

    private void TurnBy(int quarters) => Turn((Direction)(((int)SpriteDirection + quarters) % 4));

    // First along the longer way, then, if that is blocked, along the other.
    private void MoveAlong(int x, int y)
    {
        if (x == 0 && y == 0)
            return;
        var horizontal = x > 0 ? Direction.Right : Direction.Left;
        var vertical = y > 0 ? Direction.Down : Direction.Up;
        if (Math.Abs(x) > Math.Abs(y))
        {
            Move(horizontal);
            if (y != 0 && MoveFailed)
                Move(vertical);
        }
        else
        {
            Move(vertical);
            if (x != 0 && MoveFailed)
                Move(horizontal);
        }
    }
}
