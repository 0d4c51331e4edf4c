/*
 * Lets an event walk by itself in the way its MoveType names. UpdateSelfMovement picks the method,
 * which tries a step, reads MoveFailed and weighs StopCount, the updates it has stood, against
 * MaxStopCount, its pause. One that stays blocked turns back or looks where it looked before.
 */
namespace Quillmere;

public sealed partial class GameEvent
{
    // Steps to the player. Farther away, nobody cares for anybody.
    private const int SIGHT = 20;

    // Updates beyond its pause after which a blocked one turns back, and after which it does so by force.
    private const int PATIENCE_BEFORE_TURNING = 20, PATIENCE_BEFORE_FORCING = 60;

    public override void UpdateSelfMovement()
    {
        if (_running || !IsStopping)
            return;
        // While the map's script runs, events stand still, custom routes included, unless the
        // message or the script lets them move.
        if (!GameMessage.AllowOtherEventsToMove && GameMap.Interpreter is { IsRunning: true, DoesNotHaltEvents: false })
            return;
        switch (MoveType)
        {
            case MoveType.Random: MoveTypeRandom(); break;
            case MoveType.Vertical: MoveTypeCycle(Direction.Down); break;
            case MoveType.Horizontal: MoveTypeCycle(Direction.Right); break;
            case MoveType.ApproachPlayer: MoveTypePlayer(MoveTowardsPlayer); break;
            case MoveType.AwayFromPlayer: MoveTypePlayer(MoveAwayFromPlayer); break;
            case MoveType.Custom: UpdateMoveRoute(); break;
        }
    }

    private void MoveTypeRandom()
    {
        var direction = Direction;
        switch (Dice.Range(0, 6))
        {
            case 0:
                // No step this time: a random part comes off the count, so it waits longer. 40
                // less a roll of 15 leaves 25.
                StopCount = Math.Max(0, StopCount - Dice.Range(0, StopCount + 1));
                return;
            case 1:
                MoveForward();
                break;
            default:
                MoveRandom();
                break;
        }
        // A blocked step may have touched the player and set Starting; then it keeps facing that
        // way.
        if (MoveFailed && !Starting)
            LookBack(direction);
        else
            MaxStopCount = MaxStopCount / 5 * Dice.Range(3, 7);
    }

    private void MoveTypeCycle(Direction wanted)
    {
        MaxStopCount = PauseAfter(9);
        if (StopCount < MaxStopCount)
            return;
        // Keeps to its line: for Down, one that looks Up goes on up, and one that looks Left is
        // turned Down.
        var direction = Direction == wanted || Direction == wanted.Reversed() ? Direction : wanted;
        Move(direction, MoveOption.IgnoreIfCantMove);
        if (!MoveFailed || StopCount < MaxStopCount + PATIENCE_BEFORE_TURNING)
            return;
        // With a pause of 30, a blocked one also tries the way back from 50 to 89, and at 90 turns
        // without the option and waits anew.
        if (StopCount < MaxStopCount + PATIENCE_BEFORE_FORCING)
            Move(direction.Reversed(), MoveOption.IgnoreIfCantMove);
        else
        {
            Move(direction.Reversed());
            StopCount = 0;
        }
    }

    private void MoveTypePlayer(Action step)
    {
        var direction = Direction;
        // 12 across and 8 down make 20, which is already out of sight.
        if (Math.Abs(DistanceXfromPlayer) + Math.Abs(DistanceYfromPlayer) >= SIGHT)
            MoveRandom();
        else
            switch (Dice.Range(0, 6))
            {
                case 0: MoveRandom(); break;
                case 1: MoveForward(); break;
                default: step(); break;
            }
        if (!MoveFailed || Starting)
            return;
        if (StopCount >= MaxStopCount + PATIENCE_BEFORE_FORCING)
            StopCount = 0;
        else
            LookBack(direction);
    }

    // It bumped into something and thinks better of it.
    private void LookBack(Direction direction)
    {
        Direction = direction;
        if (!IsDirectionFixed && !DirectionFix)
            SpriteDirection = direction.Facing();
    }
}
