using static Quillmere.GameButton;

namespace Quillmere.Tests.Story;

/// <param name="Level">Duvo's.</param>
/// <param name="Turns">Of all heroes together.</param>
/// <param name="Cost">All that the party has suffered, as a share of its HP.</param>
internal sealed record Encounter(int Troop, int Level, int Turns, double Cost, bool IsLost)
{
    public override string ToString() => $"{Troop} at level {Level} {(IsLost ? "LOST" : "in")} {Turns} for {Cost * 100:0}%";
}

/// <summary>Fights as the <see cref="SensiblePlayer"/> would, through the battle's own menus. Whoever loses, loads and tries again.</summary>
internal sealed class Fighter(GameRun game, Reader reader)
{
    private const int MOST_TRIES = 4, LONGEST_BATTLE = 3600;

    /// <summary>Every battle so far.</summary>
    internal List<Encounter> Battles { get; } = [];

    private bool IsInEarnest => reader.Whim == null;

    /// <summary>From the first frame of a battle until the map is back.</summary>
    internal void GetThroughBattle()
    {
        var battle = BattleScene.Instance;
        int level = MainData.PlayerData.Party[0].Level, turns = 0;
        double hp = battle.Players.Sum(static hero => hero.BattlerStats.MaxHp);
        var toll = new Toll();
        battle.Chronicle = toll;
        if (reader.Whim is { } whim)
            Drum(battle, whim);
        game.Until(() =>
        {
            if (GameScene.CurrentScene != battle || TransitionManager.IsTransitioning || reader.TurnThePage() || GameMessage.Visible)
                return GameScene.CurrentScene != battle;
            if (battle is { PlayerTurnHandler.IsWaitingForPlayer: true, ActiveBattler: PlayerBattler hero })
            {
                if (IsInEarnest)
                    Give(hero, SensiblePlayer.Orders(hero));
                else
                    battle.PlayerTurnHandler.Decide(battle.BeginStoryMode);
                turns++;
            }
            else if (battle.IsWon || battle.ValidPlayers.Count == 0)
                game.Press(GameButton.Action);
            return GameScene.CurrentScene != battle;
        }, LONGEST_BATTLE);
        Battles.Add(new(battle.Troop.Id, level, turns, toll.Suffered / hp, GameScene.CurrentScene is SceneGameOver));
        if (!Battles[^1].IsLost)
            return;
        Assert.True(!IsInEarnest || Battles.Count(past => past.Troop == battle.Troop.Id && past.IsLost) < MOST_TRIES,
            $"At level {level} {battle.Troop.Name} is too much.");
        TryAgain();
    }

    internal void TryAgain()
    {
        reader.Answers.Add("Try again");
        game.UntilScene<SceneGameOver>().Press(GameButton.Action).Until(static () => GameScene.CurrentScene is not SceneGameOver);
    }

    private void Drum(BattleScene battle, Random whim)
    {
        GameButton[] keys = [Up, Down, Down, Left, Right, Cancel, MoreInfo, GameButton.Action, GameButton.Action, GameButton.Action];
        for (int left = whim.Next(200); left > 0 && GameScene.CurrentScene == battle; left--)
            game.Press(keys[whim.Next(keys.Length)]).Frames(whim.Next(20));
        if (GameScene.CurrentScene == battle)
            game.Press(Cancel, Cancel, Cancel, Cancel);
    }

    private void Give(PlayerBattler hero, Order order)
    {
        var command = order.Skill != null ? BattleCommandType.Skills
            : order.Item != 0 ? BattleCommandType.Item
            : order.Targets.Count > 0 ? BattleCommandType.Attack
            : BattleCommandType.Defend;
        Pick(hero.BattleOptions.Index().First(option => option.Item.CommandType == command).Index);
        if (order.Skill != null)
            Pick(hero.Skills.IndexOf(order.Skill));
        else if (order.Item != 0)
            game.Choose(Database.Items.Find(order.Item)!.Name);
        if (order.Targets.Count > 0)
            Aim(hero.Battle, order.Targets, order.Skill?.Scope ?? (order.Item != 0 ? ItemFactory.GetScope(order.Item) : SkillScope.SingleEnemy));
    }

    private void Aim(BattleScene battle, IReadOnlyList<Battler> targets, SkillScope scope)
    {
        if (targets.Count > 1 && scope == SkillScope.OneOrAllAllies)
            game.Press(Right);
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

        void IBattleChronicle.Damaged(Battler battler, int amount) => Suffered += battler is PlayerBattler ? amount : 0;

        void IBattleChronicle.Healed(Battler battler, int amount)
        {
        }
    }
}
