namespace Quillmere;

/// <summary>A framed material with two numbers below it: how much there is, and how much is needed.</summary>
public sealed class CraftingMenuResourceDisplay : Composite
{
    private readonly TextBlock _quantitySuffix;

    /// <param name="scale">1, or smaller for what a material is made of. That has smaller numbers, too.</param>
    public CraftingMenuResourceDisplay(int x, int y, int z, Cell? icon, string quantityPrefix,
        string quantitySuffix, float scale, SystemColor quantityPrefixColor)
    {
        var border = ResourceUtility.LoadTexture("Menus", "Crafting_IngredientBorder");
        float width = (border?.Width ?? 0) * scale / 2, height = (border?.Height ?? 0) * scale / 2;
        float iconWidth = EquippableItem.ITEM_ICON_WIDTH * scale, iconHeight = EquippableItem.ITEM_ICON_HEIGHT * scale;
        Own(SpriteUtility.CreateSprite(x, y, z, border, name: "Border", scale: scale / 2));
        Own(SpriteUtility.CreateSprite(x + (int)(width / 2) - (int)(iconWidth / 2), y + (int)(height / 2) - (int)(iconHeight / 2) - 1, z + 1,
            icon, name: "Icon", scale: scale));

        var font = scale < 1 ? GameFontType.SmallMono : GameFontType.MenuText;
        int textY = y + (int)height + 1, right = x + (int)iconWidth + 4;
        _quantitySuffix = Own(new TextBlock(textWidth => right - textWidth, textY, z, quantitySuffix, font: font));
        Own(new TextBlock(textWidth => _quantitySuffix.X - textWidth, textY, z, quantityPrefix, GameFont.GetColor(quantityPrefixColor), font));
    }
}
