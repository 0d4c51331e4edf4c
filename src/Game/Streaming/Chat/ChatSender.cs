using System.Net.Sockets;
using System.Text;

namespace Quillmere;

/// <summary>Writes to the chat server on a thread of its own, no faster than servers like it, and closes the connection at the end.</summary>
internal sealed class ChatSender(Socket socket)
{
    private const int PAUSE_MILLISECONDS = 100;

    private readonly Queue<string> _messagesToSend = [];
    private bool _ending;

    public static void Write(Socket socket, string line) => socket.Send(Encoding.UTF8.GetBytes(line + "\n"));

    public void Start() => new Thread(Run) { Name = "Chat sender", IsBackground = true }.Start();

    /// <summary>A line that is waiting already isn't said twice, so nobody can make the queue grow.</summary>
    public void Queue(string line)
    {
        lock (_messagesToSend)
        {
            if (_ending || _messagesToSend.Contains(line))
                return;
            _messagesToSend.Enqueue(line);
            Monitor.Pulse(_messagesToSend);
        }
    }

    /// <summary>Drops what is waiting.</summary>
    public void EndWith(string lastLine)
    {
        lock (_messagesToSend)
        {
            _messagesToSend.Clear();
            Queue(lastLine);
            _ending = true;
        }
    }

    private void Run()
    {
        try
        {
            // Written outside the lock: a server that doesn't read must not hold up whoever queues.
            while (Next() is { } line)
            {
                Write(socket, line);
                Thread.Sleep(PAUSE_MILLISECONDS);
            }
            socket.Shutdown(SocketShutdown.Both);
        }
        catch (SocketException)
        {
            // The server is gone, and the receiver learns of it.
        }
        socket.Dispose();
        Console.WriteLine("MessageThread Ended");
    }

    private string? Next()
    {
        lock (_messagesToSend)
        {
            while (_messagesToSend.Count == 0 && !_ending)
                Monitor.Wait(_messagesToSend);
            return _messagesToSend.TryDequeue(out string? line) ? line : null;
        }
    }
}
