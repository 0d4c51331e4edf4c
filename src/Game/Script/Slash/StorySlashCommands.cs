/*
 * Carries out the script commands that move the story along: quests, tutorials, saving, the
 * epilogue, credits, swimming after a ladder and gathering. Quests and gathering nodes are looked
 * up in the Database by ID before the player or the map is changed. The two gathering commands
 * find their event in different ways and meet in Gather. Bad parameters mostly end in a
 * ScriptException, but an unreadable credits duration is only reported and the default used.
 */
namespace Quillmere;

/// <summary>Quests, hints and the epilogue, and what the player may do or is doing.</summary>
internal static class StorySlashCommands
{
    /// <summary>
    /// IDs of the quests that must all be completed for the achievement in QuestCommand. One that
    /// is still open holds it back.
    /// </summary>
    private static readonly int[] SIDE_QUESTS = [2, 3, 10, 12, 13, 14, 16, 17, 19, 20, 21, 23, 24, 25, 26, 30, 31];

    internal static void QuestCommand(SlashCommand command)
    {
        if (command.Count != 2)
            throw new ScriptException("Invalid parameters provided for quest command.");
        // Looked up before the action is read, so an unknown ID fails for "remove" as well.
        var quest = Database.Quests.Find(command.Number(2, "Invalid quest ID provided for quest command."))
            ?? throw new ScriptException("Invalid quest ID provided for quest command: " + command.Raw(2));
        var player = MainData.PlayerData;
        // Null when the player does not have the quest, and each action below decides by that.
        var status = Array.Find(player.Quests, known => known.QuestId == quest.Id);
        switch (command.Word(1))
        {
            case "add":
                // Adding a quest twice changes nothing: its progress stays, and neither banner nor
                // autosave follows.
                if (status != null)
                    break;
                player.AddQuest(new QuestStatus { QuestId = quest.Id });
                ShowBanner("Quest Added:   {0}", 0);
                SceneMap.Instance?.AutosaveSoon();
                break;
            case "remove":
                if (status != null)
                    player.RemoveQuest(status);
                break;
            case "complete":
                // A script may complete a quest that was never added. The new status is kept in
                // the variable, so the object the player got is the one advanced below.
                if (status == null)
                    player.AddQuest(status = new QuestStatus { QuestId = quest.Id });
                if (status.CompletePart(quest))
                {
                    // PartNumber is read after CompletePart has run, so the banner names the part
                    // the status stands at by then.
                    ShowBanner(status.Completed ? "Completed Quest:   {0}" : "Quest Updated:   {0}", status.PartNumber);
                    SceneMap.Instance?.AutosaveSoon();
                }
                // Stands outside the block above, so "complete" on a quest that is already
                // finished checks for the achievement again.
                if (status.Completed && Array.TrueForAll(SIDE_QUESTS, player.IsQuestCompleted))
                    AchievementHandler.UnlockAchievement(Achievements.CompleteAllSideQuests);
                break;
            default:
                throw new ScriptException("Invalid action provided for quest command: " + command.Word(1));
        }

        // Parts count from 0 here, unlike command parameters, so "add" passes 0 to name the first
        // one.
        void ShowBanner(string text, int part) => command.Screen.ShowBannerNotification(text, quest.QuestParts[part].Name);
    }

    internal static void TutorialCommand(SlashCommand command) =>
        GameMap.Instance!.ShowTutorial((Tutorials)command.Number(1, "Invalid tutorial value provided for change show tutorial command!  Value provided: {0}"));

    /// <summary>"/autosave" saves the script as well, "/autosave soon" waits for its end.</summary>
    internal static void Autosave(SlashCommand command)
    {
        if (command.Count > 0 && command.Word(1) == "soon")
            SceneMap.Instance!.AutosaveSoon();
        else
            SceneMap.Instance!.Autosave(null, captureScreenshot: true);
    }

    internal static void BeginEpilogue()
    {
        var player = MainData.PlayerData;
        // An empty list drops all quest progress, so a later "add" or "complete" starts that quest
        // from nothing.
        player.Quests = [];
        player.MapDisabled = player.CraftingDisabled = player.SkillsDisabled = player.StatusDisabled = player.ItemsDisabled = true;
        player.FlyingDisabled = player.WadingDisabled = player.IsEpilogue = true;
    }

    internal static void UnlockEpilogue()
    {
        // The flag has to be set before the settings are saved, or the saved ones would lack it.
        CustomSettings.EpilogueUnlocked = true;
        CustomSettings.SaveCurrentConfigSettings();
    }

    /// <summary>"/credits music 2" shows that page within two seconds, "/credits clear" takes it away.</summary>
    internal static void Credits(SlashCommand command)
    {
        var credits = GameMap.Instance!.Credits;
        // Raw keeps capitals, so "Clear" is taken for the name of a page. Without a parameter it
        // throws.
        if (command.Raw(1) == "clear")
            credits.FadeOutPage(Duration(CreditsPageManager.DEFAULT_FADE_OUT_TIME));
        else
            credits.ShowCreditsPage(command.Raw(1), Duration(CreditsPageManager.DEFAULT_FADE_IN_TIME));

        // Falls back on the usual time when the second parameter is missing or is no finite
        // number; "2" gives 2 seconds, "soon" a complaint and the default.
        float Duration(float usual)
        {
            if (command.Count < 2)
                return usual;
            if (command.IsFraction(2, out float seconds))
                return seconds;
            command.Complain("Unable to parse duration for credits page display time.  Value provided: " + command.Raw(2));
            return usual;
        }
    }

    /// <summary>Ladders may lead into the water or out of it.</summary>
    internal static void CheckForSwimmingChangeAfterClimbingLadderCommand()
    {
        var player = MainData.GamePlayer;
        bool isWater = GameMap.Instance!.GetTerrainTag(player.X, player.Y) == GameMap.TERRAIN_TAG_WATER;
        // Acts only where the terrain and the player's state disagree. On water while swimming, or
        // on land while not, nothing happens, so the command can be repeated.
        if (isWater && !player.IsSwimming)
            player.BeginSwimming(player.Direction, skipAnimation: true);
        else if (!isWater && player.IsSwimming)
            player.EndSwimming(player.Direction, skipExitWaterAnimation: true);
    }

    internal static void GatheringCommand(SlashCommand command)
    {
        // A script without an event has no node to gather, and its parameter is not even read.
        if (command.Sender is { } node)
            Gather(node, command.Number(1));
    }

    internal static void GatherOtherNodeCommand(SlashCommand command)
    {
        int id = command.Number(1, "Unable to parse event ID for gather-other-node command.  Event id: {0}");
        if (command.Count < 2)
            throw new ScriptException("Unable to parse gathering node ID for gather-other-node command");
        Gather(GameMap.Instance!.GetEvent(id) ?? throw new ScriptException($"There is no event {id} to gather."), command.Number(2));
    }

    private static void Gather(GameEvent nodeEvent, int nodeId)
    {
        // The ID is checked before asking whether the node can be picked, so a wrong one is
        // reported either way.
        var node = Database.GatheringNodes.Find(nodeId) ?? throw new ScriptException($"There is no gathering node {nodeId}.");
        if (!GameMap.Instance!.CannotPickNode(nodeEvent))
            GameMap.Instance.PickGatheringNode(nodeEvent, node);
    }
}
