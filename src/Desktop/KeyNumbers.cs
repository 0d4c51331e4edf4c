/*
 * Translates SDL's key codes into the engine's numbers, for Controls to pass to the keyboard.
 * Codes from 1 to 255 stay as they are, so A is 97 in both. Keypad digits and function keys are
 * counted from the start of their run: keypad 3 is Keypad0 + 1 + 2, and F14 is F1 + 12 + 1. What
 * is left is looked up in the table.
 */
using SDL;

namespace Quillmere.Desktop;

/// <summary>The engine's numbers for the system's keys. Printable keys have the code of their letter in both.</summary>
internal static class KeyNumbers
{
    /// <summary>
    /// Holds the keys above 255 that are in none of the runs Of calculates. A key missing here
    /// isn't an error: GetValueOrDefault makes it 0. A new special key therefore needs an entry, or
    /// the game can't tell it from other unknown ones.
    /// </summary>
    private static readonly Dictionary<SDL_Keycode, int> _numbers = new()
    {
        [SDL_Keycode.SDLK_KP_PERIOD] = Key.KeypadPeriod, [SDL_Keycode.SDLK_KP_DIVIDE] = Key.KeypadDivide,
        [SDL_Keycode.SDLK_KP_MULTIPLY] = Key.KeypadMultiply, [SDL_Keycode.SDLK_KP_MINUS] = Key.KeypadMinus,
        [SDL_Keycode.SDLK_KP_PLUS] = Key.KeypadPlus, [SDL_Keycode.SDLK_KP_ENTER] = Key.KeypadEnter, [SDL_Keycode.SDLK_KP_EQUALS] = Key.KeypadEquals,
        [SDL_Keycode.SDLK_UP] = Key.Up, [SDL_Keycode.SDLK_DOWN] = Key.Down, [SDL_Keycode.SDLK_RIGHT] = Key.Right, [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_INSERT] = Key.Insert, [SDL_Keycode.SDLK_HOME] = Key.Home, [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp, [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_NUMLOCKCLEAR] = Key.NumLock, [SDL_Keycode.SDLK_CAPSLOCK] = Key.CapsLock, [SDL_Keycode.SDLK_SCROLLLOCK] = Key.ScrollLock,
        [SDL_Keycode.SDLK_RSHIFT] = Key.RightShift, [SDL_Keycode.SDLK_LSHIFT] = Key.LeftShift,
        [SDL_Keycode.SDLK_RCTRL] = Key.RightControl, [SDL_Keycode.SDLK_LCTRL] = Key.LeftControl,
        [SDL_Keycode.SDLK_RALT] = Key.RightAlt, [SDL_Keycode.SDLK_LALT] = Key.LeftAlt,
    };

    /// <returns>0, which is no key, for those the game has no number for.</returns>
    internal static int Of(SDL_Keycode key) => key switch
    {
        > 0 and <= (SDL_Keycode)byte.MaxValue => (int)key,
        SDL_Keycode.SDLK_KP_0 => Key.Keypad0,
        >= SDL_Keycode.SDLK_KP_1 and <= SDL_Keycode.SDLK_KP_9 => Key.Keypad0 + 1 + (int)(key - SDL_Keycode.SDLK_KP_1),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(key - SDL_Keycode.SDLK_F1),
        >= SDL_Keycode.SDLK_F13 and <= SDL_Keycode.SDLK_F15 => Key.F1 + 12 + (int)(key - SDL_Keycode.SDLK_F13),
        _ => _numbers.GetValueOrDefault(key),
    };
}
