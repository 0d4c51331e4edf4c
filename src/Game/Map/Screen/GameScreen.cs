namespace Quillmere;

/// <summary>
/// What is seen of a map or a battle besides its figures: how far the view has moved, how it is tinted, what lies over it.
/// There are two of them for as long as the program runs: the map's, whose state is that of the live save, and the battle's.
/// </summary>
public sealed partial class GameScreen
{
    public const int Height = 240;

    /// <summary>The widest screen there is, whatever the player's own is like: what must cover all of them goes by this.</summary>
    public const int MaxPossibleWidth = 428;
    public const int MinPossibleScreenX = -54;
    public const int MaxPossibleScreenX = 374;


    /// <summary>The middle of all screens, however wide they are.</summary>
    public const int MiddleX = CORE_WIDTH / 2, MiddleY = Height / 2;

    /// <summary>The width of the part that every screen shows.</summary>
    private const int CORE_WIDTH = 320;

    private static GameScreen? _mapScreen;
    private static GameScreen? _battleScreen;

    private readonly ScreenSaveData _battleScreenData = new();

    private GameScreen()
    {
    }

    public static GameScreen MapScreen => _mapScreen ?? throw new InvalidOperationException("The game has not been started.");

    public static GameScreen BattleScreen => _battleScreen ??= new GameScreen { DontCenterScreenOnPlayer = true };

    /// <summary>The current scene's.</summary>
    public static GameScreen Instance => GameScene.CurrentSceneType == GameSceneType.Battle ? BattleScreen : MapScreen;

    /// <summary>Of the player's screen, in virtual pixels.</summary>
    public static int Width => CustomSettings.CurrentAspectRatio switch
    {
        AspectRatio.Ratio16x9 => MaxPossibleWidth,
        AspectRatio.Ratio16x10 => 384,
        _ => CORE_WIDTH,
    };

    /// <summary>The left edge: 0 is that of the part that every screen shows.</summary>
    public static int MinScreenX => -(Width - CORE_WIDTH) / 2;

    public static int MaxScreenX => (Width - CORE_WIDTH) / 2 + CORE_WIDTH;

    public bool IsMapScreen => this == _mapScreen;

    // Found anew each time: loading a game puts another record there.
    private ScreenSaveData Data => IsMapScreen ? MainData.SaveData.Screen : _battleScreenData;

    public static void Init() => _mapScreen ??= new GameScreen();

    /// <summary>Nothing of the last game stays to be seen.</summary>
    public static void Reset()
    {
        _mapScreen?.ResetInstance();
        _battleScreen?.ResetInstance();
    }

    /// <summary>Once an update.</summary>
    public void Update()
    {
        UpdatePan();
        UpdateShake();
        UpdateScreenPosition();
        CenterScreenOnPlayer();
        UpdateScreenPosition();
        UpdateParticleEffects();
        UpdateTint();
        UpdateFlashes();
        UpdatePictures();
    }

    /// <summary>Shows what a loaded game has left here.</summary>
    public void SetupAfterLoad()
    {
        UpdateScreenPosition();
        LoadTint();
        // Nobody remembers half a flash.
        FlashEnd();
        ShowRememberedWeather();
    }

    internal static void StartOver()
    {
        _mapScreen = null;
        _battleScreen = null;
    }

    private void ResetInstance()
    {
        DestroyPictures();
        ClearFlash();
        ResetTint();
        Data.FadedTo = ScreenFade.None;
        Cover(ScreenFade.None, 0);
        StopWeather();
        ClearPan();
        ClearShake();
        ClearNonWeatherParticleSystems();
        ClearNotifications();
    }
}
