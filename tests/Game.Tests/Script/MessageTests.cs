/*
 * Plays short event scripts on a tiny map and checks what the message window types, when it waits
 * for a button and where a choice leads. A test enters the map, starts its script with Run, lets
 * Read wait until a text has been typed, and then presses buttons. How far a script has come shows
 * in the game variables, which the scripts write and the tests read through MainData.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class MessageTests
{
    /// <summary>
    /// The scripts and texts below write these out as 60 and 61, so both must change together.
    /// </summary>
    private const int ANSWER = 60, VARIABLE = 61;

    /// <summary>
    /// A branch sets the variable to 1 or 2 and the command behind ShowChoiceEnd adds 10, so 11
    /// means Yes and 12 means No. The two blanks that are left before a branch's command give it an
    /// IndentLevel of 1.
    /// </summary>
    private const string QUESTION = """
        ShowText "The post is late."
        ShowMessage_2 "Shall we wait?"
        ShowChoices 2
        ShowChoiceOption 0 "Yes"
          ControlVariables 0 60 0 0 0 1 0
        ShowChoiceOption 1 "No"
          ControlVariables 0 60 0 0 0 2 0
        ShowChoiceEnd
        ControlVariables 0 60 0 1 0 10 0
        """;

    /// <summary>
    /// The cursor stops at both ends: Down twice still gives 12, and Down, Up, Up gives 11, where
    /// one that ran round would give the opposite. Cancel counts as No here.
    /// </summary>
    [Theory]
    [InlineData(11, GameButton.Action)]
    [InlineData(12, GameButton.Down, GameButton.Action)]
    [InlineData(12, GameButton.Down, GameButton.Down, GameButton.Action)]
    [InlineData(11, GameButton.Down, GameButton.Up, GameButton.Up, GameButton.Action)]
    [InlineData(12, GameButton.Cancel)]
    public void A_question_leads_where_its_answer_says(int outcome, params GameButton[] buttons)
    {
        using var game = Enter("@").Run(QUESTION).Read("The post is late.", "Shall we wait?", "Yes", "No");
        game.Press(buttons).Seconds(0.5);
        Assert.Equal(outcome, MainData.GetVariable(ANSWER));
        Assert.False(GameMessage.Visible);
    }

    [Fact]
    public void Choices_that_dont_fit_below_the_text_follow_it()
    {
        // Three lines and two choices are one more than a page holds, so the choices get their own
        // page.
        using var game = Enter("@").Run("""
            ShowText "One"
            ShowMessage_2 "Two"
            ShowMessage_2 "Three"
            ShowChoices 0
            ShowChoiceOption 0 "Left"
              ControlVariables 0 60 0 0 0 1 0
            ShowChoiceOption 1 "Right"
            ShowChoiceEnd
            """).Read("Three");
        Assert.DoesNotContain("Left", game.Texts);
        game.Press(GameButton.Action).Read("Left", "Right");
        Assert.DoesNotContain("One", game.Texts);
        // With ShowChoices 0 Cancel picks nothing, and the choices stay open.
        game.Press(GameButton.Cancel).Seconds(0.5);
        Assert.Contains("Left", game.Texts);
        game.Press(GameButton.Action).Seconds(0.5);
        Assert.Equal(1, MainData.GetVariable(ANSWER));
    }

    /// <summary>
    /// Inner codes are resolved first: variable 61 holds 60, so \V[\v[61]] becomes \V[60] and shows
    /// 7.
    /// </summary>
    [Theory]
    [InlineData(@"\c[4]Gold\c[0] and \c[10]blue", "Gold and blue")]
    [InlineData(@"\n[0] has \g coins", "Duvo Vessane has 100 coins")]
    [InlineData(@"\v[61], \V[\v[61]]!", "60, 7!")]
    [InlineData(@"\>All at once\<, and back\\slash", @"All at once, and back\slash")]
    [InlineData(@"So \zwhat", "So what")]
    [InlineData(@"\n[9]\c[x]\c[99]\s[-1]\v[1 Still here\", "1 Still here", true)]
    [InlineData(@"\cDay\_", "Day", true)]
    public void Codes_in_a_text_become_what_they_stand_for(string text, string shown, bool isFaulty = false)
    {
        using var game = Enter("@");
        MainData.PlayerData.AddActor(1);
        MainData.SetVariable(VARIABLE, ANSWER);
        MainData.SetVariable(ANSWER, 7);
        game.Run($"ShowText \"{text}\"").Seconds(1);
        Assert.Equal(shown, string.Concat(game.Texts));
        // Several broken codes in one text are reported once, and the unknown \z isn't reported.
        Assert.Equal(isFaulty ? 1 : 0, game.Logged.Count(line => line.Contains("The message", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_text_pauses_and_waits_and_closes_where_it_says()
    {
        // The Wait keeps the third text away, so that the screen can be seen empty after \^ has
        // closed the window without a button.
        using var game = Enter("@").Run("""
            ShowText "Listen\..\!Nothing"
            ShowText "Off with you\^"
            Wait 5
            ShowText "Next"
            """).Seconds(0.25);
        Assert.Equal("Listen", string.Concat(game.Texts));
        game.Seconds(1);
        Assert.Equal("Listen.", string.Concat(game.Texts));
        game.Press(GameButton.Action).Read("Listen.Nothing").Seconds(0.2);
        Assert.Equal("Listen.Nothing", string.Concat(game.Texts));
        game.Press(GameButton.Action).Read("Off with you").Seconds(0.4);
        Assert.Empty(game.Texts);
        game.Read("Next");
    }

    [Fact]
    public void A_long_speech_is_read_page_by_page()
    {
        using var game = Enter("@").Run("""
            ShowText "1"
            ShowMessage_2 "2"
            ShowMessage_2 "3"
            ShowMessage_2 "4"
            ShowMessage_2 "5"
            ControlVariables 0 60 0 0 0 1 0
            """).Seconds(0.5);
        // Four lines fill a page, and the script goes on only when the fifth is confirmed too.
        Assert.Equal("1234", string.Concat(game.Texts));
        game.Press(GameButton.Action).Seconds(0.5);
        Assert.Equal("5", string.Concat(game.Texts));
        Assert.Equal(0, MainData.GetVariable(ANSWER));
        game.SeeOff("5");
        Assert.Equal(1, MainData.GetVariable(ANSWER));
    }

    [Fact]
    public void The_next_text_takes_the_open_window_over()
    {
        using var game = Enter("@").Run("""
            ShowText "First"
            ShowText "Second"
            """).Read("First");
        // Sooner than a window could close or open.
        game.Press(GameButton.Action).Frames(2);
        Assert.StartsWith("Se", string.Concat(game.Texts));
    }

    [Fact]
    public void A_question_that_a_save_interrupts_is_asked_again()
    {
        const string FILE = "Save01 - one";
        // Once No can be read, the save catches the question while it is still open.
        using var game = Enter("@").Run(QUESTION).Read("No");
        MainData.PlaythroughId = "one";
        MainData.PlayerData.AddActor(1);
        PlayerSettings.SaveCreator.Save(FILE);
        game.Restart().UntilScene<TitleScreen>();
        PlayerSettings.LoadSavegame(FILE);
        game.Read("Shall we wait?", "No").Press(GameButton.Down, GameButton.Action).Seconds(0.5);
        Assert.Equal(12, MainData.GetVariable(ANSWER));
    }
}
