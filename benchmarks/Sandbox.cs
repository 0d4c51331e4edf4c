using System.Runtime.CompilerServices;
using Quillmere.Tests;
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

    /// <summary>Runs frames until it is so. What never comes ends the program with a word.</summary>
    public static void Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") => Desk.WaitFor(() =>
    {
        Frames(1);
        return condition();
    }, what);

    /// <summary>
    /// What the next frames take, in milliseconds. Updates and pictures take turns as they do in play: updates in a row would find
    /// everything in the processor's cache. Of many rounds the quickest counts, for a busy machine only ever adds to the time.
    /// </summary>
    public static (double Update, double Picture) TimeAFrame()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Display.Width, Display.Height));
        double bestUpdate = double.MaxValue, bestPicture = double.MaxValue;
        for (int round = 0; round < ROUNDS; round++)
        {
            double update = 0, picture = 0;
            for (int i = 0; i < FRAMES; i++)
            {
                update += Measure.Once(static () => Host.Frame(FRAME));
                picture += Measure.Once(() => Camera.Main!.Draw(surface.Canvas));
            }
            (bestUpdate, bestPicture) = (Math.Min(bestUpdate, update), Math.Min(bestPicture, picture));
        }
        return (bestUpdate / FRAMES, bestPicture / FRAMES);
    }

    public void PutData(string name, string text)
    {
        string path = Path.Combine(Folder, "Data", name + ".json");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    /// <param name="setSwitches">Makes another build of it than the usual one.</param>
    public void Start(GameConfiguration wish, Action? setSwitches = null)
    {
        PutData("gameConfiguration", Json.Write(new GameConfigurationContainer { Data = [wish] }));
        Startup.StartOver();
        setSwitches?.Invoke();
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
}
