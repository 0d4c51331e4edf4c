/*
 * Keeps how far the knob leans from the middle of the joystick and derives the pushed direction
 * from it. TouchCanvas sets the home at each update, gives it a finger with Take, passes that
 * finger's moves to Lean and ends with LetGo. All points are in world units.
 */
namespace Quillmere;

/// <summary>A joystick on the touch screen. It pushes one direction at a time, the one it leans to most.</summary>
public sealed class TouchJoystick : Node
{
    private const string PICTURES = "Touch";

    // World units.
    private const float REACH = 1.7f;
    /// <summary>
    /// A lean must exceed this along its main axis before it pushes anything.
    /// </summary>
    private const float REST = 0.5f;

    private readonly Sprite _base;
    private readonly Sprite _knob;
    private Vector2 _home;
    private Vector2 _lean;

    internal TouchJoystick(Node parent) : base("Touch Joystick", parent)
    {
        _base = TouchCanvas.Picture("Base", PICTURES, "JoystickBase", this);
        _knob = TouchCanvas.Picture("Knob", PICTURES, "JoystickKnob", this);
    }

    public bool Visible => _base.Active;

    /// <summary>Seen only while a finger is on it.</summary>
    public bool HideWhenIdle
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>It comes to the finger instead of waiting at home.</summary>
    public bool FollowTouchPosition { get; set; }

    internal int? Finger { get; private set; }

    /// <summary>
    /// A lean of (0.6, 0.6) is Right and not Up, since a tie counts as sideways. A lean of (0.4,
    /// 0.3) pushes nothing.
    /// </summary>
    public bool IsPushed(GamepadButton direction) => direction switch
    {
        GamepadButton.Left => _lean.X < -REST && IsSideways,
        GamepadButton.Right => _lean.X > REST && IsSideways,
        GamepadButton.Down => _lean.Y < -REST && !IsSideways,
        GamepadButton.Up => _lean.Y > REST && !IsSideways,
        _ => false,
    };

    public void ReturnToHome() => Place = _home;

    internal void SetHome(Vector2 home)
    {
        _home = home;
        // While a finger holds it, only the new home is noted; LetGo takes it there.
        if (Finger == null)
            ReturnToHome();
    }

    internal void SetOpacity(float opacity) => _base.Color = _knob.Color = Color.White.WithAlpha(opacity);

    /// <summary>
    /// Measured from where it stands now, and true even while it is hidden.
    /// </summary>
    internal bool IsUnder(Vector2 point) => Vector2.Distance(point, Place) <= REACH;

    internal void Take(int finger, Vector2 point)
    {
        Finger = finger;
        // Has to precede Lean, which measures from Place. A joystick that came to the finger
        // starts with no lean, while an anchored one may push at once.
        if (FollowTouchPosition)
            Place = point;
        Show();
        Lean(point);
    }

    internal void Lean(Vector2 point)
    {
        _lean = point - Place;
        // A finger 3.4 to the right leaves a lean of 1.7: the direction stays, the length is cut
        // to the reach. A lean of zero skips the division.
        if (_lean.Length() > REACH)
            _lean *= REACH / _lean.Length();
        _knob.LocalPosition = new Vector3(_lean, 0);
    }

    internal void LetGo()
    {
        Finger = null;
        // Going home first makes the lean to its own place zero, which centres the knob and stops
        // the push.
        ReturnToHome();
        Lean(Place);
        Show();
    }

    private void Show() => _base.Active = _knob.Active = Finger != null || !HideWhenIdle;

    private bool IsSideways => MathF.Abs(_lean.X) >= MathF.Abs(_lean.Y);

    private Vector2 Place
    {
        get => new(Position.X, Position.Y);
        set => Position = new Vector3(value, 0);
    }
}
