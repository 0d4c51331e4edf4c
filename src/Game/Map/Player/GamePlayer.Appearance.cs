/*
 * Chooses the sprite sheet and index that fit the player's state, and opens and shuts her eyes on
 * a random timer. The table LOOKS is searched from the top at every lookup, against game switches
 * and the flags that swimming, wading and flight keep, so a change of state shows once
 * ShowDefaultGraphic runs after it. The crawling methods end with that call, and so does
 * UpdateBlinking when it flips the eyes. During flight the sprite setters refuse anything but the
 * flying look.
 */
namespace Quillmere;

/// <summary>How she looks: on foot, on her belly, in the water, in the air. And she blinks.</summary>
public sealed partial class GamePlayer
{
    private const int BLINKING_ENABLED_SWITCH_ID = 6;
    private const int RUNNING_ENABLED_SWITCH = 62;
    private const int CRAWLING_SWITCH_ID = 64;
    private const int EPILOGUE_ACTIVE_SWITCH = 4979;

    private const float SHORTEST_BLINK = 0.1f, LONGEST_BLINK = 0.3f, LONGEST_STARE = 7;

    // The first that applies.
    private static readonly Look[] LOOKS =
    [
        new(static player => player.IsFlying, "Duvo2", 4, 4),
        new(static player => player.EpilogueActive && player.IsCrawling, "Epilogue_Duvo", 6, 6),
        new(static player => player.EpilogueActive && player.IsSwimming, "Epilogue_Duvo", 4, 5),
        new(static player => player.EpilogueActive && player.IsRunning, "Epilogue_Duvo2", 0, 1),
        new(static player => player.EpilogueActive, "Epilogue_Duvo", 0, 1),
        new(static player => player.IsCrawling, "Duvo", 6, 6),
        new(static player => player.IsWading, "DuvoWading", 0, 4),
        new(static player => player.IsWadingInBlood, "DuvoWading", 1, 5),
        new(static player => player.IsSwimming, "Duvo2", 0, 1),
        new(static player => player.IsRunning && player._isBlinking, "Duvo3", 0, 0),
        new(static player => player.IsRunning, "Duvo", 2, 2),
        new(static _ => true, "Duvo", 0, 1),
    ];

    /// <summary>
    /// Seconds until the eyes change over. It starts at zero, so the first update that may blink
    /// shuts them at once.
    /// </summary>
    private float _blinkingCooldownRemaining;
    private bool _isBlinking;

    public bool IsCrawling
    {
        get => MainData.GetSwitch(CRAWLING_SWITCH_ID);
        private set => MainData.SetSwitch(CRAWLING_SWITCH_ID, value);
    }

    /// <summary>A script wants her to stay on her belly, or on her feet.</summary>
    public bool IsCrawlingLocked { get; set; }

    public bool BlinkingEnabled
    {
        get => MainData.GetSwitch(BLINKING_ENABLED_SWITCH_ID);
        set => MainData.SetSwitch(BLINKING_ENABLED_SWITCH_ID, value);
    }

    public bool IsRunning => MainData.GetSwitch(RUNNING_ENABLED_SWITCH);

    public bool EpilogueActive => MainData.GetSwitch(EPILOGUE_ACTIVE_SWITCH);

    public bool CanCrawl => !IsSwimming && !IsWading && !IsFlying && !MainData.PlayerData.CrawlingDisabled;

    /// <summary>No script changes the looks of who flies.</summary>
    public override string SpriteName
    {
        get => base.SpriteName;
        set
        {
            // While she flies, the one sheet let through is Duvo2. The swimming look is on that
            // sheet too, so the index needs a guard of its own.
            if (!IsFlying || value == DefaultLook.Sheet)
                base.SpriteName = value;
        }
    }

    public override int SpriteIndex
    {
        get => base.SpriteIndex;
        set
        {
            if (!IsFlying || value == DefaultIndex)
                base.SpriteIndex = value;
        }
    }

    protected override bool IsAnimated => IsFlying || base.IsAnimated;

    private Look DefaultLook
    {
        get
        {
            // Order decides: on foot outside the epilogue, running with eyes shut finds Duvo3,
            // index 0, before the plain running entry with Duvo, index 2, is reached. The last
            // entry accepts any state, so a match is certain.
            foreach (var look in LOOKS)
                if (look.Applies(this))
                    return look;
            return LOOKS[^1];
        }
    }

    private int DefaultIndex => _isBlinking ? DefaultLook.EyesShut : DefaultLook.EyesOpen;

    public void BeginCrawling()
    {
        // Set first, since ShowDefaultGraphic reads this switch to find the crawling look; set
        // after it, she would still be shown on her feet.
        IsCrawling = true;
        BlinkingEnabled = false;
        MoveSpeed = MainData.PlayerData.HasRelicDoll ? WALKING_SPEED : SLOW_SPEED;
        ShowDefaultGraphic();
    }

    public void EndCrawling()
    {
        IsCrawling = false;
        BlinkingEnabled = true;
        MoveSpeed = WALKING_SPEED;
        ShowDefaultGraphic();
    }

    protected override int GetSteppingSpeed() => IsSwimming ? 16 : IsFlying ? 34 : base.GetSteppingSpeed();

    private void ShowDefaultGraphic()
    {
        SpriteName = DefaultLook.Sheet;
        SpriteIndex = DefaultIndex;
    }

    private void UpdateBlinking()
    {
        if (!BlinkingEnabled || IsFlying)
            return;
        _blinkingCooldownRemaining -= GameTime.DeltaTime;
        if (_blinkingCooldownRemaining > 0)
            return;
        // The span depends on the state that is ending, so it has to be drawn before the flip:
        // open eyes shut for 0.1 to 0.3 s, shut eyes open for 0.1 to 7 s. After the flip the two
        // would be swapped.
        _blinkingCooldownRemaining = Dice.Range(SHORTEST_BLINK, _isBlinking ? LONGEST_STARE : LONGEST_BLINK);
        _isBlinking = !_isBlinking;
        ShowDefaultGraphic();
    }

    private sealed record Look(Func<GamePlayer, bool> Applies, string Sheet, int EyesOpen, int EyesShut);
}
