namespace Quillmere;

/// <summary>
/// The frame and background behind every panel, with what its owner puts into it. It can grow open from a strip and
/// shrink closed again: see Window.Animation.cs. The owner updates it once an update.
/// </summary>
public partial class Window : IUIElement
{
    public const int WINDOW_OPACITY = 200;
    public const int BATTLE_WINDOW_OPACITY = 225;
    public const int TOP_VERTICAL_PADDING = 8;
    public const int BOTTOM_VERTICAL_PADDING = 3;
    public const int HORIZONTAL_PADDING = 8;

    /// <summary>What button prompts below a panel need.</summary>
    public const int TOOLTIP_CLEARANCE = 15;

    private const int CORNER = 12, BORDER = 2, JOINT = 24;

    private readonly List<WindowSprite> _frameSprites = [];
    private readonly List<WindowSprite> _contents = [];
    private WindowSprite _backgroundSprite = null!;
    private WindowSprite _pauseArrowSprite = null!;

    /// <param name="zOffset">How far above the menus' layer it lies.</param>
    public Window(string name = "", int zOffset = 0,
        WindowCorner topLeft = WindowCorner.Ririzozuv, WindowCorner topRight = WindowCorner.Ririzozuv,
        WindowCorner bottomLeft = WindowCorner.Ririzozuv, WindowCorner bottomRight = WindowCorner.Ririzozuv)
    {
        Z = zOffset + (int)ZLayer.Menus;
        WindowNode = new Node("Window - " + name);
        CreateWindowComponents(topLeft, topRight, bottomLeft, bottomRight);
    }

    public Node WindowNode { get; }

    public int X { get; private set; }

    public int Y { get; private set; }

    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>The sorting order of the background; the frame and the content lie a little higher.</summary>
    public int Z { get; }

    /// <summary>For its owner: this window has the player's attention. The arrow blinks only then.</summary>
    public virtual bool Active { get; set; }

    public virtual bool Visible
    {
        get => WindowNode.Active;
        set
        {
            WindowNode.Active = value;
            ShowContents(value);
        }
    }

    public virtual bool ShowFrameAndBackground
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            foreach (var sprite in _frameSprites)
                sprite.Visible = value;
            _backgroundSprite.Visible = value;
        }
    }

    /// <summary>From 0 to 255, for everything in the window.</summary>
    public int Opacity
    {
        get;
        set
        {
            field = value;
            foreach (var sprite in _contents)
                sprite.Opacity = value;
            foreach (var sprite in _frameSprites)
                sprite.Opacity = value;
            _backgroundSprite.Opacity = BackgroundOpacity * value / 255;
            _pauseArrowSprite.Opacity = value;
        }
    } = 255;

    /// <summary>From 0 to 255. What the window as a whole is given later takes its share of it.</summary>
    public int BackgroundOpacity
    {
        get;
        set
        {
            field = value;
            _backgroundSprite.Opacity = value;
        }
    }

    /// <summary>A box that stands by itself: it has a frame with plain corners.</summary>
    /// <param name="z">The sorting order of its background.</param>
    public static Window CreateBox(string name, int x, int y, int width, int height, int z, int backgroundOpacity = WINDOW_OPACITY)
    {
        var box = new Window(name, z - (int)ZLayer.Menus, WindowCorner.Plain, WindowCorner.Plain, WindowCorner.Plain, WindowCorner.Plain)
        {
            ShowFrameAndBackground = true,
            BackgroundOpacity = backgroundOpacity,
        };
        box.UpdatePositionAndBounds(x, y, width, height);
        return box;
    }

    /// <summary>One of the panels that a menu is divided into. Where it touches another, its corner is a joint.</summary>
    public static Window CreatePanel(int x, int y, int width, int height, int zOffset = 0,
        WindowCorner topLeft = WindowCorner.Ririzozuv, WindowCorner topRight = WindowCorner.Ririzozuv,
        WindowCorner bottomLeft = WindowCorner.Ririzozuv, WindowCorner bottomRight = WindowCorner.Ririzozuv)
    {
        var panel = new Window("", zOffset, topLeft, topRight, bottomLeft, bottomRight) { ShowFrameAndBackground = true };
        panel.UpdatePositionAndBounds(x, y, width, height);
        return panel;
    }

    public virtual void UpdatePositionAndBounds(int x, int y, int width, int height)
    {
        (X, Y, Width, Height) = (x, y, width, height);
        foreach (var sprite in _frameSprites)
            sprite.UpdatePositionAndBounds(x, y, width, height);
        _backgroundSprite.UpdatePositionAndBounds(x, y, width, height);
        _pauseArrowSprite.UpdatePositionAndBounds(x, y, width, height);
        foreach (var sprite in _contents)
            sprite.UpdatePositionAndBounds(x, y, width, height);
    }

    /// <summary>Gives the window a picture that moves, fades and ends with it.</summary>
    public WindowSprite AddContent(Sprite content, WindowPlacement placement)
    {
        var sprite = new WindowSprite(content, placement, Z + 2);
        _contents.Add(sprite);
        sprite.UpdatePositionAndBounds(X, Y, Width, Height);
        if (!Visible || IsOpening)
            sprite.Visible = false;
        return sprite;
    }

    /// <summary>Ends the content and stops the arrow.</summary>
    /// <param name="preserveCurrentFrameAnimations">The arrow goes on in its rhythm when it comes back.</param>
    public virtual void Clear(bool preserveCurrentFrameAnimations = false)
    {
        if (!preserveCurrentFrameAnimations)
            _pauseArrowCurrentFrame = BLINK_TIME;
        ShowPauseArrow = false;
        _pauseArrowSprite.Visible = false;
        foreach (var sprite in _contents)
            sprite.Destroy();
        _contents.Clear();
    }

    public void SetFrameColor(Color color)
    {
        foreach (var sprite in _frameSprites)
        {
            sprite.Node.Material = Material.AlphaBlend;
            sprite.Node.Tint = color;
        }
    }

    public virtual void Dispose()
    {
        Clear();
        WindowNode.Destroy();
    }

    protected virtual void CreateWindowComponents(
        WindowCorner topLeft = WindowCorner.Ririzozuv, WindowCorner topRight = WindowCorner.Ririzozuv,
        WindowCorner bottomLeft = WindowCorner.Ririzozuv, WindowCorner bottomRight = WindowCorner.Ririzozuv)
    {
        AddBorders();
        AddCorner("Frame upper left corner", topLeft, atRight: false, atBottom: false);
        AddCorner("Frame upper right corner", topRight, atRight: true, atBottom: false);
        AddCorner("Frame lower left corner", bottomLeft, atRight: false, atBottom: true);
        AddCorner("Frame lower right corner", bottomRight, atRight: true, atBottom: true);

        var skin = ResourceUtility.LoadTexture("System", "system3");
        _backgroundSprite = new WindowSprite("Background", WindowNode, skin, new Rect(0, 48, 32, 32), Z, static (_, _, width, height) =>
            new Rect(0, 0, width, height));
        _backgroundSprite.Node.Material = Material.Gradient;
        BackgroundOpacity = WINDOW_OPACITY;
        _pauseArrowSprite = new WindowSprite("Pause arrow", WindowNode, skin, new Rect(40, 56, 16, 8), Z + 7,
            static (_, _, width, height) => new Rect(width / 2 - 8, height - 8, 16, 8));
    }

    private void ShowContents(bool visible)
    {
        foreach (var sprite in _contents)
            sprite.Visible = visible;
    }

    private void AddBorders()
    {
        var skin = ResourceUtility.LoadTexture("Menus", "MenuBorderLowRes");
        Add("Frame border up", new Rect(12, 34, 12, 2), static (_, _, width, _) => new Rect(BORDER, 0, Math.Max(width - 4, 1), BORDER));
        Add("Frame border down", new Rect(12, 0, 12, 2), static (_, _, width, height) => new Rect(BORDER, height - BORDER, Math.Max(width - 4, 1), BORDER));
        Add("Frame border left", new Rect(0, 12, 2, 12), static (_, _, _, height) => new Rect(0, BORDER, BORDER, Math.Max(height - 4, 1)));
        Add("Frame border right", new Rect(34, 12, 2, 12), static (_, _, width, height) => new Rect(width - BORDER, BORDER, BORDER, Math.Max(height - 4, 1)));

        void Add(string name, Rect source, WindowPlacement placement) =>
            _frameSprites.Add(new WindowSprite(name, WindowNode, skin, source, Z + 3, placement));
    }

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
        _frameSprites.Add(new WindowSprite(name, WindowNode, ResourceUtility.LoadTexture("Menus", skin), source, Z + z, (_, _, width, height) => new Rect(
            atRight ? width - source.Width + outwards : -outwards,
            atBottom ? height - source.Height + upwards : -upwards,
            source.Width, source.Height)));

        Rect CornerOfSkin() => new(atRight ? 24 : 0, atBottom ? 0 : 24, CORNER, CORNER);
    }
}
