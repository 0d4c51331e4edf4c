using System.IO.Enumeration;
using System.Text;

namespace Quillmere.Engine;

/// <summary>Files of the player's own: settings, saves, the log. A file is replaced in one step or not at all.</summary>
public static class Files
{
    private const string UNFINISHED = ".new";

    private static readonly UTF8Encoding PLAIN_UTF8 = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>The folder that survives the program. Made when it is first set.</summary>
    public static string PersistentFolder
    {
        get;
        set
        {
            Directory.CreateDirectory(value);
            field = value;
        }
    } = Path.GetTempPath();

    /// <summary>False for a folder and for a path that can't exist.</summary>
    public static bool Exists(string path) => File.Exists(path);

    public static string ReadText(string path) => File.ReadAllText(path);

    public static byte[] ReadBytes(string path) => File.ReadAllBytes(path);

    public static void WriteText(string path, string text) => WriteBytes(path, PLAIN_UTF8.GetBytes(text));

    /// <summary>
    /// Writes beside the file and then swaps, so that at every moment either the old or the new one is whole. A folder that somebody
    /// has tidied away is made again.
    /// </summary>
    public static void WriteBytes(string path, ReadOnlySpan<byte> bytes)
    {
        string unfinished = path + UNFINISHED;
        try
        {
            CreateFolder(Path.GetDirectoryName(Path.GetFullPath(path))!);
            Delete(unfinished);
            using (var stream = new FileStream(unfinished, FileMode.Create, FileAccess.Write, FileShare.None))
            {
                stream.Write(bytes);
                Disk.Sync(stream);
            }
            Move(unfinished, path);
        }
        catch
        {
            TryDelete(unfinished);
            throw;
        }
    }

    /// <summary>With the folders above it. One that is there already is no failure.</summary>
    public static void CreateFolder(string path) => Directory.CreateDirectory(path);

    /// <summary>Replaces a file that is there already. The original may be open for writing, as the log is.</summary>
    public static void Copy(string path, string copy)
    {
        using var original = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        Delete(copy);
        using var target = File.Create(copy);
        original.CopyTo(target);
    }

    /// <summary>Replaces a file that is there already, in one step when both lie in the same folder.</summary>
    public static void Move(string path, string newPath)
    {
        TakeOffMark(newPath);
        File.Move(path, newPath, overwrite: true);
    }

    /// <summary>Files that were moved there keep their new names, also if the power fails now.</summary>
    public static void SyncFolderOf(string path) => Disk.SyncFolder(Path.GetDirectoryName(Path.GetFullPath(path))!);

    /// <summary>A file that is gone already is no failure; a folder that is missing is one.</summary>
    public static void Delete(string path)
    {
        TakeOffMark(path);
        File.Delete(path);
    }

    /// <summary>The files of this folder, not of those in it, whose whole name fits the pattern.</summary>
    public static string[] List(string folder, string pattern) =>
        [.. Directory.EnumerateFiles(folder).Where(path => FileSystemName.MatchesSimpleExpression(pattern, Path.GetFileName(path)))];

    // What comes back from a backup may be marked read-only, and Windows neither replaces nor deletes it like that.
    private static void TakeOffMark(string path)
    {
        if (OperatingSystem.IsWindows() && new FileInfo(path) is { Exists: true, IsReadOnly: true } file)
            file.IsReadOnly = false;
    }

    private static void TryDelete(string path)
    {
        try
        {
            Delete(path);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // The first failure is the one worth telling.
        }
    }
}
