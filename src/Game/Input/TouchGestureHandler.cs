namespace Quillmere;

/// <summary>Recognises a short tap anywhere but on the touch controls. It counts as <see cref="GameButton.Action"/> for one frame.</summary>
public sealed class TouchGestureHandler
{
    private const float MAX_HOLD_TIME_FOR_TAP = 0.2f;

    // Display pixels.
    private const float MIN_SWIPE_LENGTH = 200;
    private const float BUTTON_ZONE_WIDTH = 200, BUTTON_ZONE_HEIGHT = 150;

    private readonly List<Touch> _touches = [];
    private bool _tapped;
    private bool _isDown;
    private float _startTime;
    private Vector2 _startPosition;

    public bool Enabled { get; set; }

    /// <summary>As they were when taps were last looked for.</summary>
    public IReadOnlyList<Touch> Touches => _touches;

    public bool GetButton(GameButton button) => Enabled && _tapped && button == GameButton.Action;

    /// <param name="controlsAreUsed">A finger is busy on the touch controls and taps nowhere.</param>
    public void Update(bool controlsAreUsed)
    {
        _tapped = false;
        if (!Enabled || controlsAreUsed)
            return;
        _touches.Clear();
        _touches.AddRange(Devices.Touch.Touches);
        if (_touches.Count > 0)
            Follow(_touches[0]);
    }

    private void Follow(Touch touch)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Began when !IsOnControls(touch):
                _isDown = true;
                _startTime = GameTime.Time;
                _startPosition = new Vector2(touch.X, touch.Y);
                break;
            case TouchPhase.Ended:
                _tapped = _isDown && IsTap(touch);
                _isDown = false;
                break;
            case TouchPhase.Cancelled:
                _isDown = false;
                break;
        }
    }

    private bool IsTap(Touch touch)
    {
        float travel = MathF.Max(MathF.Abs(touch.X - _startPosition.X), MathF.Abs(touch.Y - _startPosition.Y));
        return GameTime.Time - _startTime <= MAX_HOLD_TIME_FOR_TAP && travel < MIN_SWIPE_LENGTH;
    }

    private static bool IsOnControls(Touch touch) =>
        (touch.X <= Display.Width * 0.5f && touch.Y <= Display.Height * 0.5f)
        || (touch.X >= Display.Width - BUTTON_ZONE_WIDTH && touch.Y <= BUTTON_ZONE_HEIGHT);
}
