/*
 * Turns a wish such as "towards the player" or "a quarter to the right" into calls of Move or Turn
 * on a character. Step and Turn take a route's command and pass it to the matching method, or cast
 * it to a Direction. MoveFailed, read after a step, decides whether a second way is tried. The
 * distances from the player are positive when the character stands to the right of or below the
 * player.
 */
namespace Quillmere;

/// <summary>The ways to choose a step or a turn: at random, straight on, by where the player is.</summary>
public static class Steering
{
    public static void MoveRandom(this GameCharacter who, MoveOption option = MoveOption.Normal) => who.Move(Directions.Random(), option);

    public static void MoveForward(this GameCharacter who, MoveOption option = MoveOption.Normal) => who.Move(who.Direction, option);

    public static void MoveTowardsPlayer(this GameCharacter who)
    {
        // After a failed move it first tries the way it is heading, and chooses by the player's
        // place only if that fails too.
        if (who.LastMoveFailed)
        {
            who.Move(who.Direction);
            if (!who.MoveFailed)
                return;
        }
        who.MoveAlong(-who.DistanceXfromPlayer, -who.DistanceYfromPlayer);
    }

    public static void MoveAwayFromPlayer(this GameCharacter who) => who.MoveAlong(who.DistanceXfromPlayer, who.DistanceYfromPlayer);

    public static void Turn90DegreesRight(this GameCharacter who) => who.TurnBy(1);

    public static void Turn180Degrees(this GameCharacter who) => who.TurnBy(2);

    /// <summary>
    /// Three quarters to the right make one to the left, so TurnBy needs no negative numbers.
    /// </summary>
    public static void Turn90DegreesLeft(this GameCharacter who) => who.TurnBy(3);

    public static void Turn90DegreesLeftOrRight(this GameCharacter who) => who.TurnBy(Dice.Range(0, 2) == 1 ? 1 : 3);

    public static void FaceRandomDirection(this GameCharacter who) => who.Turn(Directions.Random());

    public static void TurnTowardPlayer(this GameCharacter who)
    {
        int x = who.DistanceXfromPlayer, y = who.DistanceYfromPlayer;
        // The longer distance decides and a tie goes to the vertical: 3 and -1 give Left, 2 and 2
        // give Up, 0 and 0 give Down.
        who.Turn(Math.Abs(y) < Math.Abs(x) ? x <= 0 ? Direction.Right : Direction.Left : y > 0 ? Direction.Up : Direction.Down);
    }

    public static void TurnAwayFromPlayer(this GameCharacter who)
    {
        int x = who.DistanceXfromPlayer, y = who.DistanceYfromPlayer;
        // Each test is the opposite of TurnTowardPlayer's, so 0 and 0 give Up here.
        who.Turn(Math.Abs(y) < Math.Abs(x) ? x > 0 ? Direction.Right : Direction.Left : y <= 0 ? Direction.Up : Direction.Down);
    }

    internal static void Step(this GameCharacter who, MoveRouteCommand command, MoveOption option)
    {
        switch (command)
        {
            case MoveRouteCommand.MoveAtRandom: who.MoveRandom(option); break;
            case MoveRouteCommand.MoveTowardPlayer: who.MoveTowardsPlayer(); break;
            case MoveRouteCommand.MoveAwayFromPlayer: who.MoveAwayFromPlayer(); break;
            case MoveRouteCommand.MoveForward: who.MoveForward(option); break;
            // The others are numbered like the directions.
            default: who.Move((Direction)command, option); break;
        }
    }

    internal static void Turn(this GameCharacter who, MoveRouteCommand command)
    {
        switch (command)
        {
            case MoveRouteCommand.Turn90DegreesRight: who.Turn90DegreesRight(); break;
            case MoveRouteCommand.Turn90DegreesLeft: who.Turn90DegreesLeft(); break;
            case MoveRouteCommand.Turn180Degrees: who.Turn180Degrees(); break;
            case MoveRouteCommand.Turn90DegreesRandomly: who.Turn90DegreesLeftOrRight(); break;
            case MoveRouteCommand.TurnAtRandom: who.FaceRandomDirection(); break;
            case MoveRouteCommand.TurnTowardPlayer: who.TurnTowardPlayer(); break;
            case MoveRouteCommand.TurnAwayFromPlayer: who.TurnAwayFromPlayer(); break;
            // The commands from TurnUp on follow the order of the directions, so the difference is
            // the Direction.
            default: who.Turn((Direction)(command - MoveRouteCommand.TurnUp)); break;
        }
    }

    /// <summary>
    /// Counts clockwise from where the sprite looks and wraps after the fourth direction: 3 plus 3
    /// is 6, which gives 2.
    /// </summary>
    private static void TurnBy(this GameCharacter who, int quarters) => who.Turn((Direction)(((int)who.SpriteDirection + quarters) % 4));

    // First along the longer way, then, if that is blocked, along the other.
    private static void MoveAlong(this GameCharacter who, int x, int y)
    {
        // On the player's own tile no way is longer, and the code below would step up.
        if (x == 0 && y == 0)
            return;
        // A zero counts as Left or Up but is not walked: the longer way isn't zero, and the other
        // is tried only when it isn't.
        var horizontal = x > 0 ? Direction.Right : Direction.Left;
        var vertical = y > 0 ? Direction.Down : Direction.Up;
        if (Math.Abs(x) > Math.Abs(y))
        {
            who.Move(horizontal);
            if (y != 0 && who.MoveFailed)
                who.Move(vertical);
        }
        else
        {
            who.Move(vertical);
            if (x != 0 && who.MoveFailed)
                who.Move(horizontal);
        }
    }
}
