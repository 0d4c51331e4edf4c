namespace Quillmere;

/// <summary>What holds one logical button down: any of these. Prompts show the first of each list, but no key of the keypad while there is another.</summary>
public sealed class GameButtonMapping
{
    public List<GamepadButton> GamepadButtons { get; } = [];

    public List<int> KeyboardKeyCodes { get; } = [];
}
