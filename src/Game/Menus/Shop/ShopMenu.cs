using static Quillmere.ShopMenuText;

namespace Quillmere;

/// <summary>At a vendor's counter: to buy, to sell, and to have back what was sold, here or elsewhere.</summary>
public sealed class ShopMenu(int mapId, int eventId, int vendorInventoryId) : MenuScene
{
    private const int Z = (int)ZLayer.Menus;
    private const int MODE_Y = 42, MODE_HEIGHT = 50;
    private const int MODE_Z = Z + 5, CHOSEN_MODE_Z = Z + 98;
    private const int BAND_X = 2, BAND_Y = 28, BAND_WIDTH = 78, BAND_HEIGHT = 35;
    private const int HEADER_Y = 41;
    private const float MAIN_OPTION_CURSOR_MIN_OPACITY = 0.05f;
    private const float MAIN_OPTION_CURSOR_MAX_OPACITY = 0.2f;
    private const float MAIN_OPTION_CURSOR_FADE_DURATION = 1;

    private static readonly string[] MODES = [BuyHeader, SellHeader, BuybackHeader];

    private readonly ShopTrade _trade = new(mapId, eventId, vendorInventoryId);
    private readonly ColorAdjuster _mainOptionCursorColorAdjuster = new();
    private readonly TextBlock[] _mainOptions = new TextBlock[MODES.Length];
    private readonly ShopShelf[] _shelves = new ShopShelf[MODES.Length];
    private Sprite _mainOptionCursor = null!;
    private Sprite _darkenLayerMainOptions = null!;
    private Sprite _darkenLayerItemLists = null!;
    private TextBlock _itemCategoryLabel = null!;
    private TextBlock _stockLabel = null!;
    private StatRow<PlayerData, int> _goldLabel = null!;
    private ItemInfoWindow _itemInfoWindow = null!;
    private ButtonTooltip _purchaseButtonTooltip = null!;
    private ButtonTooltip _sellButtonTooltip = null!;
    private ShopConfirmation _confirmation = null!;
    private ShopMode _mode;
    private bool _selectingMode = true;
    private bool _buybackListOutdated;

    public override GameSceneType GameSceneType => GameSceneType.Shop;

    private ShopShelf Shelf => _shelves[(int)_mode];

    public override void Start()
    {
        base.Start();
        CreateModes();
        CreateGoods();
        for (int mode = 0; mode < MODES.Length; mode++)
            _shelves[mode] = new ShopShelf((ShopMode)mode, _trade);
        _confirmation = Own(new ShopConfirmation(_trade));
        UpdateMainOptionSelection(ShopMode.Buy);
    }

    public override void Update()
    {
        base.Update();
        if (_selectingMode)
            UpdateModes();
        else if (_confirmation.Item is { } item)
            UpdateConfirmation(item);
        else
            UpdateItems();
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (var shelf in _shelves)
            shelf?.Dispose();
    }

    private static Sprite Shade(int x, int width, int height) =>
        TransitionManager.CreateAlphaWindow(x, 17, width, height, Color.Black.WithAlpha(DARKEN_LAYER_OPACITY), Z + 95);

    private void CreateModes()
    {
        AddWindow(0, 15, 82, 189, zOffset: -1, topRight: WindowCorner.HorizontalJoint,
            bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint);
        for (int mode = 0; mode < MODES.Length; mode++)
            _mainOptions[mode] = Own(new TextBlock(8, MODE_Y + MODE_HEIGHT * mode, MODE_Z, MODES[mode], font: GameFontType.MenuHeader));
        _mainOptionCursorColorAdjuster.SetColor(Color.White.WithAlpha(MAIN_OPTION_CURSOR_MIN_OPACITY), 0);
        _mainOptionCursor =
            Own(TransitionManager.CreateAlphaWindow(BAND_X, BAND_Y, BAND_WIDTH, BAND_HEIGHT, _mainOptionCursorColorAdjuster.CurrentColor, Z + 99));
        _darkenLayerMainOptions = Own(Shade(BAND_X, BAND_WIDTH, 185));

        AddWindow(0, 202, 82, 23, topLeft: WindowCorner.VerticalJoint, topRight: WindowCorner.VerticalJoint, bottomRight: WindowCorner.HorizontalJoint);
        Own(SpriteUtility.CreateSprite(5, 205, Z + 3, ResourceUtility.LoadTexture("Icons", "Coins"), name: "Coins"));
        _goldLabel = Own(new StatRow<PlayerData, int>(21, 211, CoinsLabel, static player => player.Gold, 0, 55, zOffset: 7));
        _goldLabel.UpdateValue(MainData.PlayerData);
    }

    private void CreateGoods()
    {
        AddWindow(80, 15, 240, 146, zOffset: -4, topLeft: WindowCorner.HorizontalJoint,
            bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint);
        _itemCategoryLabel = Header(88, "");
        _stockLabel = Header(203, QuantityInStockLabel);
        Header(245, QuantityInInventoryLabel);
        Header(277, PricePerItemLabel);
        Own(new DividerLine(88, 49, Z + 5, 217));
        _darkenLayerItemLists = Own(Shade(82, 236, 206));

        AddWindow(80, 159, 240, 66, zOffset: -3, topLeft: WindowCorner.VerticalJoint,
            topRight: WindowCorner.VerticalJoint, bottomLeft: WindowCorner.HorizontalJoint);
        _itemInfoWindow = Own(new ItemInfoWindow(78, 159, Z + 8, 241));
        _purchaseButtonTooltip = Own(ActionPrompt(ButtonTooltipText.PurchaseItem));
        _sellButtonTooltip = Own(ActionPrompt(ButtonTooltipText.SellItem));

        TextBlock Header(int x, string text) => Own(new TextBlock(x, HEADER_Y, Z + 2, text));

        static ButtonTooltip ActionPrompt(string text) => new(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Action, text);
    }

    private void UpdateModes()
    {
        Pulse();
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Action))
        {
            SoundEffects.PlayDecision();
            Browse(true);
        }
        else if (input.IsTriggered(GameButton.Cancel))
        {
            _trade.End();
            Close();
        }
        else if (input.IsTriggeredOrRepeated(GameButton.Up) && _mode > ShopMode.Buy)
        {
            SoundEffects.PlayCursor();
            UpdateMainOptionSelection(_mode - 1);
        }
        else if (input.IsTriggeredOrRepeated(GameButton.Down) && _mode < ShopMode.Buyback)
        {
            SoundEffects.PlayCursor();
            UpdateMainOptionSelection(_mode + 1);
        }
    }

    private void UpdateItems()
    {
        if (Shelf.Update())
            ShowSelectedItem();
        var input = GameInput.Instance;
        if (PageStep is var step and not 0)
            Turn(step);
        if (input.IsTriggered(GameButton.Action))
            ShowConfirmation();
        else if (input.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            Browse(false);
        }
    }

    private void UpdateConfirmation(ShopListItemViewModel item)
    {
        if (GameInput.Instance.IsTriggered(GameButton.Action))
        {
            AudioInterface.PlaySound("Coins");
            ConfirmPurchase(item);
        }
        else if (GameInput.Instance.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            _confirmation.Hide();
        }
        else
            _confirmation.Update();
    }

    private void Pulse()
    {
        var glow = _mainOptionCursorColorAdjuster;
        if (!glow.IsChangingColor)
            glow.SetColor(Color.White.WithAlpha(glow.TargetColor.A == MAIN_OPTION_CURSOR_MIN_OPACITY
                ? MAIN_OPTION_CURSOR_MAX_OPACITY
                : MAIN_OPTION_CURSOR_MIN_OPACITY),
                MAIN_OPTION_CURSOR_FADE_DURATION);
        glow.Update();
        _mainOptionCursor.Color = glow.CurrentColor;
    }

    private void UpdateMainOptionSelection(ShopMode mode)
    {
        _mode = mode;
        for (int i = 0; i < MODES.Length; i++)
            _mainOptions[i].SetColor(GameFont.GetColor(i == (int)mode ? SystemColor.Highlight : SystemColor.ColorDefault));
        _mainOptionCursor.Position = SpriteUtility.WorldPosition(BAND_X, BAND_Y + MODE_HEIGHT * (int)mode, BAND_HEIGHT);
        ToggleBuySellDisplays();
    }

    /// <param name="browsing">Through the goods; else the player chooses what to do here.</param>
    private void Browse(bool browsing)
    {
        _selectingMode = !browsing;
        ToggleBuySellDisplays();
    }

    private void ToggleBuySellDisplays()
    {
        for (int i = 0; i < MODES.Length; i++)
            _mainOptions[i].Z = !_selectingMode && i == (int)_mode ? CHOSEN_MODE_Z : MODE_Z;
        _darkenLayerMainOptions.Active = !_selectingMode;
        _darkenLayerItemLists.Active = _selectingMode;
        if (_mode == ShopMode.Buyback && _buybackListOutdated)
        {
            _buybackListOutdated = false;
            Shelf.Dispose();
            _shelves[(int)_mode] = new ShopShelf(_mode, _trade);
        }
        foreach (var shelf in _shelves)
        {
            shelf.Active = shelf == Shelf && !_selectingMode;
            shelf.Visible = shelf == Shelf;
        }
        _purchaseButtonTooltip.Visible = !_selectingMode && _mode != ShopMode.Sell;
        _sellButtonTooltip.Visible = !_selectingMode && _mode == ShopMode.Sell;
        _stockLabel.Visible = _mode != ShopMode.Sell;
        UpdateDisplayedList();
    }

    private void Turn(int step)
    {
        if (!Shelf.Turn(step))
            return;
        SoundEffects.PlayCursor();
        UpdateDisplayedList();
    }

    private void UpdateDisplayedList()
    {
        _itemCategoryLabel.SetText(Shelf.Category);
        ShowSelectedItem();
    }

    private void ShowSelectedItem()
    {
        var item = _selectingMode ? null : Shelf.SelectedItem?.Item;
        _itemInfoWindow.SetItem(item, item?.ShopMenuDescriptionLines);
    }

    private void ShowConfirmation()
    {
        if (Shelf.SelectedItem is not { } item || !_trade.Allows(_mode, item))
        {
            SoundEffects.PlayBuzzer();
            return;
        }
        SoundEffects.PlayDecision();
        _confirmation.Show(_mode, item);
    }

    private void ConfirmPurchase(ShopListItemViewModel item)
    {
        _trade.Carry(_mode, item, _confirmation.Quantity);
        _buybackListOutdated |= _mode != ShopMode.Buy;
        foreach (var shelf in _shelves)
            shelf.UpdateAffordabilities();
        _goldLabel.UpdateValue(MainData.PlayerData);
        _confirmation.Hide();
    }
}
