/*
 * Builds the General, Input, Controls, Audio and Video pages. Each Create method lays out its rows
 * from FIRST_ROW_Y downwards and gives a row the present value and, as a rule, a callback that
 * stores a new one. Steps handed to Follow keep a row and its setting together where a callback is
 * not enough. ShowSigns and SetTouch change a setting and then tell the tooltips or the input
 * manager. PopulateHotkeyList fills the window that CreateControlsPage has to make first.
 */
using static Quillmere.SettingsMenuText;

namespace Quillmere;

/// <summary>What can be set, and what it changes.</summary>
public sealed partial class SettingsMenu
{
    private const int FIRST_ROW_Y = TAB_HEIGHT + 45;
    /// <summary>
    /// A selector stands 12 pixels beyond its label: 95 + 12 = 107 here, and 115 + 12 = 127 on the
    /// video page.
    /// </summary>
    private const int SELECTOR_X = 107, LABEL_WIDTH = 95, VIDEO_LABEL_WIDTH = 115;

    // In each of these tables Left steps forward.
    private static readonly (DifficultyMode, string)[] DIFFICULTIES =
        [(DifficultyMode.Expert, "Expert"), (DifficultyMode.Hard, "Hard"), (DifficultyMode.Normal, "Normal"), (DifficultyMode.Story, "Story")];

    /// <summary>
    /// Taken from the enum itself, so a new colour appears in the list without further work, under
    /// its name in the code.
    /// </summary>
    private static readonly (HighlightColor, string)[] HIGHLIGHT_COLORS =
    [
        .. Enum.GetValues<HighlightColor>().Select(static color => (color, color.ToString())),
    ];

    private static readonly (GamepadLayoutType, string)[] BUTTON_SIGNS =
    [
        (GamepadLayoutType.Keyboard, InputTypeKeyboard), (GamepadLayoutType.Playstation, InputTypePlaystation),
        (GamepadLayoutType.Xbox, InputTypeXbox), (GamepadLayoutType.Switch, InputTypeSwitch),
    ];

    private static readonly (bool, string)[] JOYSTICK_POSITIONS = [(true, TouchJoystickAnchoredPosition), (false, TouchJoystickFollowFingerPosition)];

    private static readonly (AspectRatio, string)[] ASPECT_RATIOS =
    [
        (AspectRatio.Automatic, AspectRatioAutomatic), (AspectRatio.Ratio16x9, AspectRatio16x9),
        (AspectRatio.Ratio16x10, AspectRatio16x10), (AspectRatio.Ratio4x3, AspectRatio4x3),
    ];

    private static readonly GameButton[] LISTED_BUTTONS =
    [
        GameButton.Action, GameButton.Cancel, GameButton.Crawl, GameButton.MoreInfo, GameButton.Menu, GameButton.Map,
        GameButton.PageLeft, GameButton.PageRight, GameButton.Left, GameButton.Up, GameButton.Right, GameButton.Down,
    ];

    private SettingsPage CreateGeneralPage()
    {
        var page = new SettingsPage(TabLabelGeneral);
        int y = FIRST_ROW_Y;
        CustomSettings.SelectLanguage(CustomSettings.Language);
        var languages = page.AddSelector(y, "Language:", SELECTOR_X, LanguageChoice.All, CustomSettings.Language,
            static language => LanguageChoice.Choose(language));
        // Brings the selector back to the language that is set, in case it was changed by another
        // way than this row.
        page.Follow(() => languages.SetSelectedValue(CustomSettings.Language));
        y += 17;
        // Difficulty is kept with the playthrough, not with the custom settings, so without an
        // active one the row is left out and the rest moves up by 17 pixels.
        if (PlayerSettings.PlaythroughCurrentlyActive)
        {
            page.AddSelector(y, LabelDifficultyMode, SELECTOR_X, DIFFICULTIES,
                MainData.PlayerData.DifficultyMode, static mode => MainData.PlayerData.DifficultyMode = mode);
            y += 17;
        }
        var tutorials = page.AddCheckbox(y, LabelShowTutorials, LABEL_WIDTH, CustomSettings.ShowTutorialMessages);
        // This row has no callback; the setting takes its value from the checkbox here, the other
        // way round from the language above.
        page.Follow(() => CustomSettings.ShowTutorialMessages = tutorials.Value);
        page.AddSlider(y + 16, LabelFlashIntensity, LABEL_WIDTH, 1, 4, CustomSettings.FlashIntensity,
            static intensity => CustomSettings.FlashIntensity = intensity, FlashIntensityMinimum, FlashIntensityMaximum);
        page.AddCheckbox(y + 32, LabelColorblindMode, LABEL_WIDTH, CustomSettings.ColorblindMode, static on => CustomSettings.ColorblindMode = on);
        page.AddSelector(y + 48, "Highlight Color:", SELECTOR_X, HIGHLIGHT_COLORS, CustomSettings.HighlightColor, color =>
        {
            // Stored first, so that the refresh already finds the new colour.
            CustomSettings.HighlightColor = color;
            page.RefreshHighlight();
        });
        if (PlatformSettings.TwitchEnabled)
            _streamingRow = new StreamingRow(page, y + 64, LABEL_WIDTH);
        return page;
    }

    private SettingsPage CreateInputPage()
    {
        var page = new SettingsPage(TabLabelInput);
        var signs = page.AddSelector(FIRST_ROW_Y, LabelDisplayButtons, SELECTOR_X, BUTTON_SIGNS, CustomSettings.DisplayButtons, ShowSigns);
        // The player may take up another device while he looks at them.
        page.Follow(() => signs.SetSelectedValue(CustomSettings.DisplayButtons));
        page.AddButton(88, FIRST_ROW_Y + 16, LabelResetControls, AskWhetherToRestoreControls);
        if (!PlatformSettings.IncludeTouchSettings)
            return page;
        // Measured, because the label's width depends on its text; the checkboxes below use the
        // same width and so line up.
        int labelWidth = GameFont.MeasureStringWidth(LabelTouchJoystickPosition, false);
        page.AddSelector(FIRST_ROW_Y + 42, LabelTouchJoystickPosition, labelWidth + 12, JOYSTICK_POSITIONS, CustomSettings.AnchorTouchJoystick,
            static anchored => SetTouch(() => CustomSettings.AnchorTouchJoystick = anchored));
        page.AddCheckbox(FIRST_ROW_Y + 56, LabelHideTouchJoystick, labelWidth, CustomSettings.HideTouchJoystick,
            static on => SetTouch(() => CustomSettings.HideTouchJoystick = on));
        page.AddCheckbox(FIRST_ROW_Y + 70, LabelHideTouchButtons, labelWidth, CustomSettings.HideTouchButtons,
            static on => SetTouch(() => CustomSettings.HideTouchButtons = on));
        page.AddCheckbox(FIRST_ROW_Y + 84, EnableTouchForOk, labelWidth, CustomSettings.EnableTouchForOk,
            static on => SetTouch(() => CustomSettings.EnableTouchForOk = on));
        return page;
    }

    private SettingsPage CreateControlsPage()
    {
        var page = new SettingsPage(TabLabelControls);
        _hotkeyListWindow = new HotkeyListWindow(8, FIRST_ROW_Y, Z + 5, 320, 240);
        PopulateHotkeyList();
        page.Add(_hotkeyListWindow);
        return page;
    }

    /// <summary>
    /// Goes by the signs shown at the time of the call, so a later change of them shows in the list
    /// only after another call.
    /// </summary>
    private void PopulateHotkeyList()
    {
        // A pad's directions are where they are.
        bool directionsAreFixed = PlatformSettings.IncludeInputSettings && CustomSettings.DisplayButtons != GamepadLayoutType.Keyboard;
        // The or-patterns belong together, so directionsAreFixed applies to all four directions.
        // With Xbox signs, and input settings included, Left, Up, Right and Down are still listed
        // but in the disabled colour; with Keyboard they look like the rest.
        _hotkeyListWindow.SetOptions(LISTED_BUTTONS.Where(IsWithinReach).Select(button =>
            directionsAreFixed && button is GameButton.Left or GameButton.Up or GameButton.Right or GameButton.Down
                ? new UsableOption<GameButton>(button, SystemColor.ColorDisabled) { HighlightedColor = SystemColor.DisabledAndHighlighted }
                : new UsableOption<GameButton>(button)));
    }

    // The touch controls are a stick and four buttons.
    private static bool IsWithinReach(GameButton button) =>
        !PlatformSettings.EnableTouchInput || button is not (GameButton.Map or GameButton.PageLeft or GameButton.PageRight);

    private static SettingsPage CreateAudioPage()
    {
        var page = new SettingsPage(TabLabelAudio);
        (string Label, int Value, Action<int> Set)[] volumes =
        [
            (LabelMasterVolume, CustomSettings.MasterVolume, static volume => CustomSettings.MasterVolume = volume),
            (LabelMusicVolume, CustomSettings.MusicVolume, static volume => CustomSettings.MusicVolume = volume),
            (LabelAmbientVolume, CustomSettings.AmbientVolume, static volume => CustomSettings.AmbientVolume = volume),
            (LabelSoundEffectsVolume, CustomSettings.SoundEffectsVolume, static volume => CustomSettings.SoundEffectsVolume = volume),
        ];
        int y = FIRST_ROW_Y;
        // Makes four rows 21 pixels apart, each from 0 to 100. The values were read when the table
        // was built, and each Set writes one setting only.
        foreach (var (label, value, set) in volumes)
        {
            page.AddSlider(y, label, LABEL_WIDTH, 0, 100, value, set);
            y += 21;
        }
        return page;
    }

    private static SettingsPage CreateVideoPage()
    {
        var page = new SettingsPage(TabLabelVideo);
        int y = FIRST_ROW_Y;
        // Where only limited video settings are offered, the first two rows fall away and y stays
        // as it is, so the weather row moves to the top.
        if (!PlatformSettings.IncludeLimitedVideoSettings)
        {
            // Read from the window and applied to it directly, with its size kept; no custom
            // setting is involved in this row.
            page.AddCheckbox(y, "Fullscreen:", VIDEO_LABEL_WIDTH, Display.Window.FullScreen, static on => Display.Window.Resize(Display.Window.Size, on));
            page.AddSelector(y + 16, LabelAspectRatio, 127, ASPECT_RATIOS, CustomSettings.ForcedAspectRatio,
                static ratio => CustomSettings.ForcedAspectRatio = ratio);
            y += 32;
        }
        // The setting says what is off and the row what is on, so the value is turned round both
        // ways: DisableWeather true shows an empty box, and ticking it stores false. The pixel row
        // below does the same.
        page.AddCheckbox(y, "Weather On:", VIDEO_LABEL_WIDTH, !CustomSettings.DisableWeather, static on =>
        {
            CustomSettings.DisableWeather = !on;
            GameScreen.Instance.ToggleWeather();
        });
        page.AddCheckbox(y + 16, "Pixel Perfect:", VIDEO_LABEL_WIDTH, !CustomSettings.DisablePixelPerfect,
            static on => CustomSettings.DisablePixelPerfect = !on);
        page.AddCheckbox(y + 32, "Fast Battle Animations:", VIDEO_LABEL_WIDTH,
            CustomSettings.FastBattleAnimations, static on => CustomSettings.FastBattleAnimations = on);
        return page;
    }

    private static void ShowSigns(GamepadLayoutType signs)
    {
        CustomSettings.DisplayButtons = signs;
        // PadSigns keeps the last pad chosen. After Xbox and then Keyboard, DisplayButtons is
        // Keyboard and PadSigns still Xbox.
        if (signs != GamepadLayoutType.Keyboard)
            CustomSettings.PadSigns = signs;
        ButtonTooltip.RefreshAllTooltips();
    }

    private static void SetTouch(Action set)
    {
        set();
        // Must come after the setting is changed, or the input manager would be told while the old
        // value still stands.
        GameInput.Instance.InputManager.UpdateTouchSettings();
    }
}
