namespace Quillmere.Engine;

/// <summary>An area with controls on it. It covers everything in the panel that it lies on.</summary>
public class Panel : Control
{
    public Panel(Panel parent, Rect area) : base("", parent, area, parent.Style, parent.Style.Ground, parent.Order + 1)
    {
    }

    private protected Panel(string name, Rect area, FormStyle style, int order) : base(name, null, area, style, style.Ground, order)
    {
    }
}
