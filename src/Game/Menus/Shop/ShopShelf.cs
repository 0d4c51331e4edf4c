/*
 * Shows what can be traded in one mode as tabs, each with its own list. _tabs and _itemLists run
 * in parallel, and _itemListIndex picks from both. The constructor sorts the goods into pages
 * once; afterwards UpdateAffordabilities rewrites only colours and numbers, so different goods
 * need a new shelf. ShopMenu sets Active and Visible, calls Update and Turn while the player
 * browses, and asks SelectedItem what to trade.
 */
namespace Quillmere;

/// <summary>The goods of one mode of the shop: a tab for each kind that there is, and its list.</summary>
internal sealed class ShopShelf : IDisposable
{
    private const int TAB_X = 80, TAB_Y = 15, TAB_WIDTH = 24, TAB_Z = (int)ZLayer.Menus - 4;
    private const int LIST_X = 88, LIST_Y = 57, LIST_WIDTH = 240, LIST_HEIGHT = 101, ROW_HEIGHT = 13;

    /// <summary>The upper arrow lies on the line below the heads of the columns.</summary>
    private const int LIST_DEPTH = 4;

    private const int STOCK_WIDTH = 140, HELD_WIDTH = 35, PRICE_WIDTH = 35;
    private const string UNLIMITED = "--", WORTHLESS = "-";

    // What has no tab, like gear, isn't traded.
    private static readonly (ItemType Type, string Icon)[] CATEGORIES =
    [
        (ItemType.Medicine, "Potions"), (ItemType.Crafting, "Crafting"), (ItemType.Enchanting, "Enchanting"), (ItemType.Relic, "Relics"),
        (ItemType.Recipe, "Recipes"), (ItemType.Treasure, "Treasure"), (ItemType.Quest, "Misc"),
    ];

    /// <summary>
    /// Holds the same seven types as CATEGORIES. A type added only there would get a tab but be
    /// absent from the list of all items.
    /// </summary>
    private static readonly ItemType[] ORDER_OF_ALL_ITEMS =
        [ItemType.Quest, ItemType.Recipe, ItemType.Relic, ItemType.Medicine, ItemType.Crafting, ItemType.Enchanting, ItemType.Treasure];

    private readonly ShopMode _mode;
    private readonly ShopTrade _trade;
    private readonly List<Tab> _tabs = [];
    private readonly List<OptionListWindow<ShopListItemViewModel>> _itemLists = [];
    /// <summary>
    /// Stays valid because each shelf has at least the tab for all items, even without goods.
    /// </summary>
    private int _itemListIndex;

    internal ShopShelf(ShopMode mode, ShopTrade trade)
    {
        _mode = mode;
        _trade = trade;
        var goods = trade.GoodsFor(mode);
        if (mode == ShopMode.Buyback)
            AddPage(ShopMenuText.AllItemsCategoryLabel, "AllItems", goods);
        else
        {
            // A lookup gives an empty sequence for a kind that isn't there, so the list of all
            // items can ask for each type in turn.
            var kinds = goods.Where(row => IsTraded(row.Item)).ToLookup(static row => row.Item.ItemType);
            AddPage(ShopMenuText.AllItemsCategoryLabel, "AllItems", ORDER_OF_ALL_ITEMS.SelectMany(type => kinds[type]));
            foreach (var (type, icon) in CATEGORIES)
                if (kinds.Contains(type))
                    AddPage(type.GetDescription(), icon, kinds[type]);
        }
        // Fills in the numbers, which AddPage leaves blank.
        UpdateAffordabilities();
        Visible = false;
    }

    internal string Category => _tabs[_itemListIndex].Value;

    internal ShopListItemViewModel? SelectedItem => SelectedList.SelectedValue;

    /// <summary>Coming into sight, it begins at its first tab.</summary>
    internal bool Visible
    {
        set
        {
            foreach (var tab in _tabs)
                tab.Visible = value;
            // Only the list of the current tab is told of a change to Active, and ShowPage tells
            // the rest, so the index is reset before ShowPage runs.
            _itemListIndex = 0;
            ShowPage(value);
        }
    }

    /// <summary>The player moves through the list.</summary>
    internal bool Active
    {
        get;
        set
        {
            field = value;
            // Only the selected list listens; ShowPage hands the value on when the tab changes.
            SelectedList.Active = value;
        }
    }

    private OptionListWindow<ShopListItemViewModel> SelectedList => _itemLists[_itemListIndex];

    /// <returns>True when another row is highlighted than before.</returns>
    internal bool Update()
    {
        // Compared by index, so moving between two rows of the same item counts as well.
        int before = SelectedList.SelectedIndex;
        SelectedList.Update();
        return SelectedList.SelectedIndex != before;
    }

    /// <returns>False when there is no tab on that side.</returns>
    internal bool Turn(int step)
    {
        int index = _itemListIndex + step;
        if (index < 0 || index >= _tabs.Count)
            return false;
        _itemListIndex = index;
        ShowPage(true);
        return true;
    }

    /// <summary>After a trade: other numbers, and other goods that can be had.</summary>
    internal void UpdateAffordabilities()
    {
        // An item stands in the list of all items and in that of its kind, so both copies are
        // rewritten.
        foreach (var list in _itemLists)
            for (int i = 0; i < list.Options.Count; i++)
            {
                var row = list.Options[i].Value;
                bool allowed = _trade.Allows(_mode, row);
                // The three texts follow the order of the columns in AddPage: stock, held, price.
                list.SetOptionProperties(i, allowed ? SystemColor.ColorDefault : SystemColor.ColorDisabled,
                    StockText(row), Write(MainData.PlayerData.TotalOfItem(row.Item.Id)), PriceText(row));
                list.SetOptionHighlightColor(i, allowed ? SystemColor.Highlight : SystemColor.DisabledAndHighlighted);
            }
    }

    public void Dispose()
    {
        foreach (var tab in _tabs)
            tab.Dispose();
        foreach (var list in _itemLists)
            list.Dispose();
    }

    private static string Write(int number) => number.ToString(PlayerSettings.CultureInfo);

    // Vendors take neither what the story needs nor keepsakes without a price.
    private bool IsTraded(EquippableItem item) => _mode == ShopMode.Buy || item.ItemType switch
    {
        ItemType.Quest or ItemType.Recipe => false,
        ItemType.Relic or ItemType.Treasure => item.SellValue > 0,
        _ => true,
    };

    /// <summary>
    /// Sell is tested first, so ShopItem isn't read for the player's own goods.
    /// </summary>
    private string StockText(ShopListItemViewModel row) =>
        _mode == ShopMode.Sell ? "" : row.ShopItem.UnlimitedQuantity ? UNLIMITED : Write(row.ShopItem.Quantity);

    private string PriceText(ShopListItemViewModel row) =>
        _mode == ShopMode.Sell && row.Item.SellValue == 0 ? WORTHLESS : Write(_trade.PriceOf(_mode, row.Item));

    private void AddPage(string label, string icon, IEnumerable<ShopListItemViewModel> rows)
    {
        // The count before adding gives the place: the third tab stands at 80 + 24 * 2 = 128.
        // Kinds without goods leave no gap.
        _tabs.Add(new Tab(TAB_X + TAB_WIDTH * _tabs.Count, TAB_Y, TAB_Z, label,
            ResourceUtility.LoadTexture("Icons", "ShopCategory_" + icon), MenuTabStyle.Shop, iconScale: 1));
        var list = new OptionListWindow<ShopListItemViewModel>(1, LIST_X, LIST_Y, LIST_WIDTH, LIST_HEIGHT, LIST_DEPTH, itemHeight: ROW_HEIGHT) { HasArrows = true };
        list.SetOptions(rows.Select(static row => new UsableOption<ShopListItemViewModel>(row, text: row.Item.Name, icon: ItemIcons.Of(row.Item),
            quantities: [new QuantityColumn("", STOCK_WIDTH), new QuantityColumn("", HELD_WIDTH), new QuantityColumn("", PRICE_WIDTH)])));
        // Must be added in the same call as its tab, or the two lists fall out of step.
        _itemLists.Add(list);
    }

    private void ShowPage(bool visible)
    {
        for (int i = 0; i < _tabs.Count; i++)
        {
            bool isSelected = visible && i == _itemListIndex;
            _tabs[i].Highlighted = isSelected;
            _itemLists[i].Visible = isSelected;
            // A list that isn't shown must not stay active, or it would go on listening behind the
            // current one.
            _itemLists[i].Active = isSelected && Active;
        }
        // Turning to a tab starts its list over, and a row reached there earlier isn't kept.
        SelectedList.ResetIndex();
    }
}
