/*
 * Works out a character's stats with one shared formula. Each static Stat is a set of functions
 * that read the bearer, an item or a modifier; no result is stored, so each call computes afresh.
 * Whole and Exact both run Sum, which asks Total for the modifiers that count in the given view
 * and Extras for relics and specialisation. Derived stats call Whole on Power, Defense, Wisdom or
 * Agility inside Own, so gear and modifiers on those flow on into them.
 */
using static Quillmere.CharacterSpecializationClass;

namespace Quillmere;

/// <summary>Which of the bearer's modifiers count.</summary>
internal enum StatView { Full, WithoutModifiers, WithoutDebuffs }

/// <summary>What one modifier does to one stat. A multiplier of 0 does nothing.</summary>
/// <param name="Own">Scales the bearer's own share.</param>
/// <param name="Actual">Scales the finished value, gear and all.</param>
internal readonly record struct StatChange(int Added, float Own, float Actual)
{
    /// <summary>
    /// A multiplier of 0 means no change and is therefore no debuff, while 0.9 is one. A single
    /// harmful part marks the whole change, so its helpful parts are left out with it.
    /// </summary>
    public bool IsDebuff => Added < 0 || Own is > 0 and < 1 || Actual is > 0 and < 1;
}

/// <summary>
/// A stat and everything that it comes from:
/// (own share + relics + specialisation + what modifiers add) x modifiers + gear + enchantments, and all of it x modifiers.
/// </summary>
internal sealed class Stat
{
    /// <summary>
    /// Own ignores the view here, since base points do not depend on modifiers. Sum applies the
    /// view to the modifiers afterwards.
    /// </summary>
    public static readonly Stat Power = new()
    {
        Own = (who, _) => who.BasePower,
        Relics = [(Relic.Tablet, 1), (Relic.Scroll, 3), (Relic.Necklace, 3)],
        Gear = item => item.Power,
        Enchantments = who => who.BonusPower,
        Change = by => new(by.BasePowerChange, by.BasePowerMultiplier, by.ActualPowerMultiplier),
    };

    public static readonly Stat Defense = new()
    {
        Own = (who, _) => who.BaseDefense,
        Relics = [(Relic.Pendant, 3), (Relic.Sword, 15)],
        Gear = item => item.Defense,
        Enchantments = who => who.BonusDefense,
        Change = by => new(by.BaseDefenseChange, by.BaseDefenseMultiplier, by.ActualDefenseMultiplier),
    };

    public static readonly Stat Wisdom = new()
    {
        Own = (who, _) => who.BaseWisdom,
        Relics = [(Relic.Quill, 3)],
        Gear = item => item.Wisdom,
        Enchantments = who => who.BonusWisdom,
        Change = by => new(by.BaseWisdomChange, by.BaseWisdomMultiplier, by.ActualWisdomMultiplier),
    };

    public static readonly Stat Agility = new()
    {
        Own = (who, _) => who.BaseAgility,
        Gear = item => item.Agility,
        Enchantments = who => who.BonusAgility,
        Change = by => new(by.BaseAgilityChange, by.BaseAgilityMultiplier, by.ActualAgilityMultiplier),
    };

    /// <summary>
    /// Defense enters as a finished whole number, so armor that raises defense raises HP as well,
    /// by HpPerDefensePoint for each point.
    /// </summary>
    public static readonly Stat MaxHp = new()
    {
        // Without debuffs of its own, HP still knows nothing of changes to defense.
        Own = (who, view) => who.BaseMaxHpOffset + who.HpPerDefensePoint * Defense.Whole(who, view == StatView.Full ? view : StatView.WithoutModifiers),
        Relics = [(Relic.Bread, 2), (Relic.Cake, 8), (Relic.Berries, 15)],
        Gear = item => item.MaxHp,
        Enchantments = who => who.BonusHp,
        Change = by => new(by.BaseMaxHpChange, by.BaseMaxHpMultiplier, by.ActualMaxHpMultiplier),
    };

    /// <summary>
    /// Wisdom of 15 contributes 7.5. The half is kept through the sum and is cut off only at the
    /// end, when Whole is asked.
    /// </summary>
    public static readonly Stat MaxMp = new()
    {
        Own = (who, view) => who.BaseMaxMpOffset + Wisdom.Whole(who, view) * 0.5f,
        Gear = item => item.MaxMp,
        Change = by => new(by.BaseMaxMpChange, by.BaseMaxMpMultiplier, by.ActualMaxMpMultiplier),
    };

    /// <summary>
    /// Starts from finished power, so a modifier on power already counts before the damage
    /// modifiers are applied on top.
    /// </summary>
    public static readonly Stat PhysicalDamage = new()
    {
        Own = (who, view) => Power.Whole(who, view),
        Gear = item => item.Damage,
        Change = by => new(by.BasePhysicalDamageChange, by.BasePhysicalDamageMultiplier, by.ActualPhysicalDamageMultiplier),
        GrowsWithRage = true,
    };

    /// <summary>
    /// Reads the same Damage of the gear as physical damage does. The two differ only in which
    /// modifiers change them.
    /// </summary>
    public static readonly Stat MagicalDamage = new()
    {
        Own = (who, view) => Power.Whole(who, view),
        Gear = item => item.Damage,
        Change = by => new(by.BaseMagicalDamageChange, by.BaseMagicalDamageMultiplier, by.ActualMagicalDamageMultiplier),
        GrowsWithRage = true,
    };

    /// <summary>
    /// Agility of 20 gives 6, and a Ranger starts at 11 before modifiers and gear.
    /// </summary>
    public static readonly Stat CriticalHitRate = new()
    {
        Own = (who, view) => Agility.Whole(who, view) * 0.3f,
        Specialization = (Ranger, 5),
        Gear = item => item.CriticalHitRate,
        Enchantments = who => who.BonusCritRate,
        Change = by => new(by.BaseCriticalHitRateChange, by.BaseCriticalHitRateMultiplier, by.ActualCriticalHitRateMultiplier),
    };

    /// <summary>
    /// Each whole point of wisdom adds one point, on top of a fixed offset.
    /// </summary>
    public static readonly Stat CriticalHitMultiplier = new()
    {
        Own = (who, view) => CharacterStats.BaseCriticalHitMultiplierOffset + Wisdom.Whole(who, view),
        Specialization = (Ranger, 25),
        Gear = item => item.CriticalHitMultiplier,
        Change = by => new(by.BaseCriticalHitMultiplierChange, by.BaseCriticalHitMultiplierMultiplier, by.ActualCriticalHitMultiplierMultiplier),
    };

    public static readonly Stat PhysicalDefense = new()
    {
        Own = (who, view) => Defense.Whole(who, view) * 0.5f,
        Gear = item => item.PhysicalDefense,
        Change = by => new(by.BasePhysicalDefenseChange, by.BasePhysicalDefenseMultiplier, by.ActualPhysicalDefenseMultiplier),
    };

    public static readonly Stat MagicalDefense = new()
    {
        Own = (who, view) => Defense.Whole(who, view) * 0.5f,
        Gear = item => item.MagicalDefense,
        Change = by => new(by.BaseMagicalDefenseChange, by.BaseMagicalDefenseMultiplier, by.ActualMagicalDefenseMultiplier),
    };

    /// <summary>
    /// Everybody starts from the same 10, whatever their stats. Only gear, enchantments and
    /// modifiers set bearers apart.
    /// </summary>
    public static readonly Stat BlockRate = new()
    {
        Own = (_, _) => 10,
        Gear = item => item.BlockRate,
        Enchantments = who => who.BonusBlockRate,
        Change = by => new(by.BaseBlockRateChange, by.BaseBlockRateMultiplier, by.ActualBlockRateMultiplier),
    };

    public static readonly Stat BlockStrength = new()
    {
        Own = (_, _) => 25,
        Relics = [(Relic.Scale, 5)],
        Gear = item => item.BlockStrength,
        Change = by => new(by.BaseBlockStrengthChange, by.BaseBlockStrengthMultiplier, by.ActualBlockStrengthMultiplier),
    };

    public static readonly Stat DodgeRate = new()
    {
        Own = (who, view) => Agility.Whole(who, view) * 0.1f,
        Gear = item => item.DodgeRate,
        Enchantments = who => who.BonusDodgeRate,
        Change = by => new(by.BaseDodgeRateChange, by.BaseDodgeRateMultiplier, by.ActualDodgeRateMultiplier),
    };

    /// <summary>
    /// Agility of 30 gives 15, and a Ranger has 35 before modifiers and gear.
    /// </summary>
    public static readonly Stat Speed = new()
    {
        Own = (who, view) => Agility.Whole(who, view) * 0.5f,
        Specialization = (Ranger, 20),
        Gear = item => item.Speed,
        Enchantments = who => who.BonusSpeed,
        Change = by => new(by.BaseSpeedChange, by.BaseSpeedMultiplier, by.ActualSpeedMultiplier),
    };

    /// <summary>
    /// Wisdom adds a tenth of its value: 25 gives 2.5 above the offset.
    /// </summary>
    public static readonly Stat MpRegen = new()
    {
        Own = (who, view) => CharacterStats.BaseMpRegenOffset + Wisdom.Whole(who, view) * 0.1f,
        Specialization = (Elementalist, 10),
        Gear = item => item.MpRegen,
        Enchantments = who => who.BonusMpRegen,
        Change = by => new(by.BaseMpRegenChange, by.BaseMpRegenMultiplier, by.ActualMpRegenMultiplier),
    };

    private Stat()
    {
    }

    /// <summary>The bearer's own share: points, and what other stats contribute.</summary>
    public required Func<CharacterStats, StatView, double> Own { get; init; }

    public required Func<EquippableItem, int> Gear { get; init; }

    public required Func<StatModifier, StatChange> Change { get; init; }

    private (Relic Relic, int Points)[] Relics { get; init; } = [];

    /// <summary>
    /// Left unset, it holds the default class with 0 points, so a match with that class adds
    /// nothing.
    /// </summary>
    private (CharacterSpecializationClass Class, int Points) Specialization { get; init; }

    private Func<CharacterStats, int>? Enchantments { get; init; }

    private bool GrowsWithRage { get; init; }

    /// <summary>For stats that are whole numbers.</summary>
    public int Whole(CharacterStats who, StatView view) => (int)Sum<float>(who, view);

    /// <summary>
    /// Keeps the fraction that Whole cuts off, and sums in double precision.
    /// </summary>
    public double Exact(CharacterStats who, StatView view) => Sum<double>(who, view);

    // Whole stats are summed in single precision: 5 % off 100 must be 95, and doubles make it 94.99.
    private T Sum<T>(CharacterStats who, StatView view) where T : INumber<T>
    {
        var modifiers = Total(who.StatModifiers, view);
        // Rage is added to the finished multiplier, not multiplied with it: 1.2 and a factor of
        // 0.3 make 1.5. It counts in every view, even the one without modifiers.
        float actual = GrowsWithRage ? modifiers.Actual + who.RageFactor : modifiers.Actual;
        // Gear and enchantments come after this product, so the own multiplier does not scale
        // them. With 43 points of share and extras, 2 added, multipliers 1.5 and 1.2 and gear of
        // 10: 45 x 1.5 + 10 = 77.5, and x 1.2 = 93.
        T value = T.CreateTruncating(Own(who, view) + Extras(who) + modifiers.Added) * T.CreateTruncating(modifiers.Own);
        foreach (var item in who.Gear)
            if (item != null)
                value += T.CreateTruncating(Gear(item));
        if (Enchantments != null)
            value += T.CreateTruncating(Enchantments(who));
        return value * T.CreateTruncating(actual);
    }

    private int Extras(CharacterStats who)
    {
        int points = who.SpecializationClass == Specialization.Class ? Specialization.Points : 0;
        // Relics are looked up in the player's bag, not on the bearer, so IncludeRelics decides
        // who profits from them.
        if (who.IncludeRelics)
            foreach (var (relic, worth) in Relics)
                if (MainData.PlayerData.Has(relic))
                    points += worth;
        return points;
    }

    /// <summary>All modifiers together: their differences to 1 add up. Buffs seen alone multiply.</summary>
    private StatChange Total(List<StatModifier> modifiers, StatView view)
    {
        int added = 0;
        float own = 1, actual = 1;
        // Adds 0 and multiplies by 1, which leaves the share, gear and enchantments as they are.
        if (view == StatView.WithoutModifiers)
            return new(added, own, actual);
        foreach (var modifier in modifiers)
        {
            var change = Change(modifier);
            if (view == StatView.Full)
            {
                // Two buffs of 1.2 give 1.4 here, but 1.44 in the view without debuffs, where they
                // multiply.
                own += CharacterStats.GetActualMultiplierFromStatMultiplier(change.Own);
                actual += CharacterStats.GetActualMultiplierFromStatMultiplier(change.Actual);
            }
            else if (change.IsDebuff)
                continue;
            else
            {
                // A multiplier of 0 has to become 1 here, or a modifier that leaves this stat
                // alone would wipe out the product.
                own *= change.Own > 0 ? change.Own : 1;
                actual *= change.Actual > 0 ? change.Actual : 1;
            }
            // Skipped debuffs do not get this far, so without them nothing negative is added.
            added += change.Added;
        }
        // Debuffs add up and can pass zero: three of 0.6 make 1 - 1.2 = -0.2. The floor keeps the
        // stat from changing its sign.
        return new(added, MathF.Max(own, 0), MathF.Max(actual, 0));
    }
}
