/*
 * Puts a darkened backdrop, a framed window with three lines and an OK prompt over the menus. It
 * is built hidden; the owner sets Visible to show it and calls Update, which hides it again on
 * Action or Cancel, so Visible also tells whether it is still open. Dispose releases all parts.
 */
namespace Quillmere;

/// <summary>Says that there is no room for another story. Any answer closes it.</summary>
public sealed class PlaythroughMaxWarningWindow : IDisposable
{
    private const int LEFT = 40, TOP = 96, WIDTH = 240, HEIGHT = 48;
    private const int PADDING = 8, LINE_HEIGHT = 11;
    private const int PROMPT_Y = 146;
    /// <summary>
    /// The backdrop lies far above the menus' own order, the window and prompt one above it and the
    /// lines one above those.
    /// </summary>
    private const int BACKDROP_Z = (int)ZLayer.Menus + 200, Z = BACKDROP_Z + 1;
    private const float DARKNESS = 0.75f;

    // In some languages the last line is empty.
    private static readonly string[] LINES = ["PlaythroughLimitLine1", "PlaythroughLimitLine2", "PlaythroughLimitLine3"];

    private readonly Sprite _backgroundAlpha;
    private readonly Window _window;
    private readonly TextBlock[] _textLines;
    private readonly ButtonTooltip _okTooltip;
    private bool _visible;

    public PlaythroughMaxWarningWindow()
    {
        _backgroundAlpha = TransitionManager.CreateTransition("Backdrop", Color.Black.WithAlpha(DARKNESS), BACKDROP_Z);
        _window = Window.CreateBox("Confirmation Window", LEFT, TOP, WIDTH, HEIGHT, Z);
        // The lines stand at 104, 115 and 126, inside a window that ends at 144.
        _textLines = [.. LINES.Select(static (line, i) => new TextBlock(LEFT + PADDING, TOP + PADDING + LINE_HEIGHT * i, Z + 1, line))];
        _okTooltip = new ButtonTooltip(0, PROMPT_Y, Z, GameButton.Action, "OK");
        // The prompt's width is known only once it is made. One that is 50 wide moves to 230, so
        // that it ends at the window's right edge, 280.
        _okTooltip.X = LEFT + WIDTH - _okTooltip.Width;
        // Goes through the setter, which hides each part too.
        Visible = false;
    }

    public bool Visible
    {
        get => _visible;
        set
        {
            _visible = value;
            _backgroundAlpha.Active = value;
            _window.Visible = value;
            foreach (var line in _textLines)
                line.Visible = value;
            _okTooltip.Visible = value;
        }
    }

    public void Update()
    {
        // While hidden it must not react, or buttons meant for other menus would play its sound.
        if (!_visible || !(GameInput.Instance.IsTriggered(GameButton.Action) || GameInput.Instance.IsTriggered(GameButton.Cancel)))
            return;
        Visible = false;
        SoundEffects.PlayDecision();
    }

    public void Dispose()
    {
        _backgroundAlpha.Destroy();
        _window.Dispose();
        foreach (var line in _textLines)
            line.Dispose();
        _okTooltip.Dispose();
    }
}
