namespace Quillmere;

/// <summary>The commands of a running script and the place in them: where branches, loops and labels lead.</summary>
internal sealed class ScriptLines
{
    private readonly List<EventCommand> _list = [];

    /// <summary>The command whose turn it is.</summary>
    internal int Index { get; set; }

    internal int Count => _list.Count;

    internal bool IsAtEnd => Index >= Count;

    internal EventCommand Current => _list[Index];

    internal EventCommand this[int line] => _list[line];

    internal void Load(IEnumerable<EventCommand> commands, int index = 0)
    {
        _list.Clear();
        _list.AddRange(commands);
        Index = index;
    }

    internal void Clear() => _list.Clear();

    internal EventCommand[] ToArray() => [.. _list];

    internal void CommandEndEventProcessing() => Index = Count;

    internal bool NextIs(EventCode code) => Index + 1 < Count && _list[Index + 1].CommandCode == (int)code;

    internal void CommandJumpToLabel(EventCommand command)
    {
        for (int i = 0; i < Count; i++)
            if (_list[i].CommandCode == (int)EventCode.Label && _list[i][0] == command[0])
            {
                Index = i;
                return;
            }
    }

    // A break may stand in a branch of the loop's body: the loop ends on some lower level.
    internal void CommandBreakLoop(EventCommand command)
    {
        do
            Index++;
        while (Index < Count && (_list[Index].CommandCode != (int)EventCode.EndLoop || _list[Index].IndentLevel >= command.IndentLevel));
    }

    internal void CommandEndLoop(EventCommand command)
    {
        for (int i = Index - 1; i >= 0 && _list[i].IndentLevel >= command.IndentLevel; i--)
            if (_list[i].IndentLevel == command.IndentLevel && _list[i].CommandCode == (int)EventCode.Loop)
            {
                Index = i;
                return;
            }
        throw new ScriptException("the loop has no beginning");
    }

    /// <summary>Goes on at the next line with one of these codes on this level.</summary>
    internal void SkipTo(int indent, EventCode code, EventCode orCode)
    {
        for (int i = Index; i < Count && _list[i].IndentLevel >= indent; i++)
        {
            var found = (EventCode)_list[i].CommandCode;
            if (_list[i].IndentLevel != indent || (found != code && found != orCode))
                continue;
            Index = i;
            return;
        }
        throw new ScriptException($"{orCode} is missing");
    }
}
