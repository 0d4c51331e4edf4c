namespace Quillmere;

/// <summary>Reads the game's data files, and reads and writes saves.</summary>
public sealed class DataFileReader
{
    internal const string META_DATA = ".meta";

    private const string SAVE = ".json";

    /// <returns>None when there is no such file.</returns>
    public T? LoadData<T>(string fileName) where T : class
    {
        string path = $"Data/{fileName}";
        return Resources.Text(path) is { } text ? Json.Read<T>(text, path) : null;
    }

    /// <summary>
    /// Replaces a save and what the lists show of it. When that fails, the earlier ones are still there.
    /// The picture goes only into the latter and is taken out of <paramref name="data"/>.
    /// </summary>
    public void WriteSaveFile(string filename, SaveFile data)
    {
        IOWrapper.BeginOperation();
        try
        {
            string path = PathOf(filename);
            string metaData = Json.Write(data.MetaData);
            data.MetaData.Screenshot = "";
            PairedFiles.Write(path, Json.Write(data), path + META_DATA, metaData);
        }
        finally
        {
            IOWrapper.EndOperation();
        }
    }

    /// <summary>Writes while the game goes on, where the platform can. Nobody else may change <paramref name="data"/> meanwhile.</summary>
    public void SaveAsync(string filename, SaveFile data)
    {
        if (!PlatformSettings.CanSaveAsync)
        {
            WriteSaveFile(filename, data);
            return;
        }
        new Thread(() =>
        {
            try
            {
                lock (data)
                    WriteSaveFile(filename, data);
            }
            catch (Exception problem)
            {
                Logging.LogError("Failed to save.  Reason: " + problem);
            }
        }).Start();
    }

    /// <returns>None when there is no such save.</returns>
    /// <exception cref="InvalidDataException">The save is damaged.</exception>
    public SaveFile? Load(string filename)
    {
        IOWrapper.BeginOperation();
        try
        {
            string path = PathOf(filename);
            if (!IOWrapper.FileExists(path))
                return null;
            var save = Json.Read<SaveFile>(IOWrapper.GetFileContents(path), path);
            SaveCheck.PutRight(save);
            save.LoadedFrom = filename;
            return save;
        }
        finally
        {
            IOWrapper.EndOperation();
        }
    }

    /// <summary>What the lists show of a save. Without a readable file of its own it comes from the save, and has no picture.</summary>
    /// <returns>None when there is no such save.</returns>
    public SaveMetaData? LoadSaveMetaData(string filename)
    {
        string path = PathOf(filename);
        if (TryLoadMetaData(path + META_DATA) is { } metaData)
            return metaData;
        return IOWrapper.FileExists(path) ? Checked(Json.Read<SaveFile>(IOWrapper.GetFileContents(path), path).MetaData) : null;
    }

    internal static bool LeadsElsewhere(string filename) => filename.AsSpan().ContainsAny('/', '\\');

    internal static string PathOf(string filename)
    {
        if (LeadsElsewhere(filename))
            throw new ArgumentException($"\"{filename}\" leads out of the folder of saves.", nameof(filename));
        return IOWrapper.CombinePaths(IOWrapper.GetSaveFilePath(), filename) + SAVE;
    }

    private static SaveMetaData? TryLoadMetaData(string path)
    {
        if (!IOWrapper.FileExists(path))
            return null;
        try
        {
            return Checked(Json.Read<SaveMetaData>(IOWrapper.GetFileContents(path), path));
        }
        catch (Exception problem) when (problem is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Logging.LogWarning(problem.Message);
            return null;
        }
    }

    private static SaveMetaData Checked(SaveMetaData metaData)
    {
        SaveCheck.PutRight(metaData);
        return metaData;
    }
}
