using System.Diagnostics;
using SkiaSharp;

namespace Quillmere.Benchmarks;

/// <summary>The game without a window, begun where a developer wishes, with a folder of its own that is gone afterwards.</summary>
internal sealed class Sandbox : IDisposable
{
    public const double FRAME = 1 / 60.0;

    private const int ROUNDS = 40, FRAMES = 15;

    /// <summary>Takes the player's files, and assets that stand in for the game's own.</summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("quillmere-benchmark-").FullName;

    public static void Frames(int count)
    {
        for (int i = 0; i < count; i++)
            Host.Frame(FRAME);
    }

    /// <summary>What the next frames take, in milliseconds.</summary>
    public static (double Update, double Picture) TimeAFrame()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Display.Width, Display.Height));
        return (Best(static () => Host.Frame(FRAME)), Best(() => Camera.Main!.Draw(surface.Canvas)));
    }

    public void PutData(string name, string text)
    {
        string path = Path.Combine(Folder, "Data", name + ".json");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    public void Start(GameConfiguration wish)
    {
        PutData("gameConfiguration", Json.Write(new GameConfigurationContainer { Data = [wish] }));
        Startup.StartOver();
        Dice.Seed(1);
        Files.PersistentFolder = Folder;
        Display.Window = new MemoryWindow();
        Startup.SetStage(Path.Combine(AppContext.BaseDirectory, "assets"), Folder);
    }

    public void Dispose()
    {
        World.Quit();
        Startup.StartOver();
        Directory.Delete(Folder, recursive: true);
    }

    // The quickest of many rounds: a busy machine only ever adds to the time.
    private static double Best(Action frame)
    {
        double best = double.MaxValue;
        for (int round = 0; round < ROUNDS; round++)
        {
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < FRAMES; i++)
                frame();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds / FRAMES);
        }
        return best;
    }
}
