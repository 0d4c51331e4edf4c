using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quillmere.Desktop;

/// <summary>Opens the window, starts the game and runs its frames until the window closes.</summary>
public static class Program
{
    private const string TITLE = "Quillmere";
    private const int FAILED = 1;

    private static readonly TimeSpan TIME_TO_END = TimeSpan.FromSeconds(5);

    private static readonly string ASSETS = Path.Combine(AppContext.BaseDirectory, "assets");

    public static int Main(string[] arguments)
    {
        long start = Stopwatch.GetTimestamp();
        try
        {
            PersistentFolder.Open(arguments);
            // Both take a while, and the first picture needs them. The window opens meanwhile.
            var assets = Task.Run(static () => Resources.AddFolder(ASSETS));
            _ = Task.Run(SystemFonts.Search);
            using var window = GameWindow.Open(TITLE);
            assets.GetAwaiter().GetResult();
            // Whoever ends the program from outside gets the same as by closing the window.
            using var interrupt = CloseOn(PosixSignal.SIGINT, window);
            using var end = CloseOn(PosixSignal.SIGTERM, window);
            WaylandDesktop.WhenItEnds(window.WaylandDisplay, EndSoon);
            Begin(window, start);
            RunFrames(window);
            World.Quit();
            return 0;
        }
        catch (AlreadyRunningException problem)
        {
            Resources.AddFolder(ASSETS);
            string text = Localization.LocalizeBeforeStart(problem.Message);
            Console.Error.WriteLine(text);
            // Some systems have no other letters than these for a message.
            GameWindow.ShowMessage(TITLE, text == problem.Message ? text : $"{text}\n\n{problem.Message}");
            return FAILED;
        }
        catch (Exception problem)
        {
            Explain(problem);
            return FAILED;
        }
        finally
        {
            Log.CloseFile();
        }
    }

    /// <summary>How long ago the system started this program, in milliseconds.</summary>
    internal static double Age()
    {
        using var self = Process.GetCurrentProcess();
        return (DateTime.Now - self.StartTime).TotalMilliseconds;
    }

    private static void Begin(GameWindow window, long start)
    {
        Display.Window = window;
        Startup.SetStage();
        window.ShowIcon(Path.Combine(ASSETS, "Icon.png"));
        Host.Frame(Stopwatch.GetElapsedTime(start).TotalSeconds);
        window.Paint();
        Log.Write($"First picture after {Age():0} ms");
    }

    private static void RunFrames(GameWindow window)
    {
        var preparations = Task.Run(Startup.PrepareForPlay);
        window.Rehearse();
        // Searching for devices takes a while, so the first picture doesn't wait for it.
        using var sound = SoundDevice.Open();
        using var gamepads = new Gamepads();
        var controls = new Controls(window, gamepads, sound) { MouseIsFinger = PlatformSettings.EnableTouchInput };
        var pace = new Pace();
        long last = Stopwatch.GetTimestamp();
        while (controls.ReadEvents() && !window.Closing)
        {
            // Better to end now than hours later, when the damaged file is needed.
            if (preparations.IsFaulted)
                preparations.GetAwaiter().GetResult();
            long now = Stopwatch.GetTimestamp();
            double seconds = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
            last = now;
            sound.Update(seconds);
            try
            {
                Host.Frame(seconds);
                if (pace.MayPaint())
                    window.Paint();
            }
            catch (Exception problem)
            {
                // One bad frame must not cost the player an evening.
                Log.Error(problem.ToString());
            }
            pace.Wait(window.TargetFrameRate);
        }
    }

    private static PosixSignalRegistration CloseOn(PosixSignal signal, GameWindow window) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        window.Close();
        EndSoon();
    });

    /// <summary>Whatever becomes of the window: a library below it can wait for ever for a desktop that is gone.</summary>
    private static void EndSoon() => Task.Delay(TIME_TO_END).ContinueWith(static _ =>
    {
        Log.Warning("The window doesn't close, so the program ends without it.");
        // What is saved by now is whole, and nothing else could be saved any more.
        Process.GetCurrentProcess().Kill();
    }, TaskScheduler.Default);

    private static void Explain(Exception problem)
    {
        Log.Error(problem.ToString());
        Console.Error.WriteLine($"{TITLE} can't go on: {problem.Message}");
        if (problem is not NoDisplayException)
            GameWindow.ShowMessage(TITLE, "The game can't go on.\n\n" + problem.Message.Replace(": ", ":\n"));
    }
}
