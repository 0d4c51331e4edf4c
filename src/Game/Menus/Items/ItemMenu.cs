/*
 * Lists the carried items in seven categories, with a tab and a list for each and a description of
 * the selected item below. Start takes stock of the bag once and builds all the lists; after that
 * only visibility and focus change. Input goes either to the tabs or to the selected list, and
 * _cursor.IsOnTabs is the single state that says which. Every change of tab or focus passes
 * through UpdateSelectedList, which brings tabs, lists, header and description into line with that
 * state and _selectedItemListIndex.
 */
using static Quillmere.ItemMenuText;

namespace Quillmere;

/// <summary>A row of the bag.</summary>
public sealed record ItemMenuViewModel(EquippableItem Item, int Quantity);

/// <summary>Everything that the party carries, by kind. Here it is only looked at.</summary>
public sealed class ItemMenu : MenuScene
{
    private const int Z = (int)ZLayer.Menus;
    private const int TOP = 15, TAB_WIDTH = 174, TAB_HEIGHT = 20;
    private const int COLUMNS = 2, COLUMN_WIDTH = 142, ICON_WIDTH = 18;
    /// <summary>
    /// Measured only, to reserve room for a quantity of five digits.
    /// </summary>
    private const string SEPARATOR = " : ", WIDEST_NUMBER = "55555";

    // The first one holds all the others.
    private static readonly (string Label, string Header, int IconColumn, int IconRow, ItemType Type)[] CATEGORIES =
    [
        (TabLabel_Abbreviated_AllItems, TabLabel_AllItems, 6, 7, ItemType.None),
        (TabLabel_Potions, TabLabel_Potions, 11, 7, ItemType.Medicine),
        (TabLabel_Abbreviated_QuestItems, TabLabel_QuestItems, 8, 21, ItemType.Quest),
        (TabLabel_Abbreviated_CraftingMaterials, TabLabel_CraftingMaterials, 6, 20, ItemType.Crafting),
        (TabLabel_Abbreviated_EnchantingMaterials, TabLabel_EnchantingMaterials, 4, 8, ItemType.Enchanting),
        (TabLabel_Relics, TabLabel_Relics, 14, 3, ItemType.Relic),
        (TabLabel_Treasure, TabLabel_Treasure, 7, 3, ItemType.Treasure),
    ];

    /// <summary>
    /// Tabs, lists and CATEGORIES run in parallel: one index means the same category in all three,
    /// so they must be filled in the same order.
    /// </summary>
    private readonly List<TextTab> _tabs = [];
    private readonly List<OptionListWindow<EquippableItem>> _itemLists = [];
    private TextBlock _categoryHeader = null!;
    private ItemInfoWindow _itemInfoWindow = null!;
    private TabCursor _cursor = null!;
    private ButtonTooltip _previousPrompt = null!, _nextPrompt = null!;
    private int _selectedItemListIndex;

    private OptionListWindow<EquippableItem> SelectedList => _itemLists[_selectedItemListIndex];

    public override void Start()
    {
        base.Start();
        AddWindow(0, TOP, 320, 145, bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint);
        AddWindow(0, 158, 320, 67, zOffset: 10, topLeft: WindowCorner.VerticalJoint, topRight: WindowCorner.VerticalJoint);
        // A touch screen has no shoulder buttons. There the arrows turn the pages, but only on the tabs.
        var (previous, next) = PlatformSettings.EnableTouchInput ? (GameButton.Left, GameButton.Right) : (GameButton.PageLeft, GameButton.PageRight);
        _previousPrompt = Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Top, Z, previous, ButtonTooltipText.Previous));
        _nextPrompt = Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, Z, next, ButtonTooltipText.Next));
        _categoryHeader = Own(new TextBlock(8, TAB_HEIGHT + 23, Z + 2, "", font: GameFontType.MenuHeader));
        Own(SpriteUtility.CreateSprite(7, TAB_HEIGHT + 34, Z + 2, ResourceUtility.LoadTexture("Menus", "ItemMenu_DividerBar"), name: "Divider"));
        _itemInfoWindow = Own(new ItemInfoWindow(0, 158, Z + 10, 320));
        _cursor = Own(new TabCursor(TAB_HEIGHT, 59, 164,
            new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Action, ButtonTooltipText.BrowseItems)));

        var icons = ResourceUtility.LoadTexture("Icons", "ItemIcons");
        // Read once, so the lists don't follow later changes to the bag. The search for a category
        // gives -1 for types without one, and the filter above 0 drops those. It also drops index
        // 0, whose type None is used below to mean all items.
        var items = CarriedItems();
        foreach (var (label, _, column, row, type) in CATEGORIES)
        {
            _tabs.Add(Own(new TextTab(0, TOP, Z, TAB_WIDTH, TAB_HEIGHT, label, icons, EquippableItem.GetIconRect(column, row))));
            _itemLists.Add(CreateList(type == ItemType.None ? items : items.Where(entry => entry.Item.ItemType == type)));
        }
        // Has to be last, since it touches the cursor, the prompts, the header, the info window
        // and all the tabs and lists.
        ViewTabs();
    }

    public override void Update()
    {
        base.Update();
        if (_cursor.IsOnTabs)
            UpdateTabs();
        else
            UpdateItems();
    }

    /// <summary>Sorted, and category by category. What has no category, like gear, isn't among them.</summary>
    private static List<ItemMenuViewModel> CarriedItems() =>
    [
        .. from held in MainData.PlayerData.Items
           let item = Database.Items.Find(held.ItemId)
           where item != null
           let category = Array.FindIndex(CATEGORIES, category => category.Type == item.ItemType)
           where category > 0
           orderby category, item.Subsort, item.Name
           select new ItemMenuViewModel(item, held.Quantity),
    ];

    private OptionListWindow<EquippableItem> CreateList(IEnumerable<ItemMenuViewModel> items)
    {
        var list = Own(new OptionListWindow<EquippableItem>(COLUMNS, 8, TAB_HEIGHT + 45, 304,
            110 - TAB_HEIGHT, zOffset: 1, itemHeight: 13)
        { PaddingBetweenColumns = 20, HasArrows = true });
        int numberWidth = GameFont.MeasureStringWidth(WIDEST_NUMBER, false);
        // What remains of a column for icon and name once the separator and the number have their
        // room.
        int textWidth = COLUMN_WIDTH - numberWidth - GameFont.MeasureStringWidth(SEPARATOR, false);
        list.SetOptions(items.Select(entry =>
            new UsableOption<EquippableItem>(entry.Item, text: NameThatFits(entry.Item, textWidth), icon: ItemIcons.Of(entry.Item),
            quantities: [new QuantityColumn(SEPARATOR, textWidth), new QuantityColumn(entry.Quantity.ToString(PlayerSettings.CultureInfo), numberWidth)])));
        return list;
    }

    /// <summary>
    /// The icon's width counts as part of the name's. In a room of 103, a name 90 wide needs 90 +
    /// 18 = 108 and gives way to its abbreviation. An item without an abbreviation keeps its full
    /// name even if that is too wide.
    /// </summary>
    private static string NameThatFits(EquippableItem item, int width) =>
        item.Abbreviation.Length > 0 && GameFont.MeasureStringWidth(item.Name, true) + ICON_WIDTH >= width ? item.Abbreviation : item.Name;

    private void UpdateTabs()
    {
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Down))
        {
            SoundEffects.PlayCursor();
            ViewItems();
        }
        else if (PageStep is var step and not 0)
            Turn(step);
        else if (input.IsTriggered(GameButton.Cancel))
            Close();
        else if (input.IsTriggered(GameButton.Action))
        {
            // Action doesn't enter an empty category; the buzzer says so and the focus stays on
            // the tabs.
            if (SelectedList.Options.Count == 0)
            {
                SoundEffects.PlayBuzzer();
                return;
            }
            SoundEffects.PlayDecision();
            ViewItems();
        }
    }

    private void UpdateItems()
    {
        var input = GameInput.Instance;
        // From the top row up, before the list goes round to its end.
        if (SelectedList.SelectedIndex < COLUMNS && input.IsTriggered(GameButton.Up))
        {
            SoundEffects.PlayCursor();
            ViewTabs();
            // Leaving here keeps the list from handling the same press of Up in this frame, which
            // would move its selection as well.
            return;
        }
        // The list moves its own selection, so comparing before and after is how this menu learns
        // that the description must change.
        int before = SelectedList.SelectedIndex;
        SelectedList.Update();
        if (SelectedList.SelectedIndex != before)
            UpdateSelectedItem();
        // Turning the page from inside a list keeps the focus in the items, now those of the
        // neighbouring category. Cancel only goes back to the tabs; the menu is closed from there.
        if (input.IsTriggeredOrRepeated(GameButton.PageLeft))
            Turn(-1);
        else if (input.IsTriggeredOrRepeated(GameButton.PageRight))
            Turn(1);
        else if (input.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            ViewTabs();
        }
    }

    private void ViewTabs() => SelectTabs(true);

    private void ViewItems() => SelectTabs(false);

    private void SelectTabs(bool selecting)
    {
        // Must be set before UpdateSelectedList, which reads it to decide which list is active and
        // whether an item is described.
        _cursor.IsOnTabs = selecting;
        // With touch input the prompts stand for left and right, which turn pages only on the
        // tabs, so they are hidden while items are browsed.
        _previousPrompt.Visible = _nextPrompt.Visible = selecting || !PlatformSettings.EnableTouchInput;
        UpdateSelectedList();
    }

    private void Turn(int step)
    {
        int index = _selectedItemListIndex + step;
        // The categories don't wrap. A step before the first or past the last is ignored without a
        // sound.
        if (index < 0 || index >= _itemLists.Count)
            return;
        SoundEffects.PlayCursor();
        _selectedItemListIndex = index;
        UpdateSelectedList();
    }

    private void UpdateSelectedList()
    {
        int x = 0;
        for (int i = 0; i < _tabs.Count; i++)
        {
            bool isSelected = i == _selectedItemListIndex;
            _tabs[i].Highlighted = isSelected;
            if (isSelected)
                _tabs[i].Expand(x);
            else
                _tabs[i].Collapse(x);
            // Each tab starts where the one before it ends. The width is read after Expand or
            // Collapse, because it can depend on which of them was called.
            x += _tabs[i].Width;
            _itemLists[i].Visible = isSelected;
            // The selected list is visible even while the tabs have the focus, but becomes active
            // only when the focus is in the items.
            _itemLists[i].Active = isSelected && !_cursor.IsOnTabs;
        }
        _categoryHeader.SetText(CATEGORIES[_selectedItemListIndex].Header);
        UpdateSelectedItem();
    }

    private void UpdateSelectedItem()
    {
        // On the tabs no item counts as selected, and passing null hides the description.
        var item = _cursor.IsOnTabs ? null : SelectedList.SelectedValue;
        _itemInfoWindow.SetItem(item, item?.ItemMenuDescriptionLines);
    }
}
