namespace Quillmere.Tests;

/// <summary>
/// A map of a few characters, with the player on it. '.' is open ground, '#' a wall,
/// '~' deep and '-' shallow water, 'o' a circle to land on.
/// </summary>
internal static class SmallMap
{
    public const int ID = 900;

    private const int WATER = 0, OPEN = 18, WALL = 19, SHALLOW = 20, CIRCLE = 21;

    /// <param name="rows">The ground. The player, '@', stands on open ground.</param>
    public static GameRun Enter(string rows, params Event[] events) => Enter(rows, [], events);

    /// <param name="files">Join the game's own, or stand in for them.</param>
    public static GameRun Enter(string rows, (string Path, string Text)[] files, params Event[] events)
    {
        string[] lines = rows.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var map = new Map
        {
            Width = lines[0].Length,
            Height = lines.Length,
            LowerLayerTiles = [.. lines.SelectMany(static line => line.Select(TileOf))],
            UpperLayerTiles = [.. lines.SelectMany(static line => line.Select(static _ => GameMap.BLOCK_F))],
            Events = events,
        };
        var game = GameRun.FromTitle(
        [
            ($"Data/Maps/Map0{ID}.json", Json.Write(map)),
            ("Data/chipsets.json", Json.Write(new ChipsetsContainer { Data = [Ground()] })),
            ("Data/mapSettings.json", Json.Write(new MapSettingsContainer { Data = [new MapSettings { Id = ID }] })),
            .. files,
        ]);
        int start = string.Concat(lines).IndexOf('@');
        Begin(Math.Max(start, 0) % map.Width, Math.Max(start, 0) / map.Width);
        return game;
    }

    /// <summary>Begins a new game there, from the title.</summary>
    public static void Begin(int x, int y) => PlayerSettings.StartOnMap(ID, x, y);

    /// <summary>Someone with one page.</summary>
    public static Event Person(int id, int x, int y, EventPage? page = null) => new() { Id = id, TileX = x, TileY = y, EventPages = [page ?? Standing()] };

    public static EventPage Standing(Trigger trigger = Trigger.ActionButton, params EventCommand[] script) => new()
    {
        MoveType = MoveType.Stationary,
        MoveSpeed = 4,
        EventLayer = EventLayer.SameAsCharacters,
        Trigger = trigger,
        EventCommands = script,
    };

    public static EventCommand Command(EventCode code, params int[] parameters) => new() { CommandCode = (int)code, CommandParameters = parameters };

    private static int TileOf(char ground) => ground switch
    {
        '~' => WATER,
        '#' => GameMap.BLOCK_E + WALL - OPEN,
        '-' => GameMap.BLOCK_E + SHALLOW - OPEN,
        'o' => GameMap.BLOCK_E + CIRCLE - OPEN,
        _ => GameMap.BLOCK_E,
    };

    private static Chipset Ground()
    {
        var chipset = new Chipset { Id = 1 };
        chipset.Init();
        chipset.TerrainTagData[WATER] = GameMap.TERRAIN_TAG_WATER;
        chipset.TerrainTagData[CIRCLE] = GameMap.TERRAIN_TAG_FLYING_CIRCLE;
        chipset.TerrainTagData[SHALLOW] = GameMap.TERRAIN_TAG_SHALLOW_WATER;
        chipset.LowerPassability[WATER] = chipset.LowerPassability[WALL] = Passable.None;
        return chipset;
    }
}
