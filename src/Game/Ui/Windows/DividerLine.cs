/*
 * Builds a horizontal rule once, in its constructor, from two caps and a middle piece stretched
 * between them.
 */
namespace Quillmere;

/// <summary>A horizontal rule with a cap at either end.</summary>
public sealed class DividerLine : Composite, IUIElement
{
    public DividerLine(int x, int y, int z, int width)
    {
        var leftCap = Piece("DividerLine_LeftCap", x, y, z);
        var rightCap = Piece("DividerLine_RightCap", x + width, y, z);
        int left = WidthOf(leftCap), right = WidthOf(rightCap);
        // The cap's width is known only once its texture is loaded, so it is pulled back
        // afterwards to end at x + width.
        rightCap.Position -= new Vector3(right / SpriteUtility.PIXELS_PER_UNIT, 0, 0);
        var line = Piece("DividerLine_Line", x + left, y, z);
        // With a width of 100 and caps of 4, the scale is 92.
        line.LocalScale = new Vector3(width - left - right, 1, 1);
    }

    /// <summary>Means nothing to a line.</summary>
    public bool Active { get; set; }

    public void Update() { }

    private static int WidthOf(Sprite piece) => (int)(piece.Cell?.Width ?? 0);

    private Sprite Piece(string texture, int x, int y, int z) =>
        Own(SpriteUtility.CreateSprite(x, y, z, ResourceUtility.LoadTexture("Menus", texture), name: texture));
}
