using Quillmere.Tests.Menus;

namespace Quillmere.Tests.Story;

/// <summary>
/// The adventure from New Game. Each chapter is played once in a run of the tests and saved at its end; whoever begins there
/// starts the program anew and loads. With FILM=3 in the environment every page of chapter 3 is photographed,
/// with FILM=Pim every page of the test that has this word in its name.
/// </summary>
internal static class MainRoad
{
    internal static readonly SortedDictionary<int, Chapter> Chapters = new(typeof(Chapter).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(Chapter))).Select(static type => (Chapter)Activator.CreateInstance(type)!)
        .ToDictionary(static chapter => chapter.Number));

    // A chapter that fails, fails once for everyone who waits for it.
    private static readonly Dictionary<int, Lazy<Dictionary<string, byte[]>>> _saves =
        Chapters.Values.ToDictionary(static chapter => chapter.Number, static chapter => new Lazy<Dictionary<string, byte[]>>(() => PlayThrough(chapter)));

    private static string? Wanted => Environment.GetEnvironmentVariable("FILM");

    /// <summary>A game in which this chapter has just opened.</summary>
    internal static Guide Before(int chapter) =>
        chapter == 0 ? NewGame()
        : Chapters.ContainsKey(chapter - 1) ? After(chapter - 1)
        : (Chapters[chapter].Start ?? throw new InvalidOperationException($"Nothing leads to chapter {chapter}. Give it a Start.")).Enter(Chapters[chapter]);

    /// <summary>A game in which this chapter has just been played to its end.</summary>
    internal static Guide After(int chapter) => Load(_saves[chapter].Value);

    /// <summary>Starts the program with these files of the player's, and continues.</summary>
    internal static Guide Load(Dictionary<string, byte[]> files)
    {
        var game = GameRun.FromStart();
        Directory.CreateDirectory(game.PersistentFolder);
        foreach (var (name, bytes) in files)
            File.WriteAllBytes(Path.Combine(game.PersistentFolder, name), bytes);
        game.Restart().OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Press(GameButton.Action).UntilScene<SceneMap>();
        return new Guide(game).Film(Wanted is { } words && TestContext.Current.TestMethod?.MethodName.Contains(words) == true ? words : null);
    }

    internal static void Play(int chapter) => _ = _saves[chapter].Value;

    internal static Guide NewGame() =>
        new(GameRun.FromTitle().Choose("New").UntilScene<DifficultySelectionScreen>().Press(GameButton.Action).UntilScene<SceneMap>());

    /// <returns>The player's files at its end.</returns>
    internal static Dictionary<string, byte[]> Finish(Chapter chapter, Guide guide)
    {
        // The last chapter has paid, and the next is not begun empty-handed.
        if (guide.IsInEarnest && chapter.Number > 0)
            guide.Errands.Run(doors: 3);
        chapter.Play(guide);
        // The last chapter ends on the title screen.
        if (GameScene.CurrentScene is TitleScreen)
            return [];
        guide.Settle().HasDone(chapter.Quest);
        Assert.Equal($"{chapter.Number + 1}", MainData.PlayerData.Chapter);
        return Save(guide.Game);
    }

    private static Dictionary<string, byte[]> PlayThrough(Chapter chapter)
    {
        using var guide = Before(chapter.Number);
        return Finish(chapter, guide.Film(Wanted == $"{chapter.Number}" ? $"chapter{chapter.Number}" : null));
    }

    private static Dictionary<string, byte[]> Save(GameRun game)
    {
        game.OpenMenu("Save").UntilScene<SaveMenu>().Press(GameButton.Action).Frames(10);
        if (game.Texts.Contains("Yes"))
            game.Choose("Yes");
        game.UntilScene<PartyMenu>();
        // Of two saves made in one second nobody can say which is the later.
        return Directory.GetFiles(game.PersistentFolder).Where(static file => !SaveNames.IsOfAutosave(Path.GetFileName(file)))
            .ToDictionary(static file => Path.GetFileName(file), File.ReadAllBytes);
    }
}
