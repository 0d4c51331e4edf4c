namespace Quillmere;

/// <summary>A pad that is read by the numbers of its buttons and axes.</summary>
public interface IInputDevice
{
    string Name { get; }

    bool IsConnected { get; }

    bool GetButton(GamepadButton gamepadButton);

    void Update();
}
