namespace Quillmere;

/// <summary>Moves a colour evenly to another one. Its owner updates it and looks at <see cref="CurrentColor"/>.</summary>
public sealed class ColorAdjuster
{
    private float _colorChangeSpeed;
    private Color _startingColor;
    private Color _targetColor;

    public Color CurrentColor { get; set; } = Color.White;

    public bool IsChangingColor { get; private set; }

    /// <summary>In seconds.</summary>
    public float TimeRemaining { get; private set; }

    /// <param name="duration">Seconds; 0 changes it at once.</param>
    public void SetColor(Color color, float duration)
    {
        if (duration <= 0)
        {
            CurrentColor = color;
            IsChangingColor = false;
            return;
        }
        _startingColor = CurrentColor;
        _targetColor = color;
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
        CurrentColor = Color.Lerp(_startingColor, _targetColor, 1 - TimeRemaining / _colorChangeSpeed);
    }
}
