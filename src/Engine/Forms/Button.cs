/*
 * Runs its callback as soon as the press begins, since Form calls Click then and doesn't wait for
 * the release.
 */
namespace Quillmere.Engine;

/// <summary>Does something when it is clicked.</summary>
public sealed class Button : Control
{
    private readonly Action _clicked;

    public Button(Panel parent, Rect area, string text, Action clicked) : base(parent, area, parent.Style.Focus)
    {
        _clicked = clicked;
        AddLine((area.Width - WidthOf(text)) / 2, MiddleLine).Text = text;
    }

    internal override void Click(float x) => _clicked();
}
