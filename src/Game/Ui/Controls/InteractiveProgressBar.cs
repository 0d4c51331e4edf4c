namespace Quillmere;

/// <summary>
/// Confirms what can't be taken back: the player holds a button until the bar is full. Letting go early empties it.
/// The owner switches it on with <see cref="ListenForInput"/> and polls <see cref="Completed"/>.
/// </summary>
public sealed class InteractiveProgressBar : IPart
{
    public const float DEFAULT_CHARGE_TIME = 1;

    private const int FULL = 100;

    // The bar slides behind its value; so it is seen full before the time is over.
    private const float FULL_BEFORE_THE_END = 0.1f;

    private readonly ShortHudBar<InteractiveProgressBar> _hudBar;
    private readonly GameButton _chargeButton;
    private readonly string _finishSoundEffectName;
    private readonly float _chargeDuration;
    private Guid _chargingSoundEffectId;
    private float _chargeTimeElapsed;
    private bool _visible;
    private bool _listenForInput;

    public InteractiveProgressBar(int x, int y, int z, int width, GameButton chargeButton = GameButton.Action,
        string soundEffectName = SoundEffects.INTERACTIVE_PROGRESS_BAR_CHARGE, string finishSoundEffectName = SoundEffects.INTERACTIVE_PROGRESS_BAR_FINISH,
        float chargeDuration = DEFAULT_CHARGE_TIME)
    {
        ChargeUpSoundEffectName = soundEffectName;
        _chargeButton = chargeButton;
        _finishSoundEffectName = finishSoundEffectName;
        _chargeDuration = chargeDuration;
        _hudBar = new ShortHudBar<InteractiveProgressBar>(this, x, y, z, width, static bar => bar.Progress,
            static _ => FULL, GameFont.GetColor(SystemColor.ColorHeal));
        Reset();
    }

    public string ChargeUpSoundEffectName { get; set; }

    public bool Charging { get; private set; }

    /// <summary>The button was held long enough. It stays so until the owner resets the bar or stops listening.</summary>
    public bool Completed { get; private set; }

    public bool ListenForInput
    {
        get => _listenForInput;
        set
        {
            _listenForInput = value;
            if (value)
                return;
            StopCharging();
            Reset();
        }
    }

    /// <summary>It is seen only while it charges.</summary>
    public bool Visible
    {
        get => _visible;
        set
        {
            _visible = value;
            _hudBar.Visible = value && Charging;
        }
    }

    private int Progress => (int)Math.Clamp(_chargeTimeElapsed * FULL / (_chargeDuration - FULL_BEFORE_THE_END), 0, FULL);

    public void Update()
    {
        if (Completed || !_listenForInput)
            return;
        if (!Charging)
        {
            if (GameInput.Instance.IsTriggered(_chargeButton))
                BeginCharging();
        }
        else if (GameInput.Instance.IsPressed(_chargeButton))
            UpdateCharging();
        else
            StopCharging();
    }

    public void BeginCharging()
    {
        Charging = true;
        _chargeTimeElapsed = 0;
        _hudBar.UpdateInstantly();
        _chargingSoundEffectId = Play(ChargeUpSoundEffectName);
        Visible = true;
    }

    public void StopCharging()
    {
        if (!Charging)
            return;
        AudioInterface.StopSpecificSound(_chargingSoundEffectId);
        Reset();
    }

    public void Reset()
    {
        Charging = false;
        Completed = false;
        _chargeTimeElapsed = 0;
        _hudBar.UpdateInstantly();
        Visible = false;
    }

    public void Dispose()
    {
        StopCharging();
        _hudBar.Dispose();
    }

    private static Guid Play(string sound) => AudioInterface.PlaySound(sound);

    private void UpdateCharging()
    {
        _chargeTimeElapsed += GameTime.DeltaTime;
        _hudBar.Update();
        if (_chargeTimeElapsed < _chargeDuration)
            return;
        AudioInterface.StopSpecificSound(_chargingSoundEffectId);
        Play(_finishSoundEffectName);
        Completed = true;
        Charging = false;
    }
}
