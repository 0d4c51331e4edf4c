namespace Quillmere;

/// <summary>A line about the touch controls, perhaps some boxes to tick, and a button that leads on.</summary>
internal class TouchControlInstructionsPage : IDisposable
{
    protected const int Z = (int)ZLayer.Menus + 200;

    private const int LEFT = 8, TEXT_Y = 40, FIRST_CONTROL_Y = 62, CONTROL_HEIGHT = 18, GAP = 4;

    private readonly TextBlock _text;
    private readonly Checkbox[] _inputControls;
    private readonly ButtonTooltip? _continueButton;
    private int _inputControlIndex;

    /// <param name="createInputControls">Makes a box at x, y and in the order z.</param>
    public TouchControlInstructionsPage(string rawInstructionsText, params Func<int, int, int, Checkbox>[] createInputControls)
        : this(static _ => LEFT, rawInstructionsText, createInputControls)
    {
        int controls = createInputControls.Length;
        int y = FIRST_CONTROL_Y + (controls > 0 ? CONTROL_HEIGHT * controls + GAP : 0);
        _continueButton = new ButtonTooltip(LEFT, y, Z, GameButton.Crawl, ButtonTooltipText.Continue, Color.Black, noTextShadow: true);
    }

    protected TouchControlInstructionsPage(Func<int, int> x, string rawInstructionsText, Func<int, int, int, Checkbox>[] createInputControls)
    {
        _text = new TextBlock(x, TEXT_Y, Z, rawInstructionsText, Color.Black, noTextShadow: true);
        _inputControls = [.. createInputControls.Select(static (create, row) => create(LEFT, FIRST_CONTROL_Y + CONTROL_HEIGHT * row, Z + 1))];
        if (_inputControls is [var first, ..])
            first.Active = true;
    }

    public bool IsDone { get; protected set; }

    public virtual void Update()
    {
        foreach (var control in _inputControls)
            control.Update();
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Down))
            Select(_inputControlIndex + 1);
        else if (input.IsTriggered(GameButton.Up))
            Select(_inputControlIndex - 1);
        if (input.IsTriggered(GameButton.Crawl))
            IsDone = true;
    }

    public virtual void Dispose()
    {
        _text.Dispose();
        foreach (var control in _inputControls)
            control.Dispose();
        _continueButton?.Dispose();
    }

    private void Select(int index)
    {
        if (index < 0 || index >= _inputControls.Length)
            return;
        _inputControls[_inputControlIndex].Active = false;
        _inputControls[index].Active = true;
        _inputControlIndex = index;
        SoundEffects.PlayCursor();
    }
}
