namespace Quillmere;

/// <summary>
/// Maps and scenes change from version to version, and an older save may have left her where nobody gets to any more. This finds the
/// nearest place from which she gets on.
/// </summary>
/// <param name="avoidsBosses">She has just turned back from one, and must not run into the same scene on her way.</param>
internal sealed class WayOut(GamePlayer player, bool avoidsBosses)
{
    // So many tiles are a room, and somebody in there may open it. Fewer are a gap behind a house.
    private const int ROOM = 12;

    private static readonly Direction[] SIDES = [Direction.Left, Direction.Right, Direction.Down, Direction.Up];

    private readonly GameMap _map = player.GameMap;
    private readonly FootingTest _ground = player.Ground;

    // From none of them she gets away.
    private readonly HashSet<(int X, int Y)> _lockedIn = [];
    private bool _hasMetSomebody, _mayBeLetPast;

    /// <returns>None when she is well where she is, or nowhere better.</returns>
    internal (int X, int Y)? NearestOpenPlace()
    {
        if (LeadsOn(player.X, player.Y, player.IsSwimming) || (!avoidsBosses && (_mayBeLetPast || (_hasMetSomebody && _lockedIn.Count >= ROOM))))
            return null;
        var places = from x in Enumerable.Range(0, _map.Width)
                     from y in Enumerable.Range(0, _map.Height)
                     orderby (x - player.X) * (x - player.X) + (y - player.Y) * (y - player.Y)
                     select (x, y);
        foreach (var (x, y) in places)
            if (!_lockedIn.Contains((x, y)) && IsFree(x, y) && LeadsOn(x, y, swims: false))
                return (x, y);
        return null;
    }

    private static bool CanBegin(GameEvent ev) => ev.Active && ev.List.Count > 0 && ev.GetActivePage()?.Trigger <= Trigger.EventTouch;

    /// <summary>A door, a ferry, a ledge to jump from.</summary>
    private static bool TakesHerAlong(GameEvent ev) => ev.List.Exists(line => (EventCode)line.CommandCode switch
    {
        EventCode.TransferPlayer => true,
        EventCode.SetMoveRoute => ev.IsTouchTrigger && line[0] == CharacterEventIds.Player,
        _ => false,
    });

    private bool IsFree(int x, int y) => _ground.IsTilePassable(x, y, out int terrain)
        && terrain is not (GameMap.TERRAIN_TAG_WATER or GameMap.TERRAIN_TAG_SHALLOW_WATER or GameMap.TERRAIN_TAG_BLOOD)
        && !Array.Exists(_map.Places[x, y], static ev => ev.Active && (ev.List.Count > 0 || ev.EventLayer == EventLayer.SameAsCharacters));

    private bool LeadsOn(int x, int y, bool swims)
    {
        var ways = new Queue<(int X, int Y, bool Swims)>([(x, y, swims)]);
        while (ways.TryDequeue(out var here))
        {
            if (!_lockedIn.Add((here.X, here.Y)))
                continue;
            if (_map.GetTerrainTag(here.X, here.Y) == GameMap.TERRAIN_TAG_FLYING_CIRCLE && player.CanFly)
                return true;
            foreach (var side in SIDES)
                if (IsTakenAlong(here, side, ways))
                    return true;
        }
        return false;
    }

    private bool IsTakenAlong((int X, int Y, bool Swims) here, Direction side, Queue<(int X, int Y, bool Swims)> ways)
    {
        var (dx, dy) = side.Step();
        var there = Array.FindAll(_map.Places[here.X + dx, here.Y + dy], CanBegin);
        if (avoidsBosses && Array.Exists(there, ev => ev.IsTouchTrigger && SavedScene.LeadsToABoss(ev.List, _map.Map!.Events)))
            return false;
        // Whoever stands there can be spoken to from a closed tile, too. What lies on the ground has to be stepped on.
        bool isFaced = Array.Exists(there, static ev => ev.EventLayer == EventLayer.SameAsCharacters);
        var footing = isFaced ? default : _ground.Test(player, here.X, here.Y, side, through: false, here.Swims);
        _mayBeLetPast |= footing.BlockedByMovableEvent || (isFaced && Array.Exists(there, static ev => ev.MoveType != MoveType.Stationary));
        if (!isFaced && !footing.Allowed)
            return false;
        _hasMetSomebody |= there.Length > 0;
        // Seen from behind, a dive leads only one tile farther up the screen.
        int tiles = footing.Swims && !here.Swims && side != Direction.Up ? 2 : 1;
        if (footing.Allowed)
            ways.Enqueue((here.X + dx * tiles, here.Y + dy * tiles, footing.Swims));
        return Array.Exists(there, TakesHerAlong);
    }
}
