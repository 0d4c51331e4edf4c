/*
 * Defines the number space that Keyboard uses to index its keys, and turns a number into a
 * readable name. Printable keys are their own character codes, while keypad, arrow, function and
 * modifier keys lie above the byte range, so the two can't collide. NameOf asks the table first
 * and derives the rest from the ranges, which therefore must stay contiguous.
 */
using System.Globalization;

namespace Quillmere.Engine;

/// <summary>The numbers of the keys. They are stored in settings files, so they never change.</summary>
public static class Key
{
    /// <summary>
    /// Sizes Keyboard's array; it ignores keys outside 1 to 511, so a new number has to stay below
    /// this.
    /// </summary>
    public const int COUNT = 512;

    public const int Backspace = 8, Tab = 9, Return = 13, Escape = 27, Space = 32, Delete = 127;
    /// <summary>
    /// 256 to 265 are the digits 0 to 9, without constants of their own beyond the first.
    /// </summary>
    public const int Keypad0 = 256, KeypadPeriod = 266, KeypadDivide = 267, KeypadMultiply = 268,
        KeypadMinus = 269, KeypadPlus = 270, KeypadEnter = 271, KeypadEquals = 272;
    public const int Up = 273, Down = 274, Right = 275, Left = 276, Insert = 277, Home = 278, End = 279, PageUp = 280, PageDown = 281;
    public const int F1 = 282, F15 = 296;
    public const int NumLock = 300, CapsLock = 301, ScrollLock = 302;
    public const int RightShift = 303, LeftShift = 304, RightControl = 305, LeftControl = 306, RightAlt = 307, LeftAlt = 308;

    /// <summary>
    /// Entries here win over the derived names, so '-' reads "Minus" and not "-".
    /// </summary>
    private static readonly Dictionary<int, string> _names = new()
    {
        [Backspace] = "Backspace", [Tab] = "Tab", [Return] = "Return", [Escape] = "Escape", [Space] = "Space", [Delete] = "Delete",
        ['%'] = "Percent", ['-'] = "Minus",
        [KeypadPeriod] = "Keypad .", [KeypadDivide] = "Keypad /", [KeypadMultiply] = "Keypad *", [KeypadMinus] = "Keypad -",
        [KeypadPlus] = "Keypad +", [KeypadEnter] = "Keypad Enter", [KeypadEquals] = "Keypad =",
        [Up] = "Up", [Down] = "Down", [Right] = "Right", [Left] = "Left",
        [Insert] = "Insert", [Home] = "Home", [End] = "End", [PageUp] = "Page Up", [PageDown] = "Page Down",
        [NumLock] = "Num Lock", [CapsLock] = "Caps Lock", [ScrollLock] = "Scroll Lock",
        [RightShift] = "Right Shift", [LeftShift] = "Left Shift", [RightControl] = "Right Ctrl", [LeftControl] = "Left Ctrl",
        [RightAlt] = "Right Alt", [LeftAlt] = "Left Alt",
    };

    public static bool IsOnKeypad(int key) => key is >= Keypad0 and <= KeypadEquals;

    public static string NameOf(int key)
    {
        if (_names.TryGetValue(key, out string? name))
            return name;
        // 97 gives "A", 258 gives "Keypad 2" and 284 gives "F3". Numbers outside these ranges,
        // such as 400, still get a name: "Key 400".
        return key switch
        {
            > Space and < Delete or > Delete and <= byte.MaxValue => char.ToUpperInvariant((char)key).ToString(),
            >= Keypad0 and < KeypadPeriod => "Keypad " + (key - Keypad0).ToString(CultureInfo.InvariantCulture),
            >= F1 and <= F15 => "F" + (key - F1 + 1).ToString(CultureInfo.InvariantCulture),
            _ => "Key " + key.ToString(CultureInfo.InvariantCulture),
        };
    }
}
