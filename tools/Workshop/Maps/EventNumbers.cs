namespace Quillmere.Workshop.Maps;

/// <summary>
/// A save knows everybody on a map by number, and so do vendors' stock and picked plants. Whoever is written as before, at
/// the same place, keeps the number that they have in the map's present file. Somebody new gets one that nobody ever had.
/// </summary>
public sealed class EventNumbers
{
    /// <summary>By what somebody is known again: among those who share a name and a place, by what they say and when.</summary>
    private static readonly Func<Event, object>[] LIKENESSES =
    [
        one => (one.Name, one.TileX, one.TileY, Conditions(one), Words(one)),
        one => (one.Name, one.TileX, one.TileY, Conditions(one)),
        one => (one.Name, one.TileX, one.TileY),
    ];

    private readonly int[] _numbers;

    /// <param name="before">The map as its file has it.</param>
    /// <param name="now">Everybody as they are written now.</param>
    /// <param name="taken">Numbers that scripts call by themselves, on any map.</param>
    public EventNumbers(Map before, IReadOnlyList<Event> now, IReadOnlySet<int> taken)
    {
        _numbers = new int[now.Count];
        var left = before.Events.Where(one => !taken.Contains(one.Id)).ToList();
        Highest = left.Select(one => one.Id).Append(before.HighestEventId).Max();
        foreach (var likeness in LIKENESSES)
        {
            var known = left.ToLookup(likeness).ToDictionary(alike => alike.Key, alike => new Queue<Event>(alike));
            foreach (var (place, one) in now.Index())
                if (_numbers[place] == 0 && !taken.Contains(one.Id) && known.TryGetValue(likeness(one), out var alike) && alike.TryDequeue(out var same))
                {
                    _numbers[place] = same.Id;
                    left.Remove(same);
                }
        }
        foreach (var (place, one) in now.Index())
            if (taken.Contains(one.Id))
                _numbers[place] = one.Id;
            else if (_numbers[place] == 0)
                _numbers[place] = Next(taken);
    }

    /// <summary>The highest that was ever given on this map.</summary>
    public int Highest { get; private set; }

    /// <summary>The number of who is written in this place.</summary>
    public int this[int place] => _numbers[place];

    private int Next(IReadOnlySet<int> taken)
    {
        do
            Highest++;
        while (taken.Contains(Highest));
        return Highest;
    }

    private static string Conditions(Event one) => string.Join('\n', one.EventPages.Select(page => Json.WriteShort(page.PageConditions)));

    private static string Words(Event one) => string.Join('\n', one.EventPages.SelectMany(page => page.EventCommands).Select(line => line.CommandText));
}
