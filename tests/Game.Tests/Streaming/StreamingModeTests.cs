/*
 * Plays the way from the settings to an open poll, with LocalChat as the server at the other end.
 * The tests take turns: they press keys in the game, then read what the server heard or let it
 * speak, and wait for the game to notice. The game's ChatState tells how the connection stands,
 * and the StreamingPollManager whether polls run. Each test has its own server and game, and the
 * server has to exist first because its Build takes part in starting the game.
 */
using System.Net;
using System.Net.Sockets;
using Quillmere.Tests.Menus;
using static Quillmere.GameButton;
using static Quillmere.Tests.Streaming.LocalChat;

namespace Quillmere.Tests.Streaming;

/// <summary>From the row in the settings to the poll on the map.</summary>
public sealed class StreamingModeTests : IDisposable
{
    private readonly LocalChat _chat = new();
    private readonly GameRun _game;

    public StreamingModeTests() => _game = Town.Enter(map: PollTests.ORCHARDS, build: _chat.Build);

    private StreamingPollManager Polls => _game.Manager.StreamingPollManager!;

    private ChatState Chat => _game.Manager.TwitchChat;

    public void Dispose()
    {
        // The game goes first, while the server it may be connected to is still there.
        _game.Dispose();
        _chat.Dispose();
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void The_channel_is_typed_in_and_its_viewers_vote(Language language)
    {
        GoToRow();
        _game.Speak(language).Press(GameButton.Action).ScreenshotBothShapes("channel-form-empty");
        _game.Write("#Du").Type(Key.Space).Write(" vo").ScreenshotBothShapes("channel-form");
        Assert.True(_game.Window.CursorVisible);
        _game.Type(Key.Return);
        // The hash, the blanks and the capital of what was typed don't reach the server, though
        // the row shows the name as "Duvo".
        Assert.Equal("JOIN #duvo", _chat.Welcome());
        _game.Eventually(() => Polls.PollingActive).ScreenshotBothShapes("channel-row");
        Assert.Contains("Duvo", _game.Texts);
        Assert.False(_game.Window.CursorVisible);

        _game.Press(Cancel, Cancel).UntilScene<PartyMenu>().Press(Cancel).UntilText("#A");
        Assert.Contains("30", _game.Texts);
        _chat.SayAndWait(Message("ma", "#B"), Message("oswin", "#A"), Message("pell", "#B please"));
        _game.Seconds(1.5).ScreenshotBothShapes("poll");
        var poll = (BinarySelectionPoll)Polls.ActivePolls.Single();
        // "#B please" counts as well: words after the sign don't spoil a vote.
        Assert.Equal((1, 2), (poll.OptionAVotes, poll.OptionBVotes));

        // The clock of the poll has to stand still while the menu or a message hides it. Three
        // seconds in the menu may cost it one at most, and the message stays for 40, longer than a
        // whole poll, so a running clock would have ended it. Both ranges start from this one
        // reading, hence the wider second one.
        int seconds = poll.SecondsRemaining;
        Assert.DoesNotContain("#A", _game.OpenMenu().Seconds(3).Texts);
        _game.Press(Cancel).UntilText("#A");
        Assert.InRange(poll.SecondsRemaining, seconds - 1, seconds);

        Assert.DoesNotContain("#A", _game.Run("ShowText \"Mind the geese.\"").UntilText("Mind the geese.").Seconds(40).Texts);
        _game.Press(GameButton.Action).UntilText("#A");
        Assert.InRange(poll.SecondsRemaining, seconds - 2, seconds);

        PlayerSettings.Reset(preselectEpilogue: false, dontStopAudio: false);
        Assert.Empty(Polls.ActivePolls);
    }

    [Fact]
    public void The_box_is_ticked_only_while_the_audience_is_let_in()
    {
        GoToRow();
        // Neither leaving the form nor sending only blanks turns the mode on, and the name given
        // up with Escape isn't kept.
        AssertMode(false, _game.Press(GameButton.Action).Write("duvo").Type(Key.Escape));
        Assert.Equal("", _game.Manager.TwitchChannel);
        AssertMode(false, _game.Press(GameButton.Action).Write("  ").Click("Submit"));

        AssertMode(true, _game.Press(GameButton.Action).Write("duvo").Click("Submit"));
        _chat.Welcome();
        // On a ticked row the button opens no form: it turns the mode off at once, and the server
        // hears the channel being left.
        AssertMode(false, _game.Eventually(() => Polls.PollingActive).Press(GameButton.Action));
        Assert.Equal("PART #duvo", _chat.Hear());
        Assert.False(Polls.PollingActive);

        AssertMode(false, _game.Press(GameButton.Action).Type(Key.Escape));
        // Nothing is typed this time: the form still holds the name from before, so Return alone
        // joins the same channel.
        AssertMode(true, _game.Press(GameButton.Action).Type(Key.Return));
        Assert.Equal("JOIN #duvo", _chat.Welcome());

        static void AssertMode(bool on, GameRun game)
        {
            game.Frames(2);
            var ticks = World.Roots.SelectMany(static root => root.Children).Where(static node => node.Name == "Check" && node.ActiveInWorld);
            float row = VisibleText.Find().Single(static label => label.Text == "Twitch:").Position.Y;
            // A tick is matched to its row by height alone. It belongs to the row if it lies
            // between 0.9 below the label and 0.1 above it; at exactly 0.4 below, the difference
            // is 0.
            Assert.Equal((on, on), (game.Manager.TwitchModeEnabled, ticks.Any(tick => MathF.Abs(tick.Position.Y + 0.4f - row) < 0.5f)));
            Assert.False(TwitchChannelFormHandler.IsModalActive);
        }
    }

    [Fact]
    public void Polls_wait_for_a_chat_that_refuses_or_hangs_up()
    {
        _chat.Refuse();
        GoToRow();
        _game.Press(GameButton.Action).Write("duvo").Type(Key.Return).Eventually(() => _game.Texts.Contains(SettingsMenuText.ChatMissing))
            .ScreenshotBothShapes("chat-missing");
        // Seven seconds on this map are more than the six after which PollTests sees the first
        // poll open, so only the missing chat can be holding it back.
        _game.Press(Cancel, Cancel).UntilScene<PartyMenu>().Press(Cancel).Seconds(7).HoldCreatures();
        Assert.Empty(Polls.ActivePolls);

        // The first poll has called once more, in vain.
        _game.Eventually(() => Chat == ChatState.Missing);
        // The server may listen only after that call has failed, or the call might still get
        // through and the next wait would miss it.
        _chat.Listen();
        // The next call comes with the next poll, so this waits for the longest pause between two
        // and ten seconds more.
        _game.Until(() => Chat == ChatState.Connecting, StreamingPollManager.MAX_TIME_BETWEEN_POLLS + 10);
        _chat.Welcome();
        _game.Eventually(() => Chat == ChatState.Connected).UntilText("#A");
        _chat.SayAndWait(Message("ma", "#A"));
        // Collects from before the break until a minute after it: a chat lost in the middle of
        // play must close the poll without a word in the log.
        List<string> logged = [];
        Log.Written += logged.Add;
        _chat.Break();
        Desk.WaitFor(() => Chat == ChatState.Missing);
        Assert.DoesNotContain("#A", _game.Frames(2).Texts);
        _game.Seconds(60);
        // Two delegates made from the same method of the same list are equal, so this removes the
        // one added above. Left in place, it would go on collecting after the test.
        Log.Written -= logged.Add;
        Assert.Empty(logged);
        GoToRow();
        Assert.Contains(SettingsMenuText.ChatMissing, _game.Texts);
    }

    /// <param name="takesCalls">But greets nobody. Otherwise its queue is full, and whoever comes next is left waiting.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_server_that_never_answers_holds_up_no_frame_and_is_no_chat(bool takesCalls)
    {
        // Port 0 lets the system choose a free one, so the number can be read and given to the
        // game only after Start.
        using var deaf = new TcpListener(IPAddress.Loopback, 0);
        deaf.Start(backlog: takesCalls ? 5 : 0);
        using var first = new TcpClient();
        first.Connect((IPEndPoint)deaf.LocalEndpoint);
        PlatformSettings.ChatPort = ((IPEndPoint)deaf.LocalEndpoint).Port;
        _game.Manager.TwitchChannel = "duvo";
        List<string> logged = [];
        Log.Written += logged.Add;

        _game.Manager.ActivateTwitchMode();
        _game.Frames(2);
        // Nothing is logged yet, so the call returned and two frames ran before the attempt was
        // given up. The failure is then logged exactly once.
        Assert.Empty(logged);
        _game.Eventually(() => Chat == ChatState.Missing);
        Log.Written -= logged.Add;
        Assert.Equal(["Twitch connection failed"], logged);
    }

    /// <summary>
    /// Counts on the channel being eight steps below the row where the settings open. A row added
    /// or removed above it sends these tests to the wrong one.
    /// </summary>
    private void GoToRow() => _game.OpenMenu("Settings").UntilScene<SettingsMenu>().Press([.. Enumerable.Repeat(Down, 8)]);
}
