namespace Quillmere.Engine;

/// <summary>An area with controls on it. It covers everything in the panel that it lies on.</summary>
public class Panel : Control
{
    public Panel(Panel parent, Rect area) : base("", parent, area, parent.Style, parent.Style.Rim, parent.Order + 1) =>
        AddPatch(new Rect(1, 1, area.Width - 2, area.Height - 2), Style.Ground);

    private protected Panel(string name, Rect area, FormStyle style, int order) : base(name, null, area, style, Color.Clear, order)
    {
    }
}
