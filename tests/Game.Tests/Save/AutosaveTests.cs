/*
 * Checks when the game saves by itself, and what is in that save. Each test enters a small map or
 * the town, sets the playthrough's id, which names the autosave, and then lets the game's time
 * pass. Saved reads the file back, so null stands for no save so far. The checks come in pairs
 * where the moment matters: nothing is there before it, something is there after it.
 */
using Quillmere.Tests.Menus;
using static Quillmere.Tests.Battle.RoundNumbers;
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class AutosaveTests
{
    /// <summary>
    /// Read from the disk on each use, so it shows what was written and not what the running game
    /// holds.
    /// </summary>
    private static PlayerLocationSaveData? Saved => new DataFileReader().Load(SaveNames.ForAutosave(MainData.PlaythroughId))?.PlayerLocation;

    /// <summary>A scene that ends elsewhere is saved when it is over.</summary>
    [Theory]
    [InlineData("Wait 1", 6)]
    [InlineData("ShowText \"Come in.\"", null)]
    [InlineData("ConditionalBranch 0 900 0\n  ShowText \"Not THAT way!\"\nEndBranch", 6)]
    public void A_door_saves_the_tile_in_front_of_it_also_for_who_has_just_arrived(string first, int? savedAt)
    {
        // The door stands at 7 and leads to 0, so the expected 6 is the tile in front of it. If
        // the door shows a text first, nothing may be saved by the time she arrives.
        var door = Standing(Trigger.PlayerTouch, [.. Play.Script(first), Command(EventCode.TransferPlayer, ID, 0, 0)]);
        using var game = Enter("@.......", Person(1, 7, 0, door));
        MainData.PlaythroughId = "a";

        // She is put next to the door, waits there, and then walks into it, which starts its
        // script.
        game.Run($"TransferPlayer {ID} 6 0").Seconds(17).Hold(GameButton.Right, 4).Seconds(1);
        game.Press(GameButton.Action, GameButton.Action).Until(static () => MainData.GamePlayer.X == 0);

        Assert.Equal(savedAt, Saved?.TileX);
    }

    [Theory]
    [InlineData("/autosave soon")]
    [InlineData("/quest complete 2")]
    [InlineData("/quest add 3")]
    public void What_nobody_should_have_to_do_again_is_saved_when_its_scene_is_over(string command)
    {
        using var game = Enter("@");
        MainData.PlaythroughId = "a";
        // Completes all parts but the last: with three parts it runs twice. The last one is left
        // for the command under test, which then ends the quest.
        for (int part = 1; part < Database.Quests.Find(2)!.QuestParts.Length; part++)
            game.Run("Comment \"/quest complete 2\"");
        // The text is still open after these 3 seconds, so the scene isn't over and nothing may be
        // saved.
        game.Run($"Comment \"{command}\"\nShowText \"Well done.\"").Read("Well done.").Seconds(3);
        Assert.Null(Saved);
        game.Press(GameButton.Action).Seconds(2);
        Assert.NotNull(Saved);
    }

    [Fact]
    public void Levels_are_saved_with_what_was_made_of_them_even_if_a_hint_comes_between()
    {
        using var game = Enter("@");
        MainData.PlaythroughId = "a";
        MainData.PlayerData.AddActor(1);
        MainData.PlayerData.Party[0].AddLevels(1);
        game.Run("Comment \"/tutorial 1\"\nComment \"/autosave soon\"").Read("Nobody is hurt for good").Seconds(3);
        Assert.Null(Saved);

        game.Press(GameButton.Action).UntilScene<LevelUpScreen>();
        Assert.NotNull(Saved);
        game.Seconds(2.6);
        // One level brings 10 points, and each press spends one of them.
        for (int point = 0; point < 10; point++)
            game.Press(GameButton.Up);
        game.Press(GameButton.Action, GameButton.Action).UntilScene<SceneMap>().Seconds(2);
        // Loading replaces what is in memory. The spent points can only be there if the game was
        // saved again after the level-up screen, as the save checked above was made before any was
        // spent.
        PlayerSettings.LoadSavegame(SaveNames.ForAutosave("a"));
        Assert.Equal((2, 20, 0), (MainData.PlayerData.Party[0].Level, MainData.PlayerData.Party[0].BasePower, MainData.PlayerData.Party[0].StatPointsRemaining));
    }

    [Fact]
    public void A_talk_is_saved_within_a_minute_and_standing_about_is_not()
    {
        using var game = Enter("@");
        MainData.PlaythroughId = "a";
        // Nothing happens in this time, so there is nothing worth a save, however long it takes.
        game.Seconds(100);
        Assert.Null(Saved);
        game.Run("ShowText \"Hm.\"").Read("Hm.").Press(GameButton.Action).Seconds(2);
        Assert.NotNull(Saved);

        // The second talk comes right after a save. It is still unsaved 50 seconds later, and
        // saved after 15 more, so saves after a talk keep about a minute between them.
        double last = MainData.SaveData.NewestSave;
        game.Run("ShowText \"Hm.\"").Read("Hm.").Press(GameButton.Action).Seconds(50);
        Assert.Equal(last, MainData.SaveData.NewestSave);
        game.Seconds(15);
        Assert.NotEqual(last, MainData.SaveData.NewestSave);
    }

    /// <summary>At first there are three Short Naps in the bag, and one of Duvo's skills is upgraded.</summary>
    [Theory]
    [InlineData("Crafting", "4 None 1")]
    [InlineData("Enchanting", "3 Poison 1")]
    [InlineData("Skills", "3 None 2")]
    [InlineData("Items", null)]
    public void What_was_made_in_a_menu_outlives_the_next_defeat_and_a_look_is_not_saved(string menu, string? kept)
    {
        const int SHORT_NAP = 42, LONG_ENOUGH = 100;
        using var game = Town.Enter();
        (MainData.PlaythroughId, MainData.PlayerData.AutosaveDisabled, PlayerSettings.UsePlayerPresets) = ("a", false, false);
        MainData.PlayerData.CraftingRecipes = [.. Database.CraftingRecipes.Select(static recipe => recipe.Id)];
        // With all recipes known and a stone in the bag, there is something to do in the crafting
        // and the skills menu.
        MainData.PlayerData.AddItem(MainData.PlayerData.Party[0].UpgradeStone, 1);
        // Enchanting has no entry of its own here: it is reached from the crafting menu, one to
        // the right.
        game.OpenMenu(menu == "Enchanting" ? "Crafting" : menu).Seconds(1).Press(menu switch
        {
            "Crafting" => [GameButton.Action],
            "Enchanting" => [GameButton.Right, GameButton.Up, GameButton.Action, GameButton.Action],
            "Skills" => [GameButton.Down, GameButton.Down, GameButton.Action],
            _ => [],
        });
        if (kept != null)
            game.Hold(GameButton.Action, LONG_ENOUGH).Seconds(1);
        // The menus are left step by step, as the cases end at different depths.
        while (GameScene.CurrentScene is not SceneMap)
            game.Press(GameButton.Cancel).Seconds(0.6);
        if (kept == null)
        {
            game.Seconds(2);
            Assert.Null(Saved);
            return;
        }

        // One of the relics in the bag lifts them up once more.
        var fight = new Fight(game, DifficultyMode.Normal).Against(Fight.MOTH);
        // One who has fallen may be lifted up again, so the fight is over only when the game over
        // scene is there too.
        fight.Until(() => fight.Fell(fight.Battle.Players) != null && GameScene.CurrentScene is SceneGameOver);
        game.UntilScene<SceneGameOver>().Press(GameButton.Action).UntilScene<SceneMap>();
        var duvo = MainData.PlayerData.Party[0];
        // After the defeat the game goes on from the save, so this shows what was in it. "4 None
        // 1" is one nap more than the 3 at first, no enchantment and still one upgraded skill.
        Assert.Equal(kept, $"{MainData.PlayerData.TotalOfItem(SHORT_NAP)} {duvo.Enchantment} {duvo.Skills.Count(static skill => skill.Upgraded)}");
    }

    [Fact]
    public void A_step_onto_a_scene_is_not_saved_together_with_its_beginning()
    {
        var scene = Standing(Trigger.PlayerTouch, Command(EventCode.Wait, 10));
        scene.EventLayer = EventLayer.BelowCharacters;
        using var game = Enter("@..", Person(1, 1, 0, scene));
        MainData.PlaythroughId = "a";
        // Saving is off for 301 seconds, so that a save is long due when she steps onto the scene.
        // It is allowed again at the moment she arrives, just as the scene begins.
        MainData.PlayerData.AutosaveDisabled = true;
        game.Seconds(301).Hold(GameButton.Right, 4).Until(static () => !MainData.GamePlayer.IsMoving);
        MainData.PlayerData.AutosaveDisabled = false;

        game.Seconds(20);

        Assert.NotNull(Saved);
        // A running event in the save would mean that it was made in the middle of the scene.
        Assert.Empty(new DataFileReader().Load(SaveNames.ForAutosave("a"))!.RunningEvents);
    }

    [Fact]
    public void A_save_that_failed_is_tried_again_soon_and_the_player_is_told_only_now_and_then()
    {
        using var game = Enter("@");
        MainData.PlaythroughId = "a";
        var disk = new FaultyDisk(game.PersistentFolder);
        IOWrapper.Init(disk);
        // The first change to a file fails, and each one after it until Repair.
        disk.Arm(1, dies: true);

        game.Seconds(299).UntilText("Failed to save game.").Seconds(3);
        // The game keeps failing to save for this minute, but must not tell the player again.
        for (int second = 0; second < 60; second++)
            Assert.DoesNotContain("Failed to save game.", game.Seconds(1).Texts);
        Assert.Null(Saved);

        disk.Repair();
        // No new cause for a save is given, so one within 15 seconds comes from trying again.
        game.Seconds(15);
        Assert.NotNull(Saved);
    }

    [Fact]
    public void Whoever_keeps_walking_is_saved_too()
    {
        using var game = Enter("@" + new string('.', 39));
        MainData.PlaythroughId = "a";

        game.Seconds(299).Hold(GameButton.Right, 120);

        Assert.NotNull(Saved);
        // Neither the first tile nor the one she is on now: the save was made while she was on her
        // way.
        Assert.InRange(Saved.TileX, 1, MainData.GamePlayer.X - 1);
    }
}
