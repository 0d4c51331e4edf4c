/*
 * Shows up to three texts in a row: a label, its value and a change. The x of the value and of the
 * change are functions that read the widths of the texts before them, so they give a new place
 * only when a text is positioned again.
 */
namespace Quillmere;

/// <summary>A label, its value, and in green how much the value would grow.</summary>
public class LabeledTextBlock : Composite
{
    private const int GAP = 4;

    private readonly TextBlock _label;
    private readonly TextBlock _valueLabel;
    private readonly TextBlock _changeLabel;
    private int _labelWidth;

    public LabeledTextBlock(int x, int y, int z, string label, string value,
        SystemColor labelColor = SystemColor.ColorCritical, SystemColor valueColor = SystemColor.ColorDefault)
    {
        _label = Own(new TextBlock(x, y, z, label, GameFont.GetColor(labelColor)));
        // Needs _label to exist already, since TextBlock asks for x while it is being built. A
        // label 30 wide puts the value at x + 34.
        _valueLabel = Own(new TextBlock(_ => x + LabelWidth, y, z, value, GameFont.GetColor(valueColor)));
        _changeLabel = Own(new TextBlock(_ => x + LabelWidth + _valueLabel.TextWidth + GAP, y, z, "", GameFont.GetColor(SystemColor.ColorHeal)));
    }

    private int LabelWidth => _labelWidth != 0 ? _labelWidth : _label.TextWidth + GAP;

    public void SetLabel(string text)
    {
        _label.SetText(text);
        UpdateValuePosition();
    }

    /// <summary>The value begins behind this space, whatever the label says. 0 puts it close to the label again.</summary>
    public void SetLabelWidth(int width)
    {
        _labelWidth = width;
        UpdateValuePosition();
    }

    public void SetValue(string text, string changeValue = "")
    {
        // The value goes first, because placing the change reads the value's new width.
        _valueLabel.SetText(text);
        _changeLabel.SetText(changeValue);
    }

    public void SetValueColor(Color color) => _valueLabel.SetColor(color);

    private void UpdateValuePosition()
    {
        // Setting Y, even to the same number, makes the text work out its x again.
        _valueLabel.Y = _label.Y;
        _changeLabel.Y = _label.Y;
    }
}
