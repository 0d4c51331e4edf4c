/*
 * Keeps track of the members, quests and scouted enemies. GetActor creates an actor at the first
 * request and files it in AllActors, so whoever leaves Party and comes back is the same object.
 * Growing a list puts a new array in its place, and joining or leaving asks the map to recheck its
 * events.
 */
namespace Quillmere;

public sealed partial class PlayerData
{
    /// <summary>Everyone who was ever in the party, in the order in which they came.</summary>
    public GameActor[] AllActors { get; private set; } = [];

    /// <summary>The leader first.</summary>
    public GameActor[] Party { get; private set; } = [];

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
        // Asks FindActor, since GetActor would create an unknown actor just to remove it.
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
        // Everyone in the party gets the whole amount; it is not divided.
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
        // A quest whose id is already listed keeps its first status object, and the new one is
        // ignored.
        if (FindQuest(quest.QuestId) == null)
            Quests = Quests.Add(quest);
    }

    public void RemoveQuest(QuestStatus quest) => Quests = Quests.Remove(quest);

    public bool IsQuestCompleted(int questId) => FindQuest(questId) is { Completed: true };

    /// <summary>
    /// A cost of 100 becomes 300, then 900.
    /// </summary>
    public void IncreaseStatResetCost() => StatResetCost *= 3;

    private GameActor? FindActor(int actorId) => Array.Find(AllActors, actor => actor.ActorId == actorId);

    private QuestStatus? FindQuest(int questId) => Array.Find(Quests, quest => quest.QuestId == questId);

    /// <summary>
    /// Without a map there is nothing to recheck, and the call does nothing.
    /// </summary>
    private void RecheckEvents() => GameMap?.RecheckEventTriggers = true;
}
