/*
 * Supplies the labels of the playthrough list and the questions asked before one is deleted.
 */
namespace Quillmere;

/// <summary>The list of playthroughs.</summary>
public static class LoadMenuText
{
    public const string DeletePlaythroughConfirmation1 = "Delete the selected playthrough?";
    /// <summary>
    /// The numbers give the order of asking, and this second question is the one that warns that
    /// deletion is final.
    /// </summary>
    public const string DeletePlaythroughConfirmation2 = "Are you sure?  This cannot be undone!";
    public const string DeletePlaythroughConfirmation3 = "You are absolutely sure?";
    public const string DeleteLabel = "Delete";
    public const string PlaythroughLabel = "Playthrough {0}";
    public const string DateFormatForSaveFileTimestamps = "Date Format for Save File Timestamps";
}
