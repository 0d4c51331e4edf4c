/*
 * Lists the known enchantment recipes of one tier under the icon and name of the accessory they
 * are for. SetAccessory has to be called to fill it; after that Update passes control to the
 * option list, and SelectedEnchantmentRecipe tells where the cursor is. The static helpers decide
 * what is known and what can be made, and EnchantingPreviewWindow uses KnownOfTier as well.
 */
namespace Quillmere;

/// <summary>The enchantments that the player knows for one place of an accessory.</summary>
public sealed class EnchantingListWindow : Composite
{
    private const int ROW_HEIGHT = 13;

    private readonly Window _background;
    private readonly Sprite _accessoryIcon;
    private readonly TextBlock _accessoryName;
    private readonly OptionListWindow<CraftingRecipe> _enchantmentsList;

    public EnchantingListWindow(int x, int y, int z, int width)
    {
        // The two window types take their depth relative to the menu layer, while sprites and text
        // take z as it is.
        int zOffset = z - (int)ZLayer.Menus;
        _background = Own(new Window("Enchantment List", zOffset, topRight: WindowCorner.HorizontalJoint, bottomRight: WindowCorner.HorizontalJoint)
        {
            ShowFrameAndBackground = true,
        });
        _background.UpdatePositionAndBounds(x, y, width, 210);
        _accessoryIcon = Own(SpriteUtility.CreateSprite(x + 8, y + 6, z + 6, ItemIcons.Empty, name: "Accessory"));
        _accessoryName = Own(new TextBlock(x + 8 + EquippableItem.ITEM_ICON_WIDTH + 3, y + 9, z + 6, ""));
        Own(new DividerLine(x + 7, y + 19, z + 6, width - 16));
        _enchantmentsList =
            Own(new OptionListWindow<CraftingRecipe>(1, x + 6, y + 30, width, 13 * ROW_HEIGHT, zOffset + 5, ROW_HEIGHT) { PaddingBetweenColumns = 0 });
    }

    /// <summary>None in an empty list.</summary>
    public CraftingRecipe? SelectedEnchantmentRecipe => _enchantmentsList.SelectedValue;

    public static bool CanCraftEnchantment(CraftingRecipe recipe) => recipe.Enchantment != Enchantment.None && MainData.PlayerData.TimesCraftable(recipe) > 0;

    /// <summary>
    /// Ids without a recipe and recipes without an enchantment drop out. The query is lazy: it runs
    /// again over the player's recipes each time it is enumerated, so it reflects what is known at
    /// that moment.
    /// </summary>
    internal static IEnumerable<CraftingRecipe> KnownOfTier(int tier) =>
        from id in MainData.PlayerData.CraftingRecipes
        let recipe = Database.CraftingRecipes.Find(id)
        where recipe != null && recipe.Enchantment != Enchantment.None && recipe.Tier == tier
        select recipe;

    /// <param name="slotTier">Each place takes only enchantments of its own tier.</param>
    public void SetAccessory(EquippableItem accessory, int slotTier)
    {
        _accessoryIcon.Cell = ItemIcons.Of(accessory);
        _accessoryName.SetText(accessory.Name);
        // Enchantments that cannot be made now stay in the list, only greyed. The selected recipe
        // may therefore be one of them, and CanCraftEnchantment has to be asked before crafting.
        _enchantmentsList.SetOptions(
            from recipe in KnownOfTier(slotTier)
            let name = recipe.Enchantment.GetDescription()
            orderby name
            select CraftingMenu.Row(recipe, name, ItemIcons.EnchantmentPlace(slotTier),
                CanCraftEnchantment(recipe) ? SystemColor.ColorDefault : SystemColor.ColorDisabled));
    }

    public void Update() => _enchantmentsList.Update();
}
