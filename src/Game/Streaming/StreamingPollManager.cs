namespace Quillmere;

/// <summary>Decides when the viewers of a stream vote on something.</summary>
public sealed class StreamingPollManager(IStreamingService streamingService)
{
    public bool PollingActive { get; private set; }

    /// <summary>Called again on every map, and does nothing while polls go on.</summary>
    public void ActivatePolling() => PollingActive |= streamingService.IsConnected;

    public void DeactivatePolling() => PollingActive = false;
}
