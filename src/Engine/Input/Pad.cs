namespace Quillmere.Engine;

/// <summary>What a known gamepad can do, by place on the pad: the lower face button is the cross wherever it says A or B.</summary>
public enum PadInput
{
    FaceUp = 0, FaceRight = 1, FaceDown = 2, FaceLeft = 3,
    DpadLeft = 4, DpadRight = 7, DpadUp = 9, DpadDown = 10,
    LeftStickLeft = 12, LeftStickDown = 14, LeftStickUp = 15, LeftStickRight = 17,
    RightStickRight = 13, RightStickLeft = 16, RightStickDown = 18, RightStickUp = 19,
    LeftStickClick = 20, RightStickClick = 21,
    LeftTrigger = 22, LeftBump = 23, RightTrigger = 24, RightBump = 25,
    Select = 26, Start = 27,
}

/// <summary>What stands on the face buttons. Letters go A, B, X, Y from the lower one on, swapped ones B, A, Y, X.</summary>
public enum FaceSigns { Letters, SwappedLetters, Shapes }

/// <summary>A gamepad whose model is known.</summary>
public sealed class Pad(string hardwareName, Guid hardwareType, FaceSigns signs = FaceSigns.Letters)
{
    private const int INPUTS = 28;

    private readonly Press[] _inputs = new Press[INPUTS];

    public string HardwareName { get; } = hardwareName;

    /// <summary>All zero for a model that nobody knows.</summary>
    public Guid HardwareType { get; } = hardwareType;

    public FaceSigns Signs { get; } = signs;

    public bool IsHeld(int input) => input is >= 0 and < INPUTS && _inputs[input].Seen;

    public void Set(PadInput input, bool held) => _inputs[(int)input].Set(held);

    internal void BeginFrame()
    {
        for (int input = 0; input < INPUTS; input++)
            _inputs[input].BeginFrame();
    }
}
