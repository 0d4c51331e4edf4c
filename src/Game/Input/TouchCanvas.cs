/*
 * Turns fingers on the screen into pad buttons. Update moves the controls to the corners of the
 * camera's view, frees those whose finger has lifted, then offers each new finger to a button or
 * to the joystick. A control remembers the number of the finger that holds it, and IsPushed
 * answers from that state, so it is as fresh as the last Update. UniversalInputDevice drives this
 * and brings hidden buttons back when ButtonsMissed is set.
 */
namespace Quillmere;

/// <summary>The controls on the touch screen: a joystick in the left corner, four buttons in the right one.</summary>
public sealed class TouchCanvas : Node
{
    // Above everything else.
    private const int ORDER = short.MaxValue;

    // World units from the corners of the picture: on a wide one, beside the windows.
    private static readonly Vector2 JOYSTICK_PLACE = new(1.7f, 2.6f);
    /// <summary>
    /// X is negative because it is added to the right edge of the view.
    /// </summary>
    private static readonly Vector2 BUTTONS_PLACE = new(-1.75f, 2.6f);
    /// <summary>
    /// Measured from the middle of the group. The outermost buttons stand 1.3 away and reach 1.1,
    /// together 2.4, so a near miss around them still falls inside.
    /// </summary>
    private const float REGION_REACH = 3;

    private const float FADED = 0.35f;

    /// <summary>
    /// Offsets from the middle of the group, with Y counting upwards.
    /// </summary>
    private static readonly (GamepadButton Button, Vector2 Place)[] BUTTONS =
    [
        (GamepadButton.X, new(0, -1.3f)), (GamepadButton.Square, new(-1, 0)),
        (GamepadButton.Circle, new(1, 0)), (GamepadButton.Triangle, new(0, 1.3f)),
    ];

    private readonly Node _buttons;
    private Camera? _camera;

    public TouchCanvas() : base("Touch Canvas")
    {
        var controller = new Node("Touch Controller", this);
        Joystick = new TouchJoystick(controller);
        _buttons = new Node("Buttons", controller);
        Buttons = [.. BUTTONS.Select(button => new TouchButton(button.Button, button.Place, _buttons))];
    }

    public TouchJoystick Joystick { get; }

    public IReadOnlyList<TouchButton> Buttons { get; }

    /// <summary>A finger came down among the buttons this frame and missed them all.</summary>
    public bool ButtonsMissed { get; private set; }

    // Of something to read. Only the land and the title have room for them.
    private static bool IsInTheWay => GameMessage.Visible || GameMap.Instance is { Credits.ShowsPage: true } || GameScene.CurrentScene is not (SceneMap or TitleScreen);

    public bool IsPushed(GamepadButton input)
    {
        // Controls that are switched off push nothing, even if a finger is still noted on one.
        if (!ActiveInWorld)
            return false;
        foreach (var button in Buttons)
            if (button.Button == input)
                return button.Pressed;
        // Whatever is no button here goes to the joystick, which knows the four directions and
        // says false to the rest.
        return Joystick.IsPushed(input);
    }

    /// <summary>Looks where the fingers are.</summary>
    public void Update()
    {
        // Cleared before the early return, so that a miss is never reported twice.
        ButtonsMissed = false;
        // The camera is looked up again once the one kept here no longer exists.
        if (_camera is not { Exists: true })
            _camera = World.Find("Main Camera") as Camera;
        if (_camera == null)
            return;
        // Has to come before the fingers are looked at, because they are measured against where
        // the controls stand now.
        StayInCorners(_camera.View);
        SetOpacity(IsInTheWay ? FADED : 1);
        // Done before new fingers are taken, so that a control freed in this frame can be pressed
        // again in the same frame.
        LetGoOfLiftedFingers();
        // After the first touch only the joystick cares where a finger moves. A button ignores it
        // until it lifts.
        foreach (var touch in Devices.Touch.Touches)
        {
            if (touch.Phase == TouchPhase.Began)
                Take(touch.Finger, _camera.WorldAt(touch), _camera.View);
            else if (touch.Finger == Joystick.Finger)
                Joystick.Lean(_camera.WorldAt(touch));
        }
    }

    /// <summary>What there is to see without them.</summary>
    public T LookThrough<T>(Func<T> look)
    {
        // Remembered so that a canvas that was already off stays off afterwards.
        bool shown = Active;
        Active = false;
        var seen = look();
        Active = shown;
        return seen;
    }

    /// <summary>Nothing is pressed any more.</summary>
    public void LetGo()
    {
        foreach (var button in Buttons)
            button.Finger = null;
        Joystick.LetGo();
    }

    internal static Sprite Picture(string name, string folder, string file, Node parent)
    {
        var texture = ResourceUtility.LoadTexture(folder, file);
        // Without a texture the sprite has no cell, but it still exists as a node that can be
        // placed and switched.
        var cell = texture == null ? null : new Cell(texture, texture.Whole.Area, Cell.Centre);
        return new Sprite(name, parent, cell) { Order = ORDER };
    }

    private void StayInCorners(Rect view)
    {
        // In a view from -8 to 8 across whose lower edge is -4.5, the joystick's home is (-6.3,
        // -1.9) and the middle of the buttons (6.25, -1.9).
        Joystick.SetHome(new Vector2(view.X, view.Y) + JOYSTICK_PLACE);
        _buttons.Position = new Vector3(view.Right + BUTTONS_PLACE.X, view.Y + BUTTONS_PLACE.Y, 0);
    }

    private void SetOpacity(float opacity)
    {
        Joystick.SetOpacity(opacity);
        for (int i = 0; i < Buttons.Count; i++)
            Buttons[i].SetOpacity(opacity);
    }

    private void LetGoOfLiftedFingers()
    {
        foreach (var button in Buttons)
            if (button.Pressed && !IsDown(button.Finger))
                button.Finger = null;
        if (Joystick.Finger != null && !IsDown(Joystick.Finger))
            Joystick.LetGo();
    }

    private static bool IsDown(int? finger)
    {
        foreach (var touch in Devices.Touch.Touches)
            if (touch.Finger == finger)
                return touch.Phase is not (TouchPhase.Ended or TouchPhase.Cancelled);
        // A finger that is no longer reported counts as lifted, so no control stays held by it.
        return false;
    }

    private void Take(int finger, Vector2 point, Rect view)
    {
        // The order decides who gets the finger: a visible button, then the region around the
        // buttons, then the joystick. Hidden buttons are not found, so a touch on one counts as a
        // miss. A second finger on a held button changes nothing.
        if (ButtonUnder(point) is { } button)
            button.Finger ??= finger;
        else if (Vector2.Distance(point, new Vector2(_buttons.Position.X, _buttons.Position.Y)) <= REGION_REACH)
            ButtonsMissed = true;
        else if (Joystick.Finger == null && (Joystick.IsUnder(point) || (Joystick.FollowTouchPosition && IsLowerLeft(point, view))))
            Joystick.Take(finger, point);
    }

    // They are so close together that a finger may reach two.
    private TouchButton? ButtonUnder(Vector2 point)
    {
        TouchButton? nearest = null;
        // Starts at the full reach and shrinks to the nearest button so far. X and Square are
        // about 1.64 apart, so their reaches of 1.1 overlap.
        float distance = TouchButton.REACH;
        foreach (var button in Buttons)
            if (button.Visible && button.DistanceTo(point) <= distance)
                (nearest, distance) = (button, button.DistanceTo(point));
        return nearest;
    }

    private static bool IsLowerLeft(Vector2 point, Rect view) => point.X < view.X + view.Width / 2 && point.Y < view.Y + view.Height / 2;
}
