using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>Some change while they fight. The scripts of their fights know by heart where on these sheets they then stand.</summary>
internal static class MonsterSheets
{
    private const string A = "MonsterSheetA", B = "MonsterSheetB";

    /// <summary>Whose strip it is, where it lies, and how far from the corner of the first cell the script shows it.</summary>
    public static readonly (int Enemy, Creature Look, string Sheet, int X, int Y, int Right, int Down)[] Stages =
    [
        .. Enumerable.Range(1, 3).Select(swollen =>
            (101, Sketch.Of("Arger", 32, 64, (0, 0), s => Ardel.Arger(s, swollen)), A, 128 * (swollen - 1), 384, 0, -16)),
        .. Enumerable.Range(1, 4).Select(age =>
            (600, Sketch.Of("Nash", 32, 32, (0, 0), s => Nash.AtTheDoor(s, age)), A, 128 * (age + 1), 352, 0, 0)),
        (275, Menagerie.Of("Jar of Summer"), A, 896, 288, 0, 0),
        (276, Menagerie.Of("Jar of Thunder"), A, 0, 320, 0, 0),
        (703, Menagerie.Of("Jar of Winter"), A, 128, 320, 0, 0),
        (277, Menagerie.Of("Jar of Landslides"), A, 256, 320, 0, 0),
        (278, Octavia.ForWarriors.Changed!, A, 256, 576, 0, 0),
        (279, Octavia.ForBards.Changed!, A, 768, 576, 0, 0),
        (280, Octavia.ForArchers.Changed!, A, 256, 640, 0, 0),
        (281, Octavia.ForMages.Changed!, A, 768, 640, 0, 0),
        (302, Baramon.Stage(1), B, 512, 96, 0, -16),
        (302, Baramon.Stage(2), B, 0, 544, 0, -32),
        (302, Baramon.Stage(3), B, 0, 704, 0, -32),
        (196, Named.Storm, B, 640, 640, -16, -48),
    ];

    public static void Fill(AssetFolder assets)
    {
        foreach (var (name, height) in new[] { (A, 736), (B, 864) })
        {
            var sheet = new Canvas(1024, height);
            foreach (var stage in Stages.Where(stage => stage.Sheet == name))
                sheet.Draw(stage.Look.Strip(), stage.X, stage.Y);
            assets.Picture($"Battle/{name}", sheet);
        }
        foreach (var binding in Lifeline.Bindings)
            assets.Picture($"Battle/{binding.Name}", binding.Strip());
    }
}
