namespace Quillmere;

/// <summary>What saves are called: the names of their files, without extension.</summary>
public static class SaveNames
{
    /// <summary>Stands between what the player reads and the playthrough.</summary>
    internal const string SEPARATOR = " - ";

    private const string SLOT = "Save";
    private const string AUTOSAVE = "Autosave", AUTOSAVE_OF_THE_REPLY = "Autosave 2";
    private const int LONGEST_PLAYTHROUGH_ID = 64;

    // The same on every system, so that a save can be carried from one to another.
    private const string FORBIDDEN = "/\\:*?\"<>|";

    public static string GetSaveSlotFileName(int slot, string playthroughId) => $"{SLOT}{slot:00}{SEPARATOR}{playthroughId}";

    public static string ForAutosave(string playthroughId) => AUTOSAVE + SEPARATOR + playthroughId;

    /// <summary>Nothing leads back from the Reply, so the last save in the world stays beside this one.</summary>
    public static string ForAutosaveOfTheReply(string playthroughId) => AUTOSAVE_OF_THE_REPLY + SEPARATOR + playthroughId;

    internal static bool IsOfSave(string name) => name.StartsWith(SLOT, StringComparison.Ordinal) || IsOfAutosave(name);

    internal static bool IsOfAutosave(string name) => name.StartsWith(AUTOSAVE, StringComparison.Ordinal);

    /// <summary>The id stands in a save and becomes part of the next file's name, so it must not lead anywhere else.</summary>
    internal static bool CanBePartOfName(string playthroughId) =>
        !string.IsNullOrWhiteSpace(playthroughId)
        && playthroughId.Length <= LONGEST_PLAYTHROUGH_ID
        && !playthroughId.AsSpan().ContainsAny(FORBIDDEN)
        && !playthroughId.Any(char.IsControl);
}
