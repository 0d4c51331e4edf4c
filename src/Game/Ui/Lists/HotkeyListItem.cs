/*
 * Shows a command with its bound button and lets the player bind another. The owner calls
 * BeginWaitingForInput and then keeps calling Update, which sits out a short deaf time and then
 * listens for a key or a gamepad button until one is pressed or the time runs out. The field
 * _waiting says which kind is awaited. After a press, two pauses keep the row from listening again
 * at once.
 */
namespace Quillmere;

/// <summary>One command, and the prompt that shows what is bound to it.</summary>
public sealed class HotkeyListItem : Composite, IListItemDisplay
{
    private const float BUTTON_BINDING_TIME_ALLOWED = 4;
    private const float DEAF_TIME = 0.1f, PAUSE_AFTER_BINDING = 0.25f;
    private const int ORDER = (int)ZLayer.Menus + 2;
    private const int PROMPT_X = 80, PROMPT_Y = -3;

    private enum Waiting { No, ForKey, ForGamepadButton }

    private readonly GameButton _gameButton;
    private readonly TextBlock _commandText;
    private readonly ButtonTooltip _boundButton;
    /// <summary>
    /// Gamepad buttons down since the wait began; each counts only after it is let go and pressed
    /// again.
    /// </summary>
    private readonly List<GamepadButton> _heldBefore = [];
    private Waiting _waiting;
    private float _buttonBindingTimeRemaining;
    private float _inputCooldown;
    private float _postBindCooldown;

    public HotkeyListItem(int x, int y, GameButton button, Color color, bool cannotEdit)
    {
        _gameButton = button;
        Readonly = cannotEdit;
        _commandText = Own(new TextBlock(x, y, ORDER, button.GetDescription(), color));
        _boundButton = Own(new ButtonTooltip(x + PROMPT_X, y + PROMPT_Y, ORDER, button, ""));
    }

    public bool Readonly { get; }

    public bool WaitingForInput => _waiting != Waiting.No;

    public bool Active { get; set; }

    public int Opacity { get; set; }

    public Node TextNode => _commandText.TextNode;

    /// <summary>0: the list sets the distance.</summary>
    public int TextHeight => 0;

    public float Y
    {
        get => _commandText.Y;
        set
        {
            _commandText.Y = value;
            // The prompt takes whole pixels: 20.7 puts it at 20 - 3 = 17, while the text keeps its
            // fraction.
            _boundButton.Y = (int)value + PROMPT_Y;
        }
    }

    private static InputManager Input => GameInput.Instance.InputManager;

    public void SetColor(Color color)
    {
        _commandText.SetColor(color);
        // The row is told a colour and not whether it is selected, so the prompt's highlight is
        // derived from it: only these two colours turn it on.
        _boundButton.Highlighted = color == GameFont.GetColor(SystemColor.Highlight) || color == GameFont.GetColor(SystemColor.DisabledAndHighlighted);
    }

    // A command always has its own name.
    public void SetText(string? text, SystemColor color, params string[]? parameters) { }

    public void SetText(string? text, Color color, params string[]? parameters) { }

    /// <summary>What is bound here can have been taken from another command, so all prompts are drawn anew.</summary>
    public void RefreshButton() => ButtonTooltip.RefreshAllTooltips();

    /// <summary>Right after a binding the row needs a moment's rest.</summary>
    public void BeginWaitingForInput(bool isKeyboard)
    {
        if (_inputCooldown > 0)
            return;
        _waiting = isKeyboard ? Waiting.ForKey : Waiting.ForGamepadButton;
        _buttonBindingTimeRemaining = BUTTON_BINDING_TIME_ALLOWED;
        _inputCooldown = DEAF_TIME;
        _heldBefore.Clear();
        _heldBefore.AddRange(GameInput.Instance.GetAllGamepadButtonsDown());
        _boundButton.Visible = false;
    }

    public void Update()
    {
        // The pauses run one after the other, not together. After a press, 0.25 passes with
        // WaitingForInput still true, then another 0.25 in which BeginWaitingForInput does
        // nothing.
        if (_postBindCooldown > 0)
        {
            _postBindCooldown -= GameTime.DeltaTime;
            if (_postBindCooldown <= 0)
                _waiting = Waiting.No;
        }
        else if (_inputCooldown > 0)
            _inputCooldown -= GameTime.DeltaTime;
        else if (WaitingForInput)
            Listen();
    }

    private void Listen()
    {
        // The allowance is counted only here, so the deaf time doesn't use it up. When it runs
        // out, the old binding stays and nothing is saved.
        _buttonBindingTimeRemaining -= GameTime.DeltaTime;
        if (_buttonBindingTimeRemaining <= 0)
        {
            _waiting = Waiting.No;
            _boundButton.Visible = true;
        }
        else if (_waiting == Waiting.ForKey ? BindKey() : BindGamepadButton())
        {
            CustomSettings.SaveCurrentConfigSettings();
            _boundButton.Visible = true;
            RefreshButton();
            _inputCooldown = _postBindCooldown = PAUSE_AFTER_BINDING;
        }
    }

    private bool BindKey()
    {
        var keys = GameInput.Instance.GetAllKeysDown();
        if (keys.Count == 0)
            return false;
        if (Input.GetInputConfig().WouldLockOut(_gameButton, keys[0]))
            SoundEffects.PlayBuzzer();
        else
            Input.SetGameButtonMapping(_gameButton, keyCode: keys[0]);
        // True even when the key was refused with the buzzer: the wait ends either way, and the
        // player must choose the row again for another try.
        return true;
    }

    // What is still held from choosing this row doesn't count.
    private bool BindGamepadButton()
    {
        var held = GameInput.Instance.GetAllGamepadButtonsDown();
        // Forgets a button once it is let go, so that a new press of the same one can be bound.
        _heldBefore.RemoveAll(button => !held.Contains(button));
        var pressed = held.Find(button => !_heldBefore.Contains(button));
        // Find returns the enum's default value when no button is new, and this test takes that as
        // no press yet.
        if (pressed == GamepadButton.None)
            return false;
        if (Input.GetInputConfig().WouldLockOut(_gameButton, pressed))
            SoundEffects.PlayBuzzer();
        else
            Input.SetGameButtonMapping(_gameButton, gamepadButton: pressed);
        return true;
    }
}
