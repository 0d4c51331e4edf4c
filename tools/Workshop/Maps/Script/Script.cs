namespace Quillmere.Workshop.Maps;

/// <summary>The lines of one script, with branches inside branches.</summary>
internal sealed class Script
{
    private readonly List<EventCommand> _lines = [];
    private int _depth;

    /// <summary>By now a companion may have stepped out.</summary>
    public bool HasCompany { get; set; }

    /// <summary>Companions speak from where they are.</summary>
    public bool IsOffstage { get; set; }

    public EventCommand[] Lines => [.. _lines];

    public bool Speaks => _lines.Exists(line => line.CommandCode == (int)EventCode.ShowText);

    public void Add(EventCode code, string text, params int[] parameters) =>
        _lines.Add(new() { CommandCode = (int)code, IndentLevel = _depth, CommandParameters = parameters, CommandText = text });

    public void Add(EventCode code, params int[] parameters) => Add(code, "", parameters);

    public void Add(EventCommand line)
    {
        line.IndentLevel = _depth;
        _lines.Add(line);
    }

    /// <summary>What belongs to the line above.</summary>
    public void Inside(Action part)
    {
        _depth++;
        part();
        _depth--;
    }
}
