namespace Quillmere.Engine;

/// <summary>Runs the frames. A window calls it sixty times a second; a test as often as it likes.</summary>
public static class Host
{
    // A longer gap means that the machine slept or the window was dragged.
    private const double LONGEST_FRAME = 1;

    /// <summary>One frame of everything but the drawing.</summary>
    /// <param name="seconds">The time since the last one.</param>
    public static void Frame(double seconds)
    {
        Clock.Advance(Math.Clamp(seconds, 0, LONGEST_FRAME));
        Devices.BeginFrame();
        World.Frame();
    }

    /// <summary>Everything as it was before the program started. Resources have to be named again.</summary>
    public static void Reset()
    {
        World.Clear();
        Devices.Reset();
        Clock.Reset();
        Resources.Clear();
        Log.Reset();
    }
}
