/*
 * Takes developers straight to a map, a fight or a menu, as the game configuration wishes.
 * StartQuickly walks a table that pairs conditions with actions and runs the first action whose
 * condition holds; its result tells PlayerSettings.Run whether the splash screen is still needed.
 * The actions first fill MainData with what their scene needs, such as party, items, recipes or
 * quests, and then open the scene through OpenAtOnce. PlayerSettings also forwards its public
 * debug calls here, so these methods may run without the table.
 */
namespace Quillmere;

/// <summary>Developers go straight to where they work, with the party and the bag that "gameConfiguration" asks for.</summary>
internal static class QuickStarts
{
    private const int VENDOR_MAP = MapIds.POST_ROAD, VENDOR_X = 10, VENDOR_Y = 89;
    private const int TEST_VENDOR = 28;
    private const int TEST_GOLD = 5000;

    // The first whose condition holds.
    private static readonly (Func<GameConfiguration, bool> Condition, Action<GameConfiguration> Start)[] QUICK_STARTS =
    [
        (static wish => wish.StartByVendor, static wish => DebugStartOnMap(wish.PlayerPresetsId, VENDOR_MAP, VENDOR_X, VENDOR_Y)),
        (static wish => wish is { BattleTest: true, BattleTestTroopId: >= 1 },
            static wish => BattleTest(wish.PlayerPresetsId, wish.BattleTestTroopId, wish.BattleAutoScoutEverything, wish.BattleTestDifficultyMode)),
        (static wish => wish.DebugQuestMenu, static _ =>
        {
            DebugAddQuests();
            OpenAtOnce(new QuestMenu());
        }),
        (static wish => wish.DebugShopMenu, static wish => OpenWithParty(wish, static () =>
        {
            MainData.PlayerData.LearnedTier1Potions = true;
            return new ShopMenu(0, 0, TEST_VENDOR);
        })),
        (static wish => wish.DebugMapMenu, static _ => OpenAtOnce(new MapMenu())),
        (static wish => wish.DebugPartyMenu, static wish => OpenWithParty(wish, static () => new PartyMenu())),
        (static wish => wish.DebugStatusMenu, static wish => OpenWithParty(wish, static () => new StatusMenu())),
        (static wish => wish.DebugTeleportMenu, static _ =>
        {
            // Both ends of the range belong to it, so the last teleporter is unlocked too.
            for (int id = MainData.FIRST_TELEPORTER_VARIABLE; id <= MainData.LAST_TELEPORTER_VARIABLE; id++)
                MainData.SetVariable(id, MainData.TELEPORTER_UNLOCKED);
            OpenAtOnce(new TeleportMenu(1));
        }),
        (static wish => wish.DebugCraftingMenu, static wish => OpenWithParty(wish, static () =>
        {
            DebugAddRecipes();
            return new CraftingMenu();
        })),
        (static wish => wish.DebugItemMenu, static wish => OpenWithParty(wish, static () => new ItemMenu())),
        (static wish => wish.DebugSettingsMenu, static _ => OpenAtOnce(new SettingsMenu())),
        (static wish => wish.DebugSkillsMenu, static wish => OpenWithParty(wish, static () => new SkillsMenu())),
        (static wish => wish is { SkipTitleScreen: true, StartMapId: >= 1 },
            static wish => DebugStartOnMap(wish.PlayerPresetsId, wish.StartMapId, wish.StartMapTileX, wish.StartMapTileY)),
    ];

    /// <returns>False when nobody wants to be anywhere at once.</returns>
    internal static bool StartQuickly()
    {
        var wish = PlayerSettings.GameConfiguration;
        foreach (var (condition, start) in QUICK_STARTS)
        {
            // The order of the table decides when several wishes are set: StartByVendor together
            // with DebugMapMenu leads to the vendor's map, and the menu is not looked at.
            if (!condition(wish))
                continue;
            start(wish);
            return true;
        }
        return false;
    }

    internal static void DebugStartOnMap(int playerPresetsId, int mapId, int tileX, int tileY)
    {
        if (!PlayerSettings.GameConfiguration.ShowTutorialMessages)
            DebugDisableTutorials();
        DebugPopulateParty(playerPresetsId);
        DebugAddItems();
        DebugAddRecipes();
        DebugAddQuests();
        MainData.PlayerData.AutosaveDisabled = true;
        MainData.PlaythroughId = Dice.NewGuid().ToString();
        MainData.GamePlayer.BlinkingEnabled = true;
        // EnterMap needs the GameMap that PlayerSettings.Run makes before it asks for a quick
        // start. An unknown id throws here, when party and bag are already filled but no scene has
        // been opened.
        var scene = PlayerSettings.EnterMap(PlayerSettings.LoadMap(mapId) ?? throw new InvalidDataException($"There is no map {mapId}."), tileX, tileY);
        MainData.SetSwitch(Flight.FLYING_UNLOCKED_SWITCH_ID, true);
        OpenAtOnce(scene);
    }

    internal static void BattleTest(int playerPresetsId, int battleTestTroopId, bool battleAutoScoutEverything, DifficultyMode difficultyMode)
    {
        DebugDisableTutorials();
        DebugPopulateParty(playerPresetsId);
        DebugAddItems();
        if (battleAutoScoutEverything)
            MainData.PlayerData.ScoutedEnemies = Array.ConvertAll(Database.Enemies, static enemy => enemy.Id);
        MainData.PlayerData.DifficultyMode = difficultyMode;
        OpenAtOnce(new BattleScene(Database.Troops.Find(battleTestTroopId) ?? throw new InvalidDataException($"There is no troop {battleTestTroopId}.")));
    }

    internal static void DebugDisableTutorials() => MainData.PlayerData.TutorialsViewed = Enum.GetValues<Tutorials>();

    /// <param name="presetId">0: only the first actor.</param>
    internal static void DebugPopulateParty(int presetId)
    {
        // Has to come before AddActor, because it decides how whoever joins is made. It stays on
        // afterwards, so later joiners follow the preset too.
        PlayerSettings.UsePlayerPresets = true;
        if (presetId <= 0)
        {
            MainData.PlayerData.AddActor(1);
            return;
        }
        var preset = Database.PlayerPresets.Find(presetId) ?? throw new InvalidDataException($"There is no party preset {presetId}.");
        // The wanted name may be just a part of the actor's, in the same case, and the first match
        // in database order joins: "Ann" takes "Anna" or "Annika", whichever stands first. A name
        // without a match is passed over silently.
        foreach (var wanted in preset.CharacterPresets)
            if (wanted.IncludeActor && Array.Find(Database.Actors, actor => actor.Name.Contains(wanted.ActorName, StringComparison.Ordinal)) is { } actor)
                MainData.PlayerData.AddActor(actor.Id);
    }

    private static void OpenAtOnce(GameScene scene) =>
        GameScene.ReplaceAllScenes(scene, skipTransition: false, TransitionManager.TRANSITION_TIME, TransitionManager.TRANSITION_TIME);

    /// <summary>
    /// The menu comes as a function so that it is built only after party and bag are filled. A
    /// finished scene passed in would have been constructed before them.
    /// </summary>
    private static void OpenWithParty(GameConfiguration wish, Func<GameScene> menu)
    {
        DebugPopulateParty(wish.PlayerPresetsId);
        DebugAddItems();
        OpenAtOnce(menu());
    }

    private static void DebugAddItems()
    {
        var wish = PlayerSettings.GameConfiguration;
        if (!wish.StartWithAllItems)
            return;
        var player = MainData.PlayerData;
        // Replaces the purse rather than adding to it, and only when all items are wanted.
        player.Gold = TEST_GOLD;
        foreach (var item in Database.Items)
        {
            // Quest items depend on StartWithAllQuestItems alone. Among the others, ids 1259 to
            // 1262 and 1099 also need StartWithAllSkillStones: without it 1260 is left out, while
            // 1263 is still added.
            bool isWanted = item.ItemType == ItemType.Quest ? wish.StartWithAllQuestItems
                : item.Id is not (>= 1259 and <= 1262 or 1099) || wish.StartWithAllSkillStones;
            if (isWanted)
                player.AddItem(item.Id, wish.AmountOfEachItem, dontShowNewRecipeNotification: true);
        }
    }

    private static void DebugAddRecipes()
    {
        if (!PlayerSettings.GameConfiguration.StartWithAllRecipes)
            return;
        foreach (var recipe in Database.CraftingRecipes)
            MainData.PlayerData.AddCraftingRecipe(recipe.Id);
    }

    private static void DebugAddQuests()
    {
        if (!PlayerSettings.GameConfiguration.StartWithAllQuests)
            return;
        var player = MainData.PlayerData;
        // Add hands back the longer collection, so its result is stored again for each quest.
        foreach (var quest in Database.Quests)
            player.Quests = player.Quests.Add(new QuestStatus { QuestId = quest.Id });
    }
}
