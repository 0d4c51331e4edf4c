/*
 * Searches for the cheapest route from the player to the first tile that satisfies a condition,
 * across maps. To takes places from a queue in order of cost, and Try prices one push of a key
 * from each, or rejects it. Doors and flights are strides like others, so a route may change maps
 * on the way. The strides that were kept are then followed back from the goal to give the list in
 * walking order.
 */
namespace Quillmere.Tests.Story;

/// <summary>One push of a key, and where it ends.</summary>
/// <param name="Way">None: through the air.</param>
/// <param name="Through">The door, ladder or ledge that does the rest.</param>
internal sealed record Stride(Tile From, Direction? Way, Tile To, Presence? Through = null);

/// <summary>Finds the easiest way through the land as it is now: round creatures and scenes if there is room, through them if there isn't.</summary>
internal sealed class Wayfinder(IReadOnlySet<(Tile From, Direction Way)>? triedInVain = null)
{
    internal static readonly Direction[] WAYS = [Direction.Up, Direction.Right, Direction.Down, Direction.Left];

    // In steps that one would rather walk.
    private const int WATER = 3, DOOR = 4, PASSER_BY = 8, NEAR_A_CREATURE = 4, CREATURE = 30, SCENE = 60, FLIGHT = 20;

    /// <summary>
    /// A null chart is kept as well, so a map without one is asked for once and its tiles lead
    /// nowhere. Later lookups return the same chart, so a new Wayfinder is needed to chart a map
    /// afresh.
    /// </summary>
    private readonly Dictionary<int, Chart?> _charts = [];

    internal Chart? this[int map] => _charts.TryGetValue(map, out var chart) ? chart : _charts[map] = Chart.Of(map);

    /// <returns>None when there is no way.</returns>
    internal List<Stride>? To(Func<Tile, bool> isThere)
    {
        var start = Tile.OfThePlayer;
        Dictionary<Tile, Stride?> reachedBy = [];
        var edge = new PriorityQueue<Stride?, int>([(null, 0)]);
        while (edge.TryDequeue(out var stride, out int cost))
        {
            var at = stride?.To ?? start;
            bool isInTheAir = stride == null && MainData.GamePlayer.IsFlying;
            // The queue may hold a tile several times at different prices. The cheapest comes out
            // first and is kept; later ones fail here. The start is kept with a null stride, which
            // is where Back stops.
            if (!isInTheAir && !reachedBy.TryAdd(at, stride))
                continue;
            if (!isInTheAir && isThere(at))
                return Back(stride);
            if (this[at.Map] is not { } chart)
                continue;
            // A flight costs as much as twenty plain steps, so between two circles a walk of 19
            // wins and one of 21 loses. A player already in the air has only this way on.
            if (isInTheAir || (MainData.GamePlayer.CanFly && chart.IsCircle(at)))
                foreach (var circle in chart.Circles)
                    edge.Enqueue(new(isInTheAir ? default : at, null, circle), cost + FLIGHT);
            foreach (var way in isInTheAir ? [] : WAYS)
                if (Try(chart, at, way) is var (next, price) && !reachedBy.ContainsKey(next.To))
                    edge.Enqueue(next, cost + price);
        }
        return null;

        List<Stride> Back(Stride? last)
        {
            List<Stride> strides = [];
            for (; last != null; last = reachedBy.GetValueOrDefault(last.From))
                strides.Insert(0, last);
            return strides;
        }
    }

    private (Stride, int)? Try(Chart chart, Tile from, Direction way)
    {
        var ahead = from.Towards(way);
        if (triedInVain?.Contains((from, way)) == true)
            return null;
        // What roams can be walked at, dearly if touchy, provided the ground leads on. What stands
        // still is passed only if it waits, doesn't speak and leads to another tile; otherwise the
        // way is shut.
        if (chart[ahead].FirstOrDefault(static one => one.IsInTheWay) is { } obstacle)
            return obstacle.Roams ? chart.LeadsOn(from, way) ? (new(from, way, ahead), obstacle.IsTouchy ? CREATURE : PASSER_BY) : null
                : obstacle.Waits && !obstacle.Speaks && obstacle.LeadsFrom(from, way) is var behind && behind != from ? (new(from, way, behind, obstacle), DOOR)
                : null;
        if (!chart.LeadsOn(from, way))
            return null;
        if (chart[ahead].FirstOrDefault(static one => one.IsTouchy) is { } underfoot)
            return underfoot.LeadsFrom(ahead, way) is var beyond && beyond != ahead
                ? (new(from, way, beyond, underfoot), underfoot.Speaks ? SCENE : DOOR)
                : (new(from, way, ahead), SCENE);
        // A step beside a touchy roamer costs 4 even on water, which alone costs 3.
        bool isRisky = Array.Exists(WAYS, side => chart[ahead.Towards(side)].Any(static one => one is { Roams: true, IsTouchy: true }));
        return (new(from, way, ahead), isRisky ? NEAR_A_CREATURE : chart.IsWater(ahead) ? WATER : 1);
    }
}
