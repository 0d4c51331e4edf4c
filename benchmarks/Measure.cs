/*
 * Times actions in milliseconds: Once runs an action a single time, and Time repeats it through
 * Once and prints the median and the slowest run.
 */
using System.Diagnostics;

namespace Quillmere.Benchmarks;

internal static class Measure
{
    public const int RUNS = 200;

    /// <summary>
    /// In milliseconds, unlike Sandbox.FRAME, which is in seconds.
    /// </summary>
    public const double FRAME = 1000 / 60.0;

    private const int WARM_UP = 50;

    /// <summary>In milliseconds.</summary>
    public static double Once(Action action)
    {
        long start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Times an action and prints one line about it.</summary>
    /// <param name="prepare">Runs before each time, untimed.</param>
    public static void Time(string what, Action action, Action? prepare = null)
    {
        double[] times = new double[RUNS];
        // Runs below zero warm up the code and are thrown away.
        for (int run = -WARM_UP; run < RUNS; run++)
        {
            prepare?.Invoke();
            double time = Once(action);
            if (run >= 0)
                times[run] = time;
        }
        Array.Sort(times);
        Console.WriteLine($"  {what,-60} {times[RUNS / 2],6:0.0} ms   {times[^1],6:0.0} ms");
    }
}
