using System.Net.Sockets;

namespace Quillmere;

/// <summary>Sits in a channel's chat as a nameless viewer who never says anything, and listens for votes. It speaks IRC.</summary>
public abstract class ChatService : IStreamingService
{
    private const int MILLISECONDS_TO_WRITE = 1000;

    // In seconds. After so much silence the line is tried, and given up after the last attempt.
    private const int SILENCE = 30, BETWEEN_ATTEMPTS = 10, ATTEMPTS = 3;

    // How Linux calls the limit for what the other side doesn't confirm. Its own would be a quarter of an hour.
    private const int TCP = 6, TIME_TO_CONFIRM = 18;

    private static readonly TimeSpan TIME_TO_CONNECT = TimeSpan.FromSeconds(3), TIME_TO_GREET = TimeSpan.FromSeconds(5);

    private readonly BallotBox _votes = new();
    private volatile Connection? _connection;

    private sealed record Connection(string Channel, ChatSender Sender, ChatReceiver Receiver);

    public bool IsConnected => _connection is { Receiver.IsListening: true };

    /// <summary>The login is anonymous: it needs neither the user's name nor a password.</summary>
    public bool Connect(string serverAddress, int port, string username, string password, string channelName)
    {
        Disconnect();
        if (ChannelName.Read(channelName) is not { } name || LogIn(serverAddress, port) is not { } socket)
            return Fail();
        var sender = new ChatSender(socket);
        var receiver = new ChatReceiver(socket, serverAddress, "#" + name, sender, _votes);
        var connection = new Connection("#" + name, sender, receiver);
        sender.Start();
        receiver.Start();
        if (!receiver.IsWelcomeWithin(TIME_TO_GREET))
        {
            HangUp(connection);
            return Fail();
        }
        _connection = connection;
        Logging.LogMessage("Twitch connection Successful!");
        return true;
    }

    public void Disconnect()
    {
        if (Interlocked.Exchange(ref _connection, null) is { } connection)
            HangUp(connection);
    }

    public StreamingPollEntry[] GetChatMessages() => _votes.Empty();

    public void RegisterCommands(IEnumerable<string> commands) => _votes.Register(commands);

    public void UnregisterCommands(string[] commands) => _votes.Unregister(commands);

    private static void HangUp(Connection connection)
    {
        connection.Receiver.Stop();
        connection.Sender.EndWith("PART " + connection.Channel);
    }

    private static bool Fail()
    {
        Logging.LogMessage("Twitch connection failed");
        return false;
    }

    /// <summary>Nobody tells a laptop that slept, or that is in another network now, of the end of its old lines.</summary>
    private static void WatchLine(Socket socket)
    {
        try
        {
            socket.SetSocketOption(SocketOptionLevel.Socket, SocketOptionName.KeepAlive, true);
            socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveTime, SILENCE);
            socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveInterval, BETWEEN_ATTEMPTS);
            socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveRetryCount, ATTEMPTS);
            if (OperatingSystem.IsLinux())
                socket.SetRawSocketOption(TCP, TIME_TO_CONFIRM, BitConverter.GetBytes((SILENCE + ATTEMPTS * BETWEEN_ATTEMPTS) * 1000));
        }
        catch (SocketException)
        {
            // An old system keeps its own times. The chat works all the same.
        }
    }

    private static Socket? LogIn(string serverAddress, int port)
    {
        // Without a name the system would take this machine for the server.
        if (string.IsNullOrWhiteSpace(serverAddress))
            return null;
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { SendTimeout = MILLISECONDS_TO_WRITE };
        try
        {
            using var limit = new CancellationTokenSource(TIME_TO_CONNECT);
            socket.ConnectAsync(serverAddress, port, limit.Token).AsTask().GetAwaiter().GetResult();
            WatchLine(socket);
            ChatSender.Write(socket, "NICK " + PlatformSettings.ChatNickname);
            return socket;
        }
        catch (Exception problem) when (problem is SocketException or OperationCanceledException or ArgumentException)
        {
            socket.Dispose();
            return null;
        }
    }
}

// Both sites' chats speak alike.
public sealed class TwitchApiService : ChatService;

public sealed class MixerApiService : ChatService;
