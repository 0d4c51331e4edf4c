/*
 * Holds a yes or no value and shows it as a box, with an optional label in front. Composite shows,
 * hides and disposes the pieces together, but the check also depends on Value and the glow on
 * Active. The owner sets Active and calls Update, where a press of Action flips the value.
 */
namespace Quillmere;

/// <summary>A box that the player ticks while it is active.</summary>
public sealed class Checkbox : Composite, ISelectableUIElement
{
    private const float TEXTURE_SCALE = 0.5f;
    private const int BOX_WIDTH = 11;

    private readonly SelectableTextBlock? _label;
    private readonly Sprite _checkmark;
    private readonly ControlHighlight _highlight;
    private bool _active;

    /// <param name="label">Empty: the box stands alone.</param>
    /// <param name="labelWidth">The box stands behind this space.</param>
    public Checkbox(int x, int y, bool currentValue, string label, int labelWidth,
        int z = (int)ZLayer.Menus + 1, Color? color = null, bool noTextShadow = false)
    {
        if (label.Length > 0)
        {
            _label = Own(new SelectableTextBlock(x, y, z, label, color ?? GameFont.GetColor(SystemColor.ColorCritical), noTextShadow: noTextShadow));
            x += labelWidth + 4;
        }
        var box = ResourceUtility.LoadTexture("Menus", "Checkbox");
        // The texture is drawn at half size, so one 22 pixels high gives 11 rows. Counted from y -
        // 2 they end at y + 8, which is the y + height - 3 passed to the glow.
        int height = (box?.Height ?? 0) / 2;
        Own(SpriteUtility.CreateSprite(x, y - 2, z + 1, box, name: "Checkbox", scale: TEXTURE_SCALE));
        _checkmark = Own(SpriteUtility.CreateSprite(x + 1, y - 1, z + 2, ResourceUtility.LoadTexture("Menus", "Check"), name: "Check", scale: TEXTURE_SCALE));
        _highlight = Own(new ControlHighlight(x, y + height - 3, z, BOX_WIDTH, height));
        SetValueWithoutTriggeringEvents(currentValue);
    }

    /// <summary>The player has changed it.</summary>
    public Action? OnChanged { get; set; }

    public bool Value { get; private set; }

    public bool Active
    {
        get => _active;
        set
        {
            _active = value;
            _label?.Active = value;
            _highlight.Visible = value;
        }
    }

    public override bool Visible
    {
        set
        {
            base.Visible = value;
            // The base setter has just switched on all owned pieces, so the check and the glow are
            // corrected after it; otherwise an unticked box would show its check.
            _checkmark.Active = value && Value;
            _highlight.Visible = value && _active;
        }
    }

    public void SetValueWithoutTriggeringEvents(bool value)
    {
        Value = value;
        _checkmark.Active = value && Visible;
    }

    public void Update()
    {
        if (!_active)
            return;
        _highlight.Update();
        if (!GameInput.Instance.IsTriggered(GameButton.Action))
            return;
        SetValueWithoutTriggeringEvents(!Value);
        SoundEffects.PlayDecision();
        // Value is already the new one here, so a handler can read it.
        OnChanged?.Invoke();
    }
}
