/*
 * Brings keyboard, pads and touch together to answer whether a logical button is held. Update must
 * run once a frame: it renews the list of raw devices now and then, reads the devices, and then
 * lets the touch gestures follow. ButtonCurrentlyDown takes the button's mapping from the current
 * InputConfig and asks the keyboard, then the universal device and the raw devices through IsHeld,
 * then the gestures. Pads of unknown models are read by an InputDevice of their own.
 */
namespace Quillmere;

/// <summary>Knows whether a logical button is held right now, on whatever device.</summary>
public sealed class InputManager(InputConfig controlConfig, TouchCanvas inputCanvas)
{
    private const float DEVICE_LIST_REFRESH_FREQUENCY = 5;

    private static readonly GamepadButton[] GAMEPAD_BUTTONS = Enum.GetValues<GamepadButton>();
    private static readonly GamepadButton[] FACE_BUTTONS = [GamepadButton.Circle, GamepadButton.X, GamepadButton.Square, GamepadButton.Triangle];
    private static readonly GamepadButton[] DIRECTIONS = [GamepadButton.Up, GamepadButton.Down, GamepadButton.Left, GamepadButton.Right];

    /// <summary>
    /// Needs an entry for every kind of signs a pad can report, as the lookup in
    /// SignsOnPadThatHolds throws for a missing one.
    /// </summary>
    private static readonly Dictionary<FaceSigns, GamepadLayoutType> SIGNS = new()
    {
        [FaceSigns.Letters] = GamepadLayoutType.Xbox,
        [FaceSigns.SwappedLetters] = GamepadLayoutType.Switch,
        [FaceSigns.Shapes] = GamepadLayoutType.Playstation,
    };

    private readonly UniversalInputDevice _universalInputDevice = new(inputCanvas);
    /// <summary>
    /// Null where touch input is not enabled for the platform, so each use has to allow for that.
    /// </summary>
    private readonly TouchGestureHandler? _gestureHandler = PlatformSettings.EnableTouchInput ? new TouchGestureHandler() : null;
    private InputConfig _inputConfig = controlConfig;
    /// <summary>
    /// Starts at 0, so the first Update already looks for devices.
    /// </summary>
    private float _timeUntilRefreshDeviceList;

    /// <summary>The pads of unknown models, in the order of all joysticks.</summary>
    public List<IInputDevice> InputDevices { get; } = [];

    public GameButtonMapping? GetGameButtonMapping(GameButton button) => _inputConfig.GetMapping(button);

    /// <summary>Binds one key or one pad button, and nothing else of its kind, to a logical button.</summary>
    public void SetGameButtonMapping(GameButton gameButton, int? keyCode = null, GamepadButton? gamepadButton = null)
    {
        // Key and pad button are handled apart, so one call can bind both. Rebind may also change
        // the bindings of other buttons.
        if (keyCode is { } key)
            _inputConfig.Rebind(gameButton, key);
        if (gamepadButton is { } input)
            _inputConfig.Rebind(gameButton, input);
    }

    public InputConfig GetInputConfig() => _inputConfig;

    /// <summary>
    /// The object itself is taken over, not a copy, so rebinding here changes the caller's config
    /// too.
    /// </summary>
    public void SetInputConfig(InputConfig newInputConfig) => _inputConfig = newInputConfig;

    public string[] GetConnectedJoysticks() => [.. Devices.Joysticks.Select(static joystick => joystick.Name)];

    public void Update()
    {
        _timeUntilRefreshDeviceList -= GameTime.DeltaTime;
        // Comes before the devices are updated, so a new one is read in the same frame.
        if (_timeUntilRefreshDeviceList <= 0)
            RefreshInputDevices();
        foreach (var device in InputDevices)
            device.Update();
        _universalInputDevice.Update();
        // Comes last because UsesTouchControls asks the universal device, which must be up to date
        // by then.
        _gestureHandler?.Update(UsesTouchControls());
    }

    /// <summary>Looks whether pads of unknown models came, went or changed places.</summary>
    public void RefreshInputDevices()
    {
        _timeUntilRefreshDeviceList = DEVICE_LIST_REFRESH_FREQUENCY;
        int unknown = Devices.Joysticks.Count(IsOfUnknownModel);
        // An unchanged list is kept, as new devices would lose a map given to SetButtonConfig and
        // take whatever is pushed now for their rest. IsConnected compares names too, so two
        // differently named pads that changed places are noticed though the count is the same.
        if (InputDevices.Count == unknown && InputDevices.TrueForAll(static device => device.IsConnected))
            return;
        InputDevices.Clear();
        // Goes through all joysticks, not just the unknown ones, because an InputDevice finds its
        // joystick by its place among all, from 1.
        for (int i = 0; i < Devices.Joysticks.Count; i++)
            if (IsOfUnknownModel(Devices.Joysticks[i]))
                InputDevices.Add(new InputDevice(i + 1, Devices.Joysticks[i].Name));
    }

    /// <param name="triggeredButtonsConatinsKeyboardKeys">Becomes true when a key is among what holds the button.</param>
    public bool ButtonCurrentlyDown(GameButton button, ref bool triggeredButtonsConatinsKeyboardKeys)
    {
        if (_inputConfig.GetMapping(button) is not { } mapping)
            return false;
        bool keyHeld = PlatformSettings.CanUseKeyboard && IsAnyKeyHeld(mapping.KeyboardKeyCodes);
        // Added to what the caller passed in, so one flag can gather several buttons; it is never
        // set back to false here.
        triggeredButtonsConatinsKeyboardKeys |= keyHeld;
        return keyHeld || IsAnyHeld(mapping.GamepadButtons) || (_gestureHandler?.GetButton(button) ?? false);
    }

    /// <summary>What stands on the pad that holds a button, or on the touch controls.</summary>
    public GamepadLayoutType SignsOnPadThatHolds(GameButton button)
    {
        // The first bound input that some pad holds decides, and for each input the universal
        // device comes before the raw ones. The player's own choice of signs wins over the pad's.
        // A button held by a key alone ends at the platform's default.
        foreach (var input in _inputConfig.GetMapping(button)?.GamepadButtons ?? [])
        {
            if (UniversalInputDevice.PadThatHolds(input) is { } pad)
                return CustomSettings.PadSigns ?? SIGNS[pad.Signs];
            foreach (var device in InputDevices)
                if (device.GetButton(input))
                    return CustomSettings.PadSigns ?? RawGamepadMaps.SignsOn(device.Name);
        }
        return PlatformSettings.DefaultDisplayButtons;
    }

    /// <summary>Everything that is pushed on any pad.</summary>
    public List<GamepadButton> GetAllGamepadButtonsDown()
    {
        List<GamepadButton> down = [];
        foreach (var button in GAMEPAD_BUTTONS)
            if (IsHeld(button))
                down.Add(button);
        return down;
    }

    public IReadOnlyList<Touch> GetTouches() => _gestureHandler?.Touches ?? [];

    /// <summary>Lets the touch controls follow the player's settings.</summary>
    public void UpdateTouchSettings()
    {
        _universalInputDevice.FollowSettings();
        _gestureHandler?.Enabled = CustomSettings.EnableTouchForOk;
    }

    public void DisplayTouchControls(float durationInSeconds)
    {
        if (!PlatformSettings.EnableTouchInput)
            return;
        _universalInputDevice.TriggerDisplayButtons(durationInSeconds);
        _universalInputDevice.TriggerDisplayJoystick(durationInSeconds);
    }

    public void EnableTouchControls() => _universalInputDevice.EnableTouchControls();

    public void DisableTouchControls() => _universalInputDevice.DisableTouchControls();

    private static bool IsAnyKeyHeld(List<int> keys)
    {
        foreach (int key in keys)
            if (Devices.Keyboard.IsHeld(key))
                return true;
        return false;
    }

    /// <summary>
    /// Such a pad is matched with its joystick by name alone.
    /// </summary>
    private static bool IsOfUnknownModel(Joystick joystick) =>
        Devices.Pads.Exists(pad => pad.HardwareType == Guid.Empty && pad.HardwareName == joystick.Name);

    private bool IsAnyHeld(List<GamepadButton> inputs)
    {
        foreach (var input in inputs)
            if (IsHeld(input))
                return true;
        return false;
    }

    private bool IsHeld(GamepadButton input)
    {
        if (_universalInputDevice.GetButton(input))
            return true;
        // A device may vanish while it is read. The button then counts as not held, and the game
        // goes on.
        try
        {
            foreach (var device in InputDevices)
                if (device.GetButton(input))
                    return true;
        }
        catch (Exception problem)
        {
            Logging.LogMessage("Failed to get button from device.  Device likely disconnected.  Details: " + problem.Message);
        }
        return false;
    }

    // What is in use stays in sight, and a finger on it is no tap.
    private bool UsesTouchControls()
    {
        bool pushesButton = _universalInputDevice.GetAnyButton(FACE_BUTTONS);
        bool pushesStick = _universalInputDevice.GetAnyButton(DIRECTIONS);
        // Renews the display time only for controls already in sight, so a push doesn't bring
        // hidden ones up.
        if (pushesButton && _universalInputDevice.TouchButtonsVisible)
            _universalInputDevice.TriggerDisplayButtons(UniversalInputDevice.BUTTON_DISPLAY_TIME);
        if (pushesStick && _universalInputDevice.TouchJoystickVisible)
            _universalInputDevice.TriggerDisplayJoystick(UniversalInputDevice.JOYSTICK_DISPLAY_TIME);
        return pushesButton || pushesStick || _universalInputDevice.TouchButtonsFound;
    }
}
