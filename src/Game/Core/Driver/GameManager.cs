namespace Quillmere;

/// <summary>
/// The one object that the engine drives. It starts the game, runs its frames and ends it; all else is reached through
/// <see cref="PlayerSettings"/>. A failure in a frame costs the rest of that frame and nothing more.
/// </summary>
public sealed class GameManager(TouchCanvas inputCanvas) : Behaviour
{
    public const string NAME = "GameManager";

    private const double SHORTEST_FRAME = 0.013;
    private const float DETECTION_WINDOW = 5;
    private const int SHORT_FRAMES_TOLERATED = 9;

    // In double precision: a float would misjudge the frames of a long evening.
    private double _previousFrameTime;
    private StreamingMode? _streaming;
    private bool _gsyncModeOn;
    private float _frameDetectionTimeRemaining;

    /// <summary>Scene updates in a frame. Only the testers' keys change it.</summary>
    public int PlaySpeed { get; set; } = 1;

    /// <summary>What the on-screen touch controls stand on.</summary>
    public TouchCanvas InputCanvas { get; } = inputCanvas;

    /// <summary>The player's own channel: the name to watch and to log in with.</summary>
    public string TwitchChannel { get; set; } = "";

    public bool TwitchModeEnabled => _streaming is { IsOn: true };

    public ChatState TwitchChat => _streaming?.Chat ?? ChatState.Off;

    /// <summary>None when the build can't talk to a streaming site.</summary>
    public StreamingPollManager? StreamingPollManager => _streaming?.Polls;

    internal IErrorHandler? ErrorHandler { get; set; }

    /// <summary>None before the stage is set.</summary>
    public static GameManager? Find() => World.Find(NAME)?.Get<GameManager>();

    // A failure in here ends the program: whoever runs the frames tells the player why.
    public override void Start()
    {
        _streaming = StreamingMode.OfThisBuild();
        if (PlatformSettings.BetaEnabled)
            ErrorHandler ??= new BetaErrorHandler();
        IOWrapper.Init(new IOHandler());
        if (PlatformSettings.UseFixedFramerate)
        {
            Logging.LogMessage("Frame limiters set");
            FixFrameRate(PlatformSettings.FixedFramerate);
        }
        if (PlatformSettings.IncludeLimitedVideoSettings)
            Display.Window.Resize(Display.Window.Size, fullScreen: true);
        Display.Window.CursorVisible = PlatformSettings.BetaEnabled;
        PlayerSettings.Run(this);
    }

    public override void Frame()
    {
        try
        {
            double now = Clock.Now;
            double passed = now - _previousFrameTime;
            if (PlatformSettings.UseGsyncDetection && IsTooShort(passed))
                return;
            GameTime.Time = (float)now;
            GameTime.DeltaTime = (float)passed;
            _previousFrameTime = now;
            _streaming?.Update();
            PlayerSettings.MainLoop();
        }
        catch (Exception problem)
        {
            HandleError(problem);
        }
    }

    public override void Quit()
    {
        _streaming?.Disconnect();
        AchievementHandler.Shutdown();
        IOWrapper.Dispose();
    }

    public void ActivateTwitchMode() => _streaming?.Activate(TwitchChannel);

    public void DeactivateTwitchMode() => _streaming?.Deactivate();

    /// <summary>A display that refreshes whenever the game draws would let it run too fast.</summary>
    public void EnableGsyncMode()
    {
        Logging.LogMessage("GSync mode enabled");
        _gsyncModeOn = true;
        FixFrameRate(60);
    }

    internal void HandleError(Exception problem)
    {
        if (ErrorHandler != null)
            ErrorHandler.HandleError(problem);
        else
            Logging.LogError(problem.ToString());
    }

    private static void FixFrameRate(int framesPerSecond)
    {
        Display.Window.VerticalSync = false;
        Display.Window.TargetFrameRate = framesPerSecond;
    }

    /// <returns>True when the frame is to be skipped; the next one then counts its time too.</returns>
    private bool IsTooShort(double passed)
    {
        _frameDetectionTimeRemaining -= (float)passed;
        if (_frameDetectionTimeRemaining <= 0)
        {
            PlayerSettings.RefreshRateAnomalyCount = 0;
            _frameDetectionTimeRemaining = DETECTION_WINDOW;
        }
        if (passed > SHORTEST_FRAME)
            return false;
        if (!_gsyncModeOn && ++PlayerSettings.RefreshRateAnomalyCount > SHORT_FRAMES_TOLERATED)
            EnableGsyncMode();
        return true;
    }
}
