/*
 * Recipes and the two lists of numbers they draw on: the craft that makes a thing and the
 * enchantment it may carry. A CraftingRecipe names its product by item id, and each of its
 * components pairs an item id with the quantity that goes in. The records are read through
 * CraftingRecipesContainer and handed out by Database as one shared array, so a change made to one
 * of them would show everywhere.
 */
using System.ComponentModel;

namespace Quillmere;

public enum CraftingProcess { Alchemy = 0, Smithing = 1, Carpentry = 2, Leatherworking = 3, Clothcraft = 4, Goldsmithing = 5 }

/// <summary>
/// The numbers are written out, so members can be moved without changing what a stored number
/// means. The description differs from the name, as PoisonII reads "Corruption ll", and its
/// numerals use a small l for each one. Greed and Placeholder have no description, so code that
/// looks for the attribute must cope with its absence.
/// </summary>
public enum Enchantment
{
    None = 0,
    [Description("Knowledge l")] WisdomI = 1,
    [Description("Knowledge ll")] WisdomII = 2,
    [Description("Quickness l")] SpeedI = 3,
    [Description("Quickness ll")] SpeedII = 4,
    [Description("Corruption l")] Poison = 5,
    [Description("Corruption ll")] PoisonII = 6,
    [Description("Immortality l")] HPI = 7,
    [Description("Immortality ll")] HPII = 8,
    [Description("Immortality lll")] HPIII = 9,
    [Description("Immortality lV")] HPIV = 10,
    [Description("Invulnerability l")] DefenseI = 11,
    [Description("Invulnerability ll")] DefenseII = 12,
    [Description("Impenetrability l")] BlockRateI = 13,
    [Description("Impenetrability ll")] BlockRateII = 14,
    [Description("Deadly Strikes l")] CritI = 15,
    [Description("Deadly Strikes ll")] CritII = 16,
    [Description("Deadly Strikes lll")] CritIII = 17,
    [Description("Shocking")] Lightning = 18,
    [Description("Luck")] Droprate = 19,
    [Description("Enlightenment")] Expgain = 20,
    [Description("Siphoning l")] LifeLeechI = 21,
    [Description("Siphoning ll")] LifeLeechII = 22,
    [Description("Power l")] DamageI = 23,
    [Description("Power ll")] DamageII = 24,
    [Description("Refreshment l")] MPRegenI = 25,
    [Description("Refreshment ll")] MPRegenII = 26,
    [Description("Anticipation")] FirstStrike = 27,
    [Description("Freezing")] Ice = 28,
    [Description("Ethereality")] Dodge = 29,
    [Description("Abyssal Taint")] Abyss = 30,
    [Description("Scorching")] Fire = 31,
    [Description("Divine Blessing")] Blessed = 32,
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

    /// <summary>
    /// A field can't fulfil an interface, and a public property of the same name would clash with
    /// it, so the id is passed on explicitly.
    /// </summary>
    int IRecord.Id => Id;
}

public sealed class CraftingRecipeComponent
{
    public int ItemId;
    public int Quantity;
}
