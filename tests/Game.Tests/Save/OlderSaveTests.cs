/*
 * Checks that saves from before a change to maps or scenes can still be played. Save writes an
 * autosave of the game as it stands, and Load rewrites that file to look like an older one and
 * then loads it. The tests change the saved commands or places while the map keeps today's, so the
 * outcome shows which of the two the game went by.
 */
using Quillmere.Tests.Story;
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

/// <summary>Maps and scenes have changed since. Whoever has saved in an older version goes on all the same.</summary>
public sealed class OlderSaveTests
{
    private const string AUTOSAVE = "Autosave - one";
    private const int WIRE = 3, SCENE = 4, DOOR = 5;
    /// <summary>
    /// The first comment serves as the beginning of the scene: the tests rewrite it in the save to
    /// make the scene look changed.
    /// </summary>
    private const string BOSS = "Comment \"as today\"\nCallEvent 0 1470 0\nComment \"/turnback\"\nEndEventProcessing";

    [Theory]
    [InlineData("as today", "Today.")]
    [InlineData("otherwise", "Yesterday.")]
    public void A_scene_goes_on_as_it_is_written_today_unless_its_beginning_was_rewritten(string beginning, string goesOn)
    {
        const string TALK = "Comment \"as today\"\nWait 5\nShowText \"Today.\"";
        using var game = Enter("@.", Person(SCENE, 1, 0, Standing(Trigger.ActionButton, Play.Script(TALK))));
        game.Run(TALK, SCENE);
        Save();
        // The last text is always made an old one. If the beginning still matches, the game takes
        // up today's script and says "Today."; if not, it finishes the saved one and says
        // "Yesterday."
        Load(save => (save.RunningEvents[0].Commands[0].CommandText, save.RunningEvents[0].Commands[2].CommandText) = (beginning, "Yesterday."));
        game.Read(goesOn);
    }

    /// <summary>Or whoever is too weak would be stuck there. She stands where she doesn't run into the same scene on her way out.</summary>
    [Theory]
    [InlineData(BOSS, "as today")]
    [InlineData(BOSS, "otherwise")]
    [InlineData("CallEvent 1 4 1", "as today")]
    [InlineData("CallEvent 1 4 1", "otherwise")]
    public void Before_a_boss_one_can_always_turn_back(string wire, string beginning)
    {
        // The door is at 0, the wire at 2 and the boss at 4, and she stands at 3, past the wire.
        // Both plates lie on her way out.
        using var game = Enter("@....", OnTheGround(DOOR, 0, Command(EventCode.TransferPlayer, ID, 0, 0)), OnTheGround(WIRE, 2, Play.Script(wire)),
            Person(SCENE, 4, 0, Standing(Trigger.None, Play.Script(BOSS))));
        MainData.GamePlayer.MoveTo(3, 0);
        Save();
        game.Run(wire, WIRE);
        Load(save =>
        {
            save.BeforeTheScene = null;
            // Counted from the end, because a wire that calls the boss's scene adds one more
            // running script in front. The last is the called event with the choices, and the one
            // before it is the boss's script.
            save.RunningEvents[^2].Commands[0].CommandText = beginning;
            // The old save knows another wording, so finding "Turn back for now" below proves that
            // the choices are today's.
            Array.Find(save.RunningEvents[^1].Commands, static line => line.CommandText == "Turn back for now")!.CommandText = "Give up";
        });

        game.Read("A hard fight lies ahead.").Seconds(2).Press(GameButton.Action).UntilText("Turn back for now");
        game.Seconds(0.5).Press(GameButton.Down, GameButton.Down, GameButton.Action).Seconds(2);

        // Tile 1 is the only one between the door and the wire, so she sets off neither.
        Assert.Equal((1, false), (MainData.GamePlayer.X, GameMap.Instance!.Interpreter.IsRunning));
    }

    /// <summary>Behind houses and trees one could walk once.</summary>
    [Theory]
    [InlineData(MapIds.AMBREN, 36, 7, 19, 19)]
    [InlineData(MapIds.ARDEL, 10, 2, 17, 22)]
    [InlineData(MapIds.ARDEL, 42, 24, 17, 22)]
    public void Nobody_is_locked_in_where_the_ground_was_closed_since(int map, int x, int y, int openX, int openY)
    {
        using var guide = new Guide(GameRun.FromTitle());
        PlayerSettings.DebugStartOnMap(playerPresetsId: 5, map, openX, openY);
        guide.Game.UntilScene<SceneMap>();
        guide.Listen();
        // She is put straight onto the closed tile, which she couldn't reach on foot.
        MainData.GamePlayer.MoveTo(x, y);
        Save();
        Load();
        // Passes only if she gets from there back to the open tile.
        guide.GoTo(openX, openY);
    }

    /// <summary>Whoever waits inside a hedge does so on purpose.</summary>
    [Theory]
    [InlineData(MoveType.Random, 5, 2)]
    [InlineData(MoveType.Random, 4, 4)]
    [InlineData(MoveType.Stationary, 5, 5)]
    [InlineData(MoveType.Custom, 5, 5)]
    public void A_creature_that_was_left_where_the_ground_was_closed_since_comes_out_again(MoveType moves, int savedAt, int isAt)
    {
        var page = Standing();
        (page.MoveType, page.SpriteName) = (moves, "Birds");
        // Tile 5 is closed and the map puts the creature at 2. One that moves at random goes from
        // 5 back to 2 but stays on the open 4; the other two kinds stay at 5.
        using var game = Enter("@....#", Person(1, 2, 0, page));
        Save();
        Load(save => save.MapEvents[0].TileX = savedAt);
        Assert.Equal(isAt, GameMap.Instance!.GetEvent(1)!.X);
    }

    /// <summary>
    /// An event below the characters doesn't block the way, so she can step on it and set it off.
    /// </summary>
    private static Event OnTheGround(int id, int x, params EventCommand[] script)
    {
        var page = Standing(Trigger.PlayerTouch, script);
        page.EventLayer = EventLayer.BelowCharacters;
        return Person(id, x, 0, page);
    }

    private static void Save()
    {
        MainData.PlaythroughId = "one";
        // Only a small map starts without a party; a preset brings its own, which is left as it
        // is.
        if (MainData.PlayerData.Party is [])
            MainData.PlayerData.AddActor(1);
        PlayerSettings.SaveCreator.Autosave();
    }

    /// <summary>
    /// Without an edit the save is still read and written once more, so each test takes the same
    /// path.
    /// </summary>
    private static void Load(Action<SaveFile>? edit = null)
    {
        var save = new DataFileReader().Load(AUTOSAVE)!;
        edit?.Invoke(save);
        new DataFileReader().WriteSaveFile(AUTOSAVE, save);
        PlayerSettings.LoadSavegame(AUTOSAVE);
    }
}
