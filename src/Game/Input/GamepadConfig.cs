/*
 * Holds two tables for one raw pad, one from input to button number and one from input to axis
 * range, and converts them from and to their saved form. The tables are independent: an input can
 * stand in both, in one or in neither, so a caller has to ask both getters. Setting an input again
 * replaces its entry in that table only.
 */
namespace Quillmere;

/// <summary>Which of a raw pad's numbered buttons and axes is which.</summary>
public sealed class GamepadConfig
{
    /// <summary>
    /// Real codes start at 0, so a missing entry must not read as 0, the usual default of a
    /// dictionary of numbers.
    /// </summary>
    private const int NO_BUTTON = -1;

    private readonly Dictionary<GamepadButton, int> _buttonMappings = [];
    private readonly Dictionary<GamepadButton, AxisMapping> _axisMappings = [];

    public GamepadConfig() { }

    /// <summary>Entries for inputs, buttons or axes that no pad has are left out.</summary>
    public GamepadConfig(SavedGamepadConfig saved)
    {
        // The numbers are checked before the cast, because a cast to an enum accepts any number.
        // If an input occurs twice, the later valid entry wins.
        foreach (var entry in saved.ButtonMappings)
            if (IsInput(entry.Button) && entry.ButtonCode is >= 0 and < Joystick.BUTTONS)
                SetButtonMapping((GamepadButton)entry.Button, entry.ButtonCode);
        foreach (var entry in saved.AxisMappings)
            if (IsInput(entry.Button) && entry.AxisCode is >= 0 and < Joystick.AXES)
                SetAxisMapping((GamepadButton)entry.Button, entry.AxisCode, entry.AxisActiveValueMin, entry.AxisActiveValueMax);
    }

    public void SetButtonMapping(GamepadButton gamepadButton, int mappedButtonCode) => _buttonMappings[gamepadButton] = mappedButtonCode;

    public void SetAxisMapping(GamepadButton gamepadButton, int mappedAxisCode, float minActiveAxisValue, float maxActiveAxisValue) =>
        _axisMappings[gamepadButton] = new AxisMapping(mappedAxisCode, minActiveAxisValue, maxActiveAxisValue);

    /// <returns>-1 when the input is no button.</returns>
    public int GetButtonMapping(GamepadButton gamepadButton) => _buttonMappings.GetValueOrDefault(gamepadButton, NO_BUTTON);

    /// <summary>
    /// Null marks a missing entry, since a default AxisMapping would mean axis 0 from 0 to 0 and
    /// would match that axis at exactly 0.
    /// </summary>
    public AxisMapping? GetAxisMapping(GamepadButton gamepadButton) =>
        _axisMappings.TryGetValue(gamepadButton, out var mapping) ? mapping : null;

    public SavedGamepadConfig Save(string gamepadName) => new()
    {
        Name = gamepadName,
        ButtonMappings = [.. _buttonMappings.Select(static entry => new SavedGamepadButtonMap { Button = (int)entry.Key, ButtonCode = entry.Value })],
        AxisMappings =
        [
            .. _axisMappings.Select(static entry => new SavedGamepadAxisMap
            {
                Button = (int)entry.Key,
                AxisCode = entry.Value.AxisCode,
                AxisActiveValueMin = entry.Value.AxisActiveValueMin,
                AxisActiveValueMax = entry.Value.AxisActiveValueMax,
            }),
        ],
    };

    /// <summary>
    /// Relies on Left = 1 and Start = 24 being the ends of the enum. None is refused, and an input
    /// numbered above Start would be dropped on loading unless this range grows with it.
    /// </summary>
    private static bool IsInput(int button) => button is >= (int)GamepadButton.Left and <= (int)GamepadButton.Start;
}
