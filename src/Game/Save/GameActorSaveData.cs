namespace Quillmere;

/// <summary>A party member as a save keeps it.</summary>
public sealed class GameActorSaveData
{
    public int ActorId;
    public string Name = "";
    public int Level;
    public int MaxLevel;
    public int Experience;
    public string SpriteTextureName = "";
    public int SpriteIndex;
    public bool SpriteTransparent;
    public string FaceTextureName = "";
    public int FaceIndex;
    public int AttackAnimationId;
    public CharacterBaseClass BaseCharacterClassId;
    public CharacterSpecializationClass SpecializationClass;
    public CharacterSkill[] Skills = [];
    public int BattlerAnimationId;
    public int BattlePositionX;
    public int BattlePositionY;

    /// <summary>What outlasts a battle, such as injuries.</summary>
    public StatModifier[] StatModifiers = [];

    // Item ids; 0 when nothing is worn.
    public int WeaponId;
    public int ShieldId;
    public int HelmetId;
    public int ArmorId;
    public int AccessoryId;

    public int BaseWisdom;
    public int BaseDefense;
    public int BaseAgility;
    public int BasePower;
    public int Hp;
    public int Mp;
    public int StatPointsRemaining;
    public Enchantment Enchantment;
    public Enchantment EnchantmentTier2;
    public Enchantment EnchantmentTier3;
    public Enchantment EnchantmentTier4;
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
