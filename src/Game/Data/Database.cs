namespace Quillmere;

/// <summary>
/// Everything about the game's world that never changes while it runs. All callers share the same records and leave them
/// as they are. The files are read when the first record is asked for.
/// </summary>
public static class Database
{
    private static Tables? _tables;

    public static Chipset[] Chipsets => Loaded.Chipsets;

    /// <summary>The common event with id n stands at n - 1; so do the animations.</summary>
    public static CommonEvent[] CommonEvents => Loaded.CommonEvents;

    public static Actor[] Actors => Loaded.Actors;

    public static Skill[] Skills => Loaded.Skills;

    public static MapSettings[] MapSettings => Loaded.MapSettings;

    public static PlayerPreset[] PlayerPresets => Loaded.PlayerPresets;

    public static GatheringNode[] GatheringNodes => Loaded.GatheringNodes;

    public static BattlerAnimation[] BattlerAnimations => Loaded.BattlerAnimations;

    public static Animation[] Animations => Loaded.Animations;

    public static Quest[] Quests => Loaded.Quests;

    public static CraftingRecipe[] CraftingRecipes => Loaded.CraftingRecipes;

    public static EquippableItem[] Items => Loaded.Items;

    public static EnemyInfo[] Enemies => Loaded.Enemies;

    public static Troop[] Troops => Loaded.Troops;

    public static VendorInventory[] VendorInventories => Loaded.VendorInventories;

    // Not a static constructor: a damaged file would be named once and then hide behind "type initializer" for good.
    private static Tables Loaded => _tables ??= new Tables();

    /// <summary>Reads the files now rather than in the middle of something.</summary>
    public static void Initialize() => _ = Loaded;

    internal static void StartOver() => _tables = null;

    private sealed class Tables
    {
        public readonly Chipset[] Chipsets = new ChipsetsContainer().LoadFromDisk().Data;
        public readonly CommonEvent[] CommonEvents = new CommonEventsContainer().LoadFromDisk().Data;
        public readonly Actor[] Actors = new ActorsContainer().LoadFromDisk().Data;
        public readonly Skill[] Skills = new SkillsContainer().LoadFromDisk().Data;
        public readonly MapSettings[] MapSettings = new MapSettingsContainer().LoadFromDisk().Data;
        public readonly PlayerPreset[] PlayerPresets = new PlayerPresetsContainer().LoadFromDisk().Data;
        public readonly GatheringNode[] GatheringNodes = new GatheringNodesContainer().LoadFromDisk().Data;
        public readonly BattlerAnimation[] BattlerAnimations = new BattlerAnimationsContainer().LoadFromDisk().Data;
        public readonly Animation[] Animations = new AnimationsContainer().LoadFromDisk().Data;
        public readonly Quest[] Quests = new QuestsContainer().LoadFromDisk().Data;
        public readonly CraftingRecipe[] CraftingRecipes = new CraftingRecipesContainer().LoadFromDisk().Data;
        public readonly EquippableItem[] Items = new ItemsContainer().LoadFromDisk().Data;
        public readonly EnemyInfo[] Enemies = new EnemiesContainer().LoadFromDisk().Data;
        public readonly Troop[] Troops = new TroopsContainer().LoadFromDisk().Data;
        public readonly VendorInventory[] VendorInventories = new VendorInventoriesContainer().LoadFromDisk().Data;
    }
}
