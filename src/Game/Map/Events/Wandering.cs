namespace Quillmere;

/// <summary>The steps that an event takes of its own accord.</summary>
internal sealed class Wandering(GameEvent ev)
{
    // Steps to the player. Farther away, nobody cares for anybody.
    private const int SIGHT = 20;

    // Updates beyond its pause after which a blocked one turns back, and after which it does so by force.
    private const int PATIENCE_BEFORE_TURNING = 20, PATIENCE_BEFORE_FORCING = 60;

    private bool IsOnPlank => Array.Exists(ev.GameMap.Places[ev.X, ev.Y], static other => other is { Active: true, EventLayer: EventLayer.BelowCharacters, TileId: > 0 });

    internal void Update()
    {
        if (!ev.IsStopping)
            return;
        // Nobody strolls through a scene. Dancers and sentries have a way of their own, and go on with it if the message lets them.
        if (ev.GameMap.Interpreter is { IsRunning: true, DoesNotHaltEvents: false }
            && (ev.MoveType != MoveType.Custom || !GameMessage.AllowOtherEventsToMove))
            return;
        switch (ev.MoveType)
        {
            case MoveType.Random: MoveTypeRandom(); break;
            case MoveType.Vertical: MoveTypeCycle(Direction.Down); break;
            case MoveType.Horizontal: MoveTypeCycle(Direction.Right); break;
            case MoveType.ApproachPlayer: MoveTypePlayer(Steering.MoveTowardsPlayer); break;
            case MoveType.AwayFromPlayer: MoveTypePlayer(Steering.MoveAwayFromPlayer); break;
            case MoveType.Custom: ev.UpdateMoveRoute(); break;
        }
    }

    /// <summary>Where an older save has left it may be closed today. What was put into the scenery stays there.</summary>
    internal void LeaveClosedGround()
    {
        var (map, home) = (ev.GameMap, ev.Event);
        bool roams = ev is { IsThere: true, Through: false, MoveRouteOverridden: false, EventLayer: EventLayer.SameAsCharacters }
            && ev.MoveType is not (MoveType.Stationary or MoveType.Custom);
        if (!roams || (ev.X, ev.Y) == (home.TileX, home.TileY) || !map.IsValid(ev.X, ev.Y) || map.IsLandable(ev.X, ev.Y, null) || IsOnPlank)
            return;
        // Back to where it came from, or beside it: what is nearest may lie behind a wall.
        var places = from x in Enumerable.Range(0, map.Width)
                     from y in Enumerable.Range(0, map.Height)
                     orderby (x - home.TileX) * (x - home.TileX) + (y - home.TileY) * (y - home.TileY)
                     where ev.IsLandable(x, y)
                     select (X: x, Y: y);
        foreach (var place in places.Take(1))
            ev.MoveTo(place.X, place.Y);
    }

    private void MoveTypeRandom()
    {
        var direction = ev.Direction;
        switch (Dice.Range(0, 6))
        {
            case 0:
                ev.StopCount = Math.Max(0, ev.StopCount - Dice.Range(0, ev.StopCount + 1));
                return;
            case 1:
                ev.MoveForward();
                break;
            default:
                ev.MoveRandom();
                break;
        }
        if (ev.MoveFailed && !ev.Starting)
            LookBack(direction);
        else
            ev.MaxStopCount = ev.MaxStopCount / 5 * Dice.Range(3, 7);
    }

    private void MoveTypeCycle(Direction wanted)
    {
        ev.MaxStopCount = ev.PauseAfter(9);
        if (ev.StopCount < ev.MaxStopCount)
            return;
        var direction = ev.Direction == wanted || ev.Direction == wanted.Reversed() ? ev.Direction : wanted;
        ev.Move(direction, MoveOption.IgnoreIfCantMove);
        if (!ev.MoveFailed || ev.StopCount < ev.MaxStopCount + PATIENCE_BEFORE_TURNING)
            return;
        if (ev.StopCount < ev.MaxStopCount + PATIENCE_BEFORE_FORCING)
            ev.Move(direction.Reversed(), MoveOption.IgnoreIfCantMove);
        else
        {
            ev.Move(direction.Reversed());
            ev.StopCount = 0;
        }
    }

    private void MoveTypePlayer(Action<GameCharacter> step)
    {
        var direction = ev.Direction;
        if (Math.Abs(ev.DistanceXfromPlayer) + Math.Abs(ev.DistanceYfromPlayer) >= SIGHT)
            ev.MoveRandom();
        else
            switch (Dice.Range(0, 6))
            {
                case 0: ev.MoveRandom(); break;
                case 1: ev.MoveForward(); break;
                default: step(ev); break;
            }
        if (!ev.MoveFailed || ev.Starting)
            return;
        if (ev.StopCount >= ev.MaxStopCount + PATIENCE_BEFORE_FORCING)
            ev.StopCount = 0;
        else
            LookBack(direction);
    }

    // It bumped into something and thinks better of it.
    private void LookBack(Direction direction)
    {
        ev.Direction = direction;
        if (!ev.IsDirectionFixed && !ev.DirectionFix)
            ev.SpriteDirection = direction.Facing();
    }
}
