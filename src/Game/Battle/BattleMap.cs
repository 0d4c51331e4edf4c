/*
 * Builds a battle's ground from a map record and keeps it moving: tiles, light, background and
 * events with their sprites. IdFor chooses the map, the constructor loads it and sorts the events
 * into spots for battlers and plain scenery. Prepare runs the events that set the stage before the
 * fade-in, and Update then goes on each frame, starting the in-battle events the first time. A
 * GameMap must already exist, because events, clouds and borders work through it.
 */
namespace Quillmere;

/// <summary>The ground of a battle: an ordinary map, whose events mark where one stands and hold what is said between the blows.</summary>
public sealed class BattleMap : IDisposable
{
    private const int DEFAULT_MAP = 150;
    private const int ROAD = 155, ROAD_AFTER_THE_RAIN = 356, HAS_RAINED_SWITCH = 404;
    private const int CELLS_LEFT = 48, LARGE_CELLS_LEFT = 109;

    private readonly GameMap _gameMap = GameMap.Instance!;
    private readonly GameScreen _screen = GameScreen.BattleScreen;
    private readonly Map _map;
    private readonly Tilemap _tilemap;
    private readonly MapLightingLayers _mapLightingLayers;
    private readonly Panorama? _background;
    private readonly GameEvent[] _events;
    private readonly GameSprite[] _sprites;
    private bool _hasBeenUpdated;

    public BattleMap(int mapId)
    {
        // Thrown before anything is built, so there is nothing to dispose of when the map is
        // missing.
        _map = MapFileReader.LoadMap(mapId) ?? throw new InvalidDataException($"Map does not exist: {mapId}");
        _tilemap = new Tilemap(_map, _screen);
        _mapLightingLayers = new MapLightingLayers(mapId, "", "");
        // The place in this order becomes part of the drawing order below, so each event needs its
        // weight at once. Events of equal weight keep the order they have in the map.
        _events = [.. _map.Events
            .Select(record => new GameEvent(_gameMap, _screen, mapId, record, interpreterDisabled: true, immediatelyCalculateZWeight: true))
            .OrderBy(static ev => ev.ZWeight)];
        string chipset = Database.Chipsets.Find(_map.ChipsetId)?.TextureName ?? "";
        _sprites = Array.ConvertAll(_events, ev => new GameSprite(ev, chipset, _screen));
        for (int i = 0; i < _events.Length; i++)
        {
            // Every battler has room in front of it for what happens to it.
            int standing = (int)ZLayer.BattleSprites + 1 + 2 * i;
            // Spots lie two apart: the fourth event, i = 3, stands at BattleSprites + 7 and the
            // fifth at + 9, which leaves + 8 free between them. An event that is no spot is
            // ordered by its layer, and within it by i.
            _events[i].Z = Spots.Add(_events[i].Event, standing) ? standing : i + DrawOrder.SortingOrderOf(_events[i].EventLayer);
        }
        // A map without a background of its own borrows the one of the map the player came from,
        // if there is one.
        string background = string.IsNullOrWhiteSpace(_map.BackgroundTextureName)
            ? SceneMap.Instance?.Spriteset?.MapBackground?.TextureName ?? ""
            : _map.BackgroundTextureName;
        if (background.Length > 0)
            _background = Panorama.BehindMap(_screen, background, _map.BackgroundHorizontalScrollSpeed);
    }

    public int MapId => _map.Id;

    public BattleSpots Spots { get; } = new();

    /// <summary>
    /// An event that was made inactive doesn't count, even if its interpreter is still running.
    /// </summary>
    public bool HasRunningEvent => Array.Exists(_events, static ev => ev is { InterpreterRunning: true, Active: true });

    /// <summary>The script's wish goes before the troop's, and that before the place's.</summary>
    public static int IdFor(Troop troop, int? wish)
    {
        // Without a wish and with a troop map of 0, the settings of the present map decide. Only
        // null passes a wish over: a wish of 0 goes straight to the default map.
        int id = wish ?? (troop.MapId > 0 ? troop.MapId : GameMap.Instance?.MapSettings?.BattleMapId ?? 0);
        // The swap applies wherever the number came from: 155 becomes 356 once the switch is on,
        // even if a script asked for 155.
        if (id != 0)
            return id == ROAD && MainData.GetSwitch(HAS_RAINED_SWITCH) ? ROAD_AFTER_THE_RAIN : id;
        Logging.LogError("Map and troop do not have a battle map ID!  Using map with ID 150 instead.");
        return DEFAULT_MAP;
    }

    public GameEvent? GetEvent(int eventId) => Array.Find(_events, ev => ev.Id == eventId);

    /// <param name="eventId">Where it plays. None: over the whole screen.</param>
    public BattleAnimation Play(Animation animation, int? eventId)
    {
        // An id that no event has is treated like none, and the animation plays in the middle.
        // Otherwise the tile becomes pixels, and only x is shifted, by 48 or, for large cells,
        // 109.
        var (x, y) = eventId is { } id && GetEvent(id) is { } place
            ? (place.X * PlayerSettings.TILE_SIZE - (animation.HasLargeCellSize ? LARGE_CELLS_LEFT : CELLS_LEFT), place.Y * PlayerSettings.TILE_SIZE)
            : (GameScreen.MiddleX, GameScreen.MiddleY);
        return new BattleAnimation(_screen, animation, x, y, (int)ZLayer.BattleAnimations);
    }

    /// <summary>Runs what sets the stage, and puts everything into its place before the picture fades in.</summary>
    public void Prepare()
    {
        _screen.UpdateNotifications();
        _screen.Update();
        // Run before the scenery is updated, so that what these events change is already in the
        // first picture.
        RunOnce(static ev => ev.AutorunBeforeBattleFadeIn);
        UpdateScenery();
    }

    public void Update()
    {
        // Once only, on the first update after Prepare, which leaves the mark alone.
        if (!_hasBeenUpdated)
            RunOnce(static ev => ev.AutorunInBattle);
        _hasBeenUpdated = true;
        UpdateScenery();
    }

    public void Dispose()
    {
        _mapLightingLayers.Dispose();
        _tilemap.Dispose();
        _background?.Dispose();
        foreach (var sprite in _sprites)
            sprite.Dispose();
    }

    private void RunOnce(Predicate<GameEvent> isDue)
    {
        // The events were made with their interpreters disabled, so they have to be forced. Those
        // due are gathered first, so what one of them does can't change who else runs.
        foreach (var ev in Array.FindAll(_events, isDue))
            ev.ForceRunInterpreter();
    }

    private void UpdateScenery()
    {
        _tilemap.Update();
        _mapLightingLayers.Update(_screen);
        _background?.Update(_screen);
        foreach (var ev in _events)
        {
            ev.UpdateParallel(false);
            ev.Update();
        }
        // After all events, so that each sprite shows where its event stands in this frame and not
        // in the last.
        foreach (var sprite in _sprites)
            sprite.Update();
        _gameMap.UpdateClouds(_screen);
        _gameMap.UpdateBorders(_map, _tilemap);
    }
}
