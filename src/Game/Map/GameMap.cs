namespace Quillmere;

/// <summary>
/// The map that the player is on. There is one at a time, and it goes along from map to map: setting up a new one
/// replaces what belongs to the place and keeps the rest.
/// </summary>
public sealed class GameMap
{
    public const int DUNGEON_KEY_ITEM_ID = 34;
    public const int DUNGEON_GOLD_KEY_ITEM_ID = 35;

    public const int TERRAIN_TAG_WATER = 5;
    public const int TERRAIN_TAG_FLYING_CIRCLE = 7;
    public const int TERRAIN_TAG_OUTSIDE = 9;
    public const int TERRAIN_TAG_SHALLOW_WATER = 101;
    public const int TERRAIN_TAG_BLOOD = 102;

    /// <summary>The first tile ids: of animated tiles, of tiles that fit their neighbours, of plain ones, of the upper layer.</summary>
    public const int BLOCK_C = 3000, BLOCK_D = 4000, BLOCK_E = 5000, BLOCK_F = 10000;

    private const int PIECES = 50;
    private const int LAST_TAGGED_TILE = 5143;
    private const int AMBIENT_FADE = 1000;
    private const int CALL_COMMON_EVENT = 1005;
    private const int KEYS_FROM_RIGHT = 52, KEYS_TOP = 8;

    private static readonly Color BORDER_COLOR = new(0.009803922f, 0.009803922f, 0.009803922f);

    private readonly GameScreen _screen;
    private readonly TutorialManager _tutorialManager = new();
    private readonly GameTimer _timer = new();
    private readonly SideBars _sideBars;
    private readonly MapScenery _scenery;
    private readonly Passability _ways;
    private readonly EventTurns _turns;
    private readonly DrawOrder _drawOrder = new();
    private GatheringNodeManager _gatheringNodes;
    private KeyDisplay? _keyDisplay;
    private int _previousMapId = -1;
    private bool _disposed;

    // It was brought into shape and is about to be seen.
    private bool _comesIntoView;

    public GameMap(GameScreen screen)
    {
        Instance = this;
        _screen = screen;
        Interpreter = new GameInterpreter(screen, 0, isMainInterpreter: true);
        _sideBars = new SideBars(screen);
        _scenery = new MapScenery(this, screen);
        _ways = new Passability(this);
        _turns = new EventTurns(this, screen);
        _gatheringNodes = new GatheringNodeManager(screen);
    }

    /// <summary>None only before the game has started.</summary>
    public static GameMap? Instance { get; private set; }

    /// <summary>The map's record. Setting up a map may change it; it belongs to this visit.</summary>
    public Map? Map { get; private set; }

    /// <summary>0 before the first set-up.</summary>
    public int MapId { get; private set; }

    public int Width => Map?.Width ?? 0;

    public int Height => Map?.Height ?? 0;

    /// <summary>None when the data has none for this map.</summary>
    public MapSettings? MapSettings { get; private set; }

    public Chipset Chipset { get; private set; } = new();

    public Passable[] LowerLayerPassages => Chipset.LowerPassability;

    public Passable[] UpperLayerPassages => Chipset.UpperPassability;

    /// <summary>In the order of the map's record.</summary>
    public GameEvent[] Events
    {
        get;
        private set
        {
            field = value;
            _turns.Watch(value);
            Places.Enter(value);
        }
    } = [];

    /// <summary>The enemies who roam the map and begin a battle at a touch.</summary>
    public List<GameEvent> AllEnemyEvents => [.. Events.Where(static ev => ev.Active && IsRoamingEnemy(ev.Event))];

    /// <summary>All that have a script. Made when the first map needs them: the logos don't wait for their file.</summary>
    public List<GameCommonEvent> CommonEvents => field ??=
        [.. Database.CommonEvents.Where(static record => record.EventCommands.Length > 0).Select(static record => new GameCommonEvent(record))];

    /// <summary>Runs the scripts that hold the player: one at a time.</summary>
    public GameInterpreter Interpreter { get; }

    /// <summary>None in a build without streaming.</summary>
    public StreamingPollManager? Polls { get; } = GameManager.Find()?.StreamingPollManager;

    /// <summary>What scripts show over the map.</summary>
    public CreditsPageManager Credits { get; } = new();

    /// <summary>The colour beside a map that is narrower than the screen.</summary>
    public Color BorderColor { get; set; } = BORDER_COLOR;

    public bool Visible
    {
        get;
        set
        {
            field = value;
            _timer.Visible = value;
            _keyDisplay?.Visible = value;
            foreach (var panorama in Panoramas)
                panorama.Visible = value;
        }
    } = true;

    public bool IsTutorialRunning => _tutorialManager.IsRunning;

    /// <summary>Those that scripts have added.</summary>
    public List<Panorama> Panoramas => _scenery.Panoramas;

    /// <summary>Event pages are looked at again before the next command or frame.</summary>
    public bool RecheckEventTriggers { get => _turns.RecheckEventTriggers; set => _turns.RecheckEventTriggers = value; }

    public bool RecheckCommonEventTriggers { get => _turns.RecheckCommonEventTriggers; set => _turns.RecheckCommonEventTriggers = value; }

    /// <summary>A script that holds the player is about to run.</summary>
    public bool IsAnyEventStarting => _turns.IsAnyEventStarting;

    /// <inheritdoc cref="EventTurns.IsAtPeace"/>
    internal bool IsAtPeace => _turns.IsAtPeace;

    internal EventPlaces Places { get; } = new();

    public static Passable DirToMask(Direction direction) => direction switch
    {
        Direction.Up => Passable.Up,
        Direction.Right => Passable.Right,
        Direction.Down => Passable.Down,
        Direction.Left => Passable.Left,
        _ => Passable.None,
    };

    /// <summary>Where a lower tile stands in the chipset's tables.</summary>
    public static int ChipsetIndex(int tileId) => tileId switch
    {
        < BLOCK_C => tileId / 1000,
        < BLOCK_D => (tileId - BLOCK_C) / PIECES + 3,
        < BLOCK_E => (tileId - BLOCK_D) / PIECES + 6,
        _ => tileId - BLOCK_E + 18,
    };

    /// <summary>The pieces of a wall that are its top, so that one may walk on them.</summary>
    public static bool IsWallTop(int tileId) =>
        tileId is >= BLOCK_D and < BLOCK_E && ((tileId - BLOCK_D) % PIECES) is >= 20 and <= 23 or >= 33 and <= 37 or 42 or 43 or 45 or 46;

    /// <summary>Enters a map that was loaded just now.</summary>
    public void Setup(Map newMap)
    {
        SetupCommon(newMap, fromSave: false);
        if (MapSettings is { } settings)
        {
            var save = MainData.SaveData;
            save.ShadowLayerName = settings.ShadowFileName;
            save.ShadowLayerOpacity = settings.ShadowLayerOpacity;
            save.LightLayerName = settings.LightFileName;
            save.LightLayerOpacity = settings.LightLayerOpacity;
        }
        SetChipset(newMap.ChipsetId);
        var events = new GameEvent[newMap.Events.Length];
        for (int i = 0; i < events.Length; i++)
        {
            var record = newMap.Events[i];
            _gatheringNodes.ConvertEventToGatheringNode(MapId, record);
            HideWaterKey(record);
            events[i] = new GameEvent(this, _screen, MapId, record, interpreterDisabled: false, immediatelyCalculateZWeight: false);
        }
        Events = events;
        // Those who share a tile lie on each other in the order of the map.
        foreach (var ev in events)
            ev.SetPosition(ev.X, ev.Y);
        _drawOrder.Enter(events);
        RecheckTriggers();
        UpdateEventZValues();
    }

    /// <summary>Whichever map comes next is entered anew, this one too.</summary>
    internal void Leave() => (MapId, _previousMapId) = (0, -1);

    /// <summary>Writes who is where and what is running into the live save tree.</summary>
    public void PrepareSave()
    {
        var save = MainData.SaveData;
        save.PlayerLocation = MainData.GamePlayer.GetSaveData();
        save.RunningEvents = Interpreter.GetSaveData();
        save.MapEvents = Array.ConvertAll(Events, static ev => ev.GetSaveData());
        save.RunningCommonEvents =
        [
            .. _turns.RunningCommonEvents.Select(static ev => new CommonEventSaveData { Id = ev.Id, RunningEvents = ev.GetSaveData() }),
        ];
        save.PickedGatheringNodes = _gatheringNodes.GetPickedGatheringNodesForSave();
        save.MapBorderColor = BorderColor;
        save.Panoramas = [.. Panoramas.Select(static panorama => panorama.GetSaveData())];
    }

    /// <summary>Enters the map on which a game was saved. The save is the live one already.</summary>
    public void SetupFromSave(Map newMap)
    {
        var save = MainData.SaveData;
        SetChipset(newMap.ChipsetId);
        SetupCommon(newMap, fromSave: true);
        if (save.MapBorderColor.A > 0)
            BorderColor = save.MapBorderColor;
        _gatheringNodes = new GatheringNodeManager(_screen);
        _gatheringNodes.LoadFromSave(save.PickedGatheringNodes);
        Interpreter.SetupFromSave(SavedScene.AsWrittenToday(save.RunningEvents, newMap.Events, CommonEvents), newMap.Id, 0);

        var events = new GameEvent[newMap.Events.Length];
        for (int i = 0; i < events.Length; i++)
        {
            var record = newMap.Events[i];
            _gatheringNodes.ConvertEventToGatheringNode(MapId, record);
            // Who came to the map after the save was made begins afresh.
            events[i] = Array.Find(save.MapEvents, data => data.Id == record.Id) is { } saved
                ? new GameEvent(this, _screen, MapId, record, saved, interpreterDisabled: false)
                : new GameEvent(this, _screen, MapId, record, interpreterDisabled: false, immediatelyCalculateZWeight: false);
            if (events[i].MoveRouteOverridden)
                AddPendingMove(events[i]);
        }
        Events = events;

        foreach (var commonEvent in CommonEvents)
            if (Array.Find(save.RunningCommonEvents, data => data.Id == commonEvent.Id) is { } saved)
                commonEvent.SetSaveData(saved.RunningEvents);

        foreach (var saved in save.Panoramas)
            Panoramas.Add(Panorama.FromSave(_screen, saved));
        newMap.BackgroundTextureName = save.MapBackgroundName;
        newMap.BackgroundHorizontalScrollSpeed = save.MapBackgroundScrollSpeed;
        if (MapSettings is { } settings)
        {
            if (string.IsNullOrWhiteSpace(save.ShadowLayerName))
                (save.ShadowLayerName, save.ShadowLayerOpacity) = (settings.ShadowFileName, settings.ShadowLayerOpacity);
            if (string.IsNullOrWhiteSpace(save.LightLayerName))
                (save.LightLayerName, save.LightLayerOpacity) = (settings.LightFileName, settings.LightLayerOpacity);
        }

        var player = MainData.GamePlayer;
        player.MoveTo(save.PlayerLocation.TileX, save.PlayerLocation.TileY);
        player.SetupAfterLoad();
        _drawOrder.Enter(events);
        RecheckTriggers();
        UpdateEventZValues();
    }

    /// <param name="parallelUpdate">Only what runs beside the game: brings a new map into shape before it is seen.</param>
    public void Update(bool parallelUpdate)
    {
        Credits.Update();
        bool comesIntoView = _comesIntoView;
        _comesIntoView = parallelUpdate;
        if (TransitionManager.IsTransitioning && !parallelUpdate)
        {
            if (comesIntoView)
                SetTheStage();
            _screen.Update();
            return;
        }
        RecheckTriggers();
        _keyDisplay?.Update();
        _scenery.UpdateAnimations();
        _turns.UpdateParallel(parallelUpdate);
        if (!parallelUpdate)
        {
            Polls?.Update();
            _timer.Update();
            _turns.UpdatePlay();
        }
        UpdateEventZValues();
    }

    /// <inheritdoc cref="EventTurns.SetTheStage"/>
    internal void SetTheStage() => _turns.SetTheStage();

    public bool IsValid(int x, int y) => x >= 0 && y >= 0 && x < Width && y < Height;

    /// <summary>What kind of ground it is.</summary>
    public int GetTerrainTag(int x, int y)
    {
        if (!IsValid(x, y))
            return TERRAIN_TAG_OUTSIDE;
        int tileId = Map!.LowerLayerTiles[x + y * Width];
        return Chipset.TerrainTagData[tileId <= LAST_TAGGED_TILE ? ChipsetIndex(tileId) : 0];
    }

    public GameEvent? GetEvent(int eventId)
    {
        foreach (var mapEvent in Events)
            if (mapEvent.Id == eventId)
                return mapEvent;
        return null;
    }

    /// <summary>The active ones, in a list of the caller's own.</summary>
    public List<GameEvent> GetEventsAtTile(int x, int y)
    {
        List<GameEvent> found = [];
        foreach (var mapEvent in Places[x, y])
            if (mapEvent.Active)
                found.Add(mapEvent);
        return found;
    }

    /// <param name="characterId">An event's id, or one of <see cref="CharacterEventIds"/>.</param>
    public GameCharacter? GetCharacter(int characterId)
    {
        switch (characterId)
        {
            case CharacterEventIds.Player:
                return MainData.GamePlayer;
            case CharacterEventIds.Boat or CharacterEventIds.Ship or CharacterEventIds.Airship:
                return null;
            case CharacterEventIds.ThisEvent:
                Logging.LogWarning("Cannot get character for 'This Event' when event ID is > 10000.  Pass the actual event ID into the GetCharacter method.");
                return null;
            default:
                return GetEvent(characterId);
        }
    }

    /// <param name="scrollSpeed">In pixels a second.</param>
    /// <param name="zOffset">Of several, the higher lie on top.</param>
    public void AddPanorama(string pictureName, float scrollSpeed, bool aboveTiles, Color color, bool affectedByTint, int zOffset) =>
        _scenery.AddPanorama(pictureName, scrollSpeed, aboveTiles, color, affectedByTint, zOffset);

    /// <summary>The clouds go by what lies behind the map.</summary>
    public void PanoramaChanged(string newPanoramaName) => _scenery.PanoramaChanged(newPanoramaName);

    public void ClearPanoramas() => _scenery.ClearPanoramas();

    public void UpdatePanoramas() => _scenery.UpdatePanoramas();

    /// <param name="screen">A battle has its own.</param>
    public void UpdateClouds(GameScreen screen) => _scenery.UpdateClouds(screen);

    /// <param name="screenScope">Over the whole screen instead of that character.</param>
    public void ShowAnimation(int animationId, int characterId, bool screenScope = false) => _scenery.ShowAnimation(animationId, characterId, screenScope);

    /// <summary>One is still playing.</summary>
    public bool IsBattleAnimationWaiting() => _scenery.IsBattleAnimationWaiting();

    /// <summary>What the tiles alone allow.</summary>
    public bool IsPassableTile(Passable sides, int tileIndex) => _ways.IsPassableTile(sides, tileIndex);

    /// <summary>Whether someone may step off a tile and onto the next one. Whoever is about to leave it gets the chance.</summary>
    public bool MakeWay(int x, int y, Direction direction, GameCharacter self, bool through) => _ways.MakeWay(x, y, direction, self, through);

    /// <summary>Whether a tile and who stands on it let someone in who goes this way.</summary>
    public bool IsPassable(int x, int y, Direction direction, GameCharacter? self) => _ways.IsPassable(x, y, direction, self);

    /// <summary>Whether one could talk to somebody across a tile. There is no such tile.</summary>
    public bool IsCounter(int x, int y) => false;

    /// <summary>Whether a jump may end on a tile.</summary>
    public bool IsLandable(int x, int y, GameCharacter? self) => _ways.IsLandable(x, y, self);

    /// <summary>Gives everyone on the map a sorting order: who stands lower is drawn later.</summary>
    public void UpdateEventZValues() => _drawOrder.UpdateEventZValues();

    /// <summary>For what covers those who stand on this row or farther back, and nobody nearer.</summary>
    internal int DrawOrderBefore(int row) => _drawOrder.Before((row + 1L) * Width * GameCharacter.TILE);

    /// <summary>Finds each event's page and each common event's turn anew, if something has changed that they may hang on.</summary>
    public void RecheckTriggers() => _turns.RecheckTriggers();

    public void RegisterEventStarting(GameEvent ev) => _turns.RegisterEventStarting(ev);

    public void UnregisterEventStarting(GameEvent ev) => _turns.UnregisterEventStarting(ev);

    public void RegisterCommonEventRunning(GameCommonEvent ev) => _turns.RegisterCommonEventRunning(ev);

    public void UnregisterCommonEventRunning(GameCommonEvent ev) => _turns.UnregisterCommonEventRunning(ev);

    /// <summary>Someone follows a script's route.</summary>
    public void AddPendingMove(GameCharacter character) => _turns.AddPendingMove(character);

    public void RemovePendingMove(GameCharacter character) => _turns.RemovePendingMove(character);

    /// <summary>Routes that go round and round don't count, nor do those of events that are gone.</summary>
    public bool IsAnyMovePending() => _turns.IsAnyMovePending();

    public void RemoveAllPendingMoves() => _turns.RemoveAllPendingMoves();

    /// <summary>Starts the music that belongs here. A map without any keeps what is playing.</summary>
    public void PlayBgm()
    {
        if (MapSettings?.BackgroundMusic is not { name.Length: > 0 } music)
            return;
        MainData.SaveData.System.CurrentMusic = music;
        AudioInterface.PlayOrStopMusicSoon(music);
    }

    /// <summary>Shows a hint, once in a game.</summary>
    /// <returns>True when it began.</returns>
    public bool ShowTutorial(Tutorials tutorial) => _tutorialManager.ShowTutorial(tutorial);

    public void PickGatheringNode(GameEvent nodeEvent, GatheringNode node) => _gatheringNodes.PickGatheringNode(nodeEvent, node);

    public bool CannotPickNode(GameEvent nodeEvent) => _gatheringNodes.CannotPickNode(nodeEvent);

    public void FinishPickingGatheringNode() => _gatheringNodes.FinishPickingGatheringNode();

    public void HideFishyGatheringNode() => _gatheringNodes.HideFishyGatheringNode();

    public void ToggleGatheringNodeAnimationsNearPlayer(int x, int y) => _gatheringNodes.ToggleGatheringNodeAnimationsNearPlayer(x, y);

    /// <summary>The player has found or used a key.</summary>
    public void ShowKeyNotification() => _keyDisplay?.Show();

    public void SetTimer(int seconds) => _timer.SetTime(seconds);

    public void StartTimer() => _timer.Start();

    public void StopTimer() => _timer.Stop();

    /// <param name="map">A battle has its own.</param>
    /// <param name="tilemap">None while no map is shown.</param>
    public void UpdateBorders(Map? map, Tilemap? tilemap) => _sideBars.Update(map, tilemap, BorderColor);

    public void Dispose()
    {
        if (_disposed)
            return;
        _disposed = true;
        _timer.Dispose();
        _sideBars.Destroy();
        _keyDisplay?.Dispose();
        Credits.Dispose();
        _scenery.Dispose();
    }

    internal static void StartOver() => Instance = null;

    private void SetupCommon(Map newMap, bool fromSave)
    {
        int previousMapId = _previousMapId;
        MapId = _previousMapId = newMap.Id;
        Map = newMap;
        Events = [];
        BorderColor = BORDER_COLOR;
        _turns.StartAnew();
        _screen.ClearPan();
        _screen.ClearShake();
        RecheckEventTriggers = RecheckCommonEventTriggers = true;
        if (MainData.GamePlayer.MoveRouteOverridden)
            AddPendingMove(MainData.GamePlayer);

        MapSettings = Database.MapSettings.Find(newMap.Id);
        if (MapSettings is not { } settings)
        {
            Logging.LogError("Map settings are missing for map ID: " + newMap.Id);
            return;
        }
        _keyDisplay?.Dispose();
        _keyDisplay = settings.AreaType == MapType.Dungeon
            ? new KeyDisplay(GameScreen.MaxScreenX - KEYS_FROM_RIGHT, KEYS_TOP, (int)ZLayer.BlackedOutScreen, DUNGEON_KEY_ITEM_ID)
            : null;
        if (newMap.Id != previousMapId && !fromSave)
        {
            PlayBgm();
            MainData.SaveData.System.CurrentAmbience = null;
            AudioInterface.FadeAmbient(AMBIENT_FADE);
        }
        _screen.Update();
    }

    private void SetChipset(int id)
    {
        if (Database.Chipsets.Find(id) is { } found)
        {
            Chipset = found;
            return;
        }
        Logging.LogError($"Map {MapId} lies on chipset {id}, which doesn't exist. All of it counts as open ground.");
        Chipset = new Chipset();
        Chipset.Init();
    }

    // Known by the shape of its script: it calls the common battle, and asks how that went.
    internal static bool IsRoamingEnemy(Event record) => record.EventPages is
    [
        {
            Trigger: Trigger.PlayerTouch or Trigger.EventTouch,
            EventCommands: [{ CommandCode: (int)EventCode.CallEvent or CALL_COMMON_EVENT }, { CommandCode: (int)EventCode.ConditionalBranch }, ..],
        },
    ];

    // A key that fell into the water is out of reach until its map says otherwise.
    private void HideWaterKey(Event record)
    {
        if (record.EventPages is [{ SpriteName: "Water and Keys", SpriteIndex: 3, SpritePattern: 0, SpriteDirection: 1 }, ..]
            && GetTerrainTag(record.TileX, record.TileY) == TERRAIN_TAG_WATER)
            record.EventPages = [new EventPage()];
    }
}
