/*
 * Turns a game button into the picture name, and for some keys the short label, that a prompt
 * draws. Of looks up the current mapping and chooses by layout: OnPad picks the picture for the
 * kind of pad, OfKey a picture of the key or a blank one with its name. Nothing is cached, so a
 * new mapping shows as soon as Of is asked again.
 */
namespace Quillmere;

/// <summary>What a prompt shows for a button: a picture and, on a blank key, the key's name.</summary>
internal readonly record struct ButtonSign(string Picture, string Name = "")
{
    /// <summary>
    /// Applies only to names that come from Key.NameOf; those in KEY_NAMES may be longer, such as
    /// "Ctrl".
    /// </summary>
    private const int LONGEST_NAME = 3;

    // By pad: Playstation, Xbox, Switch.
    private static readonly Dictionary<GamepadButton, (string, string, string)> PAD_PICTURES = new()
    {
        [GamepadButton.Square] = ("Playstation_Square", "Xbox_X", "Switch_Y"),
        [GamepadButton.X] = ("Playstation_X", "Xbox_A", "Switch_B"),
        [GamepadButton.Circle] = ("Playstation_Circle", "Xbox_B", "Switch_A"),
        [GamepadButton.Triangle] = ("Playstation_Triangle", "Xbox_Y", "Switch_X"),
        [GamepadButton.Left] = ("Playstation_Left", "Xbox_Left", "Switch_Left"),
        [GamepadButton.Down] = ("Playstation_Down", "Xbox_Down", "Switch_Down"),
        [GamepadButton.Right] = ("Playstation_Right", "Xbox_Right", "Switch_Right"),
        [GamepadButton.Up] = ("Playstation_Up", "Xbox_Up", "Switch_Up"),
        [GamepadButton.LeftBump] = ("LeftBump", "Xbox_LeftBump", "Switch_LeftBump"),
        [GamepadButton.LeftTrigger] = ("LeftTrigger", "Xbox_LeftTrigger", "Switch_LeftTrigger"),
        [GamepadButton.RightBump] = ("RightBump", "Xbox_RightBump", "Switch_RightBump"),
        [GamepadButton.RightTrigger] = ("RightTrigger", "Xbox_RightTrigger", "Switch_RightTrigger"),
        [GamepadButton.Select] = ("Playstation_Select", "Xbox_Select", "Switch_Select"),
        [GamepadButton.Start] = ("Playstation_Start", "Xbox_Start", "Switch_Start"),
        [GamepadButton.LeftStickLeft] = OnAllPads("Joystick_Left"),
        [GamepadButton.LeftStickDown] = OnAllPads("Joystick_Down"),
        [GamepadButton.LeftStickRight] = OnAllPads("Joystick_Right"),
        [GamepadButton.LeftStickUp] = OnAllPads("Joystick_Up"),
        [GamepadButton.LeftStick] = OnAllPads("Joystick_Press"),
        [GamepadButton.RightStickLeft] = OnAllPads("Joystick_Left"),
        [GamepadButton.RightStickDown] = OnAllPads("Joystick_Down"),
        [GamepadButton.RightStickRight] = OnAllPads("Joystick_Right"),
        [GamepadButton.RightStickUp] = OnAllPads("Joystick_Up"),
        [GamepadButton.RightStick] = OnAllPads("Joystick_Press"),
    };

    /// <summary>
    /// A key that isn't listed here is drawn as a blank key with its name on it.
    /// </summary>
    private static readonly Dictionary<int, string> KEY_PICTURES = new()
    {
        [Key.Return] = "Enter", [Key.KeypadEnter] = "Enter", [Key.Space] = "Spacebar",
        [Key.Up] = "UpArrow", [Key.Down] = "DownArrow", [Key.Right] = "RightArrow", [Key.Left] = "LeftArrow",
        [Key.LeftShift] = "Shift", [Key.RightShift] = "Shift", [Key.LeftAlt] = "Alt", [Key.RightAlt] = "Alt",
    };

    // Shorter or clearer than the first letters of their names.
    private static readonly Dictionary<int, string> KEY_NAMES = new()
    {
        [Key.Space] = "Space", [Key.LeftShift] = "Shift", [Key.RightShift] = "Shift",
        [Key.Escape] = "Esc", [Key.CapsLock] = "Caps", [Key.LeftControl] = "Ctrl", [Key.RightControl] = "Ctrl",
        [Key.KeypadPeriod] = ".", [Key.KeypadDivide] = "/", [Key.KeypadMultiply] = "*",
        [Key.KeypadMinus] = "-", [Key.KeypadPlus] = "+", [Key.KeypadEquals] = "=",
    };

    /// <summary>The first thing that is bound to a button, in the signs that the player wants to see.</summary>
    internal static ButtonSign Of(GameButton button, GamepadLayoutType layout)
    {
        // A button without a mapping is shown as the space bar, whatever the layout.
        var mapping = GameInput.Instance.GetGameButtonMapping(button);
        if (mapping == null)
            return OfKey(Key.Space);
        if (layout != GamepadLayoutType.Keyboard)
            return OnPad(mapping.GamepadButtons.FirstOrDefault(), layout);
        // Not every keyboard has a keypad.
        var keys = mapping.KeyboardKeyCodes;
        // Takes the first key off the keypad, else the first key of all, else 0 if none is bound.
        // A keypad key followed by a letter gives the letter.
        return OfKey(keys.FirstOrDefault(static key => !Key.IsOnKeypad(key), keys.FirstOrDefault()));
    }

    private static ButtonSign OnPad(GamepadButton button, GamepadLayoutType layout)
    {
        // A button that the table doesn't know gets the pictures of X. That default is looked up
        // on each call, so the entry for X must stay or every lookup throws.
        var (playstation, xbox, nx) = PAD_PICTURES.GetValueOrDefault(button, PAD_PICTURES[GamepadButton.X]);
        // Circle on an Xbox pad gives "ButtonIcon_Xbox_B". A layout that isn't named here gets the
        // Playstation picture.
        return new("ButtonIcon_" + layout switch
        {
            GamepadLayoutType.Xbox => xbox,
            GamepadLayoutType.Switch => nx,
            _ => playstation,
        });
    }

    /// <summary>
    /// A key with a picture has a label only if KEY_NAMES lists it too: Space gives
    /// "KeyboardIcon_Spacebar" with "Space", Return gives "KeyboardIcon_Enter" with no label.
    /// </summary>
    private static ButtonSign OfKey(int key) =>
        KEY_PICTURES.TryGetValue(key, out string? picture)
            ? new("KeyboardIcon_" + picture, KEY_NAMES.GetValueOrDefault(key, ""))
            : new("KeyboardIcon_Blank", GetDisplayNameForKeyCode(key));

    private static string GetDisplayNameForKeyCode(int key)
    {
        // Of passes 0 when no key is bound; the sign then has no name.
        if (key == 0)
            return "";
        // Has to come before the shortening, which would make "Caps" into "Cap".
        if (KEY_NAMES.TryGetValue(key, out string? name))
            return name;
        // Moves a keypad digit to the character code of the same digit, so that its name is just
        // the digit: Keypad3 becomes '3'. This relies on the ten codes following one another from
        // Keypad0.
        if (key is >= Key.Keypad0 and < Key.KeypadPeriod)
            key += '0' - Key.Keypad0;
        name = Key.NameOf(key);
        // A name like "Insert" would become "Ins". The length test is needed because the range
        // throws on a shorter name.
        return name.Length > LONGEST_NAME ? name[..LONGEST_NAME] : name;
    }

    /// <summary>
    /// For the sticks, whose pictures don't differ between pads.
    /// </summary>
    private static (string, string, string) OnAllPads(string picture) => (picture, picture, picture);
}
