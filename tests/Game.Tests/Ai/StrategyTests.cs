/*
 * Asks single decisions of summoned enemies and compares the skill and targets they choose. Summon
 * builds an enemy with a given temper and skills that are ready for use, and Decide loads the
 * dice, lets it take a turn and returns the one deed recorded. Two tests let whole turns run
 * instead, to see how long an effect or a cooldown lasts. The fight is shared by the helpers of a
 * test, and xUnit makes a new instance, and so a new fight, for each case.
 */
using static Quillmere.AIType;
using static Quillmere.SkillIds;

namespace Quillmere.Tests.Ai;

/// <summary>The tempers of ordinary enemies, asked for single decisions with loaded dice.</summary>
public sealed class StrategyTests : IDisposable
{
    private const SkillIds BLOW = EnemySlash, SWEEP = EnemyAoeFire, CURE = DeepKoboldHeal, CHEER = EnemyAllyAttackUp, VENOM = EnemyPoisonSpit;

    private readonly Fight _fight = Sparring.Begin().AgainstDummies();

    /// <summary>
    /// The number is the chance in percent of using a skill. For a hurt friend and a chance of 90,
    /// a roll of 90 gives the plain blow without a name and a roll of 89 the cure. A chance of 0
    /// means that nothing it has would help or may be used.
    /// </summary>
    [Theory]
    [InlineData(AIType.Random, "", 50, BLOW)]
    [InlineData(AIType.Random, "", 0, CURE)]
    [InlineData(AIType.Random, "cheered", 0, CHEER)]
    [InlineData(AIType.Random, "poisoned", 0, VENOM)]
    [InlineData(AIType.Random, "resting", 0, BLOW)]
    [InlineData(Boss, "silenced", 0, BLOW)]
    [InlineData(Assassin, "silenced", 0, BLOW)]
    [InlineData(Assassin, "", 80, BLOW, CHEER)]
    [InlineData(Assassin, "", 20, CHEER)]
    [InlineData(Disabler, "", 90, VENOM, BLOW)]
    [InlineData(Disabler, "poisoned", 70, BLOW, VENOM)]
    [InlineData(Support, "hurt", 90, CURE, CHEER, BLOW)]
    [InlineData(Support, "", 80, CHEER, BLOW, CURE)]
    [InlineData(Support, "hurt cheered", 70, CURE, BLOW, CHEER)]
    [InlineData(Support, "cheered", 30, BLOW, CURE, CHEER)]
    public void How_often_it_uses_a_skill_and_which_hangs_on_its_temper_and_on_what_would_help(
        AIType temper, string state, int percent, SkillIds favourite, params SkillIds[] others)
    {
        // The favourite goes to the end of the list, so an enemy that merely took its first skill
        // would be found out.
        var enemy = Summon(temper, [.. others, favourite]);
        // One point is enough to count as hurt, and it is a friend who lacks it, not the enemy
        // that decides.
        if (state.Contains("hurt"))
            _fight.Enemy.BattlerStats.Hp--;
        // This has to come after the summoning, so that the new enemy is cheered as well.
        if (state.Contains("cheered"))
            _fight.Battle.ValidEnemies.ForEach(static friend => friend.Bear("Cheered", static it => it.StatusEffectType = StatusEffectType.AttackUp));
        if (state.Contains("poisoned"))
            _fight.Battle.ValidPlayers.ForEach(Poison);
        if (state.Contains("silenced"))
            CommonEffects.SILENCE.Apply(enemy, enemy);
        if (state.Contains("resting"))
            enemy.Skills[0].CooldownRemaining = 1;

        Assert.Equal("", Decide(enemy, roll: percent).Name);
        // An assassin has no favourite.
        if (percent > 0)
            Assert.Equal(temper == Assassin ? enemy.Skills[0].Name : enemy.Skills[^1].Name, Decide(enemy, roll: percent - 1).Name);
    }

    [Fact]
    public void An_assassin_goes_for_the_weakest_but_not_with_what_that_one_has_already()
    {
        var (assassin, corin, mira) = (Summon(Assassin, VENOM), _fight.Corin, _fight.Mira);
        (corin.Actor.Hp, mira.Actor.Hp) = (10, 5000);
        Poison(corin);
        // The high roll gives a plain blow, which goes to Corin with his 10 HP. The low roll gives
        // the poison, which he has already, so it goes to Mira.
        Assert.Equal([corin], Decide(assassin, roll: 99).Targets);
        Assert.Equal([mira], Decide(assassin, roll: 0).Targets);
    }

    [Theory]
    [InlineData(AIType.Random)]
    [InlineData(Assassin)]
    [InlineData(Disabler)]
    [InlineData(Support)]
    public void A_taunt_draws_what_is_for_one_while_the_taunter_stands_and_confusion_swaps_the_sides(AIType temper)
    {
        var (striker, sweeper, aldric) = (Summon(temper, BLOW), Summon(temper, SWEEP), _fight.Aldric);
        foreach (var enemy in (EnemyBattler[])[striker, sweeper])
        {
            enemy.Bear("Confused", static it => it.StatusEffectType = StatusEffectType.Confused);
            enemy.Bear("Taunted", it => (it.IsTaunt, it.TauntSource) = (true, aldric));
        }
        // The taunt outweighs the confusion, for the skill at roll 0 as for the plain blow at 99.
        Assert.Equal([aldric], Decide(striker, roll: 0).Targets);
        Assert.Equal([aldric], Decide(striker, roll: 99).Targets);
        Assert.Equal(_fight.Battle.ValidPlayers, Decide(sweeper, roll: 0).Targets);
        aldric.Die();
        // With the taunter dead only the confusion is left, and the blow goes to its own side.
        Assert.IsType<EnemyBattler>(Assert.Single(Decide(striker, roll: 99).Targets));
    }

    [Fact]
    public void Candle_light_lasts_for_the_next_blow()
    {
        var candle = Summon(AIType.Random);
        _fight.UntilRound(1);
        candle.AI.BeginChanneling(1, canBeInterrupted: false, BattleSkillFactory.GetSkill(candle, LifeCaveFireSpriteEnfire));
        _fight.Enemy.Die();
        _fight.UntilAfterTurnOf(candle);
        Assert.True(candle.Has("Enfire"));
        // Single also makes sure that the candle is still in the battle, so the light has gone out
        // and not merely its bearer.
        Assert.False(_fight.UntilAfterTurnOf(candle).Battle.Enemies.Single(enemy => enemy == candle).Has("Enfire"));
    }

    [Fact]
    public void A_debuff_finds_a_target_even_when_the_only_one_it_may_have_bears_it_already()
    {
        var (enemy, aldric) = (Summon(AIType.Random, VENOM), _fight.Aldric);
        Poison(aldric);
        enemy.Bear("Taunted", it => (it.IsTaunt, it.TauntSource) = (true, aldric));
        // Leaving out whoever is poisoned would leave nobody here, since the taunt allows Aldric
        // alone.
        Assert.Equal([aldric], Decide(enemy, roll: 0).Targets);
    }

    [Theory]
    [InlineData(EnemyPoisonSpit, "1 3 5")]
    [InlineData(WaterCaveGangPummel, "4")]
    public void A_skill_rests_for_its_cooldown_and_the_pummel_begins_with_that(SkillIds id, string rounds)
    {
        _fight.UntilRound(1);
        var enemy = Summon(AIType.Random);
        // Added after the summoning, because Summon sets cooldowns to 0 and would hide that the
        // pummel starts out resting.
        enemy.Skills.Add(BattleSkillFactory.GetSkill(enemy, id));
        Dice.Loaded = static (low, _) => low;
        _fight.UntilMoves(enemy, 5);
        // Plain blows have no name and drop out. Index counts from 0, so skills at 0, 2 and 4 read
        // "1 3 5".
        Assert.Equal(rounds, string.Join(' ', _fight.MovesOf(enemy).Index().Where(static move => move.Item != "").Select(static move => move.Index + 1)));
    }

    public void Dispose() => _fight.Dispose();

    private static void Poison(Battler battler) => battler.Bear("Poison", static it => it.StatusEffectType = StatusEffectType.Poison);

    private EnemyBattler Summon(AIType temper, params SkillIds[] skills)
    {
        var record = _fight.Enemy.Info.WithSheet(_fight.Enemy.Info.AnimationTextureName);
        (record.AIType, record.Skills) = (temper, skills);
        var enemy = _fight.Battle.AddEnemy(record, isSummon: true);
        // Makes skills that would start out resting available for the first decision.
        enemy.Skills.ForEach(static skill => skill.CooldownRemaining = 0);
        return enemy;
    }

    /// <summary>Whatever else is drawn by lot goes to the first.</summary>
    private (string Name, IReadOnlyList<Battler> Targets) Decide(EnemyBattler enemy, int roll)
    {
        Dice.Loaded = (low, high) => high == 100 ? roll : low;
        // Deeds of an earlier decision would break the assertion that there is exactly one.
        _fight.Deeds.Clear();
        enemy.AI.TakeTurn(isBonusTurn: false);
        // Breaks the skill off once it has been chosen, so that the same enemy can be asked again
        // with another roll.
        enemy.AbortSkill();
        var (_, name, targets) = Assert.Single(_fight.Deeds);
        return (name, targets);
    }
}
