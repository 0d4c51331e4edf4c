namespace Quillmere;

/// <summary>A script in the middle of its run. Scripts called by scripts give one of these each.</summary>
public sealed class RunningEventSaveData
{
    public EventCommand[] Commands = [];
    public int CurrentCommandIndex;
    public int EventId;
    public bool TriggeredByActionKey;
}

public sealed class CommonEventSaveData
{
    public int Id;
    public RunningEventSaveData[] RunningEvents = [];
}
