namespace Quillmere;

/// <summary>Every pad whose model is known and the controls on the touch screen, as if they were one pad.</summary>
public sealed class UniversalInputDevice
{
    // Seconds that the touch controls stay in sight after they were used.
    public const float JOYSTICK_DISPLAY_TIME = 1;
    public const float BUTTON_DISPLAY_TIME = 2;

    private static readonly PadInput[] ACTIONS =
    [
        default, // None
        PadInput.DpadLeft, PadInput.DpadDown, PadInput.DpadRight, PadInput.DpadUp,
        PadInput.FaceLeft, PadInput.FaceDown, PadInput.FaceRight, PadInput.FaceUp,
        PadInput.LeftStickLeft, PadInput.LeftStickDown, PadInput.LeftStickRight, PadInput.LeftStickUp, PadInput.LeftStickClick,
        PadInput.RightStickLeft, PadInput.RightStickDown, PadInput.RightStickRight, PadInput.RightStickUp, PadInput.RightStickClick,
        PadInput.LeftBump, PadInput.LeftTrigger, PadInput.RightBump, PadInput.RightTrigger,
        PadInput.Select, PadInput.Start,
    ];

    private readonly TouchCanvas _inputCanvas;
    private bool _touchControlsDisabled;
    private float _timeToDisplayJoystick;
    private float _timeToDisplayButtons;

    public UniversalInputDevice(TouchCanvas inputCanvas)
    {
        _inputCanvas = inputCanvas;
        _inputCanvas.Active = PlatformSettings.EnableTouchInput;
    }

    public bool TouchButtonsVisible
    {
        get
        {
            foreach (var button in _inputCanvas.Buttons)
                if (button.Visible)
                    return true;
            return false;
        }
    }

    /// <summary>A finger that looked for the hidden buttons came down this frame. It does nothing else.</summary>
    public bool TouchButtonsFound { get; private set; }

    public bool TouchJoystickVisible => _inputCanvas.Joystick.Visible;

    public bool GetButton(GamepadButton button) =>
        PlatformSettings.UseInputMappingPackage && (PadThatHolds(button) != null || _inputCanvas.IsPushed(button));

    /// <summary>None when no pad does.</summary>
    public static Pad? PadThatHolds(GamepadButton button)
    {
        if (button is < GamepadButton.Left or > GamepadButton.Start)
            return null;
        int action = (int)ACTIONS[(int)button];
        foreach (var pad in Devices.Pads)
            if (pad.IsHeld(action))
                return pad;
        return null;
    }

    public bool GetAnyButton(ReadOnlySpan<GamepadButton> buttons)
    {
        foreach (var button in buttons)
            if (GetButton(button))
                return true;
        return false;
    }

    public void Update()
    {
        TouchButtonsFound = false;
        if (!PlatformSettings.EnableTouchInput || _touchControlsDisabled)
            return;
        _inputCanvas.Update();
        TouchButtonsFound = _inputCanvas.ButtonsMissed && !TouchButtonsVisible;
        if (_inputCanvas.ButtonsMissed)
            TriggerDisplayButtons(BUTTON_DISPLAY_TIME);
        if (RunsOut(ref _timeToDisplayJoystick))
            TriggerHideJoystick();
        if (RunsOut(ref _timeToDisplayButtons))
            TriggerHideButtons();
    }

    /// <summary>Takes over what the player set about the touch controls.</summary>
    public void FollowSettings()
    {
        if (_touchControlsDisabled)
            return;
        _inputCanvas.Joystick.FollowTouchPosition = !CustomSettings.AnchorTouchJoystick;
        _inputCanvas.Joystick.ReturnToHome();
        TriggerHideJoystick();
        TriggerHideButtons();
    }

    /// <summary>Shows the buttons for at least so long.</summary>
    public void TriggerDisplayButtons(float durationInSeconds)
    {
        _timeToDisplayButtons = MathF.Max(_timeToDisplayButtons, durationInSeconds);
        ShowButtons(true);
    }

    /// <summary>Lets the buttons go out of sight, if the player wants that.</summary>
    public void TriggerHideButtons()
    {
        _timeToDisplayButtons = 0;
        ShowButtons(!CustomSettings.HideTouchButtons);
    }

    /// <summary>Shows the joystick for at least so long.</summary>
    public void TriggerDisplayJoystick(float durationInSeconds)
    {
        _timeToDisplayJoystick = MathF.Max(_timeToDisplayJoystick, durationInSeconds);
        _inputCanvas.Joystick.HideWhenIdle = false;
    }

    /// <summary>Lets the joystick go out of sight, if the player wants that.</summary>
    public void TriggerHideJoystick()
    {
        _timeToDisplayJoystick = 0;
        _inputCanvas.Joystick.HideWhenIdle = CustomSettings.HideTouchJoystick;
    }

    public void EnableTouchControls()
    {
        _touchControlsDisabled = false;
        _inputCanvas.Active = PlatformSettings.EnableTouchInput;
        FollowSettings();
    }

    public void DisableTouchControls()
    {
        _touchControlsDisabled = true;
        _inputCanvas.LetGo();
        _inputCanvas.Active = false;
    }

    private void ShowButtons(bool visible)
    {
        foreach (var button in _inputCanvas.Buttons)
            button.Visible = visible;
    }

    /// <returns>True for the one frame in which the time is up.</returns>
    private static bool RunsOut(ref float time)
    {
        if (time <= 0)
            return false;
        time -= GameTime.DeltaTime;
        return time <= 0;
    }
}
