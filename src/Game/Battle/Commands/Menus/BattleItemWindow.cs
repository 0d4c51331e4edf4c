/*
 * Pairs a list of the medicines in the party's bag with a joined pane that describes the selected
 * one. ResetIndex rebuilds the rows from the bag, and the constructor leaves them unfilled, so it
 * has to run before there is anything to select. Update moves the cursor and refreshes the pane
 * when the selection changes. Both, like the Visible setter, go through UpdateSelectedItem, which
 * takes the selected entry as its only source.
 */
namespace Quillmere;

/// <summary>The party's medicines, and beside them what the one under the cursor does.</summary>
public sealed class BattleItemWindow : PlayerTurnWindow
{
    public const int HEIGHT = 106, LIST_WIDTH = 110, DETAILS_WIDTH = 160;

    private const int X = 25, Y = 67, PANE_OFFSET = 10, PANE_Z = (int)ZLayer.Menus + PANE_OFFSET;
    private const int LINES = 4, ROW_HEIGHT = 13, ROW_WIDTH = 100;

    private readonly OptionListWindow<InventoryItem?> _itemSelectionWindow;
    private readonly IconTextBlock _name;
    private readonly StatRow<InventoryItem, int> _quantityHeldLabel;
    private readonly TextLines _description;

    public BattleItemWindow() : base(X, Y, (int)ZLayer.Menus + 2, LIST_WIDTH, HEIGHT)
    {
        int left = CreatePane("Item Info Window", X + ContentWidth + 6, Y, DETAILS_WIDTH, HEIGHT, PANE_Z, WindowCorner.HorizontalJoint).X + 8;
        _itemSelectionWindow =
            Own(new OptionListWindow<InventoryItem?>(1, ContentStartX - 6, ContentStartY + 1, 103, ContentHeight + 1, PANE_OFFSET, ROW_HEIGHT) { HasArrows = true });
        _name = Own(new IconTextBlock(left, Y + 8, PANE_Z, "", GameFont.GetColor(SystemColor.ColorDefault)));
        Own(new DividerLine(left - 1, Y + 18, PANE_Z + 1, 146));
        _quantityHeldLabel =
            Own(new StatRow<InventoryItem, int>(left, Y + 26, ShopMenuText.QuantityHeldLabel, static entry => entry.Quantity, 0, 0, zOffset: PANE_OFFSET));
        _description = Own(new TextLines(LINES, left, Y + 41, PANE_Z));
    }

    /// <summary>None when the party has no medicine.</summary>
    public InventoryItem? SelectedUsableItem => _itemSelectionWindow.SelectedValue;

    public override bool Visible
    {
        get => base.Visible;
        set
        {
            // UpdateSelectedItem reads Visible, so the new value must be stored first, or the
            // details would follow the old one.
            base.Visible = value;
            UpdateSelectedItem();
        }
    }

    /// <summary>Shows what the party carries now: thieves and scripts reach into the bag, too.</summary>
    public override void ResetIndex()
    {
        RefreshList();
        UpdateSelectedItem();
    }

    public override void Update()
    {
        var before = SelectedUsableItem;
        _itemSelectionWindow.Update();
        if (SelectedUsableItem != before)
            UpdateSelectedItem();
    }

    private static UsableOption<InventoryItem?> RowOf(InventoryItem entry, EquippableItem item)
    {
        string quantity = $"{entry.Quantity}";
        var icon = ItemIcons.Of(item);
        int room = ROW_WIDTH - EquippableItem.ITEM_ICON_WIDTH - 4 - GameFont.MeasureStringWidth(quantity, localize: false);
        // A name exactly as wide as the room already counts as too long. Without a translated
        // abbreviation the full name stays, however wide.
        bool shortens = GameFont.MeasureStringWidth(item.Name, GameFontType.ListText, localize: true) >= room && Localization.Localize(item.Abbreviation) != "";
        return new(entry, SystemColor.ColorDefault, shortens ? item.Abbreviation : item.Name, icon, new QuantityColumn(quantity, ROW_WIDTH));
    }

    private void RefreshList()
    {
        // An entry whose item the database doesn't know yields null, fails the type test and drops
        // out, so the sorting and RowOf can rely on an item.
        var rows = from entry in MainData.PlayerData.Items
                   let item = Database.Items.Find(entry.ItemId)
                   where item?.ItemType == ItemType.Medicine && entry.Quantity > 0
                   orderby item.Subsort, item.Name
                   select RowOf(entry, item);
        // An empty bag still gives one row, whose null value makes SelectedUsableItem null and so
        // hides the details.
        _itemSelectionWindow.SetOptions(rows.DefaultIfEmpty(
            new(null, SystemColor.ColorDisabled, ShopMenuText.NoItemsInInventory, ItemIcons.Empty) { HighlightedColor = SystemColor.ColorDisabled }));
    }

    private void UpdateSelectedItem()
    {
        var entry = SelectedUsableItem;
        _name.Visible = _quantityHeldLabel.Visible = _description.Visible = Visible && entry != null;
        // Without an entry the former item's texts stay in place, but the line above has hidden
        // them.
        if (entry == null || Database.Items.Find(entry.ItemId) is not { } item)
            return;
        _name.SetIcon(ItemIcons.Of(item));
        _name.SetText(item.Name);
        _quantityHeldLabel.UpdateValue(entry);
        _description.Show(item.BattleDescriptionLines);
    }
}
