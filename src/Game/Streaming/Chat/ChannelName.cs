namespace Quillmere;

/// <summary>A channel's name goes into lines that the server obeys, so it may hold nothing but a name.</summary>
public static class ChannelName
{
    private const int LONGEST = 30;

    /// <summary>As it is sent: without blanks round it, a leading "#" and capitals.</summary>
    /// <returns>None when this is no name.</returns>
    public static string? Read(string text)
    {
        string name = text.Trim();
        if (name.StartsWith('#'))
            name = name[1..];
        return name.Length > 0 && name == Sift(name) ? name.ToLowerInvariant() : null;
    }

    /// <summary>What of a text can be part of a name.</summary>
    public static string Sift(string text) => string.Concat(text.Where(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '_').Take(LONGEST));
}
