namespace Quillmere;

/// <summary>
/// One battle against one troop. It runs round after round in the order of its <see cref="TurnQueue"/>, takes at most one
/// step an update, and waits for whatever is being shown or said.
/// </summary>
public sealed class BattleScene : GameScene
{
    public const float DELAY_AFTER_TURN = 0.15f, BEGIN_ROUND_TEXT_DISPLAY_DURATION = 1, HELP_TEXT_DISPLAY_TIME = 1;
    private const float STORY_MODE_TEXT_DISPLAY_TIME = 4;

    private const int MESSAGE_OPACITY = 220;
    private const int BANNER_Y = 50;
    private const int ULT_PER_ROUND = 10, ULT_PER_ROUND_WITH_MEDALLION = 15;

    private static readonly string[] ASSET_PACKS =
    [
        "CharSet", "Picture", "Panorama", "Weather", "ChipSet", "FaceSet", "Battle", "GameOver",
        "Menus", "Menus/GamepadButtons", "Icons", "Icons/Buttons", "Icons/Twitch", "Icons/Skills",
    ];

    private static BattleScene? _instance;

    private readonly bool _canEscape;
    private readonly int _battleMapId;
    private readonly BattleEnding _ending;
    private readonly AnimationList _activeAnimations = new();
    private readonly List<GameCommonEvent> _runningEvents = [];
    private Combatants _combatants = null!;
    private BattleHud _hud = null!;
    private HelpLine _helpLine = null!;
    private ChatWindow _chatWindow = null!;
    private ScreenDarkenAnimation _darkness = null!;
    private TextBlock _banner = null!;
    private AspectRatio _aspectRatio;
    private float _bannerTimeRemaining = BEGIN_ROUND_TEXT_DISPLAY_DURATION;

    /// <param name="canEscapeOverride">None: as the troop says.</param>
    /// <param name="battleMapIdOverride">None: as the troop or the place says.</param>
    public BattleScene(Troop troop, bool? canEscapeOverride = null, int? battleMapIdOverride = null)
    {
        _instance = this;
        Troop = troop;
        _canEscape = canEscapeOverride ?? !troop.DisallowEscape;
        _battleMapId = BattleMap.IdFor(troop, battleMapIdOverride);
        _ending = Own(new BattleEnding(this, troop));
    }

    /// <summary>For those who exist only in a battle.</summary>
    public static BattleScene Instance => _instance ?? throw new InvalidOperationException("There is no battle.");

    /// <summary>None while the player is anywhere else.</summary>
    public static BattleScene? Current => CurrentScene as BattleScene;

    public override string[] RequiredAssetPacks => ASSET_PACKS;

    public override GameSceneType GameSceneType => GameSceneType.Battle;

    public Troop Troop { get; }

    public BattleMap BattleMap { get; private set; } = null!;

    public TurnOrderQueue TurnQueue { get; private set; } = null!;

    public PlayerTurnHandler PlayerTurnHandler { get; private set; } = null!;

    public UltManager UltManager => _hud.UltManager;

    public IBattleChronicle? Chronicle { get; set; }

    /// <summary>Everybody stands at their place, and there is an order of turns.</summary>
    public bool HasBegun { get; private set; }

    public bool IsWon => _ending.IsWon;

    /// <summary>Whose turn is being played.</summary>
    public Battler? ActiveBattler { get; private set; }

    /// <summary>From the top of the screen to the bottom, as the enemies are.</summary>
    public IReadOnlyList<PlayerBattler> Players => _combatants.Players;

    /// <summary>Also those who are just falling asleep.</summary>
    public IReadOnlyList<EnemyBattler> Enemies => _combatants.Enemies;

    /// <summary>A new list of those who stand and can be reached.</summary>
    public List<Battler> ValidPlayers => [.. Players.Where(IsValid)];

    /// <inheritdoc cref="ValidPlayers"/>
    public List<Battler> ValidEnemies => [.. Enemies.Where(IsValid)];

    /// <summary>A new list of all who stand, the enemies first.</summary>
    public List<Battler> AllBattlers => [.. Enemies.Concat<Battler>(Players).Where(static battler => !battler.IsDead)];

    public bool RunningEventCommands => _runningEvents.Exists(static ev => ev.InterpreterRunning);

    /// <summary>The Codex has not yet saved anybody in this battle.</summary>
    public bool PlayerSurviveFirstDeath { get; set; } = MainData.PlayerData.HasRelicCodex;

    public bool StoryModeActive { get; set; }

    public bool PlayerHudHidden { get; set; }

    public override void Start()
    {
        base.Start();
        BattleEnding.LeaveMap();
        try
        {
            Build();
        }
        catch
        {
            BattleEnding.GiveMapBack();
            throw;
        }
        BattleMap.Prepare();
        GameMap.Instance!.ShowTutorial(Tutorials.Combat);
        if (_hud.HasUltBar && Players.Any(static member => member.Actor.BaseClass == CharacterBaseClass.Mage))
            GameMap.Instance.ShowTutorial(Tutorials.Ults);
    }

    public override void Update()
    {
        UpdateParallelProcesses();
        if (!_darkness.IsDone)
        {
            _darkness.Update();
            // Who has read the page needn't wait for the light.
            if (_chatWindow.Active)
                _chatWindow.Update();
            return;
        }
        if (_helpLine.Holds())
            return;
        UpdateRunningEvent();
        _chatWindow.Update();
        UpdateHudVisibility();
        ActiveBattler?.UpdateTurnParallel();
        if (_activeAnimations.IsPlaying)
            _activeAnimations.Update();
        else if (!_ending.IsLeaving && !BattleMap.HasRunningEvent && !RunningEventCommands && !_chatWindow.Visible && !ShowsBanner())
            TakeStep();
    }

    public override void Dispose()
    {
        // A script may end the battle at any moment.
        ActiveBattler?.AbortSkill();
        _activeAnimations.Dispose();
        foreach (var ev in _runningEvents)
            ev.Stop();
        GameMessage.Abandon();
        _combatants?.Dispose();
        base.Dispose();
        FloatingNumber.DisposeAll();
        if (_instance == this)
            _instance = null;
    }

    /// <returns>None for a number that the data doesn't know; the battle goes on without.</returns>
    public EnemyBattler? AddEnemy(int enemyId, bool isSummon, FixedPosition? position = null)
    {
        if (Database.Enemies.Find(enemyId) is { } info)
            return AddEnemy(info, isSummon, position);
        Logging.LogError($"Failed to load enemy with ID {enemyId} in troop ID {Troop.Id}.  Skipping enemy.");
        return null;
    }

    /// <summary>It acts first in the next round, unless it is left out of that, too.</summary>
    public EnemyBattler AddEnemy(EnemyInfo enemyInfo, bool isSummon, FixedPosition? position = null, bool excludeFromNextRound = false)
    {
        var enemy = _combatants.AddEnemy(enemyInfo, isSummon, position ?? new FixedPosition(IsCorner: true));
        enemy.ExcludeTurnNextRound = excludeFromNextRound;
        if (HasBegun)
            TurnQueue.AddBattler(enemy);
        return enemy;
    }

    public void EnemyDied(EnemyBattler deadEnemy)
    {
        _ending.Spoils.Add(deadEnemy);
        _combatants.Remove(deadEnemy);
    }

    /// <summary>Also the fallen, and from everything, even from their injuries.</summary>
    public void HealAllPlayersToFull()
    {
        foreach (var member in Players)
        {
            member.Heal(member.Actor.MaxHp, canRevive: true);
            while (member.StatusEffects is [var effect, ..])
                member.RemoveStatusEffect(effect, removeAllStacks: true, dontShowFloatingText: true);
            member.BattlerStats.Hp = member.Actor.MaxHp;
        }
    }

    /// <summary>The player would rather hear the story. Every enemy has its own way of giving in.</summary>
    public void BeginStoryMode()
    {
        StoryModeActive = true;
        // Some call for help as they fall.
        foreach (var enemy in Enemies.ToArray())
            enemy.AI.OnStoryMode();
        // The great ones take their time, and the command can't be chosen twice.
        if (Enemies.Any(static enemy => !enemy.IsDead))
            ShowTemporaryHelpMessage(BattleText.StoryModeTakesRounds, SystemColor.ColorDefault, STORY_MODE_TEXT_DISPLAY_TIME);
    }

    public void Escape() => _ending.Escape();

    public void EndBattleAndReturnToMap() => _ending.CleanupAndReturnToMap();

    /// <summary>The battle waits for it.</summary>
    public void RunAnimation(IAnimation animation) => _activeAnimations.Add(animation);

    /// <inheritdoc cref="RunAnimation"/>
    public void RunScreenAnimation(Effect effect)
    {
        if (AnimationRecords.Find(effect.Id) is { } record)
            RunAnimation(new BattleAnimation(GameScreen.BattleScreen, record, GameScreen.MiddleX, GameScreen.MiddleY, (int)ZLayer.BattleAnimations,
                fastAnimations: CustomSettings.FastBattleAnimations));
    }

    /// <summary>The battle waits for it. Several run one after the other.</summary>
    public void RunCommonEvent(GameCommonEvent commonEvent)
    {
        commonEvent.Run();
        if (!_runningEvents.Contains(commonEvent))
            _runningEvents.Add(commonEvent);
    }

    /// <returns>False when there is no such script.</returns>
    public bool RunCommonEvent(int id)
    {
        if (GameMap.Instance!.CommonEvents.Find(ev => ev.Id == id) is not { } commonEvent)
        {
            Logging.LogError($"There is no common event {id}, which troop {Troop.Id} needs.");
            return false;
        }
        RunCommonEvent(commonEvent);
        return true;
    }

    public void ShowTemporaryHelpMessage(string text, SystemColor color, float durationInSeconds) => _helpLine.Show(text, color, durationInSeconds);

    public void ShowHelpMessageWithConfirmation(string text, Action runAfterConfirmation) => _helpLine.ShowUntilConfirmed(text, runAfterConfirmation);

    public void DarkenScreenForSkill() => _darkness.DarkenScreen();

    public void LightenScreenAfterSkill() => _darkness.LightenScreen();

    internal static new void StartOver() => _instance = null;

    private static bool IsValid(Battler battler) => !battler.IsDead && battler.Targetable;

    private void Build()
    {
        _aspectRatio = CustomSettings.CurrentAspectRatio;
        BattleMap = Own(new BattleMap(_battleMapId));
        _combatants = new Combatants(BattleMap.Spots);
        foreach (var enemy in Combatants.Met(Troop))
            AddEnemy(enemy.EnemyId, isSummon: false);
        _hud = Own(new BattleHud([.. MainData.PlayerData.Party.Select(_combatants.AddPlayer)]));
        TurnQueue = Own(new TurnOrderQueue(AllBattlers));
        TurnQueue.Initialize();
        PlayerTurnHandler = Own(new PlayerTurnHandler(this, _canEscape));
        _helpLine = Own(new HelpLine());
        _chatWindow = Own(new ChatWindow(MESSAGE_OPACITY));
        _darkness = Own(new ScreenDarkenAnimation());
        _banner = Own(new TextBlock(TextBlock.Centred, BANNER_Y, (int)ZLayer.Menus - 1, BattleText.BattleStartedIntroMessage, Color.White,
            GameFontType.BattleRoundStartText)
        { Visible = false });
        HasBegun = true;
    }

    // What goes on whatever the battle waits for.
    private void UpdateParallelProcesses()
    {
        if (_aspectRatio != CustomSettings.CurrentAspectRatio)
        {
            _aspectRatio = CustomSettings.CurrentAspectRatio;
            TurnQueue.SetAspectRatio();
            _hud.SetAspectRatio(_aspectRatio);
        }
        GameScreen.BattleScreen.Update();
        BattleMap.Update();
        TurnQueue.Update();
        _helpLine.Update();
        _combatants.UpdateAnimations();
        UpdateHudVisibility();
        _hud.Update();
        PlayerTurnHandler.Update();
    }

    private void UpdateHudVisibility() => _hud.Show(!PlayerHudHidden && !_chatWindow.Visible);

    private void UpdateRunningEvent()
    {
        if (_runningEvents is not [var running, ..])
            return;
        running.UpdateParallel();
        if (!running.InterpreterRunning)
            _runningEvents.Remove(running);
    }

    /// <returns>True while it is up, which is once, before the first round.</returns>
    private bool ShowsBanner()
    {
        if (_bannerTimeRemaining <= 0)
            return false;
        _bannerTimeRemaining -= GameTime.DeltaTime;
        _banner.Visible = _bannerTimeRemaining > 0;
        if (!_banner.Visible)
            BeginRound();
        return true;
    }

    private void TakeStep()
    {
        if (ActiveBattler is { } active)
        {
            active.UpdateTurn();
            if (active.IsDone)
                ActiveBattler = null;
        }
        else if (TurnQueue.IsAnimating)
            return;
        else if (IsWon)
            _ending.UpdateVictoryWindow();
        else if (CheckForBattleEnd())
            DoBattleEnd();
        else if (TurnQueue.CurrentTurn is { } next)
            (ActiveBattler = next).BeginTurn();
        else if (TurnQueue.EndRound())
        {
            IncreaseUltBar();
            BeginRound();
        }
    }

    private bool CheckForBattleEnd() => _combatants.AreEnemiesGone || _combatants.IsPartyDown;

    private void DoBattleEnd()
    {
        // The last one still has to leave, and to leave its things behind.
        if (_combatants.Enemies.Exists(static enemy => enemy.IsFallingAsleep))
            return;
        if (!_combatants.AreEnemiesGone)
        {
            _ending.GameOver();
            return;
        }
        IncreaseUltBar();
        _ending.Victory();
    }

    private void BeginRound()
    {
        Chronicle?.RoundBegan();
        _combatants.BeginRound();
    }

    private void IncreaseUltBar()
    {
        if (_hud.HasUltBar)
            UltManager.IncreaseCharge((MainData.PlayerData.HasRelicMedallion ? ULT_PER_ROUND_WITH_MEDALLION : ULT_PER_ROUND)
                + ValidPlayers.SelectMany(static member => member.StatusEffects).Sum(static effect => effect.UltBarFillPerTurn));
    }
}
