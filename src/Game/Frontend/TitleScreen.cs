/*
 * Leads from the first launch or the intro to a choice in the menu. While _firstLaunchView is set,
 * Update goes no further than that view; when it is done, the theme starts and the intro's clock
 * begins to run. After that _cinematicActive tells two states apart: the intro, which fades the
 * menu in, and the open menu, where TitleDay passes the time and colours the selected word. The
 * menu's actions are set up in CreateMenu, and those that start a story first pass
 * StartUnlessFull.
 */
namespace Quillmere;

/// <summary>
/// Where the game begins and where it comes back to: the mere, its name and the way into a story. The first launch asks
/// for the language before anything is seen.
/// </summary>
public sealed class TitleScreen : GameScene
{
    private const string THEME = "Quillmere Theme Music";
    private const int THEME_FADE_MILLISECONDS = 500;

    private const float NEW_GAME_SCREEN_FADE_OUT_TIME = 3;
    /// <summary>
    /// Longer than the 3-second fade of the screen, but shorter than that and the 0.75 seconds of
    /// black together, so the music ends in the dark.
    /// </summary>
    private const float NEW_GAME_MUSIC_FADE_OUT_TIME = 3.5f;
    private const float NEW_GAME_BLACK_SCREEN_DURATION = 0.75f;
    private const float NEW_GAME_DIFFICULTY_SELECTION_FADE_IN_TIME = 0.5f;

    private const int EPILOGUE_MAP = MapIds.WEDNESDAY, EPILOGUE_X = 7, EPILOGUE_Y = 8;

    /// <summary>
    /// Places in the list that CreateMenu builds. New and Continue must stay its first two, and the
    /// epilogue is inserted at its own number.
    /// </summary>
    private const int NEW = 0, CONTINUE = 1, EPILOGUE = 2;
    /// <summary>
    /// The skies reach up to 122 above ZLayer.Menus and the intro's white lies at 150. At 140 the
    /// version text and the menu are over the view but under the white; the setup view at 200 is
    /// over them all.
    /// </summary>
    private const int VERSION_Y = 225, VERSION_Z = (int)ZLayer.Menus + 140, SETUP_Z = (int)ZLayer.Menus + 200;

    private readonly GameScreen _screen;
    private readonly bool _preselectEpilogue;
    private readonly TitleDay _day;
    private readonly TitleMenu _menu;
    private readonly TitleIntro _intro = new();
    private readonly TextBlock _versionText;
    private readonly PlaythroughMaxWarningWindow _playthroughMaxWarningWindow = new();
    private readonly LegacyEdition? _legacyEdition = PlatformSettings.IncludeLegacyOptionOnTitleScreen ? new LegacyEdition() : null;
    private IFirstLaunchView? _firstLaunchView;
    private bool _cinematicActive = true;
    /// <summary>
    /// Still 0 at the first update, which therefore places the corners.
    /// </summary>
    private int _screenWidth;

    /// <param name="showLanguageSelection">This is the first launch.</param>
    public TitleScreen(GameScreen screen, bool showLanguageSelection, bool preselectEpilogue)
    {
        _screen = screen;
        _preselectEpilogue = preselectEpilogue;
        _day = new TitleDay(screen, startsByDay: showLanguageSelection || Dice.Range(0, 2) == 0);
        _menu = CreateMenu();
        // Preselecting needs the epilogue unlocked: without that entry, place 2 is Settings.
        _menu.SelectedIndex = preselectEpilogue ? EPILOGUE : NEW;
        _versionText = new TextBlock(static _ => GameScreen.MinScreenX + 8, VERSION_Y, VERSION_Z, PlayerSettings.VERSION,
            TitleMenu.UNSELECTED, GameFontType.OutlinedMenuText, noTextShadow: true, doNotLocalize: true);
        if (!showLanguageSelection)
        {
            PlayTheme(loop: false);
            return;
        }
        _firstLaunchView = PlatformSettings.EnableTouchInput ? new TouchControlSetupView() : new LanguageSelectionView(CustomSettings.Language, SETUP_Z);
        // Comes after the parts are made, since the override reaches for _day, _menu and
        // _versionText.
        ToggleVisibility(false);
    }

    public override GameSceneType GameSceneType => GameSceneType.TitleScreen;

    /// <summary>The clouds drift on while the picture fades.</summary>
    public override bool PauseWhileTransitioning => false;

    public override void ToggleVisibility(bool visible)
    {
        base.ToggleVisibility(visible);
        _day.Visible = visible;
        _menu.Visible = visible;
        _versionText.Visible = visible;
        _legacyEdition?.Visible = visible;
    }

    public override void Update()
    {
        base.Update();
        if (_screenWidth != GameScreen.Width)
            PlaceCorners();
        if (_firstLaunchView != null)
        {
            UpdateFirstLaunch(_firstLaunchView);
            return;
        }
        // These two go on during a transition; input, the intro and the time of day wait for its
        // end.
        _menu.Update();
        _day.Drift();
        if (TransitionManager.IsTransitioning)
            return;
        // Goes before the branch, so that a press which ends the intro lights up the selected word
        // in the same update.
        UpdateInput();
        if (_cinematicActive)
            UpdateIntro();
        else
        {
            _day.PassTime();
            _menu.Highlight(_day.Highlight);
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        _firstLaunchView?.Dispose();
        _legacyEdition?.Dispose();
        _day.Dispose();
        _menu.Dispose();
        _intro.Dispose();
        _versionText.Dispose();
        _playthroughMaxWarningWindow.Dispose();
    }

    private static void PlayTheme(bool loop)
    {
        AudioInterface.PlayMusic(THEME, 100, 100, THEME_FADE_MILLISECONDS, loop);
        if (PlatformSettings.EnableTouchInput)
            GameInput.Instance.InputManager.EnableTouchControls();
    }

    private static void OpenMenu(GameScene menu) => TransitionToScene(menu, MenuScene.MENU_TRANSITION_TIME, dontHideCurrentScenes: false);

    private static void StartNewGame()
    {
        FadeTheme();
        ReplaceAllScenes(new DifficultySelectionScreen(), skipTransition: false,
            NEW_GAME_SCREEN_FADE_OUT_TIME, NEW_GAME_DIFFICULTY_SELECTION_FADE_IN_TIME, NEW_GAME_BLACK_SCREEN_DURATION);
    }

    private static void FadeTheme() => AudioInterface.FadeMusic((int)(NEW_GAME_MUSIC_FADE_OUT_TIME * 1000), playPendingMusicAfterFade: false);

    private TitleMenu CreateMenu()
    {
        List<(string, Action)> options =
        [
            ("New", () => StartUnlessFull(StartNewGame)),
            ("Continue", static () => OpenMenu(new LoadMenu())),
            ("Settings", static () => OpenMenu(new SettingsMenu())),
        ];
        if (CustomSettings.EpilogueUnlocked)
            options.Insert(EPILOGUE, ("Epilogue", () => StartUnlessFull(StartEpilogue)));
        if (PlatformSettings.IncludeTitleScreenQuitOption)
            options.Add(("Quit", static () => Display.Window.Close()));
        // With all five options the rows are at 173, 186, 199, 212 and 225. Without Quit there is
        // one row fewer, and the column starts 10 lower.
        int y = (CustomSettings.EpilogueUnlocked ? 173 : 178) + (PlatformSettings.IncludeTitleScreenQuitOption ? 0 : 10);
        return new TitleMenu(y, CustomSettings.EpilogueUnlocked ? 13 : 14, options);
    }

    /// <summary>What stands in a corner goes along when the screen gets wider.</summary>
    private void PlaceCorners()
    {
        _screenWidth = GameScreen.Width;
        // Y gets the value it already had; what follows the screen is X, given to the constructor
        // as a function of MinScreenX.
        _versionText.Y = VERSION_Y;
        _legacyEdition?.PlacePrompt();
    }

    private void UpdateFirstLaunch(IFirstLaunchView view)
    {
        view.Update();
        if (!view.IsDone)
            return;
        view.Dispose();
        // Lets Update go on to the title and keeps Dispose from disposing the view again.
        _firstLaunchView = null;
        PlayTheme(loop: true);
        ToggleVisibility(true);
    }

    private void UpdateIntro()
    {
        _intro.Update();
        _menu.FadeIn(_intro.MenuOpacity);
        _cinematicActive = !_intro.Done;
    }

    private void SkipCinematic()
    {
        _intro.Skip();
        _menu.FadeIn(1);
        // A preselected epilogue goes before a saved game, and New is left for a player who has
        // neither.
        _menu.SelectedIndex = _preselectEpilogue ? EPILOGUE : SavedGames.AnyExists() ? CONTINUE : NEW;
        _cinematicActive = false;
    }

    private void UpdateInput()
    {
        // One receiver gets the input in each update: the warning, then the legacy prompt, the
        // intro and at last the menu. So the press that skips the intro does not also choose a
        // word.
        if (_playthroughMaxWarningWindow.Visible)
        {
            _playthroughMaxWarningWindow.Update();
            return;
        }
        var input = GameInput.Instance;
        if (_legacyEdition is { IsAsking: true })
            _legacyEdition.Update();
        else if (_cinematicActive)
        {
            if (input.IsTriggered(GameButton.Action) || input.IsTriggered(GameButton.Cancel))
                SkipCinematic();
        }
        else if (input.IsTriggered(GameButton.Action))
        {
            SoundEffects.PlayDecision();
            _menu.Choose();
        }
        else if (input.IsTriggered(GameButton.Down))
            _menu.Move(1);
        else if (input.IsTriggered(GameButton.Up))
            _menu.Move(-1);
        else if (input.IsTriggered(GameButton.Map))
            _legacyEdition?.AskToLaunch();
    }

    private void StartUnlessFull(Action start)
    {
        // At the limit itself the warning comes: with a limit of 5, the fifth playthrough may
        // start and the sixth may not.
        if (SavedGames.GetNumberOfPlaythroughs() < PlatformSettings.PlaythroughLimit)
            start();
        else
            _playthroughMaxWarningWindow.Visible = true;
    }

    private void StartEpilogue()
    {
        MainData.PlaythroughId = PlayerSettings.EPILOGUE_PLAYTHROUGH_GUID;
        FadeTheme();
        // The epilogue's own script brings the picture back.
        TransitionManager.InstantlyShowErasedScreen();
        // The fade-in time stands before the fade-out time here, the other way round from
        // ReplaceAllScenes.
        TransitionManager.Transition(() =>
        {
            // The chapter is set after the reset and before the map starts, so that the map opens
            // on fresh data already marked as the epilogue.
            MainData.Reset(_screen, GameMap.Instance!);
            MainData.PlayerData.Chapter = PlayerData.EPILOGUE;
            PlayerSettings.StartOnMap(EPILOGUE_MAP, EPILOGUE_X, EPILOGUE_Y);
        }, NEW_GAME_DIFFICULTY_SELECTION_FADE_IN_TIME, NEW_GAME_SCREEN_FADE_OUT_TIME, NEW_GAME_BLACK_SCREEN_DURATION);
    }
}
