namespace Quillmere.Engine;

/// <summary>Seconds since the program started, kept in double precision: a float would count the frames of a long evening wrongly.</summary>
public static class Clock
{
    public static double Now { get; private set; }

    /// <summary>How long the last frame took. A machine that slept gives one ordinary frame, not hours.</summary>
    public static float FrameTime { get; private set; }

    /// <summary>Day and time where the player sits. Whoever plays hours in seconds brings a calendar that keeps up.</summary>
    public static Func<DateTime> Calendar { get; set; } = static () => DateTime.Now;

    /// <summary>Called by whoever runs the frames.</summary>
    public static void Advance(double seconds)
    {
        FrameTime = (float)seconds;
        Now += seconds;
    }

    public static void Reset()
    {
        Now = 0;
        FrameTime = 0;
    }
}
