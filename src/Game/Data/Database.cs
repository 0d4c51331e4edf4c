namespace Quillmere;

/// <summary>
/// Everything about the game's world that never changes while it runs. All callers share the same records and leave them
/// as they are. Each file is read when its first record is asked for.
/// </summary>
public static class Database
{
    private static readonly DataTable<CommonEventsContainer, CommonEvent> _commonEvents = new();
    private static readonly DataTable<ChipsetsContainer, Chipset> _chipsets = new();
    private static readonly DataTable<ActorsContainer, Actor> _actors = new();
    private static readonly DataTable<SkillsContainer, Skill> _skills = new();
    private static readonly DataTable<MapSettingsContainer, MapSettings> _mapSettings = new();
    private static readonly DataTable<PlayerPresetsContainer, PlayerPreset> _playerPresets = new();
    private static readonly DataTable<GatheringNodesContainer, GatheringNode> _gatheringNodes = new();
    private static readonly DataTable<BattlerAnimationsContainer, BattlerAnimation> _battlerAnimations = new();
    private static readonly DataTable<AnimationsContainer, Animation> _animations = new();
    private static readonly DataTable<QuestsContainer, Quest> _quests = new();
    private static readonly DataTable<CraftingRecipesContainer, CraftingRecipe> _craftingRecipes = new();
    private static readonly DataTable<ItemsContainer, EquippableItem> _items = new();
    private static readonly DataTable<EnemiesContainer, EnemyInfo> _enemies = new();
    private static readonly DataTable<TroopsContainer, Troop> _troops = new();
    private static readonly DataTable<VendorInventoriesContainer, VendorInventory> _vendorInventories = new();

    // In the order in which a starting game asks for them.
    private static readonly IDataTable[] _all =
    [
        _commonEvents, _actors, _skills, _items, _mapSettings, _chipsets, _gatheringNodes, _animations, _battlerAnimations,
        _quests, _craftingRecipes, _enemies, _troops, _vendorInventories, _playerPresets,
    ];

    public static Chipset[] Chipsets => _chipsets.Records;

    /// <summary>The common event with id n stands at n - 1; so do the animations.</summary>
    public static CommonEvent[] CommonEvents => _commonEvents.Records;

    public static Actor[] Actors => _actors.Records;

    public static Skill[] Skills => _skills.Records;

    public static MapSettings[] MapSettings => _mapSettings.Records;

    public static PlayerPreset[] PlayerPresets => _playerPresets.Records;

    public static GatheringNode[] GatheringNodes => _gatheringNodes.Records;

    public static BattlerAnimation[] BattlerAnimations => _battlerAnimations.Records;

    public static Animation[] Animations => _animations.Records;

    public static Quest[] Quests => _quests.Records;

    public static CraftingRecipe[] CraftingRecipes => _craftingRecipes.Records;

    public static EquippableItem[] Items => _items.Records;

    public static EnemyInfo[] Enemies => _enemies.Records;

    public static Troop[] Troops => _troops.Records;

    public static VendorInventory[] VendorInventories => _vendorInventories.Records;

    /// <summary>Reads all files now rather than in the middle of something. May run beside other work.</summary>
    public static void Initialize()
    {
        foreach (var table in _all)
            table.Fill();
    }

    internal static void StartOver()
    {
        foreach (var table in _all)
            table.Forget();
    }
}
