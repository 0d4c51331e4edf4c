namespace Quillmere.Engine;

/// <summary>A device of numbered buttons and axes, whatever it is.</summary>
public sealed class Joystick(string name)
{
    public const int BUTTONS = 25, AXES = 25;

    /// <summary>A hat counts as two axes, across and down. They stand here on every device, however many axes it has.</summary>
    public const int FIRST_HAT_AXIS = 20;

    private readonly Press[] _buttons = new Press[BUTTONS];
    private readonly float[] _axes = new float[AXES];

    public string Name { get; } = name;

    public bool Button(int number) => number is >= 0 and < BUTTONS && _buttons[number].Seen;

    /// <summary>From -1 to 1.</summary>
    public float Axis(int number) => number is >= 0 and < AXES ? _axes[number] : 0;

    public void SetButton(int number, bool held)
    {
        if (number is >= 0 and < BUTTONS)
            _buttons[number].Set(held);
    }

    public void SetAxis(int number, float value)
    {
        if (number is >= 0 and < AXES)
            _axes[number] = Math.Clamp(value, -1, 1);
    }

    internal void BeginFrame()
    {
        for (int button = 0; button < BUTTONS; button++)
            _buttons[button].BeginFrame();
    }
}
