/*
 * Runs event scripts and broken data through real battles and looks at what the game then shows,
 * logs and remembers. A test hands Spar or GameRun replacement files, often an arena map built by
 * Arena, Ground and Scripted, and then starts a battle from a troop or from a script command. Such
 * commands are written as Comment lines that begin with a slash. Fight and GameRun move the game
 * on until a round, a turn, a text or a scene is reached. Several tests change the loaded Database
 * directly, and do so before the battle begins, because it is built from that data.
 */
using static Quillmere.Tests.Battle.RoundNumbers;

namespace Quillmere.Tests.Battle;

/// <summary>What scripts do to a battle and in it, and what faulty data does.</summary>
public sealed class BattleScriptTests
{
    /// <summary>
    /// ARENA is a map id, COUNTER a game variable and CRITICAL_HIT an animation.
    /// </summary>
    private const int ARENA = 901, COUNTER = 900, CRITICAL_HIT = 782;

    [Fact]
    public void An_arena_runs_each_of_its_scripts_once_and_on_its_own_events()
    {
        // Adds one to the variable, so its value tells how many scripts have run: 1 after the
        // autorun, 2 after both.
        string counts = $"ControlVariables 0 {COUNTER} 0 1 0 1";
        using var fight = Spar([], files: Arena(
            Scripted(1, Trigger.Autorun, $"{counts}\nComment \"/heal\"\nComment \"/hidebattlehud\"\nEraseEvent"),
            Scripted(2, Trigger.ParallelProcess, $"{counts}\nShowAnimation {CRITICAL_HIT} 10005 1 0\nComment \"/hideevent 2\"\nShowText \"Places!\"\nWait 5\n"
                + "Comment \"/showbattlehud\"")));
        // The map that the party stands on has events 1 and 2 as well. Their state is noted here
        // to show that a script in the arena, which uses the same ids, leaves them alone.
        GameEvent[] onTheMap = [GameMap.Instance!.GetEvent(1)!, GameMap.Instance.GetEvent(2)!];
        var before = Array.ConvertAll(onTheMap, static ev => (ev.Active, ev.Visible));
        var arena = fight.AgainstTroop(TroopIds.BUTTONS, ARENA).Battle.BattleMap;
        // So far only the autorun has counted, and it has hidden the HUD.
        Assert.Equal((1, true), (MainData.GetVariable(COUNTER), fight.Battle.PlayerHudHidden));

        fight.UntilRound(2).UntilTurnOf(fight.Duvo);
        Assert.Equal(["Places!"], fight.Heard);
        // A counter of 2 in the second round means that neither script ran again. EraseEvent has
        // switched off event 1 of the arena, and /hideevent has hidden event 2.
        Assert.Equal((2, false, false), (MainData.GetVariable(COUNTER), arena.GetEvent(1)!.Active, arena.GetEvent(2)!.Visible));
        Assert.Equal(before, Array.ConvertAll(onTheMap, static ev => (ev.Active, ev.Visible)));
        // Hit points on the screen prove that /showbattlehud brought the HUD back.
        Assert.Contains($"{fight.Duvo.Actor.Hp}/{fight.Duvo.Actor.MaxHp}", fight.Game.Texts);
    }

    [Fact]
    public void Words_in_a_fight_do_not_cover_the_fighters_to_keep_clear_of_her_place_on_the_map()
    {
        using var fight = Spar([], files: Arena(Scripted(1, Trigger.ParallelProcess, "DisplayTextSettings 0 2 1 1\nShowText \"Places!\"")));
        // She stands in the last row but one of the map. A window that made room for her there
        // would move, yet it has to stay in the half of the view that begins at view.Y.
        MainData.GamePlayer.MoveTo(8, GameMap.Instance!.Height - 2);
        fight.AgainstTroop(TroopIds.BUTTONS, ARENA).Game.UntilText("Places!");
        var view = Camera.Main!.View;
        Assert.InRange(VisibleText.Find().Single(static label => label.Text == "Places!").Position.Y, view.Y, view.Y + view.Height / 2);
    }

    /// <summary>
    /// The words after /battle are the troop, the permission to escape and the map. Troop 920 has
    /// ground 156, and a map of 0 keeps it, while 150 replaces the ground of troop 198. TRUE shows
    /// that case does not matter.
    /// </summary>
    [Theory]
    [InlineData("/battle 920", 156, true)]
    [InlineData("/battle 920 false 0", 156, false)]
    [InlineData("/battle 198 TRUE 150", 150, true)]
    public void The_script_has_the_last_word_on_escape_and_ground(string order, int ground, bool canEscape)
    {
        using var fight = Spar([]);
        Database.Troops.Find(TroopIds.BUTTONS)!.DisallowEscape = false;
        fight.Following($"Comment \"{order}\"");
        Assert.Equal((ground, canEscape), (fight.Battle.BattleMap.MapId, fight.Battle.PlayerTurnHandler.CanEscape));
    }

    [Fact]
    public void On_the_map_nobody_hears_what_is_meant_for_a_battle()
    {
        using var fight = Spar([]).AgainstEquals();
        fight.Battle.EndBattleAndReturnToMap();
        // The second that follows gives a command time to do harm, so that the scene and the
        // complaints are checked after it.
        fight.UntilOver().Game.Run("Comment \"/endbattle\"\nComment \"/fadeboss\"\nComment \"/heal\"\nComment \"/hidebattlehud\"").Seconds(1);
        Assert.IsType<SceneMap>(GameScene.CurrentScene);
        Assert.Empty(fight.Complaints);
    }

    [Fact]
    public void Each_hint_is_read_once_where_it_belongs()
    {
        using var fight = new Fight();
        // With nothing marked as viewed, the hints are due again: one in the first fight, another
        // in the second, none in the third.
        MainData.PlayerData.TutorialsViewed = [];
        Assert.Contains("order of the bar", Assert.Single(fight.AgainstDummies().UntilRound(1).Heard));
        Assert.Contains("fills as you fight", Assert.Single(fight.AgainstDummies().UntilRound(1).Heard));
        Assert.Empty(fight.AgainstDummies().UntilRound(1).Heard);
        // Escaping with a fallen hero is what brings up the hint about injuries, back on the map.
        fight.Duvo.Die();
        fight.Battle.Escape();
        fight.UntilOver().Game.Read("That is an injury.");
    }

    [Theory]
    [InlineData("troop", "Troop not found, ID: 9999")]
    [InlineData("arena", "Map does not exist: 9999")]
    [InlineData("spots", "insufficient player spots")]
    [InlineData("enemy", "enemy with ID 9999")]
    [InlineData("skill", "Skill not found: 9999")]
    [InlineData("sheet", "NoSuchSheet")]
    [InlineData("animation", "9999")]
    public void Faulty_data_is_named_and_the_game_goes_on(string fault, string complaint)
    {
        // This arena has no events and therefore no PLAYER marker, which is just what the "spots"
        // case needs.
        using var fight = Spar([], files: ($"Data/Maps/Map0{ARENA}.json", Json.Write(Ground([]))));
        var (game, troop) = (fight.Game, Database.Troops.Find(TroopIds.BUTTONS)!);
        var dog = Database.Enemies.Find(troop.Enemies[0].EnemyId)!;
        game.Manager.ErrorHandler = null;
        // Each of these lines spoils the data only in its own case and otherwise writes back the
        // value that was there. 9999 is an id that the data does not have.
        troop.MapId = fault switch { "arena" => 9999, "spots" => ARENA, _ => troop.MapId };
        troop.Enemies[0].EnemyId = fault == "enemy" ? 9999 : dog.Id;
        dog.Skills = fault == "skill" ? [(SkillIds)9999] : dog.Skills;
        dog.AnimationTextureName = fault == "sheet" ? "NoSuchSheet" : dog.AnimationTextureName;
        // The enemy is also cut down to one hit point and a base power of 1, so that a battle
        // which does start is soon over.
        dog.AttackPerTargetAnimationId = fault == "animation" ? 9999 : dog.AttackPerTargetAnimationId;
        (dog.MaxHp, dog.BasePower, dog.Experience, dog.DynamicallyScale) = (1, 1, 0, false);

        // The text comes after the battle in the same script, so seeing it proves that the script
        // went on.
        game.Run($"Comment \"/battle {(fault == "troop" ? 9999 : TroopIds.BUTTONS)}\"\nShowText \"Afterwards.\"");
        game.Until(() => game.Press(GameButton.Action).Texts.Contains("Afterwards."), seconds: 20);
        Assert.Contains(game.Logged, line => line.Contains(complaint));
        Assert.IsType<SceneMap>(GameScene.CurrentScene);
    }

    [Fact]
    public void A_developer_starts_any_fight_and_comes_to_the_title_after_it()
    {
        using var game = GameRun.FromStart(("Data/gameConfiguration.json",
            """{"Data":[{"BattleTest":true,"BattleTestTroopId":605,"PlayerPresetsId":5,"BattleAutoScoutEverything":true,"BattleTestDifficultyMode":1}]}"""));
        game.UntilScene<BattleScene>();
        var battle = BattleScene.Instance;
        Assert.Equal((605, 4), (battle.Troop.Id, battle.Players.Count));
        Assert.Contains(605, MainData.PlayerData.ScoutedEnemies);
        // With this much power the battle is won long before the limit of 2000 presses, which only
        // keeps a stuck one from running for ever.
        foreach (var hero in battle.Players)
            hero.BattlerStats.BasePower = 100_000;
        for (int presses = 0; presses < 2000 && BattleScene.Current != null; presses++)
            game.Press(GameButton.Action);
        game.UntilScene<TitleScreen>();
    }

    /// <summary>A spell that makes a boss speak has dimmed the ground, and the light comes back while the page already waits.</summary>
    [Fact]
    public void A_page_that_waits_for_a_key_hears_it_at_once()
    {
        using var fight = new Fight().AgainstTroop(TroopIds.BARAMON);
        // The order matters: the ground is dark before the boss is worn down and speaks, and the
        // light returns only when the page is already at rest.
        fight.UntilTurnOf(fight.Duvo).Battle.DarkenScreenForSkill();
        fight.Game.Seconds(1);
        fight.Enemy.WearDownTo(0.8);
        fight.Game.Until(static () => ChatWindow.PageAtRest != null);
        fight.Battle.LightenScreenAfterSkill();
        // The last line identifies the page that has to be gone after three frames and one answer.
        string page = ChatWindow.PageAtRest![^1];
        fight.Game.Frames(3).SeeOff(page);
        Assert.Null(ChatWindow.PageAtRest);
    }

    private static Event Scripted(int id, Trigger trigger, string script) => SmallMap.Person(id, 5, 5, SmallMap.Standing(trigger, Play.Script(script)));

    /// <summary>
    /// Adds the PLAYER event that marks where a hero stands; without it the battle complains of
    /// insufficient player spots. The id has four digits in the file name, hence the 0 before 901.
    /// </summary>
    private static (string, string) Arena(params Event[] events) =>
        ($"Data/Maps/Map0{ARENA}.json", Json.Write(Ground([.. events, new Event { Id = 99, Name = "PLAYER", TileX = 18, TileY = 8 }])));

    /// <summary>
    /// Both tile layers need exactly Width times Height entries, 27 * 16 = 432, so the four numbers
    /// must change together.
    /// </summary>
    private static Map Ground(Event[] events) => new()
    {
        Width = 27,
        Height = 16,
        LowerLayerTiles = [.. Enumerable.Repeat(GameMap.BLOCK_E, 27 * 16)],
        UpperLayerTiles = [.. Enumerable.Repeat(GameMap.BLOCK_F, 27 * 16)],
        Events = events,
    };
}
