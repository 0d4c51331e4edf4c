namespace Quillmere;

/// <summary>A label and a value. The value is read from the owner's model whenever the owner says so.</summary>
/// <typeparam name="T">The model.</typeparam>
/// <typeparam name="U">The value.</typeparam>
public class StatRow<T, U> : Composite, IColorableText
{
    private const int GAP = 4;

    private readonly TextBlock _label;
    private readonly Func<T, U> _valueAccessor;
    private readonly Func<T, SystemColor>? _getValueColor;
    private readonly Func<T, string>? _getValueDisplayText;

    /// <param name="labelWidth">A label that isn't aligned left ends behind this space. 0 lets the value follow the label closely.</param>
    /// <param name="valueWidth">A value that isn't aligned left ends behind this space. 0 aligns it left all the same.</param>
    /// <param name="zOffset">How far above the menus' layer it lies.</param>
    public StatRow(int x, int y, string statName, Func<T, U> valueAccessor, int labelWidth, int valueWidth,
        HorizontalAlignment labelAlignment = HorizontalAlignment.Left, HorizontalAlignment valueAlignment = HorizontalAlignment.Right,
        bool isPercentage = false, SystemColor valueColor = SystemColor.ColorDefault, int zOffset = 2,
        Func<T, SystemColor>? getValueColor = null, GameFontType font = GameFontType.MenuText, Func<T, string>? getValueDisplayText = null)
    {
        IsPercentage = isPercentage;
        _valueAccessor = valueAccessor;
        _getValueColor = getValueColor;
        _getValueDisplayText = getValueDisplayText;
        int z = (int)ZLayer.Menus + zOffset;
        _label = Own(new TextBlock(LabelX, y, z, statName, GameFont.GetColor(SystemColor.ColorCritical), font));
        ValueLabel = Own(new TextBlock(ValueX, y, z, "", GameFont.GetColor(valueColor), font));

        int LabelX(int width) => labelAlignment == HorizontalAlignment.Left ? x : x + labelWidth - width;

        int ValueX(int width) => valueAlignment == HorizontalAlignment.Left || valueWidth == 0
            ? x + (labelWidth != 0 ? labelWidth : _label.TextWidth) + GAP
            : x + labelWidth + valueWidth - width;
    }

    /// <summary>As it was read last.</summary>
    public TextBlock ValueLabel { get; }

    public U? CurrentValue { get; private set; }

    protected bool IsPercentage { get; }

    /// <param name="obfuscateValue">Hides what the player hasn't found out yet.</param>
    public virtual void UpdateValue(T battler, bool obfuscateValue = false)
    {
        CurrentValue = _valueAccessor(battler);
        string text = GetValueText(battler, obfuscateValue);
        if (_getValueColor != null && !obfuscateValue)
            ValueLabel.SetText(text, _getValueColor(battler));
        else
            ValueLabel.SetText(text);
    }

    /// <summary>Paints the label.</summary>
    public void SetColor(Color color) => _label.SetColor(color);

    public void SetValueColor(Color color) => ValueLabel.SetColor(color);

    public void SetLabelText(string text) => _label.SetText(text);

    /// <summary>From now on the row moves with this node.</summary>
    public void SetParent(Node parent)
    {
        foreach (var text in (ReadOnlySpan<TextBlock>)[_label, ValueLabel])
        {
            text.TextNode.SetParent(parent);
            text.TextShadowNode?.SetParent(parent);
        }
    }

    protected static string Write(U? value) => Convert.ToString(value, PlayerSettings.CultureInfo) ?? "";

    protected virtual string GetValueText(T provider, bool obfuscateValue)
    {
        string text = obfuscateValue ? StatusMenuText.HiddenStatsLabel : _getValueDisplayText?.Invoke(provider) ?? Write(CurrentValue);
        return IsPercentage ? text + "%" : text;
    }
}

/// <summary>Two values of the same kind, the present one and the highest.</summary>
public sealed class DoubleStatRow<T, U>(int x, int y, string statName, Func<T, U> value1Accessor, Func<T, U> value2Accessor, int labelWidth, int valueWidth,
    HorizontalAlignment labelAlignment = HorizontalAlignment.Left, HorizontalAlignment valueAlignment = HorizontalAlignment.Right,
    bool isPercentage = false, SystemColor valueColor = SystemColor.ColorDefault, int zOffset = 2, Func<T, SystemColor>? getValueColor = null)
    : StatRow<T, U>(x, y, statName, value1Accessor, labelWidth, valueWidth, labelAlignment, valueAlignment, isPercentage, valueColor, zOffset, getValueColor)
{
    // Whoever has to hide these two gives "??" as their values.
    protected override string GetValueText(T provider, bool obfuscateValue) => Write(CurrentValue) + " / " + Write(value2Accessor(provider));
}
