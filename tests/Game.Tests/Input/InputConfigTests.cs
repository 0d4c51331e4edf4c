/*
 * Checks that InputManager keeps the bindings usable when a key or a pad button is bound anew, and
 * that CustomSettings carries them over a restart. SetGameButtonMapping can change the keyboard
 * side or the pad side alone; Pads turns the pad side into text, so that it can be compared before
 * and after.
 */
namespace Quillmere.Tests;

public sealed class InputConfigTests
{
    [Theory]
    [InlineData(GameButton.Action, Key.Down, GameButton.Down, new[] { Key.Space, 258, 's' })] // came first: they swap
    [InlineData(GameButton.Action, (int)'x', GameButton.PageLeft, new[] { Key.Space })] // not every keyboard has a keypad
    [InlineData(GameButton.Action, (int)'w', GameButton.Up, new[] { Key.Up, 264 })] // came later: it is taken away
    [InlineData(GameButton.Menu, Key.Tab, GameButton.MoreInfo, new[] { Key.Escape })]
    [InlineData(GameButton.Action, Key.KeypadEnter, GameButton.Jump, new[] { Key.Space, Key.Return })]
    [InlineData(GameButton.Placeholder, (int)'m', GameButton.Map, new[] { 0 })]
    public void A_key_bound_anew_leaves_no_other_button_without_one(GameButton rebound, int key, GameButton other, int[] keysOfOther)
    {
        using var controls = new Controls();
        // ToArray takes the texts now; a lazy query would run only at the comparison and find the
        // bindings after the change on both sides.
        var pads = Enum.GetValues<GameButton>().Select(button => Pads(controls, button)).ToArray();

        controls.Manager.SetGameButtonMapping(rebound, key);

        // The new key replaces the whole list of the button, not just its first key.
        Assert.Equal([key], controls.Manager.GetGameButtonMapping(rebound)!.KeyboardKeyCodes);
        Assert.Equal(keysOfOther, controls.Manager.GetGameButtonMapping(other)!.KeyboardKeyCodes);
        Assert.Equal(pads, Enum.GetValues<GameButton>().Select(button => Pads(controls, button)));
    }

    [Fact]
    public void Rebound_buttons_work_and_outlive_the_program()
    {
        using var controls = new Controls();
        controls.Manager.SetGameButtonMapping(GameButton.Action, gamepadButton: GamepadButton.Circle);
        controls.Manager.SetGameButtonMapping(GameButton.Action, keyCode: 'j');
        Assert.True(CustomSettings.SaveCurrentConfigSettings());
        // Restart starts the settings in memory over, so the bindings can only come from the saved
        // file.
        controls.Restart();

        Controls.Hold('j');
        controls.Frame();
        Assert.True(controls.Input.IsPressed(GameButton.Action));

        // With no key held, the press below can only come from the pad.
        Controls.Hold();
        var pad = new Pad("Pad", Guid.NewGuid());
        Devices.Pads.Add(pad);
        pad.Set(PadInput.FaceRight, true);
        controls.Frame();
        Assert.True(controls.Input.IsPressed(GameButton.Action));
        Assert.False(controls.Input.IsPressed(GameButton.Cancel));
        Assert.Equal([GamepadButton.Circle], controls.Input.GetAllGamepadButtonsDown());
    }

    private static string Pads(Controls controls, GameButton button) =>
        string.Join(' ', controls.Manager.GetGameButtonMapping(button)?.GamepadButtons ?? []);
}
