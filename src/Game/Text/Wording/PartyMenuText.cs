/*
 * Supplies the entries of the pause menu and the label before the party's coins. The entries are
 * captions only; what choosing one does is decided by the code that shows them.
 */
namespace Quillmere;

/// <summary>The pause menu.</summary>
public static class PartyMenuText
{
    public const string MenuOptionQuests = "Quests";
    public const string MenuOptionItems = "Items";
    public const string MenuOptionCrafting = "Crafting";
    public const string MenuOptionSkills = "Skills";
    public const string MenuOptionStatus = "Status";
    public const string MenuOptionMap = "Map";
    public const string MenuOptionSave = "Save";
    public const string MenuOptionSettings = "Settings";
    public const string MenuOptionQuit = "Quit";
    public const string CoinsLabel = "Coins:";
}
