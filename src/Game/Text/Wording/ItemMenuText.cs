/*
 * Supplies the names of the item tabs, in full and shortened, and the labels for six tiers. Full
 * and shortened names are separate constants, so rewording a tab may mean changing both.
 */
namespace Quillmere;

/// <summary>The tabs of the item menu.</summary>
public static class ItemMenuText
{
    public const string TabLabel_AllItems = "All Items";
    public const string TabLabel_Potions = "Potions";
    public const string TabLabel_QuestItems = "Quest Items";
    public const string TabLabel_CraftingMaterials = "Crafting Materials";
    public const string TabLabel_EnchantingMaterials = "Enchanting Materials";
    public const string TabLabel_Relics = "Relics";
    public const string TabLabel_Treasure = "Treasure";
    /// <summary>
    /// Only four tabs have a short form. Potions, Relics and Treasure have none, so a narrow layout
    /// has to use their full names.
    /// </summary>
    public const string TabLabel_Abbreviated_AllItems = "All";
    public const string TabLabel_Abbreviated_QuestItems = "Quest";
    public const string TabLabel_Abbreviated_CraftingMaterials = "Crafting";
    public const string TabLabel_Abbreviated_EnchantingMaterials = "Enchanting";
    public const string Tier1Label = "Tier l";
    public const string Tier2Label = "Tier ll";
    public const string Tier3Label = "Tier lll";
    public const string Tier4Label = "Tier lV";
    public const string Tier5Label = "Tier V";
    public const string Tier6Label = "Tier Vl";
}
