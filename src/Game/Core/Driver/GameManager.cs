namespace Quillmere;

/// <summary>
/// The one object that the engine drives. It starts the game, runs its frames and ends it; all else is reached through
/// <see cref="PlayerSettings"/>. A failure in a frame costs the rest of that frame and nothing more.
/// </summary>
public sealed class GameManager(TouchCanvas inputCanvas) : Behaviour
{
    public const string NAME = "GameManager";

    private const int CHAT_PORT = 6667;
    private const double SHORTEST_FRAME = 0.013;
    private const float DETECTION_WINDOW = 5;
    private const int SHORT_FRAMES_TOLERATED = 9;

    // In double precision: a float would misjudge the frames of a long evening.
    private double _previousFrameTime;
    private bool _gsyncModeOn;
    private float _frameDetectionTimeRemaining;

    /// <summary>Scene updates in a frame. Only the testers' keys change it.</summary>
    public int PlaySpeed { get; set; } = 1;

    /// <summary>What the on-screen touch controls stand on.</summary>
    public TouchCanvas InputCanvas { get; } = inputCanvas;

    /// <summary>The player's own channel: the name to watch and to log in with.</summary>
    public string TwitchChannel { get; set; } = "";

    public bool TwitchModeEnabled { get; private set; }

    /// <summary>None when the build can't talk to a streaming site.</summary>
    public StreamingPollManager? StreamingPollManager { get; private set; }

    internal IErrorHandler? ErrorHandler { get; set; }

    internal IStreamingService? StreamingService
    {
        get;
        set
        {
            field = value;
            StreamingPollManager = value == null ? null : new StreamingPollManager(value);
        }
    }

    // A failure in here ends the program: whoever runs the frames tells the player why.
    public override void Start()
    {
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
            PlayerSettings.MainLoop();
        }
        catch (Exception problem)
        {
            HandleError(problem);
        }
    }

    public override void Quit()
    {
        StreamingService?.Disconnect();
        AchievementHandler.Shutdown();
        IOWrapper.Dispose();
    }

    public void ActivateTwitchMode()
    {
        if (StreamingService == null || TwitchModeEnabled)
            return;
        TwitchModeEnabled = true;
        StreamingService.Connect(PlatformSettings.ChatServer, CHAT_PORT, TwitchChannel, "", TwitchChannel);
        if (GameMap.Instance != null)
            StreamingPollManager!.ActivatePolling();
    }

    public void DeactivateTwitchMode()
    {
        if (StreamingService == null || !TwitchModeEnabled)
            return;
        TwitchModeEnabled = false;
        StreamingService.Disconnect();
        if (GameMap.Instance != null)
            StreamingPollManager!.DeactivatePolling();
    }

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
