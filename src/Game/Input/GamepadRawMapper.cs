/*
 * Steps CurrentButton from Left to Start and records which axis or numbered button the pad reports
 * for each. MapInputDevice begins a run, Update advances it frame by frame, and IsDone ends it;
 * SaveMapping then hands the result to the pads and writes it, provided the run was not aborted.
 * Each answer goes through one of the Capture methods, which store it, start a pause and call
 * AskForNext. Devices are matched by name alone, both while capturing and when saving.
 */
namespace Quillmere;

/// <summary>
/// Asks for every button of a raw pad in turn, with a picture of the pad, and keeps the answers in a file.
/// No screen opens it; it is how a map for a new kind of pad is made.
/// </summary>
public sealed class GamepadRawMapper : IDisposable
{
    private const string PICTURES = "Menus/GamepadButtons";
    private const int ORDER = (int)ZLayer.Menus + 20;
    private const float PUSHED_AXIS = 0.45f;
    private const float PAUSE_AT_START = 1, PAUSE_AFTER_AXIS = 0.25f, PAUSE_AFTER_BUTTON = 0.05f;
    private const float FADE_TIME = 0.4f;

    private static readonly Vector3 MIDDLE = SpriteUtility.WorldPosition(GameScreen.MiddleX, GameScreen.MiddleY);

    /// <summary>
    /// Needs an entry for each input from Left to Start, because AskForNext looks it up by index
    /// and a missing key would throw.
    /// </summary>
    private static readonly Dictionary<GamepadButton, string> HIGHLIGHTS = new()
    {
        [GamepadButton.Left] = "LeftDpad", [GamepadButton.Down] = "DownDpad", [GamepadButton.Right] = "RightDpad", [GamepadButton.Up] = "UpDpad",
        [GamepadButton.Square] = "ButtonSquare", [GamepadButton.X] = "ButtonX",
        [GamepadButton.Circle] = "ButtonCircle", [GamepadButton.Triangle] = "ButtonTriangle",
        [GamepadButton.LeftStickLeft] = "LeftJoystickLeft", [GamepadButton.LeftStickDown] = "LeftJoystickDown",
        [GamepadButton.LeftStickRight] = "LeftJoystickRight", [GamepadButton.LeftStickUp] = "LeftJoystickUp",
        [GamepadButton.LeftStick] = "LeftJoystickButton",
        [GamepadButton.RightStickLeft] = "RightJoystickLeft", [GamepadButton.RightStickDown] = "RightJoystickDown",
        [GamepadButton.RightStickRight] = "RightJoystickRight", [GamepadButton.RightStickUp] = "RightJoystickUp",
        [GamepadButton.RightStick] = "RightJoystickButton",
        [GamepadButton.LeftBump] = "LeftBump", [GamepadButton.LeftTrigger] = "LeftTrigger",
        [GamepadButton.RightBump] = "RightBump", [GamepadButton.RightTrigger] = "RightTrigger",
        [GamepadButton.Select] = "SelectButton", [GamepadButton.Start] = "StartButton",
    };

    private readonly string _configSaveFolderPath;
    private readonly string _gamepadName;
    private readonly Sprite _baseGamepad;
    private readonly Sprite _highlightedButton;
    private GamepadConfig _captured = new();
    /// <summary>
    /// The range stored by the last answer, or null if that was a button. PushedAxis uses it to
    /// tell a new push from an old one.
    /// </summary>
    private AxisMapping? _lastMappedAxis;
    private bool _isCapturing;
    /// <summary>
    /// Time left before the pad is read again, so that one push does not also answer the next
    /// question.
    /// </summary>
    private float _coolDown;

    public GamepadRawMapper(string configSaveFolderPath, string gamepadName)
    {
        _configSaveFolderPath = configSaveFolderPath;
        _gamepadName = gamepadName;
        _baseGamepad = new Sprite("Base Gamepad", null, Picture("BaseController")) { Order = ORDER, Position = MIDDLE };
        _highlightedButton = new Sprite("Highlighted Gamepad Button") { Order = ORDER + 1, Position = MIDDLE };
    }

    public bool IsDone { get; private set; }

    /// <summary>The pad was pulled out.</summary>
    public bool Aborted { get; private set; }

    /// <summary>What the player is asked to push.</summary>
    public GamepadButton CurrentButton { get; private set; }

    public void MapInputDevice()
    {
        // GetResultingGamepadConfig and SaveMapping hand out the object itself, so a new run fills
        // a fresh one and leaves the earlier result as it was.
        _captured = new GamepadConfig();
        _lastMappedAxis = null;
        _isCapturing = true;
        IsDone = Aborted = false;
        _coolDown = PAUSE_AT_START;
        // AskForNext steps forward before it shows anything, so None (0) makes Left (1) the first
        // question.
        CurrentButton = GamepadButton.None;
        _baseGamepad.Active = _highlightedButton.Active = true;
        AskForNext();
    }

    public void Update(List<InputDevice> devices)
    {
        if (IsDone)
            return;
        // Nothing is read during the pause, not even whether the pad is still there, so a pulled
        // pad is noticed only afterwards.
        if (_coolDown > 0)
        {
            _coolDown -= GameTime.DeltaTime;
            return;
        }
        if (!_isCapturing)
            return;
        // Several devices can share the name. Axes are read from the last of them, buttons from
        // all.
        var pads = devices.FindAll(device => device.Name == _gamepadName);
        // An axis goes before a button, so an input that reports both in one frame is stored as an
        // axis. The cast to int? makes an empty list give null; a plain int would give 0, which is
        // a valid button code.
        if (pads.Count == 0)
            Abort();
        else if (PushedAxis(pads[^1]) is { } axis)
            Capture(axis);
        else if (pads.SelectMany(static pad => pad.GetAllButtonsDown()).Cast<int?>().FirstOrDefault() is { } button)
            Capture(button);
    }

    /// <summary>
    /// This is the object still being filled. It is complete only when IsDone is true and Aborted
    /// is false.
    /// </summary>
    public GamepadConfig GetResultingGamepadConfig() => _captured;

    /// <summary>Gives the result to the pad at once and keeps it for the next time.</summary>
    public void SaveMapping(IEnumerable<InputDevice> devices)
    {
        _isCapturing = false;
        InputDevice[] pads = [.. devices.Where(device => device.Name == _gamepadName)];
        // With no such pad left, nothing is written and the scene stays; Aborted tells the caller.
        if (pads.Length == 0)
        {
            Abort();
            return;
        }
        foreach (var pad in pads)
            pad.SetButtonConfig(_captured);
        var saved = _captured.Save(_gamepadName);
        RawGamepadMaps.Write(_configSaveFolderPath, saved);
        Logging.LogMessage("Done mapping!  Resulting mappings: " + Json.Write(saved));
        GameScene.RemoveCurrentScene(FADE_TIME, FADE_TIME);
    }

    public void HideHighlightedButton() => _highlightedButton.Active = false;

    public void Dispose()
    {
        _baseGamepad.Destroy();
        _highlightedButton.Destroy();
    }

    /// <summary>
    /// Without a texture the sprite just gets no cell. Capturing does not depend on the picture.
    /// </summary>
    private static Cell? Picture(string name) =>
        ResourceUtility.LoadTexture(PICTURES, name) is { } texture ? new Cell(texture, texture.Whole.Area, Cell.Centre) : null;

    // The stick may still stand where the last answer left it.
    private AxisValue? PushedAxis(InputDevice pad)
    {
        // The axis furthest from 0 wins, whatever its sign: of 0.5 and -0.9 it is -0.9. Of equals,
        // the first stays.
        AxisValue? furthest = null;
        foreach (var axis in pad.GetAllAxisDown())
            if (furthest is not { } best || MathF.Abs(axis.Value) > MathF.Abs(best.Value))
                furthest = axis;
        // If the last answer was axis 0 from -1 to -0.45, a reading of -0.7 there is ignored, but
        // 0.7 counts as new. While the held axis is the furthest, a weaker push on another axis is
        // passed over too.
        bool isStillHeld = furthest is { } pushed && _lastMappedAxis is { } last && last.AxisCode == pushed.AxisCode && last.Includes(pushed.Value);
        return isStillHeld ? null : furthest;
    }

    private void Capture(AxisValue axis)
    {
        // The sign picks the half of the axis, so both directions of a stick can be separate
        // inputs: -0.8 is stored as -1 to -0.45, and 0.8 as 0.45 to 1.
        var mapping = axis.Value < 0 ? new AxisMapping(axis.AxisCode, -1, -PUSHED_AXIS) : new AxisMapping(axis.AxisCode, PUSHED_AXIS, 1);
        _captured.SetAxisMapping(CurrentButton, mapping.AxisCode, mapping.AxisActiveValueMin, mapping.AxisActiveValueMax);
        _lastMappedAxis = mapping;
        _coolDown = PAUSE_AFTER_AXIS;
        AskForNext();
    }

    private void Capture(int buttonCode)
    {
        _captured.SetButtonMapping(CurrentButton, buttonCode);
        // After a button, the same axis and direction may answer again, so nothing is held back
        // any more.
        _lastMappedAxis = null;
        _coolDown = PAUSE_AFTER_BUTTON;
        AskForNext();
    }

    private void AskForNext()
    {
        // Start must stay the highest number, without gaps below it, for the increment to reach
        // each input. At the end CurrentButton and its picture stay on Start.
        if (CurrentButton == GamepadButton.Start)
        {
            IsDone = true;
            return;
        }
        CurrentButton++;
        _highlightedButton.Cell = Picture(HIGHLIGHTS[CurrentButton]);
    }

    private void Abort()
    {
        // IsDone stops Update, and Aborted tells a lost pad from a finished run. The answers so
        // far remain in _captured.
        IsDone = Aborted = true;
    }
}
