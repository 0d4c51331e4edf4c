/*
 * Changes the player's data directly for the buttons of LqaTools. Cheats chosen from a list or
 * typed in return whether they did anything, which the form turns into its answer. Quests are
 * known to the form by the name of their current part, so OpenQuests and ApplyQuestAdvancement
 * both go through PartName and must keep agreeing on it.
 */
namespace Quillmere;

/// <summary>The testers' short cuts through the game.</summary>
internal static class Cheats
{
    private const int GOLD = 5000, OF_EACH_ITEM = 5;

    /// <summary>
    /// Looked up at each use, so it follows MainData when another game is loaded.
    /// </summary>
    private static PlayerData Player => MainData.PlayerData;

    /// <summary>By the names of the parts that are under way, in alphabetical order.</summary>
    public static string[] OpenQuests =>
        [.. Player.Quests.Where(static quest => !quest.Completed).Select(PartName).OfType<string>().Order(StringComparer.InvariantCulture)];

    public static void AddLevel()
    {
        foreach (var member in Player.Party)
            member.AddLevels(1);
    }

    public static void AddItems()
    {
        // Sets the gold rather than adding to it: 200 and 9000 both become 5000.
        Player.Gold = GOLD;
        AddAll(static type => type is not (ItemType.Quest or ItemType.Recipe));
    }

    public static void AddRecipes() => AddAll(static type => type == ItemType.Recipe);

    public static void AddQuestItems() => AddAll(static type => type == ItemType.Quest);

    public static void AddQuests()
    {
        // Quests that the player has already, completed ones included, are left as they are, so a
        // second call adds nothing.
        foreach (var quest in Database.Quests)
            if (!Array.Exists(Player.Quests, known => known.QuestId == quest.Id))
                Player.AddQuest(new QuestStatus { QuestId = quest.Id });
    }

    /// <returns>False when no such part is under way.</returns>
    public static bool ApplyQuestAdvancement(string partName)
    {
        // Names must match exactly; if two quests share one, the first in the player's list
        // advances.
        if (Array.Find(Player.Quests, quest => PartName(quest) == partName) is not { } status)
            return false;
        // Find can't give null here: PartName has just found this quest in the database, or no
        // name would have matched.
        status.CompletePart(Database.Quests.Find(status.QuestId)!);
        return true;
    }

    /// <returns>False when that hero isn't in the party.</returns>
    public static bool TriggerSpecClass(string name)
    {
        if (Array.Find(Player.Party, member => member.Hero == name) is not { } actor)
            return false;
        // Only queues the menu; nothing is opened here.
        GameTemp.QueuedSpecClassSelectionMenu = new QueuedSpecClassSelectionMenu(actor);
        return true;
    }

    /// <summary>
    /// Expects the number of an Achievements value as text; anything that isn't an integer throws.
    /// </summary>
    public static bool UnlockAchievement(string number)
    {
        AchievementHandler.UnlockAchievement((Achievements)Number(number));
        return true;
    }

    /// <returns>False when it failed, and the log says why.</returns>
    public static bool Teleport(string mapId, string x, string y)
    {
        // The parsing is inside the try as well, so an empty or non-numeric field ends as a logged
        // failure and not as an exception in the form.
        try
        {
            var scene = GameScene.CurrentScene as SceneMap ?? throw new InvalidOperationException("The player is not on a map.");
            if (!scene.TeleportPlayer(Number(mapId), Number(x), Number(y), Direction.Down))
                throw new InvalidOperationException($"There is no place {x}, {y} on a map {mapId}.");
            return true;
        }
        catch (Exception problem)
        {
            Logging.LogError("Failed to perform LQA teleport.  Reason: " + problem);
            return false;
        }
    }

    private static void AddAll(Func<ItemType, bool> isWanted)
    {
        foreach (var item in Database.Items)
            if (isWanted(item.ItemType))
                Player.AddItem(item.Id, OF_EACH_ITEM, dontShowNewRecipeNotification: true);
    }

    /// <summary>
    /// Null when the database lacks the quest or PartNumber lies past its last part; OpenQuests
    /// drops such quests.
    /// </summary>
    private static string? PartName(QuestStatus quest) => Database.Quests.Find(quest.QuestId)?.QuestParts.ElementAtOrDefault(quest.PartNumber)?.Name;

    private static int Number(string text) => int.Parse(text, PlayerSettings.CultureInfo);
}
