namespace Quillmere;

/// <summary>A line from the chat server, word by word: <c>:sender!more COMMAND target :first word and the rest</c>.</summary>
internal readonly ref struct ChatLine
{
    public ChatLine(ReadOnlySpan<char> line)
    {
        if (line.StartsWith(':'))
        {
            var prefix = TakeWord(ref line)[1..];
            Sender = prefix.IndexOf('!') is >= 0 and var end ? prefix[..end] : prefix;
        }
        Command = TakeWord(ref line);
        Target = TakeWord(ref line);
        if (line.StartsWith(':'))
            FirstWord = TakeWord(ref line)[1..];
    }

    public ReadOnlySpan<char> Sender { get; }

    public ReadOnlySpan<char> Command { get; }

    public ReadOnlySpan<char> Target { get; }

    /// <summary>Of the message. Empty when that begins with a blank.</summary>
    public ReadOnlySpan<char> FirstWord { get; }

    private static ReadOnlySpan<char> TakeWord(scoped ref ReadOnlySpan<char> rest)
    {
        int end = rest.IndexOf(' ');
        var word = end < 0 ? rest : rest[..end];
        rest = end < 0 ? [] : rest[(end + 1)..];
        return word;
    }
}
