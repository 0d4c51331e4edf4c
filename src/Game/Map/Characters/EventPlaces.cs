namespace Quillmere;

/// <summary>Who is on which tile, so that a step needn't ask everybody on the map.</summary>
internal sealed class EventPlaces
{
    private readonly Dictionary<GameEvent, int> _order = [];

    // An array is replaced, never changed: whoever is asked to make way may leave it in the middle of a loop.
    private readonly Dictionary<(int X, int Y), GameEvent[]> _byTile = [];

    /// <summary>In the order of the map's record, active or not.</summary>
    internal GameEvent[] this[int x, int y] => _byTile.GetValueOrDefault((x, y), []);

    internal void Enter(GameEvent[] events)
    {
        _order.Clear();
        _byTile.Clear();
        foreach (var ev in events)
        {
            _order[ev] = _order.Count;
            _byTile[(ev.X, ev.Y)] = [.. this[ev.X, ev.Y], ev];
        }
    }

    /// <summary>Before it takes its new tile. Those of another map or of an arena are not kept track of.</summary>
    internal void Move(GameEvent ev, int x, int y)
    {
        if (!_order.TryGetValue(ev, out int order))
            return;
        ReadOnlySpan<GameEvent> left = this[ev.X, ev.Y];
        int place = left.IndexOf(ev);
        _byTile[(ev.X, ev.Y)] = [.. left[..place], .. left[(place + 1)..]];

        ReadOnlySpan<GameEvent> there = this[x, y];
        for (place = 0; place < there.Length && _order[there[place]] < order;)
            place++;
        _byTile[(x, y)] = [.. there[..place], ev, .. there[place..]];
    }
}
