/*
 * Draws one category tab from an icon, a label and two borders, of which at most one is active.
 * The Highlighted and Visible setters both end in UpdateHighlight, which works out borders, label
 * colour and icon height from the two flags together, so they can be set in either order.
 */
namespace Quillmere;

/// <summary>A kind of recipes as a framed icon with its name below. The highlighted one is pressed in.</summary>
public sealed class CraftingRecipeListTab : Composite
{
    private const int Z = (int)ZLayer.Menus;
    private const float SCALE = 0.5f, PRESSED_IN = 0.25f;

    private readonly Sprite _icon, _highlightBorder, _normalBorder;
    private readonly TextBlock _label;
    private readonly Vector3 _restingPlace;

    public CraftingRecipeListTab(int x, int y, string label, Texture? icon)
    {
        _label = Own(new TextBlock(x - 6, y + 22, Z, label));
        _icon = Own(SpriteUtility.CreateSprite(x + 3, y + 6, Z + 5, icon, name: "Icon", scale: SCALE));
        _highlightBorder = Border("Crafting_CategorySelectedBorder", Z + 7);
        _normalBorder = Border("Crafting_CategoryBorder", Z + 4);
        // Each later update starts from this stored position, not from where the icon is now, so
        // highlighting twice does not move it twice.
        _restingPlace = _icon.Position;
        UpdateHighlight();

        Sprite Border(string name, int z) => Own(SpriteUtility.CreateSprite(x, y, z, ResourceUtility.LoadTexture("Menus", name), name: name, scale: SCALE));
    }

    public bool Highlighted
    {
        get;
        set
        {
            field = value;
            UpdateHighlight();
        }
    }

    public override bool Visible
    {
        set
        {
            base.Visible = value;
            // The active border depends on visibility, so it is chosen again once the base holds
            // the new value.
            UpdateHighlight();
        }
    }

    public void UpdateHighlight()
    {
        _highlightBorder.Active = Visible && Highlighted;
        _normalBorder.Active = Visible && !Highlighted;
        _label.SetColor(GameFont.GetColor(Highlighted ? SystemColor.ColorDefault : SystemColor.ColorDisabled));
        _icon.Position = _restingPlace with { Y = _restingPlace.Y - (Highlighted ? PRESSED_IN : 0) };
    }
}
