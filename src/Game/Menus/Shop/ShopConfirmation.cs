/*
 * Draws the quantity dialog of the shop and holds the item and quantity in question. ShopMenu
 * opens it with Show, calls Update while Item is set, and itself reads the confirming and
 * cancelling buttons. The quantity and total rows compute their numbers only when told to, so
 * changes go through SetQuantity.
 */
namespace Quillmere;

/// <summary>Asks how many of something shall be bought or sold, and says what that comes to. Its owner hears the answer.</summary>
internal sealed class ShopConfirmation : Composite
{
    /// <summary>
    /// Above the shades and the band of light, which reach 99 over the menu layer; the backdrop at
    /// 102 covers those as well.
    /// </summary>
    private const int Z = (int)ZLayer.Menus + 105;
    private const int X = 85, Y = 96, WIDTH = 150, HEIGHT = 48, PROMPT_Y = 146;
    private const int NUMBERS_X = 153, NUMBERS_WIDTH = 72;

    private readonly ShopTrade _trade;
    private readonly Sprite _itemIcon;
    private readonly TextBlock _itemName;
    private readonly StatRow<ShopListItemViewModel, int> _quantityLabel;
    private readonly StatRow<ShopListItemViewModel, int> _total;
    private ShopMode _mode;

    internal ShopConfirmation(ShopTrade trade)
    {
        _trade = trade;
        Own(TransitionManager.CreateTransition("Backdrop", Color.Black.WithAlpha(0.85f), (int)ZLayer.Menus + 102));
        Own(Window.CreateBox("", X, Y, WIDTH, HEIGHT, Z - 1, backgroundOpacity: 255));
        _itemIcon = Own(SpriteUtility.CreateSprite(93, 112, Z, ItemIcons.Empty, name: "Item"));
        _itemName = Own(new TextBlock(113, 104, Z, ""));
        _quantityLabel = Row(118, ShopMenuText.QuantityLabel, _ => Quantity, SystemColor.Highlight);
        // For example, 3 of an item priced at 40 come to 120. The mode is read at each update, so
        // one row serves buying and selling.
        _total = Row(130, ShopMenuText.TotalPriceLabel, row => Quantity * _trade.PriceOf(_mode, row.Item), SystemColor.ColorDefault);
        Own(new ButtonTooltip(X, PROMPT_Y, Z, GameButton.Action, ButtonTooltipText.Confirm));
        Own(new ButtonTooltip(X + WIDTH, PROMPT_Y, Z, GameButton.Cancel, ButtonTooltipText.Cancel, rightAligned: true));
        // Starts without an item, which ShopMenu takes to mean that no question is open.
        Hide();

        StatRow<ShopListItemViewModel, int> Row(int y, string label, Func<ShopListItemViewModel, int> value, SystemColor color) =>
            Own(new StatRow<ShopListItemViewModel, int>(NUMBERS_X, y, label, value, 0, NUMBERS_WIDTH, valueColor: color, zOffset: Z - (int)ZLayer.Menus + 1));
    }

    /// <summary>What is being asked about; none while nothing is asked.</summary>
    internal ShopListItemViewModel? Item { get; private set; }

    internal int Quantity { get; private set; } = 1;

    internal void Show(ShopMode mode, ShopListItemViewModel item)
    {
        _mode = mode;
        Item = item;
        _itemIcon.Cell = ItemIcons.Of(item.Item);
        _itemName.SetText(item.Item.Name);
        // Needs _mode to be set already, because the total is priced by it.
        SetQuantity(item, 1);
        Visible = true;
    }

    internal void Hide()
    {
        Item = null;
        Visible = false;
    }

    internal void Update()
    {
        if (Item is not { } item)
            return;
        // The limit is asked for anew on each update, for this mode and item.
        int quantity = QuantityDial.Turn(Quantity, _trade.MostOf(_mode, item));
        if (quantity != Quantity)
            SetQuantity(item, quantity);
    }

    private void SetQuantity(ShopListItemViewModel item, int quantity)
    {
        // Must be set before the rows are updated, since both read it.
        Quantity = quantity;
        _quantityLabel.UpdateValue(item);
        _total.UpdateValue(item);
    }
}
