/*
 * Lays out two sets of material displays, one for crafting and one for enchanting, over the same
 * area. The constructor builds and places both from the database; afterwards only visibility,
 * header and quantities change. Setting Visible goes back to the crafting set, and Update swaps
 * the sets when a left, right or page button is pressed. Closing is left to the owner, as is the
 * call to UpdateMatsModalQuantities once materials were used.
 */
namespace Quillmere;

/// <summary>All materials of the world, a row for each tier: for crafting or for enchanting. What was never found stays a riddle.</summary>
public sealed class CraftingMatsModal : Composite
{
    private const int Z = (int)ZLayer.Menus + 30;
    private const int TOP = 21, ROWS_HEIGHT = 184, CELLS_IN_ROW = 8;
    private const int FIRST_CELL_X = 32, CELL_WIDTH = 36;
    private const int NUMERAL_X = 12, NUMERAL_TOP = 28;

    // Its name is wider than its place.
    private const int WIDE_ITEM = 1131;

    private const string HEADER = "Crafting Materials in Inventory";
    private const string CRAFTING_HEADER = "Crafting Materials In Inventory", ENCHANTING_HEADER = "Enchanting Materials In Inventory";

    private readonly TextBlock _headerLabel;
    private readonly List<InventoryMatDisplay> _craftingMatDisplays = [];
    private readonly List<InventoryMatDisplay> _enchantingMatDisplays = [];
    private bool _showingCraftingMats;

    public CraftingMatsModal()
    {
        Own(CraftingMenu.CreateBackdrop());
        Own(Window.CreateBox("", 0, 15, 320, 210, Z - 2, backgroundOpacity: 255));
        _headerLabel = Own(new TextBlock(8, 23, Z, HEADER, font: GameFontType.MenuHeader));
        Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Top, Z, GameButton.Left, "SwitchCategoryText"));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, Z, GameButton.Right, "SwitchCategoryText"));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Cancel, ButtonTooltipText.Back));
        var crafting = MaterialsOf(ItemType.Crafting);
        // Rounds up, so a row that is only begun counts as a whole one: 20 materials give (20 + 7)
        // / 8 = 3 rows. Each is then 184 / 3 = 61 high, and the first starts at 21 + 30 = 51.
        // Without materials the height is 0, which avoids dividing by zero.
        int rows = (crafting.Count + CELLS_IN_ROW - 1) / CELLS_IN_ROW;
        int rowHeight = rows == 0 ? 0 : ROWS_HEIGHT / rows, firstRow = TOP + rowHeight / 2;
        for (int i = 0; i < EquippableItem.BEST_TIER; i++)
            Own(SpriteUtility.CreateSprite(NUMERAL_X - 2 * i, NUMERAL_TOP + rowHeight / 2 + rowHeight * i, Z + 3,
                ResourceUtility.LoadTexture("Menus", $"Crafting_Tier{i + 1}"), name: "Tier", scale: 0.5f));

        int x = FIRST_CELL_X, y = firstRow;
        foreach (var item in crafting)
        {
            _craftingMatDisplays.Add(Own(new InventoryMatDisplay(x, y, Z, item)));
            // The wide item takes the space of two cells but still counts as one of the eight in
            // its row.
            x += item.Id == WIDE_ITEM ? 2 * CELL_WIDTH : CELL_WIDTH;
            // Rows break after eight items and not where the tier changes, so they line up with
            // the tier numerals only while each tier has eight materials.
            if (_craftingMatDisplays.Count % CELLS_IN_ROW == 0)
                (x, y) = (FIRST_CELL_X, y + rowHeight);
        }

        // Here the tier itself picks the row: tier 1 lands on the first row, tier 3 two row
        // heights below it. The row height comes from the crafting materials, so both sets keep to
        // the same rows.
        foreach (var tier in MaterialsOf(ItemType.Enchanting).GroupBy(static item => item.Tier))
        {
            x = FIRST_CELL_X;
            foreach (var item in tier)
            {
                _enchantingMatDisplays.Add(Own(new InventoryMatDisplay(x, firstRow + rowHeight * (tier.Key - 1), Z, item)));
                x += CELL_WIDTH;
            }
        }
        // Goes through the setter below, which needs the header and both lists to exist.
        Visible = true;
    }

    /// <summary>It always opens with the materials for crafting.</summary>
    public override bool Visible
    {
        set
        {
            // Only the enchanting displays are set here. Showing the crafting ones again is left
            // to the base setter, so that has to run before the others are hidden.
            base.Visible = value;
            _headerLabel.SetText(HEADER);
            _showingCraftingMats = true;
            Show(_enchantingMatDisplays, false);
        }
    }

    public void Update()
    {
        var input = GameInput.Instance;
        if (!input.IsTriggered(GameButton.Left) && !input.IsTriggered(GameButton.Right)
            && !input.IsTriggered(GameButton.PageLeft) && !input.IsTriggered(GameButton.PageRight))
            return;
        SoundEffects.PlayCursor();
        // With just two sets, left and right lead to the same result.
        _showingCraftingMats = !_showingCraftingMats;
        _headerLabel.SetText(_showingCraftingMats ? CRAFTING_HEADER : ENCHANTING_HEADER);
        Show(_craftingMatDisplays, _showingCraftingMats);
        Show(_enchantingMatDisplays, !_showingCraftingMats);
    }

    /// <summary>After something was made.</summary>
    public void UpdateMatsModalQuantities()
    {
        // Both sets are refreshed, the hidden one too, since switching between them changes only
        // their visibility.
        foreach (var display in _craftingMatDisplays)
            display.UpdateQuantity();
        foreach (var display in _enchantingMatDisplays)
            display.UpdateQuantity();
    }

    /// <summary>What can be made is no raw material.</summary>
    private static List<EquippableItem> MaterialsOf(ItemType type) =>
    [
        .. from item in Database.Items
           where item.ItemType == type && (type != ItemType.Crafting || !Array.Exists(Database.CraftingRecipes, recipe => recipe.ItemId == item.Id))
           orderby item.Tier, item.Subsort, item.Name
           select item,
    ];

    private static void Show(List<InventoryMatDisplay> displays, bool visible)
    {
        foreach (var display in displays)
            display.Visible = visible;
    }
}
