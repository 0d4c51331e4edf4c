using System.Numerics;

namespace Quillmere.Engine;

/// <summary>How forms look.</summary>
/// <param name="TextSize">In text units, two to a virtual pixel.</param>
public sealed record FormStyle(Font Font, float TextSize)
{
    public Color Ground { get; init; } = Color.FromBytes(34, 38, 52);

    public Color Rim { get; init; } = Color.FromBytes(112, 126, 168);

    public Color Field { get; init; } = Color.FromBytes(16, 18, 26);

    public Color Focus { get; init; } = Color.FromBytes(60, 72, 110);

    public Color Text { get; init; } = Color.FromBytes(226, 230, 240);
}

/// <summary>
/// A plain dialog for what isn't part of a game's own look, in the middle of the screen. It is served by the mouse and
/// the keyboard while it is active, and the game goes on beside it. By itself it can't be seen; its panels can.
/// </summary>
public sealed class Form : Panel
{
    private const int ORDER = 32760;

    private Control? _focused;

    /// <param name="width">In virtual pixels, like the height.</param>
    public Form(string name, float width, float height, FormStyle style) : base(name, new Rect(0, 0, width, height), style, ORDER)
    {
        if (Camera.Main is { } camera)
            Position = new Vector3(camera.Position.X - width / 32, camera.Position.Y + height / 32, 0);
        Attach(new Service(this));
    }

    /// <summary>Gets the keys until another one is clicked. A button leaves them where they are.</summary>
    public Control? Focused
    {
        get => _focused is { ActiveInWorld: true } ? _focused : null;
        set
        {
            _focused?.HasFocus = false;
            _focused = value is { TakesKeys: true } ? value : null;
            _focused?.HasFocus = true;
        }
    }

    private sealed class Service(Form form) : Behaviour
    {
        public override void Frame()
        {
            foreach (var click in Devices.Mouse.Touches)
                if (click.Phase == TouchPhase.Began && form.ClickAt(Camera.Main!.WorldAt(click)) is { } clicked and not Button)
                    form.Focused = clicked;
            form.Focused?.TakeKeys(Devices.Keyboard);
        }
    }
}
