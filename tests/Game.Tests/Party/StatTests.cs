namespace Quillmere.Tests;

public sealed class StatTests : IDisposable
{
    private static readonly string[] STATS =
    [
        "Power", "Defense", "Agility", "Wisdom", "MaxHp", "MaxMp", "PhysicalDamage", "MagicalDamage", "CriticalHitRate", "CriticalHitMultiplier",
        "PhysicalDefense", "MagicalDefense", "BlockRate", "BlockStrength", "DodgeRate", "Speed", "MpRegen",
    ];

    private readonly CharacterStats _who = new()
    {
        BasePower = 10, BaseDefense = 10, BaseAgility = 10, BaseWisdom = 10, BaseMaxHpOffset = 90, HpPerDefensePoint = 1,
    };

    public StatTests() => MainData.StartOver();

    public static TheoryData<string> Stats => [.. STATS];

    public void Dispose() => MainData.StartOver();

    [Fact]
    public void Points_alone_give_every_stat() =>
        Assert.Equal([10, 10, 10, 10, 100, 45, 10, 10, 3, 160, 5, 5, 10, 25, 1, 5, 10], STATS.Select(stat => Math.Round(Read(stat), 4)));

    /// <summary>A slip in one of seventeen alike rows would only be noticed after hours of play.</summary>
    [Theory]
    [MemberData(nameof(Stats))]
    public void Each_stat_has_its_own_gear_and_modifiers(string stat)
    {
        double plain = Read(stat);
        _who.Shield = With(new EquippableItem(), stat.EndsWith("Damage", StringComparison.Ordinal) ? "Damage" : stat, 20);
        double geared = Read(stat);
        _who.StatModifiers.Add(With(new StatModifier(), $"Base{stat}Change", 4));
        double raised = Read(stat);
        _who.StatModifiers.Add(With(new StatModifier(), $"Base{stat}Multiplier", 2f));
        double doubledOwn = Read(stat);
        _who.StatModifiers.Add(With(new StatModifier(), $"Actual{stat}Multiplier", 3f));

        double[] steps = [geared - plain, raised - geared, doubledOwn - raised, Read(stat) - doubledOwn];
        Assert.Equal([20, 4, Math.Round(plain + 4, 4), Math.Round(2 * doubledOwn, 4)], steps.Select(step => Math.Round(step, 4)));
        if (typeof(CharacterStats).GetProperty(stat + "WithoutStatModifers") is { } view)
            Assert.Equal(geared, Convert.ToDouble(view.GetValue(_who)));
    }

    [Theory]
    [InlineData(100, 95, 0.95f)]
    [InlineData(100, 90, 0.95f, 0.95f)]
    [InlineData(10, 14, 1.2f, 1.2f)]
    [InlineData(10, 10, 1.5f, 0.5f)]
    [InlineData(10, 0, 0.5f, 0.5f, 0.5f)]
    [InlineData(10, 10, 0f, -1f)]
    public void Differences_to_one_add_up(int basePower, int power, params float[] multipliers)
    {
        _who.BasePower = basePower;
        _who.StatModifiers.AddRange(multipliers.Select(multiplier => new StatModifier { ActualPowerMultiplier = multiplier }));

        Assert.Equal(power, _who.Power);
        Assert.Equal(basePower, _who.PowerWithoutStatModifers);
    }

    [Fact]
    public void Gear_and_enchantments_outlast_the_loss_of_all_own_defense()
    {
        _who.Armor = new() { Defense = 7 };
        _who.BonusDefense = 2;
        _who.StatModifiers.AddRange(Enumerable.Repeat(new StatModifier { BaseDefenseMultiplier = 0.5f }, 3));

        Assert.Equal((9, 99, 4.5), (_who.Defense, _who.MaxHp, _who.PhysicalDefense));
    }

    [Theory]
    [InlineData(CharacterSpecializationClass.Ranger, "CriticalHitRate", 8)]
    [InlineData(CharacterSpecializationClass.Ranger, "CriticalHitMultiplier", 185)]
    [InlineData(CharacterSpecializationClass.Ranger, "Speed", 25)]
    [InlineData(CharacterSpecializationClass.Berserker, "MaxMp", 100)]
    [InlineData(CharacterSpecializationClass.Berserker, "MagicalDamage", 12)]
    [InlineData(CharacterSpecializationClass.Healer, "MaxMp", 90)]
    [InlineData(CharacterSpecializationClass.Elementalist, "MpRegen", 20)]
    [InlineData(CharacterSpecializationClass.Valkyrie, "Speed", 5)]
    public void Specialisations_have_their_strengths(CharacterSpecializationClass specialization, string stat, double value)
    {
        _who.SpecializationClass = specialization;
        _who.Mp = 40;

        Assert.Equal(value, Read(stat), 4);
    }

    [Theory]
    [InlineData("MaxHp", 25 + 18)]
    [InlineData("Power", 7)]
    [InlineData("Defense", 18)]
    [InlineData("Wisdom", 3)]
    [InlineData("BlockStrength", 5)]
    [InlineData("Agility", 0)]
    public void Relics_help_the_party_and_not_its_enemies(string stat, int points)
    {
        var enemy = new Enemy();
        var (before, enemyBefore) = (Read(stat), Read(stat, enemy));

        foreach (var relic in Enum.GetValues<Relic>())
        {
            MainData.PlayerData.Items = [new() { ItemId = (int)relic, Quantity = 1 }];
            MainData.PlayerData.UpdateRelics((int)relic);
        }

        Assert.Equal((points, 0), (Read(stat) - before, Read(stat, enemy) - enemyBefore));
    }

    [Fact]
    public void Hp_and_mp_stay_in_their_bounds_whenever_they_are_set()
    {
        (_who.Hp, _who.Mp) = (-5, -1);
        Assert.Equal((0, 0), (_who.Hp, _who.Mp));

        _who.Helmet = new() { MaxHp = 30 };
        (_who.Hp, _who.Mp) = (9999, 1e9);
        _who.Helmet = null;
        Assert.Equal((130, 45), (_who.Hp, _who.Mp));

        _who.Hp += 1;
        Assert.Equal(100, _who.Hp);
    }

    [Fact]
    public void Without_debuffs_only_buffs_count_and_they_multiply()
    {
        _who.StatModifiers =
        [
            new() { ActualMaxHpMultiplier = 1.5f, ActualWisdomMultiplier = 1.2f, BaseMaxMpChange = 5 },
            new() { ActualMaxHpMultiplier = 1.5f, ActualWisdomMultiplier = 0.8f, BaseMaxMpChange = -5 },
            new() { BaseWisdomChange = -5, BaseWisdomMultiplier = 2, ActualDefenseMultiplier = 3 },
        ];

        Assert.Equal((225, 12, 51), (_who.MaxHpWithoutDebuffs, _who.WisdomWithoutDebuffs, _who.MaxMpWithoutDebuffs));
        Assert.Equal((240, 100, 46), (_who.MaxHp, _who.BaseMaxHpWithoutDebuffs, _who.BaseMaxMpWithoutDebuffs));
    }

    [Theory]
    [InlineData(true, 1.2f, 1.2f, 1.2f)]
    [InlineData(false, 1.4000001f, 1.2f, 1.2f)]
    [InlineData(false, 0, 0.5f, 0.5f, 0.5f)]
    public void Stacks_of_one_name_raise_incoming_damage_once(bool stackable, float factor, params float[] multipliers)
    {
        _who.StatModifiers.AddRange(multipliers.Select(multiplier =>
            new StatModifier
            {
                Name = "Burn", IsStackable = stackable, IncomingDamageMultiplier = multiplier,
                IncomingHealMultiplier = 1.5f, IncomingCriticalHitRateBoost = 4,
            }));
        _who.StatModifiers.Add(new() { Name = "Calm", IsStackable = stackable, IncomingCriticalHitRateBoost = -5 });

        Assert.Equal(factor, _who.IncomingDamageMultiplier);
        Assert.Equal((1 + multipliers.Length * 0.5f, 4 * multipliers.Length - 5), (_who.IncomingHealMultiplier, _who.IncomingCriticalHitRateBoost));
    }

    private double Read(string stat, CharacterStats? who = null) => Convert.ToDouble(typeof(CharacterStats).GetProperty(stat)!.GetValue(who ?? _who));

    private static T With<T>(T record, string field, object value)
    {
        typeof(T).GetField(field)!.SetValue(record, value);
        return record;
    }

    private sealed class Enemy : CharacterStats
    {
        protected internal override bool IncludeRelics => false;
    }
}
