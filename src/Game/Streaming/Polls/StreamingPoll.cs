namespace Quillmere;

/// <summary>A question to the audience, and what shows it. Of each viewer the first vote counts.</summary>
public abstract class StreamingPoll : Composite
{
    private const int MOST_VOTES = 100_000;

    private readonly HashSet<string> _voters = [];
    private readonly List<StreamingPollEntry> _newVotes = [];
    private float _secondsRemaining;

    protected StreamingPoll() => _secondsRemaining = PollDuration;

    /// <summary>The words in the chat that are votes.</summary>
    public abstract string[] Commands { get; }

    public abstract bool HasPollTimer { get; }

    /// <summary>In seconds.</summary>
    public virtual int PollDuration => 0;

    public int SecondsRemaining => (int)MathF.Ceiling(_secondsRemaining);

    public bool PollingFinished { get; private set; }

    /// <summary>It wants to stay on the screen.</summary>
    public bool ShowUI { get; protected set; } = true;

    /// <summary>Something of its own on the screen, which goes with it.</summary>
    protected Node? PollingUI { get; set; }

    /// <summary>All that counted.</summary>
    public List<StreamingPollEntry> Votes { get; } = [];

    public void Update(StreamingPollEntry[] newVotes)
    {
        if (PollingFinished)
            return;
        foreach (var vote in newVotes)
            if (_voters.Count < MOST_VOTES && _voters.Add(vote.Username))
                _newVotes.Add(vote);
        Votes.AddRange(_newVotes);
        UpdateVotes(_newVotes);
        _newVotes.Clear();
        if (HasPollTimer && (_secondsRemaining -= GameTime.DeltaTime) <= 0)
            FinishPolling();
    }

    public override void Dispose()
    {
        base.Dispose();
        PollingUI?.Destroy();
    }

    /// <summary>Once an update, with the votes that counted in it.</summary>
    protected virtual void UpdateVotes(List<StreamingPollEntry> newVotes) { }

    protected virtual void FinishPolling() => PollingFinished = true;
}
