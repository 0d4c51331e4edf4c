namespace Quillmere.Engine;

/// <summary>One of several texts. A click on its left or right half, or the arrow keys, go through them.</summary>
public sealed class Choice : Control
{
    private readonly Label _line;
    private int _index;

    public Choice(Panel parent, Rect area) : base(parent, area, parent.Style.Field)
    {
        _line = AddLine(14, MiddleLine);
        AddLine(3, MiddleLine).Text = "<";
        AddLine(area.Width - 9, MiddleLine).Text = ">";
    }

    /// <summary>How an option is shown. None: as it is.</summary>
    public Func<string, string>? Wording { get; init; }

    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            field = value;
            Choose(0);
        }
    } = [];

    /// <summary>Empty when there is nothing to choose from.</summary>
    public string Chosen => Options.Count == 0 ? "" : Options[_index];

    internal override bool TakesKeys => true;

    internal override void Click(float x) => Choose(_index + (x < Size.X / 2 ? -1 : 1));

    internal override void TakeKeys(Keyboard keyboard)
    {
        if (keyboard.WentDown(Key.Left) || keyboard.WentDown(Key.Up))
            Choose(_index - 1);
        if (keyboard.WentDown(Key.Right) || keyboard.WentDown(Key.Down))
            Choose(_index + 1);
    }

    private void Choose(int index)
    {
        _index = Options.Count == 0 ? 0 : (index + Options.Count) % Options.Count;
        _line.Text = Wording?.Invoke(Chosen) ?? Chosen;
    }
}
