namespace Quillmere;

/// <summary>A script that belongs to no map: called by others, or started by a switch.</summary>
public sealed class CommonEvent : IRecord
{
    public int Id;
    public Trigger Trigger;
    public string Name = "";
    public bool HasSwitch;
    public int SwitchId = 1;
    public EventCommand[] EventCommands = [];

    int IRecord.Id => Id;
}
