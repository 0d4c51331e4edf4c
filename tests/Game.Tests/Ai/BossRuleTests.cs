/*
 * Plays whole fights against single bosses and checks the special rules of each. Sparring.Begin
 * opens a fight, Facing chooses the troop, and the Until methods run the game until something has
 * happened, mostly giving the fight back so that calls can be chained. What happened is then read
 * from the fight's records of deeds, hits, cues and spoken lines; in the hits, damage is positive
 * and healing negative. Bear puts an effect with chosen properties on a battler, which lets a test
 * force an aim or a mirror. Every fight is disposed of at the end of its test.
 */
using static Quillmere.TroopIds;

namespace Quillmere.Tests.Ai;

/// <summary>The rules that single bosses have for themselves.</summary>
public sealed class BossRuleTests
{
    [Fact]
    public void Arger_swells_with_every_second_clerk_up_to_the_sixth()
    {
        using var fight = Sparring.Begin().Facing(ARGER).Unharmed();
        var arger = fight.Enemy;
        var look = arger.IdleAnimation;
        List<int> growsAt = [];
        // Leaves him room to be healed by whatever the clerks lose.
        arger.BattlerStats.Hp = 1;
        fight.Until(() =>
        {
            // The left side is read before the assignment on the right, so this compares the old
            // look with the present one and remembers the latter. The condition is asked again and
            // again as the fight runs and therefore catches each change with the stacks of that
            // moment.
            if (look != (look = arger.IdleAnimation))
                growsAt.Add(arger.StacksOf("Abyssal Boon"));
            return arger.StacksOf("Abyssal Boon") == 8;
        });
        // Going on to eight stacks shows that the look no longer changes after the sixth.
        Assert.Equal([2, 4, 6], growsAt);
        var clerksLosses = fight.Hits.Where(static hit => hit.Battler is EnemyBattler { Id: not EnemyIds.ARGER });
        // He gains exactly what the others lose, blow by blow, hence the changed sign.
        Assert.Equal(clerksLosses.Select(static hit => -hit.Amount), fight.HitsOn(arger));
        Assert.All(fight.Battle.ValidEnemies, static enemy => Assert.True(enemy.Visible));
    }

    [Theory]
    [InlineData(false, "He grows with every one they tear. Take them off him first.")]
    [InlineData(true, "Each one they tear makes him bigger. The paper first!")]
    public void Who_lies_asleep_gives_no_advice_and_somebody_else_does(bool isAsleep, string advice)
    {
        using var fight = Sparring.Begin().Facing(ARGER).Unharmed();
        if (isAsleep)
            fight.Mira.Die();
        // Half of his health gone brings on cue 126, and the advice is the last line heard by the
        // time a hero may act again.
        fight.UntilAHeroMayAct().Enemy.WearDownTo(0.5);
        fight.Until(() => fight.Cues.Contains(126)).UntilAHeroMayAct();
        Assert.Equal(advice, fight.Heard[^1]);
    }

    [Theory]
    [InlineData(LOUDEST_SILENCE)]
    [InlineData(BARAMON)]
    [InlineData(RIRIMISU_FAMILY)]
    public void However_many_they_call_nobody_hides_another(int troop)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed().UntilRound(12);
        // Y is the middle of a sprite, so half the height is added to get its feet.
        var places = fight.Battle.ValidEnemies.ConvertAll(static enemy => (X: enemy.X, Feet: enemy.Y + enemy.SpriteHeight / 2));
        // Guards the check below, which would pass without meaning if hardly anybody had been
        // called.
        Assert.InRange(places.Count, 4, 20);
        // Takes each pair once. Two may be close in one direction if they are 8 apart in the
        // other: 3 across and 9 down will do, 7 and 7 won't.
        foreach (var (one, other) in places.SelectMany((one, i) => places.Skip(i + 1).Select(other => (one, other))))
            Assert.True(Math.Max(Math.Abs(one.X - other.X), Math.Abs(one.Feet - other.Feet)) >= 8, $"{one} {other}");
    }

    [Theory]
    [InlineData(ARGER, 134)]
    [InlineData(RIRIMISU_FAMILY, 18)]
    public void Some_mind_being_looked_at(int troop, int cue)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed();
        fight.Use(fight.Duvo, SkillIds.DuvoScout, fight.Enemy).UntilAHeroMayAct();
        // The whole list is compared, so being scouted must give this one cue and no other.
        Assert.Equal([cue], fight.Cues);
    }

    [Fact]
    public void The_basilisks_sixth_look_fells_all_but_who_was_cleansed()
    {
        using var fight = Sparring.Begin().Facing(BASILISK);
        // Every look adds a stack of Petrification, and the sixth fells whoever has five. Corin is
        // cleansed in between, so the sixth is like a first one to him.
        for (int look = 0; look < 5; look++)
            fight.UntilAfter("Basilisk Eye");
        Assert.All(fight.Battle.ValidPlayers, static hero => Assert.Equal(5, hero.StacksOf("Petrification")));
        fight.Corin.RemoveStatusEffects(static effect => effect.IsAilment);
        fight.UntilAfter("Basilisk Eye").UntilAHeroMayAct();
        Assert.Equal([fight.Corin], fight.Battle.ValidPlayers);

        fight.Use(fight.Corin, SkillIds.CorinRevive, fight.Mira).UntilTurnOf(fight.Mira);
        // Reviving must also take off the effect that felled her, or she would stand up petrified.
        Assert.False(fight.Mira.Has("Petrified"));
    }

    [Theory]
    [InlineData(CROSS_HEN, "Petrify")]
    [InlineData(NIGHT_WATCHMAN, "")]
    [InlineData(BARAMON, "Stasis")]
    public void What_would_fell_curse_or_stun_is_shrugged_off_when_it_comes_back(int troop, string move)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed();
        var boss = fight.UntilSomebodyBegins(move);
        // The deed is recorded with its targets when it begins, so the mirror can still be given
        // to the one it is aimed at.
        var mirror = fight.Deeds[^1].Targets[^1];
        mirror.Bear("Mirror", static it => it.ReflectSpells = it.ExpireOnReflect = true);
        // The mirror goes with the first spell it throws back, so its end tells that the spell is
        // on its way to the boss. The text then has to say that it was resisted.
        fight.Until(() => !mirror.ReflectMagic).Game.UntilText("Resisted");
        Assert.True(boss.CanAct && boss.BattlerStats.Hp == boss.BattlerStats.MaxHp);
    }

    [Theory]
    [InlineData(NIGHT_WATCHMAN, "Charge Up", false)]
    [InlineData(TILLY_HARE, "Blade Flurry", true)]
    [InlineData(FIRST_SHOUT, "Shadow Blaze", true)]
    [InlineData(MARANDA, "Lightning", true)]
    public void A_mirror_is_spent_only_on_an_attack_and_spares_its_bearer_that(int troop, string move, bool isAttack)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed();
        var aldric = fight.Aldric;
        // Forces the enemy's aim onto Aldric, who is to bear the mirror.
        fight.Enemy.Bear("Taunted", it => (it.IsTaunt, it.TauntSource, it.IsBeneficial) = (true, aldric, true));
        var caster = fight.UntilSomebodyBegins(move);
        aldric.Bear("Mirror", static it => (it.ReflectSpells, it.ExpireOnReflect) = (true, true));
        // Forgets the earlier hits, so that what is counted below comes from this move.
        fight.Hits.Clear();
        fight.Until(() => fight.Battle.ActiveBattler != caster);
        // An attack uses up the mirror and strikes its caster. Charge Up is no attack: the mirror
        // stays and nothing comes back. Aldric himself isn't hit in either case.
        Assert.Equal((isAttack, isAttack), (!aldric.ReflectMagic, fight.HitsOn(caster).Length > 0));
        Assert.Empty(fight.HitsOn(aldric));
    }

    [Theory]
    [InlineData(WAX_WURM, EnemyIds.WAX_WURM, "")]
    [InlineData(MARANDA, EnemyIds.JAR_OF_THUNDER, "Lightning")]
    public void What_pours_over_everybody_is_thrown_back_by_no_mirror(int troop, int enemyId, string move)
    {
        using var fight = Sparring.Begin().Facing(troop);
        // Caster and name must both match the latest deed. The pattern is simply false as long as
        // no deed has been recorded.
        fight.Until(() => fight.Deeds is [.., { Caster: EnemyBattler caster, Name: var name }] && caster.Id == enemyId && name == move);
        fight.Aldric.Bear("Mirror", static it => it.ReflectSpells = true);
        fight.Hits.Clear();
        fight.UntilAHeroMayAct();
        Assert.All(fight.Battle.ValidPlayers, hero => Assert.NotEmpty(fight.HitsOn(hero)));
        // Healing may appear among the caster's hits, but no damage, as that would have been
        // thrown back.
        Assert.DoesNotContain(fight.HitsOn(fight.Foe(enemyId)), static amount => amount > 0);
    }

    [Theory]
    [InlineData(3432, EnemyIds.VAMPIRE_SPIDER, "-, -, -, Poison Spit")]
    [InlineData(RIRIMISU_FAMILY, EnemyIds.RIRI, "Chomp, Puncture, Feast, Chomp")]
    public void A_hushed_creature_has_only_its_blow_but_nobody_hushes_a_boss(int troop, int enemyId, string moves)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed();
        var enemy = fight.Foe(enemyId);
        // The enemy hushes itself, which keeps the heroes' turns out of it. A dash in the expected
        // moves is the plain blow: the spider has nothing else for three moves and then spits
        // again, while Riri's moves go on as if nothing had happened.
        CommonEffects.SILENCE.Apply(enemy, enemy);
        Assert.Equal(moves, fight.UntilMoves(enemy, 4).Told(enemy));
    }

    [Fact]
    public void The_watchman_leaves_everybody_at_one_hp_and_his_doom_takes_two_turns()
    {
        using var fight = Sparring.Begin().Facing(NIGHT_WATCHMAN).Unharmed().UntilAfter("");
        // The watchman's move without a name takes everybody down to exactly 1 HP, even in a fight
        // set up as unharmed.
        Assert.All(fight.Battle.Players, static hero => Assert.Equal(1, hero.Actor.Hp));
        fight.UntilSomebodyBegins("Doom");
        var doomed = fight.Deeds[^1].Targets[0];
        // Doom has only begun here and hasn't landed yet, so this clears away older effects and
        // not the doom itself. Toughening him then makes sure that an ordinary blow isn't what
        // fells him.
        doomed.RemoveStatusEffects(static _ => true);
        Fight.Toughen(doomed);
        // The first of his turns passes without a loss. After the second he, and nobody else, is
        // dead.
        Assert.False(fight.UntilAfterTurnOf(doomed).Battle.ValidPlayers.Count < 4);
        Assert.True(fight.UntilAfterTurnOf(doomed).Battle.ValidPlayers.Count == 3 && doomed.IsDead);
    }

    [Theory]
    [InlineData(FRAGILE, EnemyIds.FLOATING_POTION, "Healing reduced by 50%", "Regen")]
    [InlineData(LOST_PROPERTY, EnemyIds.LOST_POTION, "Healing reduced by 50%", "Regen")]
    [InlineData(LOST_PROPERTY, EnemyIds.LOST_SHIELD, "Defense reduced by 50%", "Defense Up")]
    [InlineData(LOST_PROPERTY, EnemyIds.LOST_SWORD, "Physical damage reduced by 50%", "Damage Up")]
    [InlineData(LOST_PROPERTY, EnemyIds.LOST_STAFF, "Magical damage reduced by 50%", "Damage Up")]
    public void A_mimics_thing_weighs_on_the_party_or_else_helps_the_mimic_until_it_is_found_again(int troop, int thing, string aura, string gift)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed().UntilRound(3);
        var (mimic, all) = (fight.Enemy, fight.Standing());
        // Four heroes bear the aura once each, and the mimic goes without the gift while its thing
        // stands.
        Assert.Equal((4, false), State());
        Assert.Equal(["Aura"], fight.MovesOf(fight.Foe(thing)));

        // Waits for the end of the mimic's turn, so that its next turns fall into the following
        // rounds.
        fight.UntilAfterTurnOf(mimic).Foe(thing).WearDownTo(0);
        int lostIn = fight.Round;
        Assert.Equal((0, true), State());
        fight.UntilAfter("Loot");
        // Loot brings the thing back three rounds after the loss. Regen has healed the mimic once
        // a round until then, three times in all; the other gifts don't heal.
        Assert.Equal((3, gift == "Regen" ? 3 : 0), (fight.Round - lostIn, fight.HitsOn(mimic).Count(static hit => hit < 0)));
        Assert.Equal(all, fight.Standing());
        // The returned thing must use its Aura once more before the party is weighed down again
        // and the gift is gone.
        fight.UntilAfter("Aura");
        Assert.Equal((4, false), State());

        (int, bool) State() => (fight.Battle.Players.Sum(hero => hero.StatusEffects.Count(effect => effect.Description == aura)), mimic.Has(gift));
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(0, 1)]
    public void The_wurm_dives_clean_and_eats_what_is_left_of_its_candles(int spared, int roundsBelow)
    {
        using var fight = Sparring.Begin().Facing(WAX_WURM);
        var wurm = fight.Enemy;
        // Something to lose: diving has to strip the wurm of its effects.
        wurm.Bear("Marked");
        int divedIn = fight.Until(() => !wurm.Targetable).Round;
        Assert.False(wurm.Has("Marked"));
        // Not for a single frame, either.
        fight.Until(() => wurm.Visible || fight.Battle.ActiveBattler != wurm);
        Assert.False(wurm.Visible);
        // At 1 HP the health gained from the candles can be read off exactly.
        wurm.BattlerStats.Hp = 1;
        // The wurm isn't among the valid enemies while it is below, so the slice leaves the wanted
        // number of candles and fells the others.
        fight.Battle.ValidEnemies[spared..].ForEach(static candle => candle.WearDownTo(0));
        fight.Until(() => wurm.Targetable).Until(() => fight.Battle.ActiveBattler != wurm);
        Assert.Equal(roundsBelow, fight.Round - divedIn);
        // A tenth of the greatest health for each candle, cut to a whole number before it is
        // multiplied: with 1234 HP and two candles, 1 + 2 * 123 = 247.
        Assert.Equal(1 + spared * (int)(wurm.BattlerStats.MaxHp * 0.1f), wurm.BattlerStats.Hp);
        // The spared candles are gone as well, since they were eaten.
        Assert.Equal([EnemyIds.WAX_WURM], fight.Standing());
        Assert.True(wurm.Visible && fight.Duvo.Has("Lava"));
    }

    [Theory]
    [InlineData(ZIAM, "Dark Fire", 4, 5, 6)]
    [InlineData(INSPECTOR_OF_AIRMAIL, "Magic Wind", 5, 10, 10, 5, 30, 20)]
    public void Some_blows_grow_with_what_came_before(int troop, string move, params int[] potencies)
    {
        using var fight = Sparring.Begin().Facing(troop);
        var (boss, aldric) = (fight.Enemy, fight.Aldric);
        // Keeps the blows on Aldric, whose latest hit is compared each time.
        boss.Bear("Taunted", it => (it.IsTaunt, it.TauntSource, it.IsBeneficial) = (true, aldric, true));
        // The expected damage is worked out before the fight runs on, because arguments are
        // evaluated from left to right. It therefore rests on the values that both had before the
        // blow. The row of potencies is the rule itself: Dark Fire gains one with each use, while
        // Magic Wind goes up and down.
        foreach (int potency in potencies)
            Assert.Equal(DamageCalculator.CalculateDamage(boss, aldric, DamageType.Magic, potency).Amount, fight.UntilAfter(move).HitsOn(aldric)[^1]);
    }

    [Fact]
    public void An_arm_holds_a_hero_until_it_is_cut_down_and_grows_again()
    {
        using var fight = Sparring.Begin().Facing(OCTAVIA).Unharmed();
        // Remembers how everybody looks at the start, to tell later that the arm looks different
        // while it holds someone.
        var looks = fight.Battle.Enemies.ToDictionary(static enemy => (Battler)enemy, static enemy => enemy.IdleAnimation);
        var arm = (EnemyBattler)fight.UntilSomebodyBegins("Grab");
        var captive = (PlayerBattler)fight.Deeds[^1].Targets[0];
        // The grab comes in round 4 as the arm's fourth move, counted from its beginning.
        Assert.Equal((4, 4), (fight.Round, fight.MovesOf(arm).Length));

        // The second function is called with each hero who may act, and the captive must not be
        // among them.
        fight.Until(() => fight.Round == 6, hero => Assert.NotEqual(captive, hero));
        Assert.False(captive.Visible || looks[arm] == arm.IdleAnimation);
        Assert.Equal(3, fight.Battle.ValidPlayers.Count);
        // The next grab follows two or three rounds after the first.
        fight.UntilAfter("Grab");
        Assert.InRange(fight.Round, 6, 7);

        arm.WearDownTo(0);
        // Cutting down the arm gives the captive not just his place but his turns back.
        fight.UntilTurnOf(captive);
        Assert.True(captive.Visible);
        // The others go too, before they have filed everybody away.
        fight.Battle.ValidEnemies.FindAll(static enemy => enemy.Id != OCTAVIA).ForEach(static other => other.WearDownTo(0));
        Assert.Equal(2, fight.UntilAfter("").Standing().Length);
        Assert.Equal(4, fight.Battle.ValidPlayers.Count);
    }

    [Fact]
    public void With_all_four_held_the_fight_is_lost_and_the_next_begins_afresh()
    {
        using var fight = Sparring.Begin().Facing(OCTAVIA).Unharmed().UntilAfter("Grab");
        // The first fight is left while a hero is still held, so a captive carried over would
        // spoil the second. Nobody can be hurt here, and yet the fight is lost once every hero is
        // held.
        fight.Facing(OCTAVIA).Unharmed().Until(() => fight.IsOver);
        Assert.Equal(4, fight.Deeds.Count(static deed => deed.Name == "Grab"));
        fight.Game.UntilScene<SceneGameOver>();
    }

    [Fact]
    public void Without_his_rum_the_captain_loses_a_turn_and_then_cuts_deeper()
    {
        using var fight = Sparring.Begin().Facing(CAPTAIN_BRAND).Unharmed().UntilAfter("Rum").UntilAHeroMayAct();
        var captain = fight.Enemy;
        // Counted before the loss of the rum, so that the same number afterwards proves a turn
        // without a move.
        int cuts = fight.MovesOf(captain).Length;
        fight.Foe(EnemyIds.RUM_MATE).WearDownTo(0);
        fight.UntilAfterTurnOf(captain).UntilAHeroMayAct();
        Assert.Equal([1, 13], fight.Cues);
        Assert.Equal((cuts, 1), (fight.MovesOf(captain).Length, captain.StacksOf("Enraged")));
        fight.UntilAfterTurnOf(captain);
        // The turn after the lost one brings a cut again. The bleeding of the whole party is added
        // up, as it doesn't matter here whom he struck.
        Assert.Equal(cuts + 1, fight.Battle.Players.Sum(static hero => hero.StacksOf("Bleeding")));
    }

    [Fact]
    public void The_cooks_grow_fiercer_as_they_drop_and_the_last_takes_the_dumplings_along()
    {
        using var fight = Sparring.Begin().Facing(RIRIMISU_FAMILY).Unharmed();
        var misu = fight.Foe(EnemyIds.MISU);
        // Copies the others into a list first, because felling them changes who is valid.
        fight.Battle.ValidEnemies.FindAll(cook => cook != misu).ForEach(static cook => cook.WearDownTo(0));
        // The last cook's strength has to be there at once, without another turn.
        Assert.Equal(5, misu.StacksOf("Damage Up"));
        Assert.Equal("Summon, Summon, Summon, Feast", fight.UntilMoves(misu, 4).Told(misu));
        // The dumplings are compared by number and place in the list too, with Misu at the head.
        // When she falls nothing is left standing.
        Assert.Equal([EnemyIds.MISU, .. Enumerable.Repeat(EnemyIds.RUNAWAY_DUMPLING, 4)], fight.Standing());
        misu.WearDownTo(0);
        Assert.Empty(fight.Standing());
    }

    [Fact]
    public void A_swallowed_word_is_let_out_where_it_stood()
    {
        using var fight = Sparring.Begin().Facing(LOUDEST_SILENCE).Unharmed().UntilAfter("Summon");
        var shell = fight.Foe(EnemyIds.SWALLOWED_WORD);
        // The shell's second move lets the word out and is the shell's own end.
        var word = fight.UntilMoves(shell, 2).Foe(EnemyIds.WORD_LET_OUT);
        Assert.True(shell.IsDead);
        // The two sprites may differ in size, so their left and lower edges are compared and not
        // their middles. A shell 32 wide at X 100 begins at 84, and a word 48 wide then has to
        // stand at X 108.
        Assert.Equal((shell.X - shell.SpriteWidth / 2, shell.Y + shell.SpriteHeight / 2), (word.X - word.SpriteWidth / 2, word.Y + word.SpriteHeight / 2));
    }

    [Fact]
    public void Only_the_last_trap_unfolds()
    {
        using var fight = Sparring.Begin().Facing(RETURNED_LETTERS).Unharmed();
        // Leaves one trap standing. The others fall without a cue, and the fall of the last one
        // gives cue 4 before the battle is won.
        fight.Battle.ValidEnemies[1..].ForEach(static trap => trap.WearDownTo(0));
        Assert.Empty(fight.UntilAHeroMayAct().Cues);
        fight.Battle.ValidEnemies[0].WearDownTo(0);
        Assert.Equal([4], fight.Until(() => fight.Battle.IsWon).Cues);
    }

    [Fact]
    public void The_wasp_never_stings_twice_running_and_its_last_sting_is_its_end()
    {
        using var fight = Sparring.Begin().Facing(CADMIA_WASP).Unharmed();
        // The last choice that it has.
        Dice.Loaded = static (_, high) => high - 1;
        // With the dice always giving the highest number, the wasp would choose Sting again if
        // nothing forbade it, but its plain blow follows instead. The battle is won by Final Sting
        // itself, which costs the wasp its life.
        Assert.Equal("Sting, -, Charge Up, Final Sting", fight.Until(() => fight.Battle.IsWon).Told(fight.Enemy));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Crisp_is_as_good_as_new_after_a_bite_that_isnt_dodged(bool isDodged)
    {
        using var fight = Sparring.Begin().Facing(CRISP);
        var crisp = fight.UntilSomebodyBegins("Vampire Bite");
        // A dodge must be possible at all before the dice can decide on it.
        fight.Deeds[^1].Targets[0].Bear("Nimble", static it => it.BaseDodgeRateChange = 50);
        // Only rolls out of 100 are loaded: 0 makes the target dodge and 99 makes the bite land.
        // Null leaves every other roll to chance.
        Dice.Loaded = (_, high) => high == 100 ? isDodged ? 0 : 99 : null;
        // Set after the bite has begun, so that any health above 1 comes from it.
        crisp.BattlerStats.Hp = 1;
        fight.Until(() => fight.Battle.ActiveBattler != crisp);
        // A bite that lands heals up to 10,000 HP but not beyond the maximum: with 8,000 at most
        // he ends at 8,000, with 12,000 at 10,000. A dodged one leaves him at 1.
        Assert.Equal(isDodged ? 1 : Math.Min(10_000, crisp.BattlerStats.MaxHp), crisp.BattlerStats.Hp);
    }
}
