/*
 * Supplies the labels of the quest log and the two states a quest can be shown in, active or
 * completed.
 */
namespace Quillmere;

/// <summary>The quest log.</summary>
public static class QuestMenuText
{
    public const string QuestNameLabel = "Quest:";
    public const string QuestLocationLabel = "Location:";
    public const string QuestNpcNameLabel = "QuestNpcNameLabel";
    public const string QuestStatusLabel = "Status:";
    public const string QuestStatusActive = "Active";
    public const string QuestStatusCompleted = "Completed";
    public const string RequiredItemsListHeader = "Required Items";
}
