/*
 * Checks numbers and timing that a one-turn description of a skill can't show: stat ratios, charge
 * of the ultimate bar, MP, turn order and effects that last for rounds. Most tests get a fight
 * from Trained, put up dummies, drive the turns with Use, Do and the Until methods, and then read
 * hits, stats or the turn queue. Training has to come before the dummies, because the heroes are
 * looked up in the battle that follows it. Calls on the fight are chained and run from left to
 * right, so their order in a line is the order of events.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterBaseClass;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.SkillIds;

namespace Quillmere.Tests.Skills;

/// <summary>The amounts of the heroes' skills, and what they do over several turns.</summary>
public sealed class HeroSkillRuleTests
{
    /// <summary>
    /// The ways to daze a foe, each with the training it takes and the deed that does it.
    /// Who_is_dazed_acts_last_the_next_time_and_only_then runs every row, and the name serves only
    /// to tell which one failed.
    /// </summary>
    private static readonly (string Name, CharacterBaseClass, CharacterSpecializationClass, AugmentationSide, Action<Fight, PlayerBattler> Deed)[] DAZES =
    [
        ("Falling Rocks", Mage, Elementalist, Left, Use(MiraEarth)),
        ("Mixed Weather", Mage, Elementalist, Right, Use(MiraUlt)),
        ("Changeable", Mage, BattleMage, Right, Use(MiraUlt)),
        ("Aftershock", Mage, BattleMage, Left, static (fight, mira) =>
        {
            // The mark is put on by hand, so the daze comes from the attack that sets it off and
            // not from an earth spell before it.
            fight.Enemy.Bear("Mark of Earth");
            fight.Attack(mira, fight.Enemy);
        }),
        ("Full House", Bard, Healer, Left, Use(CorinHolyBlast)),
        ("Knock Knock", Warrior, Paladin, Left, Use(AldricTaunt)),
        ("Who Is It?", Warrior, Berserker, Left, static (fight, aldric) =>
        {
            var foe = fight.Use(aldric, AldricReflect, aldric).Enemy;
            // The taunt names Aldric as its source, to draw the spell to the one whose mirror is
            // up.
            foe.Bear("Taunted", effect => (effect.IsTaunt, effect.TauntSource) = (true, aldric));
            // The foe must be able to act, or it would never cast the spell that is to be thrown
            // back at it.
            foe.RemoveStatusEffects(static effect => effect.CannotAct);
            foe.AI.BeginChanneling(1, canBeInterrupted: false, BattleSkillFactory.GetSkill(foe, EnemyFire));
            fight.UntilAfterTurnOf(foe);
        }),
    ];

    /// <summary>
    /// The factor is the stat with the augmentation divided by the stat without it. Where the plain
    /// skill changes the same stat already, both multipliers appear: 1.2 / 1.15 expects only about
    /// 1.043. The first word of the text chooses whose stat is read, and the second must be the
    /// exact name of a CharacterStats property, since it is found by reflection.
    /// </summary>
    [Theory]
    [InlineData(DuvoElvenFocus, Ranger, Left, "own Speed", 1.5)]
    [InlineData(DuvoElvenFocus, Ranger, Right, "own PhysicalDamage", 1.1)]
    [InlineData(DuvoElvenFocus, Valkyrie, Left, "own PhysicalDamage", 1.2)]
    [InlineData(AldricMark, Berserker, Left, "foe's IncomingDamageMultiplier", 1.2 / 1.15)]
    [InlineData(AldricUlt, Paladin, Right, "own PhysicalDefense", 1 / 1.35)]
    [InlineData(AldricUlt, Berserker, Left, "own PhysicalDamage", 1.15)]
    [InlineData(AldricUlt, Berserker, Right, "own PhysicalDamage", 1.5)]
    [InlineData(MiraIce, Elementalist, Right, "foe's MagicalDamage", 0.8 / 0.9)]
    [InlineData(SkillIds.MiraChannel, BattleMage, Left, "own Power", 1.2)]
    [InlineData(SkillIds.MiraChannel, BattleMage, Right, "own MagicalDefense", 1.2)]
    [InlineData(CorinUlt, Healer, Left, "own Power", 1.1)]
    [InlineData(CorinUlt, Occultist, Left, "own Power", 1.15)]
    public void Some_augmentations_show_only_in_a_stat(SkillIds id,
        CharacterSpecializationClass specialization, AugmentationSide side, string stat, double factor)
    {
        using var fight = Sparring.Begin();
        var calling = Database.Skills.Find((int)id)!.Class;
        // The plain measurement keeps the specialization and drops only the side, so whatever the
        // specialization itself brings cancels out.
        double plain = Measure(AugmentationSide.None);
        Assert.Equal(factor, Measure(side) / plain, tolerance: 0.015);

        double Measure(AugmentationSide chosen)
        {
            Fight.Train(calling, specialization, chosen);
            // The argument is evaluated after AgainstDummies has run, so the hero waited for
            // belongs to the new battle and not to that of the previous measurement.
            var hero = fight.AgainstDummies(3).UntilTurnOf(fight.Hero(calling)).Hero(calling);
            Battler bearer = stat.StartsWith("own") ? hero : fight.Enemy;
            // For the row that reads the foe's own MagicalDamage, which needs a power to be
            // reduced from.
            fight.Enemy.BattlerStats.BasePower = 200;
            fight.Use(hero, id, bearer);
            // A valkyrie's focus answers to being hit, and a berserker's damage to his rage.
            hero.Damage(1);
            hero.Damage(1);
            hero.Actor.Mp = 0;
            // The properties needn't share a numeric type, and Convert takes them boxed as they
            // come.
            return Convert.ToDouble(typeof(CharacterStats).GetProperty(stat.Split(' ')[1])!.GetValue(bearer.BattlerStats));
        }
    }

    /// <summary>
    /// The last number is in points of the bar's percentage, added to what a round brings by
    /// itself.
    /// </summary>
    [Theory]
    [InlineData(DuvoElvenFocus, Valkyrie, Right, 2)]
    [InlineData(AldricUlt, Paladin, Left, 10)]
    [InlineData(CorinUlt, Healer, Right, 5)]
    public void Some_fill_the_ultimate_bar_faster(SkillIds id, CharacterSpecializationClass specialization, AugmentationSide side, int more)
    {
        var calling = id switch { DuvoElvenFocus => Archer, AldricUlt => Warrior, _ => Bard };
        using var fight = Trained(calling, specialization, side).AgainstDummies();
        var (hero, bar) = (fight.Hero(calling), fight.Battle.UltManager);
        // Emptied here, the bar holds at round 2 just what the time until then has brought, and
        // that is the usual amount.
        bar.SpendUlt();
        double usual = fight.UntilRound(2).Battle.UltManager.CurrentChargePercentage;
        fight.Use(hero, id, hero);
        // Emptied again after the skill, so that only the charge on the way to round 3 is
        // compared, and not what using the skill may have brought.
        bar.SpendUlt();
        Assert.Equal(usual + more, fight.UntilRound(3).Battle.UltManager.CurrentChargePercentage);
    }

    [Theory]
    [InlineData(Archer, DuvoUlt, DuvoChargedShot, DuvoEnhancedRapidFire)]
    [InlineData(Mage, MiraUlt, MiraFire, MiraEarth, MiraLightning, MiraIce)]
    public void A_great_blow_does_half_as_much_again_to_each_foe_as_anything_that_costs_mp(CharacterBaseClass calling, SkillIds great, params SkillIds[] others)
    {
        using var fight = Trained(calling, CharacterSpecializationClass.None, AugmentationSide.None, upgraded: true).AgainstDummies(2);
        // Done uses the skill anew with each call, also for the message, which is built even when
        // the check holds. The figures in it therefore come from further uses.
        Assert.All(others, id => Assert.True(Done(great) >= 1.5 * Done(id), $"{id} does {Done(id)}, and {great} {Done(great)}."));

        int Done(SkillIds id)
        {
            // Hits pile up over the fight, so one use is the difference between two sums.
            int before = fight.HitsOn(fight.Enemy).Sum();
            // The great blow is aimed at both foes and the others at one, but only what the first
            // foe takes is counted. That makes it a comparison per foe and not of the total.
            fight.Use(fight.Hero(calling), id, fight.Battle.Enemies.Take(id == great ? 2 : 1));
            return fight.HitsOn(fight.Enemy).Sum() - before;
        }
    }

    /// <summary>
    /// The first hit fells a foe with 1 HP. Rapid fire has 3 hits, so 2 are left for the second
    /// foe, and the elementalist's 5 leave 4. The battle mage's dance of 8 stops after the first,
    /// and the second foe gets none.
    /// </summary>
    [Theory]
    [InlineData(DuvoEnhancedRapidFire, Archer, Ranger, 1, 2)]
    [InlineData(MiraUlt, Mage, Elementalist, 1, 4)]
    [InlineData(MiraUlt, Mage, BattleMage, 1, 0)]
    public void When_its_target_falls_a_volley_looks_for_another_and_a_dance_ends(
        SkillIds id, CharacterBaseClass calling, CharacterSpecializationClass specialization, int onFirst, int onSecond)
    {
        using var fight = Trained(calling, specialization, Left).AgainstDummies(2);
        CustomSettings.FastBattleAnimations = true;
        // The lowest roll settles who is picked next, so the counts are the same in every run.
        Dice.Loaded = static (low, _) => low;
        var (first, second) = (fight.Battle.Enemies[0], fight.Battle.Enemies[1]);
        first.BattlerStats.Hp = 1;
        fight.Use(fight.Hero(calling), id, first);
        Assert.Equal((onFirst, onSecond), (fight.HitsOn(first).Length, fight.HitsOn(second).Length));

        // Now nobody is left to turn to. The skill still has to end, the battle has to be won, and
        // nothing may have been complained about.
        second.BattlerStats.Hp = 1;
        fight.Use(fight.Hero(calling), id, second).Until(() => fight.Battle.IsWon);
        Assert.Empty(fight.Complaints);
    }

    /// <summary>
    /// Only whole fives are taken: 49 MP give 45, which leaves 4 and charges 9, one point for each
    /// five. Upgraded, five MP bring 2 points, and 80 MP leave 30, so 50 were poured in for 20.
    /// With 4 MP nothing happens. The elementalist's left side returns half of the 45, rounded down
    /// to 22, and her right side brings 3 points for five.
    /// </summary>
    [Theory]
    [InlineData(CharacterSpecializationClass.None, AugmentationSide.None, false, 49, 4, 9)]
    [InlineData(CharacterSpecializationClass.None, AugmentationSide.None, true, 80, 30, 20)]
    [InlineData(CharacterSpecializationClass.None, AugmentationSide.None, true, 4, 4, 0)]
    [InlineData(Elementalist, Left, false, 45, 22, 9)]
    [InlineData(Elementalist, Right, true, 50, 0, 30)]
    public void Mira_pours_her_mp_into_the_bar_by_fives(
        CharacterSpecializationClass specialization, AugmentationSide side, bool upgraded, int mp, int mpLeft, int charge)
    {
        using var fight = Trained(Mage, specialization, side, upgraded).AgainstDummies();
        // The bar is emptied and the MP are set once her turn has come, so that the way there adds
        // nothing to either.
        fight.UntilTurnOf(fight.Mira).Battle.UltManager.SpendUlt();
        fight.Mira.Actor.Mp = mp;
        fight.Use(fight.Mira, SkillIds.MiraChannel, fight.Mira);
        Assert.Equal((mpLeft, charge), (fight.Mira.Actor.Mp, fight.Battle.UltManager.CurrentChargePercentage));
    }

    [Theory]
    [InlineData(MiraFire, Left, "foe: hit x2, -Burning, -Mark of Fire")]
    [InlineData(MiraFire, Right, "foe: hit x2, -Mark of Fire | other: hit")]
    [InlineData(MiraIce, Left, "foe: hit, Damage Down 2, -Mark of Ice")]
    [InlineData(MiraIce, Right, "foe: hit x2, -Mark of Ice | other: hit")]
    [InlineData(MiraLightning, Left, "foe: hit, -Shocked, -Mark of Light")]
    [InlineData(MiraLightning, Right, "foe: hit, Silence 3, -Shocked, -Mark of Light")]
    [InlineData(MiraEarth, Left, "foe: hit, dazed, -Mark of Earth")]
    [InlineData(MiraEarth, Right, "foe: hit, Damage Down 2, -Mark of Earth")]
    public void A_battle_mages_attack_sets_off_her_latest_mark(SkillIds spell, AugmentationSide side, string does)
    {
        using var fight = Trained(Mage, BattleMage, side).AgainstDummies(2);
        var (mira, foe) = (fight.Mira, fight.Battle.Enemies[0]);
        // An older mark of another kind, which is why earth needs a different one. The spell has
        // to displace it: the results name only the newer mark as removed, and no mark may remain.
        foe.Bear(spell == MiraEarth ? "Mark of Ice" : "Mark of Earth");
        // Gives a silence something to break. The last assertion wants the channel gone in the
        // silenced case and untouched in the others.
        foe.AI.BeginChanneling(1, canBeInterrupted: true, foe.AttackSkill);
        // So that she is before it in every round, and it burns only once in between.
        mira.Bear("Haste", static haste => haste.BaseSpeedChange = 999);
        fight.UntilRound(2).Use(mira, spell, foe).UntilTurnOf(mira);
        // Taken after the spell and before the attack, so the spell's own hit and burning don't
        // count. A second hit in a row comes from the mark.
        var aftermath = new Aftermath(fight, ("foe", foe), ("other", fight.Battle.Enemies[1]));
        fight.Attack(mira, foe);
        Assert.Equal(does, aftermath.ToString());
        Assert.DoesNotContain(foe.StatusEffects, static effect => effect.Name.StartsWith("Mark"));
        Assert.Equal(foe.IsSilenced, !foe.AI.IsChanneling);
    }

    /// <summary>
    /// The last row has no "-Reflect": there the foe loses the Stagger from the taunt, and the
    /// mirror stays up.
    /// </summary>
    [Theory]
    [InlineData(CharacterSpecializationClass.None, AugmentationSide.None, "foe: hit | self: -Reflect")]
    [InlineData(Paladin, Left, "self: Divergence 4, -Reflect")]
    [InlineData(Paladin, Right, "self: healed, MP, -Reflect")]
    [InlineData(Berserker, Left, "foe: hit x2, dazed | self: -Reflect")]
    [InlineData(Berserker, Right, "foe: hit, -Stagger")]
    public void Aldrics_mirror_answers_a_spell_as_he_has_learned(CharacterSpecializationClass specialization, AugmentationSide side, string does)
    {
        using var fight = Trained(Warrior, specialization, side).AgainstDummies();
        var (aldric, foe) = (fight.Aldric, fight.Enemy);
        // The taunt comes first, for the mirror is meant to meet the spell, and the berserker's
        // right side needs the Stagger that his taunt leaves on the foe.
        fight.Use(aldric, AldricTaunt, foe).Use(aldric, AldricReflect, aldric);
        foe.RemoveStatusEffects(static effect => effect.CannotAct);
        foe.AI.BeginChanneling(1, canBeInterrupted: false, BattleSkillFactory.GetSkill(foe, EnemyFire));
        fight.Until(() => fight.Battle.ActiveBattler == foe);
        // Empty, so that the MP of the paladin's right side show as a gain.
        aldric.Actor.Mp = 0;
        // Otherwise the taunt might run out during the turn that is watched and turn up in the
        // result as removed.
        foe.Find(static effect => effect.IsTaunt)!.Duration = StatusEffect.WHOLE_BATTLE;
        var aftermath = new Aftermath(fight, ("foe", foe), ("self", aldric));
        fight.Until(() => fight.Battle.ActiveBattler != foe);
        Assert.Equal(does, aftermath.ToString());
    }

    /// <summary>
    /// A foe that acts last finds itself alone in what is left of the round. The fights are
    /// upgraded because AldricTaunt dazes only then.
    /// </summary>
    [Fact]
    public void Who_is_dazed_acts_last_the_next_time_and_only_then()
    {
        foreach (var (name, calling, specialization, side, deed) in DAZES)
        {
            using var fight = Trained(calling, specialization, side, upgraded: true);
            // Just after the hero, and just before.
            foreach (int pace in (int[])[500, 2000])
            {
                var hero = fight.AgainstDummies().Hero(calling);
                var foe = fight.Enemy;
                // The huge changes of speed outweigh the ordinary ones. At 500 the foe follows the
                // hero and can be put back in the same round. At 2000 it has acted before the
                // deed, so the daze must wait for its next turn.
                hero.Bear("Pace", static effect => effect.BaseSpeedChange = 1000);
                foe.Bear("Pace", effect => effect.BaseSpeedChange = pace);
                deed(fight.UntilRound(2), hero);
                var queue = fight.Until(() => fight.Battle.ActiveBattler == foe).Battle.TurnQueue;
                // Name and pace stand on both sides only to appear in the message when the count
                // is wrong.
                Assert.Equal((name, pace, 1), (name, pace, queue.CurrentRound.Count));
                // In the round after that, the foe must be back beside the hero at the front, or
                // the daze would have worked twice.
                Assert.Contains(foe, queue.NextRound.Take(2));
            }
        }
    }

    /// <summary>Mira's rocks and her attack by turns, her rocks alone, and Aldric at the door.</summary>
    [Theory]
    [InlineData(MiraEarth, Mage, BattleMage, true)]
    [InlineData(MiraEarth, Mage, Elementalist, false)]
    [InlineData(AldricTaunt, Warrior, Paladin, false)]
    public void Who_is_dazed_in_every_round_acts_last_in_every_round_and_then_no_longer(
        SkillIds skill, CharacterBaseClass calling, CharacterSpecializationClass specialization, bool attacksInBetween)
    {
        // The hero dazes the foe in rounds 2 to 5, and the fight goes on through round 7 to see
        // the effect end.
        const int FIRST = 2, LAST = 5;
        using var fight = Trained(calling, specialization, Left, upgraded: true);
        // Just after the hero, and just before.
        foreach (int pace in (int[])[500, 2000])
        {
            var hero = fight.AgainstDummies().Hero(calling);
            var foe = fight.Enemy;
            hero.Bear("Pace", static effect => effect.BaseSpeedChange = 1000);
            foe.Bear("Pace", effect => effect.BaseSpeedChange = pace);
            // By round, whether the foe was the last to act. The condition below is asked again
            // and again during one turn, and TryAdd keeps the first answer, from when the turn
            // began.
            SortedList<int, bool> isLast = [];
            fight.UntilRound(FIRST).Until(() =>
            {
                if (fight.Battle.ActiveBattler == foe)
                    isLast.TryAdd(fight.Round, fight.Battle.TurnQueue.CurrentRound.Count == 1);
                return fight.Round > LAST + 2;
            }, member =>
            {
                // Others just pass, and so does the hero after the last round, so that no new daze
                // hides an old one that lingers.
                if (member != hero || fight.Round > LAST)
                    return;
                // Even rounds bring the rocks, which daze and leave the mark, and odd rounds the
                // attack that sets the mark off.
                if (attacksInBetween && fight.Round % 2 != FIRST % 2)
                    hero.DoAttack(foe);
                else
                    hero.UseSkill(Fight.SkillOf(hero, skill), [foe]);
            });
            // Who was first has had its turn when it is dazed for the first time.
            int first = pace > 1000 ? FIRST + 1 : FIRST;
            // Four rounds in a row and no more. A foe slower than the hero is last in rounds 2 to
            // 5, and a faster one in 3 to 6.
            Assert.Equal(Enumerable.Range(first, LAST - FIRST + 1), isLast.Where(static turn => turn.Value).Select(static turn => turn.Key));
        }
    }

    [Fact]
    public void Nobody_is_paid_for_an_attack_that_never_came_and_friends_are_let_in()
    {
        const int SHORT_NAP = 42;
        using var fight = Trained(Warrior, Paladin, Right).AgainstDummies();
        var (aldric, duvo) = (fight.Aldric, fight.Duvo);
        // The second mirror takes the place of one that met no spell. The paladin's right side
        // heals for a reflected spell, so a hit on record here would be pay for nothing.
        fight.Use(aldric, AldricReflect, aldric).Use(aldric, AldricReflect, aldric);
        Assert.Empty(fight.HitsOn(aldric));

        fight.Do(duvo, () => duvo.UseItem(Database.Items.Find(SHORT_NAP)!, [aldric]));
        // Healing counts as a negative hit. A friend's item has to reach him through the mirror
        // and leave it up for the next spell.
        Assert.Equal([-125], fight.HitsOn(aldric));
        Assert.True(aldric.ReflectMagic);

        CommonEffects.RERAISE.Apply(aldric, aldric);
        aldric.Die();
        // He rises from 0 HP, so the healing on record equals what he has now. The mirror must not
        // turn this away either.
        Assert.Equal([-125, -aldric.Actor.Hp], fight.HitsOn(aldric));
    }

    [Theory]
    [InlineData(EnemyIds.VAMPIRE_SPIDER, "Poison Spit")]
    [InlineData(EnemyIds.THE_STAMP, "Venom")]
    [InlineData(EnemyIds.SICK_HEN, "Poison")]
    [InlineData(EnemyIds.SPITTING_LILY, "Pollen Cloud")]
    public void Whatever_is_called_poison_can_be_drawn_out(int enemy, string move)
    {
        using var fight = Sparring.Begin();
        Dice.Loaded = static (low, _) => low;
        fight.Against(enemy).Unharmed().UntilAfter(move);
        // First throws when nobody is poisoned, so the test can't pass just because the move
        // missed.
        var patient = fight.Battle.Players.First(static hero => hero.Has("Poison"));
        // Duvo is untrained, and his plain first aid removes only what counts as poison. An effect
        // that merely bears the name would stay.
        fight.Use(fight.Duvo, DuvoFirstAid, patient);
        Assert.False(patient.Has("Poison"));
    }

    /// <summary>
    /// Block Up comes from the taunt of the paladin's left side. The scripted move must use it up
    /// like an ordinary blow, or it would outlast what it was meant for.
    /// </summary>
    [Fact]
    public void The_bolt_gives_way_to_a_scripted_blow()
    {
        using var fight = Trained(Warrior, Paladin, Left).Against(EnemyIds.CHEF_SKEWER);
        fight.Use(fight.Aldric, AldricTaunt, fight.Enemy);
        Assert.True(fight.Aldric.Has("Block Up"));
        Assert.False(fight.UntilAfter("Skewer").Aldric.Has("Block Up"));
    }

    /// <summary>
    /// The first use has one target and the second the whole group, and both are measured on the
    /// same battler. Three foes get a third each, but a shared cure still gives 0.35 of the single
    /// one.
    /// </summary>
    [Fact]
    public void A_spell_or_a_cure_is_shared_among_its_targets()
    {
        using var fight = Sparring.Begin().AgainstDummies(3);
        var (foe, corin) = (fight.Enemy, fight.Corin);
        fight.Use(fight.Mira, MiraEarth, foe).Use(fight.Mira, MiraEarth, fight.Battle.ValidEnemies);
        Assert.Equal(1 / 3.0, (double)fight.HitsOn(foe)[1] / fight.HitsOn(foe)[0], tolerance: 0.03);
        fight.Use(corin, CorinHeal, corin).Use(corin, CorinHeal, fight.Battle.ValidPlayers);
        Assert.Equal(0.35, (double)fight.HitsOn(corin)[1] / fight.HitsOn(corin)[0], tolerance: 0.04);
    }

    [Fact]
    public void Three_shocks_amplify_three_hits_and_no_more_than_one_would()
    {
        using var fight = Trained(Mage, Elementalist, Right).AgainstDummies();
        var foe = fight.Enemy;
        fight.Use(fight.Mira, MiraLightning, foe);
        for (int i = 0; i < 4; i++)
            fight.Attack(fight.Mira, foe);
        // The first hit is the lightning itself, which puts on the shocks, so it is cut off. Of
        // the four attacks, the last comes when they are used up and serves as the measure. Three
        // shocks working together would show as roughly 1.5 instead of 1.15.
        int[] hits = fight.HitsOn(foe)[1..];
        Assert.All(hits[..3], hit => Assert.Equal(1.15, (double)hit / hits[3], tolerance: 0.02));
    }

    [Theory]
    [InlineData(CorinRevive, Bard, Healer, AugmentationSide.None, false, 0.25)]
    [InlineData(CorinRevive, Bard, Healer, AugmentationSide.None, true, 0.75)]
    [InlineData(DuvoUlt, Archer, Ranger, Left, false, 0.25)]
    [InlineData(DuvoUlt, Archer, Valkyrie, Left, false, 0.75)]
    public void The_fallen_get_up_with_a_share_of_their_hp_and_have_turns_again(
        SkillIds id, CharacterBaseClass calling, CharacterSpecializationClass specialization, AugmentationSide side, bool upgraded, double share)
    {
        using var fight = Trained(calling, specialization, side, upgraded).AgainstDummies();
        // Mira falls only in the helper's own turn, so the rescue follows at once.
        var mira = fight.UntilTurnOf(fight.Hero(calling)).Mira;
        mira.Die();
        // DuvoUlt is aimed at a foe and raises the fallen by the way, while CorinRevive needs her
        // as its target. Waiting for her turn afterwards proves that she is back in the queue.
        fight.Use(fight.Hero(calling), id, id == DuvoUlt ? fight.Enemy : mira).UntilTurnOf(mira);
        Assert.Equal(share, (double)mira.Actor.Hp / mira.Actor.MaxHp, tolerance: 0.01);
    }

    [Theory]
    [InlineData(AugmentationSide.None, 2)]
    [InlineData(Right, 1)]
    public void An_occultist_strikes_every_enemy_for_what_he_pays(AugmentationSide side, int divisor)
    {
        using var fight = Trained(Bard, Occultist, side).AgainstDummies(2);
        var corin = fight.UntilTurnOf(fight.Corin).Corin;
        // Starts from the cost in the skill's data, not the one after training. The divisor is
        // what the occultist makes of it: half, or the full price on the right side.
        int cost = Fight.SkillOf(corin, CorinHasteSlow).Skill.MpCost / divisor;
        fight.Use(corin, CorinHasteSlow, fight.Battle.ValidPlayers);
        Assert.Equal(corin.Actor.MaxMp - cost, corin.Actor.Mp);
        // One hit exactly, and as high as the MP paid, although the skill itself is aimed at
        // friends.
        Assert.All(fight.Battle.Enemies, foe => Assert.Equal([cost], fight.HitsOn(foe)));
    }

    [Fact]
    public void Corin_gets_half_his_mp_back_by_attacking_and_spends_his_overflow_on_a_blast()
    {
        using var fight = Trained(Bard, Healer, Right).AgainstDummies();
        var corin = fight.Corin;
        int power = corin.Actor.Power;
        // Two heals, and yet the power is expected at 1.1 times its old value, so the Overflow
        // doesn't pile up.
        fight.Use(corin, CorinHeal, corin).Use(corin, CorinHeal, corin).UntilTurnOf(corin);
        // From nothing, so that what he has after the attack is what the attack gave him.
        corin.Actor.Mp = 0;
        fight.Attack(corin, fight.Enemy);
        Assert.Equal((int)corin.Actor.MaxMp / 2, corin.Actor.Mp);
        Assert.Equal(1.1, (double)corin.Actor.Power / power, tolerance: 0.01);
        fight.Use(corin, CorinHolyBlast, fight.Enemy);
        // Back to the exact starting value: the blast takes the whole bonus along.
        Assert.Equal(power, corin.Actor.Power);
    }

    [Fact]
    public void The_abyssal_boon_grows_every_turn_and_then_leaves_nothing()
    {
        using var fight = Trained(Bard, Occultist, Right);
        // Corin himself, who has had his turn, and who hasn't.
        foreach (var calling in (CharacterBaseClass[])[Bard, Archer, Warrior, Mage])
        {
            var hero = fight.AgainstDummies().Hero(calling);
            double power = hero.Actor.Power;
            fight.Use(fight.Corin, CorinRegen, hero);
            List<double> stacks = [];
            for (int turn = 0; turn < 5; turn++)
            {
                // Turns the power back into a number of stacks at 5% each: 1.10 times the usual
                // power gives 2. Rounding absorbs what is lost because power is a whole number.
                stacks.Add(Math.Round((fight.UntilTurnOf(hero).Hero(calling).Actor.Power / power - 1) / 0.05));
                // Defending ends the turn without touching anybody's power.
                fight.Do(hero, hero.Defend);
            }
            // The boon grows to three, falls to two and is gone, with the same count whoever bears
            // it and wherever he stands in the round.
            Assert.Equal([1, 2, 3, 2, 0], stacks);
        }
    }

    [Fact]
    public void Focus_and_scouting_cant_be_used_where_they_would_add_nothing()
    {
        using var fight = Sparring.Begin().Against(EnemyIds.MUD_CRAB, EnemyIds.GREAT_MUD_CRAB);
        // Another kind of enemy is known already, which mustn't keep these two from being scouted.
        MainData.PlayerData.ScoutedEnemies = [Fight.MOTH];
        var duvo = fight.Duvo;
        int power = duvo.Actor.Power;
        Assert.Equal((true, true), Usable());
        fight.Use(duvo, DuvoElvenFocus, duvo).Use(duvo, DuvoScout, fight.Enemy);
        Assert.Equal((false, false), Usable());
        // The focus adds 15% of the power plus 10, but at most 50: a power of 100 gains 25, and
        // one of 300 gains 50 instead of 55.
        Assert.Equal(power + Math.Min(50, (int)(power * 0.15f) + 10), duvo.Actor.Power);

        (bool, bool) Usable() => (Fight.SkillOf(duvo, DuvoElvenFocus).CanUse, Fight.SkillOf(duvo, DuvoScout).CanUse);
    }

    /// <summary>
    /// The foe is looked up when the deed runs, so the static table can be filled before there is a
    /// fight.
    /// </summary>
    private static Action<Fight, PlayerBattler> Use(SkillIds id) => (fight, hero) => fight.Use(hero, id, fight.Enemy);

    /// <summary>
    /// Begins the fight and then trains the hero. No enemies are there yet, so the caller still has
    /// to put some up, and also has to dispose of the fight.
    /// </summary>
    private static Fight Trained(CharacterBaseClass hero, CharacterSpecializationClass specialization, AugmentationSide side, bool upgraded = false)
    {
        var fight = Sparring.Begin();
        Fight.Train(hero, specialization, side, upgraded);
        return fight;
    }
}
