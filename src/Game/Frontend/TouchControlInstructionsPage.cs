/*
 * Shows a text with optional checkboxes under it and turns a press of GameButton.Crawl into
 * IsDone, which the owner reads after Update. The protected constructor places text and boxes; the
 * public one adds the button prompt below them.
 */
namespace Quillmere;

/// <summary>A line about the touch controls, perhaps some boxes to tick, and a button that leads on.</summary>
internal class TouchControlInstructionsPage : Composite
{
    protected const int Z = (int)ZLayer.Menus + 200;

    private const int LEFT = 8, TEXT_Y = 40, FIRST_CONTROL_Y = 62, CONTROL_HEIGHT = 18, GAP = 4;

    private readonly ControlColumn _inputControls;

    /// <param name="createInputControls">Makes a box at x, y and in the order z.</param>
    public TouchControlInstructionsPage(string rawInstructionsText, params Func<int, int, int, Checkbox>[] createInputControls)
        : this(static _ => LEFT, rawInstructionsText, createInputControls)
    {
        int controls = createInputControls.Length;
        // Two boxes put the prompt at 62 + 18 * 2 + 4 = 102. Without boxes it takes the place of
        // the first row, at 62.
        int y = FIRST_CONTROL_Y + (controls > 0 ? CONTROL_HEIGHT * controls + GAP : 0);
        Own(new ButtonTooltip(LEFT, y, Z, GameButton.Crawl, ButtonTooltipText.Continue, Color.Black, noTextShadow: true));
    }

    protected TouchControlInstructionsPage(Func<int, int> x, string rawInstructionsText, Func<int, int, int, Checkbox>[] createInputControls)
    {
        Own(new TextBlock(x, TEXT_Y, Z, rawInstructionsText, Color.Black, noTextShadow: true));
        _inputControls = Own(new ControlColumn());
        for (int row = 0; row < createInputControls.Length; row++)
            _inputControls.Add(createInputControls[row](LEFT, FIRST_CONTROL_Y + CONTROL_HEIGHT * row, Z + 1));
    }

    public bool IsDone { get; protected set; }

    public virtual void Update()
    {
        // The boxes are updated before Crawl is read, so they still get their turn in the frame
        // that ends the page.
        _inputControls.Update();
        if (GameInput.Instance.IsTriggered(GameButton.Crawl))
            IsDone = true;
    }
}
