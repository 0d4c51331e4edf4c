/*
 * The record for whatever can be carried, with the list of item kinds and a few values worked out
 * from its fields. ItemType decides whether a thing can be worn, Tier gives the numeral to show,
 * and SpriteColumn and SpriteRow lead through GetIconRect to a cell of the icon sheet. The
 * worked-out values are computed anew at each call and change nothing, so they follow the fields
 * as loaded.
 */
using System.ComponentModel;

namespace Quillmere;

/// <summary>Kinds 1 to 5 are worn, each in a place of its own.</summary>
public enum ItemType
{
    None = 0,
    /// <summary>
    /// Weapon to Accessory must remain an unbroken run, because IsEquippable tests only its two
    /// ends. A kind numbered between them would count as worn.
    /// </summary>
    [Description("Weapons")] Weapon = 1,
    [Description("Offhands")] Offhand = 2,
    Armor = 3,
    [Description("Helmets")] Helm = 4,
    [Description("Accessories")] Accessory = 5,
    [Description("Potions")] Medicine = 6,
    /// <summary>
    /// The numbers 7 to 10 are not assigned, so a loop over the kinds can't simply count upwards.
    /// </summary>
    [Description("Crafting Materials")] Crafting = 11,
    [Description("Quest Items")] Quest = 12,
    Buyback = 13,
    Enchanting = 14,
    [Description("Relics")] Relic = 15,
    [Description("Recipes")] Recipe = 16,
    Treasure = 17,
}

/// <summary>Anything that can be carried, worn or not.</summary>
public sealed class EquippableItem : IRecord
{
    public const int ITEM_ICON_WIDTH = 16;
    public const int ITEM_ICON_HEIGHT = 11;
    /// <summary>
    /// Needed to turn a row into a height on the sheet: 22 rows of 11 pixels make 242. A sheet with
    /// more rows needs this number changed, or all icons shift.
    /// </summary>
    public const int TOTAL_ITEM_ICON_SPRITESHEET_ROWS = 22;

    /// <summary>Things come in tiers from 1 on.</summary>
    public const int BEST_TIER = 4;

    /// <summary>
    /// Column 12 and row 7 lead to x = 12 * 16 = 192 and y = (22 - 1 - 7) * 11 = 154.
    /// </summary>
    private const int EMPTY_ICON_COLUMN = 12;
    private const int EMPTY_ICON_ROW = 7;

    /// <summary>
    /// The tier is the index, so the empty text at 0 must stay in place. Tier 4 gives "lV"; tier 7
    /// is past the end and TierDisplayText returns an empty text instead of failing.
    /// </summary>
    private static readonly string[] TIER_TEXTS = ["", "l", "ll", "lll", "lV", "V", "Vl"];

    public int Id;
    public string EditorName = "";
    public int BattleAnimationId;
    public int BattleAnimationPayloadFrame;
    public bool BattleAnimationIsScreenScope;
    public int SpriteRow;
    public int SpriteColumn;
    public string Name = "";
    public string Abbreviation = "";
    public string[] CraftingMatsModalAbbreviationLines = [];
    public string[] BattleDescriptionLines = [];
    public string[] ItemMenuDescriptionLines = [];
    public string[] ShopMenuDescriptionLines = [];
    public string[] CraftingMenuDescriptionLines = [];
    public string SpecialStatDescription = "";
    public string NameForImporter = "";
    public string AbbreviationForImporter = "";
    public string[] CraftingMatsModalAbbreviationLinesForImporter = [];
    public string[] BattleDescriptionLinesForImporter = [];
    public string[] ItemMenuDescriptionLinesForImporter = [];
    public string[] ShopMenuDescriptionLinesForImporter = [];
    public string[] CraftingMenuDescriptionLinesForImporter = [];
    public string SpecialStatDescriptionForImporter = "";
    public ItemType ItemType;
    public int Subsort;
    public bool CannotBeUnequipped;
    public int Agility;
    public int Defense;
    public int Power;
    public int Wisdom;
    public int MaxHp;
    public int MaxMp;
    public int Damage;
    public int CriticalHitRate;
    public int CriticalHitMultiplier;
    public int PhysicalDefense;
    public int MagicalDefense;
    public int BlockRate;
    public int BlockStrength;
    public int DodgeRate;
    public int Speed;
    public int MpRegen;
    public int BuyValue;
    public int SellValue;
    public int SwitchId;
    public bool DuvoCannotUse;
    public bool AldricCannotUse;
    public bool CorinCannotUse;
    public bool MiraCannotUse;
    public CharacterBaseClass IntendedUser;
    public int Tier;
    public bool UsableInCombat;
    public bool UsableOutsideOfCombat;
    public int HpRestoreAmount;
    public int HpRestorePercentage;
    public int MpRestoreAmount;
    public int MpRestorePercentage;
    public bool AffectsAllAllies;
    public bool RevivesAllies;
    public int DurationInTurns;
    public bool CuresDebuffs;
    public int AnimationId;
    public bool ChangeIsPermanent;
    public SkillScope Scope;
    /// <summary>
    /// Empty unless the data fills it, in which case it bars actors by number, apart from the four
    /// flags above.
    /// </summary>
    public int[] ActorsThatCannotEquipThisItem = [];

    int IRecord.Id => Id;

    public static Rect EmptyIconRect => GetIconRect(EMPTY_ICON_COLUMN, EMPTY_ICON_ROW);

    /// <summary>
    /// GetIconRect takes the column first, while the fields are declared row first. Swapping the
    /// two still compiles and picks another icon.
    /// </summary>
    public Rect SpriteRect => GetIconRect(SpriteColumn, SpriteRow);

    /// <summary>A Roman number with a small "l" for each one; empty for gear outside the six tiers.</summary>
    public string TierDisplayText => Tier > 0 && Tier < TIER_TEXTS.Length ? TIER_TEXTS[Tier] : "";

    /// <summary>
    /// True for kinds 1 to 5: Accessory (5) passes, while Medicine (6) and None (0) don't.
    /// </summary>
    public bool IsEquippable => ItemType is >= ItemType.Weapon and <= ItemType.Accessory;

    /// <summary>A cell of the icon sheet, whose first row is the top one.</summary>
    public static Rect GetIconRect(int column, int row) => new(
        column * ITEM_ICON_WIDTH,
        (TOTAL_ITEM_ICON_SPRITESHEET_ROWS - 1 - row) * ITEM_ICON_HEIGHT,
        ITEM_ICON_WIDTH,
        ITEM_ICON_HEIGHT);
}
