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

    public override void Update()
    {
        base.Update();
        GameScreen.UpdateNotifications();
    }
}
