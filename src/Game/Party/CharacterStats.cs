using static Quillmere.StatView;

namespace Quillmere;

/// <summary>
/// The stats of everyone who fights. What they are made of is kept here; the stats themselves are worked out whenever
/// they are read, as <see cref="Stat"/> lists it, so that they always fit the gear and the state of the battle.
/// </summary>
public partial class CharacterStats
{
    public const double BaseCriticalHitMultiplierOffset = 150;
    public const double BaseMpRegenOffset = 9;

    private const int MOST_RAGE = 100;
    private const float DAMAGE_PER_RAGE = 0.005f;

    // Stats add gear up in this order.
    private static readonly ItemType[] SLOTS = [ItemType.Weapon, ItemType.Offhand, ItemType.Helm, ItemType.Armor, ItemType.Accessory];

    /// <summary>In the order in which they came. Injuries stay from battle to battle.</summary>
    public List<StatModifier> StatModifiers = [];

    private readonly EquippableItem?[] _gear = new EquippableItem?[SLOTS.Length];
    private readonly StatPoints _points;

    /// <param name="points">They stay the bearer's own: what changes here changes there.</param>
    public CharacterStats(StatPoints? points = null) => _points = points ?? new StatPoints();

    public EquippableItem? Weapon { get => GetEquippedItem(ItemType.Weapon); set => EquipItem(ItemType.Weapon, value); }

    public EquippableItem? Shield { get => GetEquippedItem(ItemType.Offhand); set => EquipItem(ItemType.Offhand, value); }

    public EquippableItem? Helmet { get => GetEquippedItem(ItemType.Helm); set => EquipItem(ItemType.Helm, value); }

    public EquippableItem? Armor { get => GetEquippedItem(ItemType.Armor); set => EquipItem(ItemType.Armor, value); }

    public EquippableItem? Accessory { get => GetEquippedItem(ItemType.Accessory); set => EquipItem(ItemType.Accessory, value); }

    public CharacterSpecializationClass SpecializationClass { get => _points.SpecializationClass; set => _points.SpecializationClass = value; }

    public int StatPointsRemaining { get => _points.StatPointsRemaining; set => _points.StatPointsRemaining = value; }

    /// <summary>For the level-up screen, which empties the list.</summary>
    public List<CharacterSkill> NewSkillsUnlocked { get; set; } = [];

    public int HpPerDefensePoint { get; set; }

    /// <summary>HP before defense and gear.</summary>
    public int BaseMaxHpOffset { get; set; }

    public int BasePower { get => _points.BasePower; set => _points.BasePower = value; }
    public int BaseWisdom { get => _points.BaseWisdom; set => _points.BaseWisdom = value; }
    public int BaseDefense { get => _points.BaseDefense; set => _points.BaseDefense = value; }
    public int BaseAgility { get => _points.BaseAgility; set => _points.BaseAgility = value; }

    public Enchantment Enchantment { get => _points.Enchantment; set => _points.Enchantment = value; }
    public Enchantment EnchantmentTier2 { get => _points.EnchantmentTier2; set => _points.EnchantmentTier2 = value; }
    public Enchantment EnchantmentTier3 { get => _points.EnchantmentTier3; set => _points.EnchantmentTier3 = value; }
    public Enchantment EnchantmentTier4 { get => _points.EnchantmentTier4; set => _points.EnchantmentTier4 = value; }

    public int BonusDefense { get => _points.BonusDefense; set => _points.BonusDefense = value; }
    public int BonusPower { get => _points.BonusPower; set => _points.BonusPower = value; }
    public int BonusWisdom { get => _points.BonusWisdom; set => _points.BonusWisdom = value; }
    public int BonusAgility { get => _points.BonusAgility; set => _points.BonusAgility = value; }
    public int BonusHp { get => _points.BonusHp; set => _points.BonusHp = value; }
    public int BonusCritRate { get => _points.BonusCritRate; set => _points.BonusCritRate = value; }
    public int BonusMpRegen { get => _points.BonusMpRegen; set => _points.BonusMpRegen = value; }
    public int BonusSpeed { get => _points.BonusSpeed; set => _points.BonusSpeed = value; }
    public int BonusDodgeRate { get => _points.BonusDodgeRate; set => _points.BonusDodgeRate = value; }
    public int BonusBlockRate { get => _points.BonusBlockRate; set => _points.BonusBlockRate = value; }

    /// <summary>Never above <see cref="MaxHp"/> when it is set. Lost gear leaves it alone until then; so it is with MP.</summary>
    public int Hp
    {
        get;
        set => field = Math.Max(0, Math.Min(value, MaxHp));
    }

    /// <summary>Rage, for a berserker.</summary>
    public double Mp
    {
        get;
        set => field = Math.Max(0, Math.Min(value, MaxMp));
    }

    public int Power => Stat.Power.Whole(this, Full);
    public int Defense => Stat.Defense.Whole(this, Full);
    public int Wisdom => Stat.Wisdom.Whole(this, Full);
    public int Agility => Stat.Agility.Whole(this, Full);
    public int MaxHp => Stat.MaxHp.Whole(this, Full);
    public double MaxMp => MaxMpIn(Full);
    public double PhysicalDamage => Stat.PhysicalDamage.Exact(this, Full);
    public double MagicalDamage => Stat.MagicalDamage.Exact(this, Full);

    /// <summary>In percent, as all rates.</summary>
    public double CriticalHitRate => Stat.CriticalHitRate.Exact(this, Full);

    /// <summary>The damage of a critical hit, in percent of a plain one.</summary>
    public double CriticalHitMultiplier => Stat.CriticalHitMultiplier.Exact(this, Full);

    public double PhysicalDefense => Stat.PhysicalDefense.Exact(this, Full);
    public double MagicalDefense => Stat.MagicalDefense.Exact(this, Full);
    public double BlockRate => Stat.BlockRate.Exact(this, Full);

    /// <summary>The share of the damage that a block stops, in percent.</summary>
    public double BlockStrength => Stat.BlockStrength.Exact(this, Full);

    public double DodgeRate => Stat.DodgeRate.Exact(this, Full);
    public double Speed => Stat.Speed.Exact(this, Full);
    public double MpRegen => Stat.MpRegen.Exact(this, Full);

    /// <summary>The entry in the bag of the accessory that is worn.</summary>
    public InventoryItem? AccessoryInventoryItem => Accessory is { } accessory ? MainData.PlayerData.FindItem(accessory.Id) : null;

    /// <summary>Relics help the party, not its enemies.</summary>
    protected internal virtual bool IncludeRelics => true;

    protected internal virtual double BaseMaxMpOffset => 40;

    internal static ReadOnlySpan<ItemType> Slots => SLOTS;

    internal ReadOnlySpan<EquippableItem?> Gear => _gear;

    /// <summary>What a berserker's rage adds to the factor of all damage.</summary>
    internal float RageFactor => SpecializationClass == CharacterSpecializationClass.Berserker ? (float)Mp * DAMAGE_PER_RAGE : 0;

    /// <summary>What a multiplier adds to a factor of 1. One of 0 is not set.</summary>
    public static float GetActualMultiplierFromStatMultiplier(float statMultiplier) => statMultiplier > 0 ? statMultiplier - 1 : 0;

    public static int GetCountOfEnchantment(GameActor actor, Enchantment enchantment)
    {
        int count = 0;
        foreach (var held in (ReadOnlySpan<Enchantment>)[actor.Enchantment, actor.EnchantmentTier2, actor.EnchantmentTier3, actor.EnchantmentTier4])
            if (held == enchantment)
                count++;
        return count;
    }

    /// <summary>None also for what is no gear.</summary>
    public EquippableItem? GetEquippedItem(ItemType slot)
    {
        int index = Array.IndexOf(SLOTS, slot);
        return index < 0 ? null : _gear[index];
    }

    /// <summary>Gear that is worn stays in the bag, so nothing changes there.</summary>
    public void EquipItem(ItemType slot, EquippableItem? item)
    {
        int index = Array.IndexOf(SLOTS, slot);
        if (index >= 0)
            _gear[index] = item;
    }

    /// <summary>All the HP and MP that there is room for: so everybody walks the map, whatever they wear.</summary>
    public void Rest()
    {
        Hp = MaxHp;
        Mp = MaxMp;
    }

    private double MaxMpIn(StatView view) => SpecializationClass switch
    {
        CharacterSpecializationClass.Berserker => MOST_RAGE,
        CharacterSpecializationClass.Healer => 2 * Stat.MaxMp.Exact(this, view),
        _ => Stat.MaxMp.Exact(this, view),
    };
}
