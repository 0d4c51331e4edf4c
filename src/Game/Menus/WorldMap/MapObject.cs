namespace Quillmere;

/// <summary>Something that lies on the painted map and keeps its size at every zoom.</summary>
/// <param name="originalPositionX">In the picture's own pixels, from its upper left corner.</param>
public class MapObject(Node node, int originalPositionX, int originalPositionY, int mapTextureHeight, int textureWidth, int textureHeight)
{
    /// <summary>That is painted round the map.</summary>
    private const int FRAME = 8;

    public Node Node { get; } = node;

    public int OriginalPositionX { get; } = originalPositionX;

    public int OriginalPositionY { get; } = originalPositionY;

    public int MapTextureHeight { get; } = mapTextureHeight;

    public int TextureWidth { get; } = textureWidth;

    public int TextureHeight { get; } = textureHeight;

    /// <summary>Its lower left corner marks the place, unless it would reach over the upper edge.</summary>
    public void Reposition(float zoom) => SetPosition(
        zoom * (OriginalPositionX - TextureHeight / 2 + TextureWidth) / SpriteUtility.PIXELS_PER_UNIT,
        Math.Min(zoom * (MapTextureHeight - OriginalPositionY - TextureHeight / 2), zoom * (MapTextureHeight - FRAME) - TextureHeight)
            / SpriteUtility.PIXELS_PER_UNIT);

    /// <summary>In world units, from the map's lower left corner.</summary>
    public virtual void SetPosition(float x, float y) => Node.LocalPosition = new Vector3(x, y, 0);
}

/// <summary>A word on the painted map.</summary>
public sealed class TextMapObject : MapObject, IDisposable
{
    private const int TEXT_HEIGHT = 10;

    private readonly TextBlock _text;

    public TextMapObject(int originalPositionX, int originalPositionY, int z, int mapHeight, string text, Node parent)
        : this(new TextBlock(0, 0, z, text, noTextShadow: true, parent: parent), originalPositionX, originalPositionY, mapHeight)
    {
    }

    private TextMapObject(TextBlock text, int x, int y, int mapHeight) : base(text.TextNode, x, y, mapHeight, text.TextWidth, TEXT_HEIGHT) => _text = text;

    public void Dispose() => _text.Dispose();
}
