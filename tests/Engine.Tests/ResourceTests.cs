/*
 * Checks the loading of resources and the writing of the log against real files in a temporary
 * folder that each test gets for itself. The constructor listens to the log, so that tests can
 * count the complaints. Dispose takes the listener off the static event, resets the host and
 * deletes the folder.
 */
using SkiaSharp;

namespace Quillmere.Engine.Tests;

public sealed class ResourceTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("quillmere-").FullName;
    private readonly List<string> _logged = [];

    public ResourceTests() => Log.Written += _logged.Add;

    public void Dispose()
    {
        Log.Written -= _logged.Add;
        Host.Reset();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData("Data/Magic Whoosh 1 (0.05)")]
    [InlineData("Data\\magic whoosh 1 (0.05)")]
    [InlineData("/data//Magic Whoosh 1 (0.05)")]
    public void Names_hold_dots_and_blanks_and_forgive_slashes_and_capitals(string path)
    {
        Write("first/Data/Magic Whoosh 1 (0.05).txt", "old");
        // The same name in two folders: the one added later wins. The dot in (0.05) belongs to the
        // name and doesn't start an extension.
        Write("second/Data/Magic Whoosh 1 (0.05).txt", "new");
        Resources.AddFolder(Path.Combine(_folder, "first"));
        Resources.AddFolder(Path.Combine(_folder, "second"));
        Assert.Equal("new", Resources.Text(path));
    }

    [Theory]
    [InlineData("no picture")]
    [InlineData("")]
    public void What_is_missing_or_damaged_gives_none(string damaged)
    {
        Write("Sprites/Broken.png", damaged);
        Resources.AddFolder(_folder);
        Assert.Null(Resources.Texture("Sprites/Nowhere"));
        Assert.Null(Resources.Clip("Sound/Nowhere"));
        Assert.Null(Resources.Text("Data/Nowhere"));
        // What is missing is no cause for complaint. A file that exists but can't be read, even an
        // empty one, also gives null but is named in the log once.
        Assert.Empty(_logged);
        Assert.Null(Resources.Texture("Sprites/Broken"));
        Assert.Contains("Broken", Assert.Single(_logged));
        Assert.Throws<DirectoryNotFoundException>(() => Resources.AddFolder(Path.Combine(_folder, "Nowhere")));
    }

    [Fact]
    public void Only_pictures_that_nobody_saw_lately_are_freed_and_they_come_back_when_someone_looks()
    {
        Paint(SKColors.Red);
        Resources.AddFolder(_folder);
        var texture = Resources.Texture("Square")!;
        byte[] red = texture.ToPng();
        // The file changes behind the texture's back, so its bytes tell whether they were kept or
        // read again.
        Paint(SKColors.Blue);

        Resources.FreeUnused();
        Assert.Equal(red, texture.ToPng());

        // Right after use the picture survives FreeUnused. Eleven seconds of frames without a look
        // are enough to let it go, and ToPng then reads the blue file. The Texture object stays
        // the same, so those who hold it needn't ask again.
        for (int second = 0; second < 11; second++)
            Host.Frame(1);
        Resources.FreeUnused();
        Assert.NotEqual(red, texture.ToPng());
        Assert.Same(texture, Resources.Texture("Square"));
    }

    [Fact]
    public void The_log_counts_what_is_said_again_and_keeps_the_run_before()
    {
        string file = Path.Combine(_folder, "Player.log");
        foreach (string[] run in (string[][])[["rain", "rain", "rain", "sun", "sun"], ["snow"]])
        {
            Log.OpenFile(file);
            // Repeated lines are folded into one and a count, and the count of the last ones, sun,
            // must be in the file too once it is closed. Opening the log for the second run moves
            // the first run's file to Player-before.log.
            Array.ForEach(run, Log.Write);
            Log.CloseFile();
        }

        Assert.Equal(["rain", "(3 times)", "sun", "(2 times)"], File.ReadAllLines(Path.Combine(_folder, "Player-before.log")));
        Assert.Equal(["snow"], File.ReadAllLines(file));
    }

    private void Paint(SKColor color)
    {
        using var bitmap = new SKBitmap(8, 8);
        bitmap.Erase(color);
        File.WriteAllBytes(Path.Combine(_folder, "Square.png"), bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray());
    }

    private void Write(string name, string text)
    {
        string path = Path.Combine(_folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
