/*
 * Draws an icon tab from layered sprites whose textures and sizes come from the skin of its
 * MenuTabStyle. The constructor builds every layer once; afterwards ShowHighlight only switches
 * the highlight layers on or off and the icon between colour and grey. Both the Highlighted and
 * the Visible setters go through it, so _highlighted alone decides the look.
 */
namespace Quillmere;

public enum MenuTabStyle
{
    Item = 0,
    Crafting = 1,
    Shop = 2,
}

/// <summary>A tab with an icon, grey until it is highlighted.</summary>
public sealed class Tab : Composite
{
    private const int HEIGHT = 20;

    /// <summary>
    /// The constructor looks its style up here and throws if it is missing, so a new MenuTabStyle
    /// needs an entry too.
    /// </summary>
    private static readonly Dictionary<MenuTabStyle, Skin> SKINS = new()
    {
        [MenuTabStyle.Item] = new("ItemMenu_TabBorder", "ItemMenu_HighlightedTabBorder", "ItemMenu_HighlightedTabIcon", 40, 0),
        [MenuTabStyle.Crafting] = new("ItemMenu_TabBorder_Small", "ItemMenu_HighlightedTabBorder_Small", "ItemMenu_HighlightedTabIcon_Small", 21, 2),
        [MenuTabStyle.Shop] = new("ShopMenu_TabBorder", "ShopMenu_HighlightedTabBorder", "ShopMenu_HighlightedTabIcon", 24, 2),
    };

    private readonly Sprite _highlightBackground;
    private readonly Sprite _highlightIcon;
    private readonly Sprite _highlightBorder;
    private readonly Sprite? _icon;
    private bool _highlighted;

    /// <param name="label">What the tab stands for; it isn't drawn.</param>
    /// <param name="width">Its skin's own width when left out.</param>
    public Tab(int x, int y, int z, string label, Texture? icon, MenuTabStyle tabStyle, int? width = null, float iconScale = 0.5f)
    {
        var skin = SKINS[tabStyle];
        Value = label;
        // A width passed in moves the icon's centre and sizes the highlight background; the border
        // textures aren't stretched to it.
        Width = width ?? skin.Width;
        _highlightBackground = Own(TransitionManager.CreateAlphaWindow(x, y, Width, HEIGHT + skin.ExtraHeight, Color.White.WithAlpha(0.05f), z + 1));
        _highlightIcon = Piece(skin.HighlightedIcon, z + 10, 0.5f);
        _highlightBorder = Piece(skin.HighlightedBorder, z + 2, 1);
        // The plain border isn't kept in a field because it is never switched: the highlighted
        // one, an order higher, covers it.
        Piece(skin.Border, z + 1, 1);
        // Centres the scaled icon. A 32 by 32 icon at scale 0.5 lands at x + 12, y + 2 in the Item
        // skin, and at x + 2, y + 4 in the Crafting skin, whose extra height is 2.
        if (icon != null)
            _icon = Own(SpriteUtility.CreateSprite(
                x + Width / 2 - (int)(icon.Width * iconScale / 2),
                y + skin.ExtraHeight + HEIGHT / 2 - (int)(icon.Height * iconScale / 2), z + 2, icon, name: "Icon", scale: iconScale));
        ShowHighlight();

        Sprite Piece(string texture, int order, float scale) =>
            Own(SpriteUtility.CreateSprite(x, y, order, ResourceUtility.LoadTexture("Menus", texture), name: "Icon", scale: scale));
    }

    public string Value { get; }

    public int Width { get; }

    public int Height => HEIGHT;

    public bool Highlighted
    {
        get => _highlighted;
        set
        {
            if (_highlighted == value)
                return;
            _highlighted = value;
            ShowHighlight();
        }
    }

    public override bool Visible
    {
        set
        {
            // The highlight is applied after the base setter, so that showing a grey tab leaves
            // its highlight layers off.
            base.Visible = value;
            if (value)
                ShowHighlight();
        }
    }

    private void ShowHighlight()
    {
        _highlightBackground.Active = _highlightIcon.Active = _highlightBorder.Active = _highlighted;
        _icon?.Material = _highlighted ? Material.Plain : Material.Grayscale;
    }

    /// <param name="ExtraHeight">The highlight is so much higher, and the icon stands so much lower.</param>
    private sealed record Skin(string Border, string HighlightedBorder, string HighlightedIcon, int Width, int ExtraHeight);
}
