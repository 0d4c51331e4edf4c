namespace Quillmere;

/// <summary>
/// A file and a second one that describes it. Either both are replaced, or both stay as they were. If the program dies
/// in between, the second may be missing, but it never describes another file than the one beside it.
/// </summary>
internal static class PairedFiles
{
    // Neither ending is one that the lists of saves look for.
    private const string NEW = ".new";
    private const string OLD = ".old";

    public static void Write(string first, string firstText, string second, string secondText)
    {
        bool hadFirst = IOWrapper.FileExists(first);
        bool firstIsNew = false, secondIsAside = false;
        try
        {
            IOWrapper.WriteFileContents(first + NEW, firstText);
            IOWrapper.WriteFileContents(second + NEW, secondText);
            if (hadFirst)
                IOWrapper.CopyFile(first, first + OLD);
            if (IOWrapper.FileExists(second))
            {
                IOWrapper.MoveFile(second, second + OLD);
                secondIsAside = true;
            }
            IOWrapper.MoveFile(first + NEW, first);
            firstIsNew = true;
            IOWrapper.MoveFile(second + NEW, second);
        }
        catch
        {
            if ((!firstIsNew || Restore(first, hadFirst)) && secondIsAside)
                Restore(second, hadFile: true);
            throw;
        }
        finally
        {
            foreach (string leftover in (ReadOnlySpan<string>)[first + NEW, second + NEW, first + OLD, second + OLD])
                IOWrapper.DeleteFile(leftover);
        }
        IOWrapper.SyncFolderOf(first);
    }

    private static bool Restore(string path, bool hadFile)
    {
        try
        {
            if (hadFile)
                IOWrapper.MoveFile(path + OLD, path);
            else
                IOWrapper.DeleteFile(path);
            return true;
        }
        catch (Exception problem)
        {
            // The first failure is the one worth telling. The new file is whole, so nothing is lost.
            Logging.LogError($"Failed to restore {path}, reason: {problem}");
            return false;
        }
    }
}
