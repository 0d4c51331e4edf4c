/*
 * Lets the player pick a whole number between two inclusive limits with Left and Right, and shows
 * it as a knob on a bar. The constructor lays the pieces out from left to right, moving x past the
 * label and the optional minimum text. Value is set only there and in Move, and both then call
 * UpdateSliderPosition, which keeps the knob and the written number in step with it. No callback
 * is raised, so the owner reads Value after Update.
 */
namespace Quillmere;

/// <summary>A whole number that the player moves along a bar while it is active.</summary>
public sealed class Slider : Composite, ISelectableUIElement
{
    /// <summary>
    /// The bar takes this order, the glow the next and the knob the one after, which keeps the glow
    /// between them.
    /// </summary>
    private const int TEXT_ORDER = (int)ZLayer.Menus + 1, BAR_ORDER = (int)ZLayer.Menus + 4;
    private const int GLOW_WIDTH = 76, GLOW_HEIGHT = 8;
    private const float TRAVEL = 74;

    private readonly SelectableTextBlock _label;
    private readonly TextBlock? _minLabel;
    private readonly TextBlock? _maxLabel;
    private readonly Sprite _sliderBackground;
    private readonly Sprite _slider;
    private readonly ControlHighlight _highlight;
    private readonly int _minValue, _maxValue;
    private readonly bool _showValueAsMaxLabel;
    private bool _active;

    /// <param name="labelWidth">The bar stands behind this space.</param>
    /// <param name="minLabel">Written in front of the bar.</param>
    /// <param name="maxLabel">Written behind it.</param>
    public Slider(int x, int y, int minValue, int maxValue, int currentValue, string label, int labelWidth,
        string minLabel = "", string maxLabel = "", bool showValueAsMaxLabel = false)
    {
        _minValue = minValue;
        _maxValue = maxValue;
        _showValueAsMaxLabel = showValueAsMaxLabel;
        _label = Own(new SelectableTextBlock(x, y, TEXT_ORDER, label, GameFont.GetColor(SystemColor.ColorCritical)));
        x += labelWidth + 4;
        if (minLabel.Length > 0)
        {
            _minLabel = Own(new TextBlock(x, y, TEXT_ORDER, minLabel));
            x += _minLabel.TextWidth + 3;
        }
        _sliderBackground = Own(SpriteUtility.CreateSprite(x, y - 1, BAR_ORDER, ResourceUtility.LoadTexture("Picture", "Slider Bar"), name: "Slider Bar"));
        _slider = Own(SpriteUtility.CreateSprite(x - 1, y - 1, BAR_ORDER + 2,
            ResourceUtility.LoadTexture("Picture", "Slider Bar Slider"), name: "Slider Bar Slider"));
        _highlight = Own(new ControlHighlight(x + 2, y + 6, BAR_ORDER + 1, GLOW_WIDTH, GLOW_HEIGHT));
        // With showValueAsMaxLabel the text is made even if maxLabel is empty, because
        // UpdateSliderPosition relies on it to write the number, replacing whatever maxLabel said.
        if (maxLabel.Length > 0 || showValueAsMaxLabel)
            _maxLabel = Own(new TextBlock(x + 83, y, TEXT_ORDER, maxLabel));
        Value = Math.Clamp(currentValue, minValue, maxValue);
        UpdateSliderPosition();
    }

    public int Value { get; private set; }

    public bool Active
    {
        get => _active;
        set
        {
            _active = value;
            _label.Active = value;
            _highlight.Visible = value;
        }
    }

    public override bool Visible
    {
        set
        {
            base.Visible = value;
            // The base setter has shown the glow along with the rest; it may stay only while the
            // slider is active.
            _highlight.Visible = value && _active;
        }
    }

    public void Update()
    {
        if (!_active)
            return;
        _highlight.Update();
        if (GameInput.Instance.IsTriggeredOrRepeated(GameButton.Left))
            Move(-1);
        else if (GameInput.Instance.IsTriggeredOrRepeated(GameButton.Right))
            Move(1);
    }

    private void Move(int step)
    {
        int value = Math.Clamp(Value + step, _minValue, _maxValue);
        // At either end the clamped value equals the old one, so the press passes without a sound.
        if (value == Value)
            return;
        Value = value;
        SoundEffects.PlayDecision();
        UpdateSliderPosition();
    }

    private void UpdateSliderPosition()
    {
        if (_showValueAsMaxLabel)
            _maxLabel!.SetText(Value.ToString(PlayerSettings.CultureInfo));
        // Spreads the range over TRAVEL pixels: from 0 to 10, a value of 5 gives 7.4 * 5 = 37, and
        // the knob stands 38 pixels right of the bar's position. The floor of 1 puts the lowest
        // value at 2 pixels.
        float offset = Math.Max(TRAVEL / (_maxValue - _minValue) * (Value - _minValue), 1);
        _slider.Position = _slider.Position with { X = _sliderBackground.Position.X + (1 + offset) / SpriteUtility.PIXELS_PER_UNIT };
    }
}
