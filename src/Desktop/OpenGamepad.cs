/*
 * Holds SDL's handles for one device and carries its state over to the engine's Joystick and Pad.
 * TryOpen makes it, Press takes single button events, and Read polls everything once a frame, so
 * that held buttons, axes and hats are right even without an event. Joystick input is filtered on
 * the way: buttons that were on from the start and axes that rest at an end count as untouched.
 * Dispose closes the handles, after which it must not be read again.
 */
using SDL;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>One plugged-in device: always a joystick, and a pad with named buttons when the system knows its model.</summary>
internal sealed unsafe class OpenGamepad : IDisposable
{
    /// <summary>
    /// Shares of the full way, which is 32767. A trigger counts as pushed from a raw value of about
    /// 14746.
    /// </summary>
    private const float PUSHED = 0.45f, MIDDLE = 0.2f, FURTHEST = short.MaxValue;

    // A stick is left alone for two seconds soon enough. A foot doesn't rest near the middle of a pedal for so long.
    private const int FRAMES_TO_BE_A_STICK = 120;

    private static readonly (PadInput Input, SDL_GamepadButton Button)[] BUTTONS =
    [
        (PadInput.FaceUp, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH), (PadInput.FaceRight, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST),
        (PadInput.FaceDown, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH), (PadInput.FaceLeft, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST),
        (PadInput.DpadUp, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP), (PadInput.DpadRight, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT),
        (PadInput.DpadDown, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN), (PadInput.DpadLeft, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT),
        (PadInput.LeftStickClick, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_STICK),
        (PadInput.RightStickClick, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_STICK),
        (PadInput.LeftBump, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER), (PadInput.RightBump, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER),
        (PadInput.Select, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_BACK), (PadInput.Start, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_START),
    ];

    private static readonly (PadInput Input, SDL_GamepadAxis Axis)[] TRIGGERS =
    [
        (PadInput.LeftTrigger, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER), (PadInput.RightTrigger, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER),
    ];

    private readonly SDL_Joystick* _joystick;
    private readonly SDL_Gamepad* _pad;
    private readonly int _buttons, _axes, _hats;
    /// <summary>
    /// True for buttons that were down at the start and haven't been let go since. Press only ever
    /// turns an entry off.
    /// </summary>
    private readonly bool[] _switchedOn;
    /// <summary>
    /// For each axis, the frames in a row that it has been near the middle. It stops counting at
    /// FRAMES_TO_BE_A_STICK.
    /// </summary>
    private readonly int[] _framesInTheMiddle;
    /// <summary>
    /// Not readonly, because Push changes the stick in place and would otherwise change only a
    /// copy.
    /// </summary>
    private Stick _leftStick, _rightStick;

    private OpenGamepad(SDL_JoystickID id, SDL_Joystick* joystick, SDL_Gamepad* pad)
    {
        Id = id;
        _joystick = joystick;
        _pad = pad;
        _buttons = SDL_GetNumJoystickButtons(joystick);
        _axes = SDL_GetNumJoystickAxes(joystick);
        _hats = SDL_GetNumJoystickHats(joystick);
        _switchedOn = [.. Enumerable.Range(0, _buttons).Select(button => (bool)SDL_GetJoystickButton(joystick, button))];
        _framesInTheMiddle = new int[_axes];
        string name = SDL_GetJoystickName(joystick) ?? "Joystick";
        Joystick = new Joystick(name);
        var model = SDL_GetJoystickGUID(joystick);
        Pad = new Pad(name, pad == null ? Guid.Empty : new Guid(new ReadOnlySpan<byte>(&model, sizeof(Guid))), SignsOn(pad));
    }

    internal SDL_JoystickID Id { get; }

    internal Joystick Joystick { get; }

    internal Pad Pad { get; }

    /// <summary>
    /// Without a joystick there is no device. If only the pad can't be opened, the device still
    /// works as a plain joystick, and its Pad is never set.
    /// </summary>
    internal static OpenGamepad? TryOpen(SDL_JoystickID id)
    {
        var joystick = SDL_OpenJoystick(id);
        if (joystick == null)
        {
            Log.Warning("A joystick can't be used: " + SDL_GetError());
            return null;
        }
        return new OpenGamepad(id, joystick, SDL_IsGamepad(id) ? SDL_OpenGamepad(id) : null);
    }

    /// <summary>A switch that was on when the device came rests so. It counts from the first time that it was off.</summary>
    internal void Press(int button, bool held)
    {
        // A switch on from the start: held keeps the entry true and reports false; the first
        // release clears it; the next press finds it false and reports true.
        _switchedOn[button] &= held;
        Joystick.SetButton(button, held && !_switchedOn[button]);
    }

    /// <summary>
    /// A button that isn't in BUTTONS changes nothing.
    /// </summary>
    internal void Press(SDL_GamepadButton pressed, bool held)
    {
        foreach (var (input, button) in BUTTONS)
            if (button == pressed)
                Pad.Set(input, held);
    }

    internal void Read()
    {
        for (int button = 0; button < _buttons; button++)
            Press(button, SDL_GetJoystickButton(_joystick, button));
        // Axes from FIRST_HAT_AXIS on are kept for the hats, so a device with many axes must not
        // write there.
        for (int axis = 0; axis < Math.Min(_axes, Joystick.FIRST_HAT_AXIS); axis++)
            Joystick.SetAxis(axis, AwayFromRest(axis));
        for (int hat = 0; hat < _hats; hat++)
        {
            int pushed = SDL_GetJoystickHat(_joystick, hat);
            // Each hat takes two axes, across and then down: the second hat has FIRST_HAT_AXIS + 2
            // and + 3.
            int axis = Joystick.FIRST_HAT_AXIS + hat * 2;
            Joystick.SetAxis(axis, Direction(pushed, SDL_HAT_LEFT, SDL_HAT_RIGHT));
            Joystick.SetAxis(axis + 1, Direction(pushed, SDL_HAT_UP, SDL_HAT_DOWN));
        }
        if (_pad == null)
            return;
        foreach (var (input, button) in BUTTONS)
            Pad.Set(input, SDL_GetGamepadButton(_pad, button));
        foreach (var (input, axis) in TRIGGERS)
            Pad.Set(input, Reading(axis) > PUSHED);
        // Push has to come before Lead, which gets a copy of the stick as it stands.
        _leftStick.Push(Reading(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX), Reading(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY));
        Lead(_leftStick, PadInput.LeftStickLeft, PadInput.LeftStickRight, PadInput.LeftStickUp, PadInput.LeftStickDown);
        _rightStick.Push(Reading(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX), Reading(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY));
        Lead(_rightStick, PadInput.RightStickLeft, PadInput.RightStickRight, PadInput.RightStickUp, PadInput.RightStickDown);
    }

    public void Dispose()
    {
        if (_pad != null)
            SDL_CloseGamepad(_pad);
        SDL_CloseJoystick(_joystick);
    }

    // From -1 to 1.
    private float Reading(SDL_GamepadAxis axis) => SDL_GetGamepadAxis(_pad, axis) / FURTHEST;

    /// <summary>
    /// All four are set each time, so a stick back at 0 lets go of every direction, and opposite
    /// ones are never held together.
    /// </summary>
    private void Lead(Stick stick, PadInput left, PadInput right, PadInput up, PadInput down)
    {
        Pad.Set(left, stick.Across < 0);
        Pad.Set(right, stick.Across > 0);
        Pad.Set(up, stick.Down < 0);
        Pad.Set(down, stick.Down > 0);
    }

    // Pedals and levers rest at an end. Nobody has pushed them there. A stick that was pushed when the device came rests in the middle.
    private float AwayFromRest(int axis)
    {
        float reading = SDL_GetJoystickAxis(_joystick, axis) / FURTHEST;
        ref int frames = ref _framesInTheMiddle[axis];
        // Once an axis has proved to be a stick it stays one, as this return skips the line that
        // could set the count back.
        if (frames >= FRAMES_TO_BE_A_STICK)
            return reading;
        frames = Math.Abs(reading) < MIDDLE ? frames + 1 : 0;
        short rest;
        bool restsPushed = SDL_GetJoystickAxisInitialState(_joystick, axis, &rest) && Math.Abs(rest / FURTHEST) > PUSHED;
        // Only the signs matter. A pedal resting at -1 gives 0 while it reads -1 or -0.3, and 0.4
        // once it reads 0.4. Without a known rest the reading passes unchanged.
        return restsPushed && rest * reading > 0 ? 0 : reading;
    }

    private static FaceSigns SignsOn(SDL_Gamepad* pad) => SDL_GetGamepadButtonLabel(pad, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH) switch
    {
        SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_CROSS => FaceSigns.Shapes,
        SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_B => FaceSigns.SwappedLetters,
        _ => FaceSigns.Letters,
    };

    /// <summary>
    /// If both bits are set, most wins. For a hat pushed up and right, across is 1 and down is -1.
    /// </summary>
    private static float Direction(int pushed, uint least, uint most) => (pushed & most) != 0 ? 1 : (pushed & least) != 0 ? -1 : 0;
}
