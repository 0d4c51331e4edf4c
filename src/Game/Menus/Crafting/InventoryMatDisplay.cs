/*
 * Shows one material with border, name, icon and number held, or only a border and "??" while it
 * is undiscovered. Which of the two it is gets decided once in the constructor, so a material
 * discovered later needs a new display. UpdateQuantity refreshes the number, the colours and the
 * plate behind the digits, and can be called on either kind.
 */
namespace Quillmere;

/// <summary>One material in the overview: how much of it there is, or "??" for what was never found.</summary>
public sealed class InventoryMatDisplay : Composite
{
    private const int LINE_HEIGHT = 6, PLATE_HEIGHT = 7;

    private readonly int _itemId;
    private readonly Sprite? _sprite;
    private readonly Sprite? _quantityPlate;
    private readonly TextBlock? _quantityDisplay;
    private readonly TextBlock[] _nameDisplayLines;

    public InventoryMatDisplay(int x, int y, int z, EquippableItem item)
    {
        _itemId = item.Id;
        bool isKnown = MainData.PlayerData.HasDiscoveredItem(item.Id);
        // The two borders are drawn at different scales, so width and bottom are taken from the
        // scaled size and the rest is placed by them.
        float scale = isKnown ? 0.5f : 1;
        var border = ResourceUtility.LoadTexture("Menus", isKnown ? "Crafting_IngredientBorder" : "Crafting_IngredientHidden");
        int width = (int)((border?.Width ?? 0) * scale), bottom = y + (int)((border?.Height ?? 0) * scale);
        Own(SpriteUtility.CreateSprite(x, y, z, border, name: "Border", scale: scale));
        string[] names = isKnown ? item.CraftingMatsModalAbbreviationLines : ["??"];
        _nameDisplayLines = new TextBlock[names.Length];
        for (int i = 0; i < names.Length; i++)
            _nameDisplayLines[i] =
                Own(new TextBlock(textWidth => x + width / 2 - textWidth / 2, bottom + 1 + LINE_HEIGHT * i, z, names[i], font: GameFontType.SmallMono));
        // The icon, plate and number stay null from here on, which is how UpdateQuantity
        // recognises an unknown material.
        if (!isKnown)
            return;
        _sprite = Own(SpriteUtility.CreateSprite(x + 2, y + 3, z + 1, ItemIcons.Of(item), name: "Icon"));
        // Small digits are lost on an icon.
        _quantityPlate = Own(TransitionManager.CreateAlphaWindow(x, bottom - 1 - PLATE_HEIGHT, 1, PLATE_HEIGHT, Color.Black, z + 2));
        _quantityDisplay = Own(new TextBlock(textWidth => x + width - textWidth - 2, bottom - 7, z + 3, "", font: GameFontType.SmallMono, noTextShadow: true));
        // The number is still blank and the plate one pixel wide until this first call.
        UpdateQuantity();
    }

    public void UpdateQuantity()
    {
        if (_sprite == null || _quantityPlate == null || _quantityDisplay == null)
            return;
        // The whole total, without subtracting what is worn as GetAmountOfMatInInventory does.
        int held = MainData.PlayerData.TotalOfItem(_itemId);
        var color = GameFont.GetColor(held > 0 ? SystemColor.ColorDefault : SystemColor.ColorDisabled);
        _sprite.Material = held > 0 ? Material.Plain : Material.Grayscale;
        _quantityDisplay.SetText(held.ToString(PlayerSettings.CultureInfo), color);
        // Must come after SetText, since position and width follow from the new number. The plate
        // reaches one pixel past the digits on both sides: a text 10 wide gets a plate of 12. X is
        // in pixels and is divided to fit the sprite's world position.
        _quantityPlate.Position = _quantityPlate.Position with { X = (_quantityDisplay.X - 1) / SpriteUtility.PIXELS_PER_UNIT };
        _quantityPlate.LocalScale = new Vector3(_quantityDisplay.TextWidth + 2, PLATE_HEIGHT, 1);
        foreach (var line in _nameDisplayLines)
            line.SetColor(color);
    }
}
