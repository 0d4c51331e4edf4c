namespace Quillmere.Engine;

/// <summary>A text that is there to be read, on as many lines as its height has room for. A long text shows its beginning.</summary>
public sealed class Caption : Control
{
    private readonly Label[] _lines;

    public Caption(Panel parent, Rect area, string text) : base(parent, area, Color.Clear)
    {
        _lines = AddLines(0);
        Text = text;
    }

    public string Text
    {
        get;
        set
        {
            field = value;
            var rows = Break(value, Size.X);
            for (int i = 0; i < _lines.Length; i++)
                _lines[i].Text = i < rows.Count ? rows[i] : "";
        }
    }

    public Color Color
    {
        set
        {
            foreach (var line in _lines)
                line.Color = value;
        }
    }
}
