using System.Diagnostics;

namespace Quillmere.Desktop;

/// <summary>Opens the window, starts the game and runs its frames until the window closes.</summary>
public static class Program
{
    private const string TITLE = "Quillmere";
    private const int FAILED = 1;

    public static int Main(string[] arguments)
    {
        long start = Stopwatch.GetTimestamp();
        try
        {
            Files.PersistentFolder = PersistentFolder.Choose(arguments);
            Log.OpenFile(Path.Combine(Files.PersistentFolder, "Player.log"));
            // The first text needs them, and listing them takes as long as opening the window.
            _ = Task.Run(SystemFonts.Search);
            using var window = GameWindow.Open(TITLE);
            return Run(window, start);
        }
        catch (NoDisplayException problem)
        {
            Log.Error(problem.Message);
            Console.Error.WriteLine(problem.Message);
            return FAILED;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(TITLE + " can't write into its folder: " + problem.Message);
            return FAILED;
        }
        finally
        {
            Log.CloseFile();
        }
    }

    private static int Run(GameWindow window, long start)
    {
        Display.Window = window;
        try
        {
            string assets = Path.Combine(AppContext.BaseDirectory, "assets");
            Startup.SetStage(assets);
            window.ShowIcon(Path.Combine(assets, "Icon.png"));
            Host.Frame(Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        catch (Exception problem)
        {
            Log.Error(problem.ToString());
            Console.Error.WriteLine(problem);
            window.ShowError(TITLE, "The game can't start: " + problem.Message);
            return FAILED;
        }
        window.Paint();
        RunFrames(window);
        World.Quit();
        return 0;
    }

    private static void RunFrames(GameWindow window)
    {
        // Searching for devices takes a while, so the first picture doesn't wait for it.
        using var sound = SoundDevice.Open();
        using var gamepads = new Gamepads();
        var controls = new Controls(window, gamepads) { MouseIsFinger = PlatformSettings.EnableTouchInput };
        var pace = new Pace();
        long last = Stopwatch.GetTimestamp();
        while (controls.ReadEvents() && !window.Closing)
        {
            long now = Stopwatch.GetTimestamp();
            double seconds = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
            last = now;
            sound.PlayUnheard(seconds);
            try
            {
                Host.Frame(seconds);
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
}
