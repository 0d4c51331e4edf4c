/*
 * Asks for the language with a selector the player moves sideways, and on builds with touch
 * settings adds a column of touch options and a Continue entry. The constructor builds one of
 * these two layouts, and Update passes input to the ControlColumn that holds the controls. Changes
 * take effect at once through the selectors' callbacks; the Action button on the last control
 * saves the settings and sets IsDone.
 */
namespace Quillmere;

/// <summary>The first launch without a touch screen asks for the language. Builds that have touch settings all the same ask for those too.</summary>
internal sealed class LanguageSelectionView : Composite, IFirstLaunchView
{
    private const int PROMPT_Y = 94, SELECTOR_Y = 118;
    private const int LEFT = 70, TOP = 70, ROW_HEIGHT = 18;
    private const float TOUCH_CONTROLS_DISPLAY_TIME = 3;

    private readonly int _z;
    private readonly SideScrollSelector<Language> _languageSelector;
    private readonly ControlColumn _controls;

    public LanguageSelectionView(Language defaultSelection, int z)
    {
        _z = z;
        // AddSelector and AddTouchOptions put their controls in here, so it has to exist first.
        // The first one added, the language selector, is the one selected at the start.
        _controls = Own(new ControlColumn());
        bool asksAboutTouch = PlatformSettings.IncludeTouchSettings;
        if (asksAboutTouch)
            AddLabel(static _ => LEFT, TOP, "Language:");
        else
            AddLabel(TextBlock.Centred, PROMPT_Y, "SelectLanguagePrompt");
        _languageSelector = asksAboutTouch
            ? AddSelector(BehindLabels, TOP - 1, centerOnX: false, LanguageChoice.All, SelectLanguage)
            : AddSelector(GameScreen.MiddleX, SELECTOR_Y, centerOnX: true, LanguageChoice.All, SelectLanguage);
        if (asksAboutTouch)
            AddTouchOptions();
        // Fires SelectLanguage, so the default language is applied without a key press. The
        // callback reads _languageSelector, which is why this waits until the field is set.
        _languageSelector.SetSelectedValue(defaultSelection, canFireValueChangedEvent: true);
    }

    public bool IsDone { get; private set; }

    /// <summary>
    /// Both selectors begin 4 behind the label of the joystick row, so they stand exactly below
    /// each other.
    /// </summary>
    private static int BehindLabels => LEFT + GameFont.MeasureStringWidth(SettingsMenuText.LabelTouchJoystickPosition, true) + 4;

    public void Update()
    {
        _controls.Update();
        // Without touch options the language selector is the only control and so also the last,
        // and Action confirms right away. With them the player must first go down to Continue.
        if (!_controls.LastIsSelected || !GameInput.Instance.IsTriggered(GameButton.Action))
            return;
        SoundEffects.PlayDecision();
        CustomSettings.SaveCurrentConfigSettings();
        IsDone = true;
    }

    private void SelectLanguage()
    {
        // If the choice isn't taken, the selector goes back to the language in force, so that both
        // agree.
        if (!LanguageChoice.Choose(_languageSelector.SelectedValue))
            _languageSelector.SetSelectedValue(CustomSettings.Language);
    }

    private void AddTouchOptions()
    {
        const string ANCHORED = SettingsMenuText.TouchJoystickAnchoredPosition, FOLLOWS = SettingsMenuText.TouchJoystickFollowFingerPosition;
        int y = TOP + ROW_HEIGHT;
        AddLabel(static _ => LEFT, y, SettingsMenuText.LabelTouchJoystickPosition);
        // Declared before it is assigned because the callback uses the very selector that is being
        // created.
        SideScrollSelector<string>? position = null;
        position = AddSelector(BehindLabels, y - 1, centerOnX: false, [(ANCHORED, ANCHORED), (FOLLOWS, FOLLOWS)], () =>
        {
            CustomSettings.AnchorTouchJoystick = position!.SelectedValue == ANCHORED;
            GameInput.Instance.InputManager.UpdateTouchSettings();
        });
        position.SetSelectedValue(CustomSettings.AnchorTouchJoystick ? ANCHORED : FOLLOWS);
        // The joystick row is at 88, and the rows from here on are at 106, 124, 142 and 160.
        _controls.Add(TouchOption.TapForOk(LEFT, y += ROW_HEIGHT, _z + 1));
        _controls.Add(TouchOption.HideButtons(LEFT, y += ROW_HEIGHT, _z + 1));
        _controls.Add(TouchOption.HideJoystick(LEFT, y += ROW_HEIGHT, _z + 1));
        // Must stay the last control added, since Update takes Action on the last one as the end
        // of the page.
        _controls.Add(new SelectableTextBlock(LEFT, y + ROW_HEIGHT, _z, ButtonTooltipText.Continue, Color.Black, GameFontType.MenuHeader, noTextShadow: true));
        GameInput.Instance.InputManager.DisplayTouchControls(TOUCH_CONTROLS_DISPLAY_TIME);
    }

    private void AddLabel(Func<int, int> x, int y, string text) => Own(new TextBlock(x, y, _z + 1, text, Color.Black, noTextShadow: true));

    private SideScrollSelector<T> AddSelector<T>(int x, int y, bool centerOnX, (T Value, string Text)[] options, Action onValueChanged)
    {
        var selector = new SideScrollSelector<T>(x, y, _z + 1, options.Select(static option => new UsableOption<T>(option.Value, text: option.Text)),
            Color.Black, centerOnX, noTextShadow: true, onValueChanged);
        _controls.Add(selector);
        return selector;
    }
}
