namespace Quillmere;

/// <summary>A number behind a text: how many there are, what it costs. It ends this far behind the column before it.</summary>
/// <param name="Color">That of the text when left out.</param>
public readonly record struct QuantityColumn(string Text, int Width, SystemColor? Color = null);

/// <summary>A text with a small picture before it and, in lists, some numbers behind it.</summary>
public class IconTextBlock : TextBlock
{
    private const int GAP = 3;
    private const int HEIGHT = 12;

    private readonly float _iconScale;
    private readonly Node? _listItemParent;
    private readonly (TextBlock Text, Color Color)[] _quantities = [];
    private Color _iconColor = Color.White;
    private int _iconWidth;

    /// <param name="listItemParent">The panel of the list that the text is a row of.</param>
    public IconTextBlock(int x, int y, int z, string? text, Color color, GameFontType font = GameFontType.MenuText, Cell? icon = null,
        bool noTextShadow = false, float iconScale = 1, Node? listItemParent = null, params ReadOnlySpan<QuantityColumn> quantities)
        : base(x, y, z, text, color, font, noTextShadow, listItemParent)
    {
        _iconScale = iconScale;
        _listItemParent = listItemParent;
        _quantities = new (TextBlock, Color)[quantities.Length];
        int rightEdge = 0;
        for (int i = 0; i < quantities.Length; i++)
        {
            rightEdge += quantities[i].Width;
            _quantities[i] = Quantity(quantities[i], rightEdge);
        }
        SetIcon(icon);
    }

    public override int TextHeight => HEIGHT;

    public override bool Disabled
    {
        get => base.Disabled;
        set
        {
            base.Disabled = value;
            Icon?.Material = value ? Material.Grayscale : Material.Plain;
        }
    }

    public override int Opacity
    {
        get => base.Opacity;
        set
        {
            base.Opacity = value;
            Icon?.Color = _iconColor.WithAlpha(value / 255f);
            foreach (var (text, _) in _quantities)
                text.Opacity = value;
        }
    }

    public override bool Visible
    {
        get => base.Visible;
        set
        {
            base.Visible = value;
            Icon?.Active = value;
            foreach (var (text, _) in _quantities)
                text.Visible = value;
        }
    }

    /// <summary>None until there was something to show.</summary>
    protected Sprite? Icon { get; private set; }

    /// <summary>Once it had an icon, the text keeps its small distance even without one.</summary>
    public void SetIcon(Cell? icon)
    {
        if (icon == null && Icon == null)
            return;
        Icon ??= new Sprite("Icon", _listItemParent ?? FontCanvasFactory.Canvas, amongTexts: true)
        {
            Order = Z,
            LocalScale = new Vector3(_iconScale, _iconScale, 1),
            Active = Visible,
        };
        Icon.Cell = icon;
        _iconWidth = (int)((icon?.Width ?? 0) * _iconScale);
        UpdatePosition();
    }

    public void SetIconColor(Color color)
    {
        if (Icon == null)
            return;
        _iconColor = color;
        Icon.Color = color;
    }

    /// <param name="column">From 0.</param>
    public void SetQuantityText(int column, string text) => _quantities[column].Text.SetText(text);

    /// <summary>In its ordinary colour the row shows each number in that number's own; in any other everything is alike.</summary>
    public override void SetColor(Color color)
    {
        base.SetColor(color);
        foreach (var (text, ownColor) in _quantities)
            text.SetColor(color == DefaultColor ? ownColor : color);
    }

    public override void Dispose()
    {
        base.Dispose();
        Icon?.Destroy();
        foreach (var (text, _) in _quantities)
            text.Dispose();
    }

    protected override void UpdatePosition()
    {
        HorizontalPadding = Icon == null ? 0 : _iconWidth + GAP;
        base.UpdatePosition();
        if (Icon?.Cell is { } cell)
            Icon.Position = IconPosition(cell);
        foreach (var (text, _) in _quantities)
            text.Y = Y;
    }

    // The icon's middle stands three pixels below the top of the text, half a pixel higher when its height is odd.
    private Vector3 IconPosition(Cell cell)
    {
        float middle = Y + GAP - cell.Height % 2 / 2;
        float left = X + cell.Width * cell.Pivot.X * _iconScale;
        return SpriteUtility.WorldPosition(left, middle + cell.Height * (0.5f - cell.Pivot.Y) * _iconScale);
    }

    private (TextBlock, Color) Quantity(QuantityColumn column, int rightEdge)
    {
        var color = column.Color is { } own ? GameFont.GetColor(own) : DefaultColor;
        return (new TextBlock(width => X + rightEdge - width, (int)Y, Z, column.Text, color, parent: _listItemParent), color);
    }
}

/// <summary>An injury: half as large, and brighter while it is selected.</summary>
public sealed class InjuryIcon : IconTextBlock, IColorableText
{
    private const float GREY = 0.5f, BRIGHT = 0.7f;

    public InjuryIcon(int x, int y, int z, string? text, Color color, GameFontType font, Cell icon) : base(x, y, z, text, color, font, icon, iconScale: 0.5f)
    {
        Icon!.Material = Material.AlphaBlend;
        SetColor(color);
    }

    public override void SetColor(Color color)
    {
        base.SetColor(color);
        float grey = color == GameFont.GetColor(SystemColor.Highlight) ? BRIGHT : GREY;
        Icon?.Tint = new Color(grey, grey, grey, color.A);
    }
}
