namespace Quillmere;

public enum ChatState
{
    /// <summary>The player doesn't want it.</summary>
    Off,
    Connecting,
    Connected,

    /// <summary>It couldn't be reached, or has hung up.</summary>
    Missing,
}

/// <summary>Lets the audience in and out. Connecting takes as long as the server likes, so it is done beside the frames.</summary>
internal sealed class StreamingMode(IStreamingService service)
{
    // Each change waits for the one before it.
    private Task _lastChange = Task.CompletedTask;
    private string _channel = "";
    private bool _connecting;

    public StreamingPollManager Polls { get; } = new(service);

    /// <summary>The player wants it, whether or not the chat could be reached.</summary>
    public bool IsOn { get; private set; }

    public ChatState Chat => !IsOn ? ChatState.Off : _connecting ? ChatState.Connecting : service.IsConnected ? ChatState.Connected : ChatState.Missing;

    /// <summary>None in a build without streaming.</summary>
    public static StreamingMode? OfThisBuild() =>
        PlatformSettings.MixerEnabled ? new(new MixerApiService()) : PlatformSettings.TwitchEnabled ? new(new TwitchApiService()) : null;

    public void Activate(string channel)
    {
        if (IsOn)
            return;
        IsOn = true;
        _channel = channel;
        Connect();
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

    /// <summary>Without a chat polls wait, and each that is due tries to reach it once more.</summary>
    public void Update()
    {
        if (_connecting && _lastChange.IsCompleted)
        {
            _connecting = false;
            _lastChange.GetAwaiter().GetResult();
            if (Polls.LacksAudience)
                Polls.PutOff();
            Polls.ActivatePolling();
        }
        else if (!_connecting && Polls.LacksAudience)
            Connect();
    }

    private void Connect()
    {
        _connecting = true;
        var (server, port, channel) = (PlatformSettings.ChatServer, PlatformSettings.ChatPort, _channel);
        _lastChange = _lastChange.ContinueWith(_ => service.Connect(server, port, channel, "", channel), TaskScheduler.Default);
    }
}
