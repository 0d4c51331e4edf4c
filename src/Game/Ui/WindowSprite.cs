namespace Quillmere;

/// <summary>Where a piece stands in its window, in virtual pixels from the window's upper left corner.</summary>
public delegate Rect WindowPlacement(int x, int y, int width, int height);

/// <summary>One piece of a window's frame, cut from its skin and stretched to its place.</summary>
public sealed class WindowSprite
{
    private readonly WindowPlacement _updatePositionAndBounds;

    public WindowSprite(string name, Node parentWindow, Texture? windowskin, Rect spriteRect, int z, WindowPlacement updatePositionAndBounds)
    {
        _updatePositionAndBounds = updatePositionAndBounds;
        Node = new Sprite(name, parentWindow, windowskin == null ? null : new Cell(windowskin, spriteRect)) { Order = z, Active = false };
    }

    public Sprite Node { get; }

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
        if (Node.Cell is { } cell)
            Node.LocalScale = new Vector3(place.Width / cell.Width, place.Height / cell.Height, 1);
        Node.Position = new Vector3((place.X + x) / 16f, 15 - (place.Y + y + place.Height) / 16f, 1);
    }

    public void Destroy() => Node.Destroy();
}
