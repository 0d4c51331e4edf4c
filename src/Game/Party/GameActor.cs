namespace Quillmere;

/// <summary>A member of the party: who they are, what they wear, and how they grow.</summary>
public sealed class GameActor : CharacterStats
{
    internal const int AUGMENTATION_STONE = 1099;
    internal const int LOWEST_BASE_STAT = 10;

    private const int HP_BEFORE_DEFENSE = 90;
    private const int ACHIEVEMENT_LEVEL = 50;
    private const int BERSERKER_SWITCH = 4899;

    private readonly GameActorSaveData _record;
    private readonly MemberLevels _levels;
    private readonly MemberSkills _skills;
    private readonly AccessoryEnchantments _enchantments;

    /// <summary>Someone who joins for the first time.</summary>
    public GameActor(int actorId) : this(Newcomer(actorId)) => Rest();

    /// <summary>Someone out of a save, which is theirs from now on. The relics must be known by now: without them HP would be cut down.</summary>
    public GameActor(GameActorSaveData saveData) : base(saveData)
    {
        _record = saveData;
        _enchantments = new AccessoryEnchantments(saveData);
        saveData.Level = Math.Clamp(saveData.Level, 1, MemberLevels.HIGHEST);
        _levels = new MemberLevels(saveData);
        _skills = new MemberSkills(saveData);
        HpPerDefensePoint = 1;
        BaseMaxHpOffset = HP_BEFORE_DEFENSE;
        StatModifiers = [.. saveData.StatModifiers];
        Weapon = Database.Items.Find(saveData.WeaponId);
        Shield = Database.Items.Find(saveData.ShieldId);
        Helmet = Database.Items.Find(saveData.HelmetId);
        Armor = Database.Items.Find(saveData.ArmorId);
        Accessory = Database.Items.Find(saveData.AccessoryId);
        Hp = saveData.Hp;
        Mp = saveData.Mp;
        if (PlayerSettings.UsePlayerPresets)
            DebugOverrideStats();
    }

    public int ActorId => _record.ActorId;
    public string Name { get => _record.Name; set => _record.Name = value; }
    public string FirstName => FirstOf(Name);

    /// <summary>Whom the pictures know. A script can give somebody another name, but makes nobody else of them.</summary>
    internal string Hero => ClassProfile.Of(BaseClass).Hero;

    public string SpriteTextureName { get => _record.SpriteTextureName; set => _record.SpriteTextureName = value; }
    public int SpriteIndex { get => _record.SpriteIndex; set => _record.SpriteIndex = value; }
    public bool SpriteTransparent { get => _record.SpriteTransparent; set => _record.SpriteTransparent = value; }
    public string FaceTextureName { get => _record.FaceTextureName; set => _record.FaceTextureName = value; }
    public int FaceIndex { get => _record.FaceIndex; set => _record.FaceIndex = value; }

    /// <summary>The poses in battle.</summary>
    public int BattlerAnimationId { get => _record.BattlerAnimationId; set => _record.BattlerAnimationId = value; }

    public int AttackAnimationId { get => _record.AttackAnimationId; set => _record.AttackAnimationId = value; }

    /// <summary>As the actor's record says. Rules ask for <see cref="BaseClass"/>.</summary>
    public CharacterBaseClass BaseCharacterClassId { get => _record.BaseCharacterClassId; set => _record.BaseCharacterClassId = value; }

    public CharacterBaseClass BaseClass => ClassOf(BaseCharacterClassId);

    /// <summary>The order of members after a battle.</summary>
    public int SortOrder => (int)BaseCharacterClassId;

    public string ClassName => SpecializationClass == CharacterSpecializationClass.None ? BaseClass.GetDescription() : SpecializationClass.GetDescription();

    public int Level => _levels.Level;

    /// <summary>Kept with the save. No rule asks for it.</summary>
    public int MaxLevel { get => _record.MaxLevel; set => _record.MaxLevel = value; }

    /// <summary>All that was ever gained.</summary>
    public int Experience => _levels.Experience;

    public int CurrentLevelStartExperience => _levels.Start;

    public int NextLevelExperience => _levels.End;

    /// <summary>What was gained since the level began.</summary>
    public int ExperienceThisLevel => Experience - CurrentLevelStartExperience;

    /// <summary>From the beginning of the level to the next one.</summary>
    public int ExperienceForNextLevel => NextLevelExperience - CurrentLevelStartExperience;

    public CharacterSkill[] Skills { get => _skills.All; internal set => _skills.All = value; }

    /// <summary>The stone that upgrades this member's skills.</summary>
    public int UpgradeStone => _skills.UpgradeStone;

    /// <summary>What the next augmentation costs, in stones.</summary>
    public int AugmentationPrice => _skills.AugmentationPrice;

    /// <summary>The least that someone of this level has gained.</summary>
    public static int ExperienceAt(int level) => MemberLevels.StartOf(level) + 1;

    /// <param name="skipLevelUpScreen">The stat points stay where they are.</param>
    public void AddExperience(int amount, bool skipLevelUpScreen)
    {
        if (amount <= 0)
            return;
        int levels = _levels.Add(amount);
        if (levels == 0)
            return;
        if (!skipLevelUpScreen && !GameTemp.LevelUpCharacters.Contains(this))
            GameTemp.LevelUpCharacters.Add(this);
        StatPointsRemaining += levels;
        if (Level >= ACHIEVEMENT_LEVEL)
            AchievementHandler.UnlockAchievement(Achievements.ReachMaxLevel);
        NewSkillsUnlocked.AddRange(_skills.Unlock());
    }

    public void AddLevels(int numberOfLevelsToAdd) => AddExperience(_levels.ExperienceFor(numberOfLevelsToAdd), skipLevelUpScreen: false);

    /// <summary>Gives all stat points back and opens the level-up screen to spend them anew.</summary>
    public void ResetStats()
    {
        GameTemp.LevelUpCharacters.Add(this);
        BasePower = BaseWisdom = BaseDefense = BaseAgility = LOWEST_BASE_STAT;
        StatPointsRemaining = Level - ClassProfile.Of(BaseClass).LevelsWithoutPoint;
    }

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

    /// <param name="tier">From 1 to 4.</param>
    public Enchantment GetEnchantment(int tier) => _enchantments[tier];

    /// <summary>Takes the place of the enchantment that was there.</summary>
    public void Enchant(int tier, Enchantment enchantment)
    {
        _enchantments.Bind(tier, enchantment);
        Rest();
    }

    public void AddSkill(CharacterSkill skill) => _skills.Add(skill);

    public void RemoveSkill(CharacterSkill skill) => _skills.Remove(skill);

    /// <summary>Whether this can be bought for the skill now.</summary>
    public bool CanSkillBeUpgraded(CharacterSkill skill) => _skills.CanBeUpgraded(skill);

    /// <inheritdoc cref="CanSkillBeUpgraded"/>
    public bool CanSkillBeAugmented(CharacterSkill skill) => _skills.CanBeAugmented(skill);

    /// <summary>Puts a marker on the menus.</summary>
    public bool HasUpgradableOrAugmentableSkills() => _skills.CanBeImproved;

    /// <summary>Puts an item where it belongs.</summary>
    /// <param name="slot">What to empty when there is no such item.</param>
    public void EquipItem(int itemId, ItemType? slot = null)
    {
        var item = Database.Items.Find(itemId);
        if ((item?.ItemType ?? slot) is { } place)
            EquipItem(place, item);
    }

    /// <summary>The next better piece for a slot, whether or not the party can make it.</summary>
    public EquippableItem? GetUpgradeForSlot(ItemType itemSlot) => GearTiers.After(this, itemSlot);

    /// <summary>How the next better piece for a slot is made.</summary>
    public CraftingRecipe? GetUpgradeRecipe(ItemType itemSlot) =>
        GetUpgradeForSlot(itemSlot) is { } upgrade ? Array.Find(Database.CraftingRecipes, recipe => recipe.ItemId == upgrade.Id) : null;

    /// <summary>Whether the party has all that the next better piece is made of.</summary>
    public bool CanUpgrade(ItemType itemSlot) =>
        GetUpgradeRecipe(itemSlot) is { } recipe && MainData.PlayerData.TimesCraftable(recipe) > 0;

    public bool HasUpgradableGear()
    {
        foreach (var slot in Slots)
            if (CanUpgrade(slot))
                return true;
        return false;
    }

    /// <summary>Takes one from the bag and heals as much as it says.</summary>
    public void UseItem(int itemId)
    {
        var item = Database.Items.Find(itemId) ?? throw new InvalidDataException($"There is no item {itemId}.");
        MainData.PlayerData.RemoveItem(itemId, 1);
        if (item.HpRestoreAmount > 0)
            Hp += item.HpRestoreAmount;
    }

    /// <summary>Makes the member what the developers' preset says.</summary>
    public void DebugOverrideStats()
    {
        _levels.StartOver();
        MemberPreset.Apply(this);
    }

    /// <summary>The member's own record, brought up to date: whoever writes it to a file copies it first.</summary>
    public GameActorSaveData GetSaveData()
    {
        _record.StatModifiers = [.. StatModifiers];
        _record.WeaponId = Weapon?.Id ?? 0;
        _record.ShieldId = Shield?.Id ?? 0;
        _record.HelmetId = Helmet?.Id ?? 0;
        _record.ArmorId = Armor?.Id ?? 0;
        _record.AccessoryId = Accessory?.Id ?? 0;
        _record.Hp = Hp;
        _record.Mp = (int)Mp;
        return _record;
    }

    /// <inheritdoc cref="MemberSkills.Learn"/>
    internal void Learn(SkillIds skillId, string? announcedAs = null) => _skills.Learn(skillId, announcedAs);

    /// <inheritdoc cref="MemberSkills.Enhance"/>
    internal void Enhance(SkillIds oldSkillId, SkillIds newSkillId, string? announcedAs = null) =>
        _skills.Enhance(oldSkillId, newSkillId, announcedAs);

    internal bool Wears(int itemId)
    {
        foreach (var item in Gear)
            if (item?.Id == itemId)
                return true;
        return false;
    }

    internal static string FirstOf(string name) => name.Split(' ')[0];

    private static GameActorSaveData Newcomer(int actorId)
    {
        var actor = Database.Actors.Find(actorId) ?? throw new InvalidDataException($"There is no actor {actorId}.");
        var baseClass = ClassOf(actor.BaseClassId);
        var profile = ClassProfile.Of(baseClass);
        return new()
        {
            ActorId = actorId,
            Name = actor.Name,
            BaseCharacterClassId = actor.BaseClassId,
            BattlerAnimationId = actor.BattlerAnimationSetId,
            FaceTextureName = actor.FaceTextureName,
            FaceIndex = actor.FaceIndex,
            SpriteTextureName = actor.SpriteTextureName,
            SpriteIndex = actor.SpriteIndex,
            SpriteTransparent = actor.Transparent,
            Level = profile.Level,
            Experience = MemberLevels.StartOf(profile.Level),
            BasePower = profile.Power,
            BaseWisdom = profile.Wisdom,
            BaseDefense = profile.Defense,
            BaseAgility = profile.Agility,
            WeaponId = Existing(profile.Weapon),
            ShieldId = Existing(profile.Shield),
            HelmetId = Existing(profile.Helmet),
            ArmorId = Existing(profile.Armor),
            AccessoryId = profile.Accessory is { } accessory ? Existing(accessory) : 0,
            Skills = MemberSkills.OfNewcomer(baseClass, profile.Level),
        };

        int Existing(int itemId) => Database.Items.Find(itemId) != null
            ? itemId
            : throw new InvalidDataException($"{actor.Name} starts with item {itemId}, which does not exist.");
    }

    private static CharacterBaseClass ClassOf(CharacterBaseClass id) =>
        id is CharacterBaseClass.Warrior or CharacterBaseClass.Bard or CharacterBaseClass.Mage ? id : CharacterBaseClass.Archer;

    private void TradeShieldForAxe()
    {
        var shield = Shield;
        var axe = GearTiers.AxeInsteadOf(shield);
        MainData.PlayerData.AddItem(axe.Id, 1);
        EquipItem(ItemType.Offhand, axe);
        if (shield != null)
            MainData.PlayerData.RemoveItem(shield.Id, 1);
    }
}
