/*
 * Counts the time down in Update and rewrites the text only when the displayed second changes.
 * SetTime has to come before Start, because Start turns Visible on and that setter refuses while
 * no time is left. Stop also throws the remaining time away, so going on needs a new SetTime.
 */
namespace Quillmere;

/// <summary>Counts down in the corner of the screen. Nothing happens when it comes to its end; scripts time themselves.</summary>
public sealed class GameTimer : IDisposable
{
    private const int MARGIN = 4;

    private TextBlock? _timeDisplay;
    private float _timeRemaining;
    private bool _running;

    /// <summary>A timer without any time is never shown.</summary>
    public bool Visible
    {
        get;
        set
        {
            field = value && _timeRemaining > 0;
            _timeDisplay?.Visible = field;
        }
    }

    /// <summary>
    /// Rounded up: 59.2 seconds left still reads 01:00, and 00:00 appears only once nothing
    /// remains.
    /// </summary>
    private int WholeSeconds => (int)MathF.Ceiling(_timeRemaining);

    public void SetTime(float seconds)
    {
        _timeRemaining = Math.Max(seconds, 0);
        UpdateDisplay();
    }

    public void Start()
    {
        _running = true;
        Visible = true;
        UpdateDisplay();
    }

    public void Stop()
    {
        _running = false;
        _timeRemaining = 0;
        Visible = false;
    }

    public void Update()
    {
        if (!_running || _timeRemaining <= 0)
            return;
        int shown = WholeSeconds;
        _timeRemaining = Math.Max(_timeRemaining - GameTime.DeltaTime, 0);
        if (WholeSeconds != shown)
            UpdateDisplay();
    }

    public void Dispose() => _timeDisplay?.Dispose();

    private void UpdateDisplay()
    {
        // Made on first use with the current Visible, since the setter has no block to tell before
        // that.
        _timeDisplay ??= new TextBlock(static width => GameScreen.MaxScreenX - width - MARGIN, MARGIN, (int)ZLayer.BlackedOutScreen, "",
            GameFont.GetColor(SystemColor.Purple), GameFontType.ChatText) { Visible = Visible };
        _timeDisplay.SetText(string.Create(PlayerSettings.CultureInfo, $"{WholeSeconds / 60:00}:{WholeSeconds % 60:00}"));
    }
}
