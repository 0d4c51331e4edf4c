namespace Quillmere;

/// <summary>The words that count as votes, and the votes that nobody has fetched yet. Filled by one thread and emptied by another.</summary>
internal sealed class BallotBox
{
    // During a long battle nobody fetches them.
    internal const int MOST_VOTES = 10_000;

    private const int LONGEST_NAME = 64;

    private readonly Lock _lock = new();
    private readonly List<string> _registeredCommands = [];
    private readonly List<StreamingPollEntry> _chatMessagesReceived = [];

    public bool IsOpen
    {
        get
        {
            lock (_lock)
                return _registeredCommands.Count > 0;
        }
    }

    public void Register(IEnumerable<string> commands)
    {
        lock (_lock)
            _registeredCommands.AddRange(commands);
    }

    public void Unregister(string[] commands)
    {
        lock (_lock)
            _registeredCommands.RemoveAll(commands.Contains);
    }

    /// <summary>Keeps it if the word is one that counts.</summary>
    public void Offer(ReadOnlySpan<char> username, ReadOnlySpan<char> word)
    {
        if (username.Length is 0 or > LONGEST_NAME)
            return;
        lock (_lock)
            foreach (string command in _registeredCommands)
                if (word.SequenceEqual(command) && _chatMessagesReceived.Count < MOST_VOTES)
                {
                    _chatMessagesReceived.Add(new StreamingPollEntry(username.ToString(), command));
                    return;
                }
    }

    public StreamingPollEntry[] Empty()
    {
        lock (_lock)
        {
            var votes = _chatMessagesReceived.ToArray();
            _chatMessagesReceived.Clear();
            return votes;
        }
    }
}
