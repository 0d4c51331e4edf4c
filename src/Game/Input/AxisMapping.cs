namespace Quillmere;

/// <summary>An input is held while this axis stands within the range, both ends included.</summary>
public readonly record struct AxisMapping(int AxisCode, float AxisActiveValueMin, float AxisActiveValueMax)
{
    public bool Includes(float value) => value >= AxisActiveValueMin && value <= AxisActiveValueMax;
}

/// <summary>An axis that moved.</summary>
public readonly record struct AxisValue(int AxisCode, float Value);
