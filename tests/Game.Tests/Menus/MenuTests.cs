/*
 * Opens the menus over the town map with plenty to show, and checks their pictures, log,
 * allocations and leftovers. The constructor fills the player data and writes two saves before a
 * test begins. Both tests take a name from MENUS, and Open builds a fresh scene for it, which the
 * test removes again.
 */
namespace Quillmere.Tests.Menus;

/// <summary>What holds for every menu. The pictures are in out/screenshots, to be looked at.</summary>
public sealed class MenuTests : IDisposable
{
    /// <summary>
    /// Holds functions instead of scenes: the table is built once, while a menu needs a running
    /// game and is opened several times per test.
    /// </summary>
    private static readonly Dictionary<string, Func<GameScene>> MENUS = new()
    {
        ["party"] = static () => new PartyMenu(),
        ["quests"] = static () => new QuestMenu(),
        ["items"] = static () => new ItemMenu(),
        ["skills"] = static () => new SkillsMenu(),
        ["crafting"] = static () => new CraftingMenu(),
        ["status"] = static () => new StatusMenu(),
        ["save"] = static () => new SaveMenu(),
        ["load"] = static () => new LoadMenu(),
        ["settings"] = static () => new SettingsMenu(),
        ["shop"] = static () => new ShopMenu(9, 1, 28),
        ["map"] = static () => new MapMenu(),
        ["teleporter"] = static () => new TeleportMenu(1),
    };

    private readonly GameRun _game = Town.Enter();

    public MenuTests()
    {
        MainData.PlayerData.CraftingRecipes = [.. Database.CraftingRecipes.Select(static recipe => recipe.Id)];
        // Completes the quests with ids such as 4, 9 and 14 and leaves the others open, so that
        // both kinds are listed.
        MainData.PlayerData.Quests = [.. Database.Quests.Select(static quest => new QuestStatus { QuestId = quest.Id, Completed = quest.Id % 5 == 4 })];
        for (int id = MainData.FIRST_TELEPORTER_VARIABLE; id <= MainData.LAST_TELEPORTER_VARIABLE; id++)
            MainData.GameVariables[id] = MainData.TELEPORTER_UNLOCKED;
        // The assignment inside the call also switches the current playthrough, so slot 3 is saved
        // once for each of the two.
        foreach (string playthrough in (ReadOnlySpan<string>)["one", "two"])
            PlayerSettings.SaveCreator.Save(SaveNames.GetSaveSlotFileName(3, MainData.PlaythroughId = playthrough));
    }

    /// <summary>
    /// A menu added to the table is covered by both tests without further changes.
    /// </summary>
    public static TheoryData<string> AllMenus => [.. MENUS.Keys];

    public void Dispose() => _game.Dispose();

    [Theory]
    [MemberData(nameof(AllMenus))]
    public void A_menu_can_be_seen_on_every_screen_in_every_language(string menu)
    {
        foreach (var (width, height, ratio) in new[] { (1278, 720, "16x9"), (1152, 720, "16x10"), (960, 720, "4x3") })
            foreach (var language in new[] { Language.English, Language.Japanese })
            {
                // Size and language are set before opening, so that the menu is built under them.
                _game.Window.Resize(new Resolution(width, height), false);
                CustomSettings.Language = language;
                Localization.SetLanguage(language);
                Open(menu);
                _game.Screenshot($"menu-{menu}-{ratio}-{language}");
                GameScene.RemoveCurrentScene(0, 0);
            }
        // Looks at the log after all six openings, so a warning in any combination fails the menu.
        Assert.DoesNotContain(_game.Logged, static line =>
            line.Contains("ERROR", StringComparison.Ordinal) || line.Contains("WARNING", StringComparison.Ordinal));
    }

    [Theory]
    [MemberData(nameof(AllMenus))]
    public void An_open_menu_allocates_nothing_and_a_closed_one_leaves_nothing_behind(string menu)
    {
        _game.Window.Resize(new Resolution(426, 240), false);
        Open(menu);
        Assert.Equal(0, Traces.AllocatedWhileIdle());
        // The first opening isn't counted. What a menu creates once and keeps for later exists by
        // then, and a difference after the second opening means that something was left behind.
        GameScene.RemoveCurrentScene(0, 0);
        var before = Traces.CountNodes();
        Open(menu);
        GameScene.RemoveCurrentScene(0, 0);
        Assert.Equal(before, Traces.CountNodes());
    }

    private void Open(string menu)
    {
        GameScene.TransitionToScene(MENUS[menu](), 0, dontHideCurrentScenes: true);
        _game.Frames(2);
    }
}
