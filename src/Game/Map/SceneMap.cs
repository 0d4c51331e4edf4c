namespace Quillmere;

/// <summary>
/// The field: the map with everyone on it, while the player walks there. What scripts and the player ask for opens from here:
/// see SceneMap.Requests.cs.
/// </summary>
public sealed partial class SceneMap : GameScene
{
    private const float AUTOSAVE_ON_MAP_CHANGE_COOLDOWN = 15;

    // When somebody has asked for a save. The next scene begins sooner than this, if there is one.
    private const float SHORT_AUTOSAVE_COOLDOWN = 0.5f;

    // After so many transfers, pictures and sounds that nobody uses any more are let go.
    private const int TRANSFERS_BETWEEN_CLEANINGS = 8;

    private static readonly string[] ASSET_PACKS = ["CharSet", "Picture", "Panorama", "Weather", "ChipSet", "FaceSet", "Battle"];

    private readonly GameMap _gameMap;
    private readonly GameScreen _screen;
    private readonly AutosaveMonitor _autosaveMonitor = new();
    private ChatWindow? _chatWindow;
    private int _loadedMapResources;
    private bool _everythingPausedForChat;
    private float _autosaveCooldown = AUTOSAVE_ON_MAP_CHANGE_COOLDOWN;

    // None while a battle lies over the map: it asks for a save by itself.
    private string? _beforeTheMenu;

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

    public override string[] RequiredAssetPacks => ASSET_PACKS;

    public override GameSceneType GameSceneType => GameSceneType.World;

    /// <summary>The map goes on while the picture fades.</summary>
    public override bool PauseWhileTransitioning => false;

    /// <summary>A transfer is under way: nobody starts a script now.</summary>
    public bool PlayerTeleporting { get; set; }

    /// <summary>Nothing is going on but the player's own walking, and nothing has for a while.</summary>
    public bool CanAutosave => _autosaveCooldown <= 0
        && (MainData.GamePlayer.IsMovingDueToPlayerInput || (!ScriptIsRunning && MainData.GamePlayer.IsMovable));

    public (int X, int Y) PreviousPlayerPosition => _autosaveMonitor.PreviousPlayerPosition;

    private bool LoadedFromSave { get; }

    private bool ScriptIsRunning => _gameMap.Interpreter.IsRunning || _gameMap.IsAnyEventStarting;

    // What a fight has brought is saved before anybody looks at it, and before the next creature comes.
    private float QuietBeforeAutosave => !_autosaveMonitor.IsDue ? AUTOSAVE_ON_MAP_CHANGE_COOLDOWN
        : GameTemp.LevelUpCharacters.Count > 0 || _autosaveMonitor.IsUrgent ? 0 : SHORT_AUTOSAVE_COOLDOWN;

    public override void Start()
    {
        base.Start();
        _chatWindow = new ChatWindow(backgroundOpacity: 0);
        if (LoadedFromSave)
            _screen.CreatePicturesFromSave();
        _gameMap.RecheckTriggers();
        // Before the first scripts run: they change what is drawn.
        Spriteset = new SpritesetMap(_screen, _gameMap);
        _gameMap.Update(parallelUpdate: true);
        Spriteset.Update();
        _gameMap.UpdatePanoramas();
    }

    public override void Update()
    {
        if (GameTemp.ResetPending)
        {
            GameTemp.ResetPending = false;
            PlayerSettings.Reset(preselectEpilogue: false, dontStopAudio: false);
            return;
        }
        UpdateAutosave();
        _gameMap.Polls?.Visible = !_chatWindow!.Visible;
        _gameMap.Credits.SetHidden(_chatWindow!.Visible);
        UpdateGamePause();
        if (_everythingPausedForChat)
        {
            UpdateNews();
            _screen.Update();
            _chatWindow!.Update();
            return;
        }
        bool wasTransitioning = TransitionManager.IsTransitioning;
        _gameMap.Update(parallelUpdate: false);
        UpdateNews();
        Spriteset!.Update();
        _gameMap.UpdateClouds(_screen);
        _gameMap.UpdateBorders(_gameMap.Map, Spriteset.Tilemap);
        _gameMap.UpdatePanoramas();
        _chatWindow!.Update();
        if (!wasTransitioning && !GameMessage.Visible && !_chatWindow.Visible && !MainData.GamePlayer.IsMoving && ServeRequest())
            _autosaveMonitor.HideSaveMessage();
    }

    public override void Pause()
    {
        base.Pause();
        _gameMap.Credits.SetHidden(true);
        _gameMap.Polls?.Visible = false;
        _screen.HideNonWeatherParticleEffects();
        _beforeTheMenu = _beginsBattle ? null : MainData.Snapshot();
        // It rains on while a battle fades in.
        if (!_beginsBattle)
            _screen.PauseWeather();
        _beginsBattle = false;
    }

    public override void Resume()
    {
        base.Resume();
        _gameMap.Credits.SetHidden(false);
        _screen.ResumeWeather();
        _screen.ShowNonWeatherParticleEffects();
        if (_eraseScreenAfterBattle)
            TransitionManager.InstantlyShowErasedScreen();
        _eraseScreenAfterBattle = false;
        if (_beforeTheMenu == null)
            _gameMap.SetTheStage();
        // Forged, learned, bought or chosen: nobody should have to do it again after the next fight.
        else if (_beforeTheMenu != MainData.Snapshot())
            AutosaveSoon(isUrgent: true);
        _beforeTheMenu = null;
    }

    public override void ToggleVisibility(bool visible)
    {
        base.ToggleVisibility(visible);
        if (visible != _gameMap.Visible)
            _screen.ClearNotifications();
        Spriteset?.Visible = visible;
        _gameMap.Visible = visible;
        _autosaveMonitor.Visible = visible;
    }

    public override void Dispose()
    {
        base.Dispose();
        Spriteset?.Dispose();
        _gameMap.Dispose();
        _screen.DestroyPictures();
        _screen.StopWeather();
        _chatWindow?.Dispose();
        _autosaveMonitor.Dispose();
    }

    /// <param name="playerPosition">Where the loaded game will begin; when left out, where the player stands or stood last.</param>
    public void Autosave((int X, int Y)? playerPosition, bool captureScreenshot) => _autosaveMonitor.Autosave(playerPosition, captureScreenshot);

    /// <summary>Saves as far as a script has come, without a frame that could be felt.</summary>
    /// <returns>False as long as the script has to ask again.</returns>
    public bool AutosaveScene() => !SaveCreator.MayAutosave || _autosaveMonitor.AutosaveUnnoticed();

    /// <summary>Something was done that nobody should have to do again: saves when the scene is over.</summary>
    /// <param name="isUrgent">The next moment may already undo it.</param>
    public void AutosaveSoon(bool isUrgent = false)
    {
        _autosaveMonitor.IsDue = true;
        _autosaveMonitor.IsUrgent |= isUrgent;
        _autosaveCooldown = QuietBeforeAutosave;
    }

    public void CaptureScreenshotForSave() => _autosaveMonitor.CaptureScreenshotForSave();

    /// <summary>What a script has just done shouldn't be saved half seen.</summary>
    public void MainEventDoneExecuting()
    {
        _autosaveMonitor.HasNews = true;
        _autosaveCooldown = QuietBeforeAutosave;
    }

    /// <returns>False when there is no such place. The player then stays where he is.</returns>
    public bool TeleportPlayer(int mapId, int x, int y, Direction direction)
    {
        PlayerTeleporting = false;
        _autosaveCooldown = QuietBeforeAutosave;
        var player = MainData.GamePlayer;
        bool isNewMap = mapId != _gameMap.MapId;
        var map = isNewMap ? PlayerSettings.LoadMap(mapId) : _gameMap.Map;
        if (map == null || x < 0 || y < 0 || x >= map.Width || y >= map.Height)
            return false;
        if (isNewMap)
        {
            _screen.ClearNonWeatherParticleSystems();
            player.SpritePattern = 1;
            _gameMap.Setup(map);
            player.MapId = mapId;
        }
        _autosaveMonitor.ForgetTiles();
        player.Opacity = 255;
        player.ArriveAt(x, y, direction);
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

    /// <param name="cause">Whoever has stepped onto it came from another tile.</param>
    internal void RememberTheWayBack(GameEvent cause)
    {
        var player = MainData.GamePlayer;
        bool wasSteppedOn = cause.IsTouchTrigger && (cause.X, cause.Y) == (player.X, player.Y);
        var (x, y) = wasSteppedOn ? PreviousPlayerPosition : (player.X, player.Y);
        MainData.SaveData.BeforeTheScene = new() { MapId = _gameMap.MapId, TileX = x, TileY = y };
    }

    /// <summary>The player stands where the scene began, on a map that knows nothing of it.</summary>
    internal void LeaveTheScene()
    {
        var player = MainData.GamePlayer;
        var (map, x, y) = (_gameMap.MapId, player.X, player.Y);
        _gameMap.Leave();
        if (MainData.SaveData.BeforeTheScene is not { MapId: > 0 } place || !TeleportPlayer(place.MapId, place.TileX, place.TileY, player.Direction))
        {
            TeleportPlayer(map, x, y, player.Direction);
            player.LeaveLockedPlace(avoidsBosses: true);
        }
        AutosaveSoon();
    }

    // The screen for new levels would hide them half faded in.
    private void UpdateNews()
    {
        if (!IsAboutToLevelUp)
            _screen.UpdateNotifications();
    }

    private void UpdateAutosave()
    {
        _autosaveMonitor.Update(CanAutosave && !ScriptIsRunning && !MainData.GamePlayer.IsMoving);
        if (_autosaveCooldown > 0)
            _autosaveCooldown -= GameTime.DeltaTime;
    }

    // Some messages stop the world until they are read.
    private void UpdateGamePause()
    {
        bool pauses = _chatWindow!.Visible && !GameMessage.AllowOtherEventsToMove;
        if (pauses == _everythingPausedForChat)
            return;
        _everythingPausedForChat = pauses;
        if (pauses)
        {
            _screen.PauseWeather();
            _screen.PauseNonWeatherParticleEffects();
        }
        else
        {
            _screen.ResumeWeather();
            _screen.ResumeNonWeatherParticleEffects();
        }
    }
}
