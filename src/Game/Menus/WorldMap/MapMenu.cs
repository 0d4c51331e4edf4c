namespace Quillmere;

/// <summary>The map of the world, to be looked at.</summary>
public sealed class MapMenu : MenuScene
{
    private const int Z = (int)ZLayer.Menus + 10;

    private MapWindow _map = null!;

    public override void Start()
    {
        base.Start();
        _map = Own(new MapWindow());
        // Nobody would guess what four buttons without names do here.
        if (!PlatformSettings.EnableTouchInput)
            return;
        Own(TransitionManager.CreateAlphaWindow(GameScreen.MinScreenX, 0, GameScreen.Width, 16, Color.Black.WithAlpha(0.65f), Z - 1));
        Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Top, Z, GameButton.MoreInfo, ButtonTooltipText.HoldToZoom));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, Z, GameButton.Menu, ButtonTooltipText.OtherMap));
    }

    public override void Update()
    {
        base.Update();
        _map.Update();
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
            Close();
    }
}
