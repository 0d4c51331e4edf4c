namespace Quillmere;

/// <summary>Moves a colour evenly to another one. Its owner updates it and looks at <see cref="CurrentColor"/>.</summary>
public sealed class ColorAdjuster
{
    private float _duration;
    private Color _startingColor;

    public Color CurrentColor { get; set; } = Color.White;

    /// <summary>What it is becoming, or has become.</summary>
    public Color TargetColor { get; private set; } = Color.White;

    public bool IsChangingColor => TimeRemaining > 0;

    /// <summary>In seconds.</summary>
    public float TimeRemaining { get; private set; }

    /// <param name="duration">Seconds; 0 changes it at once.</param>
    public void SetColor(Color color, float duration)
    {
        _startingColor = CurrentColor;
        TargetColor = color;
        TimeRemaining = _duration = Math.Max(duration, 0);
        if (duration <= 0)
            CurrentColor = color;
    }

    public void Update()
    {
        if (!IsChangingColor)
            return;
        TimeRemaining = Math.Max(TimeRemaining - GameTime.DeltaTime, 0);
        CurrentColor = Color.Lerp(_startingColor, TargetColor, 1 - TimeRemaining / _duration);
    }
}
