namespace Quillmere;

/// <summary>The frame's time, the same for everything that happens in it.</summary>
public static class GameTime
{
    /// <summary>Seconds since the last frame that ran.</summary>
    public static float DeltaTime { get; set; }

    /// <summary>Seconds since the program started.</summary>
    public static float Time { get; set; }

    internal static void StartOver()
    {
        DeltaTime = 0;
        Time = 0;
    }
}
