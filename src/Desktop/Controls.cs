using SDL;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>Passes what the window hears on to the engine's devices.</summary>
internal sealed unsafe class Controls(GameWindow window, Gamepads gamepads, SoundDevice sound)
{
    private const int MOUSE_AS_FINGER = -1;

    // A key is let go as what it was pressed as, even if the layout changed in between.
    private readonly int[] _pressedAs = new int[(int)SDL_Scancode.SDL_SCANCODE_COUNT];

    /// <summary>In builds for touch the held left mouse button is a finger.</summary>
    internal bool MouseIsFinger { get; init; }

    /// <returns>False when the player closed the window.</returns>
    internal bool ReadEvents()
    {
        window.TakesText = Devices.Keyboard.WantsText;
        SDL_Event happened;
        // One key a frame. Where frames are long, several go down in one, and the game would lose their order.
        bool keyMoved = false;
        while (!keyMoved && SDL_PollEvent(&happened))
        {
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    return false;
                case SDL_EventType.SDL_EVENT_KEY_DOWN when !happened.key.repeat:
                    Press(happened.key);
                    keyMoved = true;
                    break;
                case SDL_EventType.SDL_EVENT_KEY_UP:
                    Devices.Keyboard.Release(_pressedAs[(int)happened.key.scancode]);
                    keyMoved = true;
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                    Devices.Keyboard.Type(happened.text.GetText() ?? "");
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    Devices.Keyboard.ReleaseAll();
                    Devices.Touch.CancelAll();
                    Devices.Mouse.CancelAll();
                    break;
                case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                case SDL_EventType.SDL_EVENT_FINGER_UP:
                case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                    Touch(happened.tfinger);
                    break;
                // Fingers also move a mouse that isn't there.
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.which == SDL_TOUCH_MOUSEID:
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION when happened.motion.which == SDL_TOUCH_MOUSEID:
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                    Mouse(TouchPhase.Began, happened.button.x, happened.button.y);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION when happened.motion.state.HasFlag(SDL_MouseButtonFlags.SDL_BUTTON_LMASK):
                    Mouse(TouchPhase.Moved, happened.motion.x, happened.motion.y);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                    Mouse(TouchPhase.Ended, happened.button.x, happened.button.y);
                    break;
                default:
                    gamepads.Notice(happened);
                    sound.Notice(happened);
                    break;
            }
        }
        gamepads.Read();
        return true;
    }

    private void Press(SDL_KeyboardEvent pressed)
    {
        int key = KeyNumbers.Of(pressed.key);
        _pressedAs[(int)pressed.scancode] = key;
        Devices.Keyboard.Press(key);
    }

    // Fingers are told as shares of the window.
    private void Touch(SDL_TouchFingerEvent finger)
    {
        var phase = finger.type switch
        {
            SDL_EventType.SDL_EVENT_FINGER_DOWN => TouchPhase.Began,
            SDL_EventType.SDL_EVENT_FINGER_MOTION => TouchPhase.Moved,
            SDL_EventType.SDL_EVENT_FINGER_UP => TouchPhase.Ended,
            _ => TouchPhase.Cancelled,
        };
        var size = window.Size;
        Devices.Touch.Report(new Touch((int)finger.fingerID, phase, finger.x * size.Width, (1 - finger.y) * size.Height));
    }

    private void Mouse(TouchPhase phase, float x, float y)
    {
        var touch = new Touch(MOUSE_AS_FINGER, phase, x * window.PixelDensity, window.Size.Height - y * window.PixelDensity);
        Devices.Mouse.Report(touch);
        if (MouseIsFinger)
            Devices.Touch.Report(touch);
    }
}
