using System.Security.Cryptography;
using System.Text;

namespace Quillmere.Workshop.Sound;

/// <summary>
/// Clips that were made before, each under the fingerprint of its recipe: the score and the code that plays it.
/// It stands in the obj folder, so a clean checkout plays everything once.
/// </summary>
sealed class Shelf(string workshop)
{
    const string MUSIC_QUALITY = "3", EFFECT_QUALITY = "4";
    static readonly string[] STUDIO = ["Studio", "Instruments", "Score"];

    readonly string _folder = Directory.CreateDirectory(Path.Combine(workshop, "obj", "Sound")).FullName;
    readonly string _orchestra = SourceOf(workshop, STUDIO), _effects = SourceOf(workshop, [.. STUDIO, "Effects"]);

    public byte[] Music(string title) => Take(_orchestra + Score.TextOf(title) + Score.TextOf("themes") + title, () =>
    {
        Arrangement piece = new(Score.Open(title));
        return Wave.PackOgg(new Performance(piece).Play(), MUSIC_QUALITY, title).Bytes;
    });

    public byte[] Effect(string name) => Take(_effects + name, () => Wave.PackOgg(Effects.All[name](), EFFECT_QUALITY, name).Bytes);

    byte[] Take(string recipe, Func<byte[]> make)
    {
        string path = Path.Combine(_folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(recipe))) + ".ogg");
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        byte[] clip = make();
        string unfinished = path + ".part";
        File.WriteAllBytes(unfinished, clip);
        File.Move(unfinished, path, overwrite: true);
        return clip;
    }

    static string SourceOf(string workshop, string[] folders) => string.Concat(folders
        .SelectMany(folder => Directory.GetFiles(Path.Combine(workshop, "Sound", folder), "*.cs").Order(StringComparer.Ordinal))
        .Select(File.ReadAllText));
}
