namespace Quillmere;

/// <summary>A member of the party: who they are, and how they are saved. Levels, gear and skills have files of their own.</summary>
public sealed partial class GameActor : CharacterStats
{
    private const int HP_BEFORE_DEFENSE = 90;
    private const int BERSERKER_SWITCH = 4899;

    private readonly GameActorSaveData _record;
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
        HpPerDefensePoint = 1;
        BaseMaxHpOffset = HP_BEFORE_DEFENSE;
        StatModifiers = [.. saveData.StatModifiers];
        Skills = Repair(saveData.Skills);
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

    /// <param name="tier">From 1 to 4.</param>
    public Enchantment GetEnchantment(int tier) => _enchantments[tier];

    /// <summary>Takes the place of the enchantment that was there.</summary>
    public void Enchant(int tier, Enchantment enchantment)
    {
        _enchantments.Bind(tier, enchantment);
        Rest();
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
            Skills =
            [
                .. Database.Skills.Where(skill => skill.Class == baseClass && !skill.DoesNotAutomaticallyUnlock)
                    .Select(skill => AtLevel(profile.Level, skill)),
            ],
        };

        int Existing(int itemId) => Database.Items.Find(itemId) != null
            ? itemId
            : throw new InvalidDataException($"{actor.Name} starts with item {itemId}, which does not exist.");
    }

    private static CharacterBaseClass ClassOf(CharacterBaseClass id) =>
        id is CharacterBaseClass.Warrior or CharacterBaseClass.Bard or CharacterBaseClass.Mage ? id : CharacterBaseClass.Archer;

    private static string FirstOf(string name) => name.Split(' ')[0];
}
