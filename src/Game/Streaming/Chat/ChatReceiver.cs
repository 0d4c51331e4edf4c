using System.Net.Sockets;
using System.Text;

namespace Quillmere;

/// <summary>Reads the chat on a thread of its own, which sleeps while nobody writes. It answers the server and gathers the votes.</summary>
internal sealed class ChatReceiver(Socket socket, string serverName, string channel, ChatSender sender, BallotBox votes)
{
    // In bytes. What is longer is no chat message, and is dropped.
    private const int LONGEST_LINE = 4096;
    private const int MOST_AT_ONCE = 64 * 1024;
    private const int PAUSE_IN_A_POLL = 10, PAUSE_BETWEEN_POLLS = 50;

    private readonly byte[] _line = new byte[LONGEST_LINE];
    private int _length;
    private bool _tooLong;
    private readonly ManualResetEventSlim _answered = new();
    private volatile bool _welcome;
    private volatile bool _stopped;

    /// <summary>Neither side has hung up.</summary>
    public bool IsListening => !_stopped;

    /// <summary>Waits for the server's greeting. Without it nobody is let into the channel.</summary>
    public bool IsWelcomeWithin(TimeSpan time) => _answered.Wait(time) && _welcome;

    public void Start() => new Thread(Run) { Name = "Chat receiver", IsBackground = true }.Start();

    public void Stop() => _stopped = true;

    private void Run()
    {
        byte[] received = new byte[MOST_AT_ONCE];
        try
        {
            while (socket.Receive(received) is > 0 and var count && !_stopped)
            {
                foreach (byte next in received.AsSpan(0, count))
                    Take(next);
                // A flood gets only so much of the processor.
                Thread.Sleep(votes.IsOpen ? PAUSE_IN_A_POLL : PAUSE_BETWEEN_POLLS);
            }
        }
        catch (Exception problem) when (problem is SocketException or ObjectDisposedException)
        {
            // One side has hung up.
        }
        _stopped = true;
        _answered.Set();
    }

    private void Take(byte next)
    {
        if (next is (byte)'\n' or (byte)'\r')
        {
            if (_length > 0 && !_tooLong)
                Read(_line.AsSpan(0, _length));
            (_length, _tooLong) = (0, false);
        }
        else if (_length < LONGEST_LINE)
            _line[_length++] = next;
        else
            _tooLong = true;
    }

    private void Read(ReadOnlySpan<byte> bytes)
    {
        Span<char> text = stackalloc char[bytes.Length];
        text = text[..Encoding.UTF8.GetChars(bytes, text)];
        var line = new ChatLine(text);
        if (line.Command is "001")
        {
            sender.Queue("JOIN " + channel);
            _welcome = true;
            _answered.Set();
        }
        if (text.IndexOf("PING :") >= 0)
            sender.Queue("PONG :" + serverName);
        if (line.Command is "PRIVMSG" && line.Target.Equals(channel, StringComparison.OrdinalIgnoreCase))
            votes.Offer(line.Sender, line.FirstWord);
    }
}
