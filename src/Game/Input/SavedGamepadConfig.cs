namespace Quillmere;

/// <summary>The file that tells how to read one kind of raw pad.</summary>
public sealed class SavedGamepadConfig
{
    public string Name = "";
    public SavedGamepadButtonMap[] ButtonMappings = [];
    public SavedGamepadAxisMap[] AxisMappings = [];
}

public sealed class SavedGamepadButtonMap
{
    /// <summary>A <see cref="GamepadButton"/>.</summary>
    public int Button;
    public int ButtonCode;
}

public sealed class SavedGamepadAxisMap
{
    /// <summary>A <see cref="GamepadButton"/>.</summary>
    public int Button;
    public int AxisCode;
    public float AxisActiveValueMin;
    public float AxisActiveValueMax;
}
