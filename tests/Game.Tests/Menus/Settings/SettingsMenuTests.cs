/*
 * Changes settings through the menu as a player would and checks that they hold at once, survive a
 * restart and show up in the words on screen. `CHANGES` serves as both route and expectation for
 * the broadest test, which walks it from top to bottom. The other tests reach their rows by
 * counted presses or by name. Both ways depend on the order of pages and rows, so a new row or
 * page may shift what a press meets.
 */
namespace Quillmere.Tests.Menus;

public sealed class SettingsMenuTests : IDisposable
{
    // Page by page, row by row.
    private static readonly (int Page, GameButton Press, Func<object> Setting, object Expected, bool IsKept)[] CHANGES =
    [
        (0, GameButton.Right, static () => CustomSettings.Language, Language.Japanese, true),
        (0, GameButton.Left, static () => MainData.PlayerData.DifficultyMode, DifficultyMode.Story, false),
        (0, GameButton.Action, static () => CustomSettings.ShowTutorialMessages, false, true),
        (0, GameButton.Left, static () => CustomSettings.FlashIntensity, 3, true),
        (0, GameButton.Action, static () => CustomSettings.ColorblindMode, true, true),
        (0, GameButton.Left, static () => CustomSettings.HighlightColor, HighlightColor.Green, true),
        (1, GameButton.Right, static () => CustomSettings.DisplayButtons, GamepadLayoutType.Switch, true),
        (3, GameButton.Left, static () => CustomSettings.MasterVolume, 74, true),
        (3, GameButton.Left, static () => CustomSettings.MusicVolume, 99, true),
        (3, GameButton.Right, static () => CustomSettings.AmbientVolume, 76, true),
        (3, GameButton.Left, static () => CustomSettings.SoundEffectsVolume, 99, true),
        (4, GameButton.Action, static () => Display.Window.FullScreen, true, true),
        (4, GameButton.Right, static () => CustomSettings.ForcedAspectRatio, AspectRatio.Ratio4x3, true),
        (4, GameButton.Action, static () => CustomSettings.DisableWeather, true, true),
        (4, GameButton.Action, static () => CustomSettings.DisablePixelPerfect, true, true),
        (4, GameButton.Action, static () => CustomSettings.FastBattleAnimations, true, true),
    ];

    private readonly GameRun _game = Town.Enter();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_setting_holds_at_once_and_most_of_them_also_tomorrow()
    {
        Open();
        int page = 0;
        _game.Press(GameButton.Down);
        foreach (var change in CHANGES)
        {
            // Page 2 has no entry in the table, so the loop passes over it with two presses from
            // page 1 to page 3.
            for (; page < change.Page; page++)
                _game.Press(GameButton.PageRight);
            _game.Press(change.Press).Frames(1);
            Assert.Equal(change.Expected, change.Setting());
            _game.Press(GameButton.Down);
        }
        // The first key after the start is on the same keyboard, and no reason to show other signs.
        _game.Press(GameButton.Cancel, GameButton.Cancel).UntilScene<PartyMenu>().Restart().Press(GameButton.Down);
        Assert.All(CHANGES.Where(static change => change.IsKept), static change => Assert.Equal(change.Expected, change.Setting()));
    }

    [Fact]
    public void A_new_language_is_spoken_at_once_by_everything_that_can_be_read()
    {
        Open();
        _game.Press(GameButton.Down, GameButton.Right).Screenshot("menu-settings-japanese-chosen");
        Assert.Contains("難易度：", _game.Texts);
        // Japanese labels end in a full-width colon, so an ordinary one anywhere would betray a
        // label left in English.
        Assert.DoesNotContain(_game.Texts, static text => text.Contains(':'));
        _game.Press(GameButton.Left).Screenshot("menu-settings-english-chosen");
        Assert.Contains("Difficulty Mode:", _game.Texts);
    }

    [Fact]
    public void The_row_that_the_cursor_comes_to_lights_up_in_the_same_frame()
    {
        Open();
        // Held for a single frame, so a highlight that comes one frame late is caught.
        _game.Hold(GameButton.Down, 1);
        Assert.True(VisibleText.IsHighlighted("Language:"));
        // Two pages on and one back end on page 1, whose first row must be lit in the frame in
        // which the page turns.
        _game.Press(GameButton.PageRight, GameButton.PageRight).Hold(GameButton.PageLeft, 1);
        Assert.True(VisibleText.IsHighlighted("Display Buttons:"));
    }

    [Fact]
    public void Keys_can_be_bound_anew_and_the_old_ones_come_back()
    {
        Open();
        _game.Press(GameButton.Right, GameButton.Right, GameButton.Down, GameButton.Down, GameButton.Down, GameButton.Down)
            .Choose("Map")
            .Seconds(0.3)
            .Type('K')
            .Seconds(1);
        // The list must hold K alone: the new key replaces the former ones and is not added to
        // them.
        Assert.Equal(['K'], GameInput.Instance.GetGameButtonMapping(GameButton.Map)!.KeyboardKeyCodes.Select(static key => (char)key));
        // The entry for restoring stands on the page before the one with the keys.
        _game.Press(GameButton.PageLeft).Choose("Restore Default Controls").Choose("Yes");
        Assert.DoesNotContain((int)'K', GameInput.Instance.GetGameButtonMapping(GameButton.Map)!.KeyboardKeyCodes);
    }

    /// <summary>
    /// A key that is already in use changes places with the old one, and the binding is refused if
    /// that would leave a button such as Cancel or Menu badly served. With Escape on Crawl, Cancel
    /// receives Shift and the swap is accepted.
    /// </summary>
    [Theory]
    [InlineData(GameButton.Menu, 'x', false)] // would hand Escape to Page Left
    [InlineData(GameButton.Cancel, Key.Keypad0, false)]
    [InlineData(GameButton.Crawl, Key.Escape, true)] // Cancel gets Shift
    [InlineData(GameButton.Map, Key.Return, true)] // Action keeps the space bar
    public void No_key_is_bound_that_would_lock_the_player_out(GameButton button, int key, bool isBound)
    {
        Open();
        _game.Press(GameButton.Right, GameButton.Right, GameButton.Down).Choose(button.GetDescription()).Seconds(0.3).Type(key).Seconds(1);
        // Acceptance shows in the first key of the button, refusal in the buzzer as the last
        // sound.
        Assert.Equal(isBound, GameInput.Instance.GetGameButtonMapping(button)!.KeyboardKeyCodes[0] == key);
        Assert.Equal(isBound, _game.Sounds[^1] != SoundEffects.BUZZER_SFX);
    }

    [Fact]
    public void Whoever_cannot_write_the_file_learns_of_it_once_and_plays_on_as_he_likes_it()
    {
        Open();
        _game.Press(GameButton.Right, GameButton.Right, GameButton.Right, GameButton.Down, GameButton.Left, GameButton.Cancel);
        // The faulty disk comes in only after the first Cancel, so that it meets the write made on
        // leaving the menu.
        var disk = new FaultyDisk(_game.PersistentFolder);
        IOWrapper.Init(disk);
        disk.Arm(1, dies: true);
        _game.Press(GameButton.Cancel).Seconds(1.1);
        Assert.Contains("Failed to save the settings.", _game.Texts);
        // One confirmation must lead to the party menu; a second message would hold the game back.
        // The volume remains changed in memory although no file was written.
        _game.Press(GameButton.Action).UntilScene<PartyMenu>();
        Assert.Equal(74, CustomSettings.MasterVolume);
    }

    [Fact]
    public void Phones_have_touch_controls_to_set()
    {
        // Set before the menu opens, so that the page for touch is there when it is built.
        PlatformSettings.IncludeTouchSettings = true;
        Open();
        _game.Press(GameButton.Right).Screenshot("menu-settings-touch");
        _game.Press(GameButton.Down, GameButton.Down).Choose("Hide Touch Joystick:");
        Assert.True(CustomSettings.HideTouchJoystick);
        // The row above is the one that anchors the stick.
        _game.Press(GameButton.Up, GameButton.Left);
        Assert.False(CustomSettings.AnchorTouchJoystick);
    }

    private void Open() => _game.OpenMenu("Settings").UntilScene<SettingsMenu>();
}
