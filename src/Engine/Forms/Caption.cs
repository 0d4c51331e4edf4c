namespace Quillmere.Engine;

/// <summary>A text that is there to be read.</summary>
public sealed class Caption : Control
{
    private readonly Label _line;

    public Caption(Panel parent, Rect area, string text) : base(parent, area, Color.Clear)
    {
        _line = AddLine(0, MiddleLine);
        Text = text;
    }

    public string Text
    {
        get => _line.Text;
        set => _line.Text = value;
    }
}
