/*
 * Start-up choices for developers, read from the optional gameConfiguration file through
 * GameConfigurationContainer. It is plain data without an id, and Database holds no table for it.
 * A new instance has all flags off, all numbers at 0 and an empty folder path.
 */
namespace Quillmere;

/// <summary>How developers start the game. Without any of it the game starts as players know it.</summary>
public sealed class GameConfiguration
{
    public string SourceProjectFolderPath = "";
    public bool StartByVendor;
    public bool StartWithAllItems;
    public int AmountOfEachItem;
    public bool StartWithAllQuestItems;
    public bool StartWithAllSkillStones;
    public bool StartWithAllRecipes;
    public bool StartWithAllQuests;
    /// <summary>
    /// Off in a new instance like the other flags, so a configuration that wants the messages has
    /// to say so.
    /// </summary>
    public bool ShowTutorialMessages;
    public bool CullMapMeshes;
    public bool SkipSplashScreen;
    public bool SkipTitleScreen;
    public int StartMapId;
    public int StartMapTileX;
    public int StartMapTileY;
    public bool DebugQuestMenu;
    public bool DebugShopMenu;
    public bool DebugCraftingMenu;
    public bool DebugItemMenu;
    public bool DebugSettingsMenu;
    public bool DebugSkillsMenu;
    public bool DebugStatusMenu;
    public bool DebugMapMenu;
    public bool DebugTeleportMenu;
    public bool DebugPartyMenu;
    public bool BattleTest;
    public DifficultyMode BattleTestDifficultyMode;
    public bool BattleAutoScoutEverything;
    public int BattleTestTroopId;
    public int PlayerPresetsId;
}
