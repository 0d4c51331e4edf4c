/*
 * Builds a panel's backdrop from sprites under one node: four border strips, four corners and a
 * background. The constructor only creates them; UpdatePositionAndBounds then hands each sprite
 * the window's bounds, from which its placement function works out its rectangle. Those functions
 * ignore the window's own x and y and count from its upper left corner, with y growing downwards.
 * The source rectangles in the border skin count y from the bottom instead.
 */
namespace Quillmere;

/// <summary>The frame and background behind every panel.</summary>
public class Window
{
    public const int WINDOW_OPACITY = 200;

    private const int CORNER = 12, BORDER = 2, JOINT = 24;

    private readonly List<WindowSprite> _frameSprites = [];
    private readonly WindowSprite _backgroundSprite;
    private readonly int _z;

    public Window(string name = "", int zOffset = 0,
        WindowCorner topLeft = WindowCorner.Ririzozuv, WindowCorner topRight = WindowCorner.Ririzozuv,
        WindowCorner bottomLeft = WindowCorner.Ririzozuv, WindowCorner bottomRight = WindowCorner.Ririzozuv)
    {
        // Set before the borders and corners are added, since both read _z and hang their sprites
        // under WindowNode.
        _z = zOffset + (int)ZLayer.Menus;
        WindowNode = new Node("Window - " + name);
        AddBorders();
        AddCorner("Frame upper left corner", topLeft, atRight: false, atBottom: false);
        AddCorner("Frame upper right corner", topRight, atRight: true, atBottom: false);
        AddCorner("Frame lower left corner", bottomLeft, atRight: false, atBottom: true);
        AddCorner("Frame lower right corner", bottomRight, atRight: true, atBottom: true);
        _backgroundSprite = new WindowSprite("Background", WindowNode, ResourceUtility.LoadTexture("System", "system3"), new Rect(0, 48, 32, 32), _z,
            static (_, _, width, height) => new Rect(0, 0, width, height));
        _backgroundSprite.Node.Material = Material.Gradient;
        BackgroundOpacity = WINDOW_OPACITY;
    }

    public Node WindowNode { get; }

    public int X { get; private set; }

    public int Y { get; private set; }

    public int Width { get; private set; }

    public int Height { get; private set; }

    public bool Visible
    {
        get => WindowNode.Active;
        set => WindowNode.Active = value;
    }

    /// <summary>
    /// Leaves WindowNode active, unlike Visible. The getter asks only the background, as the setter
    /// gives the frame the same value.
    /// </summary>
    public bool ShowFrameAndBackground
    {
        get => _backgroundSprite.Visible;
        set
        {
            foreach (var sprite in _frameSprites)
                sprite.Visible = value;
            _backgroundSprite.Visible = value;
        }
    }

    /// <summary>From 0 to 255.</summary>
    public int BackgroundOpacity
    {
        get => _backgroundSprite.Opacity;
        set => _backgroundSprite.Opacity = value;
    }

    public void UpdatePositionAndBounds(int x, int y, int width, int height)
    {
        (X, Y, Width, Height) = (x, y, width, height);
        foreach (var sprite in _frameSprites)
            sprite.UpdatePositionAndBounds(x, y, width, height);
        _backgroundSprite.UpdatePositionAndBounds(x, y, width, height);
    }

    public void Dispose() => WindowNode.Destroy();

    private void AddBorders()
    {
        var skin = ResourceUtility.LoadTexture("Menus", "MenuBorderLowRes");
        // The strip leaves out the 2 pixels of the border at either end, so a window 100 wide gets
        // one of 96 starting at 2. The lower limit of 1 keeps the size positive in windows of 4
        // pixels or less.
        Add("Frame border up", new Rect(12, 34, 12, 2), static (_, _, width, _) => new Rect(BORDER, 0, Math.Max(width - 4, 1), BORDER));
        Add("Frame border down", new Rect(12, 0, 12, 2), static (_, _, width, height) => new Rect(BORDER, height - BORDER, Math.Max(width - 4, 1), BORDER));
        Add("Frame border left", new Rect(0, 12, 2, 12), static (_, _, _, height) => new Rect(0, BORDER, BORDER, Math.Max(height - 4, 1)));
        Add("Frame border right", new Rect(34, 12, 2, 12), static (_, _, width, height) => new Rect(width - BORDER, BORDER, BORDER, Math.Max(height - 4, 1)));

        // Borders get _z + 3, between the background at _z and the corners at _z + 4 or 5.
        void Add(string name, Rect source, WindowPlacement placement) =>
            _frameSprites.Add(new WindowSprite(name, WindowNode, skin, source, _z + 3, placement));
    }

    /// <summary>
    /// Joints have pictures of their own, chosen by the side they are on, while the other kinds cut
    /// a square out of a border skin. A plain corner gets a z one lower than the rest.
    /// </summary>
    private void AddCorner(string name, WindowCorner corner, bool atRight, bool atBottom)
    {
        var (skin, source, z) = corner switch
        {
            WindowCorner.HorizontalJoint => (atBottom ? "Menu_BottomJoint" : "Menu_TopJoint", new Rect(0, 0, JOINT, CORNER), 5),
            WindowCorner.VerticalJoint => (atRight ? "Menu_RightJoint" : "Menu_LeftJoint", new Rect(0, 0, CORNER, JOINT), 5),
            WindowCorner.Plain => ("MenuBorderPlainLowRes", CornerOfSkin(), 4),
            _ => ("MenuBorderLowRes", CornerOfSkin(), 5),
        };
        // A joint reaches eleven pixels into the neighbour.
        int outwards = corner == WindowCorner.HorizontalJoint ? 11 : 0, upwards = corner == WindowCorner.VerticalJoint ? 11 : 0;
        // Both offsets point away from the window: subtracted at the left and top, added at the
        // right and bottom. In a window 100 wide, a horizontal joint at the right runs from 100 -
        // 24 + 11 = 87 to 111, and one at the left from -11 to 13.
        _frameSprites.Add(new WindowSprite(name, WindowNode, ResourceUtility.LoadTexture("Menus", skin), source, _z + z, (_, _, width, height) => new Rect(
            atRight ? width - source.Width + outwards : -outwards,
            atBottom ? height - source.Height + upwards : -upwards,
            source.Width, source.Height)));

        // The upper corners are taken from y 24 and the lower ones from 0, because the skin is
        // measured from its bottom.
        Rect CornerOfSkin() => new(atRight ? 24 : 0, atBottom ? 0 : 24, CORNER, CORNER);
    }
}
