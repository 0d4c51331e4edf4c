namespace Quillmere;

/// <summary>Up to four rows, and what happens while they are typed.</summary>
internal sealed class ChatWindowPage : IDisposable
{
    public List<ChatWindowRow> Rows { get; } = [];

    /// <summary>In the order of the text.</summary>
    public List<ChatWindowEvent> Events { get; } = [];

    /// <summary>Here all is typed.</summary>
    public int CharEndIndex { get; set; }

    public void Update(int currentCharIndex)
    {
        foreach (var row in Rows)
            foreach (var column in row.Columns)
                column.Update(currentCharIndex);
    }

    public void Dispose()
    {
        foreach (var row in Rows)
            foreach (var column in row.Columns)
                column.Dispose();
    }
}

internal sealed class ChatWindowRow
{
    public List<ChatWindowColumn> Columns { get; } = [];

    public bool Selected
    {
        set
        {
            foreach (var column in Columns)
                column.Highlighted = value;
        }
    }
}

/// <summary>Happens to the window when the typing gets there.</summary>
internal readonly record struct ChatWindowEvent(int CharIndex, Action<ChatWindow> Event);
