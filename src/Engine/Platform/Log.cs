namespace Quillmere.Engine;

/// <summary>
/// One line for each thing worth knowing later. Everyone who wants to hear them listens to <see cref="Written"/>.
/// What happens sixty times a second is said once, until something else happens.
/// </summary>
public static class Log
{
    private static readonly Lock _lock = new();
    private static StreamWriter? _file;
    private static string? _lastLine;

    public static event Action<string>? Written;

    /// <summary>Keeps the lines in a file from now on, starting it anew.</summary>
    public static void OpenFile(string path)
    {
        lock (_lock)
        {
            _file?.Dispose();
            _file = new StreamWriter(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        }
    }

    public static void CloseFile()
    {
        lock (_lock)
        {
            _file?.Dispose();
            _file = null;
        }
    }

    public static void Write(string line)
    {
        lock (_lock)
        {
            if (line == _lastLine)
                return;
            _lastLine = line;
            WriteToFile(line);
        }
        Written?.Invoke(line);
    }

    public static void Warning(string line) => Write("WARNING: " + line);

    public static void Error(string line) => Write("ERROR: " + line);

    internal static void Reset() => _lastLine = null;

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
