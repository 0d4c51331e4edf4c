/*
 * Checks that story mode brings fights to an end, whether chosen at the start or in the middle of
 * a move, and without the party being hurt on the way. ToItsEnd chooses the mode if that hasn't
 * been done, waits for the end and checks how it came about.
 */
using static Quillmere.TroopIds;

namespace Quillmere.Tests.Ai;

public sealed class StoryModeTests
{
    /// <summary>Whoever just waits from then on is hurt by nobody, but for the last words of him who has already lost.</summary>
    [Fact]
    public void It_ends_the_fight_of_every_troop_and_says_when_that_takes_some_rounds()
    {
        // Hits on the party of this size or more are let through, smaller ones fail. Zero and
        // healing, which is negative, pass too.
        const int LAST_WORDS = 9999;
        using var fight = Sparring.Begin(DifficultyMode.Story);
        List<int> slow = [];
        foreach (var troop in Database.Troops)
        {
            fight.Facing(troop.Id).ChooseStoryMode().Hits.Clear();
            if (fight.Game.Texts.Contains(BattleText.StoryModeTakesRounds))
                slow.Add(troop.Id);
            // Enemies may be left after the choice only where the text about some rounds was
            // shown. Elsewhere they must be gone at once.
            Assert.Equal(slow.Contains(troop.Id), fight.Battle.ValidEnemies.Count > 0);
            ToItsEnd(fight);
            Assert.DoesNotContain(fight.Hits, static hit => hit is { Battler: PlayerBattler, Amount: > 0 and < LAST_WORDS });
        }
        Assert.Equal([MARANDA, BARAMON, NASH_AT_THE_DOOR], slow.Order());
    }

    [Theory]
    [InlineData(WAX_WURM, "Submerge")]
    [InlineData(OCTAVIA, "Grab")]
    [InlineData(ARGER, "Sacrifice")]
    [InlineData(NASH_HELD_UP, "Attach")]
    [InlineData(MARANDA, "Transform")]
    [InlineData(RIRIMISU_FAMILY, "Summon")]
    [InlineData(BARAMON, "Summon")]
    public void It_ends_a_fight_that_is_in_the_middle_of_something(int troop, string move)
    {
        using var fight = Sparring.Begin(DifficultyMode.Story).Facing(troop).Unharmed();
        fight.Enemy.WearDownTo(0.29);
        ToItsEnd(fight.UntilAfter(move));
    }

    [Theory]
    [InlineData(BARAMON, 3, "Obliterate*, -*", 8, 9, 10)]
    [InlineData(NASH_AT_THE_DOOR, 4, "")]
    [InlineData(MARANDA, 1, "", 2)]
    public void The_great_ones_go_through_all_their_looks_and_words_and_hurt_nobody_on_the_way(int troop, int looks, string moves, params int[] cues)
    {
        using var fight = Sparring.Begin(DifficultyMode.Story).Facing(troop).Unharmed().UntilAHeroMayAct();
        HashSet<EnemyAnimation> seen = [fight.Enemy.IdleAnimation];
        fight.ChooseStoryMode().Deeds.Clear();
        // The pattern is always true, so the looks are collected at each check while IsOver alone
        // ends the wait.
        fight.Until(() => seen.Add(fight.Enemy.IdleAnimation) is var _ && fight.IsOver);
        // The look at the start is in the set as well, hence one less.
        Assert.Equal((looks, moves), (seen.Count - 1, fight.Told(fight.Enemy)));
        Assert.Equal(cues, fight.Cues);
    }

    private static void ToItsEnd(Fight fight)
    {
        // Read before the wait, as the battle may have given way to the map afterwards.
        int troop = fight.Battle.Troop.Id;
        if (!fight.Battle.StoryModeActive)
            fight.ChooseStoryMode();
        fight.Until(() => fight.Battle.IsWon || fight.IsOver, seconds: 300);
        Assert.True(troop == BARAMON ? GameScene.CurrentScene is SceneMap : fight.Battle.IsWon, $"Troop {troop} hasn't let the party go.");
        Assert.Empty(fight.Complaints);
    }
}
