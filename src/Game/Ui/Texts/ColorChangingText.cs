namespace Quillmere;

/// <summary>A text that glides from one colour to the next.</summary>
public sealed class ColorChangingText(Func<int, int> x, int y, int z, GameFontType font, string text, Color color, bool noTextShadow) : IPart
{
    /// <summary>How long a whole change takes, in seconds.</summary>
    public const float COLOR_CHANGE_SPEED = 0.25f;

    private readonly TextBlock _text = new(x, y, z, text, color, font, noTextShadow);
    private Color _currentColor = color, _startingColor = color, _targetColor = color;
    private bool _isChangingColor;
    private float _timeRemaining;

    public bool Visible
    {
        get => _text.Visible;
        set => _text.Visible = value;
    }

    /// <summary>A change that interrupts another takes only as long as that one has lasted.</summary>
    public void SetColor(Color target)
    {
        _startingColor = _currentColor;
        _targetColor = target;
        _timeRemaining = COLOR_CHANGE_SPEED - _timeRemaining;
        _isChangingColor = true;
    }

    public void Update()
    {
        if (!_isChangingColor)
            return;
        _timeRemaining = Math.Max(_timeRemaining - GameTime.DeltaTime, 0);
        _isChangingColor = _timeRemaining > 0;
        _currentColor = Color.Lerp(_startingColor, _targetColor, 1 - _timeRemaining / COLOR_CHANGE_SPEED);
        _text.SetColor(_currentColor);
    }

    public void Dispose() => _text.Dispose();
}
