/*
 * Supplies the labels, progress messages and questions for crafting and enchanting; the two
 * questions need a name in {0} before they are shown.
 */
namespace Quillmere;

/// <summary>The workbench and the enchanter.</summary>
public static class CraftingMenuText
{
    public const string EmptyEquipmentSlotLabel = "None";
    public const string Tier1Label = "l";
    public const string Tier2Label = "ll";
    public const string Tier3Label = "lll";
    public const string Tier4Label = "lV";
    public const string Tier5Label = "V";
    public const string Tier6Label = "Vl";
    public const string CraftingInProgressMessage = "Crafting...";
    public const string EnchantingInProgressMessage = "Enchanting...";
    public const string QuantityLabel = "Quantity:";
    public const string ApplyEnchantmentConfirmation = "Enchant with {0}?";
    public const string CraftItemConfirmation = "Craft {0}?";
}
