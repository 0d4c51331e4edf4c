namespace Quillmere.Desktop;

/// <summary>Where settings, saves and the log live: in the player's own profile, unless told otherwise.</summary>
internal static class PersistentFolder
{
    private const string OPTION = "--data";
    private const string HELD_FILE = "Running.lock";
    private const string TRIAL_FILE = "Trial.new";

    // What systems answer when somebody else holds a file: Windows, Linux, macOS.
    private static readonly int[] IN_USE = [unchecked((int)0x80070020), 11, 35];

    // The system lets go of it however the program ends.
    private static FileStream? _held;

    /// <summary>Makes the folder if need be, and begins the log in it.</summary>
    /// <exception cref="AlreadyRunningException">Another window plays there. Two would save over each other's progress.</exception>
    internal static void Open(string[] arguments)
    {
        string folder = Choose(arguments);
        try
        {
            Files.PersistentFolder = folder;
            _held = Hold(Path.Combine(folder, HELD_FILE));
            TryOut(folder);
            OpenLog(Path.Combine(folder, "Player.log"));
        }
        catch (IOException problem) when (_held == null && IN_USE.Contains(problem.HResult))
        {
            throw new AlreadyRunningException();
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"Its folder for settings and saves can't be used: {folder} ({problem.Message}) Start it with {OPTION} FOLDER to choose another one.", problem);
        }
    }

    private static FileStream Hold(string file)
    {
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (UnauthorizedAccessException)
        {
            // Files that were restored read-only can be held, too. On network drives that may keep nobody else out, so it comes second.
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
    }

    // Better to be told now than after an evening that can't be saved.
    private static void TryOut(string folder)
    {
        string file = Path.Combine(folder, TRIAL_FILE);
        // An earlier one may have stayed behind, and come back from a backup read-only.
        Files.Delete(file);
        new FileStream(file, FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose).Dispose();
    }

    private static void OpenLog(string file)
    {
        try
        {
            Log.OpenFile(file);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // The game can do without.
            Console.Error.WriteLine("There will be no log: " + problem.Message);
        }
    }

    private static string Choose(string[] arguments)
    {
        int option = Array.IndexOf(arguments, OPTION);
        if (option >= 0 && option + 1 < arguments.Length)
            return Path.GetFullPath(arguments[option + 1]);
        string profile = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(profile, "Quillmere");
    }
}
