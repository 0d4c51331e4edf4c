/*
 * Lists a recipe for each clip by its asset path, has the shelf fetch or make them in parallel,
 * and writes the results.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>Plays every score into assets/Music and makes every effect in assets/Sound.</summary>
static class SoundRoom
{
    public static void Fill(AssetFolder assets)
    {
        if (!Wave.CanPack)
        {
            Console.Error.WriteLine("Music and sounds stay as they are: making them needs oggenc and oggdec (vorbis-tools), which are not on the PATH.");
            return;
        }
        Shelf shelf = new(assets.PathOf("../tools/Workshop"));
        var music = Score.Names.Select(title => ($"Music/{title}.ogg", (Func<byte[]>)(() => shelf.Music(title))));
        var effects = Effects.All.Keys.Select(name => ($"Sound/{name}.ogg", (Func<byte[]>)(() => shelf.Effect(name))));
        // The clips are made on several threads, but this loop alone writes them, one by one and
        // in order: music first, then effects.
        foreach ((string name, byte[] clip) in music.Concat(effects).AsParallel().AsOrdered().Select(clip => (clip.Item1, clip.Item2())))
            assets.Write(name, clip);
    }
}
