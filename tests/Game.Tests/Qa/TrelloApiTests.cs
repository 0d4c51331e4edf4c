/*
 * Checks how an upload of a card with files fails, against a LocalBoard that answers as each case
 * demands. The board is built into the settings before each test, and the settings start over
 * afterwards. The card itself is request 0 and its files follow, so the number of requests tells
 * how far an upload came.
 */
namespace Quillmere.Tests.Qa;

public sealed class TrelloApiTests : IDisposable
{
    /// <summary>
    /// Any file that surely exists will do. Three of them make four requests in all, so a failure
    /// at request 2 has files before and after it.
    /// </summary>
    private static readonly string[] FILES = [typeof(Host).Assembly.Location, typeof(Host).Assembly.Location, typeof(Host).Assembly.Location];

    private readonly LocalBoard _board = new();

    public TrelloApiTests() => _board.Build();

    public void Dispose()
    {
        _board.Dispose();
        // The settings are static and would otherwise point later tests at a board that is gone.
        PlatformSettings.StartOver();
    }

    [Theory]
    [InlineData(0, 401, "Not for {address}", "HTTP 401 Unauthorized(Not for /1/cards/?key=***&token=***)")]
    [InlineData(2, 500, "oops", "HTTP 500 Internal Server Error(oops)")]
    [InlineData(0, 307, "", "HTTP 307")]
    [InlineData(0, 0, "", "No answer")]
    [InlineData(0, 200, """{"id":"../../members"}""", "The reply names no card")]
    [InlineData(0, 200, """{"id":7}""", "The reply names no card")]
    [InlineData(0, 200, "<html>", "The reply names no card")]
    public async Task The_first_failure_ends_the_upload_and_tells_no_secret(int request, int status, string body, string error)
    {
        _board.Reply = number => number == request ? (status, body) : (200, LocalBoard.CARD);
        // Without an answer only the patience ends the wait, so it is cut to 0.3 seconds for that
        // case.
        var api = new TrelloApi { Patience = status == 0 ? TimeSpan.FromSeconds(0.3) : Desk.PATIENCE };
        var failure = await Assert.ThrowsAsync<UploadException>(() => api.AddCard("Title", "Text", FILES));
        Assert.StartsWith("Error: " + error, failure.Message);
        Assert.DoesNotContain(LocalBoard.KEY, failure.ToString());
        // A failure at request 2 must leave exactly 3 requests. Without an answer the upload may
        // give up before the board has queued anything, so 0 is allowed too.
        Assert.InRange(_board.Requests.Count, status == 0 ? 0 : request + 1, request + 1);
    }

    /// <summary>
    /// Null keeps the board's own address, so in the first case only the token is missing.
    /// </summary>
    [Theory]
    [InlineData(null, "", "no key and token")]
    [InlineData("http://cards.invalid", LocalBoard.TOKEN, "https://")]
    [InlineData("", LocalBoard.TOKEN, "https://")]
    public async Task Nothing_is_sent_without_a_token_or_in_the_clear(string? address, string token, string error)
    {
        (PlatformSettings.TrelloAddress, PlatformSettings.TrelloToken) = (address ?? PlatformSettings.TrelloAddress, token);
        Assert.Contains(error, (await Assert.ThrowsAsync<UploadException>(() => new TrelloApi().AddCard("Title", "Text", FILES))).Message);
        Assert.Empty(_board.Requests);
    }
}
