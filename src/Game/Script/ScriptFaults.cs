namespace Quillmere;

/// <summary>Tells engineers and designers what is wrong with a script or a text. Each place is named once, for scripts may run for ever.</summary>
internal static class ScriptFaults
{
    private static readonly HashSet<string> _reported = [];

    internal static void Report(string place, string problem, Logging.MessageType type = Logging.MessageType.Warning)
    {
        if (_reported.Add(place))
            Logging.Log(type, $"{place}: {problem}");
    }

    internal static void StartOver() => _reported.Clear();
}
