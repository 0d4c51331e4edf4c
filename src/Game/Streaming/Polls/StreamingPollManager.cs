namespace Quillmere;

public enum StreamingPollType
{
    None = 0,
    Tavern = 1,
    Dungeon = 2,
    World = 3,
    BinarySelection = 4,
}

/// <summary>Decides when the viewers of a stream vote on something. Its time passes only while the map's does and a poll can be seen.</summary>
public sealed class StreamingPollManager(IStreamingService streamingService)
{
    public const float INITIAL_TIME_BEFORE_POLLING = 5;
    public const float MIN_TIME_BETWEEN_POLLS = 120;
    public const float MAX_TIME_BETWEEN_POLLS = 240;

    private readonly List<StreamingPoll> _activePolls = [];

    // Finished, but still to be seen.
    private readonly List<StreamingPoll> _inactivePolls = [];
    private float _timeUntilNextPoll;

    public bool PollingActive { get; private set; }

    /// <summary>It is time to ask, and nobody is there who could answer.</summary>
    public bool LacksAudience => PollingActive && _activePolls.Count == 0 && _timeUntilNextPoll <= 0 && !streamingService.IsConnected;

    public IReadOnlyList<StreamingPoll> ActivePolls => _activePolls;

    /// <summary>Polls make room for a message, a menu or a battle.</summary>
    public bool Visible
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            foreach (var poll in _activePolls.Concat(_inactivePolls))
                poll.Visible = value;
        }
    } = true;

    /// <summary>Does nothing while polls go on.</summary>
    public void ActivatePolling()
    {
        if (PollingActive)
            return;
        PollingActive = true;
        _timeUntilNextPoll = INITIAL_TIME_BEFORE_POLLING;
    }

    public void DeactivatePolling()
    {
        ClearAllPolls();
        PollingActive = false;
    }

    /// <summary>Nothing wins. Their words go on being gathered until the next poll ends.</summary>
    public void ClearAllPolls()
    {
        foreach (var poll in _activePolls.Concat(_inactivePolls))
            poll.Dispose();
        _activePolls.Clear();
        _inactivePolls.Clear();
    }

    /// <summary>The next poll comes after the usual pause.</summary>
    public void PutOff() => _timeUntilNextPoll = Dice.Range(MIN_TIME_BETWEEN_POLLS, MAX_TIME_BETWEEN_POLLS);

    public void BeginPoll(StreamingPollType pollType)
    {
        StreamingPoll? poll = pollType switch
        {
            StreamingPollType.BinarySelection => new BinarySelectionPoll(),
            StreamingPollType.Tavern => new TavernNpcPoll(),
            _ => null,
        };
        if (poll == null)
            return;
        poll.Visible = Visible;
        _activePolls.Add(poll);
        streamingService.RegisterCommands(poll.Commands);
    }

    public void Update()
    {
        // Votes that come in the meantime are not lost.
        if (!PollingActive || !Visible)
            return;
        // Taken between polls as well, so that they don't count for the next one.
        var votes = streamingService.GetChatMessages();
        if (_activePolls.Count == 0)
            WaitForNextPoll();
        else if (streamingService.IsConnected)
            UpdatePolls(votes);
        else
        {
            // Chance would decide what nobody can vote on any more.
            ClearAllPolls();
            PutOff();
        }
        for (int i = _inactivePolls.Count - 1; i >= 0; i--)
            if (!_inactivePolls[i].ShowUI)
            {
                _inactivePolls[i].Dispose();
                _inactivePolls.RemoveAt(i);
            }
    }

    private void WaitForNextPoll()
    {
        if (GameMap.Instance?.MapSettings is not { TwitchEnabled: true })
            return;
        if (_timeUntilNextPoll > 0)
            _timeUntilNextPoll -= GameTime.DeltaTime;
        else if (streamingService.IsConnected)
            BeginPoll(StreamingPollType.BinarySelection);
    }

    private void UpdatePolls(StreamingPollEntry[] votes)
    {
        foreach (var poll in _activePolls)
        {
            poll.Update(votes);
            if (!poll.PollingFinished)
                continue;
            streamingService.UnregisterCommands(poll.Commands);
            PutOff();
            _inactivePolls.Add(poll);
        }
        _activePolls.RemoveAll(static poll => poll.PollingFinished);
    }
}
