using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Quillmere.Tests.Streaming;

/// <summary>A chat server on this machine that says what the test tells it to.</summary>
internal sealed class LocalChat : IDisposable
{
    private TcpListener _listener = new(IPAddress.Loopback, 0);
    private TcpClient? _client;
    private StreamReader _reader = null!;

    internal LocalChat()
    {
        _listener.Start();
        Port = ((IPEndPoint)_listener.LocalEndpoint).Port;
    }

    internal int Port { get; private set; }

    internal bool SomebodyKnocks => _listener.Pending();

    /// <summary>Makes the game one with streaming, which turns to this server.</summary>
    internal void Build() => PlatformSettings.AddStreaming(name => name switch
    {
        "QUILLMERE_CHAT_SERVER" => "127.0.0.1",
        "QUILLMERE_CHAT_PORT" => Port.ToString(),
        _ => null,
    });

    /// <returns>The line with which the game joins its channel.</returns>
    internal string? Welcome()
    {
        Desk.WaitFor(() => SomebodyKnocks);
        _client?.Dispose();
        _client = _listener.AcceptTcpClient();
        _client.ReceiveTimeout = _client.SendTimeout = (int)Desk.PATIENCE.TotalMilliseconds;
        _reader = new StreamReader(_client.GetStream());
        Assert.Matches("^NICK [a-z]+[0-9]{5}$", Hear());
        Say(":chat.test 001 onlooker :Welcome");
        return Hear();
    }

    /// <summary>Whoever knocks is turned away, until it listens again.</summary>
    internal void Refuse() => _listener.Stop();

    internal void Listen()
    {
        _listener = new(IPAddress.Loopback, Port);
        _listener.Start();
    }

    /// <returns>None once the game has hung up.</returns>
    internal string? Hear() => _reader.ReadLine();

    internal void Say(params IEnumerable<string> lines) =>
        _client!.GetStream().Write(Encoding.UTF8.GetBytes(string.Concat(lines.Select(static line => line + "\r\n"))));

    /// <summary>Says it, and waits until the game has read it.</summary>
    internal void SayAndWait(params IEnumerable<string> lines)
    {
        Say([.. lines, "PING :chat.test"]);
        Assert.StartsWith("PONG :", Hear());
    }

    /// <summary>As if the cable were cut.</summary>
    internal void Break() => _client!.Client.Close(0);

    internal static string Message(string viewer, string text, string channel = "#duvo") => $":{viewer}!{viewer}@chat.test PRIVMSG {channel} :{text}";

    public void Dispose()
    {
        _client?.Dispose();
        _listener.Dispose();
    }
}
