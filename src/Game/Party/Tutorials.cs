/*
 * Numbers the hints; the player's record lists those viewed in TutorialsViewed, and reading an
 * enchantment scroll asks the map to show Enchantments.
 */
namespace Quillmere;

/// <summary>Hints that are shown once in a game.</summary>
public enum Tutorials
{
    None = 0,
    Combat = 1,
    Injuries = 2,
    Gathering = 3,
    Crafting = 4,
    Jump = 5,
    Crawl = 6,
    UpgradeStones = 7,
    UpgradingGear = 8,
    VampireProphecy = 9,
    Ults = 10,
    QuestMenu = 11,
    Taunt = 12,
    MiraEquipmentHint = 13,
    Teleporting = 14,
    AI = 15,
    Relics = 16,
    Enchantments = 17,
    SpecializationClassSelection = 18,
}
