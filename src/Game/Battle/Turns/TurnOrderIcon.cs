namespace Quillmere;

/// <summary>A face on the turn bar, framed in the colour of its side. It belongs to one battler for as long as that one is in the row.</summary>
public sealed class TurnOrderIcon : IPart
{
    private readonly Sprite _icon, _highlightedIcon, _bottomBorder;

    public TurnOrderIcon(ITurnTaker owner, Node parent)
    {
        Owner = owner;
        _icon = new Sprite("Turn Icon", parent);
        _highlightedIcon = new Sprite("Turn Icon Highlight", _icon) { Active = false };
        _bottomBorder = new Sprite("Turn Icon Border", _icon, ResourceUtility.LoadTexture("Icons", "Turn Icon - Border")?.Whole);
    }

    public ITurnTaker Owner { get; private set; }

    public bool Disposed => !_icon.Exists;

    public bool Visible { get => _icon.Active; set => _icon.Active = value; }

    public int Z
    {
        set
        {
            _icon.Order = value;
            _highlightedIcon.Order = _bottomBorder.Order = value + 1;
        }
    }

    /// <summary>The frame lights up too, for some faces leave nothing of their card to be seen.</summary>
    public bool Highlighted
    {
        get => _highlightedIcon.Active;
        set
        {
            _highlightedIcon.Active = value;
            _bottomBorder.Color = (value ? GameFont.GetColor(SystemColor.ColorCritical) : Owner.TurnIconColor).WithAlpha(_icon.Color.A);
        }
    }

    /// <summary>Of its lower left corner, in virtual pixels.</summary>
    public Vector2 Position
    {
        get;
        set
        {
            field = value;
            _icon.Position = SpriteUtility.WorldPosition(value.X, value.Y);
        }
    }

    public void SetBattlerAndSprite(ITurnTaker owner, bool grayscale)
    {
        bool staysLit = Highlighted && owner == Owner;
        Owner = owner;
        _icon.Cell = Cut(owner.TurnIcon);
        _highlightedIcon.Cell = Cut(ResourceUtility.LoadTexture("Icons", "Turn Icons_noBorder"));
        _icon.Material = _highlightedIcon.Material = grayscale ? Material.Grayscale : Material.Plain;
        _icon.Color = Color.White;
        Highlighted = staysLit;

        Cell? Cut(Texture? sheet) => sheet == null ? null : new Cell(sheet, owner.TurnIconRect);
    }

    public void SetOpacity(float opacity)
    {
        _icon.Color = _icon.Color.WithAlpha(opacity);
        _bottomBorder.Color = _bottomBorder.Color.WithAlpha(opacity);
    }

    public void Dispose() => _icon.Destroy();
}
