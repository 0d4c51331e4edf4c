/*
 * Shows a fixed notice of three lines over a dark backdrop, with an OK prompt just below the box.
 * It starts hidden; the owner sets Visible to show it and keeps calling Update, which hides it
 * again on Action or Cancel. No result is kept, as both buttons do the same.
 */
namespace Quillmere;

/// <summary>Says that there is no room for another story. Any answer closes it.</summary>
public sealed class PlaythroughMaxWarningWindow : Composite
{
    private const int LEFT = 40, TOP = 96, WIDTH = 240, HEIGHT = 48;
    private const int PADDING = 8, LINE_HEIGHT = 11;
    private const int PROMPT_Y = 146;
    private const int BACKDROP_Z = (int)ZLayer.Menus + 200, Z = BACKDROP_Z + 1;
    private const float DARKNESS = 0.75f;

    // In some languages the last line is empty.
    private static readonly string[] LINES = ["PlaythroughLimitLine1", "PlaythroughLimitLine2", "PlaythroughLimitLine3"];

    public PlaythroughMaxWarningWindow()
    {
        Own(TransitionManager.CreateTransition("Backdrop", Color.Black.WithAlpha(DARKNESS), BACKDROP_Z));
        Own(Window.CreateBox("Confirmation Window", LEFT, TOP, WIDTH, HEIGHT, Z));
        for (int i = 0; i < LINES.Length; i++)
            Own(new TextBlock(LEFT + PADDING, TOP + PADDING + LINE_HEIGHT * i, Z + 1, LINES[i]));
        var ok = Own(new ButtonTooltip(0, PROMPT_Y, Z, GameButton.Action, "OK"));
        // The prompt's width is known only after it is built, so it is then moved to end at the
        // box's right edge, 280.
        ok.X = LEFT + WIDTH - ok.Width;
        Visible = false;
    }

    public void Update()
    {
        if (!Visible || !(GameInput.Instance.IsTriggered(GameButton.Action) || GameInput.Instance.IsTriggered(GameButton.Cancel)))
            return;
        Visible = false;
        SoundEffects.PlayDecision();
    }
}
