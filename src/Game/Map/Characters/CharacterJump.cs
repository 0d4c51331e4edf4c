namespace Quillmere;

/// <summary>A leap over whatever lies between two tiles.</summary>
internal sealed class CharacterJump(GameCharacter who)
{
    // Sub-units an update, by speed. A jump takes 256 of them, however far it goes.
    private static readonly int[] JUMP_SPEEDS = [8, 12, 16, 24, 32, 64];

    private int _jumpX, _jumpY;
    private int _jumpPlusX, _jumpPlusY;

    /// <summary>In virtual pixels.</summary>
    internal int Height
    {
        get
        {
            if (!who.IsJumping)
                return 0;
            int rest = who.RemainingStep > 128 ? 256 - who.RemainingStep : who.RemainingStep;
            return rest < 40 ? 2 * (rest / 8) : rest < 104 ? rest / 8 + 4 : 16;
        }
    }

    /// <summary>Takes the steps up to the next Land as one leap.</summary>
    /// <param name="index">Where the Jump stands. Afterwards that of its Land, unless the leap is refused.</param>
    internal void BeginJump(MoveRoute route, ref int index)
    {
        bool directionWasFixed = who.DirectionFix;
        who.IsMoving = who.IsJumping = true;
        (_jumpX, _jumpY) = (who.X, who.Y);
        _jumpPlusX = _jumpPlusY = 0;
        who.DirectionFix = true;
        for (int i = index; i < route.MoveCommands.Length; i++)
        {
            var command = route.MoveCommands[i].MoveRouteCommand;
            if (command <= MoveRouteCommand.MoveForward)
                who.Step(command, MoveOption.Normal);
            else if (command <= MoveRouteCommand.TurnAwayFromPlayer)
                who.Turn(command);
            else if (command == MoveRouteCommand.Land)
            {
                EndJump();
                Land(route, ref index, i);
                return;
            }
        }
        // Nowhere to land: no jump.
        who.DirectionFix = directionWasFixed;
        index = route.MoveCommands.Length;
        StayOnGround();
    }

    /// <summary>In the air, steps only add up.</summary>
    internal void Lengthen(int x, int y) => (_jumpPlusX, _jumpPlusY) = (_jumpPlusX + x, _jumpPlusY + y);

    internal void EndJump() => who.DirectionFix = false;

    internal void UpdateJump()
    {
        who.RemainingStep -= Math.Min(JUMP_SPEEDS[who.MoveSpeed - 1], who.RemainingStep);
        if (who.RemainingStep == 0)
            who.IsJumping = who.IsMoving = false;
    }

    private void Land(MoveRoute route, ref int index, int landIndex)
    {
        int x = _jumpX + _jumpPlusX, y = _jumpY + _jumpPlusY;
        if ((_jumpPlusX != 0 || _jumpPlusY != 0) && !who.IsLandable(x, y))
        {
            who.MoveFailed = true;
            StayOnGround();
            if (route.IsSkippable || who.Route.HasWaitedLongEnough)
                index = landIndex;
            return;
        }
        who.SetPosition(x, y);
        index = landIndex;
        who.StopCount = 0;
        who.BeginStep(_jumpPlusX, _jumpPlusY);
        who.MoveFailed = false;
    }

    private void StayOnGround()
    {
        who.IsJumping = false;
        who.IsMoving = who.RemainingStep > 0;
    }
}
