using System.Text.Json;

namespace Quillmere;

/// <summary>Something has kept a card from the board. The message holds no secret.</summary>
public sealed class UploadException(string message) : Exception(message);

/// <summary>Puts cards on the testers' board. Key and token travel in the address, so no address is ever told to anyone.</summary>
public sealed class TrelloApi
{
    private const string TRELLO_POST_CARD_URL = "/1/cards/";
    private const string TRELLO_POST_CARD_ATTACHMENT_URL = "/1/cards/{0}/attachments";
    private const int LONGEST_REPLY = 1 << 20, LONGEST_QUOTE = 200;

    private readonly string _address = PlatformSettings.TrelloAddress.TrimEnd('/');
    private readonly string _key = PlatformSettings.TrelloKey, _token = PlatformSettings.TrelloToken, _list = PlatformSettings.TrelloBugListId;

    /// <summary>For each request.</summary>
    internal TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(30);

    /// <summary>Runs beside the frames and stops at the first failure, an <see cref="UploadException"/>. What was sent until then stays.</summary>
    public Task AddCard(string title, string description, string[] filePaths) => Task.Run(async () =>
    {
        using var client = CreateClient();
        var card = new FormUrlEncodedContent([new("name", title), new("desc", description), new("idList", _list)]);
        string id = CardId(await PostRequest(client, card, TRELLO_POST_CARD_URL));
        foreach (string path in filePaths)
            await PostRequest(client, Attachment(path), TRELLO_POST_CARD_ATTACHMENT_URL.Replace("{0}", id));
    });

    private HttpClient CreateClient()
    {
        if (_key.Length == 0 || _token.Length == 0)
            throw Failure("This build has no key and token");
        if (!Uri.TryCreate(_address, UriKind.Absolute, out var server) || !(server.Scheme == "https" || (server.Scheme == "http" && server.IsLoopback)))
            throw Failure("The service's address must begin with https://");
        // A redirect could lead the report anywhere.
        var handler = new SocketsHttpHandler { AllowAutoRedirect = false, UseProxy = !server.IsLoopback };
        return new HttpClient(handler) { Timeout = Patience, MaxResponseContentBufferSize = LONGEST_REPLY };
    }

    private MultipartFormDataContent Attachment(string path)
    {
        string name = IOWrapper.GetFileName(path);
        try
        {
            return new MultipartFormDataContent
            {
                { new StringContent(name), "\"name\"" },
                { new ByteArrayContent(IOWrapper.GetImageFile(path)), "\"file\"", name },
                { new StringContent(path.EndsWith(".png", StringComparison.Ordinal) ? "image/png" : "application/json"), "\"mimeType\"" },
            };
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            throw Failure(problem.Message);
        }
    }

    private async Task<string> PostRequest(HttpClient client, HttpContent form, string path)
    {
        try
        {
            using (form)
            using (var reply = await client.PostAsync($"{_address}{path}?key={Uri.EscapeDataString(_key)}&token={Uri.EscapeDataString(_token)}", form))
            {
                string body = await reply.Content.ReadAsStringAsync();
                return reply.IsSuccessStatusCode ? body : throw Failure($"HTTP {(int)reply.StatusCode} {reply.ReasonPhrase}", body);
            }
        }
        catch (OperationCanceledException)
        {
            throw Failure("No answer");
        }
        catch (Exception problem) when (problem is not UploadException)
        {
            // The outer one may only say that there is an inner one.
            throw Failure(problem.GetBaseException().Message);
        }
    }

    // It becomes part of a path.
    private string CardId(string reply)
    {
        try
        {
            using var card = JsonDocument.Parse(reply);
            if (card.RootElement.GetProperty("id").GetString() is { Length: > 0 } id && id.All(char.IsAsciiLetterOrDigit))
                return id;
        }
        catch (Exception problem) when (problem is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            // No better than an id that can't be used.
        }
        throw Failure("The reply names no card", reply);
    }

    private UploadException Failure(string error, string body = "") => new($"Error: {Quote(error)}({Quote(body)})");

    /// <summary>A server may repeat the address in its reply, and may go on for pages.</summary>
    private string Quote(string text)
    {
        foreach (string secret in new[] { _key, _token }.Where(static secret => secret.Length > 0).OrderByDescending(static secret => secret.Length))
            text = text.Replace(secret, "***").Replace(Uri.EscapeDataString(secret), "***");
        return text[..Math.Min(text.Length, LONGEST_QUOTE)].ReplaceLineEndings(" ");
    }
}
