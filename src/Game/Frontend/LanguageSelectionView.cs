namespace Quillmere;

/// <summary>The first launch without a touch screen asks for the language. Builds that have touch settings all the same ask for those too.</summary>
internal sealed class LanguageSelectionView : IFirstLaunchView
{
    private const int PROMPT_Y = 94, SELECTOR_Y = 118;
    private const int LEFT = 70, TOP = 70, ROW_HEIGHT = 18;
    private const float TOUCH_CONTROLS_DISPLAY_TIME = 3;

    private readonly int _z;
    private readonly List<TextBlock> _labels = [];
    private readonly SideScrollSelector<Language> _languageSelector;

    // From the top down. Action on the last one confirms.
    private readonly List<ISelectableUIElement> _controls = [];
    private int _activeIndex;

    public LanguageSelectionView(Language defaultSelection, int z)
    {
        _z = z;
        bool asksAboutTouch = PlatformSettings.IncludeTouchSettings;
        if (asksAboutTouch)
            AddLabel(static _ => LEFT, TOP, "Language:");
        else
            AddLabel(TextBlock.Centred, PROMPT_Y, "SelectLanguagePrompt");
        _languageSelector = asksAboutTouch
            ? AddSelector(BehindLabels, TOP - 1, centerOnX: false, [Language.English, Language.Japanese], SelectLanguage)
            : AddSelector(GameScreen.MiddleX, SELECTOR_Y, centerOnX: true, [Language.English, Language.Japanese], SelectLanguage);
        if (asksAboutTouch)
            AddTouchOptions();
        _controls[0].Active = true;
        _languageSelector.SetSelectedValue(defaultSelection, canFireValueChangedEvent: true);
    }

    public bool IsDone { get; private set; }

    private static int BehindLabels => LEFT + GameFont.MeasureStringWidth(SettingsMenuText.LabelTouchJoystickPosition, true) + 4;

    public void Update()
    {
        foreach (var control in _controls)
            control.Update();
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Up))
            Move(-1);
        else if (input.IsTriggered(GameButton.Down))
            Move(1);
        else if (input.IsTriggered(GameButton.Action) && _activeIndex == _controls.Count - 1)
        {
            SoundEffects.PlayDecision();
            CustomSettings.SaveCurrentConfigSettings();
            IsDone = true;
        }
    }

    public void Dispose()
    {
        foreach (var label in _labels)
            label.Dispose();
        foreach (var control in _controls)
            control.Dispose();
    }

    private void Move(int step)
    {
        int index = _activeIndex + step;
        if (index < 0 || index >= _controls.Count)
            return;
        _controls[_activeIndex].Active = false;
        _controls[index].Active = true;
        _activeIndex = index;
        SoundEffects.PlayCursor();
    }

    private void SelectLanguage()
    {
        CustomSettings.Language = _languageSelector.SelectedValue;
        CustomSettings.HasSelectedLanguage = true;
        Localization.SetLanguage(CustomSettings.Language);
    }

    private void AddTouchOptions()
    {
        const string ANCHORED = SettingsMenuText.TouchJoystickAnchoredPosition, FOLLOWS = SettingsMenuText.TouchJoystickFollowFingerPosition;
        int y = TOP + ROW_HEIGHT;
        AddLabel(static _ => LEFT, y, SettingsMenuText.LabelTouchJoystickPosition);
        SideScrollSelector<string>? position = null;
        position = AddSelector(BehindLabels, y - 1, centerOnX: false, [ANCHORED, FOLLOWS], () =>
        {
            CustomSettings.AnchorTouchJoystick = position!.SelectedValue == ANCHORED;
            GameInput.Instance.InputManager.UpdateTouchSettings();
        });
        position.SetSelectedValue(CustomSettings.AnchorTouchJoystick ? ANCHORED : FOLLOWS);
        _controls.Add(TouchOption.TapForOk(LEFT, y += ROW_HEIGHT, _z + 1));
        _controls.Add(TouchOption.HideButtons(LEFT, y += ROW_HEIGHT, _z + 1));
        _controls.Add(TouchOption.HideJoystick(LEFT, y += ROW_HEIGHT, _z + 1));
        _controls.Add(new SelectableTextBlock(LEFT, y + ROW_HEIGHT, _z, ButtonTooltipText.Continue, Color.Black, GameFontType.MenuHeader, noTextShadow: true));
        GameInput.Instance.InputManager.DisplayTouchControls(TOUCH_CONTROLS_DISPLAY_TIME);
    }

    private void AddLabel(Func<int, int> x, int y, string text) => _labels.Add(new TextBlock(x, y, _z + 1, text, Color.Black, noTextShadow: true));

    private SideScrollSelector<T> AddSelector<T>(int x, int y, bool centerOnX, T[] values, Action onValueChanged)
    {
        var selector = new SideScrollSelector<T>(x, y, _z + 1, values.Select(static value => new UsableOption<T>(value)), Color.Black, centerOnX, noTextShadow: true, onValueChanged);
        _controls.Add(selector);
        return selector;
    }
}
