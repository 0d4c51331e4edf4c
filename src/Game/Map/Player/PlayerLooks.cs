/*
 * Picks the sheet and index of the player's figure from her state: the first row of LOOKS whose
 * test holds wins, and ShowDefaultGraphic copies its values to the player. Crawling, running,
 * blinking and the epilogue are switches in MainData, while swimming, wading and flying are asked
 * of the player. UpdateBlinking counts down by the clock, flips the eyes when the time is up and
 * shows the figure again.
 */
namespace Quillmere;

/// <summary>How she looks: on foot, on her belly, in the water, in the air. And she blinks.</summary>
internal sealed class PlayerLooks(GamePlayer player)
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
        new(static player => player.IsRunning && player.Looks._isBlinking, "Duvo3", 0, 0),
        new(static player => player.IsRunning, "Duvo", 2, 2),
        new(static _ => true, "Duvo", 0, 1),
    ];

    private float _blinkingCooldownRemaining;
    private bool _isBlinking;

    internal bool IsCrawling
    {
        get => MainData.GetSwitch(CRAWLING_SWITCH_ID);
        set => MainData.SetSwitch(CRAWLING_SWITCH_ID, value);
    }

    internal bool IsCrawlingLocked { get; set; }

    internal bool BlinkingEnabled
    {
        get => MainData.GetSwitch(BLINKING_ENABLED_SWITCH_ID);
        set => MainData.SetSwitch(BLINKING_ENABLED_SWITCH_ID, value);
    }

    internal bool IsRunning => MainData.GetSwitch(RUNNING_ENABLED_SWITCH);

    internal bool EpilogueActive => MainData.GetSwitch(EPILOGUE_ACTIVE_SWITCH);

    internal bool CanCrawl => !player.IsSwimming && !player.IsWading && !player.IsFlying && !MainData.PlayerData.CrawlingDisabled;

    private Look DefaultLook
    {
        // The order of the rows settles overlaps: crawling in the epilogue fits several and gets
        // Epilogue_Duvo with 6, because that row comes before the plain epilogue and the plain
        // crawl. The last row fits anybody.
        get
        {
            foreach (var look in LOOKS)
                if (look.Applies(player))
                    return look;
            return LOOKS[^1];
        }
    }

    internal string DefaultSpriteName => DefaultLook.Sheet;

    /// <summary>
    /// An ordinary running blink changes the sheet, too: with open eyes the row is Duvo with 2,
    /// with shut eyes it is Duvo3, where both indices are 0.
    /// </summary>
    internal int DefaultSpriteIndex => _isBlinking ? DefaultLook.EyesShut : DefaultLook.EyesOpen;

    internal void BeginCrawling()
    {
        IsCrawling = true;
        // The crawling rows have the same index for open and shut eyes, so a blink would show
        // nothing.
        BlinkingEnabled = false;
        player.MoveSpeed = MainData.PlayerData.HasRelicDoll ? GamePlayer.WALKING_SPEED : GamePlayer.SLOW_SPEED;
        ShowDefaultGraphic();
    }

    internal void EndCrawling()
    {
        IsCrawling = false;
        BlinkingEnabled = true;
        player.MoveSpeed = GamePlayer.WALKING_SPEED;
        ShowDefaultGraphic();
    }

    internal void ShowDefaultGraphic()
    {
        player.SpriteName = DefaultSpriteName;
        player.SpriteIndex = DefaultSpriteIndex;
    }

    internal void UpdateBlinking()
    {
        if (!BlinkingEnabled || player.IsFlying)
            return;
        _blinkingCooldownRemaining -= GameTime.DeltaTime;
        if (_blinkingCooldownRemaining > 0)
            return;
        // Chosen before the flip, so _isBlinking still tells the state that ends now. Shut eyes
        // are about to open and stay so for 0.1 to 7 seconds; open eyes are about to shut for 0.1
        // to 0.3.
        _blinkingCooldownRemaining = Dice.Range(SHORTEST_BLINK, _isBlinking ? LONGEST_STARE : LONGEST_BLINK);
        _isBlinking = !_isBlinking;
        ShowDefaultGraphic();
    }

    private sealed record Look(Func<GamePlayer, bool> Applies, string Sheet, int EyesOpen, int EyesShut);
}
