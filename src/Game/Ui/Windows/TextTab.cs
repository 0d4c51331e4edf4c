/*
 * Draws a tab that has three shapes: the one it is built with, expanded, and collapsed to its
 * icon. Each shape has a frame of its own, and ShowFrames picks among them, while ShowHighlight
 * handles the marker, the background and the greying. The owner lays out a narrow row by calling
 * Expand or Collapse with each tab's new x, then reads Width for the space it takes. After the
 * first such call the tab doesn't return to its initial shape.
 */
namespace Quillmere;

/// <summary>A tab with a name and perhaps an icon. In a narrow row only the current one is expanded, the others show their icons.</summary>
public sealed class TextTab : Composite
{
    private const int COLLAPSED_WIDTH = 24;
    private const int ICON_MARGIN = 4;

    private readonly Sprite _highlightBackground;
    private readonly Sprite _highlightIcon;
    private readonly TabFrame _normalFrame, _highlightFrame, _collapsedFrame;
    private readonly Sprite? _icon;
    private readonly TextBlock _text;
    private readonly int _expandedWidth;
    private readonly int _highlightTabIconWidth;
    private bool _highlighted;
    private bool _isExpanded, _isCollapsed;
    /// <summary>
    /// Read by the text's placement function each time it runs, so the name can follow the tab.
    /// </summary>
    private int _x;

    /// <param name="iconRect">The piece of the icon's texture to show, counted from its lower left corner. All of it when left out.</param>
    public TextTab(int x, int y, int z, int width, int height, string label, Texture? icon = null, Rect? iconRect = null)
    {
        _x = x;
        Width = _expandedWidth = width;
        Height = height;
        int iconWidth = 0;
        if (icon != null)
        {
            var area = iconRect ?? new Rect(0, 0, icon.Width, icon.Height);
            iconWidth = (int)area.Width;
            _icon = Own(SpriteUtility.CreateSprite(x + ICON_MARGIN, y + height / 2 - (int)(area.Height / 2), z + 2, icon, name: "Icon", sourceRect: area));
        }
        // Beside an icon the name starts 2 pixels after it: a 16 wide icon covers 4 to 20, and the
        // text begins at 22. Without one it is centred, so a text of 30 in a tab of 80 begins at
        // 25.
        _text = Own(new TextBlock(
            textWidth => icon != null ? _x + iconWidth + 6 : _x + width / 2 - textWidth / 2, y + 8, z + 2, label));
        _normalFrame = Own(new TabFrame("Tabs_BorderPixel", x, y, z + 1, width, height));
        _highlightFrame = Own(new TabFrame("Tabs_HighlightBorderPixel", x, y, z + 2, width, height));
        _collapsedFrame = Own(new TabFrame("Tabs_BorderPixel", x, y, z + 1, COLLAPSED_WIDTH, height) { Visible = false });
        _highlightBackground = Own(TransitionManager.CreateAlphaWindow(x, y, width, height, Color.White.WithAlpha(0.05f), z + 1));
        var marker = ResourceUtility.LoadTexture("Menus", "Tabs_SelectedIcon");
        // How far left of the tab's middle the marker starts, or 0 without a texture. It is kept
        // because Expand places the marker by the same rule.
        _highlightTabIconWidth = (marker?.Width ?? 0) / 8;
        _highlightIcon = Own(SpriteUtility.CreateSprite(x + width / 2 - _highlightTabIconWidth, y, z + 4, marker, name: "Tab Selected Icon", scale: 0.5f));
        ShowHighlight();
    }

    public int Width { get; private set; }

    public int Height { get; }

    public int TextWidth => _text.TextWidth;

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
            base.Visible = value;
            if (!value)
                return;
            ShowHighlight();
            // Must follow ShowHighlight, which sets the highlight frame by the highlight alone.
            // ShowFrames also heeds the shape: an expanded tab has that frame even when not
            // highlighted, a collapsed one doesn't.
            ShowFrames();
        }
    }

    /// <summary>Shows the name, in a highlighted frame.</summary>
    public void Expand(int newX)
    {
        // Has to be set before the text's Y is assigned below, as the text's place is worked out
        // from it.
        _x = newX;
        Width = _expandedWidth;
        (_isExpanded, _isCollapsed) = (true, false);
        ShowFrames();
        _highlightFrame.MoveTo(newX);
        MoveTo(_icon, newX + ICON_MARGIN);
        MoveTo(_highlightIcon, newX + _expandedWidth / 2 - _highlightTabIconWidth);
        MoveTo(_highlightBackground, newX);
        // The place hangs on the text.
        _text.Y = _text.Y;
    }

    /// <summary>Shows the icon alone.</summary>
    public void Collapse(int newX)
    {
        Width = COLLAPSED_WIDTH;
        (_isExpanded, _isCollapsed) = (false, true);
        ShowFrames();
        // The name and the highlight parts keep their old places here; Expand moves them when the
        // tab opens again.
        _collapsedFrame.MoveTo(newX);
        MoveTo(_icon, newX + ICON_MARGIN);
    }

    private static void MoveTo(Sprite? sprite, int x)
    {
        // For null, as with a tab that has no icon, the right side isn't evaluated and nothing
        // happens. Otherwise only X changes.
        sprite?.Position = sprite.Position with { X = x / SpriteUtility.PIXELS_PER_UNIT };
    }

    private void ShowFrames()
    {
        _normalFrame.Visible = !_isExpanded && !_isCollapsed;
        _highlightFrame.Visible = _isExpanded || (_highlighted && !_isCollapsed);
        _collapsedFrame.Visible = _isCollapsed;
        _text.Visible = !_isCollapsed;
    }

    private void ShowHighlight()
    {
        _highlightIcon.Active = _highlightFrame.Visible = _highlightBackground.Active = _highlighted;
        _text.Disabled = !_highlighted;
        _icon?.Material = _highlighted ? Material.Plain : Material.Grayscale;
    }

    /// <summary>Lines at the left, the right and the bottom.</summary>
    private sealed class TabFrame : Composite
    {
        private readonly Sprite _left, _bottom, _right;
        private readonly int _width;

        /// <summary>
        /// Stretches one texture into three lines by scale, each placed at the tab's lower edge.
        /// The right line stands at x + width, just past the bottom one: for 24, the bottom covers
        /// 0 to 23 and the right line is at 24. The width is fixed from here on, and MoveTo relies
        /// on it.
        /// </summary>
        internal TabFrame(string texture, int x, int y, int z, int width, int height)
        {
            _width = width;
            _left = Line(x, 1, height);
            _bottom = Line(x, width, 1);
            _right = Line(x + width, 1, height);

            Sprite Line(int left, int lineWidth, int lineHeight)
            {
                var line = Own(SpriteUtility.CreateSprite(left, y + height, z, ResourceUtility.LoadTexture("Menus", texture), name: texture));
                line.LocalScale = new Vector3(lineWidth, lineHeight, 1);
                return line;
            }
        }

        internal void MoveTo(int x)
        {
            TextTab.MoveTo(_left, x);
            TextTab.MoveTo(_bottom, x);
            TextTab.MoveTo(_right, x + _width);
        }
    }
}
