namespace Quillmere;

/// <summary>One of several values between two arrows. While it is active, Left and Right go round through them.</summary>
public sealed class SideScrollSelector<T> : Composite, ISelectableUIElement
{
    private const int ROOM_AROUND_TEXT = 24, ROOM_BEFORE_TEXT = 4, ROOM_IN_TEXT = 16;

    private readonly UsableOption<T>[] _options;
    private readonly Sprite _leftArrow;
    private readonly Sprite _rightArrow;
    private readonly TextBlock _text;
    private readonly Color _fontColor;
    private readonly int _width;
    private readonly bool _centerOnX;
    private readonly Action? _onValueChanged;
    private int _selectedIndex;
    private bool _active;
    private bool _disabled;

    /// <param name="options">Left steps forward through them and Right backward.</param>
    /// <param name="centerOnX">x is the middle of the selector instead of its left edge.</param>
    /// <param name="onValueChanged">The player has chosen another value.</param>
    public SideScrollSelector(int x, int y, int z, IEnumerable<UsableOption<T>> options, Color fontColor, bool centerOnX = false,
        bool noTextShadow = false, Action? onValueChanged = null)
    {
        _options = [.. options];
        _fontColor = fontColor;
        _centerOnX = centerOnX;
        _onValueChanged = onValueChanged;

        var leftArrow = ResourceUtility.LoadTexture("Menus", "LeftArrow");
        int arrowWidth = leftArrow?.Width ?? 0;
        int textWidth = _options.Max(static option => GameFont.MeasureStringWidth(option.Text, true));
        _width = textWidth + 2 * arrowWidth + ROOM_AROUND_TEXT;
        int middle = LeftEdge(x) + arrowWidth + ROOM_BEFORE_TEXT + (textWidth + ROOM_IN_TEXT) / 2;

        _leftArrow = Own(SpriteUtility.CreateSprite(0, 0, z, leftArrow, name: "Left Arrow"));
        _text = Own(new TextBlock(width => middle - width / 2, 0, z, _options[0].Text, fontColor, noTextShadow: noTextShadow));
        _rightArrow = Own(SpriteUtility.CreateSprite(0, 0, z, ResourceUtility.LoadTexture("Menus", "RightArrow"), name: "Right Arrow"));
        SetPosition(x, y);
        UpdateArrows();
    }

    public T SelectedValue => _options[_selectedIndex].Value;

    /// <summary>On touch screens Action steps too, for nothing else is as easy to reach. Not with this.</summary>
    public bool DisableOkButton { get; set; }

    public bool Active
    {
        get => _active;
        set
        {
            _active = value;
            Refresh();
        }
    }

    public bool Disabled
    {
        get => _disabled;
        set
        {
            _disabled = value;
            UpdateArrows();
            Refresh();
        }
    }

    /// <param name="value">One that isn't among the options changes nothing.</param>
    public void SetSelectedValue(T value, bool canFireValueChangedEvent = false)
    {
        // Asked again with every frame of the settings: no search that allocates.
        for (int i = 0; i < _options.Length; i++)
            if (i != _selectedIndex && EqualityComparer<T>.Default.Equals(_options[i].Value, value))
            {
                Select(i);
                break;
            }
        if (canFireValueChangedEvent)
            _onValueChanged?.Invoke();
    }

    /// <summary>The text goes along up and down only.</summary>
    public void SetPosition(int x, int y)
    {
        var (width, height) = _leftArrow.Cell is { } arrow ? (arrow.Width, arrow.Height) : default;
        _leftArrow.Position = SpriteUtility.WorldPosition(LeftEdge(x), y, height);
        _rightArrow.Position = SpriteUtility.WorldPosition(LeftEdge(x) + _width - width, y, height);
        _text.Y = y + 1;
    }

    /// <summary>Takes over the colour that the player chose for what is selected.</summary>
    public void Refresh() => _text.SetColor((_disabled, _active) switch
    {
        (true, true) => GameFont.GetColor(SystemColor.DisabledAndHighlighted),
        (true, false) => GameFont.GetColor(SystemColor.ColorDisabled),
        (false, true) => GameFont.GetColor(SystemColor.Highlight),
        (false, false) => _fontColor,
    });

    public void Update()
    {
        if (!_active || _disabled || _options.Length < 2)
            return;
        var input = GameInput.Instance;
        if (input.IsTriggeredOrRepeated(GameButton.Left))
            Step(1);
        else if (input.IsTriggeredOrRepeated(GameButton.Right)
            || (PlatformSettings.EnableTouchInput && !DisableOkButton && input.IsTriggered(GameButton.Action)))
            Step(-1);
    }

    private int LeftEdge(int x) => _centerOnX ? x - _width / 2 : x;

    private void Step(int by)
    {
        Select((_selectedIndex + by + _options.Length) % _options.Length);
        SoundEffects.PlayCursor();
        _onValueChanged?.Invoke();
    }

    private void Select(int index)
    {
        _selectedIndex = index;
        _text.SetText(_options[index].Text);
    }

    private void UpdateArrows() =>
        _leftArrow.Material = _rightArrow.Material = _disabled || _options.Length < 2 ? Material.Grayscale : Material.Plain;
}
