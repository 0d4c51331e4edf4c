namespace Quillmere;

/// <summary>Moves a colour evenly to another one. Its owner updates it and looks at <see cref="CurrentColor"/>.</summary>
public sealed class ColorAdjuster
{
    private float _colorChangeSpeed;
    private Color _startingColor;

    public Color CurrentColor { get; set; } = Color.White;

    /// <summary>What it is becoming, or has become.</summary>
    public Color TargetColor { get; private set; } = Color.White;

    public bool IsChangingColor { get; private set; }

    /// <summary>In seconds.</summary>
    public float TimeRemaining { get; private set; }

    /// <param name="duration">Seconds; 0 changes it at once.</param>
    public void SetColor(Color color, float duration)
    {
        TargetColor = color;
        if (duration <= 0)
        {
            CurrentColor = color;
            TimeRemaining = 0;
            IsChangingColor = false;
            return;
        }
        _startingColor = CurrentColor;
        _colorChangeSpeed = duration;
        TimeRemaining = duration;
        IsChangingColor = true;
    }

    public void Update()
    {
        if (!IsChangingColor)
            return;
        TimeRemaining -= GameTime.DeltaTime;
        if (TimeRemaining <= 0)
        {
            TimeRemaining = 0;
            IsChangingColor = false;
        }
        CurrentColor = Color.Lerp(_startingColor, TargetColor, 1 - TimeRemaining / _colorChangeSpeed);
    }
}
