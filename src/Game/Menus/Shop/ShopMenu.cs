/*
 * Runs the shop through three states: choosing a mode, browsing its goods and answering the
 * confirmation. _selectingMode and the confirmation's Item tell which state holds, and Update
 * sends input to that one alone. One ShopTrade is shared by the shelves and the confirmation, and
 * it carries out the trade. ToggleBuySellDisplays brings the display into line after each change
 * of mode or focus.
 */
namespace Quillmere;

/// <summary>At a vendor's counter: to buy, to sell, and to have back what was sold, here or elsewhere.</summary>
public sealed class ShopMenu(int mapId, int eventId, int vendorInventoryId) : MenuScene
{
    private const int Z = (int)ZLayer.Menus;

    private readonly ShopTrade _trade = new(mapId, eventId, vendorInventoryId);
    /// <summary>
    /// Indexed by the number of the mode, so the values of ShopMode must run from 0 without gaps.
    /// </summary>
    private readonly List<ShopShelf> _shelves = [];
    private ShopModes _modes = null!;
    private StatRow<PlayerData, int> _goldLabel = null!;
    private ShopCounter _counter = null!;
    private ShopConfirmation _confirmation = null!;
    private ShopMode _mode;
    private bool _selectingMode = true;
    /// <summary>
    /// Set by selling and buying back; the list is rebuilt only when the display is next refreshed
    /// in Buyback mode.
    /// </summary>
    private bool _buybackListOutdated;

    public override GameSceneType GameSceneType => GameSceneType.Shop;

    private ShopShelf Shelf => _shelves[(int)_mode];

    public override void Start()
    {
        base.Start();
        _modes = Own(new ShopModes());
        AddPurse();
        _counter = Own(new ShopCounter());
        foreach (var mode in Enum.GetValues<ShopMode>())
            _shelves.Add(new ShopShelf(mode, _trade));
        _confirmation = Own(new ShopConfirmation(_trade));
        ToggleBuySellDisplays();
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
        // The shelves are not handed to Own, since the buyback one is replaced along the way, so
        // they are disposed of here.
        foreach (var shelf in _shelves)
            shelf.Dispose();
    }

    private void AddPurse()
    {
        AddWindow(0, 202, 82, 23, topLeft: WindowCorner.VerticalJoint, topRight: WindowCorner.VerticalJoint, bottomRight: WindowCorner.HorizontalJoint);
        Own(SpriteUtility.CreateSprite(5, 205, Z + 3, ResourceUtility.LoadTexture("Icons", "Coins"), name: "Coins"));
        _goldLabel = Own(new StatRow<PlayerData, int>(21, 211, ShopMenuText.CoinsLabel, static player => player.Gold, 0, 55, zOffset: 7));
        _goldLabel.UpdateValue(MainData.PlayerData);
    }

    private void UpdateModes()
    {
        _modes.Pulse();
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Action))
        {
            SoundEffects.PlayDecision();
            Browse(true);
        }
        else if (input.IsTriggered(GameButton.Cancel))
        {
            // The trade is ended only here. Cancel among the goods merely leads back to the modes,
            // so the player always leaves through this branch.
            _trade.End();
            Close();
        }
        else if (input.IsTriggeredOrRepeated(GameButton.Up) && _mode > ShopMode.Buy)
            Point(_mode - 1);
        else if (input.IsTriggeredOrRepeated(GameButton.Down) && _mode < ShopMode.Buyback)
            Point(_mode + 1);
    }

    private void UpdateItems()
    {
        if (Shelf.Update())
            ShowSelectedItem();
        var input = GameInput.Instance;
        // Matches only a step other than 0, so without a page button the tab stays.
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

    private void Point(ShopMode mode)
    {
        SoundEffects.PlayCursor();
        _mode = mode;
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
        _modes.Show(_mode, isChosen: !_selectingMode);
        _counter.Show(_mode, isOpen: !_selectingMode);
        // After a buyback the player stays in the old list, with its numbers refreshed. It is
        // replaced on the way back to the modes, so rows don't shift under the cursor.
        if (_mode == ShopMode.Buyback && _buybackListOutdated)
        {
            _buybackListOutdated = false;
            // Shelf looks up the slot each time, so the old one must be disposed of before the
            // slot is filled again.
            Shelf.Dispose();
            _shelves[(int)_mode] = new ShopShelf(_mode, _trade);
        }
        foreach (var shelf in _shelves)
        {
            // Set before Visible, which passes it on to the list on show. Visible also returns the
            // shelf to its first tab, so both entering and leaving the goods start it over.
            shelf.Active = shelf == Shelf && !_selectingMode;
            shelf.Visible = shelf == Shelf;
        }
        // Must follow the loop, which may have changed tab and row.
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
        _counter.ShowCategory(Shelf.Category);
        ShowSelectedItem();
    }

    private void ShowSelectedItem() => _counter.Describe(_selectingMode ? null : Shelf.SelectedItem?.Item);

    private void ShowConfirmation()
    {
        // An empty list has no selected item and gets the buzzer, just like a trade that isn't
        // allowed.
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
        // The trade goes first, because everything refreshed below reads its outcome. The quantity
        // is the one on the dial when Action was pressed.
        _trade.Carry(_mode, item, _confirmation.Quantity);
        _buybackListOutdated |= _mode != ShopMode.Buy;
        // Gold and held items have changed, and these bear on the other modes' rows too.
        foreach (var shelf in _shelves)
            shelf.UpdateAffordabilities();
        _goldLabel.UpdateValue(MainData.PlayerData);
        _confirmation.Hide();
    }
}
