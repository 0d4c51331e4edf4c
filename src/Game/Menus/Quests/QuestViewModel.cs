namespace Quillmere;

/// <summary>A quest that the player knows, as far as it has come.</summary>
public sealed class QuestViewModel(Quest quest, QuestStatus status)
{
    private const int ICON_SIZE = 15;

    // In the order of their sheet.
    private enum Sign { MainStoryQuest, SideQuest, CompletedQuest, SpecQuest }

    public Quest Quest { get; } = quest;

    public bool Completed { get; } = status.Completed;

    public QuestPart CurrentPart { get; } = quest.QuestParts[status.PartNumber];

    /// <summary>What it is about, and what comes next as far as it has come.</summary>
    public string[] Description => [.. CurrentPart.DescriptionLines, .. CurrentPart.Passages.Where(IsTrue).SelectMany(static passage => passage.Lines)];

    private bool HasEverything =>
        CurrentPart.CompletionRequirements.All(static needed => MainData.PlayerData.TotalOfItem(needed.ItemId) >= needed.Quantity);

    public Cell? Icon
    {
        get
        {
            var place = Completed ? Sign.CompletedQuest : Quest.IsMainStoryQuest ? Sign.MainStoryQuest : Quest.IsSpecQuest ? Sign.SpecQuest : Sign.SideQuest;
            return ResourceUtility.LoadTexture("Menus", "QuestIcons") is { } sheet
                ? new Cell(sheet, new Rect((int)place * ICON_SIZE, 0, ICON_SIZE, ICON_SIZE))
                : null;
        }
    }

    /// <summary>Who has finished it has no next step.</summary>
    private bool IsTrue(QuestPassage passage) => Completed
        ? passage is { Since: [], Until: [], HasEverything: null }
        : passage.Since.All(EventPageConditions.Hold) && !passage.Until.Any(EventPageConditions.Hold)
            && (passage.HasEverything is not { } wanted || wanted == HasEverything);

    /// <summary>What is still to be done comes first, and of that the story.</summary>
    public static IEnumerable<QuestViewModel> InOrder(IEnumerable<QuestStatus> known) =>
        from status in known
        let quest = Database.Quests.Find(status.QuestId)
        where quest != null && status.PartNumber >= 0 && status.PartNumber < quest.QuestParts.Length
        let entry = new QuestViewModel(quest, status)
        orderby entry.Completed, entry.Completed || !quest.IsMainStoryQuest, entry.CurrentPart.Name
        select entry;
}
