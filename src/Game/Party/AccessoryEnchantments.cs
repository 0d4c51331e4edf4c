/*
 * Keeps the enchantment fields and the bonus totals of one StatPoints in step. Bind is the way in
 * for a change: it finds the place, swaps the old enchantment's bonus for the new one's and then
 * counts the HP afresh. Nothing is stored here, so all results land in the owner. The other
 * bonuses are only ever adjusted by differences, so an enchantment field set without Bind would
 * leave its totals out of step.
 */
namespace Quillmere;

/// <summary>What is bound to somebody's accessory. It has a place for each tier up to its own.</summary>
internal sealed class AccessoryEnchantments(StatPoints owner)
{
    public const int PLACES = 4;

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
    public Enchantment this[int tier] => Place(tier);

    /// <summary>Takes the place of the enchantment that was there.</summary>
    public void Bind(int tier, Enchantment enchantment)
    {
        // A reference to the owner's own field, not a copy. A bad tier throws here, before any
        // total has changed.
        ref var place = ref Place(tier);
        // The old bonus has to go before the place is overwritten, as the reference would then
        // show the new enchantment.
        AddBonus(place, -1);
        AddBonus(enchantment, 1);
        place = enchantment;
        // HP depends on the place as well, so it is summed anew: HPII in place 2 and HPIII in
        // place 3 give 20 + 40 = 60, while HPI in place 2 gives nothing.
        owner.BonusHp = 0;
        for (int i = 1; i <= PLACES; i++)
            if (this[i] == HP_ENCHANTMENTS[i - 1].Enchantment)
                owner.BonusHp += HP_ENCHANTMENTS[i - 1].Hp;
    }

    private ref Enchantment Place(int tier)
    {
        switch (tier)
        {
            case 1: return ref owner.Enchantment;
            case 2: return ref owner.EnchantmentTier2;
            case 3: return ref owner.EnchantmentTier3;
            case 4: return ref owner.EnchantmentTier4;
            default: throw new ArgumentOutOfRangeException(nameof(tier), tier, "An accessory has four places for enchantments.");
        }
    }

    private void AddBonus(Enchantment enchantment, int times)
    {
        // An enchantment without an entry, such as the HP ones, yields a bonus of zeros and
        // changes no total.
        var bonus = ENCHANTMENT_BONUSES.GetValueOrDefault(enchantment);
        owner.BonusPower += times * bonus.Power;
        owner.BonusDefense += times * bonus.Defense;
        owner.BonusAgility += times * bonus.Agility;
        owner.BonusWisdom += times * bonus.Wisdom;
        owner.BonusSpeed += times * bonus.Speed;
        owner.BonusBlockRate += times * bonus.BlockRate;
        owner.BonusDodgeRate += times * bonus.DodgeRate;
        owner.BonusCritRate += times * bonus.CritRate;
        owner.BonusMpRegen += times * bonus.MpRegen;
    }

    private readonly record struct EnchantmentBonus(int Power, int Defense, int Agility, int Wisdom,
        int Speed, int BlockRate, int DodgeRate, int CritRate, int MpRegen);
}
