namespace Quillmere;

/// <summary>
/// The map that the player is on. There is one at a time, and it goes along from map to map: setting up a new one
/// replaces what belongs to the place and keeps the rest. Its frame is in GameMap.Update.cs.
/// </summary>
public sealed partial class GameMap
{
    public const int DUNGEON_KEY_ITEM_ID = 34;
    public const int DUNGEON_GOLD_KEY_ITEM_ID = 35;

    private const int AMBIENT_FADE = 1000;
    private const int CALL_COMMON_EVENT = 1005;
    private const int KEYS_FROM_RIGHT = 52, KEYS_TOP = 8;

    private static readonly Color BORDER_COLOR = new(0.009803922f, 0.009803922f, 0.009803922f);

    private readonly GameScreen _screen;
    private readonly TutorialManager _tutorialManager = new();
    private readonly GameTimer _timer = new();
    private readonly SideBars _sideBars;
    private GatheringNodeManager _gatheringNodes;
    private KeyDisplay? _keyDisplay;
    private int _previousMapId = -1;
    private bool _disposed;

    public GameMap(GameScreen screen)
    {
        Instance = this;
        _screen = screen;
        Interpreter = new GameInterpreter(screen, 0, isMainInterpreter: true);
        _sideBars = new SideBars(screen);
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
            _changeableEvents = Array.FindAll(value, static ev => ev.HasConditions);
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
        SortCharacters();
        RecheckTriggers();
        UpdateEventZValues();
    }

    /// <summary>Starts the music that belongs here. A map without any keeps what is playing.</summary>
    public void PlayBgm()
    {
        if (MapSettings?.BackgroundMusic is not { name.Length: > 0 } music)
            return;
        MainData.SaveData.System.CurrentMusic = music;
        AudioInterface.PlayOrStopMusic(music);
    }

    public bool IsTutorialRunning => _tutorialManager.IsRunning;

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
        DisposeScenery();
    }

    internal static void StartOver() => Instance = null;

    private void SetupCommon(Map newMap, bool fromSave)
    {
        int previousMapId = _previousMapId;
        MapId = _previousMapId = newMap.Id;
        Map = newMap;
        Polls?.ActivatePolling();
        Events = [];
        BorderColor = BORDER_COLOR;
        ForgetWhoWasWaiting();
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
    private static bool IsRoamingEnemy(Event record) => record.EventPages is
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
