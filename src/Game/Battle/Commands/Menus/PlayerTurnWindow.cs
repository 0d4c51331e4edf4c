namespace Quillmere;

/// <summary>A menu of a hero's turn, headed by the hero's sign and first name. It moves its own cursor; its owner reads Action and Cancel.</summary>
public abstract class PlayerTurnWindow : Composite
{
    private const int ICON_WIDTH = 16, ICON_HEIGHT = 11;

    private readonly Sprite _icon;
    private readonly TextBlock _name;

    protected PlayerTurnWindow(int x, int y, int z, int width, int height)
    {
        (ContentStartX, ContentStartY, ContentWidth, ContentHeight) = (x + 9, y + 27, width - 8, height - 29);
        Own(Window.CreateBox("Turn", x, y, width, height, z));
        _icon = Own(SpriteUtility.CreateSprite(x + 6, y + 5 + ICON_HEIGHT, z + 1, (Cell?)null, name: "Hero's Sign"));
        _name = Own(new TextBlock(x + 9 + ICON_WIDTH, y + 10, z + 1, "", GameFont.GetColor(SystemColor.ColorCritical)));
        Own(new DividerLine(x + 6, y + 19, z + 1, width - 12));
    }

    protected int ContentStartX { get; }

    protected int ContentStartY { get; }

    protected int ContentWidth { get; }

    protected int ContentHeight { get; }

    public virtual void SetPlayer(PlayerBattler player)
    {
        _name.SetText(player.Actor.FirstName);
        _icon.Cell = player.PlayerTurnWindowIcon?.Whole;
    }

    public abstract void ResetIndex();

    /// <summary>Only while it is open.</summary>
    public abstract void Update();

    /// <summary>The pane at the right that tells of what the cursor is on.</summary>
    protected Window CreatePane(string name, int x, int y, int width, int height, int z, WindowCorner bottomLeft)
    {
        var pane = Own(new Window(name, z - (int)ZLayer.Menus, WindowCorner.HorizontalJoint, bottomLeft: bottomLeft)
        {
            BackgroundOpacity = Window.BATTLE_WINDOW_OPACITY,
            ShowFrameAndBackground = true,
        });
        pane.UpdatePositionAndBounds(x, y, width, height);
        return pane;
    }
}
