namespace Quillmere;

/// <summary>The chat of a streaming site, as far as it votes.</summary>
public interface IStreamingService
{
    /// <summary>Until one side hangs up.</summary>
    bool IsConnected { get; }

    /// <summary>May take a few seconds, so it is not for the thread that runs the frames.</summary>
    bool Connect(string serverAddress, int port, string username, string password, string channelName);

    void Disconnect();

    /// <summary>The votes that have come since the last call, in their order.</summary>
    StreamingPollEntry[] GetChatMessages();

    /// <summary>From now on a message that begins with one of these words is a vote.</summary>
    void RegisterCommands(IEnumerable<string> commands);

    void UnregisterCommands(string[] commands);
}

/// <param name="Username">The viewer's name in the chat.</param>
/// <param name="Vote">The word that the message began with.</param>
public readonly record struct StreamingPollEntry(string Username, string Vote);
