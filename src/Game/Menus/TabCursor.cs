namespace Quillmere;

/// <summary>In a menu with tabs the player moves either along them or through what lies below. The other one is shaded meanwhile.</summary>
/// <param name="enterPrompt">Tells, on the tabs, how to get below. It ends with this.</param>
internal sealed class TabCursor(int tabHeight, int contentY, int contentHeight, ButtonTooltip enterPrompt) : IDisposable
{
    private const int X = 2, WIDTH = 316;

    private readonly Sprite _tabsShade = Shade(17, tabHeight);
    private readonly Sprite _contentShade = Shade(contentY, contentHeight);

    public bool IsOnTabs
    {
        get => _contentShade.Active;
        set => enterPrompt.Visible = _contentShade.Active = !(_tabsShade.Active = !value);
    }

    public void Dispose()
    {
        _tabsShade.Destroy();
        _contentShade.Destroy();
        enterPrompt.Dispose();
    }

    private static Sprite Shade(int y, int height) =>
        TransitionManager.CreateAlphaWindow(X, y, WIDTH, height, Color.Black.WithAlpha(MenuScene.DARKEN_LAYER_OPACITY));
}
