namespace Quillmere;

/// <summary>A member of the party: who they are, and how they are saved. Levels, gear and skills have files of their own.</summary>
public sealed partial class GameActor : CharacterStats
{
    private const int HP_BEFORE_DEFENSE = 90;
    private const int BERSERKER_SWITCH = 4899;

    /// <summary>Someone who joins for the first time.</summary>
    public GameActor(int actorId)
    {
        var actor = Database.Actors.Find(actorId) ?? throw new InvalidDataException($"There is no actor {actorId}.");
        ActorId = actorId;
        Name = actor.Name;
        BaseCharacterClassId = actor.BaseClassId;
        BattlerAnimationId = actor.BattlerAnimationSetId;
        FaceTextureName = actor.FaceTextureName;
        FaceIndex = actor.FaceIndex;
        SpriteTextureName = actor.SpriteTextureName;
        SpriteIndex = actor.SpriteIndex;
        SpriteTransparent = actor.Transparent;
        HpPerDefensePoint = 1;
        BaseMaxHpOffset = HP_BEFORE_DEFENSE;

        var profile = ClassProfile.Of(BaseClass);
        Level = profile.Level;
        Experience = CurrentLevelStartExperience;
        BasePower = profile.Power;
        BaseWisdom = profile.Wisdom;
        BaseDefense = profile.Defense;
        BaseAgility = profile.Agility;
        Weapon = StartingGear(profile.Weapon);
        Shield = StartingGear(profile.Shield);
        Helmet = StartingGear(profile.Helmet);
        Armor = StartingGear(profile.Armor);
        Accessory = profile.Accessory is { } accessory ? StartingGear(accessory) : null;
        Skills = [.. Database.Skills.Where(skill => skill.Class == BaseClass && !skill.DoesNotAutomaticallyUnlock).Select(AtThisLevel)];

        if (PlayerSettings.UsePlayerPresets)
            DebugOverrideStats();
        Rest();
    }

    /// <summary>Someone out of a save. The relics must be known by now: without them HP would be cut down.</summary>
    public GameActor(GameActorSaveData saveData)
    {
        ActorId = saveData.ActorId;
        Name = saveData.Name;
        Level = Math.Clamp(saveData.Level, 1, HIGHEST_LEVEL);
        MaxLevel = saveData.MaxLevel;
        Experience = saveData.Experience;
        SpriteTextureName = saveData.SpriteTextureName;
        SpriteIndex = saveData.SpriteIndex;
        SpriteTransparent = saveData.SpriteTransparent;
        FaceTextureName = saveData.FaceTextureName;
        FaceIndex = saveData.FaceIndex;
        AttackAnimationId = saveData.AttackAnimationId;
        BaseCharacterClassId = saveData.BaseCharacterClassId;
        SpecializationClass = saveData.SpecializationClass;
        StatModifiers = [.. saveData.StatModifiers];
        BattlerAnimationId = saveData.BattlerAnimationId;

        HpPerDefensePoint = 1;
        BaseMaxHpOffset = HP_BEFORE_DEFENSE;
        BaseAgility = saveData.BaseAgility;
        BasePower = saveData.BasePower;
        BaseDefense = saveData.BaseDefense;
        BaseWisdom = saveData.BaseWisdom;
        StatPointsRemaining = saveData.StatPointsRemaining;
        Skills = Repair(saveData.Skills);

        Weapon = Database.Items.Find(saveData.WeaponId);
        Shield = Database.Items.Find(saveData.ShieldId);
        Helmet = Database.Items.Find(saveData.HelmetId);
        Armor = Database.Items.Find(saveData.ArmorId);
        Accessory = Database.Items.Find(saveData.AccessoryId);
        Enchantment = saveData.Enchantment;
        EnchantmentTier2 = saveData.EnchantmentTier2;
        EnchantmentTier3 = saveData.EnchantmentTier3;
        EnchantmentTier4 = saveData.EnchantmentTier4;
        BonusDefense = saveData.BonusDefense;
        BonusPower = saveData.BonusPower;
        BonusWisdom = saveData.BonusWisdom;
        BonusAgility = saveData.BonusAgility;
        BonusHp = saveData.BonusHp;
        BonusCritRate = saveData.BonusCritRate;
        BonusMpRegen = saveData.BonusMpRegen;
        BonusSpeed = saveData.BonusSpeed;
        BonusDodgeRate = saveData.BonusDodgeRate;
        BonusBlockRate = saveData.BonusBlockRate;

        Hp = saveData.Hp;
        Mp = saveData.Mp;
        if (PlayerSettings.UsePlayerPresets)
            DebugOverrideStats();
    }

    public int ActorId { get; }
    public string Name { get; set; }
    public string FirstName => FirstOf(Name);

    public string SpriteTextureName { get; set; }
    public int SpriteIndex { get; set; }
    public bool SpriteTransparent { get; set; }
    public string FaceTextureName { get; set; }
    public int FaceIndex { get; set; }

    /// <summary>The poses in battle.</summary>
    public int BattlerAnimationId { get; set; }

    public int AttackAnimationId { get; set; }

    /// <summary>As the actor's record says. Rules ask for <see cref="BaseClass"/>.</summary>
    public CharacterBaseClass BaseCharacterClassId { get; set; }

    public CharacterBaseClass BaseClass =>
        BaseCharacterClassId is CharacterBaseClass.Warrior or CharacterBaseClass.Bard or CharacterBaseClass.Mage
            ? BaseCharacterClassId
            : CharacterBaseClass.Archer;

    public string ClassName => SpecializationClass == CharacterSpecializationClass.None ? BaseClass.GetDescription() : SpecializationClass.GetDescription();

    /// <summary>For good. A new berserker takes an axe instead of the shield.</summary>
    public void SetSpecClass(CharacterSpecializationClass specClass)
    {
        SpecializationClass = specClass;
        if (specClass != CharacterSpecializationClass.Berserker)
            return;
        MainData.SetSwitch(BERSERKER_SWITCH, true);
        TradeShieldForAxe();
        Mp = Math.Min(Mp, MaxMp);
    }

    /// <summary>Shares the skills and modifiers with the member: whoever writes it to a file copies it first.</summary>
    public GameActorSaveData GetSaveData() => new()
    {
        ActorId = ActorId,
        Name = Name,
        Level = Level,
        MaxLevel = MaxLevel,
        Experience = Experience,
        SpriteTextureName = SpriteTextureName,
        SpriteIndex = SpriteIndex,
        SpriteTransparent = SpriteTransparent,
        FaceTextureName = FaceTextureName,
        FaceIndex = FaceIndex,
        AttackAnimationId = AttackAnimationId,
        BaseCharacterClassId = BaseCharacterClassId,
        SpecializationClass = SpecializationClass,
        BattlerAnimationId = BattlerAnimationId,
        Skills = Skills,
        StatModifiers = [.. StatModifiers],
        WeaponId = Weapon?.Id ?? 0,
        ShieldId = Shield?.Id ?? 0,
        HelmetId = Helmet?.Id ?? 0,
        ArmorId = Armor?.Id ?? 0,
        AccessoryId = Accessory?.Id ?? 0,
        BaseAgility = BaseAgility,
        BasePower = BasePower,
        BaseDefense = BaseDefense,
        BaseWisdom = BaseWisdom,
        Hp = Hp,
        Mp = (int)Mp,
        StatPointsRemaining = StatPointsRemaining,
        Enchantment = Enchantment,
        EnchantmentTier2 = EnchantmentTier2,
        EnchantmentTier3 = EnchantmentTier3,
        EnchantmentTier4 = EnchantmentTier4,
        BonusDefense = BonusDefense,
        BonusPower = BonusPower,
        BonusWisdom = BonusWisdom,
        BonusAgility = BonusAgility,
        BonusHp = BonusHp,
        BonusCritRate = BonusCritRate,
        BonusMpRegen = BonusMpRegen,
        BonusSpeed = BonusSpeed,
        BonusDodgeRate = BonusDodgeRate,
        BonusBlockRate = BonusBlockRate,
    };

    private static string FirstOf(string name) => name.Split(' ')[0];

    private EquippableItem StartingGear(int itemId) =>
        Database.Items.Find(itemId) ?? throw new InvalidDataException($"{Name} starts with item {itemId}, which does not exist.");
}
