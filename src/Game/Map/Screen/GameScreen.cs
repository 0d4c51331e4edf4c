namespace Quillmere;

/// <summary>
/// What is seen of a map or a battle besides its figures: how far the view has moved, how it is tinted, what lies over it.
/// There are two of them for as long as the program runs: the map's, whose state is that of the live save, and the battle's.
/// </summary>
public sealed class GameScreen
{
    public const int Height = 240;
    public const float CameraStartY = 0;

    /// <summary>The widest screen there is, whatever the player's own is like: what must cover all of them goes by this.</summary>
    public const int MaxPossibleWidth = 428;
    public const int MinPossibleScreenX = -54;
    public const int MaxScreenStartingX = 54;
    public const int MaxPossibleScreenX = 374;

    /// <summary>The middle of all screens, however wide they are.</summary>
    public const int MiddleX = CORE_WIDTH / 2, MiddleY = Height / 2;

    /// <summary>The width of the part that every screen shows.</summary>
    internal const int CORE_WIDTH = 320;

    private static GameScreen? _mapScreen;
    private static GameScreen? _battleScreen;

    private readonly ScreenSaveData _battleScreenData = new();
    private readonly ScreenScrolling _scrolling;
    private readonly ScreenShake _shake;
    private readonly ScreenTint _tint;
    private readonly ScreenFlash _flash;
    private readonly ScreenWeather _weather;
    private readonly EventParticles _particles;
    private readonly ScreenPictures _pictures;
    private readonly ScreenNotices _notices = new();
    private Vector2 _lastScroll;

    private GameScreen()
    {
        _scrolling = new ScreenScrolling(this);
        _shake = new ScreenShake(this);
        _tint = new ScreenTint(this);
        _flash = new ScreenFlash(this);
        _weather = new ScreenWeather(this);
        _particles = new EventParticles(this);
        _pictures = new ScreenPictures(this);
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

    /// <summary>The left edge in tiles.</summary>
    public static float CameraStartX => MinScreenX / SpriteUtility.PIXELS_PER_UNIT;

    public bool IsMapScreen => this == _mapScreen;

    /// <summary>How far the view has moved over the map.</summary>
    public int ScreenX => _scrolling.ScreenX;

    public int ScreenY => _scrolling.ScreenY;

    public int MaxScreenY => _scrolling.MaxScreenY;

    public bool ForceCenterOnPlayerOnNextFrame { get => _scrolling.ForceCenterOnPlayerOnNextFrame; set => _scrolling.ForceCenterOnPlayerOnNextFrame = value; }

    public bool DontCenterScreenOnPlayer { get => _scrolling.DontCenterScreenOnPlayer; set => _scrolling.DontCenterScreenOnPlayer = value; }

    /// <summary>The view is being led somewhere.</summary>
    public bool PanActive => _scrolling.PanActive;

    public Vector2 ShakeOffset => Data.ShakeOffset;

    /// <summary>A script asked to be held until the shaking ends.</summary>
    public bool WaitingForShake => _shake.IsWaitedFor;

    public Color TintColor => _tint.TintColor;

    /// <summary>1 is full colour, 0 grey.</summary>
    public float TintSaturation => _tint.TintSaturation;

    public WeatherType WeatherType => Data.WeatherType;

    public int WeatherStrength => Data.WeatherStrength;

    public bool WeatherActive => _weather.IsActive;

    // Found anew each time: loading a game puts another record there.
    internal ScreenSaveData Data => IsMapScreen ? MainData.SaveData.Screen : _battleScreenData;

    /// <summary>How far the view has moved over the map, in tiles.</summary>
    internal Vector2 Scroll => new Vector2(ScreenX, ScreenY) / GameCharacter.TILE;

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
        _scrolling.UpdatePan();
        _shake.UpdateShake();
        UpdateScreenPosition();
        CenterScreenOnPlayer();
        UpdateScreenPosition();
        UpdateParticleEffects();
        _tint.Update();
        _flash.Update();
        _pictures.Update();
    }

    /// <summary>Shows what a loaded game has left here.</summary>
    public void SetupAfterLoad()
    {
        UpdateScreenPosition();
        _tint.Load();
        // Nobody remembers half a flash.
        FlashEnd();
        _weather.ShowRemembered();
    }

    /// <param name="speedLevel">Each level is twice as fast.</param>
    public void PanScreen(Vector2 targetPosition, int speedLevel) => _scrolling.Pan(targetPosition, speedLevel);

    /// <summary>Goes on from where the view is being led, or from where it is.</summary>
    public void PanScreen(int xTiles, int yTiles, int speedLevel) => _scrolling.Pan(xTiles, yTiles, speedLevel);

    /// <summary>Back to the player.</summary>
    public void ReturnPanToOrigin(int speedLevel) => _scrolling.ReturnToOrigin(speedLevel);

    public void ClearPan() => _scrolling.ClearPan();

    /// <summary>The place of the view from which the player is seen in the middle, as far as the map allows.</summary>
    public Vector2 GetCenteredScreenPosition() => _scrolling.CenteredPosition();

    public void CenterScreenOnPlayer() => _scrolling.CenterOnPlayer();

    public void UpdateScreenPosition() => _scrolling.UpdatePosition();

    /// <param name="duration">In seconds. None: until <see cref="StopShake"/>.</param>
    public void ShakeScreen(int power, int speedLevel, bool waitForShakeToComplete, float? duration = null) =>
        _shake.Begin(power, speedLevel, waitForShakeToComplete, duration);

    /// <summary>It swings back to the middle first.</summary>
    public void StopShake() => _shake.Stop();

    public void ClearShake() => _shake.Clear();

    /// <summary>Nothing but 0 fades to black, and nothing under 200 to white. The next tint brings the picture back.</summary>
    /// <param name="r">In percent, and so are the others: 100 is neutral.</param>
    /// <param name="tenths">How long it takes, in tenths of a second.</param>
    public void TintScreen(int r, int g, int b, int s, int tenths) => _tint.Set(r, g, b, s, tenths);

    /// <summary>Neutral at once. What was faded to black or white stays so.</summary>
    public void ResetTint() => _tint.Reset();

    /// <summary>Takes away what covers the picture, until the map is seen again.</summary>
    public void HideTint() => _tint.Hide();

    /// <summary>The map is seen again after another scene. A fade of the tint goes on.</summary>
    public void ReapplyMapScreenTint() => _tint.Reapply();

    /// <param name="s">Its strength.</param>
    /// <param name="tenths">In tenths of a second; 0 counts as one.</param>
    public void FlashOnce(int r, int g, int b, int s, int tenths) => _flash.Once(r, g, b, s, tenths);

    /// <summary>Flashes until <see cref="FlashEnd"/>.</summary>
    public void FlashBegin(int r, int g, int b, int s, int tenths) => _flash.Begin(r, g, b, s, tenths);

    public void FlashEnd() => _flash.End();

    /// <summary>Flares up in so many seconds, from whatever flash is still to be seen.</summary>
    public void NewFlashOnce(int r, int g, int b, int s, float fadeInDuration) => _flash.FlareUp(r, g, b, s, fadeInDuration);

    public void ClearFlash() => _flash.Clear();

    /// <summary>Asks the camera as if nothing flashed just now, and nothing had faded to black or white.</summary>
    public T LookBehindCovers<T>(Func<T> look) => _flash.LookThrough(() => _tint.LookThrough(look));

    /// <param name="templateName">For custom weather: one of those in "Weather/".</param>
    public void SetWeatherEffect(WeatherType weatherType, int strength, string templateName) => _weather.Set(weatherType, strength, templateName);

    /// <summary>As scripts ask for it: their rain is a degree stronger than they say, and snow goes on as it began.</summary>
    public void SetWeatherEffect(int type, int strength) => _weather.Set(type, strength);

    public void SetWeatherEffect(string templateName) => _weather.Set(templateName);

    /// <param name="stopImmediately">Drops and flakes in the air are gone too.</param>
    public void StopAnyExistingWeather(bool stopImmediately) => _weather.Stop(stopImmediately);

    public void StopWeather() => _weather.Stop(stopImmediately: true);

    public void PauseWeather() => _weather.Pause();

    public void ResumeWeather() => _weather.Resume();

    /// <summary>The player has switched the weather on or off.</summary>
    public void ToggleWeather() => _weather.Toggle();

    public void AddGatheringNodeParticleSystem(int eventId, int tileX, int tileY) => _particles.AddSparkles(eventId, tileX, tileY);

    public void RemoveGatheringNodeParticleSystem(int eventId) => _particles.RemoveSparkles(eventId);

    /// <param name="templateName">One of those in "Weather/".</param>
    public void AddCaveDustParticleSystem(int eventId, int tileX, int tileY, string templateName) =>
        _particles.AddDust(eventId, tileX, tileY, templateName);

    public void RemoveCaveDustParticleSystem(int eventId) => _particles.RemoveDust(eventId);

    public void PauseGatheringNodeParticleEffectsAtPosition(int tileX, int tileY) => _particles.PauseSparklesAt(tileX, tileY);

    public void ResumeGatheringNodeParticleEffectsAtPosition(int tileX, int tileY) => _particles.ResumeSparklesAt(tileX, tileY);

    /// <summary>Another scene covers the map.</summary>
    public void HideNonWeatherParticleEffects() => _particles.Hide();

    public void ShowNonWeatherParticleEffects() => _particles.Show();

    public void PauseNonWeatherParticleEffects() => _particles.Pause();

    public void ResumeNonWeatherParticleEffects() => _particles.Resume();

    public void ClearNonWeatherParticleSystems() => _particles.Clear();

    /// <param name="position">Its middle, in virtual pixels.</param>
    /// <param name="color">Half grey leaves it as it is.</param>
    /// <param name="scrollWithMap">It lies on the map, corner on corner, wherever its position is.</param>
    public void ShowPicture(int pictureId, string textureName, Vector2 position, Color color, ZLayer zLayer,
        bool scrollWithMap, bool affectedByTint, bool affectedByFlash, bool affectedByScreenShake) =>
        _pictures.Show(pictureId, textureName, position, color, zLayer, scrollWithMap, affectedByTint, affectedByFlash, affectedByScreenShake);

    /// <param name="color">None: it keeps its own.</param>
    /// <param name="time">In seconds.</param>
    public void MovePicture(int pictureId, Vector2 position, Color? color, float time) => _pictures.Move(pictureId, position, color, time);

    public void ErasePicture(int id) => _pictures.Erase(id);

    public void DestroyPictures() => _pictures.Clear();

    public void ShowPictures() => _pictures.ShowAll();

    /// <summary>A battle begins.</summary>
    public void HidePictures() => _pictures.HideAll();

    public void CreatePicturesFromSave() => _pictures.Load();

    /// <summary>The rest of the screen's state is in the save tree all the time.</summary>
    public void PrepareSave() => _pictures.PrepareSave();

    /// <summary>Across the upper screen, in place of the one before it.</summary>
    public void ShowBannerNotification(string text, params string[] parameters) => _notices.ShowBanner(text, parameters);

    public void AddCornerNotification(string text, bool longDuration, params string[] textParameters) =>
        _notices.AddToCorner(text, longDuration, textParameters);

    /// <param name="quantity">Said when there are several.</param>
    public void AddCornerNotification(Cell? icon, string text, int quantity, bool longDuration, params string[] textParameters) =>
        _notices.AddToCorner(icon, text, quantity, longDuration, textParameters);

    /// <summary>Over the player's head.</summary>
    public void AddFloatingNotification(string text, Cell? icon = null, int quantity = 0) => _notices.AddFloating(text, icon, quantity);

    public void UpdateNotifications() => _notices.Update();

    public void SetNotificationsVisible(bool visible) => _notices.SetVisible(visible);

    public void ClearNotifications() => _notices.Clear();

    internal static void StartOver()
    {
        _mapScreen = null;
        _battleScreen = null;
    }

    /// <summary>What floats over the map moves against the view.</summary>
    private void UpdateParticleEffects()
    {
        var change = new Vector3(_lastScroll.X - Scroll.X, Scroll.Y - _lastScroll.Y, 0);
        _lastScroll = Scroll;
        _weather.Update(change);
        _particles.Update(change);
    }

    internal void ResetInstance()
    {
        DestroyPictures();
        ClearFlash();
        _tint.Clear();
        StopWeather();
        ClearPan();
        ClearShake();
        ClearNonWeatherParticleSystems();
        ClearNotifications();
    }
}
