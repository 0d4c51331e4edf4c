/*
 * Adds an arrow and a second number behind a stat row's value. UpdateValue reads the present value
 * and drops any pending change, and SetPotentialChange sets the number to compare it with. The two
 * extra texts are shown when both numbers differ.
 */
namespace Quillmere;

/// <summary>A value, and behind it what it would become by a choice that the player hasn't made yet.</summary>
public sealed class ChangeTrackingStatRow<T> : StatRow<T, int>
{
    private const int GAP = 2;
    private const string ARROW = " > ";


    /// <param name="includeChangeLabel">Without it the row only shows its value.</param>
    public ChangeTrackingStatRow(int x, int y, string statName, Func<T, int> valueAccessor, int labelWidth, int valueWidth,
        HorizontalAlignment labelAlignment = HorizontalAlignment.Left, HorizontalAlignment valueAlignment = HorizontalAlignment.Right,
        bool isPercentage = false, SystemColor valueColor = SystemColor.ColorDefault, int zOffset = 2, Func<T, SystemColor>? getValueColor = null,
        bool includeChangeLabel = true, GameFontType font = GameFontType.MenuText, Func<T, string>? getValueDisplayText = null)
        : base(x, y, statName, valueAccessor, labelWidth, valueWidth, labelAlignment, valueAlignment,
            isPercentage, valueColor, zOffset, getValueColor, font, getValueDisplayText)
    {
        // Both labels stay null here, which is why every later use of them has to allow for null.
        if (!includeChangeLabel)
            return;
        int z = (int)ZLayer.Menus + zOffset;
        int end = x + labelWidth + valueWidth + GAP;
        ChangeLabelPrefix = Own(new TextBlock(end, y, z, ARROW, font: font));
        // Its place is worked out from the arrow's width, so the arrow must be created first.
        ChangeLabel = Own(new TextBlock(_ => end + ChangeLabelPrefix.TextWidth, y, z, "", GameFont.GetColor(SystemColor.ColorHeal), font));
        ShowChange(false);
    }

    public TextBlock? ChangeLabelPrefix { get; }

    public TextBlock? ChangeLabel { get; }

    public int PotentialNewValue { get; private set; }

    public override bool Visible
    {
        set
        {
            base.Visible = value;
            // A row that becomes visible again brings its arrow back only if a change is still
            // pending.
            ShowChange(value && PotentialNewValue != CurrentValue);
        }
    }

    public override void UpdateValue(T battler, bool obfuscateValue = false)
    {
        base.UpdateValue(battler, obfuscateValue);
        // This comes after the base call so that the comparison is with the new value; comparing
        // it with itself hides the arrow.
        SetPotentialChange(CurrentValue);
    }

    /// <summary>Green when it is more than now, red when it is less, and nothing when it is the same.</summary>
    public void SetPotentialChange(int newValue)
    {
        PotentialNewValue = newValue;
        ShowChange(newValue != CurrentValue);
        // With a present value of 12, a 9 is written in red and a 15 in the healing colour.
        if (newValue != CurrentValue)
            ChangeLabel?.SetText(Write(newValue) + (IsPercentage ? "%" : ""), newValue < CurrentValue ? SystemColor.Red : SystemColor.ColorHeal);
    }

    private void ShowChange(bool visible)
    {
        ChangeLabelPrefix?.Visible = visible;
        ChangeLabel?.Visible = visible;
    }
}
