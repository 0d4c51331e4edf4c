/*
 * Keeps the list of opened devices in step with what SDL reports, and with the engine's
 * Devices.Joysticks and Devices.Pads. Controls hands over events it has no case for through
 * Notice, which adds, removes or presses, and then calls Read once to poll the state of every open
 * device. Devices are matched by SDL's id, so events of one that was refused or has been removed
 * find nothing and are dropped.
 */
using SDL;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>Joysticks and pads as they are plugged in and pulled out.</summary>
internal sealed class Gamepads : IDisposable
{
    private readonly List<OpenGamepad> _open = [];

    /// <summary>
    /// A failure is only logged. The list then stays empty and the game goes on without gamepads.
    /// </summary>
    internal Gamepads()
    {
        // Those already there are reported as added.
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD))
            Log.Warning("Gamepads can't be used: " + SDL_GetError());
    }

    internal void Notice(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_JOYSTICK_ADDED:
                Add(happened.jdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_JOYSTICK_REMOVED:
                Remove(happened.jdevice.which);
                break;
            // A known pad reports a button twice, as a numbered joystick button and as a named
            // one. The first goes to its Joystick, the second to its Pad.
            case SDL_EventType.SDL_EVENT_JOYSTICK_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_JOYSTICK_BUTTON_UP:
                Find(happened.jbutton.which)?.Press(happened.jbutton.button, happened.jbutton.down);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                Find(happened.gbutton.which)?.Press(happened.gbutton.Button, happened.gbutton.down);
                break;
        }
    }

    /// <summary>How everything stands now. Taps that are already over were noticed as they came.</summary>
    internal void Read()
    {
        foreach (var gamepad in _open)
            gamepad.Read();
    }

    public void Dispose()
    {
        foreach (var gamepad in _open)
            gamepad.Dispose();
    }

    private OpenGamepad? Find(SDL_JoystickID id) => _open.Find(gamepad => gamepad.Id == id);

    // Their wheels, pedals and levers stand anywhere, and the game would play itself.
    private static bool IsForVehicles(SDL_JoystickID id) => !SDL_IsGamepad(id) && SDL_GetJoystickTypeForID(id)
        is SDL_JoystickType.SDL_JOYSTICK_TYPE_WHEEL or SDL_JoystickType.SDL_JOYSTICK_TYPE_FLIGHT_STICK or SDL_JoystickType.SDL_JOYSTICK_TYPE_THROTTLE;

    private void Add(SDL_JoystickID id)
    {
        // The order matters: a device already listed or made for vehicles is turned down before
        // TryOpen would open it.
        if (Find(id) != null || IsForVehicles(id) || OpenGamepad.TryOpen(id) is not { } gamepad)
            return;
        _open.Add(gamepad);
        Devices.Joysticks.Add(gamepad.Joystick);
        Devices.Pads.Add(gamepad.Pad);
        Log.Write("Gamepad found: " + gamepad.Joystick.Name);
    }

    private void Remove(SDL_JoystickID id)
    {
        if (Find(id) is not { } gamepad)
            return;
        // The engine lets go of both halves before the handles are closed, and Read can't reach
        // the device any more once it is off the list.
        Devices.Joysticks.Remove(gamepad.Joystick);
        Devices.Pads.Remove(gamepad.Pad);
        _open.Remove(gamepad);
        gamepad.Dispose();
    }
}
