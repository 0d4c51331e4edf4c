namespace Quillmere;

/// <summary>
/// What the player has and has done. The fields are what a save keeps; the members of the party are rebuilt from them.
/// Bag, relics, gear taken away and party have files of their own.
/// </summary>
public sealed partial class PlayerData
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

    /// <summary>Looks at its events again when something changes here.</summary>
    public GameMap? GameMap { get; set; }

    /// <summary>Shows what is new. It stays the map's screen while a battle has its own.</summary>
    public GameScreen? Screen { get; set; }

    /// <summary>Writes the members of the party into the save tree.</summary>
    public void PrepareSave()
    {
        PartySaveData = Array.ConvertAll(AllActors, actor => actor.GetSaveData());
        PartyMembers = Array.ConvertAll(Party, actor => actor.ActorId);
    }

    /// <summary>Rebuilds what a save does not keep, after its switches and variables are in place.</summary>
    public void LoadFromSave(GameScreen screen, GameMap gameMap)
    {
        Screen = screen;
        GameMap = gameMap;
        if (StatResetCost == 0)
            StatResetCost = STARTING_STAT_RESET_COST;

        // Before the members: relics raise their HP.
        RestoreItems();
        RestoreRecipes();

        AllActors = Array.ConvertAll(PartySaveData, saved => new GameActor(saved));
        Party = Array.FindAll(AllActors, actor => PartyMembers.Contains(actor.ActorId));

        // Saved before they could hand out what a new level gives.
        GameTemp.LevelUpCharacters.AddRange(AllActors.Where(static actor => actor.StatPointsRemaining > 0));
    }
}
