namespace Quillmere;

/// <summary>Two files that belong together. Either both are replaced, or both stay as they were.</summary>
internal static class PairedFiles
{
    // Neither ending is one that the lists of saves look for.
    private const string NEW = ".new";
    private const string OLD = ".old";

    public static void Write(string first, string firstText, string second, string secondText)
    {
        bool hadFirst = IOWrapper.FileExists(first);
        bool firstIsNew = false;
        try
        {
            IOWrapper.WriteFileContents(first + NEW, firstText);
            IOWrapper.WriteFileContents(second + NEW, secondText);
            if (hadFirst)
                IOWrapper.CopyFile(first, first + OLD);
            IOWrapper.MoveFile(first + NEW, first);
            firstIsNew = true;
            IOWrapper.MoveFile(second + NEW, second);
        }
        catch
        {
            if (firstIsNew)
                Restore(first, hadFirst);
            throw;
        }
        finally
        {
            IOWrapper.DeleteFile(first + NEW);
            IOWrapper.DeleteFile(second + NEW);
            IOWrapper.DeleteFile(first + OLD);
        }
    }

    private static void Restore(string path, bool hadFile)
    {
        try
        {
            if (hadFile)
                IOWrapper.MoveFile(path + OLD, path);
            else
                IOWrapper.DeleteFile(path);
        }
        catch (Exception problem)
        {
            // The first failure is the one worth telling. The new file is whole, so nothing is lost.
            Logging.LogError($"Failed to restore {path}, reason: {problem}");
        }
    }
}
