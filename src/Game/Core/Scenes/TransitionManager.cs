namespace Quillmere;

/// <summary>
/// Darkens the screen, runs a callback in the dark and brightens it again. Beside that, scripts can erase and restore
/// the map's picture with a black layer of its own.
/// </summary>
public static class TransitionManager
{
    public const float MAP_TRANSITION_TIME = 0.3f;
    public const float ERASE_SCREEN_TRANSITION_TIME = 0.65f;
    public const float TRANSITION_TIME = 0.65f;

    private const float SHORT_PAUSE = 0.01f;

    private static Sprite? _transitionLayer;
    private static float _fadeInDuration;
    private static float _fadeOutDuration;
    private static float _pauseTimeBetweenFades;
    private static bool _fadingIn;
    private static float _fadeTimeRemaining;
    private static Sprite? _eraseLayer;
    private static ColorAdjuster _eraseScreenColorAdjuster = new() { CurrentColor = Color.Clear };
    private static bool _transitionActive;
    private static Action? _postTransitionCallback;
    private static bool _skipNextTransitionUpdate;

    /// <summary>Fades take no time and the screen never darkens.</summary>
    public static bool InstantTransitions { get; set; }

    public static bool ScreenVisible { get; private set; }

    public static bool ScreenInvisible { get; private set; }

    public static bool ScreenErased { get; private set; }

    public static bool IsErasingScreen { get; private set; }

    public static bool IsRestoringScreen { get; private set; }

    public static bool IsTransitioning => _transitionActive || IsErasingScreen || IsRestoringScreen;

    public static bool IsTransitionPending => _fadeTimeRemaining > 0;

    private static Sprite EraseLayer => _eraseLayer ??= CreateTransition("Transition - erase screen", Color.Clear, (int)ZLayer.ErasedScreen);

    /// <summary>Fades out, unless it is dark already, runs the callback in the dark and fades in.</summary>
    public static void Transition(Action? callbackAfterFadeOut, float transitionInTime = TRANSITION_TIME, float transitionOutTime = TRANSITION_TIME,
        float pauseTimeBetweenFades = SHORT_PAUSE) =>
        Transition(!ScreenInvisible, transitionInTime, transitionOutTime, callbackAfterFadeOut, pauseTimeBetweenFades);

    /// <summary>Replaces a transition that is under way; its callback is dropped.</summary>
    public static void Transition(bool fadeOut, float transitionInTime, float transitionOutTime, Action? callback, float pauseTimeBetweenFades = SHORT_PAUSE)
    {
        _transitionActive = true;
        _fadingIn = false;
        _pauseTimeBetweenFades = pauseTimeBetweenFades;
        _fadeOutDuration = InstantTransitions || !fadeOut ? 0 : transitionOutTime;
        _fadeInDuration = InstantTransitions ? 0 : transitionInTime;
        _postTransitionCallback = callback;
        _transitionLayer ??= CreateTransition("Transition - transition game object", Color.Black);
        // The first step is taken now, and must not count a frame that has passed.
        _fadeTimeRemaining = _fadeOutDuration + GameTime.DeltaTime;
        Update();
    }

    /// <summary>The screen stays dark until someone fades it in.</summary>
    public static void FadeOut(Action? callbackAfterFadeOut, float transitionTime)
    {
        if (ScreenInvisible)
            callbackAfterFadeOut?.Invoke();
        else
            Transition(true, 0, transitionTime, callbackAfterFadeOut);
    }

    public static void FadeIn(Action? callbackAfterFadeIn, float transitionTime)
    {
        if (ScreenVisible)
            callbackAfterFadeIn?.Invoke();
        else
            Transition(false, transitionTime, 0, callbackAfterFadeIn);
    }

    public static void Update()
    {
        if (_eraseScreenColorAdjuster.IsChangingColor)
            AdvanceErasing();
        else if (_transitionActive)
            AdvanceTransition();
    }

    public static void EraseScreen()
    {
        if (IsErasingScreen)
            return;
        IsErasingScreen = true;
        IsRestoringScreen = false;
        _eraseScreenColorAdjuster.SetColor(Color.Black, ERASE_SCREEN_TRANSITION_TIME);
    }

    public static void RestoreScreen()
    {
        if (IsRestoringScreen)
            return;
        IsErasingScreen = false;
        IsRestoringScreen = true;
        _eraseScreenColorAdjuster.SetColor(Color.Clear, ERASE_SCREEN_TRANSITION_TIME);
    }

    /// <summary>Battles take the layer away and the map puts it back; whether the screen counts as erased stays as it was.</summary>
    public static void InstantlyShowErasedScreen() => PaintEraseLayer(Color.Black);

    public static void InstantlyHideErasedScreen() => PaintEraseLayer(Color.Clear);

    /// <summary>The story that has erased the screen is over; the next one wants to be seen.</summary>
    public static void ForgetErasedScreen()
    {
        InstantlyHideErasedScreen();
        ScreenErased = IsErasingScreen = IsRestoringScreen = false;
    }

    /// <summary>A plain layer over the widest possible screen.</summary>
    public static Sprite CreateTransition(string name, Color? color = null, int z = (int)ZLayer.Transition) => new(name, null, Pixel)
    {
        Order = z,
        Color = color ?? Color.Black,
        Position = SpriteUtility.WorldPosition(GameScreen.MinPossibleScreenX, 0, GameScreen.Height),
        LocalScale = new Vector3(GameScreen.MaxPossibleWidth + 2, GameScreen.Height, 1),
    };

    /// <summary>A plain rectangle, placed by its upper left corner in virtual pixels.</summary>
    public static Sprite CreateAlphaWindow(int x, int y, int width, int height, Color? color = null,
        int z = (int)ZLayer.Transition) => new("Alpha Window", null, Pixel)
    {
        Order = z,
        Color = color ?? Color.Black,
        Position = SpriteUtility.WorldPosition(x, y, height),
        LocalScale = new Vector3(width, height, 1),
    };

    internal static void StartOver()
    {
        _transitionLayer = null;
        _fadeInDuration = _fadeOutDuration = _pauseTimeBetweenFades = _fadeTimeRemaining = 0;
        _fadingIn = _transitionActive = _skipNextTransitionUpdate = false;
        _postTransitionCallback = null;
        _eraseLayer = null;
        _eraseScreenColorAdjuster = new ColorAdjuster { CurrentColor = Color.Clear };
        InstantTransitions = ScreenVisible = ScreenInvisible = ScreenErased = IsErasingScreen = IsRestoringScreen = false;
    }

    private static Cell? Pixel => Resources.Texture("Sprites/Splash/Pixel")?.Whole;

    private static void AdvanceErasing()
    {
        _eraseScreenColorAdjuster.Update();
        EraseLayer.Color = _eraseScreenColorAdjuster.CurrentColor;
        ScreenErased = EraseLayer.Color.A >= 1;
        if (!_eraseScreenColorAdjuster.IsChangingColor)
            IsErasingScreen = IsRestoringScreen = false;
    }

    private static void PaintEraseLayer(Color color)
    {
        _eraseScreenColorAdjuster.SetColor(color, 0);
        EraseLayer.Color = color;
    }

    private static void AdvanceTransition()
    {
        // The frame in which the new scene started was a long one; the fade in begins after it.
        if (_skipNextTransitionUpdate)
        {
            _skipNextTransitionUpdate = false;
            return;
        }
        _fadeTimeRemaining -= GameTime.DeltaTime;
        ShowDarkness();
        if (_fadeTimeRemaining > 0)
            return;
        if (_fadingIn || _fadeInDuration <= 0)
            _transitionActive = false;
        else if (_pauseTimeBetweenFades > 0)
        {
            _pauseTimeBetweenFades -= GameTime.DeltaTime;
            return;
        }
        else
        {
            _fadingIn = true;
            _fadeTimeRemaining = _fadeInDuration;
            _skipNextTransitionUpdate = true;
        }
        RunCallback();
    }

    private static void ShowDarkness()
    {
        float length = _fadingIn ? _fadeInDuration : _fadeOutDuration;
        float ratio = length > 0 ? Math.Clamp(_fadeTimeRemaining / length, 0, 1) : 0;
        float opacity = _fadingIn ? ratio : 1 - ratio;
        if (_fadeInDuration <= 0 && _fadeOutDuration <= 0)
            opacity = 0;
        _transitionLayer!.Color = Color.Black.WithAlpha(opacity);
        ScreenVisible = opacity <= 0;
        ScreenInvisible = opacity >= 1;
    }

    // Taken out before it is called: one that fails must not run again, and one that starts a transition brings its own.
    private static void RunCallback()
    {
        var callback = _postTransitionCallback;
        _postTransitionCallback = null;
        callback?.Invoke();
    }
}
