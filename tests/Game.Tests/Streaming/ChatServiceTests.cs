/*
 * Tests the chat service against a LocalChat on this machine, from joining a channel to collecting
 * votes and hanging up. Each test gets a fresh server and service with "#A" and "#B" registered as
 * words to vote with. Join connects and answers the greeting, SayAndWait returns once the game has
 * read the lines, and GetChatMessages then shows which of them counted.
 */
using static Quillmere.Tests.Streaming.LocalChat;

namespace Quillmere.Tests.Streaming;

public sealed class ChatServiceTests : IDisposable
{
    private readonly LocalChat _chat = new();
    private readonly TwitchApiService _service = new();

    public ChatServiceTests()
    {
        _chat.Build();
        // "#A" is given twice on purpose: one UnregisterCommands must still be enough to remove
        // it, as the first test checks.
        _service.RegisterCommands(["#A", "#B", "#A"]);
    }

    public void Dispose()
    {
        _service.Disconnect();
        _chat.Dispose();
        PlatformSettings.StartOver();
    }

    [Fact]
    public void Only_a_message_to_the_channel_that_begins_with_a_word_is_a_vote()
    {
        // Spaces are trimmed and capitals lowered before the channel is joined.
        Assert.Equal("JOIN #duvo", Join(" #Duvo "));
        // Only the first three count: the channel may differ in case and the sender may lack its
        // "!" part. The rest fail by case, by a leading space, by a letter or sign too many, by
        // channel, by kind of message, or by being no proper line.
        _chat.SayAndWait(
            Message("first", "#A and no mistake"), Message("second", "#B", "#DUVO"), ":third PRIVMSG #duvo :#A",
            Message("small", "#a"), Message("blank", " #A"), Message("glued", "#A!"), Message("late", "I say #A"),
            Message("elsewhere", "#A", "#duvo2"), Message("whisper", "PRIVMSG #duvo :#A", "onlooker"), Message("quote", "see #duvo :#A", "#other"),
            ":notice!n@chat.test NOTICE #duvo :#A", "PRIVMSG #duvo :#A", "", ":", "x", ": PRIVMSG", "\0\uffff");

        Assert.Equal([new("first", "#A"), new("second", "#B"), new("third", "#A")], _service.GetChatMessages());
        // Reading the votes takes them away, so a second call finds none.
        Assert.Empty(_service.GetChatMessages());

        _service.UnregisterCommands(["#A"]);
        _chat.SayAndWait(Message("fourth", "#A"), Message("fifth", "#B"));
        Assert.Equal([new("fifth", "#B")], _service.GetChatMessages());

        _service.Disconnect();
        Assert.False(_service.IsConnected);
        Assert.Equal("PART #duvo", _chat.Hear());
        // Nothing follows the PART, which shows that the game has closed its end.
        Assert.Null(_chat.Hear());
    }

    [Theory]
    [InlineData("duvo\nPRIVMSG #duvo :hello")]
    [InlineData("duvo,#other")]
    [InlineData("two words")]
    [InlineData("#")]
    public void A_name_that_could_carry_commands_reaches_no_server(string channel)
    {
        Assert.False(Connect(channel));
        // The name is refused before a connection is tried, not after.
        Assert.False(_chat.SomebodyKnocks);
    }

    [Fact]
    public void After_a_refusal_and_a_broken_connection_it_can_connect_again()
    {
        // A port that was just in use and is closed again, so that nobody answers there.
        int closedPort;
        using (var gone = new LocalChat())
            closedPort = gone.Port;
        Assert.False(_service.Connect("127.0.0.1", closedPort, "", "", "duvo"));
        Assert.False(_service.IsConnected);

        Join();
        _chat.SayAndWait(Message("early", "#A"));
        _chat.Say("PING :are you there");
        _chat.Break();
        Desk.WaitFor(() => !_service.IsConnected);

        Join();
        _chat.SayAndWait(Message("late", "#B"));
        // The vote from before the break is still there after joining again, ahead of the later
        // one.
        Assert.Equal(["early", "late"], _service.GetChatMessages().Select(static vote => vote.Username));
    }

    [Fact]
    public void Endless_lines_and_endless_votes_have_a_bound()
    {
        Join();
        // One line of over a million characters with a second message glued to its end. Neither
        // the windbag nor the smuggler may count, while the short line after it must.
        _chat.SayAndWait(Message("windbag", "#A " + new string('x', 1 << 20) + Message("smuggler", "#A")), Message("brief", "#B"));
        Assert.Equal([new("brief", "#B")], _service.GetChatMessages());

        // Fifty votes more than the box holds, and exactly MOST_VOTES come out.
        _chat.SayAndWait(Enumerable.Range(0, BallotBox.MOST_VOTES + 50).Select(static i => Message($"v{i}", "#A")));
        Assert.Equal(BallotBox.MOST_VOTES, _service.GetChatMessages().Length);
    }

    /// <returns>The line with which it joins the channel.</returns>
    private string? Join(string channel = "duvo")
    {
        // Connects on another thread, because this one has to accept the connection and greet the
        // game meanwhile.
        var connection = Task.Run(() => Connect(channel));
        string? line = _chat.Welcome();
        Assert.True(connection.GetAwaiter().GetResult());
        return line;
    }

    private bool Connect(string channel) => _service.Connect("127.0.0.1", _chat.Port, channel, "", channel);
}
