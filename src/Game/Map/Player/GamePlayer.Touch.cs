/*
 * Finds the map event that the player's step, bump or action key should start. Events on her own
 * layer are reached by bumping or from the tile in front, those on other layers from the tile she
 * stands on. Act puts flight first: landing on a glowing circle, then taking off from one, then
 * events. No event is started from here while she flies, passes through things or is replaced by a
 * clip.
 */
namespace Quillmere;

/// <summary>What the player sets off: by walking onto it, by bumping into it, by asking.</summary>
public sealed partial class GamePlayer
{
    private static readonly Trigger[] TRIGGERS_IN_FRONT = [Trigger.ActionButton, Trigger.PlayerTouch, Trigger.EventTouch];

    // Whoever stands on a tile has touched what is there, once.
    private (int MapId, int X, int Y)? _previousTouch;

    public bool CanTriggerEvents => !IsFlying && !Through && !AnimationActive;

    /// <summary>Someone there minds being bumped into.</summary>
    public override bool CheckEventTriggerTouch(int x, int y)
    {
        if (!CanTriggerEvents || GameMap.Interpreter.IsRunning)
            return false;
        foreach (var ev in GameMap.Events)
        {
            if (!StandsOn(ev, x, y) || ev.EventLayer != EventLayer.SameAsCharacters || !ev.IsTouchTrigger)
                continue;
            Begin(ev, Trigger.EventTouch);
            return true;
        }
        return false;
    }

    /// <summary>Her route ends: she may have come to stand on something.</summary>
    public override void CancelMoveRoute()
    {
        // The index may stand past the end: with three commands and index 3, commands[2] is looked
        // at. The comparison relies on the order of the enum, in which values up to MoveForward
        // qualify.
        if (MoveRouteOverridden && MoveRoute is { MoveCommands: { Length: > 0 } commands }
            && commands[Math.Min(MoveRouteIndex, commands.Length - 1)].MoveRouteCommand <= MoveRouteCommand.MoveForward)
        {
            CheckTouchEvent();
            CheckCollisionEvent();
        }
        base.CancelMoveRoute();
    }

    private static bool StandsOn(GameEvent ev, int x, int y) => ev.Active && ev.X == x && ev.Y == y;

    private static void Begin(GameEvent ev, Trigger trigger)
    {
        if (ev.List.Count > 0)
            ev.StartTalkToHero();
        ev.Start(trigger);
    }

    private bool TouchesSomethingOnArrival()
    {
        var here = (GameMap.MapId, X, Y);
        // The tile is recorded after these tests, not before, so a touch that comes while she
        // moves or a script runs is tried again later instead of being lost.
        if (_previousTouch == here || GameMap.Interpreter.IsRunning || IsMoving || IsJumping || AnimationActive || IsFlying)
            return false;
        _previousTouch = here;
        return CheckTouchEvent() || CheckCollisionEvent();
    }

    private void Act()
    {
        var circles = SceneMap.Instance?.Spriteset?.FlyingCircles;
        // Find takes the first glowing circle in the list, which need not be the nearest. With
        // none in reach, CheckActionEvent is called but does nothing in flight.
        if (IsFlying && circles?.Find(static circle => circle.IsGlowing) is { } target)
            LandOnCircle(target);
        else if (!IsFlying && CanFly && circles?.Exists(circle => circle.X == X && circle.Y == Y) == true)
            BeginFlying();
        else
            CheckActionEvent();
    }

    private void CheckActionEvent()
    {
        CheckEventTriggersOnCurrentTile(Trigger.ActionButton);
        CheckEventTriggersInFront();
    }

    private bool CheckTouchEvent() => !MoveRouteOverridden && CheckEventTriggersOnCurrentTile(Trigger.PlayerTouch);

    private bool CheckCollisionEvent() => CheckEventTriggersOnCurrentTile(Trigger.EventTouch);

    private bool CheckEventTriggersOnCurrentTile(Trigger trigger)
    {
        if (!CanTriggerEvents)
            return false;
        foreach (var ev in GameMap.Events)
        {
            if (!StandsOn(ev, X, Y) || ev.EventLayer == EventLayer.SameAsCharacters || !ev.CanBeTriggeredBy(trigger))
                continue;
            ev.Start(trigger);
            // Start may leave the event unstarted; the search then goes on to the next one on this
            // tile.
            if (ev.Starting)
                return true;
        }
        return false;
    }

    private void CheckEventTriggersInFront()
    {
        if (!CanTriggerEvents || GameMap.Interpreter.IsRunning)
            return;
        // A diagonal direction gives (0, 0), so her own tile is searched instead.
        var (dx, dy) = Direction.IsDiagonal() ? default : Direction.Step();
        foreach (var ev in GameMap.Events)
            if (StandsOn(ev, X + dx, Y + dy) && ev.EventLayer == EventLayer.SameAsCharacters)
                foreach (var trigger in TRIGGERS_IN_FRONT)
                    if (ev.CanBeTriggeredBy(trigger))
                        Begin(ev, trigger);
    }
}
