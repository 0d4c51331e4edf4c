/*
 * Takes bosses down to chosen shares of their HP and checks which moves, looks, status stacks,
 * cues and words follow. Play does one such step: it clears the recorded deeds, hurts the boss,
 * waits for its answer and returns the rounds that took. Cues and heard words are not cleared
 * between steps, so later assertions see everything since the fight began. Steps must go from high
 * HP to low, since a phase depends on those before it. Win ends a fight whose boss can fall by
 * then.
 */
using static Quillmere.TroopIds;

namespace Quillmere.Tests.Ai;

/// <summary>Bosses that change as they are hurt.</summary>
public sealed class PhaseTests
{
    [Fact]
    public void Baramon_grows_three_times_cant_fall_and_ends_the_fight_himself()
    {
        using var fight = Sparring.Begin().Facing(BARAMON).Unharmed();
        var baramon = fight.Enemy;
        Fight.Toughen(baramon);
        // The shares lie on both sides of a threshold: at 0.85 the look stays, at 0.84 it changes.
        // The steps at 0.59 and 0.29 bring one new look each, which makes three, as many as the
        // stacks of Abyssal Power checked below.
        Play(fight, 0.85, hasNewLook: false, Winded("Abyssal Spike, Summon, Stasis, Abyssal Corruption*"));
        Play(fight, 0.84, hasNewLook: true, Winded("Abyssal Drain*, Abyssal Spike, Stasis*, Summon, Abyssal Corruption*"));
        Play(fight, 0.59, hasNewLook: true, Winded("Crush, Abyssal Wail*, Abyssal Corruption*, Crush"));
        Play(fight, 0.29, hasNewLook: true, Winded("Summon, Crush*, Abyssal Wail*, Pulverize"));
        Assert.Equal([8, 9], fight.Cues);
        Assert.Equal(3, baramon.StacksOf("Abyssal Power"));

        // Only the deeds are cleared, so Told starts afresh while cues 8 and 9 are still expected
        // in front of 10.
        fight.UntilAHeroMayAct().Deeds.Clear();
        baramon.WearDownTo(0);
        // Reraise on Duvo and reflection on Aldric are in place before the last spell is cast, so
        // neither a revival nor a mirror may keep the fight from ending.
        CommonEffects.RERAISE.Apply(fight.Duvo, fight.Duvo);
        fight.Aldric.Bear("Mirror", static it => it.ReflectSpells = true);
        // Interrupting him here must change nothing: the nameless move after Obliterate is still
        // expected.
        fight.UntilAfter("Obliterate").Enemy.AI.InterruptChanneling();
        // The wait is for IsOver and not for IsWon, because this fight leads to the map without
        // the boss having been felled.
        fight.Until(() => fight.IsOver).Game.UntilScene<SceneMap>();
        Assert.Equal("Obliterate*, -*", fight.Told(baramon));
        Assert.Equal([8, 9, 10], fight.Cues);
        Assert.Empty(fight.Complaints);

        // Puts the wind after each move, so "Crush, Pulverize" becomes "Crush, Abyssal Wind*,
        // Pulverize, Abyssal Wind*". Play then waits for twice as many moves.
        static string Winded(string moves) => string.Join(", ", moves.Split(", ").Select(static move => $"{move}, Abyssal Wind*"));
    }

    [Fact]
    public void Nash_at_the_door_ages_four_times_and_at_last_only_pats()
    {
        using var fight = Sparring.Begin().Facing(NASH_AT_THE_DOOR).Unharmed();
        Fight.Toughen(fight.Enemy);
        // The number of rounds shows his pace. Six moves in three rounds are two a round, four
        // moves in four rounds further down are one.
        Assert.Equal(3, Play(fight, 0.71, hasNewLook: false, "Blizzard*, Serrated Blade, Poison Blade, Ice Blast, Blizzard*, Double Strike*"));
        Assert.Equal(3, Play(fight, 0.69, hasNewLook: true, "Ice Blast, Double Strike*, Serrated Blade, Double Strike*, Ice Blast, Poison Blade"));
        Assert.Equal(3, Play(fight, 0.49, hasNewLook: true, "Shadow Strike, Vampire Bite, Serrated Blade, Vampire Bite, Poison Blade, Shadow Strike"));
        Assert.Equal(4, Play(fight, 0.29, hasNewLook: true, "Vampire Bite, Vampire Bite, Shadow Strike, Vampire Bite"));
        Assert.Equal(2, Play(fight, 0.14, hasNewLook: true, "-, -"));
        // One injury for each new look: at 0.69, 0.49, 0.29 and 0.14.
        Assert.Equal(4, fight.Enemy.StacksOf("Injury"));
        Win(fight);
    }

    [Theory]
    [InlineData(BARAMON, "Summon, Abyssal Wind*", "Abyssal Power", 1)]
    [InlineData(NASH_AT_THE_DOOR, "Vampire Bite", "Injury", 3)]
    public void One_great_hit_skips_phases_and_their_cues(int troop, string moves, string mark, int stacks)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed();
        fight.Duvo.Bear("Haste", static haste => haste.BaseSpeedChange = 999);
        // Falling from full HP to 0.25 passes three thresholds at once. Baramon gains a single
        // stack for it and Nash all three, and the cues of the phases passed over stay out.
        Play(fight.UntilRound(2), 0.25, hasNewLook: true, moves);
        Assert.Equal(stacks, fight.Enemy.StacksOf(mark));
        Assert.Empty(fight.Cues);
    }

    [Fact]
    public void Nash_in_the_churchyard_is_held_up_by_an_orb_and_turns_cold_without_it()
    {
        using var fight = Sparring.Begin().Facing(NASH_HELD_UP).Unharmed();
        var nash = fight.Enemy;
        Fight.Toughen(nash);
        Play(fight, 0.81, hasNewLook: false, "Serrated Blade, Poison Blade, Double Strike*");
        Play(fight, 0.1, hasNewLook: false, "Summon, Serrated Blade, Poison Blade, Pommel, Serrated Blade, Poison Blade, Double Strike*");
        fight.UntilAfterTurnOf(fight.Foe(EnemyIds.LIFELINE));
        Assert.Equal(["Siphon 1", "Siphon 2", "Siphon 3", "Siphon 4", "Siphon 5", "Siphon 6"], Siphons(fight));
        // The siphons stand in the battle but have done nothing on their own account since the
        // last step cleared the deeds.
        Assert.DoesNotContain(fight.Deeds, static deed => deed.Caster.Id == EnemyIds.SIPHON);
        Assert.Distinct(fight.Battle.ValidEnemies.Select(static enemy => enemy.Anchors.TargetCursor));

        // Felling the lifeline must take the siphons with it, so that Nash alone is left standing.
        fight.UntilAHeroMayAct().Foe(EnemyIds.LIFELINE).WearDownTo(0);
        Assert.Equal([EnemyIds.NASH_HELD_UP], fight.Standing());
        Play(fight, 0.05, hasNewLook: false, "Blizzard*, Vampire Bite, Ice Blast, Blizzard*, Poison Blade");
        fight.Use(fight.Duvo, SkillIds.DuvoScout, nash).UntilAHeroMayAct();
        Assert.Equal([12, 8, 9, 15, 11], fight.Cues);
        Win(fight);
    }

    [Fact]
    public void The_orb_gives_nash_what_it_drinks_and_lets_go_of_who_is_empty()
    {
        using var fight = Sparring.Begin().Facing(NASH_HELD_UP);
        var (nash, mira) = (fight.Enemy, fight.Mira);
        nash.WearDownTo(0.5);
        fight.UntilAfter("Attach").UntilAfter("Attach").UntilSomebodyBegins("Siphon");
        // Set only once a siphon has begun, so that this very drain meets a hero with less to give
        // than it would take.
        mira.Actor.Hp = 30;
        fight.Hits.Clear();
        fight.UntilAfter("Attach");
        // A positive amount is damage and a negative one healing. Mira loses the 30 HP she has
        // left, and Nash gets exactly that much.
        Assert.Equal([(mira, 30), (nash, -30)], fight.Hits);
        Assert.Equal(["Siphon 4"], Siphons(fight));
    }

    [Theory]
    [InlineData("half beaten", "Transform, -, ")]
    [InlineData("without jars", "Transform, -, ")]
    [InlineData("felled at once", "")]
    [InlineData("felled while she changes", "")]
    public void Maranda_lets_the_winter_in_once_and_only_then_can_fall(string how, string first)
    {
        using var fight = Sparring.Begin().Facing(MARANDA).Unharmed();
        var (maranda, look, icon) = (fight.Enemy, fight.Enemy.IdleAnimation, fight.Enemy.TurnIconRect);
        // With three jars gone the jar of winter is the last, so felling it is enough to leave her
        // without any.
        foreach (int jar in (int[])[275, 276, 277])
            fight.Foe(jar).WearDownTo(0);
        maranda.BattlerStats.Hp = maranda.BattlerStats.MaxHp / 2;
        Assert.Equal(["Ice", "Ice"], fight.UntilMoves(maranda, 2).MovesOf(maranda));

        (how == "without jars" ? fight.Foe(EnemyIds.JAR_OF_WINTER) : maranda).WearDownTo(how is "without jars" or "felled at once" ? 0 : 0.4);
        // Here the change has already happened when she drops to 0. Clearing the deeds below
        // removes it from the record, which is why this row expects no Transform.
        if (how == "felled while she changes")
            fight.UntilAfter("Transform").Enemy.WearDownTo(0);
        fight.Deeds.Clear();
        fight.UntilAfter("Abyssal Corruption");
        Assert.Equal(first + "Shadow Blaze*, Abyssal Wail*, Claw, Abyssal Corruption*", fight.Told(maranda));
        // Whichever way she got there, even from 0 HP, the change has filled her up again.
        Assert.Equal(maranda.BattlerStats.MaxHp, maranda.BattlerStats.Hp);
        Assert.True(look != maranda.IdleAnimation && icon != maranda.TurnIconRect);
        Assert.Equal([2], fight.Cues);
        Win(fight);
    }

    [Theory]
    [InlineData(NIGHT_WATCHMAN, "I should have rung!")]
    [InlineData(FIRST_SHOUT, "That was a T!")]
    [InlineData(INSPECTOR_OF_AIRMAIL, "THIS HAS NOT COME UP BEFORE.")]
    [InlineData(WAX_WURM, "You're still here!")]
    [InlineData(LOST_PROPERTY, "NOBODY STOPS!")]
    [InlineData(ORIEL, "He can go on all night!")]
    [InlineData(THE_FILE, "I'm the post.")]
    [InlineData(THE_STAMP, "WHY WON'T YOU LIE FLAT?")]
    [InlineData(THE_SEAL, "Nash never runs.")]
    [InlineData(NASH_AT_THE_DOOR, "I've got slower.")]
    [InlineData(LOUDEST_SILENCE, "You can hear it not saying something.")]
    public void When_half_of_it_is_over_there_is_something_new_to_hear(int troop, string words)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed();
        Fight.Toughen(fight.Enemy);
        fight.UntilAHeroMayAct().Enemy.WearDownTo(0.51);
        // At 0.51 she or he is still in the first half, so the words must not have been heard yet.
        Assert.DoesNotContain(fight.UntilRound(2).UntilAHeroMayAct().Heard, said => said.Contains(words));
        fight.Enemy.WearDownTo(0.4);
        // A second hit below half must not bring the words again, as exactly one match is allowed
        // in all that was heard.
        fight.UntilAHeroMayAct().Enemy.WearDownTo(0.35);
        Assert.Single(fight.UntilRound(4).Heard, said => said.Contains(words));
        Assert.Empty(fight.Complaints);
    }

    /// <summary>
    /// Sorted as text, which keeps the numbers in order as long as they have one digit.
    /// </summary>
    private static string[] Siphons(Fight fight) =>
        [.. fight.Battle.ValidEnemies.Where(static enemy => enemy.Id == EnemyIds.SIPHON).Select(static enemy => enemy.Name).Order()];

    /// <summary>The boss is hit down to a share of its HP, and answers with these moves.</summary>
    /// <returns>In how many rounds.</returns>
    private static int Play(Fight fight, double share, bool hasNewLook, string moves)
    {
        var (boss, look) = (fight.Enemy, fight.Enemy.IdleAnimation);
        fight.Deeds.Clear();
        // HP is set one point too high and the last point taken by Damage, so that the boss reacts
        // as to a real hit. With a MaxHp of 1001 and a share of 0.5 that is 501 + 1 = 502, then
        // 501.
        boss.BattlerStats.Hp = (int)Math.Ceiling(boss.BattlerStats.MaxHp * share) + 1;
        boss.Damage(1);
        int firstRound = fight.UntilMoves(boss, 1).Round;
        fight.UntilMoves(boss, moves.Split(',').Length);
        Assert.Equal(moves, fight.Told(boss));
        Assert.Equal(hasNewLook, look != boss.IdleAnimation);
        // Both ends count: a first answer in round 3 and a last one in round 5 make 3.
        return fight.Round - firstRound + 1;
    }

    private static void Win(Fight fight)
    {
        fight.UntilAHeroMayAct().Battle.ValidEnemies.ForEach(static enemy => enemy.WearDownTo(0));
        fight.Until(() => fight.Battle.IsWon);
        Assert.Empty(fight.Complaints);
    }
}
