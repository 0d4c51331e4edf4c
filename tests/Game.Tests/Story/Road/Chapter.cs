namespace Quillmere.Tests.Story;

/// <summary>The main road through one chapter, from its title to that of the next. Whoever writes one has to enter it nowhere.</summary>
/// <param name="quest">Its main quest, which is done in the end.</param>
internal abstract class Chapter(int number, int quest)
{
    internal int Number => number;

    internal int Quest => quest;

    /// <summary>Where to begin as long as nobody has written the chapter before.</summary>
    internal virtual MadeUpStart? Start => null;

    internal abstract void Play(Guide guide);
}

/// <summary>
/// The beginning of a chapter for somebody who has not played up to it: the party of its preset, its hour, its letter and its
/// quest, and every switch of the chapters before it.
/// </summary>
internal sealed record MadeUpStart(int Map, int X, int Y)
{
    private const int CLOCK = 10, CHAPTER = 11, FIRST_SWITCH = 600, SWITCHES_A_CHAPTER = 40, FIRST_LETTER = 201, SATCHEL = 8;
    private const int PILLAR_OF_THE_ORCHARDS = 327, AWAKE = 9;

    /// <summary>By chapter. There is no letter in the fourth.</summary>
    private static readonly int[] HOURS = [16, 17, 18, 19, 20, 20, 21, 22, 23, 24];

    internal int[] Switches { get; init; } = [];

    internal int[] Items { get; init; } = [];

    internal Guide Enter(Chapter chapter)
    {
        var game = GameRun.FromTitle();
        int letters = HOURS[chapter.Number] - HOURS[0];
        foreach (int id in Enumerable.Range(FIRST_SWITCH, SWITCHES_A_CHAPTER * chapter.Number).Concat(Switches))
            MainData.SetSwitch(id, true);
        MainData.SetVariable(CLOCK, HOURS[chapter.Number]);
        MainData.SetVariable(CHAPTER, chapter.Number);
        MainData.SetVariable(PILLAR_OF_THE_ORCHARDS, AWAKE);
        var player = MainData.PlayerData;
        (player.Chapter, player.ElvenArtifactStatus) = ($"{chapter.Number}", (ElvenArtifactStatus)letters);
        player.AddQuest(new QuestStatus { QuestId = chapter.Quest });
        foreach (int item in Items.Append(SATCHEL).Concat(letters < 8 ? [FIRST_LETTER + letters] : []))
            player.AddItem(item, 1);
        // The presets are counted from 1, and this is the one of the chapter before.
        PlayerSettings.DebugStartOnMap(chapter.Number, Map, X, Y);
        player.AutosaveDisabled = false;
        MainData.SetSwitch(Flight.FLYING_UNLOCKED_SWITCH_ID, chapter.Number > 7);
        return new Guide(game.UntilScene<SceneMap>());
    }
}
