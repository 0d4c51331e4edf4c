namespace Quillmere;

/// <summary>The player's own files, in the platform's persistent folder. A platform that stores them otherwise derives from this.</summary>
public class IOHandler(string? persistentDataPath = null)
{
    public string PersistentDataPath { get; } = string.IsNullOrWhiteSpace(persistentDataPath) ? Files.PersistentFolder : persistentDataPath;

    public bool OperationInProgress { get; private set; }

    public virtual void BeginOperation() => OperationInProgress = true;

    public virtual void EndOperation() => OperationInProgress = false;

    public virtual bool FileExists(string path) => Files.Exists(path);

    /// <summary>The files of this folder alone whose whole names fit the pattern; none when the folder can't be read.</summary>
    public virtual string[] GetFiles(string path, string filter)
    {
        try
        {
            return Files.List(path, filter);
        }
        catch (Exception problem)
        {
            Logging.LogError("Failed to get files, reason: " + problem);
            return [];
        }
    }

    public virtual string GetFileName(string path) => Path.GetFileName(path);

    public virtual string GetFileNameWithoutExtension(string path) => Path.GetFileNameWithoutExtension(path);

    /// <summary>Joins both with exactly one "/". Also used for the names of resources.</summary>
    public virtual string CombinePaths(string path1, string path2) => path1.TrimEnd('/') + "/" + path2.TrimStart('/');

    public virtual void WriteImage(string path, byte[] contents) => Files.WriteBytes(path, contents);

    public virtual void WriteFileContents(string path, string contents) => Files.WriteText(path, contents);

    public virtual byte[] GetImageFile(string path) => Files.ReadBytes(path);

    public virtual string GetFileContents(string path) => Files.ReadText(path);

    public virtual void CreateFolder(string path) => Files.CreateFolder(path);

    public virtual void CopyFile(string path, string copy) => Files.Copy(path, copy);

    public virtual void MoveFile(string path, string newPath) => Files.Move(path, newPath);

    public virtual void SyncFolderOf(string path) => Files.SyncFolderOf(path);

    public virtual void DeleteFile(string path)
    {
        try
        {
            Files.Delete(path);
        }
        catch (Exception problem)
        {
            Logging.LogError("Failed to delete file, reason: " + problem);
        }
    }

    public virtual string GetSaveFilePath() => PersistentDataPath;

    public virtual string GetConfigFilePath() => PersistentDataPath;

    public virtual void Dispose() { }
}
