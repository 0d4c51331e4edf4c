namespace Quillmere;

/// <summary>
/// What the player has and has done: the bag, the party, and what both have come by. The public fields are what a save
/// keeps; the members of the party are rebuilt from them.
/// </summary>
public sealed class PlayerData
{
    public const int STARTING_STAT_RESET_COST = 100;
    public const int MOST_OF_AN_ITEM = 99;

    /// <summary>Nobody is below it when the story is over.</summary>
    public const int LEVEL_AT_THE_END = 34;

    /// <summary>As a <see cref="Chapter"/>.</summary>
    internal const string EPILOGUE = "Epilogue";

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

    private readonly RelicShelf _relics = new();
    private readonly Bag _bag;
    private readonly RecipeBook _recipes;
    private readonly RobbedBelongings _robbed;

    public PlayerData()
    {
        _bag = new Bag(this, _relics);
        _recipes = new RecipeBook(this);
        _robbed = new RobbedBelongings(this);
    }

    /// <summary>Looks at its events again when something changes here.</summary>
    public GameMap? GameMap { get; set; }

    /// <summary>Shows what is new. It stays the map's screen while a battle has its own.</summary>
    public GameScreen? Screen { get; set; }

    /// <summary>Everyone who was ever in the party, in the order in which they came.</summary>
    public GameActor[] AllActors { get; private set; } = [];

    /// <summary>The leader first.</summary>
    public GameActor[] Party { get; private set; } = [];

    public bool HasRelicTalon => Has(Relic.Talon);
    public bool HasRelicArrowhead => Has(Relic.Arrowhead);
    public bool HasRelicScale => Has(Relic.Scale);
    public bool HasRelicScroll => Has(Relic.Scroll);
    public bool HasRelicQuill => Has(Relic.Quill);
    public bool HasRelicTablet => Has(Relic.Tablet);
    public bool HasRelicCodex => Has(Relic.Codex);
    public bool HasRelicCake => Has(Relic.Cake);
    public bool HasRelicBread => Has(Relic.Bread);
    public bool HasRelicCompass => Has(Relic.Compass);
    public bool HasRelicDoll => Has(Relic.Doll);
    public bool HasRelicHorn => Has(Relic.Horn);
    public bool HasRelicGoblet => Has(Relic.Goblet);
    public bool HasRelicCharm => Has(Relic.Charm);
    public bool HasRelicNecklace => Has(Relic.Necklace);
    public bool HasRelicPendant => Has(Relic.Pendant);
    public bool HasRelicLocket => Has(Relic.Locket);
    public bool HasRelicMedallion => Has(Relic.Medallion);
    public bool HasRelicSword => Has(Relic.Sword);
    public bool HasRelicBerries => Has(Relic.Berries);
    public bool HasEtherealApple => Has(Relic.EtherealApple);

    /// <summary>What part of the way to the next level one upgrade stone is worth.</summary>
    public int ExperienceForUpgradeStone
    {
        get
        {
            GameActor? highest = null;
            foreach (var actor in Party)
                if (highest == null || actor.Level >= highest.Level)
                    highest = actor;
            return highest == null ? 0 : highest.ExperienceForNextLevel / 4;
        }
    }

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
        _bag.Restore();
        _recipes.Restore();

        AllActors = Array.ConvertAll(PartySaveData, saved => new GameActor(saved));
        Party = Array.FindAll(AllActors, actor => PartyMembers.Contains(actor.ActorId));

        // Saved before they could hand out what a new level gives.
        GameTemp.LevelUpCharacters.AddRange(AllActors.Where(static actor => actor.StatPointsRemaining > 0));
    }

    public void AddActor(int actorId)
    {
        var actor = GetActor(actorId);
        if (Party.Contains(actor))
            return;
        Party = Party.Add(actor);
        RecheckEvents();
    }

    /// <summary>Levels and gear stay as they are until the member comes back.</summary>
    public void RemoveActor(int actorId)
    {
        if (FindActor(actorId) is not { } actor)
            return;
        Party = Party.Remove(actor);
        RecheckEvents();
    }

    public bool IsActorInParty(int actorId) => Array.Exists(Party, actor => actor.ActorId == actorId);

    /// <summary>Also someone who has yet to join.</summary>
    public GameActor GetActor(int actorId)
    {
        if (FindActor(actorId) is { } known)
            return known;
        var actor = new GameActor(actorId);
        AllActors = AllActors.Add(actor);
        return actor;
    }

    public void AddExperience(int amount)
    {
        Screen?.AddCornerNotification("+{0} Experience", longDuration: true, amount.ToString(PlayerSettings.CultureInfo));
        foreach (var actor in Party)
            actor.AddExperience(amount, skipLevelUpScreen: false);
    }

    public void AddScoutedEnemy(int enemyId)
    {
        if (!ScoutedEnemies.Contains(enemyId))
            ScoutedEnemies = ScoutedEnemies.Add(enemyId);
    }

    public void AddQuest(QuestStatus quest)
    {
        if (FindQuest(quest.QuestId) == null)
            Quests = Quests.Add(quest);
    }

    public void RemoveQuest(QuestStatus quest) => Quests = Quests.Remove(quest);

    public bool IsQuestCompleted(int questId) => FindQuest(questId) is { Completed: true };

    public void IncreaseStatResetCost() => StatResetCost *= 3;

    public InventoryItem? FindItem(int itemId) => _bag.Find(itemId);

    public int TotalOfItem(int itemId) => _bag.TotalOf(itemId);

    /// <summary>How many members of the party wear it.</summary>
    public int TotalOfItemEquipped(int itemId)
    {
        int total = 0;
        foreach (var actor in Party)
            if (actor.Wears(itemId))
                total++;
        return total;
    }

    /// <summary>For how many times there are materials in the bag.</summary>
    public int TimesCraftable(CraftingRecipe recipe)
    {
        int times = int.MaxValue;
        foreach (var component in recipe.Components)
            if (component.Quantity > 0)
                times = Math.Min(times, TotalOfItem(component.ItemId) / component.Quantity);
        return times;
    }

    public bool HasDiscoveredItem(int itemId) => DiscoveredItems.Contains(itemId);

    /// <summary>Puts items into the bag, up to 99 of each. Scrolls are read at once instead.</summary>
    /// <returns>False when there is nothing to add.</returns>
    public bool AddItem(int itemId, int quantity, bool dontShowNewRecipeNotification = false) =>
        RecipeBook.IsScroll(itemId) ? _recipes.Read(itemId, showNewRecipes: !dontShowNewRecipeNotification) : _bag.Add(itemId, quantity);

    /// <summary>Taking more than there is takes all.</summary>
    public void RemoveItem(int itemId, int quantity) => _bag.Remove(itemId, quantity);

    /// <returns>False when it was known already.</returns>
    public bool AddCraftingRecipe(int id) => _recipes.Add(id);

    /// <summary>Whether the stone's owner has as many as there are skills left to upgrade.</summary>
    public bool ItemIsUnneededUpgradeStone(int itemId) =>
        Array.Find(Party, actor => actor.UpgradeStone == itemId) is { } owner
        && TotalOfItem(itemId) >= owner.Skills.Count(skill => !skill.IsUltimate && !skill.Upgraded);

    /// <summary>Whether it makes skills better, and somebody has one left for it. What is left over can be sold.</summary>
    public bool ItemIsNeededForSkills(int itemId) => itemId switch
    {
        GameActor.AUGMENTATION_STONE => Array.Exists(AllActors, static actor => Array.Exists(actor.Skills, static skill => skill.ActiveAugmentation == null)),
        >= Bag.FIRST_UPGRADE_STONE and <= Bag.LAST_UPGRADE_STONE => Array.Find(AllActors, actor => actor.UpgradeStone == itemId) is not { } owner
            || Array.Exists(owner.Skills, static skill => !skill.IsUltimate && !skill.Upgraded),
        _ => false,
    };

    /// <summary>Whether it is a scroll with nothing new on it.</summary>
    public bool ItemIsRecipeAndPlayerAlreadyHasIt(int itemId) => _recipes.HasRead(itemId);

    /// <summary>The story takes the party's things away.</summary>
    /// <param name="specificActorName">Takes only what this member of the party wears. Empty: everything, from everyone.</param>
    public void RemoveInventory(string specificActorName = "")
    {
        RecheckEvents();
        _robbed.Take(specificActorName);
    }

    /// <param name="specificActorName">Only to this member of the party. Empty: everything, to everyone.</param>
    public void RestoreInventory(string specificActorName = "")
    {
        RecheckEvents();
        _robbed.GiveBack(specificActorName);
    }

    /// <summary>Takes weapon, shield, helmet and armor off. The accessory stays.</summary>
    public void StashActorEquipment(GameActor actor) => _robbed.TakeFrom(actor);

    public void UnstashActorEquipment(GameActor actor) => _robbed.GiveBackTo(actor);

    public bool Has(Relic relic) => _relics.Has(relic);

    /// <summary>To be called when the number of an item has changed.</summary>
    public void UpdateRelics(int itemId) => _bag.UpdateRelics(itemId);

    /// <summary>Tells scripts of the items that their quests are about. To be called when the number of one has changed.</summary>
    public void UpdateQuestItems(int itemId) => _bag.UpdateQuestItems(itemId);

    private GameActor? FindActor(int actorId) => Array.Find(AllActors, actor => actor.ActorId == actorId);

    private QuestStatus? FindQuest(int questId) => Array.Find(Quests, quest => quest.QuestId == questId);

    private void RecheckEvents() => GameMap?.RecheckEventTriggers = true;
}
