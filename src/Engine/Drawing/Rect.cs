namespace Quillmere.Engine;

/// <summary>
/// A rectangle given by one corner and its size. Its owner says which corner: textures
/// count from the bottom left, the display from the top left.
/// </summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;

    public bool Contains(float x, float y) => x >= X && x < Right && y >= Y && y < Top;
}
