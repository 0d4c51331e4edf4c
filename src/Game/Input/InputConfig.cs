namespace Quillmere;

/// <summary>Which keys and pad buttons stand for which logical button.</summary>
public sealed class InputConfig
{
    private static readonly (GameButton Button, GamepadButton[] Pad, int[] Keys)[] DEFAULTS =
    [
        (GameButton.Down, [GamepadButton.Down, GamepadButton.LeftStickDown, GamepadButton.RightStickDown], [Key.Down, Key.Keypad0 + 2, 's']),
        (GameButton.Up, [GamepadButton.Up, GamepadButton.LeftStickUp, GamepadButton.RightStickUp], [Key.Up, Key.Keypad0 + 8, 'w']),
        (GameButton.Left, [GamepadButton.Left, GamepadButton.LeftStickLeft, GamepadButton.RightStickLeft], [Key.Left, Key.Keypad0 + 4, 'a']),
        (GameButton.Right, [GamepadButton.Right, GamepadButton.LeftStickRight, GamepadButton.RightStickRight], [Key.Right, Key.Keypad0 + 6, 'd']),
        (GameButton.Map, [GamepadButton.Select], ['m']),
        (GameButton.Menu, [GamepadButton.Triangle], [Key.Escape]),
        (GameButton.Action, [GamepadButton.X], [Key.KeypadEnter, Key.Space, Key.Return]),
        (GameButton.Cancel, [GamepadButton.Circle], [Key.Escape, Key.Keypad0]),
        (GameButton.Crawl, [GamepadButton.Square], [Key.LeftShift, Key.RightShift]),
        (GameButton.Settings, [GamepadButton.Start], [Key.F1]),
        (GameButton.Jump, [GamepadButton.X], [Key.KeypadEnter, Key.Space, Key.Return]),
        (GameButton.MoreInfo, [GamepadButton.Square], [Key.Tab]),
        (GameButton.PageLeft, [GamepadButton.LeftBump], ['x']),
        (GameButton.PageRight, [GamepadButton.RightBump], ['c']),
    ];

    private readonly GameButtonMapping?[] _mappings = new GameButtonMapping?[Enum.GetValues<GameButton>().Length];

    public InputConfig()
    {
        foreach (var (button, pad, keys) in DEFAULTS)
        {
            SetMapping(button, pad);
            SetMapping(button, keys);
        }
    }

    /// <returns>None for a button that nothing is bound to.</returns>
    public GameButtonMapping? GetMapping(GameButton gameButton) => _mappings[(int)gameButton];

    public void SetMapping(GameButton gameButton, IEnumerable<GamepadButton> mappedGamepadButtons) =>
        Replace(MappingOf(gameButton).GamepadButtons, mappedGamepadButtons);

    public void SetMapping(GameButton gameButton, IEnumerable<int> keyboardKeyCodes) =>
        Replace(MappingOf(gameButton).KeyboardKeyCodes, keyboardKeyCodes);

    private GameButtonMapping MappingOf(GameButton gameButton) => _mappings[(int)gameButton] ??= new GameButtonMapping();

    private static void Replace<T>(List<T> list, IEnumerable<T> values)
    {
        T[] copy = [.. values];
        list.Clear();
        list.AddRange(copy);
    }
}
