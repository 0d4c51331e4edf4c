namespace Quillmere.Tests;

/// <summary>
/// Battles in the real game, one after the other, with a party and enemies of the test's choosing. Heroes who are told nothing
/// let their turns pass.
/// <code>
/// using var fight = new Fight(preset: 5).Against(Fight.MOTH);
/// fight.Use(fight.Duvo, SkillIds.DuvoChargedShot, fight.Enemy);
/// </code>
/// </summary>
internal sealed class Fight : IBattleChronicle, IDisposable
{
    /// <summary>The party that has learned everything.</summary>
    public const int EVERYTHING = 11;

    public const int MOTH = EnemyIds.PAPER_MOTH, MEADOW = 150;

    private const int ENDLESS_HP = 1_000_000, LAST_CUE = 200;

    public Fight(int preset = EVERYTHING, DifficultyMode difficulty = DifficultyMode.Normal, params (string Path, string Text)[] files)
        : this(preset, difficulty, onPhone: false, files)
    {
    }

    private Fight(int preset, DifficultyMode difficulty, bool onPhone, (string Path, string Text)[] files)
        : this(Start(preset, onPhone, files), difficulty) =>
        // As the title would have.
        GameInput.Instance.InputManager.EnableTouchControls();

    /// <summary>With the party of a game that is under way.</summary>
    public Fight(GameRun game, DifficultyMode difficulty)
    {
        Game = game;
        MainData.PlayerData.DifficultyMode = difficulty;
    }

    public GameRun Game { get; }

    public BattleScene Battle { get; private set; } = null!;

    /// <summary>Who has used what on whom in this battle.</summary>
    public List<(Battler Caster, string Name, IReadOnlyList<Battler> Targets)> Deeds { get; } = [];

    /// <summary>Every damage of this battle; a cure is negative.</summary>
    public List<(Battler Battler, int Amount)> Hits { get; } = [];

    /// <summary>All that has been said in this battle.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>The events of the battle map that have spoken in this battle, in their order.</summary>
    public List<int> Cues { get; } = [];

    public int Round { get; private set; }

    public bool IsOver => GameScene.CurrentScene != Battle;

    public PlayerBattler Duvo => Hero(CharacterBaseClass.Archer);

    public PlayerBattler Aldric => Hero(CharacterBaseClass.Warrior);

    public PlayerBattler Mira => Hero(CharacterBaseClass.Mage);

    public PlayerBattler Corin => Hero(CharacterBaseClass.Bard);

    /// <summary>The troop's first.</summary>
    public EnemyBattler Enemy { get; private set; } = null!;

    /// <summary>The lines of the log that tell of something wrong.</summary>
    public IEnumerable<string> Complaints => Game.Logged.Where(static line => line.Contains("ERROR") || line.Contains("WARNING"));

    /// <summary>In the build for touch screens.</summary>
    public static Fight OnPhone(int preset = EVERYTHING) => new(preset, DifficultyMode.Normal, onPhone: true, []);

    /// <summary>From now on no blow is stronger or weaker than its mean, and nobody dodges, blocks or hits critically by chance.</summary>
    public static void WithoutChance() => Dice.Loaded = static (low, high) => (low, high) switch { (90, 110) => 100, (0, 100) => 99, _ => null };

    /// <summary>Before a battle: the class of a hero, and what it has bought for all its skills.</summary>
    public static void Train(CharacterBaseClass hero, CharacterSpecializationClass specialization, AugmentationSide side, bool upgraded = false)
    {
        var actor = MainData.PlayerData.Party.First(member => member.BaseClass == hero);
        actor.SpecializationClass = specialization;
        foreach (var skill in actor.Skills)
        {
            skill.Upgraded = upgraded;
            skill.LeftAugmentationStatus = side == AugmentationSide.Left ? SkillAugmentationStatus.Unlocked : SkillAugmentationStatus.Locked;
            skill.RightAugmentationStatus = side == AugmentationSide.Right ? SkillAugmentationStatus.Unlocked : SkillAugmentationStatus.Locked;
        }
    }

    /// <summary>Nothing but what fells outright brings them down.</summary>
    public static void Toughen(params IEnumerable<Battler> battlers)
    {
        foreach (var stats in battlers.Select(static battler => battler.BattlerStats))
        {
            stats.BaseMaxHpOffset = ENDLESS_HP;
            stats.Hp = stats.MaxHp;
        }
    }

    /// <summary>One that the hero has outgrown is made as the others are.</summary>
    public static BattleSkill SkillOf(PlayerBattler hero, SkillIds id) => hero.Skills.Find(skill => skill.Id == id)
        ?? BattleSkillFactory.GetSkill(hero, new CharacterSkill(id)
        {
            Upgraded = hero.Actor.Skills[0].Upgraded,
            LeftAugmentationStatus = hero.Actor.Skills[0].LeftAugmentationStatus,
            RightAugmentationStatus = hero.Actor.Skills[0].RightAugmentationStatus,
        });

    public PlayerBattler Hero(CharacterBaseClass hero) => Battle.Players.First(member => member.Actor.BaseClass == hero);

    /// <summary>The names of what it has used; its plain attack has none.</summary>
    public string[] MovesOf(Battler caster) => [.. Deeds.Where(deed => deed.Caster == caster).Select(static deed => deed.Name)];

    public int[] HitsOn(Battler battler) => [.. Hits.Where(hit => hit.Battler == battler).Select(static hit => hit.Amount)];

    public Fight Against(params int[] enemyIds) =>
        Against(new Troop { Id = -1, MapId = MEADOW, Enemies = [.. enemyIds.Select(static id => new TroopEnemy { EnemyId = id })] });

    public Fight AgainstTroop(int troopId, int? battleMap = null) => Against(Database.Troops.Find(troopId)!, battleMap);

    /// <summary>Ends the last battle. The new one has been built, and has not yet begun its first round.</summary>
    public Fight Against(Troop troop, int? battleMap = null)
    {
        if (BattleScene.Current is { } last)
            last.EndBattleAndReturnToMap();
        Game.Until(static () => !TransitionManager.IsTransitioning);
        foreach (var member in MainData.PlayerData.Party)
            member.StatModifiers.Clear();
        (Round, Battle) = (0, new BattleScene(troop, battleMapIdOverride: battleMap) { Chronicle = this });
        Deeds.Clear();
        Hits.Clear();
        Heard.Clear();
        Cues.Clear();
        GameScene.TransitionToScene(Battle, 0, dontHideCurrentScenes: false);
        Enemy = Battle.Enemies.FirstOrDefault(enemy => enemy.Id == troop.Enemies[0].EnemyId)!;
        return this;
    }

    /// <summary>The battle that this script of the map leads into, or one that runs already.</summary>
    public Fight Following(string? script = null)
    {
        if (script != null)
            Game.Run(script);
        Game.UntilScene<BattleScene>();
        (Round, Battle) = (0, BattleScene.Instance);
        (Battle.Chronicle, Enemy) = (this, Battle.Enemies[0]);
        return this;
    }

    /// <summary>Enemies that bear everything and do nothing.</summary>
    public Fight AgainstDummies(int count = 1)
    {
        Against([.. Enumerable.Repeat(MOTH, count)]);
        Toughen(Battle.Enemies);
        foreach (var dummy in Battle.Enemies)
            dummy.ApplyStatusEffect(new StatusEffect("Straw", "", default, StatusEffect.WHOLE_BATTLE)
            {
                CannotAct = true,
                DontShowInStatusEffectsList = true,
                IsBeneficial = true,
            });
        return this;
    }

    /// <summary>Lets the battle run, and reads what is said in it.</summary>
    /// <param name="turnOfAHero">What each hero does meanwhile.</param>
    public Fight Until(Func<bool> condition, Action<PlayerBattler>? turnOfAHero = null, double seconds = 1800)
    {
        Game.Until(() =>
        {
            if (condition())
                return true;
            Assert.False(IsOver, $"The battle has ended too soon, after {string.Join(", ", Deeds.TakeLast(8).Select(static deed => deed.Name))}.");
            if (GameMessage.Visible)
                Read();
            else if (Battle.IsWon || Battle.ValidPlayers.Count == 0)
                Game.Press(GameButton.Action);
            else if (Battle is { PlayerTurnHandler.IsWaitingForPlayer: true, ActiveBattler: PlayerBattler hero })
                Battle.PlayerTurnHandler.Decide(() => turnOfAHero?.Invoke(hero));
            return condition();
        }, seconds);
        return this;
    }

    /// <summary>Its command window is open.</summary>
    public Fight UntilTurnOf(PlayerBattler hero) =>
        Until(() => Battle.ActiveBattler == hero && Battle.PlayerTurnHandler.IsWaitingForPlayer && !GameMessage.Visible);

    /// <summary>It has just begun.</summary>
    public Fight UntilRound(int round) => Until(() => Round >= round);

    /// <summary>Until it has used so many moves in all, and the last of them has played.</summary>
    public Fight UntilMoves(Battler caster, int count) =>
        Until(() => Deeds.Count(deed => deed.Caster == caster) >= count)
            .Until(() => IsOver || Battle.ActiveBattler != caster || MovesOf(caster).Length > count);

    /// <summary>At the hero's next turn, and until that has ended.</summary>
    public Fight Do(PlayerBattler hero, Action deed)
    {
        UntilTurnOf(hero).Battle.PlayerTurnHandler.Decide(deed);
        return Until(() => IsOver || Battle.ActiveBattler != hero);
    }

    public Fight Attack(PlayerBattler hero, Battler target) => Do(hero, () => hero.DoAttack(target));

    /// <summary>Whether or not the hero could pay for it.</summary>
    public Fight Use(PlayerBattler hero, SkillIds id, params IEnumerable<Battler> targets) => Do(hero, () => hero.UseSkill(SkillOf(hero, id), targets));

    public void Dispose() => Game.Dispose();

    void IBattleChronicle.RoundBegan() => Round++;

    void IBattleChronicle.Used(BattleSkill skill, IReadOnlyList<Battler> targets) => Deeds.Add((skill.Caster, skill.Name, targets));

    void IBattleChronicle.Damaged(Battler battler, int amount) => Hits.Add((battler, amount));

    void IBattleChronicle.Healed(Battler battler, int amount) => Hits.Add((battler, -amount));

    private static GameRun Start(int preset, bool onPhone, (string Path, string Text)[] files)
    {
        string wish = $$"""{"Data":[{"SkipTitleScreen":true,"StartMapId":10,"StartMapTileX":8,"StartMapTileY":9,"PlayerPresetsId":{{preset}}}]}""";
        return GameRun.FromStartOf(() => PlatformSettings.Choose(onPhone), [("Data/gameConfiguration.json", wish), .. files]).UntilScene<SceneMap>();
    }

    private void Read()
    {
        if (ChatWindow.PageAtRest is not { } page)
            return;
        if (string.Join(' ', page) is var said && Heard.LastOrDefault() != said)
            Heard.Add(said);
        if (Enumerable.Range(1, LAST_CUE).FirstOrDefault(id => Battle.BattleMap.GetEvent(id)?.InterpreterRunning == true) is > 0 and var cue
            && Cues.LastOrDefault() != cue)
            Cues.Add(cue);
        Game.Press(GameButton.Action);
    }
}
