namespace Quillmere.Engine;

/// <summary>
/// One line for each thing worth knowing later. Everyone who wants to hear them listens to <see cref="Written"/>.
/// What happens sixty times a second is said once, and counted until something else happens.
/// </summary>
public static class Log
{
    private static readonly Lock _lock = new();
    private static StreamWriter? _file;
    private static string? _lastLine;
    private static int _repeats;

    public static event Action<string>? Written;

    /// <summary>Keeps the lines in a file from now on. That of the run before, which may have failed, stays beside it.</summary>
    public static void OpenFile(string path)
    {
        lock (_lock)
        {
            CloseFile();
            KeepFileOfLastRun(path);
            _file = new StreamWriter(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        }
    }

    public static void CloseFile()
    {
        lock (_lock)
        {
            WriteRepeats();
            _file?.Dispose();
            _file = null;
        }
    }

    public static void Write(string line)
    {
        lock (_lock)
        {
            if (line == _lastLine)
            {
                _repeats++;
                return;
            }
            WriteRepeats();
            _lastLine = line;
            WriteToFile(line);
        }
        Written?.Invoke(line);
    }

    public static void Warning(string line) => Write("WARNING: " + line);

    public static void Error(string line) => Write("ERROR: " + line);

    internal static void Reset() => (_lastLine, _repeats) = (null, 0);

    private static void KeepFileOfLastRun(string path)
    {
        try
        {
            Files.Move(path, Path.ChangeExtension(path, null) + "-before" + Path.GetExtension(path));
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // There is none yet, or somebody else holds it.
        }
    }

    private static void WriteRepeats()
    {
        if (_repeats > 0)
            WriteToFile($"({_repeats + 1} times)");
        _repeats = 0;
    }

    private static void WriteToFile(string line)
    {
        try
        {
            _file?.WriteLine(line);
        }
        catch (IOException)
        {
            // A full disk ends the log, not the game.
            _file = null;
        }
    }
}
