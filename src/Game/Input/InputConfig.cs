/*
 * Keeps lists of keys and pad buttons for the logical buttons and changes them when the player
 * binds something else. The constructor lays saved bindings over the defaults, and Save turns the
 * result back into what the constructor takes. Rebind moves inputs between buttons, and
 * WouldLockOut tries the same move on a copy first. Both treat keys and pad buttons alike through
 * Kind, which picks the list to work on. GetMapping hands out the live mapping, so later changes
 * show in it.
 */
namespace Quillmere;

/// <summary>Which keys and pad buttons stand for which logical button.</summary>
public sealed class InputConfig
{
    /// <summary>
    /// The order within a list counts, as Rebind looks at the first entry of other buttons. Letters
    /// stand as lower-case character codes. Some inputs serve several buttons, such as Escape for
    /// Menu and Cancel.
    /// </summary>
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

    private static readonly (GameButton Button, GamepadButton[] Pad, int[] Keys)[] FOR_TESTERS =
    [
        (GameButton.DebugSpeed, [GamepadButton.LeftTrigger], [Key.LeftAlt, Key.RightAlt]),
        (GameButton.DebugThrough, [GamepadButton.RightTrigger], ['t']),
    ];

    // What menus listen to. Where two of them share a key, one may never be heard.
    private static readonly GameButton[] HEARD_IN_MENUS =
    [
        GameButton.Action, GameButton.Cancel, GameButton.MoreInfo, GameButton.PageLeft, GameButton.PageRight,
        GameButton.Up, GameButton.Down, GameButton.Left, GameButton.Right,
    ];

    private static readonly Kind<int> KEYS = new(static mapping => mapping.KeyboardKeyCodes, static key => key != 0 && !Key.IsOnKeypad(key));
    private static readonly Kind<GamepadButton> PAD = new(static mapping => mapping.GamepadButtons, static button => button != GamepadButton.None);

    /// <summary>
    /// Indexed by the number of the GameButton, which must therefore lie below the count of enum
    /// values. Null until something is set for the button.
    /// </summary>
    private readonly GameButtonMapping?[] _mappings = new GameButtonMapping?[Enum.GetValues<GameButton>().Length];

    /// <param name="saveToLoadFrom">What the player bound. None, or a build without such a choice: everything as it was made.</param>
    public InputConfig(SavedInputConfig? saveToLoadFrom = null)
    {
        SetAll(DEFAULTS);
        if (saveToLoadFrom != null && PlatformSettings.CanEditKeyBindings)
        {
            // A saved mapping replaces both lists of its button, even with empty ones; buttons
            // that aren't saved keep their defaults.
            foreach (var saved in saveToLoadFrom.InputMappings)
            {
                SetMapping(saved.GameButton, saved.GamepadButtons);
                SetMapping(saved.GameButton, saved.KeyboardKeys);
            }
        }
        // Comes last, so these bindings win over saved ones for the same buttons.
        if (PlatformSettings.BetaEnabled)
            SetAll(FOR_TESTERS);
    }

    /// <returns>None for a button that nothing is bound to.</returns>
    public GameButtonMapping? GetMapping(GameButton gameButton) => _mappings[(int)gameButton];

    public void SetMapping(GameButton gameButton, IEnumerable<GamepadButton> mappedGamepadButtons) =>
        Replace(MappingOf(gameButton).GamepadButtons, mappedGamepadButtons);

    public void SetMapping(GameButton gameButton, IEnumerable<int> keyboardKeyCodes) =>
        Replace(MappingOf(gameButton).KeyboardKeyCodes, keyboardKeyCodes);

    /// <summary>
    /// Binds one key to a button and nothing else. Where the key came first before, the button's old main key takes
    /// its place, so that no button is left without any.
    /// </summary>
    public void Rebind(GameButton gameButton, int keyCode) => Rebind(gameButton, keyCode, KEYS);

    /// <summary>The same for what is pushed on a pad.</summary>
    public void Rebind(GameButton gameButton, GamepadButton gamepadButton) => Rebind(gameButton, gamepadButton, PAD);

    /// <summary>After this, menus could no longer be confirmed or left, or only with the keypad, which not every keyboard has.</summary>
    public bool WouldLockOut(GameButton gameButton, int keyCode) => WouldLockOut(gameButton, keyCode, KEYS);

    public bool WouldLockOut(GameButton gameButton, GamepadButton gamepadButton) => WouldLockOut(gameButton, gamepadButton, PAD);

    /// <summary>
    /// Skips buttons without a mapping and copies the lists, so later rebinding doesn't reach into
    /// what was saved.
    /// </summary>
    public SavedInputMapping[] Save()
    {
        List<SavedInputMapping> saved = [];
        for (int button = 0; button < _mappings.Length; button++)
        {
            if (_mappings[button] is not { } mapping)
                continue;
            saved.Add(new SavedInputMapping
            {
                GameButton = (GameButton)button,
                GamepadButtons = [.. mapping.GamepadButtons],
                KeyboardKeys = [.. mapping.KeyboardKeyCodes],
            });
        }
        return [.. saved];
    }

    private void Rebind<T>(GameButton gameButton, T input, Kind<T> kind) where T : struct
    {
        var own = kind.ListOf(MappingOf(gameButton));
        // The old main input is the first that passes EverybodyHas, or else the first of the list.
        // It must be picked before the list is cleared below.
        var replaced = own.FirstOrDefault(kind.EverybodyHas, own.FirstOrDefault());
        foreach (var mapping in _mappings)
        {
            // Lists are compared by reference, so this leaves out the button's own list and not
            // one with equal content.
            if (mapping == null || kind.ListOf(mapping) is var other && other == own)
                continue;
            // Say Map holds 'm' and MoreInfo holds Tab. Binding Map to Tab finds Tab first in
            // MoreInfo, puts 'm' there instead, and Map ends with Tab alone. Where the input
            // stands further back it is just removed, as the button still has its first one. The
            // old main input is removed as well before it goes in front, so it can't stand there
            // twice.
            bool cameFirst = other.Count > 0 && other[0].Equals(input);
            other.RemoveAll(bound => bound.Equals(input) || (cameFirst && bound.Equals(replaced)));
            if (cameFirst)
                other.Insert(0, replaced);
        }
        own.Clear();
        own.Add(input);
    }

    private bool WouldLockOut<T>(GameButton gameButton, T input, Kind<T> kind) where T : struct
    {
        // Save copies the lists, so the trial leaves this object's own bindings as they are.
        var trial = new InputConfig(new SavedInputConfig { InputMappings = Save() });
        trial.Rebind(gameButton, input, kind);
        return IsLost(GameButton.Action) || IsLost(GameButton.Cancel);

        // A button that menus can't hear even now doesn't count as lost, as the new binding isn't
        // the cause.
        bool IsLost(GameButton button) => IsHeard(this, button) && !IsHeard(trial, button);

        // One input is enough if it passes EverybodyHas and no other menu button holds it. By
        // default Escape lets Cancel be heard although Menu has it too, because Menu isn't in
        // HEARD_IN_MENUS.
        bool IsHeard(InputConfig config, GameButton button) => kind.ListOf(config.MappingOf(button)).Exists(own =>
            kind.EverybodyHas(own) && !Array.Exists(HEARD_IN_MENUS, other => other != button && kind.ListOf(config.MappingOf(other)).Contains(own)));
    }

    private void SetAll((GameButton Button, GamepadButton[] Pad, int[] Keys)[] bindings)
    {
        foreach (var (button, pad, keys) in bindings)
        {
            SetMapping(button, pad);
            SetMapping(button, keys);
        }
    }

    private GameButtonMapping MappingOf(GameButton gameButton) => _mappings[(int)gameButton] ??= new GameButtonMapping();

    private static void Replace<T>(List<T> list, IEnumerable<T> values)
    {
        // Copied first because the values may be the very list that is cleared next, for instance
        // one taken from GetMapping.
        T[] copy = [.. values];
        list.Clear();
        list.AddRange(copy);
    }

    /// <summary>Keys, or what is pushed on a pad.</summary>
    private sealed record Kind<T>(Func<GameButtonMapping, List<T>> ListOf, Func<T, bool> EverybodyHas);
}
