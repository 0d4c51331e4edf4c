using SDL;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>Joysticks and pads as they are plugged in and pulled out.</summary>
internal sealed class Gamepads : IDisposable
{
    private readonly List<OpenGamepad> _open = [];

    internal Gamepads()
    {
        // Those already there are reported as added.
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD))
            Log.Warning("Gamepads can't be used: " + SDL_GetError());
    }

    internal void Notice(in SDL_Event happened)
    {
        if (happened.Type == SDL_EventType.SDL_EVENT_JOYSTICK_ADDED)
            Add(happened.jdevice.which);
        else if (happened.Type == SDL_EventType.SDL_EVENT_JOYSTICK_REMOVED)
            Remove(happened.jdevice.which);
    }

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

    private void Add(SDL_JoystickID id)
    {
        if (_open.Exists(gamepad => gamepad.Id == id) || OpenGamepad.TryOpen(id) is not { } gamepad)
            return;
        _open.Add(gamepad);
        Devices.Joysticks.Add(gamepad.Joystick);
        Devices.Pads.Add(gamepad.Pad);
        Log.Write("Gamepad found: " + gamepad.Joystick.Name);
    }

    private void Remove(SDL_JoystickID id)
    {
        int at = _open.FindIndex(gamepad => gamepad.Id == id);
        if (at < 0)
            return;
        Devices.Joysticks.Remove(_open[at].Joystick);
        Devices.Pads.Remove(_open[at].Pad);
        _open[at].Dispose();
        _open.RemoveAt(at);
    }
}
