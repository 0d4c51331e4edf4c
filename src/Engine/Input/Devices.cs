namespace Quillmere.Engine;

/// <summary>Everything a player can press, as it stands this frame.</summary>
public static class Devices
{
    public static Keyboard Keyboard { get; } = new();

    /// <summary>All joysticks and pads as plain buttons and axes, in the system's order.</summary>
    public static List<Joystick> Joysticks { get; } = [];

    /// <summary>Those whose model is known, with every button where its name says.</summary>
    public static List<Pad> Pads { get; } = [];

    public static TouchScreen Touch { get; } = new();

    /// <summary>The left mouse button, as a finger that touches while it is held. The game itself is played without.</summary>
    public static TouchScreen Mouse { get; } = new();

    /// <summary>In the air, say: there each axis of a stick counts for itself.</summary>
    public static bool SticksGoAnyWay { get; set; }

    /// <summary>Called by whoever runs the frames, after the reports of the last one and before the game looks.</summary>
    public static void BeginFrame()
    {
        Keyboard.BeginFrame();
        foreach (var joystick in Joysticks)
            joystick.BeginFrame();
        foreach (var pad in Pads)
            pad.BeginFrame();
        Touch.BeginFrame();
        Mouse.BeginFrame();
    }

    public static void Reset()
    {
        Keyboard.Reset();
        Joysticks.Clear();
        Pads.Clear();
        Touch.Reset();
        Mouse.Reset();
        SticksGoAnyWay = false;
    }
}
