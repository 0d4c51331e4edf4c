/*
 * Finds the events the player sets off and starts them. Those on the characters' layer are met by
 * bumping or by asking in front of her, the others by standing on their tile.
 * TouchesSomethingOnArrival remembers the tile where she stands, so that it has its say once and
 * not again while she stays. CanTriggerEvents holds everything back while she flies, passes
 * through things or plays a clip.
 */
namespace Quillmere;

/// <summary>What the player sets off: by walking onto it, by bumping into it, by asking.</summary>
internal sealed class TileTouch(GamePlayer player)
{
    private static readonly Trigger[] TRIGGERS_IN_FRONT = [Trigger.ActionButton, Trigger.PlayerTouch, Trigger.EventTouch];

    // Whoever stands on a tile has touched what is there, once.
    private (int MapId, int X, int Y)? _previousTouch, _touchBefore;

    internal bool CanTriggerEvents => !player.IsFlying && !player.Through && !player.AnimationActive;

    /// <summary>What lies here has had its say. An autosave may have put her back on the tile from which she comes.</summary>
    internal bool HasTouchedThis => Here == _previousTouch || Here == _touchBefore;

    /// <summary>
    /// The map belongs to it, so the same coordinates on another map count as a new place.
    /// </summary>
    private (int MapId, int X, int Y) Here => (player.GameMap.MapId, player.X, player.Y);

    internal bool CheckEventTriggerTouch(int x, int y)
    {
        if (!CanTriggerEvents || player.GameMap.Interpreter.IsRunning)
            return false;
        foreach (var ev in player.GameMap.Events)
        {
            if (!StandsOn(ev, x, y) || ev.EventLayer != EventLayer.SameAsCharacters || !ev.IsTouchTrigger)
                continue;
            Begin(ev, Trigger.EventTouch);
            return true;
        }
        return false;
    }

    /// <summary>Her route ends: she may have come to stand on something.</summary>
    internal void OnRouteEnd()
    {
        // The index may already lie past the last command: with three commands and index 3, the
        // one at 2 is looked at. Only a route whose command there ranks no later than MoveForward
        // goes on to the checks.
        if (player.MoveRouteOverridden && player.MoveRoute is { MoveCommands: { Length: > 0 } commands }
            && commands[Math.Min(player.MoveRouteIndex, commands.Length - 1)].MoveRouteCommand <= MoveRouteCommand.MoveForward)
        {
            CheckTouchEvent();
            CheckCollisionEvent();
        }
    }

    internal bool TouchesSomethingOnArrival()
    {
        if (_previousTouch == Here || player.GameMap.Interpreter.IsRunning || player.IsMoving || player.IsJumping || player.AnimationActive || player.IsFlying)
            return false;
        // Noted before the checks and whatever they find, so that an empty tile isn't searched
        // again. Going from (3, 4) to (3, 5) leaves both remembered, the older one in
        // _touchBefore.
        Touch();
        return CheckTouchEvent() || CheckCollisionEvent();
    }

    /// <summary>From now on nothing here happens by itself, until she comes anew.</summary>
    internal void Touch() => (_touchBefore, _previousTouch) = (_previousTouch, Here);

    internal void CheckActionEvent()
    {
        // Her own tile comes first. If that sets the interpreter running, the check in front of
        // her does nothing.
        CheckEventTriggersOnCurrentTile(Trigger.ActionButton);
        CheckEventTriggerThere();
    }

    private static bool StandsOn(GameEvent ev, int x, int y) => ev.Active && ev.X == x && ev.Y == y;

    private static void Begin(GameEvent ev, Trigger trigger)
    {
        if (ev.List.Count > 0)
            ev.StartTalkToHero();
        ev.Start(trigger);
    }

    private bool CheckTouchEvent() => !player.MoveRouteOverridden && CheckEventTriggersOnCurrentTile(Trigger.PlayerTouch);

    private bool CheckCollisionEvent() => CheckEventTriggersOnCurrentTile(Trigger.EventTouch);

    private bool CheckEventTriggersOnCurrentTile(Trigger trigger)
    {
        if (!CanTriggerEvents)
            return false;
        foreach (var ev in player.GameMap.Events)
        {
            if (!StandsOn(ev, player.X, player.Y) || ev.EventLayer == EventLayer.SameAsCharacters || !ev.CanBeTriggeredBy(trigger))
                continue;
            ev.Start(trigger);
            // Starting an event need not take effect; only one that is really starting ends the
            // search, otherwise the next on this tile gets its turn.
            if (ev.Starting)
                return true;
        }
        return false;
    }

    private void CheckEventTriggerThere()
    {
        if (!CanTriggerEvents || player.GameMap.Interpreter.IsRunning)
            return;
        // A diagonal look has no tile in front: the step is 0, 0, and her own tile is searched for
        // events on the characters' layer.
        var (dx, dy) = player.Direction.IsDiagonal() ? default : player.Direction.Step();
        foreach (var ev in player.GameMap.Events)
            if (StandsOn(ev, player.X + dx, player.Y + dy) && ev.EventLayer == EventLayer.SameAsCharacters)
                foreach (var trigger in TRIGGERS_IN_FRONT)
                    if (ev.CanBeTriggeredBy(trigger))
                        Begin(ev, trigger);
    }
}
