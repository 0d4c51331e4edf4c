namespace Quillmere.Engine;

/// <summary>A box that is ticked or not.</summary>
public sealed class Toggle : Control
{
    private readonly Label _tick;

    public Toggle(Panel parent, Rect area, string text) : base(parent, area, parent.Style.Field)
    {
        _tick = AddLine(3, MiddleLine);
        _tick.Text = "x";
        _tick.Shown = false;
        AddLine(14, MiddleLine).Text = text;
    }

    public bool IsOn
    {
        get => _tick.Shown;
        set => _tick.Shown = value;
    }

    internal override void Click(float x) => IsOn = !IsOn;
}
