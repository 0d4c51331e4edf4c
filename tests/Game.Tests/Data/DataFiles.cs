/*
 * Writes the given texts into a temporary folder and adds it to the resources, resetting the
 * static state of Host and Database before and after.
 */
using Quillmere.Engine;

namespace Quillmere.Tests;

/// <summary>A game whose only resources are the texts a test gives it.</summary>
internal sealed class DataFiles : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("quillmere-data-").FullName;

    /// <param name="files">("Data/items", "{…}")</param>
    public DataFiles(params (string Name, string Text)[] files)
    {
        Reset();
        foreach (var (name, text) in files)
        {
            string path = Path.Combine(_folder, name + ".json");
            // Names contain folders, as in "Data/items", and WriteAllText doesn't create them.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
        }
        Resources.AddFolder(_folder);
    }

    public void Dispose()
    {
        // The shared state is reset first, then the folder is deleted.
        Reset();
        Directory.Delete(_folder, recursive: true);
    }

    private static void Reset()
    {
        Host.Reset();
        Database.StartOver();
    }
}
