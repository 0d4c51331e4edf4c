/*
 * Checks what takes the player away from the map or holds the world still: battles, menus,
 * level-ups, the choice of a class, messages and the timer. A request comes from a script or is
 * put into GameTemp, and the test runs the game until the expected scene is there. Several scripts
 * end by setting variable 60 to 1, so a 0 tells that the script is still waiting and a 1 that it
 * went on.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

/// <summary>What scripts and the player ask for opens from the map.</summary>
public sealed class RequestTests
{
    private const int RESULT = 60;

    [Fact]
    public void A_script_goes_on_after_its_battle()
    {
        // The unreadable troop ID is only logged and the script goes on to the next line, whose
        // battle starts in spite of the word after its number.
        using var game = Enter("@").Run("""
            Comment "/battle abc"
            Comment "/battle 198 maybe"
            ControlVariables 0 60 0 0 0 1 0
            """).Until(static () => GameScene.CurrentSceneType == GameSceneType.Battle, 3);
        Assert.Contains(game.Logged, static line =>
            line.Contains("Invalid troop ID provided for battle command!  Value provided: abc", StringComparison.Ordinal));
        game.Seconds(1);
        Assert.Equal(0, MainData.GetVariable(RESULT));
        BattleScene.Instance.EndBattleAndReturnToMap();
        game.Seconds(0.5);
        Assert.Equal((GameSceneType.World, 1), (GameScene.CurrentSceneType, MainData.GetVariable(RESULT)));
    }

    [Fact]
    public void Menus_open_one_by_one_when_the_map_is_at_rest()
    {
        using var game = Enter("@....").Run("ShowText \"Wait\"").Read("Wait");
        // Both requests have to wait for the open text. Then the teleport menu comes first, though
        // the battle was queued before it, and the battle follows when the menu is left.
        GameTemp.QueuedBattle = new QueuedBattle(198);
        GameTemp.QueuedTeleportMenu = new QueuedTeleportMenu(3);
        game.Seconds(1);
        Assert.Contains("Wait", game.Texts);
        game.Press(GameButton.Action).UntilScene<TeleportMenu>();
        game.Press(GameButton.Cancel).Until(static () => GameScene.CurrentSceneType == GameSceneType.Battle, 3);
        Assert.False(GameTemp.HasQueuedMenu);
    }

    [Fact]
    public void A_new_level_is_celebrated_a_moment_after_the_scene()
    {
        using var game = Enter("@");
        MainData.PlayerData.AddActor(1);
        // Checked from both sides: after these 60 frames the map must still be there, and 12
        // frames later it must not.
        game.Run("ChangeExp 0 0 0 0 5000\nWait 10 0").Frames(60);
        Assert.IsType<SceneMap>(GameScene.CurrentScene);
        game.Frames(12);
        Assert.IsNotType<SceneMap>(GameScene.CurrentScene);
        Assert.Empty(GameTemp.LevelUpCharacters);
    }

    [Fact]
    public void Nobody_is_spoken_to_before_new_levels_are_handed_out()
    {
        using var game = Enter("@.", Person(3, 1, 0, Standing(Trigger.ActionButton, Play.Script("ControlVariables 0 60 0 0 0 1 0"))));
        MainData.PlayerData.AddActor(1);
        MainData.GamePlayer.Direction = Direction.Right;
        game.Run("ChangeExp 0 0 0 0 5000").Press(GameButton.Action, GameButton.Action, GameButton.Action).UntilScene<LevelUpScreen>();
        Assert.Equal(0, MainData.GetVariable(RESULT));

        GameScene.RemoveCurrentScene(0, 0);
        // The same button now reaches the person, which proves that the 0 above came from the
        // pending level-up and not from a wrong place or direction.
        game.UntilScene<SceneMap>().Press(GameButton.Action);
        Assert.Equal(1, MainData.GetVariable(RESULT));
    }

    /// <summary>
    /// Case doesn't matter and the beginning of a name is enough. The last case shows that a
    /// renamed hero still answers to the old name.
    /// </summary>
    [Theory]
    [InlineData("Duvo Vessane", "duv")]
    [InlineData("Nell Brook", "nell")]
    [InlineData("Nell Brook", "duvo")]
    public void Whoever_chooses_a_path_is_told_about_it_first(string name, string calledBy)
    {
        const string HINT = "ConditionalBranch 1 3 0 18 0\n  Wait 2 0\n  ShowText \"Choose well\"\nEndBranch";
        using var game = Enter("@",
            [("Data/commonEvents.json", Json.Write(new CommonEventsContainer { Data = [new CommonEvent { Id = 1496, EventCommands = Play.Script(HINT) }] }))]);
        MainData.PlayerData.AddActor(1);
        game.Run($"ChangeActorName 1 \"{name}\"\nComment \"/spec {calledBy}\"\nControlVariables 0 60 0 0 0 1 0").Read("Choose well").Press(GameButton.Action);
        game.Until(static () => GameScene.CurrentSceneType == GameSceneType.SpecClassSelection, 2).UntilText("Valkyrie");
        Assert.Equal(0, MainData.GetVariable(RESULT));
        game.Press(GameButton.Left, GameButton.Action, GameButton.Action).Seconds(0.5);
        Assert.Equal(1, MainData.GetVariable(RESULT));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void A_message_may_stop_the_world(int letsOthersMove, bool moves)
    {
        using var game = Enter("@....", Person(3, 4, 0)).Run($"""
            DisplayTextSettings 0 0 0 {letsOthersMove}
            ShowText "Freeze!"
            """).Read("Freeze!");
        // The step is ordered while the text is open. If the world stands still, the step is put
        // off and not lost, so X ends at 3 in both cases.
        GameMap.Instance!.GetEvent(3)!.SetMoveRouteOverride(new MoveRoute { MoveCommands = [new MoveCommand { MoveRouteCommand = MoveRouteCommand.MoveLeft }] },
            8);
        game.Seconds(0.5);
        Assert.Equal(moves ? 3 : 4, GameMap.Instance.GetEvent(3)!.X);
        game.Press(GameButton.Action).Seconds(0.5);
        Assert.Equal(3, GameMap.Instance.GetEvent(3)!.X);
    }

    [Fact]
    public void The_timer_shows_whole_seconds_and_stops_at_the_end()
    {
        using var game = Enter("@").Run("ControlTimer 0 0 76\nControlTimer 1 0 0").Frames(5);
        Assert.Contains("01:16", game.Texts);
        game.Seconds(2.5);
        // Seconds are rounded up: of 76 about 73.4 are left after 2.5 seconds and the 5 frames
        // before, which shows as 74, or 01:14.
        Assert.Contains("01:14", game.Texts);
        // The clock is still running, so a new time is enough. At the end it stays on the screen
        // as 00:00 until ControlTimer 2 takes it away.
        game.Run("ControlTimer 0 0 1").Seconds(3);
        Assert.Contains("00:00", game.Texts);
        game.Run("ControlTimer 2 0 0").Frames(5);
        Assert.Empty(game.Texts);
    }
}
