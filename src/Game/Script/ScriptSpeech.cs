/*
 * Puts a script's lines and questions into GameMessage and later leads the script into the branch
 * that fits the answer. Show commands return false while the window isn't free, and have to be run
 * again. Speak claims the window for this script and remembers the line. SetupChoices remembers
 * the level of the answers, which makes HasAsked true until ContinuationChoices has read
 * GameMessage.SelectedChoiceIndex and moved lines.Index.
 */
namespace Quillmere;

/// <summary>Scripts speak and ask.</summary>
internal sealed class ScriptSpeech(GameInterpreter script, ScriptLines lines)
{
    private bool _hasSpoken;
    private int _messageIndex;

    // The level on which the answers to the open question stand.
    private int? _answersIndent;

    internal bool HasAsked => _answersIndent != null;

    /// <summary>
    /// The main script goes on once its message is acknowledged. Another script waits only if it
    /// has spoken itself, and then until the window is gone from the screen too.
    /// </summary>
    internal bool MustWait => script.IsMainInterpreter ? GameMessage.MessagePending : _hasSpoken && (GameMessage.Visible || GameMessage.MessagePending);

    /// <summary>A loaded game says again what was still to be read or answered.</summary>
    internal int LineToSave => HasAsked || (GameMessage.MessagePending && GameMessage.Caller == script) ? _messageIndex : lines.Index;

    // Scripts beside the game wait until the window is free.
    private bool MaySpeak => !GameMessage.MessagePending && (script.IsMainInterpreter || !GameMessage.Visible);

    internal static void CommandMessageOptions(GameInterpreter script, EventCommand command)
    {
        GameMessage.Transparent = command[0] != 0;
        // A position out of range is moved to the nearest one: 7 becomes Bottom.
        GameMessage.WindowPosition = (ChatWindowPosition)Math.Clamp(command[1], (int)ChatWindowPosition.Top, (int)ChatWindowPosition.Bottom);
        GameMessage.PreventWindowFromObscuringPlayer = command[2] != 0;
        GameMessage.AllowOtherEventsToMove = command[3] != 0;
    }

    internal void Clear()
    {
        _hasSpoken = false;
        _answersIndent = null;
    }

    internal bool CommandShowText(EventCommand command)
    {
        if (!MaySpeak)
            return false;
        // This must come before the index moves over the following lines, so that a saved game
        // begins again with the first of them.
        Speak(lines.Index);
        GameMessage.TextLines.Add(command.CommandText);
        while (lines.NextIs(EventCode.ShowMessage_2))
            GameMessage.TextLines.Add(lines[++lines.Index].CommandText);
        // A question joins the text only if both fit together. Two lines and two choices do; three
        // lines and two choices make 5, so the question is left for CommandShowChoices.
        if (lines.NextIs(EventCode.ShowChoices) && GetChoices(lines.Index + 1) is { Count: > 0 } choices
            && GameMessage.TextLines.Count + choices.Count <= GameMessage.MOST_CHOICES)
        {
            // SetupChoices reads the current line, which has to be the question by then.
            lines.Index++;
            SetupChoices(choices);
        }
        return true;
    }

    internal bool CommandShowChoices(EventCommand command)
    {
        if (!MaySpeak)
            return false;
        var choices = GetChoices(lines.Index);
        if (choices.Count == 0)
            throw new ScriptException("there is nothing to choose from");
        SetupChoices(choices);
        Speak(lines.Index);
        return true;
    }

    internal bool CommandChangeFaceGraphic(EventCommand command)
    {
        // The face is shared, so a message of another event that is still open must not get this
        // one.
        if (GameMessage.MessagePending && GameMessage.EventId != script.EventId)
            return false;
        GameMessage.FaceName = command.CommandText;
        GameMessage.FaceIndex = command[0];
        GameMessage.FaceRightAligned = command[1] != 0;
        GameMessage.FaceFlipped = command[2] != 0;
        return true;
    }

    /// <summary>Leads into what follows from the answer. An answer without a case of its own leads into the next one.</summary>
    internal void ContinuationChoices()
    {
        // Call this only while HasAsked is true; without an open question there is no level to
        // read.
        int indent = _answersIndent!.Value;
        _answersIndent = null;
        while (true)
        {
            lines.SkipTo(indent, EventCode.ShowChoiceOption, EventCode.ShowChoiceEnd);
            var found = lines.Current;
            if (found.CommandCode == (int)EventCode.ShowChoiceEnd)
                return;
            // Steps into the case. If it is the wrong one, the next search would otherwise find
            // the same line again.
            lines.Index++;
            // With cases 0, 1 and 3, the answer 2 passes 0 and 1 and goes into 3. If no case is
            // high enough, the search stops at the end of the choices.
            if (found[0] >= GameMessage.SelectedChoiceIndex)
                return;
        }
    }

    private void Speak(int line)
    {
        _messageIndex = line;
        _hasSpoken = true;
        GameMessage.Caller = script;
        GameMessage.EventId = script.EventId;
        GameMessage.MessagePending = true;
        // It is no longer just a door: half a scene would be saved as if there had been none.
        script.Transfer.ForgetAutosave();
    }

    private List<string> GetChoices(int question)
    {
        List<string> choices = [];
        for (int i = question + 1; i < lines.Count; i++)
        {
            // The first line after the question sets the level. Questions inside a branch stand
            // deeper and don't mix their choices into this one.
            if (lines[i].IndentLevel != lines[question + 1].IndentLevel)
                continue;
            if (lines[i].CommandCode == (int)EventCode.ShowChoiceEnd)
                break;
            if (lines[i].CommandCode == (int)EventCode.ShowChoiceOption)
                choices.Add(lines[i].CommandText);
        }
        // What Cancel leads to has no text.
        if (choices is [_, .., ""])
            choices.RemoveAt(choices.Count - 1);
        return choices;
    }

    private void SetupChoices(List<string> choices)
    {
        // The script counts the answer for Cancel from 1: 2 becomes answer 1, the second choice,
        // and 0 becomes -1, which refuses Cancel.
        GameMessage.AddChoices(choices, lines.Current[0] - 1);
        _answersIndent = lines[lines.Index + 1].IndentLevel;
    }
}
