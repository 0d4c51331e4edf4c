/*
 * Draws a box over the dimmed menu in which the player sets a quantity for one row of goods and
 * sees the total follow. The owner calls Show with a mode and a row, then Update for as long as
 * the question stands, and finally Hide. Confirm and cancel are only drawn as prompts, so the
 * owner reads Item and Quantity and carries out the trade itself. Prices and the upper limit come
 * from the ShopTrade.
 */
namespace Quillmere;

/// <summary>Asks how many of something shall be bought or sold, and says what that comes to. Its owner hears the answer.</summary>
internal sealed class ShopConfirmation : IDisposable
{
    /// <summary>
    /// The dimming layer lies at Menus + 102, the box at + 104 and its contents at + 105, and that
    /// order has to be kept.
    /// </summary>
    private const int Z = (int)ZLayer.Menus + 105;
    private const int X = 85, Y = 96, WIDTH = 150, HEIGHT = 48, PROMPT_Y = 146;
    private const int NUMBERS_X = 153, NUMBERS_WIDTH = 72;

    private readonly ShopTrade _trade;
    private readonly Sprite _modalAlphaLayer = TransitionManager.CreateAlphaWindow(
        GameScreen.MinPossibleScreenX, 0, GameScreen.MaxPossibleWidth, GameScreen.Height, Color.Black.WithAlpha(0.85f), (int)ZLayer.Menus + 102);
    private readonly Window _window = Window.CreateBox("", X, Y, WIDTH, HEIGHT, Z - 1, backgroundOpacity: 255);
    private readonly Sprite _itemIcon = SpriteUtility.CreateSprite(93, 112, Z, ItemIcons.Empty, name: "Item");
    private readonly TextBlock _itemName = new(113, 104, Z, "");
    private readonly StatRow<ShopListItemViewModel, int> _quantityLabel;
    private readonly StatRow<ShopListItemViewModel, int> _total;
    private readonly ButtonTooltip _confirmTooltip = new(X, PROMPT_Y, Z, GameButton.Action, ButtonTooltipText.Confirm);
    private readonly ButtonTooltip _cancelTooltip = new(X + WIDTH, PROMPT_Y, Z, GameButton.Cancel, ButtonTooltipText.Cancel, rightAligned: true);
    private ShopMode _mode;

    internal ShopConfirmation(ShopTrade trade)
    {
        _trade = trade;
        _quantityLabel = Row(118, ShopMenuText.QuantityLabel, _ => Quantity, SystemColor.Highlight);
        // Reads the mode and the quantity when it is updated, not now: 3 pieces at 40 coins give
        // 120.
        _total = Row(130, ShopMenuText.TotalPriceLabel, row => Quantity * _trade.PriceOf(_mode, row.Item), SystemColor.ColorDefault);
        Hide();

        static StatRow<ShopListItemViewModel, int> Row(int y, string label, Func<ShopListItemViewModel, int> value, SystemColor color) =>
            new(NUMBERS_X, y, label, value, 0, NUMBERS_WIDTH, valueColor: color, zOffset: Z - (int)ZLayer.Menus + 1);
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
        // Starts at 1 without asking the trade, so the caller has to know that at least one can
        // change hands.
        SetQuantity(item, 1);
        SetVisible(true);
    }

    internal void Hide()
    {
        Item = null;
        SetVisible(false);
    }

    internal void Update()
    {
        if (Item is not { } item)
            return;
        // The limit is asked for anew at each update: with 100 coins, a price of 30 and 5 in stock
        // it is 3, if the bag has room.
        int quantity = QuantityDial.Turn(Quantity, _trade.MostOf(_mode, item));
        if (quantity != Quantity)
            SetQuantity(item, quantity);
    }

    public void Dispose()
    {
        _modalAlphaLayer.Destroy();
        _itemIcon.Destroy();
        _window.Dispose();
        _itemName.Dispose();
        _quantityLabel.Dispose();
        _total.Dispose();
        _confirmTooltip.Dispose();
        _cancelTooltip.Dispose();
    }

    private void SetQuantity(ShopListItemViewModel item, int quantity)
    {
        // Set before the rows are updated, because both of their functions read it.
        Quantity = quantity;
        _quantityLabel.UpdateValue(item);
        _total.UpdateValue(item);
    }

    private void SetVisible(bool visible)
    {
        // A new element needs a line here and another in Dispose.
        _modalAlphaLayer.Active = visible;
        _window.Visible = visible;
        _itemIcon.Active = visible;
        _itemName.Visible = visible;
        _quantityLabel.Visible = visible;
        _total.Visible = visible;
        _confirmTooltip.Visible = visible;
        _cancelTooltip.Visible = visible;
    }
}
