/*
 * Proves the finished maps against each other. Add has to be called for every map before Read,
 * because Read follows transfers from one map into the next and would take a map not yet added for
 * one that nobody has made. Read first sends a Rambler through all of them, then compares where it
 * stood and whom it met with the tiles that Add noted. What is broken goes into Faults, and what
 * is still to be supplied into Missing.
 */
using Quillmere.Workshop.Texts;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Reads all maps once more, as a player would: whether doors lead somewhere, whether everyone can be reached, and whether
/// there is such a sound, such a face, such a fight.
/// </summary>
internal sealed class Proofreader(AssetFolder assets)
{
    /// <summary>In tiles.</summary>
    private const int WIDEST_SCREEN = 27, HEIGHT_OF_THE_SCREEN = 15;

    /// <summary>Where a new game begins, and the epilogue.</summary>
    private static readonly (int Map, int X, int Y)[] BEGINNINGS = [(219, 15, 9), (316, 7, 8)];

    /// <summary>
    /// By the id of the map, as are the lists of tiles below. Add fills them all together, so an id
    /// found here is found in each of them.
    /// </summary>
    private readonly Dictionary<int, Proof> _maps = [];
    /// <summary>
    /// The text of each table by its name, read once, when Has first asks for it.
    /// </summary>
    private readonly Dictionary<string, string> _tables = [];
    private readonly Dictionary<int, (int X, int Y)[]> _hidingPlaces = [], _lids = [], _unseen = [], _scorched = [];
    private readonly Dictionary<string, string> _translated = TextRoom.Taken();

    /// <summary>What is wrong, in the words of somebody who got stuck.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>What others have yet to supply.</summary>
    public SortedSet<string> Missing { get; } = [];

    /// <summary>
    /// A second map with the same id throws. The tiles are worked out at once, because of the
    /// landscape only its Ways are kept.
    /// </summary>
    public void Add(MapPage page, Landscape land, Event[] events)
    {
        _maps.Add(page.Id, new(page, land.Ways, events));
        _hidingPlaces.Add(page.Id, [.. HidingPlaces(land, events)]);
        _lids.Add(page.Id, [.. land.Lids()]);
        _unseen.Add(page.Id, [.. Unseen(land, events), .. land.ShutByNothing()]);
        // Lights are compared with visible events outside only; indoors the list stays empty.
        _scorched.Add(page.Id, page.Area.IsOutside ? [.. land.Nightlights().Intersect(events.Where(IsSeen).Select(PlaceOf))] : []);
    }

    /// <summary>
    /// The walk comes first, since most of the checks below ask where the rambler has stood. Each
    /// check of tiles gives one fault for a map, with all its tiles in one line.
    /// </summary>
    public void Read()
    {
        var rambler = WalkEverywhere();
        CheckDoors();
        foreach (var (page, ways, events) in _maps.Values)
        {
            // A map that isn't there is only missing. On one that is, the tile of arrival must be
            // ground to stand on or deep water.
            foreach (var (map, x, y) in page.Mentions.Transfers)
                if (!_maps.TryGetValue(map, out var target))
                    Missing.Add($"map {map}, where {page.Name} leads");
                else if (!target.Ways.IsStanding(x, y) && !target.Ways.IsDeep(x, y))
                    Faults.Add($"{page.Name}: one arrives in a wall, at {x},{y} of {target.Page.Name}.");
            // On a map never entered, everybody would be reported as out of reach. WalkEverywhere
            // has already noted that it lacks a road.
            if (rambler.HasEntered(page.Id))
                CheckPlaces(page, ways, events, rambler);
            CheckNames(page);
            // A hiding place counts only if the rambler really stood on it.
            if (_hidingPlaces[page.Id].Where(tile => rambler.HasStood(page.Id, tile.X, tile.Y)).ToArray() is [_, ..] hidden)
                Faults.Add($"{page.Name} ({page.Id}): one walks out of sight or loses one's head, at {string.Join(' ', hidden.Select(tile => $"{tile.X},{tile.Y}"))}.");
            // A lid counts only where one can step up beside it, and not on a map whose kind is
            // None.
            if (_lids[page.Id].Where(tile => page.Area.Kind != MapType.None && IsMet(tile) && !Answers(events, tile)).ToArray() is [_, ..] silent)
                Faults.Add($"{page.Name} ({page.Id}): what looks as if it opened says nothing, at {string.Join(' ', silent.Select(tile => $"{tile.X},{tile.Y}"))}.");
            if (_unseen[page.Id].Where(IsMet).ToArray() is [_, ..] unseen)
                Faults.Add($"{page.Name} ({page.Id}): one runs into what can't be seen, at {string.Join(' ', unseen.Select(tile => $"{tile.X},{tile.Y}"))}.");
            if (_scorched[page.Id] is [_, ..] scorched)
                Faults.Add($"{page.Name} ({page.Id}): in the evening a light burns in somebody or something, at {string.Join(' ', scorched.Select(tile => $"{tile.X},{tile.Y}"))}.");
            // A mark hangs one tile above what it belongs to: a mark at 5,6 asks for something
            // that speaks at 5,7.
            if (events.Where(ev => ev.Name == MapPage.MARK).Select(ev => (X: ev.TileX, Y: ev.TileY + 1)).Where(IsSilent).Distinct().ToArray() is [_, ..] dumb)
                Faults.Add($"{page.Name} ({page.Id}): what has a mark over it says nothing to whoever stands beside it, at {string.Join(' ', dumb.Select(tile => $"{tile.X},{tile.Y}"))}.");
            // This one looks at the tile of the mark itself, where somebody on foot would be
            // covered by it.
            if (events.Where(ev => ev.Name == MapPage.MARK && ev.TileY != Companions.WINGS && Array.Exists(events, one => IsOnFoot(one) && PlaceOf(one) == PlaceOf(ev))).Select(PlaceOf).Distinct().ToArray() is [_, ..] crowded)
                Faults.Add($"{page.Name} ({page.Id}): somebody stands behind a mark, at {string.Join(' ', crowded.Select(tile => $"{tile.X},{tile.Y}"))}.");

            // A tile that can be walked on is excused. Otherwise some event on it has to have
            // commands, on whichever page.
            bool IsSilent((int X, int Y) tile) => !rambler.HasStood(page.Id, tile.X, tile.Y) && IsMet(tile)
                && !Array.Exists(events, ev => (ev.TileX, ev.TileY) == tile && ev.EventPages.Any(one => one.EventCommands.Length > 0));

            // Whether the player can stand on one of the four tiles beside it. The tile itself may
            // be a wall.
            bool IsMet((int X, int Y) tile) => Array.Exists([(0, 1), (0, -1), (1, 0), (-1, 0)], ((int X, int Y) step) => rambler.HasStood(page.Id, tile.X + step.X, tile.Y + step.Y));

            // The width matters only outside, the height on every map.
            if (page.Area.IsOutside && ways.Width < WIDEST_SCREEN)
                Faults.Add($"{page.Name} is {ways.Width} tiles wide. On a wide screen one sees {WIDEST_SCREEN}, and black beside it.");
            if (ways.Height < HEIGHT_OF_THE_SCREEN)
                Faults.Add($"{page.Name} is {ways.Height} tiles high. One sees {HEIGHT_OF_THE_SCREEN}, and black below it.");
        }
    }

    /// <summary>Behind things, behind whoever stands there for good, and at the upper edge, unless one leaves the map there.</summary>
    public static IEnumerable<(int X, int Y)> HidingPlaces(Landscape land, Event[] events)
    {
        // A tile with a transfer is left out of the hiding places, since whoever steps there may
        // be gone from the map at once.
        var ways = events.Where(LeadsAway).Select(PlaceOf).ToHashSet();
        return land.HidingPlaces(events.Where(StandsForGood).Select(PlaceOf)).Where(place => !ways.Contains(place));

        // Every page has to stand still and be in the way. One page on which somebody strolls or
        // can be walked through is enough not to count.
        static bool StandsForGood(Event ev) => IsOnFoot(ev) && ev.EventPages.All(static page => page.MoveType == MoveType.Stationary && Rambler.IsInTheWay(page));

        static bool LeadsAway(Event ev) => ev.EventPages.Any(static page => page.EventCommands.Any(static line => line.CommandCode == (int)EventCode.TransferPlayer));
    }

    /// <summary>Things to look at where the picture shows none. Who is turned back by walking on is told why.</summary>
    private static IEnumerable<(int X, int Y)> Unseen(Landscape land, Event[] events) => events
        .Where(ev => ev.EventPages.Any(static page => page.Trigger == Trigger.ActionButton && Rambler.IsInTheWay(page) && page.EventCommands.Length > 0) && !IsSeen(ev))
        .Select(PlaceOf).Distinct()
        .Where(tile => land.Ways.IsStanding(tile.X, tile.Y) && !land.ShowsThingOn(tile.X, tile.Y) && !Array.Exists(events, ev => PlaceOf(ev) == tile && IsSeen(ev)));

    /// <summary>
    /// One page with a picture is enough, so somebody who shows up only later counts as seen.
    /// </summary>
    private static bool IsSeen(Event ev) => ev.EventPages.Any(static page => page.SpriteName.Length > 0);

    private static (int X, int Y) PlaceOf(Event ev) => (ev.TileX, ev.TileY);

    /// <summary>
    /// Whoever holds the key walks on behind a door, and must not come out again. Where the way back lies straight on, a door has to turn
    /// her round: then the game waits until the key was let go.
    /// </summary>
    private void CheckDoors()
    {
        const int STEPS_WITH_A_HELD_KEY = 3;
        // BehindIt finds a door by its first transfer, but looks no further than the first text
        // outside a branch, since a message stops whoever walks on. Doors that speak first are
        // therefore not checked.
        foreach (var (page, _, events) in _maps.Values)
            foreach (var door in events)
                if (BehindIt(door) is { } exit && _maps.TryGetValue(exit[0], out var other))
                {
                    // The parameters of a transfer are map, column, row and direction. The
                    // direction counts from one there and from zero in Direction.
                    var (x, y, way) = (exit[1], exit[2], (Direction)(exit[3] - 1));
                    var (dx, dy) = way.Step();
                    // Arriving at 10,12 and facing right, one is followed to 11,12, 12,12 and
                    // 13,12. Each tile is searched for a door back before asking whether it can be
                    // walked on, because a door may well stand in a wall. The first tile that
                    // stops her ends the search.
                    for (var step = 1; step <= STEPS_WITH_A_HELD_KEY; step++)
                        if (Array.Exists(other.Events, one => (one.TileX, one.TileY) == (x + step * dx, y + step * dy) && BehindIt(one)?[0] == page.Id))
                            Faults.Add($"{page.Name} ({page.Id}): whoever holds the key at {door.TileX},{door.TileY} goes in, and out again.");
                        else if (!other.Ways.LeadsTo(x + (step - 1) * dx, y + (step - 1) * dy, way))
                            break;
                }
    }

    /// <returns>Where somebody arrives who walks against it or over it, and mostly isn't spoken to.</returns>
    private static EventCommand? BehindIt(Event door) => door.EventPages.Where(page => page.Trigger is Trigger.PlayerTouch or Trigger.EventTouch)
        .SelectMany(page => page.EventCommands.TakeWhile(line => line.CommandCode != (int)EventCode.ShowText || line.IndentLevel > 0))
        .FirstOrDefault(line => line.CommandCode == (int)EventCode.TransferPlayer);

    /// <summary>A door may also be noticed by who steps before it.</summary>
    private static bool Answers(Event[] events, (int X, int Y) tile) => Array.Exists(events, ev =>
        ev.TileX == tile.X && (ev.TileY == tile.Y || ev.TileY == tile.Y + 1) && ev.EventPages.Any(page => page.EventCommands.Length > 0));

    /// <summary>From the beginning of the game. What the road doesn't get to yet is walked from its own entrance.</summary>
    private Rambler WalkEverywhere()
    {
        // One rambler makes all the walks, so that what an earlier one has entered counts for the
        // later ones.
        var rambler = new Rambler(_maps);
        foreach (var (map, x, y) in BEGINNINGS)
            rambler.SetOutFrom(map, x, y);
        // This is a query and not a list: it asks the rambler anew each time it is run through. A
        // map reached from another one in the first loop drops out by itself, and the second loop
        // sees only what is still left. Turned into an array, it would report roads that have been
        // found.
        var apart = _maps.Values.Where(proof => proof.Page is not Arena && !rambler.HasEntered(proof.Page.Id));
        // An exit may stand in a wall, so the walk is tried from its own tile and then from the
        // four around it.
        foreach (var (page, _, events) in apart)
            foreach (var exit in events.Where(ev => LeadsOut(ev, rambler)))
                foreach (var (dx, dy) in (ReadOnlySpan<(int, int)>)[(0, 0), (0, 1), (0, -1), (1, 0), (-1, 0)])
                    SetOutFrom(page, exit.TileX + dx, exit.TileY + dy);
        foreach (var (page, _, _) in apart)
            Missing.Add($"the road to {page.Name}, which has no entrance to be walked from");
        return rambler;

        // A start in a wall enters nothing, and the next tile gets its turn. Once one has worked,
        // the rest return at once, so the road is noted a single time.
        void SetOutFrom(MapPage page, int x, int y)
        {
            if (rambler.HasEntered(page.Id))
                return;
            rambler.SetOutFrom(page.Id, x, y);
            if (rambler.HasEntered(page.Id))
                Missing.Add($"the road to {page.Name}");
        }
    }

    /// <summary>To where one has been already, or to a map that nobody has made yet.</summary>
    private bool LeadsOut(Event ev, Rambler rambler) => ev.EventPages.Where(Rambler.Waits).SelectMany(page => page.EventCommands)
        .Any(line => line.CommandCode == (int)EventCode.TransferPlayer && (!_maps.ContainsKey(line[0]) || rambler.HasEntered(line[0])));

    /// <summary>
    /// Is called only for maps the rambler has entered. Events in the row of Companions.WINGS are
    /// passed over altogether.
    /// </summary>
    private void CheckPlaces(MapPage page, Ways ways, Event[] events, Rambler rambler)
    {
        var taken = new Dictionary<(int, int), string>();
        foreach (var ev in events.Where(ev => ev.TileY != Companions.WINGS))
        {
            var place = $"{page.Name} ({page.Id}): {ev.Name} at {ev.TileX},{ev.TileY}";
            if (!ways.Holds(ev.TileX, ev.TileY))
            {
                Faults.Add(place + " is off the map.");
                continue;
            }
            if (!IsToBeMet(ev))
                continue;
            if (!rambler.HasMet(page.Id, ev))
                Faults.Add(place + " can't be reached.");
            // From here on only the first page counts, the one before anything has happened. Who
            // can be walked through, or starts by itself, may share a tile with others.
            var first = ev.EventPages[0];
            if (!Rambler.Waits(first) || !Rambler.IsInTheWay(first))
                continue;
            // The first to come keeps the tile, so a third one is also said to stand on the first.
            if (!taken.TryAdd((ev.TileX, ev.TileY), ev.Name))
                Faults.Add($"{place} stands on {taken[(ev.TileX, ev.TileY)]}.");
            // Deep water is allowed for somebody on foot, but not if the first page lets him move
            // at random.
            if (IsOnFoot(ev) && !ways.IsStanding(ev.TileX, ev.TileY) && (!ways.IsDeep(ev.TileX, ev.TileY) || first.MoveType == MoveType.Random))
                Faults.Add(place + " stands in something, or strolls in deep water.");
        }
    }

    /// <summary>Of a tripwire it's the scene that has to be reached, by whichever of its tiles. A verge may be overgrown, and a side may stand against a wall.</summary>
    private static bool IsToBeMet(Event ev) =>
        ev.Name is not (MapPage.TRIPWIRE or MapPage.VERGE or MapPage.SIDE) && (IsNode(ev) || ev.EventPages.Any(page => page.EventCommands.Length > 0));

    /// <summary>
    /// A plant has to be reachable even without any commands, which is why IsToBeMet asks for it
    /// separately.
    /// </summary>
    private static bool IsNode(Event ev) => ev.EventPages.Any(page => page.SpriteName.StartsWith(Someone.PLANTS, StringComparison.Ordinal));

    /// <summary>
    /// Goes by the first page alone, unlike IsSeen. Without a picture there, nobody is on foot.
    /// </summary>
    private static bool IsOnFoot(Event ev) => ev.EventPages[0].SpriteName is { Length: > 0 } sheet && !IsNode(ev)
        && !sheet.StartsWith(PropBox.PREFIX, StringComparison.Ordinal) && !ev.Name.StartsWith(Someone.SEATED, StringComparison.Ordinal);

    /// <summary>
    /// Runs for every map, entered or not. Whatever isn't found goes into Missing and never into
    /// Faults.
    /// </summary>
    private void CheckNames(MapPage page)
    {
        Look(page.Mentions.Pictures, name => File.Exists(assets.PathOf($"Sprites/{name}.png")), "picture");
        Look(page.Mentions.Sounds, name => File.Exists(assets.PathOf($"Sound/{name}.ogg")), "sound");
        // The tune of the area is checked along with those the scripts mention, unless it is
        // empty.
        Look(page.Area.Tune.Length > 0 ? page.Mentions.Music.Append(page.Area.Tune) : page.Mentions.Music,
            name => File.Exists(assets.PathOf($"Music/{name}.ogg")), "music");
        LookUp(page.Mentions.Items, "items", "item", "Data/Items");
        LookUp(page.Mentions.Quests, "quests", "quest", "Data/Quests");
        LookUp(page.Mentions.Troops, "troops", "troop", "Data/Enemies");
        LookUp(page.Mentions.Vendors, "vendorInventories", "vendor", "Data/Vendors.cs");
        // An arena needs no translated name.
        if (page is not Arena && !_translated.ContainsKey(page.Name))
            Missing.Add($"a row in Texts/places.tsv for {page.Name}, which saves and the map of the world name");

        void Look<T>(IEnumerable<T> names, Func<T, bool> exists, string what, string advice = "")
        {
            foreach (var name in names)
                if (!exists(name))
                    Missing.Add($"{what} {name}, for {page.Name}{advice}");
        }

        // Looks for ids in a table of data instead of files, and adds to the message where the row
        // has to be written.
        void LookUp(IEnumerable<int> ids, string table, string what, string rows) =>
            Look(ids, id => Has(table, id), what, $": a row in {rows}, and then the room \"data\"");
    }

    /// <summary>
    /// Searches the text instead of parsing it. The table therefore has to be written without
    /// spaces and with Id as the first field of a row. The comma at the end keeps 12 from being
    /// found in 123.
    /// </summary>
    private bool Has(string table, int id)
    {
        // A table without a file is remembered as empty text, so that each id in it is reported
        // missing and nothing throws.
        if (!_tables.TryGetValue(table, out var text))
            _tables[table] = text = File.Exists(assets.PathOf($"Data/{table}.json")) ? File.ReadAllText(assets.PathOf($"Data/{table}.json")) : "";
        return text.Contains($"{{\"Id\":{id},", StringComparison.Ordinal);
    }
}
