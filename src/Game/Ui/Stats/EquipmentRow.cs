/*
 * Shows the name of a gear slot, with the icon and name of the item in it. UpdateValue asks the
 * accessor for the item each time, so it must be called again after the gear changes.
 */
namespace Quillmere;

/// <summary>A place for gear and what someone wears there.</summary>
public sealed class EquipmentRow : Composite, IColorableText
{
    private const int LABEL_WIDTH = 42, GAP = 2;

    private readonly TextBlock _label;
    private readonly IconTextBlock _valueLabel;
    private readonly Func<GameActor, EquippableItem?> _valueAccessor;
    private readonly Func<GameActor, string>? _itemDisplayName;

    /// <param name="itemDisplayName">Says something else than the item's name, also when nothing is worn.</param>
    public EquipmentRow(int x, int y, int z, string statName, Func<GameActor, EquippableItem?> valueAccessor,
        SystemColor valueColor = SystemColor.ColorDefault, Func<GameActor, string>? itemDisplayName = null)
    {
        _valueAccessor = valueAccessor;
        _itemDisplayName = itemDisplayName;
        // The label ends at x + 42 whatever its width: with x = 8, a text 30 wide begins at 20.
        _label = Own(new TextBlock(width => x + LABEL_WIDTH - width, y, z, statName, GameFont.GetColor(SystemColor.ColorCritical)));
        _valueLabel = Own(new IconTextBlock(x + LABEL_WIDTH + GAP, y, z, "", GameFont.GetColor(valueColor), GameFontType.MenuText, ItemIcons.Empty));
    }

    public void UpdateValue(GameActor battler)
    {
        var item = _valueAccessor(battler);
        // The caller's wording wins over the item's name; without either, the text is null.
        _valueLabel.SetText(_itemDisplayName?.Invoke(battler) ?? item?.Name);
        _valueLabel.SetIcon(ItemIcons.Of(item));
    }

    /// <summary>
    /// Colours the slot's name alone, so a highlight set through IColorableText leaves the item's
    /// colour as it is.
    /// </summary>
    public void SetColor(Color color) => _label.SetColor(color);

    public void SetValueColor(Color color) => _valueLabel.SetColor(color);
}
