/*
 * Plays the card service for the upload tests, as an HTTP server on the loopback address. Build
 * points the testers' settings of the game at it. Serve runs in the background from the
 * constructor on, takes one request at a time, lets Reply choose the answer by the request's
 * number, and queues what was sent in Requests. Dispose aborts the listener, which ends the loop.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;
using System.Text.RegularExpressions;
using System.Web;
using Quillmere.Tests.Streaming;

namespace Quillmere.Tests.Qa;

/// <summary>A card service on this machine. It keeps what it was sent.</summary>
internal sealed class LocalBoard : IDisposable
{
    internal const string KEY = "k3y", TOKEN = "t0ken/&", CARD = """{"url":"a,b:c","id":"c4rd"}""";

    private readonly HttpListener _listener = new();
    private readonly string _address;

    internal LocalBoard()
    {
        // The LocalChat is disposed before the listener starts, so that its port is free to be
        // bound again.
        using (var free = new LocalChat())
            _address = $"http://127.0.0.1:{free.Port}/";
        _listener.Prefixes.Add(_address);
        _listener.Start();
        _ = Task.Run(Serve);
    }

    /// <param name="Fields">A file's bytes stand as one letter each.</param>
    internal sealed record Request(Uri Address, Dictionary<string, string> Fields);

    internal ConcurrentQueue<Request> Requests { get; } = [];

    /// <summary>By the number of the request, from 0. Status 0 is no answer at all.</summary>
    internal Func<int, (int Status, string Body)> Reply { get; set; } = static _ => (200, CARD);

    /// <summary>Makes the game one for testers, which reports to this board.</summary>
    internal void Build() => PlatformSettings.AddTestersTools(name => name["QUILLMERE_CARDS_".Length..] switch
    {
        "ADDRESS" => _address,
        "KEY" => KEY,
        "TOKEN" => TOKEN,
        _ => "l1st",
    });

    public void Dispose() => _listener.Abort();

    private async Task Serve()
    {
        while (true)
        {
            var call = await _listener.GetContextAsync();
            string sent = await new StreamReader(call.Request.InputStream, Encoding.Latin1).ReadToEndAsync();
            // The count is read before the request is queued, so the first one is number 0.
            // Queueing comes before the answer: whoever has an answer finds its request in the
            // queue.
            var (status, body) = Reply(Requests.Count);
            Requests.Enqueue(new Request(call.Request.Url!, Fields(sent)));
            // The response stays open, so the caller waits until its own patience ends, while the
            // loop takes the next request.
            if (status == 0)
                continue;
            call.Response.StatusCode = status;
            // A caller that followed a 307 would come back here and show up as one more request.
            call.Response.RedirectLocation = _address + "elsewhere";
            call.Response.Close(Encoding.UTF8.GetBytes(body.Replace("{address}", call.Request.RawUrl)), willBlock: true);
        }
    }

    private static Dictionary<string, string> Fields(string sent)
    {
        if (!sent.StartsWith("--"))
        {
            var form = HttpUtility.ParseQueryString(sent);
            return form.AllKeys.ToDictionary(static name => name!, name => form[name]!);
        }
        // The first line is the boundary. Splitting by it leaves an empty piece in front and the
        // closing dashes at the end, and [1..^1] drops both. In each part the value starts 4
        // characters after the start of the blank line and stops 2 before the end, where the line
        // break ahead of the next boundary stands.
        return sent.Split(sent[..sent.IndexOf('\r')])[1..^1].ToDictionary(
            static part => Regex.Match(part, " name=\"(\\w+)\"").Groups[1].Value,
            static part => part[(part.IndexOf("\r\n\r\n", StringComparison.Ordinal) + 4)..^2]);
    }
}
