using Quillmere.Tests.Menus;

namespace Quillmere.Tests.Story;

/// <summary>How a chapter went.</summary>
/// <param name="Files">The player's, at its end.</param>
/// <param name="Level">Duvo's, at its end.</param>
internal sealed record Milestone(Dictionary<string, byte[]> Files, int Level, TimeSpan Time, IReadOnlyList<Encounter> Battles);

/// <summary>
/// The adventure from New Game, with every battle fought and nothing set by hand. Each chapter is played once in a run of the
/// tests and saved at its end; whoever begins there starts the program anew and loads. With FILM=3 in the environment every page of
/// chapter 3 is photographed, with FILM=Pim every page of the test that has this word in its name. DIFFICULTY=Expert plays on Expert.
/// </summary>
internal static class MainRoad
{
    internal static readonly SortedDictionary<int, Chapter> Chapters = new(typeof(Chapter).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(Chapter))).Select(static type => (Chapter)Activator.CreateInstance(type)!)
        .ToDictionary(static chapter => chapter.Number));

    // A chapter that fails, fails once for everyone who waits for it.
    private static readonly Dictionary<int, Lazy<Milestone>> _milestones =
        Chapters.Values.ToDictionary(static chapter => chapter.Number, static chapter => new Lazy<Milestone>(() => PlayThrough(chapter)));

    private static string? Wanted => Environment.GetEnvironmentVariable("FILM");

    private static string Difficulty => Environment.GetEnvironmentVariable("DIFFICULTY") ?? "Normal";

    internal static Milestone EndOf(int chapter) => _milestones[chapter].Value;

    /// <summary>A game in which this chapter has just opened.</summary>
    internal static Guide Before(int chapter) => chapter == 0 ? NewGame() : After(chapter - 1);

    /// <summary>A game in which this chapter has just been played to its end.</summary>
    internal static Guide After(int chapter) => Load(EndOf(chapter).Files);

    private static Guide NewGame() =>
        new(GameRun.FromTitle().Choose("New").UntilScene<DifficultySelectionScreen>().Choose(Difficulty).UntilScene<SceneMap>());

    private static Guide Load(Dictionary<string, byte[]> files)
    {
        var game = GameRun.FromStart();
        Directory.CreateDirectory(game.PersistentFolder);
        foreach (var (name, bytes) in files)
            File.WriteAllBytes(Path.Combine(game.PersistentFolder, name), bytes);
        game.Restart().OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Press(GameButton.Action).UntilScene<SceneMap>();
        return new Guide(game).Film(Wanted is { } words && TestContext.Current.TestMethod?.MethodName.Contains(words) == true ? words : null);
    }

    private static Milestone PlayThrough(Chapter chapter)
    {
        using var guide = Before(chapter.Number).Film(Wanted == $"{chapter.Number}" ? $"chapter{chapter.Number}" : null).WithErrands();
        chapter.Play(guide);
        var battles = guide.Fighter.Battles;
        // The last chapter ends on the title screen, where there is no party.
        if (GameScene.CurrentScene is TitleScreen)
            return new([], battles[^1].Level, guide.Game.Elapsed, battles);
        guide.Settle().HasDone(chapter.Quest);
        Assert.Equal($"{chapter.Number + 1}", MainData.PlayerData.Chapter);
        // The save comes a moment after the level-up screen.
        guide.Game.Seconds(1);
        Assert.Equal($"{chapter.Number + 1}", SavedGames.Find(SaveNames.ForAutosave(MainData.PlaythroughId))?.SaveTitle.Chapter);
        return new(Save(guide.Game), MainData.PlayerData.Party[0].Level, guide.Game.Elapsed, battles);
    }

    private static Dictionary<string, byte[]> Save(GameRun game)
    {
        game.OpenMenu("Save").UntilScene<SaveMenu>().Press(GameButton.Action).Frames(10);
        if (game.Texts.Contains("Yes"))
            game.Choose("Yes");
        game.UntilScene<PartyMenu>();
        // Without the autosaves, "Continue" can only find this one.
        return Directory.GetFiles(game.PersistentFolder).Where(static file => !SaveNames.IsOfAutosave(Path.GetFileName(file)))
            .ToDictionary(static file => Path.GetFileName(file), File.ReadAllBytes);
    }
}
