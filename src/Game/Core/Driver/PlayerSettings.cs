using System.Globalization;

namespace Quillmere;

/// <summary>Drives the game: starts it, runs its frames, loads a saved one, goes back to the title.</summary>
public static class PlayerSettings
{
    /// <summary>Also written into every save.</summary>
    public const string VERSION = "v1.01";

    public const string EPILOGUE_PLAYTHROUGH_GUID = "epilogue";
    public const int TILE_SIZE = 16;
    public const int SCREEN_TILE_WIDTH = 256;

    public const float ExpertModeDamageMultiplier = 1.0f;
    public const float HardModeDamageMultiplier = 0.8f;
    public const float NormalModeDamageMultiplier = 0.7f;
    public const float StoryModeDamageMultiplier = 0.7f;

    // Fights scale HP by the factors of the blows.
    public const float ExpertModeHpMultiplier = 1.0f;
    public const float HardModeHpMultiplier = 0.9f;
    public const float NormalModeHpMultiplier = 0.8f;
    public const float StoryModeHpMultiplier = 0.8f;

    private const int MUSIC_FADE = 1000;

    // Whoever has sealed a letter knows how to make the wax, also in games from before there was a recipe.
    private const int SEALED_SWITCH = 2977, SEALING_WAX_RECIPE = 146;

    private const string SCENE_FAILURE_MESSAGE = "This screen could not be opened.";

    private static GameManager _gameManager = null!;
    private static GameInput _gameInput = null!;
    private static TesterKeys? _testerKeys;
    private static GameMap? _gameMap;
    private static GameConfiguration? _gameConfiguration;
    private static (string[] Lines, string[]?[]? Parameters)? _queuedError;

    /// <summary>For every number and text whose form depends on a culture.</summary>
    public static CultureInfo CultureInfo { get; } = CultureInfo.GetCultureInfo("en-US");

    /// <summary>One pixel of the display, in world units.</summary>
    public static float PixelSize => 1f / TILE_SIZE / ForceAspectRatio.Scale;

    /// <summary>The same in sixteenths of a virtual pixel, as maps scroll.</summary>
    public static int WorldPixelSize => ForceAspectRatio.Scale is 1 or 2 or 4 ? TILE_SIZE / ForceAspectRatio.Scale : 8;

    public static SaveCreator SaveCreator { get; } = new();

    /// <summary>Every blow to the party takes 1 point.</summary>
    public static bool InvulnerabilityEnabled { get; set; }

    /// <summary>Language testers' tools are unlocked.</summary>
    public static bool LqaEnabled => _testerKeys is { LqaEnabled: true };

    /// <summary>The player's next step may switch walking through walls on or off.</summary>
    public static bool ThroughButtonEnabled { get; set; }

    /// <summary>Cleared by the form when it closes. Until then the game stands still.</summary>
    public static bool ShowingBugReport { get; set; }

    /// <summary>Cleared by the form when it closes. Until then the game gets no input.</summary>
    public static bool ShowingLqaTools { get; set; }

    /// <summary>Someone is on the way.</summary>
    public static bool PlaythroughCurrentlyActive => MainData.PlayerData.Party.Length > 0;

    /// <summary>Whoever joins the party is made as the developers' preset says.</summary>
    public static bool UsePlayerPresets { get; set; }

    /// <summary>How developers start the game. Read when it is first asked for.</summary>
    public static GameConfiguration GameConfiguration =>
        _gameConfiguration ??= new GameConfigurationContainer().LoadFromDisk().Data.FirstOrDefault() ?? new GameConfiguration();

    internal static long RefreshRateAnomalyCount { get; set; }

    /// <summary>Starts the game. Unless testers want to be somewhere else at once, the title follows the logos.</summary>
    public static void Run(GameManager gameManager)
    {
        _gameManager = gameManager;
        _gameInput = new GameInput(gameManager.InputCanvas);
        _testerKeys = new TesterKeys(gameManager, _gameInput);
        _gameInput.InputManager.UpdateTouchSettings();
        _gameInput.InputManager.DisableTouchControls();
        GameScene.Init();
        GameScreen.Init();
        LanguageChoice.ForgetWhatCannotBeRead();
        Localization.Initialize();
        _gameMap = new GameMap(GameScreen.Instance);
        MainData.Reset(GameScreen.Instance, _gameMap);
        if (!QuickStarts.StartQuickly())
            GameScene.TransitionToScene(new SplashScreen(GameConfiguration.SkipSplashScreen), 0, dontHideCurrentScenes: true);
    }

    /// <summary>One frame. Input is read after the fades have moved and before any scene looks at it.</summary>
    public static void MainLoop()
    {
        if (PlatformSettings.BetaEnabled && !_testerKeys!.ServeBetaKeys())
            return;
        if (PlatformSettings.LqaHotkeysEnabled)
            _testerKeys!.ServeLanguageTesters();
        TransitionManager.Update();
        AudioInterface.Update();
        AchievementHandler.Update();
        if (!ShowingLqaTools)
            _gameInput.Update();
        if (_queuedError.HasValue)
            ShowQueuedError();
        else if (!TransitionManager.IsTransitioning || !GameScene.CurrentScenePauseWhileTransitioning)
            for (int run = 0; run < _gameManager.PlaySpeed; run++)
                GameScene.UpdateCurrentScene();
    }

    /// <param name="preselectEpilogue">The cursor stands on the epilogue.</param>
    public static void ShowTitleScreen(bool preselectEpilogue)
    {
        bool firstLaunch = !CustomSettings.HasSelectedLanguage || !SavedGames.AnyExists();
        GameScene.ReplaceAllScenes(new TitleScreen(GameScreen.MapScreen, firstLaunch, preselectEpilogue), skipTransition: true);
    }

    /// <summary>Back to the title.</summary>
    public static void Reset(bool preselectEpilogue, bool dontStopAudio)
    {
        ResetMapComponents();
        if (!dontStopAudio)
        {
            AudioInterface.StopAllSounds();
            AudioInterface.StopAllAmbient();
            AudioInterface.StopMusic();
        }
        ShowTitleScreen(preselectEpilogue);
    }

    /// <summary>Puts a new map and a game that has not begun in the place of the old ones.</summary>
    public static void ResetMapComponents()
    {
        _gameManager.StreamingPollManager?.ClearAllPolls();
        TransitionManager.ForgetErasedScreen();
        GameScreen.Reset();
        _gameMap?.Dispose();
        GameMessage.StartOver();
        _gameMap = new GameMap(GameScreen.Instance);
        MainData.Reset(GameScreen.Instance, _gameMap);
    }

    /// <summary>Tells the player something with the next frame. While one message waits, others are dropped.</summary>
    /// <param name="messageParameters">What fills the {0} of each line.</param>
    public static void QueueErrorModal(string[] messageLines, string[]?[]? messageParameters) =>
        _queuedError ??= (messageLines, messageParameters);

    public static void ShowBugReportModal(string title, string description)
    {
        if (ShowingBugReport)
            return;
        ShowingBugReport = true;
        BugReportHandler.ShowBugReportModal(title, description);
    }

    public static void ReloadGameConfiguration() => _gameConfiguration = null;

    public static void DebugStartOnMap(int playerPresetsId, int mapId, int tileX, int tileY) =>
        QuickStarts.DebugStartOnMap(playerPresetsId, mapId, tileX, tileY);

    public static void BattleTest(int playerPresetsId, int battleTestTroopId, bool battleAutoScoutEverything, DifficultyMode difficultyMode) =>
        QuickStarts.BattleTest(playerPresetsId, battleTestTroopId, battleAutoScoutEverything, difficultyMode);

    public static void DebugDisableTutorials() => QuickStarts.DebugDisableTutorials();

    public static void DebugPopulateParty(int presetId) => QuickStarts.DebugPopulateParty(presetId);

    /// <summary>None when there is no such map.</summary>
    public static Map? LoadMap(int mapId) => MapFileReader.LoadMap(mapId);

    /// <summary>Goes on with a saved game. What can't be loaded leads back to the title, which says so.</summary>
    /// <param name="filename">In the folder of the saves.</param>
    public static void LoadSavegame(string filename)
    {
        GameScene.ClearAllScenes();
        // What is put back isn't achieved again.
        AchievementHandler.DisableAchievements();
        try
        {
            ResetMapComponents();
            GoOnFrom(new DataFileReader().Load(filename) ?? throw new InvalidDataException($"{filename} is missing or damaged."));
        }
        catch (Exception problem)
        {
            Logging.LogMessage("Failed to load.  Reason: " + problem);
            GameScene.ClearAllScenes();
            Reset(preselectEpilogue: false, dontStopAudio: false);
            ShowError(PlatformSettings.LoadFailureMessage);
        }
        finally
        {
            AchievementHandler.EnableAchievements();
        }
    }

    /// <summary>Where the player of this playthrough stood last; the title when he never saved.</summary>
    public static void LoadLastSave(string playthroughId)
    {
        if (SavedGames.GetLatestSaveForPlaythrough(playthroughId) is { } latest)
            LoadSavegame(latest.FileName);
        else
            Reset(preselectEpilogue: false, dontStopAudio: false);
    }

    /// <summary>A new game begins. Without its first map there is none, and the title stands again.</summary>
    public static void StartOnMap(int mapId, int tileX, int tileY)
    {
        if (LoadMap(mapId) is { } map)
        {
            GameScene.ReplaceAllScenes(EnterMap(map, tileX, tileY), skipTransition: true);
            return;
        }
        Logging.LogError($"The game can't begin: map {mapId} is missing.");
        Reset(preselectEpilogue: false, dontStopAudio: false);
    }

    internal static SceneMap EnterMap(Map map, int tileX, int tileY)
    {
        _gameMap!.Setup(map);
        var player = MainData.GamePlayer;
        player.MapId = map.Id;
        player.MoveTo(tileX, tileY);
        player.Refresh();
        return new SceneMap(loadedFromSave: false, _gameMap, GameScreen.Instance);
    }

    /// <summary>It could not start and has left the pile. The player is told, over the scene below or else over the title.</summary>
    internal static void SceneFailed(GameScene scene, Exception problem)
    {
        _gameManager.HandleError(problem);
        if (scene is ErrorNotificationScene)
            return;
        if (GameScene.CurrentScene == null && scene is not TitleScreen)
            Reset(preselectEpilogue: false, dontStopAudio: false);
        QueueErrorModal([SCENE_FAILURE_MESSAGE], null);
    }

    internal static void StartOver()
    {
        _gameManager = null!;
        _gameInput = null!;
        _gameMap = null;
        _queuedError = null;
        InvulnerabilityEnabled = false;
        RefreshRateAnomalyCount = 0;
        SaveCreator.Forget();
        _testerKeys = null;
        ThroughButtonEnabled = ShowingBugReport = ShowingLqaTools = false;
        UsePlayerPresets = false;
        ReloadGameConfiguration();
    }

    private static void ShowQueuedError()
    {
        var (lines, parameters) = _queuedError!.Value;
        _queuedError = null;
        ShowError(lines, parameters);
    }

    private static void ShowError(string[] lines, string[]?[]? parameters = null) =>
        GameScene.TransitionToScene(new ErrorNotificationScene(lines, parameters, automaticallyCloseOnConfirm: true), 0, dontHideCurrentScenes: true);

    // The order matters: switches and variables may start things that look at the party and the map.
    private static void GoOnFrom(SaveFile save)
    {
        var map = _gameMap!;
        var place = LoadMap(save.PlayerLocation.MapId) ?? throw new InvalidDataException($"Map {save.PlayerLocation.MapId} is missing.");
        SaveCheck.RefuseUnplayable(save, place);
        MainData.LoadFromSave(save);
        MainData.PlaythroughId = save.MetaData.PlaythroughId;
        save.NewestSave = SavedGames.GetLatestSaveForPlaythrough(MainData.PlaythroughId)?.SaveTitle.Order ?? 0;
        for (int i = 0; i < save.System.Variables.Length; i++)
            if (save.System.Variables[i] != 0)
                MainData.SetVariable(i + 1, save.System.Variables[i]);
        for (int i = 0; i < save.System.Switches.Length; i++)
            if (save.System.Switches[i])
                MainData.SetSwitch(i + 1, true);
        MainData.PlayerData.LoadFromSave(GameScreen.Instance, map);
        map.SetupFromSave(place);
        PlayMusicOf(save, map);
        GameScreen.Instance.SetupAfterLoad();
        if (MainData.GetSwitch(SEALED_SWITCH))
            MainData.PlayerData.AddCraftingRecipe(SEALING_WAX_RECIPE);
        TellCraftsApart();
        var scene = new SceneMap(loadedFromSave: true, map, GameScreen.Instance);
        GameScene.AddScene(scene);
        scene.Start();
        if (map.Interpreter.IsRunning)
            return;
        foreach (var ev in map.Events)
            ev.LeaveClosedGround();
        MainData.GamePlayer.LeaveLockedPlace(avoidsBosses: false);
    }

    // Whoever had forged before the game remembered by which craft is taken to know them all, or her best gear could never be shown as her work.
    private static void TellCraftsApart()
    {
        var crafts = Enum.GetValues<CraftingProcess>();
        if (!MainData.GetSwitch(CraftingMenu.GEAR_UPGRADED_SWITCH)
            || Array.Exists(crafts, static craft => craft != CraftingProcess.Alchemy && MainData.GetSwitch(CraftingMenu.FIRST_CRAFT_SWITCH + (int)craft)))
            return;
        foreach (var craft in crafts)
            MainData.SetSwitch(CraftingMenu.FIRST_CRAFT_SWITCH + (int)craft, true);
    }

    private static void PlayMusicOf(SaveFile save, GameMap map)
    {
        AudioInterface.StopAllSounds();
        AudioInterface.StopAllAmbient();
        if (save.System.CurrentAmbience is { } ambience)
            AudioInterface.PlaySound(ambience);
        AudioInterface.FadeMusic(MUSIC_FADE, false);
        var music = save.System.CurrentMusic;
        if (music.name.Length == 0)
            map.PlayBgm();
        else if (music.name != Music.OFF)
            AudioInterface.PlayMusic(music.name, music.volume, music.tempo, MUSIC_FADE, loop: true);
    }
}
