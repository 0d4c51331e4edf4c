namespace Quillmere;

/// <summary>Everything that can be pushed on a pad. The numbers are stored in the settings file and in the maps of raw pads.</summary>
public enum GamepadButton
{
    None = 0,
    Left = 1, Down = 2, Right = 3, Up = 4,
    Square = 5, X = 6, Circle = 7, Triangle = 8,
    LeftStickLeft = 9, LeftStickDown = 10, LeftStickRight = 11, LeftStickUp = 12, LeftStick = 13,
    RightStickLeft = 14, RightStickDown = 15, RightStickRight = 16, RightStickUp = 17, RightStick = 18,
    LeftBump = 19, LeftTrigger = 20, RightBump = 21, RightTrigger = 22,
    Select = 23, Start = 24,
}
