/*
 * Turns party, bag and recipe data into the rows of the menu's pages and decides what can be
 * crafted. UpdateRecipeListItems refills every page, with potions where there is no actor and gear
 * where there is one. On a gear page the slots come first, in the order of CharacterStats.Slots,
 * and the enchantment places follow. The menu works out from the row number what is selected, so
 * this order must hold. Colours carry meaning too, since CanCraft goes by the colour of a gear
 * row.
 */
namespace Quillmere;

/// <summary>What can be chosen, and whether it can be made.</summary>
public sealed partial class CraftingMenu
{
    private const int TIER_WIDTH = 95;

    internal static UsableOption<T> Row<T>(T value, string text, Cell? icon, SystemColor color,
        params QuantityColumn[] quantities) => new(value, color, text, icon, quantities)
    {
        HighlightedColor = color == SystemColor.ColorDisabled ? SystemColor.DisabledAndHighlighted : SystemColor.Highlight,
    };

    /// <summary>How much of a potion the materials make and the bag has room for.</summary>
    private static int MostAtOnce(CraftingRecipe recipe)
    {
        var player = MainData.PlayerData;
        // If the materials make 5 but the bag has room for 2, the result is 2. With no materials
        // or a full bag nothing can be made.
        return Math.Min(player.TimesCraftable(recipe), PlayerData.MOST_OF_AN_ITEM - player.TotalOfItem(recipe.ItemId));
    }

    /// <summary>
    /// Starts from the recipes the player has. Those missing from the database, those whose product
    /// is missing, and anything but medicine are left out.
    /// </summary>
    private static IEnumerable<UsableOption<CraftingRecipe?>> CreateRecipeList() =>
        from id in MainData.PlayerData.CraftingRecipes
        let recipe = Database.CraftingRecipes.Find(id)
        where recipe is { ItemType: ItemType.Medicine }
        let potion = Database.Items.Find(recipe.ItemId)
        where potion != null
        orderby potion.Subsort, potion.Name
        select Row<CraftingRecipe?>(recipe, potion.Name, ItemIcons.Of(potion), MostAtOnce(recipe) > 0 ? SystemColor.ColorDefault : SystemColor.ColorDisabled);

    private static IEnumerable<UsableOption<CraftingRecipe?>> GetListItemsForGear(GameActor actor)
    {
        foreach (var slot in CharacterStats.Slots.ToArray())
            yield return CreateListItemForGear(slot, actor);
        // The accessory's tier is the number of places: with none worn there are 0 rows, and tier
        // 2 gives 2, as long as PLACES allows that many.
        int places = Math.Min(actor.Accessory?.Tier ?? 0, AccessoryEnchantments.PLACES);
        for (int tier = 1; tier <= places; tier++)
            yield return CreateEnchantmentGearListItem(actor.GetEnchantment(tier), tier);
    }

    private static UsableOption<CraftingRecipe?> CreateListItemForGear(ItemType slot, GameActor actor)
    {
        var item = actor.GetEquippedItem(slot);
        return Row(actor.GetUpgradeRecipe(slot), item?.Name ?? CraftingMenuText.EmptyEquipmentSlotLabel,
            item == null ? ItemIcons.Empty : ItemIcons.Of(item), GetColorForItem(actor, slot),
            new QuantityColumn(item?.TierDisplayText ?? "", TIER_WIDTH, SystemColor.ColorCritical));
    }

    /// <summary>
    /// The row has no recipe, because that is chosen later in the enchanting window.
    /// </summary>
    private static UsableOption<CraftingRecipe?> CreateEnchantmentGearListItem(Enchantment enchantment, int slotTier) =>
        Row<CraftingRecipe?>(null, enchantment.GetDescription(), ItemIcons.EnchantmentPlace(slotTier), SystemColor.ColorDefault);

    /// <summary>The best pieces stand out; so does the archer's artifact, which nobody has made.</summary>
    private static SystemColor GetColorForItem(GameActor actor, ItemType slot)
    {
        if (actor.GetEquippedItem(slot) is not { } item)
            return SystemColor.ColorDisabled;
        // ColorCritical also blocks crafting, because CanCraft accepts only ColorDefault. Changing
        // a colour in this method changes what can be made.
        if (item.Tier == EquippableItem.BEST_TIER || (slot == ItemType.Accessory && actor.BaseClass == CharacterBaseClass.Archer && item.Tier > 0))
            return SystemColor.ColorCritical;
        return actor.CanUpgrade(slot) ? SystemColor.ColorDefault : SystemColor.ColorDisabled;
    }

    private void UpdateRecipeListItems()
    {
        // The selected index is handed back in, so that the cursor keeps its row when the options
        // are replaced.
        foreach (var page in _pages)
            page.List.SetOptions(page.Actor == null ? CreateRecipeList() : GetListItemsForGear(page.Actor), page.List.SelectedIndex);
    }

    /// <summary>
    /// On a gear page the row number can serve as an index into Slots, because enchantment rows
    /// have no recipe and are turned away before this is called.
    /// </summary>
    private bool CanCraft(CraftingRecipe recipe) =>
        _isEnchantingMode ? EnchantingListWindow.CanCraftEnchantment(recipe)
        : Current.Actor is { } actor ? GetColorForItem(actor, CharacterStats.Slots[Current.List.SelectedIndex]) == SystemColor.ColorDefault
        : MostAtOnce(recipe) > 0;
}
