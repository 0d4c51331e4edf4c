/*
 * Fills the details beside the crafting lists: a preview on top and the recipe tree below. The
 * methods for potions, gear and enchantments all go through ShowFrame, which decides whether the
 * item preview or the enchantment preview is visible. They then fill that preview and pass the
 * recipe to the tree, which all three share. Each of them accepts a null recipe.
 */
namespace Quillmere;

/// <summary>All about what the cursor is on: what it is, what would become of it, and the materials for that.</summary>
internal sealed class CraftingDetails : Composite
{
    private const int Z = (int)ZLayer.Menus;
    private const int X = 106, TOP = 15, WIDTH = 214, HEIGHT = 71;

    private readonly Window _itemBackground;
    private readonly CraftingUpgradePreviewWindow _item;
    private readonly EnchantingPreviewWindow _enchantment;
    private readonly TextBlock _cannotBeUpgraded;
    private readonly RecipeTree _recipeTree;

    internal CraftingDetails()
    {
        _itemBackground = Own(Window.CreatePanel(X, TOP, WIDTH, HEIGHT, zOffset: 4,
            topLeft: WindowCorner.HorizontalJoint, bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint));
        _item = Own(new CraftingUpgradePreviewWindow(X + 2, TOP, Z + 14, WIDTH - 4));
        _enchantment = Own(new EnchantingPreviewWindow(X, TOP, Z + 14, WIDTH, HEIGHT));
        Own(Window.CreatePanel(X, 84, WIDTH, 141, zOffset: 5, WindowCorner.VerticalJoint, WindowCorner.VerticalJoint, WindowCorner.HorizontalJoint));
        _cannotBeUpgraded = Own(new TextBlock(116, 92, Z + 6, "Cannot be upgraded", GameFont.GetColor(SystemColor.ColorDisabled)));
        _recipeTree = Own(new RecipeTree());
    }

    internal void ShowPotion(CraftingRecipe? recipe)
    {
        // Without a recipe the item is null too, so the preview is set to nothing and the last
        // potion doesn't stay.
        ShowItem(recipe == null ? null : Database.Items.Find(recipe.ItemId), null);
        _recipeTree.SetRecipe(recipe);
    }

    /// <summary>What somebody wears there, beside the next better piece.</summary>
    internal void ShowGear(GameActor actor, ItemType slot, CraftingRecipe? recipe)
    {
        ShowItem(actor.GetEquippedItem(slot), actor.GetUpgradeForSlot(slot));
        // Has to come after ShowItem, because ShowFrame inside it hides this text each time.
        _cannotBeUpgraded.Visible = slot == ItemType.Accessory && actor.BaseClass == CharacterBaseClass.Archer;
        _recipeTree.SetRecipe(recipe);
    }

    /// <param name="tier">Of the accessory's place.</param>
    /// <param name="recipe">None while there is nothing to choose.</param>
    internal void ShowEnchantment(GameActor actor, int tier, CraftingRecipe? recipe)
    {
        ShowFrame(isEnchantment: true);
        // Without a recipe, None is passed as the new enchantment, so only the present one has
        // something to show.
        _enchantment.SetItem(actor.GetEnchantment(tier), recipe?.Enchantment ?? Enchantment.None, tier);
        _recipeTree.SetRecipe(recipe);
    }

    private void ShowItem(EquippableItem? item, EquippableItem? upgrade)
    {
        ShowFrame(isEnchantment: false);
        _item.SetItem(item, upgrade);
    }

    private void ShowFrame(bool isEnchantment)
    {
        _itemBackground.Visible = _item.Visible = !isEnchantment;
        _enchantment.Visible = isEnchantment;
        // Reset for every kind of content, so the text can't linger when the cursor leaves the
        // archer's accessory.
        _cannotBeUpgraded.Visible = false;
    }
}
