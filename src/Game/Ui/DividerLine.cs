/*
 * Draws a line from x to x + width out of three sprites: two caps at their own size and a middle
 * stretched over what they leave. The caps are made first, because their widths decide where the
 * middle starts and how long it is.
 */
namespace Quillmere;

/// <summary>A horizontal rule with a cap at either end.</summary>
public sealed class DividerLine : IUIElement
{
    private readonly Sprite _leftCap, _line, _rightCap;

    public DividerLine(int x, int y, int z, int width)
    {
        _leftCap = Piece("DividerLine_LeftCap", x, y, z);
        _rightCap = Piece("DividerLine_RightCap", x + width, y, z);
        int left = WidthOf(_leftCap), right = WidthOf(_rightCap);
        // It was placed starting at the far end; moving it back by its own width makes it finish
        // there.
        _rightCap.Position -= new Vector3(right / SpriteUtility.PIXELS_PER_UNIT, 0, 0);
        _line = Piece("DividerLine_Line", x + left, y, z);
        // A width of 100 with caps of 4 gives a scale of 92.
        _line.LocalScale = new Vector3(width - left - right, 1, 1);
    }

    /// <summary>Means nothing to a line.</summary>
    public bool Active { get; set; }

    public bool Visible
    {
        get => _leftCap.Active;
        set => _leftCap.Active = _line.Active = _rightCap.Active = value;
    }

    public void Update() { }

    public void Dispose()
    {
        _leftCap.Destroy();
        _line.Destroy();
        _rightCap.Destroy();
    }

    private static Sprite Piece(string texture, int x, int y, int z) =>
        SpriteUtility.CreateSprite(x, y, z, ResourceUtility.LoadTexture("Menus", texture), name: texture);

    private static int WidthOf(Sprite piece) => (int)(piece.Cell?.Width ?? 0);
}
