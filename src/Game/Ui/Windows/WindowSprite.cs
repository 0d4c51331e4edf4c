namespace Quillmere;

/// <summary>Where a piece stands in its window, in virtual pixels from the window's upper left corner.</summary>
public delegate Rect WindowPlacement(int x, int y, int width, int height);

/// <summary>One piece of a window: of its frame, stretched to its place, or of its content, which is only moved.</summary>
public sealed class WindowSprite
{
    private readonly WindowPlacement _updatePositionAndBounds;
    private readonly float _baseScale = 1;

    /// <summary>A piece cut from a skin. It starts hidden.</summary>
    public WindowSprite(string name, Node parentWindow, Texture? windowskin, Rect spriteRect, int z, WindowPlacement updatePositionAndBounds, float scale = 1)
    {
        _updatePositionAndBounds = updatePositionAndBounds;
        _baseScale = scale;
        Node = new Sprite(name, parentWindow, windowskin == null ? null : new Cell(windowskin, spriteRect))
        {
            Order = z,
            LocalScale = new Vector3(scale),
            Active = false,
        };
    }

    /// <summary>A sprite of the owner's, which stays where it is among the nodes.</summary>
    public WindowSprite(Sprite sprite, WindowPlacement updatePositionAndBounds, int z)
    {
        _updatePositionAndBounds = updatePositionAndBounds;
        DoNotScaleWithWindow = true;
        Node = sprite;
        sprite.Order = z;
    }

    public Sprite Node { get; }

    public bool DoNotScaleWithWindow { get; set; }

    /// <summary>Virtual pixels beside the place that the window gives.</summary>
    public int XOffset { get; set; }

    public int YOffset { get; set; }

    public bool Visible
    {
        get => Node.Active;
        set => Node.Active = value;
    }

    /// <summary>From 0 to 255.</summary>
    public int Opacity
    {
        get;
        set
        {
            field = value;
            Node.Color = Node.Color.WithAlpha(value / 255f);
        }
    } = 255;

    public void UpdatePositionAndBounds(int x, int y, int width, int height)
    {
        var place = _updatePositionAndBounds(x, y, width, height);
        if (!DoNotScaleWithWindow && Node.Cell is { } cell)
            Node.LocalScale = new Vector3(place.Width / cell.Width * _baseScale, place.Height / cell.Height * _baseScale, 1);
        Node.Position = SpriteUtility.WorldPosition(place.X + x + XOffset, place.Y + y + YOffset, place.Height);
    }

    public void Destroy() => Node.Destroy();
}
