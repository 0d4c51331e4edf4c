/*
 * Checks that a loaded game goes on as it was saved, and that a save which can't be played ends in
 * a message and not in a broken game. Most tests build a small map, bring it into a certain state
 * and call SaveAndLoad, which can also change the file's text in between. What they check
 * afterwards is read from the game that was loaded. Describe puts the state of player, walker,
 * script and screen into one text, to compare before and after.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class LoadGameTests
{
    private const string FILE = "Save01 - one";
    private const int WALKER = 3, DOOR = 4, SWITCH = 90, VARIABLE = 91;

    [Fact]
    public void A_game_goes_on_where_it_was_saved_in_the_middle_of_a_script()
    {
        using var game = Enter("""
            @......
            .......
            """,
            Person(WALKER, 5, 1),
            Person(DOOR, 1, 0, Standing(Trigger.ActionButton, Command(EventCode.Wait, 10), Command(EventCode.Wait, 20), Command(EventCode.Wait, 20))));
        MainData.PlaythroughId = "one";
        MainData.PlayerData.AddActor(1);
        // The switch and the variable get values that a new game doesn't have, or a load that
        // forgot them would go unnoticed.
        MainData.SetSwitch(SWITCH, true);
        MainData.SetVariable(VARIABLE, -5);
        // Moved away from where the map puts him, (5, 1), so that a walker who was only set up
        // anew would be found out.
        GameMap.Instance!.GetEvent(WALKER)!.MoveTo(4, 1);
        game.Hold(GameButton.Right, 2).Press(GameButton.Action).Frames(90);
        Assert.True(GameMap.Instance.Interpreter.IsRunning);
        PlayerSettings.SaveCreator.Save(FILE);
        // Taken while the script is running, so the text says that too, and it must be running
        // again after the load.
        var saved = Describe();

        // The restart empties the memory; whatever is there afterwards came from the file.
        game.Restart().UntilScene<TitleScreen>();
        PlayerSettings.LoadSavegame(FILE);
        game.Frames(2);
        Assert.Equal(saved, Describe());
        game.Seconds(3);
        Assert.False(GameMap.Instance!.Interpreter.IsRunning);
        // She can walk again, so the script has let go of her.
        game.Hold(GameButton.Down, 8);
        Assert.Equal(1, MainData.GamePlayer.Y);
    }

    [Theory]
    [InlineData(FILE)]
    [InlineData("Save02 - gone")]
    public void What_cannot_be_loaded_leads_to_the_title_and_says_so(string file)
    {
        using var game = GameRun.FromTitle();
        // The first case loads this file, which breaks off in the middle; the second asks for one
        // that doesn't exist.
        File.WriteAllText(Path.Combine(game.PersistentFolder, FILE + ".json"), "{\"MetaData\":");
        PlayerSettings.LoadSavegame(file);
        game.Seconds(1.1);
        Assert.Contains("Failed to load save file.", game.Texts);
        game.Press(GameButton.Action).UntilScene<TitleScreen>();
    }

    [Theory]
    [InlineData("\"PartyMembers\":[1]", "\"PartyMembers\":[]")]
    [InlineData("\"PartyMembers\":[1]", "\"PartyMembers\":[2]")]
    [InlineData("\"TileX\":1", "\"TileX\":3")]
    [InlineData("\"TileY\":0", "\"TileY\":-1")]
    [InlineData("\"MoveSpeed\":4", "\"MoveSpeed\":0")]
    public void A_save_that_cannot_be_played_is_refused(string sound, string damaged)
    {
        // She starts at (1, 0) on a row of three tiles, which is what the sound texts look for.
        // Column 3 is just past the row's end, and row -1 lies above it.
        using var game = Enter(".@.");
        // If a sound text weren't in the save, nothing would be damaged, the game would load, and
        // the wait for the message would fail.
        SaveAndLoad(game, text => text.Replace(sound, damaged));
        game.UntilText("Failed to load save file.");
    }

    [Fact]
    public void Who_had_no_page_when_the_game_was_saved_is_in_the_way_once_he_has_one()
    {
        var page = Standing();
        // With the switch off, the walker has no page that applies, and so he is saved without
        // one.
        page.PageConditions = new() { UsesSwitchOne = true, SwitchOneId = SWITCH };
        using var game = Enter(".@..", Person(WALKER, 2, 0, page));
        SaveAndLoad(game);
        MainData.SetSwitch(SWITCH, true);
        game.Frames(2).Hold(GameButton.Right, 20);
        // The walker at 2 blocks the way, so she is still at 1.
        Assert.Equal(1, MainData.GamePlayer.X);
    }

    [Fact]
    public void Whoever_goes_on_with_a_saved_game_has_a_moment_before_a_creature_runs_into_her()
    {
        // Each touch adds one to the variable, so 0 means that the creature hasn't reached her.
        var creature = Standing(Trigger.EventTouch, Command(EventCode.ControlVariables, 0, VARIABLE, 0, 1, 0, 1));
        (creature.MoveType, creature.MoveFrequency) = (MoveType.ApproachPlayer, 8);
        // They stand side by side, so only the respite after loading keeps the creature off.
        using var game = Enter("@.", Person(WALKER, 1, 0, creature));
        SaveAndLoad(game);
        game.Seconds(1);
        Assert.Equal(0, MainData.GetVariable(VARIABLE));
        game.Seconds(3);
        Assert.NotEqual(0, MainData.GetVariable(VARIABLE));
    }

    [Theory]
    [InlineData(PlayerAnimation.ExitWater)]
    [InlineData(PlayerAnimation.FlyingLanding)]
    public void Saved_on_her_way_to_firm_ground_she_walks_as_ever(PlayerAnimation animation)
    {
        using var game = Enter("@..");
        // Each animation ends a swim or a flight, so she has to be swimming or flying before it
        // can begin.
        if (animation == PlayerAnimation.ExitWater)
            MainData.GamePlayer.BeginSwimming(Direction.Right, skipAnimation: true);
        else
            MainData.GamePlayer.ForceFlyAndSkipAnimation();
        MainData.GamePlayer.BeginAnimation(animation);
        SaveAndLoad(game);
        var player = MainData.GamePlayer;
        // The animation is not played to its end after loading. The load itself must put her on
        // her feet, at the ordinary speed of 4.
        Assert.Equal((4, GameEventAnimationType.StandingAnimation, false, false), (player.MoveSpeed, player.AnimationType, player.IsSwimming, player.IsFlying));
    }

    [Fact]
    public void What_lies_underfoot_has_been_touched_and_lamps_are_lit()
    {
        // Counts how often she has stepped on it.
        var plate = Standing(Trigger.PlayerTouch, Command(EventCode.ControlVariables, 0, VARIABLE, 0, 1, 0, 1));
        plate.EventLayer = EventLayer.BelowCharacters;
        using var game = Enter("@..", Person(WALKER, 1, 0, plate), Person(DOOR, 2, 0, Standing(Trigger.ParallelProcess, Play.Script("""
            Comment "/lightlayer 40 "Lights 9""
            EraseEvent
            """))));
        // Nothing has happened on the map yet.
        SaveAndLoad(game);
        // The lamp's script erases itself after one run, so the light must have been set within
        // the few frames since the map was entered.
        Assert.Equal(40, MainData.SaveData.LightLayerOpacity);
        game.Hold(GameButton.Right, 4).Seconds(1);
        Assert.Equal((1, 1), (MainData.GamePlayer.X, MainData.GetVariable(VARIABLE)));
        SaveAndLoad(game);
        // She was standing on the plate when the game was saved. Loading must not count that as a
        // new touch.
        Assert.Equal(1, MainData.GetVariable(VARIABLE));
        // Off the plate and on again is a new touch, so it still works after the load.
        game.Hold(GameButton.Left, 4).Seconds(1).Hold(GameButton.Right, 4).Seconds(1);
        Assert.Equal(2, MainData.GetVariable(VARIABLE));
    }

    [Fact]
    public void After_a_hundred_hours_the_clock_still_counts_each_second()
    {
        using var game = Enter("@");
        // 100 hours of 3600 seconds. A single-precision number of this size moves in steps of
        // 1/32, so a frame of 1/60 would be rounded up to that, and the clock would run almost
        // twice as fast.
        MainData.SaveData.SecondsElapsed = 360_000;
        SaveAndLoad(game);
        game.Seconds(60);
        Assert.Equal(360_060, MainData.SaveData.SecondsElapsed, tolerance: 0.1);
    }

    [Fact]
    public void Levels_that_were_saved_before_their_points_were_spent_can_be_spent_after_loading()
    {
        using var game = Enter("@");
        MainData.PlayerData.AddActor(1);
        MainData.PlayerData.Party[0].AddLevels(2);
        SaveAndLoad(game);
        // Two levels at 10 points each.
        game.UntilScene<LevelUpScreen>().UntilText("Allocations Remaining: 20");
    }

    [Theory]
    [InlineData("PlayBGM 0 100 100 50 \"(OFF)\"", false)]
    [InlineData("MemorizeBGM\nPlayBGM 0 100 100 50 \"(OFF)\"\nPlayMemorizedBGM", true)]
    public void Silence_is_saved_like_music(string script, bool plays)
    {
        // The map has music of its own, which would start on entering. After the load it may only
        // be heard if it was playing when the game was saved.
        var music = new Music { name = "Ma's Theme Part 1", volume = 100, tempo = 100 };
        using var game = Enter("@..",
            [("Data/mapSettings.json", Json.Write(new MapSettingsContainer { Data = [new() { Id = ID, BackgroundMusic = music }] }))]);
        // Cleared after the script, so that only sounds from the save onwards are counted.
        game.Run(script).Sounds.Clear();
        SaveAndLoad(game);
        Assert.Equal(plays, game.Seconds(3).Sounds.Contains(music.name));
    }

    [Fact]
    public void It_rains_on_in_a_loaded_game()
    {
        using var game = Enter("@..");
        game.Run("PlaySound 60 100 50 \"ambience_rain\"").Sounds.Clear();
        SaveAndLoad(game);
        Assert.Contains("ambience_rain", game.Seconds(1).Sounds);
    }

    /// <summary>
    /// An actor joins first, because a save with an empty party is refused. The edit works on the
    /// file's text, between writing and loading, and the two frames let the loaded map appear.
    /// </summary>
    private static void SaveAndLoad(GameRun game, Func<string, string>? edit = null)
    {
        MainData.PlayerData.AddActor(1);
        PlayerSettings.SaveCreator.Save(FILE);
        string file = Path.Combine(game.PersistentFolder, FILE + ".json");
        if (edit != null)
            File.WriteAllText(file, edit(File.ReadAllText(file)));
        PlayerSettings.LoadSavegame(FILE);
        game.Frames(2);
    }

    private static string Describe()
    {
        // Fetched anew on each call, as player and map may be other objects after a load.
        var (player, walker) = (MainData.GamePlayer, GameMap.Instance!.GetEvent(WALKER)!);
        return $"{player.X},{player.Y} {player.Direction}; {walker.X},{walker.Y}; {MainData.GetSwitch(SWITCH)} {MainData.GetVariable(VARIABLE)}; "
            + $"{GameMap.Instance.Interpreter.IsRunning}; {GameScreen.Instance.ScreenX},{GameScreen.Instance.ScreenY}";
    }
}
