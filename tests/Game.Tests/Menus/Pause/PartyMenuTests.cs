/*
 * Walks through the party menu and the menus behind it, starting from the town map. The tests
 * check where the cursor begins, which entries are closed, and whether rows, texts and pictures
 * keep up with changes in the player data. Those that open the menu twice return to the map in
 * between, because OpenMenu starts from there. Two helpers take snapshots, of label positions and
 * of texture names, which are compared before and after a change.
 */
namespace Quillmere.Tests.Menus;

public sealed class PartyMenuTests : IDisposable
{
    private readonly GameRun _game = Town.Enter();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_opening_begins_at_the_top_but_a_closed_menu_leads_back_to_where_it_was_opened()
    {
        _game.OpenMenu("Settings").UntilScene<SettingsMenu>().Press(GameButton.Cancel).UntilScene<PartyMenu>();
        Assert.True(VisibleText.IsHighlighted("Settings"));
        _game.Press(GameButton.Cancel).UntilScene<SceneMap>().OpenMenu();
        Assert.False(VisibleText.IsHighlighted("Settings"));
    }

    [Theory]
    [InlineData("Quests", typeof(QuestMenu))]
    [InlineData("Items", typeof(ItemMenu))]
    [InlineData("Crafting", typeof(CraftingMenu))]
    [InlineData("Status", typeof(StatusMenu))]
    public void What_the_story_has_closed_answers_with_the_buzzer(string entry, Type menu)
    {
        var player = MainData.PlayerData;
        player.ItemsDisabled = player.CraftingDisabled = player.StatusDisabled = true;
        _game.OpenMenu();
        // Goes down until the entry is highlighted in the colour of a disabled one, so the entry
        // has to be closed before the menu is opened.
        while (!IsSelected())
            _game.Press(GameButton.Down);
        _game.Press(GameButton.Action);
        Assert.Equal("Button_3", _game.Sounds[^1]);

        player.ItemsDisabled = player.CraftingDisabled = player.StatusDisabled = false;
        // Quests have no flag of their own here. Their entry is closed while the list is empty,
        // and one quest opens it.
        player.Quests = [new QuestStatus { QuestId = 1 }];
        _game.Press(GameButton.Cancel).UntilScene<SceneMap>().OpenMenu(entry).Seconds(1);
        Assert.IsType(menu, GameScene.CurrentScene);

        bool IsSelected() => VisibleText.Find().Exists(label => label.Text == entry && label.Color == GameFont.GetColor(SystemColor.DisabledAndHighlighted));
    }

    [Fact]
    public void Whoever_thinks_better_of_quitting_is_back_on_the_map()
    {
        // Walking right must take the player off column 14, which shows that the map listens to
        // the buttons again.
        _game.OpenMenu("Quit").Choose("No").UntilScene<SceneMap>().Hold(GameButton.Right, 30);
        Assert.NotEqual(14, MainData.GamePlayer.X);
    }

    [Fact]
    public void The_rows_show_what_has_changed_meanwhile()
    {
        var duvo = MainData.PlayerData.Party[0];
        _game.OpenMenu();
        // Counts the tier labels, since other gear may already show the same one. The new bow must
        // add exactly one.
        int before = _game.Texts.Count(static text => text == "lV");
        duvo.EquipItem(ItemType.Weapon,
            Database.Items.First(static item => item is { ItemType: ItemType.Weapon, Tier: 4, IntendedUser: CharacterBaseClass.Archer }));
        // The way through the settings returns to the party menu that was already open, whose rows
        // have to pick up the new weapon.
        _game.Choose("Settings").UntilScene<SettingsMenu>().Press(GameButton.Cancel).UntilScene<PartyMenu>();
        Assert.Equal(before + 1, _game.Texts.Count(static text => text == "lV"));
    }

    /// <summary>As in a menu that was opened in that language.</summary>
    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void After_a_change_of_language_everything_stands_where_it_belongs(Language language)
    {
        // Looked up in the target language, while the game itself starts in the other one.
        string settings = Localization.Localize("Settings", false, language);
        _game.Speak(language == Language.English ? Language.Japanese : Language.English).OpenMenu(Localization.Localize("Settings")).UntilScene<SettingsMenu>();
        // Down and Left change the language within the settings.
        _game.Press(GameButton.Down, GameButton.Left, GameButton.Cancel, GameButton.Cancel).UntilScene<PartyMenu>();
        var changed = Places();
        // Proves that the language did change. Otherwise two equal menus in the old language would
        // pass the comparison below.
        Assert.Contains(changed, place => place.Text == settings);
        _game.Press(GameButton.Cancel).UntilScene<SceneMap>().OpenMenu();
        Assert.Equal(Places(), changed);

        static List<(string Text, Vector3 Place)> Places() => VisibleText.Find().ConvertAll(static label => (label.Text, label.Position));
    }

    [Fact]
    public void Another_name_makes_nobody_else_of_a_hero()
    {
        string[] known = PicturesOfHeroes();
        foreach (var hero in MainData.PlayerData.Party)
            _game.Run($"ChangeActorName {hero.ActorId} \"Nell {hero.ActorId}\"");
        // Names have become "Nell 1" and the like, so a picture looked up by the displayed name
        // would differ or be missing here.
        Assert.Equal(known, PicturesOfHeroes());

        // Collects pictures from the party rows, the status portrait and the battle icons. It runs
        // twice, so it has to end on the map where it began.
        string[] PicturesOfHeroes()
        {
            _game.OpenMenu();
            var rows = Pictures();
            _game.Choose("Status").UntilScene<StatusMenu>();
            var portrait = Pictures();
            _game.Press(GameButton.Cancel).UntilScene<PartyMenu>().Press(GameButton.Cancel).UntilScene<SceneMap>();
            var fight = new Fight(_game, DifficultyMode.Normal).Against(Fight.MOTH);
            var battle = fight.UntilTurnOf(fight.Duvo).Battle.Players.Select(static hero => hero.PlayerTurnWindowIcon!.Name);
            fight.Battle.EndBattleAndReturnToMap();
            _game.UntilScene<SceneMap>();
            return [.. rows, .. portrait, .. battle];
        }

        // The list is built at once, because the visible sprites change with the next menu.
        // Sorting and dropping duplicates make it independent of the order and number of sprites.
        static IEnumerable<string> Pictures() =>
            [.. Traces.All<Sprite>().Where(static one => one is { ActiveInWorld: true, Cell: not null }).Select(static one => one.Cell!.Texture.Name).Distinct().Order()];
    }

    [Fact]
    public void After_the_story_there_is_nothing_left_to_improve()
    {
        // Set before the menu is opened, so that its rows are built for the epilogue and leave out
        // the level.
        MainData.PlayerData.IsEpilogue = true;
        _game.OpenMenu();
        Assert.Contains("Aldric Rowan", _game.Texts);
        Assert.DoesNotContain("Level:", _game.Texts);
    }
}
