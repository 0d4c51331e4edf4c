namespace Quillmere;

/// <summary>One line of a script.</summary>
public sealed class EventCommand
{
    public int CommandCode;
    public int IndentLevel;
    public int[] CommandParameters = [];
    public string CommandText = "";
    public string SpeakerName = "";
    public string ChatText = "";

    /// <summary>The parameter at this place, from 0.</summary>
    public int this[int place] => place < CommandParameters.Length
        ? CommandParameters[place]
        : throw new ScriptException($"it has {CommandParameters.Length} parameters and needs {place + 1}");
}
