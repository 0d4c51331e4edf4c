/*
 * Carries the party through a battle and keeps a record of how it went. GetThroughBattle waits for
 * each turn, asks SensiblePlayer for an order and has Give, Pick and Aim turn it into key presses;
 * with a Whim it drums on the keys and leaves the rest to Story Mode. In earnest, the first
 * meeting with a troop that has a save before it is broken off by ComeBackLater, which also proves
 * that she can leave and return. A lost battle ends in TryAgain, and the caller's reader goes on
 * from there.
 */
using static Quillmere.GameButton;

namespace Quillmere.Tests.Story;

/// <param name="Level">Duvo's.</param>
/// <param name="Turns">Of all heroes together.</param>
/// <param name="Cost">All that the party has suffered, as a share of its HP.</param>
/// <param name="Stake">What a defeat would cost.</param>
internal sealed record Encounter(int Troop, int Level, int Turns, double Cost, bool IsLost, Stake Stake)
{
    /// <summary>
    /// A cost of 0.25 is shown as 25%. It can pass 100%, since healing is not taken off.
    /// </summary>
    public override string ToString() => $"{Troop} at level {Level} {(IsLost ? "LOST" : "in")} {Turns} for {Cost * 100:0}%";
}

/// <summary>What the newest save doesn't hold.</summary>
/// <param name="Fights">Won ones.</param>
/// <param name="Steps">Of quests.</param>
internal readonly record struct Stake(int Fights, int Steps, double Minutes)
{
    /// <param name="victories">When they were won, in game seconds.</param>
    internal static Stake Now(IEnumerable<double> victories)
    {
        double now = MainData.SaveData.SecondsElapsed;
        var newest = SavedGames.GetLatestSaveForPlaythrough(MainData.PlaythroughId);
        var save = newest == null ? new SaveFile() : new DataFileReader().Load(newest.FileName)!;
        double saved = save.MetaData.ElapsedTime;
        // Loading turns the clock back, so wins later than now are left out. With a save at 300,
        // now at 600 and wins at 100, 400 and 900, one fight and 5 minutes are at stake.
        return new(victories.Count(time => time > saved && time <= now), StepsOf(MainData.PlayerData) - StepsOf(save.PlayerData), (now - saved) / 60);
    }

    /// <summary>
    /// A quest counts from the moment it is taken: at part 2 it is worth 3, and 4 once completed.
    /// </summary>
    private static int StepsOf(PlayerData player) => player.Quests.Sum(static quest => 1 + quest.PartNumber + (quest.Completed ? 1 : 0));
}

/// <summary>Fights as the <see cref="SensiblePlayer"/> would, through the battle's own menus. Whoever loses, loads and tries again.</summary>
internal sealed class Fighter(GameRun game, Reader reader)
{
    private const int MOST_TRIES = 4, LONGEST_BATTLE = 3600, LONGEST_STEP = 30;

    /// <summary>Troops that she has run into and left for later.</summary>
    private readonly HashSet<int> _leftForLater = [];

    private readonly List<double> _victories = [];

    /// <summary>Every battle so far.</summary>
    internal List<Encounter> Battles { get; } = [];

    private bool IsInEarnest => reader.Whim == null;

    /// <summary>From the first frame of a battle until the map is back.</summary>
    internal void GetThroughBattle()
    {
        var battle = BattleScene.Instance;
        // Add has to come last, or a troop would be marked although no save leads back to it.
        if (IsInEarnest && IsSavedHere() && _leftForLater.Add(battle.Troop.Id))
        {
            ComeBackLater(GameMap.Instance!.Interpreter.GameEventRunning?.Event);
            return;
        }
        // Stake, level and HP are taken before the first blow, because the battle changes them and
        // a defeat leads to an older save.
        var stake = Stake.Now(_victories);
        int level = MainData.PlayerData.Party[0].Level, turns = 0;
        double hp = battle.Players.Sum(static hero => hero.BattlerStats.MaxHp);
        var toll = new Toll();
        // Set before any drumming, so that what happens meanwhile is counted too.
        battle.Chronicle = toll;
        if (reader.Whim is { } whim)
            Drum(battle, whim);
        game.Until(() =>
        {
            // No order is given during a transition or while there is a page to read; the keys
            // would go to the wrong place.
            if (GameScene.CurrentScene != battle || TransitionManager.IsTransitioning || reader.TurnThePage() || GameMessage.Visible)
                return GameScene.CurrentScene != battle;
            if (battle is { PlayerTurnHandler.IsWaitingForPlayer: true, ActiveBattler: PlayerBattler hero })
            {
                if (IsInEarnest)
                    Give(hero, SensiblePlayer.Orders(hero));
                else
                    battle.PlayerTurnHandler.Decide(battle.BeginStoryMode);
                // Counts decisions, not rounds: three heroes who act twice make 6.
                turns++;
            }
            else if (battle.IsWon || battle.ValidPlayers.Count == 0)
                game.Press(GameButton.Action);
            return GameScene.CurrentScene != battle;
        }, LONGEST_BATTLE);
        // The scene that follows the battle tells who won, so this has to wait until the battle
        // scene is gone.
        Battles.Add(new(battle.Troop.Id, level, turns, toll.Suffered / hp, GameScene.CurrentScene is SceneGameOver, stake));
        if (!Battles[^1].IsLost)
        {
            _victories.Add(MainData.SaveData.SecondsElapsed);
            return;
        }
        // This defeat is in the list already, so three are forgiven and the fourth fails the test.
        // With a Whim there is no limit.
        Assert.True(!IsInEarnest || Battles.Count(past => past.Troop == battle.Troop.Id && past.IsLost) < MOST_TRIES,
            $"At level {level} {battle.Troop.Name} is too much.");
        TryAgain();
    }

    internal void TryAgain()
    {
        // Queued before the save is loaded, so that it is ready when the question comes up again.
        reader.Answers.Add("I'm ready");
        game.UntilScene<SceneGameOver>().Press(GameButton.Action).Until(static () => GameScene.CurrentScene is not SceneGameOver);
    }

    /// <summary>The newest save leads back to the question before this very fight.</summary>
    private static bool IsSavedHere()
    {
        const int SAVED_AT_A_BOSS = 30;
        // Switches are counted from 1 and the list from 0, hence the subtraction. A missing save
        // or a list that is too short gives false.
        return new DataFileReader().Load(SaveNames.ForAutosave(MainData.PlaythroughId)) is { } save
            && save.System.Switches.ElementAtOrDefault(SAVED_AT_A_BOSS - 1) && save.PlayerLocation.MapId == GameMap.Instance!.MapId;
    }

    /// <summary>Every boss can be left, for a shop or a bed, and then all of it begins again.</summary>
    /// <param name="cause">None when she has run into a tripwire.</param>
    private void ComeBackLater(Event? cause)
    {
        PlayerSettings.LoadLastSave(MainData.PlaythroughId);
        reader.Answers.Add("Turn back for now");
        reader.ReadOn(static () => Assert.Fail("Whoever turned back is in a battle."));
        var here = Tile.OfThePlayer;
        // Finding a way to any other map is enough; she doesn't walk it.
        Assert.True(new Wayfinder().To(tile => tile.Map != here.Map) != null, $"Whoever turns back is locked in, on {here}.");

        // Drops the refusal and puts back the answers of the present errand, since some may have
        // been used up before the load.
        reader.Answers.Clear();
        reader.Answers.AddRange(reader.Instructions);
        var chart = Chart.Of(here.Map)!;
        // Looks on the four sides for the event that began the battle, or for a tripwire if none
        // was running. The chart is made after the load, so it shows who is there now.
        var way = Array.Find(Wayfinder.WAYS, way => chart[here.Towards(way)].Any(one => cause == null ? one.Name == "Tripwire" : one.Record.Id == cause.Id));
        // Pressed frame by frame, so that she stops as soon as she has moved or something has
        // begun.
        for (int frame = 0; frame < LONGEST_STEP && !Reader.SomethingGoesOn && Tile.OfThePlayer == here; frame++)
            game.Hold(Guide.KEYS[(int)way], 1);
        game.Until(static () => !MainData.GamePlayer.IsMoving).Frames(2);
        // Touching was not enough, so it is spoken to.
        if (!Reader.SomethingGoesOn)
            game.Press(GameButton.Action);
        Assert.True(Reader.SomethingGoesOn, $"Whoever has turned back on {here} can't try again.");
    }

    private void Drum(BattleScene battle, Random whim)
    {
        // Repeated keys are likelier: Action comes up three times in ten, Down twice.
        GameButton[] keys = [Up, Down, Down, Left, Right, Cancel, MoreInfo, GameButton.Action, GameButton.Action, GameButton.Action];
        for (int left = whim.Next(200); left > 0 && GameScene.CurrentScene == battle; left--)
            game.Press(keys[whim.Next(keys.Length)]).Frames(whim.Next(20));
        // Backs out of whatever lists the drumming has left open.
        if (GameScene.CurrentScene == battle)
            game.Press(Cancel, Cancel, Cancel, Cancel);
    }

    private void Give(PlayerBattler hero, Order order)
    {
        // The order of these tests matters: skills and items may have targets as well, so targets
        // mean an attack only when neither is set. An order with nothing in it is to defend.
        var command = order.Skill != null ? BattleCommandType.Skills
            : order.Item != 0 ? BattleCommandType.Item
            : order.Targets.Count > 0 ? BattleCommandType.Attack
            : BattleCommandType.Defend;
        Pick(hero.BattleOptions.Index().First(option => option.Item.CommandType == command).Index);
        // The place in the list is the number of rows to go down. A skill the hero doesn't have
        // gives -1, which Enumerable.Repeat refuses with an exception.
        if (order.Skill != null)
            Pick(hero.Skills.IndexOf(order.Skill));
        else if (order.Item != 0)
            game.Choose(Database.Items.Find(order.Item)!.Name);
        if (order.Targets.Count > 0)
            Aim(hero.Battle, order.Targets, order.Skill?.Scope ?? (order.Item != 0 ? ItemFactory.GetScope(order.Item) : SkillScope.SingleEnemy));
    }

    private void Aim(BattleScene battle, IReadOnlyList<Battler> targets, SkillScope scope)
    {
        // Right widens the choice from one ally to all of them.
        if (targets.Count > 1 && scope == SkillScope.OneOrAllAllies)
            game.Press(Right);
        // Has to list the battlers as the screen does, since the place of the first target becomes
        // a number of key presses. For other scopes the list has one entry, and Action alone
        // confirms it.
        List<Battler> choices = scope switch
        {
            SkillScope.SingleEnemy or SkillScope.OneOrAllEnemies => battle.ValidEnemies,
            SkillScope.SingleAlly or SkillScope.OneOrAllAllies => battle.ValidPlayers,
            SkillScope.SingleDeadAlly => [.. battle.Players.Where(static member => member.IsDead)],
            SkillScope.SingleAllyDeadOrAlive => [.. battle.Players],
            _ => [targets[0]],
        };
        Pick(choices.IndexOf(targets[0]));
    }

    // Every list of a battle opens at its top.
    private void Pick(int row) => game.Press([.. Enumerable.Repeat(Down, row), GameButton.Action]);

    private sealed class Toll : IBattleChronicle
    {
        public double Suffered { get; private set; }

        void IBattleChronicle.RoundBegan()
        {
        }

        void IBattleChronicle.Used(BattleSkill skill, IReadOnlyList<Battler> targets)
        {
        }

        /// <summary>
        /// Adds up damage to heroes and ignores healing: 30 suffered, 50 dealt and 20 healed make
        /// 30.
        /// </summary>
        void IBattleChronicle.Damaged(Battler battler, int amount) => Suffered += battler is PlayerBattler ? amount : 0;

        void IBattleChronicle.Healed(Battler battler, int amount)
        {
        }
    }
}
