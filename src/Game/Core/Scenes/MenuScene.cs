namespace Quillmere;

/// <summary>What all menus over the map have in common.</summary>
public abstract class MenuScene : GameScene
{
    public const float MENU_TRANSITION_TIME = 0.4f;
    public const float MENU_CLOSE_TRANSITION_TIME = 0.4f;
    public const float DARKEN_LAYER_OPACITY = 0.75f;

    internal static readonly string[] ASSET_PACKS = ["Menus", "Menus/GamepadButtons", "Icons", "Icons/Buttons", "Icons/Twitch", "Icons/Skills"];

    public override string[] RequiredAssetPacks => ASSET_PACKS;

    public override bool ShowAlphaLayer => true;

    /// <summary>The screen that the menu was opened over.</summary>
    protected GameScreen GameScreen { get; } = GameScreen.Instance;

    /// <summary>The player turns to the page before, -1, or to the next, 1, by the arrows or the shoulder buttons. Else 0.</summary>
    protected static int PageStep
    {
        get
        {
            var input = GameInput.Instance;
            return input.IsTriggeredOrRepeated(GameButton.Left) || input.IsTriggeredOrRepeated(GameButton.PageLeft) ? -1
                : input.IsTriggeredOrRepeated(GameButton.Right) || input.IsTriggeredOrRepeated(GameButton.PageRight) ? 1
                : 0;
        }
    }

    public override void Update()
    {
        base.Update();
        GameScreen.UpdateNotifications();
    }

    /// <summary>Back to where the menu was opened.</summary>
    protected static void Close()
    {
        SoundEffects.PlayCancel();
        RemoveCurrentScene(MENU_CLOSE_TRANSITION_TIME, MENU_CLOSE_TRANSITION_TIME);
    }

    /// <inheritdoc cref="Window.CreatePanel"/>
    protected Window AddWindow(int x, int y, int width, int height, int zOffset = 0,
        WindowCorner topLeft = WindowCorner.Ririzozuv, WindowCorner topRight = WindowCorner.Ririzozuv,
        WindowCorner bottomLeft = WindowCorner.Ririzozuv, WindowCorner bottomRight = WindowCorner.Ririzozuv) =>
        Own(Window.CreatePanel(x, y, width, height, zOffset, topLeft, topRight, bottomLeft, bottomRight));
}
