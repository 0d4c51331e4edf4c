namespace Quillmere;

public sealed partial class GameInterpreter
{
    private delegate bool Command(GameInterpreter script, EventCommand command);

    // Codes that are missing here do nothing: they only mark a place in the script.
    private static readonly Dictionary<EventCode, Command> COMMANDS = new()
    {
        [EventCode.Wait] = static (script, command) => script.CommandWait(command),

        // A branch has run to its end: past the others.
        [EventCode.ElseBranch] = static (script, _) => script.SkipTo(EventCode.EndBranch),
        [EventCode.ShowChoiceOption] = static (script, _) => script.SkipTo(EventCode.ShowChoiceEnd),
        [EventCode.VictoryHandler] = static (script, _) => script.SkipTo(EventCode.EndBattle),
        [EventCode.EscapeHandler] = static (script, _) => script.SkipTo(EventCode.EndBattle),
        [EventCode.DefeatHandler] = static (script, _) => script.SkipTo(EventCode.EndBattle),
        [EventCode.Transaction] = static (script, _) => script.SkipTo(EventCode.EndShop),
        [EventCode.NoTransaction] = static (script, _) => script.SkipTo(EventCode.EndShop),
        [EventCode.Stay] = static (script, _) => script.SkipTo(EventCode.EndInn),
        [EventCode.NoStay] = static (script, _) => script.SkipTo(EventCode.EndInn),
    };

    private static readonly HashSet<string> _reported = [];

    internal static void StartOver() => _reported.Clear();

    /// <returns>False when the command wants to run again in the next update.</returns>
    private bool ExecuteCommand()
    {
        if (_index >= _list.Count)
        {
            CommandEnd();
            return true;
        }
        var command = _list[_index];
        if (!COMMANDS.TryGetValue((EventCode)command.CommandCode, out var run))
            return true;
        try
        {
            return run(this, command);
        }
        catch (Exception problem) when (problem is IndexOutOfRangeException or ArgumentException or FormatException or InvalidOperationException
            or NullReferenceException or OverflowException or KeyNotFoundException or InvalidDataException)
        {
            // One bad line must not hold the whole game.
            Report(command, problem.Message);
            return true;
        }
    }

    private bool CommandWait(EventCommand command)
    {
        SetupWait(command.CommandParameters[0]);
        return true;
    }

    /// <summary>Names a faulty line of a script, once.</summary>
    private void Report(EventCommand command, string problem)
    {
        string line = $"Map {_currentMapId}, event {_eventId}, line {_index + 1} ({(EventCode)command.CommandCode}): {problem}";
        if (_reported.Add(line))
            Logging.LogWarning(line);
    }

    /// <summary>Goes on at the next line with this code on the same level. A script that lacks it is told of and goes on here.</summary>
    private bool SkipTo(EventCode code)
    {
        if (!TrySkipTo(code, code, _list[_index].IndentLevel, _list[_index].IndentLevel, otherwiseEnd: false))
            Report(_list[_index], $"{code} is missing.");
        return true;
    }

    /// <returns>False when a line of a lower level comes first.</returns>
    private bool TrySkipTo(EventCode code, EventCode orCode, int minIndent, int maxIndent, bool otherwiseEnd)
    {
        for (int i = _index; i < _list.Count; i++)
        {
            var command = _list[i];
            if (command.IndentLevel < minIndent)
                return false;
            if (command.IndentLevel > maxIndent || ((EventCode)command.CommandCode != code && (EventCode)command.CommandCode != orCode))
                continue;
            _index = i;
            return true;
        }
        if (otherwiseEnd)
            _index = _list.Count;
        return true;
    }
}
