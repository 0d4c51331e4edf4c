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
}
