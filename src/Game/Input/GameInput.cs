namespace Quillmere;

/// <summary>
/// All input of the game: which logical buttons are held, freshly pressed, repeating or let go this frame, and where the player walks.
/// Screens ask; nothing else reads the devices.
/// </summary>
public sealed class GameInput
{
    private const int DELAY_BEFORE_REPEATING = 20;
    private const int DELAY_PER_REPEAT_TRIGGER = 2;

    private static readonly GameButton[] INPUT_BUTTONS = Enum.GetValues<GameButton>();

    // By direction as on a keypad, in the order that decides between directions pressed in the same frame.
    private static readonly (int Direction, GameButton Button)[] DIRECTION_BUTTONS =
        [(2, GameButton.Down), (4, GameButton.Left), (6, GameButton.Right), (8, GameButton.Up)];

    private readonly int[] _buttonPressedTimes = new int[INPUT_BUTTONS.Length];
    private readonly bool[] _releasedButtons = new bool[INPUT_BUTTONS.Length];

    public GameInput(TouchCanvas inputCanvas)
    {
        Instance = this;
        InputManager = new InputManager(LoadInputConfig(), inputCanvas);
    }

    public static GameInput Instance { get; private set; } = null!;

    public InputManager InputManager { get; }

    /// <summary>Where the player wants to go, as on a keypad: 2 down, 4 left, 6 right, 8 up, 0 nowhere.</summary>
    public int CardinalDirection { get; private set; }

    /// <summary>What stands on the device that was used last, also before this start. None: nobody knows.</summary>
    internal GamepadLayoutType? SignsInHand { get; private set; }

    /// <summary>Whether a key of the keyboard is among what is held this frame.</summary>
    public bool TriggeredButtonsConatinsKeyboardKeys;

    public int TotalConnectedGamepads => Devices.Joysticks.Count;

    public void Update()
    {
        TriggeredButtonsConatinsKeyboardKeys = false;
        Devices.SticksGoAnyWay = GameScene.CurrentScene is MapMenu or TeleportMenu || (GameScene.CurrentScene is SceneMap && MainData.GamePlayer.IsFlying);
        InputManager.Update();
        var pressed = GameButton.None;
        foreach (var button in INPUT_BUTTONS)
        {
            ref int time = ref _buttonPressedTimes[(int)button];
            bool held = GetButtonDown(button);
            _releasedButtons[(int)button] = !held && time > 0;
            time = held ? time + 1 : 0;
            if (time == 1)
                pressed = button;
        }
        CardinalDirection = NewestDirection();
        if (pressed != GameButton.None)
            FollowDevice(SignsOnWhatHolds(pressed));
    }

    /// <summary>Until the next update no button counts as held.</summary>
    public void LetGo()
    {
        Array.Clear(_buttonPressedTimes);
        Array.Clear(_releasedButtons);
        CardinalDirection = 0;
    }

    /// <summary>Held right now, whatever the last update saw.</summary>
    public bool GetButtonDown(GameButton inputButton) =>
        InputManager.ButtonCurrentlyDown(inputButton, ref TriggeredButtonsConatinsKeyboardKeys);

    public bool IsPressed(GameButton button) => _buttonPressedTimes[(int)button] > 0;

    /// <summary>True for the first frame of a press.</summary>
    public bool IsTriggered(GameButton button) => _buttonPressedTimes[(int)button] == 1;

    /// <summary>True again and again while the button stays down, after a moment.</summary>
    public bool IsRepeated(GameButton button)
    {
        int time = _buttonPressedTimes[(int)button];
        return time > DELAY_BEFORE_REPEATING && time % DELAY_PER_REPEAT_TRIGGER == 0;
    }

    /// <summary>What moves a cursor: each press, and a held button again and again.</summary>
    public bool IsTriggeredOrRepeated(GameButton button) => IsTriggered(button) || IsRepeated(button);

    /// <summary>True for the one frame after a press.</summary>
    public bool IsReleased(GameButton button) => _releasedButtons[(int)button];

    public GameButtonMapping? GetGameButtonMapping(GameButton button) => InputManager.GetGameButtonMapping(button);

    public void SetInputConfig(InputConfig config) => InputManager.SetInputConfig(config);

    /// <summary>The keys that went down this frame, in ascending order.</summary>
    public IReadOnlyList<int> GetAllKeysDown() => Devices.Keyboard.WentDownNow;

    public List<GamepadButton> GetAllGamepadButtonsDown() => InputManager.GetAllGamepadButtonsDown();

    /// <summary>Whether the key went down this frame.</summary>
    public bool KeyDown(int keyCode) => Devices.Keyboard.WentDown(keyCode);

    /// <summary>Takes the player's settings from the file once more. The bindings stay as they are.</summary>
    public static void ReloadConfigFile()
    {
        if (SettingsFile.LoadConfigFile() is { } saved)
            CustomSettings.LoadFromSavedConfig(saved);
    }

    /// <summary>Whatever the player has chosen to see: what he says it with has its own signs again, and so has all that he takes up later.</summary>
    /// <param name="held">The button with which he says it.</param>
    internal void ForgetChosenSigns(GameButton held)
    {
        CustomSettings.PadSigns = null;
        SignsInHand = null;
        FollowDevice(SignsOnWhatHolds(held));
    }

    internal static void StartOver() => Instance = null!;

    private InputConfig LoadInputConfig()
    {
        var saved = SettingsFile.LoadConfigFile();
        SignsInHand = saved?.SignsInHand;
        if (saved != null)
            CustomSettings.LoadFromSavedConfig(saved);
        else
            CustomSettings.SetInitialSettings();
        // Only with a keyboard is there a choice of signs to remember.
        if (PlatformSettings.DefaultDisplayButtons != GamepadLayoutType.Keyboard)
            CustomSettings.DisplayButtons = PlatformSettings.DefaultDisplayButtons;
        return new InputConfig(saved);
    }

    private GamepadLayoutType SignsOnWhatHolds(GameButton button) =>
        TriggeredButtonsConatinsKeyboardKeys ? GamepadLayoutType.Keyboard : InputManager.SignsOnPadThatHolds(button);

    // What the player chose in the settings holds until he takes up something else.
    private void FollowDevice(GamepadLayoutType signs)
    {
        if (signs == SignsInHand)
            return;
        SignsInHand = CustomSettings.DisplayButtons = signs;
        ButtonTooltip.RefreshAllTooltips();
    }

    private int NewestDirection()
    {
        if ((IsPressed(GameButton.Down) && IsPressed(GameButton.Up)) || (IsPressed(GameButton.Left) && IsPressed(GameButton.Right)))
            return 0;
        int newest = 0, shortest = int.MaxValue;
        foreach (var (direction, button) in DIRECTION_BUTTONS)
        {
            int time = _buttonPressedTimes[(int)button];
            if (time > 0 && time < shortest)
                (newest, shortest) = (direction, time);
        }
        return newest;
    }
}
