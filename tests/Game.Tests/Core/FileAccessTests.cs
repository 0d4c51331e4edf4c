/*
 * Checks the file helpers of IOWrapper against a real temporary folder. xUnit builds a new
 * instance for each test case, so the constructor and Dispose frame each one with a folder and a
 * log of its own.
 */
namespace Quillmere.Tests;

public sealed class FileAccessTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("quillmere-files-").FullName;
    private readonly List<string> _log = [];

    public FileAccessTests()
    {
        IOWrapper.Init(new IOHandler());
        Log.Written += _log.Add;
    }

    public void Dispose()
    {
        // Log.Written is static and would go on filling this list after the test. The new delegate
        // equals the one added, since target and method are the same.
        Log.Written -= _log.Add;
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData("a/", "/b", "a/b")]
    [InlineData("a//", "b", "a/b")]
    [InlineData("", "b", "/b")]
    [InlineData("a", "", "a/")]
    public void Paths_are_joined_with_one_slash(string first, string second, string joined) =>
        Assert.Equal(joined, IOWrapper.CombinePaths(first, second));

    [Fact]
    public void Only_whole_names_in_this_folder_are_listed()
    {
        // GetFiles is compared by exact text, so the expected path is joined by CombinePaths too.
        // The other entries would slip in if the pattern matched a part of a name, took folders or
        // went down into them.
        string settings = IOWrapper.CombinePaths(_folder, "a.json");
        IOWrapper.WriteFileContents(settings, "{}");
        IOWrapper.WriteFileContents(settings + ".meta", "{}");
        Directory.CreateDirectory(settings + ".d");
        IOWrapper.WriteFileContents(IOWrapper.CombinePaths(settings + ".d", "b.json"), "{}");
        Assert.Equal([settings], IOWrapper.GetFiles(_folder, "*.json"));
    }

    [Fact]
    public void A_missing_folder_is_logged_and_a_missing_file_is_not()
    {
        IOWrapper.DeleteFile(Path.Combine(_folder, "gone"));
        Assert.Empty(_log);

        string nowhere = Path.Combine(_folder, "nowhere");
        IOWrapper.DeleteFile(Path.Combine(nowhere, "gone"));
        Assert.Empty(IOWrapper.GetFiles(nowhere, "*"));
        // Exactly two lines in this order: both calls must return normally and log once.
        Assert.Collection(_log,
            line => Assert.StartsWith("ERROR: Failed to delete file, reason: ", line),
            line => Assert.StartsWith("ERROR: Failed to get files, reason: ", line));
    }
}
