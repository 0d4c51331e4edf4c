namespace Quillmere;

/// <summary>What a scene may do before the picture comes: whatever is neither heard nor said, and takes no time.</summary>
internal static class StageCommands
{
    private static readonly HashSet<EventCode> COMMANDS =
    [
        EventCode.DisplayTextSettings, EventCode.ControlSwitches, EventCode.ControlVariables,
        EventCode.ConditionalBranch, EventCode.ElseBranch, EventCode.EndBranch, EventCode.EndEventProcessing,
        EventCode.SetEventLocation, EventCode.SwapEventLocation, EventCode.EraseEvent, EventCode.ShowHidePlayer,
    ];

    // The first two only find that the fight or the journey is over, and whoever has climbed down into water swims at once.
    private static readonly HashSet<string> ORDERS = ["/battle", "/teleport", "/checkwaterafterladder"];

    internal static bool Include(EventCommand command) => (EventCode)command.CommandCode switch
    {
        EventCode.TintScreen => command.CommandParameters is [_, _, _, _, 0, ..],
        EventCode.Comment => ORDERS.Contains(command.CommandText.Split(' ')[0]),
        var code => COMMANDS.Contains(code),
    };
}
