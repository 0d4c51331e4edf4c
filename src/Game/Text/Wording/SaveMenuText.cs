/*
 * Supplies the labels of save slots, manual and automatic, and the question asked before a filled
 * slot is overwritten.
 */
namespace Quillmere;

/// <summary>The save slots.</summary>
public static class SaveMenuText
{
    public const string ElaspedTimeLabel = "Elapsed: {0}";
    public const string SaveFileLabel = "Save";
    public const string AutosaveFileLabel = "Autosave";
    public const string StoryChapterLabel = "Chapter {0}";
    public const string LevelLabel = "Lv. {0}";
    /// <summary>
    /// A whole line with its own "Area:", so no label goes before it.
    /// </summary>
    public const string UnknownAreaName = "Area: Unknown";
    public const string ReplaceConfirmation = "Another save is here. Replace it?";
}
