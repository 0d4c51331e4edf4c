namespace Quillmere;

/// <summary>The chat of a streaming site.</summary>
public interface IStreamingService
{
    bool IsConnected { get; }

    bool Connect(string serverAddress, int port, string username, string password, string channelName);

    void Disconnect();
}
