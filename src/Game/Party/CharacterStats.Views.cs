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
    public double MaxMpWithoutDebuffs => MaxMpIn(WithoutDebuffs);

    public int BaseMaxHpWithoutDebuffs => (int)Stat.MaxHp.Own(this, WithoutDebuffs);
    public double BaseMaxMpWithoutDebuffs => Stat.MaxMp.Own(this, WithoutDebuffs);

    /// <summary>The factor of the damage that the bearer takes. Of stacks with one name only the first counts.</summary>
    public float IncomingDamageMultiplier
    {
        get
        {
            float factor = 1;
            for (int i = 0; i < StatModifiers.Count; i++)
                if (!StatModifiers[i].IsStackable || !HasStackBefore(i))
                    factor += GetActualMultiplierFromStatMultiplier(StatModifiers[i].IncomingDamageMultiplier);
            return MathF.Max(factor, 0);
        }
    }

    /// <summary>The factor of the healing that the bearer receives.</summary>
    public float IncomingHealMultiplier
    {
        get
        {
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
            return Math.Max(boost, 0);
        }
    }

    private bool HasStackBefore(int index)
    {
        for (int i = 0; i < index; i++)
            if (StatModifiers[i].IsStackable && StatModifiers[i].Name == StatModifiers[index].Name)
                return true;
        return false;
    }
}
