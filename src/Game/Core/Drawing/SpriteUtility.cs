namespace Quillmere;

/// <summary>Puts sprites on the virtual screen: 240 pixels high, y down, 16 pixels to a world unit.</summary>
public static class SpriteUtility
{
    public const float PIXELS_PER_UNIT = 16;
    public const float SCREEN_HEIGHT = 15;

    private static Node? _orphanParent;

    /// <param name="x">Left edge in virtual pixels.</param>
    /// <param name="y">Top edge in virtual pixels.</param>
    /// <param name="z">The sorting order.</param>
    /// <param name="sourceRect">The piece to show, counted from the texture's lower left corner. All of it when left out.</param>
    public static Sprite CreateSprite(int x, int y, int z, Texture? texture, Node? parent = null, string name = "", float scale = 1, Rect? sourceRect = null)
    {
        var cell = texture == null ? null : sourceRect is { } area ? new Cell(texture, area) : texture.Whole;
        return CreateSprite(x, y, z, cell, parent, name, scale);
    }

    /// <summary>The same with a picture that is cut already and keeps its own pivot. Without one the sprite counts as 0 pixels high.</summary>
    public static Sprite CreateSprite(int x, int y, int z, Cell? cell, Node? parent = null, string name = "", float scale = 1)
    {
        var sprite = new Sprite(name, null, cell)
        {
            Order = z,
            Position = WorldPosition(x, y, (cell?.Height ?? 0) * scale),
            LocalScale = new Vector3(scale, scale, 1),
        };
        sprite.SetParent(parent ?? Shelf(ref _orphanParent, "Orphaned objects"));
        return sprite;
    }

    /// <summary>What things of one kind hang under. Made when the first of them comes, and anew when the game has started over.</summary>
    internal static Node Shelf(ref Node? shelf, string name) => shelf is { Exists: true } ? shelf : shelf = new Node(name);

    /// <summary>Where something must stand whose top left corner shows at a virtual pixel and whose pivot is its lower left corner.</summary>
    public static Vector3 WorldPosition(float x, float y, float height = 0) =>
        new(x / PIXELS_PER_UNIT, SCREEN_HEIGHT - (height + y) / PIXELS_PER_UNIT, 1);
}
