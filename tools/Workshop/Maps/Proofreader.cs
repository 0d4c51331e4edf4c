
namespace Quillmere.Workshop.Maps;

/// <summary>
/// Reads all maps once more, as a player would: whether doors lead somewhere, whether everyone can be reached, and whether
/// there is such a sound, such a face, such a fight.
/// </summary>
internal sealed class Proofreader(AssetFolder assets)
{
    /// <summary>In tiles.</summary>
    private const int WIDEST_SCREEN = 27;

    private static readonly Direction[] WAYS = [Direction.Up, Direction.Right, Direction.Down, Direction.Left];

    private readonly Dictionary<int, (MapPage Page, Ways Ways, Event[] Events)> _maps = [];

    /// <summary>What is wrong, in the words of somebody who got stuck.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>What others have yet to supply.</summary>
    public SortedSet<string> Missing { get; } = [];

    public void Add(MapPage page, Ways ways, Event[] events) => _maps.Add(page.Id, (page, ways, events));

    public void Read()
    {
        var arrivals = _maps.Values.SelectMany(map => map.Page.Mentions.Transfers).ToLookup(transfer => transfer.Map);
        foreach (var (page, ways, events) in _maps.Values)
        {
            foreach (var (map, x, y) in page.Mentions.Transfers)
                if (!_maps.TryGetValue(map, out var target))
                    Missing.Add($"map {map}, where {page.Name} leads");
                else if (!target.Ways.IsStanding(x, y) && !target.Ways.IsDeep(x, y))
                    Faults.Add($"{page.Name}: one arrives in a wall, at {x},{y} of {target.Page.Name}.");
            if (page is not Arena)
                CheckPlaces(page, ways, events, Reach(ways, arrivals[page.Id].Select(arrival => (arrival.X, arrival.Y)), [.. events.Where(ev => ev.Name == MapPage.LEDGE).Select(ev => (ev.TileX, ev.TileY))]));
            CheckNames(page);
            if (page.Area.IsOutside && ways.Width < WIDEST_SCREEN)
                Faults.Add($"{page.Name} is {ways.Width} tiles wide. On a wide screen one sees {WIDEST_SCREEN}, and black beside it.");
        }
    }

    /// <summary>Every tile one can get to by walking, jumping or swimming, if nobody is in the way.</summary>
    private static bool[,] Reach(Ways ways, IEnumerable<(int X, int Y)> from, HashSet<(int X, int Y)> ledges)
    {
        var reached = new bool[ways.Width, ways.Height];
        var todo = new Stack<(int X, int Y)>();
        foreach (var start in from)
            Visit(start.X, start.Y);
        while (todo.TryPop(out var at))
            foreach (var way in WAYS)
            {
                var (dx, dy) = way.Step();
                if (ledges.Contains((at.X + dx, at.Y + dy)) && ways.IsStanding(at.X + 2 * dx, at.Y + 2 * dy))
                    Visit(at.X + 2 * dx, at.Y + 2 * dy);
                else if (ways.LeadsTo(at.X, at.Y, way))
                    Visit(at.X + dx, at.Y + dy);
            }
        return reached;

        void Visit(int x, int y)
        {
            if (!ways.Holds(x, y) || reached[x, y])
                return;
            reached[x, y] = true;
            todo.Push((x, y));
        }
    }

    private void CheckPlaces(MapPage page, Ways ways, Event[] events, bool[,] reached)
    {
        var taken = new Dictionary<(int, int), string>();
        foreach (var ev in events)
        {
            var place = $"{page.Name}: {ev.Name} at {ev.TileX},{ev.TileY}";
            if (!ways.Holds(ev.TileX, ev.TileY))
            {
                Faults.Add(place + " is off the map.");
                continue;
            }
            var first = ev.EventPages[0];
            if (first.Trigger is Trigger.Autorun or Trigger.ParallelProcess or Trigger.None || ev.EventPages.All(static one => one.EventCommands.Length == 0))
                continue;
            var isInTheWay = first.EventLayer == EventLayer.SameAsCharacters;
            if (isInTheWay && !taken.TryAdd((ev.TileX, ev.TileY), ev.Name))
                Faults.Add($"{place} stands on {taken[(ev.TileX, ev.TileY)]}.");
            if (first.SpriteName.Length > 0 && first.SpriteName != Props.SHEET && isInTheWay && !ev.Name.StartsWith(Someone.SEATED, StringComparison.Ordinal) && !ways.IsStanding(ev.TileX, ev.TileY) && !ways.IsDeep(ev.TileX, ev.TileY))
                Faults.Add(place + " stands in something.");
            var canReach = !isInTheWay ? reached[ev.TileX, ev.TileY]
                : WAYS.Any(way => way.Step() is var (dx, dy) && ways.Holds(ev.TileX + dx, ev.TileY + dy) && reached[ev.TileX + dx, ev.TileY + dy]);
            if (!canReach)
                Faults.Add(place + " can't be reached.");
        }
    }

    private void CheckNames(MapPage page)
    {
        Look(page.Mentions.Pictures, name => File.Exists(assets.PathOf($"Sprites/{name}.png")), "picture");
        Look(page.Mentions.Sounds, name => File.Exists(assets.PathOf($"Sound/{name}.ogg")), "sound");
        Look(page.Area.Tune.Length > 0 ? page.Mentions.Music.Append(page.Area.Tune) : page.Mentions.Music, name => File.Exists(assets.PathOf($"Music/{name}.ogg")), "music");
        Look(page.Mentions.Items, id => Has("items", id), "item");
        Look(page.Mentions.Quests, id => Has("quests", id), "quest");
        Look(page.Mentions.Troops, id => Has("troops", id), "troop");
        Look(page.Mentions.Vendors, id => Has("vendorInventories", id), "vendor");

        void Look<T>(IEnumerable<T> names, Func<T, bool> exists, string what)
        {
            foreach (var name in names)
                if (!exists(name))
                    Missing.Add($"{what} {name}, for {page.Name}");
        }
    }

    private readonly Dictionary<string, string> _tables = [];

    private bool Has(string table, int id)
    {
        if (!_tables.TryGetValue(table, out var text))
            _tables[table] = text = File.Exists(assets.PathOf($"Data/{table}.json")) ? File.ReadAllText(assets.PathOf($"Data/{table}.json")) : "";
        return text.Contains($"{{\"Id\":{id},", StringComparison.Ordinal);
    }
}
