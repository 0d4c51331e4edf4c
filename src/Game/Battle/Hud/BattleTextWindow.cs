namespace Quillmere;

/// <summary>One line along the top of a battle. It is active while it waits for the player to read it.</summary>
public sealed class BattleTextWindow : Window
{
    private readonly TextBlock _text;
    private bool _isCentred;

    public BattleTextWindow(int x, int y, int width, int height, int zOffset) : base("Battle Text Window", zOffset)
    {
        ShowFrameAndBackground = true;
        // The turn bar's faces lie right behind the line.
        BackgroundOpacity = 255;
        _text = new TextBlock(textWidth => _isCentred ? x + (width - textWidth) / 2 : x + 12, y + 9, Z + 1, "", font: GameFontType.ChatText);
        UpdatePositionAndBounds(x, y, width, height);
    }

    public override bool Visible
    {
        get => base.Visible;
        set => base.Visible = _text.Visible = value;
    }

    public void SetText(string text, SystemColor color)
    {
        Clear();
        Visible = true;
        _isCentred = _text.DoNotLocalize = false;
        _text.SetText(text, color);
    }

    /// <summary>Spaces that put a text into the middle of the line do so in one language only.</summary>
    public void SetCentredText(string text, SystemColor color)
    {
        SetText("", color);
        _isCentred = _text.DoNotLocalize = true;
        _text.SetText(Localization.Localize(text).Trim(), color);
    }

    public void WaitForPlayerConfirmation() => Active = ShowPauseArrow = true;

    public override void Update()
    {
        base.Update();
        if (Active && GameInput.Instance.IsTriggered(GameButton.Action))
            Active = ShowPauseArrow = Visible = false;
    }

    public override void Dispose()
    {
        base.Dispose();
        _text.Dispose();
    }
}
