namespace Quillmere;

/// <summary>
/// The one way to the player's files. Reading and writing let a failure reach the caller;
/// listing and deleting log it and go on.
/// </summary>
public static class IOWrapper
{
    private static IOHandler _ioHandler = new();

    public static void Init(IOHandler ioHandler) => _ioHandler = ioHandler;

    /// <summary>Brackets a group of operations that belong together.</summary>
    public static void BeginOperation() => _ioHandler.BeginOperation();

    public static void EndOperation() => _ioHandler.EndOperation();

    public static bool FileExists(string path) => _ioHandler.FileExists(path);

    public static string[] GetFiles(string path, string filter) => _ioHandler.GetFiles(path, filter);

    public static string GetFileName(string path) => _ioHandler.GetFileName(path);

    public static string GetFileNameWithoutExtension(string path) => _ioHandler.GetFileNameWithoutExtension(path);

    public static string CombinePaths(string path1, string path2) => _ioHandler.CombinePaths(path1, path2);

    public static void CreateFolder(string path) => _ioHandler.CreateFolder(path);

    /// <summary>Replaces a file that is there already.</summary>
    public static void CopyFile(string path, string copy) => _ioHandler.CopyFile(path, copy);

    /// <summary>Replaces a file that is there already, in one step when both lie in the same folder.</summary>
    public static void MoveFile(string path, string newPath) => _ioHandler.MoveFile(path, newPath);

    public static void SyncFolderOf(string path) => _ioHandler.SyncFolderOf(path);

    public static void DeleteFile(string path) => _ioHandler.DeleteFile(path);

    public static string GetFileContents(string path) => _ioHandler.GetFileContents(path);

    public static byte[] GetImageFile(string path) => _ioHandler.GetImageFile(path);

    /// <summary>Replaces the file in one step: at any moment the old or the new text is there whole.</summary>
    public static void WriteFileContents(string path, string contents) => _ioHandler.WriteFileContents(path, contents);

    public static void WriteImage(string path, byte[] contents) => _ioHandler.WriteImage(path, contents);

    public static string GetSaveFilePath() => _ioHandler.GetSaveFilePath();

    public static string GetConfigFilePath() => _ioHandler.GetConfigFilePath();

    public static void Dispose() => _ioHandler.Dispose();
}
