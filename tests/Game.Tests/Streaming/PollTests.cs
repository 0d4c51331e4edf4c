/*
 * Checks how a poll counts its votes, when StreamingPollManager opens and closes polls, and how a
 * tavern poll seats its guests. The manager talks to Chat, a streaming service in memory that
 * keeps the registered words and returns whatever votes a test has set. No frames run while time
 * is measured: the tests write GameTime.DeltaTime and call Update themselves, so seconds can be
 * counted exactly.
 */
using Quillmere.Tests.Menus;

namespace Quillmere.Tests.Streaming;

public sealed class PollTests
{
    internal const int ORCHARDS = 15, AMBREN = 9;

    /// <summary>
    /// The first character of a vote is the viewer, the rest the message. In the first row the
    /// second vote of a is ignored, so A wins by two to one; in the second B wins by one to none,
    /// as "!npc" is no vote.
    /// </summary>
    [Theory]
    [InlineData("a#A b#B a#B c#A", "A")]
    [InlineData("a#B a#A a#A b!npc", "B")]
    [InlineData("a#A b#B", "AB")]
    [InlineData("", "AB")]
    public void First_votes_count_and_a_tie_goes_either_way(string votes, string winners)
    {
        using var game = Town.Enter();
        SortedSet<char> won = [];
        // A tie has to fall both ways within these rounds. If both sides are equally likely,
        // twelve rounds miss one of them once in 2048 runs.
        for (int round = 0; round < 12; round++)
        {
            using var poll = new BinarySelectionPoll([Option('A'), Option('B')]);
            // Of the 30 seconds half a one is left, which shows as 1 with the poll still open. The
            // second Update takes the same step again, passes the end and applies the winner,
            // which adds its letter to the set.
            GameTime.DeltaTime = 29.5f;
            poll.Update([.. votes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static vote => new StreamingPollEntry(vote[..1], vote[1..]))]);
            Assert.Equal((1, false), (poll.SecondsRemaining, poll.PollingFinished));
            poll.Update([]);
        }
        Assert.Equal(winners, string.Concat(won));

        GenericBinaryPollOption Option(char name) => new($"{name}", "Poll_Injury", null, () => won.Add(name));
    }

    [Fact]
    public void The_pause_runs_only_on_maps_with_polls_but_an_open_poll_anywhere()
    {
        using var game = Town.Enter();
        var chat = new Chat();
        var polls = new StreamingPollManager(chat);
        polls.ActivatePolling();
        // The limit itself comes back, which means that no poll opened here in 100 seconds.
        Assert.Equal(100, SecondsUntil(1, atMost: 100));

        Travel(ORCHARDS);
        // The time spent on the map before doesn't count: the pause begins to run on arrival. Once
        // open, the poll lasts its full 30 seconds even on a map without polls, and its words
        // leave the chat with it.
        Assert.Equal(6, SecondsUntil(1));
        Assert.Equal(["#A", "#B"], chat.Words);
        Travel(AMBREN);
        Assert.Equal(30, SecondsUntil(0));
        Assert.Empty(chat.Words);

        Travel(ORCHARDS);
        polls.ActivatePolling();
        Assert.InRange(SecondsUntil(1), 121, 241);
        polls.ClearAllPolls();
        Assert.DoesNotContain("#A", game.Texts);
        Assert.Equal(1, SecondsUntil(1));

        int SecondsUntil(int open, int atMost = 300)
        {
            int seconds = 0;
            // One Update is one second. The result is 0 if the number of polls is right already,
            // and atMost if it never gets there.
            for (GameTime.DeltaTime = 1; polls.ActivePolls.Count != open && seconds < atMost; seconds++)
                polls.Update();
            return seconds;
        }

        static void Travel(int map) => Assert.True(SceneMap.Instance!.TeleportPlayer(map, 14, 12, Direction.Down));
    }

    [Fact]
    public void The_tavern_takes_three_guests_from_three_viewers()
    {
        using var game = Town.Enter();
        int nodes = Traces.CountNodes().All;
        var chat = new Chat();
        var polls = new StreamingPollManager(chat);
        polls.ActivatePolling();
        polls.BeginPoll(StreamingPollType.Tavern);
        // Counted with the poll open, so that its own nodes don't pass for guests. Each guest adds
        // one: "aa" is one viewer and one guest, "abcde" fills the three seats, and f finds none
        // left.
        int empty = Traces.CountNodes().All;
        foreach (var (viewers, guests) in (ReadOnlySpan<(string, int)>)[("aa", 1), ("abcde", 3), ("f", 3)])
        {
            chat.Votes = [.. viewers.Select(static viewer => new StreamingPollEntry($"{viewer}", "!drink"))];
            polls.Update();
            Assert.Equal(empty + guests, Traces.CountNodes().All);
        }
        game.Screenshot("tavern-poll");
        polls.ClearAllPolls();
        Assert.Equal(nodes, Traces.CountNodes().All);
    }

    private sealed class Chat : IStreamingService
    {
        public List<string> Words { get; } = [];

        public StreamingPollEntry[] Votes { get; set; } = [];

        public bool IsConnected { get; set; } = true;

        public bool Connect(string serverAddress, int port, string username, string password, string channelName) => true;

        public void Disconnect() { }

        /// <summary>
        /// The votes aren't used up: each call returns the same ones until a test sets others.
        /// </summary>
        public StreamingPollEntry[] GetChatMessages() => Votes;

        public void RegisterCommands(IEnumerable<string> commands) => Words.AddRange(commands);

        public void UnregisterCommands(string[] commands) => Words.RemoveAll(commands.Contains);
    }
}
