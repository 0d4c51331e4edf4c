namespace Quillmere;

/// <summary>What the player has and has done. The fields are what a save keeps.</summary>
public sealed class PlayerData
{
    public const int STARTING_STAT_RESET_COST = 100;

    public ElvenArtifactStatus ElvenArtifactStatus;
    public bool ExpertModeAchievementIneligible;
    public int StatResetCost = STARTING_STAT_RESET_COST;
    public int Gold;
    public bool LearnedTier1Potions;
    public bool LearnedTier2Potions;
    public bool LearnedTier3Potions;
    public bool LearnedTier4Potions;
    public int DiveCount;
    public Tutorials[] TutorialsViewed = [];
    public InventoryItem[] Items = [];

    /// <summary>Set aside while the story takes the bag away.</summary>
    public InventoryItem[] TemporarilyRemovedItems = [];

    public StashedEquipment[] StashedEquipment = [];
    public QuestStatus[] Quests = [];
    public int[] CraftingRecipes = [];
    public int[] ScoutedEnemies = [];
    public int[] DiscoveredItems = [];
    public string Chapter = "0";
    public GameActorSaveData[] PartySaveData = [];

    /// <summary>Who of them is in the party now.</summary>
    public int[] PartyMembers = [];

    public DifficultyMode DifficultyMode;
    public bool MapDisabled;
    public bool CraftingDisabled;
    public bool SkillsDisabled;
    public bool StatusDisabled;
    public bool ItemsDisabled;
    public bool CrawlingDisabled;
    public bool SwimmingDisabled;
    public bool WadingDisabled;
    public bool ActionsDisabled;
    public bool FlyingDisabled;
    public bool AutosaveDisabled;
    public bool IsEpilogue;
    public double UltBarChargePercentage;
}
