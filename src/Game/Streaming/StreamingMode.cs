namespace Quillmere;

/// <summary>Lets the audience in and out. Connecting takes as long as the server likes, so it is done beside the frames.</summary>
internal sealed class StreamingMode(IStreamingService service)
{
    // Each change waits for the one before it.
    private Task _lastChange = Task.CompletedTask;
    private bool _connecting;

    public StreamingPollManager Polls { get; } = new(service);

    /// <summary>The player wants it, whether or not the chat could be reached.</summary>
    public bool IsOn { get; private set; }

    /// <summary>None in a build without streaming.</summary>
    public static StreamingMode? OfThisBuild() =>
        PlatformSettings.MixerEnabled ? new(new MixerApiService()) : PlatformSettings.TwitchEnabled ? new(new TwitchApiService()) : null;

    public void Activate(string channel)
    {
        if (IsOn)
            return;
        IsOn = _connecting = true;
        var (server, port) = (PlatformSettings.ChatServer, PlatformSettings.ChatPort);
        _lastChange = _lastChange.ContinueWith(_ => service.Connect(server, port, channel, "", channel), TaskScheduler.Default);
    }

    public void Deactivate()
    {
        if (!IsOn)
            return;
        IsOn = _connecting = false;
        Disconnect();
        Polls.DeactivatePolling();
    }

    /// <summary>At once, or as soon as the attempt to connect is over.</summary>
    public void Disconnect() => _lastChange = _lastChange.ContinueWith(_ => service.Disconnect(), TaskContinuationOptions.ExecuteSynchronously);

    public void Update()
    {
        if (!_connecting || !_lastChange.IsCompleted)
            return;
        _connecting = false;
        _lastChange.GetAwaiter().GetResult();
        Polls.ActivatePolling();
    }
}
