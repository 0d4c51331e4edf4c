/*
 * Pins down what single script commands do: arithmetic, branches, loops, timing, keys, move
 * routes, pictures, calls and transfers. The tests enter a small map drawn as text, run a few
 * lines as a script and let frames pass. The scripts leave their result in a variable, which the
 * test then reads. A last line that sets a variable often serves as a mark that the script got
 * that far.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class CommandTests
{
    /// <summary>
    /// The last three are the variables 60, 61 and 62, which the scripts write as plain numbers.
    /// Whoever changes one has to change the script texts too.
    /// </summary>
    private const int SPEAKER = 3, WALKER = 4, RESULT = 60, OTHER = 61, POINTER = 62;

    /// <summary>
    /// The fourth number is the operation: 0 sets, 1 adds, 2 subtracts, 3 multiplies, 4 divides and
    /// 5 takes the remainder. The fifth says where the operand comes from: 0 a constant, 1 a
    /// variable, 2 a variable whose number is in another. Division cuts towards zero, so -7 by 2
    /// gives -3 with -1 left over. By zero, division leaves -7 as it was and the remainder is 0.
    /// </summary>
    [Theory]
    [InlineData("ControlVariables 0 60 0 0 0 5 0", 5)]
    [InlineData("ControlVariables 0 60 0 1 0 5 0", -2)]
    [InlineData("ControlVariables 0 60 0 2 1 61 0", -27)]
    [InlineData("ControlVariables 0 60 0 3 2 62 0", -140)]
    [InlineData("ControlVariables 0 60 0 4 0 2 0", -3)]
    [InlineData("ControlVariables 0 60 0 5 0 2 0", -1)]
    [InlineData("ControlVariables 0 60 0 4 0 0 0", -7)]
    [InlineData("ControlVariables 0 60 0 5 0 0 0", 0)]
    [InlineData("ControlVariables 2 62 0 0 0 9 0|ControlVariables 0 60 0 0 1 61 0", 9)]
    [InlineData("ControlVariables 1 60 61 0 0 4 0", 4)]
    [InlineData("ControlVariables 0 60 0 0 3 8 8", 8)]
    [InlineData("ControlVariables 0 60 0 0 5 1 0", 1)]
    [InlineData("ControlVariables 0 60 0 0 6 10001 1", 2)]
    [InlineData("ControlVariables 0 60 0 0 6 10001 3", 2)]
    [InlineData("ControlVariables 0 60 0 0 7 2 0", 1)]
    [InlineData("ChangeGold 0 0 30|ChangeGold 1 1 61|ControlVariables 0 60 0 0 7 0 0", 10)]
    public void Variables_count(string lines, int result)
    {
        using var game = Enter("..@");
        MainData.PlayerData.AddActor(1);
        // The start is negative so that rounding shows. Variable 62 points to 61, which holds 20,
        // so multiplying through the pointer gives -7 * 20 = -140.
        MainData.SetVariable(RESULT, -7);
        MainData.SetVariable(OTHER, 20);
        MainData.SetVariable(POINTER, OTHER);
        game.Run(lines.Replace('|', '\n')).Frames(5);
        Assert.Equal(result, MainData.GetVariable(RESULT));
    }

    /// <summary>
    /// With 100 gold, "3 100 0" holds and "3 99 1" does not, so the bound itself is included. What
    /// cannot be met, such as event 99 that is not on the map, leads into the ElseBranch and not to
    /// an error.
    /// </summary>
    [Theory]
    [InlineData("0 70 0", true)]
    [InlineData("0 71 0", false)]
    [InlineData("0 71 1", true)]
    [InlineData("1 60 0 3 1", true)]
    [InlineData("1 60 0 3 3", false)]
    [InlineData("1 60 1 61 4", true)]
    [InlineData("1 60 0 3 9", false)]
    [InlineData("3 100 0", true)]
    [InlineData("3 99 1", false)]
    [InlineData("4 1401 0", false)]
    [InlineData("4 1401 1", true)]
    [InlineData("5 1 0", true)]
    [InlineData("5 2 0", false)]
    [InlineData("5 1 1 \"Duvo Vessane\"", true)]
    [InlineData("5 1 2 2", false)]
    [InlineData("6 10005 1", true)]
    [InlineData("6 99 1", false)]
    [InlineData("8", true)]
    [InlineData("2", false)]
    public void Branches_follow_what_they_ask(string condition, bool holds)
    {
        using var game = Enter("@...", Person(SPEAKER, 2, 0));
        GameMap.Instance!.GetEvent(SPEAKER)!.SpriteDirection = Direction.Right;
        MainData.PlayerData.AddActor(1);
        MainData.PlayerData.Gold = 100;
        MainData.SetSwitch(70, true);
        MainData.SetVariable(RESULT, 3);
        MainData.SetVariable(OTHER, 4);
        game.Run($"""
            ConditionalBranch {condition}
              ConditionalBranch 2
              ElseBranch
                ControlVariables 0 62 0 1 0 1 0
              EndBranch
            ElseBranch
              ControlVariables 0 62 0 1 0 2 0
            EndBranch
            ControlVariables 0 62 0 1 0 10 0
            """, SPEAKER).Frames(5);
        Assert.Equal(holds ? 11 : 12, MainData.GetVariable(POINTER));
    }

    [Fact]
    public void Loops_go_round_until_they_are_left()
    {
        // The first loop is left at 5, the jump passes over the line that would set 0, and 100 is
        // added: 105. Without the jump it would be 100.
        using var game = Enter("@").Run("""
            Loop
              ControlVariables 0 60 0 1 0 1 0
              ConditionalBranch 1 60 0 5 0
                BreakLoop
              EndBranch
            EndLoop
            JumpToLabel 7
            ControlVariables 0 60 0 0 0 0 0
            Label 7
            ControlVariables 0 60 0 1 0 100 0
            Loop
              ControlVariables 0 61 0 1 0 1 0
            EndLoop
            """).Frames(5);
        Assert.Equal(105, MainData.GetVariable(RESULT));
        // One that never ends leaves the game its frames.
        int rounds = MainData.GetVariable(OTHER);
        Assert.InRange(rounds, 1, 30000);
        game.Frames();
        // One more frame must bring at least one round and at most 5000: the loop goes on, but
        // hands control back within the frame.
        Assert.InRange(MainData.GetVariable(OTHER), rounds + 1, rounds + 5000);
    }

    /// <summary>
    /// Script times are in tenths of a second, six updates each: a wait of 10 takes 60 updates and
    /// a shake of 5 takes 30.
    /// </summary>
    [Theory]
    [InlineData("Wait 0 0", 1)]
    [InlineData("Wait 10 0", 60)]
    [InlineData("TintScreen 50 50 50 100 2 1", 12)]
    [InlineData("HideScreen", 40)]
    [InlineData("SetMoveRoute 4 8 0 0 3 3|WaitForAllMovement", 17)]
    [InlineData("ShakeScreen 2 3 5 1 0", 30)]
    public void Time_is_kept(string lines, int updates)
    {
        using var game = Enter("@....", Person(WALKER, 4, 0)).Run(lines.Replace('|', '\n') + "\nControlVariables 0 60 0 0 0 1 0");
        // Allows three updates either way: with 60, the mark must still be missing after 57 and be
        // there after 63.
        game.Frames(updates - 3);
        Assert.Equal(0, MainData.GetVariable(RESULT));
        game.Frames(6);
        Assert.Equal(1, MainData.GetVariable(RESULT));
    }

    /// <summary>
    /// The first button is one that the command does not name and must leave the variable at 0. The
    /// second is named and stores its number.
    /// </summary>
    [Theory]
    [InlineData("60 1 1 0 0", 4, GameButton.Action, GameButton.Up)]
    [InlineData("60 1 0 1 1", 6, GameButton.Down, GameButton.Cancel)]
    [InlineData("60 1 0 0 0 1 0 1", 7, GameButton.Right, GameButton.Crawl)]
    public void A_script_waits_for_the_keys_it_names(string parameters, int key, params GameButton[] buttons)
    {
        using var game = Enter("@").Run("KeyInputProcessing " + parameters);
        game.Press(buttons[0]);
        Assert.Equal(0, MainData.GetVariable(RESULT));
        game.Press(buttons[1]);
        Assert.Equal(key, MainData.GetVariable(RESULT));
    }

    /// <summary>
    /// Each route first goes against the edge and then takes one step inwards. The blocked step is
    /// given up and not waited for, so the walker gets from 4 to 3 and the player from 0 to 1.
    /// </summary>
    [Theory]
    [InlineData("4 8 0 0 0 3", 3)]
    [InlineData("4 8 0 0 24 0 0 25 3", 3)]
    [InlineData("10001 8 0 0 3 1", 1)]
    public void Nobody_leaves_the_map(string route, int x)
    {
        using var game = Enter("@....", Person(WALKER, 4, 0)).Run($"SetMoveRoute {route}\nWaitForAllMovement\nControlVariables 0 60 0 0 0 1 0").Seconds(4);
        Assert.Equal(1, MainData.GetVariable(RESULT));
        // Routes that begin with 4 move the walker. 10001 means the player.
        Assert.Equal(x, (route[0] == '4' ? (GameCharacter)GameMap.Instance!.GetEvent(WALKER)! : MainData.GamePlayer).X);
    }

    [Fact]
    public void Routes_carry_numbers_and_texts()
    {
        // A switch beyond 127 takes two parameters; "Di" has two letters.
        using var game = Enter("@....", Person(WALKER, 3, 0)).Run("SetMoveRoute 4 8 0 0 32 129 72 34 2 68 105 5 3");
        game.Frames(20);
        var walker = GameMap.Instance!.GetEvent(WALKER)!;
        // Switch 200 is (129 - 128) * 128 + 72. After the text come sprite index 5 and a step to
        // the left, from 3 to 2, so reading one number too many or too few would spoil these.
        Assert.Equal((true, "Di", 5, 2), (MainData.GetSwitch(200), walker.SpriteName, walker.SpriteIndex, walker.X));
    }

    [Fact]
    public void Pictures_take_their_number_from_a_variable()
    {
        using var game = Enter("@");
        MainData.SetVariable(RESULT, 7);
        game.Run("""
            ShowPicture 3 0 160 120 0 0 61 0 100 50 100 0 0 0 0 0 0 1 2 60 0 0 0 0 0 0 0 4 0 16 "Clock00"
            """).Frames(5);
        // Copies the pictures on the screen into SaveData, where the test can look at them.
        // Variable 60 holds 7, which turned "Clock00" into "Clock07".
        GameScreen.MapScreen.PrepareSave();
        var picture = Assert.Single(MainData.SaveData.Pictures);
        Assert.Equal((3, "Clock07", (int)ZLayer.Player, true, false),
            (picture.Id, picture.TextureName, picture.ZLayer, picture.AffectedByTint, picture.AffectedByFlash));
        Assert.Equal(new Color(0.5f, 0.25f, 0.5f), picture.Color);
    }

    [Fact]
    public void A_faulty_line_is_named_once_and_the_script_goes_on()
    {
        using var game = Enter("@").Run("""
            Label 1
            SetEventLocation 10001
            ControlVariables 0 60 0 1 0 1 0
            Wait 1 0
            JumpToLabel 1
            """, SPEAKER).Seconds(2);
        // The faulty line is passed in every round, yet the lines after it still run, and ten or
        // more rounds leave only one warning.
        Assert.InRange(MainData.GetVariable(RESULT), 10, 20);
        string complaint = Assert.Single(game.Logged, static line => line.Contains("WARNING", StringComparison.Ordinal));
        Assert.Contains($"Map {ID}, event {SPEAKER}, line 2", complaint, StringComparison.Ordinal);
    }

    /// <summary>
    /// The count shows that the calls went deeper at least once but were cut off by 100. The mark
    /// in variable 61 shows that the first caller still went on afterwards.
    /// </summary>
    [Fact]
    public void Who_calls_himself_is_stopped()
    {
        var endless = new CommonEvent { Id = 1, EventCommands = Play.Script("ControlVariables 0 60 0 1 0 1 0\nCallEvent 0 1 0") };
        using var game = Enter("@", [("Data/commonEvents.json", Json.Write(new CommonEventsContainer { Data = [endless] }))]);
        game.Run("CallEvent 0 1 0\nControlVariables 0 61 0 0 0 1 0").Seconds(2);
        Assert.InRange(MainData.GetVariable(RESULT), 2, 100);
        Assert.Equal(1, MainData.GetVariable(OTHER));
    }

    [Fact]
    public void Scripts_that_call_each_other_go_on_after_loading()
    {
        const string FILE = "Save01 - one";
        var pages = Person(SPEAKER, 2, 0);
        pages.EventPages = [Standing(), Standing(Trigger.ActionButton, Play.Script("Wait 5 0\nControlVariables 0 60 0 1 0 1 0"))];
        // The called page waits, adds 1, and only then may the caller multiply by 10. Ten frames
        // in, the wait is still running, so the save catches both scripts halfway.
        using var game = Enter("@....", pages).Run($"CallEvent 1 {SPEAKER} 2\nControlVariables 0 60 0 3 0 10 0", SPEAKER).Frames(10);
        MainData.PlaythroughId = "one";
        MainData.PlayerData.AddActor(1);
        PlayerSettings.SaveCreator.Save(FILE);
        game.Restart().UntilScene<TitleScreen>();
        PlayerSettings.LoadSavegame(FILE);
        game.Seconds(1);
        // (0 + 1) * 10 is 10. A caller that did not wait after loading would give 1, and a lost
        // caller also 1.
        Assert.Equal((10, false), (MainData.GetVariable(RESULT), GameMap.Instance!.Interpreter.IsRunning));
    }

    /// <summary>
    /// Map 777 does not exist, and x 50 lies outside a map three tiles wide. In both cases the
    /// script goes on, the player stays at 2 and the screen is not left dark.
    /// </summary>
    [Theory]
    [InlineData(777, 0, 0)]
    [InlineData(ID, 50, 0)]
    public void A_door_to_nowhere_stays_shut(int map, int x, int y)
    {
        using var game = Enter("..@").Run($"TransferPlayer {map} {x} {y}\nControlVariables 0 60 0 0 0 1 0").Seconds(2);
        Assert.Equal((2, 1, false), (MainData.GamePlayer.X, MainData.GetVariable(RESULT), TransitionManager.ScreenInvisible));
        // A step to the left shows that the failed transfer gave control back to the player.
        game.Hold(GameButton.Left, 4).Frames(10);
        Assert.Equal(1, MainData.GamePlayer.X);
    }
}
