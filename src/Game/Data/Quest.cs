namespace Quillmere;

/// <summary>A quest as it is written down; how far the player has come stands in a <see cref="QuestStatus"/>.</summary>
public sealed class Quest : IRecord
{
    private static readonly int[] SPEC_QUESTS = [22, 27, 28, 29, 34, 35, 36];

    public int Id;
    public bool IsMainStoryQuest;
    public QuestPart[] QuestParts = [];

    int IRecord.Id => Id;

    /// <summary>It leads to a specialisation and has an icon of its own.</summary>
    public bool IsSpecQuest => SPEC_QUESTS.Contains(Id);
}

public sealed class QuestPart
{
    public string Name = "";
    public string Description = "";
    public string[] DescriptionLinesForImporter = [];
    public string[] DescriptionLines = [];

    /// <summary>What follows the description, as long as it is true.</summary>
    public QuestPassage[] Passages = [];
    public string QuestGiverName = "";
    public string QuestGiverLocation = "";
    public QuestRequirement[] CompletionRequirements = [];
}

/// <summary>A few lines that name the next step.</summary>
public sealed class QuestPassage
{
    public string[] Lines = [];

    /// <summary>They appear when all of this holds,</summary>
    public EventPageCondition[] Since = [];

    /// <summary>and go as soon as any of this does.</summary>
    public EventPageCondition[] Until = [];

    /// <summary>Whether all that the part asks for has to be there, or something still missing. Without it, it doesn't matter.</summary>
    public bool? HasEverything;
}

public sealed class QuestRequirement
{
    public int ItemId;
    public int Quantity = 1;
}
