/*
 * Puts an item's description in a box over a backdrop and waits for a button. It starts hidden;
 * Show reveals and fills it, and Update hides it again on Action or Cancel.
 */
namespace Quillmere;

/// <summary>Shows the new piece of gear until the player has seen enough of it.</summary>
internal sealed class CraftingResult : Composite
{
    private const int Z = (int)ZLayer.Menus + 154;
    private const int X = 55, Y = 82, WIDTH = 210;

    private readonly ItemInfoWindow _product;

    internal CraftingResult()
    {
        Own(CraftingMenu.CreateBackdrop());
        Own(Window.CreateBox("Description", X, Y, WIDTH, 76, Z - 5, backgroundOpacity: 255));
        _product = Own(new ItemInfoWindow(X, Y, Z, WIDTH));
        Own(new ButtonTooltip(X + WIDTH, 160, Z, GameButton.Action, ButtonTooltipText.Continue, rightAligned: true));
        Visible = false;
    }

    internal void Show(EquippableItem product)
    {
        Visible = true;
        _product.SetItem(product, product.CraftingMenuDescriptionLines);
    }

    /// <summary>
    /// Meant to be called only while the result is shown: Visible is not checked here, so a press
    /// would play the sound even when hidden.
    /// </summary>
    internal void Update()
    {
        if (!GameInput.Instance.IsTriggered(GameButton.Action) && !GameInput.Instance.IsTriggered(GameButton.Cancel))
            return;
        SoundEffects.PlayDecision();
        Visible = false;
    }
}
