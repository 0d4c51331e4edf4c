namespace Quillmere;

/// <summary>Saves every few minutes while the player walks about, without disturbing the walk, and says so in a corner of the screen.</summary>
public sealed class AutosaveMonitor
{
    private const string SAVING_TEXT = "Saving...";
    private const float AUTOSAVE_TIME_INTERVAL_SECONDS = 300;
    private const float INTERVAL_WITH_NEWS = 60;
    private const float RETRY_INTERVAL_SECONDS = 10;
    // A disk that is full stays full for a while, and the player knows.
    private const int FAILURES_BETWEEN_MESSAGES = 30;
    private const float AUTOSAVE_MESSAGE_FADE_TIME = 0.5f;
    private const float AUTOSAVE_MESSAGE_DELAY = 1;
    private const float PICTURE_KEEPS_SECONDS = 1;
    private const int MARGIN = 4;
    private const int ORDER = (int)ZLayer.AboveTransition + 7;

    private readonly TextBlock _autosaveMessage;
    private readonly ColorAdjuster _autosaveMessageColorAdjuster = new();
    private float _delayRemainingBeforeFadingOutAutosaveMessage;
    private float _timeUntilNextAutosave = AUTOSAVE_TIME_INTERVAL_SECONDS;
    private float _timeUntilPictureIsStale;
    private int _failures;

    // The tile where the player stood last, and the newest one, which a step may still be leading to.
    private (int X, int Y)? _previousTile, _newestTile;

    public AutosaveMonitor() =>
        _autosaveMessage = new TextBlock(RightEdge, MARGIN, ORDER, SAVING_TEXT, Color.White, GameFontType.SmallMono) { Visible = false };

    /// <summary>While the map is hidden, so is the message.</summary>
    public bool Visible
    {
        get;
        set
        {
            field = value;
            _autosaveMessage.Visible &= value;
        }
    } = true;

    /// <summary>Somebody has asked for a save, which comes with the next safe moment.</summary>
    public bool IsDue { get => field || (HasNews && _timeUntilNextAutosave <= AUTOSAVE_TIME_INTERVAL_SECONDS - INTERVAL_WITH_NEWS); set; }

    /// <summary>Somebody has spoken, or something was found: no reason for a save each time, but nobody wants to do a minute of it again.</summary>
    public bool HasNews { get; set; }

    /// <summary>And that moment shouldn't be waited for.</summary>
    public bool IsUrgent { get; set; }

    /// <summary>A tile on which the player really stood.</summary>
    public (int X, int Y) PreviousPlayerPosition => _previousTile ?? _newestTile ?? PlayersTile;

    private static (int X, int Y) PlayersTile => (MainData.GamePlayer.X, MainData.GamePlayer.Y);

    /// <param name="canAutoSave">The moment is safe: nothing happens but the player's own walking.</param>
    public void Update(bool canAutoSave)
    {
        Remember(PlayersTile);
        if (_timeUntilNextAutosave > 0)
            _timeUntilNextAutosave -= GameTime.DeltaTime;
        if ((IsDue || _timeUntilNextAutosave <= 0) && canAutoSave && SaveCreator.MayAutosave)
            AutosaveUnnoticed();
        else if (_timeUntilPictureIsStale > 0)
            _timeUntilPictureIsStale -= GameTime.DeltaTime;
        if (_autosaveMessage.Visible)
            FadeMessage();
    }

    /// <summary>Saves now. A failure is shown in place of the message, and the game goes on.</summary>
    /// <param name="playerPosition">Where the loaded game will begin; when left out, where the player stands or stood last.</param>
    public void Autosave((int X, int Y)? playerPosition, bool captureScreenshot)
    {
        if (!SaveCreator.MayAutosave)
            return;
        _timeUntilNextAutosave = AUTOSAVE_TIME_INTERVAL_SECONDS;
        IsDue = IsUrgent = HasNews = false;
        var player = MainData.GamePlayer;
        var (tile, remainingStep) = (PlayersTile, player.RemainingStep);
        var (x, y) = playerPosition ?? GetPlayerPositionForSave();
        // Nothing lies over the letter.
        string message = SaveCreator.IsInTheReply ? "" : SAVING_TEXT;
        try
        {
            if (captureScreenshot)
                CaptureScreenshotForSave();
            player.MoveTo(x, y);
            PlayerSettings.SaveCreator.Autosave();
            _failures = 0;
        }
        catch (Exception problem)
        {
            Logging.LogError("Failed to save.  Reason: " + problem);
            _timeUntilNextAutosave = RETRY_INTERVAL_SECONDS;
            message = _failures++ % FAILURES_BETWEEN_MESSAGES == 0 ? PlatformSettings.SaveFailureMessage[0] : "";
        }
        finally
        {
            player.MoveTo(tile.X, tile.Y);
            player.RemainingStep = remainingStep;
            player.UpdateMovingStatus();
        }
        ShowMessage(message);
    }

    public (int X, int Y) GetPlayerPositionForSave() => MainData.GamePlayer.IsMoving ? PreviousPlayerPosition : PlayersTile;

    public void CaptureScreenshotForSave() => PlayerSettings.SaveCreator.CaptureScreenshotForSave();

    /// <summary>The tiles of the place that the player has left mean nothing here.</summary>
    public void ForgetTiles() => _previousTile = _newestTile = null;

    public void HideSaveMessage() => _autosaveMessage.Visible = false;

    public void Dispose() => _autosaveMessage.Dispose();

    /// <summary>The picture takes one frame and the files the next safe one, which for a walker is a tile later: both at once could be felt.</summary>
    /// <returns>False when there is only the picture so far.</returns>
    internal bool AutosaveUnnoticed()
    {
        if (_timeUntilPictureIsStale > 0)
        {
            Autosave(null, captureScreenshot: false);
            return true;
        }
        CaptureScreenshotForSave();
        _ = PlayerSettings.SaveCreator.GetSerializedScreenshot();
        _timeUntilPictureIsStale = PICTURE_KEEPS_SECONDS;
        return false;
    }

    private static int RightEdge(int width) => GameScreen.MaxScreenX - width - MARGIN;

    private void Remember((int X, int Y) tile)
    {
        if (tile != _newestTile)
            (_previousTile, _newestTile) = (_newestTile, tile);
    }

    private void ShowMessage(string text)
    {
        _autosaveMessageColorAdjuster.SetColor(Color.White.WithAlpha(0), 0);
        _autosaveMessage.SetText(text, _autosaveMessageColorAdjuster.CurrentColor);
        _autosaveMessage.Visible = true;
        _autosaveMessageColorAdjuster.SetColor(Color.White, AUTOSAVE_MESSAGE_FADE_TIME);
        _delayRemainingBeforeFadingOutAutosaveMessage = AUTOSAVE_MESSAGE_DELAY;
    }

    private void FadeMessage()
    {
        if (_autosaveMessageColorAdjuster.IsChangingColor)
        {
            _autosaveMessageColorAdjuster.Update();
            _autosaveMessage.SetColor(_autosaveMessageColorAdjuster.CurrentColor);
        }
        if (_delayRemainingBeforeFadingOutAutosaveMessage > 0)
        {
            _delayRemainingBeforeFadingOutAutosaveMessage -= GameTime.DeltaTime;
            if (_delayRemainingBeforeFadingOutAutosaveMessage > 0)
                return;
            _autosaveMessageColorAdjuster.SetColor(Color.White.WithAlpha(0), AUTOSAVE_MESSAGE_FADE_TIME);
        }
        if (!_autosaveMessageColorAdjuster.IsChangingColor)
            _autosaveMessage.Visible = false;
    }
}
