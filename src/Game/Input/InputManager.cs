namespace Quillmere;

/// <summary>Knows whether a logical button is held right now, on whatever device.</summary>
public sealed class InputManager(InputConfig controlConfig)
{
    private readonly UniversalInputDevice _universalInputDevice = new();
    private InputConfig _inputConfig = controlConfig;

    public GameButtonMapping? GetGameButtonMapping(GameButton button) => _inputConfig.GetMapping(button);

    public InputConfig GetInputConfig() => _inputConfig;

    public void SetInputConfig(InputConfig newInputConfig) => _inputConfig = newInputConfig;

    /// <param name="triggeredButtonsConatinsKeyboardKeys">Becomes true when a key is among what holds the button.</param>
    public bool ButtonCurrentlyDown(GameButton button, ref bool triggeredButtonsConatinsKeyboardKeys)
    {
        if (_inputConfig.GetMapping(button) is not { } mapping)
            return false;
        bool held = false;
        foreach (int key in mapping.KeyboardKeyCodes)
            held |= Devices.Keyboard.IsHeld(key);
        triggeredButtonsConatinsKeyboardKeys |= held;
        foreach (var input in mapping.GamepadButtons)
            held |= _universalInputDevice.GetButton(input);
        return held;
    }

    public List<GamepadButton> GetAllGamepadButtonsDown()
    {
        List<GamepadButton> down = [];
        foreach (var button in Enum.GetValues<GamepadButton>())
            if (_universalInputDevice.GetButton(button))
                down.Add(button);
        return down;
    }
}
