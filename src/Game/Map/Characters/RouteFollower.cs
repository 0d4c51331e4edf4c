/*
 * Runs the commands of a move route on one figure, spread over as many updates as they need.
 * Override installs a script's route; Update then picks that route or the figure's own, lets
 * FollowRoute carry out commands from the stored index, and stores the index it returns. The
 * figure itself holds the route, the index and the pauses, and only the time spent stuck is kept
 * here. A script's route that has run out is cancelled once the figure stands still, which hands
 * it back to its own movement.
 */
namespace Quillmere;

/// <summary>Leads someone along a route, a script's or its own, command by command.</summary>
internal sealed class RouteFollower(GameCharacter who)
{
    private const float LONGEST_WAIT_FOR_A_WAY = 1;
    private const int LOWEST_OPACITY = 40, OPACITY_STEP = 30;

    /// <summary>
    /// Grows only while a script's route is blocked, and falls back to 0 as soon as a command
    /// succeeds or the figure has been allowed to go through things.
    /// </summary>
    private float _moveRouteStuckTime;

    internal bool HasWaitedLongEnough => _moveRouteStuckTime >= LONGEST_WAIT_FOR_A_WAY;

    internal void Override(MoveRoute moveRoute, int moveFrequency)
    {
        // Done before the test for an empty route, which returns early and must leave no pending
        // entry behind.
        who.GameMap.RemovePendingMove(who);
        if (moveRoute.MoveCommands.Length == 0)
        {
            who.CancelMoveRoute();
            return;
        }
        who.GameMap.AddPendingMove(who);
        // Must come before MoveFrequency is changed below: CancelMoveRoute goes back to the value
        // kept here.
        who.DefaultMoveRouteMoveFrequency = who.MoveFrequency;
        who.MoveRoute = moveRoute;
        who.MoveRouteIndex = 0;
        who.MoveRouteOverridden = true;
        who.MoveRouteRepeated = false;
        who.MoveFrequency = moveFrequency;
        who.WaitCount = 0;
        who.MaxStopCount = 0;
        who.LastMoveFailed = false;
    }

    /// <summary>Carries out commands until one takes time or is held up.</summary>
    internal void Update()
    {
        // Read once, because CancelMoveRoute clears the flag below and the index must still go to
        // the route it came from.
        bool forced = who.MoveRouteOverridden;
        if ((forced ? who.MoveRoute : who.DefaultMoveRoute) is not { } route)
            return;
        int index = FollowRoute(route, forced, forced ? who.MoveRouteIndex : who.DefaultMoveRouteIndex);
        // An index past the end isn't enough, since the last command may still be under way: if it
        // is a step, IsMoving holds the route open until the figure arrives.
        if (forced && index >= route.MoveCommands.Length && who.IsStopping && who.WaitCount == 0)
        {
            who.CancelMoveRoute();
            who.GameMap.RemovePendingMove(who);
            who.StopCount = 0;
        }
        if (forced)
            who.MoveRouteIndex = index;
        else
            who.DefaultMoveRouteIndex = index;
    }

    /// <summary>
    /// Returns the index of the command to go on with. A blocked command keeps its index and is
    /// tried again on a later update.
    /// </summary>
    private int FollowRoute(MoveRoute route, bool forced, int index)
    {
        var commands = route.MoveCommands;
        // A scene must not stand still for good because someone is in the way.
        var option = route.IsSkippable ? MoveOption.IgnoreIfCantMove : forced && HasWaitedLongEnough ? MoveOption.ThroughIfCantMove : MoveOption.Normal;
        int start = index;
        bool wrapped = false;
        // Commands such as a switch don't touch MoveFailed, so an old failure would make them look
        // blocked.
        if (who.IsStopping)
            who.MoveFailed = false;
        // Instant commands follow each other within one update; a step, a wait or the pause after
        // a turn ends the loop. A repeating route gets one round at most, or one of instant
        // commands alone would never end: with three of them and a start at 1, it runs 1, 2, 0 and
        // stops.
        while (who.IsStopping && who.WaitCount == 0 && who.StopCount >= who.MaxStopCount && !(wrapped && index == start))
        {
            if (index >= commands.Length)
            {
                // The test for length keeps an empty repeating route from reading a command that
                // isn't there.
                if (!route.Repeat || commands.Length == 0)
                    break;
                index = 0;
                who.MoveRouteRepeated = wrapped = true;
                // The loop's own test would come too late here: command 0 would run a second time
                // before it.
                if (start == 0)
                    break;
            }
            CarryOut(route, ref index, option);
            who.LastMoveFailed = who.MoveFailed;
            // Who can't even go through things stands at the edge of the map, and there the step is left out.
            if (!who.MoveFailed || option == MoveOption.ThroughIfCantMove)
                _moveRouteStuckTime = 0;
            else if (route.IsSkippable)
                who.LastMoveFailed = false;
            else
            {
                // A figure on its own route gathers no time, so it waits for a free way without
                // limit.
                if (forced)
                    _moveRouteStuckTime += GameTime.DeltaTime;
                break;
            }
            index++;
        }
        return index;
    }

    /// <summary>
    /// Only a jump may move the index itself. A command that matches no case does nothing and
    /// counts as done.
    /// </summary>
    private void CarryOut(MoveRoute route, ref int index, MoveOption option)
    {
        var command = route.MoveCommands[index];
        switch (command.MoveRouteCommand)
        {
            // These ranges rest on the order of the enum's values: one inserted between the ends
            // would be treated as a step or a turn.
            case >= MoveRouteCommand.MoveUp and <= MoveRouteCommand.MoveForward:
                who.Step(command.MoveRouteCommand, option);
                break;
            case >= MoveRouteCommand.TurnUp and <= MoveRouteCommand.TurnAwayFromPlayer:
                who.Turn(command.MoveRouteCommand);
                break;
            case MoveRouteCommand.Wait: who.Wait(); break;
            case MoveRouteCommand.Jump: who.Jump.BeginJump(route, ref index); break;
            case MoveRouteCommand.Land: who.Jump.EndJump(); break;
            case MoveRouteCommand.DirectionFixOn: who.DirectionFix = true; break;
            case MoveRouteCommand.DirectionFixOff: who.DirectionFix = false; break;
            case MoveRouteCommand.IncreaseSpeed: who.MoveSpeed = Math.Min(who.MoveSpeed + 1, GameCharacter.FASTEST); break;
            case MoveRouteCommand.DecreaseSpeed: who.MoveSpeed = Math.Max(who.MoveSpeed - 1, 1); break;
            case MoveRouteCommand.IncreaseFrequency: who.MoveFrequency = Math.Min(who.MoveFrequency + 1, GameCharacter.MOST_FREQUENT); break;
            case MoveRouteCommand.DecreaseFrequency: who.MoveFrequency = Math.Max(who.MoveFrequency - 1, 1); break;
            case MoveRouteCommand.SwitchOn: SetSwitch(command.AdditionalParameter1, true); break;
            case MoveRouteCommand.SwitchOff: SetSwitch(command.AdditionalParameter1, false); break;
            // Frame 1 is the standing one. SetGraphic also clears TileId and, without a direction,
            // leaves the facing alone.
            case MoveRouteCommand.ChangeGraphic: who.SetGraphic(command.Parameters, command.AdditionalParameter1, pattern: 1); break;
            case MoveRouteCommand.PlaySoundEffect: PlaySound(command); break;
            case MoveRouteCommand.ThroughOn: who.Through = true; break;
            case MoveRouteCommand.ThroughOff: who.Through = false; break;
            case MoveRouteCommand.AnimationOff: who.WalkAnimation = false; break;
            case MoveRouteCommand.AnimationOn: who.WalkAnimation = true; break;
            // Fading stops at 40, so the figure never vanishes this way: 75 becomes 45, then 40.
            case MoveRouteCommand.DecreaseOpacity: who.Opacity = Math.Max(LOWEST_OPACITY, who.Opacity - OPACITY_STEP); break;
            case MoveRouteCommand.IncreaseOpacity: who.Opacity = Math.Min(255, who.Opacity + OPACITY_STEP); break;
        }
    }

    private void SetSwitch(int id, bool value)
    {
        MainData.SetSwitch(id, value);
        // Comes after the switch is set, so that the triggers are checked against the new value.
        who.GameMap.RecheckTriggers();
    }

    private static void PlaySound(MoveCommand command)
    {
        if (command.Parameters != Music.OFF)
            AudioInterface.PlaySound(command.Parameters, command.AdditionalParameter1, command.AdditionalParameter2, command.AdditionalParameter3);
    }
}
