/*
 * Keeps one stopwatch per id, created on first use, so that differently named measurements can
 * overlap.
 */
using System.Diagnostics;

namespace Quillmere;

/// <summary>Logs how long a named piece of work took.</summary>
public static class DebugStopwatch
{
    private static readonly Dictionary<string, Stopwatch> _stopwatches = [];

    public static void Start(string id) => Named(id).Restart();

    public static void Stop(string output, string id)
    {
        // An id that was never started gets a fresh stopwatch here and logs 0.
        var stopwatch = Named(id);
        stopwatch.Stop();
        // Raw Stopwatch ticks, whose length depends on Stopwatch.Frequency.
        Logging.LogMessage($"{output} {stopwatch.ElapsedTicks}");
    }

    private static Stopwatch Named(string id)
    {
        if (!_stopwatches.TryGetValue(id, out var stopwatch))
            _stopwatches[id] = stopwatch = new Stopwatch();
        return stopwatch;
    }
}
