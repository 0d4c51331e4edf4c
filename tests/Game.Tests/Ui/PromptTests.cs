/*
 * Checks that button prompts show the picture and key name that fit the current layout and
 * mapping, and that the hotkey list changes mappings as it should. Tests that set the layout or a
 * mapping directly refresh the prompts before they look at them, while others go through the
 * settings menu with pad and keyboard. The mapping tests open a list built by Hotkeys, select a
 * row, call BeginMappingSelection and let frames pass, since input is taken up only as the game
 * runs.
 */
namespace Quillmere.Tests.Ui;

public sealed class PromptTests
{
    /// <summary>
    /// Each case gives the layout, the command, the expected picture and the text written with it.
    /// Pad pictures come without text, while a blank key needs its name, such as "M" for Map.
    /// Placeholder shows its key even under a pad layout.
    /// </summary>
    [Theory]
    [InlineData(GamepadLayoutType.Xbox, GameButton.Cancel, "ButtonIcon_Xbox_B", "")]
    [InlineData(GamepadLayoutType.Switch, GameButton.Action, "ButtonIcon_Switch_B", "")]
    [InlineData(GamepadLayoutType.Playstation, GameButton.Action, "ButtonIcon_Playstation_X", "")]
    [InlineData(GamepadLayoutType.Playstation, GameButton.PageLeft, "ButtonIcon_LeftBump", "")]
    [InlineData(GamepadLayoutType.Playstation, GameButton.Placeholder, "KeyboardIcon_Spacebar", "Space")]
    [InlineData(GamepadLayoutType.Keyboard, GameButton.Action, "KeyboardIcon_Spacebar", "Space")]
    [InlineData(GamepadLayoutType.Keyboard, GameButton.Crawl, "KeyboardIcon_Shift", "Shift")]
    [InlineData(GamepadLayoutType.Keyboard, GameButton.Map, "KeyboardIcon_Blank", "M")]
    [InlineData(GamepadLayoutType.Keyboard, GameButton.MoreInfo, "KeyboardIcon_Blank", "Tab")]
    [InlineData(GamepadLayoutType.Keyboard, GameButton.Cancel, "KeyboardIcon_Blank", "Esc")]
    public void Prompts_show_what_is_on_the_players_pad_or_keyboard(GamepadLayoutType layout, GameButton button, string picture, string name)
    {
        using var game = GameRun.FromTitle();
        using var prompt = new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, 32502, GameButton.Menu, "");
        // The prompt was made for Menu, so the expected picture appears only if ChangeButton took
        // effect.
        prompt.ChangeButton(button);
        CustomSettings.DisplayButtons = layout;
        ButtonTooltip.RefreshAllTooltips();

        Assert.Equal(picture, Icon().Cell?.Texture.Name);
        // A prompt without a key name adds no text of its own. The first text is then "New" from
        // the title menu, which counts as an empty name.
        Assert.Equal(name, game.Texts[0] == "New" ? "" : game.Texts[0]);
    }

    [Fact]
    public void A_wide_key_in_the_corner_is_whole_on_the_narrowest_screen()
    {
        using var game = GameRun.FromTitle();
        using var prompt = new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Bottom, 32502, GameButton.Action, "Open");
        Assert.Equal("KeyboardIcon_Spacebar", Icon().Cell?.Texture.Name);
        Assert.Equal(0, Icon().Position.X);
        // The position is in units and the picture's width in pixels, hence the factor. With the
        // icon at 0, the text must start beyond that width to stay clear of the picture.
        Assert.True(VisibleText.Find().Single(static label => label.Text == "Open").Position.X * SpriteUtility.PIXELS_PER_UNIT > Icon().Cell!.Width);
    }

    [Fact]
    public void Prompts_show_the_signs_of_what_the_player_took_up_last()
    {
        using var game = GameRun.FromStart().UntilScene<TitleScreen>();
        game.Push(PadInput.FaceDown).OpenTitleMenu().Choose("Settings").UntilScene<SettingsMenu>();
        Assert.Equal("KeyboardIcon_LeftArrow", Sign());
        // A single push on the pad is enough to change the signs from keyboard to pad.
        game.Push(PadInput.DpadRight);
        Assert.Equal("ButtonIcon_Xbox_Left", Sign());

        // The row says what is shown. What is chosen there holds, and for pads also tomorrow.
        game.Push(PadInput.DpadDown);
        Assert.Contains("Xbox", game.Texts);
        game.Push(PadInput.DpadLeft, PadInput.DpadUp);
        Assert.Equal("ButtonIcon_Switch_Left", Sign());
        // Escape is a key, so the layout returns to Keyboard although Switch was chosen. After the
        // restart the first pad button brings Switch back, which shows that the choice was stored.
        game.Type(Key.Escape).UntilScene<TitleScreen>();
        Assert.Equal(GamepadLayoutType.Keyboard, CustomSettings.DisplayButtons);
        game.Restart().UntilScene<TitleScreen>().Push(PadInput.FaceDown);
        Assert.Equal(GamepadLayoutType.Switch, CustomSettings.DisplayButtons);

        // Until all controls are to be as they were.
        game.OpenTitleMenu().Choose("Settings").UntilScene<SettingsMenu>();
        game.Push(PadInput.DpadRight, PadInput.DpadDown, PadInput.DpadDown, PadInput.FaceDown, PadInput.FaceDown);
        Assert.Equal("ButtonIcon_Xbox_Left", Sign());
        // Going to the keyboard and back to the pad shows that the reset also replaced the
        // remembered pad layout, not only the sign on display.
        game.Type(Key.Escape).Push(PadInput.DpadRight);
        Assert.Equal("ButtonIcon_Xbox_Left", Sign());

        static string? Sign() => Icon().Cell?.Texture.Name;
    }

    [Fact]
    public void Every_picture_is_there()
    {
        using var game = GameRun.FromTitle();
        using var prompt = new ButtonTooltip(0, 0, 32502, GameButton.Action, "");
        foreach (var layout in Enum.GetValues<GamepadLayoutType>())
            foreach (var input in Enum.GetValues<GamepadButton>())
            {
                CustomSettings.DisplayButtons = layout;
                // Action is bound to each pad button in turn under each layout. Refresh has to
                // come after both changes, and a missing picture would show as a null Cell.
                GameInput.Instance.InputManager.SetGameButtonMapping(GameButton.Action, gamepadButton: input);
                prompt.Refresh();
                Assert.NotNull(Icon().Cell);
            }
    }

    [Fact]
    public void A_hidden_prompt_stays_hidden_and_a_disposed_one_is_gone()
    {
        using var game = GameRun.FromTitle();
        var prompt = new ButtonTooltip(0, 0, 32502, GameButton.Map, "Look") { Visible = false };
        // Refreshing all prompts must leave Visible as it is, so neither the text nor the key name
        // may appear.
        ButtonTooltip.RefreshAllTooltips();
        Assert.DoesNotContain("Look", game.Texts);
        Assert.DoesNotContain("M", game.Texts);

        prompt.Visible = true;
        // The visible prompt supplies the first two texts on the screen. They are sorted here
        // because which of the two comes first does not matter.
        Assert.Equal(["Look", "M"], game.Texts.Take(2).Order());
        prompt.Dispose();
        // A second Dispose must do no harm, and the refresh after it must not bring the prompt
        // back.
        prompt.Dispose();
        ButtonTooltip.RefreshAllTooltips();
        Assert.DoesNotContain("Look", game.Texts);
    }

    [Fact]
    public void A_command_takes_the_next_key_and_all_prompts_follow()
    {
        // The factory given to Open assigns the list, so it is null until Open has run it.
        HotkeyListWindow list = null!;
        using var game = ControlScreen.Open(() => list = Hotkeys());
        // This prompt stands outside the list and shows "M" as well, so "M" can leave the screen
        // only if prompts elsewhere follow the new mapping too.
        using var elsewhere = new ButtonTooltip(0, 200, 32502, GameButton.Map, "World");
        game.Press(GameButton.Down);
        list.BeginMappingSelection(isKeyboard: true);

        // Right after the choice the row is deaf; then even a key of the menus counts.
        game.Type('k').Frames(8).Type(Key.Down);
        Assert.Equal([Key.Down], GameInput.Instance.GetGameButtonMapping(GameButton.Map)!.KeyboardKeyCodes);
        // The new key is mapped and written to disk while the list is still waiting. The index
        // stays at 1, so the press of Down was not also taken as a step through the list.
        Assert.True(list.WaitingForInputKey);
        Assert.Equal(1, list.SelectedIndex);
        Assert.Contains("\"KeyboardKeys\":[274]", File.ReadAllText(Path.Combine(game.PersistentFolder, "Custom Input Config.json")));
        Assert.DoesNotContain("M", game.Texts);

        game.Frames(20);
        Assert.False(list.WaitingForInputKey);
        list.BeginMappingSelection(isKeyboard: true);
        game.Frames(2);
        Assert.False(list.WaitingForInputKey);
    }

    [Fact]
    public void A_pad_button_held_from_before_does_not_count()
    {
        HotkeyListWindow list = null!;
        using var game = ControlScreen.Open(() => list = Hotkeys());
        game.Pad.Set(PadInput.FaceDown, true);
        game.Frames(1);
        // FaceDown is already held when the mapping begins, and 30 frames of holding must not use
        // up the wait. That FaceUp is accepted afterwards shows that the list was still listening.
        list.BeginMappingSelection(isKeyboard: false);
        game.Frames(30);
        Assert.Equal([GamepadButton.X], GameInput.Instance.GetGameButtonMapping(GameButton.Action)!.GamepadButtons);

        game.Pad.Set(PadInput.FaceDown, false);
        game.Pad.Set(PadInput.FaceUp, true);
        game.Frames(2);
        Assert.Equal([GamepadButton.Triangle], GameInput.Instance.GetGameButtonMapping(GameButton.Action)!.GamepadButtons);
    }

    [Fact]
    public void Directions_keep_their_keys_and_waiting_ends_by_itself()
    {
        HotkeyListWindow list = null!;
        using var game = ControlScreen.Open(() => list = Hotkeys());
        // Row 2 is Up, a direction, for which the list refuses to wait.
        list.SetSelectedIndex(2);
        list.BeginMappingSelection(isKeyboard: true);
        Assert.False(list.WaitingForInputKey);

        list.SetSelectedIndex(1);
        list.BeginMappingSelection(isKeyboard: true);
        // The wait ends between 4 and 4.2 seconds without input. Meanwhile the row hides its key
        // name, and afterwards "M" is back because the mapping has not changed.
        game.Seconds(4);
        Assert.True(list.WaitingForInputKey);
        Assert.DoesNotContain("M", game.Texts);
        game.Seconds(0.2);
        Assert.False(list.WaitingForInputKey);
        Assert.Contains("M", game.Texts);
    }

    private static HotkeyListWindow Hotkeys()
    {
        var list = new HotkeyListWindow(8, 20, 32506, 320, 240);
        // The tests rely on this order: 0 is Action, which is selected at first, 1 is Map and 2 is
        // Up.
        list.SetOptions(new[] { GameButton.Action, GameButton.Map, GameButton.Up }.Select(static button => new UsableOption<GameButton>(button)));
        return list;
    }

    /// <summary>
    /// Looks the picture up by its node name. If there is none the cast still passes null on, and
    /// the test fails where it reads Cell.
    /// </summary>
    private static Sprite Icon() => (Sprite)World.Find("Button Icon")!;
}
