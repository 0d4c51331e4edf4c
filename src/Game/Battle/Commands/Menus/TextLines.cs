namespace Quillmere;

/// <summary>Room for a description of a few lines.</summary>
internal sealed class TextLines : Composite
{
    private const int LINE_HEIGHT = 10;

    private readonly List<TextBlock> _lines = [];

    public TextLines(int count, int x, int y, int z, bool doNotLocalize = false)
    {
        for (int line = 0; line < count; line++)
            _lines.Add(Own(new TextBlock(x, y + LINE_HEIGHT * line, z, "", doNotLocalize: doNotLocalize)));
    }

    /// <summary>What has no room is left out.</summary>
    public void Show(IReadOnlyList<string> texts)
    {
        for (int line = 0; line < _lines.Count; line++)
            _lines[line].SetText(line < texts.Count ? texts[line] : "");
    }
}
