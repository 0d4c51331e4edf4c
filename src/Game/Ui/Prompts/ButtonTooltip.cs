namespace Quillmere;

/// <summary>
/// Tells what a button does here: its picture, as it is on the player's pad or keyboard, and a word.
/// All prompts follow when the player binds other keys or chooses other signs.
/// </summary>
public sealed class ButtonTooltip : Composite
{
    /// <summary>Between prompts that stand in a row.</summary>
    public const int SPACING_BETWEEN_TOOLTIPS = 16;

    private const int ICON_WIDTH = 16, ICON_HEIGHT = 12, ICON_PADDING = 1;
    private const int VERTICAL_SCREEN_PADDING = 2;
    private const int SCREEN_WIDTH = 320;

    private static readonly List<ButtonTooltip> _instantiatedTooltips = [];

    private readonly bool _rightAligned;
    private readonly Sprite _buttonIcon;
    private readonly TextBlock _label;

    // A key's name is written in small letters when it has more than one.
    private readonly TextBlock _buttonIconTextOverlay;
    private readonly TextBlock _buttonIconSmallTextOverlay;

    private int _x, _y;
    private bool _highlighted;

    /// <summary>In a corner of the screen.</summary>
    public ButtonTooltip(HorizontalAlignment horizontalAlignment, VerticalAlignment verticalAlignment, int z, GameButton button, string label,
        Color? fontColor = null, bool noTextShadow = false)
        : this(horizontalAlignment == HorizontalAlignment.Left ? 0 : SCREEN_WIDTH,
            verticalAlignment == VerticalAlignment.Bottom ? GameScreen.Height - ICON_HEIGHT - VERTICAL_SCREEN_PADDING : VERTICAL_SCREEN_PADDING,
            z, button, label, fontColor, noTextShadow, horizontalAlignment == HorizontalAlignment.Right)
    {
    }

    /// <param name="rightAligned">It ends at x instead of beginning there.</param>
    public ButtonTooltip(int x, int y, int z, GameButton button, string label, Color? fontColor = null, bool noTextShadow = false, bool rightAligned = false)
    {
        _x = x;
        _y = y;
        _rightAligned = rightAligned;
        Button = button;
        _buttonIcon = Own(SpriteUtility.CreateSprite(x, y, z, (Cell?)null, name: "Button Icon"));
        _label = Own(new TextBlock(width => _rightAligned ? _x - width : IconEnd + ICON_PADDING,
            y, z, label, fontColor, noTextShadow: noTextShadow));
        _buttonIconTextOverlay = Own(KeyName(GameFontType.MenuText));
        _buttonIconSmallTextOverlay = Own(KeyName(GameFontType.SmallMono));
        _instantiatedTooltips.Add(this);
        Refresh();

        TextBlock KeyName(GameFontType font) =>
            new(width => IconX + (IconWidth - width + 1) / 2, y, z + 1, "", font: font, noTextShadow: true, doNotLocalize: true);
    }

    public GameButton Button { get; private set; }

    public int X
    {
        get => _x;
        set
        {
            _x = value;
            UpdatePosition();
        }
    }

    public int Y
    {
        get => _y;
        set
        {
            _y = value;
            UpdatePosition();
        }
    }

    public int Width => _label.TextWidth + (int)(_buttonIcon.Cell?.Width ?? 0);

    public bool Highlighted
    {
        get => _highlighted;
        set
        {
            _highlighted = value;
            _buttonIcon.Material = Material.AlphaBlend;
            _buttonIcon.SetTint(value ? new Color(0, 0.62f, 0.69f) : Color.Neutral, 1);
            var color = GameFont.GetColor(value ? SystemColor.Highlight : SystemColor.ColorDefault);
            _label.SetColor(color);
            _buttonIconTextOverlay.SetColor(color);
            _buttonIconSmallTextOverlay.SetColor(color);
        }
    }

    // A wide key grows away from the label, but not off the narrowest screen.
    private int IconX => (_rightAligned ? _x - _label.TextWidth - ICON_PADDING : IconEnd) - IconWidth;

    private int IconEnd => Math.Max(_x + ICON_WIDTH, IconWidth);

    private int IconWidth => Math.Max((int)(_buttonIcon.Cell?.Width ?? 0), ICON_WIDTH);

    public static void RefreshAllTooltips()
    {
        foreach (var tooltip in _instantiatedTooltips)
            tooltip.Refresh();
    }

    public void ChangeButton(GameButton button)
    {
        Button = button;
        Refresh();
    }

    /// <summary>Shows what is bound to the button now.</summary>
    public void Refresh()
    {
        if (Disposed)
            return;
        var sign = ButtonSign.Of(Button, CustomSettings.DisplayButtons);
        _buttonIcon.Cell = ResourceUtility.LoadTexture("Icons/Buttons", sign.Picture)?.Whole;
        _buttonIconTextOverlay.SetText(sign.Name.Length == 1 ? sign.Name : "");
        _buttonIconSmallTextOverlay.SetText(sign.Name.Length > 1 ? sign.Name : "");
        UpdatePosition();
    }

    public override void Dispose()
    {
        base.Dispose();
        _instantiatedTooltips.Remove(this);
    }

    internal static void StartOver() => _instantiatedTooltips.Clear();

    private void UpdatePosition()
    {
        _label.Y = _y + 3;
        _buttonIcon.Position = SpriteUtility.WorldPosition(IconX, _y + 1, _buttonIcon.Cell?.Height ?? 0);
        _buttonIconTextOverlay.Y = _y + 4;
        _buttonIconSmallTextOverlay.Y = _y + 4;
    }
}
