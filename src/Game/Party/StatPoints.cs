namespace Quillmere;

/// <summary>What somebody's stats are made of besides gear: their own points, and the enchantments of their accessory.</summary>
public class StatPoints
{
    public CharacterSpecializationClass SpecializationClass;
    public int BaseWisdom;
    public int BaseDefense;
    public int BaseAgility;
    public int BasePower;
    public int StatPointsRemaining;

    public Enchantment Enchantment;
    public Enchantment EnchantmentTier2;
    public Enchantment EnchantmentTier3;
    public Enchantment EnchantmentTier4;

    // What the four are worth together.
    public int BonusDefense;
    public int BonusPower;
    public int BonusWisdom;
    public int BonusAgility;
    public int BonusHp;
    public int BonusCritRate;
    public int BonusMpRegen;
    public int BonusSpeed;
    public int BonusDodgeRate;
    public int BonusBlockRate;
}
