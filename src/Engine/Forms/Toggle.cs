/*
 * Builds a box from nested patches and keeps its state solely in whether the innermost one is
 * shown, so display and value can't drift apart.
 */
namespace Quillmere.Engine;

/// <summary>A box that is ticked or not.</summary>
public sealed class Toggle : Control
{
    private readonly Sprite _tick;

    public Toggle(Panel parent, Rect area, string text) : base(parent, area, parent.Style.Field)
    {
        // Centres the 7-pixel box: a height of 15 puts it at 4.
        float top = (area.Height - 7) / 2;
        AddPatch(new Rect(3, top, 7, 7), Style.Rim);
        AddPatch(new Rect(4, top + 1, 5, 5), Style.Field);
        _tick = AddPatch(new Rect(5, top + 2, 3, 3), Style.Text);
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
