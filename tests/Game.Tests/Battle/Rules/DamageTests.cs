/*
 * Holds the reckoning of damage, healing and enemy stats to exact results. Spar and AgainstEquals
 * give both sides the same round values, and Dice.Loaded fixes the rolls where chance matters.
 * Some tests call DamageCalculator directly and merely read the amount, while others send a hit of
 * given size through DamageTarget to see what enchantments and effects make of it. Results are
 * whole numbers with the fraction cut off, so the order of the factors can matter.
 */
using static Quillmere.DifficultyMode;
using static Quillmere.Enchantment;
using static Quillmere.Tests.Battle.RoundNumbers;

namespace Quillmere.Tests.Battle;

/// <summary>Everybody has an attack of 70 and a defense of 10, and the results were reckoned by hand.</summary>
public sealed class DamageTests
{
    // A blow, the rolls in the order in which it must ask for them, and what comes of it.
    private static readonly (string What, bool ByEnemy, Action<Fight>? Before, int[] Rolls, int Damage)[] BLOWS =
    [
        ("at most half gets through to an enemy", false, null, [100, 99], 35),
        ("the weakest roll", false, null, [90, 99], 31),
        ("the strongest roll", false, null, [109, 99], 38),
        ("a critical hit is made of the whole number", false, null, [109, 5], 57),
        ("a roll on the rate is no critical hit", false, null, [100, 7], 35),
        ("a weak spot", false, static fight => fight.Enemy.Give("Weak", 1, static effect => effect.IncomingCriticalHitRateBoost = 50), [100, 55], 52),
        ("thick armor", false, static fight => fight.Enemy.BattlerStats.BaseDefense = 340, [100, 99], 17),
        ("armor never stops all", false, static fight => fight.Enemy.BattlerStats.BaseDefense = 100_000, [100, 99], 1),
        ("Duvo knows whom she has scouted", false, static fight => MainData.PlayerData.AddScoutedEnemy(fight.Enemy.Id), [100, 99], 36),
        ("two factors add up", false, static fight => Amplify(fight.Enemy, stacks: false), [100, 99], 70),
        ("stacks amplify once", false, static fight => Amplify(fight.Enemy, stacks: true), [100, 99], 52),
        ("an enemy is never critical", true, null, [99, 100, 99], 70),
        ("a dodge ends the rolling", true, null, [1], 0),
        ("a block", true, null, [99, 100, 9], 52),
        ("who defends always blocks", true, static fight => fight.Duvo.Defend(), [99, 100, 99], 52),
        ("the Arrowhead helps enemies, too", true, static _ => MainData.PlayerData.AddItem((int)Relic.Arrowhead, 1), [99, 100, 99], 71),
    ];

    [Fact]
    public void A_blow_rolls_for_dodge_spread_critical_hit_and_block_in_this_order()
    {
        using var fight = Spar([], Expert);
        foreach (var (what, byEnemy, before, rolls, damage) in BLOWS)
        {
            // Some cases change the party's data, which outlives the battle, so the scouted
            // enemies are cleared each time. The Arrowhead is not taken away again here, which is
            // why its case has to stay last.
            MainData.PlayerData.ScoutedEnemies = [];
            // The case before has left its emptied queue in Dice.Loaded, where a further roll
            // would throw. This therefore comes before the next battle is set up.
            Fight.WithoutChance();
            fight.AgainstEquals();
            before?.Invoke(fight);
            Queue<int> left = new(rolls);
            // A roll too many throws on the empty queue, and one too few leaves a rest that the
            // assertion finds. A hero's blow asks for spread and critical hit: 109 makes 38 of 35,
            // and a 5 then makes 57. An enemy's asks for dodge, spread and block: 99, 100 and 9
            // make 52 of 70.
            Dice.Loaded = (_, _) => left.Dequeue();
            var (source, target) = byEnemy ? ((Battler)fight.Enemy, (Battler)fight.Duvo) : (fight.Duvo, fight.Enemy);
            Assert.Equal((what, damage, 0), (what, DamageCalculator.CalculateDamage(source, target, DamageType.Physical, potency: 10).Amount, left.Count));
        }
    }

    [Theory]
    [InlineData(DifficultyMode.Story, 49, 700)]
    [InlineData(Normal, 49, 700)]
    [InlineData(Hard, 56, 800)]
    [InlineData(Expert, 70, 1001)]
    public void The_difficulty_scales_the_blows_and_the_HP_of_enemies(DifficultyMode difficulty, int blow, int hp)
    {
        using var fight = Spar([], difficulty).AgainstEquals();
        // Expert leaves an enemy's 70 whole, Hard takes eight tenths of it and the two easier
        // modes seven. The HP follow the same shares, so 1001 becomes 800 or 700.
        Assert.Equal(blow, DamageCalculator.CalculateDamage(fight.Enemy, fight.Duvo, DamageType.Physical, 10).Amount);
        Assert.Equal(35, DamageCalculator.CalculateDamage(fight.Duvo, fight.Enemy, DamageType.Physical, 10).Amount);
        // An enemy without any MaxHp still gets 1 HP.
        Assert.Equal((hp, 1), (new EnemyStats(new EnemyInfo { MaxHp = 1001 }).Hp, new EnemyStats(new EnemyInfo()).Hp));
    }

    [Fact]
    public void Only_a_paladin_blocks_magic()
    {
        using var fight = Spar([ALDRIC], Expert).AgainstEquals();
        fight.Aldric.Defend();
        Assert.Equal(70, DamageCalculator.CalculateDamage(fight.Enemy, fight.Aldric, DamageType.Magic, 10).Amount);
        // Aldric is still defending, so the change of class alone brings the block. It leaves at
        // most three quarters of 70, which is 52.
        fight.Aldric.Actor.SpecializationClass = CharacterSpecializationClass.Paladin;
        Assert.InRange(DamageCalculator.CalculateDamage(fight.Enemy, fight.Aldric, DamageType.Magic, 10).Amount, 1, 52);
    }

    [Fact]
    public void A_cure_is_critical_only_from_a_hero_and_wakes_nobody_unasked()
    {
        using var fight = Spar([CORIN]).AgainstEquals();
        // The lowest number of each range gives the weakest spread and also makes a critical hit
        // of any roll for one. The enemy's cure stays at 63, while Corin's grows by half to 94.
        Dice.Loaded = static (low, _) => low;
        Assert.Equal(94, DamageCalculator.CalculateHeal(fight.Corin, fight.Duvo, potency: 20));
        Assert.Equal(63, DamageCalculator.CalculateHeal(fight.Enemy, fight.Enemy, potency: 20));
        fight.Duvo.Give("Sour", 1, static effect => effect.IncomingHealMultiplier = 0.5f);
        Assert.Equal(47, DamageCalculator.CalculateHeal(fight.Corin, fight.Duvo, potency: 20));

        // Heal is called without canRevive, so the 50 HP must not bring her back.
        fight.Fell([fight.Duvo]).Duvo.Heal(50);
        Assert.True(fight.Duvo.IsDead);
    }

    [Theory]
    [InlineData(new[] { DamageI, DamageI, Enchantment.Abyss }, 0, 143, 0)]
    [InlineData(new[] { DamageII }, 0, 115, 0)]
    [InlineData(new[] { LifeLeechII }, 0.1f, 100, 25)]
    public void Enchantments_add_to_a_hit_of_a_hundred_one_after_the_other(Enchantment[] worn, float lifeTap, int damage, int healed)
    {
        using var fight = Spar([]).AgainstEquals();
        // Taken before the enchanting, for comparison. The text of the window has to change with
        // enchantments that add damage and stay as it was with LifeLeechII.
        string promised = BattleSkillWindow.GetDamageRangeForSkill(fight.Duvo.AttackSkill);
        fight.Duvo.Enchant(worn);
        Assert.Equal(damage > 100, BattleSkillWindow.GetDamageRangeForSkill(fight.Duvo.AttackSkill) != promised);
        // At full HP no healing could be seen. In the last case the tap gives 10 of the hit of
        // 100, and the other 15 come from LifeLeechII.
        fight.Duvo.Actor.Hp = 1;
        fight.Enemy.Give("Tapped", 1, effect => effect.LifeTapPercentage = lifeTap);
        fight.Duvo.AttackSkill.DamageTarget(fight.Enemy, specificDamageAmount: 100);
        Assert.Equal((HP - damage, 1 + healed), (fight.Enemy.BattlerStats.Hp, fight.Duvo.Actor.Hp));
    }

    [Fact]
    public void A_counter_lands_once_and_before_the_hit_that_fells()
    {
        using var fight = Spar([], Expert).AgainstEquals();
        fight.Duvo.Give("Counter", 9, static effect => effect.CounterAttack = effect.ExpireOnCounterAttack = true);
        fight.Enemy.AttackSkill.DamageTarget(fight.Duvo, specificDamageAmount: HP);
        // The counter stands first although the hit takes all of Duvo's HP. Were it reckoned
        // afterwards, a fallen hero would have to strike. The list has no third entry, so neither
        // side answers again.
        Assert.Equal([(fight.Enemy, 17), (fight.Duvo, HP)], fight.Hits);
    }

    [Theory]
    [InlineData(10, 30, 3, 6, 202, 224, 75, 255)]
    [InlineData(1, 10, 2, 5, 54, 20, 43, 35)]
    public void An_enemy_that_grows_with_the_party_is_made_to_its_goals(int level, int damage, int hitsToFell, int hitsToFall,
        int defense, int hp, int power, int experience)
    {
        using var fight = Spar([], Expert);
        // Equal lowest and highest levels pin the level, whatever that of the party. Expert is
        // chosen because it leaves the HP of enemies unreduced.
        var stats = new EnemyStats(new EnemyInfo
        {
            DynamicallyScale = true,
            DynamicScalingMinLevel = level,
            DynamicScalingMaxLevel = level,
            ScalingGoalPlayerAttackDamage = damage,
            ScalingGoalHitsToKillEnemy = hitsToFell,
            ScalingGoalHitsToKillPlayer = hitsToFall,
        });
        Assert.Equal((level, defense, hp, power, experience), (stats.Level, stats.BaseDefense, stats.MaxHp, stats.BasePower, stats.Experience));
    }

    /// <summary>
    /// Gives the same effect twice. Unstackable, both count and their surpluses are added: 35 times
    /// 1 + 0.5 + 0.5 is 70, where multiplying would give 78. Stackable, the factor counts once,
    /// which makes 52.
    /// </summary>
    private static void Amplify(Battler target, bool stacks)
    {
        for (int i = 0; i < 2; i++)
            target.Give("Amplified", 1, effect => (effect.IncomingDamageMultiplier, effect.IsStackable) = (1.5f, stacks));
    }
}
