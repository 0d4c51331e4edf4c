/*
 * Times the engine against the same work done with plain Skia calls, and the game's start against
 * that of an empty window. Run builds one crowd and sends it through a window, a memory surface, a
 * byte count and a pixel comparison, then starts both programs in turn. Compare and Promise format
 * each result and hand it to Report, which prints the row and clears _kept when a limit is missed.
 * Run turns _kept into the exit code.
 */
using System.Diagnostics;
using System.Globalization;
using Quillmere.Tests;
using SkiaSharp;

namespace Quillmere.Benchmarks;

/// <summary>Measures the engine beside the same work done by hand, in one run on one machine, and says whether it keeps its promises.</summary>
internal static class Comparison
{
    /// <summary>
    /// A timing is the mean of 10 frames and is repeated in 60 rounds. STARTS is odd, so the median
    /// is the middle value.
    /// </summary>
    private const int FRAMES = 10, ROUNDS = 60, STARTS = 15;
    private const double MOST_FOR_DRAWING = 1.3, MOST_FOR_STARTING = 1.5;
    /// <summary>
    /// StartGame looks for this text at the start of a log line, so it must match what the game
    /// writes.
    /// </summary>
    private const string FIRST_PICTURE = "First picture after ";

    // As players get it: compiled ahead, which a copy beside this program would not be.
    private static readonly string GAME = Path.Combine("..", "..", "..", "..", "src", "Desktop", "bin",
        "Release", "net10.0", OperatingSystem.IsWindows() ? "Quillmere.exe" : "Quillmere");

    /// <summary>
    /// Only ever falls from true to false, so one missed limit decides the exit code whatever
    /// follows.
    /// </summary>
    private static bool _kept = true;

    /// <returns>The program's exit code: 0 when every promise is kept.</returns>
    internal static int Run()
    {
        Console.WriteLine($"{"",-34}{"ours",12}{"by hand",12}{"ratio",8}{"at most",9}");
        using (var crowd = new Crowd(Path.Combine(AppContext.BaseDirectory, "assets", "Fonts", "Menu.ttf")))
        {
            var camera = crowd.Build();
            using (var window = GameWindow.Open("Benchmark"))
            {
                window.Resize(new Resolution(Crowd.WIDTH, Crowd.HEIGHT), false);
                CompareFrames("frame in a window, ms", camera, crowd, paint => window.Paint(paint));
            }
            using var surface = SKSurface.Create(new SKImageInfo(Crowd.WIDTH, Crowd.HEIGHT));
            // The false sends PaintByHand down its path for memory, one DrawImage for each tile.
            CompareFrames("frame in memory, ms", camera, crowd, paint => paint(surface.Canvas, false));
            // Hundreds of frames have been drawn by now, so what only the first ones allocate
            // isn't counted.
            Promise("bytes allocated by a frame", BytesPerFrame(() => camera.Draw(surface.Canvas)), 0);
            Promise("pixels that differ", PixelsThatDiffer(surface, camera.Draw, crowd.PaintByHand), 0);
        }
        CompareStarts();
        return _kept ? 0 : 1;
    }

    /// <summary>
    /// Both painters go through the same show, so what the window or surface itself costs is in
    /// both numbers.
    /// </summary>
    private static void CompareFrames(string name, Camera camera, Crowd crowd, Action<Action<SKCanvas, bool>> show)
    {
        // Turn by turn, and of each the quickest turn: a busy machine only ever adds to the time.
        double ours = double.MaxValue, byHand = double.MaxValue;
        for (int round = 0; round < ROUNDS; round++)
        {
            ours = Math.Min(ours, Time(() => show(camera.Draw)));
            byHand = Math.Min(byHand, Time(() => show(crowd.PaintByHand)));
        }
        Compare(name, ours, byHand, MOST_FOR_DRAWING);
    }

    private static double Time(Action frame)
    {
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < FRAMES; i++)
            frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / FRAMES;
    }

    /// <summary>
    /// Counts this thread only. The division drops the remainder, yet a single object of 24 bytes
    /// in ten frames would still show as 2.
    /// </summary>
    private static long BytesPerFrame(Action frame)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < FRAMES; i++)
            frame();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / FRAMES;
    }

    /// <summary>
    /// Both pictures land on the same surface, so the first is copied to an array before the second
    /// is painted over it.
    /// </summary>
    private static int PixelsThatDiffer(SKSurface surface, Action<SKCanvas, bool> ours, Action<SKCanvas, bool> byHand)
    {
        int[] Paint(Action<SKCanvas, bool> paint)
        {
            paint(surface.Canvas, false);
            using var pixels = surface.PeekPixels();
            return pixels.GetPixelSpan<int>().ToArray();
        }
        return Paint(ours).Zip(Paint(byHand)).Count(static pair => pair.First != pair.Second);
    }

    private static void CompareStarts()
    {
        // The median: where several programs begin at once, one of them is now and then quick by chance.
        double[] game = new double[STARTS], empty = new double[STARTS];
        for (int i = 0; i < STARTS; i++)
        {
            empty[i] = StartEmptyWindow();
            game[i] = StartGame();
        }
        Compare("start to first picture, ms", Median(game), Median(empty), MOST_FOR_STARTING);
    }

    /// <summary>
    /// Of 15 values this takes index 7, the eighth smallest. An even number of them would give the
    /// upper of the middle two.
    /// </summary>
    private static double Median(double[] values) => values.Order().ElementAt(values.Length / 2);

    private static double StartEmptyWindow()
    {
        // Starts this very program again. The argument leads it to EmptyWindow.Open, which prints
        // its age and ends, so the output is read only after the exit.
        using var process = Start(Environment.ProcessPath!, EmptyWindow.ARGUMENT);
        return TimeUntil("an empty window has opened", process, () => process.HasExited ? process.StandardOutput.ReadToEnd() : null);
    }

    private static double StartGame()
    {
        // A new folder for each start, so a first picture found in the log belongs to this start.
        string folder = Directory.CreateTempSubdirectory("quillmere").FullName;
        string log = Path.Combine(folder, "Player.log");
        using var process = Start(Path.Combine(AppContext.BaseDirectory, GAME), "--data", folder);
        // Reads the log afresh at each try. A line that goes on with "412 ms" after the prefix
        // would yield "412".
        double time = TimeUntil("the game has shown its first picture", process, () => File.Exists(log)
            ? File.ReadLines(log).FirstOrDefault(static line => line.StartsWith(FIRST_PICTURE, StringComparison.Ordinal))?[FIRST_PICTURE.Length..].Split(' ')[0]
            : null);
        // TimeUntil has waited for the game's end, so the game no longer holds files in here open.
        Directory.Delete(folder, recursive: true);
        return time;
    }

    /// <param name="read">What the program has measured, once it has told.</param>
    private static double TimeUntil(string what, Process process, Func<string?> read)
    {
        string? time = null;
        try
        {
            // The single | matters: read must run even when the process has ended, for the empty
            // window's figure can be had only then. With || the time would stay null.
            Desk.WaitFor(() => process.HasExited | (time = read()) != null, what);
        }
        finally
        {
            process.Kill();
            process.WaitForExit();
        }
        // A null or unreadable time fails to parse and ends up in the exception, along with what
        // the program wrote to its error stream.
        return double.TryParse(time, CultureInfo.CurrentCulture, out double milliseconds) ? milliseconds
            : throw new InvalidOperationException($"A program has ended before {what}: {process.StandardError.ReadToEnd()}");
    }

    private static Process Start(string program, params string[] arguments) =>
        Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;

    /// <summary>
    /// The limit is checked on the exact times, not the rounded ratio: 12 ms against 10 prints 1.20
    /// and passes 1.3.
    /// </summary>
    private static void Compare(string name, double ours, double byHand, double most) =>
        Report(string.Create(CultureInfo.InvariantCulture, $"{name,-34}{ours,12:0.0}{byHand,12:0.0}{ours / byHand,8:0.00}{most,9:0.0}"), ours <= byHand * most);

    /// <summary>
    /// The 20 blanks span the columns "by hand" and "ratio", so the limit stands under "at most".
    /// </summary>
    private static void Promise(string name, long ours, long most) => Report($"{name,-34}{ours,12}{"",20}{most,9}", ours <= most);

    private static void Report(string line, bool kept)
    {
        _kept &= kept;
        Console.WriteLine(kept ? line : line + "  TOO MUCH");
    }
}
