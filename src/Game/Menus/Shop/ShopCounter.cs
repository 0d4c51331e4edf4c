/*
 * Draws the fixed surroundings of the shop's list: two panels, column heads, an item description
 * and the prompt for Action. It keeps no state of the shop; ShopMenu calls Show when the mode or
 * the focus changes, and ShowCategory and Describe when the tab or the selected row does.
 */
using static Quillmere.ShopMenuText;

namespace Quillmere;

/// <summary>What stands round the goods: the heads of their columns, a description of what the cursor is on, and what can be done with it.</summary>
internal sealed class ShopCounter : Composite
{
    private const int Z = (int)ZLayer.Menus;

    private readonly TextBlock _category;
    private readonly TextBlock _stock;
    private readonly Sprite _shade;
    private readonly ItemInfoWindow _item;
    private readonly ButtonTooltip _purchase;
    private readonly ButtonTooltip _sell;

    internal ShopCounter()
    {
        Own(Window.CreatePanel(80, 15, 240, 146, zOffset: -4, topLeft: WindowCorner.HorizontalJoint,
            bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint));
        _category = Header(88, "");
        _stock = Header(203, QuantityInStockLabel);
        Header(245, QuantityInInventoryLabel);
        Header(277, PricePerItemLabel);
        Own(new DividerLine(88, 49, Z + 5, 217));
        _shade = Own(CreateShade(82, 236, 206));

        Own(Window.CreatePanel(80, 159, 240, 66, zOffset: -3, topLeft: WindowCorner.VerticalJoint,
            topRight: WindowCorner.VerticalJoint, bottomLeft: WindowCorner.HorizontalJoint));
        _item = Own(new ItemInfoWindow(78, 159, Z + 8, 241));
        // Both prompts stand in the same corner, so Show must never make both visible.
        _purchase = ActionPrompt(ButtonTooltipText.PurchaseItem);
        _sell = ActionPrompt(ButtonTooltipText.SellItem);

        TextBlock Header(int x, string text) => Own(new TextBlock(x, 41, Z + 2, text));

        ButtonTooltip ActionPrompt(string text) =>
            Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Action, text));
    }

    /// <summary>Lies on the half of the shop that the player isn't in.</summary>
    internal static Sprite CreateShade(int x, int width, int height) =>
        TransitionManager.CreateAlphaWindow(x, 17, width, height, Color.Black.WithAlpha(MenuScene.DARKEN_LAYER_OPACITY), Z + 95);

    /// <param name="isOpen">The player is at the goods.</param>
    internal void Show(ShopMode mode, bool isOpen)
    {
        // ShopModes.Show sets its own shade the other way round, so one half of the shop is dark
        // at a time.
        _shade.Active = !isOpen;
        // Buying back counts as a purchase: only Sell has a prompt of its own.
        _purchase.Visible = isOpen && mode != ShopMode.Sell;
        _sell.Visible = isOpen && mode == ShopMode.Sell;
        // When selling, ShopShelf leaves the stock column blank, so its head goes too.
        _stock.Visible = mode != ShopMode.Sell;
    }

    internal void ShowCategory(string category) => _category.SetText(category);

    /// <summary>
    /// Null stands for nothing selected, as while the player is still choosing a mode; the lines
    /// are then null too.
    /// </summary>
    internal void Describe(EquippableItem? item) => _item.SetItem(item, item?.ShopMenuDescriptionLines);
}
