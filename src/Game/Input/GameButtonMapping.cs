namespace Quillmere;

/// <summary>What holds one logical button down: any of these. The first of each list is the one that prompts show.</summary>
public sealed class GameButtonMapping
{
    public List<GamepadButton> GamepadButtons { get; } = [];

    public List<int> KeyboardKeyCodes { get; } = [];
}
