namespace Quillmere;

/// <summary>Moves a place evenly to another one. Its owner updates it and looks at <see cref="CurrentPosition"/>.</summary>
public sealed class PositionAdjuster
{
    private float _duration;
    private Vector2 _startingPosition;
    private Vector2 _targetPosition;

    public Vector2 CurrentPosition { get; private set; }

    public bool IsDone => TimeRemaining <= 0;

    /// <summary>In seconds.</summary>
    public float TimeRemaining { get; private set; }

    /// <param name="duration">Seconds; 0 is there at once.</param>
    public void Begin(Vector2 startingPosition, Vector2 targetPosition, float duration)
    {
        _startingPosition = startingPosition;
        _targetPosition = targetPosition;
        TimeRemaining = _duration = Math.Max(duration, 0);
        CurrentPosition = duration > 0 ? startingPosition : targetPosition;
    }

    public void Update()
    {
        if (IsDone)
            return;
        TimeRemaining = Math.Max(TimeRemaining - GameTime.DeltaTime, 0);
        CurrentPosition = _startingPosition + (_targetPosition - _startingPosition) * (1 - TimeRemaining / _duration);
    }
}
