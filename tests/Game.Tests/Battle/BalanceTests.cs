/*
 * Plays whole battles without a human and judges their results. A Trial holds the party of a
 * chapter, and its Play takes a troop, a seed and a function that gives an Order for a hero, such
 * as SensiblePlayer.Orders, and returns a Bout. The tests ask that Bout whether it was won, how
 * many rounds it took, what it cost and whether it was an ambush. Seeds are counted from 1, so a
 * message that names a seed tells which bout to play again.
 */
namespace Quillmere.Tests;

/// <summary>A few rows of the trials' table, so that no change of a rule or a number makes the story unwinnable unnoticed.</summary>
public sealed class BalanceTests
{
    private const int SEEDS = 3;

    /// <summary>
    /// Taken from the length of the table, so a chapter added there is tested without a change
    /// here.
    /// </summary>
    public static TheoryData<int> Chapters => [.. Enumerable.Range(0, Trial.CHAPTERS.Length)];

    [Theory]
    [MemberData(nameof(Chapters))]
    public void The_party_of_a_chapter_beats_its_bosses(int chapter)
    {
        using var trial = new Trial(chapter);
        // One win among the three seeds is enough for a boss, and Any stops at the first.
        foreach (int troop in Trial.CHAPTERS[chapter].Bosses.Concat(Trial.CHAPTERS[chapter].Optional))
            Assert.True(Enumerable.Range(1, SEEDS).Any(seed => trial.Play(troop, seed, SensiblePlayer.Orders).IsWon), $"Troop {troop} is never beaten.");
        Assert.Empty(trial.Complaints);
    }

    [Theory]
    [MemberData(nameof(Chapters))]
    public void Who_comes_by_the_main_road_feels_every_chapter_and_need_fear_no_ordinary_fight(int chapter)
    {
        using var trial = Trial.OfTravellers(chapter);
        var costs = new List<double>();
        var kept = new List<double>();
        foreach (var troop in trial.OrdinaryTroops.ToArray())
        {
            // The array plays the bouts here, once. A lazy query would play them again for each of
            // the two uses below, and Watched would fill kept twice.
            Bout[] bouts = [.. Enumerable.Range(1, SEEDS).Select(seed => trial.Play(troop.Id, seed, Watched))];
            Assert.DoesNotContain(bouts, static bout => !bout.IsWon || bout.IsAmbush);
            costs.Add(bouts.Average(static bout => bout.Cost));
        }
        // Costs are averaged per troop first, so bouts of 0.9, 0.6 and 0.6 count as 0.7 and pass.
        // Chapter 0 alone may cost nothing.
        Assert.InRange(costs.Max(), 0, 0.75);
        Assert.InRange(costs.Average(), chapter == 0 ? 0 : 0.12, 0.45);
        Assert.InRange(kept.Average(), 0.95, 1.2);

        // Plays like SensiblePlayer, but first notes a share for each valid enemy on each turn, so
        // long fights weigh more in kept.
        Order Watched(PlayerBattler hero)
        {
            kept.AddRange(hero.Battle.ValidEnemies.Select(enemy => KeptOfItsPromise(hero, enemy)));
            return SensiblePlayer.Orders(hero);
        }
    }

    [Theory]
    [InlineData(3, TroopIds.CRISP)]
    [InlineData(5, TroopIds.CHEFS)]
    public void The_heavy_handed_fell_nobody_who_has_not_had_a_turn_even_on_Expert(int chapter, int troop)
    {
        using var trial = Trial.OfTravellers(chapter, DifficultyMode.Expert);
        // Only an ambush fails here; the bout itself may be lost.
        for (int seed = 1; seed <= SEEDS; seed++)
            Assert.True(trial.Play(troop, seed, SensiblePlayer.Orders) is { IsAmbush: false }, $"But with seed {seed}.");
    }

    [Fact]
    public void Who_comes_to_Crisp_in_old_gear_has_a_chance_but_not_with_Attack_alone()
    {
        // Both ways of playing get the same eight seeds: one win is needed with sense, and none is
        // allowed with attacks alone.
        const int TRIES = 8;
        using var trial = new Trial(chapter: 2).Ahead(1);
        Assert.Contains(Enumerable.Range(1, TRIES), seed => trial.Play(TroopIds.CRISP, seed, SensiblePlayer.Orders).IsWon);
        Assert.DoesNotContain(Enumerable.Range(1, TRIES), seed => trial.Play(TroopIds.CRISP, seed, SensiblePlayer.AttacksOnly).IsWon);
    }

    [Theory]
    [InlineData(1, TroopIds.FRAGILE)]
    [InlineData(8, TroopIds.LOST_PROPERTY)]
    public void Whoever_breaks_a_mimics_things_first_beats_it_too(int chapter, int mimic)
    {
        using var trial = Trial.OfTravellers(chapter);
        var player = SensiblePlayer.Striking(static enemy => enemy.BattlerStats.MaxHp);
        for (int seed = 1; seed <= SEEDS; seed++)
            Assert.True(trial.Play(mimic, seed, player).IsWon, $"Not with seed {seed}.");
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 5)]
    [InlineData(5, 0)]
    [InlineData(5, 5)]
    public void Nash_wins_within_eight_rounds(int chapter, int levelsAhead)
    {
        using var trial = new Trial(chapter).Ahead(levelsAhead);
        // The party has to lose, and by round 8 at the latest, even when it is five levels ahead.
        for (int seed = 1; seed <= SEEDS; seed++)
            Assert.True(trial.Play(Trial.LESSONS[chapter], seed, SensiblePlayer.Orders) is { IsWon: false, Rounds: <= 8 }, $"Not with seed {seed}.");
    }

    /// <summary>What a skill of this hero does to this enemy, as a share of what the skill window says.</summary>
    private static double KeptOfItsPromise(PlayerBattler hero, Battler enemy)
    {
        const int POTENCY = 100;
        var (least, most) = DamageCalculator.CalculateRange(hero, enemy, DamageType.Physical, POTENCY);
        // The middle of the range over the estimate: 80 to 100 against an estimate of 100 gives
        // 0.9. Dividing by 2.0 keeps the fraction.
        return (least + most) / 2.0 / DamageCalculator.CalculateEstimatedDamage(hero, DamageType.Physical, POTENCY);
    }
}
