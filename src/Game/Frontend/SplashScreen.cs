/*
 * Plays two logos one after the other and then asks for the title screen. Start builds both Splash
 * objects at once, the first as _currentSplash and the second waiting in _splashes. Update drives
 * the current one until IsDone, disposes it and begins the next. _warmupFramesRemaining holds the
 * picture still while it counts down, at the start and again when the second logo begins. With
 * skip set, Start asks for the title at once.
 */
namespace Quillmere;

/// <summary>The publisher's and the maker's logo, then the title.</summary>
public sealed class SplashScreen(bool skip) : GameScene
{
    // The first frames after a load are long ones; a fade would jump through them.
    private const int WARMUP_AT_START = 5;
    /// <summary>
    /// Counted from the moment the sound has been started: the logo stays unseen for eight more
    /// updates.
    /// </summary>
    private const int WARMUP_BEFORE_WHOOSH = 8;

    /// <summary>
    /// Only those still waiting. The current one has been taken out, so Dispose destroys each
    /// splash once.
    /// </summary>
    private readonly List<Splash> _splashes = [];
    private int _warmupFramesRemaining;
    private Splash? _currentSplash;

    public override void Start()
    {
        base.Start();
        _warmupFramesRemaining = WARMUP_AT_START;
        // Set directly, without a call to Begin, so a callback given to this one would not run.
        _currentSplash = new Splash(0.3f, 1.3f, 0.3f, Logo("KorvathSplash"), Color.White, 0.5f);
        _splashes.Add(new Splash(0.3f, 0, 2, Logo("HarrowSplash"), Color.White, 1, BeginMakersLogo));
        if (skip)
            PlayerSettings.ShowTitleScreen(preselectEpilogue: false);
    }

    public override void Update()
    {
        if (_warmupFramesRemaining > 0)
        {
            _warmupFramesRemaining--;
            return;
        }
        if (_currentSplash == null)
            return;
        _currentSplash.Update();
        if (!_currentSplash.IsDone)
            return;
        _currentSplash.Dispose();
        // Cleared before the title is asked for, so later updates stop at the null check and do
        // not ask again.
        _currentSplash = null;
        if (_splashes.Count == 0)
        {
            PlayerSettings.ShowTitleScreen(preselectEpilogue: false);
            return;
        }
        _currentSplash = _splashes[0];
        _splashes.RemoveAt(0);
        _currentSplash.Begin();
    }

    public override void Dispose()
    {
        base.Dispose();
        _currentSplash?.Dispose();
        foreach (var splash in _splashes)
            splash.Dispose();
        _currentSplash = null;
        _splashes.Clear();
    }

    private static Texture? Logo(string name) => ResourceUtility.LoadTexture("Splash", name);

    private void BeginMakersLogo()
    {
        AudioInterface.PlaySound("Magic Whoosh 1 (0.05)", 70, 100, 50);
        _warmupFramesRemaining = WARMUP_BEFORE_WHOOSH;
    }

    /// <summary>One logo on a plain ground: it comes, stays and goes.</summary>
    public sealed class Splash
    {
        private readonly Sprite _logo;
        private readonly Sprite _background;
        private readonly float _fadeInTime;
        private readonly float _idleTime;
        private readonly float _fadeOutTime;
        private readonly Action? _onBegin;
        private bool _fadingIn = true;
        private bool _idling;
        private float _logoOpacity;
        private float _timeRemaining;

        public Splash(float fadeInTime, float idleTime, float fadeOutTime, Texture? logo, Color backgroundColor, float logoScale, Action? onBegin = null)
        {
            _fadeInTime = fadeInTime;
            _idleTime = idleTime;
            _fadeOutTime = fadeOutTime;
            _onBegin = onBegin;
            _timeRemaining = fadeInTime;
            _background = TransitionManager.CreateTransition("Alpha - white background", backgroundColor, (int)ZLayer.Panorama);
            _logo = SpriteUtility.CreateSprite(0, 0, _background.Order + 1, logo, name: "Logo", scale: logoScale);
            _logo.Color = Color.White.WithAlpha(0);
        }

        public bool IsDone { get; private set; }

        public void Begin() => _onBegin?.Invoke();

        public void Update()
        {
            if (IsDone)
                return;
            _timeRemaining -= GameTime.DeltaTime;
            // The divisions below are reached only with time left, so a fade time of 0 does no
            // harm. With 0.1 of 0.3 seconds left, a logo coming in stands at 1 - 0.33 = 0.67. An
            // idle time of 0, as the second logo has, still takes one update to pass.
            if (_timeRemaining <= 0)
                BeginNextPhase();
            else if (_fadingIn)
                _logoOpacity = 1 - _timeRemaining / _fadeInTime;
            else if (!_idling)
                _logoOpacity = _timeRemaining / _fadeOutTime;
            _logo.Color = Color.White.WithAlpha(_logoOpacity);
        }

        public void Dispose()
        {
            _logo.Destroy();
            _background.Destroy();
        }

        private void BeginNextPhase()
        {
            if (_fadingIn)
            {
                _fadingIn = false;
                _idling = true;
                // Set outright, since the last step of the fade stopped short of 1 and idling
                // leaves the opacity alone.
                _logoOpacity = 1;
                _timeRemaining = _idleTime;
            }
            else if (_idling)
            {
                _idling = false;
                _timeRemaining = _fadeOutTime;
            }
            else
            {
                _logoOpacity = 0;
                IsDone = true;
            }
        }
    }
}
