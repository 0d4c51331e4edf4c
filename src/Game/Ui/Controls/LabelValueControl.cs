namespace Quillmere;

/// <summary>A label and a value that each take up a fixed number of characters.</summary>
public sealed class LabelValueControl : Composite
{
    private const int GAP = 4;

    private readonly TextBlock _label;
    private readonly TextBlock _valueLabel;
    private readonly int _valueLength;

    /// <param name="labelLength">In characters; 0 leaves the label as it is.</param>
    /// <param name="valueLength">The same for the value, which stands at the right of its space.</param>
    public LabelValueControl(int x, int y, int z, string label, string value, int labelLength = 0, int valueLength = 0, bool leftAlignLabel = true)
    {
        _valueLength = valueLength;
        if (labelLength > 0)
            label = WindowUtility.PadString(label, labelLength, leftAlignLabel);
        _label = Own(new TextBlock(x, y, z, label, GameFont.GetColor(SystemColor.ColorCritical)));
        _valueLabel = Own(new TextBlock(_ => x + _label.TextWidth + GAP, y, z, Pad(value)));
    }

    public void UpdateValue(string newValue) => _valueLabel.SetText(Pad(newValue));

    private string Pad(string value) => _valueLength > 0 ? WindowUtility.PadString(value, _valueLength, leftAlignLabel: false) : value;
}
