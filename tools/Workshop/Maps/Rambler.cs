/*
 * Floods the maps from a starting tile. Arrive lets each tile in once and puts it on a stack, and
 * SetOutFrom takes tiles off again until none is left, letting LookRound touch the events there
 * and try the four steps. Touched events go through Play, which follows their commands and arrives
 * wherever they put the player, on this map or another. What was entered, stood on and met is kept
 * from one call to the next, so several walks add up to one answer.
 */
namespace Quillmere.Workshop.Maps;

/// <summary>A map with everything on it, as the proofreader gets it.</summary>
internal sealed record Proof(MapPage Page, Ways Ways, Event[] Events);

/// <summary>
/// Walks wherever a player can who has every key: from tile to tile, through water and air, round whatever stays in the way for
/// good, and on to wherever the scripts lead that are set off on the way.
/// </summary>
internal sealed class Rambler(IReadOnlyDictionary<int, Proof> maps)
{
    /// <summary>
    /// Where the moves begin among the parameters of a move route.
    /// </summary>
    private const int FIRST_MOVE = 4;

    private static readonly Direction[] WAYS = [Direction.Up, Direction.Right, Direction.Down, Direction.Left];

    /// <summary>
    /// Holds the events of each entered map by their tile. LookRound relies on a map being here
    /// before any of its tiles is taken off the stack.
    /// </summary>
    private readonly Dictionary<int, ILookup<(int X, int Y), Event>> _entered = [];
    /// <summary>
    /// The second set holds tiles blocked for good by somebody on them. Enter fills it once for
    /// each map.
    /// </summary>
    private readonly HashSet<(int Map, int X, int Y)> _stood = [], _taken = [];
    private readonly HashSet<(int Map, int Event)> _met = [];
    private readonly Stack<(int Map, int X, int Y)> _todo = [];

    private readonly record struct Stand(int Map, int X, int Y, Direction Facing);

    /// <summary>It waits for the player to come and touch it or ask.</summary>
    public static bool Waits(EventPage page) => page.Trigger is Trigger.ActionButton or Trigger.PlayerTouch or Trigger.EventTouch;

    public static bool IsInTheWay(EventPage page) => page.EventLayer == EventLayer.SameAsCharacters;

    public bool HasEntered(int map) => _entered.ContainsKey(map);

    public bool HasStood(int map, int x, int y) => _stood.Contains((map, x, y));

    public bool HasMet(int map, Event ev) => _met.Contains((map, ev.Id));

    /// <summary>
    /// May be called again and again. A start that is a wall, or has been stood on before, changes
    /// nothing.
    /// </summary>
    public void SetOutFrom(int map, int x, int y)
    {
        Arrive(map, x, y);
        while (_todo.TryPop(out var at))
            LookRound(at.Map, at.X, at.Y);
    }

    private static IEnumerable<EventCommand> LinesOf(Event ev) => ev.EventPages.SelectMany(page => page.EventCommands);

    /// <summary>
    /// Standing ground and deep water both count. The tile is noted as the last part of the test,
    /// so that only one that passes is remembered, and a second arrival ends here. This is also
    /// what brings the whole walk to an end.
    /// </summary>
    private void Arrive(int map, int x, int y)
    {
        if (!maps.TryGetValue(map, out var proof) || !(proof.Ways.IsStanding(x, y) || proof.Ways.IsDeep(x, y)) || !_stood.Add((map, x, y)))
            return;
        _todo.Push((map, x, y));
        // The map is registered before Enter plays its scripts, since these may arrive on it again
        // and must not enter it twice.
        if (_entered.TryAdd(map, proof.Events.ToLookup(ev => (ev.TileX, ev.TileY))))
            Enter(proof, new(map, x, y, Direction.Down));
    }

    private void Enter(Proof proof, Stand stand)
    {
        // Everybody whom some script on this map moves, swaps, sends along a route or erases. None
        // of them can be counted on to block a tile.
        var moved = proof.Events.SelectMany(ev => LinesOf(ev).SelectMany(line => Moved(ev, line))).ToHashSet();
        // A tile is closed only by somebody never moved, there from the start without a condition,
        // and solid and still on every page. In doubt the way stays open.
        foreach (var ev in proof.Events)
            if (!moved.Contains(ev.Id) && ev.EventPages is [{ PageConditions: var first }, ..] && !IsConditional(first)
                && ev.EventPages.All(page => IsInTheWay(page) && page.MoveType == MoveType.Stationary))
                _taken.Add((stand.Map, ev.TileX, ev.TileY));
        // Whoever is put elsewhere by a script can't be found by LookRound on the new tile, so all
        // of that event's pages are played on entering.
        var placed = proof.Events.SelectMany(LinesOf).Where(line => line.CommandCode == (int)EventCode.SetEventLocation).Select(line => line[0]).ToHashSet();
        foreach (var ev in proof.Events)
            foreach (var page in ev.EventPages)
                if (page.Trigger is Trigger.Autorun or Trigger.ParallelProcess || placed.Contains(ev.Id))
                    Play(ev, page, stand);

        static bool IsConditional(EventPageCondition page) => page.UsesSwitchOne || page.UsesVariable || page.UsesItem || page.UsesActor;

        static IEnumerable<int> Moved(Event own, EventCommand line) => Named(line).Select(who => who == CharacterEventIds.ThisEvent ? own.Id : who);

        // A route that begins with a change of picture isn't counted as moving. Follow stops at
        // the same command.
        static int[] Named(EventCommand line) => (EventCode)line.CommandCode switch
        {
            EventCode.SetEventLocation => [line[0]],
            EventCode.SwapEventLocation => [line[0], line[1]],
            EventCode.SetMoveRoute when line[FIRST_MOVE] != (int)MoveRouteCommand.ChangeGraphic => [line[0]],
            EventCode.EraseEvent => [CharacterEventIds.ThisEvent],
            _ => [],
        };
    }

    private void LookRound(int map, int x, int y)
    {
        var ways = maps[map].Ways;
        if (ways[x, y] == Terrain.FlyingCircle)
            Fly(map);
        // Events on the player's own tile are met if they can be walked over, those on the next
        // tile if they are in the way. The touch comes before the step is tried, so somebody in a
        // wall or behind a counter is met too.
        foreach (var way in WAYS)
        {
            var (dx, dy) = way.Step();
            Touch(x, y, way, isInTheWay: false);
            Touch(x + dx, y + dy, way, isInTheWay: true);
            if (ways.LeadsTo(x, y, way) && !_taken.Contains((map, x + dx, y + dy)))
                Arrive(map, x + dx, y + dy);
        }

        void Touch(int atX, int atY, Direction facing, bool isInTheWay)
        {
            foreach (var ev in _entered[map][(atX, atY)])
                foreach (var page in ev.EventPages)
                    if (Waits(page) && IsInTheWay(page) == isInTheWay)
                        Play(ev, page, new(map, x, y, facing));
        }
    }

    /// <summary>
    /// From one circle every circle on the map is reached. Arrive drops those already visited, so
    /// it may be called from each of them.
    /// </summary>
    private void Fly(int map)
    {
        var ways = maps[map].Ways;
        for (var y = 0; y < ways.Height; y++)
            for (var x = 0; x < ways.Width; x++)
                if (ways[x, y] == Terrain.FlyingCircle)
                    Arrive(map, x, y);
    }

    /// <summary>Every branch is taken, each from where the player stood before it.</summary>
    private void Play(Event ev, EventPage page, Stand stand)
    {
        _met.Add((stand.Map, ev.Id));
        // One place for each depth of indentation, the last being the innermost branch.
        List<Stand> stands = [stand];
        foreach (var line in page.EventCommands)
        {
            var depth = line.IndentLevel;
            // Going from depth 0 to 1 copies the outer place into the branch. Back at depth 0 the
            // list is cut to one entry, and what the branch did to the player is forgotten. The
            // next branch thus starts from the same tile as the first.
            stands = [.. stands.Take(depth + 1), .. Enumerable.Repeat(stands[^1], Math.Max(0, depth + 1 - stands.Count))];
            var at = stands[depth] = After(line, stands[depth]);
            Arrive(at.Map, at.X, at.Y);
            if (line.CommandText == "/fly" && maps.ContainsKey(at.Map))
                Fly(at.Map);
            // A called page starts from where the caller has got to, but its moves don't carry
            // back. Pages count from one. An event calling itself is left out, as it would never
            // end.
            if (line.CommandCode == (int)EventCode.CallEvent && line[0] == 1
                && Array.Find(maps[stand.Map].Events, other => other.Id == line[1]) is { } called && called != ev)
                Play(called, called.EventPages[line[2] - 1], at);
        }
    }

    /// <summary>
    /// Gives the place after one command. Commands that don't move the player leave it as it was,
    /// and setting a location keeps the way she faces.
    /// </summary>
    private Stand After(EventCommand line, Stand stand) => (EventCode)line.CommandCode switch
    {
        EventCode.TransferPlayer => new(line[0], line[1], line[2], (Direction)(line[3] - 1)),
        EventCode.SetEventLocation when line[0] == CharacterEventIds.Player && line[1] == 0 => stand with { X = line[2], Y = line[3] },
        EventCode.SetMoveRoute when line[0] == CharacterEventIds.Player && maps.TryGetValue(stand.Map, out var proof) => Follow(line, stand, proof.Ways),
        _ => stand,
    };

    /// <summary>
    /// Walks a route move by move. A step against a wall still turns her, but leaves her on the
    /// tile.
    /// </summary>
    private static Stand Follow(EventCommand route, Stand stand, Ways ways)
    {
        bool isGhost = false, jumps = false;
        var moves = route.CommandParameters.Skip(FIRST_MOVE).Select(move => (MoveRouteCommand)move);
        foreach (var move in moves.TakeWhile(move => move != MoveRouteCommand.ChangeGraphic))
        {
            // Both states last beyond their own move: a ghost until ThroughOff, a jump until Land.
            // Meanwhile no step asks whether the way is free.
            isGhost = move == MoveRouteCommand.ThroughOn || (isGhost && move != MoveRouteCommand.ThroughOff);
            jumps = move == MoveRouteCommand.Jump || (jumps && move != MoveRouteCommand.Land);
            // Rests on the order of the enums: the four moves come first and the four turns follow
            // one another, both in the order of Direction.
            var facing = move switch
            {
                <= MoveRouteCommand.MoveLeft => (Direction)move,
                >= MoveRouteCommand.TurnUp and <= MoveRouteCommand.TurnLeft => (Direction)(move - MoveRouteCommand.TurnUp),
                MoveRouteCommand.Turn180Degrees => stand.Facing.Reversed(),
                _ => stand.Facing,
            };
            var steps = move is <= MoveRouteCommand.MoveLeft or MoveRouteCommand.MoveForward && (isGhost || jumps || ways.LeadsTo(stand.X, stand.Y, facing));
            var (dx, dy) = steps ? facing.Step() : default;
            stand = new(stand.Map, stand.X + dx, stand.Y + dy, facing);
        }
        return stand;
    }
}
