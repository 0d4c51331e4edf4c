namespace Quillmere;

/// <summary>A round button on the touch screen. It stays down until the finger that pressed it lifts, wherever that slides.</summary>
public sealed class TouchButton : Node
{
    // World units. Fingers are thicker than the picture.
    internal const float REACH = 1.1f;

    private readonly Sprite _image;

    internal TouchButton(GamepadButton button, Vector2 place, Node parent) : base(button.ToString(), parent)
    {
        Button = button;
        LocalPosition = new Vector3(place, 0);
        _image = TouchCanvas.Picture("Image", "Icons/Buttons", "ButtonIcon_Playstation_" + button, this);
        _image.LocalScale = new Vector3(2, 2, 1);
    }

    public GamepadButton Button { get; }

    public bool Pressed => Finger != null;

    /// <summary>What can't be seen can't be pressed.</summary>
    public bool Visible
    {
        get => _image.Active;
        set
        {
            _image.Active = value;
            if (!value)
                Finger = null;
        }
    }

    internal int? Finger { get; set; }

    internal void SetOpacity(float opacity) => _image.Color = Color.White.WithAlpha(opacity);

    internal float DistanceTo(Vector2 point) => Vector2.Distance(point, new Vector2(Position.X, Position.Y));
}
