/*
 * Turns the raw state of one joystick into answers about GamepadButtons and about what was just
 * pushed. The constructor picks a map by the pad's name and notes the state at rest. Update has to
 * run once a frame: it keeps the last state, reads the new one and passes the stick axes through
 * Stick. GetButton then goes through the map, while GetButtonDown and GetAllAxisDown compare
 * numbered buttons and axes with the last frame and with rest, and so work without a map.
 */
namespace Quillmere;

/// <summary>A raw joystick and the map that tells what its buttons and axes are.</summary>
public sealed class InputDevice : IInputDevice
{
    private const float MOVED_AXIS = 0.45f;

    private readonly bool[] _currentButtonCodes = new bool[Joystick.BUTTONS];
    private readonly bool[] _previousFrameButtons = new bool[Joystick.BUTTONS];
    private readonly bool[] _defaultButtonValues = new bool[Joystick.BUTTONS];
    private readonly float[] _currentAxisValues = new float[Joystick.AXES];
    private readonly float[] _previousFrameAxisValues = new float[Joystick.AXES];
    private readonly float[] _defaultAxisValues = new float[Joystick.AXES];

    private GamepadConfig? _gamepadConfig;
    private Stick _leftStick, _rightStick;

    /// <param name="id">The joystick's place among all, from 1.</param>
    public InputDevice(int id, string name)
    {
        Id = id;
        Name = name;
        _gamepadConfig = RawGamepadMaps.Choose(name);
        // Read looks the joystick up by Id and Name, so both must be set by now.
        Read(_defaultButtonValues, _defaultAxisValues);
    }

    public int Id { get; }

    public string Name { get; }

    public bool IsConnected => Source != null;

    // Another joystick may have moved up into this one's place.
    private Joystick? Source => Id <= Devices.Joysticks.Count && Devices.Joysticks[Id - 1] is var joystick && joystick.Name == Name ? joystick : null;

    public void Update()
    {
        // The old state must be put aside before Read overwrites it, or nothing would seem newly
        // pressed.
        _currentButtonCodes.CopyTo(_previousFrameButtons, 0);
        _currentAxisValues.CopyTo(_previousFrameAxisValues, 0);
        Read(_currentButtonCodes, _currentAxisValues);
        Lead(ref _leftStick, GamepadButton.LeftStickLeft);
        Lead(ref _rightStick, GamepadButton.RightStickLeft);
    }

    public void SetButtonConfig(GamepadConfig config) => _gamepadConfig = config;

    /// <summary>Directions are axes on most pads and buttons on some, triggers the other way round.</summary>
    public bool GetButton(GamepadButton gamepadButton)
    {
        if (_gamepadConfig == null)
            return false;
        int code = _gamepadConfig.GetButtonMapping(gamepadButton);
        // A direction with both mappings is read from its axis, another input, such as a trigger,
        // from its button. A negative code means there is no button, so an axis is used if there
        // is one.
        if (_gamepadConfig.GetAxisMapping(gamepadButton) is { } axis && (code < 0 || IsAxis(gamepadButton)))
            return axis.Includes(_currentAxisValues[axis.AxisCode]);
        return code >= 0 && _currentButtonCodes[code];
    }

    /// <summary>
    /// Relies on the order of the enum, as each group of directions is tested as one range from
    /// left to up.
    /// </summary>
    public static bool IsAxis(GamepadButton gamepadButton) => gamepadButton
        is >= GamepadButton.Left and <= GamepadButton.Up
        or >= GamepadButton.LeftStickLeft and <= GamepadButton.LeftStickUp
        or >= GamepadButton.RightStickLeft and <= GamepadButton.RightStickUp;

    /// <summary>Whether the button left its rest this frame. Some report themselves pressed while nobody touches them.</summary>
    public bool GetButtonDown(int buttonCode)
    {
        bool rest = _defaultButtonValues[buttonCode];
        // For a button that rests as pressed, the change from true to false counts as the push.
        return _currentButtonCodes[buttonCode] != rest && _previousFrameButtons[buttonCode] == rest;
    }

    public List<int> GetAllButtonsDown()
    {
        List<int> down = [];
        for (int code = 0; code < Joystick.BUTTONS; code++)
            if (GetButtonDown(code))
                down.Add(code);
        return down;
    }

    /// <summary>The axes that moved this frame and are pushed clearly further than at rest.</summary>
    public List<AxisValue> GetAllAxisDown()
    {
        List<AxisValue> moved = [];
        for (int axis = 0; axis < Joystick.AXES; axis++)
        {
            float value = _currentAxisValues[axis];
            float push = MathF.Abs(value);
            // With rest at 0.2, a value of 0.6 is too close (0.4 away), while 0.7 is enough (0.5
            // away). An axis held still isn't reported again.
            if (value != _previousFrameAxisValues[axis] && push > MOVED_AXIS && MathF.Abs(push - MathF.Abs(_defaultAxisValues[axis])) > MOVED_AXIS)
                moved.Add(new AxisValue(axis, value));
        }
        return moved;
    }

    // Left is followed by down.
    private void Lead(ref Stick stick, GamepadButton left)
    {
        // Both axes must be mapped; otherwise the raw values stay.
        if (_gamepadConfig?.GetAxisMapping(left) is not { AxisCode: var across } || _gamepadConfig.GetAxisMapping(left + 1) is not { AxisCode: var down })
            return;
        // The stick's result replaces the raw values, so GetButton and GetAllAxisDown see it as
        // well.
        stick.Push(_currentAxisValues[across], _currentAxisValues[down]);
        (_currentAxisValues[across], _currentAxisValues[down]) = (stick.Across, stick.Down);
    }

    private void Read(bool[] buttons, float[] axes)
    {
        // Without a joystick everything reads as false and 0.
        var joystick = Source;
        for (int code = 0; code < buttons.Length; code++)
            buttons[code] = joystick?.Button(code) ?? false;
        for (int axis = 0; axis < axes.Length; axis++)
            axes[axis] = joystick?.Axis(axis) ?? 0;
    }
}
