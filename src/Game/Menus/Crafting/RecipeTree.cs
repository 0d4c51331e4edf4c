/*
 * Draws a recipe as rows of materials on the left, joined by lines to the product on the right,
 * with a numeral for its tier. SetRecipe clears the old tree, gets the rows from
 * CraftingRecipeViewModel and builds a display and two lines for each. The product, its border and
 * the numerals live as long as the tree and are only switched on and off, while rows and lines are
 * made anew for each recipe.
 */
namespace Quillmere;

/// <summary>The materials of a recipe, with lines to what becomes of them.</summary>
public sealed class RecipeTree : Composite
{
    private const int Z = (int)ZLayer.Menus;
    private const int MIDDLE_Y = 157, ROW_HEIGHT = 34, ROOM_BETWEEN_BRANCHES = 6;
    private const int ROW_X = 157, ROW_X_WITH_BRANCHES = 169, LINE_X = 24, LINE_Y = 11;
    private const float LINE_THICKNESS = 0.5f;
    private const int PRODUCT_RIGHT = 312, PRODUCT_X = 294, PRODUCT_Y = 151;

    private readonly Sprite _recipeProductDisplayBackground;
    private readonly Sprite _recipeProductDisplay;
    private readonly Sprite[] _romanNumerals = new Sprite[EquippableItem.BEST_TIER];
    /// <summary>
    /// These displays and the lines below are not passed to Own, so Clear has to remove them, both
    /// between recipes and on Dispose.
    /// </summary>
    private readonly List<RecipeTreeComponentDisplay> _recipeTreeComponentDisplays = [];
    private readonly List<Sprite> _lines = [];

    public RecipeTree()
    {
        var border = ResourceUtility.LoadTexture("Menus", "Crafting_RecipeResultBorder");
        _recipeProductDisplayBackground = Own(SpriteUtility.CreateSprite(PRODUCT_RIGHT - (border?.Width ?? 0) / 2, PRODUCT_Y - (border?.Height ?? 0) / 4, Z + 7,
            border, name: "Product border", scale: 0.5f));
        _recipeProductDisplay =
            Own(SpriteUtility.CreateSprite(PRODUCT_X - EquippableItem.ITEM_ICON_WIDTH / 2, PRODUCT_Y - EquippableItem.ITEM_ICON_HEIGHT / 2, Z + 8,
            ItemIcons.Empty, name: "Product"));
        for (int i = 0; i < _romanNumerals.Length; i++)
            _romanNumerals[i] = Own(SpriteUtility.CreateSprite(114, 192, Z + 8, ResourceUtility.LoadTexture("Menus", $"Crafting_Tier{i + 1}"), name: "Tier"));
        SetRecipe(null);
    }

    /// <param name="recipe">None leaves the place empty.</param>
    public void SetRecipe(CraftingRecipe? recipe)
    {
        // Comes before the check for null, so that passing none also removes the old tree.
        Clear();
        _recipeProductDisplayBackground.Active = _recipeProductDisplay.Active = recipe != null;
        // The numeral at index 0 is for tier 1. Without a recipe the comparison is false for each,
        // and all go dark.
        for (int i = 0; i < _romanNumerals.Length; i++)
            _romanNumerals[i].Active = recipe?.Tier == i + 1;
        if (recipe == null)
            return;
        _recipeProductDisplay.Cell = ItemIcons.ProductOf(recipe);
        var rows = CraftingRecipeViewModel.GetRecipeViewModel(recipe).Components;
        // One row with materials of its own is enough to move all rows 12 to the right, which
        // keeps them in one column.
        int x = rows.Exists(static row => row.Submats.Count > 0) ? ROW_X_WITH_BRANCHES : ROW_X;
        // Centres the rows: three of them begin at 157 - 17 * 3 = 106 and follow at 140 and 174.
        // Room added between branches is not counted here and pushes the later rows down.
        int y = MIDDLE_Y - ROW_HEIGHT / 2 * rows.Count;
        for (int i = 0; i < rows.Count; i++)
        {
            // Extra room is needed only where two neighbours both have more than one material of
            // their own.
            if (i > 0 && rows[i].Submats.Count > 1 && rows[i - 1].Submats.Count > 1)
                y += ROOM_BETWEEN_BRANCHES;
            _recipeTreeComponentDisplays.Add(new RecipeTreeComponentDisplay(x, y, Z + 10, rows[i]));
            // All lines end in the middle of the product, whose frame covers them there.
            AddLine(x + LINE_X, y + LINE_Y, PRODUCT_X - x - LINE_X, LINE_THICKNESS);
            // The upright part runs between the row's line and the product, starting at the higher
            // of the two. A row at 106 has its line at 117, so this one starts there and is 151 -
            // 117 + 0.5 = 34.5 high; a row at 174 starts at 151 with the same height. The added
            // thickness fills the corner, and leaves 0.5 for a row level with the product.
            AddLine(PRODUCT_X, Math.Min(y + LINE_Y, PRODUCT_Y), LINE_THICKNESS, Math.Abs(PRODUCT_Y - y - LINE_Y) + LINE_THICKNESS);
            y += ROW_HEIGHT;
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        Clear();
    }

    private void AddLine(int x, int y, float width, float height)
    {
        var line = SpriteUtility.CreateSprite(x, y, Z + 6, ResourceUtility.LoadTexture("Menus", "CraftingMenuLine"), name: "Line");
        // Placed by the height the line is to have, because the scale set next stretches the
        // texture to that size.
        line.Position = SpriteUtility.WorldPosition(x, y, height);
        line.LocalScale = new Vector3(width, height, 1);
        _lines.Add(line);
    }

    private void Clear()
    {
        foreach (var display in _recipeTreeComponentDisplays)
            display.Dispose();
        _recipeTreeComponentDisplays.Clear();
        foreach (var line in _lines)
            line.Destroy();
        // Emptied after destroying, so that another Clear, such as the one in Dispose, does not
        // touch the same sprites again.
        _lines.Clear();
    }
}
