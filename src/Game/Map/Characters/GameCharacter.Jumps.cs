namespace Quillmere;

public abstract partial class GameCharacter
{
    // Sub-units an update, by speed. A jump takes 256 of them, however far it goes.
    private static readonly int[] JUMP_SPEEDS = [8, 12, 16, 24, 32, 64];

    private int _jumpX, _jumpY;
    private int _jumpPlusX, _jumpPlusY;

    /// <summary>Sub-units of the leap's way that lie ahead, but for its last tile, which is covered like a step.</summary>
    public (int X, int Y) JumpDistanceLeft => IsJumping ? (LeftOf(X - _jumpX), LeftOf(Y - _jumpY)) : default;

    /// <summary>Takes the steps up to the next Land as one leap.</summary>
    /// <param name="index">Where the Jump stands. Afterwards that of its Land, unless the leap is refused.</param>
    protected virtual void BeginJump(MoveRoute route, ref int index)
    {
        bool directionWasFixed = DirectionFix;
        IsMoving = IsJumping = true;
        (_jumpX, _jumpY) = (X, Y);
        _jumpPlusX = _jumpPlusY = 0;
        DirectionFix = true;
        for (int i = index; i < route.MoveCommands.Length; i++)
        {
            var command = route.MoveCommands[i].MoveRouteCommand;
            if (command <= MoveRouteCommand.MoveForward)
                Step(command, MoveOption.Normal);
            else if (command <= MoveRouteCommand.TurnAwayFromPlayer)
                Turn(command);
            else if (command == MoveRouteCommand.Land)
            {
                EndJump();
                Land(route, ref index, i);
                return;
            }
        }
        // Nowhere to land: no jump.
        DirectionFix = directionWasFixed;
        index = route.MoveCommands.Length;
        StayOnGround();
    }

    private int LeftOf(int distance) => RemainingStep * (distance - Math.Sign(distance));

    private void EndJump() => DirectionFix = false;

    private void Land(MoveRoute route, ref int index, int landIndex)
    {
        int x = _jumpX + _jumpPlusX, y = _jumpY + _jumpPlusY;
        if ((_jumpPlusX != 0 || _jumpPlusY != 0) && !IsLandable(x, y))
        {
            MoveFailed = true;
            StayOnGround();
            if (route.IsSkippable || HasWaitedLongEnough)
                index = landIndex;
            return;
        }
        SetPosition(x, y);
        index = landIndex;
        StopCount = 0;
        BeginStep();
        MoveFailed = false;
    }

    private void StayOnGround()
    {
        IsJumping = false;
        IsMoving = RemainingStep > 0;
    }

    private void UpdateJump()
    {
        RemainingStep -= Math.Min(JUMP_SPEEDS[MoveSpeed - 1], RemainingStep);
        if (RemainingStep == 0)
            IsJumping = IsMoving = false;
    }
}
