using System.Text;
using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>
/// What the game brings along, found by path without extension: "Sprites/Title/Sky", "Sound/Item1".
/// "/" and "\" are the same, and so are upper and lower case. What is missing gives none, never an exception.
/// </summary>
public static class Resources
{
    private const double SECONDS_UNTIL_UNUSED = 10;

    private static readonly string[] EXTENSIONS = [".png", ".ogg", ".json", ".txt", ".tsv", ".ttf"];

    private static readonly Dictionary<string, string> _files = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, Func<Node>> _templates = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, Texture> _textures = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, SoundClip> _clips = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, Font> _fonts = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Makes the files of a folder known. A later folder's file stands in for an earlier one's of the same name.</summary>
    /// <exception cref="DirectoryNotFoundException">There is no such folder.</exception>
    public static void AddFolder(string folder)
    {
        var root = new DirectoryInfo(folder);
        if (!root.Exists)
            throw new DirectoryNotFoundException("The folder with the game's pictures, sounds and texts is missing: " + folder);
        foreach (var file in root.EnumerateFiles("*", SearchOption.AllDirectories))
        {
            string extension = file.Extension.ToLowerInvariant();
            if (!EXTENSIONS.Contains(extension))
                continue;
            string name = Path.GetRelativePath(folder, file.FullName);
            _files[Normalise(name[..^extension.Length]) + extension] = file.FullName;
        }
    }

    public static Texture? Texture(string path) => Load(_textures, path, ".png", Engine.Texture.FromFile);

    public static SoundClip? Clip(string path) => Load(_clips, path, ".ogg", static (name, file) => new SoundClip(name, file));

    public static Font? Font(string path) =>
        Load(_fonts, path, ".ttf", static (name, file) => new Font(name, new Lazy<SKTypeface>(() => Typeface(file)), ofIdeographs: false));

    /// <summary>A whole text file, whatever kind of text it is.</summary>
    public static string? Text(string path)
    {
        string name = Normalise(path);
        foreach (string extension in (ReadOnlySpan<string>)[".json", ".txt", ".tsv"])
            if (_files.TryGetValue(name + extension, out string? file))
                return File.ReadAllText(file, Encoding.UTF8);
        return null;
    }

    /// <summary>The names, without folder and extension, of all sounds in a folder.</summary>
    public static IEnumerable<string> NamesIn(string folder, string extension)
    {
        string start = Normalise(folder) + "/";
        return _files.Keys
            .Where(name => name.StartsWith(start, StringComparison.OrdinalIgnoreCase) && name.EndsWith(extension, StringComparison.OrdinalIgnoreCase))
            .Select(name => name[start.Length..^extension.Length]);
    }

    /// <summary>Tells how to build the nodes that code asks for by path.</summary>
    public static void AddTemplate(string path, Func<Node> build) => _templates[Normalise(path)] = build;

    public static Node? Instantiate(string path) => _templates.TryGetValue(Normalise(path), out var build) ? build() : null;

    /// <summary>Lets go of pictures that were not seen lately and of sounds that don't play. They come back when they are needed.</summary>
    public static void FreeUnused()
    {
        foreach (var texture in _textures.Values)
            if (Clock.Now - texture.SeenAt > SECONDS_UNTIL_UNUSED)
                texture.LetGo();
        foreach (var clip in _clips.Values)
            clip.LetGoUnlessPlaying();
    }

    public static void Clear()
    {
        _files.Clear();
        _templates.Clear();
        foreach (var texture in _textures.Values)
            texture.Dispose();
        _textures.Clear();
        _clips.Clear();
        _fonts.Clear();
    }

    private static T? Load<T>(Dictionary<string, T> kept, string path, string extension, Func<string, string, T> read) where T : class
    {
        if (kept.TryGetValue(path, out var value))
            return value;
        if (!_files.TryGetValue(Normalise(path) + extension, out string? file))
            return null;
        try
        {
            value = read(Path.GetFileNameWithoutExtension(file), file);
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"{file} can't be used: {problem.Message}");
            return null;
        }
        kept[path] = value;
        return value;
    }

    // Opened by the first text: a language needs some of the typefaces, and a screen fewer.
    private static SKTypeface Typeface(string file)
    {
        if (SKTypeface.FromFile(file) is { } typeface)
            return typeface;
        Log.Error($"{file} can't be used: not a typeface");
        return SKTypeface.Default;
    }

    private static string Normalise(string path)
    {
        string name = path.Replace('\\', '/');
        while (name.Contains("//"))
            name = name.Replace("//", "/");
        return name.Trim('/');
    }
}
