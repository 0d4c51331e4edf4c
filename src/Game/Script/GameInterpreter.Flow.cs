/*
 * Moves _index about in a flat list of commands, in which only IndentLevel tells what belongs to
 * which branch or loop. Jumps land on the marker line itself, which does nothing when it runs or
 * is passed. A script that calls another builds a child interpreter one level deeper and keeps it
 * in _child. Waiting is done with counters and flags, or with a false answer that brings the
 * command back.
 */
namespace Quillmere;

/// <summary>Branches, loops, scripts that call scripts, and waiting.</summary>
public sealed partial class GameInterpreter
{
    // Scripts that call themselves would never come back.
    private const int DEEPEST_CALL = 50;

    // In tenths of a second. Whoever asks for more has mistaken a number.
    private const int LONGEST_WAIT = 6000;

    private enum Callee { CommonEvent = 0, Event = 1, EventInVariables = 2 }

    /// <param name="tenths">Of a second.</param>
    internal static int Duration(int tenths) =>
        tenths is >= 0 and <= LONGEST_WAIT ? tenths : throw new ScriptException($"nothing takes {tenths} tenths of a second");

    /// <param name="duration">In tenths of a second. None at all still takes one update.</param>
    internal void SetupWait(int duration) => _waitCount = Duration(duration) == 0 ? 1 : duration * UPDATES_PER_TENTH;

    internal void WaitForPan(bool wait) => _waitingForPan = wait;

    private void CommandConditionalBranch(EventCommand command)
    {
        // When the condition holds, nothing moves and the script runs into the lines below.
        // Otherwise it goes on behind ElseBranch or EndBranch, whichever comes first on this
        // level.
        if (!ScriptConditions.Holds(this, command))
            SkipTo(command.IndentLevel, EventCode.ElseBranch, EventCode.EndBranch);
    }

    private void CommandJumpToLabel(EventCommand command)
    {
        // Searches the whole list from the top and on all levels, so a label may stand before or
        // after the jump. The first of two equal labels wins, and without a match the script goes
        // on below the jump.
        for (int i = 0; i < _list.Count; i++)
            if (_list[i].CommandCode == (int)EventCode.Label && _list[i][0] == command[0])
            {
                _index = i;
                return;
            }
    }

    // A break may stand in a branch of the loop's body: the loop ends on some lower level.
    private void CommandBreakLoop(EventCommand command)
    {
        // A break on level 3 passes over each EndLoop on level 3 or deeper, which closes a loop
        // beside or inside its own place, and stops at the first one on level 2 or lower. If there
        // is none, _index ends at the count, and with it the script.
        do
            _index++;
        while (_index < _list.Count && (_list[_index].CommandCode != (int)EventCode.EndLoop || _list[_index].IndentLevel >= command.IndentLevel));
    }

    private void CommandEndLoop(EventCommand command)
    {
        // Going upwards, the first Loop on this level is the one that belongs here, since inner
        // loops stand deeper. A line on a lower level lies outside the block and ends the search.
        for (int i = _index - 1; i >= 0 && _list[i].IndentLevel >= command.IndentLevel; i--)
            if (_list[i].IndentLevel == command.IndentLevel && _list[i].CommandCode == (int)EventCode.Loop)
            {
                _index = i;
                return;
            }
        throw new ScriptException("the loop has no beginning");
    }

    /// <summary>Goes on at the next line with one of these codes on this level.</summary>
    private void SkipTo(int indent, EventCode code, EventCode orCode)
    {
        // The search begins with the current line, so whoever wants the next match must step on
        // first, as ContinuationChoices does. A lower level means that the block is over.
        for (int i = _index; i < _list.Count && _list[i].IndentLevel >= indent; i++)
        {
            var found = (EventCode)_list[i].CommandCode;
            if (_list[i].IndentLevel != indent || (found != code && found != orCode))
                continue;
            _index = i;
            return;
        }
        throw new ScriptException($"{orCode} is missing");
    }

    private bool CommandShowAnimation(EventCommand command)
    {
        var map = GameMap.Instance!;
        // The command comes back each update while the animation plays, and the flag keeps it from
        // starting another. An unknown animation throws before the flag is set.
        if (!_waitingForAnimationToComplete)
        {
            if (Database.Animations.Find(command[0]) == null)
                throw new ScriptException($"there is no animation {command[0]}");
            _waitingForAnimationToComplete = command[2] > 0;
            map.ShowAnimation(command[0], command[1] == CharacterEventIds.ThisEvent ? _eventId : command[1], screenScope: command[3] > 0);
        }
        // This can only lower the flag. If command[2] was 0 it was never raised, and the script
        // goes on at once.
        _waitingForAnimationToComplete &= map.IsBattleAnimationWaiting();
        return !_waitingForAnimationToComplete;
    }

    private bool CommandComment(EventCommand command)
    {
        var sender = _eventId > 0 && GameScene.CurrentSceneType == GameSceneType.World ? GameMap.Instance!.GetEvent(_eventId) : null;
        return _customCommandProcessor.ProcessCommand(sender, _eventId, command.CommandText);
    }

    private bool CommandEraseEvent()
    {
        if (_eventId == 0)
            return true;
        (GameEventRunning ?? GameMap.Instance!.GetEvent(_eventId))?.SetActive(false);
        // The main interpreter runs on after the event is gone. Any other stops for this update,
        // and must step on by hand, because a false answer would run the erasing again.
        if (IsMainInterpreter)
            return true;
        _index++;
        return false;
    }

    // The script goes on when the other one has ended.
    private void CommandCallEvent(EventCommand command)
    {
        // Each child is one deeper than its caller: a script at depth 50 can still run, but its
        // own call fails.
        if (_depth >= DEEPEST_CALL)
            throw new ScriptException("scripts call each other without end");
        var child = new GameInterpreter(Screen, _depth + 1, IsMainInterpreter);
        switch ((Callee)command[0])
        {
            case Callee.CommonEvent:
                child.Setup(GameMap.Instance!.CommonEvents.Find(ev => ev.Id == command[1]) ?? throw new ScriptException($"there is no common event {command[1]}"), _eventId);
                break;
            case Callee.Event:
                child.SetupPage(GetCharacter(command[1]) as GameEvent, command[2]);
                break;
            case Callee.EventInVariables:
                child.SetupPage(GetCharacter(MainData.GetVariable(command[1])) as GameEvent, MainData.GetVariable(command[2]));
                break;
            default:
                throw new ScriptException($"there is no way {command[0]} to call a script");
        }
        // Reached only when the child is ready; a failed lookup throws earlier and leaves _child
        // alone. The flag is lowered so that an order to drop an earlier child doesn't hit this
        // one.
        _clearChild = false;
        _child = child;
    }

    /// <param name="page">From 1, whether it is in force or not.</param>
    private void SetupPage(GameEvent? ev, int page)
    {
        // Scripts count pages from 1 and GetPage from 0. A missing event ends in the same
        // complaint as a missing page.
        _page = ev?.GetPage(page - 1) ?? throw new ScriptException($"there is no such event with a page {page}");
        Setup(_page.EventCommands, ev.Id, GameMap.Instance!.MapId, startedByDecisionKey: false);
    }
}
