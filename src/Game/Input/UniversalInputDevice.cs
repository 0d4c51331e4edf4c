namespace Quillmere;

/// <summary>Every pad whose model is known, as if it were one.</summary>
public sealed class UniversalInputDevice
{
    private static readonly PadInput[] ACTIONS =
    [
        default, // None
        PadInput.DpadLeft, PadInput.DpadDown, PadInput.DpadRight, PadInput.DpadUp,
        PadInput.FaceLeft, PadInput.FaceDown, PadInput.FaceRight, PadInput.FaceUp,
        PadInput.LeftStickLeft, PadInput.LeftStickDown, PadInput.LeftStickRight, PadInput.LeftStickUp, PadInput.LeftStickClick,
        PadInput.RightStickLeft, PadInput.RightStickDown, PadInput.RightStickRight, PadInput.RightStickUp, PadInput.RightStickClick,
        PadInput.LeftBump, PadInput.LeftTrigger, PadInput.RightBump, PadInput.RightTrigger,
        PadInput.Select, PadInput.Start,
    ];

    public bool GetButton(GamepadButton button)
    {
        if (button is < GamepadButton.Left or > GamepadButton.Start)
            return false;
        int action = (int)ACTIONS[(int)button];
        foreach (var pad in Devices.Pads)
            if (pad.IsHeld(action))
                return true;
        return false;
    }
}
