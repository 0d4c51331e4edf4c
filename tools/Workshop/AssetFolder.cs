namespace Quillmere.Workshop;

/// <summary>The folder that the game loads from. A file that already has the wanted bytes is left alone.</summary>
public sealed class AssetFolder(string root)
{
    public int Written { get; private set; }
    public int Unchanged { get; private set; }

    public static AssetFolder OfThisRepository()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Quillmere.slnx")))
                return new AssetFolder(Path.Combine(folder.FullName, "assets"));
        throw new DirectoryNotFoundException("The workshop must run from inside the repository.");
    }

    public string PathOf(string name) => Path.Combine(root, name);

    /// <param name="name">Path under assets/, with extension: "Sprites/System/system3.png".</param>
    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        string path = PathOf(name);
        if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes))
        {
            Unchanged++;
            return;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
        Written++;
        Console.WriteLine(name);
    }
}
