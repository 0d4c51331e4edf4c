namespace Quillmere;

/// <summary>A value of something, and how much a change that is not confirmed yet would add to it.</summary>
public sealed class ChangeTrackingLabeledTextBlock<T>(int x, int y, int z, string label, Func<T, double> getCurrentStat, Func<T, double> getModifiedStat,
    bool isPercentage = false, SystemColor labelColor = SystemColor.ColorCritical, SystemColor valueColor = SystemColor.ColorDefault)
    : LabeledTextBlock(x, y, z, label, "", labelColor, valueColor)
{
    public void UpdateValue(T model)
    {
        double current = getCurrentStat(model);
        double delta = getModifiedStat(model) - current;
        SetValue(Write(current), delta > 0 ? "+" + Write(delta) : "");
    }

    private string Write(double value) =>
        value.ToString(value % 1 == 0 ? "0" : "0.0", PlayerSettings.CultureInfo) + (isPercentage ? "%" : "");
}
