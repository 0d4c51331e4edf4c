/*
 * Hands what scripts say and ask to the shared GameMessage, and leads them into the lines that
 * belong to the answer. Texts and questions answer false until MaySpeak allows them, and Speak
 * then claims the message for this script. A question also leaves a _continuation, which moves
 * _index to the chosen option once it is called.
 */
namespace Quillmere;

/// <summary>Scripts speak and ask.</summary>
public sealed partial class GameInterpreter
{
    // What was said last is still to be read, or its answer to be acted upon.
    private bool IsWaitingForAnswer => _continuation != null || (GameMessage.MessagePending && GameMessage.Caller == this);

    // Scripts beside the game wait until the window is free.
    private bool MaySpeak => !GameMessage.MessagePending && (IsMainInterpreter || !GameMessage.Visible);

    private static void CommandMessageOptions(GameInterpreter script, EventCommand command)
    {
        GameMessage.Transparent = command[0] != 0;
        // A number out of range becomes the nearest end, so that the window never gets a position
        // that the enum doesn't have.
        GameMessage.WindowPosition = (ChatWindowPosition)Math.Clamp(command[1], (int)ChatWindowPosition.Top, (int)ChatWindowPosition.Bottom);
        GameMessage.PreventWindowFromObscuringPlayer = command[2] != 0;
        GameMessage.AllowOtherEventsToMove = command[3] != 0;
    }

    private bool CommandShowText(EventCommand command)
    {
        if (!MaySpeak)
            return false;
        // Comes before the loop below moves _index, so that _messageIndex keeps the first line of
        // the text and not the last.
        Speak(_index);
        GameMessage.TextLines.Add(command.CommandText);
        while (NextIs(EventCode.ShowMessage_2))
            GameMessage.TextLines.Add(_list[++_index].CommandText);
        // A question right below the text shares its window if both fit: 3 lines and 2 choices
        // need room for 5. Otherwise _index stays before the question, which then comes up as a
        // command of its own.
        if (NextIs(EventCode.ShowChoices) && GetChoices(_index + 1) is { Count: > 0 } choices && GameMessage.TextLines.Count + choices.Count <= GameMessage.MOST_CHOICES)
        {
            _index++;
            SetupChoices(choices);
        }
        return true;
    }

    private bool CommandShowChoices(EventCommand command)
    {
        if (!MaySpeak)
            return false;
        var choices = GetChoices(_index);
        if (choices.Count == 0)
            throw new ScriptException("there is nothing to choose from");
        SetupChoices(choices);
        Speak(_index);
        return true;
    }

    private bool CommandChangeFaceGraphic(EventCommand command)
    {
        // Only the pending message of another event holds this back; the face may change while one
        // of its own event is pending.
        if (GameMessage.MessagePending && GameMessage.EventId != _eventId)
            return false;
        GameMessage.FaceName = command.CommandText;
        GameMessage.FaceIndex = command[0];
        GameMessage.FaceRightAligned = command[1] != 0;
        GameMessage.FaceFlipped = command[2] != 0;
        return true;
    }

    private void Speak(int line)
    {
        _messageIndex = line;
        _waitMessages = true;
        GameMessage.Caller = this;
        GameMessage.EventId = _eventId;
        GameMessage.MessagePending = true;
    }

    private bool NextIs(EventCode code) => _index + 1 < _list.Count && _list[_index + 1].CommandCode == (int)code;

    private List<string> GetChoices(int question)
    {
        List<string> choices = [];
        for (int i = question + 1; i < _list.Count; i++)
        {
            // The line below the question gives the level of its options, so those of a question
            // inside an answer are passed over. If the question is the last line, the loop doesn't
            // run and the list stays empty.
            if (_list[i].IndentLevel != _list[question + 1].IndentLevel)
                continue;
            if (_list[i].CommandCode == (int)EventCode.ShowChoiceEnd)
                break;
            if (_list[i].CommandCode == (int)EventCode.ShowChoiceOption)
                choices.Add(_list[i].CommandText);
        }
        // What Cancel leads to has no text.
        if (choices is [_, .., ""])
            choices.RemoveAt(choices.Count - 1);
        return choices;
    }

    private void SetupChoices(List<string> choices)
    {
        // _index must stand on the question here, since both its own number and the level of the
        // line below are read. The level is kept for the continuation, which runs later.
        GameMessage.AddChoices(choices, _list[_index][0] - 1);
        int indent = _list[_index + 1].IndentLevel;
        _continuation = () => ContinuationChoices(indent);
    }

    /// <summary>Leads into what follows from the answer. An answer without a case of its own leads into the next one.</summary>
    private bool ContinuationChoices(int indent)
    {
        // Cleared before the search, which throws when the closing marker is missing.
        _continuation = null;
        while (true)
        {
            SkipTo(indent, EventCode.ShowChoiceOption, EventCode.ShowChoiceEnd);
            var found = _list[_index];
            if (found.CommandCode == (int)EventCode.ShowChoiceEnd)
                return true;
            _index++;
            // The first option whose number isn't below the answer is taken. With options 0, 1 and
            // 3 and the answer 2, the script passes 0 and 1 and enters the lines of 3. An answer
            // above them all ends at ShowChoiceEnd.
            if (found[0] >= GameMessage.SelectedChoiceIndex)
                return true;
        }
    }
}
