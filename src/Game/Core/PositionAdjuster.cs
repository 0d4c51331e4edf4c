/*
 * Interpolates between two points in a straight line at constant speed. Begin sets the course,
 * each Update takes the frame's time off what remains, and once IsDone is true further updates
 * change nothing until the next Begin.
 */
namespace Quillmere;

/// <summary>Moves a place evenly to another one. Its owner updates it and looks at <see cref="CurrentPosition"/>.</summary>
public sealed class PositionAdjuster
{
    /// <summary>
    /// Holds the whole duration in seconds, the divisor in Update.
    /// </summary>
    private float _changeSpeed;
    private Vector2 _startingPosition;
    private Vector2 _targetPosition;

    public Vector2 CurrentPosition { get; private set; }

    public bool IsDone { get; private set; } = true;

    /// <summary>In seconds.</summary>
    public float TimeRemaining { get; private set; }

    /// <param name="duration">Seconds; 0 is there at once.</param>
    public void Begin(Vector2 startingPosition, Vector2 targetPosition, float duration)
    {
        // Also keeps a zero duration from ever becoming that divisor.
        if (duration <= 0)
        {
            CurrentPosition = targetPosition;
            IsDone = true;
            return;
        }
        _startingPosition = startingPosition;
        _targetPosition = targetPosition;
        _changeSpeed = duration;
        TimeRemaining = duration;
        CurrentPosition = startingPosition;
        IsDone = false;
    }

    public void Update()
    {
        if (IsDone)
            return;
        TimeRemaining -= GameTime.DeltaTime;
        if (TimeRemaining <= 0)
        {
            // Stopping at 0 makes the last step land on the target instead of past it.
            TimeRemaining = 0;
            IsDone = true;
        }
        // From 10 to 30 in 2 seconds with 0.5 left: 1 - 0.25 = 0.75 of the way, so 25.
        CurrentPosition = _startingPosition + (_targetPosition - _startingPosition) * (1 - TimeRemaining / _changeSpeed);
    }
}
