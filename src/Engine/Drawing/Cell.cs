using System.Numerics;

namespace Quillmere.Engine;

/// <summary>A piece cut from a texture: what a sprite shows. Rectangles count from the texture's BOTTOM left corner.</summary>
public sealed class Cell(Texture texture, Rect area, Vector2 pivot = default)
{
    public static readonly Vector2 Centre = new(0.5f, 0.5f);

    public Texture Texture { get; } = texture;

    public Rect Area { get; } = area;

    /// <summary>The point that stands at the sprite's position, as a share of the size: (0, 0) is the lower left corner.</summary>
    public Vector2 Pivot { get; } = pivot;

    public float Width => Area.Width;

    public float Height => Area.Height;
}
