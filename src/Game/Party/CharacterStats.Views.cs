/*
 * Gives the same stats under different views, and the factors for what others do to the bearer.
 * Each stat property hands this object and a view to an entry of Stat, which does the sum: Whole
 * and Exact give the complete stat, Own the bearer's part. The incoming factors bypass Stat and go
 * through StatModifiers themselves, so their rules for adding up and for limits stand here.
 * Nothing is stored, and a change to the modifiers shows at the next read.
 */
using static Quillmere.StatView;

namespace Quillmere;

/// <summary>
/// The stats as they would be without modifiers, or without the bad ones: menus compare them with the real values.
/// "Base" stats are what the bearer's own points give, without gear. And what modifiers do to blows and healing that come in.
/// </summary>
public partial class CharacterStats
{
    public int PowerWithoutStatModifers => Stat.Power.Whole(this, WithoutModifiers);
    public int DefenseWithoutStatModifers => Stat.Defense.Whole(this, WithoutModifiers);
    public int WisdomWithoutStatModifers => Stat.Wisdom.Whole(this, WithoutModifiers);
    public int AgilityWithoutStatModifers => Stat.Agility.Whole(this, WithoutModifiers);
    public double PhysicalDamageWithoutStatModifers => Stat.PhysicalDamage.Exact(this, WithoutModifiers);
    public double MagicalDamageWithoutStatModifers => Stat.MagicalDamage.Exact(this, WithoutModifiers);
    public double CriticalHitRateWithoutStatModifers => Stat.CriticalHitRate.Exact(this, WithoutModifiers);
    public double CriticalHitMultiplierWithoutStatModifers => Stat.CriticalHitMultiplier.Exact(this, WithoutModifiers);
    public double PhysicalDefenseWithoutStatModifers => Stat.PhysicalDefense.Exact(this, WithoutModifiers);
    public double MagicalDefenseWithoutStatModifers => Stat.MagicalDefense.Exact(this, WithoutModifiers);
    public double BlockRateWithoutStatModifers => Stat.BlockRate.Exact(this, WithoutModifiers);
    public double BlockStrengthWithoutStatModifers => Stat.BlockStrength.Exact(this, WithoutModifiers);
    public double DodgeRateWithoutStatModifers => Stat.DodgeRate.Exact(this, WithoutModifiers);
    public double SpeedWithoutStatModifers => Stat.Speed.Exact(this, WithoutModifiers);
    public double MpRegenWithoutStatModifers => Stat.MpRegen.Exact(this, WithoutModifiers);

    public int WisdomWithoutDebuffs => Stat.Wisdom.Whole(this, WithoutDebuffs);
    public int MaxHpWithoutDebuffs => Stat.MaxHp.Whole(this, WithoutDebuffs);
    /// <summary>
    /// Goes through MaxMpIn as MaxMp does, so that the two can be compared: a berserker has 100 in
    /// either view, and a healer whose stat comes to 60 has 120.
    /// </summary>
    public double MaxMpWithoutDebuffs => MaxMpIn(WithoutDebuffs);

    /// <summary>
    /// The cast drops the fraction and does not round: 119.9 becomes 119.
    /// </summary>
    public int BaseMaxHp => (int)Stat.MaxHp.Own(this, Full);
    public int BaseMaxHpWithoutDebuffs => (int)Stat.MaxHp.Own(this, WithoutDebuffs);
    /// <summary>
    /// Read from Stat directly, without the cases for berserker and healer in MaxMpIn.
    /// </summary>
    public double BaseMaxMp => Stat.MaxMp.Own(this, Full);
    public double BaseMaxMpWithoutDebuffs => Stat.MaxMp.Own(this, WithoutDebuffs);
    public double BasePhysicalDamage => Stat.PhysicalDamage.Own(this, Full);
    public double BasePhysicalDamageWithoutStatModifers => Stat.PhysicalDamage.Own(this, WithoutModifiers);
    public double BaseMagicalDamage => Stat.MagicalDamage.Own(this, Full);
    public double BaseMagicalDamageWithoutStatModifers => Stat.MagicalDamage.Own(this, WithoutModifiers);
    public double BaseCriticalHitRate => Stat.CriticalHitRate.Own(this, Full);
    public double BaseCriticalHitRateWithoutStatModifers => Stat.CriticalHitRate.Own(this, WithoutModifiers);
    public double BaseCriticalHitMultiplier => Stat.CriticalHitMultiplier.Own(this, Full);
    public double BaseCriticalHitMultiplierWithoutStatModifers => Stat.CriticalHitMultiplier.Own(this, WithoutModifiers);
    public double BasePhysicalDefense => Stat.PhysicalDefense.Own(this, Full);
    public double BasePhysicalDefenseWithoutStatModifers => Stat.PhysicalDefense.Own(this, WithoutModifiers);
    public double BaseMagicalDefense => Stat.MagicalDefense.Own(this, Full);
    public double BaseMagicalDefenseWithoutStatModifers => Stat.MagicalDefense.Own(this, WithoutModifiers);
    public double BaseBlockRate => Stat.BlockRate.Own(this, Full);
    public double BaseBlockRateWithoutStatModifers => Stat.BlockRate.Own(this, WithoutModifiers);
    public double BaseBlockStrength => Stat.BlockStrength.Own(this, Full);
    public double BaseBlockStrengthWithoutStatModifers => Stat.BlockStrength.Own(this, WithoutModifiers);
    public double BaseDodgeRate => Stat.DodgeRate.Own(this, Full);
    public double BaseDodgeRateWithoutStatModifers => Stat.DodgeRate.Own(this, WithoutModifiers);
    public double BaseSpeed => Stat.Speed.Own(this, Full);
    public double BaseSpeedWithoutStatModifers => Stat.Speed.Own(this, WithoutModifiers);
    public double BaseMpRegen => Stat.MpRegen.Own(this, Full);
    public double BaseMpRegenWithoutStatModifers => Stat.MpRegen.Own(this, WithoutModifiers);

    /// <summary>The factor of the damage that the bearer takes. Of stacks with one name only the first counts.</summary>
    public float IncomingDamageMultiplier
    {
        get
        {
            // Multipliers add up as differences from 1 and are not multiplied with each other: 1.5
            // and 0.8 give 1 + 0.5 - 0.2 = 1.3. One of 0 or less counts as not set and leaves the
            // factor alone.
            float factor = 1;
            // Modifiers that are not stackable all count, even if they share a name.
            for (int i = 0; i < StatModifiers.Count; i++)
                if (!StatModifiers[i].IsStackable || !HasStackBefore(i))
                    factor += GetActualMultiplierFromStatMultiplier(StatModifiers[i].IncomingDamageMultiplier);
            // Enough reductions would go below zero, and damage would turn into healing: three of
            // 0.5 give 1 - 1.5 = -0.5, which becomes 0.
            return MathF.Max(factor, 0);
        }
    }

    /// <summary>The factor of the healing that the bearer receives.</summary>
    public float IncomingHealMultiplier
    {
        get
        {
            // Adds up like the damage factor, but here every stack counts: two of 1.25 with one
            // name give 1.5.
            float factor = 1;
            foreach (var modifier in StatModifiers)
                factor += GetActualMultiplierFromStatMultiplier(modifier.IncomingHealMultiplier);
            return MathF.Max(factor, 0);
        }
    }

    /// <summary>In percent, on top of the attacker's own rate.</summary>
    public float IncomingCriticalHitRateBoost
    {
        get
        {
            int boost = 0;
            foreach (var modifier in StatModifiers)
                boost += modifier.IncomingCriticalHitRateBoost;
            // Negative boosts can cancel positive ones but do not reduce the attacker's own rate:
            // 10 and -15 give 0, not -5.
            return Math.Max(boost, 0);
        }
    }

    /// <summary>
    /// Expects the modifier at the index to be stackable, which the caller has checked. Only
    /// earlier entries are searched, so the oldest stack is the one that counts, and when it is
    /// removed the next one takes over. An earlier modifier of the same name that is not stackable
    /// is ignored.
    /// </summary>
    private bool HasStackBefore(int index)
    {
        for (int i = 0; i < index; i++)
            if (StatModifiers[i].IsStackable && StatModifiers[i].Name == StatModifiers[index].Name)
                return true;
        return false;
    }
}
