namespace Quillmere;

/// <summary>A save carries the scene that was under way, line by line as it was written then.</summary>
internal static class SavedScene
{
    // Before every boss this one saves, and asks whoever comes back whether she is ready or would rather leave.
    private const int BEFORE_A_BOSS = 1470, COMES_BACK_SWITCH = 31;
    private const string AUTOSAVE = "/autosave", FIGHT = "/battle ";

    /// <summary>
    /// If it is still written as it was up to that line, the rest is taken from the game, and so are the scripts that it had called. One
    /// that was rewritten before that line goes on as it was, unless it waits for a boss: then it goes on there, as it is written today.
    /// </summary>
    internal static RunningEventSaveData[] AsWrittenToday(RunningEventSaveData[] scripts, Event[] events, List<GameCommonEvent> commonEvents)
    {
        int caller = scripts is [var first, ..] ? first.EventId : 0;
        EventCommand[][] today = [.. events.Where(ev => ev.Id == caller).SelectMany(static ev => ev.EventPages).Select(static page => page.EventCommands)];
        foreach (var script in scripts)
        {
            int done = script.CurrentCommandIndex;
            string before = Json.WriteShort(script.Commands[..done]);
            if (today.Where(lines => lines.Length >= done && Json.WriteShort(lines[..done]) == before).ToArray() is not [var same])
                return AtItsBoss(scripts, events) ?? scripts;
            script.Commands = same;
            today = done == 0 ? [] : same[done - 1] switch
            {
                { CommandCode: (int)EventCode.CallEvent, CommandParameters: [0, var id, ..] } => [.. commonEvents.Where(ev => ev.Id == id).Select(static ev => ev.List)],
                var call => PageCalledBy(call, events) is { } page ? [page] : [],
            };
        }
        return scripts;
    }

    /// <summary>Also by way of another event's page.</summary>
    internal static bool LeadsToABoss(IEnumerable<EventCommand> lines, Event[] events) =>
        lines.Any(line => IsBeforeABoss(line) || PageCalledBy(line, events)?.Any(IsBeforeABoss) == true);

    private static EventCommand[]? PageCalledBy(EventCommand line, Event[] events) =>
        line is { CommandCode: (int)EventCode.CallEvent, CommandParameters: [1, var id, var page, ..] }
            ? Array.Find(events, ev => ev.Id == id)?.EventPages.ElementAtOrDefault(page - 1)?.EventCommands
            : null;

    private static bool IsBeforeABoss(EventCommand line) => line is { CommandCode: (int)EventCode.CallEvent, CommandParameters: [0, BEFORE_A_BOSS, ..] };

    private static RunningEventSaveData[]? AtItsBoss(RunningEventSaveData[] scripts, Event[] events)
    {
        bool waits = scripts[^1] is var last && last.Commands.ElementAtOrDefault(last.CurrentCommandIndex)?.CommandText == AUTOSAVE
            || Array.Exists(scripts, static script => script.CurrentCommandIndex > 0 && IsBeforeABoss(script.Commands[script.CurrentCommandIndex - 1]));
        if (!waits)
            return null;
        string? boss = FirstFightIn(scripts.Reverse().SelectMany(static script => script.Commands.Skip(script.CurrentCommandIndex)));
        // Of several who lead the same fight, the one who had begun it.
        foreach (var ev in events.OrderByDescending(ev => ev.Id == scripts[0].EventId))
            foreach (var page in ev.EventPages)
                if (Array.FindIndex(page.EventCommands, IsBeforeABoss) is >= 0 and var line && FirstFightIn(page.EventCommands.Skip(line)) == boss)
                {
                    MainData.SetSwitch(COMES_BACK_SWITCH, true);
                    return [new() { Commands = page.EventCommands, CurrentCommandIndex = line, EventId = ev.Id, TriggeredByActionKey = scripts[0].TriggeredByActionKey }];
                }
        return null;
    }

    /// <returns>The number of the troop; none when somebody else begins the fight.</returns>
    private static string? FirstFightIn(IEnumerable<EventCommand> lines) =>
        lines.FirstOrDefault(static line => line.CommandText.StartsWith(FIGHT, StringComparison.Ordinal))?.CommandText.Split(' ')[1];
}
