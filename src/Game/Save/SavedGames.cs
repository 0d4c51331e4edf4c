namespace Quillmere;

/// <summary>The player's saves as the load menu shows them: by playthrough.</summary>
public static class SavedGames
{
    /// <summary>Where saves belong that name no playthrough.</summary>
    public const string NO_PLAYTHROUGH = "Default";

    /// <summary>Any save at all, readable or not.</summary>
    public static bool AnyExists()
    {
        IOWrapper.BeginOperation();
        try
        {
            return FindFileNames().Length > 0;
        }
        finally
        {
            IOWrapper.EndOperation();
        }
    }

    /// <summary>The playthroughs in the order in which the folder lists their first saves. What can't be read is named in the log and left out.</summary>
    public static OrderedDictionary<string, List<SaveFileInfo>> LoadAllSaveFiles()
    {
        var playthroughs = new OrderedDictionary<string, List<SaveFileInfo>>();
        IOWrapper.BeginOperation();
        try
        {
            foreach (string name in FindFileNames())
            {
                if (Describe(name) is not { } save)
                    continue;
                if (!playthroughs.TryGetValue(save.PlaythroughId, out var saves))
                    playthroughs.Add(save.PlaythroughId, saves = []);
                saves.Add(save);
            }
        }
        finally
        {
            IOWrapper.EndOperation();
        }
        return playthroughs;
    }

    /// <summary>The epilogue doesn't count.</summary>
    public static int GetNumberOfPlaythroughs() => LoadAllSaveFiles().Keys.Count(id => id != PlayerSettings.EPILOGUE_PLAYTHROUGH_GUID);

    /// <returns>None when there is no such playthrough.</returns>
    public static SaveFileInfo? GetLatestSaveForPlaythrough(string playthroughId) =>
        LoadAllSaveFiles().GetValueOrDefault(playthroughId)?.MaxBy(static save => save.SaveTitle.Order);

    /// <param name="name">See <see cref="SaveNames"/>.</param>
    /// <returns>None when there is no such save, or only a damaged one.</returns>
    public static SaveFileInfo? Find(string name) => IOWrapper.FileExists(DataFileReader.PathOf(name)) ? Describe(name) : null;

    public static void Delete(SaveFileInfo save) => Delete(save.FileName);

    /// <summary>The story has come to its end. Whoever goes on does so in the world.</summary>
    public static void ForgetTheReply(string playthroughId) => Delete(SaveNames.ForAutosaveOfTheReply(playthroughId));

    private static void Delete(string name)
    {
        string path = DataFileReader.PathOf(name);
        IOWrapper.DeleteFile(path);
        IOWrapper.DeleteFile(path + DataFileReader.META_DATA);
    }

    private static string[] FindFileNames() =>
    [
        .. IOWrapper.GetFiles(IOWrapper.GetSaveFilePath(), "*.json")
            .Select(IOWrapper.GetFileNameWithoutExtension)
            .Where(static name => SaveNames.IsOfSave(name) && !DataFileReader.LeadsElsewhere(name)),
    ];

    private static SaveFileInfo? Describe(string name)
    {
        try
        {
            var metaData = new DataFileReader().LoadSaveMetaData(name) ?? throw new FileNotFoundException("It has just been deleted.");
            if (metaData.PlaythroughId.Length == 0)
                metaData.PlaythroughId = NO_PLAYTHROUGH;
            return new SaveFileInfo
            {
                FileName = name,
                IsAutosave = SaveNames.IsOfAutosave(name),
                SaveDisplayName = name.Split(SaveNames.SEPARATOR)[0],
                PlaythroughId = metaData.PlaythroughId,
                SaveTitle = metaData,
            };
        }
        catch (Exception problem) when (problem is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Logging.LogMessage($"Failed to load save file: {name}. Reason: {problem}");
            return null;
        }
    }
}
