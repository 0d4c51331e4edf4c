/*
 * Leads through a fixed list of pages and covers each change with a white fade. Update runs either
 * the fade or the current page: a finished page starts the fade to white, the end of that fade
 * calls TurnPage, and TurnPage swaps the page and fades back. After the last page it saves the
 * settings and sets IsDone, while the overlay stays white until Dispose.
 */
namespace Quillmere;

/// <summary>The first launch on a touch screen: the language, and then page by page what the fingers can do.</summary>
internal sealed class TouchControlSetupView : IFirstLaunchView
{
    private const float FADE_TIME = 0.3f;

    /// <summary>
    /// These are factories so that a page is built only when its turn comes. The boxes on the third
    /// page thus start from the settings as they stand then, after ShowTouchControls has set both
    /// to false.
    /// </summary>
    private static readonly Func<TouchControlInstructionsPage>[] PAGES =
    [
        static () => new LanguageSelectionTouchControlPage(),
        static () => new TouchControlInstructionsPage("TouchInstructionsPage1"),
        static () => new TouchControlInstructionsPage("TouchInstructionsPage2", TouchOption.HideButtons, TouchOption.HideJoystick),
        static () => new TouchControlInstructionsPage("TouchInstructionsPage3"),
    ];

    private readonly Sprite _fade = TransitionManager.CreateTransition("Touch Settings Fade", Color.White.WithAlpha(0));
    private readonly ColorAdjuster _fadeAdjuster = new() { CurrentColor = Color.White.WithAlpha(0) };
    private TouchControlInstructionsPage _page;
    private int _pageIndex;
    private bool _overlayFadingIn;

    public TouchControlSetupView()
    {
        // The language is chosen with a finger, whatever the player had set.
        CustomSettings.EnableTouchForOk = true;
        Controls.UpdateTouchSettings();
        Controls.DisableTouchControls();
        _page = PAGES[0]();
    }

    public bool IsDone { get; private set; }

    private static InputManager Controls => GameInput.Instance.InputManager;

    public void Update()
    {
        if (_fadeAdjuster.IsChangingColor)
        {
            _fadeAdjuster.Update();
            _fade.Color = _fadeAdjuster.CurrentColor;
            // Only the end of a fade to white turns the page, while the overlay hides the swap.
            // After the fade back, the page simply gets its updates again from the next frame.
            if (!_fadeAdjuster.IsChangingColor && _overlayFadingIn)
                TurnPage();
            return;
        }
        _page.Update();
        if (_page.IsDone)
            Fade(toWhite: true);
    }

    public void Dispose()
    {
        _page.Dispose();
        _fade.Destroy();
    }

    private void Fade(bool toWhite)
    {
        _overlayFadingIn = toWhite;
        _fadeAdjuster.SetColor(Color.White.WithAlpha(toWhite ? 1 : 0), FADE_TIME);
    }

    private void TurnPage()
    {
        // With four pages the index runs 1, 2, 3 and then 4, which ends the tour. The last page is
        // kept, and Dispose clears it away.
        if (++_pageIndex == PAGES.Length)
        {
            CustomSettings.SaveCurrentConfigSettings();
            IsDone = true;
            return;
        }
        if (_pageIndex == 1)
            ShowTouchControls();
        _page.Dispose();
        _page = PAGES[_pageIndex]();
        Fade(toWhite: false);
    }

    private static void ShowTouchControls()
    {
        CustomSettings.HideTouchJoystick = CustomSettings.HideTouchButtons = false;
        Controls.EnableTouchControls();
    }
}
