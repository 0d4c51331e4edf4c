/*
 * Turns a map into a snapshot that can be questioned without walking there. Chart.Of takes the
 * live events for the map she is on and the map file for another, and the constructor has Meet
 * choose the page that holds for every event. Pages are judged by the switches, variables, items
 * and party of that moment, so a chart goes stale as the game goes on and has to be asked for
 * anew. LeadsOn judges the ground alone, and who blocks it is told by IsInTheWay.
 */
namespace Quillmere.Tests.Story;

internal readonly record struct Tile(int Map, int X, int Y)
{
    internal static Tile OfThePlayer => new(GameMap.Instance!.MapId, MainData.GamePlayer.X, MainData.GamePlayer.Y);

    /// <summary>
    /// May step off the map, since no edge is checked here; IsOpen turns such a tile down.
    /// </summary>
    internal Tile Towards(Direction way) => this with { X = X + way.Step().X, Y = Y + way.Step().Y };

    public override string ToString() => $"{X},{Y} of map {Map}";
}

/// <summary>Somebody or something on a map, as things stand now.</summary>
/// <param name="NeedsCrawling">It has this page only for whoever comes on her knees.</param>
internal sealed record Presence(Event Record, Tile Tile, EventPage Page, bool NeedsCrawling, bool IsGhost)
{
    /// <summary>Another tile of something that is there already.</summary>
    internal const string SIDE = "Side";

    private const int FIRST_MOVE = 4;
    private const string SEATED = "Seated ";

    /// <summary>
    /// "Seated Hobb" and "Hobb" both give "Hobb", so that one search finds either.
    /// </summary>
    internal string Name => Record.Name.StartsWith(SEATED, StringComparison.Ordinal) ? Record.Name[SEATED.Length..] : Record.Name;

    internal bool IsInTheWay => Page.EventLayer == EventLayer.SameAsCharacters && !IsGhost;

    internal bool Roams => Page.MoveType != MoveType.Stationary;

    internal bool Waits => Page.EventCommands.Length > 0 && Page.Trigger is Trigger.ActionButton or Trigger.PlayerTouch or Trigger.EventTouch;

    internal bool IsTouchy => Waits && Page.Trigger != Trigger.ActionButton;

    internal bool Speaks => Array.Exists(Page.EventCommands, static line => line.CommandCode == (int)EventCode.ShowText);

    /// <summary>
    /// Lines are joined by one space, so words that run over a line break are found too: "The ink
    /// is " and "still wet" contain "ink is still".
    /// </summary>
    internal bool Says(string words) =>
        string.Join(' ', Page.EventCommands.Where(static line => line.CommandCode is (int)EventCode.ShowText or (int)EventCode.ShowMessage_2)
            .Select(static line => line.CommandText.TrimEnd())).Contains(words, StringComparison.Ordinal);

    internal bool Gives(int item) =>
        Array.Exists(Page.EventCommands, line => line.CommandText.StartsWith($"/item add {item} ", StringComparison.Ordinal));

    /// <summary>Where a door, a ladder or a ledge takes her without asking, when she comes this way.</summary>
    internal Tile LeadsFrom(Tile at, Direction facing)
    {
        // Follows the script without running it, and skips indented lines, since those hang on a
        // branch. A transfer with the values 12, 5, 7, 3 puts her on 5,7 of map 12 with Direction
        // 2, and later moves count on from there. Walls are not looked at. A script that doesn't
        // move her gives back the tile it was given.
        foreach (var line in Page.EventCommands.Where(static line => line.IndentLevel == 0))
            if (line.CommandCode == (int)EventCode.TransferPlayer)
                (at, facing) = (new(line[0], line[1], line[2]), (Direction)(line[3] - 1));
            else if (line.CommandCode == (int)EventCode.SetMoveRoute && line[0] == CharacterEventIds.Player)
                foreach (var move in MoveRouteDecoder.DecodeRoute(line, FIRST_MOVE).Select(static move => move.MoveRouteCommand))
                {
                    // Moves up to MoveLeft are cast straight to a Direction. The facing is settled
                    // before the tile, so MoveRight and then MoveForward end two tiles to the
                    // right.
                    facing = move <= MoveRouteCommand.MoveLeft ? (Direction)move : move == MoveRouteCommand.Turn180Degrees ? facing.Reversed() : facing;
                    at = move is <= MoveRouteCommand.MoveLeft or MoveRouteCommand.MoveForward ? at.Towards(facing) : at;
                }
        return at;
    }
}

/// <summary>What the guide knows of a map at one moment: its ground, and who is where. Of the map she is on, it is what one sees.</summary>
internal sealed class Chart
{
    /// <summary>
    /// The switch that Holds answers from its parameter and not from the game, so that Meet can try
    /// both postures while she keeps hers.
    /// </summary>
    internal const int CRAWLING = 64;

    /// <summary>
    /// Shared by all charts. Null is kept as well, so that a map without settings is looked up
    /// once; the pages are still judged anew for each chart.
    /// </summary>
    private static readonly Dictionary<int, Map?> _farAway = [];

    private readonly Map _map;
    private readonly Chipset _chipset;
    private readonly ILookup<Tile, Presence> _byTile;

    private Chart(int id, Map map, IEnumerable<(Event Record, int X, int Y, bool IsGhost)> events)
    {
        (Id, _map, _chipset) = (id, map, Database.Chipsets.Find(map.ChipsetId)!);
        People = [.. events.Select(one => Meet(one.Record, new(id, one.X, one.Y), one.IsGhost)).OfType<Presence>()];
        // Needs People, so it comes second. A lookup gives an empty sequence for a tile where
        // nobody is.
        _byTile = People.ToLookup(static one => one.Tile);
    }

    internal int Id { get; }

    internal Presence[] People { get; }

    /// <summary>
    /// Place 23 on a map 20 wide is tile 3,1.
    /// </summary>
    internal IEnumerable<Tile> Circles => Enumerable.Range(0, _map.Width * _map.Height)
        .Select(place => new Tile(Id, place % _map.Width, place / _map.Width)).Where(IsCircle);

    internal IEnumerable<Presence> this[Tile tile] => _byTile[tile];

    /// <returns>None for a map that nobody has made.</returns>
    internal static Chart? Of(int id)
    {
        if (GameMap.Instance is { Map: { } here } live && live.MapId == id)
            return new(id, here, live.Events.Where(static one => one.Active).Select(static one => (one.Event, one.X, one.Y, one.Through)));
        if (!_farAway.TryGetValue(id, out var map))
            _farAway[id] = map = Database.MapSettings.Find(id) == null ? null : MapFileReader.LoadMap(id);
        // From the file, events stand where they start, and none is a ghost.
        return map == null ? null : new(id, map, map.Events.Select(static one => (one, one.TileX, one.TileY, false)));
    }

    internal bool IsCircle(Tile tile) => _chipset.TerrainTagData[Ground(tile)] == GameMap.TERRAIN_TAG_FLYING_CIRCLE;

    internal bool IsWater(Tile tile) => _chipset.TerrainTagData[Ground(tile)] == GameMap.TERRAIN_TAG_WATER;

    /// <summary>She swims as well as she walks.</summary>
    internal bool LeadsOn(Tile from, Direction way) => IsOpen(from, way) && IsOpen(from.Towards(way), way.Reversed());

    /// <summary>On her feet, unless something happens only on her knees.</summary>
    private static Presence? Meet(Event record, Tile tile, bool isGhost)
    {
        // The last page that holds wins, once for each posture. A touch page that comes up only on
        // her knees is preferred even while she stands, and marked with NeedsCrawling; otherwise
        // her present posture decides, and an event without a page is left out.
        var low = Array.FindLast(record.EventPages, static page => Holds(page.PageConditions, crawls: true));
        var upright = Array.FindLast(record.EventPages, static page => Holds(page.PageConditions, crawls: false));
        return low != upright && low is { Trigger: Trigger.PlayerTouch }
            && upright?.Trigger != Trigger.PlayerTouch ? new(record, tile, low, NeedsCrawling: true, isGhost)
            : (MainData.GamePlayer.IsCrawling ? low : upright) is { } page ? new(record, tile, page, NeedsCrawling: false, isGhost)
            : null;
    }

    private static bool Holds(EventPageCondition page, bool crawls)
    {
        return (!page.UsesSwitchOne || IsOn(page.SwitchOneId)) && (!page.UsesSwitchTwo || IsOn(page.SwitchTwoId))
            && (!page.UsesVariable || page.ComparisonOperator.Holds(MainData.GetVariable(page.VariableId), page.VariableValue))
            && (!page.UsesItem || MainData.PlayerData.TotalOfItem(page.ItemId) > 0) && (!page.UsesActor || MainData.PlayerData.IsActorInParty(page.ActorId));

        bool IsOn(int id) => id == CRAWLING ? crawls : MainData.GetSwitch(id);
    }

    /// <summary>
    /// Rows lie one after another, and the tile has to be on the map.
    /// </summary>
    private int Ground(Tile tile) => GameMap.ChipsetIndex(_map.LowerLayerTiles[tile.X + tile.Y * _map.Width]);

    private bool IsOpen(Tile tile, Direction side)
    {
        // As uint a negative coordinate becomes huge, so one comparison catches both edges.
        if ((uint)tile.X >= _map.Width || (uint)tile.Y >= _map.Height)
            return false;
        var floor = _chipset.UpperPassability[_map.UpperLayerTiles[tile.X + tile.Y * _map.Width] - GameMap.BLOCK_F];
        // The upper tile decides by itself unless it is flagged Above. Then the ground beneath
        // counts, and water is open.
        var open = !floor.HasFlag(Passable.Above) ? floor : IsWater(tile) ? Chipset.OPEN : _chipset.LowerPassability[Ground(tile)];
        return (open & GameMap.DirToMask(side)) != 0;
    }
}
