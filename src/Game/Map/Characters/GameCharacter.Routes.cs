/*
 * Leads a figure through a list of move commands, either a script's or its own. UpdateMoveRoute
 * picks the route in force and hands it to FollowRoute, which has CarryOut do command after
 * command until a step, a pause or a blocked way stops it, and returns the index to go on from.
 * Each route keeps its own index, so the figure's own goes on where a script broke in.
 * SetMoveRouteOverride and CancelMoveRoute switch between the two and change the frequency with
 * them.
 */
namespace Quillmere;

public abstract partial class GameCharacter
{
    private const float LONGEST_WAIT_FOR_A_WAY = 1;
    private const int LOWEST_OPACITY = 40, OPACITY_STEP = 30;
    /// <summary>
    /// PauseAfter gives no pause from here on. At 1 a figure stands 256 updates after a step and
    /// 128 after a turn, at 7 only 4 and 2.
    /// </summary>
    internal const int MOST_FREQUENT = 8;

    /// <summary>
    /// JUMP_SPEEDS has an entry for each speed from 1 to 6 and is read at MoveSpeed - 1, so a
    /// higher speed needs a longer table.
    /// </summary>
    private const int FASTEST = 6;

    /// <summary>
    /// Grows while a script's route is held up and goes back to 0 as soon as a command succeeds.
    /// From LONGEST_WAIT_FOR_A_WAY on, steps may go through things and a blocked leap is given up.
    /// </summary>
    private float _moveRouteStuckTime;

    /// <summary>What the event's page tells it to do, when its movement is its own.</summary>
    public MoveRoute? DefaultMoveRoute { get; set; }

    public int DefaultMoveRouteIndex { get; set; }

    /// <summary>The frequency to go back to after a script's route. -1: none is known yet.</summary>
    public int DefaultMoveRouteMoveFrequency { get; set; } = -1;

    /// <summary>What a script has told it to do.</summary>
    public MoveRoute? MoveRoute { get; set; }

    public int MoveRouteIndex { get; set; }

    /// <summary>The script's route goes before its own.</summary>
    public bool MoveRouteOverridden { get; set; }

    public bool MoveRouteRepeated { get; set; }

    private bool HasWaitedLongEnough => _moveRouteStuckTime >= LONGEST_WAIT_FOR_A_WAY;

    /// <summary>Sends it on a script's route. One without commands ends the route that it is on.</summary>
    public void SetMoveRouteOverride(MoveRoute moveRoute, int moveFrequency)
    {
        // Done before the check for commands, so that an empty route leaves no pending move
        // behind.
        GameMap.RemovePendingMove(this);
        if (moveRoute.MoveCommands.Length == 0)
        {
            CancelMoveRoute();
            return;
        }
        GameMap.AddPendingMove(this);
        DefaultMoveRouteMoveFrequency = MoveFrequency;
        MoveRoute = moveRoute;
        MoveRouteIndex = 0;
        MoveRouteOverridden = true;
        MoveRouteRepeated = false;
        MoveFrequency = moveFrequency;
        WaitCount = 0;
        // FollowRoute waits until StopCount reaches this, so 0 lets the first command start
        // without the pause left over from the last step.
        MaxStopCount = 0;
        // Otherwise a MoveTowardPlayer in the new route would first push on in the old direction.
        LastMoveFailed = false;
    }

    /// <summary>
    /// MoveRoute and its index stay as they are; the flag alone makes UpdateMoveRoute turn to
    /// DefaultMoveRoute again.
    /// </summary>
    public virtual void CancelMoveRoute()
    {
        MoveRouteOverridden = false;
        MoveFrequency = DefaultMoveRouteMoveFrequency;
    }

    /// <summary>Carries out commands until one takes time or is held up.</summary>
    public void UpdateMoveRoute()
    {
        // Kept in a local because CancelMoveRoute clears the flag below, and the index must still
        // go back to the route it came from.
        bool forced = MoveRouteOverridden;
        if ((forced ? MoveRoute : DefaultMoveRoute) is not { } route)
            return;
        int index = FollowRoute(route, forced, forced ? MoveRouteIndex : DefaultMoveRouteIndex);
        // Running out of commands isn't enough: the last step and any wait must be over before the
        // figure is released.
        if (forced && index >= route.MoveCommands.Length && IsStopping && WaitCount == 0)
        {
            CancelMoveRoute();
            GameMap.RemovePendingMove(this);
            StopCount = 0;
        }
        if (forced)
            MoveRouteIndex = index;
        else
            DefaultMoveRouteIndex = index;
    }

    /// <summary>
    /// Returns the command to take up next: the same one if it was blocked and is to be tried
    /// again, the length or more if the route has run out.
    /// </summary>
    private int FollowRoute(MoveRoute route, bool forced, int index)
    {
        var commands = route.MoveCommands;
        // A scene must not stand still for good because someone is in the way.
        var option = route.IsSkippable ? MoveOption.IgnoreIfCantMove : forced && HasWaitedLongEnough ? MoveOption.ThroughIfCantMove : MoveOption.Normal;
        int start = index;
        bool wrapped = false;
        // Commands such as a switch leave MoveFailed alone, so a block from an earlier update
        // would be taken for theirs.
        if (IsStopping)
            MoveFailed = false;
        // Instant commands follow each other within one update. A repeating route of four, taken
        // up at 2, does 2, 3, 0, 1 and stops on coming back to 2. A turn resets StopCount and so
        // ends the loop too, unless the frequency allows no pause.
        while (IsStopping && WaitCount == 0 && StopCount >= MaxStopCount && !(wrapped && index == start))
        {
            if (index >= commands.Length)
            {
                if (!route.Repeat || commands.Length == 0)
                    break;
                index = 0;
                MoveRouteRepeated = wrapped = true;
                if (start == 0)
                    break;
            }
            CarryOut(route, ref index, option);
            LastMoveFailed = MoveFailed;
            // Who can't even go through things stands at the edge of the map, and there the step is left out.
            if (!MoveFailed || option == MoveOption.ThroughIfCantMove)
                _moveRouteStuckTime = 0;
            else if (route.IsSkippable)
                LastMoveFailed = false;
            else
            {
                // Only a script's route counts the wait; a figure on its own route just tries the
                // same command again.
                if (forced)
                    _moveRouteStuckTime += GameTime.DeltaTime;
                break;
            }
            // After a leap the index stands on its Land, so this goes on behind it.
            index++;
        }
        return index;
    }

    private void CarryOut(MoveRoute route, ref int index, MoveOption option)
    {
        var command = route.MoveCommands[index];
        switch (command.MoveRouteCommand)
        {
            // The ranges here and in BeginJump rest on the numeric order of MoveRouteCommand, so a
            // new command must not be put in between carelessly.
            case >= MoveRouteCommand.MoveUp and <= MoveRouteCommand.MoveForward:
                Step(command.MoveRouteCommand, option);
                break;
            case >= MoveRouteCommand.TurnUp and <= MoveRouteCommand.TurnAwayFromPlayer:
                Turn(command.MoveRouteCommand);
                break;
            case MoveRouteCommand.Wait: Wait(); break;
            case MoveRouteCommand.Jump: BeginJump(route, ref index); break;
            // BeginJump passes over the Land that closes its leap. One that is met here has no
            // leap to end and only frees the direction.
            case MoveRouteCommand.Land: EndJump(); break;
            case MoveRouteCommand.DirectionFixOn: DirectionFix = true; break;
            case MoveRouteCommand.DirectionFixOff: DirectionFix = false; break;
            case MoveRouteCommand.IncreaseSpeed: MoveSpeed = Math.Min(MoveSpeed + 1, FASTEST); break;
            case MoveRouteCommand.DecreaseSpeed: MoveSpeed = Math.Max(MoveSpeed - 1, 1); break;
            case MoveRouteCommand.IncreaseFrequency: MoveFrequency = Math.Min(MoveFrequency + 1, MOST_FREQUENT); break;
            case MoveRouteCommand.DecreaseFrequency: MoveFrequency = Math.Max(MoveFrequency - 1, 1); break;
            case MoveRouteCommand.SwitchOn: SetSwitch(command.AdditionalParameter1, true); break;
            case MoveRouteCommand.SwitchOff: SetSwitch(command.AdditionalParameter1, false); break;
            case MoveRouteCommand.ChangeGraphic: SetGraphic(command.Parameters, command.AdditionalParameter1, pattern: 1); break;
            case MoveRouteCommand.PlaySoundEffect: PlaySound(command); break;
            case MoveRouteCommand.ThroughOn: Through = true; break;
            case MoveRouteCommand.ThroughOff: Through = false; break;
            case MoveRouteCommand.AnimationOff: WalkAnimation = false; break;
            case MoveRouteCommand.AnimationOn: WalkAnimation = true; break;
            // The last step down is shorter: 255 falls by 30 to 45, then to 40 instead of 15.
            case MoveRouteCommand.DecreaseOpacity: Opacity = Math.Max(LOWEST_OPACITY, Opacity - OPACITY_STEP); break;
            case MoveRouteCommand.IncreaseOpacity: Opacity = Math.Min(255, Opacity + OPACITY_STEP); break;
        }
    }

    private void Step(MoveRouteCommand command, MoveOption option)
    {
        switch (command)
        {
            case MoveRouteCommand.MoveAtRandom: MoveRandom(option); break;
            case MoveRouteCommand.MoveTowardPlayer: MoveTowardsPlayer(); break;
            case MoveRouteCommand.MoveAwayFromPlayer: MoveAwayFromPlayer(); break;
            case MoveRouteCommand.MoveForward: MoveForward(option); break;
            // The others are numbered like the directions.
            default: Move((Direction)command, option); break;
        }
    }

    private void Turn(MoveRouteCommand command)
    {
        switch (command)
        {
            case MoveRouteCommand.Turn90DegreesRight: Turn90DegreesRight(); break;
            case MoveRouteCommand.Turn90DegreesLeft: Turn90DegreesLeft(); break;
            case MoveRouteCommand.Turn180Degrees: Turn180Degrees(); break;
            case MoveRouteCommand.Turn90DegreesRandomly: Turn90DegreesLeftOrRight(); break;
            case MoveRouteCommand.TurnAtRandom: FaceRandomDirection(); break;
            case MoveRouteCommand.TurnTowardPlayer: TurnTowardPlayer(); break;
            case MoveRouteCommand.TurnAwayFromPlayer: TurnAwayFromPlayer(); break;
            // Less TurnUp, the command is the direction's number, so these commands must keep the
            // order of the directions.
            default: Turn((Direction)(command - MoveRouteCommand.TurnUp)); break;
        }
    }

    private void SetSwitch(int id, bool value)
    {
        MainData.SetSwitch(id, value);
        GameMap.RecheckTriggers();
    }

    private static void PlaySound(MoveCommand command)
    {
        if (command.Parameters != Music.OFF)
            AudioInterface.PlaySound(command.Parameters, command.AdditionalParameter1, command.AdditionalParameter2, command.AdditionalParameter3);
    }
}
