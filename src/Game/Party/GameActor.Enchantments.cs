/*
 * Keeps the four enchantment places and the bonuses they give in step. Enchant swaps one place: it
 * takes the old bonus off, adds the new one and then counts the HP bonus afresh from all places.
 * Other bonuses are running totals, so a place changed without Enchant would leave them wrong.
 */
namespace Quillmere;

/// <summary>What is bound to the accessory. It has a place for each tier up to its own.</summary>
public sealed partial class GameActor
{
    public const int MOST_ENCHANTMENTS = 4;

    /// <summary>
    /// HP enchantments are missing here because their worth depends on the place; Enchant counts
    /// them itself.
    /// </summary>
    private static readonly Dictionary<Enchantment, EnchantmentBonus> ENCHANTMENT_BONUSES = new()
    {
        [Enchantment.WisdomI] = new() { Wisdom = 5 },
        [Enchantment.WisdomII] = new() { Wisdom = 20 },
        [Enchantment.SpeedI] = new() { Speed = 5 },
        [Enchantment.SpeedII] = new() { Speed = 20 },
        [Enchantment.DefenseI] = new() { Defense = 5 },
        [Enchantment.DefenseII] = new() { Defense = 20 },
        [Enchantment.BlockRateI] = new() { BlockRate = 5 },
        [Enchantment.BlockRateII] = new() { BlockRate = 15 },
        [Enchantment.CritI] = new() { CritRate = 3 },
        [Enchantment.CritII] = new() { CritRate = 5 },
        [Enchantment.CritIII] = new() { CritRate = 15 },
        [Enchantment.MPRegenI] = new() { MpRegen = 2 },
        [Enchantment.MPRegenII] = new() { MpRegen = 10 },
        [Enchantment.Dodge] = new() { DodgeRate = 10 },
        [Enchantment.Blessed] = new() { Power = 15, Agility = 15, Wisdom = 15, Defense = 15 },
    };

    // By tier. Each of them counts only in the place of its own tier.
    private static readonly (Enchantment Enchantment, int Hp)[] HP_ENCHANTMENTS =
        [(Enchantment.HPI, 10), (Enchantment.HPII, 20), (Enchantment.HPIII, 40), (Enchantment.HPIV, 100)];

    /// <param name="tier">From 1 to 4.</param>
    public Enchantment GetEnchantment(int tier) => EnchantmentPlace(tier);

    /// <summary>Takes the place of the enchantment that was there.</summary>
    public void Enchant(int tier, Enchantment enchantment)
    {
        // A reference, so the assignment below writes to the member itself. A tier outside 1 to 4
        // throws here, before any bonus has changed.
        ref var place = ref EnchantmentPlace(tier);
        // Must come before the place is overwritten, while the old enchantment is still known.
        // SpeedI replaced by SpeedII gives -5 and +20, so 15 more speed.
        AddBonus(place, -1);
        AddBonus(enchantment, 1);
        place = enchantment;
        // Counted from zero after the place is set. HPI in place 1 and HPIII in place 3 give 10 +
        // 40 = 50; HPIII in place 2 gives nothing.
        BonusHp = 0;
        for (int i = 1; i <= MOST_ENCHANTMENTS; i++)
            if (GetEnchantment(i) == HP_ENCHANTMENTS[i - 1].Enchantment)
                BonusHp += HP_ENCHANTMENTS[i - 1].Hp;
        // Last, so that it works with the new bonuses.
        Rest();
    }

    private ref Enchantment EnchantmentPlace(int tier)
    {
        switch (tier)
        {
            case 1: return ref Enchantment;
            case 2: return ref EnchantmentTier2;
            case 3: return ref EnchantmentTier3;
            case 4: return ref EnchantmentTier4;
            default: throw new ArgumentOutOfRangeException(nameof(tier), tier, "An accessory has four places for enchantments.");
        }
    }

    private void AddBonus(Enchantment enchantment, int times)
    {
        // An enchantment without an entry yields a bonus of all zeros, so empty places and HP
        // enchantments pass through without effect.
        var bonus = ENCHANTMENT_BONUSES.GetValueOrDefault(enchantment);
        BonusPower += times * bonus.Power;
        BonusDefense += times * bonus.Defense;
        BonusAgility += times * bonus.Agility;
        BonusWisdom += times * bonus.Wisdom;
        BonusSpeed += times * bonus.Speed;
        BonusBlockRate += times * bonus.BlockRate;
        BonusDodgeRate += times * bonus.DodgeRate;
        BonusCritRate += times * bonus.CritRate;
        BonusMpRegen += times * bonus.MpRegen;
    }

    private readonly record struct EnchantmentBonus(int Power, int Defense, int Agility, int Wisdom,
        int Speed, int BlockRate, int DodgeRate, int CritRate, int MpRegen);
}
