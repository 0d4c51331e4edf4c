namespace Quillmere;

/// <summary>The field: the map with everyone on it, while the player walks there.</summary>
public sealed class SceneMap : GameScene
{
    private const float AUTOSAVE_ON_MAP_CHANGE_COOLDOWN = 15;

    // After so many transfers, pictures and sounds that nobody uses any more are let go.
    private const int TRANSFERS_BETWEEN_CLEANINGS = 8;

    private readonly GameMap _gameMap;
    private readonly GameScreen _screen;
    private readonly AutosaveMonitor _autosaveMonitor = new();
    private int _loadedMapResources;
    private float _autosaveCooldown = AUTOSAVE_ON_MAP_CHANGE_COOLDOWN;

    public SceneMap(bool loadedFromSave, GameMap gameMap, GameScreen screen)
    {
        Instance = this;
        _gameMap = gameMap;
        _screen = screen;
        LoadedFromSave = loadedFromSave;
    }

    /// <summary>None before the first map was entered.</summary>
    public static SceneMap? Instance { get; private set; }

    /// <summary>None before the scene has started.</summary>
    public SpritesetMap? Spriteset { get; private set; }

    public override GameSceneType GameSceneType => GameSceneType.World;

    /// <summary>The map goes on while the picture fades.</summary>
    public override bool PauseWhileTransitioning => false;

    /// <summary>A transfer is under way: nobody starts a script now.</summary>
    public bool PlayerTeleporting { get; set; }

    /// <summary>Nothing is going on but the player's own walking, and nothing has for a while.</summary>
    public bool CanAutosave => _autosaveCooldown <= 0
        && (MainData.GamePlayer.IsMovingDueToPlayerInput || (!_gameMap.Interpreter.IsRunning && !_gameMap.IsAnyEventStarting && MainData.GamePlayer.IsMovable));

    public (int X, int Y) PreviousPlayerPosition => _autosaveMonitor.PreviousPlayerPosition;

    private bool LoadedFromSave { get; }

    public override void Start()
    {
        base.Start();
        if (!CanStart)
            return;
        if (LoadedFromSave)
            _screen.CreatePicturesFromSave();
        _gameMap.RecheckTriggers();
        _gameMap.Update(parallelUpdate: true);
        Spriteset = new SpritesetMap(_screen, _gameMap);
        _gameMap.UpdatePanoramas();
    }

    public override void Update()
    {
        _autosaveMonitor.Update(CanAutosave && !MainData.GamePlayer.IsMoving);
        if (_autosaveCooldown > 0)
            _autosaveCooldown -= GameTime.DeltaTime;
        _gameMap.Update(parallelUpdate: false);
        _screen.UpdateNotifications();
        Spriteset!.Update();
        _gameMap.UpdateClouds(_screen);
        _gameMap.UpdateBorders(Spriteset.Tilemap);
        _gameMap.UpdatePanoramas();
    }

    public override void Pause()
    {
        base.Pause();
        _screen.HideNonWeatherParticleEffects();
        _screen.PauseWeather();
    }

    public override void Resume()
    {
        base.Resume();
        _screen.ResumeWeather();
        _screen.ShowNonWeatherParticleEffects();
    }

    public override void ToggleVisibility(bool visible)
    {
        base.ToggleVisibility(visible);
        if (Spriteset != null)
            Spriteset.Visible = visible;
        _gameMap.Visible = visible;
        _autosaveMonitor.Visible = visible;
        _screen.ClearNotifications();
    }

    public override void Dispose()
    {
        base.Dispose();
        Spriteset?.Dispose();
        _gameMap.Dispose();
        _screen.DestroyPictures();
        _screen.StopWeather();
        _autosaveMonitor.Dispose();
    }

    /// <param name="playerPosition">Where the loaded game will begin; when left out, where the player stands or stood last.</param>
    public void Autosave((int X, int Y)? playerPosition, bool captureScreenshot) => _autosaveMonitor.Autosave(playerPosition, captureScreenshot);

    public void CaptureScreenshotForSave() => _autosaveMonitor.CaptureScreenshotForSave();

    /// <summary>What a script has just done shouldn't be saved half seen.</summary>
    public void MainEventDoneExecuting() => _autosaveCooldown = AUTOSAVE_ON_MAP_CHANGE_COOLDOWN;

    /// <returns>False when there is no such map. The player then stays where he is.</returns>
    public bool TeleportPlayer(int mapId, int x, int y, Direction direction)
    {
        PlayerTeleporting = false;
        _autosaveCooldown = AUTOSAVE_ON_MAP_CHANGE_COOLDOWN;
        var player = MainData.GamePlayer;
        bool isNewMap = mapId != _gameMap.MapId;
        if (isNewMap)
        {
            if (MapFileReader.LoadMap(mapId) is not { } newMap)
                return false;
            _screen.ClearNonWeatherParticleSystems();
            player.SpritePattern = 1;
            _gameMap.Setup(newMap);
            player.MapId = mapId;
        }
        player.Opacity = 255;
        player.MoveTo(x, y);
        player.Direction = player.SpriteDirection = direction;
        if (isNewMap)
        {
            Spriteset?.Dispose();
            _screen.DestroyPictures();
            _screen.StopWeather();
            Spriteset = new SpritesetMap(_screen, _gameMap);
        }
        _gameMap.RecheckTriggers();
        _gameMap.Update(parallelUpdate: true);
        Spriteset!.Update();
        if (++_loadedMapResources == TRANSFERS_BETWEEN_CLEANINGS)
        {
            _loadedMapResources = 0;
            Resources.FreeUnused();
        }
        return true;
    }

    internal static new void StartOver() => Instance = null;
}
