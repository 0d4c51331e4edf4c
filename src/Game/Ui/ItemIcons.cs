namespace Quillmere;

/// <summary>The small pictures of everything that can be carried.</summary>
public static class ItemIcons
{
    /// <summary>A place where a picture would be.</summary>
    public static Cell? Empty => Cut(EquippableItem.EmptyIconRect);

    /// <summary>The place that an accessory has for an enchantment of this tier.</summary>
    public static Cell? EnchantmentPlace(int tier) => Cut(EquippableItem.GetIconRect(15, tier - 1));

    /// <summary>None for no item.</summary>
    public static Cell? Of(EquippableItem? item) => item == null ? null : Cut(item.SpriteRect);

    /// <summary>All enchantments look alike while they are made.</summary>
    public static Cell? ProductOf(CraftingRecipe recipe) =>
        recipe.Enchantment == Enchantment.None ? Of(Database.Items.Find(recipe.ItemId)) : Cut(EquippableItem.GetIconRect(10, 10));

    private static Cell? Cut(Rect area) => ResourceUtility.LoadTexture("Icons", "ItemIcons") is { } sheet ? new Cell(sheet, area) : null;
}
