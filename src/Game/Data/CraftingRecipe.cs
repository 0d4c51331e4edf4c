namespace Quillmere;

public enum CraftingProcess { Alchemy = 0, Smithing = 1, Carpentry = 2, Leatherworking = 3, Clothcraft = 4, Goldsmithing = 5 }

public enum Enchantment
{
    None = 0,
    WisdomI = 1,
    WisdomII = 2,
    SpeedI = 3,
    SpeedII = 4,
    Poison = 5,
    PoisonII = 6,
    HPI = 7,
    HPII = 8,
    HPIII = 9,
    HPIV = 10,
    DefenseI = 11,
    DefenseII = 12,
    BlockRateI = 13,
    BlockRateII = 14,
    CritI = 15,
    CritII = 16,
    CritIII = 17,
    Lightning = 18,
    Droprate = 19,
    Expgain = 20,
    LifeLeechI = 21,
    LifeLeechII = 22,
    DamageI = 23,
    DamageII = 24,
    MPRegenI = 25,
    MPRegenII = 26,
    FirstStrike = 27,
    Ice = 28,
    Dodge = 29,
    Abyss = 30,
    Fire = 31,
    Blessed = 32,
    Greed = 33,
    Placeholder = 34,
}

/// <summary>What can be made of what.</summary>
public sealed class CraftingRecipe : IRecord
{
    public int Id;
    public int Tier;

    /// <summary>The kind of the product. Recipes for medicine are learned a whole tier at a time.</summary>
    public ItemType ItemType;

    public CraftingProcess CraftingProcess;
    public CharacterBaseClass IntendedUser;

    /// <summary>The product; for an enchantment, the item that stands for it.</summary>
    public int ItemId;

    public Enchantment Enchantment;
    public CraftingRecipeComponent[] Components = [];

    int IRecord.Id => Id;
}

public sealed class CraftingRecipeComponent
{
    public int ItemId;
    public int Quantity;
}
